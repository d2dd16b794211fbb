#pragma once

#include <string>

#include "runtime/room.h"

// Finds out by itself how a room is crossed: from each marker at which players arrive, before the escape and
// during it, to each way out, cage, secret, treasure and pillar. Prints what it has found, and what it
// hasn't.
//
// The keys of each way are kept in data/ways/, a line a way, together with those that somebody has written
// there. Only the usual hero's are.
void scout(Room room, double seconds, const std::string& character);  // for each arrival

// Plays the ways of all files there again, on all cores. False, if one doesn't lead any more where it did.
bool ways_still_lead();

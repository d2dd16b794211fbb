#pragma once

#include <string>
#include <string_view>

#include "runtime/room.h"

// Finds out by itself how a room is crossed: from each marker at which players arrive, before the escape and
// during it, to each way out, cage, secret, treasure and pillar. Prints what it has found, and what it
// hasn't.
//
// The keys of each way are kept in the ways.txt beside the room, a line a way, together with those that
// somebody has written there. Only the usual hero's are.
void scout(Room room, double seconds, const std::string& character);  // for each arrival

// Plays the ways that are kept in a level again, or those in all, on all cores. In place of one that doesn't
// lead there any more it looks for another, and keeps that; false, if there is none. Throws
// std::invalid_argument, if there are none.
bool ways_still_lead(std::string_view level = "");

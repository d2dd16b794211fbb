#pragma once

#include "game/common/looks.h"

// Gives a room the tiles of a place, the distance behind it, and what stands in all of its rooms. Everything
// is laid out once, when the room is entered, and the same on each visit.
void dress_room(const PlaceLook& look);

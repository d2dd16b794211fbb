#pragma once

#include "runtime/room.h"

// Reads a room's file on another thread, while the game goes on: a large one would be felt. True once its
// plan is there; until then room::plan_of waits for it.
bool read_room_aside(Room room);

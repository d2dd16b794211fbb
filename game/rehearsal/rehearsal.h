#pragma once

#include <functional>
#include <string>

#include "runtime/room.h"

// For whoever draws a room: plays a way through it, tells how that went, and draws it into a picture of the
// room.
struct Rehearsal {
    std::string way;       // the steps to play, in place of those that the level's run has
    std::string map;       // the file for the picture of the room with the way
    std::string picture;   // and for the last frame
    std::string pictures;  // a folder for pictures on the way
    int every = 10;        // frames between those
};

// From where the player stands. Both are false, if the player gets stuck.
bool rehearse(const Rehearsal& wishes);

// A line of a level's run.txt: the list is in, home or all. What stands before it is played first, so that
// the player comes in as fast, and in the same armour, as from next door.
bool rehearse_run(std::string_view list, Room room, const Rehearsal& wishes);
// Each line of a level's run
bool rehearse_level(std::string_view level, const Rehearsal& wishes);

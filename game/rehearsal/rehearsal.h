#pragma once

#include <functional>
#include <string>

#include "runtime/room.h"

// For whoever draws a room: plays a way through it, tells how that went and what is wrong with the room, and
// draws the way into its picture.
struct Rehearsal {
    std::string way;        // the steps to play, in place of those that the level's run has
    std::string map;        // the file for the picture of the room with the way
    std::string picture;    // that for the last frame
    std::string pictures;   // the folder for pictures on the way
    int every = 10;         // frames between those
    std::string character;  // who plays, if it isn't the hero
    std::string partner;    // what a second player does, if there is one
};
// All return false, if the player gets stuck or a picture can't be saved, and throw std::invalid_argument, if
// there is nothing to play.

// From where the player stands. The list of the level's run that the way is taken from is in, home or all.
bool rehearse_here(std::string_view list, const Rehearsal& wishes);
// What stands before the room in that list is played first, so that the player comes in as fast, and in the
// same armour, as from next door.
bool rehearse_run(std::string_view list, Room room, const Rehearsal& wishes);

// A line for each room of a level's run, on the way in and home. The folder gets the pictures with the ways.
bool rehearse_level(std::string_view level, const Rehearsal& wishes);

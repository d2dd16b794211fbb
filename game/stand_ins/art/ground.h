#pragma once

#include "game/stand_ins/art/motif.h"

// For what is run on and painted as one thing: a cow, a traffic jam, a bowl of soup. Its outline is that of the
// ground below it, so its places are given in cells of the room.
namespace art {

constexpr double cell = 32;
constexpr Point at(double x, double y) { return {x * cell, y * cell}; }

}  // namespace art

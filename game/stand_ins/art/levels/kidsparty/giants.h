#pragma once

#include "game/stand_ins/art/motif.h"

// What several of those who are as large as a room have
namespace art {

constexpr Color paper[] = {rose, lemon, sky, mint, orchid, orange};

// An eye that is shut. It lies over an open one until the escape hides it.
void eyelid(Drawing& d, Point at, double size, Color skin);

// Icing that runs down from an edge
void icing(Drawing& d, Point from, double to_x, Color color, double deep = 34);

}  // namespace art

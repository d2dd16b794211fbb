#pragma once

#include "runtime/instance.h"

struct obj_player;

// The hold between a player and what it carries. What is held places itself in every frame, after the player
// has moved, by the player's state, sprite and frame; when the player leaves the states that hold, it drops.

// Into the arms: with spr_haulingstart it is lifted, with spr_swingding swung round at once.
void start_carrying(obj_player& holder, const Instance& held, Sprite sprite);

// Round and round, by the frame of the holder's animation: how far ahead of the holder, and how near to the
// viewer
struct HeldPlace {
    double ahead, depth;
};
double height_in_arms(const obj_player& holder);  // it is lifted overhead; up is negative
HeldPlace place_in_swing(const obj_player& holder);
HeldPlace place_in_piledriver(const obj_player& holder);

#pragma once

#include "game/common/input.h"

// What player 0 or 1 presses for that: the cap of the key, or the button of his pad, around that place
void draw_key(int player, int Bindings::*action, double x, double y);

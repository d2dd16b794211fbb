#pragma once

#include "game/stand_ins/art/canvas.h"

namespace art {

// The television in the corner with the player's face, its white noise, and the bubble of the combo below it.
Picture paint_tv(const SpriteFacts& sprite, int frame);

}  // namespace art

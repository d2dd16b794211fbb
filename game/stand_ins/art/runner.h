#pragma once

#include "game/stand_ins/art/canvas.h"

namespace art {

// A character with arms and legs, in the pose and with the things that the sprite's name mentions.
Picture paint_runner(const SpriteFacts& sprite, int frame);

}  // namespace art

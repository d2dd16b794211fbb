#pragma once

#include <string_view>

#include "game/stand_ins/art/canvas.h"
#include "runtime/sprite.h"

namespace art {

// The title screen: a name that can fall from the sky, a square at night, and three pictures that need no
// words
bool is_title_screen(std::string_view sprite);
Picture paint_title_screen(const SpriteFacts& sprite, int frame);

}  // namespace art

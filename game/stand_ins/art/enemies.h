#pragma once

#include "game/stand_ins/art/canvas.h"

namespace art {

// Which family of enemies a sprite's name belongs to is a row of a table; how long the match is decides
// against other things that the name may mean.
std::size_t enemy_match(std::string_view sprite);
Picture paint_enemy(const SpriteFacts& sprite, int frame);

}  // namespace art

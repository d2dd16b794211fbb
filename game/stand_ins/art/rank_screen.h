#pragma once

#include <string_view>

#include "game/stand_ins/art/canvas.h"
#include "runtime/sprite.h"

namespace art {

constexpr std::string_view ranks = "DCBASP";
constexpr Color rank_colors[] = {steel, leaf, sky, red, honey, orchid};

// The reward of a level: the letter slams onto the screen beside the player, who has an opinion about it.
bool is_rank_screen(std::string_view sprite);
Picture paint_rank_screen(const SpriteFacts& sprite, int frame);

}  // namespace art

#pragma once

#include "game/stand_ins/art/canvas.h"

namespace art {

constexpr int tile_size = 32;
// spr_tiles and spr_tiles_<world> have the frames that runtime/wall_tiles.h lists.
Picture paint_tile(std::string_view set, int frame);
Picture paint_wall_end(int width, int height);  // bare rock along the upper edge, nothing below

}  // namespace art

#pragma once

#include "game/presentation/art/canvas.h"

namespace art {

constexpr int tile_size = 32;
Picture paint_tile(int frame);  // the frames of the wall tile set; data/rooms/README.md lists them
Picture paint_wall_end(int width, int height);  // bare rock along the upper edge, nothing below

}  // namespace art

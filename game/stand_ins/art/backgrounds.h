#pragma once

#include "game/stand_ins/art/canvas.h"

namespace art {

// bg_<world>_sky, _far and _near: three layers that can stand behind each other, each seamless across. The
// worlds are dusk, meadow and factory; any other name gets one of them.
bool is_background(std::string_view sprite);
Picture paint_background(const SpriteFacts& sprite);

}  // namespace art

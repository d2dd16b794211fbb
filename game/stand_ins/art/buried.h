#pragma once

#include "game/common/looks.h"
#include "game/stand_ins/art/colors.h"
#include "runtime/picture.h"

namespace art {

// spr_buried_<look>: a frame for each thing that lies in its walls, and again for the back of its caves
Picture paint_buried(const SpriteFacts& sprite, int frame);

// As pale as the distance
inline Color back_of_caves(const PlaceLook& look) { return mix(look.near, look.wall, 0.25); }

}  // namespace art

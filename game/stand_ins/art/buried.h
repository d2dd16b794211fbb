#pragma once

#include "game/common/looks.h"
#include "game/stand_ins/art/colors.h"
#include "runtime/picture.h"

namespace art {

// spr_buried_<look>: a frame for each thing that lies in its walls, and again for the back of its caves
Picture paint_buried(const SpriteFacts& sprite, int frame);

// As pale as the distance, or it would look like something to stand on
inline Color back_of_caves(const PlaceLook& look) {
    return mix(mix(look.near, look.far, 0.35), look.wall, 0.12);
}

}  // namespace art

#pragma once

#include "game/stand_ins/art/canvas.h"

namespace art {

// Whatever one can stand on in the graveyard is yellow with it.
inline void grow_mould(Drawing& d, const std::vector<Point>& ground) {
    d.stroke(ground, std::vector<double>(ground.size(), 3.6), rgb(216, 232, 90)).detail();
}

}  // namespace art

#pragma once

#include <vector>

#include "game/stand_ins/art/canvas.h"

namespace art {

// What is run on: its edges lie exactly between the points, where the roundness of other polygons makes them
// larger, and feet would sink in.
Shape& footing(Drawing& d, std::vector<Point> points, Color color, double roundness);

}  // namespace art

#pragma once

#include <vector>

#include "game/stand_ins/art/canvas.h"

namespace art {

// What is run on: its upper edges lie exactly between the points, where the roundness of other polygons makes
// them larger, and feet would sink in. Below and beside it covers as much of the walls behind it.
Shape& footing(Drawing& d, std::vector<Point> points, Color color, double roundness);

}  // namespace art

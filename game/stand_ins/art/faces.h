#pragma once

#include "game/stand_ins/art/motif.h"

namespace art {

// A closed eye, or a mouth: a line from one corner to the other, whose middle hangs down, or is lifted
void paint_bend(Drawing& drawing, Point middle_of_corners, double half_width, double down, double thickness,
                Color color = ink);

}  // namespace art

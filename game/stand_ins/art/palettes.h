#pragma once

#include "game/stand_ins/art/canvas.h"

namespace art {

// Other colours for a character: each column is a set of clothes, each row one colour, lit and in shadow by
// turns. The first column names the colours as they are painted, and so does the second, which is what
// players begin with. Edges are smooth, so a pixel belongs to the row whose first colour is the nearest.
Picture paint_palette(const SpriteFacts& sprite);

}  // namespace art

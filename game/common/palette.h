#pragma once

#include "runtime/sprite.h"

// Draws the same picture in other colours. A palette is a picture too: its column 0 holds the colours that
// the art is painted in, one a row, and every other column what they become.

// For all that is drawn until it is reset. No palette: in its own colours.
void palette_use(Sprite palette, double column);
void palette_reset();

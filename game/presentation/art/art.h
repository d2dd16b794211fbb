#pragma once

#include "runtime/picture.h"

// Paints a frame of any sprite that the game names, from the words of its name. The same name and frame
// always give the same picture. Empty only if nothing can be made of the name.
Picture paint_sprite(const SpriteFacts& sprite, int frame);

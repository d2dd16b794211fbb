#pragma once

#include "runtime/picture.h"

// The stand-in art: everything is drawn by code, from the words of a sprite's name. README.md in this folder
// tells how to add to it. A picture strip in data/pictures/ takes the place of any of it.

// Paints a frame of any sprite that the game names, from the words of its name. The same name and frame
// always give the same picture. Empty only if nothing can be made of the name.
Picture paint_sprite(const SpriteFacts& sprite, int frame);

// Whether two rows of the tables claim the sprite with equally long words. A longer word for one of them
// helps.
bool is_ambiguous(std::string_view sprite);

#pragma once

#include "runtime/gl_canvas.h"

// Where the pictures lie in the graphics memory: many on each page, put there when they are first drawn. When
// too much memory is taken, the page that was drawn longest ago makes room, and its pictures are made again
// if needed.
namespace atlas {

const Patch& frame(Sprite sprite, int frame);  // frame from 0 up to, but not including, the sprite's count
void prepare(Sprite sprite, int frame);        // it will soon be asked for
void hurry(bool now);  // large animations hold their last picture until the next one is made
const Texture& alone(Sprite sprite, int frame);  // on a texture of its own, from 0 to 1, as a shader reads it
Patch letter(char letter);                       // of the built-in font
bool holds(Sprite sprite);                       // all frames

Texture& page();  // any that has white texels

void forget_old();   // pictures, until there is space for those of another room
void begin_frame();  // makes all anew, if the pictures have changed
void forget();       // the textures are gone

}  // namespace atlas

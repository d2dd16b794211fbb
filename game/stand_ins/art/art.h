#pragma once

#include "runtime/picture.h"

// The stand-in art: everything is drawn by code, from the words of a sprite's name.
//   poses.cpp                    how figures move: a table of joints to animate with
//   looks.cpp, gear.cpp          who they are, and what they wear, hold and ride
//   enemies.cpp                  enemies, a row for each family
//   blocks, fixtures, gadgets, pickups, effects, hud, panels.cpp
//                                all other things, with the words that call them
//   escape, rank_screen.cpp      the gates of levels, the escape, and the reward at the end
//   tiles, backgrounds, letters, tv, palettes.cpp  what is made in a way of its own
//   canvas.h, colors.h           what they are all drawn with
// A picture strip in the art folder takes the place of any of them.

// Paints a frame of any sprite that the game names, from the words of its name. The same name and frame
// always give the same picture. Empty only if nothing can be made of the name.
Picture paint_sprite(const SpriteFacts& sprite, int frame);

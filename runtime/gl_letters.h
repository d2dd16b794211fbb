#pragma once

#include "runtime/geometry.h"
#include "runtime/picture.h"

// A small font for developers, built in so that it is there when nothing else is.
constexpr int letter_width = 5, letter_height = 8;
Picture letters_picture();
Box letter_area(char letter);  // in the picture; a blank for what it doesn't have

#pragma once

#include <string_view>

#include "runtime/picture.h"

// All pictures of the sprites whose names have the word, a row each, with what can be touched framed in the
// first. Empty, if there is none. For whoever paints them.
Picture sprite_sheet(std::string_view word);

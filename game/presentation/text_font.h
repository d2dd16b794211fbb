#pragma once

#include "runtime/draw.h"

const SpriteFont& text_font();  // the one with small letters, for whatever is said

#pragma once

#include <string_view>

#include "game/stand_ins/art/canvas.h"

namespace art {

// A glyph as thick strokes, its foot at the lower edge of the letter's box. Returns how wide it is.
double paint_letter(Drawing& drawing, char letter, Point top_left, double height, double thickness,
                    Color color);

// Words on signs, a little apart
void paint_text(Drawing& drawing, std::string_view words, Point top_left, double height, Color color);
// The same, to both sides of a point of their upper edge
void paint_centred(Drawing& drawing, std::string_view words, Point top, double height, Color color);
double text_width(std::string_view words, double height);

// What somebody says, in one line or more, in a bubble as wide as it needs, above his mouth
void paint_speech(Drawing& drawing, std::string_view words, Point top_left, double height, Point mouth);

bool is_font(std::string_view sprite);
Picture paint_glyph(const SpriteFacts& sprite, int frame);

}  // namespace art

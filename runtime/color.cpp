/*
 * Reads #rrggbb text into a colour.
 */
#include "runtime/color.h"

#include <charconv>

bool read_color(std::string_view text, Color& target) {
    int bits = 0;
    if (text.size() != 7 || text[0] != '#') return false;
    const auto [end, error] = std::from_chars(text.data() + 1, text.data() + 7, bits, 16);
    // from_chars() accepts a minus sign, so #-00001 would otherwise pass as -1.
    if (error != std::errc() || end != text.data() + 7 || bits < 0) return false;
    target = rgb(bits >> 16, bits >> 8 & 255, bits & 255);
    return true;
}

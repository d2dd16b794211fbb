#pragma once

#include <cstdint>
#include <string_view>

// A 24-bit colour with blue in the high byte.
using Color = std::uint32_t;

constexpr Color rgb(int red, int green, int blue) {
    return static_cast<Color>(red | green << 8 | blue << 16);
}
constexpr int red_of(Color color) { return color & 255; }
constexpr int green_of(Color color) { return color >> 8 & 255; }
constexpr int blue_of(Color color) { return color >> 16 & 255; }

bool read_color(std::string_view text, Color& target);  // #rrggbb; false: it is none, and nothing has changed

constexpr Color c_white = rgb(255, 255, 255);
constexpr Color c_black = rgb(0, 0, 0);
constexpr Color c_red = rgb(255, 0, 0);
constexpr Color c_yellow = rgb(255, 255, 0);
constexpr Color c_green = rgb(0, 128, 0);

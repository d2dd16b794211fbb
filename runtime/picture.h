#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "runtime/color.h"
#include "runtime/sprite.h"

// Pixels in memory, four bytes each: red, green, blue, alpha (not premultiplied).
struct Picture {
    int width = 0, height = 0;
    std::vector<std::uint32_t> pixels;  // row by row; alpha in the high byte

    Picture() = default;
    Picture(int width, int height)
        : width(width), height(height), pixels(std::size_t(width) * std::size_t(height)) {}
    std::uint32_t& at(int x, int y) { return pixels[std::size_t(y) * std::size_t(width) + std::size_t(x)]; }
    std::uint32_t at(int x, int y) const {
        return pixels[std::size_t(y) * std::size_t(width) + std::size_t(x)];
    }
};

bool save_png(const Picture& picture, const std::string& path);
Picture load_png(const std::string& path);  // empty, if it can't be read

// A sprite's frame: from the PNG strip of its name, else from the painter, else a striped placeholder with a
// line in the log. It has the size that the sprite's facts give. Works without a window, since the width of a
// text is a fact of the game.
const Picture& picture_of(Sprite sprite, int frame);
Picture make_picture(Sprite sprite, int frame);  // the same, but not kept: for who has its own place for it

void set_picture_folder(const std::string& folder);  // where PNG strips named like sprites lie
// May run on any thread. An empty picture: can't
using Painter = Picture (*)(const SpriteFacts& sprite, int frame);
void set_painter(Painter painter);
unsigned picture_edition();  // grows with either: pictures got earlier may look different now

/*
 * Lays out all frames of the matching sprites on one picture. A first pass over the sprites picks
 * them and adds up the height and width; a second paints name, frames and mask at the places noted
 * in the first. Both have to count lines in the same way, or rows would overlap.
 */
#include "game/stand_ins/art/sheet.h"

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/table.h"

namespace art {

namespace {

constexpr int gap = 6, title = 20, widest = 1600;
constexpr Color paper = rgb(120, 132, 140), touched = rgb(255, 40, 200);

// Blends through a strip as wide as the sheet: the band is copied out, the picture laid over it
// and the band copied back. What goes past the right edge is cut, but the rows from top on have to
// exist already.
void put(Picture& sheet, const Picture& picture, int left, int top) {
    Picture placed(sheet.width, picture.height);
    for (int y = 0; y < picture.height; ++y)
        for (int x = 0; x < picture.width && left + x < sheet.width; ++x)
            placed.at(left + x, y) = picture.at(x, y);
    Picture strip(sheet.width, picture.height);
    const auto from = sheet.pixels.begin() + long(top) * sheet.width;
    std::copy_n(from, strip.pixels.size(), strip.pixels.begin());
    lay_over(strip, placed);
    std::copy(strip.pixels.begin(), strip.pixels.end(), from);
}

Picture name_of(const SpriteFacts& sprite) {
    // As wide as a sheet can be planned, whatever the name's length; put() cuts it to the real
    // width.
    Drawing drawing(widest, title);
    drawing.outline = drawing.inner_outline = 0;
    Point at{gap, 5};
    for (char letter : sprite.name) at.x += paint_letter(drawing, letter, at, 11, 0.9, ink) + 2;
    return drawing.paint();
}

void frame_mask(Picture& sheet, const Box& mask, int left, int top) {
    if (mask.empty()) return;
    const std::uint32_t color = touched | 0xff000000u;
    // Right and bottom are exclusive, hence the -1: a mask from 4 to 10 is framed at 4 and 9.
    for (int x = mask.left; x < mask.right; ++x)
        sheet.at(left + x, top + mask.top) = sheet.at(left + x, top + mask.bottom - 1) = color;
    for (int y = mask.top; y < mask.bottom; ++y)
        sheet.at(left + mask.left, top + y) = sheet.at(left + mask.right - 1, top + y) = color;
}

}  // namespace

}  // namespace art

Picture sprite_sheet(std::string_view word) {
    using namespace art;
    struct Row {
        Sprite sprite;
        int in_line, top;
    };
    std::vector<Row> rows;
    int height = gap, width = 0;
    for (Sprite sprite : all_sprites()) {
        const SpriteFacts& known = facts(sprite);
        if (!says(known.name, word) || known.width <= 0 || known.height <= 0) continue;
        // A width of 100 gives 1594 / 106 = 15 in a line, so 20 frames need 2 lines. Sprites wider
        // than 1588 would give 0, and the next line divides by it, so it is at least 1.
        const int in_line = std::max(1, (widest - gap) / (known.width + gap));
        const int lines = (known.frames + in_line - 1) / in_line;
        rows.push_back({sprite, in_line, height + title});
        height += title + lines * (known.height + gap);
        width = std::max({width, gap + std::min(known.frames, in_line) * (known.width + gap), 480});
    }
    if (rows.empty()) return {};

    Picture sheet(width, height);
    std::fill(sheet.pixels.begin(), sheet.pixels.end(), paper | 0xff000000u);
    for (const Row& row : rows) {
        const SpriteFacts& known = facts(row.sprite);
        put(sheet, name_of(known), 0, row.top - title);
        for (int frame = 0; frame < known.frames; ++frame)
            put(sheet, make_picture(row.sprite, frame), gap + frame % row.in_line * (known.width + gap),
                row.top + frame / row.in_line * (known.height + gap));
        // Comes after the frames, or the first one would cover it.
        frame_mask(sheet, known.mask, gap, row.top);
    }
    return sheet;
}

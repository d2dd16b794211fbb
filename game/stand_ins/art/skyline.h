#pragma once

#include <string_view>

#include "game/stand_ins/art/canvas.h"
#include "game/stand_ins/art/table.h"

namespace art {

// What repeats in the distance, by the name that looks.txt gives it. It stands on the lower edge, and what is
// near covers a third of what is far. Backgrounds stay pale and soft: no outlines, little contrast, so that
// what matters is in front. Any file can have a table of them.
struct Skyline {
    std::string_view name;
    void (*paint)(Drawing& d, double width, double height, bool near, Color color);
};

// The same shape again one width to the left and to the right, so that the seam can't be seen.
template <class Paint>
void around(Drawing& d, double width, Paint paint) {
    Placement before = d.place;
    for (double shift : {-width, 0.0, width}) {
        d.place = before.at({shift, 0});
        paint();
    }
    d.place = before;
}

// So many shapes in a row, no two of them quite as large. Each is painted with its foot at 0,0.
template <class Paint>
void row(Drawing& d, double width, double height, int count, double size, Paint paint) {
    for (int i = 0; i < count; ++i)
        around(d, width, [&] {
            const Placement before = d.place;
            d.place = before.at({width * (i + 0.5 + 0.3 * scatter(i, 11)) / count, height})
                          .scaled(size * (0.85 + 0.3 * scatter(i, 12)));
            paint(i);
            d.place = before;
        });
}

}  // namespace art

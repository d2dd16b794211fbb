/*
 * Draws three doughnuts with one function, which gets the upper outline, the glaze, the hole and
 * the lower edge. The outline has to run from left to right, since its last and first points are
 * used to close the dough along the bottom and to lead the icing back.
 */
#include "game/stand_ins/art/ground.h"

// The police keep their evidence on the street, and somebody has had a bite of it.
namespace art {

namespace {

// Dough under a glaze that drips, with sprinkles on it; its outline begins and ends on the street.
void doughnut(Drawing& d, const std::vector<Point>& outline, Color glaze, Point hole, double lowest) {
    d.part();
    std::vector<Point> whole = outline;
    whole.push_back({outline.back().x, lowest});
    whole.push_back({outline.front().x, lowest});
    const Shape& dough = d.polygon(whole, rgb(226, 164, 92), 1).depth(12);
    std::vector<Point> icing = outline;
    const double left = outline.front().x, right = outline.back().x;
    // Fifteen points from right to left: odd ones hang to 22 above the bottom, even ones stop at
    // 54, and the sine lifts the middle by 40 more. The seventh is thus at least 62 up.
    for (int i = 0; i <= 14; ++i) {
        const double share = i / 14.0;
        icing.push_back({right - (right - left) * share,
                         lowest - (i % 2 ? 22 : 54) - 30 * scatter(i, 4) - 40 * std::sin(share * pi)});
    }
    d.polygon(icing, glaze, 14).flat().on(dough);
    constexpr Color sprinkles[] = {cream, sky, honey, mint, orchid};
    for (int i = 0; i < 90; ++i) {
        const Point place{left + (right - left) * scatter(i, 1), lowest * scatter(i, 2)};
        // Tried ninety times, drawn less often: near the hole or the bottom a sprinkle is dropped,
        // not moved.
        if (length(place - hole) < 3.2 * cell || place.y > lowest - 2.6 * cell) continue;
        d.line_to(place, place + towards(360 * scatter(i, 3)) * 13, 4, sprinkles[i % 5]).detail().on(dough);
    }
    d.circle(hole, 2.3 * cell, shaded(rgb(226, 164, 92), 0.25)).on(dough);
    d.circle(hole + Point{0, 7}, 1.8 * cell, rgb(84, 64, 106)).detail().on(dough);
}

void rose_one(Drawing& d, const Moment&) {
    doughnut(d, {at(1, 7), at(5, 3), at(9, 1), at(13, 1), at(17, 3), at(21, 7)}, rose, at(11, 6), 7.6 * cell);
}

void cocoa_one(Drawing& d, const Moment&) {
    doughnut(d, {at(1, 11), at(7, 5), at(15, 1), at(19, 1), at(23, 3)}, cocoa, at(14, 7.4), 11.6 * cell);
}

void bitten_one(Drawing& d, const Moment&) {
    doughnut(d,
             {at(1, 6), at(5, 2), at(7, 1), at(10, 1), at(12, 3), at(14, 3), at(16, 1), at(19, 1), at(21, 2),
              at(25, 6)},
             lemon, at(18, 5), 6.6 * cell);
}

const Table<Motif> pictures{
    {"city_doughnut_rose", rose_one, 704, 256},
    {"city_doughnut_cocoa", cocoa_one, 768, 384},
    {"city_doughnut_bitten", bitten_one, 832, 224},
};

}  // namespace

}  // namespace art

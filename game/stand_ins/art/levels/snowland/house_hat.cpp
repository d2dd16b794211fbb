#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The house next door is cold, too, and wears what somebody has knitted for it.
namespace art {

namespace {

constexpr Color ground = teal, pattern = lemon, tuft = honey;

// A row of knitting from stitch to stitch: each is a small v.
void stitches(Drawing& d, const Shape& on, double y, Color color) {
    for (double x = 0; x < 25; x += 0.5) {
        d.line_to(at(x, y - 0.15), at(x + 0.22, y + 0.15), 2.2, color).detail().on(on);
        d.line_to(at(x + 0.44, y - 0.15), at(x + 0.22, y + 0.15), 2.2, color).detail().on(on);
    }
}

void hat(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& bobble = footing(d, {at(10, 4), at(10, 0), at(15, 0), at(15, 4)}, tuft, 16).depth(10);
    for (int i = 0; i < 70; ++i) {
        const Point from = at(10.2 + 4.6 * scatter(i), 0.3 + 3 * scatter(i, 1));
        d.line_to(from, from + Point{12 * scatter(i, 2) - 6, 10}, 2, shaded(tuft, 0.18)).detail().on(bobble);
    }
    d.part();
    const Shape& cap =
        footing(d, {at(0, 10), at(5, 5), at(9, 3), at(16, 3), at(20, 5), at(25, 10)}, ground, 3).depth(14);
    for (double y = 3.4; y < 10; y += 0.42) stitches(d, cap, y, shaded(ground, 0.16));
    for (double x = 0.6; x < 25; x += 2.4) {  // stars, or what a beginner makes of them
        d.line_to(at(x, 5.9), at(x + 1.2, 7.1), 7, pattern).detail().on(cap);
        d.line_to(at(x + 1.2, 5.9), at(x, 7.1), 7, pattern).detail().on(cap);
        d.line_to(at(x + 1.8, 4.4), at(x + 1.8, 4.7), 6, pattern).detail().on(cap);
    }
    d.part();
    const Shape& brim =
        footing(d, {at(0, 10), at(1.8, 8.2), at(23.2, 8.2), at(25, 10)}, lit(ground, 0.2), 6).depth(8);
    for (double x = 0.4; x < 25; x += 0.8)
        d.line_to(at(x, 8.2), at(x, 10), 3, shaded(ground, 0.12)).detail().on(brim);
}

const Table<Motif> pictures{{"snowland_hat", hat}};

}  // namespace

}  // namespace art

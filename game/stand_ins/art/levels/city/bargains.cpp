/*
 * Paints a giant hat with a price tag and a wrapped present, both measured in cells. Only the hat
 * moves, by its feather.
 */
#include "game/stand_ins/art/ground.h"

// What the store has on its roof, so that nobody misses the sale
namespace art {

namespace {

void hat(Drawing& d, const Moment& m) {
    // The feather bends in the wind, and nobody can stand on it.
    d.part();
    // The foot of the feather stays put, the middle sways by 0.15 of a cell and the tip by 0.4, so
    // it bends instead of sliding. It is painted first, and the crown then hides the foot.
    d.stroke(curve({at(19.4, 5), at(21.6, 2.6 + 0.15 * m.wave()), at(24.4, 1.4 + 0.4 * m.wave())}),
             {4, 13, 2}, lemon);
    d.part();
    const Shape& crown =
        d.polygon({at(8, 6), at(13, 1), at(20, 1), at(25, 6), at(25, 6.6), at(8, 6.6)}, grape, 2).depth(12);
    d.polygon({at(8, 6), at(9.8, 4.2), at(23.2, 4.2), at(25, 6)}, rose).detail().on(crown);
    d.part();
    d.polygon({at(1, 7), at(2, 6), at(31, 6), at(32, 7), at(32, 7.3), at(1, 7.3)}, grape, 3).depth(5);
    d.part();
    d.line_to(at(13.4, 5), at(15, 5.2), 1.5, cream);
    d.polygon({at(14.6, 4.4), at(18.4, 4.4), at(18.4, 6.4), at(14.6, 6.4), at(14, 5.4)}, cream, 3).depth(3);
    // A stroke with a dot on either side makes a percent sign.
    d.line_to(at(15.6, 6), at(17.4, 4.8), 3, red).detail();
    d.circle(at(15.8, 4.95), 5, red).detail();
    d.circle(at(17.3, 5.85), 5, red).detail();
}

void present(Drawing& d, const Moment&) {
    const Shape& box = d.box(0, 0, 13 * cell, 5 * cell, teal, 2).depth(10);
    // Three rows of eight: i % 8 is the column and i / 8, rounded down, the row. Dot 23 lands at
    // 12.5, 4.1, still within the 13 by 5 cells.
    for (int i = 0; i < 24; ++i)
        d.circle(at(0.6 + (i % 8) * 1.7, 0.9 + (i / 8) * 1.6), 9, lit(teal, 0.45)).detail().on(box);
    d.box(5.8 * cell, 0, 7.2 * cell, 5 * cell, honey).flat();
    d.box(0, 2 * cell, 13 * cell, 3 * cell, honey).flat();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.polygon({at(6.5, 2.5), at(6.5 + side * 2.4, 1.2), at(6.5 + side * 2.4, 3.8)}, honey, 9).depth(5);
    d.circle(at(6.5, 2.5), 16, orange).depth(3);
}

const Table<Motif> pictures{
    {"city_hat", hat, 1056, 240},
    {"city_present", present, 416, 160},
};

}  // namespace

}  // namespace art

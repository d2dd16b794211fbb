/*
 * Paints a half-unwrapped chocolate bar with a loose square on top. A small helper lays out the
 * squares first, then foil and paper are painted over their left end, so it is the order of
 * painting that makes the bar look wrapped.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// For emergencies, says the hut's guest book. There seems to have been one. Painted at half its size.
namespace art {

namespace {

using half::at;

constexpr Color cacao = rgb(112, 62, 44), paper = rgb(196, 48, 64), foil = rgb(214, 222, 236);

// Takes its edges in cells. The inner face starts 0.7 below the top and ends 0.9 above the bottom,
// so a square must be higher than 1.6 or its face turns over; the bitten one, from 6 to 8.5, keeps
// 0.9.
void square(Drawing& d, double left, double top, double right, double bottom) {
    d.part();
    d.polygon({at(left, top), at(right, top), at(right, bottom), at(left, bottom)}, cacao, 2).depth(7);
    d.polygon({at(left + 0.7, top + 0.7), at(right - 0.7, top + 0.7), at(right - 1, bottom - 0.9),
               at(left + 0.9, bottom - 0.9)},
              lit(cacao, 0.13), 3)
        .detail();
    d.line_to(at(left + 0.9, top + 0.8), at(right - 1, top + 0.8), 2, lit(cacao, 0.4)).detail();
}

void chocolate(Drawing& d, const Moment&) {
    d.outline = 2.5;
    square(d, 18, 0, 24, 3);  // it lies on top
    for (double x = 34; x < 82; x += 6) {
        // Comparing doubles with == works because 34 and steps of 6 are exact, and the fifth
        // column is 58. Another start or step may miss it.
        const bool bitten = x == 58;
        square(d, x, bitten ? 6 : 3, x + 6, 8.5);
        square(d, x, 8.5, x + 6, 14);
    }
    for (const double x : {58.8, 60.2, 61.6, 63.0}) d.circle(at(x, 6), 11, lit(cacao, 0.3)).detail();
    d.part();
    std::vector<Point> torn{at(0, 14), at(0, 3), at(40, 3)};
    // Odd points go in to 37.6, even ones out to 40.4, and the eighth ends on the lower edge, 3 +
    // 11 = 14.
    for (int i = 1; i <= 8; ++i) torn.push_back(at(i % 2 ? 37.6 : 40.4, 3 + i * 11 / 8.0));
    footing(d, torn, foil, 1).depth(6);
    for (int i = 0; i < 14; ++i)
        d.line_to(at(33 + 4 * scatter(i), 3.6 + 9.6 * scatter(i, 1)),
                  at(34 + 4 * scatter(i), 4 + 9.6 * scatter(i, 2)), 1, shaded(foil, 0.25))
            .detail();
    d.part();
    const Shape& wrapper =
        footing(d, {at(0, 14), at(0, 3), at(33, 3), at(34.4, 6), at(32.6, 9), at(34, 14)}, paper, 2).depth(8);
    d.box(0, 4.4 * half::cell, 34 * half::cell, 4.9 * half::cell, honey).detail().on(wrapper);
    d.box(0, 12.2 * half::cell, 34 * half::cell, 12.7 * half::cell, honey).detail().on(wrapper);
    d.part();  // the mountain that it is named after, whatever its name is
    footing(d, {at(8, 11.4), at(14, 5.8), at(17, 8.4), at(19.6, 6.6), at(25, 11.4)}, sea, 2).depth(6);
    // The cap's corners lie on the slopes by arithmetic alone: at x 11.9 the left slope is at
    // about 7.8. Whoever moves the mountain has to move them too.
    d.polygon({at(11.9, 7.8), at(14, 5.8), at(16.2, 7.7), at(14.8, 8.6), at(13.6, 7.8)}, cream, 1).detail();
}

const Table<Motif> pictures{{"snowland_chocolate", chocolate}};

}  // namespace

}  // namespace art

/*
 * Draws a fly and, as a second picture, a clear sheet of ice. The fly is laid down from back to
 * front, wings, belly, legs, head, eyes and speech, so the order of calls decides what covers
 * what. Small marks are tied with on() to the shape they belong to, and the table at the end pairs
 * each function with its name.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The ice cube for one drink. The legs of who is in it lead the way up, and he complains.
namespace art {

namespace {

constexpr Color chitin = rgb(84, 86, 112), eye = rgb(214, 70, 84), film = rgb(226, 244, 250);

void leg(Drawing& d, half::InRoom at, double from, double to, double y) {
    // (to - x) * way is the distance still to go, whichever way the leg points, so one pair of
    // loops serves both directions. From 106 to 70 the joints fall at 100, 91, 82 and 73, and 64
    // would be past the end.
    const double way = to > from ? 1 : -1;
    d.part();
    const Shape& limb =
        d.polygon(at({{from, y}, {to, y}, {to, y + 2}, {from, y + 2}}), shaded(chitin, 0.1), 8).depth(8);
    for (double x = from + way * 6; (to - x) * way > 2; x += way * 9)
        d.line_to(at(x, y), at(x, y + 2), 3, shaded(chitin, 0.45)).detail().on(limb);
    for (double x = from + way * 3; (to - x) * way > 1; x += way * 2.6)
        d.line_to(at(x, y + 2), at(x + way * 0.7, y + 2.9), 2, chitin);
}

void fly(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{44, 22};
    const double shiver = m.wave(2) * 0.12;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(at(75 + side * 13, 45), 70, 200, film, side * 34).see_through(0.75);
        for (int i = 0; i < 3; ++i)
            d.line_to(at(75 + side * 4, 40), at(75 + side * (12 + i * 5), 53 - i * 4), 2, steel).detail();
    }
    d.part();
    const Shape& belly = d.ellipse(at(75, 51), 130, 140, chitin).depth(20);
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({at(66, 46.6 + i * 3.4), at(75, 48 + i * 3.4), at(84, 46.6 + i * 3.4)}), {9},
                 lit(chitin, 0.35))
            .detail()
            .on(belly);
    leg(d, at, 44, 84, 46);
    leg(d, at, 106, 70, 34);
    leg(d, at, 44, 56, 22);
    d.part();
    d.ellipse(at(75 + shiver, 30), 150, 84, chitin).depth(16);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const Shape& ball = d.ellipse(at(75 + shiver + side * 6.4, 28.6), 84, 78, eye).depth(14);
        // i % 8 is the column and i / 8, a whole-number division, the row, which gives 8 by 5
        // facets. The last, 39, is column 7 in row 4, at y 32.8.
        for (int i = 0; i < 40; ++i)
            d.circle(at(75 + side * 6.4 - 5 + (i % 8) * 1.45, 24.4 + i / 8 * 2.1), 7, shaded(eye, 0.22))
                .detail()
                .on(ball);
        d.circle(at(74 + shiver + side * 6.4, 26.6), 15, cream).detail();
        d.stroke(curve({at(75 + side * 2, 25.4), at(75 + side * 3, 23.4), at(75 + side * 6, 23)}), {5, 4, 3},
                 chitin);
    }
    paint_speech(d, "WAITER! A MAN IN MY ICE!", at(46, 37.2), 27, at(70, 33.6));
}

// Clear enough to see who is in it
void cubelet(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    d.box(0, 0, m.width, m.height, rgb(150, 208, 236)).detail().see_through(0.42);
    for (const double edge : {0.0, m.width})
        d.line_to({edge, 0}, {edge, m.height}, 1.4, ice).detail().see_through(0.5);
    // Edges and glints repeat after 64 units. Multiples of 64 are exact as doubles, so a height of
    // 128 reliably gets a line at 0, 64 and 128.
    for (double top = 0; top <= m.height; top += 64) {
        d.line_to({0, top}, {m.width, top}, 1.4, ice).detail().see_through(0.5);
        d.line_to({14, top + 30}, {30, top + 14}, 3, rgb(255, 255, 255)).detail().see_through(0.6);
        d.line_to({20, top + 36}, {28, top + 28}, 2, rgb(255, 255, 255)).detail().see_through(0.5);
    }
}

const Table<Motif> pictures{{"badland_fly", fly}, {"badland_cubelet", cubelet}};

}  // namespace

}  // namespace art

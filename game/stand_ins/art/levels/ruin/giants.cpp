/*
 * Paints the huge things of the ruin from the side and lists them by name in the pictures table,
 * each with its painter and its size. A painter adds shapes to the Drawing it is given; of the
 * four, only old_cheese asks the Moment for anything. Three of them begin with the big outline
 * from footing() and lay the smaller parts over it, so the order of the calls is the order from
 * back to front. sphinx_sleeps has no body of its own: it shares sphinx_eyes with sphinx and draws
 * just the lids.
 */
#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What lies about in the ruin, and is run over: a sphinx, a god's face, a very old cheese
namespace art {

namespace {

constexpr Color sandstone = rgb(206, 168, 104), cloth = rgb(70, 132, 150), mould = rgb(214, 226, 206),
                stone = rgb(150, 146, 168);

// In cells, as at() takes them. Both sphinx and sphinx_sleeps read these, so eyes and lids move
// together when they are changed.
constexpr Point sphinx_eyes[] = {at(3.6, 6.4), at(8.4, 6.4)};

// A rat, of course. It sleeps until the escape.
void sphinx(Drawing& d, const Moment&) {
    // on(body) still uses this reference after more shapes have been added to d, so it has to stay
    // valid while the drawing grows.
    const Shape& body =
        footing(d, {at(0, 1), at(8, 1), at(13, 6), at(35, 6), at(44.5, 15.5), at(44.5, 16), at(0, 16)},
                sandstone, 4)
            .depth(24);
    // Three rows, at y 9, 11.4 and 13.8. fmod shifts them by 2, 2.8 and 3.6 cells, so that the
    // strokes don't stand in columns.
    for (double y = 9; y < 16; y += 2.4)
        for (double x = 14 + std::fmod(y, 2) * 2; x < 42; x += 5)
            d.line_to(at(x, y), at(x + 3, y), 4, shaded(sandstone, 0.12)).detail().on(body);
    d.stroke(curve({at(28, 15.8), at(28.4, 10.4), at(33, 8.4), at(37.6, 11), at(39, 15.8)}), {8},
             shaded(sandstone, 0.3))
        .detail()
        .on(body);  // its haunch
    d.stroke(curve({at(38, 14.8), at(33, 13.8), at(26, 15), at(20, 14)}), {16, 5}, rose)
        .detail()
        .on(body);  // and its tail
    d.part();
    const Shape& hood =
        footing(d, {at(0, 1), at(8, 1), at(12.8, 6), at(12.8, 15), at(0, 15)}, cloth, 10).depth(14);
    for (int i = 0; i < 6; ++i)
        d.line_to(at(9.6, 2.4 + i * 2.2), at(13, 3.8 + i * 2.2), 15, honey).detail().on(hood);
    d.part();
    d.blob({at(1, 4), at(6, 3), at(11, 4), at(11.4, 9), at(8.4, 13), at(6, 14.4), at(3.6, 13), at(0.6, 9)},
           lit(sandstone, 0.2))
        .depth(14);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(at(6 + side * 4.6, 3.6), 52, lit(sandstone, 0.2)).depth(8);
        d.circle(at(6 + side * 4.6, 3.7), 30, rose).detail();
        // The whiskers start 0.5 cells apart and end 1.1 apart, so they fan out to either side.
        for (int i = 0; i < 3; ++i)
            d.line_to(at(6 + side * 1.6, 10.6 + i * 0.5), at(6 + side * 5, 9.8 + i * 1.1), 4, ink).detail();
    }
    for (const Point eye : sphinx_eyes) {
        d.part();
        d.ellipse(eye, 44, 32, cream).flat();
        d.circle(eye + Point{-12, 4}, 14, ink).detail();
    }
    d.part();
    d.circle(at(6, 10), 34, rose).depth(8);
    d.part();
    d.box(5 * cell, 12 * cell, 7 * cell, 13.6 * cell, cream, 4);  // two teeth
    d.line_to(at(6, 12), at(6, 13.6), 4, ink).detail();
}

void sphinx_sleeps(Drawing& d, const Moment&) {
    for (const Point eye : sphinx_eyes) {
        d.part();
        // Slightly larger than the open eye, 48 by 36 over 44 by 32, so that no rim of it shows
        // around the lid.
        d.ellipse(eye, 48, 36, sandstone).flat();
        paint_bend(d, eye + Point{0, 4}, 36, 16, 7);
    }
}

// Older than the villa: it has grown a beard.
void old_cheese(Drawing& d, const Moment& m) {
    const Shape& wedge =
        footing(d, {at(0, 1), at(4, 1), at(25, 22), at(25, 23), at(0, 30)}, honey, 3).depth(26);
    // The first entry fixes the type for those behind it, so its numbers have to be written as
    // doubles.
    for (const auto& [x, y, size] : {std::tuple{3.0, 25.0, 50.0},
                                     {13.0, 23.4, 40.0},
                                     {17.6, 18.0, 46.0},
                                     {2.0, 5.0, 26.0},
                                     {20.4, 21.0, 22.0}})
        d.circle(at(x, y), size, shaded(honey, 0.3)).detail().on(wedge);
    for (const double x : {4.0, 9.6}) {
        d.part();
        d.circle(at(x, 11.4), 58, cream).flat();
        d.circle(at(x, 11.4) + Point{m.wave() * 14, 10}, 17, ink).detail();
        d.polygon({at(x - 2, 9.2), at(x + 2, 9.2), at(x + 2, 11), at(x - 2, 11)}, shaded(honey, 0.1))
            .detail();  // it is tired
        d.stroke(curve({at(x - 2, 9), at(x, 8.2), at(x + 2, 9.2)}), {22, 14}, mould);
    }
    d.part();
    d.blob({at(6.4, 12), at(8, 15), at(6.6, 16), at(5.2, 15)}, shaded(honey, 0.12)).depth(8);
    d.part();
    d.blob({at(2, 16.4), at(6.6, 15.8), at(11.4, 16.6), at(12, 20), at(9.6, 25), at(6.4, 29.4), at(4, 25),
            at(1.4, 20)},
           mould)
        .depth(16);
    // The strands draw together downwards: their tops are 2 cells apart, their middles 1.8 and
    // their ends 1. The first runs from x 3.4 to 4.8, the last from 9.4 back to 7.8.
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({at(3.4 + i * 2, 18), at(3.8 + i * 1.8, 22), at(4.8 + i, 25.6)}), {5},
                 shaded(mould, 0.2))
            .detail();
    d.stroke(curve({at(4.4, 17.6), at(6.6, 18.2), at(8.8, 17.6)}), {7}, ink).detail();
}

// He has fallen on his back: forehead, nose, lips, chin.
void gods_face(Drawing& d, const Moment&) {
    const Shape& face =
        footing(d,
                {at(0, 7), at(4, 5), at(7, 5), at(8, 6), at(9, 6), at(12, 3), at(12, 5), at(13, 5), at(14, 4),
                 at(15, 4), at(16, 5), at(17, 5), at(19, 3), at(21, 3), at(24, 6), at(24, 8), at(0, 8)},
                stone, 3)
            .depth(16);
    d.stroke(curve({at(6.2, 6.4), at(7.6, 7), at(8.8, 6.4)}), {7}, ink).detail().on(face);
    d.line_to(at(14.4, 5.2), at(14.4, 6.4), 6, ink).detail();
    // i % 2 is taken first, so the dots go up and down between y 5.2 and 6.
    for (int i = 0; i < 4; ++i)
        d.circle(at(19 + i * 1.1, 5.2 + i % 2 * 0.8), 11, shaded(stone))
            .detail();  // unshaven for a thousand years
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.blob({at(0.6 + i * 1.8, 6.8 - i * 0.6), at(1.4 + i * 1.8, 5.5 - i * 0.7),
                at(2.6 + i * 1.6, 5.7 - i * 0.4), at(2.2 + i * 1.8, 6.8 - i * 0.4)},
               moss);
    }
}

const Table<Motif> pictures{
    {"ruin_sphinx", sphinx, 1440, 512},
    {"ruin_sphinxsleeps", sphinx_sleeps, 1440, 512},
    {"ruin_oldcheese", old_cheese, 832, 960},
    {"ruin_godsface", gods_face, 768, 256},
};

}  // namespace

}  // namespace art

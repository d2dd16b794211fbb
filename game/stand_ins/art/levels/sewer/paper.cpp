/*
 * Draws two pictures of paper rolls, one lying still and one a dream of winged rolls over a cloud,
 * and binds each to its name in a table. Both functions add shapes to the Drawing back to front,
 * so what comes later covers what came before. The dream also follows the clock of its Moment,
 * through the beat of the wings.
 */
#include "game/stand_ins/art/motif.h"

// There is no paper in the whole sewer: somebody has built stairs of it.
namespace art {

namespace {

void roll(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Shape& paper = d.box(2, 2, w - 2, h - 1, cream, 16).depth(7);
    for (const double y : {0.34, 0.67})
        d.line_to({w * 0.42, h * y}, {w, h * y}, 1, shaded(cream, 0.2)).detail().on(paper);
    d.part();
    d.ellipse({w * 0.24, h / 2}, w * 0.2, h * 0.44, lit(cream, 0.5)).flat();
    d.ellipse({w * 0.24, h / 2}, w * 0.08, h * 0.17, cocoa).detail();
}

// What he thinks of, on his own throne, once the alarm rings
void dream(Drawing& d, const Moment& m) {
    const double w = m.width, flap = 16 * m.wave(2);
    for (const Point dot : {Point{w * 0.42, 262}, Point{w * 0.38, 222}}) {
        d.ellipse(dot, 20 + dot.y * 0.02, 14, cream).depth(3);
        d.part();
    }
    // The fourteen puffs run from 80 to w - 80 and alternate between heights 76 and 120.
    for (int puff = 0; puff < 14; ++puff)
        d.ellipse({80 + puff * (w - 160) / 13, 94 + (puff % 2 ? 26.0 : -18.0)}, 74, 62, cream);
    d.box(60, 44, w - 60, 150, cream, 30).depth(10);
    for (const double at : {0.2, 0.5, 0.8}) {
        d.part();
        const Point roll{w * at, 96};
        for (const double side : {-1.0, 1.0}) {
            // Each side mirrors x alone. The two outer points take the full flap, the lower one
            // half of it and the two at the root none, so the wing swings from where it joins the
            // roll.
            d.blob({roll + Point{side * 34, 4}, roll + Point{side * 62, -30 - flap},
                    roll + Point{side * 98, -26 - flap}, roll + Point{side * 76, 6 - flap / 2},
                    roll + Point{side * 42, 22}},
                   ice)
                .depth(4);
            d.part();
        }
        d.box(roll.x - 40, roll.y - 34, roll.x + 40, roll.y + 34, lit(rose, 0.7), 14).depth(6);
        d.ellipse(roll + Point{-24, 0}, 13, 30, cream).flat();
        d.ellipse(roll + Point{-24, 0}, 5, 11, cocoa).detail();
        d.ellipse(roll + Point{0, -48}, 30, 7, honey).flat();
        d.ellipse(roll + Point{0, -48}, 20, 3, cream).detail();
    }
}

const Table<Motif> pictures{{"spr_sewerpaper", roll}, {"spr_sewer_paperdream", dream}};

}  // namespace

}  // namespace art

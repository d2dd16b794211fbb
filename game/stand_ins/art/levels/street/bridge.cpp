// The bridge was to have towers. These two were meant to hold the ropes just until they came.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color rope = rgb(236, 206, 150);

// The first is tired, the second one isn't speaking to him.
void bridge_man(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{-38, 0};  // counted from his middle
    const bool second = m.frame % 2;
    const Color shirt = second ? teal : red, trousers = second ? bark : sea, face = second ? tan : skin;

    for (const double side : {-1.0, 1.0}) {  // the ropes, and what hangs from them
        for (int i = 0; i < 10; ++i) {
            const double x = side * (9 + i * 3);
            d.line_to(in(x, 8 + std::abs(x)), in(x, 44), 1.4, shaded(rope, 0.25)).detail();
        }
        d.part();
        d.line_to(in(side * 5, 12.4), in(side * 37, 44.4), 5, rope).depth(2);
    }
    for (const double side : {-1.0, 1.0}) {  // he stands in the river
        d.part();
        d.stroke(in({{side * 1.6, 33}, {side * 4.4, 44}, {side * 4.6, 60}}), {30, 27, 24}, trousers).depth(9);
    }
    d.part();
    in.box(d, -3.1, 17, 3.1, 37, shirt, 10).depth(14);
    in.box(d, -3.1, 33.6, 3.1, 37, trousers, 8).depth(8);
    in.box(d, -3.2, 33, 3.2, 34, honey, 2).flat();
    for (int i = 0; i < 4; ++i) d.circle(in(0, 20 + i * 3.2), 4, cream).flat();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(in({{side * 2.2, 19}, {side * 5.6, 18}, {side * 5.4, 13.4}}), {17, 15, 13}, shirt).depth(6);
        d.part();
        d.circle(in(side * 5.2, 12.7), 17, face).depth(5);
    }
    d.part();
    in.box(d, -3, 8, 3, 17.4, face, 22).depth(12);
    d.circle(in(second ? -1.2 : 1.2, 13), 10, lit(face, 0.3)).depth(4);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(side * 1.3 + (second ? -0.4 : 0.4), 11.2);
        d.circle(eye, 8, cream).flat();
        d.circle(eye + Point{second ? -4.0 : 4.0, 3}, 3.4, ink).detail();
        d.line_to(eye + Point{-9, -5}, eye + Point{9, -5}, 4, shaded(face, 0.2)).detail();
    }
    d.stroke(curve({in(-1.4, 15.6), in(0, 15), in(1.4, 15.6)}), {3}, brick).detail();
    d.part();  // a helmet, for safety
    footing(d, in({{-3.4, 10}, {-3.1, 7}, {3.1, 7}, {3.4, 10}}), lemon, 3).depth(6);
}

// Two eyes that nothing shows of until it gets serious
void stare(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    const double w = m.width, h = m.height;
    for (const double side : {0.27, 0.73}) {
        d.part();
        d.circle({w * side, h / 2}, h * 0.42, cream).depth(4);
        d.circle({w * side + 6 * m.wave(), h / 2 + 4}, h * 0.13, ink).detail();
    }
}

const Table<Motif> pictures{{"street_bridgeman", bridge_man}, {"street_stare", stare}};

}  // namespace

}  // namespace art

/*
 * Paints a champagne bottle lying on its side and a firework rocket with a face, both in cells.
 * Each builds its body first and then lays label, foil or stripes on it. The moment moves just the
 * small things, the bubbles and the spark on the fuse, while the bodies stay where they are.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is left of this year's party, and what the next one begins with
namespace art {

namespace {

constexpr Color bottle = rgb(44, 104, 78), foil = rgb(236, 190, 84);

void champagne(Drawing& d, const Moment& m) {
    // Each bubble is somewhere else on the same path. With a scatter of 0.8 and a beat of 0.5,
    // fmod leaves 0.3: it is 1.2 cells to the right, 0.9 up, and has a radius of 7.4.
    for (int i = 0; i < 12; ++i) {  // it still fizzes
        const double part = std::fmod(m.beat + scatter(i), 1);
        d.part();
        d.circle(at(33.4 + part * 4, 5 - part * 3 + scatter(i, 2)), 5 + part * 8, cream).see_through(0.8);
    }
    d.part();
    const Shape& glass =
        d.polygon({at(1, 6), at(5, 2), at(23, 2), at(25, 4), at(33, 4), at(33, 6)}, bottle, 10).depth(22);
    d.line_to(at(6, 2.9), at(22, 2.9), 7, lit(bottle, 0.5)).detail().on(glass);
    d.polygon({at(26.4, 3), at(34, 3), at(34, 7), at(26.4, 7)}, foil).detail().on(glass);
    d.part();
    d.box(9 * cell, 3.3 * cell, 20 * cell, 5.6 * cell, cream, 5).flat();
    paint_text(d, "CHEERS", at(10, 3.7), 46, red);
    d.part();
    d.box(33.2 * cell, 4.3 * cell, 33.9 * cell, 5.8 * cell, foil, 4);
}

void rocket(Drawing& d, const Moment& m) {
    d.stroke(curve({at(2.6, 5.4), at(1.4, 4.6), at(1, 5.8), at(0.2, 5)}), {5}, tan);
    d.circle(at(0.2, 5), 11 + 5 * m.wave(4), lemon).detail();
    d.part();
    d.polygon({at(2, 6), at(7, 1), at(8, 1), at(10, 3), at(10, 6)}, red, 4).depth(10);  // its fin
    d.part();
    const Shape& body = d.polygon({at(7, 3), at(26, 3), at(26, 6), at(5, 6)}, cream, 2).depth(16);
    // The lower corners lie 1.6 cells to the left of the upper ones, which makes the stripes
    // slant.
    for (int i = 0; i < 5; ++i)
        d.polygon({at(9 + i * 3.6, 3), at(10.6 + i * 3.6, 3), at(9 + i * 3.6, 6), at(7.4 + i * 3.6, 6)},
                  i % 2 ? sky : rose)
            .detail()
            .on(body);
    d.part();
    d.polygon({at(26, 3), at(29, 6), at(26, 6)}, red, 4).depth(8);
    for (const double x : {22.6, 24.6}) {
        d.part();
        d.circle(at(x, 4.2), 24, cream).flat();
        // Pupils sit 0.2 to the left, towards the spark at the tail.
        d.circle(at(x - 0.2, 4.1), 10, ink).detail();  // it has heard the fuse
    }
    d.stroke(curve({at(22.8, 5.4), at(23.6, 5.1), at(24.4, 5.4)}), {5}, ink).detail();
}

const Table<Motif> pictures{
    {"strongcold_champagne", champagne, 1216, 224},
    {"strongcold_rocket", rocket, 960, 224},
};

}  // namespace

}  // namespace art

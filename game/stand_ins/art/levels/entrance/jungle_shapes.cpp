/*
 * Draws three plain shapes and covers each with markings that are put on its coat. The triangle
 * and the square take their size from the Moment, while the dome is drawn in cells and has its
 * size in the table.
 */
#include "game/stand_ins/art/ground.h"

// A triangle, a square and a round one, each in the coat of somebody from the jungle
namespace art {

namespace {

constexpr Color tiger = rgb(240, 148, 56), zebra = rgb(240, 236, 224), leopard = rgb(246, 204, 92),
                stripe = rgb(54, 44, 62), spot = rgb(168, 96, 56);

void triangle(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Shape& coat = d.polygon({{0, h}, {w / 2, 0}, {w, h}}, tiger).depth(18);
    for (int i = 0; i < 5; ++i) {
        // Half the width of the triangle at this height: 400 wide and 400 high, it is 45 at y 90.
        // Stripes begin 12 units outside that edge, so no gap shows, and end at 0.56 of it from
        // the middle.
        const double y = 90 + i * 62, edge = w / 2 * y / h;
        for (const double side : {-1.0, 1.0})
            d.polygon({{w / 2 + side * (edge + 12), y - 10},
                       {w / 2 + side * (edge + 12), y + 22},
                       {w / 2 + side * edge * 0.56, y + 16}},
                      stripe)
                .detail()
                .on(coat);
    }
}

void square(Drawing& d, const Moment& m) {
    const Shape& coat = d.box(0, 0, m.width, m.height, zebra, 4).depth(18);
    for (int i = 0; i < 6; ++i) {
        const double y = 30 + i * 72;
        for (const double side : {0.0, m.width}) {
            // Turns the stripe inwards from either side; long and short ones take turns down the
            // coat.
            const double in = side == 0 ? 1 : -1, reach = i % 2 ? 96 : 140;
            d.polygon({{side - in * 8, y}, {side - in * 8, y + 34}, {side + in * reach, y + 34}}, stripe)
                .detail()
                .on(coat);
        }
    }
}

void dome(Drawing& d, const Moment&) {
    const Shape& coat =
        d.polygon({at(0, 9), at(4, 7), at(9, 2), at(13, 0), at(21, 0), at(25, 2), at(30, 7), at(34, 9)},
                  leopard)
            .depth(18);
    for (int i = 0; i < 34; ++i) {
        // Scatters without chance, so each drawing is the same. The remainders move 5 columns on
        // and 1 row back each time: spot 0 is at 1.5,0.9 and spot 1 at 6.5,8.6.
        const Point middle = at(1.5 + i * 37 % 32, 0.9 + i * 23 % 8 * 1.1);
        // Leaves the middle of the dome bare, 130 units round 17,4.
        if (std::hypot(middle.x - 17 * cell, middle.y - 4 * cell) < 130) continue;
        d.circle(middle, 15 + i % 3 * 4, spot).detail().on(coat);
        d.circle(middle + Point{3, 3}, 7, stripe).detail().on(coat);
    }
}

const Table<Motif> pictures{
    {"jungleshape_triangle", triangle},
    {"jungleshape_square", square},
    {"jungleshape_dome", dome, 1088, 288},
};

}  // namespace

}  // namespace art

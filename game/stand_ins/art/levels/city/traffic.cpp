/*
 * Draws the vehicles of a traffic jam and the bridge they are stuck at, each from its own upper
 * left corner and measured in cells. at() turns cells into a point, while boxes multiply by cell
 * themselves. wheels() and driver() are shared, and wheels come last so that they lie over the
 * bodywork. Drivers nod a little with the wave; the vehicles themselves stand still.
 */
#include "game/stand_ins/art/ground.h"

// The traffic hasn't moved since April. Its roofs are the faster road.
namespace art {

namespace {

constexpr Color cab = rgb(250, 196, 58), pane = rgb(190, 226, 240);

// Axles are given in cells, but the radius is not. The picture must leave 25 below the axle, which
// is why its height is more than that of the bodywork.
void wheels(Drawing& d, std::initializer_list<double> middles, double y) {
    for (const double x : middles) {
        d.part();
        d.circle(at(x, y), 25, ink);
        d.circle(at(x, y), 11, smoke).flat();
    }
}

// Whoever sits there has given up.
void driver(Drawing& d, Point head, const Moment& m, Color hair) {
    // The nod moves just the head; hair and eyes keep their place. The head's position is a
    // finished point, not cells.
    d.circle(head + Point{0, 2 * m.wave()}, 15, skin).flat();
    d.polygon({head + Point{-16, -4}, head + Point{16, -4}, head + Point{10, -17}, head + Point{-12, -16}},
              hair, 5)
        .flat();
    paint_eyes(d, head + Point{3, 0}, 6, 4, {0.2, -1});
}

void double_decker(Drawing& d, const Moment& m) {
    d.box(0, 0, 20 * cell, 8.6 * cell, red, 8).depth(18);
    for (int deck = 0; deck < 2; ++deck)
        for (int i = 0; i < 6; ++i) {
            const double x = 0.8 + i * 3.15, y = 0.9 + deck * 3.7;
            d.box(x * cell, y * cell, (x + 2.6) * cell, (y + 1.9) * cell, pane, 4).flat();
            // Every third window is empty, and the upper and lower deck are staggered: numbers 0
            // and 3 above, 1 and 4 below.
            if ((i + deck * 2) % 3) driver(d, at(x + 1.3, y + 1.4), m, i % 2 ? cocoa : slate);
        }
    d.box(0, 3.3 * cell, 20 * cell, 4 * cell, cream).flat();
    wheels(d, {3.4, 16.4}, 8.4);
}

void limousine(Drawing& d, const Moment& m) {
    d.polygon({at(0, 0.3), at(1, 0), at(25, 0), at(26, 0.3), at(26, 2.7), at(0, 2.7)}, ink, 6).depth(10);
    // Seven windows, 3 wide and 0.5 apart, the last ending at 25. The fourth, in the middle, is
    // the rose one.
    for (int i = 0; i < 7; ++i)
        d.box((1 + i * 3.5) * cell, 0.5 * cell, (4 + i * 3.5) * cell, 1.6 * cell, i == 3 ? rose : slate, 3)
            .flat();
    driver(d, at(2.6, 1.2), m, smoke);
    d.line_to(at(0.6, 2.1), at(25.4, 2.1), 2.5, steel).detail();
    wheels(d, {3.4, 7, 19, 22.6}, 2.45);
}

void transporter(Drawing& d, const Moment&) {
    d.polygon({at(0, 7), at(7, 0), at(28, 0), at(28, 1), at(8, 1), at(2, 7)}, orange, 2).depth(8);
    d.polygon({at(2, 7), at(8, 1), at(28, 1), at(28, 7)}, shaded(slate, 0.3)).flat();
    constexpr Color loaded[] = {sky, rose, lemon};
    for (int i = 0; i < 3; ++i) {
        d.part();
        // The cars are 5.8 long and start every 6.4 cells, so the third ends at 27.2, just within
        // the trailer's 28. Another car would need a longer trailer and a further colour in
        // loaded.
        const double x = 8.6 + i * 6.4;
        d.polygon({at(x, 4.6), at(x + 1, 3.6), at(x + 1.8, 2.4), at(x + 4, 2.4), at(x + 4.8, 3.6),
                   at(x + 5.8, 3.8), at(x + 5.8, 4.8), at(x, 4.8)},
                  loaded[i], 5)
            .depth(8);
        for (const double wheel : {1.3, 4.5}) d.circle(at(x + wheel, 4.8), 13, ink);
    }
    d.part();
    d.box(5 * cell, 5.4 * cell, 28 * cell, 6 * cell, orange, 2).depth(5);
    wheels(d, {10, 13, 24}, 6.3);
}

// Buses don't fit under it, which is how it all began.
void low_bridge(Drawing& d, const Moment&) {
    d.box(0, 0, 10 * cell, 3 * cell, rgb(150, 96, 92), 2).depth(8);
    for (int i = 0; i < 12; ++i)
        d.polygon({at(i * 0.9 - 0.5, 3), at(i * 0.9, 2.3), at(i * 0.9 + 0.45, 2.3), at(i * 0.9 - 0.05, 3)},
                  i % 2 ? ink : cab)
            .detail();
    d.part();
    d.circle(at(5, 1.15), 31, cream).depth(4);
    d.stroke(curve({at(5.6, 0.6), at(5, 0.35), at(4.2, 1), at(5, 1.95), at(5.8, 1.4)}), {4, 4, 4, 4, 4}, red)
        .detail();
    d.line_to(at(4.5, 1.15), at(5.5, 1.15), 5, ink).detail();
}

// At 32 to a cell these sizes are the vehicles' lengths in cells, as 640 is for the bus's 20.
const Table<Motif> pictures{
    {"city_jam_doubledecker", double_decker, 640, 296},
    {"city_jam_limousine", limousine, 832, 104},
    {"city_jam_bridge", low_bridge, 320, 96},
    {"city_jam_transporter", transporter, 896, 232},
};

}  // namespace

}  // namespace art

/*
 * Paints the bridge in two pictures of the same width: towers and cables in one, the broken road
 * in the other. Both count columns from the bridge's left end, so they fit together only while
 * they share that origin. `cable` and `girder` do the repeated work and take their measures in
 * cells.
 */
#include "game/stand_ins/art/ground.h"

// A large bridge hangs in the shaft of the city, and a piece of it is gone.
namespace art::half {

namespace {

constexpr Color steel_red = rgb(216, 92, 66), far_red = rgb(178, 84, 92);

// Cells from the bridge's left end to its towers, and from the top of the picture to the road
constexpr double towers[] = {16, 93.5}, road = 17, foot = 43;

void cable(Drawing& d, double from, double to, double high_from, double high_to, double sag) {
    std::vector<Point> way;
    for (int i = 0; i <= 16; ++i) {
        const double share = i / 16.0, x = from + (to - from) * share;
        // A straight line between the two ends plus a parabola that is 0 at both and exactly `sag`
        // halfway. The middle span hangs from row 2 with a sag of 12.6, so its lowest point is
        // 14.6, still above the road at 17.
        const double y = high_from + (high_to - high_from) * share + sag * 4 * share * (1 - share);
        way.push_back(at(x, y));
        if (i % 2) d.line_to(at(x, y), at(x, road), 1.3, far_red).detail();
    }
    d.stroke(way, {5}, far_red);
}

void hanging_bridge(Drawing& d, const Moment&) {
    d.part();
    // The cables come first, so that the towers cover the places where two spans meet.
    cable(d, 0, towers[0], 13, 2, 2.4);
    cable(d, towers[0], towers[1], 2, 2, 12.6);
    cable(d, towers[1], 119, 2, 14.6, 2.4);
    for (const double x : towers)
        for (const double side : {-1.6, 1.6}) {
            d.part();
            d.box((x + side - 0.7) * cell, 1 * cell, (x + side + 0.7) * cell, foot * cell, far_red, 3)
                .depth(6);
        }
    for (const double x : towers)
        for (const double y : {3.0, 9.0, 25.0, 34.0}) {
            d.part();
            d.box((x - 2) * cell, y * cell, (x + 2) * cell, (y + 1.1) * cell, far_red, 2).depth(4);
            // Only the beams at 25 and 34 get a brace, which ends at 33 and 42, short of the next
            // beam and of the foot.
            if (y > road) d.line_to(at(x - 1.6, y + 1), at(x + 1.6, y + 8), 3, far_red).detail();
        }
}

void girder(Drawing& d, double from, double to, double high) {
    d.part();
    d.box(from * cell, 0, to * cell, high * cell, steel_red, 2).depth(6);
    d.box(from * cell, 0, to * cell, 0.45 * cell, slate, 1).flat();
    // A tooth is 2.4 cells wide and starts only while more than 2 cells are left. From 0 to 28 the
    // last one starts at 24.6 and ends at 27.
    for (double x = from + 0.6; x + 2 < to; x += 2.4) {
        d.line_to(at(x, high - 0.2), at(x + 1.2, 0.7), 2, shaded(steel_red, 0.4)).detail();
        d.line_to(at(x + 1.2, 0.7), at(x + 2.4, high - 0.2), 2, shaded(steel_red, 0.4)).detail();
    }
}

void bridge_road(Drawing& d, const Moment&) {
    girder(d, 0, 28, 2);
    girder(d, 40, 70, 2);
    girder(d, 70, 119, 3);
    for (const double side : {28.0, 40.0})  // where it broke, some of it still hangs
        for (int i = 0; i < 3; ++i) {
            // Points into the gap: to the right from the stump at 28, to the left from the one at
            // 40.
            const double out = side < 30 ? 1 : -1;
            d.part();
            d.stroke(curve({at(side, 0.8 + i * 0.4), at(side + out * (1 + i * 0.4), 1.6 + i * 0.5),
                            at(side + out * (1.3 + i * 0.3), 3 + i * 0.6)}),
                     {3, 3, 2}, far_red);
        }
}

const Table<Motif> pictures{
    {"spr_crumbling_bridge", hanging_bridge, 1904, 688},
    {"spr_crumbling_bridge_road", bridge_road, 1904, 80},
};

}  // namespace

}  // namespace art::half

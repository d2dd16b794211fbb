/*
 * Paints two heaps of suds, a large and a small one, each with a clothes peg standing in it. Both
 * painters only supply an origin and measurements; peg and heap do the work. The peg comes first,
 * so that the suds cover its foot.
 */
#include "game/stand_ins/art/ground.h"

// Both washing machines leak. Home leads over the suds, and over the pegs in them.
namespace art {

namespace {

using half::InRoom;

constexpr Color foam = rgb(238, 248, 255), wood = rgb(226, 176, 110);

// Its outline is that of the ground.
void heap(Drawing& d, const Moment& m, const InRoom& in, double left, double top, double from, double to,
          double right) {
    // Both callers choose their numbers so that the sides climb one up for two across: 216 to 226
    // for a rise of 5, and 128 to 136 for a rise of 4.
    const Shape& suds =
        d.polygon(in({{left, 52.4}, {left, 52}, {from, top}, {to, top}, {right, 52}, {right, 52.4}}), foam, 4)
            .depth(10);
    // The bubbles are strewn over a rectangle wider than the sloping heap, hence the on(suds).
    // Place depends on the index alone; just the size pulses, each bubble with its own phase.
    for (int i = 0; i < 26; ++i) {
        const Point place =
            in(left + 1 + (right - left - 2) * scatter(i), top + 0.8 + (51.4 - top) * scatter(i, 2));
        const double size = 8 + 14 * scatter(i, 3) + 1.5 * m.wave(1, scatter(i, 4));
        d.circle(place, size, mix(ice, foam, 0.4)).detail().on(suds);
        d.circle(place + Point{-size * 0.3, -size * 0.3}, size * 0.3, cream).detail().on(suds);
    }
    for (int i = 0; i < 5; ++i) {  // some rise
        // The fraction of a beat is how far the bubble has risen. A beat of 2.75 and an offset of
        // 0.5 give 0.25, so it is 1 higher and see_through gets 0.6. That value nears 0 at the
        // top, where the bubble starts again from below.
        const double way = std::fmod(m.beat + scatter(i, 5), 1.0);
        d.part();
        d.circle(in(from + (to - from) * scatter(i, 6), top - 0.6 - way * 4), 5 + 6 * scatter(i, 7), ice)
            .detail()
            .see_through(0.8 * (1 - way));
    }
}

void peg(Drawing& d, const InRoom& in, double x, double floor) {
    // Two prongs 0.9 wide leave a gap of 0.2. The steel band below sticks out 0.1 on either side.
    for (const double side : {0.0, 1.1}) {
        d.part();
        in.box(d, x + side, floor - 3, x + side + 0.9, floor + 0.6, wood, 4).depth(4);
    }
    d.part();
    in.box(d, x - 0.1, floor - 1.6, x + 2.1, floor - 1.1, steel, 3).flat();
}

void large(Drawing& d, const Moment& m) {
    constexpr InRoom in{215, 42};
    peg(d, in, 230, 47);
    d.part();
    heap(d, m, in, 216, 47, 226, 237, 247);
}

void small(Drawing& d, const Moment& m) {
    constexpr InRoom in{127, 42};
    peg(d, in, 140, 48);
    d.part();
    heap(d, m, in, 128, 48, 136, 147, 155);
}

const Table<Motif> pictures{{"spr_gnomewood_suds_large", large}, {"spr_gnomewood_suds_small", small}};

}  // namespace

}  // namespace art

/*
 * Paints the whole machine in one picture of 26 by 16 cells, from the back to the front: shade,
 * legs, the box of stones, then the arm with its ropes, axle and sling. The arm's two long edges
 * are the lines where x + y is 19 and 21.8, and much of the rest is placed by them.
 */
#include "game/stand_ins/art/ground.h"

// The village has built it to get over the wall of the house. Whoever runs up its arm gets there without.
namespace art {

namespace {

constexpr Color beam = rgb(158, 104, 66), pale_beam = rgb(198, 144, 94), stone = rgb(142, 138, 150);

void trebuchet(Drawing& d, const Moment&) {
    d.polygon({at(4.6, 16), at(17, 3.6), at(17, 16)}, rgb(76, 52, 52)).flat();  // the shade below it
    // Both legs start at the axle, 13 + 7.4 = 20.4, which is the middle of the arm, so the arm
    // hides where they meet.
    for (const Point foot : {at(8.2, 15.8), at(15.6, 15.8)}) {
        d.part();
        d.line_to(at(13, 7.4), foot, 13, beam);
    }
    d.part();
    d.line_to(at(8.6, 14.2), at(16, 14.2), 10, pale_beam);
    d.part();
    d.box(17 * cell, 3 * cell, 21 * cell, 14 * cell, beam, 4).depth(14);
    for (const double y : {5.0, 7.6, 10.2}) {
        d.part();
        // Each of the nine stones gets a seed of its own, from 130 for the first to 151 for the
        // last. The slat comes after its row and covers the feet of the stones.
        for (const double x : {17.9, 19.1, 20.2})
            d.circle(at(x, y + 0.5 * scatter(int(x * 7 + y))), 22, stone).depth(5);
        d.box(17 * cell, (y + 0.8) * cell, 21 * cell, (y + 1.3) * cell, pale_beam, 2);
    }
    d.part();
    d.polygon({at(17, 14), at(21, 14), at(25, 16), at(17, 16)}, beam, 3).depth(8);
    d.part();
    // Climbs one cell for each cell forward, from (3, 16) to (17, 2), and ends in a flat top 4
    // cells wide.
    d.polygon({at(3, 16), at(17, 2), at(21, 2), at(21, 4), at(17.8, 4), at(5.8, 16)}, pale_beam, 3).depth(12);
    for (const double x : {5.5, 9.0, 12.5, 16.0}) {  // bound with rope
        d.part();
        // Each turn starts on the upper edge, since x and 19 - x add up to 19, and crosses the arm
        // squarely: from (5.5, 13.5) to (6.5, 14.5) for the first.
        for (const double along : {0.0, 0.45})
            d.line_to(at(x + along, 19 - x - along), at(x + along + 1, 20 - x - along), 6, cream).flat();
    }
    d.part();
    d.circle(at(13, 7.4), 26, steel).depth(6);
    d.circle(at(13, 7.4), 9, ink).detail();
    d.part();
    d.stroke(curve({at(3.6, 15.4), at(1.8, 14.6), at(0.4, 15.6)}), {4}, cream).flat();
}

const Table<Motif> pictures{{"spr_mansion_trebuchet", trebuchet, 832, 512}};

}  // namespace

}  // namespace art

/*
 * Paints a still cheese grater: the handle first, so that the side covers its ends, then holes and
 * crumbs over the side.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What somebody made of cheese calls dangerous
namespace art {

namespace {

void grater(Drawing& d, const Moment&) {
    d.stroke(curve({at(8.4, 5.2), at(8.6, 2.6), at(10.5, 1.6), at(12.4, 2.6), at(12.6, 5.2)}),
             std::vector<double>(21, 10), red);
    d.part();
    const Shape& side =
        footing(d, {at(0, 13), at(8, 5), at(13, 5), at(13, 17), at(0, 17)}, steel, 3).depth(12);
    for (int row = 0; row < 7; ++row)
        for (double x = 1.5 + (row % 2) * 0.8; x < 12; x += 1.6) {
            const double y = 6.8 + row * 1.4;
            // The slanted edge from (0, 13) to (8, 5) is where x + y is 13; holes keep 2.2 clear
            // of it. In row 0, at height 6.8, 7.9 is skipped and 9.5 is the first hole.
            if (x + y < 15.2) continue;  // above its edge
            d.ellipse(at(x, y), 13, 9, ink).detail().on(side);
            d.ellipse(at(x, y - 0.14), 13, 6, lit(steel, 0.5)).detail().on(side);
        }
    d.line_to(at(0, 13), at(8, 5), 4, lit(steel, 0.4)).detail().on(side);
    for (const Point crumb : {Point{3.2, 9.6}, {5.2, 7.6}}) d.circle(at(crumb.x, crumb.y), 7, honey).flat();
}

const Table<Motif> pictures{{"dragonlair_grater", grater}};

}  // namespace

}  // namespace art

/*
 * Draws a toy spade, an upturned bucket and a sand turret with a flag. The first two have a fixed
 * size in cells and ignore the moment, while the turret stretches with the width and height it is
 * given. Larger y is lower, so a floor has the larger number.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Left behind by a child as tall as a lighthouse
namespace art {

namespace {

constexpr Color tin = rgb(70, 150, 204), handle = rgb(232, 190, 110), sand = rgb(232, 188, 112);

void spade(Drawing& d, const Moment&) {
    const double floor = 8, shaft = 5;
    d.part();  // its shaft lies on the sand
    footing(d, {at(12, shaft), at(32.5, shaft), at(32.5, shaft + 1.5), at(12, shaft + 1.5)}, handle, 6)
        .depth(10);
    d.part();
    footing(d, {at(32, 2), at(35, 2), at(35, floor + 0.6), at(32, floor + 0.6)}, red, 12).depth(12);
    d.box(32.9 * cell, 3.2 * cell, 34.1 * cell, 7 * cell, shaded(red, 0.5), 14).detail();
    d.part();
    // The blade covers the shaft from 12 to 15 and is drawn after it, which hides where the shaft
    // ends.
    footing(d,
            {at(2, floor), at(8, shaft), at(15, shaft), at(15, shaft + 2.6), at(9, floor + 1.2),
             at(3, floor + 1)},
            red, 5)
        .depth(14);
    d.stroke(curve({at(5, floor - 0.7), at(9, shaft + 1), at(14, shaft + 1)}), {6}, lit(red, 0.35)).detail();
}

void bucket(Drawing& d, const Moment&) {
    const double floor = 13, bottom = 6;
    d.part();  // it stands on its head, as it should
    const Shape& body = footing(d,
                                {at(0, floor), at(7, bottom), at(18, bottom), at(25, floor),
                                 at(25, floor + 1.4), at(0, floor + 1.4)},
                                tin, 4)
                            .depth(24);
    for (const auto& [x, y] : {Point{7.5, 10.4}, Point{12.5, 8.6}, Point{17.5, 10.4}}) {  // starfish
        std::vector<Point> star;
        // Ten corners, 36 degrees apart, by turns 40 and 17 from the middle: five points and five
        // notches.
        for (int i = 0; i < 10; ++i) star.push_back(at(x, y) + towards(i * 36 - 90) * (i % 2 ? 17 : 40));
        d.polygon(star, lemon, 6).flat().on(body);
    }
    d.part();
    d.box(-0.2 * cell, floor * cell, 25.2 * cell, (floor + 1.6) * cell, lit(tin, 0.25), 8).depth(8);
    d.part();
    d.stroke(curve({at(1.5, floor + 0.8), at(6, floor + 3.2), at(19, floor + 3.2), at(23.5, floor + 0.8)}),
             {7}, smoke)
        .depth(4);
}

void turret(Drawing& d, const Moment& m) {
    d.part();
    d.polygon({{0, 32}, {m.width, 32}, {m.width + 2, m.height}, {-2, m.height}}, sand, 4).depth(12);
    d.box(m.width / 2 - 13, 66, m.width / 2 + 13, 100, shaded(sand, 0.45), 12).detail();
    // The pole starts at 34, two below the top of the turret, so it stands in the sand. The flag
    // reaches 32 right of the middle and leaves a picture narrower than 64.
    d.line_to({m.width / 2, 34}, {m.width / 2, 2}, 2, bark).flat();
    d.polygon({{m.width / 2 + 2, 2}, {m.width / 2 + 32, 10}, {m.width / 2 + 2, 19}}, red).flat();
}

const Table<Motif> pictures{{"beach_spade", spade}, {"beach_bucket", bucket}, {"beach_turret", turret}};

}  // namespace

}  // namespace art

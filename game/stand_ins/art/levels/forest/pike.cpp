/*
 * Draws a pike in two pictures: the long body with its open jaws, napkin and cutlery, and a pair
 * of eyes on their own. The body is built from back to front, with the inside of the mouth and the
 * upper teeth before the jaws, and the lower teeth and the napkin after them. Only the cutlery and
 * the pupils move, both by the wave in Moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A pike who has eaten the middle of a bridge, and waits for dessert. At half his size
namespace art {

namespace {

constexpr half::InRoom in{91, 33};

constexpr Color scales = rgb(94, 150, 104), belly = rgb(226, 226, 176), fin = rgb(214, 122, 72),
                gums = rgb(150, 58, 84);

void pike(Drawing& d, const Moment& m) {
    footing(d, {in(145.6, 41.4), in(145.6, 38), in(149, 38), in(149, 41.4)}, fin, 5)
        .depth(6);  // his back fin
    d.part();
    footing(d, {in(170, 45), in(180, 37), in(186, 37), in(188, 50)}, gums, 4).flat();  // his open mouth
    d.part();
    // The teeth get shorter towards the snout, with tips at 40.4 for the first and 39.36 for the
    // fifth. They start at 37, inside the upper jaw, which reaches down to 38, so no gap shows at
    // the roots.
    for (double x = 175; x < 186; x += 2.6)
        footing(d, {in(x, 37), in(x + 2, 37), in(x + 1, 40.4 - (x - 175) * 0.1)}, cream, 2).flat();
    d.part();
    const Shape& body =
        footing(d,
                {in(92, 54.4), in(92, 54), in(118, 41), in(168, 41), in(180, 35), in(187, 35), in(187, 38),
                 in(180, 38), in(174, 41.4), in(175, 44.6), in(186, 50), in(200, 50), in(200, 54.4)},
                scales, 1)
            .depth(8);
    d.polygon({in(96, 54.4), in(120, 50), in(166, 50), in(184, 54.4)}, belly, 10).detail().on(body);
    // Odd rows are shifted by 1.7, half the distance between columns, so that each scale sits
    // between two of its neighbours: row 0 begins at 114 and 117.4, row 1 at 115.7.
    for (int row = 0; row < 5; ++row)
        for (int column = 0; column < 15; ++column)
            d.stroke(curve({in(114 + column * 3.4 + row % 2 * 1.7, 42 + row * 1.7),
                            in(115.2 + column * 3.4 + row % 2 * 1.7, 43 + row * 1.7),
                            in(114 + column * 3.4 + row % 2 * 1.7, 44 + row * 1.7)}),
                     {2}, shaded(scales, 0.3))
                .detail()
                .on(body);
    d.ellipse(in(184.4, 36.2), 6, 4, ink).flat().on(body);  // a nostril
    d.part();
    for (double x = 186.6; x < 199; x += 2.6)
        footing(d, {in(x, 50.2), in(x + 2, 50.2), in(x + 1, 47.6)}, cream, 2).flat();
    d.part();
    const Shape& napkin =
        footing(d, {in(158, 47), in(170, 47), in(172, 54.4), in(156, 54.4)}, cream, 5).depth(6);
    // The stripes are cut longer than the cloth, from 46 to 55 against 47 to 54.4, and are put on
    // the napkin to belong to its shape.
    for (double x = 157; x < 172; x += 2.4)
        d.polygon({in(x, 46), in(x + 1.2, 46), in(x + 1.2, 55), in(x, 55)}, brick)
            .see_through(0.7)
            .bare()
            .on(napkin);
    d.part();
    // The lower ends stay where they are, and the tops lean opposite ways: a wave of 1 brings them
    // from 26 apart to 25.2.
    const double wait = 0.4 * m.wave();  // knife and fork, upright in his fins
    d.line_to(in(150, 52), in(150 + wait, 44.6), 4, steel);
    footing(d, {in(149.2 + wait, 45), in(150.8 + wait, 45), in(150.4 + wait, 42.6)}, ice, 2).flat();
    d.line_to(in(176, 53), in(176 - wait, 47), 4, steel);
    for (const double tine : {-0.7, 0.0, 0.7})
        d.line_to(in(176 - wait + tine, 47), in(176 - wait + tine, 45.4), 2.4, steel);
}

void eyes(Drawing& d, const Moment& m) {
    // In the drawing's own coordinates, without an InRoom. Both pupils take the same wave, so they
    // look the same way.
    for (const double x : {44.0, 100.0}) {
        d.circle({x, 48}, 34, scales).depth(6);
        d.circle({x, 46}, 26, lemon).flat();
        d.ellipse({x + 8 * m.wave(), 36}, 8, 12, ink).detail();  // up, at the planks
        d.part();
    }
}

const Table<Motif> pictures{{"gnomewood_pikeeyes", eyes}, {"gnomewood_pike", pike}};

}  // namespace

}  // namespace art

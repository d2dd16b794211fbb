/*
 * Paints a gun on its carriage, cut open so that one sees into the bore, and a wall of sacks with
 * rings on it. The bore goes down first, and carriage, barrel, ladder and stuck shell are painted
 * over it. The gun is laid out in room cells through in_room, the target in cells of its own
 * picture. The rifling is all that moves.
 */
#include <algorithm>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The largest piece of luggage on the train. Whoever runs in at the breech is what it fires.
namespace art {

namespace {

constexpr Color gunmetal = rgb(92, 104, 116), olive = rgb(112, 124, 72), bore = rgb(58, 60, 76),
                warning = rgb(250, 200, 70), canvas_sack = rgb(204, 178, 128), bullseye = rgb(222, 66, 62);

constexpr half::InRoom in_room{68, 22};

void wheels(Drawing& d) {
    for (int i = 0; i < 11; ++i) {
        d.part();
        const Point hub = in_room(84.5 + i * 4.1, 38.4);
        d.circle(hub, 25, steel).depth(6);
        d.circle(hub, 16, shaded(steel, 0.4)).flat();
        d.circle(hub, 6, warning).flat();
    }
}

void railway_gun(Drawing& d, const Moment& m) {
    d.part();  // the bore, with the rifling that makes shells turn, and players dizzy
    // Reaches from 29 to 35, but the barrel covers it down to 30 and the carriage from 34 on, so
    // four cells stay open and no edge shows.
    const Shape& inside = in_room.box(d, 82, 29, 128, 35, bore, 0);
    for (int i = 0; i < 18; ++i) {
        // The lines are 3 apart and move by 3 in a beat, to where the next one was. The first
        // starts left of the bore, and on(inside) trims it.
        const double x = 80 + i * 3 + m.beat * 3;
        d.line_to(in_room(x, 29.6), in_room(x + 3, 34.4), 2.2, lit(bore, 0.14)).detail().on(inside);
    }

    d.part();  // the loader's ramp
    const Shape& ramp = footing(d, {in_room(70, 40), in_room(82, 34), in_room(82, 40)}, olive, 2).depth(8);
    for (double x = 71; x < 83; x += 2)
        d.line_to(in_room(x, 40), in_room(x + 0.1, 33), 2.4, shaded(olive, 0.3)).detail().on(ramp);

    d.part();
    in_room.box(d, 82, 34, 128, 38.4, olive, 3).depth(14);
    for (int i = 0; i < 23; ++i) d.circle(in_room(83 + i * 2, 34.8), 2.2, shaded(olive, 0.4)).detail();
    in_room.box(d, 82, 38.2, 128, 40, shaded(olive, 0.55), 2);
    wheels(d);

    d.part();  // the barrel
    in_room.box(d, 84, 26, 128, 30, gunmetal, 4).depth(16);
    for (const double x : {92.0, 106.0, 120.0}) {
        d.part();
        in_room.box(d, x, 26, x + 1.6, 30, shaded(gunmetal, 0.15), 2).depth(4);
    }
    d.part();
    in_room.box(d, 125, 26, 128, 30, warning, 5).depth(8);
    paint_text(d, "THIS SIDE FIRST", in_room(94.4, 27.2), 26, cream);
    d.part();  // up onto the barrel
    for (const double x : {83.15, 83.85}) d.line_to(in_room(x, 26), in_room(x, 34), 1.8, tan);
    for (int rung = 0; rung < 14; ++rung)
        d.line_to(in_room(83.15, 26.4 + rung * 0.56), in_room(83.85, 26.4 + rung * 0.56), 1.4, tan);
    d.part();  // a shell that got stuck
    // Hangs down to 33, which leaves one cell free above the carriage.
    in_room.box(d, 94, 30, 99, 33, warning, 2).depth(9);
    footing(d, {in_room(94, 30), in_room(94, 33), in_room(92, 33), in_room(92, 31.2), in_room(92.8, 30)},
            bullseye, 5)
        .depth(6);
    d.part();  // the breech stands open
    d.circle(in_room(81, 25.4), 34, shaded(gunmetal, 0.1)).depth(9);
    d.circle(in_room(81, 25.4), 15, warning).depth(4);
}

void target(Drawing& d, const Moment&) {
    // The lowest row comes first, so upper sacks lap over lower ones. Odd rows are shifted by a
    // cell, and max and min trim their ends to half a sack: i = -1 gives 0 to 1, and i = 11 gives
    // 23 to 24.
    for (int row = 6; row >= 0; --row)
        for (int i = row % 2 ? -1 : 0; i < 12; ++i) {
            const double left = std::max(0.0, i * 2.0 + (row % 2 ? 1 : 0)),
                         right = std::min(24.0, i * 2.0 + (row % 2 ? 3 : 2));
            d.part();
            d.box(left * cell, row * cell, right * cell, (row + 1) * cell, canvas_sack, 9).depth(7);
        }
    // Radii go from 100 down to 16, as a larger ring painted later would hide the smaller ones.
    for (int ring = 0; ring < 5; ++ring) {
        if (!ring) d.part();
        d.circle(at(7, 3.5), 100 - ring * 21, ring % 2 ? cream : bullseye).flat();
    }
}

const Table<Motif> pictures{{"express_railwaygun", railway_gun}, {"express_target", target}};

}  // namespace

}  // namespace art

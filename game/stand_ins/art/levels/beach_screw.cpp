/*
 * Builds one screw lying on its side from the shaft outwards: thread, a bright piece across it,
 * head, and last the label, which has to come after the shaft to lie on top of it. All of it is
 * placed in fixed cells.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// There is always one left over.
namespace art {

namespace {

constexpr Color metal = rgb(176, 188, 208), groove = rgb(112, 124, 156), bright = rgb(226, 234, 244);

void screw(Drawing& d, const Moment&) {
    const double floor = 11, shaft = 7;
    d.part();
    const Shape& body =
        d.polygon({at(2, floor), at(10, shaft), at(46, shaft), at(46, floor + 2), at(10, floor + 2)}, metal,
                  3)
            .depth(16);
    // Each turn leans 2.6 cells to the right and sticks out 0.4 above and below the shaft, so no
    // end shows inside it. The bright line comes second, 0.4 to the right of its groove.
    for (double x = 0; x < 50; x += 2.2) {  // the thread
        d.line_to(at(x + 2.6, shaft - 0.4), at(x, floor + 2.4), 8, groove).detail().on(body);
        d.line_to(at(x + 3, shaft - 0.4), at(x + 0.4, floor + 2.4), 3, bright).detail().on(body);
    }
    d.part();
    d.polygon({at(23, shaft - 3), at(25, shaft - 3), at(25, shaft), at(24, floor + 2), at(22, floor + 2),
               at(23, shaft)},
              bright, 8)
        .depth(10);
    d.part();
    const Shape& head =
        d.polygon({at(45, 3), at(48, 3), at(56, floor), at(56, floor + 2), at(45, floor + 2)}, metal, 5)
            .depth(22);
    d.line_to(at(49.6, floor + 1), at(53.6, 7.4), 15, groove).detail().on(head);
    d.line_to(at(46, 3.6), at(47.8, 3.6), 5, bright).detail().on(head);
    d.part();  // its place in the shop
    d.box(25.4 * cell, 8 * cell, 34.4 * cell, 10.6 * cell, lemon, 4).depth(6);
    paint_text(d, "LEFT OVER", at(25.9, 8.7), 33, red);
}

const Table<Motif> pictures{{"beach_screw", screw}};

}  // namespace

}  // namespace art

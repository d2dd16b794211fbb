/*
 * Paints one wide mousetrap, layer upon layer: the plank, the bent wire, the coil, the cheese and
 * last the catch that joins the two. Nearly everything is measured in cells, and the plank fills
 * the picture's 40 by 9 of them.
 */
#include "game/stand_ins/art/ground.h"

// What the cook has set for the rats in his cellar. The cheese is what one leaps from.
namespace art {

namespace {

constexpr Color board = rgb(206, 160, 108), cheese = rgb(252, 204, 84), wire = rgb(150, 160, 184);

void mousetrap(Drawing& d, const Moment&) {
    // Flat on height 7 from cell 2 to cell 38, with a ramp of one cell down at either end. Coil
    // and cheese stand on that 7.
    const Shape& plank =
        d.polygon({at(0, 8), at(2, 7), at(38, 7), at(40, 8), at(40, 9), at(0, 9)}, board, 2).depth(10);
    d.polygon({at(12, 7.3), at(16, 7.3), at(15, 8.6), at(13, 8.6)}, red)
        .detail()
        .on(plank);  // the maker's sign
    d.part();
    d.stroke(curve({at(8, 5.4), at(4, 2.2), at(1, 3.4), at(2.2, 6.6)}), {9}, wire);
    d.part();
    d.box(6 * cell, 4 * cell, 10 * cell, 7 * cell, shaded(wire, 0.3), 10).depth(8);
    // Five windings of 0.8 cells fill the 6 to 10 of the dark box behind them exactly.
    for (int i = 0; i < 5; ++i) {
        d.part();
        d.box((6 + i * 0.8) * cell, 4 * cell, (6.8 + i * 0.8) * cell, 7 * cell, wire, 10).depth(6);
    }
    d.part();
    // A slope that climbs 6 cells over 12, then a ledge of 2 cells, then a sheer drop.
    const Shape& wedge = d.polygon({at(18, 7), at(30, 1), at(32, 1), at(32, 7)}, cheese, 3).depth(14);
    for (const Point hole : {at(23.4, 6), at(26.6, 4.2), at(29.8, 5.6), at(30.2, 2.6), at(21, 6.7)}) {
        d.ellipse(hole, 27, 21, shaded(cheese, 0.28)).detail().on(wedge);
        // The paler ellipse is smaller and shifted by 4, which leaves a shadow of 27 - 21 + 4 = 10
        // on the left but only 2 on the right.
        d.ellipse(hole + Point{4, 4}, 21, 15, shaded(cheese, 0.14)).detail().on(wedge);
    }
    d.part();
    d.line_to(at(10, 6.4), at(18.6, 6.4), 4, wire).flat();
}

const Table<Motif> pictures{{"spr_mansion_mousetrap", mousetrap, 1280, 288}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

void board(Drawing& d, const Moment&) {
    for (const double x : {24.0, 96.0}) d.line_to({x, 0}, {x, 18}, 2, honey);
    d.part();
    const Shape& wood = d.box(4, 14, 116, 92, cocoa, 8).depth(6);
    d.line_to({12, 58}, {108, 58}, 1, bark).detail().on(wood);
    for (const double x : {12.0, 108.0}) d.circle({x, 22}, 2, honey).detail();
}

void cap(Drawing& d, const Moment&) {
    d.box(1, 1, 39, 33, slate, 7);
    d.box(4, 2, 36, 28, night, 5).flat().bare();
}

const Table<Motif> pictures{{"spr_keysign", board, 120, 96}, {"spr_keysigncap", cap, 40, 34}};

}  // namespace

}  // namespace art

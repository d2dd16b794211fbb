// A cube to be put in order, or to be run through

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

void facelet(Drawing& d, const Moment& m) {
    const Color colors[] = {red, mix(leaf, moss, 0.2), sea, lemon, cream, orange};
    d.box(0, 0, m.width, m.height, ink, 3).flat();
    d.part();
    d.box(4, 4, m.width - 4, m.height - 4, colors[m.frame % 6], 8).depth(6);
    d.ellipse({16, 13}, 7, 3, lit(colors[m.frame % 6], 0.6), -20).detail();
}

const Table<Motif> toys{{"spr_farmfacelet", facelet}};

}  // namespace

}  // namespace art

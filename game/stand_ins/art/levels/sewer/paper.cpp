#include "game/stand_ins/art/motif.h"

// There is no paper in the whole sewer: somebody has built stairs of it.
namespace art {

namespace {

void roll(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Shape& paper = d.box(2, 2, w - 2, h - 1, cream, 16).depth(7);
    for (const double y : {0.34, 0.67})
        d.line_to({w * 0.42, h * y}, {w, h * y}, 1, shaded(cream, 0.2)).detail().on(paper);
    d.part();
    d.ellipse({w * 0.24, h / 2}, w * 0.2, h * 0.44, lit(cream, 0.5)).flat();
    d.ellipse({w * 0.24, h / 2}, w * 0.08, h * 0.17, cocoa).detail();
}

const Table<Motif> pictures{{"spr_sewerpaper", roll}};

}  // namespace

}  // namespace art

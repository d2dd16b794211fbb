#include "game/stand_ins/art/motif.h"

// What hurts at a touch: pointed, or in the colours of a warning
namespace art {

namespace {

void mine(Drawing& d, const Moment& m) {
    for (int i = 0; i < 8; ++i) d.line_to({16, 20}, Point{16, 20} + towards(i * 45) * 13, 1.6, smoke);
    d.part();
    const Shape& shell = d.circle({16, 20}, 9, night).depth(3);
    d.circle({16, 20}, 4, m.frame % 2 ? lemon : red).flat().on(shell);
}

void icicle(Drawing& d, const Moment&) {
    d.polygon({{5, 1}, {27, 1}, {16, 62}}, ice, 1).depth(4);
    d.line_to({12, 6}, {15, 36}, 1.4, cream).detail();
}

void electric_wall(Drawing& d, const Moment& m) {
    d.box(1, 1, 31, 31, night, 2);
    d.stroke({{20, 3}, {10, 15}, {21, 17}, {11, 29}}, {2.4}, m.frame ? lemon : smoke).flat();
}

void crusher(Drawing& d, const Moment& m) {
    const bool awake = m.says("attack");
    for (int i = 0; i < 5; ++i)
        d.polygon({{8.0 + 16 * i, 78}, {24.0 + 16 * i, 78}, {16.0 + 16 * i, 95}}, cream, 0.5);
    d.part();
    d.box(3, 3, 93, 80, slate, 6).depth(8);
    for (double side : {-1.0, 1.0}) {
        const Point eye{48 + 20 * side, 40};
        if (awake) d.circle(eye, 9, red).flat();
        d.line_to(eye + Point{13 * side, awake ? -14.0 : 0.0}, eye - Point{11 * side, awake ? 4.0 : 0.0}, 3,
                  ink)
            .flat();
    }
}

const Table<Motif> pictures{
    {"spr_mine", mine, 32, 32},
    {"spr_icicle", icicle, 32, 64},
    {"spr_electricwall", electric_wall, 32, 32},
    {"spr_thwomp", crusher, 96, 96},
};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/ground.h"

// The enemy's pocket knife, as long as three screens and painted at half its size, and the bread that he cuts
namespace art {

namespace {

using half::at, half::cell;

void knife(Drawing& d, const Moment&) {
    std::vector<Point> corkscrew{at(22, 20), at(22, 16)};
    for (int turn = 0; turn < 7; ++turn) corkscrew.push_back(at(turn % 2 ? 20.4 : 23.6, 15 - turn * 1.6));
    corkscrew.push_back(at(22, 3));
    d.stroke(curve(corkscrew), std::vector<double>(corkscrew.size(), 6), steel);
    d.part();

    const Shape& short_blade = d.polygon({at(0, 24), at(10, 19), at(14, 19), at(14, 24)}, smoke, 1).depth(8);
    d.line_to(at(1, 23.8), at(10, 19.4), 4, cream).detail().on(short_blade);
    d.part();
    d.polygon({at(69, 19), at(72, 19), at(84, 13), at(96, 1), at(100, 1), at(100, 5), at(96, 5.2),
               at(84, 17.2), at(71, 23.6)},
              smoke, 1)
        .depth(10);
    d.stroke({at(74, 20), at(84, 15), at(96, 3.2)}, {3, 3, 3}, steel).detail();
    d.part();

    d.polygon({at(10, 19), at(69.5, 19), at(70, 19.6), at(70, 24), at(10, 24)}, red, 3).depth(12);
    for (const double x : {12.4, 68.0}) {
        d.circle(at(x, 21.4), 14, honey).depth(3);
        d.circle(at(x, 21.4), 5, bark).flat();
    }
    d.circle(at(40, 21.4), 30, cream).flat();  // the enemy's sign: a fork
    for (const double x : {-0.8, 0.0, 0.8}) d.line_to(at(40 + x, 20.2), at(40 + x, 21.4), 3, red).detail();
    d.line_to(at(39.2, 21.4), at(40.8, 21.4), 3, red).detail();
    d.line_to(at(40, 21.4), at(40, 22.8), 3.4, red).detail();
    d.part();

    d.polygon({at(34, 16), at(49, 16), at(49, 18), at(37, 18), at(35.6, 17.2), at(34, 18)}, steel, 1)
        .depth(5);
    d.circle(at(47.6, 17), 8, honey).flat();
}

void bread_slice(Drawing& d, const Moment& m) {
    d.box(0, 0, 64, 64, rust, 9).depth(6);
    d.box(7, 10, 57, 60, lit(honey, 0.55), 8).flat();
    for (int i = 0; i < 6; ++i)
        d.ellipse({14 + 36 * scatter(i, m.frame), 20 + 32 * scatter(i, m.frame + 4)}, 4 + i % 3, 3, tan)
            .detail();
}

const Table<Motif> pictures{
    {"front_pocketknife", knife, 1616, 384},
    {"front_breadslice", bread_slice, 64, 64},
};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/ground.h"

// The enemy's pocket knife, as long as three screens, and what he has carved with it. Both are painted at
// half their size, in cells of the room.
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

void carved_airship(Drawing& d, const Moment&) {
    for (int slice = 0; slice < 4; ++slice) {
        const double left = slice * 11, top = slice * 3;
        d.polygon({at(left, top), at(left + 11, top), at(left + 11, 14), at(left, 14)}, rust, 4).depth(10);
        d.box((left + 1) * cell, (top + 1) * cell, (left + 10) * cell, 13.4 * cell, rose, 24).flat();
        for (int i = 0; i < 9; ++i)
            d.circle(at(left + 2.2 + i * 5 % 7, top + 2 + i * 1.37 * (12 - top) / 14), 5 + i % 3, cream)
                .detail();
        d.part();
    }
}

const Table<Motif> pictures{
    {"front_pocketknife", knife, 1616, 384},
    {"front_carvedairship", carved_airship, 704, 224},
};

}  // namespace

}  // namespace art

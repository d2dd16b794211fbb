#include "game/stand_ins/art/ground.h"

// A guard has put his supper over a crater, and has gone on his round. Somebody else has begun with it.
namespace art {

namespace {

constexpr Color skin_of_it = rgb(196, 92, 56), meat = rgb(244, 170, 130);

void fork(Drawing& d) {
    for (const double y : {4.0, 5.0}) d.line_to(at(2, y), at(36, y), 4, steel);
    d.polygon({at(35.6, 3.7), at(37.4, 3.7), at(37.4, 5.3), at(35.6, 5.3)}, steel, 8).depth(4);
    d.part();
    d.line_to(at(37, 4.5), at(45, 7.4), 7, rgb(132, 88, 58));
}

// One end of it: the other one is what has been bitten off, in bites as large as a dragon's
void half_of_it(Drawing& d, const std::vector<Point>& outline, double bite, double side) {
    d.part();
    const Shape& piece = d.polygon(outline, skin_of_it, 5).depth(14);
    for (const double y : {3.5, 4.6, 5.7}) d.circle(at(bite + side * 0.15, y), 24, meat).detail().on(piece);
    for (double x = bite + side * 2.4, i = 0; i < 4; x += side * 2.4, ++i)
        d.line_to(at(x, 3.4), at(x - 0.9, 5.4), 5, shaded(skin_of_it, 0.45)).detail().on(piece);
}

void toasted(Drawing& d, const Moment&) {
    fork(d);
    half_of_it(d, {at(5, 5), at(7, 3), at(18, 3), at(18, 6), at(5.6, 6), at(5, 5.6)}, 18, -1);
    half_of_it(d, {at(23, 3), at(33, 3), at(35, 5), at(35, 5.6), at(34.4, 6), at(23, 6)}, 23, 1);
}

const Table<Motif> pictures{{"dragonlair_toasted", toasted}};

}  // namespace

}  // namespace art

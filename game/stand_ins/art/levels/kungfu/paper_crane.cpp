#include "game/stand_ins/art/ground.h"

// A crane folded from one sheet of paper, as large as a house. One runs up its chest and down its back.
namespace art {

namespace {

constexpr Color white = rgb(252, 246, 234), blush = rgb(244, 206, 196), red = rgb(222, 62, 70),
                dark_red = rgb(176, 40, 62);

void fold(Drawing& d, const std::vector<Point>& line, Color color) { d.polygon(line, color).flat(); }

void body(Drawing& d, const Moment&) {
    fold(d, {at(0, 10), at(4, 8), at(5, 8), at(12, 12.4), at(5, 10)}, dark_red);
    fold(d, {at(5, 1), at(17, 1), at(9, 11.4), at(5, 10)}, white);
    fold(d, {at(17, 1), at(31, 15), at(20, 15), at(9, 11.4)}, blush);
    fold(d, {at(17, 1), at(22.4, 6.4), at(20, 15), at(16, 13.7)}, red);
    fold(d, {at(5, 1), at(11, 1), at(5, 7)}, blush);
}

void wings(Drawing& d, const Moment& m) {  // and its neck and tail, which stand behind whoever runs
    const double flap = m.wave() * 0.25;
    fold(d, {at(9, 13), at(13, 12), at(5.4, 1.6)}, blush);
    fold(d, {at(5.4, 1.6), at(7.4, 4.4), at(0.6, 5)}, red);
    fold(d, {at(17, 12), at(20.6, 12.2), at(29.6, 2.4)}, blush);
    fold(d, {at(11, 12), at(17, 12), at(15 + flap, 0.4)}, white);
    fold(d, {at(17, 12), at(21, 12), at(15 + flap, 0.4)}, red);
}

const Table<Motif> pictures{{"papercrane_body", body}, {"papercrane_wings", wings}};

}  // namespace

}  // namespace art

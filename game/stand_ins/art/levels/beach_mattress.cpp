#include "game/stand_ins/art/ground.h"

// An air mattress over the whole pool. In the escape the air is out of its middle.
namespace art {

namespace {

constexpr Color tubes[] = {rgb(244, 120, 92), rgb(250, 236, 204)};

// A cell wide, so that pieces of any length go on into each other
void tube(Drawing& d, double x, double height, int number) {
    d.part();
    d.box(x + 0.5, 1, x + cell - 0.5, height - 1, tubes[number % 2], 9).depth(7);
    d.box(x + 7, 7, x + cell - 11, 12, cream, 2).detail().see_through(0.7);
}

void mattress(Drawing& d, const Moment& m) {
    for (int i = 0; i * cell < m.width; ++i) tube(d, i * cell, m.height, i);
}

void pillow(Drawing& d, const Moment& m) {
    d.part();
    d.box(1, 1, m.width - 1, m.height - 1, tubes[0], 22).depth(12);
    for (double x = 40; x < m.width - 20; x += 48)
        d.circle({x, m.height / 2}, 5, shaded(tubes[0], 0.3)).detail();
    d.part();
    d.box(m.width - 30, m.height - 8, m.width - 14, m.height + 10, cream, 3).depth(3);  // the stopper
}

// Whoever blew it up is still out of breath.
void pump(Drawing& d, const Moment& m) {
    d.part();
    d.box(6, 4, m.width - 6, m.height, rgb(70, 150, 204), 8).depth(10);
    for (double y = 22; y < m.height - 8; y += 16)
        d.line_to({8, y}, {m.width - 8, y}, 2.5, rgb(40, 98, 148)).detail();
    d.part();
    d.box(1, 0, m.width - 1, 14, slate, 5).depth(4);
}

const Table<Motif> pictures{
    {"beach_mattresspillow", pillow}, {"beach_mattress", mattress}, {"beach_footpump", pump}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/ground.h"

// An office of giants that takes orders by telephone.
namespace art {

namespace {

// Its back slopes up from the left; on top, behind a mouth that takes callers in, lies the receiver.
void telephone(Drawing& d, Color color) {
    d.polygon({at(0, 11), at(10, 6), at(20, 6), at(20, 15), at(0, 15)}, color, 2).depth(20);
    d.part();
    d.circle(at(14, 10.6), 3.4 * cell, cream).depth(10);
    for (int i = 0; i < 10; ++i) d.circle(at(14, 10.6) + towards(i * 30 + 40) * (2.5 * cell), 19, ink).flat();
    d.circle(at(14, 10.6), 38, color).flat();
    d.part();
    d.box(14 * cell, 0, 20 * cell, 6 * cell, color, 22).depth(16);
    for (const double y : {1.6, 3.0, 4.4}) d.line_to(at(16, y), at(19, y), 3, shaded(color)).detail();
}
void caller(Drawing& d, const Moment&) { telephone(d, rgb(212, 62, 58)); }
void called(Drawing& d, const Moment&) { telephone(d, rgb(44, 146, 112)); }

// It hangs between the telephones, and players grind along it.
void cord(Drawing& d, const Moment&) {
    const std::vector<Point> way = {{8, 60}, {64, 30}, {432, 30}, {800, 30}, {856, 60}};
    d.stroke(way, std::vector<double>(way.size(), 11), slate);
    for (double x = 40; x < 830; x += 17) d.line_to({x - 5, 46}, {x + 5, 15}, 5, lit(slate)).depth(1);
}

void notepad(Drawing& d, const Moment&) {
    for (int i = 0; i < 3; ++i) d.box(6, 70.0 + i * 8, 250, 84.0 + i * 8, i % 2 ? smoke : cream, 2);
    d.part();
    d.line_to({60, 64}, {226, 8}, 9, honey).depth(5);
    d.line_to({52, 67}, {60, 64}, 5, tan);
    d.line_to({226, 8}, {238, 4}, 9, rose);
}

// Its right side slopes, as orders do that nobody has put straight.
void paper_pile(Drawing& d, const Moment&) {
    for (int i = 0; i < 8; ++i) {
        const double top = i * 12.0, right = 8 * cell + top * 2;
        d.polygon({{0, top}, {right, top}, {right + 24, top + 12}, {0, top + 12}},
                  i % 3 == 1 ? lemon
                  : i % 2    ? smoke
                             : cream,
                  1)
            .flat();
    }
}

void stapler(Drawing& d, const Moment&) {
    d.polygon({{4, 60}, {30, 14}, {330, 4}, {380, 30}, {380, 92}, {4, 92}}, slate, 12).depth(14);
    d.part();
    d.box(10, 78, 376, 94, steel, 3);
    d.line_to({60, 28}, {300, 20}, 5, lit(slate)).detail();
}

const Table<Motif> pictures{
    {"order_callerphone", caller, 640, 480},  {"order_calledphone", called, 640, 480},
    {"order_coilcord", cord, 864, 96},        {"order_notepad", notepad, 256, 96},
    {"order_paperpile", paper_pile, 448, 96}, {"order_stapler", stapler, 384, 96},
};

}  // namespace

}  // namespace art

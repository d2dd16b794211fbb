#include "game/stand_ins/art/ground.h"

// Pizza boxes as large as houses: a stack of them is the stairs of the rival's storeroom.
namespace art {

namespace {

constexpr Color card = rgb(222, 178, 122), print = rgb(46, 150, 116);

void box(Drawing& d, const Moment& m) {
    d.outline = 3;
    const Shape& side = d.box(0, 0, m.width, m.height, card, 3).depth(16);
    d.box(0, 0, m.width, 40, lit(card, 0.35), 3).flat().on(side);  // the lid, and its shadow
    d.box(0, 40, m.width, 48, shaded(card, 0.35)).detail().on(side);
    for (double x = 14; x < m.width; x += 22)
        d.line_to({x, 10}, {x + 8, 30}, 1.6, shaded(card, 0.18)).detail().on(side);
    const double middle = m.width / 2, low = m.height - 18;
    d.box(0, low - 10, m.width, low, print).detail().on(side);
    for (const double x : {m.width * 0.16, m.width * 0.84}) {  // air for the crust
        d.circle({x - 26, 84}, 12, shaded(card, 0.55)).detail();
        d.circle({x + 26, 84}, 12, shaded(card, 0.55)).detail();
    }
    d.part();
    d.circle({middle, 104}, 52, cream).depth(8);
    d.polygon({{middle - 34, 78}, {middle + 34, 78}, {middle, 142}}, honey, 6).flat();
    d.line_to({middle - 33, 78}, {middle + 33, 78}, 7, rust).flat();
    for (const Point p : {Point{-12, 94}, {13, 96}, {0, 116}}) d.circle({middle + p.x, p.y}, 6, red).detail();
    for (const double way : {-1.0, 1.0})  // as good as a name
        for (int i = 0; i < 2; ++i)
            d.line_to({middle + way * 74, 96.0 + i * 20}, {middle + way * (150 - i * 30), 96.0 + i * 20}, 5,
                      print)
                .detail();
}

// What ran out of the lowest one
void cheese(Drawing& d, const Moment&) {
    std::vector<Point> edge{{0, 0}, {256, 0}};
    for (int i = 8; i >= 0; --i) edge.push_back({i * 32.0, i % 2 ? 28 + scatter(i) * 60 : 14});
    d.blob(edge, honey).depth(8);
}

const Table<Motif> pictures{{"stackedbox", box}, {"stackedcheese", cheese, 256, 96}};

}  // namespace

}  // namespace art

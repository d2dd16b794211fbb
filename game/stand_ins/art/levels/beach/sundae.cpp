#include "game/stand_ins/art/ground.h"

// Somebody has dropped his ice cream, and it runs down the whole beach. One runs after it.
namespace art::half {

namespace {

constexpr Color strawberry = rgb(236, 142, 156), vanilla = rgb(246, 226, 170), pistachio = rgb(164, 204, 138),
                chocolate = rgb(150, 98, 78), wafer = rgb(222, 160, 88);

// Five cells thick, and it drips.
void scoop(Drawing& d, const std::vector<Point>& crust, Color color) {
    std::vector<Point> edge = in_cells(crust);
    const Point from = crust.front(), to = crust.back();
    const int drips = int(to.x - from.x) / 2;
    std::vector<Point> fringe;
    for (int i = drips; i >= 0; --i) {
        const double x = from.x + (to.x - from.x) * i / drips;
        std::size_t k = 1;
        while (k + 1 < crust.size() && crust[k].x < x) ++k;
        const double part = (x - crust[k - 1].x) / (crust[k].x - crust[k - 1].x);
        const double top = crust[k - 1].y + (crust[k].y - crust[k - 1].y) * part;
        fringe.push_back(at(x, top + (i % 2 ? 4.2 : 5 + 3.4 * scatter(i, int(from.x)))));
    }
    for (const Point& point : curve(fringe)) edge.push_back(point);
    d.part();
    const Shape& whole = d.polygon(edge, color, 9).depth(9);
    for (double x = from.x + 1.5; x < to.x; x += 2.6) {  // whatever was sprinkled on it
        const double share = (x - from.x) / (to.x - from.x), y = from.y + (to.y - from.y) * share;
        const double turn = 180 * scatter(int(x), 7);
        const Point middle = at(x, y + 1.6 + 2.2 * scatter(int(x), 3));
        const Color colors[] = {red, lemon, sky, cream};
        d.line_to(middle - towards(turn) * 5, middle + towards(turn) * 5, 2.2, colors[int(x) % 4])
            .detail()
            .on(whole);
    }
}

void sundae(Drawing& d, const Moment&) {
    d.outline = 1.4;
    // The cone lies where he stood
    d.part();
    const Shape& cone =
        d.polygon({at(0, 10), at(8, 6), at(13, 6), at(18, 12), at(14, 16), at(2, 13)}, wafer, 5).depth(10);
    for (double x = -14; x < 26; x += 2) {
        d.line_to(at(x, 4), at(x + 12, 18), 1.2, shaded(wafer, 0.25)).detail().on(cone);
        d.line_to(at(x + 12, 4), at(x, 18), 1.2, shaded(wafer, 0.25)).detail().on(cone);
    }
    scoop(d, {{122, 50}, {133, 50}, {143, 45}, {143, 50}}, strawberry);
    scoop(d, {{95, 40}, {102, 40}, {122, 50}, {126, 50}}, chocolate);
    scoop(d, {{68, 30}, {75, 30}, {95, 40}, {99, 40}}, pistachio);
    scoop(d, {{41, 20}, {48, 20}, {68, 30}, {72, 30}}, vanilla);
    scoop(d, {{13, 6}, {41, 20}, {45, 20}}, strawberry);
}

const Table<Motif> pictures{{"beach_sundae", sundae}};

}  // namespace

}  // namespace art::half

#include "game/stand_ins/art/ground.h"

// They drove onto the roundabout when it was new, and are still looking for the way off it.
namespace art {

namespace {

constexpr Color fur = rgb(150, 130, 150), beard = rgb(244, 240, 232);
constexpr int drivers = 7;  // each takes the next one's place until the picture begins again

void chariot(Drawing& d, double turned) {
    d.part();
    d.ellipse({20, -66}, 17, 15, fur).depth(4);
    for (const double x : {7.0, 25.0}) d.circle({x, -82}, 9, lit(fur, 0.15)).depth(2);
    d.part();
    d.polygon({{16, -62}, {38, -60}, {30, -24}, {14, -36}}, beard, 5).depth(3);
    d.circle({37, -66}, 5, rose).flat();
    d.circle({26, -71}, 5, cream).detail();
    d.circle({28, -71}, 2.4, ink).detail();
    d.part();
    d.polygon({{-34, -44}, {6, -38}, {44, -46}, {38, -12}, {-28, -12}}, red, 6).depth(7);
    d.line_to({-30, -36}, {40, -36}, 4, honey).detail();
    d.part();
    d.circle({2, -14}, 19, cocoa).depth(4);
    d.circle({2, -14}, 13, honey).detail();
    for (int i = 0; i < 3; ++i)
        d.line_to(Point{2, -14} + towards(turned + i * 60) * 13,
                  Point{2, -14} - towards(turned + i * 60) * 13, 3, cocoa)
            .detail();
}

void roundabout(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height * 0.6};
    const double wide = m.width / 2 - 56, high = m.height * 0.3;
    d.part();
    d.ellipse(middle, wide + 40, high + 20, rgb(122, 104, 92)).depth(6);
    d.ellipse(middle, wide - 40, high - 22, rgb(176, 160, 112)).detail();
    // Those at the back first, so that nobody drives through anybody
    for (const bool front : {false, true})
        for (int i = 0; i < drivers; ++i) {
            const double turn = (i + m.beat) / drivers * 2 * pi;
            const double near = std::cos(turn);
            if ((near > 0) != front) continue;
            const double size = 0.95 + near * 0.25;
            const double facing = front ? 1 : -1;
            d.place = Placement()
                          .at(middle + Point{std::sin(turn) * wide, near * high + 8})
                          .scaled(facing * size, size);
            chariot(d, m.beat * 60);
        }
    d.place = {};
}

const Table<Motif> pictures{{"ruin_traffic", roundabout}};

}  // namespace

}  // namespace art

/*
 * Paints a yawning sun with a slope and a flat top, and a fan of rays. The wave opens the mouth,
 * the frame shuts an eye, and the beat turns the rays.
 */
#include <cmath>
#include <vector>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The sun gets up late, and somebody runs over it.
namespace art {

namespace {

constexpr Color sunny = rgb(255, 206, 84), peach = rgb(255, 170, 110);

// 24 cells wide and 10 high: a slope on its left, and a wall on its right
void sun(Drawing& d, const Moment& m) {
    footing(d, {at(0, 10), at(10, 0), at(24, 0), at(24, 10)}, sunny, 3).fade(peach).depth(20);
    for (const double x : {12.0, 19.0}) {  // one eye is awake
        d.part();
        // The right eye is always shut, and the left one shuts in the last frame. If there is just
        // one frame, it is also the last, and both are shut.
        if (x < 15 && m.frame != m.frames - 1) {
            d.ellipse(at(x, 4), 34, 30, cream);
            d.circle(at(x - 0.25, 4.1), 13, ink).detail();
            d.box((x - 1.2) * cell, 2.9 * cell, (x + 1.2) * cell, 3.7 * cell, shaded(sunny, 0.1), 6).flat();
        } else {
            d.stroke(curve({at(x - 1.1, 4), at(x, 4.6), at(x + 1.1, 4)}, 6), std::vector<double>(13, 5), ink)
                .detail();
        }
    }
    const double yawn = 0.5 + 0.5 * m.wave();
    d.part();
    d.ellipse(at(15.5, 7.2), 26 + 10 * yawn, 10 + 26 * yawn, brick);
    d.ellipse(at(15.5, 7.4 + 0.6 * yawn), 14 + 6 * yawn, 3 + 10 * yawn, rose).detail();
    for (const double x : {10.2, 21.2}) d.ellipse(at(x, 6), 27, 15, rgb(250, 140, 104)).detail();
}

void rays(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height};
    for (int ray = 0; ray < 9; ++ray) {
        // The rays are 20 degrees apart, so one beat turns each to where the next began. The sine
        // below makes them strongest in the middle: 0.4 at 180 degrees, but about 0.07 at 100.
        const double angle = 100 + (ray + m.beat) * 20;
        d.polygon({middle, middle + towards(angle - 4) * m.height * 0.98,
                   middle + towards(angle + 4) * m.height * 0.98},
                  lemon)
            .detail()
            .see_through(0.4 * std::sin((angle - 90) * pi / 180));
    }
}

const Table<Motif> pictures{{"express_risingsun", sun}, {"express_sunrays", rays}};

}  // namespace

}  // namespace art

/*
 * Draws a covered wagon between two banks of sand. The sand comes first, then the box, the canvas
 * and the wheels, so that the wheels lie over the side of the box. Only the eyes under the canvas
 * move.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A wagon of settlers who didn't wait for the bridge
namespace art {

namespace {

constexpr Color canvas = rgb(250, 236, 206), planks = rgb(156, 92, 50), sand = rgb(214, 150, 88);

// turned is in radians, unlike the degrees that towards takes.
void paint_wheel(Drawing& d, double x, double turned) {
    d.part();
    d.circle(at(x, 6.6), 58, bark).depth(6);
    d.circle(at(x, 6.6), 46, shaded(canvas, 0.25)).detail();
    // Each line crosses the whole wheel, so four of them, an eighth of a turn apart, make eight
    // spokes.
    for (int i = 0; i < 4; ++i) {
        const double angle = turned + i * pi / 4;
        const Point along{std::cos(angle) * 48, std::sin(angle) * 48};
        d.line_to(at(x, 6.6) - along, at(x, 6.6) + along, 6, planks).detail();
    }
    d.circle(at(x, 6.6), 11, honey).detail();
}

void wagon(Drawing& d, const Moment& m) {
    footing(d, {at(1, 8), at(4, 5), at(8, 5), at(8, 8.4), at(1, 8.4)}, sand, 3).depth(10);  // it is stuck
    footing(d, {at(16, 5), at(20, 5), at(23, 8), at(23, 8.4), at(16, 8.4)}, sand, 3).depth(10);
    d.part();
    const Shape& box = footing(d, {at(4.6, 5), at(20, 5), at(19.4, 7.6), at(5.2, 7.6)}, planks, 3).depth(10);
    d.line_to(at(4, 6.4), at(20, 6.4), 4, shaded(planks, 0.4)).detail().on(box);
    d.part();
    const Shape& cover =
        footing(d, {at(5.8, 5.6), at(6, 5), at(9, 2), at(17, 2), at(20, 5), at(20.2, 5.6)}, canvas, 6)
            .depth(12);
    // The hoops stand 2.3 apart at the top and 2.8 at the foot, so they fan out as the canvas
    // does.
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({at(9.6 + i * 2.3, 1.8), at(9 + i * 2.6, 3.6), at(8.6 + i * 2.8, 5.8)}), {5},
                 shaded(canvas, 0.2))
            .detail()
            .on(cover);
    d.ellipse(at(7.4, 4.6), 17, 17, bark).detail().on(cover);  // somebody looks out
    for (const double x : {7.2, 7.7}) d.circle(at(x + m.wave() * 0.06, 4.55), 4.5, lemon).detail().on(cover);
    paint_wheel(d, 6.6, 0.2);
    paint_wheel(d, 17.4, 0.5);
}

const Table<Motif> pictures{{"badland_wagon", wagon}};

}  // namespace

}  // namespace art

/*
 * Draws one still picture of a grinning face in an oval mirror, built from the frame inwards:
 * glass, streaks of light, curls, face and features. Nearly everything is set out on both sides of
 * x 36, the middle of the picture.
 */
#include "game/stand_ins/art/ground.h"

// The largest mirror of the castle reaches through three storeys, and who looks out of it is oneself.
namespace art::half {

namespace {

constexpr Color frame = rgb(164, 104, 92), glass = rgb(138, 124, 182), face = rgb(108, 78, 146);
constexpr Color curls = rgb(140, 54, 84), glow = rgb(255, 226, 112);

void mirror(Drawing& d, const Moment&) {
    d.line = shaded(glass, 0.45);  // a background, and nothing to stand on
    d.part();
    d.ellipse(at(36, 21.4), 540, 336, frame).depth(16);
    d.ellipse(at(36, 21.4), 506, 308, glass).flat();
    for (const double x : {20.0, 23.0, 50.0})
        d.line_to(at(x + 5, 5), at(x - 5, 38), x == 23 ? 3 : 7, lit(glass, 0.16)).detail();

    d.part();
    for (int i = 0; i < 9; ++i) {
        // Nine directions from 100 to 260 degrees, evenly about 180, leave the chin free of curls.
        // The two factors stretch the arc to an oval, 218 pixels wide and 170 high to each side,
        // and the face then covers the inner halves.
        const Point way = towards(100 + i * 20);
        d.circle(at(36, 19) + Point{way.x * 218, way.y * 170}, 66, curls).depth(10);
    }
    d.part();
    d.ellipse(at(36, 24), 222, 240, face).depth(24);
    d.part();
    d.polygon({at(22.6, 15.4), at(27, 8.6), at(45, 8.6), at(49.4, 15.4), at(36, 13.6)},
              mix(honey, face, 0.72), 12)
        .depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(at(36 + side * 5.6, 20.8), 66, 56, glow).fade(honey).depth(5);
        d.ellipse(at(36 + side * 5.2, 21), 9, 44, ink).detail();
        d.line_to(at(36 + side * 2, 18.6), at(36 + side * 10, 16.4), 10, curls);
    }
    d.part();
    d.ellipse(at(36, 26), 34, 27, lit(face, 0.15)).depth(8);
    d.part();
    const Shape& grin =
        d.polygon({at(24.6, 29.8), at(47.4, 29.8), at(43, 36.4), at(36, 38), at(29, 36.4)}, ink, 14);
    for (double x = 24; x < 48; x += 2.4) {
        // The teeth start outside the mouth, at 29 above its lip and at 39 below its lowest point,
        // so they must be held to the grin. The lower row is shifted by one cell to bite between
        // the upper teeth.
        d.polygon({at(x, 29), at(x + 2.3, 29), at(x + 1.2, 33)}, cream).detail().on(grin);
        d.polygon({at(x + 1, 39), at(x + 3.3, 39), at(x + 2.2, 34.6)}, cream).detail().on(grin);
    }
}

const Table<Motif> pictures{{"spr_crumbling_mirror", mirror, 1152, 688}};

}  // namespace

}  // namespace art::half

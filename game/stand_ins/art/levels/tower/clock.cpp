/*
 * Paints the clock's case with its bird, dial and cones in one picture, and the pendulum in
 * another, so that only the pendulum has to move. The case is built from back to front and laid
 * out about column 61, the middle of its picture. The hands are fixed and do not follow the
 * Moment.
 */
#include "game/stand_ins/art/ground.h"

// The last shaft is a cuckoo clock, and it is five to twelve.
namespace art::half {

namespace {

constexpr Color wood = rgb(126, 64, 74), pale_wood = rgb(142, 74, 78), dial = rgb(246, 206, 168);

// Called after the roof, since the dark opening has to lie over the gable. The spring comes before
// the body, which hides its near end.
void bird(Drawing& d) {
    d.part();
    d.box(56 * cell, 8.6 * cell, 66 * cell, 16 * cell, shaded(wood, 0.6), 8).depth(6);
    d.part();
    d.stroke({at(61, 14.6), at(62.4, 14), at(61, 13.4), at(62.6, 12.8)}, {3}, steel);
    d.part();
    d.ellipse(at(61.4, 11.6), 30, 21, sky).depth(8);
    d.circle(at(63.2, 10.4), 16, sky).depth(5);
    d.polygon({at(64, 10), at(66, 10.6), at(64, 11.2)}, honey, 2);
    d.circle(at(63.5, 10.2), 3.4, ink).detail();
    d.ellipse(at(60.6, 11.8), 16, 9, sea, 14).detail();
}

void cuckoo_clock(Drawing& d, const Moment&) {
    d.line = shaded(wood, 0.4);  // a background, and nothing to stand on
    d.part();
    d.box(28 * cell, 14 * cell, 94 * cell, 47 * cell, wood, 8).depth(26);
    for (double x = 33; x < 94; x += 6) d.line_to(at(x, 19), at(x, 46), 1.4, shaded(wood, 0.25)).detail();
    d.part();
    d.polygon({at(28, 18), at(61, 4), at(94, 18)}, wood).flat();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon({at(61, 0.6), at(61 + side * 44, 18.4), at(61 + side * 42, 22), at(61, 5)}, pale_wood, 6)
            .depth(12);
        for (int i = 0; i < 6; ++i) {  // carved leaves
            d.part();
            const double x = 61 + side * (10 + i * 6.0);
            // Each leaf is 6 columns further out and 2.45 rows lower, nearly the slope of the
            // board beneath. `side` mirrors both the place and the tilt.
            d.ellipse(at(x, 6.4 + i * 2.45), 26, 13, mix(moss, wood, 0.6), side * (i % 2 ? 50 : -4)).depth(5);
        }
    }
    bird(d);

    d.part();
    d.circle(at(61, 31.4), 208, pale_wood).depth(12);
    d.circle(at(61, 31.4), 182, dial).flat();
    for (int hour = 0; hour < 12; ++hour) {
        // 180 points straight up and an hour is 30 degrees, counted down to go clockwise. Every
        // third mark is thicker.
        const Point way = towards(180 - hour * 30);
        d.line_to(at(61, 31.4) + way * 146, at(61, 31.4) + way * 168, hour % 3 ? 4 : 8, wood).detail();
    }
    // The short hand is 2 degrees before twelve. The long one at 210 points to the eleven, since
    // 180 - 11 * 30 is -150, the same direction.
    d.line_to(at(61, 31.4), at(61, 31.4) + towards(182) * 88, 7, ink).detail();
    d.line_to(at(61, 31.4), at(61, 31.4) + towards(210) * 136, 5, ink).detail();
    d.circle(at(61, 31.4), 13, honey);

    for (const Point cone : {at(44, 48.6), at(78, 49.6)}) {
        d.part();
        d.line_to({cone.x, 47 * cell}, cone, 2.4, honey);
        d.part();
        d.ellipse(cone + Point{0, 30}, 21, 40, wood).depth(8);
        for (int i = 0; i < 5; ++i)
            d.line_to(cone + Point{-15, 8.0 + i * 11}, cone + Point{15, 14.0 + i * 11}, 1.6, pale_wood)
                .detail();
    }
}

void pendulum(Drawing& d, const Moment& m) {
    const Placement before = d.place;
    // Moves the origin to the middle of the upper edge and then turns, so rod and weight swing
    // from there. The old place has to be put back at the end, or whatever is drawn next would be
    // turned as well.
    d.place = before.at({m.width / 2, 0}).turned(16 * m.wave());
    d.part();
    d.line_to({0, 0}, {0, 150}, 5, honey);
    d.part();
    d.circle({0, 168}, 34, honey).depth(9);
    d.circle({0, 168}, 20, lemon).detail();
    d.place = before;
}

const Table<Motif> pictures{
    {"spr_crumbling_cuckoo_clock", cuckoo_clock, 1952, 976},
    {"spr_crumbling_pendulum", pendulum, 224, 216},
};

}  // namespace

}  // namespace art::half

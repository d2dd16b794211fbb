/*
 * Draws a waiting dog, a hydrant with water running through it and a strip of jet, as three
 * pictures listed in the table. Dog and hydrant are placed in the room's half cells through an
 * InRoom whose corner is taken off, while the jet is laid out in pixels from the picture's width.
 * Shapes go in from back to front, and d.outline holds for those that follow it. In hydrant() and
 * jet() the water takes its place from m.beat and wraps with fmod, so a loop ends where it began.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A dog as high as the houses has waited for the hydrant since April. Somebody runs over its head and in at
// the hydrant, and the water goes the other way.
namespace art {

namespace {

constexpr Color coat = rgb(236, 196, 150), patch = rgb(158, 100, 84), enamel = rgb(226, 66, 62),
                water = rgb(126, 202, 240), deep = rgb(74, 140, 206);

void dog(Drawing& d, const Moment& m) {
    // The picture's corner in the room: (37, 37) lies 7 half cells right of it and 29 below.
    // Numbers inside on_dog() are cells and a Point added outside is pixels, so pant * 0.08 shifts
    // the mouth by a part of a cell, while knock shifts the knees by pixels.
    constexpr half::InRoom on_dog{30, 8};
    d.outline = 3;
    const double knock = m.wave(2) * 3, pant = m.wave() * 2;
    d.part();
    d.stroke(curve({on_dog(37, 37), on_dog(33.6, 36), on_dog(32.2 + m.wave(2) * 0.7, 31)}), {12, 10, 7},
             coat);
    d.part();
    const Shape& body = footing(d,
                                {on_dog(36, 40), on_dog(36, 16), on_dog(37, 16), on_dog(41, 12),
                                 on_dog(54, 12), on_dog(54, 40)},
                                coat, 5)
                            .depth(16);
    d.ellipse(on_dog(38, 27), 60, 84, patch).detail().on(body);
    d.ellipse(on_dog(49, 33), 42, 74, cream).detail().on(body);
    d.part();  // It sits with its knees together, and that tightly.
    // Hip and foot go out to the leg's own side, but the knee takes the opposite sign: for -1 the
    // three x are 41.6, 46.6 and 42.6, for 1 they are 50.4, 45.4 and 49.4, so the knees cross. The
    // shaded leg comes first and ends up behind.
    for (const double side : {-1.0, 1.0}) {
        d.stroke({on_dog(46 + side * 4.4, 31), on_dog(46 - side * 0.6, 35.4) + Point{knock, 0},
                  on_dog(46 + side * 3.4, 39)},
                 {19, 16, 13}, side < 0 ? shaded(coat, 0.12) : coat)
            .depth(6);
        d.ellipse(on_dog(46.6 + side * 3.6, 39.1), 25, 13, cream).depth(4);
    }
    d.part();
    const Shape& head = footing(d,
                                {on_dog(38.6, 14.4), on_dog(41, 12), on_dog(54, 12), on_dog(55, 15),
                                 on_dog(54, 23), on_dog(41, 23), on_dog(38, 19)},
                                coat, 9)
                            .depth(9);
    d.ellipse(on_dog(48.6, 15.6), 50, 46, patch).detail().on(head);
    d.part();
    footing(d, {on_dog(50, 15.2), on_dog(60, 15), on_dog(60, 18), on_dog(57, 20.4), on_dog(49.4, 20.4)},
            cream, 8)
        .depth(6);
    d.ellipse(on_dog(59, 16), 16, 13, ink).flat();
    d.stroke(curve({on_dog(50.6, 19), on_dog(54, 17.8 + pant * 0.08), on_dog(57.6, 18.8)}), {4, 4}, ink)
        .detail();
    d.part();
    for (const double x : {46.4, 50.6}) {
        const Point eye = on_dog(x, 15.4);
        d.ellipse(eye, 22, 26, cream).flat();
        d.circle(eye + Point{9 + m.wave(2) * 2, 5}, 9, ink).detail();
        d.line_to(eye + Point{-20, x < 48 ? -24.0 : -34.0}, eye + Point{20, x < 48 ? -34.0 : -24.0}, 4, ink)
            .detail();
    }
    d.part();
    footing(d, {on_dog(40, 13.4), on_dog(43.4, 13.6), on_dog(43, 23), on_dog(39.4, 24), on_dog(37.6, 19)},
            patch, 14)
        .depth(7);
    for (Point drop : {Point{44.4, 12.8}, {53.6, 13}})
        d.ellipse(on_dog(drop.x, drop.y) + Point{0, m.beat * 22}, 5, 8, water).flat();
    d.part();  // a collar, with what it is called
    d.stroke({on_dog(40, 24.4), on_dog(53.6, 24.4)}, {9, 9}, teal);
    d.circle(on_dog(49, 26), 17, honey).flat();
    paint_text(d, "REX", on_dog(48.2, 25.5), 13, cream);
}

void hydrant(Drawing& d, const Moment& m) {
    constexpr half::InRoom on_hydrant{74, 2};
    d.outline = 3;
    d.part();  // its dome, and the nut that nobody has ever turned
    on_hydrant.box(d, 85, 2.6, 89, 6, shaded(enamel, 0.2), 4).depth(5);
    const Shape& dome =
        footing(d, {on_hydrant(78, 15), on_hydrant(78, 5), on_hydrant(96, 5), on_hydrant(96, 15)}, enamel, 6)
            .depth(12);
    d.ellipse(on_hydrant(82, 8), 26, 12, lit(enamel, 0.4), -30).detail().on(dome);
    d.part();
    on_hydrant.box(d, 77, 12.4, 97, 15, shaded(enamel, 0.18), 5).depth(5);
    for (double x = 78.6; x < 97; x += 3.1) d.circle(on_hydrant(x, 13.7), 6, honey).flat();
    d.part();  // what one runs through
    const Shape& inside = on_hydrant.box(d, 78, 15, 96, 30.4, shaded(deep, 0.35), 0).flat();
    // A row moves 9 cells in a loop and wraps at 9, so beat 1 looks like beat 0. Row 1 starts at
    // 76 + 5.3 = 81.3 and halfway through is at 76.8, as 9.8 wraps to 0.8. What lies left of 78 is
    // outside the shaft, which is what .on(inside) is for.
    for (int i = 0; i < 9; ++i) {
        const double y = 16 + i * 1.6;
        d.stroke(curve({on_hydrant(76 + std::fmod(i * 5.3 + m.beat * 9, 9), y),
                        on_hydrant(80 + std::fmod(i * 5.3 + m.beat * 9, 9), y + 0.5),
                        on_hydrant(84 + std::fmod(i * 5.3 + m.beat * 9, 9), y)}),
                 {2, 4, 2}, i % 2 ? water : deep)
            .detail()
            .on(inside);
    }
    for (const double x : {77.0, 95.4}) {  // both mouths
        d.part();
        on_hydrant.box(d, x, 14.6, x + 1.8, 17, honey, 4).depth(3);
        on_hydrant.box(d, x, 28, x + 1.8, 30.6, honey, 4).depth(3);
    }
    d.part();
    const Shape& body = on_hydrant.box(d, 78, 31, 96, 39, enamel, 4).depth(14);
    paint_text(d, "ENGAGED", on_hydrant(80.4, 34), 26, cream);
    d.box(on_hydrant(79, 0).x, on_hydrant(0, 32.6).y, on_hydrant(80, 0).x, on_hydrant(0, 38).y,
          lit(enamel, 0.4), 6)
        .detail()
        .on(body);
    d.part();
    on_hydrant.box(d, 76, 30, 98, 32, shaded(enamel, 0.18), 5).depth(5);
    for (double x = 77.6; x < 98; x += 3.2) d.circle(on_hydrant(x, 31), 6, honey).flat();
}

// So much of it that it carries
void jet(Drawing& d, const Moment& m) {
    d.outline = 2;
    const Shape& beam = footing(d, {{0, 12}, {m.width, 12}, {m.width, 46}, {0, 46}}, water, 8).depth(8);
    // i % 3 * 10 is (i % 3) * 10, which gives rows at 16, 26 and 36. In a picture 320 wide, dash 5
    // starts at 355 - 320 = 35 in the lowest row, and a full beat shifts it by exactly one width.
    for (int i = 0; i < 9; ++i) {
        const double x = std::fmod(i * 71 + m.beat * m.width, m.width), y = 16 + i % 3 * 10;
        d.line_to({x, y}, {x + 46, y}, 2.4, i % 2 ? cream : deep).detail().on(beam);
    }
    // The drops are 0.21 of a loop apart and shrink from 9 to 2 as they fall, so they are smallest
    // when they jump back to the top.
    for (int i = 0; i < 5; ++i) {
        const double fall = std::fmod(m.beat + i * 0.21, 1.0);
        d.ellipse({24.0 + i * 66 + fall * 10, 50 + fall * 24}, 4, 7 * (1 - fall) + 2, water).flat();
    }
}

const Table<Motif> pictures{
    {"city_dog", dog, 512, 528},
    {"city_hydrant", hydrant, 416, 608},
    {"city_waterjet", jet, 320, 80},
};

}  // namespace

}  // namespace art

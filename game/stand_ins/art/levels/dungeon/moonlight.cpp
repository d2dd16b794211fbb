/*
 * Paints two windows with a moon in them, a kettle and the knob of a stove. Both windows are built
 * in the same order: window_pane() lays the sky, moon() adds the glow and the face, the eyes and
 * the mouth follow, and bars() comes after them, so that the moon is behind the window. The parts
 * of the moon's face are fractions of one size, which lets moon() serve both. Frame 0 is the quiet
 * state of the moons and the kettle, and higher frames are the alarmed one; the knob does not look
 * at the frame.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Where the lamps went out, the moon looks in at the window. The first frame is for quiet times, the others
// for the escape.
namespace art {

namespace {

constexpr Color light = rgb(255, 240, 190), shine = rgb(88, 112, 190), sky_at_night = rgb(44, 52, 110);

void window_pane(Drawing& d, const Moment& m) {
    d.box(6, 6, m.width - 6, m.height - 6, sky_at_night, 6).flat();
    // The stars depend on their number i and not on the frame. The second argument tells the draws
    // for across, down and size apart, or the stars would line up.
    for (int i = 0; i < 30; ++i)
        d.circle({20 + scatter(i) * (m.width - 40), 20 + scatter(i, 2) * (m.height - 40)},
                 1 + scatter(i, 3) * 2, cream)
            .detail();
}

void bars(Drawing& d, const Moment& m) {
    d.part();
    // Five points for four corners: the last repeats the first, so that the frame closes, and each
    // point has its width.
    d.stroke({{6, 6}, {m.width - 6, 6}, {m.width - 6, m.height - 6}, {6, m.height - 6}, {6, 6}},
             {9, 9, 9, 9, 9}, slate)
        .flat();
    for (const double x : {m.width * 0.22, m.width * 0.78})
        d.line_to({x, 6}, {x, m.height - 6}, 6, slate).flat();
    d.box(0, m.height - 12, m.width, m.height - 1, steel, 3).depth(3);
}

void moon(Drawing& d, Point middle, double size) {
    d.circle(middle, size * 1.24, shine).detail().see_through(0.5);
    d.part();
    const Shape& face = d.circle(middle, size, light).depth(size * 0.14);
    // Craters are given in radii of the face, so they grow with it: at a size of 100 the third
    // sits 70 to the right and 30 down. The first is written out as a Point because the type of
    // the list is deduced from it.
    for (const Point crater : {Point{-0.62, -0.42}, {0.2, -0.74}, {0.7, 0.3}, {-0.5, 0.62}})
        d.circle(middle + crater * size, size * 0.13, shaded(light, 0.14)).detail().on(face);
}

// Nothing wakes him but the pillar.
void moon_asleep(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height * 0.52};
    const double size = m.height * 0.36;
    const bool awake = m.frame > 0;
    window_pane(d, m);
    moon(d, middle, size);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = middle + Point{side * size * 0.36, -size * 0.08};
        if (!awake) {
            paint_bend(d, eye, size * 0.19, size * 0.1, 5);
            continue;
        }
        d.part();
        d.circle(eye, size * 0.22, cream).depth(3);
        // The pupils jump 3 to the right in odd frames and back in even ones, so he trembles while
        // he is awake.
        d.circle(eye + Point{m.frame % 2 * 3.0, size * 0.06}, size * 0.09, ink).detail();
    }
    if (awake) {
        d.part();
        d.ellipse(middle + Point{0, size * 0.52}, size * 0.16, size * 0.24, ink).flat();
    } else {
        paint_bend(d, middle + Point{0, size * 0.42}, size * 0.16, size * 0.07, 5);
        d.part();  // he has put on his nightcap
        // The tip is 1.3 sizes above the middle, which is 0.468 of the height. With the middle at
        // 0.52 that leaves 0.052 above it, so a larger moon would soon lose the tip of his cap.
        d.blob({middle + Point{-size * 0.92, -size * 0.42}, middle + Point{-size * 0.3, -size * 1.3},
                middle + Point{size * 1.2, -size * 1.06}, middle + Point{size * 0.86, -size * 0.5},
                middle + Point{0, -size * 0.72}},
               rose)
            .depth(8);
        d.part();
        d.circle(middle + Point{size * 1.26, -size * 0.98}, size * 0.17, cream).depth(4);
    }
    bars(d, m);
}

// He has seen what is still on.
void moon_worried(Drawing& d, const Moment& m) {
    const double size = m.height * 0.4;
    // Counted from the right edge, to keep the left side free for what he says. The glow needs
    // 1.24 sizes of the 1.6.
    const Point middle{m.width - size * 1.6, m.height * 0.52};
    window_pane(d, m);
    moon(d, middle, size);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = middle + Point{side * size * 0.36, -size * 0.12};
        d.part();
        d.circle(eye, size * 0.25, cream).depth(3);
        d.circle(eye + Point{-size * 0.06, size * 0.1}, size * 0.1, ink).detail();
        // The inner end is 0.46 sizes above the eye and the outer one 0.3, and this slant makes
        // him look worried.
        d.line_to(eye + Point{-side * size * 0.2, -size * 0.46}, eye + Point{side * size * 0.24, -size * 0.3},
                  5, ink)
            .detail();
    }
    d.part();
    d.ellipse(middle + Point{0, size * 0.5}, size * 0.2, size * (m.frame ? 0.26 : 0.12), ink).flat();
    bars(d, m);
    paint_speech(d, m.frame ? "I TOLD YOU!" : "IS THE STOVE ON?", {14, 24}, m.frame ? 27 : 20,
                 middle + Point{-size * 0.8, size * 0.3});
}

// What the stove was on for. It stands in the middle of the plate, and boils when the pillar breaks.
void kettle(Drawing& d, const Moment& m) {
    constexpr Color enamel = rgb(56, 150, 150);
    const bool boils = m.frame > 0;
    // Odd frames give 2 and even ones -2, so it rattles around its place; while it is calm this is
    // 0, and the calm eyes and mouth leave it out.
    const double shakes = boils ? m.frame % 2 * 4 - 2.0 : 0;
    if (boils)
        for (int i = 0; i < 9; ++i)
            d.circle({318 - i * 5 - m.frame % 2 * 6.0, 92 - i * 9.0}, 12 + i * 2.4, cream)
                .flat()
                .see_through(0.8);
    d.part();
    d.stroke(curve({{84 + shakes, 110},
                    {70 + shakes, 24},
                    {160 + shakes, 12},
                    {250 + shakes, 24},
                    {236 + shakes, 110}}),
             {13, 13, 13, 13, 13}, bark)
        .depth(4);
    d.part();  // its spout
    d.polygon({{240 + shakes, 200}, {288 + shakes, 104}, {318 + shakes, 112}, {262 + shakes, 250}}, enamel, 6)
        .depth(8);
    d.part();
    const Shape& belly = d.blob({{40 + shakes, 286},
                                 {30 + shakes, 210},
                                 {84 + shakes, 108},
                                 {236 + shakes, 108},
                                 {290 + shakes, 210},
                                 {280 + shakes, 286}},
                                enamel)
                             .depth(22);
    d.line_to({30 + shakes, 262}, {290 + shakes, 262}, 8, lemon).detail().on(belly);
    d.part();
    // The lid and its knob both lift by 10 when it boils; change one and the other has to follow.
    d.box(108 + shakes, 88 - (boils ? 10 : 0), 212 + shakes, 112 - (boils ? 10 : 0), lit(enamel, 0.2), 9)
        .depth(6);
    d.circle({160 + shakes, 80 - (boils ? 10.0 : 0.0)}, 12, honey).depth(4);
    for (const double x : {122.0, 198.0}) {
        if (boils) {
            d.part();
            d.circle({x + shakes, 176}, 23, cream).depth(4);
            d.circle({x + shakes, 178}, 7, ink).detail();
        } else {
            paint_bend(d, {x, 178}, 20, 10, 6);
        }
        d.ellipse({x + (x > 160 ? 34 : -34) + shakes, 208}, 17, 10, rose).detail();
    }
    if (boils) {
        d.part();
        d.ellipse({160 + shakes, 222}, 22, 18, ink).flat();
        paint_text(d, "TWEET", {196, 4}, 24, red);
    } else {
        paint_bend(d, {160, 214}, 16, 8, 6);
    }
}

// What the moon would like to know
void stove_knob(Drawing& d, const Moment& m) {
    // The labels keep fixed distances from the middle, so the picture has to be at least 392 wide,
    // or "OFF" begins outside it.
    const Point middle{m.width / 2, m.height * 0.62};
    paint_text(d, "OFF", middle + Point{-196, -20}, 30, cream);
    paint_text(d, "LOW", middle + Point{-150, -118}, 30, cream);
    paint_text(d, "HIGH", middle + Point{66, -118}, 30, cream);
    paint_text(d, "HECK", middle + Point{110, -20}, 30, orange);
    d.part();
    d.circle(middle, 78, slate).depth(12);
    // It reaches 74 to the right but only 20 to the left, and so points at "HECK".
    d.box(middle.x - 20, middle.y - 17, middle.x + 74, middle.y + 17, steel, 14).depth(6);
    d.circle(middle + Point{58, 0}, 8, orange).flat();
}

// The kettle is drawn in fixed numbers that fit the 336 by 288 given here, so both have to change
// together. The others take their measure from the width and height they are handed.
const Table<Motif> pictures{{"dungeon_moonasleep", moon_asleep},
                            {"dungeon_moonworried", moon_worried},
                            {"dungeon_stoveknob", stove_knob},
                            {"dungeon_kettle", kettle, 336, 288}};

}  // namespace

}  // namespace art

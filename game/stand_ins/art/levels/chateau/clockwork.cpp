/*
 * Draws a clock's face, its pendulum, a gear and the cuckoo's house, each in a function of its own
 * that the table at the end ties to a name and a size. The functions share colours but no state:
 * whatever moves is worked out anew from the Moment. Later shapes lie over earlier ones, so the
 * order of the calls matters.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/motif.h"

// The tower of the haunted castle is a cuckoo clock, seen from inside.
namespace art {

namespace {

constexpr Color case_wood = rgb(112, 66, 62), brass = rgb(214, 160, 72), dial = rgb(248, 236, 204);

void clock_face(Drawing& d, const Moment&) {
    constexpr Point middle{288, 288};
    d.outline = 3;
    d.circle(middle, 284, case_wood).depth(26);
    d.part();
    d.circle(middle, 244, dial).fade(lit(tan, 0.4)).flat();
    // Marks run from 196 to 228, inside the dial's 244. Hours 0, 3, 6 and 9 leave no remainder and
    // get the broad 10.
    for (int hour = 0; hour < 12; ++hour) {
        const Point to = towards(hour * 30);
        d.line_to(middle + to * 196, middle + to * 228, hour % 3 ? 5 : 10, ink).detail();
    }
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(middle + Point{side * 84, -50}, 44, 50, cream).flat();
        d.circle(middle + Point{side * 84 + 10, -34}, 17, ink).detail();
        d.stroke({middle + Point{side * 40, -98}, middle + Point{side * 132, -122}}, {8}, ink).flat();
    }
    d.stroke(curve({middle + Point{-110, 96}, middle + Point{0, 134}, middle + Point{110, 96}}), {9}, ink)
        .flat();
    d.part();
    // Angles count from straight down, where the pendulum hangs at 0, so 180 points up.
    d.line_to(middle, middle + towards(180) * 196, 9, brick);  // always a minute to midnight
    d.line_to(middle, middle + towards(174) * 130, 13, brick);
    d.circle(middle, 22, brass);
}

void pendulum(Drawing& d, const Moment& m) {
    // At a wave of 1 the bob is 372 * sin 27, about 169, off the middle. With its radius of 70
    // that takes 239 of the 240 up to the edge, so a wider swing needs a wider picture.
    const Point from{240, 0}, to = from + towards(m.wave() * 27) * 372;
    d.line_to(from, to, 8, brass);
    d.part();
    d.circle(to, 70, brass).depth(16);
    d.circle(to, 50, lit(brass, 0.35)).detail();
    paint_eyes(d, to + Point{0, -8}, 18, 11, {-m.wave(1, 0.25) * 0.5, 0.2});
    paint_bend(d, to + Point{0, 22}, 22, 8, 3.5);
}

void gear(Drawing& d, const Moment& m) {
    constexpr Point middle{128, 128};
    constexpr int teeth = 12;
    d.polygon({{99, 12}, {157, 12}, {244, 99}, {244, 157}, {157, 244}, {99, 244}, {12, 157}, {12, 99}},
              case_wood, 2)
        .depth(5);  // one walks over the plate that it turns on
    d.part();
    for (int i = 0; i < teeth; ++i) {
        // As the beat goes from 0 to 1, each tooth moves on by 30 degrees into the place of the
        // next, and the ring looks as it did at the start.
        const double angle = (i + m.beat) * 360 / teeth;
        d.line_to(middle + towards(angle) * 84, middle + towards(angle) * 112, 12, brass).flat();
    }
    // Covers the teeth from 84 to 96, so that 16 of each stick out.
    d.circle(middle, 96, brass).depth(14);
    d.part();
    d.circle(middle, 66, shaded(brass, 0.55)).flat();
    // The spokes don't turn with the beat: a cross repeats only after 90 degrees, so a step of 30
    // would show as a jump.
    for (int i = 0; i < 4; ++i) d.line_to(middle, middle + towards(45 + i * 90) * 70, 10, brass).flat();
    d.circle(middle, 24, brass).depth(6);
}

// It can't wait for the full hour.
void cuckoo(Drawing& d, const Moment& m) {
    // With 8 frames the bird is in for 0 to 3 and out from 4 on.
    const bool out = m.frame >= m.frames / 2;
    d.polygon({{4, 84}, {80, 4}, {156, 84}}, brick, 4).depth(8);
    d.box(20, 78, 140, 188, case_wood, 4).depth(8);
    d.part();
    const Shape& hole = d.box(46, 92, 114, 180, ink, 20).flat();
    if (!out) {
        for (const double x : {66.0, 94.0}) d.circle({x, 132}, 6, lemon).detail().on(hole);
        return;
    }
    // Jumps between 150 on even frames and 166 on odd ones. At 166 the beak reaches 264 of the
    // picture's 272.
    const double x = 150 + m.frame % 2 * 16;
    std::vector<Point> spring;
    // Nine points zigzag between y = 124 and 148, from the middle of the hole to x, so the spring
    // stretches with the bird, which is drawn later and hides its end.
    for (int i = 0; i <= 8; ++i) spring.push_back({80 + i * (x - 80) / 8, 136.0 + (i % 2 ? 12 : -12)});
    d.stroke(spring, {4}, steel).flat();
    d.part();
    d.blob({{x - 12, 136}, {x + 10, 98}, {x + 54, 98}, {x + 68, 136}, {x + 44, 172}, {x + 6, 170}}, sky)
        .depth(9);
    d.part();
    d.polygon({{x + 58, 112}, {x + 98, 96}, {x + 70, 130}}, orange, 2).flat();
    d.polygon({{x + 62, 134}, {x + 94, 156}, {x + 54, 150}}, orange, 2).flat();
    paint_eyes(d, {x + 34, 116}, 14, 13, {0.3, 0});
}

const Table<Motif> pictures{{"chateau_clockface", clock_face, 576, 576},
                            {"chateau_pendulum", pendulum, 480, 464},
                            {"chateau_gear", gear, 256, 256},
                            {"chateau_cuckoo", cuckoo, 272, 192}};

}  // namespace

}  // namespace art

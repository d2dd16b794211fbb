// A traffic light that one runs through, and the people who live in it

#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color housing = rgb(86, 90, 126), post = rgb(124, 132, 160);
constexpr Color stop = rgb(248, 70, 72), ready = rgb(255, 190, 60), go = rgb(70, 220, 130);

// All three lamps are built alike: a rim disc shaded most at 0.62, a smaller one at 0.5 on top,
// then dots shaded least at 0.36. The dots are measured in fractions of size, so a lamp of another
// size keeps its pattern.
void lens(Drawing& d, Point middle, double size, Color light) {
    d.part();
    d.circle(middle, size, shaded(light, 0.62)).flat();
    d.circle(middle, size * 0.9, shaded(light, 0.5)).detail();
    for (int row = -6; row <= 6; ++row)  // its glass
        for (int i = -6; i <= 6; ++i) {
            // Odd rows move by half a step, 0.075 of the 0.15 between dots, so the dots interlock;
            // row % 2 is -1 for negative odd rows, which counts as true too. The square grid is
            // then cut round: a centre below 0.84 plus a dot of 0.035 ends at 0.875, still inside
            // the 0.9 disc.
            const Point at{i * size * 0.15 + (row % 2 ? size * 0.075 : 0), row * size * 0.14};
            if (length(at) < size * 0.84) d.circle(middle + at, size * 0.035, shaded(light, 0.36)).detail();
        }
}

void traffic_light(Drawing& d, const Moment&) {
    // Positions pass through in, but lens sizes and roundings do not, so moving something and
    // resizing it are separate edits.
    constexpr half::InRoom in{29, 4};
    in.box(d, 30, 8, 84, 80, rgb(34, 34, 56), 8).flat();
    lens(d, in(57, 22), 174, stop);
    lens(d, in(57, 45.5), 168, ready);
    lens(d, in(57, 68.5), 168, go);

    d.part();
    // Top and right side are 3 thick, while the left side ends at 16 and stays open below. It
    // comes after the lenses so that it lies over their edges.
    d.polygon(in({{30, 8}, {84, 8}, {84, 70}, {81, 70}, {81, 11}, {33, 11}, {33, 16}, {30, 16}}), housing, 8)
        .depth(9);
    for (const double y : {12.0, 36.0, 60.0}) in.box(d, 81.8, y, 83.2, y + 6, ready, 6).flat();
    d.part();
    // This ledge leaves a gap on the right, from 66 to 81; the next one leaves its gap on the
    // left, from 30 to 48. The way down therefore zigzags between the lamps.
    in.box(d, 30, 33, 66, 35, housing, 5).depth(7);
    d.part();
    in.box(d, 48, 56, 84, 58, housing, 5).depth(7);
    d.part();  // the bulb has seen better days
    in.box(d, 58, 31.4, 60, 33.2, steel, 2);
    d.circle(in(59, 30.8), 15, cream).depth(4);

    d.part();  // whoever wants to cross presses here
    in.box(d, 55, 40, 59, 55, ready, 8).depth(10);
    d.part();
    in.box(d, 55.6, 41, 58.4, 46, ink, 4).flat();
    for (int i = 0; i < 3; ++i) d.circle(in(56.2 + i * 0.8, 43.5), 3, ready).detail();
    d.circle(in(57, 50), 19, slate).depth(5);
    d.circle(in(57, 50), 11, stop).depth(3);

    d.part();  // it has a hat on, for pigeons
    in.box(d, 56, 5, 58, 8.4, housing, 6).depth(5);
}

// What holds all the signs that nobody reads
void sign_posts(Drawing& d, const Moment&) {
    constexpr half::InRoom in{90, 6};
    d.part();
    in.box(d, 91, 7, 94, 81, post, 6).depth(10);
    d.part();
    in.box(d, 101, 16, 103, 78, post, 6).depth(8);
    for (int i = 0; i < 8; ++i) {
        in.box(d, 91.2, 14 + i * 8.4, 93.8, 15 + i * 8.4, shaded(post, 0.2), 0).detail();
        in.box(d, 101.2, 20 + i * 7, 102.8, 21 + i * 7, shaded(post, 0.2), 0).detail();
    }
    d.part();  // over there
    in.box(d, 94, 52, 97, 54, sea, 4).depth(4);
    d.polygon(
         in({{94.4, 52.7}, {95.6, 52.7}, {95.6, 52.2}, {96.7, 53}, {95.6, 53.8}, {95.6, 53.3}, {94.4, 53.3}}),
         cream, 1)
        .detail();
    d.part();
    in.box(d, 98, 30, 101, 32, sea, 4).depth(4);
    // The first arrow turned round: each x is 195 minus the other's, as 96.7 becomes 98.3, and
    // each y is 22 less.
    d.polygon(in({{100.6, 30.7},
                  {99.4, 30.7},
                  {99.4, 30.2},
                  {98.3, 31},
                  {99.4, 31.8},
                  {99.4, 31.3},
                  {100.6, 31.3}}),
              cream, 1)
        .detail();
}

// Each does what his light says, until everybody has to run.
void little_man(Drawing& d, const Moment& m) {
    const bool stands = m.says("stop"), thinks = m.says("ready"), runs = m.frame > 0;
    const Color light = stands ? stop : thinks ? ready : go;
    d.line = shaded(light, 0.7);
    // Degrees from straight down, one leg to each side. Running takes eight frames for a full
    // stride: 31 at frame 1, 44 at frame 2, 0 at frame 4, then the legs change over.
    const double swing = runs ? 44 * std::sin(m.frame * pi / 4) : stands || thinks ? 6 : 26;
    const Point hip{60, 104}, neck{runs ? 68.0 : 60.0, 52};
    for (const double side : {-1.0, 1.0}) {
        const Point knee = hip + towards(side * swing) * 32;
        d.stroke({hip, knee, knee + towards(side * swing - (runs ? 34 : 0)) * 32}, {10, 9, 8}, light).flat();
        // Running comes first in every choice of pose, whatever the light says, though the colour
        // still follows the light. Each arm swings against the leg of its own side. Standing
        // spreads both arms at 74; thinking lifts one to 150 and folds its forearm to 215, which
        // brings the hand to his head.
        const double lifts = runs                 ? side * -swing * 1.4
                             : stands             ? side * 74
                             : thinks && side > 0 ? 150
                                                  : side * 24;
        const Point elbow = neck + Point{0, 8} + towards(lifts) * 24;
        d.stroke({neck + Point{0, 8}, elbow,
                  elbow + towards(runs                 ? lifts + 70
                                  : thinks && side > 0 ? 215
                                                       : lifts) *
                              24},
                 {9, 8, 7}, light)
            .flat();
    }
    d.stroke({hip, neck}, {15, 17}, light).flat();
    d.circle(neck + Point{runs ? 6.0 : 0, -24}, 18, light).flat();
    if (runs) paint_eyes(d, neck + Point{10, -26}, 6, 6, {1, 0});
}

const Table<Motif> pictures{
    {"street_trafficlight", traffic_light}, {"street_signposts", sign_posts}, {"street_man", little_man}};

}  // namespace

}  // namespace art

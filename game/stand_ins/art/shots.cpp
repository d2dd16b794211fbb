/*
 * Paints small things that fly, lie about or grab, each with fixed coordinates made for the size
 * in its table row. What moves is worked out from the moment: a wave makes flames, sparks and
 * fingers stir, the beat turns things round, and the progress opens and closes the arrival.
 * Nothing is kept between frames, so each picture depends on its moment alone.
 */
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

// What enemies throw and leave about. It looks to the right, as they do.
namespace art {

namespace {

void cannonball(Drawing& d, const Moment& m) {
    d.circle({24, 24}, 15, slate).depth(6);
    d.ellipse({18, 18}, 3.4, 4.6, smoke, 40).detail();
    // The sparks trail on the left, at 6, 4 and 2, one below the other. Each is 0.3 further along
    // in its wave, so that they don't swell together.
    for (int spark = 0; spark < 3; ++spark)
        d.circle({6.0 - 2 * spark, 16.0 + 8 * spark}, 1.6 + m.wave(2, spark * 0.3), orange).flat();
}

void arrow(Drawing& d, const Moment&) {
    d.outline = 1.5;
    d.line_to({6, 8}, {38, 8}, 1.3, rust);
    d.polygon({{36, 3}, {46, 8}, {36, 13}}, smoke, 0.4);
    d.part();
    for (double side : {-1.0, 1.0})
        d.polygon({{3, 8 + 5 * side}, {11, 8 + 5 * side}, {15, 8}, {7, 8}}, rose, 0.4);
}

void rocket(Drawing& d, const Moment& m) {
    d.stroke({{14, 16}, {4 - 2 * m.wave(2), 16}}, {5, 1}, orange).flat();
    d.stroke({{14, 16}, {8, 16}}, {3, 1}, lemon).detail();
    d.part();
    for (double side : {-1.0, 1.0})
        d.polygon({{14, 16 + 4 * side}, {10, 16 + 12 * side}, {22, 16 + 6 * side}}, red, 0.6);
    // Painted after the flames, so that it covers the ends they start from. The last radius of 1.5
    // makes the nose pointed.
    d.stroke({{16, 16}, {46, 16}, {57, 16}}, {7, 7, 1.5}, moss).depth(4);
    d.circle({42, 14}, 3.4, cream).flat();
    d.circle({43.4, 14}, 1.5, ink).detail();
    d.line_to({38, 9.5}, {46, 11.5}, 1.1, ink).detail();
}

void casing(Drawing& d, const Moment&) {
    d.outline = 1.2;
    d.line_to({3, 8}, {12, 8}, 2.4, honey);
}

void fist(Drawing& d, const Moment& m) {
    d.stroke({{14, 50}, {40, 50}}, {5 + m.wave(), 11}, cream);
    d.part();
    d.ellipse({56, 50}, 19, 16, cream).depth(6);
    for (double y : {-9.0, -3.0, 3.0, 9.0}) d.line_to({66, 50 + y}, {73, 50 + y}, 4, cream);
    d.part();
    d.stroke({{50, 44}, {62, 37}}, {4.5, 4}, lit(cream));
}

void bottle(Drawing& d, const Moment& m) {
    // From here on the origin is the middle of the bottle, so it turns on the spot: a beat of 0.25
    // is a quarter turn.
    d.place = d.place.at({50, 55}).turned(m.beat * 360);
    d.box(-11, -12, 11, 24, leaf, 5).depth(6);
    d.box(-4.5, -26, 4.5, -10, leaf, 2);
    d.part();
    d.box(-11, -2, 11, 12, cream, 1).flat();
    d.circle({0, 5}, 4, red).flat();
}

void grabbing_hand(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    const double close = 2 * m.wave();
    d.circle({16, 19}, 7.5, cream).depth(3);
    for (int finger = 0; finger < 4; ++finger)
        d.line_to({10.0 + 4 * finger, 15}, {8.0 + 5 * finger - close * (finger - 1.5) * 0.4, 7 + close}, 2.2,
                  cream);
}

void saddled_sausage(Drawing& d, const Moment& m) {
    paint_beast(d, 0.02 * m.wave(2), rust, Beast::sausage);  // it can hardly wait
    d.part();
    d.blob({{32, 66}, {48, 70}, {64, 65}, {62, 78}, {34, 78}}, red);
}

void arrival(Drawing& d, const Moment& m) {
    // The sine opens the rings from nothing to 44 at half the progress and closes them again.
    const double size = 44 * std::sin(m.progress * pi);
    for (int ring = 0; ring < 3; ++ring) {
        // The largest ring comes first, so the smaller ones stay visible on it: 44, 30.8 and 17.6
        // at the widest.
        const double radius = size * (1 - 0.3 * ring);
        // Leaves out rings that would only be specks at the start and the end.
        if (radius < 2) continue;
        d.ellipse({50, 56}, radius * 0.8, radius, ring % 2 ? rose : brick, m.beat * 360 + 40 * ring);
    }
}

const Table<Motif> pictures{
    {"canongoblinbomb", cannonball, 48, 48}, {"archergoblin_arrow noisegoblin_arrow", arrow, 48, 16},
    {"spr_bazooka", rocket, 64, 32},         {"rancherbullet_debris", casing, 16, 16},
    {"spr_whoophand", fist, 100, 100},       {"spr_whoop", bottle, 100, 100},
    {"grabicon", grabbing_hand, 32, 32},     {"weeniemount", saddled_sausage, 100, 100},
    {"escapespawn", arrival, 100, 100},
};

}  // namespace

}  // namespace art

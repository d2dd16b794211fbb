/*
 * Paints a large chicken with its stomach laid open, in two passes that share one room origin and
 * one palette. The body goes first with legs, tail and coat, because the hollow is then painted
 * over the coat and everything swallowed is painted over the hollow. The moment reaches only the
 * stomach, so the body holds still while a few things inside it bob.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What lies behind the beak: a chicken as large as a street, seen through. Painted at half its size.
namespace art {

namespace {

constexpr half::InRoom room{76, 18};
constexpr Color feathers = rgb(255, 248, 228), inside = rgb(196, 92, 104), deep = rgb(170, 70, 88),
                bone = rgb(255, 244, 220), leg = rgb(250, 150, 50), comb = rgb(224, 50, 56);

void body(Drawing& d) {
    for (const double x : {104.0, 152.0}) {
        d.part();
        d.line_to(room(x, 60), room(x, 71), 13, leg).depth(5);
        for (const double toe : {-3.0, 0.0, 3.0})
            d.line_to(room(x, 70.6), room(x + toe, 71.8), 8, leg).depth(3);
    }
    // Each feather starts further right and lower than the last: the tips go from (169, 20) to
    // (181, 32). They come before the coat, which is painted over their roots.
    for (int i = 0; i < 4; ++i) {  // its tail
        d.part();
        d.polygon(room({{164.0 + i * 3, 40},
                        {169.0 + i * 4, 20.0 + i * 4},
                        {175.0 + i * 3.4, 21.0 + i * 5},
                        {174.0 + i * 2, 46}}),
                  i % 2 ? feathers : shaded(feathers, 0.1), 12)
            .depth(10);
    }
    d.part();
    const Shape& coat = d.polygon(room({{80, 39.2},
                                        {82, 33},
                                        {98, 31},
                                        {118, 33.6},
                                        {150, 34},
                                        {172, 34},
                                        {176, 42},
                                        {172, 53},
                                        {158, 59},
                                        {138, 61.9},
                                        {100, 61.9},
                                        {86, 57},
                                        {77, 51},
                                        {76.6, 39.2}}),
                                  feathers, 14)
                            .depth(30);
    // Each row starts 2.4 further right, exactly the width of one mark, so a mark begins at the x
    // where the one above it ends: 84 to 86.4, then 86.4 to 88.8.
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 16; ++i) {
            const double x = 84 + i * 5.4 + row * 2.4, y = 52.6 + row * 2.6;
            d.stroke(curve(room({{x, y}, {x + 1.2, y + 1}, {x + 2.4, y}})), {3}, tan).detail().on(coat);
        }
}

void stomach(Drawing& d, const Moment& m) {
    d.part();
    // The floor lies at y 50 on both sides and slopes down between x 100 and 134 into a shaft from
    // 110 to 124. The sign further down hangs in that funnel, centred on the same x of 117.
    const Shape& hollow = d.polygon(room({{80, 38},
                                          {168, 38},
                                          {168, 50},
                                          {134, 50},
                                          {125, 59},
                                          {124, 59},
                                          {124, 62},
                                          {110, 62},
                                          {110, 59},
                                          {109, 59},
                                          {100, 50},
                                          {80, 50}}),
                                    inside)
                              .flat();
    // Twelve ribs, at x 84 to 161; the strict comparison leaves out one at 168, the hollow's right
    // wall.
    for (double x = 84; x < 168; x += 7)  // its ribs
        d.stroke(curve(room({{x, 37.6}, {x + 2.6, 41}, {x + 1, 45.4}})), {8, 6, 3}, deep).detail().on(hollow);
    d.part();
    room.box(d, 144, 47, 167, 47.5, bone, 3).depth(2);  // what one can stand on
    room.box(d, 155, 44, 167, 44.5, bone, 3).depth(2);
    d.part();  // a boot, a clock and a fish that nobody misses
    d.polygon(room({{88, 45}, {91, 45}, {91, 48}, {94, 48.6}, {94, 50}, {88, 50}}), bark, 5).depth(6);
    d.part();
    d.circle(room(104.4, 46.6 + 0.4 * m.wave()), 22, steel).depth(5);
    d.line_to(room(104.4, 46.6), room(104.4, 45.7), 2.5, ink);
    d.line_to(room(104.4, 46.6), room(105.1, 47), 2.5, ink);
    d.part();
    // The bob is worked into this one point and every bone, the tail, the head and the eye are
    // offsets from it, so the fish moves as a whole. The offsets are added after room(), so they
    // are not in room units: the ribs sit 14, 26, 38 and 50 along a spine of 64.
    const Point fish = room(136, 44 + 0.5 * m.wave(1, 0.3));
    d.line_to(fish, fish + Point{64, 0}, 3, bone);
    for (int i = 0; i < 4; ++i)
        d.line_to(fish + Point{14.0 + i * 12, -10}, fish + Point{14.0 + i * 12, 10}, 2.5, bone);
    d.polygon({fish, fish + Point{-20, -12}, fish + Point{-20, 12}}, bone, 2);
    d.circle(fish + Point{66, 0}, 12, bone);
    d.circle(fish + Point{68, -2}, 3, ink).detail();
    d.part();
    room.box(d, 110.4, 51.4, 123.6, 54.2, comb, 4).depth(5);
    paint_centred(d, "EGGS ONLY", room(117, 52.1), 22, feathers);
}

void inner_chicken(Drawing& d, const Moment& m) {
    d.outline = 3;
    body(d);
    stomach(d, m);
}

// The size has to hold the outermost shapes: the last tail feather reaches x 185.2 and the toes y
// 71.8 in room units.
const Table<Motif> pictures{{"spr_ufo_innerchicken", inner_chicken, 1776, 872}};

}  // namespace

}  // namespace art

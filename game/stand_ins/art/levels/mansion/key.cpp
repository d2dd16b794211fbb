/*
 * Draws a giant key, the lock around it, an eye that peeps out, a doormat and a line of speech.
 * Each picture is a function that adds shapes to the Drawing from back to front, so order matters,
 * and the table at the end ties the functions to picture names. Key and lock are plotted in shared
 * room coordinates and meet at x 170. Both eye pictures go through one helper that differs only in
 * its arguments.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The house has no door, but a keyhole. One runs along the key, and past the eye of who peeps out.
namespace art {

namespace {

using half::InRoom;

constexpr Color gold = rgb(236, 186, 72), brass = rgb(176, 128, 66), clay = rgb(190, 96, 62),
                spines = rgb(116, 84, 70), iris = rgb(70, 150, 140), dark = rgb(44, 34, 50),
                veins = rgb(214, 72, 70);

void key(Drawing& d, const Moment&) {
    constexpr InRoom in{36, 32};
    footing(d, in({{63, 44}, {170, 44}, {170, 47}, {160, 46.2}, {63, 46.2}}), gold, 3).depth(9);
    // Each Point here holds a left and a right edge, not a position: the teeth span x 138 to 143
    // and 147 to 155. The test against 140 picks out the first, whose foot ends at y 54 instead of
    // 55.
    for (const Point tooth : {Point{138, 143}, Point{147, 155}}) {
        d.part();
        in.box(d, tooth.x, 45, tooth.y, tooth.x < 140 ? 54 : 55, gold, 4).depth(9);
        d.line_to(in(tooth.x + 1.2, 50), in(tooth.y - 1.2, 50), 5, shaded(gold, 0.35)).detail();
    }
    for (const Point collar : {Point{98, 41}, Point{128, 40}}) {
        d.part();
        in.box(d, collar.x, collar.y, collar.x + 2, 47, gold, 6).depth(8);
    }
    d.part();
    // One outline goes round the outside of the bow and back along its inside, so the bow is an
    // arch open at the bottom and needs no hole cut into it.
    footing(d,
            in({{36, 56},
                {36, 44},
                {44, 36},
                {56, 36},
                {64, 44},
                {64, 53},
                {59, 53},
                {59, 46},
                {54, 41},
                {46, 41},
                {41, 46},
                {41, 54},
                {39, 54},
                {39, 56}}),
            gold, 3)
        .depth(14);
    d.stroke(in({{38, 52}, {38, 45}, {45, 38}, {55, 38}}), {4}, lit(gold, 0.45)).detail();
    d.part();  // nobody finds it there
    footing(d, in({{103.4, 52.8}, {108.6, 52.8}, {107.8, 56}, {104.2, 56}}), clay, 2).depth(6);
    in.box(d, 103, 52.6, 109, 53.8, lit(clay, 0.15), 3).flat();
    paint_text(d, "NO KEY", in(104, 54.3), 11, cream);
    d.part();
    for (const double lean : {-1.6, 0.2, 1.8}) {
        d.line_to(in(106, 52.8), in(106 + lean, 50.4), 2, moss);
        d.circle(in(106 + lean, 50), 11, lean > 0 ? rose : lemon).flat();
        d.circle(in(106 + lean, 50), 4, cocoa).detail();
    }
    d.part();  // whom the fuss has woken
    d.blob(in({{76.4, 56}, {77, 53.6}, {79, 52.9}, {81.2, 53.6}, {82, 56}}), spines).depth(6);
    for (int i = 0; i < 9; ++i) {
        const Point root = in(79.4, 56) + towards(100 + i * 18) * 42;
        d.line_to(root, in(79.4, 56) + towards(100 + i * 18) * 53, 2, shaded(spines, 0.3));
    }
    d.circle(in(76.4, 55.2), 9, tan).flat();
    d.circle(in(75.6, 55), 3, ink).detail();
}

void lock(Drawing& d, const Moment&) {
    constexpr InRoom in{170, 24};
    const Shape& plate = in.box(d, 170.6, 25, 214, 46, brass, 22).depth(14);
    in.box(d, 172.6, 27, 212, 46, lit(brass, 0.14), 16).detail().on(plate);
    for (const Point screw : {Point{175.4, 29.8}, Point{209.4, 29.8}}) {
        d.circle(in(screw.x, screw.y), 20, gold).depth(4);
        d.line_to(in(screw.x - 0.8, screw.y - 0.6), in(screw.x + 0.8, screw.y + 0.6), 3, ink).detail();
    }
    d.part();
    // Steps of 14.8 degrees from 32 to 328 leave 64 degrees of the ring open, and the two corners
    // at y 46 turn that gap into the keyhole's foot. The outline follows the order of pushing, so
    // the corners must come after the arc.
    std::vector<Point> hole;
    for (int i = 0; i <= 20; ++i)
        hole.push_back({193 - 14.6 * towards(32 + i * 14.8).x, 37.4 + 8.4 * towards(32 + i * 14.8).y});
    hole.push_back({204, 46});
    hole.push_back({182, 46});
    d.polygon(in(hole), dark, 3).flat();
    // The slot runs to 214.2, just past the plate's edge at 214, so no brass shows beside it.
    in.box(d, 170, 43.2, 214.2, 45, dark, 0).detail();
    in.box(d, 204, 45, 214.2, 47, dark, 0).detail();
    d.part();
    in.box(d, 170, 45, 204, 47, gold, 2).depth(8);
}

// The corners of the eye stay put and open scales only the lids' height: the top of the upper lid
// is at y 2 for 1 and about 96 for 0.08. The iris is then far taller than the slit, which is why
// it is tied to the white with on.
void eyeball(Drawing& d, double open, Point look, bool hurt) {
    constexpr Point middle{208, 104};
    const Shape& white = d.blob({{12, 104},
                                 {90, 104 - 92 * open},
                                 {208, 104 - 102 * open},
                                 {326, 104 - 92 * open},
                                 {404, 104},
                                 {326, 104 + 92 * open},
                                 {208, 104 + 102 * open},
                                 {90, 104 + 92 * open}},
                                cream)
                             .depth(12);
    // The veins come before the iris, which covers whatever inner ends it reaches.
    if (hurt)
        for (int i = 0; i < 12; ++i) {
            const Point out = towards(i * 30 + 9);
            d.stroke(curve({middle + Point{out.x * 190, out.y * 100},
                            middle + Point{out.x * 130 + 12, out.y * 70},
                            middle + Point{out.x * 84, out.y * 50}}),
                     {3, 2, 1}, veins)
                .detail()
                .on(white);
        }
    d.circle(middle + look, 74, iris).detail().on(white);
    d.circle(middle + look, 58, lit(iris, 0.25)).detail().on(white);
    d.circle(middle + look, hurt ? 14 : 36, ink).detail().on(white);
    d.circle(middle + look + Point{-22, -26}, 13, cream).detail().on(white);
}

void peeping(Drawing& d, const Moment& m) {
    // With six frames this gives 0.08, 0.5, 1, 1, 1, 0.5, so the last frame leads back to the
    // nearly shut first one.
    const double open = m.frame == 0 ? 0.08 : m.frame == 1 || m.frame == m.frames - 1 ? 0.5 : 1;
    eyeball(d, open, {-84 + 22 * m.wave(), 14}, false);
}

// Somebody has run into it.
void sore(Drawing& d, const Moment&) {
    eyeball(d, 1, {40, 0}, true);
    d.part();
    d.blob({{70, 130}, {48, 176}, {70, 200}, {92, 176}}, sky).depth(5);
}

void doormat(Drawing& d, const Moment&) {
    const Shape& mat = d.box(0, 6, 640, 44, rgb(134, 96, 62), 6).depth(8);
    for (int i = 0; i < 60; ++i) d.line_to({i * 11.0, 40}, {i * 11.0 - 3, 48}, 2, tan).detail();
    paint_centred(d, "NOT WELCOME", {320, 13}, 22, cream);
    d.line_to({0, 8}, {640, 8}, 2, tan).detail().on(mat);
}

void nobody(Drawing& d, const Moment&) { paint_speech(d, "NOBODY'S HOME!", {16, 14}, 28, {400, 120}); }

const Table<Motif> pictures{{"mansion_key", key},         {"mansion_lock", lock},
                            {"mansion_peeping", peeping}, {"mansion_sore", sore},
                            {"mansion_doormat", doormat}, {"mansion_nobody", nobody}};

}  // namespace

}  // namespace art

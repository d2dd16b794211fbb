/*
 * Paints the boss's head and, as a picture of its own, his eyes. The head is built from the inside
 * out: the hollow of the skull with its ribs and brain, then tongue and teeth, then the hide that
 * covers their roots, and the lower jaw last. Its points are given in the coordinates of the room
 * and moved into the picture by one shared converter, while the eyes use plain pixels.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The last boss of the arcade: up his teeth, over his nose and his forehead to the pillar on his head. When
// that breaks, his skull opens, and home leads through it.
namespace art {

namespace {

using half::InRoom;

// The room's point (30, 13) is the picture's upper left corner. In half cells of 16 pixels the
// head reaches to (139, 37), which gives 109 * 16 = 1744 by 24 * 16 = 384, the size in the table.
// Change one and the other has to follow.
constexpr InRoom in{30, 13};
constexpr Color hide = rgb(72, 148, 150), inside = rgb(96, 26, 62), gum = rgb(200, 76, 104);

// He has hardly used it.
void brain(Drawing& d, Point middle) {
    d.part();
    // The thread's upper end vanishes behind the back of the head, which is painted later.
    d.line_to(middle + Point{0, -60}, middle, 2, cream).detail();
    for (const Point lobe : {Point{-16, 0}, {0, -8}, {16, 0}, {-8, 8}, {9, 8}})
        d.circle(middle + lobe, 14, rose).depth(4);
    d.stroke(curve({middle + Point{-14, -2}, middle + Point{0, 4}, middle + Point{14, -4}}), {2}, gum)
        .detail();
}

void boss(Drawing& d, const Moment&) {
    d.polygon(in({{46.2, 26}, {60, 26}, {60, 14.2}, {132, 14.2}, {132, 33.4}, {46.2, 33.4}}), inside).flat();
    for (int i = 0; i < 9; ++i)
        d.stroke(curve({in(72.0 + i * 6, 15), in(73.4 + i * 6, 24), in(72.0 + i * 6, 33)}), {5, 9, 5},
                 lit(inside, 0.12))
            .detail();
    brain(d, in(108, 23));
    d.part();
    d.polygon(in({{48, 33.2}, {52, 32.2}, {120, 32.2}, {128, 33.2}}), gum, 6).detail();  // his tongue
    for (const double x : {62.0, 84.0}) {
        d.part();
        in.box(d, x, 30, x + 2, 33.4, cream, 6).depth(6);
    }
    // The roots begin at 26.6 and the face, added later, comes down to 27 and hides them. Even
    // teeth are the long ones, down to 29.2.
    for (int i = 0; i < 8; ++i) {
        const double x = 48.4 + i * 2.7;
        d.part();
        footing(d, in({{x, 26.6}, {x + 2.2, 26.6}, {x + 1.1, i % 2 ? 28.4 : 29.2}}), cream, 3).depth(4);
    }
    d.part();
    const Shape& face =
        footing(d, in({{46, 27}, {46, 24}, {56, 24}, {56, 14}, {70, 14}, {70, 27}}), hide, 5).depth(12);
    d.ellipse(in(48.4, 25.2), 12, 8, shaded(shaded(hide))).detail().on(face);
    for (const Point wart : {in(60, 24.6), in(66, 25.4), in(53, 26)})
        d.circle(wart, 7, lit(hide, 0.25)).detail();
    // The back begins at 98 and the face ends at 70. Between them the skull stays open.
    d.part();
    const Shape& back =
        footing(d, in({{98, 14}, {133, 14}, {133, 32}, {126, 32}, {126, 20}, {98, 20}}), hide, 5).depth(12);
    d.ellipse(in(114, 17.8), 38, 22, lit(hide, 0.2)).detail().on(back);
    d.ellipse(in(114, 17.8), 22, 12, shaded(hide)).detail().on(back);
    for (const auto& [from, to] : {std::pair{56.0, 70.0}, {98.0, 133.0}}) {
        d.part();
        in.box(d, from, 14, to, 15.8, honey, 4).depth(6);
        // Studs sit every four units, so the remainder by 8 alternates: 58 gives 2 and is red, 62
        // gives 6 and is sea.
        for (double x = from + 2; x < to - 1; x += 4)
            d.circle(in(x, 14.9), 8, int(x) % 8 < 4 ? red : sea).detail();
    }
    d.part();
    footing(d, in({{30, 36}, {36, 33}, {133, 33}, {139, 36}, {139, 37}, {30, 37}}), hide, 4).depth(10);
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.polygon(in({{37.0 + i * 2.2, 33.3}, {38.9 + i * 2.2, 33.3}, {38.0 + i * 2.2, 34.8}}), cream, 3)
            .detail();
    }
}

// In the escape he sees stars.
void boss_eyes(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0}) {
        const Point eye{192 + side * 92, 128};
        d.part();
        d.ellipse(eye, 78, 88, cream).depth(10);
        // Frame 0 is the angry look, with brows that drop towards the nose. Any other frame
        // crosses the eyes out.
        if (m.frame == 0) {
            d.circle(eye + Point{-30, 22}, 30, ink).detail();
            d.part();
            d.stroke({eye + Point{-84 * side, -36}, eye + Point{84 * side, -84}}, {18, 18}, shaded(hide))
                .flat();
            continue;
        }
        for (const double way : {-1.0, 1.0})
            d.line_to(eye + Point{-38, -38 * way}, eye + Point{38, 38 * way}, 12, ink).detail();
        // The star moves on by 45 each frame, and the two eyes' stars are 120 apart. At 96 it
        // circles just outside the eye, whose radii are 78 and 88.
        const Point star = eye + towards(m.frame * 45 + 90 + side * 60) * 96;
        d.circle(star, 15, lemon).detail();
    }
}

const Table<Motif> pictures{{"crossover_bosshead", boss, 1744, 384},
                            {"crossover_bosseyes", boss_eyes, 384, 256}};

}  // namespace

}  // namespace art

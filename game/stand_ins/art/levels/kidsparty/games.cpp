// The games of the party, as large as a room

#include <array>
#include <cmath>
#include <utility>
#include <vector>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/kidsparty/giants.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Toy drums on top of each other, a stick and a cymbal

constexpr half::InRoom in_band{14, 6};

// Left, right, top and foot are in the units that in_band takes, not in those of the drawing. Both
// drum pictures read this table, so a change here moves shells and insides together.
struct Drum {
    double left, right, top, foot;
    Color color;
};
// From the top down. Each foot is the next drum's top, 39 and then 50, so the tower has no gaps;
// keep that when one drum changes its height.
constexpr Drum drums[] = {{33, 51, 28, 39, red}, {29, 55, 39, 50, sea}, {31, 53, 50, 54, honey}};

void drums_inside(Drawing& d, const Moment&) {
    const auto& in = in_band;
    // The legs spread away from x = 42: the one at 33 ends at 28.5, the one at 41 at 40.5 and the
    // one at 50 at 54. They start at 53, one above the lowest drum's foot, so the drums painted
    // next hide their upper ends.
    for (const double x : {33.0, 41.0, 50.0}) d.line_to(in(x, 53), in(x + (x - 42) * 0.5, 64), 5, steel);
    for (const Drum& drum : drums) {
        d.part();
        // One unit narrower on both sides than the shell in drum_tower, so the dark inside does
        // not stick out behind it. The first drum gives 34 to 50 within 33 to 51.
        in.box(d, drum.left + 1, drum.top, drum.right - 1, drum.foot, mix(drum.color, cocoa, 0.5), 0)
            .fade(mix(drum.color, lemon, 0.35))
            .flat();
    }
}

void drum_tower(Drawing& d, const Moment&) {
    const auto& in = in_band;
    for (const Drum& drum : drums)
        for (const auto& [from, to] : {std::pair{drum.left, 38.0}, {46.0, drum.right}}) {
            d.part();
            const Shape& shell = in.box(d, from, drum.top, to, drum.foot, drum.color, 2).depth(8);
            // Each turn draws a V whose end, x + 3, is the next one's start, so the cords make one
            // zigzag. It begins 2 before the edge and runs past the other: for the piece from 33
            // to 38, x is 31, 34 and 37, and the last cord ends at 40.
            for (double x = from - 2; x < to + 2; x += 3) {  // its cords
                d.line_to(in(x, drum.top + 1), in(x + 1.5, drum.foot - 1), 2.6, cream).detail().on(shell);
                d.line_to(in(x + 1.5, drum.foot - 1), in(x + 3, drum.top + 1), 2.6, cream).detail().on(shell);
            }
            // The rims come after the cords because they hide their ends: cords run from top + 1
            // to foot - 1, rims cover up to top + 1.2 and from foot - 1.1. The lower rim reaches
            // 0.1 below the foot, into the next drum, which is painted later.
            for (const double y : {drum.top, drum.foot - 1.1})
                in.box(d, from - 0.3, y, to + 0.3, y + 1.2, lit(honey, 0.2), 4).depth(4);
        }
    d.part();  // the stick has come down from above
    // It ends at 28, the top of the first drum, and stands on the right piece, which begins at 46
    // as the stick does.
    const Shape& stick = in.box(d, 46, 6, 50, 28, tan, 10).depth(12);
    for (const double x : {46.9, 48.3}) d.line_to(in(x, 6), in(x + 0.3, 25), 1.6, cocoa).detail().on(stick);
    d.part();
    d.polygon(in({{50, 10}, {54, 8.6}, {62, 8.6}, {66, 10}, {62, 11}, {54, 11}}), honey, 6)
        .fade(rust)
        .depth(5);
    d.part();  // a drum that has rolled away. Its skins are blocks.
    const Shape& rolled = in.box(d, 66, 47, 74, 55, mint, 5).depth(12);
    for (const double x : {66.0, 73.0}) in.box(d, x - 0.2, 47, x + 1.2, 55, cream, 4).depth(4);
    // The eyes are 1.4 to either side of 70, the middle of the drum from 66 to 74, and the mouth
    // is on that middle too. Move them together with the drum.
    for (const double x : {68.6, 71.4}) {
        d.circle(in(x, 50.4), 15, cream).depth(3).on(rolled);
        d.circle(in(x, 50.9), 6, ink).detail();
    }
    d.ellipse(in(70, 53), 12, 8, brick).detail();
}

// Whoever runs on goes through it, and everybody hears.
void drum_skin(Drawing& d, const Moment&) {
    // The centre is at 14 and the half width 17, so the skin goes from -3 to 31 and its left side
    // is cut off by the picture's edge. Its height fills the 288 of the table exactly.
    d.ellipse({14, 144}, 17, 144, cream).depth(8);
    d.ellipse({11, 144}, 10, 120, lit(tan, 0.5)).detail();
    // Nine cords, 33 apart. The last goes from 276 to 288, right at the picture's foot, so a tenth
    // would fall outside.
    for (int i = 0; i < 9; ++i) d.line_to({22, 12.0 + i * 33}, {31, 24.0 + i * 33}, 4, honey);
}

// The band's name stands on it.
void bass_drum(Drawing& d, const Moment& m) {
    d.box(0, 0, 192, 160, red, 20).depth(12);
    d.ellipse({96, 80}, 88, 74, cream).depth(6);
    paint_centred(d, "THE", {96, 18}, 18, night);
    paint_centred(d, "HUSHES", {96, 40}, 24, night);
    for (const double side : {-1.0, 1.0}) {
        d.circle({96 + side * 24, 92}, 14, lit(cream, 0.6)).depth(3);
        // Both pupils get the same shift, so they look the same way. At a swing of 5 to the side
        // and 2 down, a pupil of 6 still fits into the white of 14.
        d.circle({96 + side * 24 + 5 * m.wave(1), 94}, 6, ink).detail();
    }
    d.line_to({78, 126}, {114, 126}, 5, brick);
    for (const double x : {86.0, 96.0, 106.0}) d.line_to({x, 119}, {x, 133}, 3, brick).detail();
}

// A sofa above lava, for those who may not touch the floor

constexpr half::InRoom in_sofa{18, 12};

void lava_sofa_back(Drawing& d, const Moment&) {
    const auto& in = in_sofa;
    // sofa_lid mixes the same colour, so that a closed lid looks like part of this back. Change
    // both or neither.
    const Color velvet = mix(teal, sea, 0.4);
    const Shape& back = in.box(d, 30, 18, 142, 44, velvet, 26).depth(16);
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 19; ++i) {
            // Odd rows are moved by 3, half the distance between two buttons, so each of their
            // buttons hangs between two of the row above. Rows are 4 apart.
            const Point button = in(34 + i * 6 + row % 2 * 3, 21.5 + row * 4);
            // The offset is in units of the drawing, since it is added after in. Its 48 to 64 is
            // the same slope as 3 across and 4 down, the way to the nearest buttons of the next
            // row, so the seams form diamonds.
            d.line_to(button, button + Point{48, 64}, 1.6, shaded(velvet, 0.25)).detail().on(back);
            d.line_to(button, button + Point{-48, 64}, 1.6, shaded(velvet, 0.25)).detail().on(back);
            d.circle(button, 7, honey).detail().on(back);
        }
    in.box(d, 30, 33, 142, 46, orange, 0).fade(red).detail().see_through(0.55).on(back);
    d.part();  // what everybody has been looking for
    const Shape& remote = in.box(d, 122, 18, 127, 33, night, 10).depth(10);
    d.circle(in(124.5, 20), 11, red).detail().on(remote);
    // Three buttons in a row, four rows. The division i / 3 is one of whole numbers and gives the
    // row; number 7 is in column 1 of row 2, at 124.5 and 26.8, and is the one that is lit.
    for (int i = 0; i < 12; ++i)
        d.circle(in(123.2 + i % 3 * 1.3, 22.8 + i / 3 * 2.0), 7, i == 7 ? lemon : smoke).detail().on(remote);
}

// Over one of its eyes. Somebody screams, and it goes up and is a brow.
void sofa_lid(Drawing& d, const Moment&) {
    // The same velvet as in lava_sofa_back, without which the lid would stand out from the sofa
    // around it.
    d.circle({64, 64}, 61, mix(teal, sea, 0.4)).detail();
    d.stroke(curve({{14, 78}, {38, 60}, {64, 54}, {90, 60}, {114, 78}}), {9}, ink).bare();
}

void lava_sofa(Drawing& d, const Moment&) {
    const auto& in = in_sofa;
    const Color velvet = lit(teal, 0.15);
    // Left and right of each seat. Between them nothing is painted from 52 to 62, 74 to 84 and 92
    // to 114; these gaps are where the lava lies open.
    for (const auto& [left, right] : {std::pair{38.0, 52.0}, {62.0, 74.0}, {84.0, 92.0}, {114.0, 134.0}}) {
        d.part();
        in.box(d, left, 38, right, 46, shaded(velvet, 0.4), 3).depth(8);
        d.part();
        // The cushion reaches down to 38.6 while its base starts at 38, and it is 0.2 wider on
        // both sides, so no slit shows between the two.
        const Shape& cushion = in.box(d, left - 0.2, 34, right + 0.2, 38.6, velvet, 16).depth(9);
        in.box(d, left, 34.2, right, 34.8, lit(velvet, 0.5), 3).detail().on(cushion);
        d.circle(in((left + right) / 2, 36.4), 6, honey).detail();
    }
    d.part();
    // The left arm ends at 38.4, a little over the first seat, which starts at 38. It has to come
    // after the seats to cover that joint.
    footing(d, in({{20, 34}, {32, 28}, {38.4, 28}, {38.4, 46}, {20, 46}}), velvet, 6).depth(14);
    d.line_to(in(20.4, 34.4), in(32, 28.6), 4, honey).detail();
    d.part();
    footing(d, in({{134, 34}, {138, 32}, {138, 24}, {146, 24}, {146, 46}, {134, 46}}), velvet, 5).depth(14);
    d.circle(in(142, 28), 34, lit(velvet, 0.25)).depth(6);
    d.circle(in(142, 28), 10, honey).detail();
    // Two loose cushions in the air, each from x - 3 to x + 7: one from 56 to 66, the other from
    // 103 to 113, which is above the widest gap.
    for (const auto& [x, y] : {std::pair{59.0, 16.0}, {106.0, 22.0}}) {
        d.part();
        d.box(in(x - 3, 0).x, in(0, y).y, in(x + 7, 0).x, in(0, y + 2.6).y, grape, 14).depth(7);
    }
}

// It sleeps, as pillows do, until somebody runs through it.
void pillow(Drawing& d, const Moment&) {
    // The picture holds two pillows, one above the other, 96 high each, which makes the 192 of the
    // table. Everything below is counted from y, so both have the same outline and face and differ
    // only in colour.
    for (const double y : {0.0, 96.0}) {
        d.part();
        const Color linen = y == 0 ? lit(rose, 0.4) : lit(sky, 0.4);
        d.blob({{6, y + 8},
                {64, y + 16},
                {122, y + 8},
                {116, y + 48},
                {122, y + 88},
                {64, y + 82},
                {6, y + 88},
                {12, y + 48}},
               linen)
            .depth(10);
        for (const double x : {46.0, 82.0}) paint_bend(d, {x, y + 42}, 11, 6, 3);
        paint_bend(d, {64, y + 60}, 8, 4, 3);
    }
}

// A clown who sleeps with his tongue out

constexpr half::InRoom in_clown{28, 4};

void clown_head(Drawing& d, const Moment&) {
    const auto& in = in_clown;
    // Three tufts of hair on each side: x, y and a radius in cells, which half::cell turns into
    // units of the drawing. Only the first entry names its type; the others are read as the same.
    // The face comes later and covers their inner halves.
    for (const auto& [x, y, size] : {std::array{39.0, 17.0, 5.4},
                                     {36.0, 24.0, 5.8},
                                     {40.0, 31.0, 4.6},
                                     {79.0, 15.0, 5.4},
                                     {83.0, 22.0, 5.8},
                                     {82.0, 29.0, 4.0}})
        d.circle(in(x, y), size * half::cell, orange).depth(12);
    d.part();
    d.ellipse(in(59.5, 25), 21 * half::cell, 20 * half::cell, lit(cream, 0.2)).depth(16);
    d.part();
    const Shape& mouth = d.blob(
        in({{41, 20}, {50, 18.6}, {60, 19.4}, {70, 18.6}, {79, 20}, {79, 31}, {70, 36}, {48, 36}, {40, 30}}),
        brick);
    d.ellipse(in(60, 31), 250, 70, shaded(brick, 0.5)).detail().on(mouth);
    // The left edges of the teeth, each 3.6 wide. The distances are uneven on purpose of the list:
    // between 55.1 and 57.5 there is a wider gap than elsewhere.
    for (const double x : {47.0, 51.5, 57.5, 61.5, 66.0, 70.0})
        in.box(d, x, 19.4, x + 3.6, 22.2, cream, 6).depth(4);
}

void clown_tongue(Drawing& d, const Moment&) {
    const auto& in = in_clown;
    const Shape& ruff = footing(d, in({{34, 40}, {40, 37}, {82, 40}, {82, 62}, {34, 62}}), grape, 3).flat();
    // Paper scales in rows 5 apart, though each is 7 high, so a row covers the lower ends of the
    // one above. Within a row they are 4 apart and 4.4 or more wide, so no ruff shows through
    // between neighbours.
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 13; ++i) {
            const double x = 33 + i * 4 + row % 2 * 2, y = 43.5 + row * 5;
            // The colours take turns along a row and start one further on in the next: row 0
            // begins with 1, 2, 0 and row 1 with 2, 0, 1. Neighbours in a row therefore differ.
            d.blob(in({{x, y}, {x + 4.4, y}, {x + 5, y + 5}, {x + 2.2, y + 7}, {x - 0.6, y + 5}}),
                   paper[(i + row) % 3 == 0   ? 1
                         : (i + row) % 3 == 1 ? 2
                                              : 0])
                .depth(5)
                .on(ruff);
        }
    d.part();
    footing(d, in({{40, 28}, {72, 32}, {78, 38}, {74, 43}, {60, 46}, {46, 44}, {40, 37}}), lit(cream, 0.2),
            30)
        .depth(14);
    d.part();
    // The first six points and the rise to 48 are the upper edge: level to 68, down to 38, level
    // to 98, down to 52, level again, then up at the tip. The rest is the underside on the way
    // back. The groove and the dots below are placed by hand to follow this shape.
    const Shape& tongue = footing(d,
                                  in({{40, 28},
                                      {68, 28},
                                      {88, 38},
                                      {98, 38},
                                      {126, 52},
                                      {134, 52},
                                      {142, 48},
                                      {143.4, 51},
                                      {142, 59},
                                      {134, 61},
                                      {124, 59.4},
                                      {97, 45},
                                      {87, 45},
                                      {67, 34},
                                      {40, 33}}),
                                  rose, 12)
                              .depth(18);
    d.stroke({in(46, 30.6), in(67, 30.8), in(87.4, 41), in(97.4, 41), in(125, 55), in(137, 54.6)}, {5}, brick)
        .detail()
        .on(tongue);
    // Dots go 1.5 across and 0.7 down each time, from 70 to 128.5, which is about the tongue's
    // slope as a whole. The scatter moves them off the straight line.
    for (int i = 0; i < 40; ++i)
        d.circle(in(70 + i * 1.5, 30.4 + i * 0.7 + 3 * scatter(i)), 5, lit(rose, 0.4)).detail().on(tongue);
    d.part();  // his nose glows, even asleep
    footing(d, in({{46, 9}, {72, 9}, {74, 14}, {73, 20}, {45, 20}, {44, 14}}), lit(cream, 0.2), 18).depth(8);
    // This lip lies over the lower edge of the forehead, which ends at 20, and hides it.
    d.stroke(curve({in(44.5, 20.4), in(52, 19.4), in(59, 20), in(66, 19.4), in(74, 20.4)}), {11}, red)
        .depth(4);
    in.box(d, 52, 20.4, 57, 27, cream, 9).depth(8);
    d.part();
    d.circle(in(59, 16.6), 46, red).depth(10);
    d.ellipse(in(58, 15.4), 14, 9, lit(red, 0.7)).detail();
    d.part();
    footing(d, in({{50, 9.4}, {68, 9.4}, {63, 4.4}, {56, 4.4}}), sky, 4).depth(8);
    // The brim goes from 8.4 to 9.8 and so covers both the foot of the hat at 9.4 and the top of
    // the forehead at 9.
    in.box(d, 48, 8.4, 70, 9.8, lemon, 8).depth(4);
}

// The circus that waits below his tongue: a hoop on fire, and a lion that hangs over the way.
void hoop(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{145, 35};
    in.box(d, 149, 47.6, 151, 55.6, steel, 3).depth(5);
    in.box(d, 147, 48, 151, 49, smoke, 4).depth(4);
    for (int i = 0; i < 4; ++i) in.box(d, 149, 49 + i * 2, 151, 50 + i * 2, red, 0).detail();
    d.part();
    for (int i = 0; i < 16; ++i) {
        // Sixteen flames, 22.5 degrees apart, make a full turn. The wave rocks them all by up to 6
        // degrees along the ring.
        const Point way = towards(i * 22.5 + 6 * m.wave(1));
        const Point at = in(150, 44) + Point{way.x * 22, way.y * 76};
        // The flames sit a little above their place on the ring, and i % 3 gives neighbours
        // different waves, so that they do not all leap at once.
        d.ellipse(at + Point{0, -8 - 3 * m.wave(1 + i % 3)}, 11, 19, i % 2 ? orange : lemon).flat();
    }
    d.part();
    std::vector<Point> ring;
    // There are 25 points for 24 steps of 15 degrees: the last, at 360, falls on the first and
    // closes the ring. With < in place of <= a piece would be missing.
    for (int i = 0; i <= 24; ++i) {
        const Point way = towards(i * 15);
        ring.push_back(in(150, 44) + Point{way.x * 16, way.y * 70});
    }
    d.stroke(ring, {7}, red);
}

void lion_cage(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{90, 25};
    for (const double x : {90.6, 94.4}) d.line_to(in(x, 31), in(92.5, 25), 2.5, honey);
    d.part();
    in.box(d, 90, 31, 95, 37, night, 4).depth(4);
    // The mane has to come before the face. Its ten tufts reach out to 27 + 11 = 38, the face only
    // to 26, so 12 of them remain to be seen.
    for (int i = 0; i < 10; ++i) d.circle(in(92.5, 34.2) + towards(i * 36) * 27, 11, rust).flat();
    d.circle(in(92.5, 34.2), 26, honey).depth(6);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(92.5, 33.7) + Point{side * 11, 0}, 8, cream).detail();
        d.circle(in(92.5, 33.7) + Point{side * 11 + 3 * m.wave(1), 2}, 4, ink).detail();
    }
    // Without std::abs the mouth would shrink below 4 whenever the wave is negative; so it opens
    // on both halves of the wave.
    d.ellipse(in(92.5, 35.2), 10, 4 + 3 * std::abs(m.wave(1)), brick).detail();
    d.part();
    // Five bars, the first from 90.3 and the last up to 94.7, which leaves 0.3 on either side of
    // the cage. They come after the lion to stand before it, and the red frames after them cover
    // their ends.
    for (int i = 0; i < 5; ++i) in.box(d, 90.3 + i * 1.05, 31, 90.5 + i * 1.05, 37, steel, 0).detail();
    in.box(d, 90, 31, 95, 31.9, red, 3).depth(3);
    in.box(d, 90, 36.2, 95, 37, red, 3).depth(3);
}

// A shadow play: two hands before a lit sheet. One makes a wolf, the other a rabbit.

constexpr half::InRoom in_play{0, 5};

void bright_sheet(Drawing& d, const Moment&) {
    const auto& in = in_play;
    const Shape& sheet = in.box(d, 3, 5.6, 131, 66, lit(lemon, 0.5), 2).fade(lit(honey, 0.1)).flat();
    // Two see-through circles around the same middle: where they overlap, the sheet is brightest,
    // as if a lamp stood behind it.
    d.circle(in(66, 34), 560, cream).detail().see_through(0.45).on(sheet);
    d.circle(in(66, 34), 400, cream).detail().see_through(0.5).on(sheet);
    for (const double x : {18.0, 41.0, 88.0, 119.0})
        d.line_to(in(x, 5), in(x + 1.5, 66), 5, tan).detail().see_through(0.16).on(sheet);
    // Whoever else wants to play
    for (const double x : {92.0, 125.0})
        d.blob(in({{x - 8, 3}, {x + 9, 3}, {x + 8, 10}, {x + 5, 13}, {x - 3, 14}, {x - 7, 10}}), ink)
            .flat()
            .see_through(0.35)
            .on(sheet);
    // The wolf's ears are as high as what has to be jumped.
    const Color dark = mix(ink, night, 0.2);
    // The ears reach down to 47, while the wolf's head in shadow_hands begins at 46. Both use the
    // same dark, so the overlap cannot be seen and no light gets between them.
    d.polygon(in({{59.6, 47}, {59.9, 44.4}, {61, 43.6}, {62.1, 44.4}, {62.4, 47}}), dark, 4).flat();
    d.polygon(in({{65.6, 47}, {65.9, 44.4}, {67, 43.6}, {68.1, 44.4}, {68.4, 47}}), dark, 4).flat();
}

void shadow_hands(Drawing& d, const Moment&) {
    const auto& in = in_play;
    const Color dark = mix(ink, night, 0.2), seen = mix(lemon, cream, 0.5);
    // Lines take the colour of the fill, so that the many overlapping pieces below read as one
    // shadow with no edges inside.
    d.line = dark;
    footing(d,
            in({{24, 62},
                {56, 46},
                {92, 46},
                {93, 48},
                {90, 51},
                {74, 52.6},
                {86, 53},
                {88.4, 54.6},
                {86, 56.4},
                {72, 56.6},
                {60, 55},
                {46, 62},
                {44, 70},
                {0, 70},
                {0, 62}}),
            dark, 7)
        .flat();
    d.circle(in(71.6, 48.8), 11, seen).detail();

    // The rabbit's ears end at 36, inside the head that starts at 32, so they grow out of it
    // without a seam.
    for (const auto& [left, right] : {std::pair{102.0, 106.0}, {112.0, 116.0}})
        in.box(d, left, 20, right, 36, dark, 14).flat();
    in.box(d, 90, 4, 94, 31, dark, 26).flat();
    in.box(d, 123, 4, 127, 20, dark, 26).flat();
    // These points lie 0.4 above the ends of the two fingers, at 31 and 20, and must follow them
    // when a finger gets longer.
    for (const Point tip : {in(92, 30.6), in(125, 19.6)})  // their nails let light through
        d.ellipse(tip + Point{0, -26}, 17, 21, mix(dark, seen, 0.25)).detail();
    in.box(d, 99, 21, 104, 24, dark, 12).flat();
    in.box(d, 102, 20, 106, 24, dark, 5).flat();
    in.box(d, 112, 20, 116, 24, dark, 5).flat();
    footing(d,
            in({{102, 32},
                {120, 32},
                {125, 36},
                {126.4, 40},
                {124, 43.6},
                {117, 46.4},
                {113, 49},
                {112.6, 63},
                {90, 63},
                {96, 62},
                {102, 59}}),
            dark, 16)
        .flat();
    // Fills the head's rounded corner at 102, 32, so that the left ear, which also begins at 102,
    // goes straight down into it.
    in.box(d, 102, 32, 110, 46, dark, 0).flat();
    footing(d, in({{116, 46}, {121, 47}, {122, 49}, {120, 50}, {112, 50}}), dark, 8).flat();
    d.ellipse(in(115, 38), 13, 15, seen).detail();
    footing(d, in({{115, 21}, {134, 21}, {134, 27}, {115, 27}}), dark, 2).flat();
    // One strip across the whole width. It joins both arms at the foot, from 62 on, where the
    // outlines of the hands end or pass through.
    in.box(d, 0, 62, 134, 70, dark, 0).flat();
}

// The four entries with a width and a height are those painted in plain coordinates of the
// drawing, and their numbers must agree with these sizes. The others place themselves by an
// InRoom; pictures that belong together, such as drumsinside and drums, share one and so keep the
// same coordinates.
const Table<Motif> pictures{
    {"spr_kidsparty_drumsinside", drums_inside},
    {"spr_kidsparty_drums", drum_tower},
    {"spr_kidsparty_drumskin", drum_skin, 32, 288},
    {"spr_kidsparty_bassdrum", bass_drum, 192, 160},
    {"spr_kidsparty_lavasofaback", lava_sofa_back},
    {"spr_kidsparty_lid", sofa_lid, 128, 128},
    {"spr_kidsparty_lavasofa", lava_sofa},
    {"spr_kidsparty_pillow", pillow, 128, 192},
    {"spr_kidsparty_clownhead", clown_head},
    {"spr_kidsparty_clown", clown_tongue},
    {"spr_kidsparty_hoop", hoop},
    {"spr_kidsparty_lioncage", lion_cage},
    {"spr_kidsparty_screen", bright_sheet},
    {"spr_kidsparty_shadows", shadow_hands},
};

}  // namespace

}  // namespace art

/*
 * Paints a kitchen in which pancakes fly from a pan towards a huge open mouth. The largest
 * picture, pan, holds stove, pan, glove, hood and the hungry head in one set of coordinates; the
 * inside of the mouth and the cook are pictures of their own. Pancake picks its shape from what
 * the Moment says, and eyes from its frame, while the rest look the same at every moment. The
 * table at the end ties each function to the name it is known by.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A pan with eight pancakes over it, the cook who holds it, and whoever they are for
namespace art {

namespace {

constexpr Color batter = rgb(250, 206, 120);
constexpr Color browned = rgb(204, 124, 52);
// Here this is a colour, while jury.cpp has a function of the same name. The unnamed namespaces
// keep them apart as long as the files are compiled separately.
constexpr Color face = rgb(246, 178, 150);

void pancake(Drawing& d, const Moment& m) {
    // A side that is no end runs out of the picture. Its corner of radius 10 starts at -12 and is
    // finished at -2, out of sight, so neighbours join without a seam. An end stops at 2 or 30 and
    // shows its round corner.
    const double left = m.says("left") ? 2 : -12, right = m.says("right") ? 30 : 44;
    d.box(left, 4, right, 31, batter, 10).depth(4);
    d.box(left + 2, 3, right - 2, 13, browned, 5).detail();
    // Only a middle piece gets the lighter spot; the ends stop here.
    if (m.says("left") || m.says("right")) return;
    d.ellipse({16, 8}, 9, 2.4, mix(browned, batter, 0.4)).detail();
}

void tooth(Drawing& d, const Moment&) {
    d.box(2, 2, 62, 62, cream, 16).depth(10);
    d.box(12, 10, 22, 34, rgb(255, 255, 250), 5).detail();
}

// Greedy; and once the pillar breaks, they know that the meal comes back.
void eyes(Drawing& d, const Moment& m) {
    if (m.frame == 0) return paint_eyes(d, {160, 80}, 65, 62, {-0.9, 0.7});
    // Frame 0 is the greedy look, so the turn is shared among the remaining frames. With 9 frames,
    // frame 1 stands at 45 degrees and frame 8 at 360. Frames beyond 0 therefore need m.frames to
    // be at least 2.
    const double turn = m.frame * 360.0 / (m.frames - 1);
    for (const double x : {95.0, 225.0}) {
        d.circle({x, 80}, 66, rgb(255, 255, 250)).depth(9);
        // The eyes roll in opposite directions: the left one takes the turn as it is, the right
        // one its negative. Each pupil stays 30 from the middle of its eye.
        d.circle(Point{x, 80} + towards(x < 160 ? turn : -turn) * 30, 15, ink).detail();
    }
}

// The pan with its handle, the glove, the hood above, and the head around the mouth
void pan(Drawing& d, const Moment&) {
    // The corner lies left of zero, and the stove starts further out still, at -9, so that its
    // edge runs off the picture.
    const half::InRoom in{-8, 0};
    // stove
    in.box(d, -9, 58, 88, 71, slate, 0).detail();
    in.box(d, -9, 58, 88, 64, night, 0).detail();
    in.box(d, -9, 64, 88, 65, smoke, 0).detail();
    for (int i = 0; i < 10; ++i) d.circle(in(-5.0 + i * 10, 67.6), 17, i % 3 ? red : honey).depth(4);
    for (int i = 0; i < 34; ++i) {
        // Flames are 1.4 wide but only 1.15 apart, so they overlap into one row from about 45 to
        // 84. The tallest reach behind the pan, which is painted later and covers their tips.
        const double x = 45.5 + i * 1.15, tall = 1.4 + scatter(i, 7);
        d.blob(in({{x - 0.7, 64}, {x, 64 - tall}, {x + 0.7, 64}}), i % 2 ? sky : ice).detail();
    }
    d.part();
    in.box(d, -10, 58, 43, 60.6, bark, 8).depth(9);
    in.box(d, -10, 58.2, 40, 58.7, tan, 2).detail();
    d.part();
    in.box(d, 4, 59, 7, 60, night, 6).detail();
    footing(
        d,
        in({{40, 55}, {42, 55}, {48, 58}, {81, 58}, {85, 56}, {85, 60}, {82, 62.4}, {45, 62.4}, {40, 59.5}}),
        steel, 4)
        .depth(12);
    d.polygon(in({{42, 55.1}, {48, 58.1}, {82, 58.1}, {82, 58.7}, {47.6, 58.7}, {41.4, 55.6}}), smoke)
        .detail();
    d.part();
    // butter
    in.box(d, 65, 55, 69, 58.3, lemon, 6).depth(9);
    in.box(d, 65.3, 55.2, 68.7, 55.8, cream, 3).detail();
    d.part();
    // a lower tooth
    in.box(d, 94, 27, 96, 31, cream, 12).depth(6);
    d.part();
    // the glove
    footing(d, in({{24, 50}, {30, 50}, {34, 54}, {34, 57}, {24, 57}}), red, 20).depth(12);
    for (const double x : {26.4, 28.9, 31.4}) d.line_to(in(x, 54), in(x, 57), 1.6, brick).detail();
    // The remainder moves every other stitch down by 0.9, which makes a zigzag of five.
    for (int i = 0; i < 5; ++i) d.circle(in(25.3 + i * 1.2, 51.2 + 0.9 * (i % 2)), 3, cream).detail();
    d.part();
    // the hood, and a spatula that hangs from it
    in.box(d, 54, 18, 57, 38, tan, 8).depth(8);
    d.part();
    footing(d, in({{54, 36}, {57, 36}, {57, 50}, {54, 50}}), steel, 6).depth(9);
    for (const double y : {39.0, 42.0, 45.0}) in.box(d, 54.9, y, 56.1, y + 2, slate, 5).detail();
    d.part();
    // The pipe ends at 13 and the hood starts at 12. Painted first, the pipe disappears into the
    // hood without a gap.
    in.box(d, 64, -1, 76, 13, smoke, 0).depth(12);
    d.part();
    footing(d, in({{54, 12}, {83, 12}, {83, 20}, {54, 20}}), smoke, 6).depth(14);
    in.box(d, 54.2, 18.4, 82.8, 19.8, steel, 4).flat();
    for (int i = 0; i < 9; ++i)
        d.line_to(in(57.0 + i * 2.8, 18.7), in(57.0 + i * 2.8, 19.6), 1.5, slate).detail();
    // The head that follows is one outline folded around the open mouth: it enters along y 30,
    // runs to the right edge and returns along y 22. The strip between them is left out of the
    // shape, and that is the way in.
    d.part();
    // whoever is hungry
    const Shape& head = d.polygon(in({{90, -1},
                                      {167, -1},
                                      {167, 71},
                                      {84, 71},
                                      {84, 33},
                                      {82, 33},
                                      {82, 30},
                                      {98, 30},
                                      {104, 27},
                                      {110, 27},
                                      {116, 30},
                                      {167, 30},
                                      {167, 22},
                                      {88, 22},
                                      {88, 20},
                                      {90, 20}}),
                                  face)
                            .depth(0);
    for (int i = 0; i < 16; ++i)
        d.ellipse(in(96 + 56 * scatter(i, 3), 34 + 5 * scatter(i, 4)), 9, 5, shaded(face, 0.1))
            .detail()
            .on(head);
    d.ellipse(in(118, 17), 60, 26, rose).detail().on(head).see_through(0.5);
    d.ellipse(in(105.5, 19), 34, 26, mix(face, red, 0.4)).on(head);  // nose
    for (int i = 0; i < 7; ++i)                                      // hair
        d.stroke(curve({in(118.0 + i * 5, -1), in(121.0 + i * 5, 4), in(125.0 + i * 5, 3),
                        in(124.0 + i * 5, -1)}),
                 {7}, cocoa)
            .detail();
    // lips, tongue, gums
    d.part();
    d.stroke({in(88.6, 20.9), in(94, 21)}, {13, 10}, red).flat();
    d.stroke({in(83, 31.5), in(90, 31.5)}, {18, 12}, red).flat().on(head);
    // The gum follows the lower edge of the mouth 0.8 further down, 30.8 under 30 and 27.8 under
    // the step at 27. Change the step in the head's outline and this has to follow.
    d.stroke({in(94, 30.8), in(98.2, 30.8), in(104.2, 27.8), in(110, 27.8), in(116, 30.8), in(167, 30.8)},
             {13}, rose)
        .flat()
        .on(head);
    d.part();
    in.box(d, 120, 27, 124, 30.6, cream, 6).depth(8);
    d.part();
    // down the throat, and what hangs over it
    const Shape& throat = in.box(d, 135, 29.7, 153, 37, rgb(96, 30, 52), 6).depth(0);
    // The folds run from 132 to 156, wider than the throat at 135 to 153, and on(throat) ties them
    // to it.
    for (int i = 0; i < 5; ++i)
        d.stroke(curve({in(132, 31.6 + i * 1.3), in(144, 32.8 + i * 1.3), in(156, 31.6 + i * 1.3)}), {5},
                 rgb(136, 46, 62))
            .detail()
            .on(throat);
    for (const double x : {135.0, 150.0})  // something he ate
        for (int i = 0; i < 9; ++i)
            d.circle(in(x + 3 * scatter(i, 5), 31 + 5.6 * scatter(i, 6)), 3 + 5 * scatter(i, 7), leaf)
                .detail()
                .on(throat)
                .see_through(0.4);
    d.part();
    // It starts at 20.6, above the roof of the mouth at 22, so that it seems to grow out of it.
    footing(
        d,
        in({{141.4, 20.6}, {145.0, 20.6}, {144.4, 24}, {145, 26.4}, {143.2, 28.3}, {141.4, 26.4}, {142, 24}}),
        rose, 14)
        .depth(9);
    d.ellipse(in(142.6, 26), 4, 7, cream).detail();
    // his napkin
    d.part();
    const Shape& napkin =
        footing(d, in({{84, 37}, {120, 37}, {150, 40}, {140, 71}, {84, 71}}), cream, 6).depth(0);
    // Every odd row is shifted by 2, half the distance between dots, which gives a staggered
    // pattern. The grid is wider than the napkin's lower part, hence on(napkin).
    for (int row = 0; row < 8; ++row)
        for (int i = 0; i < 16; ++i)
            d.circle(in(86.0 + i * 4 + 2 * (row % 2), 40.0 + row * 4), 9, red).detail().on(napkin);
}

void inside_of_a_mouth(Drawing& d, const Moment& m) {
    // The box goes 3 past every edge, which keeps its outline out of the picture.
    d.box(-3, -3, m.width + 3, m.height + 3, brick).fade(rgb(96, 30, 52)).detail();
    for (int i = 0; i < 14; ++i) {
        const double x = 40 + i * 74.0;
        d.stroke(curve({{x, -4}, {x + 16, m.height / 2}, {x, m.height + 4}}), {5}, rgb(168, 60, 70)).detail();
    }
    // The teeth start at -20, so their round upper corners stay out of sight. Each is 30 wide in
    // steps of 36, which leaves gaps of 6; the eight end at x 302, whatever the width.
    for (int i = 0; i < 8; ++i)
        d.box(20 + i * 36.0, -20, 50 + i * 36.0, 26, mix(cream, brick, 0.25), 9).detail();
}

// He stands behind the stove, and pays no attention. Pale, since people run before him.
void cook(Drawing& d, const Moment&) {
    const half::InRoom in{0, 12};
    // A cooler tint than the one in jury.cpp. It is applied to each colour by hand, so a shape
    // added without it would stand out from the rest of him.
    const auto pale = [](Color color) { return mix(color, rgb(190, 220, 226), 0.45); };
    d.line = pale(cocoa);
    d.polygon(in({{6, 59}, {8, 40}, {16, 35}, {34, 35}, {42, 41}, {44, 59}}), pale(cream), 20).depth(14);
    for (int i = 0; i < 4; ++i) d.circle(in(25, 41.0 + i * 4), 7, pale(steel)).detail();
    d.part();
    d.stroke({in(38, 40), in(46, 47), in(38, 52)}, {42, 38, 34}, pale(cream)).depth(12);
    d.part();
    d.ellipse(in(25, 29), 94, 100, pale(skin)).depth(14);
    // The comparison counts as 1 when true, so the cheeks land at 17 and 32.
    for (const double x : {18.0, 32.0})
        d.circle(in(x - 1 + (x > 25), 31.5), 16, pale(rose)).detail().see_through(0.6);
    paint_eyes(d, in(25, 27), 34, 17, {0.9, 0.5});
    d.part();
    d.ellipse(in(25, 30), 24, 18, pale(rose)).depth(6);
    d.part();
    // The moustache is mirrored about x 25, 39 against 11 and 36.6 against 13.4, so its points
    // have to be changed in pairs.
    d.blob(in({{25, 31.6},
               {30, 31},
               {36, 34},
               {39, 31.4},
               {36.6, 36},
               {30, 36},
               {25, 33.6},
               {20, 36},
               {13.4, 36},
               {11, 31.4},
               {14, 34},
               {20, 31}}),
           pale(bark))
        .depth(6);
    d.part();
    // The three puffs come before the band of the hat, which covers their lower parts and draws
    // them together.
    for (const Point puff : {Point{17, 18}, {33, 18}, {25, 17}})
        d.circle(in(puff.x, puff.y), 72, pale(cream)).depth(10);
    in.box(d, 17.4, 18, 32.6, 24.4, pale(cream), 5).depth(8);
}

// Names and functions differ here: demozero_flip is painted by pan. Search for the string when
// looking for where a picture is used.
const Table<Motif> pictures{
    {"demozero_pancake", pancake},
    {"demozero_tooth", tooth},
    {"demozero_eyes", eyes},
    {"demozero_flip", pan},
    {"demozero_flip_mouth", inside_of_a_mouth},
    {"demozero_flip_cook", cook},
};

}  // namespace

}  // namespace art

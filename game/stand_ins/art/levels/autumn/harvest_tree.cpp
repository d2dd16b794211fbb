/*
 * Paints the stages of one tree, from stump, top and bough with its nest to the fallen trunk and
 * the woodpile, and the beaver who is at work on it or proud of it. Two helpers serve all the
 * wood: one lays grain along a line, the other builds a crown from a middle, a size and a salt.
 * The two beaver motifs share a body and a head and differ in what they pass to them. The table at
 * the end is what ties names to painters.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The tree as high as its room, and the beaver who has it in his mouth. On the way home it lies across the
// valley, and one runs through it.
namespace art {

namespace {

constexpr Color wood = rgb(150, 92, 60), heart = rgb(246, 204, 138), foliage = rgb(238, 122, 40),
                ripe = rgb(214, 72, 44), fur = rgb(134, 78, 52);

constexpr half::InRoom in_stump{30, 34}, in_top{26, 2}, in_log{40, 20};

// Spreads the lines over a strip beside the way from one point to the other. The two points must
// differ, since the width is divided by their distance.
void grain(Drawing& d, const Shape& on, Point from, Point to, int lines, double across) {
    const Point along = to - from;
    const double length = std::hypot(along.x, along.y);
    // This is the way turned by a quarter, so the sign of across picks the side. Going down the
    // drawing, a positive width spreads to the left.
    const Point side = Point{-along.y, along.x} * (across / length);
    for (int i = 0; i < lines; ++i) {
        // Each line takes the middle of its share: six lines over 160 lie at 13.3, 40 and so on to
        // 146.7, and none on the edge.
        const Point start = from + side * (i + 0.5) * (1.0 / lines);
        const Point bend = side * 0.05;
        // With a scatter of 0.5 a line runs from 10% to 90% of the way; the two bends in opposite
        // directions give it a slight S.
        d.stroke(curve({start + along * (scatter(i) * 0.2), start + along * 0.4 + bend,
                        start + along * 0.7 - bend, start + along * (0.8 + scatter(i, 1) * 0.2)}),
                 {1.6}, shaded(wood, 0.3))
            .detail()
            .on(on);
    }
}

// Nothing here knows the moment, so a crown holds still from frame to frame. The salt is what
// makes two crowns of the same size differ.
void leaves(Drawing& d, Point middle, double wide, double high, int salt) {
    for (int i = 0; i < 16; ++i) {
        // Sixteen steps of 22.5 degrees close the ring.
        const double angle = i * 22.5, reach = 0.62 + 0.2 * scatter(i, salt);
        const Point puff = middle + Point{towards(angle).x * wide * reach, towards(angle).y * high * reach};
        d.circle(puff, high * 0.42, i % 3 ? foliage : mix(foliage, ripe, 0.35)).depth(9);
    }
    // Comes after the ring to cover the puffs' inner halves, and before the marks, which it would
    // hide.
    d.ellipse(middle, wide * 0.8, high * 0.78, foliage).flat();
    // Every fourth mark is a fruit, which makes 7 fruits and 19 leaf strokes. A scatter of 0.75 in
    // a crown 250 wide puts a mark 100 right of the middle.
    for (int i = 0; i < 26; ++i) {
        const Point at =
            middle + Point{(scatter(i, salt) - 0.5) * wide * 1.6, (scatter(i, salt + 1) - 0.5) * high * 1.4};
        if (i % 4)
            d.stroke(curve({at, at + Point{6, -4}, at + Point{13, 1}}), {2.4}, lit(foliage, 0.35)).detail();
        else
            d.circle(at, 7, ripe).detail();
    }
}

void stump(Drawing& d, const Moment&) {
    const Shape& trunk =
        footing(d,
                {in_stump(38, 36), in_stump(60, 36), in_stump(60, 38), in_stump(52, 38), in_stump(48, 41),
                 in_stump(48, 59), in_stump(54, 62), in_stump(32, 62), in_stump(38, 59)},
                wood, 2)
            .depth(14);
    // The strip starts at the trunk's right edge, x 48, and goes left, so the lip that sticks out
    // to 60 gets no grain.
    grain(d, trunk, in_stump(48, 37), in_stump(48, 62), 6, 160);
    d.polygon({in_stump(38, 36), in_stump(48, 36), in_stump(47, 36.8), in_stump(39, 36.7)}, heart)
        .detail()
        .on(trunk);
    d.part();  // initials, by somebody who meant it
    const Point middle = in_stump(43, 48);
    // y grows downward: the first point is the heart's tip and {0, -11} the notch between its
    // lobes.
    d.blob({middle + Point{0, 26}, middle + Point{-28, -2}, middle + Point{-20, -22}, middle + Point{0, -11},
            middle + Point{20, -22}, middle + Point{28, -2}},
           heart)
        .flat();
    d.circle(middle + Point{-9, -2}, 6, wood).detail();
    d.polygon({middle + Point{3, 4}, middle + Point{18, 4}, middle + Point{10, -10}}, wood).detail();
    d.part();
    d.ellipse(in_stump(43, 55), 22, 28, shaded(wood, 0.65)).flat();
    paint_eyes(d, in_stump(43, 54.6), 17, 8, {-0.7, 0.2});
}

void treetop(Drawing& d, const Moment&) {
    // The crown goes in first, so that the trunk, which starts at 14, stands in front of it.
    leaves(d, in_top(43, 12), 250, 130, 1);
    d.part();
    const Shape& trunk =
        footing(d,
                {in_top(38, 32), in_top(38, 14), in_top(48, 14), in_top(48, 35), in_top(45, 35),
                 in_top(45, 33), in_top(43.4, 32), in_top(42.2, 32.5), in_top(41, 32), in_top(39.6, 32.6)},
                wood, 2)
            .depth(14);
    grain(d, trunk, in_top(48, 15), in_top(48, 32), 6, 160);
    d.polygon({in_top(38, 32.8), in_top(38, 31), in_top(44, 31.2), in_top(45.6, 32.2), in_top(45.8, 35),
               in_top(45, 35.2)},
              heart)
        .detail()
        .on(trunk);
    d.part();
    const Shape& mouth = d.ellipse(in_top(43, 25.6), 34, 20, shaded(wood, 0.65)).flat();  // it has noticed
    d.ellipse(in_top(43, 26.6), 20, 10, rose).detail().on(mouth);
    paint_eyes(d, in_top(43, 21.6), 64, 26, {-0.2, 1});
    // The inner ends are higher than the outer ones, which gives a worried look; the owl's brows
    // do the opposite.
    for (double side : {-1.0, 1.0})
        d.line_to(in_top(43 + side * 1, 19.4), in_top(43 + side * 3.4, 20), 4, shaded(wood, 0.5)).detail();
    d.part();
    const Shape& bough = footing(d,
                                 {in_top(60, 36), in_top(60, 18), in_top(82, 18), in_top(82, 19),
                                  in_top(76, 20), in_top(63, 20), in_top(63, 36)},
                                 wood, 2)
                             .depth(10);
    grain(d, bough, in_top(63, 20), in_top(63, 36), 2, 46);
    // The whole part of each x serves as salt: 66, 71, 76 and 80 differ, and so do the bunches.
    for (Point bunch : {Point{66, 21.4}, {71, 22}, {76, 21.6}, {80, 20.4}}) {
        d.part();
        leaves(d, in_top(bunch.x, bunch.y), 54, 36, static_cast<int>(bunch.x));
    }
}

// Asks nobody to be quiet; asks for lunch.
void nest(Drawing& d, const Moment& m) {
    for (int chick = 0; chick < 3; ++chick) {
        // Dividing by 3.0 keeps the fraction, so the chicks bob a third of a wave apart. An
        // integer 3 would give 0 for each of them, and they would bob together.
        const double up = 5 * m.wave(1, chick / 3.0), x = 20.0 + chick * 24;
        d.part();
        d.ellipse({x, 40 - up}, 11, 16, chick == 1 ? lemon : honey).depth(4);
        d.polygon({{x - 8, 28 - up},
                   {x, 33 - up},
                   {x + 8, 28 - up},
                   {x + 5, 17 - up},
                   {x, 27 - up},
                   {x - 5, 17 - up}},
                  red)
            .flat();
        for (double eye : {-5.0, 5.0}) d.circle({x + eye, 37 - up}, 2.2, ink).detail();
    }
    d.part();
    // The bowl comes after the chicks and hides their lower halves, so they seem to sit in it.
    d.polygon({{0, 44}, {88, 44}, {78, 80}, {10, 80}}, cocoa, 8).depth(8);
    for (int twig = 0; twig < 9; ++twig)
        d.line_to({6.0 + twig * 8, 48 + scatter(twig) * 8}, {18.0 + twig * 7, 62 + scatter(twig, 1) * 12},
                  1.8, tan)
            .detail();
}

void fallen_tree(Drawing& d, const Moment&) {
    leaves(d, in_log(98, 29), 150, 100, 5);
    leaves(d, in_log(92, 27), 90, 60, 8);
    d.part();
    const Shape& bark_side = d.polygon({in_log(46.4, 28), in_log(92, 28), in_log(92, 38), in_log(48, 38),
                                        in_log(48, 36), in_log(46, 35), in_log(47.4, 33.4), in_log(45.6, 32),
                                        in_log(47.2, 30.4), in_log(45.4, 29)},
                                       wood, 2)
                                 .depth(12);
    // Lies inside the bark, between 31 and 36. The rings below span the same two heights and have
    // to move with it.
    const Shape& hollow =
        d.polygon({in_log(46.6, 31), in_log(92, 31), in_log(92, 36), in_log(46.6, 36)}, shaded(wood, 0.62))
            .fade(shaded(wood, 0.42))
            .flat()
            .on(bark_side);
    // The way goes left here, so a positive width would spread upward, out of the trunk; -38 turns
    // it down into the bark.
    grain(d, bark_side, in_log(92, 28.2), in_log(48, 28.2), 3, -38);
    for (int ring = 0; ring < 11; ++ring)
        d.stroke(curve({in_log(51 + ring * 4, 31), in_log(50.4 + ring * 4, 33.4), in_log(51 + ring * 4, 36)}),
                 {1.8}, shaded(wood, 0.7))
            .detail()
            .on(hollow);
    for (Point worm : {Point{55, 32.6}, {70, 32.2}, {86, 32.8}}) {  // tenants
        d.circle(in_log(worm.x, worm.y), 15, shaded(wood, 0.8)).detail();
        paint_eyes(d, in_log(worm.x, worm.y), 11, 6, {-1, 0});
    }
    d.part();
    d.box(in_log(51, 0).x, in_log(0, 31).y, in_log(54, 0).x, in_log(0, 35).y, wood, 4).depth(7);
    d.box(in_log(76, 0).x, in_log(0, 34).y, in_log(78, 0).x, in_log(0, 36).y, wood, 4).depth(7);
    d.part();
    for (double x : {60.0, 64.4}) {  // it still sees stars
        d.ellipse(in_log(x, 29.5), 27, 21, cream).depth(4);
        std::vector<Point> swirl;
        // Seventeen steps of 50 degrees make 850, a little over two turns, while the radius grows
        // from 2 to 17.3. That still fits the eye's lower half height of 21.
        for (int step = 0; step < 18; ++step)
            swirl.push_back(in_log(x, 29.5) + towards(step * 50) * (2 + step * 0.9));
        d.stroke(curve(swirl), {1.8}, ink).detail();
    }
}

void woodpile(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, shaded(wood, 0.4), 4).flat();
    // The middles are 30 apart and the radius is 15, so the logs just touch, and the dark box
    // shows in the gaps.
    for (Point end : {Point{17, 47}, {47, 47}, {17, 17}, {47, 17}}) {
        d.part();
        d.circle(end, 15, wood).depth(4);
        d.circle(end, 10, heart).flat();
        d.circle(end, 5, mix(heart, wood, 0.4)).detail();
    }
}

// Lean moves the two shoulder points only, so the hips stay planted. Proud changes nothing but the
// tilt of the tail.
void beaver_body(Drawing& d, double lean, bool proud) {
    d.ellipse({34, 138}, 32, 12, shaded(fur, 0.3), proud ? -16 : 14);
    for (double x : {10.0, 22.0, 34.0, 46.0})
        d.line_to({x, 132}, {x + 8, 144}, 1.5, shaded(fur, 0.55)).detail();
    d.part();
    d.blob({{50, 150}, {44, 108}, {66 + lean, 74}, {104 + lean, 76}, {116, 112}, {110, 150}}, fur).depth(9);
    d.ellipse({90, 122}, 19, 24, lit(fur, 0.35)).flat();
    for (double x : {66.0, 98.0}) d.ellipse({x, 151}, 16, 7, shaded(fur, 0.3));
}

// Everything hangs on the one point, so a caller moves the whole head with it. Biting shortens the
// teeth from 17 to 9 and turns the eyes up.
void beaver_head(Drawing& d, Point at, bool biting) {
    d.part();
    d.circle(at + Point{-18, -24}, 8, fur);
    d.ellipse(at, 33, 29, fur).depth(7);
    d.ellipse(at + Point{17, 9}, 19, 13, lit(fur, 0.35)).flat();
    d.ellipse(at + Point{28, 0}, 7, 5, ink).detail();
    paint_eyes(d, at + Point{10, -11}, 19, 10, {1, biting ? -0.6 : 0.4});
    d.box(at.x + 14, at.y + 15, at.x + 30, at.y + (biting ? 24 : 32), cream, 2);
    d.line_to(at + Point{22, 16}, at + Point{22, biting ? 23.0 : 30.0}, 1, ink).detail();
}

void beaver(Drawing& d, const Moment& m) {
    // Shoulders, head and paw all get this same offset; with different ones the head would slide
    // off the body.
    const double bite = m.wave(2) * 5;
    beaver_body(d, bite, false);
    beaver_head(d, {96 + bite, 58}, m.wave(2) > 0);
    for (int chip = 0; chip < 5; ++chip) {
        // The five chips are a fifth of a beat apart, and each starts again at the mouth once it
        // has flown its whole way.
        const double flown = std::fmod(m.beat + chip * 0.2, 1);
        d.part();
        // A chip starts at 50, rises to 47.5 after a sixth of its flight and ends at 110. Later
        // chips fly further left: the first goes 50, the last 98.
        d.box(124 - flown * (50 + chip * 12), 50 - 90 * flown * (1 - flown) + flown * 60,
              133 - flown * (50 + chip * 12), 56 - 90 * flown * (1 - flown) + flown * 60, heart, 1);
    }
    d.part();
    d.line_to({104, 96}, {132 + bite, 84}, 7, fur);
}

void beaver_proud(Drawing& d, const Moment& m) {
    // abs lets him bounce up from his place and never sink below it. Head, helmet and raised thumb
    // must all subtract it to stay together.
    const double up = std::abs(m.wave()) * 6;
    beaver_body(d, 0, true);
    beaver_head(d, {88, 58 - up}, false);
    d.part();
    d.ellipse({84, 36 - up}, 32, 17, lemon).depth(5);
    d.box(50, 37 - up, 124, 44 - up, lemon, 3);
    d.part();
    d.line_to({110, 98}, {136, 78 - up}, 7, fur);
    d.circle({138, 74 - up}, 9, fur);
    d.line_to({138, 72 - up}, {138, 58 - up}, 5, fur);
}

// The motifs drawn in plain numbers give the size those numbers were made for; the ones that go
// through a room mapping give none.
const Table<Motif> pictures{
    {"autumn_treestump", stump},         {"autumn_treetop", treetop},
    {"autumn_nest", nest, 88, 80},       {"autumn_woodpile", woodpile, 64, 64},
    {"autumn_treefallen", fallen_tree},  {"autumn_beaverproud", beaver_proud, 160, 160},
    {"autumn_beaver", beaver, 160, 160},
};

}  // namespace

}  // namespace art

// What stands in the distance under the sky

#include "game/stand_ins/art/skyline.h"

namespace art {

namespace {

// Heights grow downwards, so whatever stands on the ground reaches from this origin into negative
// y. Most bodies also go 9 below it, so that their lower edge does not end right at the ground
// line.
constexpr Point foot{0, 0};

// Fills a strip from left to right with its top edge at height - high, so a larger high gives a
// taller strip. It runs 9 past the left, right and lower edges, which keeps the ends of the box
// out of the picture.
void wide_ground(Drawing& d, double width, double height, double high, Color color) {
    d.box(-9, height - high, width + 9, height + 9, color).detail();
}

// Table mountains in stripes, and a cactus where somebody might want to lean
void mesas(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 3 : 4, near ? 0.8 : 1.4, [&](int i) {
        // Width and height ask scatter with different second arguments, 2 and 3, so one rock does
        // not get the same number for both. At 0.5 each, half is 85 and high is 145.
        const double half = 70 + 30 * scatter(i, 2), high = 110 + 70 * scatter(i, 3);
        // The cap is narrower than the shoulders, and the foot runs out a little further on the
        // right (1.3) than on the left (1.25), so the rock is not a mirror image of itself.
        const Shape& rock = d.polygon({{-half * 1.25, 9},
                                       {-half, -high * 0.45},
                                       {-half * 0.8, -high},
                                       {half * 0.8, -high},
                                       {half, -high * 0.45},
                                       {half * 1.3, 9}},
                                      color, 5)
                                .detail();
        // Stripes are 13 thick with 21 between them, and higher rocks get more: 110 high starts at
        // -93.5 and gives three, 145 high gives four. At 1.4 times half they are wider than the
        // foot of the rock, so they need on(rock) to tie them to it.
        for (double y = -high * 0.85; y < 0; y += 34)
            d.box(-half * 1.4, y, half * 1.4, y + 13, shaded(color, 0.09)).detail().on(rock);
        // This leaves only the callback for this one rock. The others still get drawn.
        if (!near) return;
        const Color green = shaded(color, 0.28);
        // The cactus is placed from half, so it moves out with the rock. With half at 85 the foot
        // of the rock ends at 110.5 and the trunk stands at 135.
        d.line_to({half + 50, 9}, {half + 50, -74}, 8, green).detail();
        // Each arm goes out almost level and then up. The right one leaves the trunk at -26 and
        // the left one at -36, so together they don't look like a cross.
        d.stroke({{half + 50, -26}, {half + 74, -30}, {half + 74, -58}}, {6}, green).detail();
        d.stroke({{half + 50, -36}, {half + 28, -40}, {half + 28, -62}}, {6}, green).detail();
    });
}

// Palms and parasols
void beach(Drawing& d, double width, double height, bool near, Color color) {
    // The far strip is 60 high and the near one 20, so the distant sand ends 40 further up.
    wide_ground(d, width, height, near ? 20 : 60, lit(color, near ? 0.25 : 0.1));
    row(d, width, height, near ? 5 : 6, near ? 1 : 1.25, [&](int i) {
        // Parasols stand only in the near layer, at odd i. In the far layer each i gets a palm.
        if (near && i % 2) {
            d.line_to(foot, {10, -86}, 3, lit(color, 0.4)).detail();
            // Four wedges share the tip at (13, -112). Each starts where the one before ended: the
            // first spans -46 to -18 and the second begins at -18, also 5 higher, so the cloth
            // tilts along with the pole.
            for (int k = 0; k < 4; ++k)
                d.polygon({{-46 + k * 28.0, -76 - k * 5.0}, {13, -112}, {-18 + k * 28.0, -81 - k * 5.0}},
                          k % 2 ? lit(color, 0.6) : mix(color, rose, 0.45))
                    .detail();
            return;
        }
        // A scatter of 0 leans the palm 26 to the right, 1 leans it 26 to the left, and 0.5 leaves
        // it upright.
        const double lean = 26 - 52 * scatter(i, 2), high = 130 + 40 * scatter(i, 3);
        const Point top{lean, -high};
        // Halfway up, the trunk has gone only a fifth of its lean, so it does most of its bending
        // near the crown.
        d.stroke(curve({foot, {lean * 0.2, -high * 0.5}, top}), {7, 6, 5, 5, 4, 4, 4}, shaded(color, 0.14))
            .detail();
        // Six leaves at angles from 70 to 290 in steps of 44, which leaves a gap of 140 in the
        // circle. Each rises by 10 at its middle point and drops by 16 at its end, and that makes
        // it hang.
        for (int k = 0; k < 6; ++k) {
            const Point way = towards(70 + k * 44);
            d.stroke(curve({top, top + way * 34 + Point{0, -10}, top + way * 62 + Point{0, 16}}),
                     {7, 8, 7, 5, 3, 1}, shaded(color, k % 2 ? 0.06 : 0.2))
                .detail();
        }
    });
}

// Barns, silos and windmills
void farm(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 5, near ? 0.9 : 1.3, [&](int i) {
        // The roof colour is taken from the wall after mixing, so the two still match when the
        // brick tint is there.
        const Color wall = i % 2 ? color : mix(color, brick, 0.14), roof = shaded(wall, 0.18);
        // Every third place, i of 1, 4 and so on, is a windmill. The rest are barns with a silo
        // beside them.
        if (i % 3 == 1) {
            d.polygon({{-24, 9}, {-15, -110}, {15, -110}, {24, 9}}, wall).detail();
            d.polygon({{-20, -108}, {0, -136}, {20, -108}}, roof).detail();
            for (int k = 0; k < 4; ++k) {
                // Turning way by a quarter and making it 10 long gives the width of a sail. With
                // way at (1, 0), across is (0, -10), and the sail covers 14 to 70 from the hub.
                // All four widen to the same side, as if the wind turned them.
                const Point way = towards(24 + k * 90), across{way.y * 10, -way.x * 10};
                d.polygon({Point{0, -112} + way * 14, Point{0, -112} + way * 70,
                           Point{0, -112} + way * 70 + across, Point{0, -112} + way * 14 + across},
                          lit(wall, 0.4))
                    .detail();
            }
            return;
        }
        d.polygon({{-58, 9}, {-58, -62}, {-40, -100}, {0, -122}, {40, -100}, {58, -62}, {58, 9}}, wall)
            .detail();
        d.stroke({{-64, -58}, {-42, -102}, {0, -126}, {42, -102}, {64, -58}}, {5}, roof).detail();
        d.box(-22, -52, 22, 9, roof).detail();
        // The sign swaps left and right, so the two passes give the two diagonals of the cross on
        // the door.
        for (const double side : {-1.0, 1.0})
            d.line_to({-20 * side, 4}, {20 * side, -50}, 2.4, lit(wall, 0.35)).detail();
        d.box(78, -128, 112, 9, lit(wall, 0.12), 12).detail();
        // Four rings, at -104, -78, -52 and -26. The next would be at 0, on the ground, where the
        // loop stops. They begin and end 1 inside the silo's walls.
        for (double y = -104; y < 0; y += 26) d.line_to({79, y}, {111, y}, 1.6, roof).detail();
    });
}

// Stones, crosses and trees without a leaf
void graves(Drawing& d, double width, double height, bool near, Color color) {
    wide_ground(d, width, height, near ? 12 : 40, color);
    row(d, width, height, near ? 9 : 6, near ? 1 : 1.4, [&](int i) {
        const Color stone = mix(color, i % 2 ? smoke : night, 0.14);
        // Bare trees stand only in the far layer, at odd i. This branch returns before the place
        // is turned, so it has nothing to put back.
        if (!near && i % 2) {
            d.stroke(curve({foot, {-8, -60}, {6, -120}}), {12, 10, 8, 6, 5, 4}, shaded(color, 0.16)).detail();
            // Each branch leaves the trunk at -90 and passes a point at 0.3 of its sideways reach
            // but 0.75 of its height. For the first tip that is (-16.2, -112.5), so it climbs
            // steeply before it spreads.
            for (const Point tip : {Point{-54, -150}, Point{50, -160}, Point{-34, -186}, Point{26, -190}})
                d.stroke(curve({{0, -90}, {tip.x * 0.3, tip.y * 0.75}, tip}), {5, 4, 3, 2, 1},
                         shaded(color, 0.16))
                    .detail();
            return;
        }
        // The tilt is set on the drawing itself, so the old place is kept here and put back at the
        // end. A return added between the two would leave the drawing tilted.
        const Placement before = d.place;
        d.place = before.turned(10 - 20 * scatter(i, 2));
        // Crosses come at i of 0, 3, 6 and so on, and rounded stones at the others that get this
        // far.
        if (i % 3 == 0) {
            d.box(-6, -92, 6, 9, stone, 2).detail();
            d.box(-27, -72, 27, -60, stone, 2).detail();
        } else {
            // The lower edge is at 12, deeper than the 9 used elsewhere. Tilted by 10 about its
            // foot, a corner 26 out rises by about 4.5, and still stays below the ground line.
            d.box(-26, -60 - 20 * scatter(i, 3), 26, 12, stone, 20).detail();
            // The two lines of writing have fixed heights. They fit because a stone is at least 60
            // high before scatter adds to it.
            d.box(-14, -44, 14, -40, shaded(stone, 0.2)).detail();
            d.box(-14, -32, 6, -28, shaded(stone, 0.2)).detail();
        }
        d.place = before;
    });
}

// A street with more front than house
void saloon(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 5 : 6, near ? 0.95 : 1.35, [&](int i) {
        const double half = 62 + 14 * scatter(i, 2), high = 100 + 40 * scatter(i, 3);
        const Color wall = mix(color, i % 2 ? rust : night, 0.12);
        d.box(-half, -high, half, 9, wall).detail();
        // Odd houses get a flat false front, even ones a stepped gable. Both reach a little below
        // the top of the wall, by 6 or 4, so no sky shows between wall and front.
        if (i % 2)
            d.box(-half - 6, -high - 26, half + 6, -high + 6, shaded(wall, 0.14), 3).detail();
        else
            d.polygon({{-half - 6, -high + 4},
                       {-half * 0.5, -high - 16},
                       {0, -high - 40},
                       {half * 0.5, -high - 16},
                       {half + 6, -high + 4}},
                      shaded(wall, 0.14), 3)
                .detail();
        d.box(-half * 0.6, -high - 14, half * 0.6, -high, lit(wall, 0.4), 3).detail();
        // The windows hang from the roof line, not from the ground. In a house 100 high they end
        // at -50, so the porch roof, drawn next from -56 to -44, overlaps them by 6.
        for (const double x : {-0.6, 0.6})
            d.box(half * x - 12, -high + 22, half * x + 12, -high + 50, lemon, 2).detail().see_through(0.5);
        d.polygon({{-half - 12, -44}, {half + 12, -44}, {half, -56}, {-half, -56}}, shaded(wall, 0.2))
            .detail();
        for (const double x : {-1.0, 0.0, 1.0})
            d.line_to({half * x, -44}, {half * x, 9}, 3, shaded(wall, 0.2)).detail();
        if (i % 3 == 2) {  // a water tower
            // The legs stand 40 apart at the ground and 24 apart at the top, so they lean
            // together. They end at -130, which is 4 inside the tank that starts at -126.
            for (const double x : {-20.0, 20.0})
                d.line_to({half + 40 + x, 9}, {half + 40 + x * 0.6, -130}, 3, wall).detail();
            d.box(half + 14, -178, half + 66, -126, wall, 4).detail();
            d.polygon({{half + 8, -176}, {half + 40, -204}, {half + 72, -176}}, shaded(wall, 0.14)).detail();
        }
    });
}

// Hills as if cut with scissors, flags, and balls on tees
void golf(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 5, near ? 1 : 1.4, [&](int i) {
        const double high = 40 + 40 * scatter(i, 2);
        // The centre lies 20 below ground and the vertical radius is high + 24, so the hilltop
        // comes out at -high - 4. Flag and tee start from -high or lower and are therefore rooted
        // in the hill.
        d.ellipse({0, 20}, 190, high + 24, i % 2 ? color : lit(color, 0.12)).detail();
        if (i % 2) {
            d.line_to({0, -high}, {0, -high - 96}, 2.6, lit(color, 0.6)).detail();
            d.polygon({{2, -high - 96}, {46, -high - 80}, {2, -high - 62}}, mix(color, rose, 0.55)).detail();
        } else {
            // The cup opens at -high - 30, while the ball's lowest point is at -high - 27. The
            // ball sits 3 deep in the tee, and because it is drawn afterwards it hides the rim
            // there.
            d.polygon({{-20, -high - 30},
                       {20, -high - 30},
                       {5, -high - 14},
                       {4, -high + 9},
                       {-4, -high + 9},
                       {-5, -high - 14}},
                      mix(color, honey, 0.35))
                .detail();
            d.circle({0, -high - 54}, 27, lit(color, 0.65)).detail();
            // The dots are written as if the hill had no height, and subtracting {0, high} lifts
            // them with the ball. With high at 40, (-9, -60) becomes (-9, -100).
            for (const Point dot : {Point{-9, -60}, Point{5, -64}, Point{-1, -48}, Point{12, -52}})
                d.circle(dot - Point{0, high}, 2.6, lit(color, 0.3)).detail();
        }
    });
}

// Other worlds, some of them with a rim of dough
void space(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 3 : 4, near ? 0.9 : 1.2, [&](int i) {
        const Point middle{0, -120 - 130 * scatter(i, 2)};
        const double size = 34 + 34 * scatter(i, 3);
        const Color world = mix(color, i % 2 ? honey : orchid, 0.22);
        // The ring comes before the ball, so the ball covers its middle. The stroke at the end
        // brings the front part back across the ball, and its slope of about 18 has to agree with
        // the tilt given here.
        d.ellipse(middle, size * 1.8, size * 0.4, lit(world, 0.3), -18).detail();
        const Shape& ball = d.circle(middle, size, world).detail();
        // The spots sit 0.55 of the radius from the middle and are at most 0.2 of it wide
        // themselves, so they end at 0.75 and stay on the ball. The i * 40 turns the pattern, so
        // that the worlds don't all show the same face.
        for (int k = 0; k < 4; ++k)
            d.circle(middle + towards(k * 95 + i * 40) * size * 0.55, size * (0.14 + 0.06 * (k % 2)),
                     k % 2 ? lit(world, 0.3) : shaded(world, 0.14))
                .detail()
                .on(ball);
        d.stroke({middle + Point{-size * 1.6, size * 0.62}, middle + Point{size * 1.72, -size * 0.44}}, {4},
                 lit(world, 0.3))
            .detail();
    });
    // Near mounds are a fifth of the width apart and an eighth of it in radius, so neighbours
    // overlap and the ground stays closed. The first is centred on the left edge and none on the
    // right one, which depends on around for its ground.
    for (int i = 0; i < (near ? 5 : 9); ++i)  // ground with craters
        around(d, width, [&] {
            d.ellipse({width * i / (near ? 5 : 9), height + 14}, width / (near ? 8 : 13), near ? 40 : 74,
                      color)
                .detail();
            // Crater heights go with the mounds: a near mound tops out at height - 26 with its
            // crater at height - 16, a far one at height - 60 with its crater at height - 46.
            // Change one and the other has to follow.
            d.ellipse({width * i / (near ? 5 : 9), height - (near ? 16 : 46)}, 26, 6, shaded(color, 0.14))
                .detail();
        });
}

// Blocks of flats, and between them what was washed
void blocks(Drawing& d, double width, double height, bool near, Color color) {
    // Kept in a variable because the washing line below needs the same number to work out the
    // distance to the next block.
    const int count = near ? 5 : 8;
    row(d, width, height, count, near ? 1 : 1.3, [&](int i) {
        const double half = 50 + 12 * scatter(i, 2), high = 130 + 90 * scatter(i, 3);
        const Color wall = mix(color, night, 0.12 * scatter(i, 4));
        d.box(-half, -high, half, 9, wall).fade(lit(wall, 0.12)).detail();
        d.box(-half - 4, -high - 8, half + 4, -high + 2, shaded(wall, 0.14)).detail();
        d.box(-half * 0.5, -high - 34, -half * 0.1, -high, shaded(wall, 0.14)).detail();
        // Twelve windows in three columns and four rows, where k / 3 drops the remainder: k = 7 is
        // column 1, row 2. Only those with scatter above 0.4 are lit. Multiplying i by 13 keeps
        // the numbers of one block apart from those of the next, since k stays below 12.
        for (int k = 0; k < 12; ++k)
            if (scatter(i * 13 + k, 5) > 0.4)
                d.box(-half * 0.7 + k % 3 * half * 0.54, -high + 18 + k / 3 * 34,
                      -half * 0.4 + k % 3 * half * 0.54, -high + 36 + k / 3 * 34, lemon, 1)
                    .detail()
                    .see_through(0.45);
        if (!near) return;
        // The next block is taken to stand width / count further on and to be as wide as this one.
        // With a width of 1500 and half at 56 the line runs from 56 to 244.
        const double far_end = width / count - half;
        d.stroke(curve({{half, -100}, {(half + far_end) / 2, -84}, {far_end, -100}}), {1.4}, lit(wall, 0.4))
            .detail();
        // Four pieces at 0.2, 0.4, 0.6 and 0.8 of the line, so none hangs against a wall. Odd ones
        // reach 8 lower.
        for (int k = 0; k < 4; ++k) {
            const double x = half + (far_end - half) * (0.2 + 0.2 * k);
            d.box(x - 8, -89, x + 8, -66 + 8 * (k % 2), k % 2 ? lit(wall, 0.55) : mix(wall, rose, 0.4), 2)
                .detail();
        }
    });
}

// Roofs that look out of the snow, and firs under it
void snowed(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 7 : 6, near ? 0.9 : 1.45, [&](int i) {
        const Color snow = lit(color, 0.65);
        if (i % 2) {
            // Three tiers, each 66 high but only 40 above the last, so they overlap by 26. The
            // half width shrinks from 50 to 38 to 26.
            for (int k = 0; k < 3; ++k) {
                const double wide = 50 - k * 12, y = -18 - k * 40;
                d.polygon({{-wide, y}, {0, y - 66}, {wide, y}}, shaded(color, 0.12)).detail();
                // At y - 32 the tier is still 0.515 of its width, so snow half as wide just stays
                // on the tree. The two uneven points below make a ragged edge.
                d.polygon({{-wide * 0.5, y - 32},
                           {0, y - 66},
                           {wide * 0.5, y - 32},
                           {wide * 0.2, y - 24},
                           {-wide * 0.16, y - 38}},
                          snow, 2)
                    .detail();
            }
            return;
        }
        d.box(-46, -50, 46, 9, color).detail();
        // The chimney is drawn before the roof, which then hides its lower end at -60.
        d.box(16, -118, 34, -60, shaded(color, 0.16)).detail();
        d.polygon({{-62, -44}, {0, -100}, {62, -44}}, snow, 6).detail();
        d.box(12, -126, 38, -114, snow, 5).detail();
        // Each puff is 10 further right, 16 higher and 4 larger in radius than the last, so the
        // smoke drifts and spreads.
        for (int k = 0; k < 3; ++k)
            d.circle({30 + k * 10.0, -138 - k * 16.0}, 8 + k * 4, cream).detail().soft(3).see_through(0.25);
        d.box(-12, -38, 12, -12, lemon, 2).detail().see_through(0.6);
    });
    // Snowdrifts come after the houses and firs, so they cover their feet. They are a sixth of the
    // width apart with a ninth as radius, which closes the gaps between them.
    for (int i = 0; i < 6; ++i)
        around(d, width, [&] {
            d.ellipse({width * (i + 0.5) / 6, height + 16}, width / 9, near ? 34 : 60,
                      lit(color, near ? 0.45 : 0.3))
                .detail();
        });
}

// A line that somebody runs along: poles, wires, and now and then a signal
void rails(Drawing& d, double width, double height, bool near, Color color) {
    // From far away there are only hills. This return stands outside the callback, so it ends the
    // whole skyline before any pole is drawn.
    if (!near) {
        row(d, width, height, 5, 1, [&](int i) {
            d.ellipse({0, 30}, 200, 110 + 90 * scatter(i, 2), i % 2 ? color : shaded(color, 0.08)).detail();
        });
        return;
    }
    constexpr int poles = 4;
    const double apart = width / poles, wood = 4;
    const Color dark = shaded(color, 0.12);
    for (int i = 0; i < poles; ++i)
        around(d, width, [&] {
            // Poles stand in the middle of equal parts: with a width of 800 they are at 100, 300,
            // 500 and 700. The wires count on this even spacing.
            const double x = apart * (i + 0.5), top = height - 210;
            d.line_to({x, height + 9}, {x, top}, wood, dark).detail();
            for (const double y : {14.0, 34.0}) {
                d.box(x - 34, top + y, x + 34, top + y + 7, dark).detail();
                for (const double side : {-30.0, 30.0}) {
                    d.circle({x + side, top + y - 3}, 4, lit(color, 0.5)).detail();
                    // Each wire starts at this pole and ends at the same spot on the next one,
                    // sagging by 30 halfway. The last one runs past the right edge, so it relies
                    // on around for the piece that belongs on the left.
                    d.stroke(curve({{x + side, top + y},
                                    {x + side + apart / 2, top + y + 30},
                                    {x + side + apart, top + y}},
                                   6),
                             {1.3}, dark)
                        .detail();
                }
            }
            // Only even poles have a signal, halfway to the next pole. The return ends the
            // callback for this pole, not the loop.
            if (i % 2) return;
            d.line_to({x + apart / 2, height}, {x + apart / 2, height - 110}, 3, dark).detail();
            d.box(x + apart / 2 - 12, height - 150, x + apart / 2 + 12, height - 104, dark, 8).detail();
            d.circle({x + apart / 2, height - 138}, 6, mix(color, red, 0.6)).detail();
            d.circle({x + apart / 2, height - 118}, 6, mix(color, leaf, 0.4)).detail();
        });
    // The track bed comes last, so it covers the feet of poles and signals.
    d.box(-9, height - 16, width + 9, height + 9, dark).detail();
}

// Houses without roofs, wire, and lights that look for somebody
void front(Drawing& d, double width, double height, bool near, Color color) {
    // The beams get their own row ahead of the houses, so the ruins stand in front of them. Each
    // widens from 14 at the bottom to 100 at the top.
    if (!near)
        row(d, width, height, 3, 1, [&](int i) {
            const double side = i % 2 ? 90 : -70;
            d.polygon({{-7, -60}, {side - 50, -520}, {side + 50, -520}, {7, -60}}, lit(color, 0.5))
                .detail()
                .see_through(0.28);
        });
    row(d, width, height, near ? 5 : 6, near ? 0.9 : 1.3, [&](int i) {
        const double half = 56, high = 90 + 50 * scatter(i, 2);
        const Color wall = mix(color, night, 0.14 * scatter(i, 3));
        if (near && i % 2) {
            // Two strokes with opposite signs make one crossed stake, and there are three of them,
            // 60 apart.
            for (const double x : {-60.0, 0.0, 60.0})
                for (const double side : {-1.0, 1.0})
                    d.line_to({x - 16 * side, 9}, {x + 16 * side, -50}, 4, wall).detail();
            // The loops are 26 wide and only 18 apart, so each overlaps the next by 8 and the wire
            // looks coiled.
            for (int k = 0; k < 9; ++k)
                d.ellipse({-72 + k * 18.0, -28}, 13, 17, wall).see_through(0).detail();
            d.stroke(curve({{-80, -30}, {-40, -42}, {0, -26}, {40, -42}, {80, -30}}, 5), {1.8}, wall)
                .detail();
            return;
        }
        // The broken edge is made of fractions of high, so ruins of any height keep the same
        // shape: a peak of 1.15 left of the middle, falling to 0.3 on the right. That is why the
        // right side has just one hole, low down.
        d.polygon({{-half, 9},
                   {-half, -high},
                   {-half * 0.6, -high * 0.8},
                   {-half * 0.3, -high * 1.15},
                   {0, -high * 0.7},
                   {half * 0.4, -high * 0.55},
                   {half * 0.6, -high * 0.75},
                   {half, -high * 0.3},
                   {half, 9}},
                  wall)
            .detail();
        for (const Point hole : {Point{-36, -64}, Point{-36, -30}, Point{4, -34}})
            d.box(hole.x - 8, hole.y - 10, hole.x + 8, hole.y + 8, lit(wall, 0.35), 1).detail();
    });
}

// Roofs whose corners look up, and lanterns on a line
void pagodas(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 5, near ? 0.9 : 1.25, [&](int i) {
        const int floors = 2 + i % 2;
        // This runs upwards through the building. Each floor takes off its own height and then 18
        // for its roof: 9, -43, -61 after the first, then -109 and -127 after the second.
        double foot_y = 9;
        for (int k = 0; k < floors; ++k) {
            const double half = 50 - k * 12, high = 52 - k * 4;
            d.box(-half, foot_y - high, half, foot_y, lit(color, 0.14)).detail();
            for (const double x : {-0.5, 0.0, 0.5})
                d.line_to({half * x, foot_y - high}, {half * x, foot_y}, 2, shaded(color, 0.14)).detail();
            foot_y -= high;
            const double out = half + 30;
            // The corners lie 12 higher than the eaves next to them, which bends the roof upwards
            // at its ends. The ridge is at foot_y - 28, but the next floor starts at - 18, so it
            // stands 10 deep in this roof.
            d.blob({{-out - 6, foot_y - 10},
                    {-half, foot_y + 2},
                    {0, foot_y + 4},
                    {half, foot_y + 2},
                    {out + 6, foot_y - 10},
                    {half * 0.7, foot_y - 20},
                    {0, foot_y - 28},
                    {-half * 0.7, foot_y - 20}},
                   mix(shaded(color, 0.14), red, 0.16))
                .detail();
            foot_y -= 18;
        }
        // After the loop foot_y is still 10 below the last ridge, so 16 of these 26 show above the
        // roof.
        d.line_to({0, foot_y}, {0, foot_y - 26}, 2.4, shaded(color, 0.2)).detail();
        if (!near) return;
        for (int k = 0; k < 3; ++k)
            d.ellipse({92 + k * 26.0, -104 + 8.0 * (k % 2)}, 9, 12, mix(color, orange, 0.5)).detail();
        d.stroke({{74, -122}, {166, -118}}, {1.4}, shaded(color, 0.2)).detail();
    });
}

// Shops that want to be entered
void shops(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 5 : 7, near ? 1 : 1.35, [&](int i) {
        const double half = 74, high = 150 + 40 * scatter(i, 2);
        const Color wall = mix(color, i % 2 ? honey : rose, 0.12),
                    stripe = mix(color, i % 2 ? teal : red, 0.35);
        d.box(-half, -high, half, 9, wall).detail();
        d.box(-half - 5, -high - 8, half + 5, -high + 4, shaded(wall, 0.14), 2).detail();
        for (const double x : {-40.0, 0.0, 40.0})
            d.box(x - 11, -high + 18, x + 11, -high + 50, lemon, 8).detail().see_through(0.45);
        d.box(-half + 10, -56, half - 10, -6, lit(wall, 0.45), 2).detail();
        // Stripes are 23 wide at the top and 25 at the bottom, so the awning spreads from 138 to
        // 150 while neighbours keep a common edge. Its lower edge at -56 meets the top of the shop
        // window.
        for (int k = 0; k < 6; ++k)
            d.polygon({{-half + 4 + k * 23.0, -84},
                       {-half + 27 + k * 23.0, -84},
                       {-half + 25 + k * 25.0, -56},
                       {-half + k * 25.0, -56}},
                      k % 2 ? lit(wall, 0.6) : stripe, 2)
                .detail();
    });
}

// Round trees in a row, with a ladder at every other one
void orchard(Drawing& d, double width, double height, bool near, Color color) {
    wide_ground(d, width, height, near ? 10 : 50, lit(color, 0.12));
    row(d, width, height, near ? 6 : 7, near ? 1 : 1.35, [&](int i) {
        const Color crown = mix(color, i % 2 ? orange : honey, 0.22);
        d.stroke({foot, {4, -70}}, {10, 7}, shaded(color, 0.24)).detail();
        // The crown comes after the trunk and reaches down to -54 at the sides, so the trunk's end
        // at -70 is hidden in it.
        for (const Point part : {Point{-32, -92}, Point{32, -96}, Point{0, -122}})
            d.circle(part, 38, crown).detail();
        d.circle({-10, -128}, 20, lit(crown, 0.2)).detail();
        for (const Point fruit : {Point{-36, -84}, Point{8, -96}, Point{34, -110}, Point{-6, -130}})
            d.circle(fruit, 6, mix(color, red, 0.5)).detail();
        if (!near || i % 2) return;
        for (const double x : {44.0, 62.0})
            d.line_to({x + 6, 9}, {x - 14, -92}, 2.4, lit(color, 0.5)).detail();
        // The rungs move left by 3.4 for every 16 they climb, which closely follows the lean of
        // the two rails, 20 over 101.
        for (int k = 1; k < 6; ++k)
            d.line_to({48 - k * 3.4, -k * 16.0}, {66 - k * 3.4, -k * 16.0}, 2, lit(color, 0.5)).detail();
    });
}

// Seen by somebody small: stems, leaves as large as roofs, and mushrooms
void plants(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 6 : 7, near ? 1 : 1.5, [&](int i) {
        const double high = 120 + 80 * scatter(i, 2), lean = 40 - 80 * scatter(i, 3);
        if (i % 3 == 2) {
            d.stroke({foot, {0, -high * 0.6}}, {13, 10}, lit(color, 0.35)).detail();
            d.blob({{-56, -high * 0.52},
                    {-40, -high * 0.86},
                    {0, -high},
                    {40, -high * 0.86},
                    {56, -high * 0.52},
                    {0, -high * 0.6}},
                   mix(color, rose, 0.3))
                .detail();
            // Here y is not a height but a share of high, so the dots stay on the cap of any
            // mushroom. With high at 160, 0.74 puts one at -118.4.
            for (const Point dot : {Point{-24, 0.74}, Point{6, 0.86}, Point{28, 0.7}})
                d.ellipse({dot.x, -high * dot.y}, 8, 6, lit(color, 0.6)).detail();
            return;
        }
        const Point tip{lean, -high};
        // The middle point goes the other way from the tip, by 0.3 of the lean, so the stem sways
        // before it leans.
        d.stroke(curve({foot, {-lean * 0.3, -high * 0.5}, tip}), {7, 6, 5, 4, 3}, shaded(color, 0.12))
            .detail();
        // Leaves at 0.35, 0.53, 0.71 and 0.89 of the height, left for even k and right for odd.
        for (int k = 0; k < 4; ++k) {
            const double side = k % 2 ? 1 : -1, y = -high * (0.35 + 0.18 * k);
            d.blob({{0, y}, {side * 34, y - 30}, {side * 84, y - 18}, {side * 46, y + 4}},
                   k % 2 ? color : lit(color, 0.14))
                .detail();
        }
    });
}

// The string is the name a skyline goes by, and the functions are local to this namespace, so a
// new one needs an entry here as well. All of them take the same five parameters.
const Table<Skyline> shapes{{"mesas", mesas},   {"beach", beach},     {"farm", farm},    {"graves", graves},
                            {"saloon", saloon}, {"golf", golf},       {"space", space},  {"blocks", blocks},
                            {"snowed", snowed}, {"rails", rails},     {"front", front},  {"pagodas", pagodas},
                            {"shops", shops},   {"orchard", orchard}, {"plants", plants}};

}  // namespace

}  // namespace art

/*
 * Paints a small picture for each level named in the table and finds the right one from a gate's
 * name. The painters add shapes to the Drawing they are given, around 0,0 with y growing
 * downwards. They work from back to front, since a later shape covers an earlier one where the two
 * overlap, so the order of the calls is part of the picture. Neighbouring pieces are made to
 * overlap by a few pixels to leave no gap. The table joins a level's name to two colours and a
 * painter, and emblem_of hands out a row whose paint the caller can then run.
 */
#include "game/stand_ins/art/gate_emblems.h"

#include <algorithm>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// One picture for each level: who has been there knows it at once, and who hasn't wonders.
namespace art {

namespace {

// Sets one bend at each side of middle, apart pixels away from it, size wide and 0.6 of that deep:
// apart 18 and size 9 give bends 5.4 deep at x -18 and 18. With apart 0, as the dragon has it,
// both land on the same spot and make the single eye of a head seen from the side.
void closed_eyes(Drawing& d, Point middle, double apart, double size) {
    for (const double side : {-1.0, 1.0})
        paint_bend(d, middle + Point{side * apart, 0}, size, size * 0.6, 2.2);
}

void mouth(Drawing& d, Point middle, double wide, double deep) {  // sad, if its depth is negative
    paint_bend(d, middle, wide, deep, 2.2);
}

// Ten corners, 36 degrees apart, take turns between the full size (even i) and 0.45 of it (odd i),
// which makes five tips. Size 11 puts the tips 11 and the notches 4.95 from the middle. Whoever
// changes the 10 must change the 36 too, since the two have to multiply to 360.
void star(Drawing& d, Point middle, double size, Color color) {
    std::vector<Point> points;
    for (int i = 0; i < 10; ++i)
        points.push_back(middle + towards(180 + i * 36) * (i % 2 ? size * 0.45 : size));
    d.polygon(points, color, 1);
}

// The first floor

void guest_house(Drawing& d) {
    d.box(-40, -14, 40, 66, rose, 2).depth(8);
    // The roof's foot at y -10 lies 4 below the top of the wall at -14, so no gap shows between
    // them, and it juts out 10 at each side.
    d.polygon({{-50, -10}, {0, -58}, {50, -10}}, rust, 3).depth(8);
    d.part();
    closed_eyes(d, {0, 6}, 18, 9);
    d.part();
    d.blob({{-14, 66}, {-13, 42}, {0, 32}, {13, 42}, {14, 66}}, bark);
}

void dragon(Drawing& d) {
    d.blob({{-46, 40}, {-52, 4}, {-30, -34}, {0, -30}, {18, -8}, {52, 0}, {50, 26}, {10, 42}}, leaf)
        .depth(12);
    // Spikes 16 wide at steps of 15, so neighbours overlap by 1. The % and * bind before the
    // minus: the left feet lie at y -20, -26, -32 and again -20, while the tips all stay at -50.
    for (int i = 0; i < 4; ++i)
        d.polygon({{-44.0 + i * 15, -20 - i % 3 * 6.0}, {-38.0 + i * 15, -50}, {-28.0 + i * 15, -24}}, honey,
                  2);
    closed_eyes(d, {-4, -6}, 0, 11);
    d.line_to({12, 22}, {48, 16}, 2, ink).detail();
    // Three teeth, 8 wide and 2 apart, from x 18 to 46. They start near the line of the mouth and
    // end at 32 or less, inside the lower jaw.
    for (int i = 0; i < 3; ++i)
        d.polygon({{18.0 + i * 10, 21}, {22.0 + i * 10, 32}, {26.0 + i * 10, 19}}, cream).detail();
    paint_text(d, "Z", {22, -52}, 20, cream);
    paint_text(d, "Z", {38, -72}, 13, cream);
}

void sphinx(Drawing& d) {
    d.polygon({{-44, 62}, {-40, -30}, {-16, -50}, {16, -50}, {40, -30}, {44, 62}}, teal, 8).depth(8);
    // Stripes of the headcloth, mirrored by side. They start at y -22, 0, 22 and 44 and drop by 8
    // on their way out.
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 4; ++i)
            d.line_to({side * 31, -22.0 + i * 22}, {side * 44, -14.0 + i * 22}, 4, honey).detail();
    d.part();
    d.blob({{-28, -22}, {0, -32}, {28, -22}, {24, 14}, {0, 46}, {-24, 14}}, tan).depth(8);
    for (const double side : {-1.0, 1.0}) d.circle({side * 26, -32}, 11, rose);
    closed_eyes(d, {0, -6}, 12, 7);
    d.circle({0, 18}, 6, rose).flat();
    d.box(-6, 28, 6, 40, cream, 2).flat();
}

void devil(Drawing& d) {
    // The horns come before the head, which then covers their roots. Multiplying each x by side
    // mirrors the left horn from the right one, so both change together.
    for (const double side : {-1.0, 1.0})
        d.blob({{side * 22, -26}, {side * 50, -40}, {side * 46, -76}, {side * 34, -50}, {side * 10, -40}},
               cream);
    d.part();
    d.blob({{-44, -14}, {0, -44}, {44, -14}, {38, 32}, {0, 62}, {-38, 32}}, red).depth(10);
    paint_eyes(d, {0, -8}, 17, 10, {0, 0.3});
    // The brows drop from y -26 outside to -15 near the nose. That slant makes the face angry;
    // turned round, it would look worried.
    for (const double side : {-1.0, 1.0}) d.line_to({side * 32, -26}, {side * 8, -15}, 3, ink).detail();
    d.blob({{-24, 20}, {0, 14}, {24, 20}, {0, 44}}, ink).detail();
    // Each tooth is 10 wide and they stand 12 apart, so 2 pixels of the dark mouth show between
    // them.
    for (const double x : {-12.0, 0.0, 12.0}) d.polygon({{x - 5, 16}, {x + 5, 16}, {x, 26}}, cream).detail();
}

// The second floor

void cactus(Drawing& d) {
    d.circle({8, -26}, 34, lemon).flat();
    d.part();
    d.line_to({0, 70}, {0, -34}, 13, moss).depth(6);
    // The side also shifts the height, so that the arms don't match: the left one leaves the trunk
    // at y 40 and ends at 6, the right one leaves it at 20 and ends at -14.
    for (const double side : {-1.0, 1.0})
        d.stroke({{0, 30 - side * 10}, {side * 36, 26 - side * 10}, {side * 36, -4 - side * 10}}, {9, 9, 9},
                 moss)
            .depth(4);
    paint_eyes(d, {0, -20}, 6, 5, {0.3, 0});
    mouth(d, {0, -6}, 6, -3);
}

void gravestone(Drawing& d) {
    // The ghost reaches down to y 0, well below the top of the stone at -26. The stone is painted
    // after it and hides that end, so the ghost seems to look out from behind.
    d.blob({{-6, -24}, {0, -66}, {30, -74}, {50, -48}, {46, -10}, {20, 0}}, ice).see_through(0.9);
    paint_eyes(d, {26, -48}, 9, 6, {-0.4, 0.3});
    d.part();
    d.box(-40, -26, 34, 66, steel, 22).depth(10);
    paint_text(d, "RIP", {-30, 0}, 24, slate);
    d.part();
    d.blob({{-54, 72}, {-30, 54}, {20, 56}, {54, 72}}, moss);
}

void cow(Drawing& d) {
    // Ears and horns come first, with their inner ends inside the outline of the head, which is
    // painted over them afterwards.
    for (const double side : {-1.0, 1.0}) {
        d.blob({{side * 26, -26}, {side * 52, -36}, {side * 48, -14}, {side * 28, -10}}, cocoa);
        d.part();
        d.blob({{side * 14, -36}, {side * 30, -62}, {side * 26, -34}}, cream);
    }
    d.part();
    d.blob({{-30, -28}, {0, -40}, {30, -28}, {30, 16}, {24, 52}, {-24, 52}, {-30, 16}}, cream).depth(8);
    d.blob({{4, -36}, {28, -26}, {28, 2}, {10, -4}}, bark).detail();
    paint_eyes(d, {0, -10}, 14, 7);
    d.part();
    d.ellipse({0, 40}, 30, 20, rose).depth(5);
    for (const double x : {-10.0, 10.0}) d.ellipse({x, 36}, 4, 6, brick).detail();
}

void burger(Drawing& d) {
    // Built from the bottom up, each layer reaching into the one before: the lower bun starts at y
    // 26 and the meat ends at 30. The cheese hangs over the meat in two tips, at 18 and 20, and
    // the upper bun comes last to cover the top edge of the salad.
    d.box(-48, 26, 48, 50, tan, 10).depth(6);
    d.part();
    d.box(-50, 8, 50, 30, bark, 8).depth(4);
    d.part();
    d.polygon({{-48, 0}, {48, 0}, {34, 18}, {20, 4}, {-10, 20}, {-26, 6}}, lemon);
    d.part();
    d.stroke({{-46, 0}, {-24, 6}, {0, -2}, {24, 6}, {46, 0}}, {6, 6, 6, 6, 6}, leaf);
    d.part();
    d.blob({{-50, -4}, {-42, -36}, {0, -54}, {42, -36}, {50, -4}}, tan).depth(10);
    // The first seed spells out Point because the list takes its type from it; a loop over bare
    // braces alone wouldn't compile. The same holds for the other lists of points below.
    for (const Point seed : {Point{-22, -30}, {0, -42}, {22, -30}, {-6, -22}, {30, -16}})
        d.ellipse(seed, 4, 2.6, cream).detail();
}

// The third floor

void wave(Drawing& d) {
    d.circle({24, -40}, 20, lemon).flat();
    d.part();
    d.blob({{-54, 70},
            {-54, 10},
            {-30, -30},
            {8, -38},
            {34, -18},
            {30, 4},
            {14, -6},
            {0, 4},
            {4, 30},
            {54, 44},
            {54, 70}},
           sea)
        .depth(10);
    d.stroke(curve({{-40, 4}, {-22, -24}, {8, -32}, {28, -16}}), {6}, cream).detail();
    d.part();
    // The hull's lower edge at y 54 lies below the water's line there, which runs from 30 to 44,
    // so the boat sits in the sea and not on top of it.
    d.polygon({{10, 40}, {52, 40}, {42, 54}, {18, 54}}, rust, 2);
    d.polygon({{30, 8}, {30, 36}, {48, 36}}, cream, 1);
}

void planet(Drawing& d) {
    // The 1 asks for a second value for the height. With the same value for both, the stars would
    // all lie on one slanted line. A value of 0 gives x -52 and y -80, 1 gives 52 and 80, just
    // inside the window.
    for (int i = 0; i < 12; ++i)
        d.circle({scatter(i) * 104 - 52, scatter(i, 1) * 160 - 80}, 1.8, cream).detail();
    d.circle({0, 4}, 32, orange).depth(12);
    d.stroke(curve({{-54, 20}, {-30, 22}, {20, 4}, {54, -16}}), {5}, lemon);
    paint_eyes(d, {0, -8}, 10, 6);
    d.part();
    d.blob({{26, -50}, {38, -72}, {46, -48}, {40, -38}, {30, -40}}, red);
}

void toadstool(Drawing& d) {
    d.blob({{-18, 62}, {-14, 4}, {14, 4}, {18, 62}}, cream).depth(6);
    paint_eyes(d, {0, 24}, 8, 6);
    mouth(d, {0, 38}, 7, 4);
    d.part();
    // The cap's lower edge lies between y 8 and 14, below the top of the stem at 4, and so hides
    // where the stem ends. The face at 24 stays clear of it.
    d.blob({{-50, 8}, {-40, -34}, {0, -58}, {40, -34}, {50, 8}, {0, 14}}, red).depth(10);
    for (const Point dot : {Point{-24, -20}, {2, -38}, {26, -18}, {-4, -6}}) d.circle(dot, 8, cream).detail();
}

void golf(Drawing& d) {
    d.blob({{-54, 74}, {-54, 44}, {0, 30}, {54, 44}, {54, 74}}, leaf);
    d.part();
    d.line_to({14, 46}, {14, -60}, 2.5, cream);
    d.polygon({{14, -62}, {-30, -46}, {14, -30}}, red, 1);
    d.part();
    d.circle({-20, 34}, 17, cream).depth(6);
    paint_eyes(d, {-20, 30}, 6, 4, {0.3, -0.3});
}

// The fourth floor

void police_hat(Drawing& d) {
    d.ellipse({0, 26}, 36, 34, skin).depth(8);
    paint_eyes(d, {0, 22}, 12, 7, {0.4, 0});
    d.stroke(curve({{-18, 42}, {0, 34}, {18, 42}}), {5}, bark).detail();
    d.part();
    // The face reaches up to y -8 (its middle at 26, less 34) and the hat down to 8, so the hat
    // sits on the head and covers its top.
    d.blob({{-46, 2}, {-50, -30}, {0, -48}, {50, -30}, {46, 2}, {0, 8}}, sea).depth(8);
    d.box(-40, -6, 40, 6, ink, 3).flat();
    star(d, {0, -24}, 11, honey);
}

void toilet(Drawing& d) {
    d.box(-30, -60, 30, -10, cream, 6).depth(6);
    d.circle({18, -46}, 4, steel).flat();
    d.part();
    d.blob({{-38, -4}, {38, -4}, {32, 30}, {16, 42}, {20, 66}, {-20, 66}, {-16, 42}, {-32, 30}}, cream)
        .depth(8);
    d.part();
    // The rim spans y -18 to 10 and closes the gap between the tank, which ends at -10, and the
    // bowl, which starts at -4. The water, 28 by 8 inside 40 by 14, leaves a rim 12 wide at the
    // sides and 6 above and below.
    d.ellipse({0, -4}, 40, 14, smoke).depth(3);
    d.ellipse({0, -4}, 28, 8, teal).flat();
    paint_eyes(d, {0, -10}, 9, 6, {0, -0.3});
}

void cog(Drawing& d) {
    // Eight spokes, 45 degrees apart, run from the middle out to 50. The disc of 40 painted next
    // covers all but their last 10, and these are the teeth.
    for (int i = 0; i < 8; ++i) d.line_to({0, 0}, towards(i * 45) * 50, 11, steel);
    d.circle({0, 0}, 40, steel).depth(10);
    d.part();
    d.circle({0, 0}, 24, honey).depth(5);
    paint_eyes(d, {0, -5}, 8, 6);
    mouth(d, {0, 8}, 8, -4);
}

void ice_lolly(Drawing& d) {
    d.line_to({0, 30}, {0, 74}, 6, tan);
    d.part();
    d.box(-30, -64, 30, 40, sky, 28).depth(10);
    d.line_to({-16, -36}, {-16, 6}, 4, cream).detail();
    paint_eyes(d, {0, -10}, 11, 7);
    d.box(-12, 8, 12, 18, cream, 2).flat();  // its teeth chatter
    // Three lines at -6, 0 and 6 part the box of 24 into four teeth, 6 wide each.
    for (const double x : {-6.0, 0.0, 6.0}) d.line_to({x, 8}, {x, 18}, 1, ink).detail();
}

// The fifth floor

void bomb(Drawing& d) {
    // The fuse starts 43.9 from the middle of the bomb, just inside its radius of 44, so the bomb
    // painted later covers that end. Move the bomb, and the fuse and its spark have to move with
    // it.
    d.stroke(curve({{16, -24}, {26, -52}, {44, -54}}), {3.5}, tan);
    star(d, {46, -58}, 14, lemon);
    d.part();
    d.circle({-2, 16}, 44, slate).depth(14);
    paint_eyes(d, {0, 8}, 14, 10, {0.5, -0.5});
    mouth(d, {0, 34}, 12, -6);
}

void spider(Drawing& d) {
    // The thread starts at y -90, above the window's edge at -85, so that it seems to hang from
    // somewhere outside.
    d.line_to({0, -90}, {0, -20}, 1.4, cream);
    // All legs start at 14,10 or -14,10, under the body painted after them. From the first pair to
    // the last the knees move out from 36 to 51 and down from -22 to 26, the feet from 40 to 52
    // and from 14 to 62.
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 4; ++i)
            d.stroke({{side * 14, 10},
                      {side * (36 + i * 5), -22.0 + i * 16},
                      {side * (40 + i * 4), 14.0 + i * 16}},
                     {4, 3, 2}, night);
    d.part();
    d.circle({0, 12}, 28, night).depth(8);
    paint_eyes(d, {0, 8}, 10, 8, {0, 0.2});
    d.part();
    d.box(-16, -46, 16, -18, ink, 2);  // it lifts its hat
    d.box(-24, -22, 24, -16, ink, 2);
    d.box(-16, -28, 16, -22, red).detail();
}

void hush(Drawing& d) {
    d.polygon({{-28, -26}, {0, -80}, {28, -26}}, rose, 3);
    d.circle({0, -80}, 7, lemon);
    d.part();
    d.circle({0, 14}, 42, tan).depth(12);
    for (const double side : {-1.0, 1.0}) d.circle({side * 36, -20}, 13, tan);
    paint_eyes(d, {0, 4}, 15, 9);
    d.part();
    d.line_to({0, 26}, {0, 66}, 8, cream);  // a finger on its lips
}

void tower(Drawing& d) {
    // Each floor is 14 narrower than the one below and 32 higher. The half widths are 40, 33, 26
    // and 19, the lower edges 70, 38, 6 and -26. The last floor thus ends at -58, exactly where
    // the roof starts; another floor would need another roof and wouldn't fit in the window.
    for (int i = 0; i < 4; ++i) {
        const double wide = 40 - i * 7.0, y = 70 - i * 32.0;
        d.part();
        d.box(-wide, y - 32, wide, y, i % 2 ? orchid : grape, 2).depth(6);
        d.box(-6, y - 22, 6, y - 6, lemon, 4).flat();
    }
    d.part();
    d.polygon({{-26, -58}, {0, -84}, {26, -58}}, red, 2);
}

// Behind the tower

void mountain(Drawing& d) {
    d.polygon({{-56, 66}, {-6, -54}, {14, -20}, {24, -32}, {56, 66}}, steel, 3).depth(14);
    // The snow shares the peak at -6,-54 and the corner at 14,-20 with the rock, and its left
    // corner lies on the slope: at x -22 that is at y -15.6. If the rock's outline changes, these
    // points must follow.
    d.polygon({{-22, -16}, {-6, -54}, {14, -20}, {4, -26}, {-6, -12}, {-12, -22}}, cream).detail();
    d.part();
    d.stroke(curve({{-34, 60}, {0, 46}, {26, 30}, {46, 8}}), {4}, tan);
    d.circle({46, 4}, 12, tan);
}

void pizza(Drawing& d) {
    d.polygon({{-46, -40}, {46, -40}, {0, 62}}, honey, 4).depth(10);
    for (const Point slice : {Point{-16, -18}, {16, -14}, {0, 14}}) d.circle(slice, 10, red).flat();
    d.part();
    // The crust lies over the straight top edge of the slice, and it is wide enough to carry the
    // eyes.
    d.line_to({-46, -42}, {46, -42}, 11, tan);
    paint_eyes(d, {0, -42}, 12, 7);
}

void black_cat(Drawing& d) {
    d.stroke(curve({{30, 58}, {52, 30}, {40, 0}, {50, -16}}), {6}, ink);
    d.part();
    d.blob({{-30, 66}, {-28, 14}, {0, -4}, {28, 14}, {30, 66}}, ink).depth(4);
    d.part();
    d.polygon({{-30, -10}, {-30, -56}, {-8, -36}, {8, -36}, {30, -56}, {30, -10}, {0, 14}}, ink, 6);
    for (const double x : {-12.0, 12.0}) {
        d.ellipse({x, -16}, 8, 9, lemon).flat();
        d.ellipse({x, -16}, 2.4, 8, ink).detail();
    }
    d.part();
    d.blob({{-52, 70}, {-42, 56}, {-30, 70}}, orange);
}

void black_king(Drawing& d) {
    d.box(-34, 50, 34, 68, night, 4).depth(5);
    d.part();
    d.blob({{-24, 50}, {-14, 10}, {-22, -26}, {22, -26}, {14, 10}, {24, 50}}, night).depth(8);
    d.part();
    d.line_to({0, -66}, {0, -30}, 4, honey);
    d.line_to({-13, -54}, {13, -54}, 4, honey);
    paint_eyes(d, {0, -12}, 9, 7, {0.5, 0});
    d.blob({{26, -22}, {31, -10}, {26, -4}, {21, -10}}, sky);  // he sweats
}

void joystick(Drawing& d) {
    d.box(-44, 30, 44, 64, slate, 6).depth(8);
    for (const auto& [x, color] : {std::pair{12.0, lemon}, {30.0, mint}}) d.circle({x, 42}, 7, color);
    d.part();
    d.line_to({-16, 34}, {-4, -20}, 5, smoke);
    d.part();
    d.circle({-2, -34}, 24, red).depth(8);
    d.circle({-10, -42}, 6, cream).detail();
}

void engine(Drawing& d) {
    d.box(-40, 20, 40, 56, red, 4).depth(6);
    d.part();
    d.circle({0, -4}, 36, slate).depth(10);
    d.circle({0, -4}, 26, steel).flat();
    paint_eyes(d, {0, -10}, 11, 7);
    mouth(d, {0, 6}, 10, 5);
    d.part();
    d.box(-10, -66, 10, -38, slate, 2);
    // The puffs grow as they drift off: radius 8, 10 and 12 at x 12, 26 and 40, each 3 higher than
    // the one before.
    for (int i = 0; i < 3; ++i) d.circle({12.0 + i * 14, -72.0 - i * 3}, 8 + i * 2.0, cream);
    d.part();
    d.polygon({{-44, 54}, {44, 54}, {26, 74}, {-26, 74}}, honey, 2);
}

void snowman(Drawing& d) {
    d.circle({0, 38}, 34, cream).depth(10);
    d.part();
    d.circle({0, -12}, 25, cream).depth(7);
    for (const double x : {-9.0, 9.0}) d.circle({x, -18}, 3.6, ink).detail();
    d.polygon({{0, -12}, {34, -7}, {0, -5}}, orange, 1);
    d.part();
    d.box(-18, -66, 18, -34, ink, 2);
    d.box(-28, -38, 28, -32, ink, 2);
    d.part();
    // The two balls overlap from y 4 to 13, and the scarf at 10 is painted last to cover the seam.
    d.line_to({-22, 10}, {22, 10}, 6, red);
}

void rude_mask(Drawing& d) {
    d.blob({{-44, -36}, {0, -50}, {44, -36}, {38, 20}, {0, 48}, {-38, 20}}, honey).depth(10);
    paint_eyes(d, {0, -12}, 16, 9, {0, -0.4});
    d.blob({{-22, 10}, {0, 14}, {22, 10}, {0, 28}}, ink).detail();
    d.part();
    // The tongue starts at y 18, inside the mouth, and hangs to 64, past the chin at 48.
    d.blob({{-9, 18}, {9, 18}, {11, 52}, {0, 64}, {-11, 52}}, rose);
    d.line_to({0, 24}, {0, 50}, 1.4, brick).detail();
    d.part();
    d.polygon({{-34, -42}, {-38, -76}, {-14, -56}, {0, -82}, {14, -56}, {38, -76}, {34, -42}}, red, 2);
}

void doorman(Drawing& d) {
    d.blob({{-50, 72}, {-44, 26}, {0, 14}, {44, 26}, {50, 72}}, brick).depth(8);
    for (const double y : {36.0, 54.0}) d.circle({0, y}, 4.5, honey).detail();
    d.part();
    d.blob({{-28, -30}, {28, -30}, {32, 6}, {0, 28}, {-32, 6}}, tan).depth(7);
    for (const double side : {-1.0, 1.0}) d.line_to({side * 22, -16}, {side * 4, -10}, 3, ink).detail();
    paint_eyes(d, {0, -4}, 11, 5);
    mouth(d, {0, 14}, 10, -4);
    d.part();
    d.box(-30, -62, 30, -28, brick, 4).depth(5);
    d.box(-32, -36, 32, -28, honey, 2).flat();
}

void glass_jar(Drawing& d) {
    // The glass comes before what is in it, so the earth and the flower are not dimmed by it. Its
    // lid ends at y -38, where the glass starts.
    d.box(-38, -38, 38, 64, ice, 14).see_through(0.85);
    d.part();
    d.blob({{-32, 58}, {-32, 30}, {0, 22}, {32, 30}, {32, 58}}, cocoa);
    d.part();
    d.line_to({0, 30}, {0, -10}, 3, moss);
    for (const double side : {-1.0, 1.0}) d.blob({{0, 6}, {side * 26, -18}, {side * 24, 4}}, leaf);
    d.circle({0, -16}, 9, rose);
    d.part();
    d.box(-32, -56, 32, -38, rust, 3).depth(4);
}

// Below the tower's back door

void meatball(Drawing& d) {
    d.circle({0, 10}, 42, cocoa).depth(12);
    for (int i = 0; i < 9; ++i) d.circle({scatter(i, 3) * 60 - 30, scatter(i, 4) * 50 - 4}, 3, bark).detail();
    d.part();
    // The lenses span -31 to -3 and 3 to 31. The bridge from -6 to 6 reaches 3 into each of them,
    // so they hold together.
    for (const double x : {-17.0, 17.0}) d.box(x - 14, -12, x + 14, 8, ink, 6);  // it is hot there
    d.line_to({-6, -6}, {6, -6}, 2, ink);
    mouth(d, {0, 26}, 12, 5);
    d.part();
    d.circle({30, -58}, 16, lemon).flat();
}

void lifebuoy(Drawing& d) {
    d.circle({0, 4}, 46, red).depth(8);
    // Four bands at right angles, each from 30 to 38 away from the ring's own middle at 0,4. That
    // middle is added to both ends, as the ring isn't centred on 0,0.
    for (int i = 0; i < 4; ++i)
        d.line_to(Point{0, 4} + towards(i * 90) * 30, Point{0, 4} + towards(i * 90) * 38, 10, cream).detail();
    d.part();
    // The ring is a full disc; this circle of water on top makes its hole.
    d.circle({0, 4}, 21, sea).flat();
    paint_eyes(d, {0, 0}, 8, 6);
}

void police_car(Drawing& d) {
    // The wheels come first, and the body down to y 38 then hides their upper part, which starts
    // at 29.
    for (const double x : {-26.0, 26.0}) d.circle({x, 42}, 13, ink);
    d.part();
    d.blob({{-32, 4}, {-22, -24}, {22, -24}, {32, 4}}, ice).depth(4);
    d.part();
    d.box(-50, 0, 50, 38, sea, 10).depth(8);
    d.box(-50, 14, 50, 24, cream).detail();
    paint_eyes(d, {0, 12}, 30, 8, {0.3, 0});
    d.part();
    d.box(-14, -36, 0, -24, red, 3);
    d.box(0, -36, 14, -24, sky, 3);
}

void letter(Drawing& d) {
    d.box(-48, -30, 48, 40, cream, 4).depth(8);
    d.line_to({-46, -28}, {0, 12}, 2, tan).detail();
    d.line_to({46, -28}, {0, 12}, 2, tan).detail();
    d.part();
    // The seal covers the spot at 0,12 where both lines of the flap meet.
    d.circle({0, 10}, 13, red).depth(4);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.blob({{side * 46, -6}, {side * 58, -44}, {side * 36, -34}}, ice);  // it flies
}

void saucer(Drawing& d) {
    d.polygon({{-18, 18}, {18, 18}, {46, 78}, {-46, 78}}, lemon).detail().see_through(0.5);
    d.part();
    d.blob({{-24, -8}, {-20, -38}, {20, -38}, {24, -8}}, ice).see_through(0.9);
    d.part();
    d.ellipse({0, -20}, 13, 14, leaf);
    paint_eyes(d, {0, -22}, 6, 5);
    d.part();
    d.ellipse({0, 4}, 52, 17, steel).depth(7);
    // Here i runs below zero, and -1 % 2 is -1, which still counts as true. The colours therefore
    // alternate evenly: lemon, rose, lemon, rose, lemon.
    for (int i = -2; i <= 2; ++i) d.circle({i * 18.0, 8}, 4, i % 2 ? rose : lemon).detail();
}

void panda(Drawing& d) {
    for (const double side : {-1.0, 1.0}) d.circle({side * 34, -32}, 15, ink);
    d.part();
    d.ellipse({0, 4}, 46, 42, cream).depth(9);
    for (const double side : {-1.0, 1.0}) d.ellipse({side * 18, 0}, 13, 16, ink, side * 25).detail();
    closed_eyes(d, {0, 0}, 18, 6);
    // Cream lids from 13 to 23, centred on the closed eyes at 18, so that they stand out from the
    // dark patches.
    for (const double side : {-1.0, 1.0}) d.line_to({side * 13, 0}, {side * 23, 0}, 1.6, cream).detail();
    d.ellipse({0, 20}, 7, 5, ink).detail();
    d.part();
    d.box(-46, -34, 46, -24, red, 3);
}

void candle(Drawing& d) {
    // The glow reaches from y -80 to 12 and comes first, or it would lie over the flame and the
    // candle.
    d.circle({0, -34}, 46, lemon).detail().see_through(0.3).soft(6);
    d.blob({{-9, -26}, {0, -62}, {9, -26}, {0, -18}}, orange);
    d.part();
    d.blob({{-18, 46}, {-18, -14}, {0, -20}, {18, -14}, {18, 46}}, cream).depth(6);
    paint_eyes(d, {0, 8}, 7, 5, {0, -0.4});
    d.part();
    d.blob({{-42, 46}, {42, 46}, {28, 62}, {-28, 62}}, honey).depth(5);
    d.circle({46, 44}, 9, honey);
}

void april(Drawing& d) {
    d.circle({22, -42}, 22, lemon);
    d.part();
    for (const Point puff : {Point{-26, -20}, {0, -32}, {26, -18}, {0, -12}}) d.circle(puff, 20, smoke);
    paint_eyes(d, {0, -20}, 10, 6, {0, 0.4});
    // Six drops, 16 apart from x -40 to 40. Their tips lie at y 14, 32, 50 and again 14, 32, 50,
    // so they seem to fall unevenly, and the colours take turns.
    for (int i = 0; i < 6; ++i) {
        d.part();
        d.blob({{-40.0 + i * 16, 14.0 + i % 3 * 18},
                {-36.0 + i * 16, 26.0 + i % 3 * 18},
                {-44.0 + i * 16, 26.0 + i % 3 * 18}},
               i % 2 ? sky : cream);
    }
}

// The museum's cellar

void egg(Drawing& d) {
    d.blob({{-32, 30}, {-26, -20}, {0, -50}, {26, -20}, {32, 30}, {0, 56}}, mint).depth(10);
    for (const Point dot : {Point{-14, -14}, {14, -4}, {-10, 28}, {16, 26}}) d.circle(dot, 6, moss).detail();
    d.part();
    d.polygon({{-30, 4}, {-18, 14}, {-6, 2}, {6, 14}, {18, 2}, {30, 10}, {28, -10}, {0, -16}, {-28, -10}},
              ink, 1);
    paint_eyes(d, {0, -3}, 9, 6);
}

void present(Drawing& d) {
    d.box(-42, -14, 42, 60, red, 3).depth(8);
    d.box(-8, -14, 8, 60, honey).detail();
    d.part();
    // The lid is 6 wider than the box at each side and reaches 6 below its top. The lighter red
    // sets it off from the box.
    d.box(-48, -28, 48, -8, lit(red, 0.15), 3).depth(4);
    for (const double side : {-1.0, 1.0}) d.blob({{0, -28}, {side * 34, -56}, {side * 36, -30}}, honey);
    d.part();
    paint_eyes(d, {0, -18}, 20, 6);
}

void cake(Drawing& d) {
    // The tiers have half widths of 48, 37 and 26 and lower edges at y 62, 30 and -2, each
    // standing on the one before. The icing swings between 2 and 10 below the top of its tier,
    // with one width given for each of its five points.
    for (int i = 0; i < 3; ++i) {
        d.part();
        const double wide = 48 - i * 11.0, y = 62 - i * 32.0;
        d.box(-wide, y - 32, wide, y, i % 2 ? rose : cream, 6).depth(6);
        d.stroke({{-wide, y - 30}, {-wide / 2, y - 22}, {0, y - 30}, {wide / 2, y - 22}, {wide, y - 30}},
                 {6, 6, 6, 6, 6}, cocoa)
            .detail();
    }
    d.part();
    d.line_to({0, -58}, {0, -36}, 4, sky);
    d.blob({{-5, -60}, {0, -78}, {5, -60}}, orange);
}

void duck(Drawing& d) {
    d.blob({{-50, 20}, {-30, 6}, {8, 14}, {40, 2}, {46, 34}, {20, 54}, {-24, 54}}, lemon).depth(8);
    d.part();
    d.circle({-14, -14}, 26, lemon).depth(7);
    d.polygon({{-36, -14}, {-58, -4}, {-34, 0}}, orange, 2);
    d.circle({-20, -20}, 5, ink).detail();
    d.part();
    for (const Point bubble : {Point{26, -40}, {42, -18}, {10, -62}})
        d.circle(bubble, 8, ice).see_through(0.8);
}

// The names must be in lower case, whole and without an underscore, since emblem_of compares them
// with what follows the last underscore of a gate's name. If a name were here twice, the first row
// would win.
constexpr GateEmblem emblems[] = {
    {"entrance", night, orchid, guest_house},
    {"medieval", sea, sky, dragon},
    {"ruin", cocoa, honey, sphinx},
    {"dungeon", ink, orange, devil},
    {"badland", rust, orange, cactus},
    {"graveyard", night, teal, gravestone},
    {"farm", moss, sky, cow},
    {"saloon", grape, rose, burger},
    {"plage", teal, ice, wave},
    {"space", ink, grape, planet},
    {"forest", moss, leaf, toadstool},
    {"minigolf", teal, sky, golf},
    {"street", ink, orchid, police_hat},
    {"sewer", moss, teal, toilet},
    {"industrial", slate, rust, cog},
    {"freezer", sea, ice, ice_lolly},
    {"war", brick, orange, bomb},
    {"chateau", grape, steel, spider},
    {"kidsparty", ink, grape, hush},
    {"tower", night, rose, tower},
    {"grassymountains", teal, mint, mountain},
    {"plaza", brick, rose, pizza},
    {"autumn", rust, honey, black_cat},
    {"temple", brick, tan, black_king},
    {"crossover", night, teal, joystick},
    {"train", moss, lemon, engine},
    {"snowland", sea, sky, snowman},
    {"palace", grape, orchid, rude_mask},
    {"rupturefarms", moss, honey, doorman},
    {"terraria", teal, leaf, glass_jar},
    {"desert", orange, honey, meatball},
    {"beach", sky, ice, lifebuoy},
    {"city", night, slate, police_car},
    {"factory", rust, tan, letter},
    {"ufo", ink, sea, saucer},
    {"kungfu", moss, mint, panda},
    {"mansion", ink, night, candle},
    {"exit", slate, sky, april},
    {"dragonlair", brick, rust, egg},
    {"strongcold", sea, ice, present},
    {"demozero", orchid, rose, cake},
    {"lagoon", teal, sky, duck},
};

}  // namespace

// Takes what follows the last underscore: "any_gate_farm" gives "farm". Without an underscore
// rfind returns npos, and npos + 1 wraps round to 0, so the whole name is used. A name that ends
// in an underscore gives an empty level, which no row has. The result points into the table, which
// lives as long as the program, so nobody has to free it; the caller must check for null.
const GateEmblem* emblem_of(std::string_view gate) {
    const std::string_view level = gate.substr(gate.rfind('_') + 1);
    const auto found = std::ranges::find(emblems, level, &GateEmblem::level);
    return found == std::end(emblems) ? nullptr : found;
}

}  // namespace art

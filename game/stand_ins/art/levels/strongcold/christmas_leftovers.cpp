/*
 * Draws Christmas things lying on their sides as long, low shapes to run over, and a small window.
 * Except for the window, outlines are given in cells through at, and each picture's size in the
 * table is its outline's extent in cells times 32. Most of them draw a large body first and then
 * lay stripes, icing or fruit on it with on, which keeps those within the body. The frame chooses
 * the taste of the jelly, who is seen in the window and which balls on the tree are lit, while the
 * wave moves eyes.
 */
#include <array>

#include "game/stand_ins/art/ground.h"

// What was too large for the doors of the calendar has fallen over on its shelves.
namespace art {

namespace {

constexpr Color snow = rgb(238, 246, 252);

void snowman(Drawing& d, const Moment& m) {  // feet to the right; it follows with its eyes who runs over it
    // The comma keeps both calls in one step, so each ball opens a part of its own. What is drawn
    // after a ball belongs to that ball's part until the next one begins.
    const auto ball = [&](std::vector<Point> outline) { d.part(), d.polygon(outline, snow, 14).depth(24); };
    ball({at(33, 7), at(33, 4), at(34, 4), at(37, 1), at(43, 1), at(49, 7)});
    // Reaches to 34 while the ball before starts at 33, so it has to come second to cover the
    // seam.
    ball({at(20, 7), at(20, 4), at(21, 4), at(24, 1), at(30, 1), at(33, 4), at(34, 4), at(34, 7)});
    for (const double x : {25.0, 28.0, 38.5, 41.5}) d.circle(at(x, 2.4), 15, ink).depth(4);
    d.stroke({at(23, 4.4), at(27, 5), at(31, 4.2)}, {7, 6, 5}, bark).depth(3);  // an arm
    for (const double y : {3.3, 4.8}) d.line_to(at(30, 4.4), at(32, y), 4, bark);
    ball({at(8, 7), at(8, 4), at(10, 2), at(18, 2), at(20, 4), at(20, 7)});

    d.part();
    d.polygon({at(12, 2), at(14, 0), at(16, 2), at(15, 3.4), at(13, 3.4)}, orange, 3).depth(9);  // a carrot
    // The look sways by 0.2 around -0.8, to the left, and takes its movement from the wave alone.
    const Point look{-0.8 + 0.2 * m.wave(), -0.4};
    paint_eyes(d, at(11.3, 4.2), 36, 20, look);
    // The mouth runs downwards because he lies on his side: five dots from 3.4 to 6, pushed out by
    // at most half a cell in the middle.
    for (int i = 0; i < 5; ++i) d.circle(at(16.4 + 0.5 * std::sin(i * 0.8), 3.4 + i * 0.65), 8, ink).detail();

    d.part();
    // Hides the joint at x = 20, where head and middle ball meet.
    d.polygon({at(19.2, 3.2), at(21, 4), at(21.4, 7), at(19, 7)}, red, 6).depth(9);  // its scarf
    for (const double y : {4.6, 5.6}) d.line_to(at(19.3, y), at(21.1, y), 5, cream).detail();

    d.part();
    d.polygon({at(0, 5), at(6, 5), at(6, 7), at(0, 7)}, slate, 4).depth(12);
    d.polygon({at(4.6, 5), at(6, 5), at(6, 7), at(4.6, 7)}, red).detail();
    // The brim stands 2 cells higher than the rest of the hat and touches the head at x = 8.
    d.polygon({at(6, 3), at(8, 3), at(8, 7), at(6, 7)}, slate, 5).depth(8);
}

void fallen_tree(Drawing& d, const Moment& m) {  // its top to the right
    d.polygon({at(0, 6), at(2, 4), at(3, 4), at(3, 6)}, red, 3).depth(8);
    d.polygon({at(3, 4), at(8, 4), at(8, 6), at(3, 6)}, bark, 2).depth(9);
    const auto branches = [&](std::vector<Point> outline, Color green) {
        d.part(), d.polygon(outline, green, 5).depth(14);
    };
    // Tip first, foot last: each tier overlaps the one before it by 3 cells, and the middle one is
    // darker so that the edges show.
    branches({at(25, 4), at(26, 4), at(28, 2), at(36, 6), at(25, 6)}, moss);
    branches({at(16, 3), at(17, 3), at(19, 1), at(25, 4), at(28, 6), at(16, 6)}, shaded(moss, 0.15));
    branches({at(6, 4), at(10, 0), at(16, 3), at(19, 6), at(7, 6)}, moss);
    constexpr std::array balls{red, honey, sky, rose};
    for (const Point where : {at(9.6, 2.2), at(11.8, 4.4), at(14.4, 3.6), at(9, 4.8), at(19.2, 2.9),
                              at(21.6, 4.6), at(23.8, 4.3), at(28.4, 3.6), at(30.6, 4.8)}) {
        // The column of the ball decides both its colour and its turn. At 9.6 it is column 9, so
        // honey, and lit in even frames; at 14.4 it is column 14, so sky, and lit in odd ones. Two
        // balls in the same column blink together.
        const int i = static_cast<int>(where.x / cell);
        const bool on = (i + m.frame) % 2;
        if (on) d.circle(where, 26, balls[i % 4]).detail().see_through(0.3).soft(6);
        d.circle(where, 13, on ? lit(balls[i % 4]) : balls[i % 4]).depth(4);
    }
    d.part();
    const Shape& star =
        d.polygon({at(37, 6), at(39.2, 3.8), at(40, 3), at(40.8, 3.8), at(43, 6)}, lemon, 3).depth(9);
    for (const double x : {36.5, 38.6, 40.0, 41.4, 43.5})
        d.line_to(at(40, 5.4), at(x, x == 40 ? 3 : 6), 2, honey).detail().on(star);
    paint_eyes(d, at(40, 4.9), 22, 11, {-0.5, 0.8});
}

void cane(Drawing& d, const Moment&) {  // its hook to the left
    const Shape& sugar =
        d.polygon({at(0, 5), at(5, 0), at(9, 0), at(12, 3), at(32, 3), at(34, 5)}, snow, 9).depth(12);
    for (int i = 0; i < 11; ++i) {
        const double x = 10.5 + i * 2.4;
        // Each stripe is 1 wide in steps of 2.4 and leans 2 to the left on its way down. It starts
        // at 2, above the sugar's edge at 3, and the last ones pass its end at 34; on cuts off
        // both.
        d.polygon({at(x, 2), at(x + 1, 2), at(x - 1, 5), at(x - 2, 5)}, red).detail().on(sugar);
    }
    const Point middle = at(6.6, 5);
    for (int i = 0; i < 6; ++i) {
        const double angle = 100 + i * 32;
        // The stripes go round the hook as wedges of 14 degrees, 32 apart, from 100 to 274. Their
        // length of 260 is about 8 cells, more than the hook's 6.6, so its outline gives them
        // their outer edge.
        d.polygon({middle, middle + towards(angle) * 260, middle + towards(angle + 14) * 260}, red)
            .detail()
            .on(sugar);
    }
    d.part();
    // Drawn after the wedges to cover the point where they meet, which leaves a bent band around
    // an opening. Its centre lies on the lower edge of the picture, so only the upper half shows.
    d.ellipse(at(6.6, 5), 2.4 * cell, 2.3 * cell, brick).flat().on(sugar);
}

void gingerbread(Drawing& d, const Moment& m) {  // on his back, and not amused
    const Shape& dough =
        d.polygon({at(0, 4), at(3, 1), at(7, 1), at(9, 3), at(10, 3), at(13, 0), at(15, 0), at(18, 3),
                   at(19, 3), at(21, 1), at(30, 1), at(31, 2), at(38, 2), at(40, 0), at(42, 0), at(46, 4)},
                  tan, 7)
            .depth(14);
    // Holds on to the dough by reference, so every line of icing stays on that one shape.
    const auto icing = [&](std::vector<Point> line) { d.stroke(line, {4}, snow).detail().on(dough); };
    icing({at(12, 2), at(13, 1), at(13.5, 1.8), at(14, 1), at(14.6, 1.8), at(16, 2)});
    icing({at(39, 2), at(40, 1), at(40.6, 1.8), at(41.2, 1), at(42, 1.9), at(43, 2)});
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.circle(at(21.5 + i * 3.4, 2.5), 15, i % 2 ? leaf : red).depth(4);
    }
    icing(curve({at(31, 2.8), at(33, 3.2), at(35, 2.8), at(37, 3.2)}));
    d.part();
    paint_eyes(d, at(4, 2.1), 30, 13, {0.7 * m.wave(), -0.7});
    // The face lies on its side, eyes to the left. The mouth's middle at x = 6 is nearer to them
    // than its ends at 6.3 and 6.4, which makes it a frown.
    d.stroke(curve({at(6.3, 1.7), at(6, 2.4), at(6.4, 3.2)}), {4}, red).detail();
}

void slice(Drawing& d, const Moment& m) {  // cut so that there is room for a way home below it
    constexpr std::array tastes{leaf, rose, honey, grape};
    // There are four tastes and the index is not checked, so the frame must stay between 0 and 3.
    const Color taste = tastes[m.frame];
    std::vector<Point> rim{at(0, 0), at(24, 0)};
    // Builds a stair down to the left, each step 2 wide and 1 high: i = 1 adds (24, 1) and (22,
    // 1), i = 6 adds (14, 6) and (12, 6). The last step goes in to 6 instead, which leaves the
    // room below.
    for (int i = 1; i < 8; ++i) {
        rim.push_back(at(26 - 2 * i, i));
        rim.push_back(at(i < 7 ? 24 - 2 * i : 6, i));
    }
    for (const Point corner : {at(6, 8), at(4, 8), at(4, 9), at(0, 9)}) rim.push_back(corner);
    const Shape& jelly = d.polygon(rim, taste, 12).fade(shaded(taste, 0.35)).depth(12);
    d.box(0, 0, m.width, 0.7 * cell, lit(taste, 0.45)).detail().on(jelly);
    for (int i = 0; i < 16; ++i) {  // fruit, and what bubbles are left
        // Places are strewn over a rectangle although the jelly is a stair, so some may fall
        // outside and are left to on. Every third is a fruit: six of the sixteen, red and orange
        // by turns.
        const Point where = at(1 + scatter(i) * 20, 1.4 + scatter(i, 1) * 6);
        if (i % 3)
            d.circle(where, 5 + 7 * scatter(i, 2), lit(taste, 0.35)).detail().on(jelly);
        else
            d.ellipse(where, 20, 15, i % 2 ? orange : red, 40 * scatter(i, 3)).detail().on(jelly);
    }
    d.line_to(at(0.8, 1.3), at(0.8, 6), 6, lit(taste, 0.6)).detail().on(jelly);
}

void window(Drawing& d, const Moment& m) {  // who stays at home tonight
    // Frame 0 is the dark window with nobody in it. Frames 1 to 4 each put a shape before the
    // light, and a higher one would give a lit, empty room.
    const bool dark = m.frame == 0;
    const Color light = dark ? rgb(58, 40, 72) : rgb(244, 196, 104), shape = rgb(122, 62, 56);
    d.box(8, 8, 88, 98, cocoa, 3).depth(5);
    const Shape& pane = d.box(15, 15, 81, 91, light, 2).flat();
    switch (m.frame) {
        case 1:  // a tree
            // Three tiers, each wider than the one above: at y = 28 it reaches 10.8 to either
            // side, at 60 it reaches 23. Each is 30 high and starts 16 below the last, so they
            // overlap by 14.
            for (const double y : {28.0, 44.0, 60.0})
                d.polygon({{48, y - 10}, {48 + y / 2.6, y + 20}, {48 - y / 2.6, y + 20}}, shape)
                    .detail()
                    .on(pane);
            break;
        case 2:  // a cat
            d.ellipse({40, 78}, 15, 19, shape).detail().on(pane);
            d.circle({40, 56}, 11, shape).detail().on(pane);
            for (const double side : {-1.0, 1.0})
                d.polygon({{40 + side * 10, 56}, {40 + side * 9, 38}, {40 + side * 2, 48}}, shape)
                    .detail()
                    .on(pane);
            d.stroke(curve({{52, 88}, {66, 84}, {68, 68}}), {4, 3}, shape).detail().on(pane);
            break;
        case 3:  // candles
            for (const double x : {30.0, 48.0, 66.0}) {
                d.box(x - 4, 64, x + 4, 91, shape).detail().on(pane);
                d.ellipse({x, 56}, 4, 8, cream).detail().on(pane);
            }
            break;
        case 4:  // somebody
            d.circle({50, 52}, 14, shape).detail().on(pane);
            d.ellipse({50, 92}, 24, 28, shape).detail().on(pane);
            break;
        default:
            break;
    }
    // The bars come after the switch so that they cross in front of whoever is inside.
    d.line_to({48, 15}, {48, 91}, 2, cocoa).detail();
    d.line_to({15, 50}, {81, 50}, 2, cocoa).detail();
    d.part();
    d.box(3, 96, 93, 106, smoke, 3).depth(3);
    d.blob({{2, 98}, {10, 88}, {34, 93}, {60, 87}, {88, 91}, {94, 99}}, snow).flat();
}

// A new outline needs its size changed here too: the snowman's 49 by 7 cells make 1568 by 224.
const Table<Motif> pictures{
    {"strongcold_window", window, 96, 112},
    {"strongcold_slice", slice, 768, 288},
    {"strongcold_gingerbread", gingerbread, 1472, 128},
    {"strongcold_snowman", snowman, 1568, 224},
    {"strongcold_fallentree", fallen_tree, 1376, 192},
    {"strongcold_cane", cane, 1088, 160},
};

}  // namespace

}  // namespace art

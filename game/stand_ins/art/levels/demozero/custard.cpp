/*
 * Draws the backdrop with the cup of custard, a paler one of the man behind it, and two small
 * pictures, a noodle and a meatball. The two backdrops measure in the units of their room and pass
 * positions through in, while radii, stroke widths and depths go to the drawing as they are.
 * Shapes are laid from back to front with d.part() between groups, so the order of the lines is
 * the order of the layers. The table at the end ties each picture to its name.
 */
#include <cmath>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A cup of custard as wide as its room, what floats in it, and whoever is about to drink it
namespace art {

namespace {

constexpr Color glaze = rgb(96, 160, 168);
constexpr Color wafer = rgb(236, 186, 110);
constexpr Color filling = rgb(134, 78, 52);
// The same mix that pale makes of skin in drinker, so the fingers on the wafer match his hand;
// change both together.
constexpr Color finger = mix(skin, rgb(240, 196, 160), 0.5);

void custard(Drawing& d, const Moment&) {
    const half::InRoom in{28, 5};
    // the cup
    footing(d,
            in({{30, 40},
                {38, 40},
                {38, 54},
                {222, 54},
                {222, 40},
                {232, 40},
                {230, 54},
                {222, 63},
                {42, 63},
                {32, 54}}),
            glaze, 6)
        .depth(18);
    d.stroke({in(34, 52), in(43, 58.6), in(221, 58.6), in(228, 51)}, {9}, cream).detail();
    for (int i = 0; i < 28; ++i) d.circle(in(50.0 + i * 6.2, 56.4), 8, cream).detail();
    // The test on x widens the right rim only: the left one runs from 30 to 38, the right one from
    // 222.4 to 231.4.
    for (const double x : {30.0, 222.4}) in.box(d, x, 40, x + 8 + (x > 100), 41.2, cream, 5).depth(4);
    d.part();
    // wafers
    const Shape& block = in.box(d, 122, 39, 176, 54, wafer, 4).depth(8);
    // Bands 1.4 high at a step of 3.6: the first from 41.6 to 43, the last from 52.4 to 53.8, just
    // above the block's foot at 54. They stick out by 2 at both sides and are tied to the block by
    // .on(block).
    for (int i = 0; i < 4; ++i)
        in.box(d, 120, 41.6 + i * 3.6, 178, 43 + i * 3.6, filling, 0).detail().on(block);
    for (int i = 0; i < 26; ++i)
        d.line_to(in(123.0 + i * 2, 39.4), in(124.4 + i * 2, 41.2), 1.6, shaded(wafer, 0.2))
            .detail()
            .on(block);
    d.part();
    const Shape& tube = in.box(d, 156, 32, 168, 38, wafer, 6).depth(9);
    for (int i = 0; i < 7; ++i)
        d.line_to(in(155.0 + i * 2.2, 38), in(158.0 + i * 2.2, 32), 4, filling).detail().on(tube);
    d.part();
    // one is being dipped
    const Shape& dipped = in.box(d, 211, 28, 214, 37, wafer, 4).depth(5);
    for (const double x : {211.9, 213.1}) d.line_to(in(x, 27), in(x, 38), 3, filling).detail().on(dipped);
    d.part();
    // A finger starts where the one before it ends, 28.4 to 30.1 and then 30.1 to 31.8, so the
    // d.part() in the loop is what keeps them apart.
    for (int i = 0; i < 3; ++i) {
        in.box(d, 212.4, 28.4 + i * 1.7, 216.6, 30.1 + i * 1.7, finger, 12).depth(5);
        d.part();
    }
    d.part();
    // the spoon
    d.stroke({in(92, 41.4), in(106.6, 26.6), in(109, 26.2)}, {14}, steel).depth(6);
    footing(d, in({{86, 40}, {92, 40}, {107, 25}, {110, 25}, {110, 27}, {107.4, 27}, {93, 42}, {86, 42}}),
            smoke, 8)
        .depth(6);
    d.ellipse(in(88, 41.6), 40, 13, smoke).depth(6);
    in.box(d, 86, 40, 92, 41, cream, 3).detail();
    d.part();
    // sweets on the belt, and a press for them
    in.box(d, 71.6, 4, 75.4, 12, smoke, 3).depth(7);
    in.box(d, 70, 10.6, 77, 14, steel, 6).depth(9);
    for (const double x : {71.6, 73.5, 75.4}) d.circle(in(x, 12.3), 5, red).depth(2);
    d.part();
    const Shape& bar = in.box(d, 150, 9, 153, 15.2, filling, 6).depth(7);
    for (const double y : {10.5, 12.0, 13.5})
        d.line_to(in(150, y), in(153, y), 2.4, shaded(filling, 0.3)).detail().on(bar);
    d.line_to(in(151.5, 9), in(151.5, 15), 2.4, shaded(filling, 0.3)).detail().on(bar);
    // The wrapper comes after the grooves and so covers the one at y 13.5 and part of the one at
    // 12.
    d.polygon(in({{149.8, 12.6}, {153.2, 11.8}, {153.2, 15.4}, {149.8, 15.4}}), red).detail().on(bar);
}

// Behind the players, and pale. What goes in at one of his ears comes out of the other.
void drinker(Drawing& d, const Moment&) {
    const half::InRoom in{76, 16};
    constexpr double middle = 127, ear = 12;
    const auto pale = [](Color color) { return mix(color, rgb(240, 196, 160), 0.5); };
    d.line = pale(bark);
    d.stroke(curve({in(216, 32), in(219, 37), in(219, 48)}), {46}, pale(skin)).depth(10);
    d.part();
    d.blob(in({{100, 51}, {104, 42}, {116, 38}, {138, 38}, {150, 42}, {154, 51}}), pale(red)).depth(12);
    d.part();
    // The ears stand at 115 and 139 and go in before the head, which overlaps them. The shift of 6
    // is added after in, so it is in the drawing's units, and side turns it outwards.
    for (const double side : {-1.0, 1.0}) {
        const Point at = in(middle + side * ear, 21.4);
        d.ellipse(at, 46, 62, pale(skin)).depth(9);
        d.ellipse(at + Point{side * 6, 0}, 27, 38, pale(bark)).flat();
        d.part();
    }
    d.blob(in({{118, 38},
               {116.4, 30},
               {117, 20},
               {121, 16.8},
               {127, 16.2},
               {133, 16.8},
               {137, 20},
               {137.6, 30},
               {136, 38},
               {127, 41}}),
           pale(skin))
        .depth(16);
    d.part();
    for (int i = 0; i < 6; ++i) d.circle(in(119.0 + i * 3.2, 18.2), 30, pale(rust)).depth(8);
    d.part();
    d.ellipse(in(middle, 29.6), 40, 30, pale(rose)).depth(9);
    for (const double side : {-1.0, 1.0})
        d.circle(in(middle + side * 7, 32), 30, pale(red)).detail().see_through(0.4);
    d.part();
    d.ellipse(in(middle, 35.4), 34, 24, pale(brick)).flat();
    // Four fingers 4 wide at a step of 4.4, which leaves 0.4 between them.
    for (int i = 0; i < 4; ++i) {  // one hand holds the cup
        d.part();
        in.box(d, 82 + i * 4.4, 40, 86 + i * 4.4, 50, pale(skin), 26).depth(9);
    }
}

// What comes out of that ear, too
void noodle(Drawing& d, const Moment& m) {
    const double y = m.height / 2;
    std::vector<Point> strand;
    // The width has to be above 16: then the strand gets at least its point at x 6, which
    // strand.back() needs for the loose end.
    for (double x = 6; x < m.width - 10; x += 24) strand.push_back({x, y + 2.4 * std::sin(x / 37)});
    d.stroke(curve(strand), {7}, lemon).depth(4);
    d.part();
    d.stroke(curve({strand.back(), strand.back() + Point{15, 6}, strand.back() + Point{10, 17}}), {7}, lemon);
}

void meatball(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.circle(middle, m.width * 0.44, filling).depth(10);
    for (int i = 0; i < 12; ++i)
        d.ellipse(middle + towards(360 * scatter(i, 71)) * (36 * scatter(i, 72)), 5, 3.6,
                  shaded(filling, 0.2), 50 * scatter(i))
            .detail();
    d.part();
    // The sauce has fixed corners, while the ball under it grows with m.width; a picture of
    // another size needs new numbers here.
    d.blob({{18, 34}, {34, 12}, {62, 10}, {82, 34}, {70, 30}, {62, 44}, {50, 30}, {36, 40}}, red).depth(4);
    paint_eyes(d, {m.width / 2, 56}, 18, 12, {-0.9, 0});
}

const Table<Motif> pictures{
    {"demozero_custard", custard},
    {"demozero_drinker", drinker},
    {"demozero_noodle", noodle},
    {"demozero_meatball", meatball},
};

}  // namespace

}  // namespace art

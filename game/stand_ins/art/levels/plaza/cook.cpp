/*
 * Draws a giant cook in pieces: head, arm, chest, shirt, heart and rib, and the pizza he turns on
 * a finger. The table at the end gives each piece its name and its size. The large pieces are
 * measured in cells, so that their outlines meet the grid, and the small ones in plain picture
 * units. Only the heart and the pizza change with the Moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A cook as large as a house, who holds out his arms: one runs over them.
namespace art {

namespace {

constexpr Color apron = rgb(238, 240, 246), flesh = rgb(236, 168, 124), hair = rgb(58, 38, 52);

void head(Drawing& d, const Moment&) {
    constexpr double wide = 20 * cell, middle = wide / 2, hat = 6 * cell;
    // The face starts 8 above the lower edge of the hat, which is drawn later and covers the seam.
    d.polygon({{0, hat - 8}, {wide, hat - 8}, {wide, 10 * cell + 90}, {0, 10 * cell + 90}}, flesh, 10)
        .depth(26);
    for (const double side : {-1.0, 1.0}) {  // curls
        d.circle({middle + side * 286, hat + 40}, 36, hair).flat();
        d.circle({middle + side * 292, hat + 92}, 28, hair).flat();
    }
    d.part();
    paint_eyes(d, {middle, hat + 60}, 62, 40, {0, -0.8});  // at whoever runs over his hat
    d.part();
    for (const double side : {-1.0, 1.0})
        d.stroke(
             curve({{middle, hat + 168}, {middle + side * 90, hat + 190}, {middle + side * 170, hat + 130}}),
             {26, 26, 24, 18, 8}, hair)
            .flat();
    d.part();
    // The nose comes after the moustache, whose two halves start from the same point in the
    // middle, and so hides most of the join.
    d.ellipse({middle, hat + 126}, 66, 44, lit(flesh, 0.15)).depth(14);
    d.part();
    d.polygon(
         {{0, 4 * cell}, {4 * cell, 0}, {16 * cell, 0}, {20 * cell, 4 * cell}, {20 * cell, hat}, {0, hat}},
         apron, 2)
        .depth(22);
    for (int i = 1; i < 6; ++i)
        d.line_to({i * 106.0, 4 * cell}, {i * 106.0 + (i - 3) * -14, 40}, 3, shaded(apron, 0.2)).detail();
    d.box(0, 4 * cell + 20, wide, hat, lit(apron), 4).depth(6);
}

// From the fingertips to the shoulder
void arm(Drawing& d, const Moment&) {
    // Takes the place of the common helper inside this function. Heights count from the top of the
    // hand, and the 5 added brings the shoulder, at -5, to the top edge of the picture.
    const auto at = [](double x, double y) { return Point{x * cell, (y + 5) * cell}; };
    // The lower edge repeats the upper one three cells further down, so the sleeve is equally
    // thick throughout. It meets the hand at x = 4 without a step.
    footing(d,
            {at(4, 0), at(10, -3), at(18, -3), at(22, -5), at(28, -5), at(28, -2), at(22, -2), at(18, 0),
             at(10, 0), at(4, 3)},
            apron, 2)
        .depth(18);
    d.part();
    d.box(3.4 * cell, 5 * cell, 5 * cell, 8 * cell, lit(apron), 4).depth(6);
    d.part();
    footing(d, {at(0, 0), at(4, 0), at(4, 3), at(0, 3)}, flesh, 14).depth(12);
    for (int i = 1; i < 4; ++i) d.line_to(at(0.1, i * 0.75), at(2.3, i * 0.75), 2, shaded(flesh)).detail();
}

void chest(Drawing& d, const Moment&) {
    d.polygon({at(0, 2), at(2, 2), at(6, 0), at(26, 0), at(30, 2), at(32, 2), at(32, 4), at(0, 4)}, apron, 2)
        .depth(12);
    d.polygon({at(12, 1), at(20, 1), at(16, 3.7)}, red, 6).depth(8);
    for (const double x : {5.0, 27.0}) d.circle(at(x, 2.9), 16, honey);
}

void shirt(Drawing& d, const Moment&) {
    // Starts 40 above the picture, so no upper outline shows where the shirt goes on under the
    // chest.
    d.box(0, -40, 32 * cell, 8 * cell, apron, 2).flat();
    d.line_to({16 * cell, 0}, {16 * cell, 8 * cell}, 2.5, shaded(apron)).detail();
    for (const double y : {1.5, 4.0, 6.5}) d.circle({17 * cell, y * cell}, 15, honey).flat();
}

void heart(Drawing& d, const Moment& m) {
    const double size = 1 + 0.08 * m.wave();
    // Scales about 96,96, the middle of the picture, so the heart beats in place. The widths of
    // the strokes do not scale with it.
    const auto at = [&](double x, double y) { return Point{96 + x * size, 96 + y * size}; };
    d.stroke({at(-14, -50), at(-30, -90)}, {13, 12}, grape);
    d.stroke({at(14, -50), at(34, -92)}, {13, 12}, red);
    d.part();
    d.blob({at(0, -34), at(-34, -62), at(-70, -28), at(-50, 26), at(0, 72), at(50, 26), at(70, -28),
            at(34, -62)},
           red)
        .depth(18);
    d.stroke(curve({at(-44, -26), at(-36, -40), at(-20, -42)}), {6, 6}, rose).detail();
}

void rib(Drawing& d, const Moment&) {
    d.stroke(curve({{14, 4}, {50, 60}, {52, 150}, {18, 250}}), {10, 11, 10, 7}, lit(smoke, 0.5));
}

void pizza(Drawing& d, const Moment& m) {  // seen from the side, and turning
    d.line_to({256, 60}, {256, 180}, 15, flesh);
    d.part();
    d.ellipse({256, 30}, 250, 26, honey).depth(10);
    for (int i = 0; i < 8; ++i) {
        // In one beat the slices move on by one place of eight. Since they look alike, the picture
        // at the end of the beat matches the start and the turning has no jump.
        const double turn = (i / 8.0 + m.beat / 8) * 2 * pi;
        // Slices on the far side are left out. The limit is a little below zero, so they do not
        // vanish right at the left and right ends.
        if (std::sin(turn) > -0.2)
            d.ellipse({256 + std::cos(turn) * 205, 26 + std::sin(turn) * 12}, 24, 7, red).flat();
    }
}

const Table<Motif> pictures{
    {"giantcook_head", head, 640, 416},    {"giantcook_arm", arm, 896, 256},
    {"giantcook_chest", chest, 1024, 128}, {"giantcook_shirt", shirt, 1024, 256},
    {"giantcook_heart", heart, 192, 192},  {"giantcook_rib", rib, 64, 256},
    {"giantcook_pizza", pizza, 512, 192},
};

}  // namespace

}  // namespace art

/*
 * Draws one man from the shoes up to the cap, then his arms, and last the sheet of paper in one
 * hand. Nearly everything is set out in room coordinates, with y growing downwards, which `in`
 * turns into points of the picture. Only the paper has coordinates of its own. The wave of the
 * moment lifts one hand and tilts the paper, and the rest stands still.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The stairs are sold, and he has come for them. Whoever is still on them is in his way.
namespace art {

namespace {

using half::InRoom;

constexpr Color overall = rgb(92, 108, 88), vest = rgb(232, 226, 210), cap = rgb(196, 78, 64);

void removal_man(Drawing& d, const Moment& m) {
    constexpr InRoom in{1, 31};
    const double heave = m.wave() * 0.5;
    // Mirrored about x = 22: the legs span 9 to 19 and 25 to 35, and the shoes reach outwards to 5
    // and 39.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        in.box(d, 22 + side * 8 - 5, 70, 22 + side * 8 + 5, 86, overall, 8).depth(12);
        d.part();
        d.blob(in({{22 + side * 3, 88}, {22 + side * 3, 84.6}, {22 + side * 13, 84}, {22 + side * 17, 88}}),
               bark)
            .depth(7);
    }
    d.part();
    d.blob(in({{8, 74}, {8, 58}, {14, 53}, {30, 53}, {36, 58}, {36, 74}, {22, 77}}), vest).depth(22);
    d.part();
    d.polygon(in({{12, 62}, {32, 62}, {36, 76}, {8, 76}}), overall, 8).depth(12);
    for (const double x : {13.6, 28.4}) {
        in.box(d, x, 54, x + 2.2, 64, overall, 4).detail();
        d.circle(in(x + 1.1, 63), 7, honey).detail();
    }
    d.part();
    d.blob(in({{14, 48}, {15, 40}, {22, 37.4}, {29, 40}, {30, 48}, {26, 54}, {18, 54}}), skin).depth(14);
    d.part();
    d.blob(in({{12.6, 42}, {15, 37}, {22, 34.6}, {29, 37}, {31.4, 42}, {38, 43}, {22, 41.4}}), cap).depth(8);
    paint_text(d, "GONE", in(18, 37.8), 30, cream);
    for (const double x : {19.6, 27.0}) {
        d.circle(in(x, 44.6), 17, cream).flat();
        d.circle(in(x + 0.7, 44.4), 7, ink).detail();
        d.line_to(in(x - 1.4, 42.6), in(x + 1.4, 42.9), 4, bark).detail();
    }
    d.part();
    d.circle(in(24.6, 47), 20, rose).depth(5);
    d.stroke(curve({in(20, 50.6), in(23.4, 49.8), in(27, 50.6)}), {4}, bark).detail();
    for (int i = 0; i < 5; ++i) d.circle(in(18 + i * 2.2, 52.4 - i % 2 * 0.5), 2, shaded(skin)).detail();
    d.part();  // what he has got already
    // Only the last point takes the heave, so the hand moves while shoulder and elbow stay put.
    d.stroke(curve({in(33, 58), in(41, 56), in(43, 46 + heave)}), {40, 34, 25}, skin).depth(9);
    d.part();
    d.stroke(curve({in(11, 58), in(4, 62), in(6, 70)}), {40, 34, 25}, skin).depth(9);
    d.part();
    // From here on points are measured from the hand and turn with the paper, so `in` no longer
    // applies. The place is not set back: anything drawn after the paper would turn with it.
    d.place = Placement().at(in(6.6, 72)).turned(-8 + m.wave() * 3);
    d.box(-34, -44, 40, 46, cream, 4).depth(6);
    paint_text(d, "PAID", {-26, -34}, 22, red);
    for (int i = 0; i < 4; ++i) d.line_to({-24, -2.0 + i * 11}, {30, -2.0 + i * 11}, 2, slate).detail();
}

const Table<Motif> pictures{{"mansion_removal", removal_man}};

}  // namespace

}  // namespace art

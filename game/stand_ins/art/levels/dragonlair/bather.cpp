/*
 * Paints a bathing dragon as three motifs: feet, middle and head. Each has its own InRoom origin
 * but is written in coordinates of the same room, so the pieces keep their places relative to each
 * other. The middle and the head start with a footing, and most of their details are tied to the
 * shape it returns. Later shapes cover earlier ones, so the order of the calls matters; only one
 * foot moves.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A dragon as long as a room lies in hot sauce: feet in the first pool, belly in the second, head in the
// third.
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(250, 190, 72), belly = rgb(255, 226, 150), cap = rgb(240, 132, 168),
                cucumber = rgb(150, 204, 96);

void feet(Drawing& d, const Moment& m) {
    constexpr InRoom in{33, 8};
    for (const double x : {37.6, 50.6}) {
        // Only the foot at 37.6 wags. The wag is added to the upper points and not to those at 15
        // and 19, so the foot bends while its base stays put.
        const double wag = x < 45 ? m.wave() * 0.4 : 0;
        d.part();
        d.blob(in({{x - 3.2, 19},
                   {x - 3.6, 15},
                   {x - 3.4 + wag, 11.6},
                   {x + wag, 10.8},
                   {x + 3.4 + wag, 11.6},
                   {x + 3.6, 15},
                   {x + 3.2, 19}}),
               hide)
            .depth(12);
        d.blob(in({{x - 1.8, 18.6}, {x - 2.2, 15}, {x + wag * 0.5, 13.4}, {x + 2.2, 15}, {x + 1.8, 18.6}}),
               belly)
            .detail();
        for (int toe = -1; toe <= 1; ++toe) {
            // The toes stand 2.5 apart and the middle one is 0.6 higher: for the still foot at
            // 50.6 they are at 48.1, 50.6 and 53.1.
            const double at = x + toe * 2.5 + wag, top = toe == 0 ? 10.4 : 11;
            d.part();
            // Claws come before the toe's circle, which covers their base. Those of the second
            // foot get the colour of the bathing cap.
            d.polygon(in({{at - 0.6, top - 0.8}, {at, top - 1.9}, {at + 0.6, top - 0.8}}),
                      x > 45 ? cap : cream, 3)
                .depth(3);
            d.part();
            d.circle(in(at, top), 19, hide).depth(5);
            d.circle(in(at, top + 0.3), 10, belly).detail();
        }
    }
}

// An island that breathes out now and then. One rides over it.
void middle(Drawing& d, const Moment&) {
    constexpr InRoom in{135, 18};
    const Shape& round =
        footing(d, in({{142, 30.6}, {144, 29}, {158, 22}, {172, 22}, {179, 29}, {180, 30.6}}), hide, 2)
            .depth(9);
    // Reaches down to 32, past the outline's end at 30.6, and is therefore tied to it.
    d.blob(in({{151, 32}, {155, 27}, {160, 23.8}, {165, 23}, {170, 24.2}, {173, 27.4}, {175, 32}}), belly)
        .detail()
        .on(round);
    d.ellipse(in(165, 26.4), 10, 13, shaded(belly, 0.45)).detail();
    for (const double x : {158.4, 171.0}) d.ellipse(in(x, 23.4), 9, 6, shaded(hide, 0.2)).detail().on(round);
    // The foam runs from 143 to 179.3, nearly the full width of the outline, and comes last so
    // that it covers the lower edge.
    for (int i = 0; i < 12; ++i) {  // foam
        d.part();
        d.circle(in(143 + i * 3.3, 30.2 + scatter(i) * 0.5), 10 + scatter(i, 2) * 11, cream).depth(5);
    }
}

void head(Drawing& d, const Moment&) {
    constexpr InRoom in{267, 24};
    const Shape& face = footing(d,
                                in({{268, 36},
                                    {269, 35},
                                    {271, 35},
                                    {285, 28},
                                    {288, 28},
                                    {294, 31},
                                    {303, 31},
                                    {303, 37},
                                    {268, 37}}),
                                hide, 2)
                            .depth(6);
    d.polygon(in({{268, 37}, {272, 35.8}, {283, 33}, {292, 37}}), belly, 6).detail().on(face);
    // Equal widths keep the line even from end to end. Their number fits five points with five
    // steps in each of the four gaps, plus one: 21.
    d.stroke(curve({in(275.4, 33.2), in(280, 33.6), in(285, 33.4), in(289, 32), in(290.4, 30.6)}),
             std::vector<double>(21, 3.2), shaded(hide, 0.6))
        .detail()
        .on(face);  // he smiles
    d.ellipse(in(283.4, 30.4), 14, 7, shaded(hide, 0.6), -26).detail().on(face);
    // Width and height use the same scatter value, so a large spot is large both ways: 0.5 gives
    // 8.5 by 6.
    for (int i = 0; i < 9; ++i)
        d.ellipse(in(277 + scatter(i) * 22, 32.4 + scatter(i, 2) * 3.4), 5 + scatter(i, 3) * 7,
                  4 + scatter(i, 3) * 4, shaded(hide, 0.18))
            .detail()
            .on(face);
    d.part();
    // Starts at 301, while the face runs on to 303; it has to come after the face to cover that
    // edge.
    const Shape& rubber =
        footing(d, in({{301, 31}, {309, 27}, {310, 27}, {310, 37}, {301, 37}}), cap, 2).depth(8);
    // Four dots to a row, with odd rows moved by 1. The whole-number division must come before the
    // doubling: i = 5 gives row 1 and a height of 32.4, where i / 2.0 would give 32.9.
    for (int i = 0; i < 14; ++i)
        d.circle(in(302.6 + (i % 4) * 2.2 + (i / 4 % 2), 30.4 + i / 4 * 2), 8, cream).detail().on(rubber);
    d.part();
    for (double y = 31.6; y < 37; y += 1.1) d.circle(in(301, y), 10, lit(cap, 0.4)).flat();  // its frill
    for (const double x : {298.15, 298.85})  // for whoever comes up out of the cellar
        d.line_to(in(x, 31.2), in(x, 37), 2.5, rust).detail();
    // Rungs between the two rails just drawn; both use 298.15 and 298.85 and must be moved
    // together.
    for (double y = 31.6; y < 37; y += 0.6)
        d.line_to(in(298.15, y), in(298.85, y), 1.8, shaded(hide, 0.35)).detail();
    paint_bend(d, in(292.6, 32.8), 20, 7, 3.4, shaded(hide, 0.7));
    for (const double x : {291.6, 292.6, 293.6})
        d.line_to(in(x, 33.2), in(x - 0.3, 34), 2, shaded(hide, 0.7)).detail();
    d.part();  // a slice for each eye; one has slipped
    // The box wants four separate numbers, so each corner is converted twice, once for x and once
    // for y.
    d.box(in(296, 29).x, in(296, 29).y, in(298, 31).x, in(298, 31).y, shaded(cucumber, 0.35), 9).depth(3);
    d.circle(in(297, 30), 12.5, lit(cucumber, 0.3)).detail();
    for (int i = 0; i < 6; ++i) d.ellipse(in(297, 30) + towards(i * 60) * 7, 2.4, 1.6, cream).detail();
}

const Table<Motif> pictures{
    {"dragonlair_bathfeet", feet}, {"dragonlair_bathbelly", middle}, {"dragonlair_bathhead", head}};

}  // namespace

}  // namespace art

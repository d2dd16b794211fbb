/*
 * Draws the pieces of a serenade: the song as a stave to slide down, the singer, the lady at her
 * window, a laid table, a railing and a roof sign. The larger scenes each set up their own frame
 * called in, whose two numbers lie just before the coordinates used with it; those pictures carry
 * no size in the table. The small ones are drawn in plain units and do carry a size. One function
 * serves both the singing and the jilted man, and asks the Moment which of the two is wanted.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He sings to her balcony, and players slide down his song. She had ordered a pizza.
namespace art {

namespace {

using half::InRoom;

constexpr Color marble = rgb(244, 232, 222), velvet = rgb(112, 60, 128), mandolin = rgb(206, 118, 62),
                curls = rgb(70, 44, 50), plaster = rgb(238, 176, 140);

void stave(Drawing& d, const Moment&) {
    constexpr InRoom in{36, 14};
    for (int line = 0; line < 5; ++line) {
        // The lines are 0.72 apart on the upper level and 0.8 of that on the lower one, so the
        // stave narrows a little on its way down.
        const double down = line * 0.72;
        d.stroke(in({{38, 18.1 + down}, {54, 18.1 + down}, {74, 28.1 + down * 0.8}, {92, 28.1 + down * 0.8}}),
                 {2.4}, ink)
            .detail();
    }
    d.stroke(curve({in(40.4, 22.4), in(39.2, 21.6), in(40.6, 19.4), in(41.4, 17), in(40.6, 15.6), in(40, 17),
                    in(41, 22), in(40.2, 23.2)}),
             {3.4}, ink)
        .detail();
    for (int i = 0; i < 9; ++i) {
        // The notes follow the bend of the stave: level up to 54, then falling one for every two
        // across, and level again from 74. For i = 5, x is 45 + 23 + 1 = 69 and top is 18.6 + 7.5
        // = 26.1; i % 3 then drops the head by another 1.4, to 28.2.
        const double x = 45 + i * 4.6 + i % 2, top = x < 54 ? 18.6 : x < 74 ? 18.6 + (x - 54) / 2 : 28.6;
        const Point head = in(x, top + 0.7 + i % 3 * 0.7);
        d.ellipse(head, 8, 6, grape, -20).detail();
        d.line_to(head + Point{7, -2}, head + Point{7, -34}, 1.6, grape).detail();
    }
}

void note(Drawing& d, const Moment&) {
    d.polygon({{30, 4}, {60, 16}, {62, 34}, {36, 22}}, grape, 3).flat();
    d.line_to({33, 6}, {33, 74}, 5, grape);
    d.part();
    d.ellipse({22, 78}, 20, 15, grape, -16).depth(5);
}

void romeo(Drawing& d, const Moment& m) {
    // Read once and used for eyes, brows, mouth, movement and speech, so that the mood can't be
    // mixed.
    const bool jilted = m.says("jilted");
    constexpr InRoom in{66, 8};
    // Clipping at zero keeps the mouth at its smallest for the lower half of the wave; without it
    // the ellipse would shrink below its height of 14. Jilted, he neither sings nor sways.
    const double sings = jilted ? 0 : std::max(0.0, m.wave()), sways = jilted ? 0 : m.wave() * 3;
    d.part();
    d.blob(in({{96, 31.4}, {97, 29}, {104, 27}, {114, 27.4}, {120, 31.4}}), velvet).depth(16);
    for (int i = 0; i < 4; ++i) d.circle(in(101.4 + i * 3.4, 28), 24, cream).depth(5);  // his ruff
    // Everything on the head, down to the feather, is placed relative to this point, so it sways
    // as a whole. The sway is added after the conversion and is therefore in picture units. Cloak,
    // ruff, mandolin and hands don't follow it.
    const Point face = in(106, 21.6) + Point{sways, 0};
    d.part();
    d.blob({face + Point{-88, -8}, face + Point{-60, -78}, face + Point{30, -84}, face + Point{84, -30},
            face + Point{70, 60}, face + Point{0, 96}, face + Point{-64, 66}},
           skin)
        .depth(15);
    for (int i = 0; i < 5; ++i) d.circle(face + Point{74 + i % 2 * 14.0, -50 + i * 26.0}, 22, curls).flat();
    for (const double eye : {-52.0, 8.0})
        if (jilted) {
            d.circle(face + Point{eye, -20}, 18, cream).flat();
            d.circle(face + Point{eye - 2, -10}, 8, ink).detail();
            // The tear starts below the eye and sinks 40 units for each whole beat.
            d.ellipse(face + Point{eye - 8, 22 + m.beat * 40}, 6, 10, sky).flat();
        } else {
            paint_bend(d, face + Point{eye, -18}, 17, -10, 4);
        }
    for (const double brow : {-54.0, 10.0})
        d.stroke(curve({face + Point{brow - 18, jilted ? -44.0 : -50.0}, face + Point{brow, -58},
                        face + Point{brow + 18, jilted ? -58.0 : -50.0}}),
                 {4}, curls)
            .detail();
    d.part();
    d.ellipse(face + Point{-32, 10}, 16, 13, rose).depth(4);
    if (jilted)
        paint_bend(d, face + Point{-26, 52}, 24, -14, 5);
    else
        d.ellipse(face + Point{-34, 50}, 20, 14 + sings * 16, brick).flat();
    d.part();  // a beret, and what a beret needs
    d.blob({face + Point{-86, -52}, face + Point{-70, -104}, face + Point{20, -122}, face + Point{104, -84},
            face + Point{92, -50}, face + Point{0, -66}},
           red)
        .depth(12);
    d.stroke(curve({face + Point{60, -96}, face + Point{110, -140}, face + Point{150, -120}}), {6, 12, 4},
             cream)
        .depth(3);
    d.part();  // the mandolin
    // The neck comes before the belly so that the belly covers the joint, and the strings come
    // after both.
    d.stroke({in(108, 29), in(121, 24.6)}, {8}, bark).depth(3);
    // The box takes four separate numbers, so each corner is converted one axis at a time; the 0
    // only fills the place of the axis that is dropped.
    d.box(in(120, 23.4).x, in(0, 23.4).y, in(122.4, 0).x, in(0, 25.8).y, bark, 4).depth(3);
    d.part();
    d.blob(in({{96, 30.6}, {99, 26.8}, {105, 26}, {110.6, 28.4}, {106, 31.2}, {100, 32}}), mandolin).depth(8);
    d.circle(in(103.6, 28.8), 14, ink).flat();
    for (int i = -1; i < 2; ++i)
        d.line_to(in(98.6, 30 + i * 0.3), in(121, 24.6 + i * 0.3), 1, cream).detail();
    d.part();
    d.circle(in(101 + m.wave(3) * 0.4, 30.2), 19, skin).depth(5);
    d.circle(in(115, 26.8), 18, skin).depth(5);
    if (jilted) paint_speech(d, "SHE MEANT IT.", in(78, 24.4), 22, in(98, 28));
}

void juliet(Drawing& d, const Moment& m) {
    constexpr InRoom in{8, 1};
    // The glance has two positions and jumps between them when the wave changes sign, with no path
    // in between.
    const double look = m.wave() > 0 ? 0.9 : 0.2;
    d.part();
    in.box(d, 11, 2, 27, 16, plaster, 4).depth(9);
    d.part();
    d.stroke(in({{19, 8.4}, {19, 16}}), {80}, night).flat();
    // The side mirrors one shutter about the middle of the window at 19, giving centres at 12 and
    // 26. The slats run from 5 to 13.4, eight on each shutter.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        in.box(d, 19 + side * 7 - 1.6, 4, 19 + side * 7 + 1.6, 14.6, teal, 2).depth(4);
        for (double y = 5; y < 14; y += 1.2)
            d.line_to(in(19 + side * 7 - 1, y), in(19 + side * 7 + 1, y), 2, shaded(teal)).detail();
    }
    d.part();
    d.blob(in({{14.6, 14.4}, {14.4, 7}, {19, 3.8}, {23.6, 7}, {23.4, 14.4}}), honey).depth(9);
    d.part();
    d.blob(in({{16, 9.4}, {16.6, 6.6}, {19, 5.8}, {21.4, 6.6}, {22, 9.4}, {19, 12.6}}), skin).depth(6);
    paint_eyes(d, in(19.1, 8.6), 17, 11, {look, 0.5});
    d.ellipse(in(19.2, 11), 9, 4 + std::max(0.0, m.wave(3)) * 4, red).detail();
    for (const double cheek : {17.2, 21.0}) d.circle(in(cheek, 10.2), 6, rose).detail();
    d.part();
    d.stroke(curve({in(14.8, 15), in(17, 13.4), in(20, 14.2), in(23, 15)}), {13}, rose).depth(4);
    d.part();
    in.box(d, 12.4, 14.6, 25.6, 16, marble, 3).depth(4);
    paint_speech(d, "JUST THE PIZZA!", in(27.6, 9.4), 22, in(22.4, 11));
}

void table(Drawing& d, const Moment& m) {
    constexpr InRoom in{124, 18};
    for (const double leg : {127.4, 136.6})
        d.line_to(in(leg, 29), in(leg + (leg < 130 ? -0.6 : 0.6), 31), 5, slate).flat();
    d.part();
    d.polygon(in({{127, 27.6}, {137, 27.6}, {137.4, 30}, {126.6, 30}}), red, 2).depth(4);
    // Steps of two paint cream over every other unit of the red cloth: 127 to 128, 129 to 130, and
    // so on to 136, leaving the last unit red.
    for (int i = 0; i < 10; i += 2) in.box(d, 127 + i, 27.6, 128 + i, 30, cream, 0).detail();
    d.part();
    d.line_to(in(132, 27.4), in(132, 22.6), 6, cream).depth(2);
    d.ellipse(in(132, 21.4), 6, 12 + m.wave(3) * 2, honey).flat();
    for (const double glass : {129.4, 134.6}) {
        d.part();
        d.line_to(in(glass, 27.4), in(glass, 25.4), 2, smoke);
        d.ellipse(in(glass, 24.6), 10, 13, brick).depth(3);
    }
}

void railing(Drawing& d, const Moment&) {
    // The outer posts stand 14 from either edge and the rails run the full 64, so copies set side
    // by side join without a gap in the rail.
    for (const double x : {14.0, 32.0, 50.0}) {
        d.part();
        d.stroke({{x, 14}, {x, 32}, {x, 54}}, {4, 8, 5}, marble).depth(3);
    }
    d.part();
    d.box(0, 0, 64, 14, marble, 3).depth(4);
    d.box(0, 53, 64, 64, marble, 2).depth(3);
}

void roof_sign(Drawing& d, const Moment& m) {
    // The sign blinks between two yellows as the wave changes sign.
    d.box(0, 2, 64, 64, m.wave() > 0 ? lemon : honey, 10).depth(6);
    paint_centred(d, "HOT", {33, 23}, 17, red);
}

const Table<Motif> pictures{{"serenade_stave", stave},
                            {"serenade_note", note, 64, 96},
                            {"serenade_singer", romeo},
                            {"serenade_jilted", romeo},
                            {"serenade_window", juliet},
                            {"serenade_table", table},
                            {"serenade_railing", railing, 64, 64},
                            {"serenade_roofsign", roof_sign, 64, 64}};

}  // namespace

}  // namespace art

/*
 * Draws a toothbrush with a face, a tube of toothpaste and a mirror, in plain drawing coordinates.
 * The first two move with the Moment, through waves of different rates, and the mirror stands
 * still. Hidden joints depend on the order: handle and bristles come before the head of the brush,
 * and the squirt before the nozzle.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What comes for whoever ran through that many sweets: the toothbrush
namespace art {

namespace {

constexpr Color plastic = rgb(52, 176, 190);
constexpr Color paste = rgb(246, 250, 255);

void toothbrush(Drawing& d, const Moment& m) {
    const double sway = 12 * m.wave(), scrub = 9 * m.wave(2);
    // The upper end is fixed under the head, and the sway grows downwards, from 0.4 of it at y 250
    // to all of it at 318, so the handle swings from the head.
    d.stroke(curve({{84, 120}, {80, 190}, {66 - sway * 0.4, 250}, {48 - sway, 318}}), {30, 24, 30, 22},
             plastic)
        .depth(9);
    d.part();
    for (int i = 0; i < 3; ++i)  // where one holds it
        d.circle({74 - i * 7.0 - sway * 0.2 * i, 214.0 + i * 22}, 12, paste).flat();
    d.part();
    for (int i = 0; i < 8; ++i) {
        // Neighbouring tips move in opposite directions around x 186, which makes the bristles
        // scrub.
        const double y = 34 + i * 13, tip = 186 + (i % 2 ? scrub : -scrub);
        d.box(104, y, tip, y + 12, i % 3 == 1 ? sky : paste, 5).depth(4);
    }
    d.part();
    d.box(54, 22, 120, 150, plastic, 26).depth(11);
    d.part();
    paint_eyes(d, {92, 72}, 15, 15, {0.8, 0.3});
    d.line_to({64, 44}, {86, 58}, 7, ink).detail();
    d.line_to({118, 42}, {98, 58}, 7, ink).detail();
    d.polygon({{68, 112}, {112, 104}, {116, 128}, {76, 132}}, ink, 7).flat();
    for (int i = 0; i < 4; ++i)
        d.box(72 + i * 10.5, 109 - i * 1.6, 81 + i * 10.5, 118 - i * 1.6, cream, 2).flat();
    d.part();
    // foam, and the stripe that it came with
    d.stroke(curve({{112, 32}, {132, 20}, {150, 32}, {168, 21}, {186, 34}}), {20, 24, 14}, paste).depth(6);
    d.stroke(curve({{114, 30}, {132, 20}, {150, 30}, {168, 21}, {182, 30}}), {5}, red).detail();
    d.part();
    for (int i = 0; i < 9; ++i) {
        // scatter gives each drop its own phase, so they don't fall together. Halfway, at 0.5, a
        // drop is at y 175 and 15.6 big; it shrinks to about 7 before it starts again at the top.
        const double drop = std::fmod(m.beat + scatter(i, 5), 1.0);
        d.circle({118 + 74 * scatter(i, 3), 140 + 70 * drop}, 24 * (1 - drop * 0.7), paste).depth(3);
    }
}

// Comes towards runners: flat enough to be jumped, and to be slid under
void toothpaste(Drawing& d, const Moment& m) {
    const double squirt = 10 * m.wave(2), shiver = 2 * m.wave(3);
    d.stroke(curve({{128, 52}, {150, 50 - squirt * 0.4}, {172, 56 + squirt}, {190 + squirt, 50}}),
             {13, 16, 13, 8}, paste)
        .depth(5);
    // Repeats the curve of the paste with the same squirt terms and ends 4 sooner. If only one of
    // them changes, the stripe leaves the paste.
    d.stroke(curve({{130, 52}, {150, 50 - squirt * 0.4}, {172, 56 + squirt}, {186 + squirt, 50}}), {4}, red)
        .detail();
    d.part();
    // shiver pushes top and bottom of the left end towards each other, as if squeezed; the nozzle
    // side is fixed. The red band adds the same shiver to stay on the tube.
    d.polygon({{8, 14 + shiver},
               {18, 12 + shiver},
               {104, 26},
               {118, 40},
               {118, 64},
               {104, 78},
               {18, 92 - shiver},
               {8, 90 - shiver}},
              paste, 7)
        .depth(10);
    d.polygon({{24, 15 + shiver}, {46, 18}, {46, 86}, {24, 90 - shiver}}, red, 2).flat();
    d.part();
    d.box(112, 38, 130, 66, plastic, 4).depth(5);
    d.part();
    paint_eyes(d, {82, 46}, 22, 14, {0.8, 0.2});
    d.line_to({58, 28}, {78, 36}, 5, ink).detail();
    d.line_to({106, 30}, {88, 36}, 5, ink).detail();
    d.polygon({{66, 62}, {102, 60}, {98, 72}, {72, 74}}, ink, 4).flat();
    for (int i = 0; i < 3; ++i) d.box(72 + i * 9.0, 62, 79 + i * 9.0, 67, cream, 1).flat();
}

// A bathroom mirror, at the beginning of the way home
void mirror(Drawing& d, const Moment&) {
    d.box(8, 8, 392, 190, plastic, 34).depth(12);
    d.part();
    d.box(28, 28, 372, 170, rgb(206, 236, 244), 22).flat();
    for (const double x : {60.0, 96.0}) d.line_to({x, 158}, {x + 90, 40}, 12, paste).detail();
    d.part();
    paint_centred(d, "DID YOU", {200, 50}, 40, red);
    paint_centred(d, "BRUSH?", {200, 106}, 48, red);
}

const Table<Motif> pictures{
    {"demozero_toothbrush", toothbrush},
    {"demozero_toothpaste", toothpaste},
    {"demozero_mirror", mirror},
};

}  // namespace

}  // namespace art

/*
 * Draws a mime who leans with both hands on a wall of air, and the signboard that announces his
 * act. His outlines are given in cells of the room and turned into picture points by one InRoom,
 * so they can be compared with other things in the same room. Parts are drawn from back to front:
 * legs, shirt, one arm, head and beret, then the other arm across them. The glove helper ends both
 * arms.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He leans on a wall that isn't there. In this wind everybody else has gone home. One runs up his back.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr Color powder = rgb(250, 244, 240), stripe = rgb(52, 56, 96), trousers = rgb(58, 50, 80);

void glove(Drawing& d, Point palm) {  // flat on nothing
    d.part();
    d.ellipse(palm, 10, 22, powder).depth(4);
    // The four fingers end 48, 35, 22 and 9 above the palm's middle, so they spread upwards along
    // the wall.
    for (int i = -2; i < 2; ++i) d.line_to(palm, palm + Point{-5, i * 13 - 22.0}, 5.5, powder);
}

void mime(Drawing& d, const Moment&) {
    // The room's cell 22, 36 is this picture's corner; moving it shifts the whole figure within
    // the picture.
    constexpr InRoom in{22, 36};
    d.outline = 2;
    d.part();  // the leg in front
    d.stroke({in(53, 62), in(46, 62.5), in(47, 70)}, {3.3 * cell, 3 * cell, 2.2 * cell},
             shaded(trousers, 0.25));
    d.part();
    footing(d, in({{40.6, 72}, {41, 69.6}, {45, 68.6}, {49.6, 68.6}, {49.6, 72}}), bark, 10).depth(5);
    d.part();  // the other one, and its shoe
    footing(d, in({{55, 56}, {67, 68}, {64, 71}, {57, 69}, {47, 61}}), trousers, 4).depth(12);
    d.part();
    footing(d, in({{64.6, 65.6}, {67, 68}, {75, 72}, {60.6, 72}, {62, 68}}), bark, 3).depth(8);
    d.part();
    const Shape& shirt =
        footing(d, in({{36, 45}, {44, 45}, {57, 58}, {49, 63.6}, {38, 54}, {35.6, 50}}), powder, 5).depth(12);
    // Every stripe runs 11 cells left and 11 down, and the next starts 2 right and 2 down, so they
    // stay parallel across the leaning back. They overshoot the shirt and are tied to it by on.
    for (int i = 0; i < 8; ++i)
        d.line_to(in(45 + i * 2.0, 43.6 + i * 2.0), in(34 + i * 2.0, 54.6 + i * 2.0), 0.42 * cell, stripe)
            .detail()
            .on(shirt);
    for (const double side : {-1.0, 1.0}) {  // braces
        const Point from = in(41 + side * 2, 45 - side), to = in(54 + side * 2, 59 - side * 2);
        d.line_to(from, to, 4, red).flat().on(shirt);
    }
    d.part();
    d.stroke({in(39, 54), in(33, 60), in(26.6, 61)}, {1.6 * cell, 1.3 * cell, 1 * cell}, powder).depth(5);
    // Both palms share x 25.8, here and in the last line: that common upright is what makes the
    // wall. Move one and it bends.
    glove(d, in(25.8, 60.4));
    d.part();  // the head
    const Shape& head =
        footing(d, in({{26, 42}, {35, 42}, {38, 45}, {37.6, 50}, {34, 53}, {29, 52.4}, {26, 49}}), powder, 20)
            .depth(12);
    d.polygon(in({{33.6, 42}, {36, 43}, {38.4, 45.4}, {38, 50}, {35.4, 49}, {34.8, 45.4}}), ink, 5)
        .detail()
        .on(head);
    for (const double x : {28.2, 32.0}) {
        d.part();
        d.ellipse(in(x, 46.4), 13, 17, cream).flat();
        // The pupils sit 0.4 cells to the left of the eyes' middle, towards the wall.
        d.circle(in(x - 0.4, 46.7), 6.5, ink).detail();
        d.line_to(in(x, 44.2), in(x, 45), 2, ink).detail();
        d.line_to(in(x, 47.9), in(x, 49.3), 2, ink).detail();
    }
    d.ellipse(in(33, 49.6), 13, 9, rose).detail().see_through(0.7);
    d.ellipse(in(29.6, 50.6), 7, 5, red).flat();
    d.part();  // his beret, with the road on it
    footing(
        d,
        in({{24.8, 39}, {25, 39}, {27, 41}, {34, 41}, {36.6, 43.6}, {35.6, 44.6}, {26, 43.8}, {24.6, 42.6}}),
        red, 5)
        .depth(6);
    d.part();
    d.stroke({in(40, 50), in(34, 55.4), in(27, 54.6)}, {1.7 * cell, 1.4 * cell, 1 * cell}, powder).depth(5);
    // Five stripes, at 0.15 to 0.95 of the way down the sleeve. Both edges move by the same
    // amount, so the stripes stay parallel.
    for (double share = 0.15; share < 1; share += 0.2)
        d.line_to(blend(in(39, 49), in(33, 54.4), share), blend(in(41.2, 51.4), in(35, 56.8), share), 3.4,
                  stripe)
            .detail();
    glove(d, in(25.8, 54));
}

void programme(Drawing& d, const Moment&) {
    // The posts start at 90, behind the board that ends at 130, so no gap shows between them.
    for (const double x : {40.0, 280.0}) d.line_to({x, 90}, {x, 190}, 7, bark);
    d.part();
    d.box(6, 6, 314, 130, honey, 6).depth(8);
    paint_centred(d, "TODAY", {160, 22}, 34, ink);
    paint_centred(d, "THE WALL", {160, 72}, 40, red);
}

const Table<Motif> pictures{{"gale_mime", mime, 864, 576}, {"gale_programme", programme, 320, 192}};

}  // namespace

}  // namespace art

/*
 * Draws a goblin who stirs with both hands, and a speech bubble for the same scene. The figure is
 * built from back to front: shawl, apron, ears, head, face, hat, then the arms over all of it. One
 * value, taken from the Moment's wave, moves pupils, hands and sticks together, and nothing is
 * kept between calls.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who stirs the five cauldrons below the castle, and has tasted what is missing
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(126, 176, 92), apron = rgb(232, 220, 200), shawl = rgb(120, 66, 112),
                soup = rgb(240, 146, 60);

void cook(Drawing& d, const Moment& m) {
    // Points that go through this share one scale with 116 and 1. Radii, widths and added Points,
    // such as the 15 by 10 of a stain, don't go through it and stay in units of the drawing.
    constexpr InRoom in{116, 1};
    const double stir = m.wave() * 1.4;
    d.part();
    d.blob(in({{121, 41}, {122, 28}, {128, 23}, {142, 23}, {148, 28}, {149, 41}}), shawl).depth(20);
    d.part();
    d.polygon(in({{128, 27}, {142, 27}, {145, 41}, {125, 41}}), apron, 8).depth(10);
    // The first entry has to name std::pair, since a list of bare braces gives the compiler no
    // type to deduce.
    for (const auto& [x, y] : {std::pair{130.0, 33.0}, {138.4, 30.6}, {140.0, 36.4}})
        d.ellipse(in(x, y), 15, 10, soup).detail().see_through(0.7);
    // Mirrored about x = 135, as all that comes in pairs here. The ears come before the head,
    // which covers their inner ends.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.blob(in({{135 + side * 7, 15},
                   {135 + side * 16, 10.6},
                   {135 + side * 18, 13},
                   {135 + side * 13, 19},
                   {135 + side * 7, 20}}),
               hide)
            .depth(7);
        d.circle(in(135 + side * 15.6, 14.4), 7, honey).depth(2);
    }
    d.part();
    d.blob(in({{125.6, 17},
               {127, 10.4},
               {135, 8},
               {143, 10.4},
               {144.4, 17},
               {141, 24},
               {135, 26.6},
               {129, 24}}),
           hide)
        .depth(15);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(135 + side * 3.7, 15);
        d.part();
        d.circle(eye, side < 0 ? 29 : 23, lemon).depth(4);
        // Both pupils add the same offset without the side, so they look the same way, along with
        // the stir.
        d.ellipse(eye + Point{stir * 3, 2}, 6, 14, ink).detail();
        // The inner end of each brow is the lower one: on the left it goes from -36 down to -24
        // towards the nose, on the right from -24 up to -36 away from it. That makes the frown.
        d.line_to(eye + Point{-24, -30 + side * 6}, eye + Point{24, -30 - side * 6}, 5, shaded(hide, 0.4))
            .detail();
    }
    d.part();
    d.blob(in({{133.4, 16}, {136.4, 16}, {139, 20.6}, {136, 22.4}, {132.6, 21}}), hide).depth(6);
    d.circle(in(137.4, 20), 4, shaded(hide, 0.3)).detail();
    d.stroke(curve({in(129, 22.4), in(134, 24), in(141, 21.6)}), {4}, ink).detail();
    d.polygon(in({{131, 23}, {132.4, 23.3}, {131.6, 21}}), cream, 1).detail();
    d.part();
    d.blob(in({{126, 11}, {124, 5}, {129, 2}, {134, 3.4}, {139, 1.4}, {145, 4.4}, {144, 11}, {135, 9}}),
           apron)
        .depth(9);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({in(135 + side * 13, 29), in(135 + side * 19, 32),
                        in(135 + side * (17 + stir * 0.4), 37)}),
                 {30, 25, 19}, shawl)
            .depth(7);
        d.part();
        // The ends shift by the stir in opposite directions, so the stick tilts about its middle
        // at y = 36, close to the hand at 37.
        d.line_to(in(135 + side * 17 + stir, 30), in(135 + side * 18 - stir, 42), 6, tan).depth(3);
        // Same point as the end of the sleeve above; change both together, or the hand comes off
        // the arm.
        d.circle(in(135 + side * (17 + stir * 0.4), 37), 16, hide).depth(4);
    }
}

void verdict(Drawing& d, const Moment&) { paint_speech(d, "NEEDS MORE HERO", {6, 6}, 30, {40, 108}); }

const Table<Motif> pictures{{"chateau_goblincook", cook}, {"chateau_verdict", verdict}};

}  // namespace

}  // namespace art

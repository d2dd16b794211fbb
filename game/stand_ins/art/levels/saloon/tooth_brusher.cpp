/*
 * Draws one picture, a large guest at his toothbrush, from the scarf at the back to the hat in
 * front. A single value, scrub, is added to everything that follows the brushing, so brush, hand
 * and pupils keep time.
 */
#include "game/stand_ins/art/ground.h"

// The largest guest of the saloon has a wobbly tooth, and all morning.
namespace art {

namespace {

using half::InRoom;

constexpr Color hat = rgb(150, 98, 62), stubble = rgb(214, 160, 128), foam = rgb(250, 252, 250),
                scarf = rgb(198, 66, 60);

void brusher(Drawing& d, const Moment& m) {
    constexpr InRoom in{99, 2};
    const double scrub = m.wave(2) * 1.5;
    d.part();
    d.polygon(in({{106, 17}, {110, 14.6}, {127, 14.6}, {131, 17}, {131, 20}, {106, 20}}), scarf, 8).depth(9);
    // i % 2 drops every other dot by 1, which makes a zigzag of the seven.
    for (int i = 0; i < 7; ++i) d.circle(in(109 + i * 3.2, 16.4 + i % 2), 5, cream).detail();
    d.part();
    d.blob(
         in({{108.4, 10}, {109, 6}, {118.5, 4.6}, {128, 6}, {128.6, 10}, {126, 16}, {118.5, 18}, {111, 16}}),
         skin)
        .depth(14);
    d.blob(in({{110, 11}, {118.5, 10}, {127, 11}, {125, 16}, {118.5, 17.4}, {112, 16}}), stubble).detail();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(118.5 + side * 4, 8);
        d.circle(eye, 22, cream).flat();
        d.circle(eye + Point{scrub * 2, 4}, 9, ink).detail();
        d.line_to(eye + Point{-18, -25}, eye + Point{18, -27}, 5, bark).detail();
    }
    d.part();
    d.ellipse(in(118.5, 10.2), 22, 15, lit(rose, 0.3)).depth(5);
    d.part();
    d.ellipse(in(118.5, 13.4), 58, 21, brick).flat();
    // Teeth are 0.9 wide and 1.06 apart. The fifth, i == 4, reaches down to 14 where the others
    // stop at 13.4: that is the loose one.
    for (int i = 0; i < 6; ++i)
        in.box(d, 115.4 + i * 1.06, 12.3, 116.3 + i * 1.06, i == 4 ? 14 : 13.4, cream, 2).detail();
    for (int i = 0; i < 13; ++i) {
        d.part();
        d.circle(in(114 + scatter(i) * 9, 13.6 + scatter(i, 1) * 2.4), 8 + scatter(i, 2) * 9, foam).flat();
    }
    d.part();
    // Handle, bristles and hand must all carry scrub, or the hand would slide along the brush.
    // They follow the foam, so that the brush lies over it.
    d.line_to(in(118 + scrub, 13), in(134 + scrub, 11), 8, sky).depth(3);
    in.box(d, 116 + scrub, 11.6, 120.4 + scrub, 13, mint, 4);
    d.part();
    d.circle(in(133 + scrub, 11.2), 25, skin).depth(6);
    d.part();
    // The brim comes after the head to cover its top, and the crown after the brim to hide where
    // they join.
    d.blob(in({{102, 6}, {107, 4.4}, {118.5, 5.4}, {130, 4.4}, {135, 6}, {126, 7}, {111, 7}}), hat).depth(5);
    d.part();
    d.blob(in({{110, 5.4}, {111, 1}, {126, 1}, {127, 5.4}, {118.5, 6}}), hat).depth(7);
}

const Table<Motif> pictures{{"saloon_brusher", brusher}};

}  // namespace

}  // namespace art

/*
 * Paints the face of a cheese as three separate pictures: the mouth, the open eyes and the closed
 * lids. The eyes and the lids read the same two points and use the same origin, so either can take
 * the place of the other without a shift.
 */
#include "game/stand_ins/art/ground.h"

// A cheese has been in the larder for so long that it has got a face.
namespace art {

namespace {

using half::InRoom;

constexpr Color rind = rgb(186, 152, 62), gums = rgb(170, 66, 84), tooth = rgb(238, 226, 160);
constexpr Point eyes[] = {{58, 36.4}, {83, 36.4}};

void mouth(Drawing& d, const Moment& m) {
    constexpr InRoom in{45, 42};
    in.box(d, 45, 42, 105, 51.4, gums, 6).flat();
    in.box(d, 47, 44, 103, 51.4, shaded(gums, 0.55), 20).detail();
    d.part();
    // One side of the tongue goes up while the other goes down, so it rolls rather than lifts.
    d.blob(in({{56, 51.4}, {62, 48.4 + m.wave() * 0.2}, {76, 47.6}, {92, 48.4 - m.wave() * 0.2}, {97, 51.4}}),
           rose)
        .depth(6);
    for (int i = 0; i < 9; ++i) {
        if (i == 5) continue;  // it has bitten on a knife once
        d.part();
        // Lengths repeat as 3, 3.4 and 3.8, which makes the row uneven. The skipped tooth leaves a
        // gap from 78.6 to 82.4.
        in.box(d, 48.6 + i * 6, 41.6, 52.4 + i * 6, 44.6 + i % 3 * 0.4, tooth, 6).depth(4);
    }
}

void look(Drawing& d, const Moment&) {
    constexpr InRoom in{45, 31};
    for (const Point eye : eyes) {
        d.part();
        d.circle(in(eye.x, eye.y), 54, cream).depth(8);
        d.circle(in(eye.x + 0.6, eye.y + 1), 22, ink).detail();
        d.circle(in(eye.x + 0.2, eye.y + 0.5), 6, cream).detail();
        // Three veins begin 1 apart and end 0.6 apart, so they draw together towards the pupil.
        for (int i = 0; i < 3; ++i)
            d.line_to(in(eye.x - 3, eye.y + i - 1), in(eye.x - 1.8, eye.y + i * 0.6 - 0.6), 1.6, red)
                .detail();
    }
}

void lids(Drawing& d, const Moment& m) {
    constexpr InRoom in{45, 31};
    for (const Point eye : eyes) {
        d.part();
        // Its radius is 2 more than the eyeball's 54, so no cream rim would show around a lid.
        d.circle(in(eye.x, eye.y), 56, shaded(rind, 0.12)).depth(8);
        d.stroke(curve({in(eye.x - 3, eye.y + 0.4), in(eye.x, eye.y + 2), in(eye.x + 3, eye.y + 0.4)}), {4},
                 bark)
            .detail();
    }
    paint_snore(d, m, in(89, 36), 3, 22);
}

const Table<Motif> pictures{{"oldcheese_mouth", mouth}, {"oldcheese_eyes", look}, {"oldcheese_lids", lids}};

}  // namespace

}  // namespace art

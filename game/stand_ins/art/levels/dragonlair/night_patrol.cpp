/*
 * Draws two of the patrol: a sleepwalker in one of three versions, and the captain, inside whose
 * nightshirt one climbs down. Both use the same stripes for their linen and the same helmet with a
 * nightcap for a head, and hand over their own InRoom, because their origins differ. Movement
 * comes from the wave of the Moment alone, and pieces are laid from back to front.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The night patrol never misses a round: it walks in its sleep. Its captain stands in the crater, and one
// leaves through his nightshirt.
namespace art {

namespace {

using half::InRoom;

constexpr Color linen = rgb(232, 226, 240);

// Fills the span with bars of 0.35 of their distance. From 8.6 to 31 at 2.4 apart that makes ten,
// the last from 30.2 to 31.04, slightly past the shirt. They are plain upright boxes and know
// nothing of its outline, so on(shirt) has to tie them to it.
void stripes(Drawing& d, const Shape& shirt, const InRoom& in, double left, double right, double top,
             double bottom, double apart, Color color) {
    for (double x = left; x <= right; x += apart)
        in.box(d, x, top, x + apart * 0.35, bottom, color, 0).detail().on(shirt);
}

// A helmet that has its visor shut, and a nightcap on it
void head(Drawing& d, const InRoom& in, double x, double y, double size, Color cap, double swing) {
    // Positions are scaled in room units here, while depths and widths below multiply size by
    // numbers in the drawing's units. So one size, 1 for a sleepwalker and 2.5 for the captain,
    // enlarges both alike.
    const auto place = [&](double across, double down) { return in(x + across * size, y + down * size); };
    d.part();
    d.blob({place(-2, 1.8), place(-2.1, -0.4), place(-1.2, -1.8), place(1.2, -1.8), place(2.1, -0.4),
            place(2, 1.8), place(0, 2.3)},
           steel)
        .depth(size * 9);
    // The slit runs from -1.7 to 0.7, off the middle, so the helmet looks to the left, the way the
    // walker's arm points.
    d.line_to(place(-1.7, -0.1), place(0.7, -0.1), size * 4, ink).detail();
    for (const double across : {-1.3, -0.7, -0.1})
        d.line_to(place(across, 0.9), place(across, 1.5), size * 1.8, shaded(steel, 0.5)).detail();
    d.part();
    // The tip of the cap takes the full swing, the points beside it 0.4 of that and the rest none,
    // so it bends instead of sliding off. The bobble below adds the full swing too, and stays on
    // the tip.
    d.blob({place(-2, -1), place(-1.4, -2.9), place(0.6, -3.7), place(2.6, -2.6 + swing * 0.4),
            place(3.7, -0.4 + swing), place(2.5, -1.2 + swing * 0.4), place(1.9, -1)},
           cap)
        .depth(size * 7);
    d.part();
    // The brim goes over the edge where cap and helmet meet.
    d.stroke({place(-2.1, -1.1), place(0, -1.5), place(2.1, -1.1)}, {size * 7}, cream).depth(size * 3);
    d.part();
    d.circle(place(3.8, 0.1 + swing), size * 9, cream).depth(size * 4);
}

void sleepwalker(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    const bool bear = m.says("bear"), candle = m.says("candle");
    // The bear goes before the candle in the choice of cap. With neither, the cap is leaf and the
    // hand gets a mug.
    const Color cap = bear ? sky : candle ? red : leaf;
    // The absolute value lifts the body twice for each full wave, once for each foot. Whatever
    // hangs on the body has to subtract bob; the feet must not.
    const double step = m.wave() * 0.7, bob = std::abs(m.wave()) * 0.25;
    for (const double side : {-1.0, 1.0}) {  // slippers, one after the other
        // One foot's lift is the wave and the other's its negative, both cut at zero, so they are
        // never off the ground together.
        const double x = 6.4 + side * (1 + step), up = std::max(0.0, side * m.wave(1, 0.25)) * 0.6;
        d.part();
        d.line_to(in(x, 8.6), in(x, 10.2 - up), 7, skin).depth(3);
        d.ellipse(in(x - 0.5, 10.4 - up), 18, 8, cap).depth(4);
    }
    d.part();
    const Shape& shirt =
        d.blob(in({{4.8, 4.6 - bob}, {8, 4.6 - bob}, {9.4, 9.2 - bob}, {6.4, 9.7 - bob}, {3.4, 9.2 - bob}}),
               linen)
            .depth(10);
    // The stripes don't bob. They reach from 4 to 10, which is more than the shirt needs at its
    // highest or lowest.
    stripes(d, shirt, in, 3.4, 9.4, 4, 10, 0.9, lit(cap, 0.35));
    if (bear) {  // comes along by one leg
        d.part();
        // The head is below the body and the ears below the head, since the bear hangs upside
        // down. All of it swings with the step, as does the hand that holds it.
        d.circle(in(10.2, 8.6 - step * 0.3), 12, tan).depth(4);
        d.circle(in(10.3, 9.9 - step * 0.3), 9, tan).depth(3);
        for (const double side : {-0.6, 0.6}) d.circle(in(10.3 + side, 10.5 - step * 0.3), 4, tan).flat();
        d.part();
        d.line_to(in(8, 6 - bob), in(9.8, 7.8 - step * 0.3), 9, linen).depth(4);
    }
    d.part();  // straight ahead, as they all do
    d.line_to(in(5.8, 5.6 - bob), in(2, 5.2 - bob), 10, linen).depth(5);
    d.circle(in(1.4, 5.2 - bob), 9, skin).depth(4);
    if (candle) {
        d.part();
        in.box(d, 1, 2.8 - bob, 1.8, 4.8 - bob, cream, 2).depth(3);
        d.ellipse(in(1.4, 2.2 - bob), 5, 9 + m.wave(2) * 1.5, honey).flat();
    } else if (!bear) {
        d.part();
        in.box(d, 0.5, 3.4 - bob, 2.2, 4.9 - bob, rose, 3).depth(4);
        d.ellipse(in(1.35, 3.5 - bob), 12, 4, cocoa).flat();
    }
    head(d, in, 6.2, 3.2 - bob, 1, cap, m.wave(1, 0.1) * 0.4);
}

void captain(Drawing& d, const Moment& m) {
    constexpr InRoom in{8, 1};
    // Switched off for the shirt and the floor only, and set to 3 again before the legs. Anything
    // drawn in between has no outline either.
    d.outline = 0;  // what one sees below the floors is all shirt
    const Shape& inside = in.box(d, 8, 16, 31, 80, shaded(linen, 0.45), 0).detail().fade(shaded(tan, 0.55));
    stripes(d, inside, in, 8.6, 31, 16, 75, 2.4, shaded(rose, 0.5));
    for (const double y : {21.0, 30.0, 39.0, 48.0, 57.0, 66.0}) {
        d.circle(in(18.5, y), 15, shaded(lemon, 0.35)).detail();
        for (const double side : {-0.25, 0.25}) d.circle(in(18.5 + side, y), 2.4, ink).detail();
    }
    // The floor covers the lower ends of the stripes, which run on to 75.
    in.box(d, 8, 74.4, 31, 80, shaded(brick, 0.35), 0).detail();
    d.outline = 3;
    for (const double x : {13.6, 22.6}) {
        d.part();
        in.box(d, x - 1.8, 73, x + 1.8, 79, shaded(skin, 0.35), 8).depth(10);
        d.part();
        d.ellipse(in(x - 0.8, 79), 60, 20, shaded(rose, 0.3)).depth(8);
    }
    d.part();
    // The hem crosses both legs, which start above it at 73, so they seem to come out from under
    // it.
    d.stroke({in(8, 74.4), in(19, 74.8), in(31, 74.4)}, {6}, shaded(linen, 0.35)).flat();
    d.part();  // what is sewn into it
    in.box(d, 20, 71, 27, 74.2, cream, 2).depth(3);
    paint_centred(d, "WAY OUT:", in(23.5, 71.8), 13, ink);
    paint_centred(d, "COLLAR", in(23.5, 73.2), 17, red);

    // At this size the cap reaches up to about 1.6, just below the top of the picture's origin at
    // 1, so there is little room for a larger head. Its chin goes down to about 16.5, and the
    // collar is drawn afterwards to close over it.
    head(d, in, 18, 10.8, 2.5, red, m.wave() * 0.3);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(in({{18, 16}, {18 + side * 5.4, 14.8}, {18 + side * 7, 17}, {18 + side * 1.4, 18}}), linen,
                  4)
            .depth(6);
    }
    paint_snore(d, m, in(24, 7), 3, 26);
}

const Table<Motif> pictures{{"dragonlair_sleepwalker", sleepwalker}, {"dragonlair_captain", captain}};

}  // namespace

}  // namespace art

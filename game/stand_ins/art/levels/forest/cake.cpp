/*
 * Paints a cake as two pictures over each other: the dark crumb of the road with candles behind
 * it, and the tiers in front. Each tier is made of two calls to layer, with a gap from x 81 to 87
 * left between them, through which the crumb shows. Below the lowest tier the road goes on above
 * the plate. The tiers, the crumb and the cherries repeat the same numbers, so they have to be
 * moved together.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A birthday cake as large as a church, and the road through it. At half its size
namespace art {

namespace {

constexpr half::InRoom in{34, 10};

constexpr Color sponge = rgb(236, 190, 116), icing = rgb(250, 172, 190), jam = rgb(196, 52, 80),
                icing_white = rgb(252, 244, 232);

void inside(Drawing& d, const Moment& m) {
    // The shaft goes from 80 to 88, 1 under the sponge on each side of the gap, and the lower road
    // begins at 52 where the bottom tier ends at 53.
    const Shape& crumb = d.polygon({in(36, 52), in(80, 52), in(80, 26), in(88, 26), in(88, 52), in(136, 52),
                                    in(136, 60.4), in(36, 60.4)},
                                   shaded(sponge, 0.35), 1)
                             .flat();
    for (int hole = 0; hole < 90; ++hole)
        d.ellipse(in(37 + 98 * scatter(hole, 1), 53 + 7 * scatter(hole, 2)), 7 + 6 * scatter(hole), 5,
                  shaded(sponge, 0.5))
            .detail()
            .on(crumb);
    d.part();
    // Candles, behind whoever comes out
    for (const double x : {67.0, 74.0, 92.0, 105.0}) {
        // The candle's own x shifts its wave, so the flames don't flicker in step.
        const double flicker = 0.3 * m.wave(2, x * 0.37);
        d.box(in(x - 0.7, 0).x, in(0, 19).y, in(x + 0.7, 0).x, in(0, 27).y, int(x) % 2 ? mint : sky, 3)
            .depth(5);
        for (const double y : {20.4, 22.8, 25.2})
            d.line_to(in(x - 0.6, y + 0.5), in(x + 0.6, y - 0.5), 3, cream).detail();
        d.part();
        // A flicker of 0.3 lifts the tip from 14.8 to 14.5 and moves it 0.12 to the side, while
        // the foot of the flame stays on the candle.
        d.blob({in(x - 0.8, 18), in(x + flicker * 0.4, 14.8 - flicker), in(x + 0.8, 18), in(x, 19)}, honey)
            .depth(3);
        d.part();
    }
}

// One layer, from its icing down
void layer(Drawing& d, double left, double right, double top, double bottom) {
    const Shape& cake =
        d.polygon({in(left, top), in(right, top), in(right, bottom), in(left, bottom)}, sponge, 2).depth(10);
    // The icing takes the upper 2, and the added 1 puts the jam at the middle of what is left.
    // From 26 to 37 the sponge shows from 28, and the jam begins at 32.5.
    const double middle = (top + bottom) / 2 + 1;
    d.polygon({in(left, middle), in(right, middle), in(right, middle + 1), in(left, middle + 1)}, jam)
        .detail()
        .on(cake);
    d.polygon({in(left, top), in(right, top), in(right, top + 2), in(left, top + 2)}, icing)
        .detail()
        .on(cake);
    // The length of a drip hangs on its position and not on the moment, so the icing doesn't move.
    // Steps of 2.4 give each drip a different whole number for scatter.
    for (double x = left + 1.2; x < right; x += 2.4)
        d.ellipse(in(x, top + 2), 18, 18 + 26 * scatter(int(x), 3), icing).detail().on(cake);
    for (double x = left + 2; x < right - 1; x += 5) d.circle(in(x, bottom - 0.9), 12, icing_white).flat();
    d.part();
}

void cake(Drawing& d, const Moment& m) {
    // From the top down, as each tier begins 1 above the end of the one before, 36 against 37, and
    // its icing has to lie over that edge.
    layer(d, 64, 81, 26, 37);
    layer(d, 87, 108, 26, 37);
    layer(d, 50, 81, 36, 49);
    layer(d, 87, 122, 36, 49);
    layer(d, 36, 81, 48, 53);
    layer(d, 87, 136, 48, 53);
    footing(d, {in(34.6, 60), in(137.4, 60), in(134, 61.6), in(38, 61.6)}, ice, 4).depth(6);  // the plate
    d.part();
    // Each cherry stands on a step that the tier above leaves free: 53 and 58 lie between 50,
    // where the middle tier starts, and 64, where the top one does.
    for (const auto& [x, y] : {std::array{53.0, 36.0},
                               {58.0, 36.0},
                               {113.0, 36.0},
                               {118.0, 36.0},
                               {40.0, 48.0},
                               {45.0, 48.0},
                               {127.0, 48.0},
                               {132.0, 48.0}}) {
        d.circle(in(x, y - 0.2), 16, jam).depth(5);  // cherries
        d.stroke(curve({in(x, y - 1), in(x + 0.6, y - 2.6), in(x + 1.6, y - 3)}), {1.6}, moss).flat();
        d.part();
    }
    footing(d, {in(97, 26.2), in(97, 23), in(99, 23), in(99, 26.2)}, orchid, 3).depth(5);
    d.blob({in(97.3, 22.8), in(98 + 0.2 * m.wave(2), 20.6), in(98.7, 22.8), in(98, 23.4)}, honey).depth(3);
    d.part();
    footing(d, {in(100, 60.1), in(100, 57), in(103, 57), in(103, 60.1)}, icing_white, 4).depth(7);
    d.part();
    // Left and right edge of a drip. It starts at 52.6, within the bottom tier, and stops at 59,
    // short of the plate at 60.
    for (const auto& [from, to] : {std::array{114.0, 120.0}, {40.0, 45.0}}) {  // jam runs out
        const Shape& drip = footing(d,
                                    {in(from, 52.6), in(to, 52.6), in(to, 58), in(to - 1.4, 59),
                                     in(from + 1.4, 59), in(from, 58)},
                                    jam, 8)
                                .depth(8);
        d.ellipse(in(from + 1.4, 55.4), 8, 24, lit(jam, 0.4)).detail().on(drip);
        d.part();
    }
}

const Table<Motif> pictures{{"gnomewood_cakeinside", inside}, {"gnomewood_birthdaycake", cake}};

}  // namespace

}  // namespace art

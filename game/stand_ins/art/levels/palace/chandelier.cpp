/*
 * Paints the great chandelier and, as a picture of its own, a stool. The chandelier is built from
 * back to front: chain, curved holders, the body with its face, the hanging drops, the two beams,
 * and the candles that stand on them. Only the tips of the flames use the moment, so everything
 * else stands still. The stool is laid out straight in its own 64 by 64 picture, without in_room.
 */
#include "game/stand_ins/art/ground.h"

// It takes nineteen servants to light it, and one bad joke to leave it.
namespace art {

namespace {

constexpr Color gold = rgb(250, 218, 110), old_gold = rgb(206, 158, 70), crystal = rgb(206, 236, 250),
                wax = rgb(255, 250, 232);

constexpr half::InRoom in_room{10, 7};

void drops(Drawing& d, double from, double to) {
    for (double x = from; x < to; x += 1.5) {
        // The cast cuts off the fraction: a scatter of 0.5 gives 1 + int(1.5) = 2 drops, and even
        // 0 leaves one.
        const int long_ = 1 + static_cast<int>(3 * scatter(static_cast<int>(x * 2)));
        for (int i = 0; i < long_; ++i) {
            const Point at = in_room(x, 48.5 + i * 0.95);
            d.part();
            d.polygon({at + Point{0, -8}, at + Point{6, 1}, at + Point{0, 9}, at + Point{-6, 1}},
                      i % 2 ? lit(crystal, 0.5) : crystal, 1)
                .flat();
        }
    }
}

void flame(Drawing& d, Point wick, const Moment& m, double phase) {
    d.ellipse(wick + Point{0, -14}, 26, 28, lemon).see_through(0.25).soft(9).detail();
    d.part();
    // The wave moves only the tip, 4 to a side for a wave of 1; the foot stays on the wick.
    d.blob({wick, wick + Point{-8, -12}, wick + Point{m.wave(1, phase) * 4, -32}, wick + Point{8, -12}},
           orange)
        .flat();
    d.ellipse(wick + Point{0, -9}, 4, 7, lemon).detail();
}

void candle(Drawing& d, double x, double width, double top, const Moment& m) {
    d.part();
    d.box(in_room(x, 0).x, in_room(0, top).y, in_room(x + width, 0).x, in_room(0, 46).y, wax, 4).depth(6);
    // The phase grows with x, so the flames sway out of step: 2.08 for the candle at 16, 4.68 for
    // the one at 36.
    flame(d, in_room(x + width / 2, top), m, x * 0.13);
}

void great_light(Drawing& d, const Moment& m) {
    // Even links are seen from the front and get a dark hole, odd ones from the side. The last
    // sits at 8 + 18 * 1.9 = 42.2, behind the body, whose top is at 40.
    for (int i = 0; i < 19; ++i) {  // the chain
        d.part();
        d.ellipse(in_room(50, 8 + i * 1.9), i % 2 ? 6 : 13, 18, i % 2 ? old_gold : gold).flat();
        if (i % 2 == 0) d.ellipse(in_room(50, 8 + i * 1.9), 6, 11, old_gold).detail();
    }
    for (const double side : {-1.0, 1.0}) {  // what holds the arms
        d.part();
        // Mirrored by side, these end at x 16 and 84 and y 46.4, just inside the beams painted
        // later.
        d.stroke(curve({in_room(50, 42), in_room(50 + side * 12, 40), in_room(50 + side * 22, 43),
                        in_room(50 + side * 34, 46.4)}),
                 {9}, old_gold)
            .depth(4);
    }
    d.part();
    d.blob({in_room(50, 40), in_room(53, 42.6), in_room(54, 46), in_room(52, 50), in_room(50, 52),
            in_room(48, 50), in_room(46, 46), in_room(47, 42.6)},
           gold)
        .depth(10);
    for (const double x : {49.2, 50.8}) d.circle(in_room(x, 45), 5, ink).detail();
    d.box(in_room(49.4, 0).x, in_room(0, 46.6).y, in_room(50.6, 0).x, in_room(0, 49).y, rose, 8).detail();

    // Both rows keep within the beams below, which run from 14 to 40 and from 60 to 87; change
    // them together.
    drops(d, 15.2, 39.6);
    drops(d, 61.2, 86.6);
    for (const double x : {14.0, 60.0}) {
        const double to = x < 50 ? 40 : 87;
        d.part();
        const Shape& arm =
            d.box(in_room(x, 0).x, in_room(0, 46).y, in_room(to, 0).x, in_room(0, 48).y, gold, 14).depth(7);
        for (double at = x + 2; at < to - 1; at += 3) d.circle(in_room(at, 47), 6, old_gold).detail().on(arm);
    }
    // A candle's foot is fixed at 46, the top of the beams, so top alone sets its height: 2 here,
    // 4.5 for the thin ones.
    candle(d, 70, 2, 44, m);  // to be jumped over
    for (const double x : {16.0, 36.0, 63.0, 83.6}) candle(d, x, 0.8, 41.5, m);
}

// For whoever didn't get a dance
void stool(Drawing& d, const Moment&) {
    d.box(0, 30, 64, 64, rgb(132, 36, 60), 0).flat();  // its cloth: nobody gets through below
    // The legs lean outwards: the left one from 10 to 7, the right one from 54 to 57.
    for (const double x : {10.0, 54.0}) d.stroke({{x, 30}, {x + (x < 32 ? -3 : 3), 62}}, {5, 3.4}, gold);
    d.part();
    d.box(1, 1, 63, 30, rgb(196, 58, 76), 9).depth(8);
    for (const double x : {16.0, 32.0, 48.0}) d.circle({x, 14}, 2.6, gold).detail();
    d.part();
    d.box(0, 26, 64, 36, gold, 4).flat();
}

const Table<Motif> pictures{
    {"palace_greatlight", great_light, 1280, 752},
    {"palace_stool", stool, 64, 64},
};

}  // namespace

}  // namespace art

/*
 * Paints a candle chandelier in three states: whole on a rod as tall as its picture, in pieces on
 * the floor, and stuck askew in its chain. Two helpers, one for a candle and one for a string of
 * glass drops, do the repeated work, and the table at the end ties a sprite name to each motif.
 * Nothing is kept between calls; flicker and sway come from the Moment.
 */
#include "game/stand_ins/art/ground.h"

// It hung through the stairwell, from the first deck to the last. Now it stands, and one falls up beside it.
namespace art {

namespace {

constexpr Color gold = rgb(248, 196, 84), crystal = rgb(206, 236, 250), wax = rgb(255, 246, 224);

// The foot is where it stands, and y grows downward, so what is above subtracts from y. The last
// number feeds the wave alone and keeps neighbours from flickering in step.
void candle(Drawing& d, const Moment& m, Point foot, double size, int which) {
    d.part();
    d.line_to(foot, foot + Point{0, -size}, size * 0.2, wax);
    d.part();
    d.circle(foot + Point{0, -size * 1.5}, size * 0.8, lemon).detail().see_through(0.25).soft(4);
    const Point flame = foot + Point{0, -size * 1.1};
    d.blob({flame + Point{-size * 0.2, 0}, flame + Point{m.wave(1, which * 0.23) * size * 0.14, -size * 0.8},
            flame + Point{size * 0.2, 0}, flame + Point{0, size * 0.16}},
           orange)
        .flat();
}

void drops(Drawing& d, const Moment& m, Point from, Point to, int many) {
    for (int i = 0; i < many; ++i) {
        const double share = (i + 0.5) / many, hang = std::sin(share * pi) * 16;
        const Point at = blend(from, to, share) + Point{m.wave(1, i * 0.1), hang};
        d.polygon({at + Point{0, -5}, at + Point{4, 1}, at + Point{0, 9}, at + Point{-4, 1}},
                  i % 3 ? crystal : lit(sky, 0.3), 1)
            .flat();
    }
}

void chandelier(Drawing& d, const Moment& m) {
    const double middle = m.width / 2;
    d.line_to({middle, 6}, {middle, m.height - 4}, 5, gold);
    for (int knot = 0; knot < 42; ++knot) {
        d.part();
        d.ellipse({middle, 20 + knot * 42.0}, 9, 6, knot % 2 ? gold : rust).depth(2);
    }
    for (int tier = 0; tier < 7; ++tier) {
        const double y = 130 + tier * 256.0 * 0.98, reach = tier % 2 ? 84 : 108;
        for (double side : {-1.0, 1.0})
            for (double share : {1.0, 0.55}) {
                const Point tip{middle + side * reach * share, y - 30 * share};
                d.part();
                d.stroke(curve({{middle, y + 34}, {middle + side * reach * share * 0.6, y + 38}, tip}),
                         {4, 4, 4}, gold);
                d.polygon({tip + Point{-11, 0}, tip + Point{11, 0}, tip + Point{6, 8}, tip + Point{-6, 8}},
                          rust, 2);
                // Each candle gets its own number: share 1 gives 1 on the left and 3 on the right,
                // share 0.55 gives 0.1 and 2.1, cut to 0 and 2. Seven tiers run from 0 to 27
                // without a repeat.
                candle(d, m, tip, 18, tier * 4 + int(share * 2 + side));
            }
        drops(d, m, {middle - reach, y - 18}, {middle - reach * 0.5, y - 4}, 5);
        drops(d, m, {middle - reach * 0.5, y - 4}, {middle + reach * 0.5, y - 4}, 9);
        drops(d, m, {middle + reach * 0.5, y - 4}, {middle + reach, y - 18}, 5);
        d.part();
        d.ellipse({middle, y + 36}, 22, 11, gold).depth(4);
    }
}

// What lies about of it afterwards. Most candles haven't noticed.
void crystals(Drawing& d, const Moment& m) {
    d.stroke(curve({{8, 50}, {34, 58}, {64, 34}, {96, 58}, {122, 44}}), {5, 5, 6, 5, 4}, gold).depth(3);
    for (int i = 0; i < 3; ++i) candle(d, m, {20.0 + i * 40 + m.frame * 4, i == 1 ? 30.0 : 44.0}, 11, i);
    drops(d, m, {12, 46}, {116, 46}, 11);
}

// One tier has caught in its own chain. One slides through below.
void askew(Drawing& d, const Moment& m) {
    for (int link = 0; link < 9; ++link)
        d.ellipse({m.width / 2, 14 + link * 26.0}, link % 2 ? 5 : 9, 15, link % 2 ? rust : gold).depth(2);
    // Until this is put back, points count from the middle of the tilted tier, for the helpers as
    // well. The crystal further down uses the picture's own numbers again and would be shifted and
    // turned without the restore.
    const Placement before = d.place;
    d.place = d.place.at({m.width / 2, 276}).turned(14);
    d.part();
    d.stroke(curve({{-50, -32}, {-40, 12}, {0, 28}, {40, 12}, {50, -32}}), {7, 8, 10, 8, 7}, gold).depth(5);
    for (double x : {-50.0, 0.0, 50.0}) candle(d, m, {x, x == 0 ? 14.0 : -34.0}, 17, int(x));
    drops(d, m, {-46, 8}, {46, 8}, 9);
    d.place = before;
    d.part();
    d.polygon(
         {{m.width / 2 - 30, 306}, {m.width / 2 + 30, 306}, {m.width / 2 + 8, 350}, {m.width / 2 - 8, 350}},
         crystal, 5)
        .depth(6);
}

const Table<Motif> pictures{
    {"spr_lagoon_askew", askew},
    {"spr_lagoon_chandelier", chandelier},
    {"spr_lagoon_crystals", crystals},
};

}  // namespace

}  // namespace art

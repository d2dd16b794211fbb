/*
 * Paints a snail whose shell is also a set of passages, and a small plate in the shell's colour.
 * Points are given in room units and go through in, which turns them into places in the picture.
 * The order of painting matters: first the flat back, then the body with its eyes, then the walls
 * that leave the passages open, and last the dark hole. The table ties both functions to their
 * names and picture sizes.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The slowest of all on the farm, and one runs round in it.
namespace art {

namespace {

constexpr Color shell = rgb(222, 146, 92), shell_light = rgb(250, 200, 130), inside = rgb(124, 66, 78),
                inside_light = rgb(150, 84, 90), slime = rgb(178, 196, 116);

constexpr half::InRoom in{21, 7};

// What is left of the shell between its ways
void snail(Drawing& d, const Moment& m) {
    const Shape& back =
        footing(d, {in(48, 47.9), in(48, 16), in(56, 9), in(88, 9), in(96, 16), in(96, 47.9)}, inside, 2)
            .flat();
    for (int ring = 0; ring < 7; ++ring)
        d.stroke(curve({in(50 + ring * 7, 9), in(53 + ring * 7, 28), in(49 + ring * 7, 48)}), {12},
                 inside_light)
            .detail()
            .on(back);

    // Its body carries the house, and its head is a step on the way home.
    d.part();
    footing(d,
            {in(29, 40), in(41, 34), in(48, 34), in(48, 37), in(41, 37), in(31, 42), in(23, 42), in(23, 37),
             in(29, 37)},
            slime, 5)
        .depth(9);
    for (int spot = 0; spot < 9; ++spot)
        d.circle(in(31 + spot * 1.7, 40.2 - spot * 0.62 + scatter(spot, 2)), 4 + 3 * scatter(spot, 4),
                 shaded(slime, 0.15))
            .detail();
    d.part();
    // The sway is worked out the same way in both loops, with a phase taken from x, so an eye at
    // height 31.6 stays over its stalk's tip at 32.4. Change one formula alone and the eyes drift
    // off.
    for (const double x : {24.2, 27.2}) {
        const double sway = 0.4 * m.wave(1, x * 0.2);
        d.stroke(curve({in(x, 37.4), in(x - 0.5, 34.6), in(x - 0.8 + sway, 32.4)}), {7, 5, 5}, slime);
    }
    for (const double x : {24.2, 27.2}) {
        const Point eye = in(x - 0.8 + 0.4 * m.wave(1, x * 0.2), 31.6);
        d.part();
        d.circle(eye, 15, cream).depth(3);
        d.circle(eye + Point{-4, 1}, 7, ink).detail();
    }
    d.part();
    d.stroke(curve({in(23.2, 40.4), in(24.6, 41), in(26, 40.4)}), {3}, shaded(slime, 0.55)).detail();

    // The return type is spelled out because a plain auto would copy the Shape, and on(piece)
    // would then get the copy and not the shape that footing gave back.
    const auto wall = [&](std::vector<Point> outline) -> const Shape& {
        d.part();
        const Shape& piece = footing(d, std::move(outline), shell, 3).depth(9);
        return piece;
    };
    // x climbs by 4.2 and stops short of to: from 48 to 98 that gives twelve bands, the last at
    // 94.2, while an upright wall from 47.6 to 49 gets a single one.
    const auto bands = [&](const Shape& piece, double from, double to, double top, double bottom) {
        for (double x = from; x < to; x += 4.2)
            d.stroke(curve({in(x, top), in(x + 1.4, (top + bottom) / 2), in(x, bottom)}), {9}, shell_light)
                .detail()
                .on(piece);
    };
    bands(
        wall({in(47, 16), in(55, 8), in(89, 8), in(97, 16), in(89, 16), in(89, 12), in(55, 12), in(55, 16)}),
        48, 98, 8, 16);
    bands(wall({in(47, 16), in(49, 16), in(49, 33), in(47, 33)}), 47.6, 49, 16, 33);
    bands(wall({in(95, 16), in(97, 16), in(97, 48), in(95, 48)}), 95.6, 97, 16, 48);
    bands(wall({in(55, 20), in(89, 20), in(89, 41), in(47, 41), in(47, 34), in(79, 34), in(79, 27),
                in(55, 27)}),
          48, 89, 20, 41);
    // The innermost turn, and the hole that leads on
    std::vector<Point> turn;
    // This gives 31 points, from radius 4 to 65.2 over two and a half turns.
    for (double angle = 0; angle <= 900; angle += 30)
        turn.push_back(in(84.2, 31) + towards(angle) * (4 + angle * 0.068));
    // The width list is sized from the smoothed curve, whose number of points need not be the
    // number in turn.
    d.stroke(curve(turn), std::vector<double>(curve(turn).size(), 4.5), shaded(shell, 0.3)).detail();
    d.part();
    footing(d, {in(79, 27.2), in(78, 27.6), in(77.4, 30.5), in(78, 33.6), in(79, 33.9)}, ink, 3).flat();
}

// Shuts the way out, until the shell is left
void shell_patch(Drawing& d, const Moment&) { d.box(2, -8, 62, 40, shell, 2).depth(8); }

const Table<Motif> pictures{{"rupture_snail", snail, 1248, 656}, {"rupture_shellpatch", shell_patch, 64, 32}};

}  // namespace

}  // namespace art

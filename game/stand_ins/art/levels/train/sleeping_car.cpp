/*
 * Paints the pictures of a dream about counting sheep: four numbered sheep, and the fence, moon,
 * pillows and clouds around them. The table at the end ties a name to the function that paints it.
 * The three sheep that are awake are put together from back to front: legs, fleece, tufts, curls,
 * number, head. The curls need the fleece's Shape to stay on it. Movement comes from the Moment
 * alone, so fence() and pillows(), which ignore it, stand still.
 */
#include <algorithm>
#include <array>
#include <cmath>
#include <vector>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What somebody dreams who can't sleep on a train: he counts sheep, and one runs over them
namespace art {

namespace {

constexpr Color wool = rgb(246, 238, 232), face = rgb(74, 60, 84), hoof = rgb(50, 40, 62),
                moonlight = rgb(255, 232, 150), plank = rgb(178, 122, 84);

// It narrows from 15 at the hip to 12 at the foot. Callers set the hip at y 10, inside a fleece
// that ends at 11, and draw the legs first, so that the wool hides where they begin.
void leg(Drawing& d, Point hip, Point foot) {
    d.part();
    d.stroke({hip, foot}, {15, 12}, face).depth(6);
    d.ellipse(foot, 19, 11, hoof);
}

void curls(Drawing& d, const Shape& fleece, double from, double to, double top, double bottom) {
    // Odd rows shift by 0.75, half the distance between columns, so the curls don't stand in a
    // grid. From 2.5 to 21.5 there is room for 13 columns and from 5.7 to 11 for 4 rows, which
    // makes 52 curls.
    for (int i = 0; from + i * 1.5 < to; ++i)
        for (int k = 0; top + k * 1.4 < bottom; ++k) {
            const Point at_it = at(from + i * 1.5 + k % 2 * 0.75, top + k * 1.4);
            d.stroke(curve({at_it, at_it + Point{9, 11}, at_it + Point{20, 2}}), {2.4}, shaded(wool, 0.22))
                .detail()
                .on(fleece);
        }
}

// Tufts that stick out a little, so that one runs in wool rather than on a board
void tufts(Drawing& d, const std::vector<Point>& back) {
    for (std::size_t i = 1; i < back.size(); ++i) {
        const Point step = back[i] - back[i - 1];
        // A stretch of 120 gets 3 tufts, at 1/6, 1/2 and 5/6 of it. One of 30 would get none,
        // hence the 1. Each tuft lies 7 below the line and is 19 high to either side, so 12 of it
        // show above the back.
        const int count = std::max(1, int(std::hypot(step.x, step.y) / 38));
        for (int k = 0; k < count; ++k)
            d.ellipse(back[i - 1] + step * ((k + 0.5) / count) + Point{0, 7}, 26, 19, wool);
    }
}

void number(Drawing& d, char digit) {
    d.part();
    d.circle(at(10.5, 8), 66, rgb(232, 92, 104)).depth(10);
    d.circle(at(10.5, 8), 54, cream).flat();
    paint_letter(d, digit, at(9.75, 6.9), 70, 9, ink);
}

void ear(Drawing& d, Point root, Point tip) { d.stroke({root, tip}, {12, 7}, shaded(face, 0.2)).depth(4); }

// Its eye follows whoever runs over it.
void eye(Drawing& d, Point middle, const Moment& m) {
    // The eye shuts for the last frame, which makes one blink in each round. If there were a
    // single frame, that would be the last one too, and the eye would stay shut.
    if (m.frame == m.frames - 1) {
        d.line_to(middle + Point{-15, 0}, middle + Point{15, 0}, 3, cream).detail();
        return;
    }
    d.circle(middle, 19, cream).flat();
    d.circle(middle + Point{-5, -7}, 8, ink).detail();
}

void grazing_sheep(Drawing& d, const Moment& m) {
    for (const double x : {5.0, 8.0, 16.0, 19.0}) leg(d, at(x, 10), at(x, 13.7));
    d.part();
    const Shape& fleece =
        footing(d, {at(2, 7), at(4, 5), at(19, 5), at(22, 8), at(22, 11), at(2, 11)}, wool, 3).depth(22);
    tufts(d, {at(2.3, 7.4), at(4, 5), at(19, 5), at(21.5, 7.5)});
    curls(d, fleece, 2.5, 21.5, 5.7, 11);
    number(d, '1');
    d.part();
    footing(d, {at(21, 8), at(26, 8), at(26, 11), at(21, 11)}, face, 18).depth(14);
    ear(d, at(21.6, 9), at(20.4, 10.2));
    eye(d, at(23.6, 9.2), m);
    for (int blade = 0; blade < 3; ++blade)
        d.line_to(at(25.5, 10.4), at(26.6, 10.1 + blade * 0.5 + 0.2 * m.wave()), 4, leaf).detail();
}

// Mind the order: `top` comes before `left`, while at() takes x first. Both are doubles, so
// swapped arguments compile and put the head elsewhere. head_up(d, m, 3, 19) has its corner at
// at(19, 3) and reaches 7 to the right and 5 down.
void head_up(Drawing& d, const Moment& m, double top, double left) {
    d.part();
    d.polygon({at(left, top), at(left + 7, top), at(left + 7, top + 5), at(left, top + 5)}, face, 12)
        .depth(16);
    for (const double x : {0.9, 2.2, 3.4}) d.circle(at(left + x, top + 0.35), 22, wool);
    ear(d, at(left + 1, top + 1.4), at(left - 1.2, top + 2.4));
    eye(d, at(left + 3.6, top + 1.6), m);
    d.ellipse(at(left + 5.5, top + 2.9), 44, 30, lit(face, 0.22)).detail();
    for (const double nostril : {5.3, 6.3}) d.ellipse(at(left + nostril, top + 2.4), 4, 6, ink).detail();
    d.stroke(curve({at(left + 4.7, top + 3.2), at(left + 5.6, top + 3.5), at(left + 6.5, top + 3.0)}), {3},
             rose)
        .detail();
}

void standing_sheep(Drawing& d, const Moment& m) {
    for (const double x : {5.0, 8.0, 16.0, 19.0}) leg(d, at(x, 10), at(x, 13.7));
    d.part();
    const Shape& fleece =
        footing(d, {at(2, 7), at(4, 5), at(17, 5), at(19, 3), at(22, 3), at(22, 11), at(2, 11)}, wool, 3)
            .depth(22);
    tufts(d, {at(2.3, 7.4), at(4, 5), at(17, 5), at(19, 3)});
    curls(d, fleece, 2.5, 21.5, 3.7, 11);
    number(d, '2');
    head_up(d, m, 3, 19);
}

void leaping_sheep(Drawing& d, const Moment& m) {
    // The legs of a pair get opposite signs, so one foot sinks while the other rises.
    const double kick = 0.3 * m.wave();
    leg(d, at(4, 10), at(0.8, 12.5 + kick));
    leg(d, at(7, 10), at(3.4, 13.2 - kick));
    leg(d, at(19, 10), at(23.6, 12.6 + kick));
    leg(d, at(21, 10), at(26, 11.4 - kick));
    d.part();
    const Shape& fleece =
        footing(d, {at(2, 8), at(8, 5), at(18, 5), at(20, 3), at(23, 3), at(23, 11), at(2, 11)}, wool, 3)
            .depth(22);
    tufts(d, {at(2.3, 8), at(8, 5), at(18, 5), at(20, 3)});
    curls(d, fleece, 2.5, 22.5, 3.7, 11);
    number(d, '3');
    head_up(d, m, 3, 20);
}

// Sheep can't sleep either, unless they count.
void sleeping_sheep(Drawing& d, const Moment& m) {
    d.part();
    const Shape& fleece =
        footing(d, {at(2, 7), at(4, 5), at(21, 5), at(23, 7), at(23, 13), at(2, 13)}, wool, 3).depth(26);
    tufts(d, {at(2.3, 7.4), at(4, 5), at(21, 5), at(22.6, 6.6)});
    curls(d, fleece, 2.5, 22.5, 5.7, 13);
    number(d, '4');
    // The folded legs come after the fleece, not before it as in the other sheep, because they lie
    // in front of the wool.
    for (const double x : {7.0, 18.0}) {
        d.part();
        d.stroke({at(x, 12.5), at(x + 2.6, 12.5)}, {14, 13}, face);
    }
    d.part();
    footing(d, {at(22, 7), at(28, 7), at(28, 12), at(27, 13), at(22, 13)}, face, 20).depth(18);
    ear(d, at(22.8, 9), at(21.4, 11));
    // A lowered lid in place of eye(), which would blink.
    d.stroke(curve({at(24.4, 9.4), at(25.2, 9.9), at(26, 9.4)}), {4}, cream).detail();
    d.ellipse(at(27, 11.4), 8 + 5 * m.wave(), 7 + 5 * m.wave(), rose).detail();
}

void fence(Drawing& d, const Moment&) {
    // box() takes plain points and at() takes cells, which is why the rails are multiplied by
    // `cell` and the posts are not. The posts come second and cover the rails where they cross.
    for (const double y : {1.2, 2.3}) d.box(6, y * cell, 7.8 * cell, (y + 0.6) * cell, plank, 3).depth(5);
    for (const double x : {0.5, 3.0, 4.0, 6.5}) {
        d.part();
        footing(d, {at(x, 3.9), at(x, 0.5), at(x + 0.5, 0.1), at(x + 1, 0.5), at(x + 1, 3.9)},
                lit(plank, 0.2), 2)
            .depth(8);
    }
}

void half_moon(Drawing& d, const Moment& m) {
    footing(d, {at(0, 5), at(0, 3), at(3, 0), at(8, 0), at(11, 3), at(11, 5)}, moonlight, 3).depth(18);
    for (const double x : {4.2, 6.8})
        d.stroke(curve({at(x - 0.6, 2.1), at(x, 2.6), at(x + 0.6, 2.1)}), {4}, shaded(moonlight, 0.6))
            .detail();
    d.ellipse(at(5.5, 3.6), 12 + 5 * m.wave(), 9 + 6 * m.wave(), shaded(moonlight, 0.5)).detail();
    for (const double x : {2.6, 8.4}) d.ellipse(at(x, 3.1), 17, 10, rgb(252, 176, 120)).detail();
}

// One pillow is never enough.
void pillows(Drawing& d, const Moment&) {
    const std::array<Color, 4> slips{rgb(232, 120, 140), rgb(120, 176, 224), rgb(250, 206, 116),
                                     rgb(150, 204, 150)};
    // From the bottom of the pile to its top, so that a pillow lies over the one below it. Number
    // 0 is the top one, a cell narrower and with its corner cut off; the others start at y 3, 6
    // and 9.
    for (int i = 3; i >= 0; --i) {
        const double y = i * 3.0, right = i ? 16.0 : 15.0;
        const Color slip = slips[std::size_t(i)];
        d.part();
        const Shape& one =
            i ? d.box(0, y * cell, right * cell, (y + 3) * cell, slip, 22).depth(16)
              : d.polygon({at(0, 0), at(13, 0), at(15, 2), at(15, 3), at(0, 3)}, slip, 8).depth(16);
        for (double x = 1; x < right; x += 2.5)
            d.line_to(at(x, y + 0.6), at(x + 0.6, y + 2.5), 7, lit(slip, 0.4)).detail().on(one);
    }
}

// From a sleeper's head up into what he dreams
void thought(Drawing& d, const Moment& m) {
    for (int i = 0; i < 4; ++i) {
        // When the beat has gone from 0 to 1, bubble i has the share that bubble i + 1 began with,
        // so it takes over that one's height and size. Shares run from 0 to 1: the size grows from
        // 14 to 60 and the height falls from 0.95 of the picture to 0.15.
        const double share = (i + m.beat) / 4, size = 14 + 46 * share;
        d.part();
        d.ellipse({m.width / 2 + 50 * std::sin(i * 2.2 + m.beat * 1.5), m.height * (0.95 - 0.8 * share)},
                  size * 1.2, size, cream)
            .detail()
            .see_through(0.75 * (1 - share * 0.6));
    }
}

// It hums, and hangs so low that only who leaps wakes it.
void lullaby(Drawing& d, const Moment& m) {
    const double w = m.width, breath = 2 * m.wave();
    for (int i = 0; i < 6; ++i) {
        d.part();
        d.ellipse({32 + i * 51.0, 44 + (i % 2) * 12.0}, 36, 34 + breath, cream).depth(8);
    }
    d.part();
    // This gives the cloud an even underside. The lower puffs reach 56 + 34 + 2 = 92 when `breath`
    // is 2, just as far as the box.
    d.box(10, 50, w - 10, 92, cream, 20).flat().bare();
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({{w / 2 + side * 34 - 14, 50}, {w / 2 + side * 34, 58}, {w / 2 + side * 34 + 14, 50}}),
                 {3}, ink)
            .detail();
        d.ellipse({w / 2 + side * 58, 66}, 11, 7, rose).detail();
    }
    d.ellipse({w / 2, 72}, 7, 5 + breath, brick).detail();
}

const Table<Motif> pictures{{"express_lullaby", lullaby},
                            {"express_sheepgrazing", grazing_sheep},
                            {"express_sheepstanding", standing_sheep},
                            {"express_sheepleaping", leaping_sheep},
                            {"express_sheepsleeping", sleeping_sheep},
                            {"express_fence", fence},
                            {"express_halfmoon", half_moon},
                            {"express_pillows", pillows},
                            {"express_thought", thought}};

}  // namespace

}  // namespace art

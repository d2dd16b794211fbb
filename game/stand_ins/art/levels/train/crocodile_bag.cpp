/*
 * Paints an open bag that is also a crocodile, from back to front: lining and throat, upper teeth,
 * the things inside, then the lower body with the tail, the tongue and lower teeth, the upper jaw,
 * eye, handle and zip. That order lets the jaw hide the roots of its teeth and the things stand
 * behind the body's edge. The body is given in room coordinates through in_room, while coins, comb
 * and lipstick are counted in cells from the picture's own corner. The moment moves the keys, the
 * clock, the eye and the tab of the zip.
 */
#include <vector>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// First class travels with a bag of crocodile, which hasn't noticed yet that it is one.
namespace art {

namespace {

constexpr Color hide = rgb(86, 142, 84), belly = rgb(196, 208, 128), lining = rgb(168, 44, 72),
                gullet = rgb(236, 116, 130), brass = rgb(250, 204, 92), ivory = rgb(255, 248, 226);

// The picture's corner lies at 36, 14 in the room. scales subtracts the same two numbers by hand,
// so they have to change together.
constexpr half::InRoom in_room{36, 14};

// A positive long_by points down from y, for the upper jaw, and a negative one points up from the
// lower.
void tooth(Drawing& d, double x, double y, double long_by) {
    d.part();
    d.polygon({in_room(x, y), in_room(x + 1.5, y), in_room(x + 0.75, y + long_by)}, ivory, 2).depth(4);
}

void inside(Drawing& d) {
    const Shape& satin = d.polygon({in_room(62, 29), in_room(134, 29), in_room(134, 28.3), in_room(147, 28.3),
                                    in_room(136, 39.5), in_room(62, 39.5)},
                                   lining, 0);
    for (int i = 0; i < 26; ++i)
        for (const double side : {-4.0, 4.0})
            d.line_to(in_room(62 + i * 4, 28), in_room(62 + i * 4 + side * 1.5, 40), 1.2, lit(lining, 0.16))
                .detail()
                .on(satin);
    const std::vector<Point> cheek =
        curve({in_room(55, 27), in_room(59.5, 32), in_room(60, 36), in_room(57, 39.5)}, 6);
    std::vector<Point> throat = cheek;
    // The cheek runs downwards, so the lower right corner has to come first; the other way round
    // the outline would cross itself.
    for (const Point& corner : {in_room(70, 39.5), in_room(70, 30)}) throat.push_back(corner);
    d.polygon(throat, gullet).depth(8);
    d.ellipse(in_room(67, 35), 44, 66, shaded(gullet, 0.45)).detail();
}

// Nobody ever finds them in there.
void lost_keys(Drawing& d, double x, double swing) {
    d.part();
    d.circle(in_room(x, 34.5), 17, brass);
    d.circle(in_room(x, 34.5), 10, lining).detail();
    for (const double side : {-0.8, 0.7}) {
        // The swing is added to the tip alone, so the keys dangle from a ring that stays still.
        const Point tip = in_room(x + side * 2 + swing * 0.3, 37.8);
        d.line_to(in_room(x + side * 0.6, 35.4), tip, 4, side < 0 ? steel : brass);
        d.line_to(tip, tip + Point{9, -3}, 3, side < 0 ? steel : brass);
    }
}

void alarm_clock(Drawing& d, const Moment& m) {
    d.part();
    for (const double side : {-1.0, 1.0})
        d.circle(in_room(107 + side * 1.1, 34.5 + 0.12 * m.wave(4)), 12, brass);
    d.circle(in_room(107, 36.6), 34, steel).depth(6);
    d.circle(in_room(107, 36.6), 26, ivory).flat();
    d.line_to(in_room(107, 36.6), in_room(107, 36.6) + towards(90 - 360 * m.beat) * 20, 2.4, ink).detail();
    d.line_to(in_room(107, 36.6), in_room(108, 36), 3, ink).detail();
}

void what_a_bag_holds(Drawing& d, const Moment& m) {
    lost_keys(d, 85, m.wave());
    alarm_clock(d, m);
    // Odd coins lie 0.15 further right than even ones, at 35.15 to 40 against 35 to 39.85, so the
    // pile is a little uneven.
    for (int coin = 0; coin < 6; ++coin) {
        d.part();
        d.box((35 + (coin % 2 ? 0.15 : 0)) * half::cell, (22 + coin * 0.5) * half::cell,
              (40 - (coin % 2 ? 0 : 0.15)) * half::cell, (22.5 + coin * 0.5) * half::cell, brass, 3)
            .depth(3);
    }
    for (const double x : {58.0, 64.0})  // a comb, caught in two threads of the lining
        d.line_to({x * half::cell, 17 * half::cell}, {x * half::cell, 21.4 * half::cell}, 1.5, cream)
            .detail();
    d.part();
    d.box(57 * half::cell, 21 * half::cell, 65 * half::cell, 22.4 * half::cell, rgb(92, 188, 190), 5)
        .depth(5);
    for (int i = 0; i < 8; ++i)
        d.box((57.1 + i) * half::cell, 22 * half::cell, (57.7 + i) * half::cell, 24 * half::cell,
              rgb(92, 188, 190), 2);
    d.part();  // a ladder in somebody's stocking
    for (const double x : {56.15, 56.85})
        d.line_to({x * half::cell, 21 * half::cell}, {x * half::cell, 25 * half::cell}, 1.8, tan);
    for (int rung = 0; rung < 7; ++rung)
        d.line_to({56.15 * half::cell, (21.3 + rung * 0.56) * half::cell},
                  {56.85 * half::cell, (21.3 + rung * 0.56) * half::cell}, 1.4, tan);
    d.part();  // a lipstick
    d.box(79.2 * half::cell, 22 * half::cell, 81.8 * half::cell, 23.4 * half::cell, red, 3).depth(6);
    d.box(79 * half::cell, 23.2 * half::cell, 82 * half::cell, 25.2 * half::cell, brass, 2).depth(6);
}

void scales(Drawing& d, const Shape& skin_of_it, double from, double to, double top, double bottom) {
    // Steps of 1.7 and 1.3 leave 0.4 between scales of 1.3 by 0.9. The grid is a plain rectangle,
    // and on(skin_of_it) ties it to the slanting body.
    for (double x = from; x < to; x += 1.7)
        for (double y = top; y < bottom; y += 1.3)
            d.box((x - 36) * half::cell, (y - 14) * half::cell, (x - 34.7) * half::cell,
                  (y - 13.1) * half::cell, shaded(hide, 0.16), 4)
                .detail()
                .on(skin_of_it);
}

void knobs(Drawing& d, Point from, Point to, int count) {
    // The 0.5 puts each knob in the middle of its share: five sit at 0.1, 0.3, 0.5, 0.7 and 0.9 of
    // the way, and none on a corner.
    for (int i = 0; i < count; ++i)
        d.ellipse(from + (to - from) * ((i + 0.5) / count) + Point{0, 3}, 10, 8, shaded(hide, 0.1));
}

void crocodile(Drawing& d, const Moment& m) {
    inside(d);
    // The roots follow the jaw's lower edge and lie just above it, the first at 22.9 where the
    // edge is at about 23.6, so the jaw painted later covers them.
    for (const double x : {49.0, 53.0, 57.0, 61.0}) tooth(d, x, 21.4 + (x - 46) / 2, 2.6);
    what_a_bag_holds(d, m);

    d.part();  // from the chin to the zip, and the tail
    // The edge from 136, 39 to 147, 28 runs along the lining's slanting side and overlaps it a
    // little, so no gap opens between them.
    const Shape& below = footing(d,
                                 {in_room(38, 40), in_room(40, 39), in_room(136, 39), in_room(147, 28),
                                  in_room(151, 28), in_room(159, 32), in_room(166, 32), in_room(166.4, 30),
                                  in_room(168, 30), in_room(168, 32), in_room(170, 32), in_room(178, 36),
                                  in_room(181, 36), in_room(189, 40), in_room(189, 40.4), in_room(38, 40.8)},
                                 hide, 2)
                             .depth(10);
    scales(d, below, 138, 190, 28.6, 40);
    d.box(6 * half::cell, 25.7 * half::cell, 99 * half::cell, 26.8 * half::cell, belly, 3).detail();
    knobs(d, in_room(151, 28), in_room(159, 32), 5);
    knobs(d, in_room(170, 32), in_room(178, 36), 5);
    knobs(d, in_room(181, 36), in_room(189, 40), 5);
    d.part();  // the tongue
    footing(d, {in_room(45, 39.4), in_room(50, 37), in_room(58, 37), in_room(63, 39.4)}, rose, 4).depth(7);
    for (const double x : {40.6, 42.4, 44.2}) tooth(d, x, 39.2, -1.8);

    d.part();  // the upper jaw and the back
    const Shape& above = footing(d,
                                 {in_room(46, 18), in_room(66, 28), in_room(134, 28), in_room(134, 31),
                                  in_room(66, 31.4), in_room(46, 22.2)},
                                 hide, 3)
                             .depth(9);
    scales(d, above, 47, 134, 18.6, 31);
    knobs(d, in_room(68, 28), in_room(132, 28), 32);
    d.ellipse(in_room(47.4, 18.6), 15, 12, hide).depth(4);
    d.ellipse(in_room(47.2, 18.4), 5, 4, ink).detail();
    d.part();
    const Point eye = in_room(63.4, 25.2);
    d.circle(eye, 31, hide).depth(8);
    d.circle(eye + Point{-2, 2}, 21, lemon).flat();
    // The eye is shut in frame 0 and open in the others, so a picture with a single frame would
    // keep it shut.
    if (m.frame == 0)
        d.line_to(eye + Point{-20, 2}, eye + Point{18, 2}, 4, ink).detail();
    else
        d.ellipse(eye + Point{-8, 7}, 5, 15, ink).detail();

    d.part();  // its handle
    // Five points make four spans of 8 steps, and with the end that is 33 points, as many as there
    // are widths. Another point or step count needs another number there.
    d.stroke(
         curve({in_room(88, 28.4), in_room(91, 22), in_room(103, 19.6), in_room(115, 22), in_room(118, 28.4)},
               8),
         std::vector<double>(33, 7), shaded(hide, 0.35))
        .depth(5);
    for (const double x : {88.0, 118.0}) d.circle(in_room(x, 28.8), 12, brass);
    d.part();  // the zip
    for (int i = 0; i < 13; ++i) d.line_to(in_room(134.6 + i, 28.1), in_room(134.6 + i, 29), 3, brass);
    footing(d, {in_room(132.6, 27.6), in_room(135, 27.6), in_room(135, 29.6), in_room(132.6, 29.6)}, brass, 4)
        .depth(5);
    d.line_to(in_room(133.8, 29.6), in_room(133.4 + 0.3 * m.wave(), 32.6), 5, brass);
}

const Table<Motif> pictures{{"express_crocodile", crocodile}};

}  // namespace

}  // namespace art

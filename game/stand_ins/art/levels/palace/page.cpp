/*
 * Paints the page as three pictures: his cushion with gloved fingers, his head and shoulders seen
 * with an opening where the eyes would be, and the eyes by themselves. page works from back to
 * front, coat and ears first, then face and hair, and last the inside of the head. The cushion and
 * the page each have their own in_room, while the eyes use picture points directly. Of the three,
 * just the eyes depend on the Moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// He has held the cushion for a thousand years, and nothing has ever crossed his mind. Now something does.
namespace art {

namespace {

constexpr Color skin_ = rgb(248, 204, 170), hair = rgb(214, 142, 62), livery = rgb(70, 84, 168),
                velvet = rgb(142, 58, 150), gold = rgb(245, 213, 71), empty = rgb(122, 92, 112),
                glove = rgb(250, 248, 244);

namespace cushion {

// Hides the in_room of the same name further down for the code in this namespace, so the same
// numbers land elsewhere in the two pictures.
constexpr half::InRoom in_room{31, 43};

void tassel(Drawing& d, Point at, double side) {
    d.part();
    d.circle(at, 8, gold).depth(3);
    // The five threads leave one point and end four apart, shifted by eight to the given side. For
    // side -1 they end between 16 left of the knot and straight below it.
    for (int i = -2; i <= 2; ++i) d.line_to(at, at + Point{side * 8 + i * 4.0, 30}, 2, gold).flat();
}

void paint(Drawing& d, const Moment&) {
    tassel(d, in_room(33.6, 54), -1);
    d.part();
    const Shape& pillow = d.polygon({in_room(34, 46), in_room(106, 46), in_room(106, 55), in_room(101, 56),
                                     in_room(70, 54.6), in_room(39, 56), in_room(33, 54.6)},
                                    velvet, 8)
                              .depth(20);
    // Buttons alternate between 50 and 51.4 in height, and each gets a crease to its left and
    // right. The creases reach 40 points out and are drawn before the button, which hides where
    // they start.
    for (int i = 0; i < 11; ++i) {
        const Point at = in_room(38 + i * 6.4, 50 + i % 2 * 1.4);
        for (const double x : {-40.0, 40.0})
            d.stroke(curve({at, at + Point{x * 0.5, -10}, at + Point{x, 4}}), {1.6}, shaded(velvet, 0.3))
                .detail()
                .on(pillow);
        d.circle(at, 5, gold).flat().on(pillow);
    }
    d.stroke({in_room(33, 46.4), in_room(107, 46.4)}, {5}, gold).detail().on(pillow);
    for (int i = 0; i < 36; ++i)
        d.line_to(in_room(34.4 + i * 2, 46.2), in_room(35 + i * 2, 46.7), 1.5, shaded(gold, 0.4)).detail();

    d.part();  // a bolster, seen from its end
    d.box(in_room(80, 0).x, in_room(0, 44).y, in_room(83, 0).x, in_room(0, 46.2).y, lit(velvet, 0.2), 14)
        .depth(6);
    d.circle(in_room(81.5, 45), 5, gold).flat();

    for (const double x : {44.0, 92.0})  // gloves
        for (int finger = 0; finger < 4; ++finger) {
            d.part();
            // The comparison counts as 0 or 1, so the first and last finger start at 51.7 and the
            // middle two at 51, as on a real hand. The other end lies at 57, past the pillow's
            // lower edge, so the fingers seem to hold it from below.
            const Point tip = in_room(x + finger * 1.9, 51 + (finger == 0 || finger == 3) * 0.7);
            d.stroke({tip, {tip.x + 3, in_room(0, 57).y}}, {13, 15}, glove).depth(5);
        }
}

}  // namespace cushion

constexpr half::InRoom in_room{102, 20};

// side flips every x offset, so one outline serves both ears. The long part points away from the
// head: with side 1 it reaches 46 points to the left, with -1 the same to the right.
void ear(Drawing& d, Point at, double side) {
    d.part();
    d.blob({at + Point{side * 20, -62}, at + Point{-side * 26, -64}, at + Point{-side * 46, -30},
            at + Point{-side * 40, 24}, at + Point{-side * 12, 58}, at + Point{side * 20, 56}},
           skin_)
        .depth(8);
    d.stroke(curve({at + Point{side * 6, -48}, at + Point{-side * 26, -42}, at + Point{-side * 32, -12},
                    at + Point{-side * 22, 22}}),
             {3}, shaded(skin_, 0.26))
        .detail();
}

void livery_down_his_back(Drawing& d) {
    d.part();
    const Shape& coat =
        d.polygon({in_room(118, 54), in_room(144, 46), in_room(156, 58), in_room(168, 58), in_room(180, 70),
                   in_room(188.4, 70), in_room(188.4, 76), in_room(104, 76), in_room(106, 62)},
                  livery, 2)
            .depth(10);
    // Follows the steps of the coat's upper edge 0.4 lower; the corners at 144, 156, 168 and 180
    // are written out twice and must be moved together.
    d.stroke(
         {in_room(144, 46.4), in_room(156, 58.4), in_room(168, 58.4), in_room(180, 70.4), in_room(189, 70.4)},
         {6}, gold)
        .detail()
        .on(coat);
    for (int i = 0; i < 14; ++i)
        d.line_to(in_room(112 + i * 5, 50 + i), in_room(106 + i * 5, 77), 3, lit(livery, 0.12))
            .detail()
            .on(coat);
    d.part();  // a button
    // Stands from 56 to 58.3, so its foot sinks into the flat step of the coat at 58 between 156
    // and 168.
    d.box(in_room(161, 0).x, in_room(0, 56).y, in_room(163, 0).x, in_room(0, 58.3).y, gold, 10).depth(5);
    for (const double x : {161.7, 162.3}) d.circle(in_room(x, 57), 2, shaded(gold, 0.5)).detail();
    for (int i = 0; i < 7; ++i) {  // a ruff
        d.part();
        d.ellipse(in_room(111 + i * 4.6, 54.6 + i % 2 * 0.6), 44, 20, glove).depth(5);
    }
}

void what_is_in_there(Drawing& d) {
    d.part();
    const Shape& inside = d.polygon({in_room(105, 42), in_room(108, 42), in_room(108, 40), in_room(145, 40),
                                     in_room(145, 46), in_room(105, 46)},
                                    empty)
                              .flat();
    for (int i = 0; i < 5; ++i) {  // cobwebs
        // One corner of the web, tucked 0.2 and 0.1 inside the notch of the opening at 108, 40.
        // The threads and the rings below both start from it.
        const Point corner = in_room(108.2, 40.1);
        d.line_to(corner, corner + towards(i * 22) * 70, 0.8, lit(empty, 0.5)).detail().on(inside);
        // Each ring runs from straight down to straight across through a diagonal point that is
        // pulled inwards, which makes it sag. The last goes from 60 down through 36, 36 to 60
        // across, still within the 70 points of the spokes.
        d.stroke(curve({corner + Point{0, 12.0 + i * 12}, corner + Point{8.0 + i * 7, 8.0 + i * 7},
                        corner + Point{12.0 + i * 12, 0}}),
                 {0.8}, lit(empty, 0.5))
            .detail()
            .on(inside);
    }
    d.part();  // a light, and a thought
    d.line_to(in_room(134, 40), in_room(134, 41.4), 1.4, ink).detail();
    // The soft glow comes before the small solid bulb in the same place, so the bulb stays sharp.
    d.circle(in_room(134, 42), 34, lemon).see_through(0.25).soft(10).detail();
    d.circle(in_room(134, 42), 9, lemon).flat();
    d.part();
    d.blob({in_room(124, 46), in_room(124, 44.6), in_room(124.6, 44), in_room(125.4, 44), in_room(126, 44.6),
            in_room(126, 46)},
           rose)
        .depth(4);
    d.stroke(curve({in_room(124.4, 45.3), in_room(124.8, 44.6), in_room(125.1, 45.4), in_room(125.6, 44.7)}),
             {1.2}, brick)
        .detail();
    d.part();  // wax
    // Starts at 39.8, just above the ceiling at 40, so the wax seems to come through it.
    d.blob({in_room(139.6, 39.8), in_room(143.4, 39.8), in_room(143, 43), in_room(142.2, 45),
            in_room(141, 44.2), in_room(140.2, 45), in_room(140, 42)},
           honey)
        .depth(5);
}

void page(Drawing& d, const Moment&) {
    livery_down_his_back(d);
    // The ears stand 18.6 to either side of his middle at 125. They come before the face, which
    // then covers their inner edges.
    ear(d, in_room(106.4, 44), 1);
    ear(d, in_room(143.6, 44), -1);
    d.part();
    const Shape& face = d.blob({in_room(108, 32), in_room(116, 26), in_room(125, 25), in_room(134, 26),
                                in_room(142, 32), in_room(143.4, 42), in_room(141, 50), in_room(133, 55),
                                in_room(125, 56), in_room(117, 55), in_room(109, 50), in_room(106.6, 42)},
                               skin_)
                            .depth(14);
    for (const double x : {113.0, 137.0})
        d.ellipse(in_room(x, 48.4), 34, 20, mix(skin_, rose, 0.5)).detail().on(face);
    d.stroke(curve({in_room(119, 49), in_room(125, 51.4), in_room(131, 49)}), {4}, brick).flat();
    d.line_to(in_room(122, 50.6), in_room(121, 53), 3, ice).flat();  // he dribbles

    d.part();  // a pudding basin
    // The outline goes over the top of the head from left to right and returns along the fringe at
    // 33, which leaves the forehead below it free.
    footing(d,
            {in_room(105.9, 42), in_room(106, 36), in_room(107, 29), in_room(114, 24), in_room(125, 22.6),
             in_room(136, 24), in_room(143, 29), in_room(144, 36), in_room(144.1, 42), in_room(141.6, 42),
             in_room(139, 33), in_room(111, 33), in_room(108.4, 42)},
            hair, 9)
        .depth(9);
    // i - 6 runs from -6 to 6, so the strands fan out from the parting: the middle one is
    // straight, and the outermost go from 4.8 off the middle to 13.8, just inside the fringe's
    // corners at 111 and 139.
    for (int i = 0; i < 13; ++i)
        d.stroke(curve({in_room(125 + (i - 6) * 0.8, 23.4), in_room(125 + (i - 6) * 2.1, 27),
                        in_room(125 + (i - 6) * 2.3, 32.4)}),
                 {1.4}, shaded(hair, 0.2))
            .detail();
    // Comes last because it cuts across what is already there: face, hair and the inner parts of
    // the ears.
    what_is_in_there(d);
}

// The first frame sleeps; the others are shown as soon as everybody runs.
void eyes(Drawing& d, const Moment& m) {
    // The eyes lie 48 from either end of the 384 wide picture.
    for (const double x : {48.0, 336.0}) {
        d.part();
        if (m.frame == 0) {
            d.stroke(curve({{x - 26, 42}, {x, 54}, {x + 26, 42}}), {4}, bark).flat();
            for (const double lash : {-16.0, 0.0, 16.0})
                d.line_to({x + lash, 50}, {x + lash * 1.3, 62}, 2, bark).flat();
            // Leaves out the open eye below for this side; the loop then shuts the other one.
            continue;
        }
        d.circle({x, 42}, 36, cream).flat();
        // With a wave between -1 and 1 the pupil's centre strays nine points at most, so it stays
        // well inside the white, whose radius is 36.
        d.circle({x + m.wave(2) * 9, 44}, 9, ink).detail();
        d.stroke(curve({{x - 28, 2}, {x, -6 + 8}, {x + 28, 2}}), {4}, bark).flat();
    }
}

// palace_pageeyes stands before palace_page, of which it is a longer form; keep it so for the sake
// of any search by prefix.
const Table<Motif> pictures{
    {"palace_cushion", cushion::paint, 1216, 240},
    {"palace_pageeyes", eyes, 384, 84},
    {"palace_page", page, 1376, 896},
};

}  // namespace

}  // namespace art

/*
 * Paints the captain in his bath as five pictures: his body with the tub, the crown of his hat,
 * his eyes, a duck and a parrot. Every function adds shapes to the Drawing it is handed, and the
 * Moment supplies frame, wave and size to the pictures that change. Shapes go in from back to
 * front, so the order of the calls matters. Hat and captain share one room offset, so their shapes
 * line up, while eyes, duck and parrot are drawn in plain picture points.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The captain in his tub, and whoever wants to go up runs over him
namespace art {

namespace {

constexpr Color enamel = rgb(232, 236, 232), brass = rgb(226, 168, 78), cloth = rgb(52, 56, 104),
                suds = rgb(246, 250, 255), sunburn = rgb(238, 170, 136), hair = rgb(196, 92, 52),
                brush_wood = rgb(176, 118, 82);

// Hat and captain are written in the room's own units and turned into picture points through this
// pair. The smallest x they use is 7, its first number, and changing the pair shifts both pictures
// together.
constexpr half::InRoom room{7, 3};

// One foot of the tub, from x - 4 to x + 4.4 and down to y 66. It opens its own part, so it can be
// called several times in a row.
void paw(Drawing& d, double x) {
    d.part();
    d.polygon({room(x - 2, 55), room(x + 4, 55), room(x + 2.6, 61), room(x + 4.4, 65), room(x + 4, 66),
               room(x - 4, 66), room(x - 4, 64), room(x - 1.6, 61)},
              brass, 8)
        .depth(10);
    for (const double toe : {-2.6, -0.2, 2.2}) d.circle(room(x + toe, 65), 17, lit(brass, 0.15)).depth(4);
}

// Bubbles stand 1.7 apart, up to but not including the end: from 67 to 75 gives five, the last at
// 73.8. The sines stand in for chance, yet give the same result for the same x, so the foam does
// not flicker between frames. Centres lie 0.95 to 1.55 below y, and sizes run from 11 to 21.
void foam(Drawing& d, double from, double to, double y) {
    d.part();
    for (double x = from; x < to; x += 1.7)
        d.circle(room(x, y + 1.25 + 0.3 * std::sin(x * 2)), 16 + 5 * std::sin(x * 3.1), suds).depth(4);
}

// The crown ends at y 14.4, half a unit below the top of the brim, which captain draws from 13.9.
// The two pictures overlap there instead of leaving a gap, so move one and the other has to
// follow.
void hat(Drawing& d, const Moment&) {
    // The crown of his hat, of which one door is known
    d.polygon(
         {room(8, 14.4), room(8, 7), room(12, 4.6), room(20, 4), room(28, 6), room(33, 10), room(33.6, 14.4)},
         cloth, 20)
        .depth(14);
    d.part();
    d.circle(room(24, 8.6), 30, cream).flat();
    // Drawing's box takes loose numbers, not points, hence the .x and .y on each converted corner.
    // The jaw's lower edge is 11.4, from the last of them.
    d.box(room(23, 9.6).x, room(23, 9.6).y, room(25, 11.6).x, room(25, 11.4).y, cream, 4).flat();
    for (const double eye : {23.3, 24.7}) d.circle(room(eye, 8.6), 7, cloth).detail();
    // The bones cross: side -1 runs from 27, 10.6 down to 21, 13, and side 1 from 21, 10.6 down to
    // 27, 13.
    for (const double side : {-1.0, 1.0})
        d.line_to(room(24 - 3 * side, 10.6), room(24 + 3 * side, 13), 5, cream).flat();
}

// Works from the back forwards: feet and drain, belly and knees, the brush arm, the head, then
// tub, water and foam. The tub's front starts at y 44 and comes after the body, so it covers
// whatever hangs lower, such as the beard, which reaches down to 54.
void captain(Drawing& d, const Moment&) {
    // The feet start at y 55 and the tub ends at 57. Drawn before it, they have their tops hidden
    // behind it.
    paw(d, 20), paw(d, 96);
    d.part();  // the drain
    room.box(d, 83, 56, 87, 63, brass, 2).depth(10);
    room.box(d, 83, 62.4, 87, 65, lit(brass, 0.15), 9).depth(10);

    // His belly and his knees are islands.
    d.part();
    // The reference is kept because navel and hair are put on this shape. Its top is flat at y 32
    // from x 33 to 60, then slopes to 72, 42, the very point where the knees begin.
    const Shape& belly =
        footing(d, {room(33, 32), room(60, 32), room(68, 36), room(72, 42), room(33, 42)}, sunburn, 6)
            .depth(16);
    d.ellipse(room(53, 35), 12, 8, shaded(sunburn, 0.35)).detail().on(belly);
    // Nine hairs, 1.9 apart, start at x 39 to 54.2 and so stay under the flat part of the belly.
    for (int curl = 0; curl < 9; ++curl)
        d.stroke(
             curve({room(39 + curl * 1.9, 33.4), room(39.6 + curl * 1.9, 34.2), room(39 + curl * 1.9, 35)}),
             {2}, hair)
            .detail()
            .on(belly);
    d.part();
    const Shape& knees =
        footing(d, {room(72, 42), room(74, 36), room(82, 28), room(86, 28), room(94, 36), room(96, 42)},
                sunburn, 5)
            .depth(18);
    d.line_to(room(80, 32), room(82.6, 34), 9, cream).detail().on(knees);  // shaves them, too
    d.line_to(room(82.6, 32), room(80, 34), 9, cream).detail().on(knees);
    d.stroke(curve({room(84, 30), room(86, 33), room(85.4, 38)}), {3}, shaded(sunburn, 0.2))
        .detail()
        .on(knees);

    // The brush, and the hand that holds it
    d.part();
    room.box(d, 45.4, 26, 76, 27, brush_wood, 7).depth(5);
    room.box(d, 45, 25.9, 54, 27.4, lit(brush_wood, 0.1), 7).depth(5);
    for (double x = 45.6; x < 53.6; x += 0.8) d.line_to(room(x, 27.4), room(x, 28.8), 3, cream).flat();
    d.part();
    // The arm thins from 26 to 20 on its way to the brush. It ends at x 62, among the four fingers
    // at 59.4, 61.2, 63 and 64.8.
    d.stroke({room(70, 38), room(66, 33), room(62, 27.4)}, {26, 23, 20}, sunburn).depth(10);
    for (int finger = 0; finger < 4; ++finger)
        d.circle(room(59.4 + finger * 1.8, 26.6), 18, lit(sunburn, 0.08)).depth(3);

    // He sits with his back to the ship's.
    d.part();
    // The features below are centred on x 21: the cheeks at 13 and 29, the mouth, the nose and
    // both halves of the moustache. If the face moves, they must move with it.
    const Shape& face =
        footing(d, {room(7, 15), room(34, 15), room(34, 30), room(36, 34), room(36, 42), room(7, 42)},
                sunburn, 3)
            .depth(16);
    for (const double cheek : {13.0, 29.0})
        d.ellipse(room(cheek, 28), 44, 28, rose).detail().on(face).see_through(0.5);
    d.part();
    footing(d, {room(7, 13.9), room(34, 13.9), room(34, 17.6), room(20, 19.4), room(7, 17.6)}, cloth, 3)
        .depth(10);
    d.stroke({room(7.4, 17.2), room(20, 18.9), room(33.7, 17.2)}, {5}, brass).flat();
    d.part();
    d.blob({room(8, 31), room(16, 30), room(21, 31), room(27, 30), room(35.6, 31.6), room(42, 33),
            room(47, 36), room(44, 43), room(36, 50), room(24, 54), room(13, 49), room(8, 42)},
           hair)
        .depth(20);
    // The steps shrink from 3.6 to 3.4 to 3, so the locks draw together towards the chin: first
    // and last are 25.2 apart at the top and 21 at the bottom.
    for (int lock = 0; lock < 8; ++lock)
        d.stroke(curve({room(12 + lock * 3.6, 34), room(13.4 + lock * 3.4, 39), room(13 + lock * 3, 44)}),
                 {3}, shaded(hair, 0.25))
            .detail();
    d.part();
    d.ellipse(room(21, 33.4), 36, 15, brick);
    d.box(room(19.4, 32.4).x, room(19.4, 32.4).y, room(20.8, 33.4).x, room(20.8, 33.2).y, honey, 2).detail();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.blob(
             {room(21, 29.8), room(21 + side * 5, 29), room(21 + side * 11, 31.4), room(21 + side * 12, 29.6),
              room(21 + side * 13, 32), room(21 + side * 8, 33.6), room(21, 31.8)},
             lit(hair, 0.12))
            .depth(7);
    d.part();
    d.ellipse(room(21, 27.4), 44, 38, mix(sunburn, rose, 0.5)).depth(9);

    // The tub
    d.part();
    footing(d, {room(7, 44), room(107, 44), room(107, 57), room(7, 57)}, enamel, 9).depth(24);
    for (int rose_of = 0; rose_of < 6; ++rose_of) {
        d.circle(room(20 + rose_of * 15.0, 50.6), 20, mix(rose, enamel, 0.55)).detail();
        d.circle(room(20 + rose_of * 15.0, 50.6), 10, mix(rose, enamel, 0.2)).detail();
    }
    d.part();
    footing(d, {room(104, 34), room(107, 34), room(107, 45), room(104, 45)}, enamel, 4).depth(6);
    room.box(d, 7, 42.4, 107.4, 45, lit(enamel, 0.5), 10).depth(5);
    d.part();
    // Water fills the dip between belly and knees, and the space from the knees to the raised end
    // of the tub at 104. It is drawn after them and covers the lower ends of their slopes.
    room.box(d, 67, 36, 75, 43, mix(suds, sky, 0.25), 1).detail();
    room.box(d, 93, 36, 104, 43, mix(suds, sky, 0.25), 1).detail();
    // These two calls cap the water at y 36. The longer two after them run in front of belly and
    // knees, over their lower edges at 42.
    foam(d, 67, 75, 36), foam(d, 93, 104, 36);
    foam(d, 48, 104, 39), foam(d, 46, 104.4, 41.2);
    d.part();  // the soap
    room.box(d, 36, 64, 38, 66, rose, 6).depth(5);
}

// He isn't asleep. He enjoys himself.
void eyes(Drawing& d, const Moment& m) {
    // Both eyes are built from offsets to these centres, so moving a centre moves its eye. The
    // left one goes by m.frame: below 3 it is shut, at 3 it looks right, at 4 straight on, and
    // after that left.
    const Point left{88, 70}, right{300, 70};
    d.box(right.x - 66, 18, right.x + 66, 108, ink, 22).depth(6);  // the patch
    d.line_to({150, 0}, {right.x - 40, 34}, 5, ink).flat();
    d.line_to({right.x + 50, 34}, {m.width - 4, 8}, 5, ink).flat();
    d.part();
    if (m.frame < 3) {
        d.stroke(curve({left + Point{-54, 4}, left + Point{0, -26}, left + Point{54, 4}}), {8}, ink).detail();
    } else {
        d.circle(left, 50, cream).depth(6);
        // The pupil lands on x 110, 88 or 68.
        d.circle(left + Point{m.frame == 3 ? 22.0 : m.frame == 4 ? 0.0 : -20, -14}, 20, ink).detail();
    }
    d.part();
    // An open eye lifts the whole brow by 14; its left end, for one, goes from y 26 to 12.
    const double lift = m.frame < 3 ? 0 : -14;
    d.stroke(
         curve({left + Point{-66, -44 + lift}, left + Point{0, -70 + lift}, left + Point{62, -48 + lift}}),
         {9, 14, 9}, hair)
        .depth(4);
}

void duck(Drawing& d, const Moment& m) {
    // Every shape of the duck is set off from this y, so it bobs as one piece. Its lowest point, y
    // + 56, is 6 above the picture's bottom when wave() gives 0, and 1 above when it gives 1.
    const double y = m.height - 62 + 5 * m.wave();
    d.blob({{40, y}, {100, y - 14}, {176, y - 6}, {206, y - 40}, {196, y + 26}, {150, y + 56}, {76, y + 54}},
           lemon)
        .depth(12);
    d.part();
    d.circle({78, y - 50}, 44, lemon).depth(9);
    footing(d, {{42, y - 54}, {4, y - 42}, {42, y - 30}}, orange, 6).depth(3);
    d.circle({66, y - 62}, 9, ink).detail();
    d.part();
    d.blob({{104, y + 6}, {150, y - 4}, {172, y + 8}, {146, y + 30}, {114, y + 26}}, lit(lemon, 0.4))
        .depth(4);
}

// It can say three words, and he has heard them often enough.
void parrot(Drawing& d, const Moment& m) {
    // Head, eye and beak add nod to x and y alike and so move slantwise together. The body adds it
    // to the y of its two top points only, which keeps the neck joined while the rest sits still
    // on the perch.
    const double nod = 6 * m.wave(), x = m.width / 2;
    d.line_to({x - 120, -10}, {x - 120, 330}, 4, brass);
    d.line_to({x + 120, -10}, {x + 120, 330}, 4, brass);
    d.part();
    d.stroke({{x - 140, 330}, {x + 140, 330}}, {11}, brush_wood).depth(5);
    d.part();  // his towel
    d.polygon({{x + 40, 322}, {x + 128, 322}, {x + 134, 470}, {x + 36, 462}}, enamel, 5).depth(10);
    for (const double y : {430.0, 446.0}) d.line_to({x + 40, y}, {x + 130, y + 4}, 4, rose).flat();
    d.part();
    d.polygon({{x - 52, 290}, {x - 8, 300}, {x - 30, 470}, {x - 62, 452}}, sky, 8).depth(8);
    d.part();
    d.blob({{x - 66, 150 + nod},
            {x + 6, 130 + nod},
            {x + 40, 220},
            {x + 10, 318},
            {x - 50, 322},
            {x - 82, 240}},
           red)
        .depth(16);
    d.part();
    d.blob({{x - 60, 196}, {x - 20, 190}, {x - 12, 260}, {x - 44, 316}, {x - 74, 250}}, honey).depth(10);
    d.part();
    d.circle({x - 14 + nod, 110 + nod}, 66, red).depth(12);
    d.circle({x + 2 + nod, 100 + nod}, 30, cream).flat();
    d.circle({x + 8 + nod, 106 + nod}, 11, ink).detail();
    d.part();
    d.blob({{x + 30 + nod, 74 + nod},
            {x + 86 + nod, 94 + nod},
            {x + 72 + nod, 146 + nod},
            {x + 52 + nod, 120 + nod},
            {x + 26 + nod, 124 + nod}},
           lemon)
        .depth(7);
}

// The functions are private to this file, so the names listed here are how a picture is reached
// from elsewhere. Nothing below uses the table; it does its work by being constructed.
const Table<Motif> pictures{{"spr_plagecaptainhat", hat},
                            {"spr_plagebathparrot", parrot},
                            {"spr_plagecaptain", captain},
                            {"spr_plagecaptaineyes", eyes},
                            {"spr_plagebathduck", duck}};

}  // namespace

}  // namespace art

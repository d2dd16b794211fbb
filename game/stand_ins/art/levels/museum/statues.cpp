/*
 * Paints marble statues as named pictures, each a function that adds shapes to a Drawing from back
 * to front, so the order of calls decides what covers what. The resting pictures ignore the Moment
 * and look the same at any time; the awake ones use it for movement and paint just a speech
 * bubble, or fresh eyes, a mouth and a bubble. These are meant to lie over the resting statue, so
 * their coordinates have to be moved together with it. Shared helpers draw eyes, creases, the
 * wrestlers' heads and the founder's arms, and the table at the end ties names to functions.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The statues for whom the signs on the fifth floor hang there. Each fills its room and is run over, and does
// after the alarm what its own sign forbids.
namespace art {

namespace {

// The crease colour is derived from the marble, so a new marble tone takes its folds along with
// it.
constexpr Color marble = rgb(240, 230, 212), vein = shaded(marble, 0.16), gilt = rgb(226, 176, 76),
                velvet = rgb(184, 50, 58);

// A closed eye is a flat marble ellipse without a pupil, so look has no effect on it. An open one
// is cream and taller. The pupil's centre moves by 0.45 of the size and its radius is 0.36, so a
// look of 1 to the side reaches 0.81 and stays within the eye.
void eye(Drawing& d, Point middle, double size, Point look, bool awake) {
    d.ellipse(middle, size, size * (awake ? 1.1 : 0.8), awake ? cream : lit(marble)).depth(3);
    if (awake) d.circle(middle + look * (size * 0.45), size * 0.36, ink).detail();
}

// A fold, a muscle, a crack
void crease(Drawing& d, const std::vector<Point>& points, const Shape& on, double thick = 3) {
    // The shape comes from the caller, who holds on to the reference while further shapes are
    // added, so it has to stay valid that long. A single width keeps the line equally thick from
    // end to end.
    d.stroke(curve(points), {thick}, vein).detail().on(on);
}

// He has knelt there for the shot since the year it was forgotten. Up his calf, over his back, off his nose.
constexpr half::InRoom sprinter_at{80, 9};

void sprinter(Drawing& d, const Moment&) {
    const auto at = sprinter_at;
    d.part();  // what his foot stands against
    // The body starts at x 82 and is painted later, so it covers the block's last unit and the
    // foot seems to press against it.
    footing(d, {at(80, 22), at(82, 19.6), at(83, 19.6), at(83, 22)}, gilt, 2).depth(4);
    d.part();  // the other leg, drawn up below his chest
    // Darker than the body and painted first, so that it reads as the far leg: its top at y 16
    // disappears behind the belly, which ends at y 17.
    const Shape& knee =
        d.blob({at(95, 16), at(101, 16), at(104, 18.6), at(103, 20.4), at(97, 19.6)}, shaded(marble, 0.2))
            .depth(6);
    crease(d, {at(98, 17), at(101, 18), at(102, 19.6)}, knee);
    d.part();
    // Calf, back and arm are one outline. It climbs from (86, 20) to (93, 13), runs level along
    // the back, and comes down as the arm between x 107 and 111. The opening between x 95 and 107
    // is where the drawn-up knee shows.
    const Shape& body = footing(d,
                                {at(82, 20), at(86, 20), at(93, 13), at(111, 13), at(111, 22), at(107, 22),
                                 at(107, 17), at(95, 17), at(95, 22), at(82, 22)},
                                marble, 5)
                            .depth(12);
    crease(d, {at(88, 20), at(91, 18.6), at(94, 20.4)}, body, 4);
    crease(d, {at(92, 15.4), at(94.4, 17.6), at(94.6, 21)}, body, 4);
    crease(d, {at(107, 13.6), at(106.2, 15.4), at(107.4, 17.4)}, body, 4);
    for (int i = 0; i < 3; ++i) crease(d, {at(98.0 + i * 2.4, 15.6), at(99 + i * 2.4, 16.6)}, body);
    // Toes and fingers share a loop: the toes stay within the foot, x 82 to 86, the fingers within
    // the hand, x 107 to 111.
    for (int i = 0; i < 4; ++i) {
        crease(d, {at(82.7 + i * 0.8, 21.2), at(82.9 + i * 0.8, 22)}, body);
        crease(d, {at(107.6 + i * 0.9, 21), at(107.6 + i * 0.9, 22)}, body);
    }
    d.part();  // shorts, and a number
    // The corners sit on the body's own edges. On the slope of the calf x + y is 106, as in 93 +
    // 13, and so is 91.4 + 14.6; if the body moves, these points have to follow.
    const Shape& shorts =
        footing(d, {at(91.4, 14.6), at(93, 13), at(99, 13), at(99, 17), at(95, 17), at(94, 18.4)}, velvet, 4)
            .depth(7);
    d.line_to(at(92.4, 14.8), at(95, 17.8), 4, cream).detail().on(shorts);
    d.part();
    at.box(d, 101, 13.7, 105.6, 16.2, cream, 2).flat();
    paint_text(d, "000", at(101.7, 14.1), 26, ink);
    d.part();  // his neck, and a head that looks at the finish
    footing(d, {at(106.6, 14.6), at(110, 11.4), at(112, 16), at(109, 17)}, marble, 4).depth(6);
    d.part();
    const Shape& head = footing(d,
                                {at(110, 11), at(116.4, 11), at(117, 13.6), at(118, 14.8), at(117.8, 15.6),
                                 at(116.8, 15.8), at(116.4, 18), at(111.6, 18), at(110, 15.4)},
                                marble, 7)
                            .depth(10);
    // Alternating tilt and height make curls of plain ellipses. The last one is centred at 110.4 +
    // 6 * 0.95 = 116.1, just short of the forehead at 116.4.
    for (int i = 0; i < 7; ++i) {
        d.part();
        d.ellipse(at(110.4 + i * 0.95, 11.7 + (i % 2) * 0.2), 10, 7, gilt, i % 2 ? 30 : -30).depth(3);
    }
    d.part();
    d.ellipse(at(111.9, 14.8), 11, 15, marble).depth(4);
    crease(d, {at(111.6, 14.2), at(112.4, 14.8), at(111.8, 15.5)}, head);
    d.line_to(at(114.2, 17.1), at(116.4, 16.8), 3, shaded(marble, 0.5)).detail();
    eye(d, at(115.3, 13.9), 16, {1, 0}, false);
    d.line_to(at(114.3, 14.1), at(116.2, 14.1), 2.5, ink).detail();
}

void sprinter_awake(Drawing& d, const Moment& m) {
    const half::InRoom at{104, 5};
    // Nearly the same spot as the closed eye, but size 19 instead of 16, so that it hides the lid
    // below it. It looks back, away from the finish.
    eye(d, at(115.3, 13.8), 19, {-1, m.wave() * 0.4}, true);
    d.ellipse(at(115.4, 16.9), 13, 8, brick);
    paint_speech(d, "WAS THAT THE SHOT?", at(104.4, 5.4), 24, at(115, 10.4));
}

// Two wrestlers, each of whom has a wall of his own in his back. One climbs from belly to belly.
void wrestlers_face(Drawing& d, Point middle, double looks, Color hair, bool awake) {
    // Offsets from the middle are in the drawing's own units, not the room's, and y grows
    // downwards. looks is 1 for a face turned right and -1 for one turned left; it shifts eyes,
    // nose and mouth by different amounts, which makes the head seem to turn.
    d.part();
    d.ellipse(middle, 74, 84, marble).depth(12);
    d.part();
    for (int i = 0; i < 5; ++i)
        d.circle(middle + Point{-48.0 + i * 24, -70.0 + (i % 2) * 8}, 17, hair).depth(4);
    for (const double x : {-22.0, 26.0}) {
        const Point at = middle + Point{x + looks * 12, -12};
        eye(d, at, 13, {looks, awake ? -0.4 : 0.9}, true);
        // The sign picks which end of the brow is lower. With looks 1 the inner ends lie at -14
        // and the outer ones at -26, a scowl; with looks -1 it is the other way round, and the
        // face looks worried.
        d.line_to(at + Point{-17, x * looks < 0 ? -26.0 : -14.0},
                  at + Point{17, x * looks < 0 ? -14.0 : -26.0}, 5, shaded(marble, 0.5))
            .detail();
    }
    d.ellipse(middle + Point{looks * 22, 14}, 15, 12, lit(marble)).depth(4);
    for (const double x : {-30.0, 44.0})
        d.ellipse(middle + Point{x * (looks < 0 ? -1 : 1), 24}, 15, 9, rose).detail();
    d.stroke(curve({middle + Point{-20 + looks * 10, 46}, middle + Point{looks * 10, 38},
                    middle + Point{20 + looks * 10, 46}}),
             {5}, shaded(marble, 0.5))
        .detail();
}

void wrestler_left(Drawing& d, const Moment&) {
    const half::InRoom at{10, 8};
    d.part();
    // The belly is a straight wall at x 40, facing the other wrestler's at x 47. Between them lies
    // a shaft 7 wide, which this bulge at y 21 narrows to 5 and the other's at y 33 to 5.2. Move
    // one body, and the climb changes for both.
    const Shape& body = footing(d,
                                {at(12, 36), at(38, 10), at(40, 10), at(40, 21), at(42, 21), at(42, 23),
                                 at(40, 23), at(40, 41), at(13, 41), at(13, 37)},
                                marble, 4)
                            .depth(16);
    crease(d, {at(33, 22), at(36, 25), at(39.6, 24)}, body, 5);
    crease(d, {at(31, 34), at(35, 37), at(39.6, 35)}, body, 5);
    d.circle(at(39.4, 29), 8, vein).detail().on(body);
    d.part();  // a belt, which is all that he wears
    // The left end follows the slope of the back, where x + y is 48: 17.4 + 30.6 and 20 + 28.
    const Shape& belt =
        footing(d, {at(17.4, 30.6), at(20, 28), at(40, 31), at(40, 34.4)}, velvet, 3).depth(6);
    for (int i = 0; i < 6; ++i) d.circle(at(22 + i * 3.1, 30.4 + i * 0.42), 9, gilt).detail().on(belt);
    d.part();  // an arm, which pushes
    d.stroke(curve({at(29, 21.4), at(30, 27), at(38.6, 26.6)}), {24, 23, 22, 20, 18}, marble).depth(7);
    d.circle(at(39, 26.6), 21, marble).depth(5);
    wrestlers_face(d, at(35, 17), 1, bark, false);
}

void wrestler_right(Drawing& d, const Moment&) {
    const half::InRoom at{45, 8};
    d.part();
    // A shade darker than his opponent, which also sets off his own arm and head in plain marble.
    const Shape& body = footing(d,
                                {at(47, 10), at(68, 10), at(68, 46), at(47, 46), at(47, 35), at(45.2, 35),
                                 at(45.2, 33), at(47, 33)},
                                shaded(marble, 0.08), 4)
                            .depth(16);
    crease(d, {at(47.4, 35.4), at(51, 37.4), at(55, 35)}, body, 5);
    crease(d, {at(47.4, 23), at(51, 25), at(54, 22)}, body, 5);
    d.circle(at(48, 30), 8, vein).detail().on(body);
    d.part();
    const Shape& belt = footing(d, {at(47, 38), at(68, 34), at(68, 37.6), at(47, 41.6)}, teal, 3).depth(6);
    for (int i = 0; i < 6; ++i) d.circle(at(49 + i * 3.1, 39.4 - i * 0.62), 9, gilt).detail().on(belt);
    d.part();
    d.stroke(curve({at(60, 21), at(58, 28.6), at(49.4, 27.4)}), {24, 23, 22, 20, 18}, marble).depth(7);
    d.circle(at(48.8, 27.2), 21, marble).depth(5);
    wrestlers_face(d, at(54, 16.4), -1, orange, false);
}

void wrestlers_awake(Drawing& d, const Moment& m) {
    // Plain drawing coordinates here, without a room. The bubble bobs with the wave while the
    // point it speaks from stays put.
    paint_speech(d, "HE STARTED IT!", {14, 10 + m.wave() * 3}, 34, {80, 150});
}

// The founder, up to his chest in his own museum, holds out an arm to each gallery: his sleeves are the
// banisters.
constexpr half::InRoom founder_at{20, 9};

void founder_arm(Drawing& d, double side) {
    // x counts outwards from the founder's middle at 65, so one set of points serves both arms: 38
    // becomes 103 or 27. side has to be 1 or -1, since any other size would stretch the arm.
    const auto at = [&](double x, double y) { return founder_at(65 + side * x, y); };
    d.part();  // an open hand, which waits for a coat
    for (int i = 0; i < 4; ++i)
        d.stroke(
             curve({at(38.2, 13.6), at(40.2 + i * 0.7, 12.2 - i * 0.2), at(40.8 + i * 0.9, 10 + i * 0.9)}),
             {9, 9, 8, 7}, marble)
            .depth(3);
    d.circle(at(37.8, 14.2), 30, marble).depth(8);
    d.part();
    // The upper edge falls at 45 degrees, 23.6 across and 23.6 down, as a banister does. Its inner
    // end stops 7 short of the middle, and the chest and head painted later close the gap between
    // the two sleeves.
    const Shape& sleeve =
        d.polygon({at(36, 12.6), at(12.4, 36.2), at(7, 39), at(7, 40), at(14, 40), at(20, 36), at(38, 18.6)},
                  slate, 6)
            .depth(14);
    for (int i = 0; i < 7; ++i)
        crease(
            d,
            {at(33 - i * 3.4, 16.4 + i * 3.4), at(31.4 - i * 3.2, 20 + i * 3.2), at(32 - i * 3, 22 + i * 3)},
            sleeve);
    d.part();
    // Comes after hand and sleeve, to hide the seam where they meet.
    d.polygon({at(38, 10.8), at(34, 14.5), at(36.6, 20), at(40, 16.6)}, cream, 5).depth(6);
    d.circle(at(36.4, 17.6), 6, gilt);
}

void founder(Drawing& d, const Moment&) {
    const auto at = founder_at;
    founder_arm(d, -1);
    founder_arm(d, 1);
    d.part();  // a watch hangs from his cuff, and wants to be ducked under
    // The chain begins at y 23, on the upper edge of the right sleeve, and its last link at 31.4
    // meets the watch at 32.
    for (int i = 0; i < 7; ++i) d.circle(at(90.5, 23 + i * 1.4), 6, gilt);
    d.part();
    at.box(d, 86, 32, 95, 34, gilt, 5).depth(5);
    at.box(d, 88, 33, 93, 39, gilt, 8).depth(6);
    d.part();
    const Shape& dial = d.ellipse(at(90.5, 36.2), 32, 35, cream).flat();
    // The longer hand points straight up and the shorter one right and a little down: about four
    // o'clock.
    d.line_to(at(90.5, 36.2), at(90.5, 34.6), 3, ink).detail().on(dial);
    d.line_to(at(90.5, 36.2), at(91.7, 36.8), 3, ink).detail().on(dial);
    d.part();  // his chest; one slides below his medals
    const Shape& chest = at.box(d, 54, 37, 76, 39, slate, 6).depth(7);
    for (int i = 0; i < 5; ++i) d.circle(at(57 + i * 4, 38), 9, i % 2 ? gilt : velvet).depth(3);
    crease(d, {at(54, 38.6), at(65, 38.9), at(76, 38.6)}, chest);
    d.part();  // an ear trumpet: he is two hundred years old
    // Painted before the head, which starts at x 57 and so covers the narrow end.
    footing(d, {at(55, 27), at(56, 27), at(59, 28.4), at(59, 29.6), at(56, 29), at(55, 29)}, gilt, 3)
        .depth(4);
    d.part();  // his collar
    footing(d, {at(72, 35.8), at(73, 36), at(75.2, 37), at(75.2, 37.6), at(72, 37.6)}, cream, 2).depth(3);
    d.part();  // ears, and a head that has been polished
    for (const double x : {56.8, 73.2}) d.ellipse(at(x, 32), 14, 24, marble).depth(4);
    d.part();
    at.box(d, 57, 26, 73, 38, marble, 9).depth(16);
    d.part();  // a beard with much to say
    const Shape& beard = d.blob({at(57.4, 33), at(61, 34.8), at(65, 34), at(69, 34.8), at(72.6, 33),
                                 at(72, 37.4), at(65, 39), at(58, 37.4)},
                                smoke)
                             .depth(8);
    // The steps shrink from 1.6 to 1.45 to 1.25, so the strands draw together towards the chin:
    // 12.8 wide at the top, 10 at the bottom, and centred on 65 throughout.
    for (int i = 0; i < 9; ++i)
        crease(d, {at(58.6 + i * 1.6, 35.2), at(59.2 + i * 1.45, 36.6), at(60 + i * 1.25, 38.2)}, beard, 2.5);
    for (const double x : {61.4, 68.6}) {
        // His eyes are open even at rest, turned up to the ceiling.
        eye(d, at(x, 30.6), 21, {0, -0.9}, true);
        d.line_to(at(x - 1.8, 28.4), at(x + 1.8, 28.4), 7, smoke).depth(2);
    }
    d.ellipse(at(65, 32.4), 24, 18, lit(marble)).depth(5);
    d.ellipse(at(62, 27), 20, 5, cream).detail();
}

void founder_awake(Drawing& d, const Moment& m) {
    const half::InRoom at{51, 17};
    for (const double x : {61.4, 68.6}) eye(d, at(x, 30.6), 26, {m.wave(), -0.4}, true);
    // The mouth opens and shuts by its height alone, which stays positive as long as the wave is
    // above -3.
    d.ellipse(at(65, 35.6), 30, 12 + m.wave(2) * 4, brick);
    paint_speech(d, "UP? WHO SAID UP?", at(52, 18), 30, at(65, 24));
}

// The functions are private to this namespace, so a picture is reached through its row here. Both
// wrestlers share one awake picture.
const Table<Motif> pictures{
    {"museum_sprinter", sprinter},
    {"museum_sprinterawake", sprinter_awake},
    {"museum_wrestler_left", wrestler_left},
    {"museum_wrestler_right", wrestler_right},
    {"museum_wrestlersawake", wrestlers_awake},
    {"museum_bigfounder", founder},
    {"museum_bigfounderawake", founder_awake},
};

}  // namespace

}  // namespace art

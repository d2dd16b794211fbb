/*
 * Paints one still picture of a dragon statue, put together by a helper for each part of it. The
 * helpers share nothing but the drawing, the colours and one room origin, so their coordinates
 * have to agree with each other by hand. The last function calls them from back to front: legs
 * before the body that covers their tops, the head after the neck, and the bucket over the head.
 */
#include "game/stand_ins/art/ground.h"

// A monument of a dragon, in cheese, by himself. He had a bucket on his head while he worked, and it shows.
namespace art {

namespace {

constexpr Color hide = rgb(250, 190, 72), belly = rgb(255, 226, 140), ivory = rgb(255, 240, 206),
                membrane = rgb(150, 84, 176), tongue = rgb(236, 104, 124);

constexpr half::InRoom in_room{9, 5};

// Sets small triangles 1.1 apart, each 0.9 wide, with their points on the ground. From 113 to 117
// that makes three, starting at 113.5, 114.6 and 115.7; the limit of right - 0.4 stops a fourth at
// 116.8.
void claws(Drawing& d, double left, double right, double ground) {
    for (double x = left + 0.5; x < right - 0.4; x += 1.1)
        d.polygon({in_room(x, ground - 1.3), in_room(x + 0.9, ground - 1.3), in_room(x + 0.2, ground)}, ivory,
                  2)
            .flat();
}

// Here x is the upper left corner. The leg narrows at 31 and widens to its foot at 36, whose two
// ends are the same ones handed to the claws; change them together.
void leg(Drawing& d, double x, Color color) {
    d.part();
    d.polygon({in_room(x, 24), in_room(x + 7, 24), in_room(x + 5.6, 31), in_room(x + 6.2, 36),
               in_room(x - 0.8, 36), in_room(x + 0.6, 31)},
              color, 12)
        .depth(8);
    claws(d, x - 0.8, x + 6.2, 36);
}

void body(Drawing& d) {
    d.part();
    // The points run along the back from tail to neck, then return along the underside. Belly and
    // holes are laid on this shape, while legs, spines and head merely meet it by their
    // coordinates.
    const Shape& back =
        d.polygon({in_room(10, 26),  in_room(12, 24),  in_room(14, 24),  in_room(16, 26),  in_room(21, 26),
                   in_room(29, 22),  in_room(35, 22),  in_room(70, 22),  in_room(72, 24),  in_room(96, 24),
                   in_room(102, 21), in_room(119, 21), in_room(124, 16), in_room(127, 16), in_room(129, 15),
                   in_room(133, 15), in_room(133, 22), in_room(124, 22), in_room(123, 27), in_room(97, 27),
                   in_room(96, 26),  in_room(72, 26),  in_room(70, 27),  in_room(22, 27),  in_room(12, 27)},
                  hide, 2)
            .depth(9);
    // Hangs down to 28, below the underside at 26 to 27, so that the lighter belly reaches the
    // edge all along.
    d.polygon({in_room(26, 27.4), in_room(40, 25.6), in_room(69, 25.6), in_room(73, 25.2), in_room(95, 25.2),
               in_room(101, 25.2), in_room(117, 24), in_room(125, 20.6), in_room(125, 28), in_room(26, 28)},
              belly, 8)
        .detail()
        .on(back);
    for (int i = 0; i < 28; ++i) {  // it is cheese, after all
        const double x = 24 + i * 4 + scatter(i) * 2,
                     y = (x < 62   ? 24
                          : x < 88 ? 24.9
                                   : 23.2) +
                         scatter(i, 2) * 1.2,
                     size = scatter(i, 3);
        d.ellipse(in_room(x, y), 6 + size * 9, 4 + size * 5, shaded(hide, 0.22)).detail().on(back);
    }
}

// Only one of them slopes the way it should.
void spines(Drawing& d) {
    d.part();
    // The foot of each spine lies at the height of the back below it, 22 here and 21 for the next
    // one; a change to the body's outline has to be made here too.
    d.polygon({in_room(35, 22), in_room(39, 20), in_room(40, 20), in_room(40, 22)}, rgb(206, 92, 70), 1)
        .depth(4);
    d.part();
    d.polygon({in_room(110, 21), in_room(110, 19), in_room(112, 19), in_room(114, 21)}, rgb(206, 92, 70), 1)
        .depth(4);
}

void wing(Drawing& d) {
    d.part();
    d.polygon({in_room(62, 18), in_room(68, 18), in_room(68, 21), in_room(66.5, 20.4), in_room(65, 21),
               in_room(63.5, 20.4), in_room(62, 21)},
              membrane, 2)
        .depth(5);
    // The ribs fan out from one point and end at 20.3, just short of the notches in the hem at
    // 20.4.
    for (const double x : {63.5, 65.0, 66.5})
        d.line_to(in_room(65, 18.3), in_room(x, 20.3), 1.6, shaded(membrane, 0.3)).detail();
}

// He has counted four, and then found another one.
void fifth_leg(Drawing& d) {
    d.part();
    // Starts at 26, while the underside of the body is at 27 here, so the body painted later hides
    // the joint.
    d.polygon({in_room(42.4, 26), in_room(45.6, 26), in_room(45, 32.4), in_room(43, 32.4)},
              shaded(hide, 0.15), 4)
        .depth(5);
    d.part();
    d.polygon({in_room(41, 32), in_room(47, 32), in_room(47, 35), in_room(41, 35)}, hide, 5).depth(7);
    // The ground is 35 here and 36 for the other feet, so this one ends a little above them.
    claws(d, 41, 47, 35);
}

void paw(Drawing& d) {
    d.part();
    // The arm goes down to 34 and the foot starts at 33, which hides the end of the arm.
    d.polygon({in_room(111.6, 24), in_room(118.4, 24), in_room(116.4, 34), in_room(113.6, 34)},
              shaded(hide, 0.2), 4)
        .depth(8);
    d.part();
    d.polygon({in_room(113, 33), in_room(117, 33), in_room(117, 36), in_room(113, 36)}, hide, 6).depth(7);
    claws(d, 113, 117, 36);
}

void head(Drawing& d) {
    d.part();
    const Shape& face = d.polygon({in_room(128, 15), in_room(139, 15), in_room(139, 17), in_room(146, 17),
                                   in_room(146, 22), in_room(132, 22), in_room(127, 20)},
                                  hide, 4)
                            .depth(7);
    // The mouth is drawn to 147, past the snout's end at 146, so that it is open at the front.
    d.polygon({in_room(131, 19.2), in_room(147, 19.2), in_room(147, 21.2), in_room(134, 21.2)},
              rgb(110, 44, 66), 6)
        .detail()
        .on(face);
    // The teeth begin at 19.1, a touch above the mouth's upper edge at 19.2, so no dark line shows
    // between them and the gum.
    for (double x = 133; x < 145.4; x += 2)
        d.polygon({in_room(x, 19.1), in_room(x + 1.3, 19.1), in_room(x + 0.6, 20.5)}, ivory, 1).detail();
    d.ellipse(in_room(144.6, 18), 8, 5, shaded(hide, 0.45)).detail();
    d.part();  // out, as with everybody who works hard
    d.polygon({in_room(142, 20), in_room(143.5, 19.2), in_room(146, 19), in_room(155, 28), in_room(155, 30),
               in_room(153.8, 30.2), in_room(145.6, 21.6), in_room(142.6, 21.2)},
              tongue, 5)
        .depth(7);
    d.line_to(in_room(145.5, 20.3), in_room(153.6, 28.4), 2.4, shaded(tongue, 0.25)).detail();
    d.part();
    for (const double side : {-1.0, 1.0}) {  // both see his nose
        d.ellipse(in_room(135 + side * 1.7, 17), 25, 25, cream).flat();
        // Pupils are 0.7 from the middle and the whites 1.7, so he squints: the whites are at
        // 133.3 and 136.7, the pupils at 134.4 and 135.8.
        d.circle(in_room(135.1 + side * 0.7, 17.4), 9, ink).detail();
    }
}

void bucket(Drawing& d) {
    constexpr Color tin = rgb(78, 156, 206);
    d.part();
    // The strap goes first because its ends at 14.6 lie within the bucket's side, which then
    // covers them.
    d.stroke(curve({in_room(129, 14.6), in_room(130, 18.2), in_room(134, 19.4), in_room(138, 18.2),
                    in_room(139, 14.6)}),
             std::vector<double>(21, 3), smoke)
        .flat();
    d.part();
    const Shape& side =
        d.polygon({in_room(129, 9), in_room(139, 9), in_room(139, 15.4), in_room(129, 15.4)}, tin, 2)
            .depth(12);
    for (const double y : {10.4, 13.2})
        d.line_to(in_room(128, y), in_room(140, y), 2, shaded(tin, 0.25)).detail().on(side);
    d.ellipse(in_room(132, 11.9), 10, 16, lit(tin, 0.45)).detail().on(side);
    d.part();
    // The box takes single numbers, so each call keeps one coordinate and the 0 beside it does not
    // count.
    d.box(in_room(128.6, 0).x, in_room(0, 14.8).y, in_room(139.4, 0).x, in_room(0, 15.9).y, lit(tin, 0.15), 5)
        .depth(4);
}

void statue(Drawing& d, const Moment&) {
    // Both legs and the two limbs after them come before the body; painted later, their tops at 24
    // and 26 would lie on his flank.
    leg(d, 59, shaded(hide, 0.2));
    leg(d, 101, shaded(hide, 0.2));
    fifth_leg(d);
    paw(d);
    body(d);
    spines(d);
    wing(d);
    head(d);
    bucket(d);
}

const Table<Motif> pictures{{"dragonlair_statue", statue}};

}  // namespace

}  // namespace art

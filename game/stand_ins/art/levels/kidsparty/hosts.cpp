// Who lets guests in, and who plays for them

#include <algorithm>
#include <utility>
#include <vector>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/kidsparty/giants.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// A chair in slippers, a whoopee cushion, and the hand that has put it there

constexpr half::InRoom in_chair{34, 4};

void chair_back(Drawing& d, const Moment&) {
    const auto& in = in_chair;
    const Color wood = mix(teal, sea, 0.3);
    for (const double x : {45.0, 101.0}) in.box(d, x, 7, x + 4, 26, wood, 8).depth(8);
    d.part();
    const Shape& board =
        d.blob(in({{44, 9}, {60, 6.6}, {75, 5.6}, {90, 6.6}, {106, 9}, {106, 17}, {75, 18}, {44, 17}}), wood)
            .depth(12);
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 3; ++i)
            d.circle(in(75 + side * (12 + i * 6.5), 12), 22 - i * 4, paper[i]).detail().on(board);
    for (const double x : {56.0, 66.0, 82.0, 92.0}) in.box(d, x, 17, x + 2, 26, wood, 4).depth(5);
    // Dark and half transparent, this fills the space under the seat, from its lower edge at row
    // 28 down to 41.
    in.box(d, 46, 28, 104, 41, mix(ink, night, 0.4), 2).flat().see_through(0.55);
}

void chair(Drawing& d, const Moment&) {
    const auto& in = in_chair;
    // The same wood as in chair_back, a little lighter, so that seat and legs stand out before the
    // back.
    const Color wood = lit(mix(teal, sea, 0.3), 0.1);
    // A leg is given by its left edge, and its slipper by a column of its own, because the slipper
    // reaches 6 to the left of that and 12 to the right. This gives 36 to 54 on the left and 96 to
    // 114 on the right.
    for (const auto& [x, sole] : {std::pair{42.0, 42.0}, {104.0, 102.0}}) {
        in.box(d, x, 27, x + 4, 35, wood, 4).depth(7);
        d.part();
        const Shape& slipper = footing(d,
                                       in({{sole - 6, 40},
                                           {sole, 37},
                                           {sole + 6, 37},
                                           {sole + 12, 40},
                                           {sole + 12, 42},
                                           {sole - 6, 42}}),
                                       rose, 7)
                                   .depth(9);
        d.circle(in(sole + 3, 39.4), 15, cream).detail().on(slipper);
        d.part();
    }
    // The seat is painted after the legs, whose tops at row 27 vanish behind it.
    in.box(d, 41.6, 25, 108.4, 28, wood, 8).depth(9);
    for (double x = 45; x < 106; x += 6) d.circle(in(x, 26.6), 6, lemon).detail();
    d.part();  // shh
    // The cushion lies flat on the seat: its lowest points are at row 25, where the seat begins.
    const Shape& cushion =
        d.blob(in({{64, 25}, {64.6, 22.6}, {69, 21}, {73, 20.6}, {77, 21}, {81, 22.4}, {82, 25}}),
               mix(red, rose, 0.5))
            .depth(10);
    d.line_to(in(68, 22.4), in(75, 21.9), 5, lit(rose, 0.5)).detail().on(cushion);
    footing(d, in({{81, 23}, {85.4, 21.8}, {86, 23.4}, {85.4, 25}, {81, 24.8}}), rose, 4).depth(4);
    d.part();  // a hand from above, to feel whether it is full
    // The hand has no long finger here. That one is a picture of its own, painted by finger at
    // columns 92 to 96, and the two short ones below are kept to its right.
    d.blob(in({{88, 3}, {102, 3}, {104, 8}, {101, 13}, {96, 14.4}, {92, 14}, {88, 9}}), skin).depth(12);
    for (const double x : {97.0, 100.4})
        d.blob(in({{x, 10}, {x + 3, 10}, {x + 3.2, 15}, {x + 1.4, 16.6}, {x - 0.4, 15}}), skin).depth(7);
    d.part();  // who sleeps below
    // Hangs head down from the lower edge of the seat at row 28. The wings are painted last and
    // fold over the body from both sides, with a narrow gap at column 72.
    d.blob(in({{70, 28}, {74, 28}, {74.4, 35}, {73.4, 38.8}, {72, 39.2}, {70.6, 38.8}, {69.6, 35}}), grape)
        .depth(9);
    for (const double side : {-1.0, 1.0})
        footing(
            d,
            in({{72 + side * 0.4, 29}, {72 + side * 2.3, 29}, {72 + side * 2.4, 36}, {72 + side * 0.5, 34}}),
            night, 6)
            .depth(4);
}

// The same for the smallest guest
void small_chair(Drawing& d, const Moment&) {
    constexpr half::InRoom in{18, 28};
    // The colour of the large chair's seat. Parts further back are darkened from it, the back by
    // 0.15, its posts by 0.2 and the legs under the seat by 0.35, which gives depth to something
    // this small.
    const Color wood = lit(mix(teal, sea, 0.3), 0.1);
    for (const double x : {19.2, 22.8}) in.box(d, x, 30, x + 1, 37, shaded(wood, 0.2), 4).depth(4);
    const Shape& back = in.box(d, 18.6, 28.6, 24.4, 33, shaded(wood, 0.15), 14).depth(7);
    for (int i = 0; i < 3; ++i) d.circle(in(20 + i * 1.5, 30.8), 8, paper[i]).detail().on(back);
    d.part();
    for (const double x : {19.0, 23.2}) in.box(d, x, 38, x + 0.8, 40, shaded(wood, 0.35), 2).flat();
    in.box(d, 19, 36, 25, 39, wood, 8).depth(8);
    // Five studs, at 20 to 24; the large chair has eleven, 6 apart.
    for (double x = 20; x < 25; x += 1) d.circle(in(x, 37.6), 4, lemon).detail();
}

// It flinches when the cushion is heard.
void finger(Drawing& d, const Moment&) {
    // Finger and nail are both centred on column 94 and use the same room coordinates as chair, so
    // that they fit the hand there. The tip ends at row 24, one above the seat.
    constexpr half::InRoom in{92, 4};
    in.box(d, 92.15, 8, 95.85, 24, skin, 22).depth(9);
    in.box(d, 92.9, 20.8, 95.1, 23.6, rose, 12).depth(2);
    d.line_to(in(92.6, 15), in(95.2, 15), 2, tan).detail();
}

// The doorman holds a paw to his mouth. In the escape he has taken it away.

constexpr half::InRoom in_hall{20, 4};

// To who stands before him and doesn't
void smile(Drawing& d, const Moment& m) {
    // Frame 0 is left empty, so there is nothing to see until the picture moves on to a later
    // frame.
    if (m.frame) paint_speech(d, "SMILE!", {20, 46}, 22, {196, 8});
}

// The head is painted with its mouth open. The shut mouth, the lids and the paw are in
// doorman_paw, which lies over it, so this one needs no second state of its own.
void doorman_head(Drawing& d, const Moment&) {
    const auto& in = in_hall;
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(92 + side * 12.6, 8.4), 74, tan).depth(14);
        d.circle(in(92 + side * 12.6, 8.4), 42, rose).detail();
    }
    d.part();
    d.ellipse(in(92, 18), 17 * half::cell, 13 * half::cell, tan).depth(18);
    d.ellipse(in(92, 22.4), 9 * half::cell, 7 * half::cell, cream).detail();
    const Shape& mouth =
        d.blob(in({{84.6, 22}, {92, 21}, {99.4, 22}, {98.6, 27}, {92, 29.6}, {85.4, 27}}), brick);
    d.ellipse(in(92, 29), 70, 34, rose).detail().on(mouth);
    // Six teeth, 2.4 apart and 2.2 wide, span 85 to 99.2 and so just fit the mouth, which ends at
    // 99.4.
    for (int i = 0; i < 6; ++i)
        d.polygon(in({{85 + i * 2.4, 21}, {87.2 + i * 2.4, 21}, {86.1 + i * 2.4, 24}}), cream, 2)
            .detail()
            .on(mouth);
    d.ellipse(in(92, 19.4), 42, 26, ink).depth(4);
    d.ellipse(in(91, 18.8), 12, 6, lit(ink, 0.5)).detail();
}

void doorman(Drawing& d, const Moment&) {
    const auto& in = in_hall;
    const Color uniform = mix(red, brick, 0.35);
    const Shape& coat = footing(d, in({{82, 30}, {106, 30}, {107, 47}, {81, 47}}), uniform, 12).depth(16);
    // Buttons run from row 34.4 to 45.2. The first lies on the lower edge of the arm, which is
    // painted later and covers its upper half.
    for (int i = 0; i < 4; ++i) d.circle(in(94, 34.4 + i * 3.6), 13, honey).depth(4).on(coat);
    d.part();  // the arm that is a bridge
    const Shape& arm = in.box(d, 81.8, 30, 106.4, 34.4, lit(uniform, 0.12), 26).depth(9);
    in.box(d, 100, 30, 101.4, 34.4, honey, 0).detail().on(arm);
    d.ellipse(in(104.6, 32.2), 32, 36, tan).depth(7);
    d.part();
    const Shape& leg =
        footing(d, in({{50, 46}, {58, 42}, {82, 42}, {84, 48}, {48, 48}}), mix(night, sea, 0.3), 8).depth(12);
    in.box(d, 58, 44.4, 84, 45, honey, 0).detail().on(leg);
    d.part();
    // The patch begins at row 40, two above the top of the leg at 42, and so stands up from it as
    // a small step.
    in.box(d, 64, 40, 67, 42.6, red, 7).depth(5);  // a patch on his knee
    d.part();
    // The front of the foot nearly follows the slope of the leg, up to the same point at 58 and
    // 42, so the two read as one limb.
    const Shape& foot =
        footing(d, in({{49.6, 46.2}, {58, 42}, {61, 42}, {61, 48}, {49.6, 48}}), tan, 8).depth(9);
    d.circle(in(56.6, 45.6), 16, rose).detail().on(foot);

    d.part();  // the rail in the cloakroom
    in.box(d, 22, 24, 44, 25.4, honey, 7).depth(5);
    for (const double x : {23.0, 42.6}) in.box(d, x, 25, x + 0.8, 46, honey, 4).depth(3);
}

// Somebody hides in a coat. Whoever pulls a face at him sees how brave he is.
void shy_coat(Drawing& d, const Moment& m) {
    const bool awake = m.frame > 0;
    // At rest kick is 0, so the same lines draw legs that hang still and legs that thrash. Feet
    // lie 4 further out than the ends of the legs and take the same kick, and thus stay on them.
    const double kick = awake ? 9 * m.wave(3) : 0;
    for (const double x : {3.0, 21.5, 40.0, 58.5, 77.0}) d.line_to({x, 0}, {x, 166}, 5, smoke);
    d.line_to({3, 166}, {77, 166}, 5, smoke);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.line_to({40 + side * 13, 276}, {40 + side * (15 + kick), 304}, 8, ink);
        d.ellipse({40 + side * (19 + kick), 310}, 16, 9, brick).depth(4);
    }
    d.part();
    // The coat comes after the legs, since its hem at 294 has to hide where they begin, at 276.
    const Shape& cloth =
        d.polygon({{20, 222}, {60, 222}, {69, 242}, {69, 294}, {11, 294}, {11, 242}}, moss, 8).depth(10);
    d.line_to({40, 226}, {40, 294}, 2.4, shaded(moss)).detail().on(cloth);
    for (int i = 0; i < 3; ++i) d.circle({47, 246.0 + i * 17}, 5, lemon).detail().on(cloth);
    d.part();
    d.ellipse({40, 202}, 33, 33, mix(ink, night, 0.5)).depth(6);
    for (const double side : {-1.0, 1.0}) {
        const Point eye{40 + side * 14, 198};
        if (awake) {
            d.circle(eye, 14, cream).depth(3);
            d.circle(eye + Point{2 * m.wave(3), 1}, 3.5, ink).detail();
        } else {
            paint_bend(d, eye, 9, 5, 3, cream);
        }
    }
    if (awake) {
        // The mouth grows and shrinks around 11, which puts its upper edge at 211 on average. That
        // is where the three teeth begin.
        const Shape& scream = d.ellipse({40, 222}, 14, 11 + 2 * m.wave(2), brick).depth(3);
        for (const double x : {31.0, 37.5, 44.0})
            d.polygon({{x, 211}, {x + 5, 211}, {x + 2.5, 218}}, cream).detail().on(scream);
    }
    d.part();  // his hat, which flies off
    // One offset lifts crown, band and brim, so the hat stays in one piece. At rest the brim ends
    // at 177, 8 below the top of the head at 169. Awake it rises by 14 on average, which brings
    // the brim to 163 and leaves a gap.
    const double up = awake ? 14 + 4 * m.wave(2) : 0;
    d.box(16, 142 - up, 64, 172 - up, mix(ink, moss, 0.4), 8).depth(6);
    d.box(16, 160 - up, 64, 168 - up, red, 0).detail();
    d.box(2, 168 - up, 78, 177 - up, mix(ink, moss, 0.4), 4).depth(4);
}

// It hangs where one comes in, and is read too late.
void guest_list(Drawing& d, const Moment&) {
    const Shape& sheet = d.box(4, 12, 252, 348, cream, 6).depth(7);
    d.box(96, 2, 160, 24, steel, 6).depth(4);
    d.line_to({24, 62}, {232, 62}, 3, red).detail().on(sheet);
    paint_centred(d, "GUEST LIST", {128, 30}, 26, brick);
    // The loop below counts to four by itself, so a fifth name needs a change there as well. Its
    // row would start at 272 and run into the line about supper at 288.
    const char* const names[] = {"MR LAMP", "AUNT DOUGH", "A BALLOON", "UNCLE HAT"};
    for (int i = 0; i < 4; ++i) {
        // Rows are 48 apart, at 80, 128, 176 and 224. A face is centred 12 below the start of its
        // row, and the last one ends at 253.
        const double y = 80 + i * 48;
        paint_text(d, names[i], {66, y + 1}, 19, night);
        d.ellipse({38, y + 12}, 19, 17, ink).detail();
        for (const double side : {-1.0, 1.0}) {
            d.circle({38 + side * 7, y + 8}, 5, cream).detail();
            // Both pupils are moved one to the right and one down, so all these faces look the
            // same way, towards their names.
            d.circle({39 + side * 7, y + 9}, 2, red).detail();
            d.polygon({{38 + side * 5 - 4, y + 16}, {38 + side * 5 + 4, y + 16}, {38 + side * 5, y + 24}},
                      cream)
                .detail();
        }
    }
    paint_centred(d, "SUPPER: YOU", {128, 288}, 24, red);
}

void doorman_paw(Drawing& d, const Moment&) {
    const auto& in = in_hall;
    // A patch in the same cream as the muzzle hides the open mouth of doorman_head. The wavy line
    // of the shut one follows, and then the paw, which covers the middle of that line and leaves
    // its ends to be seen.
    d.ellipse(in(92, 24.8), 146, 74, cream).detail();
    d.stroke(curve({in(86, 24), in(89, 25), in(92, 24), in(95, 25), in(98, 24)}), {4}, brick).bare();
    d.part();
    d.blob(
         in({{89.6, 30}, {89.4, 24}, {90, 20.6}, {92, 19.4}, {94, 20.6}, {94.6, 24}, {97, 25.4}, {98.4, 30}}),
         cocoa)
        .depth(10);
    d.line_to(in(94.4, 25), in(94.6, 29), 3, bark).detail();
    // The lids take the tan of the head, so that they pass for its skin. At 0.66 they have a
    // radius of 39.6.
    for (const double side : {-1.0, 1.0}) eyelid(d, in(92 + side * 5.4, 13.4), 0.66, tan);
}

// What else is in a box of jokes: a fist on a spring. It can't bear to be looked at.
void glove(Drawing& d, const Moment& m) {
    const bool awake = m.frame > 0;
    std::vector<Point> coils;
    // Even points lie on the left and odd ones on the right, which makes the zigzag. Asleep it
    // runs from the top down to 14 * 26 = 364; awake just the last three points remain, from 312.
    // In both cases the end is hidden by the box painted next, which starts at 356.
    for (int i = awake ? 12 : 0; i < 15; ++i) coils.push_back({i % 2 ? 104.0 : 24.0, i * 26.0});
    d.stroke(coils, {8}, steel).depth(4);
    d.part();
    d.box(20, 356, 108, 396, cream, 8).depth(6);
    d.part();
    d.blob({{2, 410}, {28, 388}, {98, 388}, {126, 412}, {126, 480}, {100, 510}, {28, 510}, {2, 480}}, red)
        .depth(12);
    d.blob({{0, 420}, {22, 410}, {34, 440}, {26, 474}, {4, 470}}, lit(red, 0.12)).depth(6);
    for (const double x : {56.0, 96.0}) {
        const Point eye{x, 434};
        // Fright is a wider eye with a smaller pupil, 18 and 4 against 14 and 7. Asleep, the
        // pupils are both set 3 to the right and don't move.
        d.circle(eye, awake ? 18 : 14, cream).depth(3);
        d.circle(eye + Point{awake ? 2 * m.wave(3) : 3, 2}, awake ? 4 : 7, ink).detail();
        if (!awake)
            d.line_to(eye + Point{x < 76 ? -16.0 : 16.0, -20}, eye + Point{x < 76 ? 12.0 : -12.0, -10}, 5,
                      ink);
    }
    if (awake)
        d.ellipse({76, 474}, 14, 12 + 3 * m.wave(2), brick).depth(2);
    else
        d.line_to({62, 472}, {90, 472}, 4, brick);
}

// The cat has laid its head on the piano, and dreams that it can play.

constexpr half::InRoom in_ballroom{38, 6};

void pianist(Drawing& d, const Moment&) {
    const auto& in = in_ballroom;
    const Color fur = mix(ink, night, 0.55);
    // The tail is painted first, so that the body covers its root.
    d.stroke(curve({in(84, 33), in(94, 31), in(97, 24), in(92, 18), in(95, 12)}), {16}, fur);
    d.part();
    d.blob(in({{52, 38}, {58, 24}, {68, 15}, {80, 15}, {88, 23}, {90, 38}}), fur).depth(14);
    d.part();
    // Ears are mirrored about column 63, the middle of the head. They come before the head, which
    // hides their inner corners.
    for (const double side : {-1.0, 1.0}) {
        d.polygon(in({{63 + side * 4, 18}, {63 + side * 12.4, 12.6}, {63 + side * 12.6, 24}}), fur, 6)
            .depth(8);
        d.polygon(in({{63 + side * 7, 17.6}, {63 + side * 11, 15}, {63 + side * 11.1, 20.4}}), rose, 4)
            .detail();
    }
    d.part();
    d.ellipse(in(63, 27), 14.5 * half::cell, 10 * half::cell, fur).depth(14);
    d.ellipse(in(63, 31.6), 80, 54, mix(fur, smoke, 0.25)).detail();
    for (const double x : {57.0, 69.0}) d.ellipse(in(x, 26.2), 34, 33, mix(fur, smoke, 0.3)).detail();
    d.polygon(in({{61.6, 29}, {64.4, 29}, {63, 30.6}}), rose, 4).depth(2);
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({in(63, 30.6), in(63 + side * 1.7, 32.4), in(63 + side * 4, 31.8)}), {3}, ink).bare();
        for (int i = 0; i < 3; ++i)
            d.line_to(in(63 + side * 6, 30 + i * 0.9), in(63 + side * 16, 28.8 + i * 1.7), 1.6, smoke)
                .detail();
    }
    d.part();
    for (const double side : {-1.0, 1.0}) {
        // The paws lie 16.6 to either side of the head's middle, at 46.4 and 79.6. They are
        // lighter than the fur, or they would be lost against the body.
        const Shape& paw = d.ellipse(in(63 + side * 16.6, 34), 52, 34, lit(fur, 0.1)).depth(8);
        for (const double toe : {-1.0, 0.0, 1.0})
            d.line_to(in(63 + side * 16.6 + toe * 1.3, 34.4), in(63 + side * 16.6 + toe * 1.4, 36), 2, ink)
                .detail()
                .on(paw);
    }
}

// Below the buffet one meets the shoes of whoever stands before it.

constexpr half::InRoom in_basement{14, 5};

void shoe(Drawing& d, double heel, double toe, Color leather, Color sock) {
    const auto& in = in_basement;
    // The sign turns the whole shoe round, so one set of numbers serves both directions. From 16
    // to 38 the leg spans 16 to 25; from 81 to 59 it spans 81 down to 72. Heel and toe have to be
    // more than 15 apart, or the instep at 13 would pass the start of the toe cap, 2 before the
    // end.
    const double way = toe > heel ? 1 : -1;
    d.part();
    const Shape& leg =
        d.polygon(in({{heel, 5}, {heel + way * 9, 5}, {heel + way * 9.4, 9}, {heel, 9}}), sock, 2).depth(7);
    // Three stripes, at 5.4, 6.7 and 8. They go one cell beyond the top of the leg, to 10, and are
    // tied to it.
    for (double y = 5.4; y < 9; y += 1.3)
        d.line_to(in(heel, y), in(heel + way * 10, y), 4, cream).detail().on(leg);
    d.part();
    const Shape& upper = d.polygon(in({{heel, 7.4},
                                       {heel + way * 9.6, 7.4},
                                       {heel + way * 13, 9.2},
                                       {toe - way * 2, 10},
                                       {toe, 11.6},
                                       {toe, 13.4},
                                       {heel, 13.4}}),
                                   leather, 12)
                             .depth(9);
    // The laces climb down the instep: a step is 1.6 towards the toe and about half a cell lower.
    // For a heel at 16 the first goes from 25, 8.2 to 23.4, 10.4.
    for (int i = 0; i < 4; ++i)
        d.line_to(in(heel + way * (9 + i * 1.6), 8.2 + i * 0.5),
                  in(heel + way * (7.4 + i * 1.6), 10.4 + i * 0.4), 4, cream)
            .detail()
            .on(upper);
    d.part();
    // A box is given from left to right, but a shoe that points left has its heel on the right.
    // Sorting the two gives 58.8 to 81.2 for the shoe from 81 to 59.
    in.box(d, std::min(heel, toe) - 0.2, 12.8, std::max(heel, toe) + 0.2, 14, cream, 5).depth(4);
}

void shoes(Drawing& d, const Moment&) {
    // The shoes stand toe to toe and are both 22 long, which leaves 21 columns free between them,
    // from 38 to 59.
    shoe(d, 16, 38, red, sky);
    shoe(d, 81, 59, sea, lemon);
}

// Ties the name of a picture to what paints it. The glove alone states its size here, and its
// fist, which ends at 510, just fits the height of 512.
const Table<Motif> pictures{
    {"spr_kidsparty_chairback", chair_back},  {"spr_kidsparty_chair", chair},
    {"spr_kidsparty_highchair", small_chair}, {"spr_kidsparty_finger", finger},
    {"spr_kidsparty_smileplease", smile},     {"spr_kidsparty_doormanhead", doorman_head},
    {"spr_kidsparty_doorman", doorman},       {"spr_kidsparty_coat", shy_coat},
    {"spr_kidsparty_guestlist", guest_list},  {"spr_kidsparty_paw", doorman_paw},
    {"spr_kidsparty_glove", glove, 128, 512}, {"spr_kidsparty_pianist", pianist},
    {"spr_kidsparty_shoes", shoes},
};

}  // namespace

}  // namespace art

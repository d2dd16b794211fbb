/*
 * Paints the waiting room's cast: the number display, a giant who chews, the cooks who call out
 * 43, and a skeleton with ticket 1. The display and the cooks are chosen by the frame number,
 * while the giant's jaw and the skeleton's head follow wave(). Faces are built from back to front,
 * with ears, hair and hats laid down before what should overlap them. The four painters share no
 * state and can be changed one at a time.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Everybody has drawn a number, and it has never been anybody's turn. When the till breaks, it is that of who
// runs.
namespace art {

namespace {

void serving(Drawing& d, const Moment& m) {
    // Frame 0 is the long wait, with 42 in red. Later frames call 43, in mint when the frame is
    // odd and in lemon when it is even.
    const bool mine = m.frame > 0;
    for (const double x : {40.0, 216.0}) d.line_to({x, 0}, {x, 20}, 3, steel);
    d.part();
    d.box(6, 16, 250, 122, night, 12).depth(8);
    paint_centred(d, mine ? "YOUR TURN" : "NOW SERVING", {128, 26}, 19, mine ? lemon : smoke);
    d.box(66, 54, 190, 114, ink, 6).detail();
    paint_centred(d, mine ? "43" : "42", {128, 62}, 43, mine ? (m.frame % 2 ? mint : lemon) : red);
}

// He has a seat in the sky above the drive-in, and the roofs are his lunch. One runs on the chip that he is
// eating.
void driver(Drawing& d, const Moment& m) {
    constexpr Color cap = rgb(76, 140, 190), cheek = rgb(240, 178, 132);
    const double chew = 8 * m.wave();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse({300 + side * 252, 270}, 44, 66, cheek).depth(10);
    }
    d.part();
    // Only the three lowest points take chew, so the jaw drops while brow and cheeks stay where
    // they are.
    const Shape& head = d.blob({{50, 260},
                                {90, 120},
                                {300, 70},
                                {510, 120},
                                {550, 260},
                                {530, 430},
                                {420, 530 + chew},
                                {300, 546 + chew},
                                {180, 530 + chew},
                                {70, 430}},
                               cheek)
                            .depth(26);
    d.ellipse({300, 470 + chew}, 210, 90, shaded(cheek, 0.12))
        .detail()
        .on(head);  // he hasn't shaved since he ordered
    d.part();
    d.blob({{60, 150}, {80, 50}, {300, 4}, {520, 50}, {540, 150}, {300, 128}}, cap).depth(16);
    d.blob({{200, 136}, {420, 112}, {596, 150}, {560, 182}, {400, 166}}, shaded(cap, 0.15)).depth(8);
    paint_centred(d, "HUNGRY", {290, 58}, 44, cream);
    paint_eyes(d, {300, 212}, 150, 56, {m.wave() * 0.7, 0.7});
    d.part();
    // The mouth moves down by half of chew and grows by all of it, so its upper edge rises by
    // half, and the teeth rise with it. With chew at 0 the edge is at 274 and the teeth start at
    // 276; with chew at 8 they are at 270 and 272.
    d.ellipse({300, 336 + chew / 2}, 150, 62 + chew, brick).flat();
    for (int i = 0; i < 6; ++i)
        d.box(196 + i * 36, 276 - chew / 2, 228 + i * 36, 306 - chew / 2, cream, 6).flat();
    d.ellipse({300, 372 + chew}, 84, 22, rose).detail();
    d.part();
    d.ellipse({300, 262}, 52, 34, mix(cheek, red, 0.45)).depth(9);
}

// As soon as it is his turn, all four kitchens call his number.
void crew(Drawing& d, const Moment& m) {
    constexpr Color faces[] = {rgb(252, 206, 164), rgb(176, 112, 78), rgb(244, 176, 150), rgb(214, 154, 108)},
                    hairs[] = {rgb(226, 110, 60), rgb(56, 36, 48), rgb(250, 206, 96), rgb(150, 152, 176)};
    constexpr const char* calls[] = {"43!", "43!!", "FORTY-THREE!", "AT LAST!"};
    // One index picks face, hair and call together, so a fifth cook needs an entry in each of the
    // three lists and a 5 here.
    const int who = m.frame % 4;
    const Color face = faces[who], hair = hairs[who];
    d.part();
    d.blob({{60, 300}, {90, 226}, {190, 200}, {290, 226}, {320, 300}}, cream).depth(12);
    d.part();
    d.box(96, -30, 284, 66, cream, 26).depth(14);  // the hats are higher than the kitchen
    d.part();
    // Cooks 1 and 3 wear their hair in two bunches, painted before the head so that it hides the
    // inner parts.
    if (who % 2)
        for (const double side : {-1.0, 1.0}) d.circle({190 + side * 104, 136}, 44, hair).depth(8);
    const Shape& head = d.ellipse({190, 136}, 112, 104, face).depth(18);
    d.box(84, 44, 296, 72, cream, 10).depth(5);
    // The 9 added to the pupils is not multiplied by side: both look right, at the bubble.
    for (const double side : {-1.0, 1.0}) {
        d.ellipse({190 + side * 42, 108}, 25, 29, cream);
        d.circle({190 + side * 42 + 9, 112}, 11, ink).detail();
        d.circle({190 + side * 74, 160}, 19, mix(face, red, 0.35)).detail().on(head);
    }
    d.ellipse({190, 190}, who == 2 ? 54 : 44, 36, brick).flat();
    d.ellipse({190, 208}, 26, 13, rose).detail();
    if (who == 0 || who == 3)
        d.stroke(curve({{120, 166}, {160, 146}, {190, 156}, {220, 146}, {260, 166}}), {9, 20, 14, 20, 9},
                 hair)
            .depth(4);
    d.ellipse({190, 138}, 21, 17, mix(face, red, 0.5)).depth(5);
    d.part();
    d.polygon({{306, 150}, {350, 112}, {350, 140}}, cream, 3).flat();
    d.box(332, 40, 536, 126, cream, 22).depth(5);
    // The longer the call, the smaller its letters, to stay within a bubble 204 wide: 42 for the
    // two short ones, 27 for AT LAST! and 19 for FORTY-THREE!, which also starts lower.
    paint_centred(d, calls[who], {434, who == 2 ? 72.0 : 62.0},
                  who == 2   ? 19
                  : who == 3 ? 27
                             : 42,
                  who % 2 ? red : ink);
}

// He drew the first number there was, and has sat beside the treasure ever since.
void first_guest(Drawing& d, const Moment& m) {
    constexpr Color bone = rgb(250, 242, 220), felt = rgb(122, 74, 56);
    // Whatever belongs to head or hat has to add nod, or it comes loose. The spine stays still: it
    // starts at 250, and the jaw, which ends at 262 + nod, still covers that end when nod is -5.
    const double nod = 5 * m.wave();
    d.part();
    d.line_to({330, 250}, {330, 430}, 20, bone).depth(5);
    for (int i = 0; i < 4; ++i) {
        const double wide = 104 - i * 12, y = 290 + i * 36;
        d.part();
        d.stroke(curve({{330 - wide, y + 22},
                        {330 - wide * 0.7, y},
                        {330, y - 6},
                        {330 + wide * 0.7, y},
                        {330 + wide, y + 22}}),
                 {15}, bone);
    }
    for (const double side : {-1.0, 1.0}) {  // his elbows are on the table
        // The right hand is raised to 300, where the ticket is painted over its upper part; the
        // left one rests at 420, just above the table top at 436.
        const Point hand{330 + side * 170, side > 0 ? 300.0 : 420.0};
        d.part();
        d.line_to({330 + side * 96, 282}, {330 + side * 190, 428}, 17, bone).depth(4);
        d.line_to({330 + side * 190, 428}, hand, 15, bone).depth(4);
        d.circle(hand, 21, bone).depth(4);
    }
    d.part();
    d.box(230, 72 + nod, 430, 226 + nod, bone, 70).depth(18);
    d.box(274, 196 + nod, 386, 262 + nod, bone, 16).depth(9);
    // Five gaps between the teeth, from 292 to 368, centred on the jaw's middle at 330.
    for (double x = 292; x < 380; x += 19) d.line_to({x, 222 + nod}, {x, 254 + nod}, 4, ink).detail();
    for (const double side : {-1.0, 1.0}) {
        d.ellipse({330 + side * 46, 146 + nod}, 31, 35, ink).detail();
        d.circle({330 + side * 46 + 9, 146 + nod}, 8, lemon).detail();
    }
    d.polygon({{330, 176 + nod}, {318, 200 + nod}, {342, 200 + nod}}, ink, 3).detail();
    d.part();
    d.blob({{130, 84 + nod}, {230, 66 + nod}, {430, 66 + nod}, {530, 84 + nod}, {330, 104 + nod}}, felt)
        .depth(8);
    d.box(242, 4 + nod, 418, 82 + nod, felt, 26).depth(10);
    d.box(242, 54 + nod, 418, 76 + nod, red, 2).detail();
    d.part();  // the ticket
    d.box(446, 196, 566, 306, cream, 8).depth(5);
    paint_centred(d, "1", {506, 208}, 74, red);
    d.part();
    // Table and legs are measured from the picture's own width and height, so they follow if its
    // size changes.
    d.box(30, 436, m.width - 30, 474, rust, 8).depth(10);
    for (const double x : {70.0, m.width - 100}) d.box(x, 474, x + 30, m.height, rust, 3).depth(6);
    paint_speech(d, "SOON!", {530, 40}, 40, {420, 190});
}

// Only the display states a size; the other three rows leave it to Motif's defaults, so their
// fixed coordinates depend on those.
const Table<Motif> pictures{{"saloon_serving", serving, 256, 128},
                            {"saloon_driver", driver},
                            {"saloon_crew", crew},
                            {"saloon_firstguest", first_guest}};

}  // namespace

}  // namespace art

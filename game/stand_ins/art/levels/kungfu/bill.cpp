/*
 * Paints two guests who tug at one bill, and in a second picture the beam and the hats above them.
 * guests() works out who talks and how far the bill has moved, paints the bill, then calls guest()
 * for each side, so the hands cover its edges, and adds the speech last. Both pictures count from
 * the same room origin, so the hats at 38.5 and 55.5 sit right over the guests' heads.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two guests with the best of manners: each wants to pay for both. Players fight at their table, where one
// hand passes them on to the other guest and one serves thugs, and run home over their hats. At half their
// size.
namespace art {

namespace {

constexpr half::InRoom room{28, 10};
constexpr Color skin_tone = rgb(246, 200, 156), jade = rgb(46, 142, 120), plum = rgb(128, 62, 140),
                straw = rgb(232, 196, 110), paper = rgb(252, 248, 234);

// What makes the two guests differ. side is 1 for the one on the left and -1 for the one on the
// right; guest() multiplies offsets by it to mirror the figure, so other values would stretch it.
struct Manners {
    double middle, side;  // side: where the other one sits
    Color robe;
    bool talks, awake;
    double pull;
};

void guest(Drawing& d, const Manners& who) {
    const double x = who.middle, s = who.side;
    d.part();
    const Shape& robe = d.blob(room({{x - 4.6, 27.3},
                                     {x - 4.8, 24.4},
                                     {x - 2, 22.4},
                                     {x + 2, 22.4},
                                     {x + 4.8, 24.4},
                                     {x + 4.6, 27.3}}),
                               who.robe)
                            .depth(12);
    d.line_to(room(x - 2, 22), room(x + 0.6, 26), 4, straw).detail().on(robe);
    d.line_to(room(x + 2, 22), room(x - 0.4, 25.4), 4, straw).detail().on(robe);
    d.part();
    d.ellipse(room(x, 19), 58, 56, skin_tone).depth(10);
    for (const double side : {-1.0, 1.0}) d.ellipse(room(x + side * 2.4, 20.2), 10, 7, rose).detail();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = room(x + side * 1.3, 18.2);
        d.circle(eye, 10, paper).flat();
        // Awake, the pupils drop by 4; otherwise they turn 4 towards the other guest.
        d.circle(eye + (who.awake ? Point{0, 4} : Point{s * 4, 0}), 5, ink).detail();
        d.line_to(room(x + side * 0.6, 17 + (who.awake ? 0 : 0.3)),
                  room(x + side * 2.2, 17 - (who.awake ? 0.4 : 0)), 3, ink)
            .detail();
    }
    if (who.talks)
        d.ellipse(room(x, 21), 12, 10, brick).flat();
    else
        d.stroke(curve(room({{x - 1, 20.9}, {x, 21.3}, {x + 1, 20.9}})), {2.5}, ink).detail();
    for (const double side : {-1.0, 1.0})
        d.stroke(curve(room({{x + side * 0.2, 20.3}, {x + side * 1.8, 20.2}, {x + side * 2.6, 22.4}})), {3},
                 ink)
            .detail();
    d.part();
    // The inner s cancels the outer one, so pull moves both hands the same way as the bill: with
    // 0.5 the hands go from 42.9 and 51.1 to 43.4 and 51.6, and the bill's upper corners from 42.6
    // and 51 to 43.1 and 51.5.
    const Point hand = who.awake ? room(x + s * 4.6, 22.4) : room(x + s * (4.4 + s * who.pull), 22.6);
    d.stroke(curve({room(x + s * 3.4, 23.6), room(x + s * 4.2, 25), hand}), {15}, who.robe).depth(6);
    d.circle(hand, 12, skin_tone).depth(4);
    if (who.awake) d.line_to(hand, hand + Point{s * 4, 20}, 5, skin_tone);  // at whom?
    d.part();
    d.stroke(curve({room(x - s * 0.6, 25.6), room(x + s * 1.8, 25.8), room(x + s * 3.6, 24.7)}), {13},
             who.robe)
        .depth(6);
    // The open hand: its flat upper edge at 24 spans 41 to 46 for the left guest and 48 to 53 for
    // the right one.
    d.polygon(room({{x + s * 2.5, 24}, {x + s * 7.5, 24}, {x + s * 7.2, 24.6}, {x + s * 3.2, 24.9}}),
              skin_tone, 3)
        .depth(4);
    d.part();
    for (int finger = 0; finger < 4; ++finger)
        d.line_to(room(x - s * 4.4, 24.6 + finger * 0.7), room(x - s * 3.2, 24.4 + finger * 0.8), 8,
                  skin_tone);
    d.ellipse(room(x - s * 4.6, 25.7), 14, 20, skin_tone).depth(4);
}

void guests(Drawing& d, const Moment& m) {
    const bool awake = m.says("awake");
    // Even frames drag the bill half a cell to the left, odd ones to the right. Awake, nobody
    // pulls.
    const double pull = awake ? 0 : m.frame % 2 ? 0.5 : -0.5;
    // The left guest has the first half of the frames: of four, 0 and 1 are his, 2 and 3 the
    // other's.
    const bool left_talks = m.frame * 2 < m.frames;
    d.outline = 3;
    const Shape& bill =
        awake ? d.polygon(room({{43.4, 23.8}, {50, 24}, {50, 25.6}, {43.4, 25.2}}), paper, 2)
              : d.polygon(
                    room({{42.6 + pull, 21.6}, {51 + pull, 21.6}, {50.8 + pull, 26.2}, {42.8 + pull, 26.2}}),
                    paper, 2);
    if (!awake)
        for (int i = 0; i < 4; ++i) {
            d.line_to(room(44 + pull, 22.6 + i * 0.8), room(47.4 + pull, 22.6 + i * 0.8), 2, smoke)
                .detail()
                .on(bill);
            d.line_to(room(48.4 + pull, 22.6 + i * 0.8), room(49.6 + pull, 22.6 + i * 0.8), 2,
                      i < 3 ? smoke : red)
                .detail()
                .on(bill);
        }
    // Awake, both mouths are open; otherwise exactly one is, and it belongs to the guest who gets
    // the speech below.
    guest(d, {38.5, 1, jade, awake || left_talks, awake, pull});
    guest(d, {55.5, -1, plum, awake || !left_talks, awake, pull});
    d.part();
    if (awake)
        paint_speech(d, "YOU PAY!", room(42.6, 17.6), 18, room(41.4, 20.6));
    else if (left_talks)
        paint_speech(d, "I PAY!", room(43, 17.5), 22, room(41, 20.6));
    else
        paint_speech(d, "NO, I!", room(44, 17.5), 22, room(53, 20.6));
}

void hats(Drawing& d, const Moment&) {
    d.outline = 3;
    room.box(d, 29, 14, 65, 16, brick, 3).depth(6);  // the beam over the table
    for (double x = 30; x < 65; x += 3) room.box(d, x, 14.5, x + 1.4, 15.5, straw, 2).detail();
    for (const double x : {38.5, 55.5}) {
        d.part();
        footing(d,
                room({{x - 5.5, 14},
                      {x - 1.5, 12},
                      {x + 1.5, 12},
                      {x + 5.5, 14},
                      {x + 5.5, 16.2},
                      {x - 5.5, 16.2}}),
                straw, 4)
            .depth(8);
        // Nine straws, 0.3 cells apart at the crown and 1.2 at the brim, so the outer ones end 4.8
        // from the middle, inside the brim's 5.5.
        for (int i = -4; i < 5; ++i)
            d.line_to(room(x + i * 0.3, 12.4), room(x + i * 1.2, 16), 1, shaded(straw, 0.25)).detail();
    }
}

const Table<Motif> pictures{{"kungfu_guests", guests, 592, 280}, {"kungfu_hats", hats, 592, 112}};

}  // namespace

}  // namespace art

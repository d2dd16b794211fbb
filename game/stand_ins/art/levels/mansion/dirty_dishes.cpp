/*
 * Builds a leaning pile of plates, cups and saucepans from the bottom up, with flies circling it.
 * A single loop carries two values from piece to piece: y, where the next one stands, and lean,
 * how far the pile has wandered sideways. The pile does not depend on the Moment; only the flies
 * do.
 */
#include "game/stand_ins/art/ground.h"

// The servants have gone home, and left the washing-up: one pile, four storeys high.
namespace art {

namespace {

using half::InRoom;

constexpr Color china = rgb(242, 240, 236), blue = rgb(92, 120, 182), sauce = rgb(206, 92, 62),
                gravy = rgb(150, 100, 60);

void dishes(Drawing& d, const Moment& m) {
    constexpr InRoom in{20, 18};
    double y = 68, lean = 0;
    // Seven pieces take 16.4 units, and the loop stops once y is down to 21 or less. That makes 20
    // pieces, the last a saucepan whose top is at 20.4.
    for (int i = 0; y > 21; ++i) {
        const int kind = i % 7;
        const double high = kind == 3 ? 5 : kind == 5 ? 3.4 : 1.6;
        // Each piece adds a small step to the lean of the one below. Past 3 on either side a whole
        // unit pulls it back, so the pile wavers without wandering off.
        lean += (scatter(i) - 0.5) * 2.4 + (lean > 3 ? -1 : lean < -3 ? 1 : 0);
        const double middle = 42 + lean, wide = kind == 3 ? 6 : kind == 5 ? 8.6 : 10 + scatter(i, 2) * 5;
        d.part();
        if (kind == 3) {  // a cup
            // The handle goes in before the cup, which then covers its ends. Both choose their
            // colour by i % 2 and so match.
            d.stroke(
                curve({in(middle + wide, y - 4), in(middle + wide + 3, y - 3), in(middle + wide - 1, y - 1)}),
                {9}, i % 2 ? rose : mint);
            d.blob(in({{middle - wide, y - high},
                       {middle + wide, y - high},
                       {middle + wide * 0.7, y},
                       {middle - wide * 0.7, y}}),
                   i % 2 ? rose : mint)
                .depth(9);
        } else if (kind == 5) {  // a saucepan
            d.line_to(in(middle + wide, y - 2.4), in(middle + wide + 9, y - 2.8), 9, ink);
            in.box(d, middle - wide, y - high, middle + wide, y, steel, 6).depth(9);
            in.box(d, middle - wide, y - high, middle - wide + 5, y - high * 0.3, gravy, 8).detail();
        } else {
            const Shape& plate = d.blob(in({{middle - wide, y - 1.5},
                                            {middle + wide, y - 1.5},
                                            {middle + wide * 0.6, y},
                                            {middle - wide * 0.6, y}}),
                                        china)
                                     .depth(6);
            d.line_to(in(middle - wide, y - 1.1), in(middle + wide, y - 1.1), 2.4, blue).detail().on(plate);
            // Among the plates only kinds 1 and 4 pass this test, so two plates in every seven
            // pieces have sauce left on them.
            if (kind % 3 == 1) {
                d.part();
                d.blob(in({{middle - 4, y - 1.4},
                           {middle - 1, y - 2.4},
                           {middle + 4, y - 1.4},
                           {middle + 3.6, y + 0.2},
                           {middle + 2.4, y - 0.8}}),
                       sauce)
                    .depth(3);
            }
        }
        y -= high;
    }
    for (int i = 0; i < 5; ++i) {  // flies
        // The circling is added after in, so its radius of 20 to 36 is in drawing units. One beat
        // is a full turn, which lets the motion repeat without a jump.
        const Point at = in(30 + i * 6, 26 + i * 9) + towards(m.beat * 360 + i * 70) * (20 + i * 4.0);
        d.circle(at, 3.4, ink).detail();
        d.line_to(at + Point{-4, -4}, at + Point{4, -4}, 1.4, smoke).detail();
    }
}

const Table<Motif> pictures{{"mansion_dishes", dishes}};

}  // namespace

}  // namespace art

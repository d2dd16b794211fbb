/*
 * Paints a head with a brain in two halves on top and ice cream above it, and, as a second
 * picture, the outcry. The skin is painted first, then hemisphere adds each half with its folds
 * and its thought, and the face follows. The skin's outline and the two calls have to agree on
 * where the halves lie. Face and teeth shiver with the wave, while skin, brain and ice keep still.
 */
#include <cmath>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody has eaten his ice cream too fast. The way home leads over what hurts.
namespace art {

namespace {

using half::InRoom;

constexpr Color matter = rgb(244, 158, 176), cold = rgb(150, 206, 244);

// One half of it, with folds, and what it thinks
void hemisphere(Drawing& d, const InRoom& in, double left, double right, std::string_view thought) {
    d.part();
    const Shape& lump = d.polygon(in({{left, 70.4},
                                      {left + 1, 70},
                                      {right - 1, 70},
                                      {right, 70.4},
                                      {right - 0.6, 74},
                                      {left + 0.6, 74}}),
                                  matter, 8)
                            .fade(cold)
                            .depth(8);
    // A fold is 1.4 wide, so x + 0.7 is its middle, and those within 5.4 of the centre give way to
    // the words. Between 140.8 and 160.8 this leaves four of nine: at 141.8, 144, 157.2 and 159.4.
    for (double x = left + 1; x < right - 1; x += 2.2) {
        if (std::abs(x + 0.7 - (left + right) / 2) < 5.4) continue;  // there it thinks
        // Taken from x so that neighbouring folds differ; it shifts their second point by 0.2 at
        // most.
        const double down = 0.5 * std::sin(x * 2.1);
        d.stroke(curve({in(x, 70.2), in(x + 1, 70.9 + down * 0.4), in(x + 0.3, 71.3), in(x + 1.4, 71.6)}),
                 {3}, shaded(matter, 0.3))
            .detail()
            .on(lump);
    }
    paint_centred(d, thought, in((left + right) / 2, 70.5), 22, brick);
}

void brain_freeze(Drawing& d, const Moment& m) {
    constexpr InRoom in{133, 58};
    const double shiver = 0.12 * m.wave(2);
    d.part();
    // The two halves don't meet: one thinks of the pain, and one of the ice.
    footing(d,
            in({{134.8, 76},
                {141, 69.8},
                {161, 69.8},
                {161, 72.9},
                {168, 72.9},
                {168, 69.8},
                {188, 69.8},
                {194.2, 76},
                {192, 84},
                {137, 84}}),
            skin, 6)
        .depth(22);
    hemisphere(d, in, 140.8, 160.8, "MORE!");
    hemisphere(d, in, 168.2, 188.2, "OW! OW!");
    for (const double side : {-1.0, 1.0}) {  // eyes pressed shut
        const double x = 164.5 + side * 9 + shiver;
        // The corner of each eye points to the nose: on the right from 176.1 in to 171.5, on the
        // left from 152.9 in to 157.5.
        d.stroke(in({{x + side * 2.6, 75.2}, {x - side * 2, 77}, {x + side * 2.6, 78.8}}), {7}, ink).detail();
    }
    d.part();
    in.box(d, 157 + shiver, 79.6, 172 + shiver, 83, brick, 16).flat();
    // Seven teeth, 1.8 wide and 2 apart, fill 157.6 to 171.4 of a mouth from 157 to 172. Only
    // their lower edges move, each half a phase after its neighbour, so they chatter.
    for (int i = 0; i < 7; ++i)
        in.box(d, 157.6 + 2 * i + shiver, 79.8, 159.4 + 2 * i + shiver, 81.2 + 0.3 * m.wave(2, i * 0.5),
               cream, 3)
            .detail();
    d.part();  // and what does it
    footing(d, in({{175.4, 59}, {184.6, 59}, {183, 64}, {182, 69}, {177, 69}, {176.4, 64}}), cold, 5)
        .fade(ice)
        .depth(14);
    d.line_to(in(178.4, 61), in(178.8, 67), 5, cream).detail().see_through(0.8);
}

void outcry(Drawing& d, const Moment&) { paint_speech(d, "BRAIN FREEZE!", {6, 8}, 38, {150, 190}); }

const Table<Motif> pictures{{"freezer_brain", brain_freeze}, {"freezer_outcry", outcry}};

}  // namespace

}  // namespace art

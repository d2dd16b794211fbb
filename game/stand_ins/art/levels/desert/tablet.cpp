/*
 * Paints two desert motifs, an animated tablet and a speech balloon, and lists them by name in a
 * table. The tablet is built from back to front: bubbles, then its two pieces, then specks and
 * lettering over both. Only the bubbles change with the beat.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who has eaten all that has taken something for it. It is still dissolving.
namespace art {

namespace {

constexpr Color chalk = rgb(244, 244, 236);

void tablet(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{74, 56};
    for (int i = 0; i < 22; ++i) {  // fizz
        // Adding the beat and keeping the fraction loops each bubble from its own starting point:
        // 0.7 at beat 0.5 gives 0.2, so its height is 70 - 2.4 = 67.6.
        const double rise = std::fmod(scatter(i) + m.beat, 1);
        d.part();
        d.circle(at(76 + scatter(i, 1) * 48, 70 - rise * 12), 4 + scatter(i, 2) * 9 * (1 - rise * 0.5), ice)
            .depth(3)
            .see_through(0.75);
    }
    // Hands back a reference because the specks below are laid on the piece; the first is still
    // used after the second has been added.
    const auto piece = [&](std::vector<Point> outline) -> Shape& {
        d.part();
        return footing(d, at(std::move(outline)), chalk, 7).depth(12);
    };
    const Shape& whole =
        piece({{75, 71}, {83, 67}, {101, 67}, {101.8, 68.6}, {101, 70}, {101.6, 71.4}, {101, 73}, {75, 73}});
    const Shape& crumb = piece({{112, 73},
                                {111.2, 71.4},
                                {112, 70},
                                {111.4, 68.4},
                                {112, 67},
                                {125, 67},
                                {125.6, 69},
                                {125, 71},
                                {125.4, 73}});
    for (int i = 0; i < 60; ++i) {
        const double x = 76 + scatter(i, 3) * 49;
        // 105 lies in the gap between the pieces, which runs from about 101.8 to 111.2, so a speck
        // goes with the piece it lies over.
        d.circle(at(x, 67.6 + scatter(i, 4) * 5), 2 + scatter(i, 5) * 3, shaded(chalk, 0.15))
            .detail()
            .on(x < 105 ? whole : crumb);
    }
    paint_centred(d, "ONLY ONE", at(91.4, 68.5), 32, teal);
    paint_centred(d, "AFTER MEALS", at(118.5, 68.8), 19, teal);
}

void hiccup(Drawing& d, const Moment& m) {
    paint_speech(d, "HIC!", {20, 16}, 60, {m.width * 0.5, m.height - 6});
}

const Table<Motif> pictures{{"desert_tablet", tablet}, {"desert_hiccup", hiccup}};

}  // namespace

}  // namespace art

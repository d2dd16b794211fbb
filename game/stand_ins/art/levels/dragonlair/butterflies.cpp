/*
 * Paints a fluttering butterfly, whose colour and speech depend on what the Moment says, and a
 * separate speech balloon. The butterfly is drawn wings first, then body, then head, so that each
 * covers the joints of the one before. Its height is worked out once and used throughout, so all
 * of it bobs together.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the dragon has in his stomach today
namespace art {

namespace {

using half::InRoom;

void butterfly(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    constexpr double x = 10;
    // For a wave between -1 and 1 the wings open from 0.44 to 1, so they never fold away entirely.
    const double open = 0.72 + 0.28 * m.wave(), y = 9 + m.wave(1, 0.25) * 0.4;
    // Red is asked first and wins over blue; with neither it is lemon.
    const Color wing = m.says("red") ? rose : m.says("blue") ? sky : lemon;
    for (const double side : {-1.0, 1.0}) {
        // Mirrors a wing point and folds it towards the body, leaving its height alone: 6 across
        // at open 0.5 lands 3 from the middle.
        const auto out = [&](double across, double down) { return in(x + side * across * open, y + down); };
        d.part();
        d.blob({out(0.6, 0.6), out(3, 0.8), out(6.4, 2.4), out(5.6, 5), out(2.6, 4.4)}, shaded(wing, 0.15))
            .depth(8);
        d.part();
        const Shape& upper =
            d.blob({out(0.6, 0.4), out(3, -4.6), out(7.4, -5.8), out(9, -2.6), out(6.4, 1.2)}, wing)
                .depth(10);
        // Only the width is multiplied by open, so the spots narrow along with the wing.
        d.ellipse(out(6, -2.6), 26 * open, 24, cream).detail().on(upper);
        d.ellipse(out(6, -2.6), 14 * open, 13, grape).detail().on(upper);
        d.part();
        // The feelers use in rather than out, and so do not fold with the wings.
        d.stroke(curve({in(x + side * 0.5, y - 2.4), in(x + side * 1.4, y - 5), in(x + side * 3, y - 5.4)}),
                 {3}, ink)
            .flat();
    }
    d.part();
    d.blob(in({{x - 1, y + 0.4},
               {x, y - 0.6},
               {x + 1, y + 0.4},
               {x + 0.7, y + 4},
               {x, y + 5.4},
               {x - 0.7, y + 4}}),
           bark)
        .depth(5);
    d.part();
    d.circle(in(x, y - 1.2), 29, tan).depth(6);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(x + side * 0.75, y - 1.5), 10, cream).flat();
        d.circle(in(x + side * 0.75, y - 1.3), 4, ink).detail();
        d.stroke({in(x + side * 0.3, y - 2.5), in(x + side * 1.3, y - 2.2)}, {2.4}, ink).detail();
    }
    paint_bend(d, in(x, y - 0.2), 9, -4, 2.4);
    if (m.says("blue")) paint_speech(d, "HE'S SO NERVOUS!", in(4, 0.8), 15, in(x, y - 2.6));
}

// He whose stomach it is, to whoever runs over his head
void first_day(Drawing& d, const Moment& m) {
    paint_speech(d, "IT'S MY FIRST DAY!", {4, 4}, 40, {m.width - 6, m.height - 6});
}

const Table<Motif> pictures{{"dragonlair_butterfly", butterfly}, {"dragonlair_firstday", first_day}};

}  // namespace

}  // namespace art

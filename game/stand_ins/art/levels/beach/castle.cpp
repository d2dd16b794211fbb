/*
 * Paints a bouncy castle from the front as a single picture. face() stacks the body from tubes,
 * sets battlements on it, has tower() build one at either side, and then adds eyes, mouth and
 * tongue. Heights are counted in cells down to foot, which comes from the picture's height, so a
 * taller picture gets more tubes.
 */
#include "game/stand_ins/art/ground.h"

// Its shelves throw up whoever lands on them. All of it is pale, since it stands behind everybody.
namespace art::half {

namespace {

constexpr Color dusk = rgb(172, 104, 160),
                tubes[] = {mix(rgb(240, 170, 110), dusk, 0.45), mix(rgb(130, 150, 214), dusk, 0.5)},
                roof = mix(rgb(220, 84, 110), dusk, 0.3), white = mix(cream, dusk, 0.25);

void tower(Drawing& d, double left, double right, double foot) {
    const double middle = (left + right) / 2;
    // Tubes are 4.2 high but 4 apart, so neighbours overlap, and min cuts the last one: with a
    // foot of 30 it runs from 28 to 30, not to 32.2.
    for (double y = 16; y < foot; y += 4) {
        d.part();
        d.box(left * cell, y * cell, right * cell, std::min(y + 4.2, foot) * cell, tubes[int(y / 4) % 2], 16)
            .depth(10);
    }
    d.part();
    d.polygon({at(left - 1.4, 16.4), at(middle, 3), at(right + 1.4, 16.4)}, roof, 12).depth(12);
    d.part();
    d.line_to(at(middle, 3.6), at(middle, 0.4), 2, white);
    d.polygon({at(middle, 0.4), at(middle + 4, 1.5), at(middle, 2.6)}, white, 2).flat();
}

void face(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 1;
    const double foot = m.height / cell;
    for (double y = 24; y < foot; y += 5) {
        d.part();
        d.box(6 * cell, y * cell, 92 * cell, std::min(y + 5.2, foot) * cell, tubes[int(y / 5) % 2], 20)
            .depth(9);
    }
    for (double x = 14; x < 84; x += 9) {
        d.part();
        // x grows by 9, an odd step, so int(x) % 2 switches the colour each time.
        d.box(x * cell, 20 * cell, (x + 5.4) * cell, 24.6 * cell, tubes[int(x) % 2], 14).depth(8);
    }
    tower(d, 0, 11, foot);
    tower(d, 87, 98, foot);
    for (const double x : {34.0, 64.0}) {
        d.part();
        d.ellipse(at(x, 37), 72, 92, white).depth(8);
        d.ellipse(at(x + 1, 39), 30, 42, mix(ink, dusk, 0.3)).detail();
        d.circle(at(x + 0.2, 37.4), 9, white).detail();
    }
    d.part();  // who runs home runs out of its mouth
    // Its top is fixed at 54, so foot has to lie well below that.
    d.polygon({at(24, 54), at(74, 54), at(70, foot), at(28, foot)}, mix(night, dusk, 0.4), 40).depth(8);
    d.polygon({at(36, foot - 5), at(62, foot - 5), at(66, foot), at(32, foot)}, roof, 20).flat();
}

const Table<Motif> pictures{{"beach_bouncycastle", face}};

}  // namespace

}  // namespace art::half

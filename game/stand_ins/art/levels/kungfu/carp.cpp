/*
 * Paints the fish with tea splashing at both ends, the falling tea, a beam and a gate. carp() lays
 * the back first, then scales and spots on it, then eye, fin and tail, and calls splashes() last
 * so the drops stay in front. Movement comes from the Moment; the beam and the gate ignore it and
 * stand still.
 */
#include "game/stand_ins/art/ground.h"

// A waterfall of tea, and a carp that had hoped for water
namespace art {

namespace {

constexpr Color scale_red = rgb(232, 92, 48), belly = rgb(250, 240, 222), tea = rgb(206, 132, 52),
                foam = rgb(250, 216, 150);

// The absolute value and the minus let the drops leap up from 7.6 and never sink below it. The
// shift of 0.13 from drop to drop keeps them out of step.
void splashes(Drawing& d, const Moment& m) {
    for (const double x : {0.6, 17.4})
        for (int i = -2; i <= 2; ++i)
            d.circle(at(x, 7.6) + Point{i * 17.0, -std::abs(m.wave(0.5, i * 0.13)) * 34}, 8, foam).flat();
}

// Its back is what one runs over: eight cells up, two along, eight down.
void carp(Drawing& d, const Moment& m) {
    const Shape& back = d.polygon({at(0, 8), at(8, 0), at(10, 0), at(18, 8)}, scale_red, 4).depth(26);
    for (int row = 0; row < 6; ++row)
        for (int i = 0; i <= row * 2 + 1; ++i) {
            // Row n has 2n + 2 scales and starts 1.05 cells further left than the one above, so
            // the rows widen with the back: row 0 has two from 9, row 5 has twelve from 3.75.
            const Point middle = at(9 - row * 1.05 + i * 1.05, 1.3 + row * 1.15);
            d.ellipse(middle, 15, 12, shaded(scale_red, 0.18)).detail().on(back);
            d.ellipse(middle + Point{0, -4}, 14, 11, scale_red).detail().on(back);
        }
    for (const Point spot : {at(5, 4.4), at(9.4, 1.2), at(12, 5.4)})
        d.ellipse(spot, 52, 34, belly).detail().on(back);
    d.part();
    d.circle(at(14.6, 5.6), 20, cream).flat();
    d.circle(at(14.8, 5.7), 9, ink).detail();
    d.stroke(curve({at(16.6, 7), at(17.3, 6.2), at(17.9, 6.4)}), {5, 3}, belly).flat();
    d.part();
    d.polygon({at(8, 5), at(11, 5.4), at(8.4, 7.8)}, shaded(scale_red, 0.15), 8);
    d.part();
    d.polygon({at(3.2, 6.6), at(2.3, 3.6), at(0.2, 1.8), at(0.9, 4.3), at(0, 6.2)}, shaded(scale_red, 0.12),
              10)
        .depth(8);
    splashes(d, m);
}

void falling_tea(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, tea).flat();
    for (int i = 0; i < 7; ++i) {
        // Each streak is painted twice, one height apart, so what leaves at the bottom comes in at
        // the top: at height 256 and y 192 one runs from 192 to 294.4 and the other from -64 to
        // 38.4.
        const double x = m.width * (i + 0.5) / 7, y = std::fmod(scatter(i) + m.beat, 1.0) * m.height;
        for (const double top : {y - m.height, y})
            d.line_to({x, top}, {x, top + m.height * 0.4}, 4, foam).detail();
    }
}

void beam(Drawing& d, const Moment&) {  // one slides under it
    d.box(0, 2, 320, 62, scale_red, 4).depth(12);
    d.box(0, 0, 320, 16, ink, 3).flat();
}

void gate(Drawing& d, const Moment&) {  // one runs through it
    for (const double x : {56.0, 264.0}) d.line_to({x, 40}, {x + (x < 160 ? -12 : 12), 316}, 13, scale_red);
    d.part();
    d.box(34, 92, 286, 112, scale_red, 2).depth(6);
    d.polygon({{4, 26}, {316, 26}, {304, 62}, {16, 62}}, scale_red, 4).depth(8);
    d.polygon({{0, 10}, {320, 10}, {316, 28}, {4, 28}}, ink, 4);
}

const Table<Motif> pictures{
    {"leapingcarp", carp, 576, 256},
    {"carp_cascade", falling_tea},
    {"kungfu_slab", beam, 320, 64},
    {"carp_redgate", gate, 320, 320},
};

}  // namespace

}  // namespace art

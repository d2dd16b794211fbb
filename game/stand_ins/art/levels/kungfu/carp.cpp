#include "game/stand_ins/art/ground.h"

// Carp that leap up a waterfall; whoever gets to the top of it becomes a dragon.
namespace art {

namespace {

constexpr Color scale_red = rgb(232, 92, 48), belly = rgb(250, 240, 222), water = rgb(112, 190, 212),
                foam = rgb(232, 248, 250);

// Its back is what one runs over: eight cells up, two along, eight down.
const Shape& body(Drawing& d, Color color) {
    return d.polygon({at(0, 8), at(8, 0), at(10, 0), at(18, 8)}, color, 4).depth(26);
}

void scales(Drawing& d, const Shape& back, Color color) {
    for (int row = 0; row < 6; ++row)
        for (int i = 0; i <= row * 2 + 1; ++i) {
            const Point middle = at(9 - row * 1.05 + i * 1.05, 1.3 + row * 1.15);
            d.ellipse(middle, 15, 12, shaded(color, 0.18)).detail().on(back);
            d.ellipse(middle + Point{0, -4}, 14, 11, color).detail().on(back);
        }
}

void tail(Drawing& d, Color color) {
    d.part();
    d.polygon({at(3.2, 6.6), at(2.3, 3.6), at(0.2, 1.8), at(0.9, 4.3), at(0, 6.2)}, shaded(color, 0.12), 10)
        .depth(8);
}

void splashes(Drawing& d, const Moment& m) {
    for (const double x : {0.6, 17.4})
        for (int i = -2; i <= 2; ++i)
            d.circle(at(x, 7.6) + Point{i * 17.0, -std::abs(m.wave(0.5, i * 0.13)) * 34}, 8, foam).flat();
}

void carp(Drawing& d, const Moment& m) {
    const bool white = m.says("white");
    const Color color = white ? belly : scale_red;
    const Shape& back = body(d, color);
    scales(d, back, color);
    for (const Point spot : {at(5, 4.4), at(9.4, 1.2), at(12, 5.4)})
        d.ellipse(spot, 52, 34, white ? scale_red : belly).detail().on(back);
    d.part();
    d.circle(at(14.6, 5.6), 20, cream).flat();
    d.circle(at(14.8, 5.7), 9, ink).detail();
    d.stroke(curve({at(16.6, 7), at(17.3, 6.2), at(17.9, 6.4)}), {5, 3}, belly).flat();
    d.part();
    d.polygon({at(8, 5), at(11, 5.4), at(8.4, 7.8)}, shaded(color, 0.15), 8);
    tail(d, color);
    splashes(d, m);
}

// Up there it has horns, whiskers and a mane.
void dragon(Drawing& d, const Moment& m) {
    const Color color = rgb(40, 152, 112);
    const Shape& back = body(d, color);
    scales(d, back, color);
    for (int i = 0; i < 7; ++i) d.circle(at(9.8 + i * 0.95, 0.6 + i * 0.95), 21, honey).flat();
    d.part();
    d.circle(at(14.4, 5.5), 24, cream).flat();
    d.circle(at(14.7, 5.7), 9, ink).detail();
    for (const double x : {12.6, 13.8})
        d.stroke(curve({at(x, 4.6), at(x - 0.4, 3.2), at(x - 1.6, 2.6)}), {10, 6, 3}, honey);
    d.part();
    tail(d, color);
    for (const double side : {0.0, 1.0})
        d.stroke(curve({at(16.6, 6.9), at(17.6, 6.2 - side), at(17.4 + 0.2 * m.wave(), 4.8 - side)}),
                 {6, 4, 3}, lemon);
    splashes(d, m);
}

void falling_water(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, water).flat();
    for (int i = 0; i < 7; ++i) {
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
    {"leapingcarp", carp, 576, 256}, {"carp_dragon", dragon, 576, 256}, {"carp_cascade", falling_water},
    {"kungfu_slab", beam, 320, 64},  {"carp_redgate", gate, 320, 320},
};

}  // namespace

}  // namespace art

// Choosers: two who would like to be chosen, and the cursors over them

#include <algorithm>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/poses.h"

namespace art {

namespace {

using enum Face;

// clang-format off
const Table<Motion> motions{
    {"rarividselect noiseselect", Run::cycle, {  // hands on the hips, and a look at who is choosing
        {  -4,   2,   34, -96,  -34,  96,    8,  -4,   -8,  -4,    0,  0, 1.00,  20, smug},
        {  -2,   8,   38, -92,  -38,  92,    8,  -6,   -8,  -6,    0,  0, 0.97,  14, smug}}},
    {"rarividselected noiseselected", Run::once, {  // me!
        {  10,   0,   20,  40,  -20,  40,   30, -60,  -10, -70,    0,  0, 0.88,  20, strained},
        { -12, -10,  168,  10, -150,  12,   26, -12,  -26, -20,    0, 14, 1.12, 120, wild},
        {  -6,  -4,  160,  16, -128, -60,   16,  -4,  -18,  -6,    0,  0, 1.02,  30, happy}}},
};
// clang-format on

// A sign with an arrow that taps on a head
void cursor(Drawing& d, const Moment& m, std::string_view words, Color color) {
    const bool taken = m.says("selected");
    const double down = taken ? 4 : 2 + 2 * m.wave();
    d.polygon({{m.width / 2 - 10, 26 + down}, {m.width / 2 + 10, 26 + down}, {m.width / 2, 40 + down}},
              color);
    const double half = std::max(32.0, text_width(words, 16) / 2 + 8);
    d.box(m.width / 2 - half, 2 + down, m.width / 2 + half, 28 + down, taken ? lemon : color, 8);
    paint_centred(d, words, {m.width / 2, 7 + down}, 16, taken ? ink : cream);
}

// Two doors, and over them the floors as lamps
void elevator(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height, brick, 6);
    for (int i = 0; i < 5; ++i) d.circle({16.0 + i * 8, 12}, 2.6, i == 2 ? lemon : bark).detail();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.box(m.width / 2 + (side < 0 ? -23 : 1), 22, m.width / 2 + (side < 0 ? -1 : 23), m.height - 1, steel,
              1);
    d.part();
    for (const double side : {-1.0, 1.0}) {  // up and down
        const Point at{m.width / 2 + side * 12, 52};
        d.polygon({at + Point{-6, side * -5}, at + Point{6, side * -5}, at + Point{0, side * 6}}, lemon)
            .flat();
    }
}

const Table<Motif> pictures{
    {"spr_hubelevator", elevator},
    {"spr_player1cursor", [](Drawing& d, const Moment& m) { cursor(d, m, "P1", red); }},
    {"spr_player2cursor", [](Drawing& d, const Moment& m) { cursor(d, m, "P2", leaf); }},
    {"spr_player2cursor_start", [](Drawing& d, const Moment& m) { cursor(d, m, "START", leaf); }},
};

}  // namespace

}  // namespace art

// What players dance to

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints the picture of a music player and the notes that fly from it, both worked out afresh from
// the moment they are asked for. A single value, boom, drives the whole box: its lower edge stays
// at 46 while the top rises by boom, and the speakers rise half as far.
void boom_box(Drawing& d, const Moment& m) {
    const double boom = 1 + m.wave();  // it jumps to its own music
    d.stroke({{16, 16 - boom}, {16, 7 - boom}, {48, 7 - boom}, {48, 16 - boom}}, {2}, steel);
    d.part();
    d.box(5, 14 - boom, 59, 46, red, 4).depth(4);
    d.box(24, 18 - boom, 40, 28 - boom, night, 1).flat();
    for (const double x : {28.0, 36.0}) d.circle({x, 23 - boom}, 2.2, cream).detail();
    for (const double x : {26.0, 32.0, 38.0}) d.box(x - 2, 34, x + 2, 38, lemon).detail();
    for (const double x : {15.0, 49.0}) {
        d.part();
        d.circle({x, 31 - boom / 2}, 8 + boom / 2, slate).flat();
        d.circle({x, 31 - boom / 2}, 3 + boom, smoke).detail();
    }
}

// Each of its frames is another note.
void note(Drawing& d, const Moment& m) {
    constexpr Color colors[] = {orchid, sky, honey, mint};
    // Odd frames draw a pair, so the pairs are sky and mint, and the single notes orchid and
    // honey.
    const Color color = colors[m.frame % 4];
    const bool pair = m.frame % 2 == 1;
    if (pair)
        d.stroke({{10, 24}, {10, 7}, {24, 4}, {24, 21}}, {1.6}, color);
    else
        d.stroke({{17, 24}, {17, 5}, {24, 12}}, {1.6}, color);
    d.part();
    d.ellipse({pair ? 7.5 : 14.0, 24}, 5, 4, color, -20);
    if (pair) d.ellipse({21.5, 21}, 5, 4, color, -20);
}

const Table<Motif> pictures{{"spr_beatbox", boom_box, 64, 48}, {"spr_notes", note, 32, 32}};

}  // namespace

}  // namespace art

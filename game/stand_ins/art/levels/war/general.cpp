/*
 * Paints a general at table, once waiting for his cake and once covered in it, and a long fork to
 * run over. Both pictures of him call general() first and lay the cake, the icing and the speech
 * over him, so a change to his figure shows in both. He is placed in cells of the room through in,
 * while the cake box and the fork are given straight in picture units. The table at the end ties
 * the painters to their names.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whom one finds at the end of the war, behind what is left of his cake
namespace art {

namespace {

using half::InRoom;

constexpr Color tunic = rgb(52, 62, 110), gilt = rgb(232, 184, 80), icing = rgb(255, 240, 216);

// The room cell at the picture's top left corner. At 16 units a cell, 480 by 272 shows columns 288
// to 318 and rows 61.2 to 78.2, so his coat, drawn down to row 84, is cut off at the chest.
constexpr InRoom in{288, 61.2};

void general(Drawing& d, const Moment& m) {
    // In cells, so the moustache moves by a fifth of a cell at most while wave stays within 1. The
    // mouth takes the absolute value and opens on both halves of the swing, from 4 to 6.
    const double chews = m.wave() * 0.2;
    d.part();
    d.blob(in({{291, 84}, {293, 76}, {302, 73}, {311, 76}, {313, 84}}), tunic).depth(14);
    for (const double side : {-1.0, 1.0}) {
        in.box(d, 302 + side * 7 - 2.4, 74.6, 302 + side * 7 + 2.4, 75.8, gilt, 4).depth(3);
        d.circle(in(302 + side * 5.4, 79), 7, gilt).flat();
    }
    d.part();
    d.polygon(in({{298, 75.4}, {306, 75.4}, {302, 81.6}}), icing, 5).depth(5);  // his napkin
    d.part();
    d.blob(in({{297, 71}, {298, 67.6}, {302, 66.6}, {306, 67.6}, {307, 71}, {305.6, 75}, {298.4, 75}}), skin)
        .depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(302 + side * 1.9, 70.6), 13, cream).flat();
        d.circle(in(302 + side * 1.9 - 0.3, 70.8), 6, ink).detail();
        d.ellipse(in(302 + side * 1.7, 73 + chews), 21, 7, bark).flat();
    }
    d.circle(in(302, 72), 11, rose).depth(3);
    d.ellipse(in(302, 74.2), 9, 4 + 10 * std::abs(chews), brick).detail();
    d.part();
    d.blob(in({{296, 69}, {297.6, 66.4}, {302, 65.4}, {306.4, 66.4}, {308, 69}, {302, 68}}), tunic).depth(6);
    d.circle(in(302, 67), 7, gilt).flat();
    d.part();
    d.stroke(curve({in(310.4, 77.4), in(314, 78), in(312.6, 73.6)}), {26, 22, 17}, tunic).depth(6);
    d.line_to(in(312.6, 74), in(312.6, 69.4), 4, steel);
    d.polygon(in({{311.4, 69.8}, {313.8, 69.8}, {312.6, 67.6}}), rose, 3).depth(3);
}

void birthday_child(Drawing& d, const Moment& m) {
    general(d, m);
    d.part();
    d.box(267, 258, 288, 272, cocoa, 1).depth(3);  // this is what stops who walks
    d.box(265, 251, 290, 260, icing, 4).depth(3);
    d.circle({277.5, 249}, 4, red);
    paint_speech(d, "A CAKE! CANDLES!", {40, 36}, 7.5, {150, 78});
}

// His cooks had nothing but bombs.
void who_has_blown_them_out(Drawing& d, const Moment& m) {
    general(d, m);
    d.part();
    // One scatter value per blob shifts its corners down together, the last a little further, so
    // that a low blob is also a longer drip. Blobs 0, 3 and 6 are rose.
    for (int i = 0; i < 9; ++i)
        d.blob(in({{296.4 + i * 1.3, 66 + 6 * scatter(i)},
                   {297.8 + i * 1.3, 65.6 + 6 * scatter(i)},
                   {298.4 + i * 1.3, 67.6 + 6 * scatter(i)},
                   {297 + i * 1.3, 69 + 7 * scatter(i)}}),
               i % 3 ? icing : rose)
            .depth(4);
    d.part();
    d.circle(in(302, 65.2), 11, brick).depth(4);
    paint_speech(d, "I SAID CANDLES.", {92, 196}, 7.5, {200, 209});
}

// One runs over it, and jumps the butter.
void fork(Drawing& d, const Moment&) {
    d.box(0, 32, 592, 63, steel, 6).depth(8);
    // Three dark slits leave four prongs at the right end.
    for (const double y : {39.0, 47.0, 55.0}) d.line_to({470, y}, {590, y}, 3, ink).flat();
    d.part();
    d.box(288, 0, 320, 34, lemon, 4).depth(6);
}

const Table<Motif> pictures{
    {"front_general", birthday_child, 480, 272},
    {"front_generalcake", who_has_blown_them_out, 480, 272},
    {"front_fork", fork},
};

}  // namespace

}  // namespace art

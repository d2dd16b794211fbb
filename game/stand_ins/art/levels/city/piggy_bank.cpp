/*
 * Two pictures of one pig share the room's half cells: inside() paints the wall of the belly,
 * bank() the pig around it. bank() leaves the height from 5 to 20 free between back and floor, the
 * very stretch that inside() fills from 12 to 110, so the measures in both have to change
 * together. coins() builds the stacks that stand on that floor.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The city's savings, seen from within. Only the police has ever got through its back.
namespace art {

namespace {

constexpr Color pig = rgb(240, 150, 168), lining = rgb(126, 70, 104);
constexpr half::InRoom in{0, 0};

void inside(Drawing& d, const Moment&) {
    constexpr half::InRoom at{12, 5};
    const Shape& belly = at.box(d, 12, 5, 110, 20, lining, 2).flat().bare();
    for (int i = 0; i < 16; ++i)  // its ribs
        d.stroke(curve({at(16 + i * 6.2, 4.6), at(18.4 + i * 6.2, 10), at(17 + i * 6.2, 17)}), {9, 4},
                 lit(lining, 0.12))
            .detail()
            .on(belly);
    // The upper edge, 14 to 19, is that of the slot in bank(), and the light widens to 11 and 22
    // at the floor.
    d.polygon(at({{14, 5}, {19, 5}, {22, 20}, {11, 20}}), lemon)
        .detail()
        .see_through(0.22);  // through the slot
    for (int i = 0; i < 150; ++i) {
        const double x = 22 + scatter(i) * 87;
        d.ellipse(at(x, 19.8 - scatter(i, 1) * 0.9), 10, 4, shaded(honey, 0.35)).detail();
    }
}

void coins(Drawing& d, double left, double right, double top) {
    // From the floor up, half a cell a coin, until the last one ends at top: for 17, y runs from
    // 20 to 17.5, which makes six coins. int(y * 2) gives them the whole numbers 40 to 35, from
    // which colour and shift are taken.
    for (double y = 20; y > top + 0.1; y -= 0.5) {
        d.part();
        const double aside = (scatter(int(y * 2)) - 0.5) * 0.3;
        in.box(d, left + aside, y - 0.5, right + aside, y, int(y * 2) % 3 ? honey : lemon, 3).depth(2);
    }
}

void bank(Drawing& d, const Moment&) {
    d.outline = 3;
    for (const double x : {18.0, 32.0, 88.0, 102.0}) {
        d.part();
        in.box(d, x, 21, x + 6, 28, pig, 12).depth(10);
        in.box(d, x, 26.4, x + 6, 28, shaded(pig, 0.4), 5).flat();
    }
    d.part();
    in.box(d, 12, 20.05, 110, 24, pig, 18).depth(10);
    d.part();
    in.box(d, 10, 1.4, 112, 5, pig, 18).depth(6);
    in.box(d, 14, 3.6, 19, 5, ink, 4).flat();  // the slot
    d.part();
    in.box(d, 109, 3, 119, 14, pig, 16).depth(10);
    d.stroke(curve({in(118, 6), in(121, 5), in(121.4, 8), in(119.6, 8), in(121, 5.4), in(123.4, 6.4)}),
             {7, 4}, pig);
    d.part();
    in.box(d, 110.4, 8, 117.6, 12.4, sea, 5).depth(3);
    paint_centred(d, "EXIT", in(114, 8.5), 22, cream);
    paint_centred(d, "POLICE ONLY", in(114, 10.8), 11, lemon);
    d.part();  // its head lies in the wall
    d.blob(in({{12, 3}, {12, 21}, {6, 20.6}, {2.4, 15}, {3, 8}, {7, 3.6}}), pig).depth(12);
    d.part();
    d.polygon(in({{6, 5.4}, {6.4, 0.8}, {11, 3.4}}), shaded(pig, 0.2), 8);
    d.part();
    d.ellipse(in(3.4, 13), 36, 44, lit(pig, 0.2)).depth(6);
    for (const double x : {2.6, 4.2}) d.ellipse(in(x, 13), 5, 12, shaded(pig, 0.5)).detail();
    paint_eyes(d, in(8, 9), 16, 13, {1, 0.3});
    coins(d, 40, 45, 17);
    coins(d, 74, 78, 16);
    d.part();  // somebody tried to pay by card
    const Shape& card = in.box(d, 55, 3, 63, 19, sky, 10).depth(8);
    in.box(d, 55, 5.4, 63, 7.4, ink, 0).detail().on(card);
    in.box(d, 56.2, 15, 58.6, 17, honey, 4).flat();
    for (int i = 0; i < 8; ++i) {
        // paint_centred() takes a text, so the letter gets a closing 0 behind it. The loop's 8 is
        // the length of the word.
        const char letter[] = {"DECLINED"[i], 0};
        paint_centred(d, letter, in(60.6, 8.4 + i * 1.2), 16, cream);
    }
}

const Table<Motif> pictures{{"city_piggyinside", inside, 1568, 240}, {"city_piggybank", bank, 2000, 464}};

}  // namespace

}  // namespace art

/*
 * Paints an apple, a sandwich and a carton of milk on a grid of cells, and the plain pieces that
 * belong to them, whole or eaten. In those pieces the frame says which food is meant: 0 for the
 * apple, 1 for the sandwich, 2 for the milk. The colours of foot_of_it and bitten must therefore
 * stay in the same order.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Lunch is as large as three hills. Somebody who runs has eaten his way through it.
namespace art {

namespace {

constexpr Color peel = rgb(226, 66, 72), flesh = rgb(255, 236, 186), crust = rgb(222, 156, 92),
                carton = rgb(120, 186, 240);

void apple(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.stroke(curve({at(6, 2.4), at(6.2, 1.2), at(7, 0.3)}), {7, 6}, bark).depth(3);
    d.part();
    d.blob({at(6.6, 1.2), at(8.4, 0.1), at(10.6, 0.9), at(8.6, 1.9)}, leaf).depth(5);
    d.part();
    // Drawn after stem and leaf to cover the stem's lower end. The top is flat from cell 3 to cell
    // 9.
    const Shape& body =
        footing(d, {at(0, 7), at(0, 5), at(3, 2), at(9, 2), at(12, 5), at(12, 7)}, peel, 10).depth(16);
    d.ellipse(at(2.6, 4.6), 16, 34, lit(peel, 0.5), 35).detail().on(body);
    paint_eyes(d, at(6, 5), 44, 20, {0.8 * m.wave(), 0.5});
}

void sandwich(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.box(6 * cell, 2, 32 * cell, 3 * cell, crust, 30).depth(16);
    // The seeds stay within cells 6.8 to 31.2, inside the bread's 6 to 32.
    for (int i = 0; i < 40; ++i)
        d.ellipse({6.8 * cell + scatter(i) * 24.4 * cell, 12 + 62 * scatter(i, 2)}, 8, 4, cream,
                  60 * scatter(i, 3))
            .detail();
    d.part();
    std::vector<Point> cheese{at(0, 3), at(38, 3), at(38, 4)};
    // Goes back from right to left: a tip at 5.4, then up to 4 two cells on, nine times from 36 to
    // 4. The last point closes the edge at the left.
    for (double x = 36; x > 1; x -= 4) cheese.insert(cheese.end(), {at(x, 5.4), at(x - 2, 4)});
    cheese.push_back(at(0, 4));
    d.part();
    d.box(0, 4.4 * cell, m.width, m.height - 1, leaf, 6).depth(8);
    for (double x = 1; x < 38; x += 5.3) {
        d.part();
        d.box(x * cell, 4.1 * cell, (x + 4.4) * cell, 5.1 * cell, red, 14).depth(6);
    }
    d.part();
    // The cheese comes last although it lies higher, because its tips hang down in front of tomato
    // and salad.
    footing(d, cheese, lemon, 5).depth(6);
}

// The straw goes first so that the carton covers its end. Writing and face are centred on 4.5,
// which suits a carton nine cells wide.
void milk(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.line_to(at(6.4, 2), at(7.4, 0.1), 8, red).depth(4);
    d.part();
    const Shape& box = d.box(1, 2 * cell, m.width - 1, m.height, carton, 3).depth(18);
    d.box(0, 2 * cell, m.width, 3 * cell, cream).detail().on(box);
    paint_centred(d, "MILK", at(4.5, 3.3), 52, cream);
    paint_eyes(d, at(4.5, 6), 42, 19, {0.7 * m.wave(), 0.4});
    paint_bend(d, at(4.5, 7.1), 26, 12, 4);
}

void foot_of_it(Drawing& d, const Moment& m) {  // before lunch
    constexpr Color skins[] = {peel, crust, carton};
    // Begins 8 above the picture, so no upper edge shows where the food goes on.
    d.box(0, -8, m.width, m.height, skins[m.frame % 3], m.frame ? 3 : 26).depth(m.frame == 1 ? 5 : 16);
}

void bitten(Drawing& d, const Moment& m) {  // after it
    constexpr Color insides[] = {flesh, rgb(186, 128, 84), rgb(236, 242, 250)};
    const Color inside = insides[m.frame % 3];
    const Shape& hole = d.box(0, -8, m.width, m.height + 8, inside).detail();
    for (int i = 0; i < 30; ++i)
        d.ellipse({scatter(i) * m.width, scatter(i, 2) * m.height}, 5, 7, shaded(inside, 0.18))
            .detail()
            .on(hole);
    // Circles of 25 every 48 overlap by 2, and as their middles lie above the edge they leave a
    // row of bites 19 deep.
    for (double x = 0; x <= m.width; x += 48) d.circle({x, -6}, 25, shaded(inside, 0.1)).detail().on(hole);
}

const Table<Motif> pictures{{"terraria_apple", apple},
                            {"terraria_sandwich", sandwich},
                            {"terraria_milk", milk},
                            {"terraria_below", foot_of_it},
                            {"terraria_eaten", bitten}};

}  // namespace

}  // namespace art

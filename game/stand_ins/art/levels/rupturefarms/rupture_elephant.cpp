/*
 * Draws an elephant with a canopy on its back, and a tower of five mice as a picture of its own.
 * The elephant is laid out in room coordinates and built from back to front: the canopy, the legs
 * and the dark between them, the body with its rug, and at last trunk, tusk, ear and eye. Later
 * shapes hide the cut ends of earlier ones, so the order matters. The mice are placed in plain
 * pixels and drawn from the top down.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// It sits in the queue, too. On the way home it sniffs people up, and sneezes them out of its ear.
namespace art {

namespace {

constexpr Color hide = rgb(140, 146, 178), cloth = rgb(206, 70, 92), gold = rgb(248, 200, 84),
                ivory = rgb(255, 244, 214), mouse = rgb(186, 170, 186), pink = rgb(240, 164, 176);

// The upper left corner in the room. 1216 by 544 at 16 pixels a unit reaches to 130, 44, just past
// the tusk and the feet.
constexpr half::InRoom in{54, 10};

void howdah(Drawing& d, const Moment& m) {
    in.box(d, 75.6, 25, 93.4, 31, shaded(cloth, 0.5), 0).flat();
    for (double x = 77; x < 93; x += 3.2)
        d.stroke(curve({in(x, 25), in(x + 1.4, 28), in(x, 31)}), {5, 6, 7}, shaded(cloth, 0.38)).detail();
    d.part();
    for (const double x : {75.5, 93.5}) d.line_to(in(x, 24), in(x, 31), 5, gold);
    d.part();
    const Shape& roof = in.box(d, 75, 23, 94, 25, cloth, 3).depth(5);
    // Stripes of 1.6 with as much cloth between them. The last runs from 92.6 to 94.2, a little
    // past the roof's end at 94, and so needs on(roof).
    for (double x = 76.6; x < 94; x += 3.2) in.box(d, x, 23, x + 1.6, 25, ivory, 0).detail().on(roof);
    d.part();
    for (double x = 75.4; x < 94; x += 1.3)
        d.circle(in(x, 25.2 + 0.12 * m.wave(1, x * 0.1)), 8, gold).depth(2);
}

void elephant(Drawing& d, const Moment& m) {
    // It has to come first: its posts and its back end at y 31, where the body and the rug begin.
    howdah(d, m);
    // Its legs, and the dark below it
    d.part();
    in.box(d, 56, 36, 112, 43, shaded(hide, 0.6), 0).flat();
    for (const double x : {56.0, 70.0, 84.0, 98.0}) {
        d.part();
        in.box(d, x, 36, x + 8, 43, hide, 9).depth(10);
        // The toes stand at 2.6, 4.8 and 7 of the leg's 8 units, towards the side of the trunk, so
        // the feet point forward.
        for (int toe = 0; toe < 3; ++toe) d.ellipse(in(x + 2.6 + toe * 2.2, 42.6), 13, 9, ivory);
    }
    d.part();
    const Shape& body = footing(d,
                                {in(56, 31), in(98, 31), in(98, 26), in(110, 26), in(110, 33), in(112, 34),
                                 in(112, 36), in(108, 38.6), in(62, 39.4), in(57, 37.4)},
                                hide, 4)
                            .depth(16);
    for (int i = 0; i < 16; ++i)
        d.stroke(curve({in(58 + i * 3.1, 35.6 + 2 * scatter(i, 2)), in(59 + i * 3.1, 36 + 2 * scatter(i, 2)),
                        in(60 + i * 3.1, 35.6 + 2 * scatter(i, 2))}),
                 {2}, shaded(hide, 0.25))
            .detail()
            .on(body);
    d.part();
    const Shape& rug = footing(d, {in(73, 31), in(95, 31), in(94, 37), in(74, 37)}, cloth, 3).depth(8);
    for (double x = 75; x < 94; x += 4)
        d.polygon({in(x, 34), in(x + 1.5, 32.4), in(x + 3, 34), in(x + 1.5, 35.6)}, gold, 1).detail().on(rug);
    d.part();
    for (double x = 74.3; x < 94.4; x += 1.4) d.circle(in(x, 37.1), 7, gold).depth(2);
    d.part();
    d.stroke(curve({in(56.4, 33), in(55, 34.4), in(55.2 + 0.4 * m.wave(), 37)}), {6, 4, 7}, shaded(hide));

    // The trunk, and the tusk above it
    d.part();
    // The outline leaves out a corner of 2 by 2 at the lower right, from 112, 41 to 114, 43. The
    // pink end drawn after it fills that corner and overlaps by 0.4, so no seam shows.
    footing(d, {in(107, 33), in(112, 34), in(114, 36), in(114, 41), in(112, 41), in(112, 43), in(107, 43)},
            hide, 5)
        .depth(8);
    for (double y = 34.6; y < 40.6; y += 1.1)
        d.line_to(in(108, y + 0.4), in(112.4, y), 2, shaded(hide, 0.3)).detail();
    d.part();
    in.box(d, 111.6, 40.6, 114, 43, pink, 5).depth(4);
    d.part();
    footing(d, {in(109, 33), in(110, 33), in(128, 42), in(124, 42), in(110, 35.4)}, ivory, 3).depth(6);

    // An ear to come out of
    d.part();
    // Only the lowest point moves, so the ear flaps while its upper edge stays on the head.
    d.blob({in(98, 27), in(104, 26.8), in(106, 31), in(103 + 0.4 * m.wave(), 37), in(98.6, 34)},
           shaded(hide, 0.14))
        .depth(9);
    d.ellipse(in(100.6, 30.4), 26, 34, pink).detail();
    d.part();
    d.circle(in(107.6, 28.8), 20, cream).depth(3);
    d.circle(in(107.9 + 0.3 * m.wave(), 29), 9, ink).detail();
}

// What elephants are afraid of. They climb up there for the escape.
void mice(Drawing& d, const Moment& m) {
    // From the top mouse down to the bottom one, so that each lies over the one it carries, with
    // its raised arms in front.
    for (int i = 4; i >= 0; --i) {
        // The bottom mouse is at y 400 and stands still, as its i is 0. Each one above is 88
        // higher and sways 2.4 more, up to four times that at the top. From the top ears at 1 to
        // the lowest belly at 445, five of them just fill the height of 448.
        const double y = 400 - i * 88.0, sway = i * 2.4 * m.wave(1, i * 0.08), x = 48 + sway;
        d.part();
        d.stroke(curve({{x + 20, y + 26}, {x + 42, y + 20}, {x + 40, y - 4}}), {4, 3, 2}, pink);
        d.part();
        for (const double side : {-1.0, 1.0}) d.circle({x + side * 21, y - 34}, 13, mouse).depth(4);
        d.part();
        d.ellipse({x, y + 14}, 27, 31, i % 2 ? cloth : gold).depth(7);
        d.part();
        d.ellipse({x, y - 18}, 25, 22, mouse).depth(6);
        for (const double side : {-1.0, 1.0}) d.circle({x + side * 9, y - 22}, 4, ink).detail();
        d.circle({x, y - 10}, 5, pink).detail();
        d.part();
        for (const double side : {-1.0, 1.0})
            d.line_to({x + side * 24, y + 6}, {x + side * 27, y - 34}, 4, mouse);
    }
}

const Table<Motif> pictures{{"rupture_elephant", elephant, 1216, 544}, {"rupture_mice", mice, 96, 448}};

}  // namespace

}  // namespace art

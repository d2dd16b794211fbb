/*
 * Draws the things in the washroom, each a still picture: no function here reads its Moment. Those
 * that one can run along are measured in cells, and their full size stands beside their name in
 * pictures, so a change of shape has to be made in both places.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What lies about in the washroom: one runs over it.
namespace art {

namespace {

void bath_water(Drawing& d, const Moment&) {
    d.box(0, 6, 320, 86, sky).see_through(0.75).detail();
    // The foam sits at 8, just below the water's upper edge at 6, and so hides that edge. Steps of
    // 25 take the last circle to 325, past the right side at 320, so the row has no gap there.
    for (int i = 0; i < 14; ++i) d.circle({i * 25.0, 8}, 9 + 6 * scatter(i), cream).flat();
}

void stall(Drawing& d, const Moment&) {  // it isn't locked
    const Shape& door = d.box(1, 1, 63, 63, rgb(236, 150, 92), 4).depth(8);
    for (const double x : {17.0, 32.0, 47.0}) d.line_to({x, 4}, {x, 60}, 2, rust).detail().on(door);
    d.circle({53, 34}, 5, lemon).flat();
    d.polygon({{32, 30}, {22, 18}, {28, 13}, {32, 17}, {36, 13}, {42, 18}}, bark, 3).detail();
}

void busy(Drawing& d, const Moment&) {  // it is, and his boots can be seen below it
    for (const double x : {9.0, 36.0}) {
        d.part();
        d.polygon({{x, 28}, {x + 13, 28}, {x + 13, 48}, {x + 22, 54}, {x + 22, 62}, {x, 62}}, rust, 4)
            .depth(5);
    }
    // The sign comes after the boots and reaches down to 33, which covers their tops at 28; the
    // legs seem to go on behind it.
    d.part();
    d.box(-2, 0, 66, 33, red, 3).depth(5);
    paint_centred(d, "BUSY", {32, 8}, 17, cream);
}

void towels(Drawing& d, const Moment&) {
    const Color colors[] = {rose, cream, sky};
    for (int i = 0; i < 3; ++i) {
        d.part();
        // Counted in cells: each towel is 3 high, so the pile fills 0 to 9. Its stripes take the
        // next towel's colour, and % 3 gives the last one rose again.
        const double top = i * 3;
        const Shape& towel = d.box(0, top * cell, 23 * cell, (top + 3) * cell, colors[i], 14).depth(14);
        d.line_to(at(1, top + 1.5), at(23, top + 1.5), 3, shaded(colors[i], 0.35)).detail().on(towel);
        for (const double x : {19.0, 20.2})
            d.box(x * cell, top * cell, (x + 0.6) * cell, (top + 3) * cell, lit(colors[(i + 1) % 3], 0.2))
                .detail()
                .on(towel);
    }
    paint_text(d, "HANDS OFF", at(2, 3.8), 40, brick);
}

void soap(Drawing& d, const Moment&) {
    const Shape& bar = d.box(0, 0, 20 * cell, 4 * cell, rose, 14).depth(16);
    d.box(2 * cell, 0.8 * cell, 18 * cell, 3 * cell, shaded(rose, 0.15), 18).detail().on(bar);
    paint_text(d, "SLIPPERY", at(5, 1.2), 42, cream);
    for (int i = 0; i < 9; ++i) {
        d.part();
        d.circle(at(1 + i * 2.3, 3.7 - scatter(i) * 0.6), 8 + 12 * scatter(i, 2), ice).see_through(0.85);
    }
}

void sponge(Drawing& d, const Moment&) {
    const Shape& body = d.box(0, 0, 11 * cell, 4 * cell, honey, 10).depth(14);
    for (int i = 0; i < 26; ++i)
        d.ellipse(at(0.4 + 10.2 * scatter(i), 0.5 + 3 * scatter(i, 2)), 6 + 8 * scatter(i, 3),
                  4 + 6 * scatter(i, 4), shaded(honey, 0.3))
            .detail()
            .on(body);
}

void toothpaste(Drawing& d, const Moment&) {
    d.part();
    const Shape& tube = footing(d, {at(3, 0), at(18, 0), at(22, 4), at(3, 4)}, cream, 4).depth(14);
    // The stripes run from -1 to 5 while the tube covers 0 to 4, so their cut ends lie outside it.
    d.polygon({at(14, -1), at(16, -1), at(21, 5), at(19, 5)}, teal).detail().on(tube);
    d.polygon({at(16.6, -1), at(17.6, -1), at(22.6, 5), at(21.6, 5)}, red).detail().on(tube);
    paint_text(d, "CHEESE MINT", at(3.9, 1.2), 40, teal);
    d.part();
    d.box(0, 0, 3.1 * cell, 4 * cell, red, 8).depth(10);
    for (int i = 0; i < 4; ++i) d.line_to(at(0.3, 0.7 + i), at(2.8, 0.7 + i), 3, brick).detail();
}

// The numbers are width and height, at 32 to the cell: the towels are 23 by 9 cells, hence 736 by
// 288, and the soap 20 by 4, hence 640 by 128.
const Table<Motif> pictures{
    {"saloon_stall", stall},
    {"saloon_busy", busy},
    {"saloon_bathwater", bath_water, 320, 86},
    {"saloon_towels", towels, 736, 288},
    {"saloon_soap", soap, 640, 128},
    {"saloon_sponge", sponge, 352, 128},
    {"saloon_toothpaste", toothpaste, 704, 128},
};

}  // namespace

}  // namespace art

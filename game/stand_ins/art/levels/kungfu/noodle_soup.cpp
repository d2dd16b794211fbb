/*
 * Draws a bowl of soup and what lies in it or around it, each piece a motif of its own. Most
 * outlines are given through at(), in cells, so that they can be compared with the sizes in the
 * table: the pork is 8 by 2 cells and 256 by 64 there, which makes a cell 32. Wasabi, noodles and
 * steamer use picture coordinates instead. Those three also move with the Moment, while the rest
 * stand still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A bowl of soup that one crosses from egg to egg.
namespace art {

namespace {

constexpr Color glaze = rgb(200, 32, 52), inside = rgb(250, 238, 214), broth = rgb(226, 148, 62),
                chopstick = rgb(150, 58, 50), pork = rgb(226, 150, 130);

// From the counter up to the rim
void sticks(Drawing& d, const Moment&) {
    d.polygon({at(0, 12), at(24, 0), at(25.6, 0), at(25.6, 0.7), at(3, 12)}, chopstick, 2).depth(9);
    // The painted end repeats three corners of the stick, and its other two lie on the long sides:
    // at x = 18 the upper side is at 12 - 18 / 2 = 3. Moving the stick means moving both.
    d.polygon({at(18, 3), at(24, 0), at(25.6, 0), at(25.6, 0.7), at(19.2, 3.8)}, honey, 2).depth(7);
}

void bowl(Drawing& d, const Moment&) {
    // The first eight points follow the inside from rim to rim, the last four return along the
    // underside. The shape is symmetrical about x = 36.
    footing(d,
            {at(0, 0), at(2, 0), at(8, 6), at(14, 9), at(58, 9), at(64, 6), at(70, 0), at(72, 0), at(66, 9),
             at(56, 13), at(16, 13), at(6, 9)},
            glaze, 3)
        .depth(22);
    // Eight points and eight widths. The line follows the inner wall about half a cell lower, so
    // it lies on the glaze.
    d.stroke({at(0.6, 0.5), at(1.8, 0.4), at(8, 6.5), at(14, 9.5), at(58, 9.5), at(64, 6.5), at(70.2, 0.4),
              at(71.4, 0.5)},
             std::vector<double>(8, 9), inside)
        .flat();
    d.polygon({at(11, 7), at(61, 7), at(58, 8.8), at(14, 8.8)}, broth).flat();
    // A wave is 3.2 wide and starts every 4.8. The last begins at 54.4 and ends at 57.6, and with
    // y between 10.8 and 11.9 they stay on the outer wall, between floor and foot.
    for (int i = 0; i < 9; ++i) {  // a wave, again and again
        const double x = 16 + i * 4.8;
        d.stroke(curve({at(x, 11.6), at(x, 10.8), at(x + 1.6, 10.8), at(x + 1.6, 11.9), at(x + 3.2, 11.9),
                        at(x + 3.2, 11)}),
                 std::vector<double>(26, 5), honey)
            .detail();
    }
}

void egg(Drawing& d, const Moment&) {
    d.blob({at(0, 0.2), at(8, 0.2), at(7.6, 1.6), at(4, 2.9), at(0.4, 1.6)}, inside).depth(8);
    d.blob({at(2.4, 0.35), at(5.6, 0.35), at(5, 1.5), at(4, 1.8), at(3, 1.5)}, orange).flat();
}

void fish_cake(Drawing& d, const Moment&) {
    d.polygon({at(0, 0), at(7, 0), at(6.6, 2), at(0.4, 2)}, cream, 8).depth(8);
    d.stroke(curve({at(1.4, 1), at(2.6, 0.5), at(3.6, 1.5), at(4.8, 0.5), at(5.6, 1)}), {7, 7, 7, 7, 7}, rose)
        .flat();
}

// In the spoon, and hotter than it looks
void wasabi(Drawing& d, const Moment& m) {
    constexpr Color hot = rgb(130, 190, 70);
    // The upper corners bob while the lower ones rest at 94, so it quivers without leaving its
    // place.
    d.polygon({{8, 94}, {18, 34}, {34, 24 + m.wave() * 2}, {126, 24 + m.wave() * 2}, {142, 34}, {152, 94}},
              hot, 14)
        .depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.circle({80 + side * 18, 56}, 8, cream).flat();
        d.circle({80 + side * 15, 58}, 3.5, ink).detail();
        d.line_to({80 + side * 28, 42}, {80 + side * 10, 48}, 2.5, ink).detail();
    }
    d.ellipse({80, 78}, 12, 5, brick).detail();
    d.part();
    // The division has to be by 3.0: whole numbers would give 0 three times, and the drops would
    // jump in step.
    for (int i = 0; i < 3; ++i) d.ellipse({50.0 + i * 30, 12 - m.wave(1, i / 3.0) * 5}, 4, 6, red).detail();
}

void slice_of_pork(Drawing& d, const Moment&) {
    // The shape is kept by reference because the streaks of fat are tied to it with on().
    const Shape& meat = d.box(0, 0, 8 * cell, 2 * cell, pork, 18).depth(8);
    for (const double x : {1.4, 4.2, 6.6})
        d.line_to(at(x, 0.2), at(x + 0.8, 1.9), 9, cream).detail().on(meat);
}

void noodles(Drawing& d, const Moment& m) {  // a curtain of them
    d.box(0, 0, m.width, m.height - 12, shaded(honey)).flat();
    for (int i = 0; i < 14; ++i) {
        const double x = 8 + i * 21.0;
        // Fixed at the top; middle and end swing to opposite sides, with a phase that shifts from
        // noodle to noodle. Scatter shortens the ends by up to 30 for values up to 1, which leaves
        // a ragged hem.
        d.stroke(curve({{x, 0},
                        {x + 7 * m.wave(1, i * 0.1), 90},
                        {x - 5 * m.wave(1, i * 0.13), m.height - 12 - scatter(i) * 30}}),
                 {7, 7, 6, 6, 6, 6, 6}, i % 2 ? honey : lemon);
    }
}

void steamer(Drawing& d, const Moment& m) {
    // As beat goes from 0 to 1 a puff rises by 30 and grows from 16 to 26, while its see_through
    // value falls from 0.5 to 0.
    for (int i = 0; i < 3; ++i)
        d.circle({120.0 + i * 70, 34 - m.beat * 30 - i * 6}, 16 + m.beat * 10, cream)
            .detail()
            .see_through(0.5 * (1 - m.beat));
    d.part();
    d.box(4, 56, 380, 92, tan, 8).depth(8);
    for (int i = 0; i < 12; ++i)
        d.line_to({24.0 + i * 30, 60}, {24.0 + i * 30, 88}, 1.5, shaded(tan)).detail();
}

void soup_spoon(Drawing& d, const Moment&) {
    d.polygon(
         {at(0, 0), at(1, 0), at(15, 7), at(22, 7), at(28, 4), at(29, 4), at(27, 8.6), at(15, 8.6), at(0, 1)},
         inside, 3)
        .depth(12);
    d.line_to(at(3, 1.6), at(12, 6), 4, sea).detail();
}

// Wasabi and noodles have no size here. The noodles take their length from the height of the
// Moment, but stand at fixed places from 8 to 281 across.
const Table<Motif> pictures{
    {"soup_sticks", sticks, 820, 384},
    {"soup_bigbowl", bowl, 2304, 416},
    {"soup_halfegg", egg, 256, 96},
    {"soup_wasabi", wasabi},
    {"soup_fishcake", fish_cake, 224, 64},
    {"soup_pork", slice_of_pork, 256, 64},
    {"soup_noodles", noodles},
    {"soup_steamer", steamer, 384, 96},
    {"soup_china", soup_spoon, 928, 288},
};

}  // namespace

}  // namespace art

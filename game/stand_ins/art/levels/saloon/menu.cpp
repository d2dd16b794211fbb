/*
 * Paints five giant helpings: a burger, a ketchup bottle, a hot dog, a chip and a soft drink.
 * Their pieces are stacked from back to front, so that a later one hides the joints and loose ends
 * of those before it. The sizes in the table are the food's measure in cells of 32: a burger of 19
 * by 8 makes 608 by 256, so a change to one calls for a change to the other.
 */
#include "game/stand_ins/art/ground.h"

// The drive-in serves what it is built of.
namespace art {

namespace {

void burger(Drawing& d, const Moment&) {
    d.part();
    d.box(0, 5 * cell, 19 * cell, 8 * cell, tan, 12).depth(12);
    d.part();
    d.box(0, 3.6 * cell, 19 * cell, 5.6 * cell, bark, 20).depth(10);
    d.part();
    std::vector<Point> cheese{at(0, 3)};
    // Each turn adds a point on the upper edge and a drip 1.6 cells below it, the last at 17.5.
    // The leaves and the upper bun then cover the straight edge at 3.
    for (int i = 0; i < 6; ++i) cheese.insert(cheese.end(), {at(1 + i * 3, 3), at(2.5 + i * 3, 4.6)});
    cheese.push_back(at(19, 3));
    d.polygon(cheese, lemon, 3);
    d.part();
    for (int i = 0; i < 7; ++i) d.circle(at(1.4 + i * 2.7, 3), 46, leaf);
    d.part();
    const Shape& bun = d.box(0, 0, 19 * cell, 2.9 * cell, tan, 30).depth(16);
    for (int i = 0; i < 16; ++i)
        d.ellipse(at(1.4 + i * 1.6, 0.7 + i % 3 * 0.6), 9, 5, cream, i * 40.0).detail().on(bun);
    for (const double x : {7.0, 12.0}) {
        d.part();
        d.circle(at(x, 1.6), 26, cream).flat();
        d.circle(at(x + 0.3, 1.8), 11, ink).detail();  // it sees who wants a bite
    }
}

void ketchup(Drawing& d, const Moment&) {
    const Shape& bottle =
        d.polygon({at(0, 22), at(0, 6), at(1, 2.6), at(1, 0), at(5, 0), at(5, 22)}, red, 8).depth(20);
    d.line_to(at(0.8, 7), at(0.8, 20), 8, lit(red, 0.5)).detail().on(bottle);
    d.part();
    d.box(0, 9 * cell, 5 * cell, 15 * cell, cream, 4).flat();
    d.part();
    d.circle(at(2.5, 12), 56, red).depth(10);
    d.polygon({at(1.7, 10.4), at(2.5, 11), at(3.3, 10.4), at(2.5, 9.7)}, leaf, 2).detail();
}

void hot_dog(Drawing& d, const Moment&) {
    d.part();
    d.box(-0.6 * cell, 0.4 * cell, 22.6 * cell, 3 * cell, brick, 40).depth(14);
    d.part();
    d.box(0, 1.6 * cell, 22 * cell, 5 * cell, tan, 30).depth(14);
    std::vector<Point> mustard;
    for (int i = 0; i <= 20; ++i) mustard.push_back(at(1 + i, i % 2 ? 0.5 : 1.3));
    // The number of widths is taken from the points and grows with them: 21 points make 105 widths
    // of 8.
    d.stroke(curve(mustard), std::vector<double>(std::size_t(mustard.size() * 5), 8), lemon);
}

void longest_chip(Drawing& d, const Moment&) {  // whoever found it in his carton was never seen again
    const Shape& chip = d.polygon({at(0, 0), at(28, 0), at(28, 2), at(0.4, 2)}, honey, 6).depth(12);
    // Both corners of a grain use the same two scatter values, which keeps it 5 by 5 wherever it
    // falls. This needs scatter to answer alike for the same arguments.
    for (int i = 0; i < 46; ++i)
        d.box(20 + 850 * scatter(i), 8 + 44 * scatter(i, 2), 25 + 850 * scatter(i), 13 + 44 * scatter(i, 2),
              cream, 1)
            .detail()
            .on(chip);
    for (const double x : {2.0, 24.0}) d.ellipse(at(x, 1.2), 52, 15, tan).detail().on(chip).see_through(0.6);
}

void soft_drink(Drawing& d, const Moment& m) {                       // large
    d.box(2, 2, 4 * cell - 2, 2.4 * cell, lit(ice, 0.3), 4).flat();  // there is cream on it
    d.line_to(at(2.6, 0.2), at(2.2, 3), 7, red).flat();
    d.part();
    const Shape& cup = d.polygon({at(0, 2.6), at(4, 2.6), at(4, 15), at(0, 15)}, cream, 4).depth(14);
    for (const double x : {0.5, 1.7, 2.9})
        d.box(x * cell, 3 * cell, (x + 0.6) * cell, 15 * cell, rose).detail().on(cup);
    d.part();
    // The lid hides a seam: the cream ends at 2.4 and the cup begins at 2.6, both behind this band
    // from 1.9 to 2.9.
    d.box(0, 1.9 * cell, 4 * cell, 2.9 * cell, smoke, 6).depth(5);
    d.part();
    d.circle(at(2, 7.4), 50, cream).flat();
    paint_eyes(d, at(2, 7), 18, 13, {0.6 * m.wave(), 0.4});
    d.stroke(curve({at(1.4, 8.1), at(2, 8.4), at(2.6, 8.1)}), {3}, ink).detail();
}

const Table<Motif> pictures{
    {"saloon_chip", longest_chip, 896, 64},  {"saloon_softdrink", soft_drink, 128, 480},
    {"saloon_hugeburger", burger, 608, 256}, {"saloon_ketchup", ketchup, 160, 704},
    {"saloon_hotdog", hot_dog, 704, 160},
};

}  // namespace

}  // namespace art

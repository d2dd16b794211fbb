/*
 * Paints a cow's skull and a stepped hill of lasagne in half cells, and lists both with their
 * sizes. The skull is one outline with details laid on it and a row of teeth over its lower edge.
 * In the hill, a single line of steps gives the shape of each layer and the height of mince and
 * cheese, so a change to it moves them all. Of the two, only the skull moves, with its eyes.
 */
#include <algorithm>

#include "game/stand_ins/art/ground.h"

// What the older desert is made of, as large as its rooms
namespace art {

namespace {

constexpr Color bone = rgb(214, 196, 178), hollow = rgb(74, 54, 84);

// A cow's skull, at half its size: below, one runs along its jaw; home leads over its head.
void cow_skull(Drawing& d, const Moment& m) {
    const Shape& skull =
        d.polygon(  // with two old wounds
             {half::at(0, 25), half::at(25, 0), half::at(41, 0), half::at(41, 7), half::at(54, 7),
              half::at(54, 0), half::at(109, 0), half::at(109, 7), half::at(122, 7), half::at(122, 0),
              half::at(143, 0), half::at(168, 25), half::at(137, 56), half::at(32, 56)},
             bone, 8)
            .depth(26);
    for (const double side : {-1.0, 1.0}) {  // from its horns to its cheeks
        // Mirrors about 84, the middle of the 168 wide skull: an x of 84 gives 0 on one side and
        // 168 on the other.
        const auto at = [&](double x, double y) { return half::at(84 + side * x, y); };
        d.polygon({at(84, 25), at(59, 0), at(48, 0), at(58, 18), at(62, 33), at(76, 33)}, shaded(bone, 0.22))
            .detail()
            .on(skull);
        d.ellipse(at(30, 21), 13 * half::cell, 10 * half::cell, hollow, side * 14).flat().on(skull);
        // The wave is not multiplied by side, so both eyes wander the same way together.
        d.circle(at(30, 21) + Point{m.wave(0.5) * 40, 10}, 2.2 * half::cell, lemon).detail();
        d.circle(at(30, 21) + Point{m.wave(0.5) * 40, 10}, 0.9 * half::cell, ink).detail();
        d.ellipse(at(6, 40), 2.4 * half::cell, 5 * half::cell, hollow, side * 12).detail().on(skull);
    }
    d.stroke({half::at(80, 1), half::at(86, 7), half::at(82, 12), half::at(87, 18)}, {9, 8, 6, 3}, hollow)
        .detail()
        .on(skull);
    for (int i = 0; i < 17; ++i) {  // it should have brushed them
        d.part();
        // Teeth are 5.4 wide and 6.1 apart, which leaves 0.7 between them; the last ends at 136,
        // just inside the jaw's 137.
        const double left = 33 + i * 6.1;
        if (i == 5 || i == 11) continue;
        d.box(left * half::cell, 50.5 * half::cell, (left + 5.4) * half::cell, 56 * half::cell,
              i % 4 == 2 ? shaded(honey, 0.2) : lit(bone, 0.4), 6)
            .depth(8);
    }
}

// The last hill is lasagne. Somebody has eaten two steps into it.
void lasagne(Drawing& d, const Moment&) {
    // The x values must not fall from one point to the next, because the searches below take the
    // first point beyond x. Two points at 106 make an upright riser.
    const std::vector<Point> steps{{0, 37}, {20, 17}, {40, 17}, {56, 1}, {106, 1}, {106, 0}, {146, 0}};
    // Follows the steps to the right, lowered by from, and comes back lowered by to, which closes
    // a band of even height.
    const auto layer = [&](double from, double to, Color color) -> const Shape& {
        std::vector<Point> edge;
        for (const Point& step : steps) edge.push_back(half::at(step.x, step.y + from));
        // The test comes before the decrement, so the unsigned index runs from 6 down to 0 and
        // stops there.
        for (std::size_t i = steps.size(); i-- > 0;) edge.push_back(half::at(steps[i].x, steps[i].y + to));
        return d.polygon(edge, color).flat();
    };
    constexpr Color dough = rgb(246, 206, 120), sauce = rgb(190, 54, 44), cheese = rgb(255, 236, 170);
    double deep = 0.4;
    // Each round goes 3.4 deeper while its dough reaches down 3.6, so neighbouring layers overlap
    // by 0.2 and leave no gap.
    for (int i = 0; i < 4; ++i) {
        d.part();
        layer(deep, deep + 2, i % 2 ? sauce : shaded(sauce, 0.12));
        layer(deep + 1.6, deep + 3.6, dough);
        for (double x = 3 + i * 5; x < 144; x += 13) {  // mince falls out
            // With x from 3 to below 144 there is a point on either side, so neither after nor the
            // one before it leaves the list. The strict comparison also keeps the divisor below
            // from being zero at the riser. At x = 3 the height is 37 - 20 * 3 / 20 = 34.
            const auto after = std::ranges::find_if(steps, [&](Point step) { return step.x > x; });
            const Point from = *(after - 1), to = *after;
            const double y = from.y + (to.y - from.y) * (x - from.x) / (to.x - from.x);
            d.circle(half::at(x, y + deep + 0.9), 9, bark).detail();
        }
        deep += 3.4;
    }
    d.part();
    layer(0, 1, cheese);
    // The remainder varies the length of the drips without chance: at x = 4 it adds 1.48, at x =
    // 13 only 0.01.
    for (double x = 4; x < 144; x += 9) {
        const auto after = std::ranges::find_if(steps, [&](Point step) { return step.x > x; });
        const Point from = *(after - 1), to = *after;
        const double y = from.y + (to.y - from.y) * (x - from.x) / (to.x - from.x);
        d.line_to(half::at(x, y + 0.6), half::at(x, y + 1.6 + std::fmod(x * 0.37, 1.6)), 9, cheese).flat();
    }
}

const Table<Motif> pictures{
    {"desert_lasagne", lasagne, 2336, 848},
    {"desert_cowskull", cow_skull, 2688, 896},
};

}  // namespace

}  // namespace art

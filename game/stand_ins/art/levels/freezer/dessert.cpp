/*
 * Paints the large desserts: a mountain of ice cream, a wedding cake, a swan of ice and a quarter
 * of a cabbage. Each painter lays down an outline first, then ties its decoration to it with on,
 * so patterns may be drawn wider than the shape. Cake and cabbage count in whole cells; the
 * mountain counts in half cells through halved and half::at, and the swan goes through an InRoom.
 * Nothing here depends on the Moment, so the pictures are still.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What somebody very large keeps for tonight: a mountain of ice cream, and a wedding cake
namespace art {

namespace {

constexpr Color vanilla = rgb(252, 232, 170), berry = rgb(240, 140, 164), pistachio = rgb(170, 214, 140),
                sauce = rgb(104, 56, 48), waffle = rgb(222, 164, 92), frozen = rgb(176, 222, 246);

std::vector<Point> halved(const std::vector<Point>& edge) { return in_cells(edge, half::cell); }

// Corners are given in half cells, but the chip's length of 12 is added after the conversion. The
// rectangle may reach beyond the slope of the scoop.
void chips(Drawing& d, const Shape& scoop, Point from, Point to, Color color) {
    for (int i = 0; i < 26; ++i) {
        const Point chip =
            half::at(from.x + (to.x - from.x) * scatter(i, 3), from.y + (to.y - from.y) * scatter(i, 4));
        d.line_to(chip, chip + towards(i * 47) * 12, 4, color).detail().on(scoop);
    }
}

// Two scoops and a ravine, at half their size
void mountain(Drawing& d, const Moment&) {
    // The cones stop at 90 and start again at 130, which leaves the ravine between them. They come
    // before the scoops, whose lower edge at 37 laps over the cones' top at 36.
    for (const auto& [from, to] : {std::pair{0.0, 90.0}, {130.0, 178.0}}) {
        d.part();
        const Shape& cone = d.polygon(halved({{from, 36}, {to, 36}, {to, 41}, {from, 41}}), waffle).depth(10);
        // Starts 4 to the left because the lines lean by 5, and would leave a bare corner
        // otherwise.
        for (double x = from - 4; x < to; x += 2.6) {
            d.line_to(half::at(x, 36), half::at(x + 5, 41), 2, shaded(waffle, 0.2)).detail().on(cone);
            d.line_to(half::at(x + 5, 36), half::at(x, 41), 2, shaded(waffle, 0.2)).detail().on(cone);
        }
    }
    d.part();
    const Shape& low =
        footing(d, halved({{0, 36}, {30, 21}, {53, 21}, {72, 2}, {72, 37}, {0, 37}}), pistachio, 3).depth(22);
    chips(d, low, {4, 22}, {70, 36}, sauce);
    d.part();
    // Its slope runs from 52, 21 to 71, 2, one step left of the other scoop's. Painted later, it
    // covers that edge, so no strip of the lower scoop shows along it.
    const Shape& high =
        footing(d, halved({{52, 21}, {71, 2}, {90, 2}, {90, 37}, {60, 37}}), berry, 3).depth(20);
    chips(d, high, {56, 6}, {90, 36}, brick);
    d.part();
    const Shape& last = footing(d, halved({{130, 2}, {144, 2}, {179, 37}, {130, 37}}), vanilla, 3).depth(22);
    d.polygon(halved({{129, 1},
                      {145, 2},
                      {156, 14},
                      {153, 17},
                      {150, 13},
                      {147, 20},
                      {144, 12},
                      {140, 17},
                      {137, 9},
                      {133, 14},
                      {130, 10}}),
              sauce, 10)
        .detail()
        .on(last);
    for (const double x : {139.0, 149.0}) {  // frozen stiff
        d.part();
        d.circle(half::at(x, 21), 34, cream).flat();
        d.circle(half::at(x, 21), 13, ink).detail();
    }
    d.part();
    d.box(140.5 * half::cell, 30 * half::cell, 148 * half::cell, 33 * half::cell, cream, 5);
    for (int i = 1; i < 6; ++i)
        d.line_to(half::at(140.5 + i * 1.25, 30), half::at(140.5 + i * 1.25, 33), 2, ink).detail();
}

void wedding_cake(Drawing& d, const Moment&) {
    const Shape& cake = footing(d,
                                {at(18, 33), at(18, 27), at(9, 27), at(9, 19), at(23, 19), at(23, 15),
                                 at(31, 15), at(31, 3), at(55, 3), at(85, 33)},
                                rgb(236, 190, 126), 4)
                            .depth(20);
    // Layers are 4 cells apart and run across the whole width; on(cake) ties them to the steps.
    // Each row of dots starts one cell further right than the last.
    for (int i = 0; i < 8; ++i) {
        d.box(0, (5.6 + i * 4) * cell, 86 * cell, (6.6 + i * 4) * cell, i % 2 ? cream : red)
            .detail()
            .on(cake);
        for (int k = 0; k < 24; ++k)
            d.circle(at(2 + k * 3.6 + i, 8 + i * 4), 7, shaded(tan, 0.1)).detail().on(cake);
    }
    const auto icing = [&](double from, double to, double top) {
        d.part();
        d.box(from * cell, top * cell, to * cell, (top + 1.1) * cell, cream, 8).depth(6);
        // The remainder makes the drips uneven without chance: at x = 10 it is 7 mod 1.2, so 1 is
        // added to the length, and at x = 14 only 0.2.
        for (double x = from + 1; x < to; x += 2)
            d.line_to(at(x, top + 0.8), at(x, top + 1.3 + std::fmod(x * 0.7, 1.2)), 13, cream).flat();
    };
    // These spans repeat the three upper ledges of the cake's outline, so a change there has to be
    // made here as well.
    icing(9, 23, 19);
    icing(23, 31, 15);
    icing(31, 55, 3);
    for (int i = 0; i < 15; ++i) {  // one slice is gone already; its cut is a slide
        d.part();
        // The balls go down one for one like the cut from 55, 3 to 85, 33, with their middles just
        // inside it.
        d.circle(at(55.6 + i * 2, 4.2 + i * 2), 15, i % 2 ? red : cream).depth(4);
    }
}

// Every buffet has one, until somebody puts the heating on.
void ice_swan(Drawing& d, const Moment&) {
    constexpr half::InRoom in{24, 16};
    d.part();
    // The neck starts at 66, 36, within the body, which is painted later and hides the joint.
    d.stroke(curve({in(66, 36), in(71, 31), in(66, 26), in(60, 23), in(62, 18.6), in(67, 19)}),
             {34, 28, 22, 19, 18, 20}, frozen)
        .depth(9);
    d.part();
    d.polygon(in({{67.6, 17.4}, {73.4, 20}, {67.6, 20.8}}), honey, 3).depth(3);
    d.circle(in(65.6, 18.2), 6, ink).detail();
    d.part();
    const Shape& body = d.polygon(in({{30, 52},
                                      {42, 52},
                                      {42, 44},
                                      {50, 44},
                                      {50, 40},
                                      {64, 40},
                                      {64, 34},
                                      {72, 34},
                                      {72, 40},
                                      {64, 44},
                                      {50, 52},
                                      {42, 58},
                                      {30, 58}}),
                                  frozen, 4)
                            .depth(14);
    // Each feather lies 5.4 further right and 2.5 higher, so the row climbs with the steps of the
    // back.
    for (int i = 0; i < 7; ++i) {
        const double x = 33 + i * 5.4, y = 55 - i * 2.5;
        d.stroke(curve({in(x - 3, y), in(x + 1, y + 1.6), in(x + 5, y - 1)}), {5, 4, 2}, cream)
            .detail()
            .on(body);
    }
}

// A quarter of a cabbage. It was never liked.
void cabbage(Drawing& d, const Moment&) {
    const Shape& whole =
        footing(d, {at(0, 1), at(9, 1), at(37, 29), at(20, 46), at(0, 46)}, moss, 4).depth(22);
    // The largest leaf must come first, since each smaller one is painted over it. Sizes fall from
    // 42 cells to 4 around a centre left of the picture.
    for (int i = 0; i < 11; ++i) {
        const double size = (42 - i * 3.8) * cell;
        d.ellipse(at(-2, 40), size, size * 0.98, i % 2 ? leaf : lit(mint, 0.35)).detail().on(whole);
    }
    // All ribs leave one point at the stalk, 0, 42, and fan out; the last ends at 36, 34.
    for (int i = 0; i < 6; ++i)
        d.stroke(curve({at(0, 42), at(5 + i * 2, 33 - i * 3), at(4 + i * 6.4, 12 + i * 4.4)}), {14, 10, 6, 3},
                 lit(mint, 0.6))
            .detail()
            .on(whole);
    for (const double x : {6.0, 13.0}) {
        d.part();
        d.circle(at(x, 21), 50, cream).flat();
        d.circle(at(x, 21.6), 20, ink).detail();
    }
    d.stroke(curve({at(6, 27), at(9.5, 25.6), at(13, 27)}), {9}, ink).detail();
}

// The numbers go with the outlines: 2864 and 656 are 179 and 41 times 16, and the mountain's
// points reach just 179 across and 41 down.
const Table<Motif> pictures{
    {"freezer_quartercabbage", cabbage, 1216, 1504},
    {"freezer_icemountain", mountain, 2864, 656},
    {"freezer_swan", ice_swan},
    {"freezer_weddingcake", wedding_cake, 2752, 1056},
};

}  // namespace

}  // namespace art

#include <tuple>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Below the rainbow in April: a spring of seven colours that goes downstairs, and the box of whoever paints
// rainbows.
namespace art {

namespace {

using half::at, half::cell;

constexpr Color colors[] = {red, orange, lemon, leaf, sky, sea, grape};

// Rings side by side along a line, as a spring is made of
void rings(Drawing& d, const std::vector<Point>& line, double thick) {
    for (std::size_t i = 1; i < line.size(); ++i) {
        const Point from = line[i - 1], to = line[i];
        const int count = int(std::max(1.0, std::round(to.x - from.x)));
        for (int k = 0; k < count; ++k) {
            const Point a = blend(from, to, double(k) / count), b = blend(from, to, double(k + 1) / count);
            d.polygon({at(a.x, a.y), at(b.x, b.y), at(b.x, b.y + thick), at(a.x, a.y + thick)},
                      colors[int(a.x) % 7])
                .flat();
        }
    }
}

void stairs(Drawing& d, const Moment&) {
    d.outline = 3;
    const Color below = shaded(cocoa, 0.45);  // the spring, where it arches over a step
    const Shape& upper =
        d.polygon({at(0, 39), at(4, 37), at(34, 7), at(50, 7), at(55, 4), at(59, 0), at(65, 0), at(80, 15),
                   at(106, 15), at(112, 9), at(118, 9), at(132, 23), at(144, 23), at(144, 39)},
                  cocoa)
            .depth(12);
    const Shape& lower = d.polygon({at(164, 39), at(164, 23), at(174, 23), at(180, 17), at(186, 17),
                                    at(200, 31), at(224, 31), at(230, 25), at(236, 25), at(250, 39)},
                                   cocoa)
                             .depth(12);
    for (const auto& [x, y] : {std::pair{56.0, 7.0}, {108.0, 15.0}})
        d.polygon({at(x, y), at(x + 3, y - 4), at(x + 9, y - 4), at(x + 21, y + 8), at(x + 2, y + 8)}, below)
            .detail()
            .on(upper);
    for (const auto& [x, y] : {std::pair{176.0, 23.0}, {226.0, 31.0}})
        d.polygon({at(x, y), at(x + 3, y - 4), at(x + 9, y - 4), at(x + 21, y + 8), at(x + 2, y + 8)}, below)
            .detail()
            .on(lower);
    for (double y = 10; y < 39; y += 3) {
        d.line_to(at(0, y), at(144, y), 1.6, bark).detail().on(upper);
        d.line_to(at(164, y), at(250, y), 1.6, bark).detail().on(lower);
    }
    for (const auto& [from, to, y] : {std::tuple{34, 50, 7},
                                      {80, 106, 15},
                                      {132, 144, 23},
                                      {164, 174, 23},
                                      {200, 212, 31},
                                      {216, 224, 31}})
        d.box(from * cell, y * cell, to * cell, (y + 1.2) * cell, brick).flat();  // the carpet
    d.stroke({at(2, 37), at(34, 5.6)}, {7, 7}, bark).flat();                      // the banister
    for (double x = 7; x < 34; x += 5) d.line_to(at(x, 33.8 - x + 8), at(x, 39), 3, bark).detail().on(upper);

    d.part();
    d.box(212 * cell, 27 * cell, 216 * cell, 31 * cell, teal, 4).depth(7);  // somebody's brick
    paint_text(d, "A", at(212.8, 27.7), 2.6 * cell, cream);
    d.part();
    d.box(60 * cell, 20 * cell, 100 * cell, 29 * cell, cream, 4).depth(5);
    paint_text(d, "NO RUNNING", at(63, 21.4), 2.8 * cell, brick);
    paint_text(d, "ON THE STAIRS", at(62, 25.2), 2.4 * cell, brick);

    d.part();
    for (double y = 4; y < 7; y += 1)
        d.box(50 * cell, y * cell, 55 * cell, (y + 1) * cell, colors[int(y) % 7], 3).flat();
    rings(d, {{54, 5}, {55, 4}, {59, 0}, {65, 0}, {80, 15}}, 3.4);
    rings(d, {{106, 15}, {112, 9}, {118, 9}, {132, 23}}, 3.4);
    rings(d, {{174, 23}, {180, 17}, {186, 17}, {200, 31}}, 3.4);
    rings(d, {{224, 31}, {230, 25}, {236, 25}, {250, 39}}, 3.4);
}

// Three of its colours have been used up; the canvas behind it is as far as the painter has got.
void paint_box(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& canvas =
        d.polygon({at(191, 24), at(191, 16), at(216, 4), at(220, 0), at(229, 0), at(229, 24)}, cream)
            .depth(8);
    for (int i = 0; i < 5; ++i) {
        std::vector<Point> bow;
        for (int angle = 90; angle <= 90 + 36 * (5 - i) - 30 * (i == 0); angle += 9)
            bow.push_back(at(216, 22) + towards(angle) * ((11 - i * 1.3) * cell));
        d.stroke(bow, std::vector<double>(bow.size(), 0.62 * cell), colors[i]).detail().on(canvas);
    }
    paint_text(d, "WET", at(197, 17.4), 2.4 * cell, brick);
    paint_text(d, "PAINT", at(196, 20.6), 2.2 * cell, brick);

    d.part();
    const Shape& box = d.polygon({at(0, 24), at(4, 22), at(4, 16), at(34, 16), at(34, 22), at(52, 22),
                                  at(52, 16), at(82, 16), at(82, 22), at(104, 22), at(104, 16), at(146, 16),
                                  at(146, 22), at(172, 22), at(172, 16), at(192, 16), at(192, 24)},
                                 smoke, 2)
                           .depth(6);
    const double pans[][2] = {{10, 32}, {34, 52}, {54, 80}, {82, 104}, {106, 144}, {146, 172}, {174, 190}};
    for (int i = 0; i < 7; ++i) {
        const auto& [from, to] = pans[i];
        if (i % 2)
            d.box(from * cell, 22 * cell, to * cell, 23 * cell, colors[i]).flat().on(box);
        else
            d.box(from * cell, 16 * cell, to * cell, 22 * cell, colors[i], 5).depth(9);
        if (i % 2 == 0) d.line_to(at(from + 2, 17.2), at(to - 6, 17.2), 4, lit(colors[i], 0.6)).detail();
    }
    d.part();  // the water has been clean once
    d.box(118 * cell, 11 * cell, 123 * cell, 16 * cell, ice, 3).depth(5);
    d.box(118.5 * cell, 12.6 * cell, 122.5 * cell, 15.6 * cell, orchid, 3).flat();

    d.part();  // a brush, still wet
    d.stroke({at(192, 17), at(204, 11), at(213, 6.5)}, {9, 14, 16}, rust).depth(6);
    d.stroke({at(213, 6.5), at(217, 4.2)}, {18, 20}, steel);
    d.part();
    d.blob({at(216, 4), at(220, 0), at(229, 0), at(229, 2.2), at(223, 4.6), at(218, 6.4)}, grape);
    for (int i = 0; i < 6; ++i)
        d.line_to(at(219 + i * 0.2, 1.4 + i * 0.7), at(228.6 - i, 0.5 + i * 0.55), 4, colors[i]).detail();
}

void slipper(Drawing& d, const Moment&) {
    d.box(2, 42, 190, 62, bark, 5);
    d.blob({{6, 44}, {8, 12}, {50, 3}, {104, 14}, {112, 30}, {186, 34}, {188, 44}}, rose).depth(9);
    d.circle({36, 20}, 13, cream);
}

// What is at the foot of a rainbow
void pot(Drawing& d, const Moment&) {
    d.blob({{10, 14}, {118, 14}, {124, 54}, {96, 92}, {32, 92}, {4, 54}}, slate).depth(12);
    d.box(4, 1, 124, 18, slate, 6).depth(5);
    d.part();
    d.box(22, 32, 106, 70, cream, 3).depth(3);
    paint_text(d, "EMPTY", {29, 42}, 17, brick);
}

void tube(Drawing& d, const Moment&) {
    d.polygon({{6, 6}, {176, 22}, {176, 74}, {6, 90}}, smoke, 5).depth(10);
    d.part();
    d.box(176, 30, 218, 66, red, 5).depth(6);
    d.part();
    d.box(40, 20, 140, 76, red, 3).flat();
    paint_text(d, "RED", {54, 34}, 28, cream);
}

const Table<Motif> pictures{
    {"april_stairs", stairs, 4000, 624},      {"april_paintbox", paint_box, 3664, 384},
    {"april_slab_slipper", slipper, 192, 64}, {"april_pot", pot, 128, 96},
    {"april_slab_tube", tube, 224, 96},
};

}  // namespace

}  // namespace art

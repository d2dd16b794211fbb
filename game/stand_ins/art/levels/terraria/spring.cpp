/*
 * Draws coloured coils as rows of four-cornered tiles. wind() cuts a line of corners into steps
 * about one cell long and hangs a tile under each step; spring() and rings() hand it corners and a
 * first colour, while knot() bends closed loops of its own and shares only the colour cycle.
 */
#include "game/stand_ins/art/ground.h"

// A spring in all colours, over which one runs: from arch to arch, and below the knot in the second one.
namespace art {

namespace {

constexpr Color rainbow[] = {rgb(236, 82, 96),  rgb(250, 150, 62),  rgb(252, 212, 80), rgb(116, 200, 100),
                             rgb(76, 176, 220), rgb(116, 116, 226), rgb(200, 110, 214)};

Color color_of(int ring) { return rainbow[ring % std::size(rainbow)]; }

// Rings from corner to corner of the ground, as thick as the ground is
void wind(Drawing& d, const std::vector<Point>& ground, int ring) {
    constexpr double thick = 2.35 * half::cell;
    std::vector<Point> edge, below;
    for (size_t i = 0; i + 1 < ground.size(); ++i) {
        const Point way = ground[i + 1] - ground[i];
        const double length = std::hypot(way.x, way.y);
        // Rounded to the nearest whole ring: 2.6 cells give int(3.1) = 3. At least one, since k is
        // divided by it.
        const int rings = std::max(1, int(length / half::cell + 0.5));
        // Each stretch lays the corner it starts from, so none comes twice; the last stretch takes
        // one step more, for the final corner.
        for (int k = 0; k < rings + (i + 2 == ground.size()); ++k) {
            const Point at = ground[i] + way * (double(k) / rings);
            edge.push_back(at + Point{0, -2});
            // A quarter turn of way, brought to the length thick. It points down only for ground
            // that runs from left to right, and neighbouring corners must differ, since length
            // divides.
            below.push_back(at + Point{-way.y, way.x} * (thick / length));
        }
    }
    d.outline = 2;
    for (size_t i = 0; i + 1 < edge.size(); ++i) {
        d.part();
        const Color color = color_of(ring + int(i));
        const Shape& turn = d.polygon({edge[i], edge[i + 1], below[i + 1], below[i]}, color, 3);
        d.line_to(edge[i] * 0.7 + below[i] * 0.3, edge[i + 1] * 0.7 + below[i + 1] * 0.3, 4, lit(color, 0.6))
            .detail()
            .on(turn);
    }
}

void spring(Drawing& d, const Moment&) {
    constexpr half::InRoom at{26, 23};
    wind(d, at({{28, 44}, {40, 32}, {52, 32}}), 0);
    wind(d, at({{60, 32}, {70, 32}, {82, 44}}), 4);
    wind(d, at({{98, 44}, {116, 26}, {122, 26}}), 0);
    wind(d, at({{130, 26}, {146, 26}}), 4);
}

// What is gone on the way home
void rings(Drawing& d, const Moment&) {
    d.place = d.place.scaled(2);
    wind(d, {half::at(0, 0), half::at(8, 0)}, 3);
}

void knot(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2.0, m.height / 2.0};
    for (int loop = 0; loop < 13; ++loop) {
        const double turn = loop * 0.83, wide = m.width * (0.2 + 0.14 * scatter(loop, 5)),
                     high = m.height * (0.2 + 0.16 * scatter(loop, 9));
        std::vector<Point> wire;
        for (int i = 0; i <= 12; ++i) {
            const double a = i * 2 * 3.14159 / 12;
            const Point on{wide * std::cos(a), high * 0.5 * std::sin(a)};
            wire.push_back(middle +
                           Point{on.x * std::cos(turn) - on.y * std::sin(turn),
                                 (on.x * std::sin(turn) + on.y * std::cos(turn)) * m.height / m.width * 1.3});
        }
        d.part();
        // Steps of three through seven colours give 0, 3, 6, 2, 5, 1, 4, so seven loops in a row
        // all differ.
        d.stroke(curve(wire), {11}, color_of(loop * 3));
    }
    paint_eyes(d, middle, 20, 13, {0, 0.6});
}

const Table<Motif> pictures{{"terraria_spring", spring}, {"terraria_rings", rings}, {"terraria_knot", knot}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/ground.h"

// The tower on the square: five storeys of marble arches, each a bit further out than the one below.
namespace art {

namespace {

constexpr Color marble = rgb(232, 232, 226);

// Two halves of a column, and the arch from one to the other: they are set in a row
void arcade(Drawing& d, const Moment&) {
    const double wide = 8 * cell, high = 12 * cell, spring = 4 * cell;
    std::vector<Point> outline{{0, 0}, {wide, 0}, {wide, high}, {wide - 20, high}, {wide - 20, spring}};
    for (int i = 1; i < 12; ++i) {
        const double turn = i * pi / 12;
        outline.push_back({wide / 2 + std::cos(turn) * (wide / 2 - 20), spring - std::sin(turn) * 96});
    }
    outline.push_back({20, spring});
    outline.push_back({20, high});
    outline.push_back({0, high});
    d.outline = 1.5;
    const Shape& wall = d.polygon(outline, marble).depth(6);
    for (const double x : {0.0, wide}) {
        d.box(x - 28, spring - 10, x + 28, spring + 8, lit(marble, 0.5), 3).flat().on(wall);
        d.box(x - 28, high - 22, x + 28, high, lit(marble, 0.5), 3).flat().on(wall);
        d.line_to({x - 7, spring + 16}, {x - 7, high - 30}, 1.6, shaded(marble, 0.2)).detail().on(wall);
        d.line_to({x + 7, spring + 16}, {x + 7, high - 30}, 1.6, shaded(marble, 0.2)).detail().on(wall);
    }
    d.box(0, 0, wide, 14, shaded(marble, 0.15)).detail().on(wall);
}

void flag(Drawing& d, const Moment& m) {
    d.line_to({14, 6}, {14, 190}, 5, steel);
    d.part();
    d.polygon({{18, 12}, {150, 44 + m.wave() * 12}, {18, 92 + m.wave(1, 0.2) * 4}}, honey, 5).depth(8);
    for (const Point p : {Point{40, 34}, {44, 64}, {80, 48}})
        d.circle(p + Point{0, m.wave() * 4}, 9, red).flat();
}

const Table<Motif> pictures{
    {"leaning_arcade", arcade, 256, 384},
    {"leaning_flag", flag, 160, 192},
};

}  // namespace

}  // namespace art

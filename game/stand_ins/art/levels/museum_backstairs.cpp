#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the museum's lower floors have no sign for: a slide that is none
namespace art {

namespace {

constexpr Color plastic = rgb(226, 72, 84);

// A chute follows the ground from one corner to the next.
void chute(Drawing& d, const std::vector<Point>& corners) {
    d.part();
    std::vector<Point> edge = in_cells(corners);
    for (std::size_t i = corners.size(); i-- > 0;) edge.push_back(at(corners[i].x, corners[i].y + 2));
    const Shape& whole = d.polygon(edge, plastic, 4).depth(14);
    for (std::size_t i = 1; i < corners.size(); ++i)
        d.line_to(at(corners[i - 1].x, corners[i - 1].y + 0.7), at(corners[i].x, corners[i].y + 0.7), 6,
                  lit(plastic, 0.5))
            .detail()
            .on(whole);
}

void not_a_slide(Drawing& d, const Moment&) {
    chute(d, {{0, 50}, {14, 50}, {22, 42}, {28, 42}, {40, 30}, {50, 30}});
    chute(d, {{71, 30}, {78, 30}, {88, 20}});
    chute(d, {{101, 15}, {107, 15}, {122, 0}, {126, 0}});
    for (const Point sign : {Point{28, 46}, {104, 22}}) {
        d.part();
        d.box(sign.x * cell, sign.y * cell, (sign.x + 15) * cell, (sign.y + 3.4) * cell, cream, 8).depth(8);
        paint_text(d, "NOT A SLIDE", at(sign.x + 0.9, sign.y + 0.9), 46, plastic);
    }
}

// One visitor at a time. It has been in somebody's pocket.
void ticket(Drawing& d, const Moment&) {
    constexpr Color paper = rgb(255, 222, 130);
    const auto fold = [&](const std::vector<Point>& edge, Color color) -> const Shape& {
        d.part();
        return d.polygon(in_cells(edge), color, 2).depth(8);
    };
    fold({{1, 5}, {4, 2}, {7, 5}, {7, 6}, {1, 6}}, paper);
    fold({{4, 2}, {7, 5}, {4, 5}}, shaded(paper, 0.15));
    const Shape& last = fold({{8, 5}, {12, 1}, {14, 1}, {18, 5}, {18, 6}, {8, 6}}, paper);
    for (int i = 0; i < 8; ++i) d.circle(at(8.6 + i * 1.25, 5.8), 7, shaded(paper, 0.5)).detail().on(last);
    paint_text(d, "ONE", at(11.2, 2.4), 62, plastic);
    paint_text(d, "ADMIT", at(2.3, 4), 30, plastic);
}

// What lies below two flights of stairs: each is a hill of 45 degrees, and was something else.
const Shape& flight(Drawing& d, const Moment& m, Color color) {
    const double w = m.width, h = m.height, top = h - 4 * cell;
    return d.polygon({{0, top}, {top, 0}, {w, 0}, {w, h}, {4 * cell, h}}, color, 4).depth(26);
}

// Four hundred years old, and glued four hundred times
void porcelain(Drawing& d, const Moment& m) {
    const Shape& vase = flight(d, m, rgb(240, 244, 250));
    for (int i = 0; i < 9; ++i) {
        const Point flower{m.width * (0.24 + 0.7 * scatter(i, 1)), m.height * (0.2 + 0.7 * scatter(i, 2))};
        for (int leaf = 0; leaf < 6; ++leaf)
            d.ellipse(flower + towards(leaf * 60) * 34, 26, 15, sea, 90 - leaf * 60.0).detail().on(vase);
        d.circle(flower, 13, honey).detail().on(vase);
    }
    for (int i = 0; i < 7; ++i) {
        std::vector<Point> crack{{m.width * (0.1 + i * 0.14), m.height}};
        for (int k = 1; k < 8; ++k)
            crack.push_back(crack.back() + Point{(scatter(i, k) - 0.4) * 110, -m.height / 8});
        d.stroke(crack, std::vector<double>(crack.size(), 4), slate).detail().on(vase);
    }
}

void helmet(Drawing& d, const Moment& m) {
    const Shape& steel_hat = flight(d, m, steel);
    for (int i = 0; i < 5; ++i)
        d.line_to({m.width * 0.42, m.height * (0.5 + i * 0.09)},
                  {m.width * 0.78, m.height * (0.44 + i * 0.09)}, 11, night)
            .detail()
            .on(steel_hat);
    paint_eyes(d, {m.width * 0.6, m.height * 0.3}, 70, 40, {-0.4, 0.3});
    for (int i = 0; i < 9; ++i)
        d.circle({m.width * (0.34 + i * 0.075), m.height * 0.9}, 12, honey).detail().on(steel_hat);
}

const Table<Motif> pictures{
    {"museum_porcelain", porcelain},
    {"museum_helmet", helmet},
    {"museum_ticket", ticket, 608, 192},
    {"museum_noslide", not_a_slide, 4032, 1696},
};

}  // namespace

}  // namespace art

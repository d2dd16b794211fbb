/*
 * Paints big things for the museum's lower floors, most of them laid out in cells, which at() and
 * in_cells() turn into points of the picture. Some have a fixed size in the table at the end; the
 * two that fill a flight of stairs have none and take width and height from the Moment, so their
 * decoration is placed by fractions. A body is drawn first and kept by reference, and what belongs
 * on its surface is then tied to it with on().
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the museum's lower floors have no sign for: a slide that is none, a trunk
namespace art {

namespace {

constexpr Color plastic = rgb(226, 72, 84), leather = rgb(150, 92, 62);

// A chute follows the ground from one corner to the next.
void chute(Drawing& d, const std::vector<Point>& corners) {
    d.part();
    std::vector<Point> edge = in_cells(corners);
    // Goes back along the same corners 2 cells lower, which closes the outline into a band. The
    // index is unsigned, so it is tested before it is lowered; with i >= 0 as the test the loop
    // would not end.
    for (std::size_t i = corners.size(); i-- > 0;) edge.push_back(at(corners[i].x, corners[i].y + 2));
    const Shape& whole = d.polygon(edge, plastic, 4).depth(14);
    // Starts at 1, as a line needs the corner before it. The shine runs 0.7 cells below the upper
    // edge, inside the band of 2.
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

void trunk(Drawing& d, const Moment&) {
    // 60 by 27 cells, which is the whole picture of 1920 by 864 at 32 to a cell. The slanting
    // corner is the one at the top right.
    const Shape& whole =
        d.polygon({at(0, 0), at(16, 0), at(25, 4.6), at(60, 5), at(60, 27), at(0, 27)}, leather, 8).depth(26);
    for (const double x : {9.0, 44.0})
        d.box(x * cell, 0, (x + 2.4) * cell, 27 * cell, shaded(leather, 0.35)).detail().on(whole);
    d.part();
    d.polygon({at(0, 9), at(60, 9), at(60, 10), at(0, 10)}, shaded(leather, 0.4)).flat();
    // The clasps sit in the middle of the straps, 9.4 to 11 on 9 to 11.4, and reach from 8 to 11
    // across the gap of the lid, so they come after both.
    for (const double x : {9.4, 44.4}) {
        d.part();
        d.box(x * cell, 8 * cell, (x + 1.6) * cell, 11 * cell, honey, 6).depth(6);
    }
    // The first entry names the tuple and so fixes the types for the rest, which is why the
    // numbers are written with a decimal point.
    for (const auto& [x, y, text, color] :
         {std::tuple{14.0, 13.0, "PISA", sky}, {27.0, 18.0, "ROME", rose}, {49.0, 14.0, "HERE", mint}}) {
        d.part();
        d.ellipse(at(x + 3, y + 1.6), 3.6 * cell, 2 * cell, color, -8).depth(6);
        paint_text(d, text, at(x + 0.8, y + 0.9), 44, ink);
    }
}

// One visitor at a time. It has been in somebody's pocket.
void ticket(Drawing& d, const Moment&) {
    constexpr Color paper = rgb(255, 222, 130);
    // The return type is spelled out because a lambda would otherwise hand back a copy, and the
    // holes below have to refer to the shape in the drawing.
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

void button(Drawing& d, const Moment&) {
    d.part();
    d.polygon({at(2, 3), at(4, 1), at(11, 1), at(13, 3)}, plastic, 14).depth(18);
    d.stroke(curve({at(4.6, 1.8), at(6, 1.4), at(8, 1.4)}), {7}, lit(plastic, 0.6)).detail();
    d.part();
    // The base starts at 2.9, a little above the lower edge of the knob at 3, and is drawn over
    // it, so no slit shows.
    d.box(0.6 * cell, 2.9 * cell, 14.4 * cell, 4.4 * cell, steel, 8).depth(10);
    paint_text(d, "PLEASE DON'T", at(2.2, 3.3), 26, ink);
}

// What lies below two flights of stairs: each is a hill of 45 degrees, and was something else.
const Shape& flight(Drawing& d, const Moment& m, Color color) {
    // Both slopes rise as far as they run: from (0, top) to (top, 0), and from there back down to
    // 4 cells along the floor. With a height of 20 cells, top is 16. The height has to be over 4
    // cells and the width at least top, or the outline crosses itself.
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
        // A crack starts at the lower edge and climbs an eighth of the height in seven steps, so
        // it stops an eighth below the top. A scatter of 0.4 goes straight up, more than that to
        // the right.
        std::vector<Point> crack{{m.width * (0.1 + i * 0.14), m.height}};
        for (int k = 1; k < 8; ++k)
            crack.push_back(crack.back() + Point{(scatter(i, k) - 0.4) * 110, -m.height / 8});
        d.stroke(crack, std::vector<double>(crack.size(), 4), slate).detail().on(vase);
    }
}

void helmet(Drawing& d, const Moment& m) {
    const Shape& steel_hat = flight(d, m, steel);
    // The slits rise to the right by 0.06 of the height, and all five stay above the rivets at
    // 0.9.
    for (int i = 0; i < 5; ++i)
        d.line_to({m.width * 0.42, m.height * (0.5 + i * 0.09)},
                  {m.width * 0.78, m.height * (0.44 + i * 0.09)}, 11, night)
            .detail()
            .on(steel_hat);
    paint_eyes(d, {m.width * 0.6, m.height * 0.3}, 70, 40, {-0.4, 0.3});
    for (int i = 0; i < 9; ++i)
        d.circle({m.width * (0.34 + i * 0.075), m.height * 0.9}, 12, honey).detail().on(steel_hat);
}

// Porcelain and helmet go without a size, since flight() fits itself to the stairs.
const Table<Motif> pictures{
    {"museum_porcelain", porcelain},
    {"museum_helmet", helmet},
    {"museum_ticket", ticket, 608, 192},
    {"museum_button", button, 480, 144},
    {"museum_noslide", not_a_slide, 4032, 1696},
    {"museum_trunk", trunk, 1920, 864},
};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the museum's lower floors have no sign for: a slide that is none, books to stand on, a trunk, a cheese
namespace art {

namespace {

constexpr Color plastic = rgb(226, 72, 84), leather = rgb(150, 92, 62);

// A chute follows the ground from one corner to the next.
void chute(Drawing& d, const std::vector<Point>& corners) {
    d.part();
    std::vector<Point> edge = in_cells(corners);
    for (std::size_t i = corners.size(); i-- > 0;) edge.push_back(at(corners[i].x, corners[i].y + 5));
    const Shape& whole = d.polygon(edge, plastic, 4).depth(14);
    for (std::size_t i = 1; i < corners.size(); ++i)
        d.line_to(at(corners[i - 1].x, corners[i - 1].y + 0.7), at(corners[i].x, corners[i].y + 0.7), 6,
                  lit(plastic, 0.5))
            .detail()
            .on(whole);
}

void not_a_slide(Drawing& d, const Moment&) {
    d.place = d.place.at(at(0, -14));
    chute(d, {{0, 70}, {10, 70}, {32, 92}, {38, 92}});
    chute(d, {{44, 84}, {48, 84}, {84, 48}, {92, 48}});
    chute(d, {{114, 48}, {120, 48}, {124, 50}, {162, 50}, {198, 14}, {200, 14}});
    d.part();  // and one has to lie down below it
    d.box(131.7 * cell, 12 * cell, 144.3 * cell, 49 * cell, cream, 8).depth(14);
    for (const auto& [y, word] : {std::pair{32.6, "THIS"}, {36.2, "IS"}, {39.8, "NOT A"}, {43.4, "SLIDE"}})
        paint_text(d, word, at(132.8, y), 74, plastic);
    for (const Point sign : {Point{64, 74}, {168, 50}}) {
        d.part();
        d.box(sign.x * cell, sign.y * cell, (sign.x + 15) * cell, (sign.y + 3.4) * cell, cream, 8).depth(8);
        paint_text(d, "NOT A SLIDE", at(sign.x + 0.9, sign.y + 0.9), 46, plastic);
    }
}

struct Volume {
    double from, to, top, foot;
    Color color;
    std::string_view title;
};

void books(Drawing& d, const Moment&) {
    for (const auto& [from, to, top, foot, color, title] :
         {Volume{0, 96, 24, 34, grape, "SILENCE: AN ENCYCLOPAEDIA"},
          {0, 58, 12, 24, teal, "HOW TO TIPTOE"},
          {0, 30, 0, 12, brick, "SHHH"}}) {
        d.part();
        d.box((from - 1) * cell, top * cell, to * cell, foot * cell, color, 10).depth(18);
        d.box((from - 1) * cell, (top + 1) * cell, (to - 0.6) * cell, (top + 1.4) * cell, honey).detail();
        d.box((from - 1) * cell, (foot - 1.4) * cell, (to - 0.6) * cell, (foot - 1) * cell, honey).detail();
        paint_text(d, title, at(from + 3, top + (foot - top) * 0.34), (foot - top) * cell * 0.26, lemon);
    }
}

void trunk(Drawing& d, const Moment&) {
    const Shape& whole =
        d.polygon({at(0, 0), at(16, 0), at(25, 4.6), at(60, 5), at(60, 27), at(0, 27)}, leather, 8).depth(26);
    for (const double x : {9.0, 44.0})
        d.box(x * cell, 0, (x + 2.4) * cell, 27 * cell, shaded(leather, 0.35)).detail().on(whole);
    d.part();
    d.polygon({at(0, 9), at(60, 9), at(60, 10), at(0, 10)}, shaded(leather, 0.4)).flat();
    for (const double x : {9.4, 44.4}) {
        d.part();
        d.box(x * cell, 8 * cell, (x + 1.6) * cell, 11 * cell, honey, 6).depth(6);
    }
    for (const auto& [x, y, text, color] :
         {std::tuple{14.0, 13.0, "PISA", sky}, {27.0, 18.0, "ROME", rose}, {49.0, 14.0, "HERE", mint}}) {
        d.part();
        d.ellipse(at(x + 3, y + 1.6), 3.6 * cell, 2 * cell, color, -8).depth(6);
        paint_text(d, text, at(x + 0.8, y + 0.9), 44, ink);
    }
}

// It takes offence easily.
void touchy_cheese(Drawing& d, const Moment& m) {
    const Shape& whole = d.box(-cell, 0, 58.5 * cell, 21 * cell, honey, 12).depth(28);
    for (int i = 0; i < 15; ++i)
        d.ellipse(at(3 + scatter(i) * 52, 3 + scatter(i, 1) * 16), 24 + scatter(i, 2) * 40,
                  18 + scatter(i, 2) * 32, shaded(honey, 0.24))
            .detail()
            .on(whole);
    paint_eyes(d, at(36, 7), 84, 56, {0.4, 0.1 + 0.1 * m.wave()});
    for (const double side : {-1.0, 1.0})
        d.line_to(at(36 + side * 4.6, 4), at(36 + side * 1, 5.4), 12, brick).detail();
    d.stroke(curve({at(33, 13), at(36, 11.4), at(39, 13)}), {13}, brick).detail();
}

void button(Drawing& d, const Moment&) {
    d.part();
    d.polygon({at(2, 3), at(4, 1), at(11, 1), at(13, 3)}, plastic, 14).depth(18);
    d.stroke(curve({at(4.6, 1.8), at(6, 1.4), at(8, 1.4)}), {7}, lit(plastic, 0.6)).detail();
    d.part();
    d.box(0.6 * cell, 2.9 * cell, 14.4 * cell, 4.4 * cell, steel, 8).depth(10);
    paint_text(d, "PLEASE DON'T", at(2.2, 3.3), 26, ink);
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
    {"museum_button", button, 480, 144},
    {"museum_noslide", not_a_slide, 6400, 2560},
    {"museum_volumes", books, 3072, 1088},
    {"museum_trunk", trunk, 1920, 864},
    {"museum_touchycheese", touchy_cheese, 1888, 672},
};

}  // namespace

}  // namespace art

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

void button(Drawing& d, const Moment&) {
    d.part();
    d.polygon({at(2, 3), at(4, 1), at(11, 1), at(13, 3)}, plastic, 14).depth(18);
    d.stroke(curve({at(4.6, 1.8), at(6, 1.4), at(8, 1.4)}), {7}, lit(plastic, 0.6)).detail();
    d.part();
    d.box(0.6 * cell, 2.9 * cell, 14.4 * cell, 4.4 * cell, steel, 8).depth(10);
    paint_text(d, "PLEASE DON'T", at(2.2, 3.3), 26, ink);
}

const Table<Motif> pictures{
    {"museum_button", button, 480, 144},
    {"museum_noslide", not_a_slide, 6400, 2560},
    {"museum_trunk", trunk, 1920, 864},
};

}  // namespace

}  // namespace art

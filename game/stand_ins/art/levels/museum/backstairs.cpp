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

const Table<Motif> pictures{
    {"museum_noslide", not_a_slide, 6400, 2560},
};

}  // namespace

}  // namespace art

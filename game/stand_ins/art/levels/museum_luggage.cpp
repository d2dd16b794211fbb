#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The museum's cloakroom: what keeps visitors apart, and what they have left there. All of it is run on.
namespace art {

namespace {

constexpr Color velvet = rgb(190, 44, 62), gold = rgb(238, 186, 76);

// Where the room has a rail: from hook to hook
void velvet_rope(Drawing& d, std::vector<Point> way) {
    for (Point& corner : way) corner = at(corner.x, corner.y + 0.55);
    d.part();
    const Shape& rope = d.stroke(way, std::vector<double>(way.size(), 19), velvet).depth(10);
    for (std::size_t i = 1; i < way.size(); ++i) {
        const Point side = (way[i] - way[i - 1]) * (1 / length(way[i] - way[i - 1]));
        for (double along = 0; along < length(way[i] - way[i - 1]); along += 38)
            d.line_to(way[i - 1] + side * along + Point{-9, 22}, way[i - 1] + side * along + Point{9, -22}, 3,
                      shaded(velvet, 0.28))
                .detail()
                .on(rope);
    }
    for (const Point& end : {way.front(), way.back()}) {
        d.part();
        d.circle(end, 27, gold).depth(8);
    }
}

// `gap` is what visitors are driven through, once there is no queue any more.
void post(Drawing& d, double left, double top, double foot, double gap_from, double gap_to) {
    const double right = left + 4;
    for (const auto& [from, to] : {std::pair{top, gap_from}, {gap_to, foot}}) {
        if (to <= from) continue;
        d.part();
        const Shape& brass =
            d.box(left * cell - 4, from * cell, right * cell + 4, to * cell, gold, 10).depth(26);
        d.box((left + 0.7) * cell, from * cell, (left + 1.2) * cell, to * cell, lit(gold, 0.7))
            .detail()
            .on(brass);
    }
    for (const double ring : {3.2, 4.2}) {
        d.part();
        d.box((left - 0.5) * cell, (top + ring) * cell, (right + 0.5) * cell, (top + ring + 0.7) * cell, gold,
              10)
            .depth(8);
    }
}

void ropes(Drawing& d, const Moment&) {
    d.place = d.place.at(at(-20, -10));
    d.part();  // a spare one, rolled up
    const Shape& coil = d.polygon({at(74, 44), at(80, 44), at(86, 50), at(74, 50)}, velvet, 12).depth(20);
    for (int i = 0; i < 4; ++i)
        d.line_to(at(73, 45.4 + i * 1.3), at(88, 45.4 + i * 1.3), 4, shaded(velvet, 0.4)).detail().on(coil);
    post(d, 70, 23, 50, 40, 44);
    post(d, 128, 13, 49, 49, 49);
    velvet_rope(d, {{24, 27}, {30, 33}, {38, 37}, {46, 37}, {54, 33}, {62, 25}});
    velvet_rope(d, {{78, 30}, {82, 34}, {88, 37}, {94, 37}});
    velvet_rope(d, {{105, 37}, {114, 37}, {120, 34}, {126, 28}});
    velvet_rope(d, {{136, 20}, {148, 32}, {156, 36}, {164, 36}, {170, 33}, {176, 27}});
    d.part();  // the first hangs from a post as high as visitors
    d.box(22.6 * cell, 26.6 * cell, 23.6 * cell, 30 * cell, gold, 5).depth(8);
}

constexpr Color paper = rgb(255, 218, 122);

// A fold of it: its upper edge, in cells, is what one runs on.
const Shape& fold(Drawing& d, const std::vector<Point>& top, double thick, Color color) {
    std::vector<Point> edge = in_cells(top);
    for (std::size_t i = top.size(); i-- > 0;) edge.push_back(at(top[i].x, top[i].y + thick));
    d.part();
    const Shape& strip = d.polygon(edge, color, 3).depth(12);
    for (std::size_t i = 1; i < top.size(); ++i)
        for (const double from_edge : {0.35, thick - 0.35})
            d.line_to(at(top[i - 1].x, top[i - 1].y + from_edge), at(top[i].x, top[i].y + from_edge), 4,
                      shaded(velvet, 0.1))
                .detail()
                .on(strip);
    return strip;
}

// It has been in somebody's pocket: it is as long as the way up.
void folded_ticket(Drawing& d, const Moment&) {
    d.place = d.place.at(at(0, -12));
    fold(d, {{0, 62}, {20, 62}, {32, 56}, {44, 56}, {56, 50}, {82, 50}, {88, 47}}, 4, paper);
    fold(d, {{9, 41}, {15, 41}, {19, 43}, {48, 43}}, 2.9, shaded(paper, 0.2));
    d.part();  // a corner that hangs down
    d.box(66 * cell, 41 * cell, 70 * cell, 49 * cell, shaded(paper, 0.2), 3).depth(10);
    fold(d, {{8, 28}, {14, 28}, {26, 34}, {34, 34}}, 3.9, paper);
    fold(d, {{46, 34}, {54, 34}, {66, 40}, {80, 40}}, 3.9, paper);
    fold(d, {{9, 18}, {22, 18}}, 3, paper);
    fold(d, {{31, 18}, {88, 18}}, 3, paper);
    for (const auto& [x, y, text] : {std::tuple{33.0, 57.3, "ADMIT"},
                                     {58.0, 51.4, "ONE VISITOR"},
                                     {68.6, 40.9, "AT A TIME"},
                                     {46.6, 34.9, "ADMIT"},
                                     {27.0, 34.9, "ONE"},
                                     {10.0, 18.9, "ADMIT ONE"},
                                     {36.0, 18.9, "ONE VISITOR AT A TIME      NOT TRANSFERABLE"}})
        paint_text(d, text, at(x, y), 40, velvet);
}

const Table<Motif> pictures{
    {"museum_foldedticket", folded_ticket, 3008, 1728},
    {"museum_giantropes", ropes, 5120, 1312},
};

}  // namespace

}  // namespace art

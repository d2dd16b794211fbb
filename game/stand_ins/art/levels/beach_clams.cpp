/*
 * Each drawing function gets the Drawing and a Moment, and the table pairs it with a sprite name.
 * The two clams share one routine and differ only in their outline and in the row where the lower
 * shell lies, while the pearl's face measures itself from the sprite's size.
 */
#include "game/stand_ins/art/ground.h"

// Two clams are shut on the way in, and there is more in them than one thinks: the way home.
namespace art {

namespace {

constexpr Color shell = rgb(222, 178, 176), rib = rgb(176, 112, 132), lip = rgb(250, 228, 214),
                pearl = rgb(236, 236, 244);

// Its hinge is at the right, where both shells meet.
void clam(Drawing& d, const std::vector<Point>& lid, double floor) {
    std::vector<Point> edge = in_cells(lid);
    // The outline is read by position: it begins at the left, and its last two points are the
    // lower right and lower left corners. For the small clam that gives left 2, right 34 and lower
    // 10, so a point added at the end would move the hinge.
    const double left = lid.front().x, right = lid[lid.size() - 2].x, lower = lid.back().y;
    d.part();  // the lower shell lies in the sand
    const Shape& bowl = d.polygon({at(left - 1, floor), at(right + 1, floor), at(right - 4, floor + 2.6),
                                   at(left + (right - left) * 0.4, floor + 3.4), at(left + 3, floor + 2)},
                                  shell, 20)
                            .depth(10);
    d.box((left - 1) * cell, floor * cell, (right + 1) * cell, (floor + 0.5) * cell, lip).detail().on(bowl);
    d.part();
    const Shape& upper = d.polygon(edge, shell, 5).depth(14);
    const Point hinge = at(right + 1, lower + 1);
    // Twelve ribs fan out from the hinge, from 178 to 266 in steps of 8. At 45 cells they outreach
    // even the large clam, whose hinge is 38 cells from its left edge, and on(upper) ties them to
    // the shell.
    for (int i = 0; i < 12; ++i) {
        const double turn = 178 + i * 8;
        d.stroke({hinge, hinge + towards(turn) * (45 * cell)}, {3, 20}, rib)
            .detail()
            .see_through(0.5)
            .on(upper);
        d.stroke({hinge, hinge + towards(turn + 3) * (45 * cell)}, {1, 5}, lip)
            .detail()
            .see_through(0.6)
            .on(upper);
    }
    d.box(left * cell, (lower - 0.4) * cell, right * cell, lower * cell, lip).detail().on(upper);
}

void first(Drawing& d, const Moment&) {
    clam(d, {{2, 8}, {6, 8}, {18, 2}, {25, 2}, {31, 5}, {34, 5}, {34, 10}, {2, 10}}, 15);
}

void second(Drawing& d, const Moment&) {
    clam(d, {{2, 11}, {5, 11}, {23, 2}, {30, 2}, {38, 6}, {39, 6}, {39, 13}, {2, 13}}, 18);
}

// It would rather be alone.
void occupant(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.ellipse({m.width / 2, m.height - 12}, m.width / 2 - 4, 14 + 2 * m.wave(), rose).depth(4);
    d.part();
    d.circle(middle + Point{0, -6}, 46, pearl).depth(10);
    d.ellipse(middle + Point{-18, -28}, 12, 7, cream, -30).detail();
    for (const double side : {-1.0, 1.0}) {
        d.circle(middle + Point{side * 14, -8}, 5, ink).detail();
        d.line_to(middle + Point{side * 6, -19}, middle + Point{side * 22, -25}, 2.5, ink).detail();
    }
    d.line_to(middle + Point{-10, 14}, middle + Point{10, 14}, 2.5, ink).detail();
}

const Table<Motif> pictures{
    {"beach_clamsmall", first}, {"beach_clamlarge", second}, {"beach_pearl", occupant}};

}  // namespace

}  // namespace art

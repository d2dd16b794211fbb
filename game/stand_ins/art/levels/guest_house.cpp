/*
 * Draws a carpet with things asleep beneath it, the lids for their eyes, a rolled up end of carpet
 * and a sofa. Carpets are given as a line of bends in cells; lay gives that line its thickness and
 * its checks. What lies under a carpet is drawn before it. The rug and the lids read the same list
 * of eyes and have the same size, so one fits over the other.
 */
#include "game/stand_ins/art/ground.h"

// The guest house of the first level, for guests as large as houses: one runs over their things.
namespace art {

namespace {

constexpr Color plush = rgb(186, 60, 78), ivory = rgb(246, 232, 206), gilt = rgb(232, 184, 80), dust = rgb(58, 44, 76);

// A carpet follows the ground, and hangs over its walls.
struct Carpet {
    // At least two, and no two neighbours alike, since the direction between them is divided by
    // its length. The line must not turn straight back on itself either, or below would divide by
    // zero.
    std::vector<Point> bends;  // in cells, from left to right
    double thick = 1.5;

    // The inner edge below a bend: as far from what comes before as from what follows
    Point below(std::size_t i) const {
        const Point before = i == 0 ? away(0) : away(i - 1), after = i + 1 == bends.size() ? before : away(i);
        // Keeps the carpet equally thick around a corner. On a straight run both directions agree,
        // so wide is 2 and the point lies 1.5 below. At the corner (0, 8) of the roll they are (1,
        // 0) and (0, 1), wide is 1, and the point is (1.5, 9.5).
        const double wide = 1 + before.x * after.x + before.y * after.y;
        return bends[i] + (before + after) * (thick / wide);
    }

  private:
    Point away(std::size_t i) const {  // from the air, into the ground
        // Works for any bend but the last, which has no successor. A run to the right gives a
        // direction downwards, which is why the order of the bends matters.
        const Point along = bends[i + 1] - bends[i];
        const double length = std::hypot(along.x, along.y);
        return {-along.y / length, along.x / length};
    }
};

void lay(Drawing& d, const Carpet& carpet) {
    d.part();
    std::vector<Point> edge;
    for (const Point& bend : carpet.bends) edge.push_back(bend * cell);
    // Back along the underside, to close the outline without crossing it. The index is unsigned,
    // so it is tested before it is lowered.
    for (std::size_t i = carpet.bends.size(); i-- > 0;) edge.push_back(carpet.below(i) * cell);
    d.polygon(edge, ivory);
    for (std::size_t i = 1; i < carpet.bends.size(); ++i) {
        const Point from = carpet.bends[i - 1], to = carpet.bends[i];
        const Point under_from = carpet.below(i - 1), under_to = carpet.below(i);
        // A check is about half as long as the carpet is thick, stretched to fill the run: 4 cells
        // give 5 checks of 0.8. A very short run still gets one.
        const int squares = std::max(1, int(std::hypot(to.x - from.x, to.y - from.y) / carpet.thick * 2));
        const auto corner = [&](int along, int down) {
            const double part = double(along) / squares;
            return blend(blend(from, to, part), blend(under_from, under_to, part), down / 2.0) * cell;
        };
        for (int k = 0; k < squares; ++k) {
            // Upper and lower row by turns; the ivory beneath shows as the other checks.
            const int down = k % 2;
            d.polygon({corner(k, down), corner(k + 1, down), corner(k + 1, down + 1), corner(k, down + 1)},
                      plush)
                .detail();
        }
    }
}

// What was swept under it sleeps, as long as it is quiet: dust, and somebody who never paid.
void heap(Drawing& d, const std::vector<Point>& edge) {
    d.part();
    std::vector<Point> points;
    for (const Point& point : edge) points.push_back(point * cell);
    d.polygon(points, dust, 6).flat();
}

struct Eye {
    Point middle;
    double size;
};
constexpr Eye sleepers[] = {{at(12.4, 9.2), 26}, {at(16.6, 9.2), 26}, {at(41.6, 7), 46}, {at(46.4, 7), 46}};

void rug(Drawing& d, const Moment&) {
    // The heaps follow the bends of the carpet laid below, and their feet at 11 vanish in its
    // thickness. Move both together.
    heap(d, {{4, 11}, {12, 6}, {17, 6}, {25, 11}});
    heap(d, {{33, 11}, {41, 2}, {47, 2}, {55, 11}});
    for (const auto& [middle, size] : sleepers) {
        d.part();
        d.circle(middle, size, ivory).flat();
        // Shift and size of the pupil grow with the eye, and it stays within the white.
        d.circle(middle + Point{size * 0.3, size * 0.1}, size * 0.45, ink).detail();
    }
    for (const double x : {56.0, 58.6}) {  // his shoes
        d.part();
        d.blob({at(x, 8.4), at(x + 1, 7.8), at(x + 1.3, 9), at(x + 2.4, 9.3), at(x + 2.5, 10), at(x, 10)},
               ink)
            .depth(8);
    }
    lay(d, {{{0, 10}, {4, 10}, {12, 6}, {17, 6}, {25, 10}, {33, 10}, {41, 2}, {47, 2}, {55, 10}, {69, 10}}});
    lay(d, {{{78, 10}, {119, 10}, {123, 8}}});
}

void lids(Drawing& d, const Moment&) {
    for (const auto& [middle, size] : sleepers) {
        d.part();
        // Four wider than the eye and in the colour of the heap, so that nothing of the open eye
        // looks out.
        d.circle(middle, size + 4, dust).flat();
        d.stroke(curve({middle + Point{-size, 0}, middle + Point{0, size * 0.6}, middle + Point{size, 0}}),
                 {size * 0.2}, ivory)
            .detail();
    }
}

void roll(Drawing& d, const Moment&) {
    lay(d, {{{0, 19}, {0, 8}, {12, 8}, {14, 7}}});
    d.part();
    d.polygon({at(14, 7), at(20, 1), at(24, 1), at(27, 4), at(27, 11), at(14, 11)}, shaded(plush, 0.4), 4)
        .depth(12);
    const Point middle = at(22, 6);
    d.part();
    // The roll spans 17 to 27 across and 1 to 11 down, flush with the right and lower edges of the
    // piece behind it.
    d.circle(middle, 5 * cell, plush).depth(20);
    std::vector<Point> spiral;
    // 72 steps of 18 degrees make 3.6 turns. Dividing by 76 ends the spiral at about 0.25 cells
    // from the middle instead of in it.
    for (int i = 0; i <= 72; ++i)
        spiral.push_back(middle + towards(i * 18) * (4.7 * cell * (1 - i / 76.0)));
    d.stroke(spiral, std::vector<double>(spiral.size(), 10), ivory).detail();
}

void sofa(Drawing& d, const Moment&) {
    // The legs begin at 3.6, and the seat, drawn over them, ends at 4.
    for (const double x : {1.6, 8.4}) {
        d.part();
        d.box((x - 0.3) * cell, 3.6 * cell, (x + 0.3) * cell, 5 * cell, bark, 3);
    }
    d.part();
    d.box(cell, cell, 9 * cell, 4 * cell, moss, 12).depth(14);
    for (int i = 0; i < 3; ++i) {
        d.part();
        // Cushions are 2.3 cells wide with 0.2 between them, from 1.4 to 8.7 on a seat from 1 to
        // 9.
        d.box((1.4 + i * 2.5) * cell, 1.2 * cell, (3.7 + i * 2.5) * cell, 2.8 * cell, lit(moss, 0.15), 14).depth(8);
    }
}

const Table<Motif> pictures{
    {"guesthouse_rug", rug, 3936, 448},
    {"guesthouse_lids", lids, 3936, 448},
    {"guesthouse_roll", roll, 896, 640},
    {"guesthouse_sofa", sofa, 320, 160},
};

}  // namespace

}  // namespace art

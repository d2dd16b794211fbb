/*
 * Both slices go through one routine, which closes the outline, lays the rind in bands and stripes
 * along the top, and strews the pips. The callers give points in cells and set the outline width
 * first, so that it holds for what the routine draws.
 */
#include "game/stand_ins/art/ground.h"

// Two slices of melon, and somebody shoots with the pips. One slides down their rinds.
namespace art::half {

namespace {

constexpr Color flesh = rgb(222, 82, 92), pale = rgb(240, 214, 176), green = rgb(74, 136, 78),
                dark_green = rgb(44, 96, 66), pip = rgb(52, 30, 44);

// The rind runs along the top, from left to right.
void slice(Drawing& d, const std::vector<Point>& rind, const std::vector<Point>& below) {
    // The points below must run from right to left, since they are appended to the rind to close
    // the outline; in the other order it would cross itself.
    std::vector<Point> edge, skin;
    for (const Point& point : rind) {
        edge.push_back(point * cell);
        skin.push_back(point * cell + Point{0, 9});
    }
    for (const Point& point : below) edge.push_back(point * cell);
    d.part();
    const Shape& whole = d.polygon(edge, flesh, 3).depth(12);
    const auto band = [&](double down, double radius, Color color) {
        std::vector<Point> line = skin;
        for (Point& point : line) point.y += down;
        d.stroke(line, std::vector<double>(line.size(), radius), color).detail().on(whole);
    };
    // Pale goes first, centred 22 under the edge; green, centred at 10, then covers its upper
    // part.
    band(13, 15, pale);
    band(1, 15, green);
    for (std::size_t i = 1; i < rind.size(); ++i) {
        const double length = rind[i].x - rind[i - 1].x;
        for (double x = 0.5; x < length; x += 1.7) {
            const Point foot = blend(rind[i - 1], rind[i], x / length) * cell;
            d.line_to(foot, foot + Point{5, 19}, 3.5, dark_green).detail().on(whole);
        }
    }
    const double left = rind.front().x, right = rind.back().x;
    for (int i = 0; i < int(right - left) * 2; ++i) {  // only where there is flesh around them
        const double x = left + (right - left) * scatter(i, 2);
        // Finds the stretch of rind over this pip and its height there. In the small slice x = 29
        // stops at k = 4, between (17, 2) and (41, 14), so top is 8. Two neighbouring points with
        // the same x would divide by zero here.
        std::size_t k = 1;
        while (k + 1 < rind.size() && rind[k].x < x) ++k;
        const double top =
            rind[k - 1].y + (rind[k].y - rind[k - 1].y) * (x - rind[k - 1].x) / (rind[k].x - rind[k - 1].x);
        d.ellipse(at(x, top + 3.6 + 12 * scatter(i, 5)), 3.2, 6, pip, 24).detail().on(whole);
    }
}

void small_slice(Drawing& d, const Moment&) {
    d.outline = 1.4;
    slice(d, {{0, 6}, {4, 6}, {12, 2}, {17, 2}, {41, 14}, {43, 14}}, {{43, 15}, {14, 15}, {0, 8}});
}

void large_slice(Drawing& d, const Moment&) {
    d.outline = 1.4;
    slice(d, {{0, 11}, {2, 11}, {20, 2}, {25, 2}, {71, 25}, {74, 25}}, {{74, 26}, {26, 26}, {0, 13}});
}

const Table<Motif> pictures{{"beach_melonslice", small_slice}, {"beach_melonhalf", large_slice}};

}  // namespace

}  // namespace art::half

/*
 * Draws a polygon whose standable edges are first pulled inward by its roundness, so that rounding
 * brings them back out to the given points. Points that nearly coincide go first. Then each edge
 * gets its inward normal and each corner one shift that suits both its edges. Roundness may be cut
 * down before it is applied and handed on to d.polygon.
 */
#include "game/stand_ins/art/footing.h"

#include <algorithm>
#include <cmath>

namespace art {

namespace {

struct Edge {  // from its point to the next
    double length;
    Point along, inward;
    double moves;  // inward, for each pixel of roundness: 1, if one can stand on it
};

std::vector<Edge> edges_of(const std::vector<Point>& points) {
    constexpr double steepest = 0.35;
    std::vector<Edge> edges;
    double area = 0;
    for (std::size_t i = 0; i < points.size(); ++i) {
        const Point from = points[i], to = points[(i + 1) % points.size()];
        const double length = std::hypot(to.x - from.x, to.y - from.y);
        // This divides by length, so neighbours must differ; footing drops repeated points before
        // it calls this.
        const Point along = (to - from) * (1 / length);
        edges.push_back({length, along, {-along.y, along.x}, 0});
        area += from.x * to.y - to.x * from.y;
    }
    for (Edge& edge : edges) {
        if (area < 0) edge.inward = edge.inward * -1;
        edge.moves = edge.inward.y > steepest ? 1 : 0;
    }
    return edges;
}

// So that both edges that meet there get to where they belong
Point corner_moves(const Edge& before, const Edge& after) {
    constexpr double farthest = 10, straight = 0.02;
    // Solves move · a = before.moves and move · b = after.moves. At a box's top left, a is (1, 0)
    // with 0 and b is (0, 1) with 1, which gives (0, 1): straight down the side.
    const Point a = before.inward, b = after.inward;
    const double turn = a.x * b.y - a.y * b.x;
    if (std::abs(turn) < straight) return a * std::max(before.moves, after.moves);
    const Point move{(before.moves * b.y - after.moves * a.y) / turn,
                     (after.moves * a.x - before.moves * b.x) / turn};
    return move * std::min(1.0, farthest / std::max(std::hypot(move.x, move.y), 1.0));
}

}  // namespace

Shape& footing(Drawing& d, std::vector<Point> points, Color color, double roundness) {
    const auto same = [](Point a, Point b) { return std::hypot(b.x - a.x, b.y - a.y) < 0.01; };
    points.erase(std::unique(points.begin(), points.end(), same), points.end());
    while (points.size() > 1 && same(points.front(), points.back())) points.pop_back();
    const std::size_t count = points.size();
    if (count < 3) return d.polygon(std::move(points), color, roundness);

    const std::vector<Edge> edges = edges_of(points);
    std::vector<Point> moves;
    for (std::size_t i = 0; i < count; ++i)
        moves.push_back(corner_moves(edges[(i + count - 1) % count], edges[i]));
    for (std::size_t i = 0; i < count; ++i) {
        // How much shorter the edge gets for each pixel of roundness: 20 long and losing 2 allows
        // 10.
        const Point shorter = moves[i] - moves[(i + 1) % count];
        const double taken = shorter.x * edges[i].along.x + shorter.y * edges[i].along.y;
        if (taken > 0) roundness = std::min(roundness, edges[i].length / taken);  // or the edge is used up
    }
    for (std::size_t i = 0; i < count; ++i) points[i] = points[i] + moves[i] * roundness;
    return d.polygon(std::move(points), color, roundness);
}

}  // namespace art

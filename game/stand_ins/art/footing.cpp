#include "game/stand_ins/art/footing.h"

#include <algorithm>
#include <cmath>

namespace art {

Shape& footing(Drawing& d, std::vector<Point> points, Color color, double roundness) {
    const auto same = [](Point a, Point b) { return std::hypot(b.x - a.x, b.y - a.y) < 0.01; };
    points.erase(std::unique(points.begin(), points.end(), same), points.end());
    while (points.size() > 1 && same(points.front(), points.back())) points.pop_back();
    const std::size_t count = points.size();
    if (count < 3) return d.polygon(std::move(points), color, roundness);

    struct Edge {
        double length;
        Point inward;
    };
    std::vector<Edge> edges;  // each from its point to the next
    double area = 0;
    for (std::size_t i = 0; i < count; ++i) {
        const Point from = points[i], to = points[(i + 1) % count];
        const double length = std::hypot(to.x - from.x, to.y - from.y);
        edges.push_back({length, {(from.y - to.y) / length, (to.x - from.x) / length}});
        area += from.x * to.y - to.x * from.y;
    }
    if (area < 0)
        for (Edge& edge : edges) edge.inward = edge.inward * -1;

    // How far each corner moves, and how much of its edges it takes, for each pixel of roundness
    std::vector<Point> moves;
    std::vector<double> takes;
    for (std::size_t i = 0; i < count; ++i) {
        const Point a = edges[(i + count - 1) % count].inward, b = edges[i].inward;
        const double reach = std::max(1 + a.x * b.x + a.y * b.y, 0.02);
        moves.push_back((a + b) * (1 / reach));
        takes.push_back((a.x * b.y - a.y * b.x) / reach * (area < 0 ? -1 : 1));
    }
    for (std::size_t i = 0; i < count; ++i)
        if (const double taken = takes[i] + takes[(i + 1) % count]; taken > 0)
            roundness = std::min(roundness, edges[i].length / taken);
    for (std::size_t i = 0; i < count; ++i) points[i] = points[i] + moves[i] * roundness;
    return d.polygon(std::move(points), color, roundness);
}

}  // namespace art

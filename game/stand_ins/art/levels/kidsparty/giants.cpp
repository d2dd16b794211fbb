/*
 * Paints two things that the pictures of this level share: a shut eyelid with lashes, and icing
 * with an uneven lower edge. Both work from a point the caller gives and keep no state.
 */
#include "game/stand_ins/art/levels/kidsparty/giants.h"

#include <algorithm>
#include <utility>
#include <vector>

#include "game/stand_ins/art/ground.h"

namespace art {

void eyelid(Drawing& d, Point at, double size, Color skin) {
    d.circle(at, 60 * size, skin).detail();
    d.stroke(curve({at + Point{-50, -4} * size, at + Point{-26, 18} * size, at + Point{0, 24} * size,
                    at + Point{26, 18} * size, at + Point{50, -4} * size}),
             {5 * size}, ink)
        .bare();
    for (const double x : {-1.0, 0.0, 1.0})
        d.line_to(at + Point{x * 34, x == 0 ? 24.0 : 16.0} * size, at + Point{x * 42, 40} * size, 3.5 * size,
                  ink)
            .detail();
}

void icing(Drawing& d, Point from, double to_x, Color color, double deep) {
    std::vector<Point> drips{{to_x, from.y}, from};
    int drip = 0;
    for (double x = from.x; x < to_x; x += 22, ++drip) {
        // Length hangs on the drip's number and the edge's height, so an edge keeps its pattern,
        // and std::min stops the last drip at to_x.
        const double end = deep * (0.55 + 0.7 * scatter(drip, int(from.y)));
        for (const auto& [along, share] : {std::pair{3.0, 0.7}, {8.0, 1.0}, {13.0, 0.7}, {19.0, 0.3}})
            drips.push_back({std::min(x + along, to_x), from.y + end * share});
    }
    d.part();
    d.polygon(drips, color, 9).depth(5);
}

}  // namespace art

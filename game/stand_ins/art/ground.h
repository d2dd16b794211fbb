#pragma once

#include <vector>

#include "game/stand_ins/art/motif.h"

// For what is run on and painted as one thing: a cow, a traffic jam, a bowl of soup. Its outline is that of
// the ground below it, so its places are given in cells of the room.
namespace art {

constexpr double cell = 32;
constexpr Point at(double x, double y) { return {x * cell, y * cell}; }

// An outline that counts in cells
inline std::vector<Point> in_cells(std::vector<Point> outline, double size = cell) {
    for (Point& corner : outline) corner = corner * size;
    return outline;
}

// Drawn from left to right, for a way that leads to the left
inline void to_the_left(Drawing& d, const Moment& m) { d.place = d.place.at({m.width, 0}).scaled(-1, 1); }

// Whatever is longer than two screens is painted at half its size, and the room stretches it.
namespace half {

constexpr double cell = art::cell / 2;
constexpr Point at(double x, double y) { return {x * cell, y * cell}; }

// For who counts in cells of the room: the picture begins at this one.
struct InRoom {
    double left, top;
    constexpr Point operator()(double x, double y) const { return at(x - left, y - top); }
    std::vector<Point> operator()(std::vector<Point> cells) const {
        for (Point& each : cells) each = (*this)(each.x, each.y);
        return cells;
    }
    Shape& box(Drawing& d, double from_x, double from_y, double to_x, double to_y, Color color,
               double round) const {
        const Point from = (*this)(from_x, from_y), to = (*this)(to_x, to_y);
        return d.box(from.x, from.y, to.x, to.y, color, round);
    }
};

}  // namespace half

}  // namespace art

#include "game/enemies/roster/monsters.h"

#include "runtime/collision.h"

std::array<double, 4> get_triangle_points(double x, double y, double direction, double length,
                                          double half_angle) {
    const double low = direction - half_angle, high = direction + half_angle;
    return {x + lengthdir_x(length, low), y + lengthdir_y(length, low), x + lengthdir_x(length, high),
            y + lengthdir_y(length, high)};
}

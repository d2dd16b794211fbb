/*
 * Moves a creature that ignores walls: stunned, it falls under ordinary collision unless it
 * already overlaps a solid, and flying home it steps toward its start until it is close enough to
 * be set exactly on it.
 */
#include "game/enemies/roster/flyer.h"

#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "runtime/collision.h"

void Flyer::end_step() {
    parent::end_step();
    if (!alive() || state != actor_state::stun) return;
    if (!touches<obj_solid>(*this)) return scr_collide(*this);
    x += hsp;  // out of the wall
    y += vsp;
}

bool Flyer::fly_to_start(double speed) {
    constexpr double near = 10;
    const double way = point_direction(x, y, xstart, ystart);
    x = Approach(x, xstart, std::abs(lengthdir_x(speed, way)));
    y = Approach(y, ystart, std::abs(lengthdir_y(speed, way)));
    if (std::abs(x - xstart) >= near || std::abs(y - ystart) >= near) return false;
    x = xstart;
    y = ystart;
    return true;
}

/*
 * Each frame the ghost first checks that the trap it holds is still there and near enough, and
 * then acts by its state: it trails the player, dashes to the trap or drives it. Control also runs
 * the other way: a trap that has the player close calls come_to from its own step, and that starts
 * the dash. Arrival turns the dash into chase, during which be_driven is called each frame. At the
 * end of the frame, a trap that is_in does not name goes back to rest.
 */
#include "game/level_objects/king_ghost.h"

#include <cmath>

#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/level_objects/sprites.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_kingghost_dash);

constexpr double behind = 100, above = 100, drift = 0.05;  // so much of the way in a frame
constexpr double dash_speed = 32;

}  // namespace

obj_trapghost::obj_trapghost() {
    drawn_as(*this, spr_kingghost, -6);
    persistent = true;
}

void obj_trapghost::create() {
    // The count includes this one, so a newcomer gives way to the ghost that was carried over from
    // another room.
    if (instance_number<obj_trapghost>() > 1) instance_destroy(*this);
}

// The traps of the last room stayed there.
void obj_trapghost::room_start() {
    if (is_between_levels()) return instance_destroy(*this);
    state = normal;
    trapid = {};
    const auto& player = player1();
    x = player.x - behind * player.xscale;
    y = player.y - above;
}

void obj_trapghost::step() {
    const auto& player = player1();
    obj_trap* trap = trapid.get();
    const bool too_far = trap && distance_to(*this, player) > trap->player_distance_threshold;
    // Must come before the choice below: dash and be_driven both need a trap, so without one the
    // state has to be normal.
    if (!trap || (too_far && !trap->keeps_ghost())) {
        state = normal;
        trapid = {};
    }
    if (state == normal)
        trail(player);
    else if (state == transitioncutscene)
        dash(*trap);
    else
        trap->be_driven(player);
    visible = state != chase;
}

void obj_trapghost::trail(const obj_player1& player) {
    sprite_index = spr_kingghost;
    // The way left shrinks by a twentieth: from 200 pixels off, it moves 10, then 9.5, and so
    // slows down as it nears.
    x = std::lerp(x, player.x - behind * player.xscale, drift);
    y = std::lerp(y, player.y - above, drift);
    if (player.x != x) image_xscale = sign(player.x - x);
}

void obj_trapghost::dash(const obj_trap& trap) {
    const double to_x = trap.x + trap.xoffset, to_y = trap.y + trap.yoffset;
    const double way = point_direction(x, y, to_x, to_y);
    sprite_index = spr_kingghost_dash;
    if (to_x != x) image_xscale = sign(to_x - x);
    // The speed is split by direction: with 60 across and 80 down to go, the steps are 19.2 and
    // 25.6. Approach stops at its goal, which lets the test for equality below succeed.
    x = Approach(x, to_x, std::abs(lengthdir_x(dash_speed, way)));
    y = Approach(y, to_y, std::abs(lengthdir_y(dash_speed, way)));
    if (x == to_x && y == to_y) state = chase;
}

void obj_trapghost::come_to(const obj_trap& trap, const obj_player1& player) {
    const obj_trap* now = trapid.get();
    // The held trap calls this too while the player is near. Its distance then equals its own, so
    // it returns here and the dash isn't started over.
    if (now && (now->keeps_ghost() || distance_to(*now, player) <= distance_to(trap, player))) return;
    trapid = trap;
    state = transitioncutscene;
}

bool obj_trapghost::is_in(const obj_trap& trap) const {
    return state == chase && trapid == Ref<obj_trap>(trap);
}

obj_trap::obj_trap(Sprite idle, Sprite possessed) : idle(idle), possessed(possessed) {
    drawn_as(*this, idle, 2);
}

void obj_trap::step() {
    const auto& player = player1();
    auto* ghost = first<obj_trapghost>();
    if (ghost && distance_to(*this, player) < ghost_distance_threshold) ghost->come_to(*this, player);
}

void obj_trap::end_step() {
    const auto* ghost = first<obj_trapghost>();
    if (!ghost || !ghost->is_in(*this)) rest();
}

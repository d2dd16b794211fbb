/*
 * Answers whether a player may be taken hold of, and puts one right who was hidden, moved or let
 * go. Hiding works through a remembered state: set_seen notes the state it was called in, and
 * show_if_free compares it each frame. The two wall helpers move a player just when he overlaps
 * something solid.
 */
#include "game/player/reach.h"

#include <algorithm>
#include <cmath>

#include "game/common/utilities.h"
#include "game/player/controllers.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/obj_player.h"
#include "game/player/player_collision.h"
#include "game/player/states.h"
#include "game/progression/fade.h"
#include "game/progression/secret_portals.h"
#include "runtime/collision.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

constexpr int highest_lift = 64;

Memory<actor_state> looks_set_in;

}  // namespace

bool is_within_reach(const obj_player& player) { return !room_ends() && !has(player.state, out_of_reach); }

bool is_in_a_hand(const obj_player& player) {
    return player.state == bump && shows(player, {player.spr_catched, player.spr_boxxedpepair});
}

// Change the state first and hide afterwards. The other way round, show_if_free finds a different
// state on its next call and shows the player again.
void set_seen(obj_player& player, bool seen) {
    player.visible = seen;
    looks_set_in[player] = player.state;
}

void hide(obj_player& player) { set_seen(player, false); }

void show_if_free(obj_player& player) {
    if (player.state != looks_set_in[player]) player.visible = true;
    if (!in_secret_portal(player)) player.scale_xs = player.scale_ys = 1;
}

void let_steer(obj_player& player) {
    player.landAnim = false;  // he stands, though he was stopped as he came down
    player.state = player.isrozudev ? ratmount : normal;
}

// Goes up by 64 pixels at most; if no free place is found within that, the player stays where he
// is.
void lift_out_of_wall(obj_player& player) {
    const int up = scr_solid_player(player, player.x, player.y) ? try_solid(player, 0, -1, highest_lift) : 0;
    if (up > 0) player.y -= up;
}

void push_out_of_wall(obj_player& player) {
    const bool moved_by_others =
        is_any(player.state, tube, gotoplayer, titlescreen, taxi, policecar, debugstate);
    if (moved_by_others || !scr_solid_player(player, player.x, player.y)) return;
    // Each way that succeeds lowers the limit for the next: with 40 steps to the left and 12 to
    // the right, up and down are tried for no more than 12. If all fail, place is still where he
    // stands.
    int shortest = std::max(room::width(), room::height());
    Point place{player.x, player.y};
    for (const Point& way : {Point{-1, 0}, {1, 0}, {0, -1}, {0, 1}}) {
        const int steps = try_solid(player, way.x, way.y, shortest);
        const Point there{player.x + way.x * steps, player.y + way.y * steps};
        if (steps < 0 || !overlap(player.bbox_at(there.x, there.y), {0, 0, room::width(), room::height()}))
            continue;
        shortest = steps;
        place = there;
    }
    player.x = player.hitX = place.x;  // there he also trembles from a blow
    player.y = player.hitY = place.y;
}

// With hsp and movespeed both at -8, he ends up with xscale -1 and movespeed 8. At hsp 0 the
// facing stays.
void face_the_way_it_flies(obj_player& player) {
    if (player.hsp != 0) player.xscale = sign(player.hsp);
    player.movespeed = std::abs(player.movespeed);
}

void rumble(const obj_player& player, double strength, double decay) {
    GamepadSetVibration(is_a<obj_player2>(player), strength, strength, decay);
}

bool in_secret_portal(const Instance& self) {
    return touches<obj_secretportal>(self) || touches<obj_secretportalstart>(self);
}

/*
 * Holds the state functions that bosses share, run once a frame, and the one that walks players to
 * their corners between rounds. Each sets speeds and a sprite from the actor's present situation
 * and, once its condition is met, hands over by writing the state or calling begin. Recovery is a
 * chain: a landing ends the stun, getting up follows, and that leads to the next attack or back to
 * normal. Bosses and players share one helper for the walk to a corner.
 */
#include "game/bosses/framework/states.h"

#include <algorithm>
#include <cmath>

#include "game/combat/sounds.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/states.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/rails.h"
#include "game/player/coop.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr int tremble = 4;      // pixels around the spot of the blow
constexpr double corner = 0.2;  // of the room's width
constexpr double player_walks = 6;
constexpr double rail_speed = 5;
constexpr double parry_damage = 30;

// Whoever isn't in his corner yet walks there, as far as he gets, and turns round. Returns which way he
// looks.
double go_to_corner(Actor& who, double facing, bool left, double speed, double deeper = 0) {
    // In a room 960 wide the line lies 192 pixels from either wall: a walker has arrived at x <=
    // 192 on the left or x >= 768 on the right. What deeper takes off moves the line closer to the
    // wall.
    const double from_wall = room::width() * corner - deeper;
    const double way = left ? -1 : 1;
    const bool is_there = left ? who.x <= from_wall : who.x >= room::width() - from_wall;
    if (!is_there && !scr_solid(who, who.x + way, who.y)) {
        who.hsp = way * speed;
        return way;
    }
    // The facing changes only when a walk ends or something solid blocks the way short of the
    // corner. Whoever already stands there keeps the facing passed in.
    if (who.hsp != 0 || !is_there) facing = -way;  // also if he was on his way out of it
    who.hsp = 0;
    return facing;
}

// In the corner already, both may stand in one place. Player 2 makes room.
bool stands_behind_partner(const obj_player& player, double within) {
    return is_a<obj_player2>(player) && is_present(player1()) && std::abs(player.x - player1().x) < within;
}

// To the wall, if there is room before it
double way_out_from_behind(const obj_player& player) {
    const double to_wall = player.x < room::width() / 2.0 ? -1 : 1;
    return scr_solid(player, player1().x + to_wall * side_by_side, player.y) ? -to_wall : to_wall;
}

// Each player fills one side, so this takes two of them on different sides.
bool are_both_corners_taken() {
    bool left = false, right = false;
    with_players([&](const obj_player& player) { (player.x > room::width() / 2.0 ? right : left) = true; });
    return left && right;
}

}  // namespace

// Between the rounds

void state_boss_arenaround(par_boss& boss) {
    boss.image_speed = 0.35;
    boss.movespeed = 0;
    // Once it has won, it keeps away from whom it has beaten, wherever his partner runs.
    const obj_player& rival = boss.playerdestroyed ? *boss.lastplayerid : boss.target();
    if (!boss.playerdestroyed && are_both_corners_taken()) {  // neither is its own: it waits in the middle
        const double way = room::width() / 2.0 - boss.x;
        // Within one step of the middle it stops, or it would overshoot back and forth.
        boss.hsp = std::abs(way) > boss.normal_spd ? sign(way) * boss.normal_spd : 0;
        boss.face(sign(boss.hsp));
    } else {
        boss.image_xscale =
            go_to_corner(boss, boss.image_xscale, rival.x > room::width() / 2.0, boss.normal_spd);
    }
    boss.sprite_index = !boss.grounded ? boss.fallspr : boss.hsp != 0 ? boss.walkspr : boss.idlespr;
}

void state_player_arenaround(obj_player& player) {
    // go_to_corner clears hsp on arrival, so whether he was walking has to be noted before.
    const bool walked = player.hsp != 0;
    player.xscale = go_to_corner(player, player.xscale, player.x < room::width() / 2.0, player_walks,
                                 is_a<obj_player2>(player) ? side_by_side : 0);
    // Two distances keep him from starting and stopping by turns: standing, he moves off only when
    // nearer than half of side_by_side, but once walking he goes on until the full distance is
    // reached.
    if (player.hsp == 0 && stands_behind_partner(player, walked ? side_by_side : side_by_side / 2)) {
        player.xscale = way_out_from_behind(player);
        player.hsp = player.xscale * player_walks;
    }
    const bool walks = player.hsp != 0 && player.grounded;
    player.image_speed = walks ? 0.6 : 0.35;
    player.sprite_index = walks ? player.spr_move : player.grounded ? player.spr_idle : player.spr_fall;
}

// Blows

void state_boss_chainsaw(par_boss& boss) {
    boss.hsp = boss.vsp = boss.image_speed = 0;
    if (trembles(boss, {double(irandom_range(-tremble, tremble)), double(irandom_range(-tremble, tremble))}))
        return;
    boss.image_speed = 0.35;
    // Speed was held at zero during the tremble, so the stored launch takes effect only now,
    // together with the state that goes with it.
    boss.hsp = boss.hithsp;
    boss.vsp = boss.hitvsp;
    boss.state = boss.hitstate;
}

void state_boss_stun(par_boss& boss) {
    boss.sprite_index = boss.stunfallspr;
    boss.image_speed = 0.35;
    // Asks for downward speed too, so a boss knocked upward from the floor doesn't count as landed
    // while it takes off.
    const bool lands = boss.grounded && boss.vsp > 0;
    // It flies backwards, so the wall to look for is one pixel behind it.
    const double behind = boss.x - boss.image_xscale;
    const bool hits_wall =
        scr_solid(boss, behind, boss.y) && !place_meeting<obj_destructibles>(boss, behind, boss.y);
    if (hits_wall) create_particle(boss.x, boss.y, particle_wallhit);
    // A boss without health still flies first and is destroyed at the first floor or wall, before
    // any of the bouncing below.
    if ((lands || hits_wall) && boss.destroyable && boss.hp <= 0) return instance_destroy(boss);

    if (lands) boss.hsp = 0;
    // Comes after the landing has cleared hsp, so that a rail still carries it along.
    if (place_meeting<obj_railh>(boss, boss.x, boss.y + 1)) boss.hsp = -rail_speed;
    if (place_meeting<obj_railh2>(boss, boss.x, boss.y + 1)) boss.hsp = rail_speed;
    if (hits_wall) {
        // Facing right (1) with a wall to its left, it turns to -1 and gets +movespeed, away from
        // the wall.
        boss.image_xscale *= -1;
        boss.hsp = -boss.image_xscale * boss.movespeed;
    }
    if (lands) boss.begin(walk, boss.idlespr);
}

// On its feet again it strikes back, if it doesn't have to wait.
void state_boss_walk(par_boss& boss) {
    boss.image_speed = 0.35;
    if (!boss.grounded) {
        boss.sprite_index = boss.fallspr;
        return;
    }
    if (boss.attack_cooldown > 0) {
        boss.state = normal;
        return;
    }
    boss.face(boss.side_of_target() != 0 ? boss.side_of_target() : boss.targetxscale);
    boss.decide_attack();
}

void bump_off(par_boss& boss) {
    boss.begin(bump, boss.bumpspr);
    boss.hsp = -boss.image_xscale * 6;
    boss.vsp = -4;
}

void state_boss_bump(par_boss& boss) {
    boss.movespeed = 0;
    boss.sprite_index = boss.bumpspr;
    boss.image_speed = 0.35;
    if (boss.grounded && boss.vsp > 0) boss.hsp = 0;
    // The end of the animation ends this state, not the landing.
    if (boss.on_last_frame()) boss.state = normal;
}

// Nothing in the game makes them taunt yet. Whoever attacks one that does is struck himself.

void state_boss_taunt(par_boss& boss) {
    boss.hsp = boss.vsp = boss.image_speed = 0;
    with_met<obj_player>(boss, boss.x, boss.y, [&](obj_player& player) {
        if (!boss.player_hurtstates.contains(player.state)) return;
        boss.face(-player.xscale);
        boss.sprite_index = boss.parryspr;
        scr_soundeffect(sfx_parry);
        boss.player_hurt(parry_damage, player);
    });
    // The state is asked first: if the contact above has put the boss into another one, neither
    // the counter nor that state is touched.
    if (boss.state == taunting && --boss.taunt_buffer <= 0) boss.state = normal;
}

void state_boss_parry(par_boss& boss) {
    boss.image_speed = 0.35;
    boss.hsp = -boss.image_xscale * boss.movespeed;
    // From a movespeed of 8 the backward slide would last 16 frames, but the end of the animation
    // can cut it short.
    boss.movespeed = Approach(boss.movespeed, 0, 0.5);
    if (boss.on_last_frame()) boss.state = normal;
}

// Keeping a distance

void keep_distance(par_boss& boss, double move, const Pace& pace) {
    constexpr double speeds_up = 0.25, slows_down = 0.5, comes_to_rest = 0.1;
    // Holds the bare direction while wall_ahead is asked. The real speed replaces it below.
    boss.hsp = move;
    if (boss.wall_ahead()) move = 0;  // cornered, it stands
    boss.face(boss.side_of_target());
    // Relies on the turn to the target just before: moving the way it looks is then moving toward
    // it.
    const double top = move == boss.image_xscale ? pace.toward : pace.away;
    if (move == 0)
        boss.movespeed = Approach(boss.movespeed, 0, comes_to_rest);
    else
        boss.movespeed = Approach(boss.movespeed, top, boss.movespeed < top ? speeds_up : slows_down);
    // With move at 0 it stands at once, while movespeed fades by only 0.1 a frame, so after a
    // short stop it sets off again with most of its pace.
    boss.hsp = move * boss.movespeed;
    step_in_time(boss, move != 0);
}

void keep_distance(par_boss& boss, double move) {
    // With a normal_spd of 6 it approaches at 4 and retreats at 6. Changing from retreat to
    // approach sheds 0.5 a frame, so the slower pace is reached after four frames.
    keep_distance(boss, move, {.toward = boss.normal_spd - 2, .away = boss.normal_spd});
}

// Reads hsp and movespeed, so a caller sets both for the frame before calling this.
void step_in_time(par_boss& boss, bool walks) {
    boss.image_speed = !walks || boss.movespeed < 3 ? 0.35 : boss.movespeed < 6 ? 0.45 : 0.6;
    boss.sprite_index = !boss.grounded ? boss.fallspr : boss.hsp != 0 ? boss.walkspr : boss.idlespr;
}

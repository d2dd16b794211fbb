#include "game/player/running.h"

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"

using enum Character;

namespace {

constexpr double first_speed = 6;  // at least
constexpr double tired_most = 2000;
constexpr double ledge = 32, ledge_rising = 22;  // pixels taken in its stride
constexpr double grab_dash_speed = 5;            // at least
constexpr double enemies_hop = -5;

// On a slope, a low ceiling stops a run, and a ledge that is no wall to run up.
bool is_cornered(const obj_player& player) {
    return is_wedged(player) &&
           (!scr_slope(player) || is_under_ceiling(player) || !wall_at(player, player.xscale, -16));
}

}  // namespace

bool can_start_run(const obj_player& player) {
    if (player.journey.way_has_served != 0) return false;  // he holds the way out, and would run off inside
    return (!wall_at(player, player.xscale) && !is_cornered(player)) ||
           meets<obj_destructibles>(player, player.xscale);
}

void start_run(obj_player& player) {
    show(player, player.spr_mach1);
    player.state = actor_state::mach2;
    // An uppercut that began in the same frame has given it a sign.
    player.movespeed = std::max(std::abs(player.movespeed), first_speed);
}

void run_ahead(obj_player& player) {
    if (player.windingAnim < tired_most) ++player.windingAnim;
    take_rail_speed(player);
    player.hsp = player.xscale * player.movespeed + rail_speed(player);
}

void shorten_jump(obj_player& player) {
    cut_jump(player);
    if (player.grounded && player.vsp > 0) player.jumpstop = false;
}

bool can_jump_off(const obj_player& player) {
    return jump_waits(player) && player.grounded && player.move != -player.xscale;
}

bool slope_leads_up(const obj_player& player) {
    const double ahead = player.x + player.hsp;
    return check_slope(player, ahead, player.y, kind_of<obj_slope>) &&
           !scr_solid_slope(player, ahead, player.y) && !wall_at(player, player.hsp, -std::abs(player.hsp));
}

// From the air up any wall; on the ground only where a slope leads into one. Whoever a belt has carried into
// the wall behind him runs up nothing.
void run_up_wall(obj_player& player) {
    const double ahead = sign(player.hsp);
    if (ahead == -player.xscale) return;
    const bool up_from_slope = player.grounded && meets<obj_slope>(player, 0, 1) &&
                               wall_at(player, ahead, -16) && !is_under_ceiling(player) &&
                               !meets<obj_metalblock>(player, player.hsp);
    const bool up_from_air = !player.grounded && wall_at(player, player.hsp) && !slope_leads_up(player);
    if ((up_from_slope || up_from_air) && !meets<obj_destructibles>(player, player.hsp))
        start_wall_run(player, std::max(player.movespeed, 1.0));

    if (!player.grounded && meets<obj_climbablewall>(player, ahead) &&
        !meets<obj_destructibles>(player, ahead) && !meets<obj_metalblock>(player, ahead))
        start_wall_run(player, player.movespeed);
}

bool runs_into_wall(const obj_player& player) {
    const double ahead = sign(player.hsp);
    // Who has just rolled up to it still stands, and may turn and run away.
    if (ahead == 0 || !player.grounded || meets<obj_destructibles>(player, ahead) ||
        meets<obj_climbablewall>(player, ahead))
        return false;
    return is_cornered(player) ||  // also below the end of a slope that hangs over the floor
           (!scr_slope(player) && scr_solid(player, player.x + player.xscale, player.y) &&
            wall_at(player, ahead));
}

bool takes_ledge(obj_player& player) {
    // Whoever has just jumped still stands before the step. He gets onto it as he would have without a jump.
    const bool rises = player.vsp < 0 && !player.grounded;
    return !ledge_bump(player, rises ? ledge_rising : ledge);
}

void shake_room() {
    camera_shake(20, 40);
    shake_enemies([](obj_baddie& enemy) {
        enemy.ministun = false;
        enemy.vsp = enemies_hop;
        enemy.hsp = 0;
    });
}

void slam_into_wall(obj_player& player, double back, double up) {
    player.sprite_index = player.spr_hitwall;
    play_own(player, sfx_wallimpact, sfx_VIZUZ_wallimpact);
    scr_soundeffect(sfx_bump);
    bounce_off(player, back, up);
}

void let_run_out(obj_player& player) {
    play_own(player, sfx_machslide, sfx_VIZUZ_machslide);
    start_skid(player, player.spr_machslidestart);
}

void skid_and_turn(obj_player& player, Sprite sprite) {
    play_own(player, sfx_machslideboost, sfx_VIZUZ_machslide);
    start_skid(player, sprite);
}

void dash_and_grab(obj_player& player) {
    if (!player.key_slap2 || !can_grab_dash(player)) return;
    if (player.character == N_POGO) player.pogochargeactive = true;
    start_grab_dash(player, player.spr_suplexdash, std::max(player.movespeed, grab_dash_speed));
}

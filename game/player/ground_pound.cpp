// The ground pound: straight down, faster and faster, into a slam

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/breaking.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/states.h"
#include "game/progression/secret_portals.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double acceleration = 0.25, top_speed = 7, slow_down = 0.05;
constexpr double fast_fall = 2, fall_gain = 0.5;  // on top of gravity, and without an end

// Frames of falling, counted from -14
constexpr double smashes_after = metal_breaks_after, rolls_fast_after = 20;

constexpr double roll_speed = 8, fast_roll_speed = 12;  // down a slope
constexpr double trail_pause = 2;

void steer_in_air(obj_player& player) {
    if (player.grounded) return;
    const bool straight_down = player.state == bodyslam && player.sprite_index == player.spr_rockethitwall;
    player.hsp = straight_down ? 0 : player.move * player.movespeed;
    if (player.move != player.xscale && player.momemtum && player.movespeed != 0)
        player.movespeed -= slow_down;
    if (player.movespeed == 0) player.momemtum = false;
    if ((player.move == 0 && !player.momemtum) || scr_solid(player, player.x + player.hsp, player.y))
        player.movespeed = player.mach2 = 0;

    if (player.move != 0 && player.movespeed < top_speed) player.movespeed += acceleration;
    if (player.movespeed > top_speed) player.movespeed -= slow_down;
    if (player.move != 0 && scr_solid(player, player.x + player.move, player.y)) player.movespeed = 0;

    if (player.dir != player.xscale) {
        player.dir = player.xscale;
        player.movespeed = player.mach2 = 0;
    }
    if (player.move == -player.xscale) {
        player.movespeed = player.mach2 = 0;
        player.momemtum = false;
    }
    if (player.move != 0) player.xscale = player.move;
}

// The start, in which it may still rise but hangs in place at the top

void scr_player_freefallprep(obj_player& player) {
    player.move = held_direction(player);
    steer_in_air(player);
    if (!player.grounded) player.vsp = std::min(player.vsp, 0.0);
    player.image_speed = 0.5;
    if (player.on_last_frame()) {
        player.state = bodyslam;
        player.sprite_index = player.shotgunAnim ? player.spr_shotgunjump3 : player.spr_bodyslamfall;
    }
}

// The fall

void show_fall(obj_player& player) {
    if (player.shotgunAnim) {
        if (ended(player, player.spr_shotgunjump1)) player.sprite_index = player.spr_shotgunjump3;
    } else if (ended(player, player.spr_bodyslamstart)) {
        player.sprite_index = player.spr_bodyslamfall;
    }
}

void count_fall(obj_player& player) {
    if (player.vsp > 0) ++player.freefallsmash;
    if (player.vsp < 0) player.freefallsmash = -14;
}

void show_force(obj_player& player) {
    if (touches<obj_secretportal>(player)) return;
    if (player.freefallsmash >= smashes_after)
        keep_effect<obj_superslameffect>(player, player.superslameffectid);
    if (!player.superslameffectid) return;
    keep_effect<obj_superslamcloud>(player, player.superslamcloudid);
    leave_blue_trail(player, trail_pause);
}

// Breakable blocks give way and the fall goes on; metal ones ask for a long fall.
bool breaks_through(const obj_player& player) {
    return meets<obj_destructibles>(player, 0, player.vsp) ||
           (player.freefallsmash >= smashes_after && meets<obj_metalblock>(player, 0, player.vsp));
}

// The ground of the last frame may be gone: metal breaks only after the player has come down on it.
bool lands(const obj_player& player) {
    const bool stands = scr_solid(player, player.x, player.y + 1) || !player.platformid.names_nobody();
    return player.grounded && stands && !breaks_through(player);
}

void roll_down(obj_player& player) {
    player.xscale = -sign(instance_place<obj_slope>(player, player.x, player.y + 1)->image_xscale);
    player.movespeed = player.freefallsmash > rolls_fast_after ? fast_roll_speed : roll_speed;
    player.sprite_index = player.spr_crouchslip;
    player.state = tumble;
}

void slam_down(obj_player& player) {
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    if (player.sprite_index == player.spr_poundcancel1)
        show(player, player.spr_poundcancel2);
    else
        show(player, player.shotgunAnim ? player.spr_shotgunjump2 : player.spr_bodyslamland);
    player.state = freefallland;
    player.jumpAnim = true;
    player.jumpstop = false;
    if (player.freefallsmash >= smashes_after) {
        stun_enemies();
        camera_shake(10, 30);
    } else {
        camera_shake(5, 15);
    }
    create_particle(player.x, player.y + 3, particle_groundpound);
}

void scr_player_freefall(obj_player& player) {
    player.landAnim = true;
    if (player.vsp >= fast_fall) player.vsp += fall_gain;
    show_fall(player);
    player.move = held_direction(player);
    steer_in_air(player);
    count_fall(player);
    show_force(player);
    if (lands(player)) {
        if (scr_slope(player))
            roll_down(player);
        else
            slam_down(player);
    }
    player.image_speed = player.sprite_index == player.spr_bodyslamstart ? 0.4 : 0.35;

    if (player.character == M && !player.key_down) {  // it falls only as long as it wants to
        show(player, player.spr_fall);
        player.state = jump;
    }
}

// The landing

void scr_player_freefallland(obj_player& player) {
    if (player.vsp < 0) {  // off a bed or a mushroom: nobody lies in the air
        player.state = jump;
        player.jumpstop = true;  // or the bounce would end at once
        show(player, player.spr_machfreefall);
        return;
    }
    player.jumpAnim = player.facehurt = true;
    player.landAnim = player.crouchAnim = false;
    player.movespeed = player.mach2 = player.hsp = 0;
    if (player.grounded) player.vsp = 0;  // who came down right at an edge falls on
    if (player.on_last_frame()) {
        // M gets up at once, and so does who holds a gun: they have no dizzy pose, and it would flash up.
        show(player, player.character == M ? player.spr_idle
                     : player.shotgunAnim  ? player.spr_shotgunidle
                                           : player.spr_facehurtup);
        player.state = normal;
        player.jumpstop = true;
    }
    player.image_speed = 0.35;
}

const PlayerState states[] = {
    {freefallprep, scr_player_freefallprep, keeps_momentum},
    {bodyslam, scr_player_freefall, kills | attacks | blurs},
    {freefallland, scr_player_freefallland},
};

}  // namespace

// Two ways to burn: at the mouth, which smashes whatever it touches, and at the trousers, which is no choice

#include "game/transformations/fire.h"

#include <algorithm>
#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/ice.h"
#include "game/level_objects/meat_blocks.h"
#include "game/player/player_collision.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/transformations/flight.h"
#include "game/transformations/form_moves.h"

using enum Character;
using enum actor_state;

namespace {

// Fire breath
constexpr double bounce = -11, jump_speed = -15, dive_gain = 10;
constexpr double acceleration = 0.5;
constexpr double shallow_gain = 0.1, steep_gain = 0.25;

// Burning trousers
constexpr double steering = 0.5, drift = 0.1;
// Sliding to a standstill takes 24 frames, 6 / 0.25, if the animation lasts that long.
constexpr double slide_speed = 6, slide_friction = 0.25;
constexpr double off_haystack = -20;
constexpr double smoke_below = 25;

}  // namespace

// Fire breath

namespace {

// While either of these shows, the player is held still and can't jump.
bool is_in_scene_of_fire(const obj_player& player) {
    return shows(player, {player.spr_firemouthintro, player.spr_firemouthend});
}

template <class Block>
void smash(obj_player& player, double dx, double dy) {
    // Nothing was hit, so there is no bounce either.
    if (!burn_away<Block>(player, dx, dy)) return;
    // Never slows a faster rise: falling at 5 becomes -11, but rising at -15 stays -15.
    player.vsp = std::min(player.vsp, bounce);
    player.jumpstop = false;
}

// Runs before this frame's hsp is worked out, so it looks where the last frame's speed leads. The
// checks one pixel ahead of the facing let a player who stands still at a block break it, too.
void smash_all_round(obj_player& player) {
    smash<obj_iceblock_breakable>(player, player.hsp, 0);
    smash<obj_iceblock_breakable>(player, player.xscale, 0);
    smash<obj_iceblock_breakable>(player, 0, player.vsp);
    // Burnt without smash, so these give no bounce.
    burn_away<obj_ratblock>(player, 0, player.vsp);
    if (scr_slope(player) && player.hsp != 0 && player.movespeed > cruise_speed)
        scr_player_addslopemomentum(player, shallow_gain, steep_gain);
    smash<obj_destructibles>(player, player.xscale, 0);
    smash<obj_tntblock>(player, player.xscale, 0);
    smash<obj_tntblock>(player, 0, player.vsp);
    // Standing still, vsp may be 0 and the check above would look no further than the player's own
    // place. This one finds what he stands on.
    smash<obj_tntblock>(player, 0, 1);
}

void run_on_ground(obj_player& player) {
    player.doublejump = false;
    if (player.move != 0) {
        // With <= the speed ends at 8.5: 8 still gets its 0.5. What a slope gave beyond that isn't
        // taken away as long as a direction is held.
        if (player.movespeed <= cruise_speed) player.movespeed += acceleration;
        player.xscale = player.move;
    } else {
        player.movespeed = Approach(player.movespeed, 0, acceleration);
    }
    // dir is still the facing of the frame before, so turning round on the ground costs all speed.
    if (player.dir != player.xscale) {
        player.dir = player.xscale;
        player.movespeed = 0;
    }
    player.hsp = player.xscale * player.movespeed;
    player.sprite_index = player.hsp != 0 ? player.spr_firemouth : spr_player_firemouthidle;
}

void spin_in_air(obj_player& player) {
    // Kept up with the facing, so that a turn in the air isn't taken for one on the ground after
    // landing.
    player.dir = player.xscale;
    player.sprite_index = spr_player_firemouthspin;
    steer_flight(player, acceleration);
    // May change the sprite to the dash, which scr_player_firemouth then sees in the same frame.
    dash_in_flight(player, spr_player_firemouthdash);
    player.hsp = player.xscale * player.movespeed;
}

void dash_level(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    // Holds the dash at one height, and also undoes the dive that was added earlier in the frame.
    player.vsp = 0;
    if (player.on_last_frame()) player.sprite_index = spr_player_firemouthspin;
}

void stop_at_wall(obj_player& player) {
    const double ahead = player.hsp;
    // Slopes can be climbed and the other kinds give way to fire, so the speed is kept for them.
    // Only what is left counts as a wall.
    if (meets<obj_solid>(player, ahead) && !meets<obj_slope>(player, ahead) &&
        !meets<obj_destructibles>(player, ahead) && !meets<obj_tntblock>(player, ahead) &&
        !meets<obj_iceblock>(player, ahead) && !meets<obj_ratblock>(player, ahead))
        player.movespeed = 0;
}

double burning_speed(const obj_player& player) {  // of the animation
    // The spin follows the fall or rise: 15 gives 1.5, and below 2.5 it stays at 0.25.
    if (player.sprite_index == spr_player_firemouthspin) return std::max(std::abs(player.vsp) / 10, 0.25);
    if (player.sprite_index != player.spr_firemouth || player.movespeed < 4) return 0.35;
    return player.movespeed < cruise_speed ? 0.45 : 0.6;
}

// Blocks are smashed first, so a bounce is already in vsp when the jump and the dive are worked
// out. Then the ground, the air or the dash sets hsp, and the wall check needs that hsp.
void scr_player_firemouth(obj_player& player) {
    protect_form(player);
    player.move = held_direction(player);
    smash_all_round(player);

    remember_jump(player);
    // Only while rising or nearly still, so that a fall isn't halved.
    if (player.vsp < 0.5) halve_jump(player);
    if (player.grounded && player.vsp > 0) player.jumpstop = false;
    player.mach2 = 0;
    player.landAnim = false;
    if (ended(player, player.spr_firemouthintro)) {
        player.sprite_index = player.spr_firemouth;
        player.dir = player.xscale;
    }
    if (player.key_down2 && !player.grounded) player.vsp += dive_gain;

    if (is_in_scene_of_fire(player)) {
        player.hsp = player.movespeed = 0;
    } else {
        if (player.grounded)  // a hill ends a dash
            run_on_ground(player);
        else if (player.sprite_index != spr_player_firemouthdash)
            spin_in_air(player);
        // Not an else: a dash begun just now in spin_in_air must be level from its first frame.
        if (player.sprite_index == spr_player_firemouthdash) dash_level(player);
        stop_at_wall(player);
        leave_flames(player);
    }
    // The milk starts this sprite, and its end is the way back to normal.
    if (ended(player, player.spr_firemouthend)) {
        player.state = normal;
        show(player, spr_player_idle);
    }
    if (jump_waits(player) && player.grounded && !is_in_scene_of_fire(player)) {
        instance_create<obj_highjumpcloud2>(player.x, player.y).sprite_index = spr_player_firemouthjumpdust;
        player.vsp = jump_speed;
    }
    player.image_speed = burning_speed(player);
    if (player.hsp != 0) kick_up_cloud(player, kind_of<obj_dashcloud>);
}

const OnTouch<obj_freemilk, obj_player> drink([](obj_freemilk& milk, obj_player& player) {
    // Only the running sprite counts. Standing, spinning or dashing through the milk keeps the
    // fire.
    if (player.state == firemouth && player.sprite_index == player.spr_firemouth) {
        show(player, player.spr_firemouthend);
        show(milk, spr_freemilksuprised);
    }
    if (milk.sprite_index == spr_freemilksuprised && milk.on_last_frame()) milk.sprite_index = spr_freemilk;
});

}  // namespace

// Burning trousers

void scream(const obj_player& player) {
    const Sound cry = player.character == TF ? sfx_fireassTF : sfx_scream5;
    // Lava or the like can scald in every frame; the cry is not to start over each time.
    if (!audio::playing(cry)) scr_soundeffect(cry);
}

void jump_in_fright(obj_player& player, double vsp) {
    show(player, player.spr_scaredjump1);
    player.state = fireass;
    // Signed from here on, since fly() uses movespeed as hsp.
    player.movespeed = player.hsp;
    player.vsp = vsp;
}

void set_trousers_on_fire(obj_player& player, double vsp) {
    // Asked before the state is set, so the text comes at the start of a burn and not at each new
    // scald.
    if (player.state != fireass)
        explain_form("This is the fireass transformation text rara rided", global.tv_fireass, "fireass");
    player.state = fireass;
    player.vsp = vsp;
    show(player, player.spr_fireass);
    scream(player);
}

void scald(obj_player& player, double vsp) {
    if (!is_within_reach(player) || is_any(current_move(player), boots, rideweenie)) return;
    rumble(player, 1, 0.85);
    // Who can't fly up is scalded in every frame, and gets faster all the same until he is out.
    if (player.state != fireass || !scr_solid_player(player, player.x, player.y + vsp))
        player.movespeed = player.hsp;
    set_trousers_on_fire(player, vsp);
}

namespace {

void come_to_senses(obj_player& player) {
    player.movespeed = 0;
    player.landAnim = false;
    protect_form(player);
    player.hurted = true;
    player.state = normal;
    show(player, player.spr_idle);
}

void fly(obj_player& player) {
    // One puff of smoke each time the burning animation comes round.
    if (ended(player, player.spr_fireass))
        create_particle(player.x, player.y + smoke_below, particle_explosionpuff);
    player.hsp = player.movespeed;
    steer(player, cruise_speed, steering, drift);
    if (meets<obj_haystack>(player, 0, 1)) {
        // The state and sprite stay, so he goes on burning and flies up again.
        player.vsp = off_haystack;
    } else if (player.grounded && player.vsp > 0 && !meets<obj_ratblock>(player, 0, 1)) {
        // From a signed speed to one that goes by the facing: slide() multiplies it by xscale. Who
        // was only frightened comes to his senses at once, and that sets it to 0.
        player.movespeed = slide_speed;
        if (player.sprite_index == player.spr_fireass)
            show(player, player.spr_fireassground);
        else
            come_to_senses(player);
    }
}

void slide(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    if (player.movespeed > 0) player.movespeed -= slide_friction;
    // The animation decides when it is over, not the speed.
    if (player.on_last_frame()) come_to_senses(player);
}

void scr_player_fireass(obj_player& player) {
    player.image_speed = 0.35;
    protect_form(player);
    // Before fly(), which doesn't take such a block for ground to land on.
    burn_away<obj_ratblock>(player, 0, player.vsp);
    if (shows(player, {player.spr_fireass, player.spr_scaredjump1, player.spr_scaredjump2}))
        fly(player);
    else if (player.sprite_index == player.spr_fireassground)
        slide(player);
    else if (player.on_last_frame())
        come_to_senses(player);
    // Comes after fly(): if that has ended the fright, the sprite is another one by now and is
    // left alone.
    if (ended(player, player.spr_scaredjump1)) player.sprite_index = player.spr_scaredjump2;
}

const PlayerState states[] = {{firemouth, scr_player_firemouth, other_form | kills | treads},
                              {fireass, scr_player_fireass, other_form | kills | butts | slips_away}};

}  // namespace

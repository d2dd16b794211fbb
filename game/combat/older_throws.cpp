// Slaps, and ways to get rid of a held enemy, of an earlier moveset. No move begins them any more; whoever is
// put into one of them gets through it. What becomes of the enemy, it knows itself.

#include <algorithm>
#include <cmath>

#include "game/combat/hitboxes.h"
#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"

using enum actor_state;

namespace {

// Slaps, three throws made while walking, a slam, a pummel and a throw, each a state with one
// function a frame. The throws share walk_on, which steers, walks and ends them with their
// animation; they differ in sprite and in how they treat turning. Slaps chain: a press is
// remembered for a few frames and looked at when the animation ends. The slaps' buffer and hand,
// and whether the slam has shaken the ground, are kept for each player and outlast the state.
constexpr double stomp_from = 40, dive_from = 80;  // frames of falling
constexpr double slap_speed = 4, walk_speed = 7;
constexpr double slap_remembered = 8;  // frames
constexpr double dust_at_feet = 43;

constexpr double slam_speed = 4, slam_held = 3, slam_ends = 8;  // the last two: frames of its animation
constexpr double shaken_up = -7, most_winded = 200;

bool blocked(const obj_player& player, double dx) {
    return scr_solid(player, player.x + dx, player.y) && !meets<obj_slope>(player, dx);
}

// Called every frame by the throws and the slam, so whatever follows them finds these flags in the
// same condition.
void forget_animations(obj_player& player) {
    player.jumpAnim = player.crouchAnim = true;
    player.landAnim = false;
}

// Slaps, with one hand and the other

struct Slaps {
    // Starts as if slap had just been pressed. It stops counting at 8, which means no press is
    // waiting.
    double slapbuffer = 0;  // frames since the last press
    int slaphand = 1;
};
Memory<Slaps> slaps;

// Chosen anew each frame without touching image_index, so a slap goes on at the same point when
// the player leaves the ground or starts to walk.
Sprite slapping_pose(const obj_player& player) {
    const bool one = slaps[player].slaphand > 0;
    if (!player.grounded) return one ? spr_player_slap1air : spr_player_slap2air;
    if (player.move != 0) return one ? spr_player_slaprun1 : spr_player_slaprun2;
    return one ? spr_player_slap1 : spr_player_slap2;
}

// A run that had been built up goes on: mach2 at 60 gives the state mach2, at 100 or more mach3.
// Below 35 it ends in normal or a jump.
void end_slap(obj_player& player) {
    if (player.mach2 >= 35) {
        player.state = player.mach2 >= 100 ? mach3 : mach2;
        return;
    }
    player.state = player.grounded ? normal : jump;
    if (!player.grounded) player.sprite_index = spr_player_fall;
    if (player.move != 0) player.dir = player.move;
}

void scr_player_slap(obj_player& player) {
    // The counter grows only in the air, as the test stops at grounded otherwise. From 40 up to 79
    // the slap gives way to the stomp; from 80 on it is left to finish.
    if (!player.grounded && ++player.fallinganimation >= stomp_from && player.fallinganimation < dive_from) {
        player.sprite_index = spr_player_facestomp;
        player.state = jump;
        return;
    }
    player.move = held_direction(player);
    player.landAnim = false;
    player.image_speed = 0.35;
    const bool dashes = player.sprite_index == spr_player_slapdash,
               up = player.sprite_index == spr_player_slapup;
    player.hsp =
        dashes ? player.xscale * player.movespeed : player.move * player.movespeed + rail_carry(player);
    // The dash keeps the speed it came with. Otherwise the walk gains 0.25 a frame, 4 after
    // sixteen frames, and stops at once at a wall or without a direction. It takes effect in the
    // next frame, as hsp is set before.
    if (!dashes)
        player.movespeed = player.move == 0 || blocked(player, player.hsp)
                               ? 0
                               : Approach(player.movespeed, slap_speed, 0.25);

    // Counts first and clears afterwards, so the frame of the press ends with 0. A press up to
    // seven frames old still earns another slap; after eight it is forgotten.
    if (slaps[player].slapbuffer < slap_remembered) ++slaps[player].slapbuffer;
    if (player.key_slap2 && !dashes && !up) slaps[player].slapbuffer = 0;
    if (!dashes && !up) player.sprite_index = slapping_pose(player);
    // Animation frame 1 lasts about three game frames at this speed. The check for an existing
    // hitbox keeps them from making one each.
    if (std::floor(player.image_index) == 1 && !instance_exists<obj_slaphitbox2>()) {
        auto& palm = instance_create<obj_slaphitbox2>(player.x, player.y);
        palm.playerid = player;
        if (up) palm.sprite_index = spr_player_hitboxslapup;
    }
    if (player.grounded && player.move != 0 && takes_step(player, {4, 10}) &&
        !instance_exists<obj_cloudeffect>())
        instance_create<obj_cloudeffect>(player.x, player.y + dust_at_feet);

    if (!player.on_last_frame()) return;
    if (slaps[player].slapbuffer >= slap_remembered) return end_slap(player);
    player.image_index = 0;
    slaps[player].slaphand *= -1;
    // Uses the press up, or one press could give two slaps.
    slaps[player].slapbuffer = slap_remembered;
}

// Throws while walking on

void walk_on(obj_player& player) {
    player.move = held_direction(player);
    // The facing has changed since the last frame, so the walk begins anew, at 2 on the ground and
    // 0 in the air.
    if (player.dir != player.xscale) {
        player.dir = player.xscale;
        player.movespeed = player.grounded ? 2 : 0;
        player.facehurt = false;
    }
    // In the air with momentum the facing carries the player even with no key held, losing 0.05 a
    // frame. Holding back ends that, but this frame still glides.
    const bool glides = !player.grounded && player.momemtum;
    player.hsp = (glides ? player.xscale : player.move) * player.movespeed + rail_carry(player);
    if (player.grounded) {
        player.jumpstop = false;
        player.anger = 100;
    } else {
        if (player.ladderbuffer > 0) --player.ladderbuffer;
        cut_jump(player, 5);
        bump_head(player);
    }
    if (player.move == -player.xscale) player.momemtum = false;
    // From 0 the full 7 takes fourteen frames on the ground and twice that in the air.
    if ((player.move == 0 && !glides) || blocked(player, player.hsp))
        player.movespeed = 0;
    else if (player.move != 0)
        player.movespeed = Approach(player.movespeed, walk_speed, player.grounded ? 0.5 : 0.25);
    else
        player.movespeed = Approach(player.movespeed, 0, 0.05);
    forget_animations(player);
    player.image_speed = 0.35;
    if (player.on_last_frame()) player.state = normal;
}

void scr_player_backkick(obj_player& player) {
    player.sprite_index = player.spr_backkick;
    walk_on(player);
    // Turned after walking, so walk_on notices in the next frame and starts the speed over.
    if (player.move != 0) player.xscale = player.move;
}

void scr_player_uppunch(obj_player& player) {
    player.sprite_index = player.spr_uppunch;
    walk_on(player);
    // Unlike the kick, this one doesn't turn: holding back ends it.
    if (player.move == -player.xscale) player.state = normal;
}

void scr_player_shoulder(obj_player& player) { walk_on(player); }

// Down, with the enemy overhead. The ground shakes only once in a level.

Memory<bool> slamming;

void scr_player_slam(obj_player& player) {
    player.windingAnim = std::min(player.windingAnim + 5, most_winded);
    player.move = held_direction(player);
    if (!player.grounded) player.hsp = player.move * player.movespeed;
    // Holding back or nothing costs all the speed. The facing turns only afterwards, so a turn
    // loses one frame and then gains speed again.
    if (player.move != player.xscale || scr_solid(player, player.x + player.xscale, player.y))
        player.movespeed = 0;
    else
        player.movespeed = Approach(player.movespeed, slam_speed, 0.5);
    if (player.move != 0) player.xscale = player.move;
    forget_animations(player);
    player.sprite_index = spr_player_slam;
    // The animation waits on frame 3 until the ground is reached, then runs on to frame 8, where
    // the state ends.
    player.image_speed = !player.grounded && std::floor(player.image_index) == slam_held ? 0 : 0.35;
    // Nothing in this state clears the flag again, so later slams land without shaking the
    // enemies.
    if (player.grounded && player.vsp > 0 && !slamming[player]) {
        slamming[player] = true;
        player.hsp = 0;
        camera_shake(10, 30);
        shake_enemies([](obj_baddie& enemy) {
            enemy.vsp = shaken_up;
            enemy.hsp = 0;
        });
    }
    if (player.image_index >= slam_ends) player.state = normal;
}

// These two last until somebody else ends them.

void scr_player_pummel(obj_player& player) {
    player.image_speed = 0.35;
    player.movespeed = Approach(player.movespeed, 0, 1);
    player.hsp = player.xscale * player.movespeed;
    // Any other sprite plays once and then gives way to the hold, which isn't started over.
    if (player.sprite_index != player.spr_grab && player.on_last_frame()) show(player, player.spr_grab);
}

// Changes nothing: speed, sprite and state stay as they were found.
void scr_player_throwing(obj_player&) {}

const PlayerState states[] = {{slap, scr_player_slap},
                              {backkick, scr_player_backkick, carries},
                              {uppunch, scr_player_uppunch, carries},
                              {shoulder, scr_player_shoulder, carries},
                              {slam, scr_player_slam, leaves_trail | carries},
                              {pummel, scr_player_pummel},
                              {throwing, scr_player_throwing, carries}};

}  // namespace

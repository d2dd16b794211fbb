// The M character: heavy. It brakes to a standstill before it turns, and where others dash it charges with
// its shoulder.

#include <cmath>

#include "game/combat/attacks.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/player/alternate_characters.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"

using enum actor_state;

namespace {

constexpr double videzedad_maxhsp_normal = 6, videzedad_jumpspeed = 11;
// From a standstill it takes 6 / 0.25 = 24 frames to reach full speed on the ground, and braking
// from there at 0.5 takes 12. In the air braking takes 24, so a turn comes later there.
constexpr double videzedad_accel = 0.25, videzedad_deccel = 0.5;
constexpr double videzedad_accel_air = 0.15, videzedad_deccel_air = 0.25;
constexpr double shoulderbash_mspeed_start = 12, shoulderbash_mspeed_loop = 10, shoulderbash_jumpspeed = 11;
constexpr double loses_speed_of_bash = 0.3, bash_slows_down = 0.5;  // a frame
constexpr double pound_speed = 14, pound_strength = 12;
constexpr double dust_at_feet = 38;
constexpr double animation_speed = 0.35;

void forget_lost_grab(obj_player& player) {
    // The reference may no longer find its instance and still name one. press_attack() asks
    // names_nobody(), so without this reset a grab that is gone would go on blocking the charge.
    if (!player.videzedad_grabID) player.videzedad_grabID = {};
}

void steer(obj_player& player, double acceleration, double deceleration) {
    player.move = held_direction(player);
    // Whoever a wall has stopped needn't brake to turn away from it.
    if (player.move == -player.xscale && wall_in_front(player)) player.movespeed = 0;
    if (player.move == player.xscale && player.movespeed < videzedad_maxhsp_normal)
        player.movespeed += acceleration;
    else if (player.move == 0 || (player.move == -player.xscale && player.movespeed > 0))
        player.movespeed -= deceleration;

    // Any speed from 6 to just under 7 becomes exactly 6. With the key held forward after a bash,
    // 10 falls by 0.3 a frame to 6.7 in eleven frames, and the twelfth snaps it to 6.
    if (std::floor(player.movespeed) == videzedad_maxhsp_normal) player.movespeed = videzedad_maxhsp_normal;
    if (player.movespeed > videzedad_maxhsp_normal)
        player.movespeed -= loses_speed_of_bash;
    else if (player.movespeed < 0)
        player.movespeed = 0;

    // Turning waits until the speed is 0. Holding back at speed 6 on the ground costs 0.5 a frame,
    // so the facing flips in the twelfth frame, and acceleration the other way starts in the one
    // after.
    if (player.move != 0 && player.movespeed == 0) player.xscale = player.move;
    player.hsp = player.xscale * player.movespeed;
}

Instance& leave_cloud(const obj_player& player, Kind kind) {
    Instance& cloud = instance_create(player.x, player.y - 5, kind);
    cloud.image_xscale = player.xscale;
    return cloud;
}

// Up is negative y. Neither the ground nor the state is looked at here; callers check that it
// stands, and the bash keeps its state through the jump.
void jump_up(obj_player& player, double speed) {
    scr_soundeffect(sfx_jump);
    player.vsp = -speed;
}

void press_attack(obj_player& player) {
    // A wall in front bars the charge unless it is one of these two kinds of block, which the
    // charge may start against.
    const bool has_way = !wall_in_front(player) || meets<obj_destructibles>(player, player.xscale) ||
                         meets<obj_metalblock>(player, player.xscale);
    if (!player.key_attack || !has_way || !player.videzedad_grabID.names_nobody() ||
        player.sprite_index == spr_videzedad_throw || player.cutscene)  // a portal would stop it each frame
        return;
    // The charge turns at once toward the held key, past the braking that steer() demands. The old
    // movespeed doesn't matter, since the start animation sets its own.
    if (player.move != 0) player.xscale = player.move;
    player.state = shoulderbash;
    show(player, spr_videzedad_shoulderstart);
    scr_soundeffect(sfx_shoulderbash);
}

void step_heavily(obj_player& player) {
    if (player.move != 0 && takes_step(player, {4, 11}))
        instance_create<obj_cloudeffect>(player.x, player.y + dust_at_feet);
}

void scr_player_shoulderbash(obj_player& player) {
    player.image_speed = animation_speed;  // a hit has stopped it
    // The sprite tells the phase: 12 throughout the start animation, then 0.5 less each frame, so
    // 11.5, 11, 10.5 and 10, where it stays. The held direction isn't read, so a charge can't be
    // steered.
    player.movespeed = player.sprite_index == spr_videzedad_shoulderstart
                           ? shoulderbash_mspeed_start
                           : Approach(player.movespeed, shoulderbash_mspeed_loop, bash_slows_down);
    player.hsp = player.xscale * player.movespeed;
    keep_effect<obj_chargeeffect>(player, player.chargeeffectid);

    if (ended(player, spr_videzedad_shoulderstart)) player.sprite_index = spr_videzedad_shoulderloop;
    // Letting go counts only in the loop, so a short press still plays the whole start. movespeed
    // is kept, and steer() wears it down from the next frame on.
    if (player.sprite_index == spr_videzedad_shoulderloop && !player.key_attack) {
        player.state = normal;
        player.image_index = 0;
    }

    remember_jump(player);
    // Landing makes the next jump one that can be cut short again. The test for falling keeps the
    // frame of the take-off from counting as a landing.
    if (player.grounded && player.vsp > 0) player.jumpstop = false;
    cut_jump(player);
    if (jump_waits(player) && player.grounded) jump_up(player, shoulderbash_jumpspeed);
    if (player.grounded && !player.dashcloudid)
        player.dashcloudid = leave_cloud(player, kind_of<obj_dashcloud>);
    if (wall_in_front(player)) player.state = normal;
}

const PlayerState states[] = {{shoulderbash, scr_player_shoulderbash, kills | rams}};

}  // namespace

void state_videzedad_normal(obj_player& player) {
    player.jumpstop = player.skateboarding = false;
    player.image_speed = animation_speed;
    forget_lost_grab(player);
    steer(player, videzedad_accel, videzedad_deccel);
    if (player.sprite_index != spr_videzedad_throw)
        player.sprite_index = player.hsp != 0 ? player.spr_move : player.spr_idle;

    // jump_up() leaves grounded as it was, so the check for a ledge below doesn't replace the jump
    // sprite in this same frame.
    if ((player.key_jump || jump_waits(player)) && player.grounded && player.vsp > 0) {
        jump_up(player, videzedad_jumpspeed);
        show(player, player.spr_jump);
        player.state = jump;
        leave_cloud(player, kind_of<obj_highjumpcloud2>);
    }
    if (!player.grounded && !player.key_jump) {
        player.state = jump;
        player.sprite_index = player.spr_fall;
    }
    // Comes after the jump and the ledge, so a charge that starts in the same frame replaces the
    // state they set, while the upward speed of the jump remains.
    press_attack(player);
    if (ended(player, spr_videzedad_throw)) player.sprite_index = spr_videzedad_idle;
    step_heavily(player);
}

void state_videzedad_jump(obj_player& player) {
    player.image_speed = animation_speed;
    forget_lost_grab(player);
    steer(player, videzedad_accel_air, videzedad_deccel_air);
    if (ended(player, player.spr_jump)) player.sprite_index = player.spr_fall;
    cut_jump(player);

    if (player.grounded && player.vsp > 0) {
        player.state = normal;
        leave_cloud(player, kind_of<obj_landcloud>);
    }
    // The pound needs air below, so a press in the landing frame doesn't undo the return to normal
    // above.
    if (player.key_down2 && !player.grounded) {
        player.state = bodyslam;
        player.freefallsmash = pound_strength;
        player.vsp = pound_speed;
        player.sprite_index = player.shotgunAnim ? player.spr_shotgunjump3 : player.spr_bodyslamfall;
    }
    press_attack(player);
    if (ended(player, spr_videzedad_throw)) player.sprite_index = spr_videzedad_fall;
    // After the landing: a press in this very frame is the ground's to take in the next one.
    remember_jump(player);
    if (player.ladderbuffer > 0) --player.ladderbuffer;
    if (player.key_taunt2) start_taunt(player, player.supercharged);
}

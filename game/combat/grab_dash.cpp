// The grab dash: a lunge along the facing, on the ground and in the air. It tests for nobody itself; what it
// touches knows how it is grabbed.

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double top_speed = 10;  // that it reaches by itself; a dash out of a faster run keeps its speed
constexpr double acceleration = 0.5, lunge_acceleration = 0.8;
constexpr double shot_acceleration = 0.25, shot_top_speed = 8;
constexpr double speed_after_turn = 2;
constexpr double jump_speed = -11, bump_speed = -4;
constexpr double slide_speed = 12;
constexpr double climb_speed = 6;
constexpr double slowest_cloud = 5;

constexpr int slide_frames = 25, climb_frames = 10;  // that go on without their key

// The TF character's is short and straight, and it has one each time it leaves the ground.
constexpr double tf_speed = 10, tf_running_speed = 12, tf_slow_down = 0.8;
constexpr int tf_at_full_speed = 2, tf_slows_after = 7;  // frames of its animation

// With a pistol, a shot begins one, too.
bool dashes_on_ground(const obj_player& player) {
    return player.sprite_index == player.spr_suplexdash ||
           (player.shoot && player.sprite_index == player.spr_pistolshot);
}

void speed_up(obj_player& player) {
    if (player.movespeed >= top_speed) return;
    const bool shoots = shows(player, {spr_player_pistolshot, spr_shotgun_shot});
    if (shoots && player.movespeed < shot_top_speed)
        player.movespeed += shot_acceleration;
    else
        player.movespeed += player.sprite_index == spr_player_lunge ? lunge_acceleration : acceleration;
}

// Into a long jump, which runs on; the W and N_POGO characters hop and keep dashing.
void jump_off(obj_player& player) {
    if (!player.key_jump || !player.grounded || player.key_down || player.character == M) return;
    player.jumpstop = false;
    player.vsp = jump_speed;
    if (is_any(player.character, W, N_POGO)) return;
    show(player, player.spr_longjump);
    player.state = mach2;
}

void land(obj_player& player) {
    if (!player.grounded || player.sprite_index != player.spr_suplexdashjump) return;
    if (!player.key_attack) {
        player.state = normal;
        if (player.move != player.xscale) player.movespeed = speed_after_turn;
    } else if (player.character == N_POGO) {
        player.state = pogo;
    } else if (player.character != M) {
        player.state = mach2;
    }
}

void end_animations(obj_player& player) {
    if (dashes_on_ground(player) && player.on_last_frame())
        player.state = player.key_attack && player.character != N_POGO ? mach2 : normal;
    if (ended(player, player.spr_suplexdashjumpstart)) player.sprite_index = player.spr_suplexdashjump;
}

void slide(obj_player& player) {
    if (!player.key_down || !player.grounded || player.character == W) return;
    leave_effect(player, kind_of<obj_jumpdust>);
    player.movespeed = slide_speed;
    player.crouchslipbuffer = slide_frames;
    show(player, player.spr_Sjumpcancelland);
    player.state = tumble;
    player.mask_index = spr_crouchmask;  // no wall for it is what it fits below
}

// Before the W character also metal, and before a slide that has just begun what waits for one
bool way_breaks(const obj_player& player, double ahead) {
    return meets<obj_destructibles>(player, ahead) ||
           (runs_through_metal(player) && meets<obj_metalblock>(player, ahead)) ||
           (player.state == tumble && meets<obj_rollblock>(player, ahead));
}

bool meets_wall(const obj_player& player) {
    return wall_in_front(player) && !way_breaks(player, player.xscale);
}

// False: it stands on the ledge now.
bool bumps_into_wall(obj_player& player) {
    if (takes_ledge(player)) return false;
    player.jumpstop = true;
    player.vsp = bump_speed;
    player.sprite_index = player.spr_suplexbump;
    player.state = jump;
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
    return true;
}

void climb(obj_player& player) {
    start_wall_run(player, climb_speed);
    player.grabclimbbuffer = climb_frames;
}

void meet_wall(obj_player& player) {
    const bool up_from_air = !player.grounded && wall_at(player, player.hsp) && !slope_leads_up(player);
    const bool up_from_slope = player.grounded && scr_slope(player) &&
                               wall_at(player, sign(player.hsp), -16) && !is_under_ceiling(player) &&
                               !meets<obj_metalblock>(player, player.hsp);
    if ((up_from_air || up_from_slope) && !way_breaks(player, player.hsp))
        climb(player);
    else if ((player.grounded || !player.key_attack) && meets_wall(player))
        bumps_into_wall(player);
}

void leave_cloud(obj_player& player) {
    if (player.movespeed > slowest_cloud) kick_up_cloud(player, kind_of<obj_slidecloud>);
}

void turn_back(obj_player& player) {
    if (player.move == 0 || player.move == player.xscale) return;
    player.image_index = 0;
    if (player.grounded) {
        player.state = normal;
        player.movespeed = speed_after_turn;
    } else {
        player.sprite_index = player.spr_suplexcancel;
        player.jumpAnim = true;
        player.state = jump;
        if (player.character == TF) player.TFairgrab = false;
    }
}

void dash(obj_player& player) {
    dash_ahead(player);
    speed_up(player);
    if (!player.stompAnim) cut_jump(player);
    jump_off(player);
    if (!player.grounded && dashes_on_ground(player)) show(player, player.spr_suplexdashjumpstart);
    land(player);
    end_animations(player);
    player.mask_index = spr_player_mask;
    slide(player);
    meet_wall(player);
    leave_cloud(player);
    player.image_speed = 0.35;
    turn_back(player);
    shoot_shotgun(player);
    scr_uppercut(player);
    scr_kungfu(player);
}

void dash_as_tf(obj_player& player) {
    player.mach2 = 35;
    dash_ahead(player);
    player.vsp = 0;
    if (player.image_index < tf_at_full_speed)
        player.movespeed = player.key_attack ? tf_running_speed : tf_speed;
    if (player.image_index > tf_slows_after) player.movespeed -= tf_slow_down;
    if (player.on_last_frame()) {
        player.state = normal;
        player.TFairgrab = false;
    }
    slide(player);
    if (player.key_jump && player.grounded) {
        leave_effect(player, kind_of<obj_jumpdust>);
        player.movespeed = top_speed;
        player.sprite_index = player.spr_mach2jump;
        player.vsp = jump_speed;
        player.state = mach2;
    }
    if (meets_wall(player) && !bumps_into_wall(player)) start_wall_run(player, climb_speed);
    leave_cloud(player);
    player.image_speed = 0.35;
    turn_back(player);
}

void scr_player_handstandjump(obj_player& player) {
    if (player.character == TF)
        dash_as_tf(player);
    else
        dash(player);
}

const PlayerState states[] = {
    {grabdash, scr_player_handstandjump, blurs | leaves_trail | rams | keeps_momentum}};

}  // namespace

// The rider strikes by sending his rat ahead, or on his own fists and feet while it is away.

#include <algorithm>
#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/junk.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/states.h"
#include "game/level_objects/blocks.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/transformations/brick.h"
#include "game/transformations/rider.h"

using enum actor_state;

namespace {

constexpr Sound kick("sfx_ratkick");

// Frames
constexpr double kick_lands = 5, punch_lasts = 25, rebound_lasts = 10;
// Passed to leave_blue_trail by both the punch and the ground pound.
constexpr double trail_pause = 5;

constexpr double kick_ahead = 32;
// The wall gives back two thirds of the speed, so a dash that hits at 12 comes away at 8.
constexpr double punch_slows_to = 4, punch_friction = 0.1, rebound = 1 / 1.5;
constexpr double fall_gain = 1;  // on top of gravity, and without an end
constexpr double landing_friction = 0.25, landing_speed = 3, roll_speed = 8;

// Ahead counts along his facing, so 50 lies to his left when xscale is -1. Down grows with y, and
// -20 is above him.
void bang(const obj_player& player, double ahead, double down) {
    instance_create<obj_bangeffect>(player.x + ahead * player.xscale, player.y + down);
}

// At a standstill he keeps the facing he has, since a sign of zero would leave him with none.
void face_motion(obj_player& player) {
    if (player.hsp != 0) player.xscale = player.dir = sign(player.hsp);
}

}  // namespace

// The punch: a dash that bounces off walls

namespace {

struct RiderPunch {
    // Counts down each frame and runs on below zero while the slap key prolongs the dash.
    double lasts = 0;  // frames
    // Set by the one bounce a punch may have. After it neither the slap key prolongs the punch nor
    // the down key breaks it off.
    bool has_hit_wall = false;
};
Memory<RiderPunch> punches;

}  // namespace

bool ratmount_punch(obj_player& player) {
    // The slap must be both buffered and still held. With up held, only the plain ratmount state
    // may begin a punch.
    if (player.input_buffer_slap == 0 || !player.key_slap || (player.key_up && player.state != ratmount))
        return false;
    // Emptied at once, or the same press could start another move as long as the buffer lasted.
    player.input_buffer_slap = 0;
    // Has to come before the speed is set, because the dash goes wherever xscale points: left held
    // gives -12.
    if (player.move != 0) player.xscale = player.move;
    burst(player, particle_dashcloud);
    play_own(player, sfx_suplexdash, sfx_VIZUZ_suplexdash);
    send_brick_away(player);
    show(player, spr_lonerozudev_punch);
    // This writes the whole record, so the mark of a wall hit in the last punch is cleared too.
    punches[player] = {punch_lasts};
    player.movespeed = player.xscale * rider_dashes;
    player.state = ratmountpunch;
    return true;
}

namespace {

// Tests the path by this frame's hsp. The new speed reaches hsp only when the state runs again.
void bounce_off_wall(obj_player& player) {
    if (punches[player].has_hit_wall || !is_stopped(player, player.hsp)) return;
    play_own(player, sfx_wallimpact, sfx_VIZUZ_wallimpact);
    rumble(player, 0.4, 0.2);
    instance_create<obj_bangeffect>(player.x + player.hsp, player.y);
    // The longer timer is replaced: whatever was left of the 25 frames, 10 remain after the
    // bounce.
    punches[player] = {rebound_lasts, true};
    player.movespeed *= -rebound;
}

void scr_player_ratmountpunch(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.movespeed;
    // The animation keeps pace with the dash: full speed at 12, two thirds of it at 8 after a
    // bounce.
    player.image_speed = std::abs(player.movespeed) / rider_dashes;
    player.landAnim = false;
    player.sprite_index = spr_lonerozudev_punch;
    leave_blue_trail(player, trail_pause);
    // On the ground 25 frames take the dash from 12 to 9.5. A bounce leaves xscale alone, so -8
    // then creeps towards 4 on the side of the wall and is still about -7 when the rebound ends.
    // In the air nothing slows him.
    if (player.grounded)
        player.movespeed = Approach(player.movespeed, player.xscale * punch_slows_to, punch_friction);

    // The count is taken first, whatever the keys say. Without a bounce, holding slap keeps the
    // dash going past its time; after one, it ends by itself and he turns to face the way he
    // flies.
    if (--punches[player].lasts < 0 && (!player.key_slap || punches[player].has_hit_wall)) {
        face_motion(player);
        player.sprite_index = spr_lonerozudev_walk;
        player.state = ratmount;
    }
    bounce_off_wall(player);
    // These come last so that they override the return to ratmount above. A low ceiling makes him
    // crouch even after a bounce, while the down key counts only before one.
    if (has_to_crawl(player) || (player.key_down && player.grounded && !punches[player].has_hit_wall))
        player.state = ratmountcrouch;
    else if (player.key_down && !punches[player].has_hit_wall)
        ratmount_pound(player);
}

}  // namespace

// The kick sends the rat ahead, rolled up. He hangs in its wake for a moment.

bool ratmount_kickbrick(obj_player& player) {
    // Without the rat there is nothing to kick, so the press stays in the buffer for another move
    // to use.
    if (player.input_buffer_slap == 0 || !player.key_shoot2 || !player.brick) return false;
    player.input_buffer_slap = 0;
    scr_soundeffect(kick);
    auto& ball = instance_create<obj_brickball>(player.x + kick_ahead * player.xscale, player.y);
    ball.image_xscale = player.xscale;
    ball.xoffset = kick_ahead;
    player.brick = false;
    // Here the timer only delays the bang in push_off; unlike the jump, the kick doesn't hold him
    // still.
    player.rozudevkicktimer = kick_lands;
    show(player, spr_lonerozudev_kick);
    // The kick shares its state with the pound and the jump off the rat. The sprite shown tells
    // them apart, so it has to be set along with the state.
    player.state = ratmountgroundpound;
    return true;
}

// The ground pound. It goes on through blocks that break, and rolls down hills.

void ratmount_pound(obj_player& player) {
    jump_off_brick(player);
    // The state sets hsp from movespeed each frame, so his present speed, sign included, must be
    // handed over or he would lose it.
    player.movespeed = player.hsp;
    // push_off counts only from values above zero, so this leaves no blow pending from an earlier
    // kick.
    player.rozudevkicktimer = -1;
    show(player, spr_lonerozudev_groundpoundstart);
    player.state = ratmountgroundpound;
}

namespace {

// Tells whether the pound ends here. Rising or still, he hasn't landed.
bool lands(const obj_player& player) {
    if (!player.grounded || player.vsp <= 0) return false;
    // Looks as far as this frame's fall, a little beyond it, and 10 pixels down. At a vsp of 14
    // that is 14, 16 and 10. A breakable block or a rail at any of them means that he isn't
    // stopped yet.
    for (double down : {player.vsp, player.vsp + 2, 10.0})
        if (meets<obj_destructibles>(player, 0, down) || meets<obj_grindrail>(player, 0, down)) return false;
    return true;
}

void fall_like_a_stone(obj_player& player) {
    if (ended(player, spr_lonerozudev_groundpoundstart)) show(player, spr_lonerozudev_groundpound);
    player.vsp += fall_gain;
    if (!lands(player)) return;
    // A slope right underfoot turns the landing into a run at 8. With a positive image_xscale he
    // faces left and gets -8, and the landing pose and shake are skipped.
    if (const auto* slope = instance_place<obj_slope>(player, player.x, player.y + 1)) {
        player.xscale = -sign(slope->image_xscale);
        player.movespeed = player.xscale * roll_speed;
        player.state = ratmount;
        leave_effect(player, kind_of<obj_jumpdust>);
        return;
    }
    // With a direction held he starts again from 3 that way; otherwise he keeps his speed and
    // brakes in the frames that follow.
    if (player.move != 0) player.movespeed = player.move * landing_speed;
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    // This sprite marks the landed phase. From the next frame on the state waits for it to end and
    // no longer makes him fall.
    show(player, spr_lonerozudev_groundpoundland);
    player.jumpAnim = true;
    player.jumpstop = false;
    camera_shake(5, 15);
    create_particle(player.x, player.y + 3, particle_groundpound);
}

// Off the back of the rat that he drops, or after the one that he has kicked
void push_off(obj_player& player) {
    const bool jumps = player.sprite_index == spr_lonerozudev_jumpstart;
    // From 5 the count reaches zero on the fifth call, and the blow comes just once, since zero is
    // not counted further.
    if (player.rozudevkicktimer > 0 && --player.rozudevkicktimer == 0) {
        jumps ? bang(player, 0, -20) : bang(player, 50, 20);
        if (jumps) player.vsp = rider_jumps;
    }
    // He hangs still for the four calls before the blow. On the fifth the timer is zero, so the
    // jump speed of -11 stays and hsp, taken from movespeed, moves him again.
    if (jumps && player.rozudevkicktimer > 0) player.hsp = player.vsp = 0;
    if (!player.on_last_frame()) return;
    face_motion(player);
    player.sprite_index = jumps             ? spr_lonerozudev_jump
                          : player.grounded ? spr_lonerozudev_idle
                                            : spr_player_ratmountgroundpoundfall;
    player.state = ratmount;
}

void scr_player_ratmountgroundpound(obj_player& player) {
    // Once he has the rat back, no phase of this state goes on. Hence the kick and the jump off
    // its back must clear brick as they enter.
    if (player.brick) return rider_falls(player);
    player.move = held_direction(player);
    player.hsp = player.movespeed;
    player.image_speed = 0.35;
    leave_blue_trail(player, trail_pause);
    const bool landed = player.sprite_index == spr_lonerozudev_groundpoundland;
    // After landing with a direction held he gains 0.25 a frame, so from 3 he needs 20 frames to
    // walk at 8. Otherwise it is 0.5, which also brings him to rest when no direction is held.
    player.movespeed = Approach(player.movespeed, player.move * rider_walks,
                                landed && player.move != 0 ? landing_friction : rider_steers);
    // Any sprite but the landing, the kick and the jump counts as falling.
    if (!landed && !shows(player, {spr_lonerozudev_kick, spr_lonerozudev_jumpstart})) {
        fall_like_a_stone(player);
    } else if (!landed) {
        push_off(player);
    } else if (player.on_last_frame()) {
        face_motion(player);
        player.state = ratmount;
    }
}

// Nothing starts what follows: the rat snaps at something, keeps it in its mouth and spits it out.

void scr_player_ratmountattack(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.movespeed;
    // Holds him at his height in the air; only the jump below replaces it.
    player.vsp = 0;
    player.image_speed = 0.35;
    // On the ground he works up to 10 by 0.5 a frame, so 6 takes 8 frames. In the air he has 10 at
    // once.
    player.movespeed = player.xscale * (player.grounded ? Approach(std::abs(player.movespeed), 10, 0.5) : 10);
    // One jump out of the attack, until doublejump is cleared elsewhere.
    if (player.key_jump && !player.doublejump) {
        player.doublejump = true;
        player.jumpstop = false;
        player.vsp = rider_jumps;
        player.sprite_index = spr_player_ratmountwalljump;
        player.state = ratmountjump;
    } else if (player.on_last_frame()) {
        player.state = ratmount;
    }
    if (is_walled(player, player.xscale)) takes_ledge(player);
}

void scr_player_ratmountspit(obj_player& player) {
    player.hsp = player.vsp = 0;
    player.image_speed = 0.6;
    carry_in_mouth(player);
    if (!player.on_last_frame()) return;
    player.state = ratmount;
    // Let go of only now, because carry_in_mouth needs the prey in each frame of the animation.
    player.ratgrabbedID = {};
}

const PlayerState states[] = {
    {ratmountpunch, scr_player_ratmountpunch, kills | rams | signed_speed},
    {ratmountgroundpound, scr_player_ratmountgroundpound, kills | signed_speed},
    {ratmountattack, scr_player_ratmountattack, blurs | rams | signed_speed},
    {ratmountspit, scr_player_ratmountspit},
};

}  // namespace

// If the prey no longer exists, the reference is dropped. What isn't an enemy is cast to junk
// unchecked, so ratgrabbedID may hold nothing but these two kinds.
void carry_in_mouth(obj_player& player) {
    Instance* prey = player.ratgrabbedID.get();
    if (!prey)
        player.ratgrabbedID = {};
    else if (is_a<obj_baddie>(*prey))
        scr_enemy_ratgrabbed(static_cast<obj_baddie&>(*prey));
    else
        static_cast<obj_junk&>(*prey).ride_in_mouth(player);
}

// The taunt, from the rat's back only

void ratmount_dotaunt(obj_player& player) {
    if (!player.key_taunt2 || player.state == taunting || !player.brick || player.gusdashpadbuffer > 0)
        return;
    player.tauntstoredisrozudev = true;
    scr_dotaunt(player);
}

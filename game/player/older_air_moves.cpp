// Moves in the air that no key starts any more. Whoever is put into one of them still gets through it.

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double acceleration = 0.5, top_speed = 6, speed_after_turn = 2;
constexpr double high_jump_speed = -14, jump_speed = -9;
constexpr double dive_start = -7;
constexpr double pounds_beyond = 15;  // a face stomp that falls faster

constexpr double fall_speed = 4, running_fall_speed = 10;
constexpr double slam_hop = -7, slam_stun = 200;

// A sound that still plays is left alone, so scr_player_machfreefall() can ask for it in every
// frame without piling up copies.
void play_softly(Sound sound) {
    if (!audio::playing(sound)) sfx_gain(audio::play(sound, {.gain = 0.7}));
}

// The speed matters because grounded keeps last frame's answer until the player moves: once
// jump_from_ground() has set a negative vsp, this is false although grounded still holds.
bool lands(const obj_player& player) { return player.grounded && player.vsp > 0; }

// Changes the state on the ground, with the next jump's animation ready.
void land_in(obj_player& player, actor_state state) {
    player.state = state;
    player.jumpAnim = true;
    player.jumpstop = false;
    player.image_index = 0;
}

void jump_from_ground(obj_player& player, actor_state state, double vsp) {
    land_in(player, state);
    player.vsp = vsp;
    play_softly(player.character == W ? sfx_VIZUZ_jump : sfx_jump);
}

// Takes the landing only while a jump press waits. Its callers run it after their own landing
// code, so that grabdash replaces the state they chose.
void land_in_handstand(obj_player& player) {
    if (!lands(player) || !jump_waits(player)) return;
    land_in(player, grabdash);
    player.sprite_index = spr_player_hanstandjump;
    player.stompAnim = false;
    player.hsp = 0;
    create_particle(player.x, player.y, particle_landcloud);
}

// The double jump, and the high jump that it leads to

void steer(obj_player& player) {
    player.move = held_direction(player);
    // With momentum the player keeps flying the way it faces, whatever is held; without it the
    // keys decide, and letting go of them stops it at once.
    player.hsp = (player.momemtum ? player.xscale : player.move) * player.movespeed;
    if (player.move == 0 && !player.momemtum) player.movespeed = 0;
    if (player.move != 0 && player.movespeed < top_speed) player.movespeed += acceleration;
    if (player.move != 0 && scr_solid(player, player.x + player.move, player.y) &&
        !meets<obj_slope>(player, sign(player.hsp)))
        player.movespeed = 0;
    // The turn is noticed a frame late, because end_flight() sets xscale after this. Turning at
    // speed 6 without momentum gives two frames of 6 the other way, then movespeed drops to 2 for
    // the third.
    if (player.dir != player.xscale) {
        player.dir = player.xscale;
        player.movespeed = speed_after_turn;
    }
}

void fly(obj_player& player) {
    steer(player);
    player.landAnim = true;
    if (player.vsp < 0) halve_jump(player);
    if (player.ladderbuffer > 0) --player.ladderbuffer;
    if (player.jumpAnim) bump_head(player);
}

void end_flight(obj_player& player) {
    if (player.move != 0) player.xscale = player.move;
    player.image_speed = 0.35;
    // A jump that has just begun on the ground is still grounded here, so it can't turn into a
    // dive in the same frame.
    if (player.grounded || !player.key_down) return;
    player.mach2 = 0;
    player.image_index = 0;
    player.vsp = dive_start;
    player.state = freefallprep;
}

void scr_player_secondjump(obj_player& player) {
    fly(player);
    // A press counts for the next seven frames: it sets the buffer to 0 below, age_presses() makes
    // that 1 in the same frame, and 7 still passes the test.
    if (lands(player) && player.input_buffer_highjump < 8 && !player.key_attack && !player.key_down) {
        instance_create<obj_highjumpcloud1>(player.x, player.y);
        jump_from_ground(player, highjump, high_jump_speed);
        create_particle(player.x, player.y, particle_landcloud);
    }
    // Asks again on purpose: after a high jump has begun above, vsp is -14 and lands() is false,
    // so highjump isn't overwritten with normal.
    if (lands(player)) {
        if (player.key_attack) player.landAnim = false;
        player.input_buffer_highjump = 0;
        land_in(player, normal);
        instance_create<obj_landcloud>(player.x, player.y);
    }
    if (player.key_jump) player.input_buffer_highjump = 0;

    player.sprite_index = player.jumpAnim ? spr_player_secondjump1 : spr_player_secondjump2;
    if (ended(player, spr_player_secondjump1)) player.jumpAnim = false;
    end_flight(player);
}

void scr_player_highjump(obj_player& player) {
    fly(player);
    if (lands(player)) {
        if (player.key_attack) player.landAnim = false;
        land_in(player, normal);
        // The landing is complete before the press is looked at, so a plain landing ends in
        // normal, while a waiting press turns it into a jump at -9 in the same frame.
        if (jump_waits(player) && !player.key_attack && !player.key_down)
            jump_from_ground(player, jump, jump_speed);
    }
    remember_jump(player);

    player.sprite_index = player.jumpAnim ? spr_player_Sjumpstart : spr_player_Sjump;
    if (ended(player, spr_player_Sjumpstart)) player.jumpAnim = false;
    end_flight(player);
}

// Head first

bool hits_ground(const obj_player& player) {
    // Breakable blocks one pixel below don't count as ground, unless a metal block is there too.
    // Over them the stomp goes on instead of ending in freefallland.
    return lands(player) && (!meets<obj_destructibles>(player, 0, 1) || meets<obj_metalblock>(player, 0, 1));
}

void scr_player_facestomp(obj_player& player) {
    player.move = held_direction(player);
    player.jumpAnim = false;
    player.hsp = player.move * player.movespeed;
    // The reset comes before the acceleration: whoever pushes on against a wall ahead ends each
    // frame at 0.5, not 0. Only turning round, tested last, leaves 0.
    if (scr_solid(player, player.x + player.xscale, player.y) || player.move == 0) player.movespeed = 0;
    if (player.move != 0 && player.movespeed < top_speed) player.movespeed += acceleration;
    if (player.move == -player.xscale) player.movespeed = 0;

    // The later change wins. Letting go of down gives jump, a fall faster than 15 makes it a
    // bodyslam, touching the ground overrides both, and the handstand below can still replace
    // that.
    if (!player.key_down) player.state = jump;
    player.landAnim = true;
    if (player.vsp > pounds_beyond) player.state = bodyslam;
    if (hits_ground(player)) {
        land_in(player, freefallland);
        create_particle(player.x, player.y, particle_landcloud);
    }
    player.sprite_index = spr_player_facestomp;
    if (player.move != 0) player.xscale = player.move;
    player.image_speed = 0.35;
    land_in_handstand(player);
    remember_jump(player);
}

// Out of a run, into a heavy slam

void bump_into_wall(obj_player& player) {
    if (!scr_solid(player, player.x + player.xscale, player.y)) return;
    bounce_off(player, 2.5, 2.5);
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
}

void slam_down(obj_player& player) {
    // A waiting jump press leaves the landing to land_in_handstand(), which runs after this, so
    // there is no slam, no shaking and no stunned enemy.
    if (!player.grounded || jump_waits(player)) return;
    camera_shake(20, 40);
    player.state = freefallland;
    player.jumpstop = false;
    player.image_index = 0;
    instance_create<obj_bangeffect>(player.x, player.y + 35);
    create_particle(player.x, player.y, particle_landcloud);
    shake_enemies([](obj_baddie& enemy) {
        enemy.state = hit;
        enemy.image_index = 0;
        enemy.vsp = slam_hop;
        enemy.hsp = 0;
        enemy.stunned = slam_stun;
    });
}

void scr_player_machfreefall(obj_player& player) {
    // Uses the movespeed and move of the last frame, as both are renewed only below. With mach2
    // set the fall keeps to the way the player faces, at 10; otherwise it follows the keys at 4.
    player.hsp = (player.mach2 ? player.xscale : player.move) * player.movespeed;
    player.movespeed = player.mach2 ? running_fall_speed : fall_speed;
    player.move = held_direction(player);
    player.sprite_index = player.spr_machfreefall;
    bump_into_wall(player);
    slam_down(player);
    play_softly(sfx_mach2);
    land_in_handstand(player);
    remember_jump(player);
    player.image_speed = 0.5;
}

const PlayerState states[] = {
    {secondjump, scr_player_secondjump},
    {highjump, scr_player_highjump},
    {facestomp, scr_player_facestomp, attacks},
    {machfreefall, scr_player_machfreefall, kills | attacks | leaves_trail},
};

}  // namespace

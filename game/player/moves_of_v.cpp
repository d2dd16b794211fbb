// The V character's revolver, dynamite and boots

#include <algorithm>
#include <cmath>

#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/player/alternate_characters.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double weapon_speed = 0.4;  // of the animations
constexpr double slow_down = 0.1;
constexpr double speed_after_shot = 2, run_speed = 6;
constexpr double throw_speed = 6, throw_up = -6, recoil = -5;  // off its feet

// In boots
constexpr double speed_after_turn = 2, acceleration = 0.35, top_speed = 20, speed_beyond_top = 14;
constexpr double speed_with_lines = 12, jump_speed = -11;

// The movespeed given here is the stick's; the player's own is left to the caller. The stick and
// the player refer to each other, and dynamite_inst is what throws() looks at to allow one stick
// at a time.
void throw_dynamite(obj_player& player, double movespeed) {
    show(player, spr_playerV_dynamitethrow);
    player.state = dynamite;
    auto& stick = instance_create<obj_dynamite>(player.x, player.y);
    stick.image_xscale = player.xscale;
    stick.movespeed = movespeed;
    stick.vsp = throw_up;
    stick.playerid = player;
    player.dynamite_inst = stick;
}

bool throws(const obj_player& player) { return player.key_shoot2 && !player.dynamite_inst; }

void throw_if_asked(obj_player& player, double movespeed) {
    if (!throws(player)) return;
    if (player.move == 0) player.movespeed = 0;
    throw_dynamite(player, movespeed);
}

// No shot yet: scr_player_revolver() fires once the key is let go.
void draw_revolver(obj_player& player) {
    show(player, spr_playerV_revolverstart);
    player.state = revolver;
}

void fire_revolver(const obj_player& player) {
    auto& bullet = instance_create<obj_shotgunbullet>(player.x + 20 * player.xscale, player.y + 20);
    bullet.is_solid = false;
    bullet.image_xscale = player.xscale;
    scr_soundeffect(sfx_gunshot);
}

// Up a slope, the recoil doesn't take him off his feet.
bool stands(const obj_player& player) { return player.grounded && player.vsp > 0; }

// Only the ground slows him, by 0.1 a frame; in the air movespeed stays as it is.
void glide_on_ground(obj_player& player) {
    if (stands(player) && player.movespeed > 0) player.movespeed -= slow_down;
}

// The crouch mask means that he went into the move ducked. The pose is set after start_crouch(),
// so that its choice of sprite doesn't stand.
void stand(obj_player& player) {
    player.state = normal;
    if (player.mask_index != spr_crouchmask) return;
    start_crouch(player);  // at once, or he would be up in the ceiling for a moment
    player.crouchAnim = false;
    player.sprite_index = player.spr_crouch;
}

// Running on takes both the held key and a speed of at least 6; at 5.9 he stops even with the key
// down.
void run_on_or_stand(obj_player& player) {
    if (player.key_attack && player.movespeed >= run_speed)
        player.state = mach2;
    else
        stand(player);
}

void scr_player_revolver(obj_player& player) {
    player.hsp = player.xscale * player.movespeed + rail_carry(player);
    player.landAnim = false;
    glide_on_ground(player);

    if (ended(player, spr_playerV_revolverstart)) player.sprite_index = spr_playerV_revolverhold;
    // Fires on release, also during the draw, so a tap shoots at once and holding the key delays
    // the shot. The new sprite is in neither phase listed here, which limits each draw to one
    // bullet.
    if (shows(player, {spr_playerV_revolverhold, spr_playerV_revolverstart}) && !player.key_slap) {
        show(player, player.grounded ? spr_playerV_revolvershoot : spr_playerV_airrevolver);
        fire_revolver(player);
    }
    if (ended(player, spr_playerV_revolvershoot)) {
        // Shown before stand(), because a crouching player gets the crouch sprite instead and that
        // one has to win.
        show(player, spr_playerV_revolverend);
        stand(player);
        player.movespeed = speed_after_shot;
    }
    // The shot in the air ends on landing or with its animation, whichever comes first, and a fast
    // run may then go on. Shots from shoot_revolver_in_air() enter the state here, with the bullet
    // already fired.
    if (player.sprite_index == spr_playerV_airrevolver && (stands(player) || player.on_last_frame())) {
        run_on_or_stand(player);
        if (player.on_last_frame() && player.state == normal) player.image_index = 0;
    }
    player.image_speed = weapon_speed;
}

void scr_player_dynamite(obj_player& player) {
    // On the ground he stands still to throw, moved only by a rail; in the air hsp keeps the value
    // he came with.
    if (stands(player)) player.hsp = rail_carry(player);
    glide_on_ground(player);
    player.landAnim = false;
    if (ended(player, spr_playerV_dynamitethrow)) {
        // Only a throw in the air can lead back into the run, since on the ground hsp was reduced
        // to the rail's pull.
        if (player.key_attack && player.hsp != 0 && !stands(player))
            player.state = mach2;
        else
            stand(player);
    }
    player.image_speed = weapon_speed;
}

// Boots. Nothing in the game puts them on.

void jump_in_boots(obj_player& player) {
    if (!player.stompAnim) cut_jump(player);
    // With a ceiling one pixel above, the rise ends and he starts to fall. Setting jumpstop makes
    // this happen once per jump; the take-off below clears it and sets jumpAnim to arm the test
    // again.
    if (!player.jumpstop && player.jumpAnim && meets<obj_solid>(player, 0, -1)) {
        player.vsp = player.grav;
        player.jumpstop = true;
    }
    if (!jump_waits(player) || !player.grounded || player.key_down) return;
    scr_soundeffect(sfx_jump);
    player.vsp = jump_speed;
    player.jumpstop = false;
    player.jumpAnim = true;
    show(player, spr_playerV_bootsjump);
    leave_effect(player, kind_of<obj_highjumpcloud2>);
}

// On the frame of a take-off he is still grounded but vsp is negative, so neither branch applies
// and the jump sprite survives. On touching down, the landing plays to its last frame before
// standing or walking is shown.
void show_boots(obj_player& player) {
    if (!player.grounded) {
        if (player.sprite_index != spr_playerV_bootsjump || player.on_last_frame())
            player.sprite_index = spr_playerV_bootsfall;
    } else if (player.vsp > 0) {
        if (shows(player, {spr_playerV_bootsjump, spr_playerV_bootsfall}))
            show(player, spr_playerV_bootsland);
        if (player.sprite_index != spr_playerV_bootsland || player.on_last_frame())
            player.sprite_index = player.move == 0 ? spr_playerV_bootsidle : spr_playerV_bootsmove;
    }
}

void speed_up_in_boots(obj_player& player) {
    player.image_speed = 0.35;
    if (!player.grounded) return;
    if (player.move == 0) {
        player.movespeed = 0;
        return;
    }
    player.movespeed += acceleration;
    // Reaching 20 drops the speed to 14. From 14, seventeen frames of 0.35 give 19.95, and the
    // eighteenth would give 20.3 and starts again at 14.
    if (std::floor(player.movespeed) == top_speed) player.movespeed = speed_beyond_top;
    if (player.movespeed > top_speed) player.movespeed -= slow_down;
    // Below 6 the animation keeps 0.35, between 6 and 8 it runs at 0.45, and at exactly 6 or from
    // 8 up at 0.6.
    if (player.movespeed >= 6) player.image_speed = player.movespeed > 6 && player.movespeed < 8 ? 0.45 : 0.6;
    leave_dash_cloud(player, kind_of<obj_dashcloud>);
}

void scr_player_boots(obj_player& player) {
    // Uses the direction and speed left by the previous frame, as both are worked out further
    // down. A turn made below is likewise noticed through dir one frame later, and sets the speed
    // to 2.
    player.hsp = player.move * player.movespeed;
    if (player.dir != player.xscale) {
        player.dir = player.xscale;
        player.movespeed = speed_after_turn;
    }
    player.move = held_direction(player);
    jump_in_boots(player);
    if (player.move != 0) player.xscale = player.move;
    if (wall_in_front(player)) player.movespeed = 0;
    show_boots(player);
    // Not final: a slide, a throw or a draw further down replaces this state, and the last of them
    // to apply wins.
    if (!player.key_attack) player.state = normal;
    speed_up_in_boots(player);

    if (player.key_down && player.movespeed > speed_with_lines) {
        show(player, spr_playerV_divekickstart);
        player.grav = 0.5;
        player.state = crouchslide;
    }
    if (player.key_shoot2) {
        throw_dynamite(player, throw_speed);
        player.dynamite_inst = {};  // so the next throw needn't wait for it
    }
    if (player.key_slap2) {
        draw_revolver(player);
        player.vsp = recoil;
    }
    if (player.movespeed == speed_with_lines) keep_effect<obj_speedlines>(player, player.speedlineseffectid);
}

const PlayerState states[] = {
    {revolver, scr_player_revolver}, {dynamite, scr_player_dynamite}, {boots, scr_player_boots}};

}  // namespace

// The first speed is for the stick, not for him. With both keys pressed the stick still flies, but
// the draw comes second and its state is the one that stays.
void use_v_weapons(obj_player& player, double throw_movespeed, bool may_draw) {
    if (player.character != V) return;
    throw_if_asked(player, throw_movespeed);
    if (!player.key_slap2 || !may_draw) return;
    if (player.move == 0) player.movespeed = 0;
    draw_revolver(player);
}

void use_v_weapons_in_air(obj_player& player) {
    if (player.character != V) return;
    throw_if_asked(player, throw_speed);
    if (ended(player, spr_playerV_superjump))
        create_particle(player.x, player.y + 25, particle_explosionpuff);
    // Holding up keeps the slap key from shooting.
    if (player.key_slap2 && !player.key_up) shoot_revolver_in_air(player);
}

void use_v_weapons_running(obj_player& player) {
    if (player.character != V) return;
    if (player.key_slap2 && !player.key_up) shoot_revolver_in_air(player);
    if (!throws(player)) return;
    // The stick gets 4 more than his own speed, so that it flies ahead of him: 12 when he runs at
    // 8. The throw also lifts him off the ground.
    throw_dynamite(player, player.movespeed + 4);
    player.vsp = recoil;
}

// Skips the draw: the bullet leaves at once, and the sprite set here keeps scr_player_revolver()
// from firing a second one.
void shoot_revolver_in_air(obj_player& player) {
    show(player, spr_playerV_airrevolver);
    player.vsp = recoil;
    player.state = revolver;
    fire_revolver(player);
}

// Aiming and shooting with a pistol

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"

using enum actor_state;

namespace {

// Aiming holds the player still with the pistol raised, and a shot passes through shoot_with into
// the second state, in which he keeps his speed and facing until the animation ends. Both handlers
// run their checks in sequence and let a later one overwrite the state that an earlier one has
// chosen, so the order of the checks is their priority.
constexpr double top_speed = 10, gains_speed = 0.15;
constexpr double jump_speed = -11, bump_up = -4;
constexpr double into_slide = 3;

void shoot_with(obj_player& player, Sprite sprite) {
    show(player, sprite);
    player.state = pistol;
    player.shoot = true;
}

void scr_player_pistolaim(obj_player& player) {
    player.mach2 = player.hsp = player.movespeed = 0;
    player.jumpAnim = player.crouchAnim = true;
    player.landAnim = false;
    player.move = held_direction(player);
    const bool diagonal = player.move != 0;

    player.sprite_index = diagonal ? spr_player_aimdiagonal : spr_player_aimup;
    // Freezes the animation on its last frame, with the pistol up.
    player.image_speed = player.on_last_frame() ? 0 : 0.45;
    if (diagonal) player.xscale = player.move;
    // Letting go of up ends the aiming, but a shot in the same call still wins and goes straight
    // ahead.
    if (!player.key_up) {
        player.state = normal;
        player.image_index = 0;
    }
    if (player.key_shoot2)
        shoot_with(player, !player.key_up ? spr_player_pistol
                           : diagonal     ? spr_player_shootdiagonal
                                          : spr_player_shootup);
    // Checked last: without ground he falls, whatever was chosen above.
    if (!player.grounded) {
        player.sprite_index = spr_player_fall;
        player.state = jump;
    }
}

// It goes on running meanwhile.

void hit_wall(obj_player& player) {
    // takes_ledge is asked last, so only when a wall that doesn't break is in the way.
    if (!wall_in_front(player) || meets<obj_destructibles>(player, player.xscale) || takes_ledge(player))
        return;
    player.jumpstop = true;
    player.state = jump;
    player.vsp = bump_up;
    player.sprite_index = player.spr_suplexbump;
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
}

void turn_back(obj_player& player) {
    if (player.move != -player.xscale || player.state == bump) return;
    player.image_index = 0;
    player.grav = 0.5;
    if (player.grounded) {
        player.state = normal;
        return;
    }
    player.sprite_index = player.spr_suplexcancel;
    player.jumpAnim = true;
    player.state = jump;
}

void scr_player_pistol(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.xscale * player.movespeed;
    // Compared before adding, so the speed can end slightly above 10: from 0 it stops growing at
    // 10.05 after 67 calls.
    if (player.movespeed < top_speed) player.movespeed += gains_speed;

    // Only a default, which the jump, the wall, the slide and the turn below may replace.
    if (player.on_last_frame()) player.state = player.grounded && player.key_attack ? mach2 : normal;
    if (player.key_jump && player.grounded && !player.key_down) {
        player.jumpstop = false;
        player.vsp = jump_speed;
        player.state = tumble;
        player.sprite_index = player.spr_mach2jump;
    }
    hit_wall(player);
    if (player.key_down && player.grounded && global.attackstyle != 2) {
        player.grav = 0.5;
        player.sprite_index = player.spr_crouchslip;
        player.state = crouchslide;
        // Added on top of the running speed: 10 becomes 13.
        player.movespeed += into_slide;
    }
    turn_back(player);
    player.image_speed = 0.35;
    if (std::abs(player.hsp) > 4) kick_up_cloud(player, kind_of<obj_slidecloud>);
}

const PlayerState states[] = {{pistolaim, scr_player_pistolaim}, {pistol, scr_player_pistol, low}};

}  // namespace

// Skidding to a halt, or into a turn, after a run

#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"

using enum Character;
using enum actor_state;

namespace {

// A skid from 12 counts as stopped once its speed is below 1: after 28 frames it is 12 - 11.2 =
// 0.8.
constexpr double friction = 0.4;
constexpr double speed_after_turn = 8, launch_speed = 14;
constexpr double launch_frames = 20;  // in which a launched player can't help running on

bool turns(const obj_player& player) {
    return shows(player, {player.spr_machslideboost, player.spr_mach3boost});
}

// A turn that ends in the air waits in its last pose for the ground. Only P has poses for that.
void show_turn(obj_player& player) {
    player.landAnim = false;
    player.image_speed = 0.35;
    if (!turns(player) || !player.on_last_frame()) return;
    // Others freeze on the last frame, on the ground or not. In the air P changes to a fall
    // sprite, which turns() doesn't list, so the change happens once per turn.
    if (player.character != P)
        player.image_speed = 0;
    else if (!player.grounded)
        player.sprite_index = player.sprite_index == player.spr_mach3boost ? spr_player_machslideboost3fall
                                                                           : spr_player_machslideboostfall;
}

// The slide on the face after a fall shows the hero's sprite, whoever slides.
void come_to_rest(obj_player& player) {
    // Any speed below 1 counts as rest, since floor(0.8) is 0. The turning poses and
    // machslidestart aren't listed: a turn has to finish in end_turn, and the start pose has to
    // play out first.
    if (std::floor(player.movespeed) > 0 ||
        !shows(player, {player.spr_machslide, player.spr_crouchslide, spr_player_crouchslide}))
        return;
    player.state = normal;
    player.image_index = 0;
    player.machslideAnim = player.sprite_index == player.spr_machslide;
    player.movespeed = 0;
}

// Runs after come_to_rest, so in a frame where both apply, bump replaces normal.
void hit_wall(obj_player& player) {
    if (!meets<obj_solid>(player, player.xscale) ||
        !shows(player, {player.spr_machslide, player.spr_machslidestart}))
        return;
    show(player, player.spr_wallsplat);
    player.state = bump;
}

// The fall sprite ends the turn on the first grounded frame, without waiting for an animation.
bool turn_ends(const obj_player& player, Sprite turn, Sprite fall) {
    return player.grounded && (ended(player, turn) || player.sprite_index == fall);
}

void end_turn(obj_player& player) {
    if (turn_ends(player, player.spr_machslideboost, spr_player_machslideboostfall)) {
        player.hsp = 0;
        show(player, player.spr_mach);  // not the braking pose, turned round, for a frame
        player.xscale = -player.xscale;
        player.movespeed = speed_after_turn;
        player.state = mach2;
    }
    // Resumes at 12, or at 14 if a launch is pending. The launch is used up here, so the next turn
    // doesn't get it again.
    if (turn_ends(player, player.spr_mach3boost, spr_player_machslideboost3fall)) {
        player.xscale = -player.xscale;
        player.state = mach3;
        if (player.launch) {
            show(player, player.spr_dashpadmach);
            player.movespeed = launch_speed;
            player.launched = true;
            player.launch = false;
            player.launch_buffer = launch_frames;
        } else {
            show(player, player.spr_mach4);
            player.hsp = 0;
            player.movespeed = full_speed;
        }
    }
}

// Counts on come_to_rest having set movespeed to exactly 0 in this frame; friction alone might
// step from 0.2 to -0.2.
void get_up_with_sore_face(obj_player& player) {
    if (player.sprite_index != spr_player_crouchslide || player.movespeed != 0 || !player.grounded) return;
    player.facehurt = true;
    player.state = normal;
    player.sprite_index = player.spr_facehurtup;
}

void scr_player_machslide(obj_player& player) {
    player.hsp = player.xscale * player.movespeed + rail_carry(player);
    player.move = held_direction(player);
    // Can take the speed below zero once, by at most 0.4, and then stops. hsp above still uses the
    // value before friction.
    if (player.movespeed >= 0) player.movespeed -= friction;
    if (ended(player, player.spr_machslidestart)) player.sprite_index = player.spr_machslide;
    show_turn(player);
    come_to_rest(player);
    hit_wall(player);
    end_turn(player);
    get_up_with_sore_face(player);
    if (player.grounded) leave_wake(player, kind_of<obj_dashcloud2>);
}

const PlayerState states[] = {{skid, scr_player_machslide, leaves_trail}};

}  // namespace

// After running into something: flat against the wall, or thrown back from it

#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"

using enum actor_state;

namespace {

bool on_rat(const obj_player& player) {
    return shows(player, {spr_player_ratmountbump, spr_lonerozudev_bump});
}

// Every speed is cleared anew in each frame, so he hangs still until the animation is over.
void stick_to_wall(obj_player& player) {
    player.movespeed = player.hsp = player.vsp = 0;
    player.image_speed = 0.35;
    if (player.on_last_frame()) player.state = normal;
}

void recoil(obj_player& player) {
    // Feet on the ground aren't enough: a throw that goes upwards may begin there.
    const bool landed = player.grounded && player.vsp > 0;
    player.movespeed = player.mach2 = 0;
    if (landed) player.hsp = 0;
    player.image_speed = 0.35;

    const bool from_rocket = player.sprite_index == player.spr_rockethitwall;
    // Jumps to the last frame, so that the test below lets him go at once.
    if (from_rocket && landed) player.image_index = player.image_number() - 1;
    const bool stays = on_rat(player) || is_in_a_hand(player);
    // Thrown off a rocket he stays in this state until he lands; others are free when the
    // animation ends, even in the air.
    if (player.on_last_frame() && !stays) {
        if (player.skateboarding)
            player.state = mach2;
        else if (landed || !from_rocket)
            player.state = normal;
    }
    if (on_rat(player) && landed) player.state = ratmount;

    // These pictures tell how he was hit and are kept; others give way to the plain bump.
    if (!stays && !shows(player, {player.spr_rockethitwall, player.spr_tumbleend, player.spr_hitwall,
                                  player.spr_mach, player.spr_mach4}))
        player.sprite_index = player.skateboarding ? player.spr_clownbump : player.spr_bump;
}

void scr_player_bump(obj_player& player) {
    if (player.sprite_index == player.spr_wallsplat)
        stick_to_wall(player);
    else
        recoil(player);
    // After both ways out, so that isrozudev ends up on his mount and not on foot.
    if (player.state == normal && player.isrozudev) player.state = ratmount;
}

const PlayerState states[] = {{bump, scr_player_bump}};

}  // namespace

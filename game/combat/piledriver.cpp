// Down out of the air with whatever is carried, head first

#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/states.h"

using enum Character;
using enum actor_state;

namespace {

// The fall steers left and right and gathers speed until it meets ground that doesn't break.
// Landing changes the sprite, and the sprite alone tells the fall from the landing; once that
// animation is over, a small hop leads into the jump state.
constexpr double extra_fall = 0.5;  // on top of gravity
constexpr double top_speed = 6, acceleration = 0.5, slow_down = 0.1;
constexpr double hop = -6;  // afterwards
constexpr double bang_below = 35;

// Reaches 6 in twelve frames; anything faster is worn down by 0.1 a frame.
void steer(obj_player& player) {
    if (player.move == 0)
        player.movespeed = 0;
    else if (player.movespeed < top_speed)
        player.movespeed += acceleration;
    else if (player.movespeed > top_speed)
        player.movespeed -= slow_down;
    if (player.move != 0 && player.character == N) player.xscale = player.move;
}

void land(obj_player& player) {
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    show(player, player.spr_piledriverland);
    camera_shake(20, 40);
    player.hsp = 0;
    instance_create<obj_bangeffect>(player.x, player.y + bang_below).image_xscale = player.xscale;
    create_particle(player.x, player.y, particle_landcloud);
}

void scr_player_superslam(obj_player& player) {
    const bool falls = player.sprite_index == player.spr_piledriver;
    player.move = falls ? held_direction(player) : 0;
    player.hsp = player.move * player.movespeed;
    // Waits until the rise is over, so a hop before the fall keeps its height.
    if (falls && player.vsp >= 0) player.vsp += extra_fall;
    // Blocks break, and the fall goes on.
    if (falls && player.grounded && player.vsp > 0 && !meets<obj_destructibles>(player, 0, 1)) land(player);

    player.jumpAnim = player.machslideAnim = player.crouchAnim = true;
    player.landAnim = false;
    if (ended(player, player.spr_piledriverland)) {
        player.vsp = hop;
        player.state = jump;
    }
    steer(player);
    // Slower while rising, quicker in the fall.
    player.image_speed = player.vsp < 0 ? 0.35 : 0.5;
}

const PlayerState states[] = {{piledriver, scr_player_superslam, leaves_trail | carries | treads}};

}  // namespace

// Throwing what is carried. The blow only swings; the load leaves the hands by itself, on the blow's fourth
// frame or at the touch of its hitbox.

#include <cmath>

#include "game/combat/hitboxes.h"
#include "game/combat/sounds.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/presentation/sounds.h"

using enum actor_state;

namespace {

constexpr double strikes_at = 4;  // frame of its animation
constexpr double wind_up_slows = 0.25, follow_through = 10, follow_through_acceleration = 0.5;
constexpr double trail_pause = 5, slowest_cloud = 3;

// Its speed is signed: it follows the keys, whichever way the player looks.
void glide(obj_player& player) {
    player.hsp = player.movespeed;
    player.move = held_direction(player);
    const bool winds_up = player.image_index < strikes_at && player.sprite_index != player.spr_swingdingend;
    player.movespeed =
        winds_up ? Approach(player.movespeed, 0, wind_up_slows)
                 : Approach(player.movespeed, player.move * follow_through, follow_through_acceleration);
}

// Each player's own: junk that it doesn't touch would stay in his hands.
bool has_struck(const obj_player& player) {
    bool found = false;
    with<obj_swordhitbox>([&](const obj_swordhitbox& blow) { found |= blow.playerid == player; });
    return found;
}

void strike(obj_player& player) {
    if (player.image_index >= 1 || has_struck(player)) return;
    rumble(player, 0.8, 0.65);
    scr_soundeffect_randompitch(sfx_killingblow, 0.9, 1.1);
    scr_soundeffect(sfx_punch);
    auto& blow = instance_create<obj_swordhitbox>(player.x, player.y);
    blow.playerid = player;
    blow.image_xscale = player.xscale;
}

void scr_player_finishingblow(obj_player& player) {
    glide(player);
    if (player.on_last_frame()) {
        player.movespeed = std::abs(player.movespeed);
        player.state = normal;
    }
    strike(player);
    player.image_speed = 0.4;
    player.landAnim = false;
    if (player.movespeed > slowest_cloud) kick_up_cloud(player, kind_of<obj_dashcloud2>);
    leave_blue_trail(player, trail_pause);
}

const PlayerState states[] = {{finishingblow, scr_player_finishingblow, carries}};

}  // namespace

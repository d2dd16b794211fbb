// Off a ramp, out of a trash can and on a corpse: what players do with what lies around

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/timed_gates.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/transformations/forms.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// What movespeed changes by in a frame of the trash can jump, with and without a direction held,
// and the speed that steering leads to.
constexpr double lid_steering = 0.5, lid_drift = 0.25, lid_speed = 6;
constexpr double landing_gain = 3;
constexpr double slowest_roll = 3, shallow_gain = 0.25, steep_gain = 0.5;

// Off a ramp

void land_trick(obj_player& player) {
    player.image_speed = 0.5;
    if (player.sprite_index == spr_player_rampjump) {
        player.sprite_index = player.spr_rollgetup;
        player.state = player.movespeed < full_speed ? mach2 : mach3;
        return;
    }
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    player.state = freefallland;
    show(player, player.spr_bodyslamland);
}

void scr_player_trickjump(obj_player& player) {
    player.hsp = player.movespeed * player.xscale;
    // Speed 0 holds the picture once the animation has ended. The sprite itself must stay, because
    // land_trick looks at it.
    player.image_speed = ended(player, spr_player_rampjump) ? 0 : 0.35;
    const double ahead = sign(player.hsp);
    // Slopes and destructibles ahead don't count as a wall, so neither ends the jump in a splat.
    if (!scr_slope(player) && scr_solid(player, player.x + player.xscale, player.y) &&
        wall_at(player, ahead) && !meets<obj_destructibles>(player, ahead)) {
        player.state = bump;
        show(player, player.spr_wallsplat);
    }
    // Ground counts only after the buffer has run out, or the ramp itself could end the jump at
    // once. With 3 left, three frames pass before the fourth looks at grounded.
    if (player.ramp_buffer > 0)
        --player.ramp_buffer;
    else if (player.grounded)
        land_trick(player);
}

// Out of a trash can, with its lid for a board

void show_lid(obj_player& player) {
    // The jump sprite gives way when the fall begins, the second one when it has played through.
    // The roll uses this chain too, for a lid that is still in the air.
    if (player.vsp > 0 && player.sprite_index == spr_player_trashjump) show(player, spr_player_trashjump2);
    if (ended(player, spr_player_trashjump2)) player.sprite_index = spr_player_trashfall;
}

void scr_player_trashjump(obj_player& player) {
    player.image_speed = 0.35;
    player.hsp = player.movespeed;  // it has a sign here, and the facing stays
    player.move = held_direction(player);
    // From rest a held direction reaches 6 in 12 frames; let go, that speed takes 24 to fade to 0.
    // hsp was set before, so a change moves the player one frame later.
    player.movespeed =
        Approach(player.movespeed, player.move * lid_speed, player.move != 0 ? lid_steering : lid_drift);
    show_lid(player);
    if (player.vsp < 0) player.sprite_index = spr_player_trashjump;
    // The ground counts only on the way down, so the frame of take-off isn't taken for a landing.
    if (!player.grounded || player.vsp <= 0) return;

    // On a slope the facing turns against the sign of its scale: an image_xscale of 2 gives an
    // xscale of -1. On flat ground it stays.
    if (const auto* slope = instance_place<obj_slope>(player, player.x, player.y + 1))
        player.xscale = -sign(slope->image_xscale);
    // The roll takes its direction from xscale alone, so the sign has to go here: -4 becomes 7.
    player.movespeed = std::abs(player.movespeed) + landing_gain;
    player.dir = player.xscale;
    instance_create<obj_jumpdust>(player.x, player.y);
    player.state = trashroll;
}

// Surfing has no state of its own. The sprite marks it, so show_roll must leave these two alone.
bool surfs(const obj_player& player) {
    return is_any(player.sprite_index, spr_player_corpsestart, spr_player_corpsesurf);
}

void show_roll(obj_player& player) {
    player.image_speed = 0.35;
    if (surfs(player)) {
        if (ended(player, spr_player_corpsestart)) player.sprite_index = spr_player_corpsesurf;
        return;
    }
    show_lid(player);
    const bool in_air =
        is_any(player.sprite_index, spr_player_trashjump, spr_player_trashjump2, spr_player_trashfall);
    // A sprite of the jump stays until the player is on the ground with vsp above 0. Any other
    // turns into the slide at once.
    if (!in_air || (player.grounded && player.vsp > 0)) player.sprite_index = spr_player_trashslide;
}

bool crashes(const obj_player& player) {
    // A solid is looked for one pixel ahead, but blocks that a roll breaks or pushes through a
    // whole step ahead, at hsp, since a fast roll reaches them within this frame.
    return touches<obj_timedgate>(player) ||
           (meets<obj_solid>(player, player.xscale) && !meets<obj_destructibles>(player, player.xscale) &&
            !meets<obj_rollblock>(player, player.hsp) && !meets<obj_rattumble>(player, player.hsp));
}

void scr_player_trashroll(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    if (scr_slope(player) && player.hsp != 0) scr_player_addslopemomentum(player, shallow_gain, steep_gain);
    // Comes after the slope, which may have slowed the roll, so that uphill it keeps at least 3.
    player.movespeed = std::max(player.movespeed, slowest_roll);
    show_roll(player);
    if (player.key_jump) jump_off_ride(player);
    if (crashes(player)) bounce_off(player, 3, 3);
}

const PlayerState states[] = {{trickjump, scr_player_trickjump, kills | unhurt},
                              {trashjump, scr_player_trashjump, kills},
                              {trashroll, scr_player_trashroll, kills | rams}};

}  // namespace

// The corpse under a surfer

void obj_gravecorpse::end_step() {
    const obj_player* player = playerid.get();
    // A hitstop only interrupts the ride, so the corpse waits through it. Any other state, or a
    // player who is gone, ends it.
    if (!player || !is_any(player->state, trashroll, hitstop)) return instance_destroy(*this);
    // With any other sprite, as a hitstop may show, the corpse keeps its last one.
    if (player->sprite_index == spr_player_corpsesurf) sprite_index = spr_corpsesurf;
    if (player->sprite_index == spr_player_corpsestart) sprite_index = spr_corpsestart;
    image_index = player->image_index;
    image_xscale = player->xscale;
    x = player->x;
    y = player->y;
    visible = player->visible;
}

void obj_gravecorpse::destroyed() { create_debris(x, y, spr_corpsedebris).vsp = random_range(-14, -10); }

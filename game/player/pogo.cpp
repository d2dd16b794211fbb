// The N_POGO character's pogo stick. Every bounce forward is faster than the last, without an end, and
// charges the character; turning, letting go or hitting a wall begins anew.

#include <cmath>

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/player/alternate_characters.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"

using enum actor_state;

namespace {

// With forward held, launches from 6 go at 10, 14, 18 and so on.
constexpr double first_speed = 6, gain = 4;  // of the bounces
constexpr double speed_with_charge = 12;
constexpr int charge_frames = 100;
constexpr double air_acceleration = 0.5, air_top_speed = 6;
constexpr double high_bounce = -12, bounce_speed = -6, low_bounce = -3;
constexpr int launch_frame = 3;  // of the bounce's animation

bool bounces(const obj_player& player) {
    return shows(player, {spr_playerN_pogobounce, spr_playerN_pogobouncemach});
}

// hsp is taken before the resets below, so the old speed still counts for one frame after letting
// go or turning. From the next frame on movespeed is 0.
void steer(obj_player& player) {
    player.move = held_direction(player);
    const bool coasts = player.move == 0 && player.hsp != 0;
    player.hsp = (coasts ? player.xscale : player.move) * player.movespeed;
    if (player.move != 0 && !scr_solid(player, player.x, player.y + 1) && player.movespeed < air_top_speed)
        player.movespeed += air_acceleration;
    if (player.move != player.xscale || meets<obj_solid>(player, player.xscale)) {
        player.movespeed = 0;
        player.pogospeed = first_speed;
    }
    // The second branch serves a turn from a standstill: without it move and xscale would go on
    // differing, and movespeed would be set back to 0 every frame.
    if (player.hsp != 0)
        player.xscale = sign(player.hsp);
    else if (player.move != 0)
        player.xscale = player.move;
}

// Stops the player for the first frames of the bounce and clears pogospeedprev, which allows one
// launch. pogospeed is kept, as it carries the gain from bounce to bounce.
void touch_down(obj_player& player) {
    if (!player.grounded || player.key_slap2 || bounces(player)) return;
    scr_soundeffect(sfx_pogobounce);
    player.pogospeedprev = 0;
    player.movespeed = player.vsp = 0;
    show(player, player.pogochargeactive ? spr_playerN_pogobouncemach : spr_playerN_pogobounce);
    create_particle(player.x, player.y, particle_landcloud);
}

void launch(obj_player& player) {
    // At an image_speed of 0.35 frame 3 lasts for several steps. pogospeedprev lets just the first
    // of them launch, or the gain would be added more than once.
    if (!bounces(player) || std::floor(player.image_index) != launch_frame || player.pogospeedprev) return;
    player.vsp = player.key_jump2 ? high_bounce : player.key_down ? low_bounce : bounce_speed;
    if (player.move == player.xscale) player.pogospeed += gain;
    player.movespeed = player.pogospeed;
    player.pogospeedprev = 1;
}

// The second launch in a row, at 14, is the first above 12 and sets the charge. Flying on above 12
// refills it to 100; on the floor movespeed is 0 and nothing is refilled.
void charge(obj_player& player) {
    if (player.pogospeed > speed_with_charge && !player.pogochargeactive) {
        player.pogochargeactive = true;
        player.pogocharge = charge_frames;
        player.flash = 1;
    }
    if (player.movespeed > speed_with_charge) player.pogocharge = charge_frames;
}

void scr_player_pogo(obj_player& player) {
    steer(player);
    touch_down(player);
    launch(player);
    if (player.on_last_frame() &&
        (bounces(player) || shows(player, {spr_playerN_pogostart, spr_playerN_pogofallmach})))
        player.sprite_index = player.pogochargeactive ? spr_playerN_pogofallmach : spr_playerN_pogofall;
    charge(player);
    if (!player.key_attack) player.state = normal;
    player.image_speed = 0.35;
    if (player.key_taunt2 && !bounces(player)) start_taunt(player, player.supercharged);
}

const PlayerState states[] = {{pogo, scr_player_pogo, butts}};

}  // namespace

// While a charge is left, the stick cannot be mounted and may_get_on plays no part: a fresh press
// of attack goes to the jetpack instead.
void use_pogo(obj_player& player, bool may_get_on) {
    if (has_pogo_charge(player)) {
        if (player.key_attack2) ignite_jetpack(player);
    } else if (player.key_attack && !player.key_slap2 && may_get_on) {
        show(player, spr_playerN_pogostart);
        player.state = pogo;
    }
}

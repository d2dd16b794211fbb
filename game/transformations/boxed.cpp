// Packed into a cardboard box: it slides, flaps upward, weaker each time, and spins

#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/transformations/form_moves.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SOUND(sfx_boxflap);
SOUND(sfx_boxstep);

constexpr double ground_speed = 12, air_speed = 8, gains = 0.8, dash_fades = 0.25;
constexpr double dash_ends = 2;
constexpr double flap_fades = 0.9, weakest_flap = 4;
constexpr double short_flap = 5;  // one that is let go keeps a fifth
constexpr double spin_speed = 12, spin_fades = 0.1, spin_ends = 3, spin_lasts = 25;
constexpr double rebound = 6;
constexpr double step_pause = 14, feet = 43;

// In all three states the speed has a sign, and a conveyor adds to it.
void slide(obj_player& player) {
    player.move = held_direction(player);
    take_rail_speed(player);
    player.hsp = player.movespeed + rail_speed(player);
}

// Key ahead: gains 0.8 a frame up to top_speed, and a faster box is not slowed. No key: fades by
// 0.8, or by 0.25 in a dash. Key the other way: a dash brakes without turning, otherwise just
// xscale flips in this frame. Sliding right at 6 and pressing left, the speed stays 6, then goes
// 5.2, 4.4 and on through 0.
void steer_box(obj_player& player, double top_speed) {
    if (player.move == 0)
        player.movespeed = Approach(player.movespeed, 0, player.boxxeddash ? dash_fades : gains);
    else if (player.move == player.xscale)
        player.movespeed += player.movespeed * player.xscale < top_speed ? gains * player.xscale : 0;
    else if (player.boxxeddash)
        player.movespeed = Approach(player.movespeed, 0, gains);
    else
        player.xscale = player.move;
}

// A belt holds it there: it has turned away from the wall, or bounced off it.
bool leaves_wall(const obj_player& player) { return player.movespeed * player.hsp < 0; }

void stop_at_wall(obj_player& player) {
    // The belt can carry the box against its own speed: movespeed -0.8 on a belt of 5 gives hsp
    // 4.2. Clearing movespeed then would keep the box from getting away from the wall.
    if (leaves_wall(player)) return;
    if (player.hsp * player.xscale < 0) return halt_at_wall(player);  // has turned, but still slides on
    if (!wall_in_front(player)) return;
    // scr_player_boxxedpep does not steer while this is above 0, so running into a wall gives back
    // control at once.
    if (player.hsp != 0) player.boxxeddashbuffer = 0;
    if (player.move == player.xscale) player.movespeed = 0;
}

void calm_down(obj_player& player) {
    player.image_speed = player.boxxeddash ? std::abs(player.movespeed) / 15 : 0.5;
    if (std::abs(player.hsp) <= dash_ends) player.boxxeddash = false;
}

void flap(obj_player& player) {
    constexpr int clouds = 7;
    rumble(player, 0.4, 0.65);
    scr_soundeffect_randompitch(sfx_boxflap, 0.8, 1.2);
    // player.boxxedpepjump is the strength of the flap, not to be confused with the state of that
    // name below. A caller that wants a weaker flap lowers it first.
    player.vsp = -player.boxxedpepjump;
    player.jumpstop = false;
    show(player, spr_boxxedpep_flap);
    player.state = boxxedpepjump;
    for (int i = 0; i < clouds; ++i) {
        auto& cloud = instance_create<obj_highjumpcloud2>(player.x + random_range(-50, 50),
                                                          player.y + random_range(0, 50));
        cloud.sprite_index = spr_cloudeffect;
        cloud.vspeed = 2;
    }
}

void start_spin(obj_player& player) {
    // Needs the key down and a press still in the buffer; clearing the buffer makes one press
    // start one spin. Called after landing and flapping, so the spin overrides the state they set.
    if (!player.key_slap || player.input_buffer_slap == 0) return;
    rumble(player, 0.8, 0.65);
    player.input_buffer_slap = 0;
    player.boxxedspinbuffer = spin_lasts;
    player.movespeed = player.xscale * spin_speed;
    show(player, spr_boxxedpep_spin);
    player.state = boxxedpepspin;
    instance_create<obj_crazyrunothereffect>(player.x, player.y).playerid = player;
}

// On the ground, and off a ledge until it lands or flaps

bool feet_come_down(const obj_player& player) {
    // The last picture of the walk can last several frames, but image_index lies within one
    // image_speed of its start only in the first of them, so the sound comes once a cycle. With 8
    // pictures at 0.5, 7.0 passes and 7.5 does not.
    return player.grounded && player.sprite_index == player.spr_boxxedpepwalk && player.on_last_frame() &&
           player.image_index < player.image_number() - 1 + player.image_speed;
}

void take_steps(obj_player& player) {
    if (feet_come_down(player)) scr_soundeffect_randompitch(sfx_boxstep, 0.8, 1.2);
    if (player.steppybuffer > 0) {
        --player.steppybuffer;
    } else if (player.grounded && player.move != 0 && player.hsp != 0) {
        player.steppybuffer = step_pause;
        create_particle(player.x, player.y + feet, particle_stepcloud);
        scr_soundeffect_randompitch(sfx_boxstep, 0.8, 1.2);
    }
}

void scr_player_boxxedpep(obj_player& player) {
    calm_down(player);
    player.doublejump = false;
    player.dir = player.xscale;
    if (player.grounded && player.vsp > 0) player.jumpstop = false;
    if (player.vsp < 0.5) halve_jump(player);
    // Until the intro has played there is no sliding, steering, jumping or spinning.
    if (player.sprite_index == player.spr_boxxedpepintro) {
        if (player.on_last_frame()) player.sprite_index = player.spr_boxxedpepidle;
        return;
    }

    slide(player);
    stop_at_wall(player);
    // A dash keeps its speed while the buffer lasts, as nothing steers; this function counts it
    // down off the ground.
    if (!player.grounded && player.boxxeddashbuffer > 0) --player.boxxeddashbuffer;
    if (player.boxxeddashbuffer <= 0) steer_box(player, ground_speed);

    if (player.key_jump && player.can_jump && can_stand_up(player)) {
        instance_create<obj_highjumpcloud2>(player.x, player.y);
        flap(player);
    } else if (player.grounded) {
        player.sprite_index = player.movespeed != 0 ? player.spr_boxxedpepwalk : player.spr_boxxedpepidle;
    } else if (player.key_jump && player.boxxeddashbuffer <= 0) {
        player.sprite_index = player.spr_boxxedpepair;
        player.state = boxxedpepjump;
    }
    start_spin(player);
    take_steps(player);
}

// In the air

void scr_player_boxxedpepjump(obj_player& player) {
    calm_down(player);
    slide(player);
    stop_at_wall(player);
    cut_jump(player, short_flap, 0);
    // A box that left the ground at 12 keeps that speed with the key held ahead, since steer_box
    // just stops adding above 8.
    steer_box(player, air_speed);
    if (ended(player, spr_boxxedpep_flap)) player.sprite_index = player.spr_boxxedpepair;

    if (player.grounded && player.vsp > 0) {  // not as it rises past an edge
        player.sprite_index = player.spr_boxxedpepidle;
        player.state = boxxedpep;
    }
    // The strength is tested before it fades. From 10 the flaps are 9, 8.1, 7.29, 6.56, 5.9, 5.31,
    // 4.78, 4.3 and 3.87, the last one being below 4, and then no more.
    if (player.key_jump && player.boxxedpepjump > weakest_flap) {  // also pressed as it lands
        player.boxxedpepjump *= flap_fades;
        flap(player);
    }
    start_spin(player);
}

// Spinning

bool rebounds(const obj_player& player) {
    // Looks as far ahead as this frame's movement. Without the leaves_wall test a belt that
    // presses the box to the wall would set off a new bang and rumble frame after frame: movespeed
    // -6 on a belt of 10 still gives hsp 4.
    return !leaves_wall(player) && scr_solid(player, player.x + player.hsp, player.y) &&
           !meets<obj_ratblock>(player, player.hsp) && !meets<obj_destructibles>(player, player.hsp) &&
           (!meets<obj_slope>(player, player.hsp) ||
            scr_solid_slope(player, player.x + player.hsp, player.y));
}

void scr_player_boxxedpepspin(obj_player& player) {
    player.image_speed = 0.5;
    player.doublejump = true;
    slide(player);
    // Keys do not steer here. A held spin goes from 12 to 3 in 90 frames, or from 6 after a
    // rebound in 30.
    player.movespeed = Approach(player.movespeed, 0, spin_fades);
    if (rebounds(player)) {
        scr_soundeffect_randompitch(sfx_boxstep, 0.8, 1.2);
        instance_create<obj_bangeffect>(player.x + player.hsp, player.y);
        player.movespeed = -sign(player.hsp) * rebound;
        rumble(player, 0.4, 0.65);
    }
    if (player.boxxedspinbuffer > 0 || (player.key_slap && std::abs(player.movespeed) > spin_ends)) return;
    player.sprite_index = player.spr_boxxedpepair;
    player.state = boxxedpepjump;
}

const PlayerState states[] = {
    {boxxedpep, scr_player_boxxedpep, other_form | low | leaves_trail | handless | signed_speed},
    {boxxedpepjump, scr_player_boxxedpepjump, other_form | low | signed_speed},
    {boxxedpepspin, scr_player_boxxedpepspin, other_form | low | kills | rams | signed_speed}};

// Hangs over the path and packs whoever walks below it.

SPRITE(spr_boxcrusher_idle);
SPRITE(spr_boxcrusher_fall);
SPRITE(spr_boxcrusher_land);

struct obj_boxcrusher : Actor {
    OBJECT(obj_boxcrusher, Actor)
    obj_boxcrusher() {
        drawn_as(*this, spr_boxcrusher_idle, -10);  // over whom it packs
        grav = 0;
    }

    void step() override {
        constexpr double fall_speed = 10, rise_speed = 2;
        // Approach ends exactly at ystart, so the comparison holds once it is back up. After a
        // fall of 180 pixels it rises for 90 steps, and sees nobody meanwhile.
        if (y == ystart && sees_somebody()) {
            vsp = fall_speed;
            sprite_index = spr_boxcrusher_fall;
        } else if (sprite_index == spr_boxcrusher_fall && grounded) {
            camera_shake(10, 30);
            scr_soundeffect(sfx_groundpound);
            vsp = 0;
            show(*this, spr_boxcrusher_land);
        } else if (ended(*this, spr_boxcrusher_land)) {
            sprite_index = spr_boxcrusher_idle;
        }
        if (sprite_index == spr_boxcrusher_idle) y = Approach(y, ystart, rise_speed);
        scr_collide(*this);
    }

    void meet(obj_player& player) {
        constexpr double above_floor = 20;
        // Hanging or rising, it does nothing to the player. Falling, it takes the player down with
        // it in the state bump, and packs once it has landed.
        if (sprite_index == spr_boxcrusher_idle || !is_within_reach(player)) return;
        player.x = double(x);
        player.y = double(y);
        player.image_index = 0;
        if (sprite_index == spr_boxcrusher_fall) {
            player.state = bump;
            return;
        }
        if (player.state != boxxedpep)
            explain_form("This is the boxxed transformation text pilota keksz", global.tv_boxxedpep,
                         "boxxedpep");
        player.y -= above_floor;
        player.hsp = player.vsp = player.movespeed = 0;
        player.boxxed = true;
        player.sprite_index = player.spr_boxxedpepintro;
        player.state = boxxedpep;
    }

  private:
    bool sees_somebody() const {
        constexpr double beside = 50, below = 200;
        return any_player([&](const obj_player& player) {
            // Strictly less than 50 pixels to either side and 200 below: with the crusher at x
            // 400, 449 is seen and 450 is not. Whoever is boxed already does not set it off.
            return !player.boxxed && !is_any(player.state, boxxedpep, boxxedpepspin, boxxedpepjump) &&
                   std::abs(player.x - x) < beside && player.y > y && player.y < y + below;
        });
    }
};

const OnTouch<obj_boxcrusher, obj_player> packs([](obj_boxcrusher& crusher, obj_player& player) {
    crusher.meet(player);
});

}  // namespace

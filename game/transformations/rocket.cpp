// On a rocket: always ahead, steered up and down, until its rider jumps off or a wall comes

#include <algorithm>
#include <cmath>

#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/presentation/sounds.h"
#include "game/progression/escape.h"
#include "game/progression/secret_portals.h"
#include "game/transformations/form_moves.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_flamecloud);
SPRITE(spr_rocketpickup);
SPRITE(spr_rocketdead);

constexpr double slowest_start = 8, flight_speed = 16, climb_speed = 6, climbs = 1;
constexpr double friction = 0.5, speed_after_turn = 8;
// The buffer drops by 1 a step while above 0. From 1.8 it goes to 0.8 and -0.2, so a flame comes
// every third step; from 2.5 it comes every fourth.
constexpr double flame_pause = 1.8, skid_flame_pause = 2.5;
constexpr double recoil = 3.5, thrown_up = -6;
constexpr double enemies_hop = -5;
constexpr int enemies_stunned = 200;
constexpr int no_blink = -1, hurt_lasts = 60, protected_for = 120;

// Inside a secret portal no flame is left, but the buffer stays run down, so one appears in the
// first step outside.
void leave_flames(obj_player& player, double pause) {
    if (player.flamecloud_buffer > 0) {
        --player.flamecloud_buffer;
    } else if (!touches<obj_secretportal>(player)) {
        player.flamecloud_buffer = pause;
        auto& flame = instance_create<obj_dashcloud>(player.x, player.y);
        flame.sprite_index = spr_flamecloud;
        flame.image_xscale = player.xscale;
    }
}

// Called in each step of the flight, so the counts start from its last step. The skid does not
// call it and uses up part of them: from speed 16 it lasts 32 steps.
void protect(obj_player& player) {
    player.alarm[obj_player::blinks_off] = no_blink;
    player.alarm[obj_player::hurt_ends] = hurt_lasts;
    player.alarm[obj_player::protection_ends] = protected_for;
    player.hurted = true;
}

// Nothing that it can break is a wall, and no slope that leads on.
bool hits_wall(const obj_player& player) {
    const double ahead = sign(player.hsp);
    // A slope ahead counts as a wall only if something solid stands there too. ahead is 0 when hsp
    // is 0, and the tests then look at the player's own place.
    return scr_solid(player, player.x + ahead, player.y) &&
           (!meets<obj_slope>(player, ahead) || meets<obj_solid>(player, ahead)) &&
           !meets<obj_metalblock>(player, ahead) && !meets<obj_destructibles>(player, ahead) &&
           !chases_rats(player, ahead);
}

void crash(obj_player& player) {
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    scr_soundeffect(sfx_explosion);
    camera_shake(20, 40);
    shake_enemies([](obj_baddie& enemy) {
        enemy.state = stun;
        // Never shortens a longer stun: 50 becomes 200, but 350 stays 350.
        enemy.stunned = std::max<double>(enemy.stunned, enemies_stunned);
        enemy.vsp = enemies_hop;
        enemy.hsp = 0;
    });
    instance_create<obj_bumpeffect>(player.x - 10, player.y + 10);
    instance_create<obj_playerexplosion>(player.x, player.y);
    player.sprite_index = player.spr_rockethitwall;
    bounce_off(player, recoil, -thrown_up);
}

// Falls on without its rider, and blows up
struct obj_rocketdead : Actor {
    OBJECT(obj_rocketdead, Actor)
    obj_rocketdead() { drawn_as(*this, spr_rocketdead, -4); }
    void create() override { image_angle = irandom_range(0, 180); }
    void step() override {
        constexpr double fall_cap = 20, turns = 10;
        // The sprite doubles as the state: once it shows the explosion, the wreck stays put until
        // animation_end removes it.
        if (sprite_index == spr_bombexplosion) return;
        if (vsp < fall_cap) vsp += grav;
        x += hsp;
        y += vsp;
        image_angle += turns * sign(hsp);
        // Tested after the move, one pixel below the new place, so the wreck blows up on ground it
        // has just reached.
        if (!scr_solid(*this, x, y + 1)) return;
        scr_soundeffect(sfx_explosion);
        // The wreck has been spinning; without this the explosion would be drawn tilted.
        image_angle = 0;
        show(*this, spr_bombexplosion);
    }
    void animation_end() override {
        if (sprite_index == spr_bombexplosion) instance_destroy(*this);
    }
    // Out of the room there is nothing to see, so it only sounds and goes, without the explosion's
    // animation.
    void outside_room() override {
        scr_soundeffect(sfx_explosion);
        instance_destroy(*this);
    }
};

void jump_off_rocket(obj_player& player) {
    jump_off_ride(player);
    // The wreck starts below the rider and flies on the way he faces, already falling at 5.
    auto& rocket = instance_create<obj_rocketdead>(player.x, player.y + 12);
    rocket.hsp = player.xscale * 6;
    rocket.vsp = 5;
    rocket.image_xscale = player.xscale;
}

void fly(obj_player& player) {
    // The keys give -1, 0 or 1, so the goal is -6, 0 or 6, and both held together level out. Going
    // from full climb to full dive takes 12 steps.
    player.rocketvsp = Approach(player.rocketvsp, (player.key_down - player.key_up) * climb_speed, climbs);
    player.vsp = player.rocketvsp;
    // A floor, not a cap: a rider who is already faster than 16 keeps his speed.
    player.movespeed = std::max(player.movespeed, flight_speed);
    player.sprite_index = player.grounded && player.vsp >= 0 ? spr_player_rocketrun : player.spr_rocket;
    keep_effect<obj_chargeeffect>(player, player.chargeeffectid);
}

// Holds the height while the start animation plays. The rider already moves ahead at the speed he
// mounted with and gets the full 16 on its last frame.
void take_off(obj_player& player) {
    player.rocketvsp = player.vsp = 0;
    if (!player.on_last_frame()) return;
    show(player, player.spr_rocket);
    player.movespeed = flight_speed;
}

void scr_player_rocket(obj_player& player) {
    protect(player);
    player.image_speed = 0.4;
    player.hsp = player.xscale * player.movespeed;
    player.move = held_direction(player);
    leave_flames(player, flame_pause);
    if (player.grounded) leave_wake(player, kind_of<obj_superdashcloud>);

    // Noted before take_off can change the sprite, so the step that ends the start still counts as
    // part of it and cannot begin a skid.
    const bool starts = player.sprite_index == player.spr_rocketstart;
    starts ? take_off(player) : fly(player);
    // Looks both level and along the climb or dive, so asteroids on either path are gone before
    // the rider gets there.
    for (const double down : {0.0, player.vsp})
        with_met<obj_asteroid>(player, player.x + player.hsp, player.y + down, instance_destroy);
    // Asked before the wall, so a jump in the very step of the impact still saves the rider from
    // the crash.
    if (player.key_jump) return jump_off_rocket(player);
    if (hits_wall(player)) return crash(player);
    // Only the direction against the flight skids, and only on the ground. In the air the rocket
    // cannot be turned round.
    if (starts || !player.grounded || player.move != -player.xscale) return;
    play_own(player, sfx_machslide, sfx_VIZUZ_machslide);
    show(player, spr_player_rocketslide);
    player.state = rocketslide;
}

void scr_player_rocketslide(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    player.vsp = 0;
    // No key is read here: once begun, the skid runs until the speed is 0.
    player.movespeed = Approach(player.movespeed, 0, friction);
    leave_flames(player, skid_flame_pause);
    if (player.movespeed > 0) return;
    // The rider turns only at standstill. His first step back is made at 8, and fly then raises
    // the speed to 16.
    player.xscale = -player.xscale;
    player.movespeed = speed_after_turn;
    show(player, player.spr_rocket);
    player.state = rocket;
}

// The skid kills as the flight does, but it neither rams nor is turned by springs.
const PlayerState states[] = {{rocket, scr_player_rocket, other_form | kills | rams | turned_by_springs},
                              {rocketslide, scr_player_rocketslide, other_form | kills}};

// Stands ready for everybody
struct obj_rocket : Instance {
    OBJECT(obj_rocket, Instance)
    obj_rocket() { drawn_as(*this, spr_rocketpickup, -250, 0.5); }
};

const OnTouch<obj_rocket, obj_player> mounted([](obj_rocket& self, obj_player& player) {
    constexpr double seat = 4;  // pixels below the middle
    // A rider already on a rocket is left alone; otherwise touching a pickup would start his
    // flight over.
    if (!is_within_reach(player) || is_any(player.state, rocket, rocketslide)) return;
    explain_form("This is the rocket transformation text langos", global.tv_rocket, "rocket");
    player.x = double(self.x);
    player.y = self.y + seat;
    // Needed after the move above, as the seat may put the player partly into a wall.
    lift_out_of_wall(player);
    // The pickup's own facing sets the direction, whichever way the player came.
    player.xscale = sign(self.image_xscale);
    // A negative speed would fly against the new facing, so its size is taken: -10 becomes 10, and
    // 3 is raised to 8.
    player.movespeed = std::max(std::abs(player.movespeed), slowest_start);
    show(player, player.spr_rocketstart);
    player.state = rocket;
});

}  // namespace

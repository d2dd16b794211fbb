#include <algorithm>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/enemies/roster/enemies.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/presentation/camera.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_meatball_idle);
SPRITE(spr_meatball_stun);
SPRITE(spr_meatball_roll);
SPRITE(spr_meatball_dead);

constexpr double strong_shake = 10;
constexpr double roll_speed = 6, downhill_speed = 26;
constexpr double rolls_past = 120;  // frames
constexpr double speeds_up = 0.5, downhill_speeds_up = 0.15, slows_down = 0.05;

bool feels_ground_shake(const obj_boulder& boulder) {
    if (!bbox_in_camera(boulder, view())) return false;
    const auto* camera = first<obj_camera>();
    // The camera has looked first, and calmed down a little.
    return (camera && camera->shake_mag + camera->shake_mag_acc >= strong_shake) || anybody_is(freefallland);
}

void wait(obj_boulder& boulder) {
    if (!boulder.active) {
        boulder.hsp = boulder.vsp = 0;
        boulder.sprite_index = spr_meatball_idle;
        if (!feels_ground_shake(boulder)) return;
        boulder.active = true;
        boulder.sprite_index = spr_meatball_roll;
    }
    if (boulder.grounded) boulder.walk_on();
}

void roll(obj_boulder& boulder) {
    const double ahead = boulder.x + boulder.image_xscale;
    const auto* slope = instance_place<obj_slope>(boulder, boulder.x, boulder.y + 1);
    const bool downhill = slope && sign(slope->image_xscale) != boulder.image_xscale;

    boulder.hsp = boulder.image_xscale * boulder.b_movespeed;
    if (boulder.b_movespeed < roll_speed) boulder.b_movespeed += speeds_up;
    if (downhill)
        boulder.b_movespeed = std::min(boulder.b_movespeed + downhill_speeds_up, downhill_speed);
    else if (!slope && boulder.b_movespeed > roll_speed)
        boulder.b_movespeed -= slows_down;

    if (smash_ahead(boulder, boulder.image_xscale)) return;
    if (meets_way_out(boulder) ||
        (scr_solid(boulder, ahead, boulder.y) && (!slope || scr_solid(boulder, ahead, boulder.y - 2))))
        boulder.turn_round();
}

// Too heavy to fly straight on, or to bounce
void come_down(obj_boulder& boulder) {
    boulder.linethrown = false;
    boulder.grav = 0.5;
    if (!boulder.grounded || boulder.vsp <= 0 ||
        place_meeting<obj_destructibles>(boulder, boulder.x + boulder.hsp, boulder.y))
        return;
    boulder.thrown = false;
    boulder.hsp = 0;
}

}  // namespace

obj_boulder::obj_boulder() {
    wear({.walk = spr_meatball_roll,
          .idle = spr_meatball_idle,
          .stun = spr_meatball_stun,
          .scared = spr_meatball_idle,
          .dead = spr_meatball_dead});
    state = idle;
    destroyable = killbyenemy = parryable = groundpound = hittable = false;
    brave = true;
}

void obj_boulder::run_state() {
    if (state == idle) return wait(*this);
    if (state == walk) return roll(*this);
    if (state == stun) come_down(*this);
    const bool flew = thrown;
    parent::run_state();
    if (flew && !thrown && hithsp != 0 && scr_solid(*this, x + hithsp, y))
        create_particle(x, y, particle_wallhit);
}

// After a fall it rolls on at once: away from who stomped on it, back at who ran into it.
void obj_boulder::look_for_trouble() {
    flash = 0;
    if (state != stun) {
        stuntouched = false;
    } else if (stuntouchbuffer > 0) {
        stuntouched = true;
    } else if (grounded && stunned > 1) {
        stunned = 1;
        if (!stuntouched) turn_round();
    }
}

// None of them dies: one after another, a crowd in a pit would strike a knight's every step, and never let
// him go.
void obj_boulder::struck_down_by(obj_player& player) {
    parent::struck_down_by(player);
    with<obj_boulder>([&](obj_boulder& other) {
        if (&other != this && overlap(other.bbox(), player.bbox())) other.invtime = rolls_past;
    });
}

void obj_boulder::room_start() {
    if (escape && !global.panic) return instance_destroy_quietly(*this);
    escape = false;  // nobody has to let it in
    parent::room_start();
}

// There is nothing to gain from it, and it is there again on the next visit.
void obj_boulder::destroyed() { leave_body(); }

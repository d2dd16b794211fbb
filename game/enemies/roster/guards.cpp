#include "game/enemies/roster/guards.h"

#include <cmath>

#include "game/combat/attacks.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/tricks.h"
#include "game/enemies/roster/monsters.h"
#include "game/player/moves.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_patroller_walk);
SPRITE(spr_patroller_idle);
SPRITE(spr_patroller_stun);
SPRITE(spr_patroller_scared);
SPRITE(spr_patroller_alert);
SPRITE(spr_camerapatrol);
SPRITE(spr_camerapatrol_stun);
SPRITE(spr_camerapatrol_dead);
SPRITE(spr_teeth_alert);
SPRITE(spr_patrolalert_number);

constexpr double lamp_ahead = 16;  // pixels
constexpr int a_count = 60;        // frames
constexpr double counts_from = 4, looks_away = 100;
constexpr double over_head = 100;
constexpr int pictures_a_count = 3;
constexpr double camera_turns_every = 200;

bool somebody_taunts() {
    bool any = false;
    with<obj_player>([&](const obj_player& player) { any |= player.state == taunting && taunts(player); });
    return any;
}

}  // namespace

// What they see

std::array<double, 4> get_triangle_points(double x, double y, double direction, double length,
                                          double half_angle) {
    const double low = direction - half_angle, high = direction + half_angle;
    return {x + lengthdir_x(length, low), y + lengthdir_y(length, low), x + lengthdir_x(length, high),
            y + lengthdir_y(length, high)};
}

void obj_patrolcone::step() {
    const obj_baddie* guard = baddieID.get();
    if (!guard) return instance_destroy(*this);
    x = guard->x + lamp_ahead * guard->image_xscale;
    y = double(guard->y);
    image_angle = guard->image_xscale > 0 ? 0 : 180;
    const auto [x2, y2, x3, y3] = get_triangle_points(x, y, image_angle, len, size);
    collision = !instance_exists<obj_jumpscare>() &&
                collision_triangle({x, y}, {x2, y2}, {x3, y3}, kind_of<obj_player>);
}

// What they do about it. Whoever was seen is reported, even if he hides again: only a blow keeps a guard from
// it, and only as long as it feels it.

void Guard::look_for_trouble() {
    if (cooldown > 0) --cooldown;
    if (state == punch) {
        hsp = 0;
        if (!on_last_frame()) return;
        walk_on();
        cooldown = looks_away;
    }
    if (is_any(state, stun, grabbed, hit)) alarm[countdown] = -1;
    if (state != walk) return;

    if (!coneID) {
        auto& cone = instance_create<obj_patrolcone>(x, y);
        cone.baddieID = *this;
        coneID = cone;
    }
    if (!patrolfound && cooldown <= 0 && coneID->collision) {
        patrolfound = true;
        patroltimer = counts_from;
    }
    if (patrolfound && !counts()) alarm[countdown] = a_count;
    if (somebody_taunts() && bbox_in_camera(*this, view())) {
        patroltimer = 0;
        alarm[countdown] = 1;
    }
}

void Guard::alarm_rings(int which) {
    if (which != countdown) return parent::alarm_rings(which);
    if (patroltimer <= 0) return report();
    --patroltimer;
    alarm[countdown] = a_count;
}

void Guard::report() {
    patrolfound = false;
    state = punch;
    show(*this, alertspr);
    scr_monster_activate();
}

// How far it has counted shows over its head, in the dark as well.
void Guard::draw_end() {
    if (!counts() && state != punch) return;
    const double count = counts_from - patroltimer + (state == punch);
    const double picture = std::fmod(image_index, pictures_a_count);
    draw::sprite(spr_patrolalert_number, count * pictures_a_count + picture, x, y - over_head);
}

obj_patroller::obj_patroller() {
    wear({.walk = spr_patroller_walk,
          .stun = spr_patroller_stun,
          .scared = spr_patroller_scared,
          .dead = spr_patroller_scared});
    alertspr = spr_patroller_alert;
    is_controllable = true;
    state = fall;
}

void obj_patroller::run_state() {
    if (state == fall) {  // a placed one lands first, and so does one that a monster has left behind
        if (!grounded)
            image_index = 0;
        else if (on_last_frame())
            walk_on();
        return;
    }
    parent::run_state();
    if (state != walk) return;
    sprite_index = counts() ? spr_patroller_idle : walkspr;
    if (counts()) hsp = 0;
}

namespace {

// Hangs somewhere and looks to one side, then to the other
struct obj_camerapatrol : Guard {
    OBJECT(obj_camerapatrol, Guard)
    obj_camerapatrol() {
        wear({.walk = spr_camerapatrol, .stun = spr_camerapatrol_stun, .dead = spr_camerapatrol_dead});
        alertspr = spr_teeth_alert;
        wallproof = walks_on_air = true;
        movespeed = grav = 0;
        turntimer = camera_turns_every;
    }
    // In a wall nothing reaches it, or the gate that it opens would stay shut for good.
    void create() override {
        parent::create();
        untouchable = tauntproof = touches<obj_solid>(*this);
    }
    void run_state() override {
        if (state != walk) {
            parent::run_state();
        } else if (--turntimer <= 0) {
            turntimer = camera_turns_every;
            image_xscale *= -1;
        }
        hover(*this);
        if (state == walk) hsp = 0;
    }
};

}  // namespace

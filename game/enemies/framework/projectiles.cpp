/*
 * Moves what enemies shoot and settles how it ends. Plain shots, the arc and the casing add hsp
 * and vsp to their place themselves, while the rocket and the laser are steered by head_for, which
 * sets hspeed and vspeed instead. Trails run on alarm 0, which is set again at each ring. Touch
 * handlers cover much of the rest: whom a projectile hurts, what it breaks and what ends it.
 */
#include "game/enemies/framework/projectiles.h"

#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/projectiles.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/level_objects/blocks.h"
#include "game/player/controllers.h"
#include "game/presentation/sounds.h"
#include "runtime/collision.h"

namespace {

constexpr int trail_pause = 10, short_trail_pause = 5;
constexpr double long_gone = 1000;  // pixels outside the room

constexpr double rocket_speed = 4, rocket_turn = 2;  // degrees
constexpr int smoke_pause = 2;
constexpr double seen_from = 78;
constexpr double laser_speed = 6;
constexpr double arc_fall_cap = 10, casing_fall_cap = 20, casing_spin = 32;

void head_for(Instance& self, double direction, double speed) {
    self.image_angle = direction;
    self.hspeed = lengthdir_x(speed, direction);
    self.vspeed = lengthdir_y(speed, direction);
    // At 180 degrees and speed 4, hspeed is -4: the turned picture would be upside down, and -1
    // sets it upright.
    self.image_yscale = self.hspeed < 0 ? -1 : 1;  // never on its back
}

void leave_image(const Instance& self) {
    create_afterimage(self.x, self.y, self.sprite_index, self.image_number() - 1).xscale = self.image_xscale;
}

// What missed everything goes on, but not for ever.
void end_far_outside(Instance& self) {
    if (self.x < -long_gone || self.y < -long_gone || self.x > room::width() + long_gone ||
        self.y > room::height() + long_gone)
        instance_destroy(self);
}

}  // namespace

// Straight shots

void Shot::step() {
    // Taken anew from image_xscale, so turning the shot round is enough to send it back. The wall
    // is tested after the move, so a shot ends where it already overlaps one.
    hsp = spd * image_xscale;
    x += hsp;
    y += vsp;
    if (touches<obj_solid>(*this)) hit_wall();
}

// Rings only once leave_trail() has set the alarm, which the bullet does as it is created and the
// knife does not.
void Shot::alarm_rings(int) {
    leave_image(*this);
    alarm[0] = trail_pause;
}

void Shot::outside_room() { end_far_outside(*this); }
void Shot::parried(const obj_parryhitbox& by) { fly_away_from(by, *this); }

void obj_robotknife::hit_wall() {
    instance_create<obj_bumpeffect>(x, y);
    instance_destroy(*this);
}

// The rocket

void obj_bazooka::create() {
    player = nearest_player(*this);
    // The first aim is exact; from then on step() turns it by 2 degrees at a time, so a turn of 90
    // takes 45 steps. If the player is gone, it keeps its last heading.
    head_for(*this, direction_of_shot(*this, *player), rocket_speed);
    alarm[0] = smoke_pause;
}

void obj_bazooka::step() {
    if (player)
        head_for(*this, angle_rotate(image_angle, direction_of_shot(*this, *player), rocket_turn),
                 rocket_speed);
}

void obj_bazooka::alarm_rings(int) {
    create_particle(x, y, particle_stepcloud);
    alarm[0] = smoke_pause;
}

void obj_bazooka::destroyed() {
    // Only the look of a bomb's blast: this is an effect, not an Explosion. It is made however the
    // rocket ends, while rumble and sound depend on the view.
    auto& explosion = instance_create<obj_explosioneffect>(x, y);
    explosion.sprite_index = spr_bombexplosion;
    explosion.image_speed = 0.35;
    if (!bbox_in_camera(*this, view(), seen_from)) return;
    for (int pad : {0, 1}) GamepadSetVibration(pad, 1, 1, 0.9);
    scr_soundeffect(sfx_explosion);
}

namespace {

const OnTouch<obj_bazooka, obj_player> rocket_hits([](obj_bazooka& rocket, obj_player& player) {
    scr_hurtplayer(player, rocket);
    instance_destroy(rocket);
});
const OnTouch<obj_bazooka, obj_ratblock> rocket_breaks([](obj_bazooka& rocket, obj_ratblock& block) {
    instance_destroy(block);
    instance_destroy(rocket);
});
const OnTouch<obj_bazooka, obj_shotgunbullet> rocket_is_shot([](obj_bazooka& rocket, obj_shotgunbullet&) {
    instance_destroy(rocket);
});

}  // namespace

// The arc

void obj_arcprojectile::step() {
    x += hsp;
    y += vsp;
    if (vsp < arc_fall_cap) vsp += grav;
}

void obj_arcprojectile::alarm_rings(int) {
    leave_image(*this);
    alarm[0] = short_trail_pause;
}

namespace {

const OnTouch<obj_arcprojectile, obj_player> arc_hits([](obj_arcprojectile& shot, obj_player& player) {
    if (shot.team == 0) scr_hurtplayer(player, shot);
});
// Neither touch destroys the shot, so on team 1 it flies on and can end several enemies, though
// not the one who shot it.
const OnTouch<obj_arcprojectile, obj_baddie> arc_ends([](obj_arcprojectile& shot, obj_baddie& enemy) {
    if (shot.team == 1 && enemy.destroyable && shot.baddieID.id() != enemy.id()) instance_destroy(enemy);
});

}  // namespace

// The laser

void obj_warplaserhoming::create() {
    const obj_player& player = nearest_player(*this);
    // Aimed once: with no step() of its own, it keeps this line even if the player moves away.
    head_for(*this, direction_of_shot(*this, player), laser_speed);
}

const OnTouch<obj_warplaserhoming, obj_solid> laser_ends([](obj_warplaserhoming& laser, obj_solid&) {
    instance_destroy(laser);
});

// The casing

void obj_rancherbullet_debris::step() {
    image_angle -= casing_spin * image_xscale;
    x += hsp;
    y += vsp;
    if (vsp < casing_fall_cap) vsp += grav;
}

void obj_rancherbullet_debris::outside_room() { end_far_outside(*this); }

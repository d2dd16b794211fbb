/*
 * Chases a player and, on a catch, sends the players to a given door. A booth opens when it finds
 * an enemy in the grabbed or hit state, and while its animation shows the open door it makes one
 * car and hands it the player, room and door. PoliceCar::step() calls hunt() until arrest()
 * changes the car's state; from then on the car drives out of view and starts the fade. A car that
 * is destroyed clears the booths' released flag, so they can open again.
 */
#include "game/progression/police.h"

#include <cmath>

#include "game/combat/hitboxes.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/framework/tricks.h"
#include "game/level_objects/blocks.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/progression/fade.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_policebooth);
SPRITE(spr_policecar);
SPRITE(spr_policecar_dead);
SOUND(sfx_policesiren);

constexpr double drives_off = 10;

// The booth
constexpr double door_is_open = 3;  // frame
constexpr double below_booth = 13;

// The city's car
constexpr double patrol_speed = 5, jump_speed = -11;
constexpr double is_there = 16, too_far_below = 32;
constexpr int comes_out_for = 20;  // frames

}  // namespace

PoliceCar::PoliceCar() {
    drawn_as(*this, spr_policecar, -8);
    state = chase;
}

void PoliceCar::create() {
    targetplayer = player1();
    targetRoom = room::current();
}

void PoliceCar::step() {
    if (state != policecar) return hunt();
    x += hsp;
    // The car drives on during the fade; without the second test each later frame would start
    // another.
    if (bbox_in_camera(*this, view()) || instance_exists<obj_fadeout>()) return;
    scr_soundeffect(sfx_door);
    instance_create<obj_fadeout>(x, y).roomreset = true;
}

void PoliceCar::arrest() {
    with<obj_player>([&](obj_player& player) {
        player.journey.targetRoom = targetRoom;
        player.journey.targetDoor = targetDoor;
        player.journey.lastroom = room::current();
        if (player.state != gotoplayer) player.state = policecar;  // who rides along goes on riding
        hide(player);
        player.cutscene = true;
        player.hsp = player.vsp = 0;
    });
    scr_soundeffect(sfx_policesiren);
    // Stops hunt() and further touches, so one car arrests once.
    state = policecar;
    image_xscale = 1;
    hsp = drives_off;
}

void PoliceCar::destroyed() {
    instance_create<obj_sausageman_dead>(x, y).sprite_index = spr_policecar_dead;
    with<PoliceBooth>([](PoliceBooth& booth) { booth.released = false; });
}

PoliceBooth::PoliceBooth() { drawn_as(*this, spr_policebooth, 0, 0); }

void PoliceBooth::open() {
    released = true;
    image_index = 0;
    // At 0.35 a frame the door frame, 3, is reached after nine steps (3.15) and left after twelve
    // (4.2). let_out() has just that time.
    image_speed = 0.35;
}

void PoliceBooth::let_out(KindOf<PoliceCar> kind, double from_x, const obj_player& after_whom) {
    if (std::floor(image_index) != door_is_open || inst) return;
    auto& car = static_cast<PoliceCar&>(instance_create(from_x, y + below_booth, kind));
    car.targetplayer = after_whom;
    car.targetRoom = targetRoom;
    car.targetDoor = targetDoor;
    inst = car;
}

void PoliceBooth::animation_end() {
    // Frame 0 isn't the door frame: a released booth lets nobody out until open() starts the
    // animation again.
    image_speed = 0;
    image_index = 0;
}

namespace {

// In the city, whoever lays hands on somebody is wanted. The car drives and jumps after them, and goes
// through what breaks.

struct obj_policecarCITY : PoliceCar {
    OBJECT(obj_policecarCITY, PoliceCar)
    void end_step() override {
        if (state == chase) scr_collide(*this);
    }
    void outside_room() override {
        if (state == chase && y > room::height()) instance_destroy(*this);
    }

    // Whoever just runs past the booth sees it come out first.
    bool may_catch() const { return state == chase && comes_out <= 0; }

  protected:
    void hunt() override;

  private:
    int comes_out = comes_out_for;

    void steer_to(const obj_player& target);
    bool has_to_jump() const;
};

void obj_policecarCITY::hunt() {
    --comes_out;
    const obj_player* target = targetplayer.get();
    if (target) steer_to(*target);
    scr_destroy_destructibles(*this, hsp, 0);
    scr_destroy_destructibles(*this, 0, vsp);
    // With y growing downwards, a target at 433 is too far below a car at 400, which then keeps
    // its course instead of jumping.
    if (!target || !grounded || target->y > y + too_far_below || !has_to_jump()) return;
    vsp = jump_speed;
    // steer_to() may have stopped the car beside its target; the jump needs its speed back.
    hsp = image_xscale * patrol_speed;
    image_index = 0;
}

void obj_policecarCITY::steer_to(const obj_player& target) {
    const bool arrived = std::abs(target.x - x) <= is_there;
    if (grounded && !arrived) image_xscale = sign(target.x - x);
    hsp = arrived && grounded && vsp > -1 ? 0 : image_xscale * patrol_speed;
}

// Over walls and gaps, and onto platforms; what isn't plain wall breaks, or carries it.
bool obj_policecarCITY::has_to_jump() const {
    const auto is_plain = [](const Instance* met) { return !met || is_exactly<obj_solid>(*met); };
    const Instance *wall = wall_before(*this), *floor = floor_before(*this);
    // A gap has neither wall nor floor, and nothing counts as plain, so it is jumped. A breakable
    // wall isn't plain: the car stays down and hunt() breaks it.
    return (wall || !floor || platform_before(*this)) && is_plain(wall) && is_plain(floor);
}

const OnTouch<obj_policecarCITY, obj_player> catches([](obj_policecarCITY& car, obj_player& player) {
    if (car.state == policecar) return;
    // Tested before may_catch(), so a parry also destroys a car that is still coming out.
    if (auto* parry = player.parry_inst.get(); parry && player.state == taunting) {
        static_cast<obj_parryhitbox*>(parry)->parry();
        return instance_destroy(car);
    }
    if (car.may_catch() && is_within_reach(player)) car.arrest();
});

struct obj_policeboothCITY : PoliceBooth {
    OBJECT(obj_policeboothCITY, PoliceBooth)
    void step() override {
        if (!released)
            with<obj_baddie>([&](const obj_baddie& enemy) {
                // The loop goes on after open(), so this test keeps the first enemy's grabbedby
                // from being overwritten.
                if (released || !is_any(enemy.state, grabbed, hit)) return;
                grabbedby = enemy.grabbedby;
                open();
            });
        const obj_player* wanted = &player1();
        if (grabbedby == 2) wanted = first<obj_player2>();
        if (released && wanted) let_out(kind_of<obj_policecarCITY>, x, *wanted);
    }

  private:
    int grabbedby = 1;
};

}  // namespace

// A soldier who stands where he was put and sends a rocket after whoever comes near.

#include <cmath>

#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/projectiles.h"

namespace {

// Holds a shooter still in its walk state and offers it the nearest player as a target; release
// then makes the rocket. One distance, sight, serves both the attack box and the height test in
// dares.
SPRITE(spr_bazookabaddie);
SPRITE(spr_bazookabaddie_stun);
SPRITE(spr_bazookabaddie_shoot);
SPRITE(spr_bazookabaddie_dead);

constexpr double sight = 500, muzzle = 72;

struct obj_bazookabaddie : obj_baddie {
    OBJECT(obj_bazookabaddie, obj_baddie)
    obj_bazookabaddie() {
        wear({.walk = spr_bazookabaddie, .stun = spr_bazookabaddie_stun, .dead = spr_bazookabaddie_dead});
        hp = 2;
        parryable = false;
        brave = true;
        bombreset = 50;
        attack = {.across = sight, .down = sight};
        throws = {.throw_frame = 7, .throw_sprite = spr_bazookabaddie_shoot, .reset_timer = 400};
    }

    void run_state() override {
        // Walking is replaced by standing here, so the parent's walk never runs; its handling of
        // the other states does.
        if (state == actor_state::walk)
            hsp = 0;
        else
            parent::run_state();
    }
    void look_for_trouble() override { attack_if_possible(*this, nearest_player(*this)); }
    // The height test is strict: 499 pixels above or below passes, exactly 500 doesn't.
    bool dares(const obj_player& target) const override {
        return state == actor_state::walk && std::abs(target.y - y) < sight;
    }
    void release() override {
        auto& rocket = make<obj_bazooka>(muzzle);
        create_particle(rocket.x, rocket.y, particle_burstcloud);
    }
};

}  // namespace

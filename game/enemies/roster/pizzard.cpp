// A wizard. Casts a bolt at whom he sees.

#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/projectiles.h"
#include "runtime/collision.h"
#include "runtime/random.h"

namespace {

// Sets up a caster and its bolt. The constructor gives reach and timing, dares holds the attack
// back when the line to the target is blocked, and release makes the bolt, which then lives by its
// own step.
SPRITE(spr_pizzard_walk);
SPRITE(spr_pizzard_idle);
SPRITE(spr_pizzard_stun);
SPRITE(spr_pizzard_scared);
SPRITE(spr_pizzard_shoot);
SPRITE(spr_pizzard_dead);
SPRITE(spr_pizzard_bolt);

struct obj_pizzard_bolt : Shot {
    OBJECT(obj_pizzard_bolt, Shot)
    obj_pizzard_bolt() { drawn_as(*this, spr_pizzard_bolt, -1); }
    void step() override {
        parent::step();
        // Besides what ends a shot in the parent's step, a slope or leaving the camera's view
        // destroys it, so bolts don't pile up far away.
        if (touches<obj_slope>(*this) || !bbox_in_camera(*this, view())) instance_destroy(*this);
    }
    void destroyed() override {
        // Six puffs, scattered up to 25 pixels each way, mark the end, whatever caused it.
        for (int puff = 0; puff < 6; ++puff)
            create_particle(x + random_range(-25, 25), y + random_range(-25, 25), particle_explosionpuff);
    }
};

struct obj_pizzard : obj_baddie {
    OBJECT(obj_pizzard, obj_baddie)
    obj_pizzard() {
        wear({.walk = spr_pizzard_walk,
              .idle = spr_pizzard_idle,
              .stun = spr_pizzard_stun,
              .scared = spr_pizzard_scared,
              .dead = spr_pizzard_dead});
        hp = 2;
        attack = {.across = 400, .down = 20, .sprite = spr_pizzard_shoot};
        throws = {.throw_frame = 6, .reset_timer = 100};
    }

    bool dares(const obj_player& target) const override { return !scr_solid_line(*this, target); }
    void release() override { make<obj_pizzard_bolt>(); }
};

}  // namespace

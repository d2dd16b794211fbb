// Never stops charging, from wall to wall and over every ledge.

#include "game/enemies/framework/tricks.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// A baddie that starts out charging and is put back to it whenever the framework leaves it idle or
// walking; its end scatters pieces.
SPRITE(spr_newpizzice_walk);
SPRITE(spr_newpizzice_stun);
SPRITE(spr_newpizzice_gibs);

constexpr int pieces = 6;

struct obj_snowman : obj_baddie {
    OBJECT(obj_snowman, obj_baddie)
    obj_snowman() {
        wear({.walk = spr_newpizzice_walk,
              .stun = spr_newpizzice_stun,
              .scared = spr_newpizzice_stun,
              .dead = spr_newpizzice_stun});
        weapon = walkspr;
        state = armed_in = charge;
        movespeed = 6;
        hp = 2;
        stars_above = 40;
        brave = true;
    }

    void create() override {}  // charges to where it was turned

    void run_state() override {
        parent::run_state();
        // Comes after the parent, so a state that has just ended in walking is a charge again
        // within the same step.
        if (is_any(state, idle, walk)) state = charge;
    }
    void charging() override { charge_to_and_fro(*this); }

    void leave_body() override {
        parent::leave_body();
        for (int piece = 0; piece < pieces; ++piece) {
            auto& snow = instance_create<obj_sausageman_dead>(x, y);
            snow.sprite_index = spr_newpizzice_gibs;
            snow.image_speed = 0;
            // The sprite must be set first, as image_number depends on it. Both ends of the range
            // can come up, hence the -1; image_speed 0 keeps the piece on its frame.
            snow.image_index = irandom_range(0, snow.image_number() - 1);
        }
    }
};

}  // namespace

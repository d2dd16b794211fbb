// A knight on a sausage. He waits for somebody, and then nothing but a wall stops him. His mount survives
// him.

#include "game/common/global.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/moves.h"
#include "game/transformations/forms.h"

using enum actor_state;

namespace {

// The knight stands in walk until a player is within 300 across and 60 down, then look_for_trouble
// puts him in punch and gallop takes over from the parent's states. He keeps the direction he
// faced at the start until he rams a wall and is stunned. When he is destroyed, his mount appears
// in his place.
SPRITE(spr_weeniesquire_walk);

constexpr double start_speed = 6, top_speed = 24, acceleration = 0.3;
constexpr double charge_pause = 80, crash_stun = 80;

struct obj_weeniesquire : obj_baddie {
    OBJECT(obj_weeniesquire, obj_baddie)
    obj_weeniesquire() {
        wear({.walk = spr_weeniesquire_walk,
              .idle = spr_weeniesquire_idle,
              .stun = spr_weeniesquire_stun,
              .dead = spr_weeniesquire_dead});
        brave = true;
    }

    void run_state() override { state == punch ? gallop() : parent::run_state(); }
    void stride() override {  // he waits until he can charge
        hsp = 0;
        sprite_index = idlespr;
    }
    bool strikes() const override { return state == punch; }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        if (state == walk && chargebuffer <= 0 && is_near(*this, player, 300, 60)) {
            state = punch;
            flash = 1;
            show(*this, spr_weeniesquire_charge);
            chargebuffer = charge_pause;
            chargespeed = start_speed;
            face(*this, player);
            strike_out(*this, spr_weeniesquire_hitbox);
        }
        // The pause stands still during the charge, so its 80 frames begin to count only when he
        // has left punch.
        if (state != punch && chargebuffer > 0) --chargebuffer;
    }

    void gallop() {
        hsp = chargespeed * image_xscale;
        // From 6 to 24 in steps of 0.3 takes about 60 frames.
        if (chargespeed < top_speed) chargespeed += acceleration;
        if (rams_wall(*this)) crash(*this, crash_stun, 8, 5);
    }

    void destroyed() override {
        // A knight already noted in baddieroom leaves no second mount.
        if (!remembers(global.baddieroom, *this)) make<obj_weeniemount>();
        parent::destroyed();
    }

    double chargespeed = 0, chargebuffer = 0;
};

}  // namespace

// Stands there and spits spikes in a high arc. An elite's are big: each breaks into two.

#include <cmath>

#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "game/transformations/cheese.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// A baddie that stands still and spits by its own rules instead of the framework's.
// look_for_trouble sends a common one into a throw, where release spits a small spike, and an
// elite into a rage, where raging spits big ones by a countdown. spit gives both kinds their
// speed. From then on a spike flies by its own step until it leaves the view or touches a solid;
// there it bursts, a small one into cheese, a big one into two small ones.
SPRITE(spr_spitcheese_idle);
SPRITE(spr_spitcheese_stun);
SPRITE(spr_spitcheese_scared);
SPRITE(spr_spitcheese_spit);
SPRITE(spr_spitcheese_rage);
SPRITE(spr_spitcheese_dead);
SPRITE(spr_spitcheese_spike);
SPRITE(spr_spitcheese_bigspike);

constexpr double wakes_up = 50;  // frames before its first attack
constexpr double rage_pause = 130, first_big = 5, next_big = 50;
constexpr double spit_ahead = 5, spit_up = -6, big_spit_up = -7;
constexpr double fall_cap = 12;

struct obj_spitcheesespike : obj_hurtbox {
    OBJECT(obj_spitcheesespike, obj_hurtbox)
    explicit obj_spitcheesespike(Sprite sprite = spr_spitcheese_spike) {
        drawn_as(*this, sprite, 0, 0);
        grav = 0.4;
    }
    void step() override {
        // The cap is tested before the pull is added, so vsp can end just above it: a big spike
        // that starts at -7 stops at 12.2.
        if (vsp < fall_cap) vsp += grav;
        x += hsp;
        // Whole pixels, rounded upwards on the screen: -5.6 rises by 6, but 5.6 falls by 5.
        y += std::floor(vsp);
        // Out of view it goes without bursting; that happens only on a solid.
        if (!bbox_in_camera(*this, view())) instance_destroy(*this);
    }
    void parried(const obj_parryhitbox& by) override { fly_away_from(by, *this); }

    // Virtual, because the touch rule below knows every spike only as this type.
    virtual void burst() { drip_cheese(x, y, 3); }
};

struct obj_bigspitcheesespike : obj_spitcheesespike {
    OBJECT(obj_bigspitcheesespike, obj_spitcheesespike)
    obj_bigspitcheesespike() : parent(spr_spitcheese_bigspike) {}
    void burst() override {
        for (double way : {-1.0, 1.0}) {
            // The halves are plain spikes, so they don't split again. They start 15 higher than
            // the spot where the big one struck.
            auto& half = instance_create<obj_spitcheesespike>(x, y - 15);
            half.hsp = spit_ahead * way;
            half.vsp = spit_up;
            half.image_xscale = way;
        }
    }
};

const OnTouch<obj_spitcheesespike, obj_solid> bursts([](obj_spitcheesespike& spike, obj_solid&) {
    // burst still reads the position of the spike, so it counts on a destroyed instance staying
    // readable until this rule is done.
    instance_destroy(spike);
    spike.burst();
});

struct obj_spitcheese : obj_baddie {
    OBJECT(obj_spitcheese, obj_baddie)
    obj_spitcheese() {
        wear({.walk = spr_spitcheese_idle,
              .stun = spr_spitcheese_stun,
              .scared = spr_spitcheese_scared,
              .rage = spr_spitcheese_rage,
              .dead = spr_spitcheese_dead});
        hp = 2;
        movespeed = 0;
        elite_colors = true;
        attack = {.across = 400, .down = 60, .sprite = spr_spitcheese_spit};
        throws = {.throw_frame = 2, .reset_timer = 100};
        bombreset = wakes_up;
    }

    // Whoever comes near is looked at, and spat at even from the air.
    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        if (bombreset > 0 || !is_near(*this, player, attack.across, attack.down)) return;
        // Before the test of the state, so a common one turns to the player in other states as
        // well. An elite isn't turned here.
        if (!elite) face(*this, player);
        if (state != walk) return;
        if (elite) {
            start_rage(*this, player, ragespr);
            bombreset = rage_pause;
            // Set anew for each rage, so what was left of the last countdown doesn't count.
            ragedash = first_big;
        } else {
            show(*this, attack.sprite);
            state = throw_;
        }
    }

    void release() override { spit(make<obj_spitcheesespike>(6, -6), spit_up); }

    void raging() override {
        hsp = 0;
        // The first big spike comes on the fifth call; another follows on the 55th, if the rage
        // lasts that long.
        if (--ragedash <= 0) {
            ragedash = next_big;
            spit(make<obj_bigspitcheesespike>(), big_spit_up);
        }
        if (on_last_frame()) walk_on();
    }

    void spit(obj_spitcheesespike& spike, double up) const {
        spike.hsp = spit_ahead * image_xscale;
        spike.vsp = up;
    }

  private:
    double ragedash = 0;  // until the next big one
};

}  // namespace

// Toddles along and shouts at whoever is in its way. Knocked about once, it goes on in leaps.

#include "game/enemies/framework/baddie.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

// Runs a walker that changes its gait for good after its first hurt. The walk sprite is also the
// memory of that change: once walkspr is the falling one, leaps() holds, and the walk state goes
// through bounce().
SPRITE(spr_noisey_walk);
SPRITE(spr_noisey_stun);
SPRITE(spr_noisey_scared);
SPRITE(spr_noisey_dead);
SPRITE(spr_noisey_bounceland);
SPRITE(spr_noisey_bouncefall);

constexpr double unhurt = 2;
constexpr double gets_up = 5;
constexpr double pushes_off = 4, leap = -6;  // frame of its landing

struct obj_noisey : obj_baddie {
    OBJECT(obj_noisey, obj_baddie)
    obj_noisey() {
        wear({.walk = spr_noisey_walk,
              .stun = spr_noisey_stun,
              .scared = spr_noisey_scared,
              .dead = spr_noisey_dead});
        hp = unhurt;
        weapon = walkspr;
        walks_on_air = killprotection = true;
    }

    bool leaps() const { return walkspr == spr_noisey_bouncefall; }

    void run_state() override {
        parent::run_state();
        if (state == walk && leaps()) bounce();
        // The change waits until it lies on the ground with hp other than 2. As leaps() holds from
        // then on, it happens once.
        if (state != stun || !grounded || hp == unhurt || leaps()) return;
        walkspr = spr_noisey_bouncefall;
        stunned = gets_up;
        killprotection = false;
    }

    void bounce() {
        if (sprite_index != spr_noisey_bounceland) {
            if (grounded && vsp > 0) show(*this, spr_noisey_bounceland);
        } else if (int(image_index) == pushes_off) {
            vsp = leap;
        } else if (on_last_frame()) {
            show(*this, spr_noisey_bouncefall);
        }
    }
};

}  // namespace

// A small pillar with a large fist. It may wait in the floor; once it is out, it runs after players for ever
// and punches. An elite leaps at them.

#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

// Runs an enemy that goes from chase to wind-up to punch and back. look_for_trouble picks the next
// state, run_state keeps punch for throw_punch and leaves the rest to the parent, and run_on is
// the way back into the chase. An elite goes through raging instead of throw_punch. ragebuffer
// ties them together: an attack starts only when it is at 0 or below.
SPRITE(spr_minijohn_charge);
SPRITE(spr_minijohn_stun);
SPRITE(spr_minijohn_punchstart);
SPRITE(spr_minijohn_punch);
SPRITE(spr_minijohn_rage1);
SPRITE(spr_minijohn_rage2);
SPRITE(spr_minijohn_dead);

constexpr double wakes_across = 200, sight_across = 400, sight_down = 60;
constexpr double chase_speed = 4, first_speed = 7;  // until it turns round for the first time
constexpr double punch_speed = 8, punch_slows = 0.25, brakes = 1;
constexpr double pause = 100;
constexpr double leap = -8;

struct obj_minijohn : Burrower {
    OBJECT(obj_minijohn, Burrower)
    obj_minijohn() {
        wear({.walk = spr_minijohn_charge,
              .stun = spr_minijohn_stun,
              .scared = spr_minijohn_stun,
              .dead = spr_minijohn_dead});
        state = chase;
        hp = 4;
        movespeed = first_speed;
    }

    bool is_woken_by(const obj_player& player) const override {
        return is_near(*this, player, wakes_across, sight_down);
    }
    void stand_up() override { run_on(); }
    // Leaves movespeed alone, so coming out of the floor keeps first_speed, while look_for_trouble
    // and raging set chase_speed before they call it.
    void run_on() {
        state = chase;
        sprite_index = walkspr;
    }

    void run_state() override {
        if (state == punch)
            throw_punch();
        else
            parent::run_state();
    }
    void chasing() override { chase_leader(*this, chase_speed, steppy); }

    void look_for_trouble() override {
        // cower leaves it in idle, so the next call turns it back to chase here, and the test
        // below makes it cower again while the fright lasts.
        if (is_any(state, walk, idle)) {
            movespeed = chase_speed;
            face(*this, player1());
            run_on();
        }
        if (!is_any(state, chase, punch)) return;
        const obj_player& player = nearest_player(*this);
        if (is_startled())
            cower();
        else if (state == chase && ragebuffer <= 0 && is_near(*this, player, sight_across, sight_down))
            attack_player(player);
    }

    // Only player 2 at full speed startles it, out of a punch, too, and only for as long as that lasts.
    bool is_startled() const {
        const auto* runner = first<obj_player2>();
        return runner && runner->state == mach3 && is_near(*this, *runner, sight_across, sight_down);
    }
    void cower() {
        state = idle;
        sprite_index = scaredspr;
        // Relies on is_startled having just found a player 2, as the result of first is
        // dereferenced unchecked.
        face(*this, *first<obj_player2>());
    }

    void attack_player(const obj_player& player) {
        if (elite) {
            start_rage(*this, player, spr_minijohn_rage1);
            vsp = leap;
            grounded = false;
            strike_out(*this, spr_bighitbox);
            return;
        }
        face(*this, player);
        state = punch;
        show(*this, spr_minijohn_punchstart);
        ragebuffer = pause;
    }

    void throw_punch() {
        // The picture tells the two phases apart. The wind-up brakes by 1 a call, so an hsp of 4
        // is gone after 4 calls. Its last frame falls through into the punch, whose first hsp is
        // therefore 7.75 and not 8.
        if (sprite_index == spr_minijohn_punchstart) {
            hsp = Approach(hsp, 0, brakes);
            if (!on_last_frame()) return;
            punchspd = punch_speed;
            show(*this, spr_minijohn_punch);
            strike_out(*this, spr_bighitbox);
        }
        punchspd = Approach(punchspd, 0, punch_slows);
        hsp = punchspd * image_xscale;
        scr_destroy_destructibles(*this, hsp, 0);
        if (!on_last_frame()) return;
        // Set a second time, because attack_player set it before the wind-up: the pause counts
        // from the end of the punch.
        ragebuffer = pause;
        run_on();
    }

    void raging() override {
        hsp = movespeed * image_xscale;
        if (ended(*this, spr_minijohn_rage1)) show(*this, spr_minijohn_rage2);
        // Landing needs vsp above 0, or the leap could end on the ground it starts from.
        if (!grounded || vsp <= 0) return;
        movespeed = chase_speed;
        face(*this, player1());
        run_on();
    }
    bool strikes() const override { return is_any(state, punch, rage); }
    bool spares(const obj_player&) const override { return vsp < 0; }  // a leap strikes on its way down

    double punchspd = 0;  // left of its punch
    double steppy = 20;
};

}  // namespace

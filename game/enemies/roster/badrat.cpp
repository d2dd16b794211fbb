// Crouches, and leaps at whoever is near, teeth first. A rolling player gets away below it.

#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

SPRITE(spr_badrat_walk);
SPRITE(spr_badrat_stun);
SPRITE(spr_badrat_scared);
SPRITE(spr_badrat_attack1);
SPRITE(spr_badrat_attack2);
SPRITE(spr_badrat_attack2end);
SPRITE(spr_badrat_attack3);
SPRITE(spr_badrat_dead);

constexpr double sight_across = 200, sight_down = 50;
constexpr double leap_speed = 8, slows_down = 0.2, teeth_ahead = 16;
// After a leap it waits longer than at the start.
constexpr double shortest_leap = 15, first_pause = 50, pause = 80;  // frames

struct obj_badrat : obj_baddie {
    OBJECT(obj_badrat, obj_baddie)
    obj_badrat() {
        wear({.walk = spr_badrat_walk,
              .stun = spr_badrat_stun,
              .scared = spr_badrat_scared,
              .dead = spr_badrat_dead});
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }

    void run_state() override {
        // Only punch and bump are its own; whatever else happens to it goes to the common states.
        if (state == punch)
            leap();
        else if (state == bump)
            tumble_over();
        else
            parent::run_state();
    }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        // Counted before the state is asked, so the pause doesn't need it to walk.
        if (cooldown > 0) --cooldown;
        if (state != walk || cooldown > 0 || !is_near(*this, player, sight_across, sight_down)) return;
        // The sprite tells leap() which step it is in, so state and sprite have to be set
        // together.
        state = punch;
        face(*this, player);
        show(*this, spr_badrat_attack1);
    }

    void leap() {
        if (sprite_index == spr_badrat_attack1) {
            hsp = 0;
            // Crouches in place for one run of the sprite, which is the player's warning.
            if (!on_last_frame()) return;
            show(*this, spr_badrat_attack2);
            flight = shortest_leap;
            // After the new sprite is set, because strikes() goes by that.
            strike_out(*this);
        } else if (sprite_index == spr_badrat_attack2) {
            hsp = leap_speed * image_xscale;
            // Holds it level, so it crosses gaps without falling.
            vsp = 0;
            // From 15, the 16th frame is the first in which it may end. After that it still flies
            // on until it meets floor, a wall or a way out.
            if (--flight < 0 && (grounded || meets_wall(*this) || meets_way_out(*this)))
                show(*this, spr_badrat_attack2end);
        } else if (sprite_index == spr_badrat_attack2end) {
            // Keeps its speed but no longer holds vsp, so from here it can fall.
            hsp = leap_speed * image_xscale;
            if (on_last_frame()) show(*this, spr_badrat_attack3);
        } else {
            // Slides to a stop: from 8 that takes 40 frames, unless the sprite ends sooner. The
            // pause begins only afterwards.
            hsp = Approach(hsp, 0, slows_down);
            if (!on_last_frame()) return;
            cooldown = pause;
            walk_on();
        }
    }
    bool strikes() const override {
        // Neither the crouch nor the slide hurts, only the leap between them.
        return state == punch && shows(*this, {spr_badrat_attack2, spr_badrat_attack2end});
    }
    double strikes_ahead() const override { return teeth_ahead; }
    bool spares(const obj_player& player) const override { return player.state == tumble; }

    void tumble_over() {
        sprite_index = spr_badrat_stun;
        // vsp > 0 makes it wait for a landing, as it may still be grounded when it is knocked up.
        if (grounded && vsp > 0) walk_on();
    }

    // The room can set the first pause; after each leap it is 80.
    double cooldown = first_pause;  // until it leaps again
    double flight = 0;
};

const OnTouch<obj_badrat, obj_canonexplosion> blown_up([](obj_badrat& rat, obj_canonexplosion&) {
    // Goes straight to the end, without asking for hit points or protection.
    instance_destroy(rat);
});

}  // namespace

// A slug that strolls, stands about and turns as it likes. It coughs a cloud at whoever comes near; an elite
// spits a bullet.

#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "runtime/game.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_pizzaslug_walk);
SPRITE(spr_pizzaslug_idle);
SPRITE(spr_pizzaslug_turn);
SPRITE(spr_pizzaslug_stun);
SPRITE(spr_pizzaslug_scared);
SPRITE(spr_pizzaslug_cough);
SPRITE(spr_pizzaslug_rage);
SPRITE(spr_pizzaslug_dead);
SPRITE(spr_pizzaslug_palette);

constexpr double substate_max = 3 * game::frame_rate;
constexpr double sight_across = 400, cough_pause = 160, rage_pause = 100;
constexpr double shoots = 12;  // frame of its rage

struct obj_smokingpizzaslice : obj_baddie {
    OBJECT(obj_smokingpizzaslice, obj_baddie)
    obj_smokingpizzaslice() {
        wear({.walk = spr_pizzaslug_walk,
              .idle = spr_pizzaslug_idle,
              .turn = spr_pizzaslug_turn,
              .stun = spr_pizzaslug_stun,
              .scared = spr_pizzaslug_scared,
              .rage = spr_pizzaslug_rage,
              .dead = spr_pizzaslug_dead});
        spr_palette = spr_pizzaslug_palette;
        elite_colors = true;
        throws = {.throw_frame = 13, .reset_timer = 10};
    }

    void run_state() override {
        if (state == walk)
            wander();
        else
            parent::run_state();
    }

    void wander() {
        if (--substate_buffer <= 0) change_its_mind();
        if (substate == walk) {
            if (heading != 0) image_xscale = heading;
            heading = 0;
            if (sprite_index != walkspr) show(*this, walkspr);
            return scr_enemy_walk(*this);
        }
        hsp = railmovespeed = rail_speed_below(*this);  // who rests on a belt rides along
        if (substate == idle) {
            sprite_index = idlespr;
        } else if (ended(*this, turnspr)) {
            image_xscale *= -1;
            do_next(idle);
        } else if (sprite_index != turnspr) {
            show(*this, turnspr);  // once more: something has startled it
        } else {
            substate_buffer = 5;  // until it has turned
        }
    }

    void change_its_mind() {
        const actor_state last = substate;
        while (substate == last) do_next(chance.one_of({walk, idle, turn}));
        if (substate == walk) heading = chance.one_of({-1, 1});
        if (substate == turn) show(*this, turnspr);
    }
    void do_next(actor_state next) {
        substate = next;
        substate_buffer = substate_max;
    }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        if (state != walk || ragebuffer > 0 || !is_near(*this, player, sight_across, 60)) return;
        shot = false;
        hsp = 0;
        if (elite) return start_rage(*this, player, ragespr);
        face(*this, player);
        show(*this, spr_pizzaslug_cough);
        state = throw_;
        ragebuffer = cough_pause;
    }

    void release() override {
        make<obj_smokingprojectile>(50, 20);
        do_next(chance.one_of({walk, idle, idle}));
        if (substate == walk) heading = chance.one_of({-1.0, 1.0, -image_xscale});
    }

    void raging() override {
        hsp = 0;
        if (!shot && image_index >= shoots) {
            shot = true;
            make<obj_enemybullet>();
        }
        if (!on_last_frame()) return;
        walk_on();
        ragebuffer = rage_pause;
    }

  private:
    actor_state substate = walk;  // what it does while nobody is near
    double substate_buffer = substate_max;
    double heading = 0;  // of a walk that it will begin: it doesn't turn away in the middle of a cough
    bool shot = false;
};

}  // namespace

// Does nobody any harm, and runs away with what he has. He may wait in the floor, until somebody slams down
// right beside him. Whoever catches him gets his box, which pays three times.

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/progression/pickups.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_treasureguy_idle);
SPRITE(spr_treasureguy_scared);
SPRITE(spr_treasureguy_escape);
SPRITE(spr_treasureguy_stun);
SPRITE(spr_treasureguy_dead);
SPRITE(spr_treasureguybox);

constexpr double feels_across = 50, feels_down = 60;
constexpr double sight_across = 400, sight_down = 95;
constexpr double accel = 0.6, top_speed = 12, leap = -11;
constexpr double safe = 800;

constexpr int payments = 3, first_payment = 30, next_payment = 15;
constexpr pickup_award payment{.points = 10, .heattime = 10, .combotime = 10, .shake = 30};

struct obj_treasureguybox : Actor {
    OBJECT(obj_treasureguybox, Actor)
    obj_treasureguybox() {
        drawn_as(*this, spr_treasureguybox, 11);
        mask_index = spr_treasureguy_idle;  // fits where he was, or it would hang in the wall beside him
        vsp = -3;
    }
    void create() override { alarm[0] = first_payment; }
    void step() override { scr_collide(*this); }
    void alarm_rings(int) override {
        ring_anew(global.collectsfx);
        show_points(x, y, pay(payment, global.collect));
        create_collect(x, y, any_small_collectible());
        if (++paid < payments) alarm[0] = next_payment;
    }

    int paid = 0;
};

struct obj_treasureguy : Burrower {
    OBJECT(obj_treasureguy, Burrower)
    obj_treasureguy() {
        wear({.walk = spr_treasureguy_idle,
              .stun = spr_treasureguy_stun,
              .scared = spr_treasureguy_scared,
              .dead = spr_treasureguy_dead});
    }

    bool is_woken_by(const obj_player& /*nearest*/) const override {  // the other may be the one who slams
        return any_player([&](const obj_player& player) {
            return player.state == freefallland && is_near(*this, player, feels_across, feels_down);
        });
    }

    void run_state() override {
        if (state != idle) return parent::run_state();
        hsp = 0;
        if (ended(*this, scaredspr)) state = chase;
    }
    void stride() override { hsp = 0; }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        if (state != walk || !is_near(*this, player, sight_across, sight_down)) return;
        state = idle;
        show(*this, scaredspr);
        if (player.x != x) image_xscale = sign(x - player.x);
    }

    // Over the first wall with a jump; from one that is too high he turns back, and from a way out.
    void chasing() override {
        sprite_index = spr_treasureguy_escape;
        runmovespeed = std::min(runmovespeed + accel, top_speed);
        hsp = runmovespeed * image_xscale;
        if (distance_to(*this, nearest_player(*this)) > safe) return walk_on();
        if (meets_way_out(*this)) return turn_back();
        if (!grounded) return;
        if (!meets_wall(*this)) {
            jumped = false;
        } else if (!jumped) {
            jumped = true;
            vsp = leap;
        } else {
            turn_back();
        }
    }
    void turn_back() {
        jumped = false;
        image_xscale *= -1;
        runmovespeed = 0;
    }

    void leave_body() override {
        parent::leave_body();
        if (!important) instance_create<obj_treasureguybox>(x, y);
    }

    double runmovespeed = 0;
    bool jumped = false;
};

}  // namespace

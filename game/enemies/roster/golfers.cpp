// Two who take golf seriously: a demon that nobody should wake, and a burger that plays every ball it meets

#include "game/combat/attacks.h"
#include "game/combat/projectiles.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/level_objects/golf.h"
#include "game/player/moves.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_golfdemon_idle);
SPRITE(spr_golfdemon_idle2);
SPRITE(spr_golfdemon_walk);
SPRITE(spr_golfdemon_land);
SPRITE(spr_golfdemon_stun);
SPRITE(spr_golfdemon_dead);

SPRITE(spr_golfburger_walk);
SPRITE(spr_golfburger_golf);
SPRITE(spr_golfburger_stun);
SPRITE(spr_golfburger_dead);

constexpr double wakes_within = 200, chase_speed = 6;

constexpr double tee_ahead = 24, tee_below = 23;
constexpr double swing_hits = 6;  // from that frame on
constexpr double drive_speed = 14, drive_up = 7;

// Stands there until somebody comes near. From then on it runs after players.
struct obj_golfdemon : obj_baddie {
    OBJECT(obj_golfdemon, obj_baddie)
    obj_golfdemon() {
        wear({.walk = spr_golfdemon_walk,
              .idle = spr_golfdemon_idle,
              .land = spr_golfdemon_land,
              .stun = spr_golfdemon_stun,
              .dead = spr_golfdemon_dead});
        sprite_index = idlespr;
        hp = 4;
        movespeed = chase_speed;
        brave = true;
    }

    // It is in the walk state while it waits, so the stride has to be emptied or it would wander
    // off.
    void stride() override { hsp = 0; }

    void look_for_trouble() override {
        if (!is_any(state, walk, idle)) return;
        const obj_player& player = nearest_player(*this);
        // The sprite tells how far it has got. The idle one waits for a player less than 200
        // pixels across and 199 up or down; the second one plays to its end even if that player
        // leaves again, and then the chase begins.
        if (sprite_index != spr_golfdemon_idle2) {
            sprite_index = idlespr;
            if (is_near(*this, player, wakes_within, wakes_within - 1)) show(*this, spr_golfdemon_idle2);
        } else if (on_last_frame()) {
            movespeed = chase_speed;
            // Whoever is nearest now is faced, which need not be the one who woke it.
            face(*this, player);
            state = chase;
            show(*this, walkspr);
        }
    }
    void chasing() override { chase_leader(*this, chase_speed, steppy); }

    // Waiting in the walk state counts too, so it burns before it has woken.
    bool strikes_with_body() const override { return is_any(state, chase, walk); }
    bool falls_to_golf_ball() const override { return true; }

    double steppy = 20;
};

const OnTouch<obj_golfdemon, obj_player> burns([](obj_golfdemon& demon, obj_player& player) {
    if (demon.strikes_with_body() && player.state != grabdash) scr_hurtplayer(player, demon);
});
// One bullet is enough, whatever hp is left.
const OnTouch<obj_golfdemon, obj_shotgunbullet> shot([](obj_golfdemon& demon, obj_shotgunbullet&) {
    instance_destroy(demon);
});

// Walks about until a ball rolls into it.
struct obj_golfburger : obj_baddie {
    OBJECT(obj_golfburger, obj_baddie)
    obj_golfburger() {
        wear({.walk = spr_golfburger_walk,
              .stun = spr_golfburger_stun,
              .scared = spr_golfburger_stun,
              .dead = spr_golfburger_dead});
    }

    bool falls_to_golf_ball() const override { return false; }  // but see below

    // The check after the state has run catches every way out of the swing, such as a stun, so a
    // ball can't stay tied to a burger that no longer hits it.
    void run_state() override {
        if (state == throwing)
            swing();
        else
            parent::run_state();
        if (state != throwing) drop_ball();
    }

    void tee_up(obj_pizzaball& ball) {
        golfid = ball;
        // The side is drawn before hold_ball(), which uses it to place the ball 24 pixels in
        // front.
        image_xscale = choose(-1, 1);
        state = throwing;
        show(*this, spr_golfburger_golf);
        hold_ball(ball);
    }

    void swing() {
        hsp = 0;
        obj_pizzaball* ball = golfid.get();
        // Up to frame 6 the ball is put back on the tee every frame, which also renews its
        // hitbuffer.
        if (ball && image_index < swing_hits) return hold_ball(*ball);
        if (ball) {
            // It flies off from the burger's own position, not from the tee in front.
            ball->x = double(x);
            ball->y = double(y);
            scr_pizzaball_go_to_thrown(*ball, drive_speed * image_xscale, drive_up, false);
            // Forgotten at once, or drop_ball() would throw it a second time, with no speed.
            golfid = {};
        }
        // After a hit the swing still plays to its end. If the ball vanishes before frame 6, the
        // burger walks on immediately.
        if (on_last_frame() || image_index < swing_hits) walk_on();  // without a ball there is nothing to hit
    }

    void hold_ball(obj_pizzaball& ball) {
        ball.go_along_to({x + tee_ahead * image_xscale, y + tee_below});
        ball.sprite_index = ball.stunfallspr;
        ball.image_xscale = double(image_xscale);
        ball.hitbuffer = 2;  // until the next frame
    }

    // Something has come between them.
    void drop_ball() {
        if (obj_pizzaball* ball = golfid.get()) scr_pizzaball_go_to_thrown(*ball, 0, 0, false);
        golfid = {};
    }
    // Neither the end of the room nor destruction passes through run_state(), so both have to let
    // go of the ball themselves.
    void room_end() override { drop_ball(); }
    void destroyed() override {
        parent::destroyed();
        drop_ball();
    }

    Ref<obj_pizzaball> golfid;  // that it is about to hit
};

const OnTouch<obj_golfburger, obj_pizzaball> meets_ball([](obj_golfburger& burger, obj_pizzaball& ball) {
    // It takes one ball at a time. This also spares it from the ball it has just driven off, which
    // starts on top of it while the swing is still playing.
    if (is_any(burger.state, throwing, stun, grabbed)) return;
    if (ball.state == walk)
        burger.tee_up(ball);
    else if (ball.state == thrown)
        instance_destroy(burger);
});

}  // namespace

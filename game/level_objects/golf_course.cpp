// What a golf ball meets on its way

#include <algorithm>
#include <cmath>

#include "game/common/actor.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/golf.h"
#include "game/player/obj_player.h"
#include "game/progression/pickups.h"

using enum Character;
using enum actor_state;

namespace {

SPRITE(spr_golfhoop);
SPRITE(spr_hoop);
SPRITE(spr_sirnose_idle);
SPRITE(spr_sirnose_suck);
SPRITE(spr_pizzaball_roll);

const BrokenBy<obj_pizzaballblock, obj_heavyexplosion> ball_block_blown_up;
const BrokenBy<obj_destroyablegolf, obj_heavyexplosion> golf_block_blown_up;

}  // namespace

// A taunting player's box is moved one pixel the way he faces, then one pixel down, so leaning
// against the block or standing on it counts although the two boxes don't overlap yet.
void obj_pizzaballblock::step() {
    with<obj_player>([&](const obj_player& player) {
        if (player.state == taunting &&
            (overlap(player.bbox_at(player.x + player.xscale, player.y), bbox()) ||
             overlap(player.bbox_at(player.x, player.y + 1), bbox())))
            instance_destroy(*this);
    });
    // The older ball wants to be grabbed, and M grabs nothing.
    const bool cant_play = player1().character == M && instance_exists<obj_pizzaballOLD>();
    // Asked again on each step, so the block also goes when player 1 becomes such a character
    // later. Other players' characters don't matter here, though their taunts do.
    if (cant_play || is_any(player1().character, Q, V)) instance_destroy(*this);
}

void obj_pizzaballblock::broken() { drop_debris(*this, 4, spr_destroyabledebris); }

void obj_destroyablegolf::create() { show_any_frame(*this); }

void obj_destroyablegolf::step() {
    with<obj_pizzaball>([&](const obj_pizzaball& ball) {
        // Struck right before it, a ball has been stopped already.
        const double ahead = ball.state == thrown ? ball.image_xscale * ball.hitspeed : ball.hsp;
        // The two directions are tried separately, at the place where the ball's speed would take
        // it. Downwards it is at least one pixel, so a ball resting on the block with vsp 0 breaks
        // it; one rising with vsp -6 is also tested one pixel down, not up.
        if (overlap(ball.bbox_at(ball.x + ahead, ball.y), bbox()) ||
            overlap(ball.bbox_at(ball.x, ball.y + std::max(ball.vsp, 1.0)), bbox()))
            instance_destroy(*this);
    });
}

void obj_destroyablegolf::destroyed() {
    parent::destroyed();
    remove_edited_decoration(*this);
}

void obj_destroyablegolf::broken() {
    fly_off(*this, spr_doughblockdead);
    remove_decorations(*this);
    play_break_sound();
}

namespace {

// Pays once for whoever comes through it sideways.
struct Hoop : Instance {
    OBJECT(Hoop, Instance)
    explicit Hoop(Sprite sprite = {}, double high = 0) : high(high) { drawn_as(*this, sprite); }
    void room_start() override {
        if (remembers(global.saveroom, *this)) instance_destroy(*this);
    }
    void destroyed() override {
        // A hoop that room_start() removes is already remembered, and this keeps it from paying a
        // second time. A fresh one gets its id stored first and is then paid for.
        if (remembers(global.saveroom, *this)) return;
        global.saveroom.push_back(id());
        ring_anew(global.collectsfx);
        show_points(x - 16, y, pay({.points = 50, .fixed = true, .heattime = 10}, global.collect));
        create_particle(x, y, particle_genericpoof);
    }
    // The height is exclusive: with high at 40, somebody 39 pixels from the middle passes and
    // somebody 40 away doesn't. Either direction will do, but dropping straight through with hsp 0
    // earns nothing.
    void passed_by(const Actor& who) {
        if (std::abs(who.y - y) < high && who.hsp != 0) instance_destroy(*this);
    }

  private:
    double high;  // pixels above and below its middle
};

struct obj_golfhoop : Hoop {
    OBJECT(obj_golfhoop, Hoop)
    obj_golfhoop() : Hoop(spr_golfhoop, 74) {}
};

struct obj_hoop : Hoop {
    OBJECT(obj_hoop, Hoop)
    obj_hoop() : Hoop(spr_hoop, 40) {}
};

const OnTouch<obj_golfhoop, obj_pizzaball> ball_through([](obj_golfhoop& hoop, obj_pizzaball& ball) {
    hoop.passed_by(ball);
});
const OnTouch<obj_hoop, obj_player> player_through([](obj_hoop& hoop, obj_player& player) {
    hoop.passed_by(player);
});

// A nose that draws in a ball which comes near, and holds it until somebody takes it away or strikes it.
struct obj_magnet : Instance {
    OBJECT(obj_magnet, Instance)
    obj_magnet() { drawn_as(*this, spr_sirnose_idle, 1); }  // behind the ball that it holds
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }
    // One of three things happens in a step: pulling, waiting or searching. After a loss the 200
    // steps of cooldown must run out before the search starts again, and a room can set a first
    // wait through settings().
    void step() override {
        if (state == magnet)
            pull();
        else if (cooldown > 0)
            --cooldown;
        else
            look_for_ball();
    }

  private:
    void look_for_ball() {
        constexpr double across = 200, down = 150;
        with<obj_pizzaball>([&](obj_pizzaball& ball) {
            // A ball in state magnet is already held by a nose, so two of them can't fight over
            // it. If several balls are near, the last one visited is kept.
            if (!is_any(ball.state, golf, magnet) && distance_to_pos(x, y, ball.x, ball.y, across, down))
                ballID = ball;
        });
        if (!ballID) return;
        // The ball's own state is the sign of the hold: pull() goes on for as long as nobody else
        // changes it.
        state = ballID->state = magnet;
        hsp = ballID->hsp;
        vsp = ballID->vsp;
    }

    void pull() {
        constexpr double strength = 8, rest = 200;
        obj_pizzaball* ball = ballID.get();
        // Any state but these two, such as thrown, means that the ball was taken or struck. The
        // reference is cleared here so that look_for_ball() starts empty and can't mistake an old
        // ball for a find.
        if (!ball || !is_any(ball->state, magnet, golf)) {
            ballID = {};
            state = normal;
            cooldown = rest;
            sprite_index = spr_sirnose_idle;
            return;
        }
        if (ball->state == golf) return;  // its golfer is stronger
        // Judged before this step's move, so the nose still sucks on the step in which the ball
        // gets there and rests from the next one on.
        const bool arrived = ball->x == x && ball->y == y;
        sprite_index = arrived ? spr_sirnose_idle : spr_sirnose_suck;
        // Left alone when the ball is straight above or below, since the sign of a zero difference
        // gives no side to face.
        if (ball->x != x) image_xscale = sign(x - ball->x);
        // Each axis closes in by up to 8 pixels on its own: a ball 80 across and 40 down is level
        // after 5 steps and there after 10, if nothing is in its way.
        ball->go_along_to({Approach(ball->x, x, strength), Approach(ball->y, y, strength)});
        ball->sprite_index = spr_pizzaball_roll;
        // The nose keeps the ball's speeds and writes them back on every pull, each 1 nearer to
        // zero. A ball that came with hsp 12 has none left after 12 steps.
        hsp = Approach(hsp, 0, 1);
        vsp = Approach(vsp, 0, 1);
        ball->hsp = hsp;
        ball->vsp = vsp;
    }

    actor_state state = normal;
    Ref<obj_pizzaball> ballID;
    double cooldown = 0;
    double hsp = 0, vsp = 0;  // with which the ball came, and which it loses
};

}  // namespace

// Two older balls. The sooner they are in the hole, the more they pay.

#include <algorithm>
#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/golf.h"
#include "game/level_objects/sounds.h"
#include "game/level_objects/springs.h"
#include "game/level_objects/timed_gates.h"
#include "game/level_objects/water.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/presentation/camera.h"
#include "game/progression/pickups.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_pizzaball_idle);
SPRITE(spr_pizzaball_idle2);
SPRITE(msk_pizzaball_crouch);
SPRITE(spr_pizzaball_roll);
SPRITE(spr_pizzaball_stun);
SPRITE(spr_pizzaball_hitwall);
SPRITE(spr_pizzaball_hitwall2);
SPRITE(spr_ball_move);

const Color yellowed = rgb(255, 214, 96),
            reddened = rgb(255, 150, 130);  // nobody takes them for the new ball

constexpr double off_spring = -22, off_balloon = -14, off_slam = -11;
constexpr double launch_speed = 14, above_launcher = 45, current_speed = 8;
constexpr double first_bounce = 4, rolls_out_below = 2, loses = 1.3;  // its speed is divided by that
constexpr double on_ground = 0.025, at_rest = 0.1;                    // what it loses a frame
constexpr double aim_ahead = 128;

// Fewer strokes pay more: 9 give 10 slices, 10 give 5, 29 give 1, and from 30 on there are none.
int slices_for(double strokes) { return strokes < 10 ? 10 : strokes < 20 ? 5 : strokes < 30 ? 1 : 0; }

double any_hop() { return random_range(-10, -1); }

void show_end_of(const Instance& ball) {
    show_hit(ball);
    instance_create<obj_bangeffect>(ball.x, ball.y + 30);
}

void open_the_way() {
    with<obj_pizzaballblock>([](obj_pizzaballblock& block) { instance_destroy(block); });
}

void keep_in_picture(obj_pizzaballOLD& ball) {
    if (auto* camera = first<obj_camera>()) camera->targetgolf = ball;
}

// Players may go where they like again.
void leave_picture(const obj_pizzaballOLD& ball) {
    // Lets go only if the camera follows this very ball, so one that comes to rest doesn't take
    // the picture away from another in play.
    if (auto* camera = first<obj_camera>(); camera && camera->targetgolf.get() == &ball)
        camera->targetgolf = {};
}

// Drops one thing after another over a player.
struct obj_onebyone : Marker {
    OBJECT(obj_onebyone, Marker)
    void create() override { alarm[0] = timer; }
    void step() override {
        const obj_player* player = targetplayer.get();
        // If the player is gone, it keeps its last place and goes on dropping there.
        if (!player) return;
        x = double(player->x);
        y = double(player->y);
        // Tries 40 pixels above the player, then 20. Under a ceiling too low for both, things
        // appear at the player's own position.
        for (const double above : {40, 20})
            if (!scr_solid(*player, player->x, player->y - above)) {
                y = player->y - above;
                return;
            }
    }
    void alarm_rings(int) override {
        // Counts down after the test: with times at 10 it drops ten things, one every 10 frames,
        // and goes at the eleventh ring. With 0 it goes at the first ring without dropping
        // anything.
        if (times-- <= 0) return instance_destroy(*this);
        // The cast holds because content can only name kinds of Actor.
        static_cast<Actor&>(instance_create(x, y, content)).vsp = any_hop();
        alarm[0] = timer;
    }

    KindOf<Actor> content = kind_of<obj_pizzaslice>;
    int times = 1;
    Ref<obj_player> targetplayer;

  private:
    static constexpr int timer = 10;  // frames
};

}  // namespace

// The ball that only grabs and gadgets move

obj_pizzaballOLD::obj_pizzaballOLD() {
    drawn_as(*this, spr_pizzaball_idle1);
    mask_index = spr_pizzaball_idle2;
    image_blend = yellowed;
    player = player1();
}

void obj_pizzaballOLD::room_start() {
    // destroyed() notes a ball that has paid in baddieroom, so it isn't there to be played again.
    if (remembers(global.baddieroom, *this)) instance_destroy_quietly(*this);
}

// Sets speeds only; end_step() does the moving. While state is golf the ball waits for its golfer,
// otherwise it rolls.
void obj_pizzaballOLD::step() {
    state == golf ? wait_for_blow() : roll();
    mask_index = kicked ? msk_pizzaball_crouch : spr_pizzaball_idle2;
    // Comes after roll(), so that a slam overrides the smaller hop that may just have been set
    // there.
    if (grounded && state != golf && anybody_is(freefallland)) vsp = off_slam;
}

void obj_pizzaballOLD::end_step() {
    // A ball that is being aimed stays where it is, without gravity or collisions.
    if (state != golf) scr_collide(*this);
}

void obj_pizzaballOLD::be_taken_by(obj_player& golfer) {
    show(golfer, golfer.spr_golfidle);
    golfer.hsp = golfer.movespeed = 0;
    // Both get the same state, and each refers to the other. wait_for_blow() takes any other state
    // of the golfer as the end of the aiming.
    golfer.state = state = golf;
    golfer.golfid = *this;
    player = golfer;
    keep_in_picture(*this);
}

void obj_pizzaballOLD::wait_for_blow() {
    const obj_player* golfer = player.get();
    if (!golfer || golfer->state != golf) {  // something else has taken him
        state = normal;
        leave_picture(*this);
        return;
    }
    sprite_index = spr_pizzaball_stun;
    const auto shot = scr_pizzaball_golf(*this, *golfer);
    // No shot yet, so golfer and ball go on waiting.
    if (!shot) return;
    // The sign of the shot becomes the direction and its size the speed. Up is negative, so a jump
    // of 8 becomes a vsp of -8.
    image_xscale = sign(shot->speed);
    fly_off(std::abs(shot->speed), -shot->jump);
    // Written out in full because the ball's own member thrown would otherwise be found first.
    state = actor_state::thrown;
}

// Starts any flight afresh, with full bounces and the camera on the ball. It clears kicked, so a
// caller that wants the ball to roll without bouncing must set that afterwards.
void obj_pizzaballOLD::fly_off(double speed, double up) {
    movespeed = speed;
    vsp = up;
    jspd = first_bounce;
    thrown = true;
    kicked = grounded = false;
    keep_in_picture(*this);
}

void obj_pizzaballOLD::roll() {
    // Taken before the wall test, so a turn at a wall shows in hsp only from the next frame.
    hsp = image_xscale * movespeed;
    if (thrown) {
        // Has to come before the wall test, or the ball would turn back from blocks that it is
        // just breaking.
        break_blocks();
        const double next = x + hsp;
        // A slope is no wall as long as there is room 4 pixels higher; then the ball can climb it.
        if (place_meeting<obj_solid>(*this, next, y) &&
            (!place_meeting<obj_slope>(*this, next, y) || place_meeting<obj_solid>(*this, next, y - 4))) {
            angle = 0;
            image_xscale = -image_xscale;
            // A ball at speed 13 comes back at 10.
            movespeed /= loses;
            show(*this, spr_pizzaball_hitwall);
        }
        bounce_or_slow_down();
    } else {
        movespeed = std::max(0.0, movespeed - at_rest);
    }
    // Lets the squashed look play to its end before the usual one returns.
    if (!shows(*this, {spr_pizzaball_hitwall, spr_pizzaball_hitwall2}) || on_last_frame())
        sprite_index = thrown ? spr_pizzaball_roll : spr_pizzaball_idle1;
    // The roll turns with the speed: 14 gives 1.4 and 5 gives 0.5, while anything under 2 is held
    // at 0.2.
    image_speed = sprite_index == spr_pizzaball_roll ? std::max(movespeed / 10, 0.2) : 0.35;
}

// The order matters: a current overrules everything, a kicked ball rolls on without bouncing, and
// only the rest hop. Launched at 14, a ball hops with 4, 2 and 1 upwards while its speed falls to
// about 10.8, 8.3 and 6.4.
void obj_pizzaballOLD::bounce_or_slow_down() {
    if (const auto* current = instance_place<obj_current>(*this, x, y + 1)) {
        image_xscale = sign(current->image_xscale);
        movespeed = current_speed;
        vsp = 0;
        // Off the current it keeps rolling as a kicked ball. From 8, at 0.025 a frame, it takes
        // 320 frames to stop.
        kicked = true;
    } else if (kicked) {
        movespeed = std::max(0.0, movespeed - on_ground);
        if (movespeed == 0) leave_picture(*this);
    } else if (grounded && movespeed > rolls_out_below) {
        // The squash is shown for the hops of 4 and 2, and no longer from 1 down.
        if (jspd > 1 && sprite_index != spr_pizzaball_hitwall) show(*this, spr_pizzaball_hitwall2);
        vsp = -jspd;
        jspd /= 2;
        movespeed /= loses;
    } else if (grounded) {
        leave_picture(*this);
    }
}

void obj_pizzaballOLD::break_blocks() {
    // Tests each axis by itself, sideways and then up or down. Blocks made for golf, below, break
    // only from the side.
    for (const Point& way : {Point{hsp, 0}, {0, vsp}}) {
        scr_destroy_destructibles(*this, way.x, way.y);
        with_met<obj_rollblock>(*this, x + way.x, y + way.y,
                                [](obj_rollblock& block) { instance_destroy(block); });
    }
    with_met<obj_destroyablegolf>(*this, x + hsp, y,
                                  [](obj_destroyablegolf& block) { instance_destroy(block); });
}

// It lies on its tee again when the players come back.
void obj_pizzaballOLD::outside_room() {
    // Makes destroyed() return at once: no slices, no entry in baddieroom, and the strokes so far
    // still count.
    important = true;
    instance_destroy(*this);
}

void obj_pizzaballOLD::draw() {
    draw::sprite(sprite_index, image_index, x, y,
                 {.xscale = image_xscale, .angle = angle, .color = image_blend});
    const obj_player* golfer = player.get();
    if (state == golf && golfer)
        draw::sprite(spr_ball_move, 0, golfer->x + aim_ahead * golfer->xscale, golfer->y);
}

void obj_pizzaballOLD::destroyed() {
    // Pays out once. The player is whoever took the ball last, because a shot doesn't clear the
    // reference.
    if (important || remembers(global.baddieroom, *this)) return;
    if (obj_player* winner = player.get()) {
        auto& dropper = instance_create<obj_onebyone>(winner->x, winner->y);
        dropper.targetplayer = *winner;
        // Has to be read before golfhit is set back to 0 below.
        dropper.times = slices_for(global.golfhit);
    }
    global.golfhit = 0;
    global.baddieroom.push_back(id());
    show_end_of(*this);
}

namespace {

const OnTouch<obj_pizzaballOLD, obj_player> taken([](obj_pizzaballOLD& ball, obj_player& player) {
    // A ball already being aimed can't be taken over by a second player.
    if (ball.state != golf && is_any(player.state, grabdash, lungeattack) && is_within_reach(player))
        ball.be_taken_by(player);
});

const OnTouch<obj_pizzaballOLD, obj_ballgoal> sunk([](obj_pizzaballOLD& ball, obj_ballgoal&) {
    if (!ball.visible) return;  // a teleporter has it
    // The payout happens in destroyed(), so nothing needs to be paid here.
    instance_destroy(ball);
    open_the_way();
});

const OnTouch<obj_pizzaballOLD, obj_superspring> thrown_up([](obj_pizzaballOLD& ball,
                                                              obj_superspring& spring) {
    if (ball.state == golf) return;
    // Centred on the spring and without speed, it goes straight up.
    ball.x = double(spring.x);
    ball.fly_off(0, off_spring);
});

const OnTouch<obj_pizzaballOLD, obj_balloon> bounced([](obj_pizzaballOLD& ball, obj_balloon& balloon) {
    if (ball.state == golf) return;
    balloon.burst();
    // Back to bouncing, should it have been rolling as a kicked ball.
    ball.kicked = false;
    ball.vsp = off_balloon;
});

const OnTouch<obj_pizzaballOLD, obj_timedgate> turned([](obj_pizzaballOLD& ball, obj_timedgate& gate) {
    ball.image_xscale = sign(gate.image_xscale);
});

const OnTouch<obj_pizzaballOLD, obj_baddiecollisionbox> bowls_over([](obj_pizzaballOLD& ball,
                                                                      obj_baddiecollisionbox& box) {
    const obj_baddie* enemy = box.baddieID.get();
    // It must move both ways at once: a ball that rolls level, with vsp 0, leaves enemies alone.
    if (ball.hsp != 0 && ball.vsp != 0 && enemy && enemy->falls_to_golf_ball()) weapon_crushes(box);
});

// A robot that kicks balls and nobody else
struct obj_golflauncher : Instance {
    OBJECT(obj_golflauncher, Instance)
    obj_golflauncher() {
        drawn_as(*this, spr_goblinbot, 10);
        image_blend = yellowed;
    }
    void step() override {
        if (ended(*this, spr_goblinbot_kick)) sprite_index = spr_goblinbot;
    }
};

const OnTouch<obj_pizzaballOLD, obj_golflauncher> kicked([](obj_pizzaballOLD& ball, obj_golflauncher& robot) {
    if (ball.state == golf) return;
    ball.image_xscale = sign(robot.image_xscale);
    ball.y = robot.y - above_launcher;
    ball.fly_off(launch_speed, 0);
    // After fly_off(), which clears it. Set earlier, it would be lost and the ball would hop
    // instead of roll.
    ball.kicked = true;
    scr_soundeffect(sfx_kick);
    show(robot, spr_goblinbot_kick);
});

// The oldest is an enemy that no blow can end.

struct obj_pizzaballOLDOLD : obj_baddie {
    OBJECT(obj_pizzaballOLDOLD, obj_baddie)
    obj_pizzaballOLDOLD() {
        wear({.walk = spr_pizzaball_idle, .stun = spr_pizzaball_stun, .dead = spr_pizzaball_stun});
        destroyable = walks = false;
        brave = spikeproof = draws_itself = true;
        stars_above = 40;
        image_blend = reddened;
    }
    void draw() override {
        draw::sprite(
            sprite_index, image_index, x, y,
            {.xscale = xscale * image_xscale, .yscale = yscale, .angle = angle, .color = image_blend});
    }
    void destroyed() override {
        if (important || remembers(global.baddieroom, *this)) return;
        // Pays on the spot and all at once, whoever played it, unlike the ball above, whose slices
        // follow the player.
        for (int slice = slices_for(global.golfhit); slice > 0; --slice)
            instance_create<obj_pizzaslice>(x, y).vsp = any_hop();
        global.golfhit = 0;
        global.baddieroom.push_back(id());
        show_end_of(*this);
    }
};

const OnTouch<obj_pizzaballOLDOLD, obj_ballgoal> dropped_in([](obj_pizzaballOLDOLD& ball, obj_ballgoal&) {
    // Only a falling ball goes in; one that rolls across or rises through the goal doesn't count.
    if (ball.vsp <= 0) return;
    instance_destroy(ball);
    open_the_way();
    // All players within reach celebrate, as this ball keeps no golfer.
    with<obj_player>([](obj_player& player) {
        if (!is_within_reach(player)) return;
        player.state = taunting;
        show(player, player.character == Character::P ? spr_player_levelcomplete : spr_playerN_victory);
    });
});

}  // namespace

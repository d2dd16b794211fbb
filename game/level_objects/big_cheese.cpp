// A big cheese that catches whoever touches it, swings him back over its head and flings him the way it
// looks.

#include <algorithm>

#include "game/common/sound.h"
#include "game/level_objects/golf.h"
#include "game/level_objects/sounds.h"
#include "game/player/moves.h"
#include "game/player/reach.h"

using enum actor_state;

namespace {

SPRITE(spr_bigcheese_throw);

constexpr double throwspeed = 0.7;
// Negative is up. The sideways speed has no sign here; it gets one from the way the cheese looks.
constexpr double fling_speed = 12, fling_up = -14;
constexpr double ball_safe = 20;  // frames

// Where the hand is in each frame of the throw, for a cheese that looks to the right. Then it lets go.
constexpr Point swing[] = {{36, -14},  {36, -14},  {36, -14},  {36, -14},  {36, -14},
                           {36, -14},  {30, -17},  {19, -19},  {15, -18},  {-9, -16},
                           {-30, -20}, {-38, -36}, {-70, -50}, {-67, -50}, {-67, -50}};
// Frames 0 to 14 have a place for the hand; from frame 15 on, the captive is flung.
constexpr std::size_t lets_go = std::size(swing);

}  // namespace

obj_bigcheese::obj_bigcheese() {
    wear({.walk = spr_bigcheese_idle});
    hp = 2;
    rollproof = bumpproof = tauntproof = crushproof = brave = true;
    walks = false;
    stars_above = 40;
}

void obj_bigcheese::step() {
    boundbox = true;  // what touches it is caught, and nothing else happens
    parent::step();
    // Whatever ends the throw early, the captive is let go in the same step. With empty hands this
    // does nothing.
    if (state != throwing) drop();
}

void obj_bigcheese::end_step() {
    parent::end_step();
    // Set after the parent's end_step, so that this speed has the last word. At 0.7 the 15 frames
    // of the swing last about 21 steps.
    if (state == throwing) image_speed = throwspeed;
}

void obj_bigcheese::run_state() {
    if (state != throwing) return parent::run_state();
    hsp = 0;
    const auto frame = std::size_t(image_index);
    // The fling is called again in each frame that is left of the animation, but finds empty hands
    // after the first time.
    if (frame < lets_go)
        swing_round(swing[frame]);
    else
        fling();
    if (on_last_frame()) walk_on();
}

void obj_bigcheese::grab(obj_player& player) {
    if (state == throwing || !is_within_reach(player)) return;
    captive.take(player, actor, player.spr_tumble);
    start_throw();
}

void obj_bigcheese::grab(obj_pizzaball& ball) {
    // A ball without sideways speed isn't caught, so one that lies still beside the cheese doesn't
    // start a throw.
    if (state == throwing || ball.hsp == 0) return;
    golfid = ball;
    start_throw();
}

void obj_bigcheese::start_throw() {
    state = throwing;
    show(*this, spr_bigcheese_throw);
}

void obj_bigcheese::swing_round(Point hand) {
    constexpr double follows = 0.2;  // of the way, each frame
    const auto along = [&](const Instance& held) {
        // Closes a fifth of the gap each frame, so what was caught far off glides to the hand
        // instead of jumping: 100 pixels become 80, then 64. The hand is mirrored by image_xscale,
        // its 36 to the right becoming 36 to the left.
        return Point{held.x + (x + hand.x * image_xscale - held.x) * follows,
                     held.y + (y + hand.y - held.y) * follows};
    };
    if (obj_player* player = captive.held()) {
        const Point place = along(*player);
        player->x = place.x;
        player->y = place.y;
        player->hsp = player->vsp = 0;
        player->xscale = image_xscale;
    }
    if (obj_pizzaball* ball = golfid.get()) {
        ball->go_along_to(along(*ball));
        ball->image_xscale = double(image_xscale);
        ball->depth = -14;
        // Renewed in each frame of the swing, so the full count is still there when the ball is
        // let go.
        ball->hitbuffer = ball_safe;
    }
}

void obj_bigcheese::fling() {
    if (obj_player* player = captive.held()) {
        // The flight starts from the cheese itself, not from the hand, which has ended up 67
        // pixels behind it.
        player->x = double(x);
        player->y = double(y);
        captive.put_down(tumble);
        // No sign is needed: swing_round has already turned the player the way the cheese looks.
        // The ball gets its direction in the speed instead.
        player->movespeed = fling_speed;
        player->vsp = fling_up;
        player->jumpstop = true;
        scr_soundeffect(sfx_kick);
    }
    if (obj_pizzaball* ball = golfid.get()) {
        ball->x = double(x);
        ball->y = double(y);
        scr_pizzaball_go_to_thrown(*ball, fling_speed * image_xscale, fling_up, false);
        // Forgotten at once, or the next frame of the animation would throw the ball again.
        golfid = {};
        scr_soundeffect(sfx_kick);
    }
}

// Something has come between them.
void obj_bigcheese::drop() {
    if (captive.held()) captive.put_down(normal);
    if (obj_pizzaball* ball = golfid.get()) scr_pizzaball_go_to_thrown(*ball, 0, 0, false);
    golfid = {};
}

void obj_bigcheese::destroyed() {
    parent::destroyed();
    // A cheese that goes in the middle of a throw must not leave its captive held by nobody.
    drop();
}

namespace {

const OnTouch<obj_bigcheese, obj_player> catches_player([](obj_bigcheese& cheese, obj_player& player) {
    cheese.grab(player);
});
const OnTouch<obj_bigcheese, obj_pizzaball> catches_ball([](obj_bigcheese& cheese, obj_pizzaball& ball) {
    cheese.grab(ball);
});

}  // namespace

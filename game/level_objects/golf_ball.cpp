// A ball that players hit through a level. It flies, bounces once, rolls out, and breaks and kills what is in
// its way.

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/state_table.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/held.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/golf.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/pop_ups.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_pizzaball_walk);
SPRITE(spr_pizzaball_roll);
SPRITE(spr_pizzaball_stun);
SPRITE(spr_pizzaball_hitwall);
SPRITE(spr_pizzaball_hitwall2);
SPRITE(spr_icon_pizzaball);

SOUND(sfx_golfswing);
SOUND(sfx_golfbounce);

// Pixels a frame
constexpr GolfShot far_shot{17, 7}, high_shot{15, 16}, flat_shot{18, 5};
constexpr double lowest_launch = 12, hop = 10, stomp_hop = 5;

constexpr double ahead_of_golfer = 23, below_golfer = 23;
constexpr int widest = 64;

constexpr int tremble = 6;  // pixels around the spot of the blow
constexpr double struck_harder = 1.5, struck_in_passing = 0.5;

constexpr double bounce_keeps = 0.8, bounce_rises = 0.25, wall_keeps = 0.5;
constexpr double friction = 0.2;
constexpr double trail_pause = 2;

void scr_pizzaball_hit(obj_pizzaball& ball) {
    ball.sprite_index = ball.stunfallspr;
    if (trembles(ball, {double(irandom_range(-tremble, tremble)), double(irandom_range(-tremble, tremble))}))
        return;
    // A blow of 20 sends it off at 30, but at 10 if the nearest player's stored state is mach2.
    // Its height is at least 12 in both cases, since raise is left at true.
    if (nearest_player(ball).tauntstoredstate == mach2)
        scr_pizzaball_go_to_thrown(ball, ball.hithsp * struck_in_passing, ball.hitvsp * struck_in_passing);
    else
        scr_pizzaball_go_to_thrown(ball, ball.hithsp * struck_harder, lowest_launch);
    ++global.golfhit;
}

void wait_for_blow(obj_pizzaball& ball) {
    const obj_player* golfer = ball.player.get();
    if (!golfer || golfer->state != golf) return ball.walk_on();  // something else has taken him
    ball.sprite_index = ball.stunfallspr;
    // raise is false, or the flat shot's 5 would become 12.
    if (const auto shot = scr_pizzaball_golf(ball, *golfer))
        scr_pizzaball_go_to_thrown(ball, shot->speed, shot->jump, false);
}

bool meets_wall(const obj_pizzaball& ball) {
    const double next = ball.x + ball.hsp;
    // Slopes are run over, and the two kinds of block are broken by break_blocks(), so none of
    // them may turn the ball round.
    return place_meeting<obj_solid>(ball, next, ball.y) && !place_meeting<obj_slope>(ball, next, ball.y) &&
           !place_meeting<obj_destructibles>(ball, next, ball.y) &&
           !place_meeting<obj_destroyablegolf>(ball, next, ball.y);
}

void fly(obj_pizzaball& ball) {
    if (!shows(ball, {spr_pizzaball_hitwall, spr_pizzaball_hitwall2}) || ball.on_last_frame())
        ball.sprite_index = spr_pizzaball_roll;
    // vsp > 0 leaves out the launch, when the ball may still be grounded but is on its way up; it
    // would count as a landing.
    if (ball.grounded && ball.vsp > 0) {
        if (ball.bounced) {
            // The second landing ends the flight; from here on roll_out() takes over, while state
            // stays thrown.
            ball.substate = crouch;
        } else {
            ball.bounced = true;
            show(ball, spr_pizzaball_hitwall2);
            scr_soundeffect(sfx_golfbounce);
            // A far shot of 17 and 7 goes on with 13.6 and rises again with 1.75.
            ball.hitspeed *= bounce_keeps;
            ball.jumpspeed *= bounce_rises;
            ball.vsp = -ball.jumpspeed;
        }
    }
    ball.hsp = ball.image_xscale * ball.hitspeed;
    if (!meets_wall(ball)) return;
    show(ball, spr_pizzaball_hitwall);
    scr_soundeffect(sfx_golfbounce);
    ball.image_xscale *= -1;
    ball.hitspeed *= wall_keeps;
}

void roll_out(obj_pizzaball& ball) {
    ball.sprite_index = spr_pizzaball_roll;
    // From 13.6 this takes 68 steps. Approach() ends on 0 itself, so the exact comparison below
    // works.
    ball.hitspeed = Approach(ball.hitspeed, 0, friction);
    ball.hsp = ball.image_xscale * ball.hitspeed;
    if (meets_wall(ball)) ball.image_xscale *= -1;
    if (ball.hitspeed == 0) ball.walk_on();
}

void scr_pizzaball_thrown(obj_pizzaball& ball) {
    if (ball.stuntouchbuffer > 0) --ball.stuntouchbuffer;
    if (ball.substate == thrown)
        fly(ball);
    else
        roll_out(ball);
}

// States that aren't listed go to obj_baddie's own handling. A stun doesn't last: it becomes a
// throw straight up, which raise makes at least 12 fast.
const StateTable<obj_pizzaball> own_states{
    {hit, scr_pizzaball_hit},
    {golf, wait_for_blow},
    {thrown, scr_pizzaball_thrown},
    {magnet, [](obj_pizzaball&) {}},  // whoever holds it moves it
    {stun, [](obj_pizzaball& ball) { scr_pizzaball_go_to_thrown(ball, 0, ball.vsp / 2); }},
};

void break_blocks(const obj_pizzaball& ball) {
    // Looks one pixel around and a whole step ahead, or a ball at 18 a step could be stopped by a
    // block before breaking it.
    for (const Point& way : {Point{ball.xscale, 0},
                             {ball.hsp + ball.xscale, 0},
                             {0, ball.vsp + 1},
                             {0, ball.vsp - 1},
                             {0, 1},
                             {0, -1}})
        scr_destroy_destructibles(ball, way.x, way.y);
}

void leave_trail(obj_pizzaball& ball) {
    // Counts down even when it lets through, but is set anew at once: from 2 it holds back two
    // steps, so every third one leaves an image.
    if (ball.blur_effect-- > 0) return;
    ball.blur_effect = trail_pause;
    create_blur_afterimage(ball.x, ball.y, ball.sprite_index, ball.image_index, ball.image_xscale).playerid =
        ball;
}

// A player who lands hard makes it hop.
bool is_shaken(const obj_pizzaball& ball) {
    constexpr double margin = 32;
    return ball.state == walk && ball.grounded && ball.vsp > 0 && anybody_is(freefallland) &&
           bbox_in_camera(ball, view(), margin);
}

}  // namespace

obj_pizzaball::obj_pizzaball() {
    wear({.walk = spr_pizzaball_walk, .stun = spr_pizzaball_stun, .dead = spr_pizzaball_stun});
    sprite_index = spr_pizzaball_idle1;
    destroyable = parryable = false;
    spikeproof = brave = draws_itself = walks_on_air = true;
}

void scr_pizzaball_go_to_thrown(obj_pizzaball& ball, double speed, double jump, bool raise) {
    ball.hitspeed = std::abs(speed);
    // A speed of 0 has no side, so the ball keeps the one it has.
    if (speed != 0) ball.image_xscale = sign(speed);
    ball.jumpspeed = raise ? std::max(std::abs(jump), lowest_launch) : std::abs(jump);
    ball.vsp = -ball.jumpspeed;
    // A struck ball gets its bounce back; otherwise it would roll out at its first landing.
    ball.bounced = false;
    ball.state = ball.substate = thrown;
}

std::optional<GolfShot> scr_pizzaball_golf(Actor& ball, const obj_player& player) {
    constexpr double blow = 9, blow_of_noise = 7;  // frames of the swing
    ball.image_speed = 0.35;
    ball.hsp = ball.vsp = 0;
    ball.x = player.x + ahead_of_golfer * player.xscale;
    ball.y = player.y + below_golfer;
    // Closer, if he stands at a wall
    for (int back = 0; back < widest && scr_solid(ball, ball.x, ball.y); ++back) ball.x -= player.xscale;

    // Rounded down because image_index has fractions and might never be exactly 9 or 7. The
    // picture can last several steps, but wait_for_blow() throws the ball in the first and isn't
    // run after that.
    if (player.sprite_index != player.spr_golfswing ||
        std::floor(player.image_index) != (player.israrivid ? blow : blow_of_noise))
        return {};
    ball.x = double(player.x);
    ball.y = double(player.y);
    ++global.golfhit;
    scr_soundeffect_randompitch(sfx_golfswing, 0.9, 1.1);
    // Up wins if both are held.
    const GolfShot shot = player.key_up ? high_shot : player.key_down ? flat_shot : far_shot;
    return GolfShot{shot.speed * player.xscale, shot.jump};
}

void obj_pizzaball::run_state() {
    // The first blow or grab ends the sitting, and here only outside_room() brings it back. A
    // sitting ball runs neither the table nor the parent's states.
    if (!is_any(state, walk, idle)) sit = false;
    if (sit) {
        hsp = 0;
        sprite_index = spr_pizzaball_idle1;
    } else if (!own_states.run(*this)) {
        parent::run_state();
    }
}

void obj_pizzaball::step() {
    if (is_shaken(*this)) scr_pizzaball_go_to_thrown(*this, 0, hop);
    parent::step();
    // Asked before counting down, so a hitbuffer of 5 protects for five steps.
    invincible = hitbuffer > 0;
    if (invincible) --hitbuffer;
    // Rolling out passes this test as well, since it is only a substate: a rolling ball still
    // breaks blocks.
    if (state != actor_state::thrown) return;
    leave_trail(*this);
    break_blocks(*this);
    if (pointerID) return;
    auto& tracker = instance_create<obj_objecticontracker>(x, y);
    tracker.sprite_index = spr_icon_pizzaball;
    tracker.objectID = *this;
    pointerID = tracker;
}

void obj_pizzaball::take_its_golfer() {
    obj_player* golfer = holder_of(*this);
    if (!golfer || !is_within_reach(*golfer)) return walk_on();
    obj_player* loser = player.get();  // his partner has taken it from him
    // The former golfer is let go only if he still stands over this very ball; if he has gone on
    // to something else, his state isn't touched.
    if (loser && loser->state == golf && loser->golfid == Ref<Instance>(*this)) loser->state = normal;
    show(*golfer, golfer->spr_golfidle);
    golfer->hsp = golfer->vsp = golfer->movespeed = 0;
    // Both states must be golf: wait_for_blow() lets the ball walk on as soon as the player's is
    // another.
    golfer->state = state = golf;
    golfer->golfid = *this;
    player = *golfer;
}

void obj_pizzaball::end_step() {
    constexpr double flight_spins = 0.5;
    // Comes before the parent, so that a ball with a golfer is already in golf, not grabbed, when
    // the parent's end_step() runs.
    if (state == grabbed) take_its_golfer();
    parent::end_step();
    const bool flies = state == actor_state::thrown && substate == actor_state::thrown;
    if (flies) image_speed = flight_spins;
}

void obj_pizzaball::go_along_to(Point place) {
    state = magnet;
    sit = false;
    x = place.x;
    y = place.y;
    hsp = vsp = 0;
}

void obj_pizzaball::outside_room() {
    // A lost ball isn't destroyed, which would open the way: it goes back to its start and sits
    // again.
    x = xstart;
    y = ystart;
    hsp = vsp = stunned = 0;
    state = walk;
    sit = true;
    instance_create<obj_genericpoofeffect>(x, y);
}

void obj_pizzaball::draw() {
    draw::sprite(sprite_index, image_index, x, y, {xscale * image_xscale, yscale, angle});
}

void obj_pizzaball::stomped_by(const obj_player&) {
    scr_pizzaball_go_to_thrown(*this, 0, stomp_hop, false);
    // Turns the throw's 5 up into 5 down; the height stays in jumpspeed, and the bounce on the
    // floor then gives 1.25 up.
    vsp = stomp_hop;
}

void obj_pizzaball::destroyed() {
    parent::destroyed();
    // However the ball is destroyed, all of these blocks go, not just the nearest.
    with<obj_pizzaballblock>([](obj_pizzaballblock& block) { instance_destroy(block); });
}

namespace {

const OnTouch<obj_pizzaball, obj_ballgoal> sunk([](obj_pizzaball& ball, obj_ballgoal&) {
    instance_destroy(ball);
});

const OnTouch<obj_pizzaball, obj_baddiecollisionbox> bowls_over([](obj_pizzaball& ball,
                                                                   obj_baddiecollisionbox& box) {
    const bool moves = ball.hsp != 0 || !ball.grounded;
    const obj_baddie* enemy = box.baddieID.get();
    if (moves && enemy && enemy->falls_to_golf_ball()) weapon_crushes(box);
});

// Walls that close on it don't crush it, as they do others: it goes on where the first player stands.
const OnTouch<obj_pizzaball, obj_solid> walled_in([](obj_pizzaball& ball, obj_solid&) {
    const auto& player = player1();
    // In these states something else decides where the ball is, and it may well be held against a
    // wall.
    if (is_any(ball.state, magnet, golf, hit, grabbed)) return;
    ball.x = double(player.x);
    ball.y = double(player.y);
});

}  // namespace

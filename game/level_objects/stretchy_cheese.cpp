// A cheese that reaches for whoever comes near, lets him dangle, and flings him up.

#include <algorithm>
#include <cmath>

#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/level_objects/captive.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_mrpinch_body);
SPRITE(spr_mrpinch_arm);
SPRITE(spr_mrpinch_face1);  // reaches
SPRITE(spr_mrpinch_face2);  // holds
SPRITE(spr_mrpinch_face3);  // is tired
SPRITE(spr_mrpinch_hand1);
SPRITE(spr_mrpinch_hand2);
SPRITE(spr_mrpinch_hand3);

constexpr double reach_speed = 10, tired_speed = 3, withdraw_speed = 4;
constexpr double lost_above = 200;
// Pixels per frame, with up negative. gains is added to the captive's speed in every frame of the
// launch.
constexpr double pull = 4, fling_up = -20, fling_across = 3, gains = 0.9;
// Frames for shootbuffer: while it runs the hand still reaches, but at tired_speed and without
// seizing.
constexpr double after_let_go = 20, after_fling = 80, between = 30;
constexpr double hangs_too_high = 60;  // frames
constexpr double raised_hands = 38;

struct obj_stringycheese : Instance {
    OBJECT(obj_stringycheese, Instance)
    obj_stringycheese() { drawn_as(*this, spr_mrpinch_face1); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("maxhandlen", maxhandlen);
    }
    // The hand starts at the anchor, so it grows out of the body instead of jumping in from the
    // room's corner.
    void create() override {
        handx = drawhandx = x;
        handy = drawhandy = y;
    }
    void step() override;
    void draw() override;

  private:
    void reach();
    void seize(obj_player& player);
    void hold();
    void launch();
    void fling(obj_player& player);
    void recover();
    void let_go(double rest);
    void follow_hand(const obj_player& player);

    // Half of this is also the depth below the anchor at which a falling captive sets off the
    // launch: 60 pixels for 120.
    double maxhandlen = 120;  // pixels
    actor_state state =
        normal;  // hook: it holds somebody; hookshot: it flings him; transitioncutscene: it rests
    Captive captive;
    // handx and handy are where the hand really is and seizes; drawhandx and drawhandy are where
    // it is drawn, which lags behind while it reaches.
    double handx = 0, handy = 0, drawhandx = 0, drawhandy = 0, hand_xscale = 1, hand_index = 0;
    Sprite spr_hand = spr_mrpinch_hand1;
    double shootbuffer = 0, idlebuffer = 0;
    // The captive's speed during the launch, set in seize and not touched by hold. launch_hsp only
    // tilts the direction of the push.
    double hsp = 0, vsp = 0, launch_hsp = 0;
};

// Runs one state a frame. A state that changes here has its first turn in the next frame.
void obj_stringycheese::step() {
    image_speed = 0.35;
    hand_index = std::fmod(hand_index + 0.35, frame_count(spr_hand));
    if (state == normal) return reach();
    if (state == hook) return hold();
    if (state == hookshot) return launch();
    recover();
}

void obj_stringycheese::reach() {
    sprite_index = spr_mrpinch_face1;
    spr_hand = spr_mrpinch_hand1;
    hand_xscale = drawhandx < x ? 1 : -1;
    idlebuffer = 0;
    const obj_player& target = nearest_player(*this);
    Point aim{target.x, target.y};
    // Within 20 pixels of full length the hand aims at a point on the circle round the anchor, no
    // longer at the player. With 120 that begins at 100: a frame moves it at most 10 on each axis,
    // about 14 in all, so it can't pass 120 before this sets in.
    if (point_distance(x, y, handx, handy) >= maxhandlen - 20) {
        const double way = point_direction(x, y, target.x, target.y);
        aim = {x + lengthdir_x(maxhandlen, way), y + lengthdir_y(maxhandlen, way)};
    }
    const double speed = shootbuffer > 0 ? tired_speed : reach_speed;
    handx = Approach(handx, aim.x, speed);
    // y grows downwards, so the hand never rises above its anchor here.
    handy = std::max(Approach(handy, aim.y, speed), double(y));
    // The drawn hand closes a fifth of the gap in each frame: a gap of 50 shrinks to 40, then to
    // 32.
    drawhandx += (handx - drawhandx) / 5;
    drawhandy += (handy - drawhandy) / 5;
    // Counts down and tests in one go: a rest of 20 returns here for 20 frames, and the 21st may
    // seize.
    if (shootbuffer-- > 0) return;
    if (auto* player = instance_place<obj_player>(*this, handx, handy); player && is_within_reach(*player))
        seize(*player);
}

void obj_stringycheese::seize(obj_player& player) {
    // A player who hangs already, from this cheese or another, isn't taken a second time.
    if (is_any(player.state, hook, stringfall)) return;
    if (player.state == cheeseball)
        for (int i = 0; i < 3; ++i) create_debris(player.x + 30 * player.xscale, player.y, spr_slimedebris);
    if (is_any(player.state, trashjump, trashroll)) create_debris(player.x, player.y, spr_metaldebris);
    // -3, 0 or 3, by the way he was moving when caught. With 0 the launch goes straight up.
    launch_hsp = fling_across * sign(player.hsp);
    hsp = player.hsp;
    vsp = 10;
    captive.take(player, stringfall, player.spr_mrpinch);
    player.stringid = *this;
    // Signed from here on, so that it keeps his direction too. Whoever ends the hold makes it
    // positive again.
    player.movespeed = player.hsp;
    state = hook;
}

// Leaves the player himself alone, so a caller that still has a captive must call put_down first.
// The hand isn't moved back either: it reaches on from where it was.
void obj_stringycheese::let_go(double rest) {
    state = normal;
    shootbuffer = rest;
    idlebuffer = 0;
    captive.forget();
}

// While somebody hangs there the hand follows him, not he the hand, and the drawn hand has no lag.
void obj_stringycheese::follow_hand(const obj_player& player) {
    sprite_index = spr_mrpinch_face2;
    spr_hand = spr_mrpinch_hand2;
    handx = drawhandx = player.x;
    handy = player.y;
    drawhandy = handy - raised_hands;  // he hangs from it
    hand_xscale = player.xscale;
}

void obj_stringycheese::hold() {
    obj_player* player = captive.held();
    if (!player) return let_go(after_let_go);
    follow_hand(*player);
    const bool too_high = player->y < y - lost_above;
    // Counts frames in a row in which he falls while above the anchor. One frame of rising, or of
    // being level or below, starts it again from 0.
    idlebuffer = player->vsp > 0 && player->y < y ? idlebuffer + 1 : 0;
    if (too_high || idlebuffer > hangs_too_high || captive.is_stuck()) {
        if (player->tauntstoredstate == cheesepepjump && too_high) {
            captive.put_down(cheesepepjump);
        } else {
            player->movespeed = std::abs(player->movespeed);  // it had a sign while he hung there
            captive.put_down(too_high ? jump : normal);
            player->sprite_index = too_high ? player->spr_machfreefall : player->spr_idle;
        }
        return let_go(after_let_go);
    }
    player->stringid = *this;
    // On the ground he is drawn towards the cheese at 4. Running away faster than that only holds
    // him in place: with the cheese on his right and hsp -6 the carry is 6, while with hsp -2 it
    // is 4.
    if (player->grounded && player->vsp > 0) {
        const double toward = sign(x - player->x);
        player->hsp_carry = player->hsp * toward < -pull ? -player->hsp : pull * toward;
    }
    // The launch waits until he is falling and deeper than half the hand's length. He stays
    // captive, since launch still steers him.
    if (player->y <= y + maxhandlen / 2 || player->vsp <= 0) return;
    state = hookshot;
    shootbuffer = hangs_too_high;
}

void obj_stringycheese::launch() {
    obj_player* player = captive.held();
    if (!player) return let_go(after_let_go);
    follow_hand(*player);
    const double way = point_direction(0, 0, launch_hsp, fling_up);
    // vsp starts at 10, so he first sinks on and then turns. Straight up, 0.9 a frame brings it to
    // 0.1 after 11 frames and to -0.8 after 12.
    hsp += lengthdir_x(gains, way);
    vsp += lengthdir_y(gains, way);
    player->hsp = player->movespeed = hsp;
    player->vsp = vsp;
    // Back at the anchor's height the pull ends. He was below it when the launch began, so this
    // can't happen at once.
    if (player->y <= y) return fling(*player);
    if (captive.is_stuck()) {
        captive.put_down(normal);
        let_go(after_fling);
    }
}

void obj_stringycheese::fling(obj_player& player) {
    // forget without put_down, because the lines below give him his new state themselves.
    captive.forget();
    // Needs the sign, so it comes before the abs. At 0 he keeps his facing, as a scale of 0 would
    // make him vanish.
    if (player.movespeed != 0) player.xscale = sign(player.movespeed);
    player.movespeed = std::abs(player.movespeed);
    player.vsp = fling_up;
    player.dir = player.xscale;
    player.jumpAnim = player.momemtum = player.jumpstop = true;
    player.state = jump;
    show(player, player.spr_machfreefall);
    instance_create<obj_speedlinesup>(player.x, player.y).playerid = player;
    state = transitioncutscene;
    shootbuffer = after_fling;
}

void obj_stringycheese::recover() {
    sprite_index = spr_mrpinch_face3;
    spr_hand = spr_mrpinch_hand3;
    hand_xscale = 1;
    handx = drawhandx = Approach(handx, x - 40, withdraw_speed);
    handy = drawhandy = Approach(handy, y + 5, withdraw_speed);
    // After a fling the 80 frames end with the 80th call. Then the hand reaches again, slowly and
    // without seizing for another 30.
    if (--shootbuffer > 0) return;
    state = normal;
    shootbuffer = between;
}

void obj_stringycheese::draw() {
    draw::sprite(spr_mrpinch_body, 0, x, y);
    // Three pieces of arm at the quarter points: for a hand 80 pixels to the right they lie at 20,
    // 40 and 60. Face and hand are drawn after them and so lie on top.
    for (const double share : {0.25, 0.5, 0.75})
        draw::sprite(spr_mrpinch_arm, 0, x + (drawhandx - x) * share, y + (drawhandy - y) * share);
    draw_self();
    draw::sprite(spr_hand, hand_index, drawhandx, drawhandy, {.xscale = hand_xscale});
}

}  // namespace

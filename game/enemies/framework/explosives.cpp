/*
 * Plays explosions and moves the two bombs that set them off. An explosion loses its mask partway
 * through its animation, and what its touch does is settled by OnTouch handlers rather than by
 * itself. The cannon ball flies level and bursts before a solid, while the goblins' bomb picks
 * rolling or being carried anew each step, by its state. Timer, piledriver, rat block and handlers
 * all just destroy that bomb, and destroyed() turns this into the blast.
 */
#include "game/enemies/framework/explosives.h"

#include <algorithm>

#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/rails.h"
#include "game/level_objects/spikes.h"
#include "game/player/obj_player.h"
#include "game/presentation/sounds.h"
#include "game/progression/escape.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

constexpr double harmless_from = 10;  // frame of the explosion
constexpr double canonball_speed = 10;
constexpr int trail_pause = 10;

// With the default countdown of 125 a lit bomb lasts 250 steps: the lit sprite shows from step
// 151, at 49.5, and the end comes at 0.
constexpr double burns = 0.5, soon = 50;  // of the countdown: a frame, and when it shows
constexpr double friction = 0.5, fall_cap = 12;
constexpr double overhead = 40;

}  // namespace

void Explosion::create() {
    if (!point_in_camera(x, y, view())) return;
    ring_anew(sfx_explosion);
}

void Explosion::step() {
    if (image_index >= harmless_from) mask_index = spr_masknull;
}

namespace {

// Some drop dynamite far from any player, who would run home without having seen the pillar.
const OnTouch<obj_hungrypillar, obj_canonexplosion> breaks_in_sight([](obj_hungrypillar& pillar,
                                                                       obj_canonexplosion&) {
    if (bbox_in_camera(pillar, view())) instance_destroy(pillar);
});

}  // namespace

// The cannon ball

namespace {

bool grazes_bomb_block(const Instance& ball) {
    static const Kind block = find_kind("obj_bombblock");
    const Point sides[] = {{-1, 0}, {1, 0}, {0, -1}, {0, 1}};
    return std::ranges::any_of(sides, [&](const Point& side) {
        return place_meeting(ball, ball.x + side.x, ball.y + side.y, block);
    });
}

}  // namespace

void obj_canongoblinbomb::step() {
    hsp = canonball_speed * image_xscale;
    // Looks a whole step ahead, so from x = 100 facing right it tests 110, and the blast appears
    // at 100, before the wall.
    if (place_meeting<obj_solid>(*this, x + hsp, y)) {
        instance_create<obj_canonexplosion>(x, y);
        return instance_destroy(*this);
    }
    // No return here: the ball flies on, and leaves an explosion in each step that it is within a
    // pixel of a bomb block.
    if (grazes_bomb_block(*this)) instance_create<obj_canonexplosion>(x, y);
    scr_collide(*this);
}

void obj_canongoblinbomb::alarm_rings(int) {
    create_afterimage(x, y, sprite_index, image_number() - 1).xscale = image_xscale;
    alarm[0] = trail_pause;
}

const OnTouch<obj_canongoblinbomb, obj_boilingsauce> ball_cooks([](obj_canongoblinbomb& ball,
                                                                   obj_boilingsauce&) {
    instance_create<obj_bombexplosion>(ball.x, ball.y);
    instance_destroy(ball);
});

// The goblins' bomb

namespace {

// The order matters: hsp is set before the wall test, so a bounce only turns the next step's
// speed, and a rail comes after both because it replaces the rolling speed instead of adding to
// it.
void roll(obj_pizzagoblinbomb& bomb) {
    bomb.hsp = bomb.movespeed * bomb.image_xscale;
    if (place_meeting<obj_ratblock>(bomb, bomb.x + bomb.hsp, bomb.y) ||
        place_meeting<obj_ratblock>(bomb, bomb.x, bomb.y + bomb.vsp))
        return instance_destroy(bomb);
    if (place_meeting<obj_solid>(bomb, bomb.x + bomb.hsp, bomb.y)) bomb.image_xscale *= -1;
    if (bomb.grounded && bomb.movespeed > 0) bomb.movespeed -= friction;
    if (const auto* rail = instance_place<obj_railparent>(bomb, bomb.x, bomb.y + 1))
        bomb.hsp = rail->movespeed * rail->dir;
    if (bomb.vsp < fall_cap) bomb.vsp += bomb.grav;
    scr_collide(bomb);
}

void be_carried(obj_pizzagoblinbomb& bomb) {
    const obj_player* player = bomb.playerid.get();
    if (!player || !is_any(current_move(*player), bombgrab, piledriver)) return bomb.let_go();
    bomb.grounded = false;
    bomb.x = double(player->x);
    bomb.y = player->y - overhead;
    bomb.image_xscale = player->xscale;
    if (player->state == piledriver && player->grounded) instance_destroy(bomb);
}

}  // namespace

void obj_pizzagoblinbomb::step() {
    if (lit) {
        countdown -= burns;
        if (countdown < soon) sprite_index = bomblit_spr;
        if (countdown <= 0) return instance_destroy(*this);
    }
    // Not a timer: it holds until no player touches the bomb, then drops to 0 at once.
    if (kickbuffer > 0 && !touches<obj_player>(*this)) kickbuffer = 0;
    if (state == grabbed)
        be_carried(*this);
    else
        roll(*this);
}

// It was held above a head, and is a little wider than who held it: below a ceiling or at a wall it would
// hang there until it goes off.
void obj_pizzagoblinbomb::let_go() {
    constexpr double wider = 3;  // pixels on either side
    state = normal;
    movespeed = 0;  // also if it was caught as it flew or rolled
    const obj_player* player = playerid.get();
    if (!player) return;
    image_xscale = player->xscale;  // he may just have turned
    // Sideways first, at the player's height, where the ceiling above him does not count. A shift
    // is made only if it frees the bomb, so once -3 has helped, +3 finds nothing to do. Then it
    // sinks a pixel at a time, no lower than the player.
    for (double aside : {-wider, wider})
        if (scr_solid(*this, x, player->y) && !scr_solid(*this, x + aside, player->y)) x += aside;
    while (y < player->y && scr_solid(*this, x, y)) y += 1;
}

void obj_pizzagoblinbomb::draw() {
    draw_self();
    if (grabbable) draw::sprite(spr_grabicon, -1, x - 10, y - 30);
}

void obj_pizzagoblinbomb::destroyed() {
    // rat follows grabbable, so the blast of a bomb that cannot be picked up leaves rat blocks
    // whole.
    if (destroy) instance_create<obj_canonexplosion>(x, y).rat = grabbable;
}

namespace {

const OnTouch<obj_pizzagoblinbomb, obj_bombexplosion> goes_off([](obj_pizzagoblinbomb& bomb,
                                                                  obj_bombexplosion&) {
    instance_destroy(bomb);
});
const OnTouch<obj_pizzagoblinbomb, obj_boilingsauce> cooks([](obj_pizzagoblinbomb& bomb, obj_boilingsauce&) {
    instance_destroy(bomb);
});

}  // namespace

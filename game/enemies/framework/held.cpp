// In a player's hands. A held enemy places itself, every frame, by what its holder does, and flies off when
// the holder's move throws it.

#include <algorithm>
#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/combat/hold.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/held.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/one_way_block.h"
#include "game/player/character.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

// Pixels from the holder
constexpr double overhead = -40, blow_ahead = 60;
constexpr double landed_ahead = 10;
constexpr int widest = 16;  // that an enemy sticks out beyond a player

constexpr double throw_style = 4;
constexpr double stun_frames = 200, blow_frames = 5;
constexpr int trail_pause = 5;

int frame_of(const Instance& self) { return int(self.image_index); }

void put(obj_baddie& enemy, const obj_player& holder, double ahead, double below = 0) {
    enemy.x = holder.x + ahead * holder.xscale;
    enemy.y = holder.y + below;
}

bool keeps_hold(const obj_player& holder) {
    return is_any(holder.state, hitstop, pummel) || has(holder.state, carries);
}

bool piledrives(const obj_player& holder) {
    return holder.state == piledriver ||
           (holder.state == hitstop && holder.sprite_index == spr_player_piledriver);
}

void put(obj_baddie& enemy, const obj_player& holder, const HeldPlace& place) {
    put(enemy, holder, place.ahead);
    enemy.depth = place.depth;
}

void turn_head_down(obj_baddie& enemy, const obj_player& holder) {
    const bool lands = holder.sprite_index == holder.spr_piledriverland;
    if (looks_like(holder) != P && !lands) {
        put(enemy, holder, 0, overhead);
        enemy.depth = -7;
        return;
    }
    put(enemy, holder, lands ? HeldPlace{landed_ahead, 0} : place_in_piledriver(holder));
    check_grabbed_solid(enemy, holder);
}

// Throws

void reward_throw(const obj_baddie& enemy) {
    global.combotime = full_time;
    if (!enemy.important) global.style += throw_style;
}

// Off it goes, from where the holder stands. Walls and ceilings in its way end it.
void fling(obj_baddie& enemy, const obj_player& holder, double ahead, double vsp) {
    put(enemy, holder, 0);
    enemy.thrown = true;
    enemy.state = stun;
    enemy.hsp = enemy.hithsp = ahead * holder.xscale;
    enemy.vsp = enemy.hitvsp = vsp;
    enemy.alarm[Enemy::flight_trail] = trail_pause;
}

// With a blow that is seen so many pixels before and below the enemy
void strike(obj_baddie& enemy, const obj_player& holder, double ahead, double below) {
    instance_create<obj_bumpeffect>(enemy.x + ahead * holder.xscale, enemy.y + below);
    enemy.alarm[Enemy::bang] = 3;
    enemy.flash = 1;
    reward_throw(enemy);
    show_hit(enemy, 1);
}

void throw_down(obj_baddie& enemy, const obj_player& holder) {
    const bool slanted =
        is_any(holder.sprite_index, spr_player_diagonaldownthrow, spr_player_diagonalupthrow);
    const double down = holder.sprite_index == spr_player_diagonalupthrow       ? -15
                        : slanted || holder.sprite_index == spr_player_shoulder ? 15
                                                                                : double(enemy.vsp);
    fling(enemy, holder, slanted ? 10 : 0, down);
}

void throw_by_state(obj_baddie& enemy, const obj_player& holder) {
    switch (holder.state) {
        case punch:
        case parry:
            strike(enemy, holder, 30, 0);
            fling(enemy, holder, 25, 0);
            enemy.grav = 0;
            break;
        case backkick:
            --enemy.hp;
            strike(enemy, holder, -50, 0);
            fling(enemy, holder, -20, -7);
            enemy.image_xscale *= -1;
            break;
        case shoulder:
            --enemy.hp;
            strike(enemy, holder, 0, 20);
            throw_down(enemy, holder);
            break;
        case uppunch:
            --enemy.hp;
            strike(enemy, holder, -15, -50);
            fling(enemy, holder, 2, -20);
            check_grabbed_solid(enemy, holder);
            break;
        case throwing:
            fling(enemy, holder, 8, -6);
            check_grabbed_solid(enemy, holder);
            break;
        default:
            break;
    }
}

// The blocks that it is held in, and those before them: its flight breaks only what comes after.
void break_out(const obj_baddie& enemy, double way) {
    for (double back : {0.0, blow_ahead / 2}) scr_destroy_destructibles(enemy, -back * way, 0);
}

// Straight on, through blocks, from before the holder's fist
void finish(obj_baddie& enemy, obj_player& holder) {
    constexpr double released = 4;  // frame of the blow
    put(enemy, holder, blow_ahead);
    check_grabbed_solid(enemy, holder);
    const bool ends_swing = holder.sprite_index == holder.spr_swingdingend && frame_of(holder) == 0;
    if (holder.image_index < released && !ends_swing) return;

    const bool up = holder.sprite_index == holder.spr_uppercutfinishingblow;
    enemy.thrown = enemy.linethrown = true;
    enemy.state = stun;
    enemy.hsp = enemy.hithsp = up ? 0 : 25 * holder.xscale;
    enemy.vsp = enemy.hitvsp = up ? -25 : -8;
    enemy.alarm[Enemy::bang] = 1;
    if (!up) bowl_over(enemy, holder.x, enemy.x);
    break_out(enemy, holder.xscale);
    reward_throw(enemy);
    global.heattime = full_time;
    instance_create<obj_parryeffect>(enemy.x, enemy.y);
    show_hit(enemy);

    holder.movespeed = 0;
    holder.vsp = -6;
    holder.hitLag = blow_frames;
    holder.hitX = holder.x;
    holder.hitY = holder.y;
}

void drive_into_ground(obj_baddie& enemy, obj_player& holder) {
    enemy.state = hit;
    enemy.hitLag = blow_frames;
    enemy.hithsp = 8 * holder.xscale;
    enemy.hitvsp = -11;
    enemy.mach3destroy = true;
    if (enemy.elitehit > 0) --enemy.elitehit;
    enemy.alarm[Enemy::bang] = 3;
    instance_create<obj_parryeffect>(holder.x, holder.y);
    show_hit(enemy);
    stop_for_hit(holder, blow_frames);
}

// Where a player just fits, at a wall or on a slope, an enemy may be too wide.
void squeeze_out(obj_baddie& enemy) {
    if (enemy.thrown && touches<obj_destructibles>(enemy)) return;  // it breaks them
    for (int far = 0; far <= widest; ++far)
        for (const Point& way : {Point{0, -1}, {-1, 0}, {1, 0}}) {
            const double x = enemy.x + far * way.x, y = enemy.y + far * way.y;
            if (scr_solid(enemy, x, y)) continue;
            enemy.x = x;
            enemy.y = y;
            return;
        }
}

// Not one that breaks from the other side only: an enemy would be thrown through its wall.
bool is_in_breakable(const obj_baddie& enemy) {
    return touches<obj_destructibles>(enemy) && !touches<obj_onewaybigblock>(enemy);
}

}  // namespace

// A step at a time from the player to where the enemy was held, and no further than the wall

void check_grabbed_solid(obj_baddie& enemy, const obj_player& player) {
    if (enemy.instakilled || is_in_breakable(enemy) ||
        !(scr_solid(enemy, enemy.x, enemy.y) ||
          collision_line(enemy.x, enemy.y, player.x, player.y, kind_of<obj_solid>)))
        return;
    const double most = std::abs(enemy.x - player.x) + 1, ahead = player.xscale;
    double x = player.x;
    const double y = player.y;
    for (double left = most; left > 0 && !scr_solid(enemy, x + ahead, y); --left) x += ahead;
    for (double left = most; left > 0 && scr_solid(enemy, x, y); --left) x -= ahead;
    enemy.x = x;
    enemy.y = y;
}

obj_player* holder_of(const obj_baddie& enemy) {
    if (enemy.grabbedby == 2) return first<obj_player2>();
    return &player1();
}

bool has_hands_full(const obj_player& player) {
    bool full = false;
    with<obj_baddie>([&](const obj_baddie& enemy) {
        full = full || (enemy.state == grabbed && holder_of(enemy) == &player);
    });
    return full;
}

void scr_enemy_grabbed(obj_baddie& enemy) {
    obj_player* found = holder_of(enemy);
    if (!found) return;
    obj_player& holder = *found;
    enemy.image_xscale = -holder.xscale;
    enemy.stunned = stun_frames;
    enemy.hsp = 0;
    holder.baddiegrabbedID = enemy;
    holder.move = holder.key_left2 + holder.key_right2;

    if (is_any(holder.state, grab, grabbing, throwing, slam, tacklecharge))
        put(enemy, holder, 0, height_in_arms(holder));
    if (!keeps_hold(holder)) {
        enemy.state = stun;
        enemy.image_index = 0;
        put(enemy, holder, 0);
    }
    throw_by_state(enemy, holder);
    if (holder.state == finishingblow) finish(enemy, holder);
    if (holder.state == tacklecharge) put(enemy, holder, 15);
    if (piledrives(holder)) turn_head_down(enemy, holder);
    // The landing's last frame is already the jump that follows it, and the blow counts all the same.
    if (ended(holder, holder.spr_piledriverland)) drive_into_ground(enemy, holder);
    if (holder.state == grab && holder.sprite_index == holder.spr_swingding)
        put(enemy, holder, place_in_swing(holder));

    if (enemy.state != grabbed || holder.state != grab) check_grabbed_solid(enemy, holder);
    if (enemy.state != grabbed) squeeze_out(enemy);
    if (enemy.state == hit) {
        enemy.hitX = enemy.x;
        enemy.hitY = enemy.y;
    }
    enemy.sprite_index = enemy.stunfallspr;
}

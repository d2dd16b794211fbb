// What a blow does: frozen on the spot, then flung, then out of its senses. Thrown bodies break where they
// land.

#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/progression/combo.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double trembles_by = 6;  // pixels around the spot of the blow
constexpr double stun_frames = 200;
constexpr int trail_pause = 5;

constexpr double recovery[] = {0.5, 0.65, 0.8, 1};  // a frame, for each level of the heat
constexpr double elite_recovery = 5;
constexpr double sky = -50;
constexpr double friction = 0.3, rail_fades = 0.5;
constexpr double bounce = -5, slides_back = -5;
constexpr double blur_pause = 2, dusty_speed = 4;

// A run that goes on pushes an enemy aside; everything else throws it.
bool hit_in_passing(const Enemy& enemy) {
    const obj_player* second = enemy.grabbedby == 2 ? first<obj_player2>() : nullptr;
    const obj_player& player = second ? *second : player1();
    return is_any(current_move(player), mach2, tumble);
}

bool is_finished(const Enemy& enemy) {
    if (!enemy.destroyable || !is_a<obj_baddie>(enemy)) return false;  // bosses fly off, and land first
    if (enemy.elite) return enemy.elitehit <= 0 && enemy.mach3destroy;
    const bool spares_last = is_any(global.attackstyle, 0.0, 3.0) && !global.kungfu;
    return enemy.mach3destroy || enemy.hp <= (spares_last ? -1 : 0);
}

}  // namespace

bool trembles(Enemy& enemy, Point off) {
    const bool frozen = --enemy.hitLag > 0;
    enemy.x = enemy.hitX + (frozen ? off.x : 0);
    enemy.y = enemy.hitY + (frozen ? off.y : 0);
    return frozen;
}

void scr_enemy_hit(Enemy& enemy) {
    enemy.sprite_index = enemy.stunfallspr;
    if (trembles(enemy, {random_range(-trembles_by, trembles_by), random_range(-trembles_by, trembles_by)}))
        return;

    enemy.thrown = !hit_in_passing(enemy);
    enemy.hsp = enemy.hithsp;
    enemy.vsp = enemy.hitvsp;
    keep_combo();
    enemy.alarm[Enemy::flight_trail] = trail_pause;
    enemy.stunned = stun_frames;
    enemy.state = stun;
    if (!is_finished(enemy)) {
        enemy.instakilled = false;
        return;
    }
    instance_create<obj_genericpoofeffect>(enemy.x, enemy.y);
    instance_destroy(enemy);
}

// Flying

namespace {

void fly_straight(obj_baddie& enemy) {
    if (std::abs(enemy.hithsp) > std::abs(enemy.hitvsp)) enemy.hitvsp = 0;
    enemy.hsp = enemy.hithsp;
    enemy.vsp = enemy.hitvsp;
    scr_destroy_destructibles(enemy, 0, 0);  // whoever throws it may stand right before a block
    if (enemy.hithsp != 0) scr_destroy_destructibles(enemy, enemy.hithsp, 0);
    if (enemy.hitvsp != 0) scr_destroy_destructibles(enemy, 0, enemy.hitvsp);
    if (enemy.hithsp != 0 && enemy.hitvsp != 0) scr_destroy_destructibles(enemy, enemy.hithsp, enemy.hitvsp);
}

bool strikes_wall(const obj_baddie& enemy, double dx, double dy) {
    return scr_solid(enemy, enemy.x + dx, enemy.y + dy) &&
           !place_meeting<obj_destructibles>(enemy, enemy.x + dx, enemy.y + dy);
}

bool lands(const obj_baddie& enemy) {
    return enemy.grounded && enemy.vsp > 0 &&
           !place_meeting<obj_destructibles>(enemy, enemy.x + enemy.hsp, enemy.y);
}

// One that has hits left gets up where it fell: it gives all that a death gives but the body and the points,
// and isn't remembered as dead.
void lose_a_life(obj_baddie& enemy) {
    if (enemy.elitehit > 0) --enemy.elitehit;
    if (enemy.elitehit <= 0) {
        if (enemy.destroyable) instance_destroy(enemy);
        return;
    }
    enemy.destroyed();
    std::erase(global.baddieroom, enemy.id());
    enemy.image_xscale *= -1;
    enemy.hsp = slides_back * enemy.image_xscale;
    enemy.flash = 0;
}

void fly(obj_baddie& enemy) {
    if (enemy.linethrown) fly_straight(enemy);
    const bool landed = lands(enemy), at_wall = enemy.hithsp != 0 && strikes_wall(enemy, enemy.hithsp, 0);
    const bool in_the_sky = enemy.keeps_lives && enemy.y < sky;  // or one uppercut would end a boss
    if (at_wall) bowl_over(enemy, enemy.x, enemy.x + enemy.hithsp);
    if (landed || at_wall || in_the_sky || (enemy.hitvsp < 0 && strikes_wall(enemy, 0, -1))) {
        if (landed) enemy.vsp = bounce;
        if (in_the_sky) enemy.vsp = 0;
        enemy.thrown = false;
        if (enemy.elite)
            lose_a_life(enemy);
        else if (enemy.destroyable)
            instance_destroy(enemy);
        return;
    }
    if (enemy.blur_effect > 0) {
        --enemy.blur_effect;
    } else {
        enemy.blur_effect = blur_pause;
        create_blur_afterimage(enemy.x, enemy.y, enemy.sprite_index, enemy.image_index - 1,
                               enemy.image_xscale)
            .playerid = enemy;
    }
}

void slide(obj_baddie& enemy) {
    const double rail = rail_speed_below(enemy);
    enemy.railmovespeed = rail != 0 ? rail : Approach(enemy.railmovespeed, 0, rail_fades);
    if (enemy.grounded && !enemy.thrown) enemy.hsp = rail != 0 ? rail : Approach(enemy.hsp, 0, friction);
    if (enemy.grounded && std::abs(enemy.hsp) > dusty_speed && !enemy.dashcloudid) {
        auto& cloud = instance_create<obj_dashcloud>(enemy.x, enemy.y);
        cloud.image_xscale = sign(enemy.hsp);
        enemy.dashcloudid = cloud;
    }
}

}  // namespace

void scr_enemy_stun(obj_baddie& enemy) {
    enemy.stunned -= recovery[int(global.stylethreshold)];
    if (enemy.stuntouchbuffer > 0) --enemy.stuntouchbuffer;

    enemy.sprite_index = enemy.stunned_look();

    if (enemy.thrown) fly(enemy);
    if (!enemy.alive()) return;
    if (enemy.elite && enemy.grounded) enemy.stunned -= elite_recovery;
    if (enemy.stunned <= 0 && enemy.grounded) {
        enemy.vsp = enemy.stunned = enemy.image_index = 0;
        enemy.stuntouchbuffer = 0;  // a taunt gets it up early: nobody else counts the rest
        enemy.walk_on();
    }
    slide(enemy);
    // One that was flung level falls as soon as something stops it: that may have broken.
    if (!enemy.thrown || enemy.hsp == 0) enemy.grav = 0.5;
}

// Reeling, and then back on its feet with a hop

void scr_enemy_staggered(obj_baddie& enemy) {
    enemy.sprite_index = enemy.stunfallspr;
    if (enemy.stuntouchbuffer > 0) --enemy.stuntouchbuffer;
    if (enemy.stagger_buffer > 0) {
        enemy.hsp = 0;
        --enemy.stagger_buffer;
    } else if (enemy.stagger_buffer == 0) {
        enemy.vsp = -enemy.stagger_jumpspeed;
        enemy.hsp = enemy.stagger_dir * enemy.stagger_movespeed;
        enemy.stagger_buffer = -1;
    } else if (enemy.grounded && enemy.on_last_frame()) {
        enemy.image_index = 0;
        enemy.walk_on();
    }
}

void scr_enemy_lungeattack(obj_baddie& enemy) {
    constexpr double pushed_back = 4, last_frame = 4;
    enemy.hsp = -enemy.image_xscale * pushed_back;
    enemy.vsp = 0;
    bool struck = false;
    with<obj_player>([&](const obj_player& player) {
        struck = struck || (player.state == lungeattack && player.image_index <= last_frame);
    });
    if (!struck) enemy.hitLag = 0;
    if (enemy.hitLag > 0) --enemy.hitLag;
    if (enemy.hitLag > 0) return;
    enemy.state = stun;
    enemy.hsp = enemy.hithsp;
    enemy.vsp = enemy.hitvsp;
    enemy.stunned = stun_frames;
}

/*
 * Steers enemies that chase, charge, keep away, jump or hover, and runs those that wait buried in
 * the floor. The helpers write speeds and facing for the current frame; what must last between
 * frames lives in the enemy or in a reference that the caller keeps. would_jump() joins three
 * probes that look along hsp, so the speed has to be set before it is asked. Burrower hands every
 * state but underground to its parent.
 */
#include "game/enemies/framework/tricks.h"

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/sprites.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/progression/escape.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// The treasure guy comes out of the same hole.
SPRITE(spr_minijohn_underground);
SPRITE(spr_minijohn_undergroundout);

constexpr double skidding = 4, skid_fades = 0.1;  // more than it runs
constexpr double step_pause = 20, at_feet = 43;

constexpr double steepest = 5;  // pixels that a slope may rise beyond the next step

constexpr double near = 230, far = 240;
constexpr double speeds_up = 0.25, top_speed = 4, slow = 2;

constexpr double shin = 25, ledge_height = 28, far_below = 32;
constexpr double sees_wall = 78, sees_ledge = 96, sees_gap = 16, deep = 64;

constexpr Color buried_grey = rgb(128, 128, 128);
constexpr double pop = -4;

}  // namespace

void chase_leader(obj_baddie& enemy, double speed_after_turn, double& steppy) {
    const obj_player& target = player1();
    if (enemy.x != target.x && !is_ahead(enemy, target)) {
        enemy.movespeed = speed_after_turn;
        face(enemy, target);
        // With a speed of 6 the momentum is 10 the old way: seen from the new facing hsp starts at
        // -4, passes 0 after 40 frames and reaches 6 after 100. face() has to come first, as the
        // sign is taken from the new image_xscale.
        enemy.momentum = -enemy.image_xscale * (enemy.movespeed + skidding);
    }
    enemy.hsp = enemy.image_xscale * enemy.movespeed + enemy.momentum;
    enemy.momentum = Approach(enemy.momentum, 0, skid_fades);
    // The order matters: in the air steppy isn't counted down.
    if (!enemy.grounded || --steppy > 0) return;
    steppy = step_pause;
    instance_create<obj_cloudeffect>(enemy.x, enemy.y + at_feet);
}

void charge_to_and_fro(obj_baddie& enemy) {
    enemy.hsp = enemy.image_xscale * enemy.movespeed;
    if (meets_wall(enemy) || meets_way_out(enemy)) enemy.image_xscale *= -1;
}

// Blocks that break are cleared first, so what counts is what still stands. The second test looks
// higher by the step and 5 more: at hsp 8, a rise that is clear 13 pixels up is no wall.
bool rams_wall(obj_baddie& enemy) {
    if (meets_way_out(enemy)) {
        enemy.image_xscale *= -1;
        enemy.hsp *= -1;
    }
    const double x = enemy.x + enemy.hsp;
    scr_destroy_destructibles(enemy, enemy.hsp, 0);
    return scr_solid(enemy, x, enemy.y) && scr_solid(enemy, x, enemy.y - std::abs(enemy.hsp) - steepest);
}

void crash(obj_baddie& enemy, double stunned, double back, double up) {
    enemy.state = stun;
    enemy.stunned = stunned;
    enemy.hsp = -back * enemy.image_xscale;
    enemy.vsp = -up;
}

// way is a signed offset in pixels, and at most one block breaks in a call.
bool smash_ahead(const Instance& enemy, double way) {
    auto* block = instance_place<obj_destructibles>(enemy, enemy.x + way, enemy.y);
    if (!block || is_exactly<obj_hungrypillar>(*block)) return false;
    instance_destroy(*block);
    return true;
}

void keep_distance(obj_baddie& enemy, const obj_player& from, double& speed, double dir) {
    const double way = sign(from.x - enemy.x), gap = std::abs(from.x - enemy.x);
    // Between two players it would turn round with every step, also below their ledges.
    const double down = std::abs(from.y - enemy.y) + far;
    const bool hemmed_in = any_player([&](const obj_player& player) {
        return sign(player.x - enemy.x) == -way && is_near(enemy, player, far, down);
    });
    face(enemy, from);
    speed = std::min(speed + speeds_up, top_speed);
    // At a gap of 200 it backs off, at 300 it comes closer, and from 230 to 240 it stands. A
    // direction other than dir slows only the next call, as hsp is already set: 3.25 now, then 2
    // plus 0.25.
    enemy.hsp = gap < near && !hemmed_in ? -way * speed : gap > far ? way * speed : 0;
    if (enemy.hsp == 0)
        speed = 0;
    else if (sign(enemy.hsp) != dir)
        speed = slow;
}

// Follows the movement, not the facing: with hsp 0 the line shrinks to a point at its own x.
const Instance* wall_before(const Actor& runner) {
    const double y = runner.y + shin;
    return collision_line(runner.x, y, runner.x + sees_wall * sign(runner.hsp), y, kind_of<obj_solid>);
}

const Instance* platform_before(const Actor& runner) {
    const double x = runner.x + sees_ledge * sign(runner.hsp);
    return collision_line(x, runner.y + shin, x, runner.y - ledge_height, kind_of<obj_platform>);
}

const Instance* floor_before(const Actor& runner) {
    const double x = runner.x + sees_gap * sign(runner.hsp);
    const Instance* floor = collision_line(x, runner.y, x, runner.y + deep, kind_of<obj_solid>);
    return floor ? floor : collision_line(x, runner.y, x, runner.y + deep, kind_of<obj_platform>);
}

// A target more than 32 below rules out the jump, even over a gap. Otherwise a gap is enough, also
// on a slope; on_slopes only decides whether a wall or platform counts there.
bool would_jump(const obj_baddie& enemy, const obj_player& target, bool on_slopes) {
    if (!enemy.grounded || target.y > enemy.y + far_below) return false;
    if (!floor_before(enemy)) return true;
    return (on_slopes || !place_meeting<obj_slope>(enemy, enemy.x, enemy.y + 1)) &&
           (wall_before(enemy) || platform_before(enemy));
}

// Only a walking one drifts back to ystart, a pixel a frame; a stunned one gets its weight back
// and falls.
void hover(obj_baddie& enemy) {
    enemy.grav = enemy.state == stun ? 0.5 : 0;
    if (enemy.state != walk) return;
    enemy.vsp = 0;
    if (enemy.y > enemy.ystart && !place_meeting<obj_solid>(enemy, enemy.x, enemy.y - 1))
        enemy.y -= 1;
    else if (enemy.y < enemy.ystart && !scr_solid(enemy, enemy.x, enemy.y + 1))
        enemy.y += 1;
}

// In the floor

void Burrower::run_state() {
    if (state == underground)
        wait_in_floor();
    else
        parent::run_state();

    // Worked out after the state has run, so that a change of state made there counts in the same
    // frame.
    invincible = state == underground;
    shakestun = !invincible;
    const bool in_hole = is_any(sprite_index, spr_minijohn_underground, spr_minijohn_undergroundout);
    image_blend = invincible && !in_hole ? buried_grey : c_white;
}

void Burrower::enter_escape() {
    if (state != underground) parent::enter_escape();
}

// Goes through three phases: buried until woken, then the animation of coming out, then a hop that
// ends in stand_up() on landing.
void Burrower::wait_in_floor() {
    hsp = 0;
    if (buried) {
        const obj_player& player = nearest_player(*this);
        sprite_index = spr_minijohn_underground;
        if (!is_woken_by(player)) return;
        buried = false;
        show(*this, spr_minijohn_undergroundout);
        // An equal x would give a sign of 0, and with it a sprite without width.
        if (player.x != x) image_xscale = sign(x - player.x);
    } else if (ended(*this, spr_minijohn_undergroundout)) {
        sprite_index = stunfallspr;
        vsp = pop;
        // Otherwise the last branch could take the old value for a landing before the hop has
        // begun.
        grounded = false;
        for (int piece = 0; piece < 3; ++piece) create_debris(x, y, spr_sanddebris);
    } else if (sprite_index != spr_minijohn_undergroundout && grounded) {  // beside its hole
        stand_up();
    }
}

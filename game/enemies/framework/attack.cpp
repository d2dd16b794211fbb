/*
 * Decides whom an enemy goes for and when, and starts its attack. look_for_trouble, called from
 * the enemy's step, tries the ordinary attack on the nearest player and then, for elites, the
 * rage. Starting an attack sets the state throw_; scr_pizzagoblin_throw runs in that state, calls
 * release on the chosen frame and lets the enemy walk on at the end. bombreset and ragebuffer
 * count the pauses between attacks.
 */
#include "game/enemies/framework/attack.h"

#include <algorithm>
#include <cmath>

#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/sounds.h"
#include "game/level_objects/rails.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double rage_pause = 100;
constexpr int trail_pause = 5;
constexpr double rail_carries = 5;

}  // namespace

obj_player& nearest_player(const Instance& to) {
    const auto away = [&](const obj_player& player) {
        return point_distance(to.x, to.y, player.x, player.y);
    };
    obj_player2* second = first<obj_player2>();
    // At equal distance player 1 is chosen.
    if (second && is_present(*second) && away(*second) < away(player1())) return *second;
    return player1();
}

bool is_near(const obj_baddie& enemy, const Instance& whom, double across, double down) {
    return std::abs(whom.x - enemy.x) < across && std::abs(whom.y - enemy.y) <= down;
}

bool is_ahead(const obj_baddie& enemy, const Instance& whom) {
    // Someone at exactly the same x gives 0 and so is not ahead of an enemy that faces 1 or -1.
    return sign(whom.x - enemy.x) == enemy.image_xscale;
}

bool scr_solid_line(const Instance& self, const Instance& target) {
    return collision_line(self.x, self.y, target.x, target.y, kind_of<obj_solid>, &self) ||
           collision_line(self.x, self.y, target.x, target.y, kind_of<obj_slope>, &self);
}

double direction_of_shot(const Instance& from, const obj_player& at) {
    const double below_head = at.bbox_top() + 8;  // the middle of who ducks is above him
    // The larger y is the lower point. Standing with y = 100 and the head at 60, the aim is 100;
    // ducking with the head at 110, it is 118.
    return point_direction(from.x, from.y, at.x, std::max<double>(at.y, below_head));
}

// Not while it is afraid, or fear and courage would take turns.
bool can_attack(const obj_baddie& enemy) {
    return enemy.bombreset <= 0 && enemy.grounded && is_any(enemy.state, walk, idle) && !is_afraid(enemy);
}

void attack_if_possible(obj_baddie& enemy, const obj_player& target) {
    // A target at the same x gives no side to face, so the attack waits.
    if (!can_attack(enemy) || target.x == enemy.x ||
        !is_near(enemy, target, enemy.attack.across, enemy.attack.down) || !enemy.dares(target))
        return;
    if (enemy.attack.sprite) show(enemy, enemy.attack.sprite);
    face(enemy, target);
    enemy.state = throw_;
}

void start_rage(obj_baddie& enemy, const obj_player& target, Sprite sprite) {
    enemy.state = rage;
    show(enemy, sprite);
    face(enemy, target);
    enemy.ragebuffer = rage_pause;
    enemy.flash = 1;
    // Starts the trail; the alarm then sets itself again for as long as the state is rage.
    enemy.alarm[Enemy::rage_trail] = trail_pause;
    create_heatattack_afterimage(enemy.x, enemy.y, sprite, 0, enemy.image_xscale);
}

void obj_baddie::look_for_trouble() {
    if (attack.across > 0) attack_if_possible(*this, nearest_player(*this));
    // If the ordinary attack has just begun, the state is no longer walk, so both can't start in
    // one step.
    if (!elite || rages.across <= 0 || ragebuffer > 0 || state != walk) return;
    const obj_player& player = nearest_player(*this);
    if (is_near(*this, player, rages.across, rages.down) && (!rages.only_ahead || is_ahead(*this, player)))
        start_rage(*this, player, ragespr);
}

// Throwing. Whoever was first to do it gave the state its name.

void scr_pizzagoblin_throw(obj_baddie& enemy) {
    enemy.hsp = 0;
    if (place_meeting<obj_railh>(enemy, enemy.x, enemy.y + 1))
        enemy.hsp = -rail_carries;
    else if (place_meeting<obj_railh2>(enemy, enemy.x, enemy.y + 1))
        enemy.hsp = rail_carries;

    const double frame = std::floor(enemy.image_index);  // before the end of the attack changes the sprite
    if (enemy.on_last_frame()) enemy.walk_on();
    // The frame can last several steps. Setting bombreset at the throw keeps the following steps
    // from releasing again, provided reset_timer is longer than the frame. The frame read above
    // still counts if walk_on has just changed the sprite.
    if (enemy.bombreset > 0 || frame != enemy.throws.throw_frame) return;
    enemy.bombreset = enemy.throws.reset_timer;
    if (enemy.throws.throw_sprite) enemy.sprite_index = enemy.throws.throw_sprite;
    if (point_in_camera(enemy.x, enemy.y, view())) scr_soundeffect(sfx_enemyprojectile);
    enemy.release();
}

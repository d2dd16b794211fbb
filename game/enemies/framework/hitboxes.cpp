/*
 * Ties the unseen boxes that enemies hit with, and the stars over the stunned, to their owner.
 * Each step a box copies its enemy's place or, if the enemy is gone or its move is over, destroys
 * itself, clearing the enemy's flag for it where there still is an enemy. The handlers pass a
 * touch on to scr_hurtplayer or to a parry.
 */
#include "game/enemies/framework/hitboxes.h"

#include "game/combat/attacks.h"
#include "game/combat/hitboxes.h"
#include "game/effects/effect_objects.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double before_rager = 15;
constexpr double over_head = 40, few_stars = 100;

void follow(Instance& self, const obj_baddie& enemy, double ahead = 0) {
    self.x = enemy.x + ahead * enemy.image_xscale;
    self.y = double(enemy.y);
    self.image_xscale = double(enemy.image_xscale);
}

}  // namespace

// Melee

obj_forkhitbox& strike_out(obj_baddie& enemy, Sprite shape, KindOf<obj_forkhitbox> how) {
    auto& fork = static_cast<obj_forkhitbox&>(instance_create(enemy.x, enemy.y, how));
    fork.image_xscale = double(enemy.image_xscale);
    // The shape is fixed here: with none given, the box keeps the sprite the enemy wears now, even
    // when the enemy's own changes later.
    fork.sprite_index = fork.mask_index = shape ? shape : Sprite(enemy.sprite_index);
    fork.ID = enemy;
    enemy.hitboxcreate = true;
    return fork;
}

// Without a weapon this holds in every state, so step() keeps such an enemy's box for as long as
// the enemy exists.
bool obj_baddie::strikes() const { return !weapon || is_any(state, armed_in, rage); }

void obj_forkhitbox::begin_step() {
    if (!ID) instance_destroy(*this);
}

void obj_forkhitbox::step() {
    obj_baddie* enemy = ID.get();
    if (enemy && enemy->strikes()) {
        follow(*this, *enemy, enemy->strikes_ahead());
        image_yscale = double(enemy->image_yscale);
        return;
    }
    if (enemy) enemy->hitboxcreate = false;
    instance_destroy(*this);
}

const OnTouch<obj_forkhitbox, obj_player> struck([](obj_forkhitbox& fork, obj_player& player) {
    if (fork.ID && fork.ID->strikes() && !fork.ID->spares(player))  // it may just have been knocked out
        fork.strike(player);
});

void obj_forkhitbox::strike(obj_player& player) {
    // scr_hurtplayer may leave him unhurt, so the effect needs hurted to have just turned true. It
    // sits halfway: 100 and 130 give 115.
    const bool hurted = player.hurted;
    scr_hurtplayer(player, *this);
    if (player.hurted && !hurted)
        instance_create<obj_parryeffect>(round_even((x + player.x) / 2), round_even((y + player.y) / 2));
}

void obj_baddieragehitbox::step() {
    obj_baddie* enemy = ID.get();
    if (enemy && enemy->state == rage) {
        follow(*this, *enemy, before_rager);
        image_index = enemy->image_index;
        return;
    }
    if (enemy) enemy->ragehitbox = false;
    instance_destroy(*this);
}

void obj_minijohn_hitbox::step() {
    obj_baddie* enemy = ID.get();
    if (enemy && is_any(enemy->state, chase, rage)) {
        follow(*this, *enemy);
        image_index = enemy->image_index;
        return;
    }
    if (enemy) enemy->hitboxcreate = false;
    instance_destroy(*this);
}

const OnTouch<obj_minijohn_hitbox, obj_player> run_over([](obj_minijohn_hitbox& body, obj_player& player) {
    if (body.ID) scr_hurtplayer(player, body);
});

const OnTouch<obj_parryhitbox, obj_minijohn_hitbox> fist_parried([](obj_parryhitbox& box,
                                                                    obj_minijohn_hitbox&) { box.parry(); });

// The kick's box ends with the parry, unlike the one above, which stays while its enemy is in
// chase or rage.
const OnTouch<obj_parryhitbox, obj_pepgoblin_kickhitbox> kick_parried([](obj_parryhitbox& box,
                                                                         obj_pepgoblin_kickhitbox& kick) {
    instance_destroy(kick);
    box.parry();
});

// Stars

void obj_enemybird::begin_step() {
    if (!ID || ID->state != stun) instance_destroy(*this);
}

void obj_enemybird::step() {
    obj_baddie* enemy = ID.get();
    if (!enemy) return instance_destroy(*this);
    x = double(enemy->x);
    y = enemy->y - over_head;
    // The stars go before the stun does: at stunned = 99 the enemy may still be in stun, but they
    // end.
    if (enemy->state == stun && enemy->stunned >= few_stars) return;
    enemy->birdcreated = false;
    instance_destroy(*this);
}

void obj_enemybird::end_step() { begin_step(); }

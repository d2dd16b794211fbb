/*
 * Turns touches between enemies' contact boxes and weapons, blasts, junk or thrown bodies into
 * hits. Static OnTouch rules name the pairs and pass them to a few shared functions, which find
 * the enemy through box.baddieID, ask whether it can be hit, and then reward, freeze or destroy. A
 * frozen enemy is in the state hit and keeps its coming flight in hithsp and hitvsp, so those are
 * set after freeze(). bowl_over sends boxes along a stretch of way through the same functions as a
 * touch.
 */
#include "game/enemies/framework/weapon_hits.h"

#include <algorithm>
#include <utility>
#include <vector>

#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/combat/junk.h"
#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/sounds.h"
#include "game/player/coop.h"
#include "game/transformations/brick.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Also the null test for its callers: once it returns true, the enemy may be used. The state hit
// is not refused here; weapon_kills asks for that itself, and weapon_hurts relies on invtime.
bool can_be_hit(const obj_baddie* enemy) {
    return enemy && enemy->invtime <= 0 && enemy->state != grabbed && !enemy->invincible &&
           enemy->instantkillable;
}

// Takes the one hit point and remembers the place, but sets no speeds. facing goes straight into
// image_xscale, so it has to be a direction such as 1 or -1.
void freeze(obj_baddie& enemy, double frames, double facing) {
    enemy.state = hit;
    enemy.grabbedby = number_of(nearest_player(enemy));  // his weapon, most likely
    enemy.hitLag = frames;
    enemy.hitX = enemy.x;
    enemy.hitY = enemy.y;
    --enemy.hp;
    enemy.image_xscale = facing;
    enemy.alarm[Enemy::bang] = 3;
    instance_create<obj_parryeffect>(enemy.x, enemy.y);
    show_hit(enemy);
}

// What does nothing to it is a good hit all the same. But however long a blast lasts, it is only one.
bool shrugs_off_again(obj_baddiecollisionbox& box) {
    // Each touch sets the alarm to 2 again. A blast that touches in every frame therefore keeps it
    // above 0: the first touch returns false, the following ones true, until the touching stops.
    const bool again = std::as_const(box.alarm)[0] > 0;
    box.alarm[0] = 2;
    return again;
}

// The box goes with its enemy, so this has to be the last thing done to either.
void end_with_box(obj_baddiecollisionbox& box, obj_baddie& enemy) {
    instance_destroy(enemy);
    instance_destroy(box);
}

void take_a_hit(obj_baddie& elite, double way) {
    // way is where it flies. With way 1 it faces -1, back at the weapon, and gets hithsp 10 and
    // hitvsp -4, which is upwards.
    freeze(elite, 2, -way);
    elite.hithsp = 10 * way;
    elite.hitvsp = -4;
}

}  // namespace

void weapon_kills(obj_baddiecollisionbox& box, Instance& weapon) {
    obj_baddie* enemy = box.baddieID.get();
    // Without the test for hit, a weapon that lasts several frames would take a hit point in each
    // of them.
    if (!can_be_hit(enemy) || enemy->state == hit) return;
    // Can't be destroyed and has no hits left to lose: such an enemy gives the reward once per
    // blast, and nothing else happens to it.
    const bool stands_it = !enemy->destroyable && !enemy->has_hits_left();
    if (stands_it && shrugs_off_again(box)) return;
    reward_hit(*enemy);
    // Hits left go before destroyable, so an elite that could be destroyed still loses its hits
    // one by one.
    if (enemy->has_hits_left())
        take_a_hit(*enemy, weapon.image_xscale);
    else if (enemy->destroyable)
        end_with_box(box, *enemy);
}

void weapon_crushes(obj_baddiecollisionbox& box) {
    // Asks nothing but destroyable. Invincible, held, frozen or with hits left, it ends all the
    // same.
    if (obj_baddie* enemy = box.baddieID.get(); enemy && enemy->destroyable) end_with_box(box, *enemy);
}

void weapon_flattens(obj_baddiecollisionbox& box) {
    const obj_baddie* enemy = box.baddieID.get();
    if (!enemy || !enemy->destroyable) return;
    // Reward and effect come first, as enemy and box are gone after the last call.
    reward_hit(*enemy);
    show_hit(box);
    weapon_crushes(box);
}

bool weapon_hurts(obj_baddiecollisionbox& box, const Instance& weapon, const Blow& blow) {
    obj_baddie* enemy = box.baddieID.get();
    if (!can_be_hit(enemy)) return false;
    // can_be_hit refuses as long as this is above 0, so the same weapon doesn't count again in the
    // next frames. The default is 15.
    enemy->invtime = blow.invtime;
    reward_hit(*enemy);
    freeze(*enemy, blow.hitLag, -weapon.image_xscale);
    return true;
}

namespace {

void shoot(obj_baddiecollisionbox& box, Instance& shot) {
    // baddieID is tested here as well, because bulletproof is read before weapon_kills gets to its
    // own test.
    if (box.baddieID && !box.baddieID->bulletproof) weapon_kills(box, shot);
}
const OnTouch<obj_baddiecollisionbox, obj_shotgunbullet> shot([](obj_baddiecollisionbox& box,
                                                                 obj_shotgunbullet& bullet) {
    if (!bullet.brick) shoot(box, bullet);  // a thrown brick hits by itself
});
const OnTouch<obj_baddiecollisionbox, obj_shotgunblast> blasted([](obj_baddiecollisionbox& box,
                                                                   obj_shotgunblast& blast) {
    shoot(box, blast);
});

template <class Weapon>
void kills(obj_baddiecollisionbox& box, Weapon& weapon) {
    weapon_kills(box, weapon);
}
const OnTouch<obj_baddiecollisionbox, obj_ratmountgroundpound> crushed(kills);
const OnTouch<obj_baddiecollisionbox, obj_dynamiteexplosion> blown_up(kills);

// An elite is safe for a while.
template <class Animal>
void bites(obj_baddiecollisionbox& box, Animal& animal) {
    constexpr double safe = 30;
    obj_baddie* enemy = box.baddieID.get();
    // While rattime runs, neither of these animals does anything to it.
    if (!enemy || enemy->rattime > 0) return;
    const double hp = enemy->hp;
    weapon_kills(box, animal);
    // Only a hit that an elite survives lowers hp within weapon_kills; a plain kill doesn't. So a
    // lower hp means that it lives on and needs the 30 frames.
    if (enemy->hp < hp) enemy->invtime = safe;
}
const OnTouch<obj_baddiecollisionbox, obj_morthitbox> pecked(bites);
const OnTouch<obj_baddiecollisionbox, obj_brickball> bowled(bites);

const OnTouch<obj_baddiecollisionbox, obj_playerexplosion> burnt([](obj_baddiecollisionbox& box,
                                                                    obj_playerexplosion& explosion) {
    weapon_hurts(box, explosion);
});

const OnTouch<obj_baddiecollisionbox, obj_swingdinghitbox> swept([](obj_baddiecollisionbox& box,
                                                                    obj_swingdinghitbox& swing) {
    // The speeds wait for a hit that counted, or somebody protected would get them too. With
    // image_xscale 1 it flies off at 15 to the right and 8 up.
    if (!weapon_hurts(box, swing, {.invtime = 25, .hitLag = 8})) return;
    box.baddieID->hithsp = 15 * swing.image_xscale;
    box.baddieID->hitvsp = -8;
});

const OnTouch<obj_baddiecollisionbox, obj_pistolbullet> shot_lightly([](obj_baddiecollisionbox& box,
                                                                        obj_pistolbullet& bullet) {
    weapon_hurts(box, bullet);
});

void hit_with_junk(obj_baddiecollisionbox& box, const obj_junk& junk) {
    obj_baddie* enemy = box.baddieID.get();
    // Junk that just lies there hurts nobody. can_be_hit isn't asked, so who is held or not
    // instantkillable is hit as well.
    if (!junk.thrown || !enemy || enemy->state == hit || enemy->invtime > 0 || enemy->invincible) return;
    if (enemy->has_hits_left())
        take_a_hit(*enemy, -junk.image_xscale);  // it looks back at who threw it
    else
        weapon_crushes(box);
}
const OnTouch<obj_baddiecollisionbox, obj_junk> hit_by_junk([](obj_baddiecollisionbox& box, obj_junk& junk) {
    hit_with_junk(box, junk);
});

// Even the invincible
const OnTouch<obj_baddiecollisionbox, obj_bombexplosion> bombed([](obj_baddiecollisionbox& box,
                                                                   obj_bombexplosion&) {
    // Hits left don't help either: an elite that can be destroyed is gone at once.
    if (const obj_baddie* enemy = box.baddieID.get(); enemy && !enemy->bombproof) weapon_crushes(box);
});

// A body that is thrown into others takes them along and flies on.
void take_along(obj_baddiecollisionbox& box, const obj_baddie& body) {
    // A body still frozen by its own hit takes nobody along yet.
    if (!body.thrown || body.state == hit || body.mach3destroy) return;
    obj_baddie* enemy = box.baddieID.get();
    // Who is thrown himself is left out. That also keeps a body from hitting its own box when
    // bowl_over searches its way.
    if (!enemy || enemy->thrown || is_any(enemy->state, hit, grabbed) || enemy->invincible ||
        !enemy->killbyenemy || !enemy->instantkillable || global.kungfu ||
        (global.attackstyle == 2 && enemy->hp > 0))
        return;
    // Who doesn't feel bodies gives the reward once per contact and stays where he is.
    if (!enemy->feels_bodies() && shrugs_off_again(box)) return;
    reward_hit(*enemy);
    if (!enemy->feels_bodies()) return;
    freeze(*enemy, 5, body.image_xscale);
    // Thrown bodies fly backwards: with image_xscale 1 the other faces 1 too and leaves at -15,
    // the way the body is going.
    enemy->hithsp = -15 * body.image_xscale;
    enemy->hitvsp = -8;
    // Asked after freeze() has taken the hit point, so the last one counts already.
    if (enemy->destroyable && !enemy->has_hits_left()) instance_destroy(*enemy);
}

const OnTouch<obj_baddiecollisionbox, obj_baddiecollisionbox> bowled_over([](obj_baddiecollisionbox& box,
                                                                             obj_baddiecollisionbox& other) {
    if (const obj_baddie* body = other.baddieID.get()) take_along(box, *body);
});

template <class Thing>
void hit_between(const Thing& thing, double from, double to,
                 void (*hit)(obj_baddiecollisionbox&, const Thing&)) {
    // One rectangle over both places, whichever is farther left. Something 30 wide that goes from
    // left edge 100 to 180 searches 100 to 210. The height is that of thing.y, so the way has to
    // be level.
    const Box start = thing.bbox_at(from, thing.y), end = thing.bbox_at(to, thing.y);
    const Box way{std::min(start.left, end.left), start.top, std::max(start.right, end.right), start.bottom};
    // Collected first and hit afterwards, because a hit may destroy boxes.
    std::vector<Instance*> met;
    instances_in(way, kind_of<obj_baddiecollisionbox>, met);
    for (Instance* box : met) hit(static_cast<obj_baddiecollisionbox&>(*box), thing);
}

}  // namespace

void bowl_over(const obj_baddie& body, double from, double to) { hit_between(body, from, to, take_along); }
void bowl_over(const obj_junk& junk, double from, double to) { hit_between(junk, from, to, hit_with_junk); }

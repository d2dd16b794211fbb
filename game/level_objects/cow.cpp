/*
 * Runs a cow that stands idle as solid ground until an obj_morthitbox touches it, and then charges
 * along, turning at walls. While idle on the ground it keeps an obj_solid of its own shape in its
 * place, named by blockinst. That block has to go whenever the cow runs, loses its floor or is
 * destroyed, or an invisible obstacle would stay behind. Enemies that touch the cow are crushed,
 * unless they are invincible or cowproof.
 */
#include "game/combat/hitboxes.h"
#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/gadgets.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

SPRITE(spr_cow);
SPRITE(spr_cow_run);

}  // namespace

obj_cow::obj_cow() {
    drawn_as(*this, spr_cow, -5);
    mask_index = spr_cow;
    state = idle;
}

void obj_cow::step() {
    if (state == walk) run();
    if (state == idle && has_lost_floor()) instance_destroy(*blockinst);  // which holds it up, too
    scr_collide(*this);
    if (state == idle && grounded && !blockinst && !touches<obj_player>(*this)) {  // never into somebody
        auto& block = instance_create<obj_solid>(x, y);
        block.sprite_index = block.mask_index = spr_cow;
        // The block takes the cow's facing along with its mask, so that the two shapes coincide.
        block.image_xscale = double(image_xscale);
        blockinst = block;
    }
    if (offscreen && !bbox_in_camera(*this, view())) instance_destroy(*this);
}

// Another cow, as a rule
bool obj_cow::has_lost_floor() const {
    // Without a block the answer is false, so step() can rely on blockinst naming one when it is
    // true.
    if (!blockinst || place_meeting<obj_platform>(*this, x, y + 1) ||
        place_meeting<obj_slope>(*this, x, y + 1))
        return false;
    // The cow's own block doesn't count as floor: meeting that alone, or no solid at all, leaves
    // this true, while one other solid makes it false.
    bool lost = true;
    with_met<obj_solid>(*this, x, y + 1,
                        [&](const obj_solid& floor) { lost = lost && floor.id() == blockinst.id(); });
    return lost;
}

void obj_cow::run() {
    constexpr double full_speed = 8, gain = 0.5;
    if (blockinst) instance_destroy(*blockinst);
    // From the 6 that a peck gives, it takes four frames to full speed: 6.5, 7, 7.5, 8.
    movespeed = Approach(movespeed, full_speed, gain);
    with_met<obj_ratblock>(*this, x + image_xscale, y, [](obj_ratblock& rats) {
        if (!rats.tumbles()) instance_destroy(rats);
    });
    if (has_to_turn()) image_xscale = -image_xscale;
    hsp = image_xscale * movespeed;
    scr_destroy_destructibles(*this, hsp, 0);
}

bool obj_cow::has_to_turn() const {
    const double ahead = x + image_xscale;
    // Destructibles don't turn the cow, since run() breaks them on its way. A slope turns it only
    // if the way is still solid two pixels higher up.
    if (!scr_solid(*this, ahead, y) || place_meeting<obj_destructibles>(*this, ahead, y)) return false;
    return !place_meeting<obj_slope>(*this, ahead, y) || scr_solid(*this, ahead, y - 2);
}

void obj_cow::destroyed() {
    if (blockinst) instance_destroy(*blockinst);
}

namespace {

const OnTouch<obj_cow, obj_morthitbox> pecked([](obj_cow& cow, obj_morthitbox& beak) {
    constexpr double start = 6;
    cow.image_xscale = sign(beak.image_xscale);
    cow.state = walk;
    // A peck during the run sets the speed back to 6 and may turn the cow round, but the running
    // sprite isn't shown anew.
    cow.movespeed = start;
    if (cow.sprite_index != spr_cow_run) show(cow, spr_cow_run);
});

const OnTouch<obj_cow, obj_player> landed_on([](obj_cow&, obj_player& player) {
    // Falling onto a cow in any state but these three, or ridecow, takes has_mort away.
    if (player.vsp > 0 && player.state != ridecow)
        player.has_mort = is_any(player.state, mort, mortjump, mortattack);
});

const OnTouch<obj_baddiecollisionbox, obj_cow> trampled([](obj_baddiecollisionbox& box, obj_cow&) {
    const obj_baddie* enemy = box.baddieID.get();
    if (enemy && !enemy->invincible && !enemy->cowproof) weapon_crushes(box);
});

}  // namespace

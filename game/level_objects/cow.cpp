#include "game/combat/hitboxes.h"
#include "game/common/collision.h"
#include "game/common/placed.h"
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
    scr_collide(*this);
    if (state == idle && blockinst && !is_held_up()) instance_destroy(*blockinst);
    if (state == idle && grounded && !blockinst && !touches<obj_player>(*this)) {
        auto& block = instance_create<obj_solid>(x, y);
        block.sprite_index = block.mask_index = spr_cow;
        block.image_xscale = double(image_xscale);
        blockinst = block;
    }
    if (offscreen && !bbox_in_camera(*this, view())) instance_destroy(*this);
}

// By something else than the block that it is itself
bool obj_cow::is_held_up() const {
    blockinst->mask_index = spr_masknull;
    const bool held = scr_solid(*this, x, y + 1);
    blockinst->mask_index = spr_cow;
    return held;
}

void obj_cow::run() {
    constexpr double full_speed = 8, gain = 0.5;
    if (blockinst) instance_destroy(*blockinst);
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
    cow.movespeed = start;
    if (cow.sprite_index != spr_cow_run) show(cow, spr_cow_run);
});

const OnTouch<obj_cow, obj_player> landed_on([](obj_cow&, obj_player& player) {
    if (player.vsp > 0 && player.state != ridecow)
        player.has_mort = is_any(player.state, mort, mortjump, mortattack);
});

const OnTouch<obj_baddiecollisionbox, obj_cow> trampled([](obj_baddiecollisionbox& box, obj_cow&) {
    const obj_baddie* enemy = box.baddieID.get();
    if (enemy && !enemy->invincible && !enemy->cowproof) weapon_crushes(box);
});

}  // namespace

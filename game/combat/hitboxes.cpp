/*
 * These hitboxes ride on a player while a move strikes, unseen, and vanish when lasts() no longer
 * accepts the owner's state or sprite. The base step() does the following and the ending, so a
 * kind mostly just supplies lasts(). What they do to blocks is registered as touch rules at the
 * end, one for each pair of block kind and hitbox kind.
 */
#include "game/combat/hitboxes.h"

#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"

using enum actor_state;

namespace {

constexpr double slap_ends = 4;  // frame of its animation
constexpr int peck_frames = 15;
constexpr double peck_down = 270, peck_bounce = -14;

// image_index may be a fraction, so the slap still strikes at 3.9 and is over at 4.
bool slaps(const obj_player& player) { return player.state == slap && player.image_index < slap_ends; }

}  // namespace

PlayerHitbox::PlayerHitbox(Sprite sprite) {
    sprite_index = sprite;
    image_speed = 0;
    visible = false;
}

void PlayerHitbox::create() { playerid = player1(); }

void PlayerHitbox::step() {
    const obj_player* owner = playerid.get();
    // A subclass that adds to step() must check that it is still alive after the parent's part.
    if (!owner || !lasts(*owner)) return instance_destroy(*this);
    x = double(owner->x);
    y = double(owner->y);
    if (turns()) image_xscale = owner->xscale;
}

bool obj_swordhitbox::lasts(const obj_player& owner) const {
    return is_any(owner.state, finishingblow, parry) || owner.sprite_index == spr_knightpep_attack;
}

bool obj_slaphitbox::lasts(const obj_player& owner) const {
    return is_any(owner.state, grabdash, hookshot) || slaps(owner);
}

bool obj_slaphitbox2::lasts(const obj_player& owner) const { return slaps(owner); }

bool obj_swingdinghitbox::lasts(const obj_player& owner) const {
    return owner.state == grab && owner.sprite_index == owner.spr_swingding;
}

// Since lasts() isn't overridden here, the beak ends after 15 frames or when its player is gone,
// whatever the move does.
void obj_morthitbox::create() {
    parent::create();
    alarm[0] = peck_frames;
}

void obj_morthitbox::alarm_rings(int) { instance_destroy(*this); }

void obj_morthitbox::bounce() {
    obj_player* owner = playerid.get();
    // A peck to the side breaks the block too, but leaves the player's speed alone.
    if (!owner || image_angle != peck_down) return;
    owner->doublejump = false;
    owner->vsp = peck_bounce;
}

namespace {

// These are the blocks' rules, so that a kind of block can have another.

const OnTouch<obj_destructibles, obj_swingdinghitbox> broken_by_swing([](obj_destructibles& block,
                                                                         obj_swingdinghitbox&) {
    instance_destroy(block);
});

const OnTouch<obj_destructibles, obj_morthitbox> broken_by_beak([](obj_destructibles& block,
                                                                   obj_morthitbox& beak) {
    instance_destroy(block);
    beak.bounce();
});

// Not by all blocks: the pillar, for one, stands.
template <class Block>
void cut(Block& block, obj_swordhitbox&) {
    instance_destroy(block);
}
const OnTouch<obj_destroyable, obj_swordhitbox> cuts1(cut);
const OnTouch<obj_destroyable2, obj_swordhitbox> cuts2(cut);
const OnTouch<obj_destroyable2_big, obj_swordhitbox> cuts3(cut);
const OnTouch<obj_destroyable3, obj_swordhitbox> cuts4(cut);
const OnTouch<obj_secretblock, obj_swordhitbox> cuts5(cut);
const OnTouch<obj_secretbigblock, obj_swordhitbox> cuts6(cut);

}  // namespace

// Bullets break what is breakable in their way and end at the first wall. What they do to enemies, the
// enemies know.

#include <utility>

#include "game/combat/projectiles.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/contact_box.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/progression/escape.h"
#include "runtime/collision.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

// Moves the shots and settles what they strike. The step functions break obj_shotgunblock
// themselves, while obj_destructibles, pillars and enemy boxes are left to the OnTouch rules. A
// shotgun bullet passes through begin_step, step and end_step, and end_step is where a wall or the
// edge of the view finishes it. A blast lends its shape to a hidden obj_shotgunbullet, which it
// holds in bulletID and ends after its early frames.
constexpr int puffs = 6;
constexpr double puffs_around = 25;  // pixels
constexpr double breath_speed = 5, breath_fall_cap = 20;
constexpr double blast_hits_for = 4;  // frames of its animation

bool in_view(const Instance& self) { return bbox_in_camera(self, view()); }

// Destroys at most one block a call, the one that instance_place finds for the shot's mask at that
// spot.
template <class B>
bool break_at(const Instance& shot, double x, double y) {
    B* block = instance_place<B>(shot, x, y);
    if (block) instance_destroy(*block);
    return block;
}

void leave_puffs(double x, double y) {
    for (int puff = 0; puff < puffs; ++puff) create_particle(x, y, particle_explosionpuff, puffs_around);
}

}  // namespace

// A player who overlaps the bullet wins over one who is merely nearest. With no player at all,
// playerid and image_xscale stay as they were.
void obj_shotgunbullet::create() {
    auto* shooter = instance_place<obj_player>(*this, x, y);
    if (!shooter) shooter = instance_nearest<obj_player>(x, y);
    if (!shooter) return;
    playerid = shooter;
    image_xscale = shooter->xscale;
}

void obj_shotgunbullet::begin_step() {
    if (brick && !brickid) instance_destroy(*this);
}

// By a wall, but not by what breaks or by an electric one. A brick's ends before the brick turns back.
bool obj_shotgunbullet::is_stopped() const {
    static const Kind electric = find_kind("obj_electricwall");
    // A brick's bullet is tested one move ahead: at x 100, with image_xscale -1 and spd 20, that
    // is 80. Others are tested where they are.
    const double at = brick ? x + image_xscale * spd : double(x);
    // The exceptions are tested at the same spot as the wall, so touching a breakable block and a
    // wall together doesn't stop it.
    return place_meeting<obj_solid>(*this, at, y) && !place_meeting<obj_destructibles>(*this, at, y) &&
           !place_meeting<obj_shotgunblock>(*this, at, y) && !place_meeting(*this, at, y, electric);
}

void obj_shotgunbullet::step() {
    // It neither moves nor breaks anything here, and end_step then finds it still stopped and
    // destroys it.
    if (!brick && is_stopped()) return;  // fired right into a wall
    const double ahead = image_xscale * spd;
    if (!is_solid) shotgun = true;
    if (shotgun) {
        // The way ahead and the way up or down are tested apart, both from the position before the
        // move.
        break_at<obj_shotgunblock>(*this, x + ahead, y);
        break_at<obj_shotgunblock>(*this, x, y - spdh);
    }
    // Bound to a brick it has no movement of its own and copies the brick's place. Otherwise the
    // exchange clears at_muzzle, so the first such step stays at the muzzle and the next one
    // moves.
    if (brick && brickid) {
        x = double(brickid->x);
        y = double(brickid->y);
    } else if (!std::exchange(at_muzzle, false)) {
        x += ahead;
        y -= spdh;
    }
}

// Only now: it has hit whoever stands at the wall.
void obj_shotgunbullet::end_step() {
    if (is_stopped() || !in_view(*this)) instance_destroy(*this);
}

void obj_shotgunbullet::destroyed() {
    const auto drop = [&](Sprite remains) {
        auto& body = instance_create<obj_sausageman_dead>(x, y);
        body.sprite_index = remains;
        body.image_xscale = double(image_xscale);
    };
    if (pistol) drop(spr_rarividbullet_dead);
    if (sprite_index == spr_mortprojectile) drop(spr_mortdead);
    // Puffs of the downward shot sit 32 pixels behind it: at x 100 with image_xscale 1 they are
    // centred on 68.
    leave_puffs(sprite_index == spr_shotgunbulletdown ? x - 32 * image_xscale : double(x), y);
}

namespace {

// These are the blocks' rules, so that a kind of block can have another.
template <class Shot>
void broken(obj_destructibles& block, Shot&) {
    // The shot is left alone, so one shot can break several blocks in a row.
    instance_destroy(block);
}
const OnTouch<obj_destructibles, obj_shotgunbullet> broken_by_bullet(broken);
const OnTouch<obj_destructibles, obj_shotgunblast> broken_by_blast(broken);
const OnTouch<obj_destructibles, obj_pistolbullet> broken_by_pistol(broken);

const OnTouch<obj_hungrypillar, obj_shotgunbullet> too_thick_for_pistols([](obj_hungrypillar& pillar,
                                                                            obj_shotgunbullet& bullet) {
    if (bullet.sprite_index == spr_rarividbullet)
        instance_destroy(bullet);
    else
        instance_destroy(pillar);
});

}  // namespace

// The blast of a shotgun

void obj_shotgunblast::create() {
    auto& bullet = instance_create<obj_shotgunbullet>(x, y);
    // With spd 0 it gains no distance ahead, and its wall test looks at the place where the blast
    // was made.
    bullet.spd = 0;
    bullet.shotgun = true;
    bullet.sprite_index = bullet.mask_index = sprite_index;
    bullet.visible = false;
    bulletID = bullet;
    scr_soundeffect_randompitch(sfx_shotgunblast, 0.8, 1.1);
}

void obj_shotgunblast::step() {
    // The bullet may have ended by itself at a wall or out of view, so the handle is tested before
    // it is used.
    if (image_index < blast_hits_for || !bulletID) return;
    instance_destroy(*bulletID);
    bulletID = {};
}

// The pistol's bullet

void obj_pistolbullet::create() {
    image_xscale = player1().xscale;
    // The sign goes into spd once, so step adds it as it is: 20 becomes -20 for a player who faces
    // left.
    spd *= image_xscale;
}

void obj_pistolbullet::step() {
    break_at<obj_shotgunblock>(*this, x + spd, y);
    break_at<obj_shotgunblock>(*this, x, y - spdh);
    x += spd;
    y -= spdh;
    if (!in_view(*this)) instance_destroy(*this);
}

void obj_pistolbullet::destroyed() { leave_puffs(x, y); }

// The breath of fire

void obj_firemouth_projectile::step() {
    x += breath_speed * image_xscale;
    y += vsp;
    // The cap is tested before grav is added, so the last addition can carry vsp a little past 20.
    if (vsp < breath_fall_cap) vsp += grav;
    if (!in_view(*this)) instance_destroy(*this);
}

namespace {

const OnTouch<obj_firemouth_projectile, obj_destructibles> burns_block([](obj_firemouth_projectile& breath,
                                                                          obj_destructibles& block) {
    instance_destroy(block);
    instance_destroy(breath);
});

const OnTouch<obj_firemouth_projectile, obj_baddiecollisionbox> burns_enemy(
    [](obj_firemouth_projectile& breath, obj_baddiecollisionbox& box) {
        obj_baddie* enemy = box.baddieID.get();
        // The handle can be empty, and some enemies are spared, but the breath is spent on the box
        // in any case.
        if (enemy && enemy->state != grabbed && !enemy->invincible && !enemy->fireproof) {
            instance_destroy(box);
            instance_destroy(*enemy);
        }
        instance_destroy(breath);
    });

}  // namespace

// On the back, whenever the hands are busy with something else

void obj_shotgunback::step() {
    const auto& player = player1();
    if (player.shotgunAnim)
        visible = !is_any(player.state, normal, crouch, shotgunfreefall, freefallland, jump, grabdash);
    // It hangs 20 pixels behind the player: for a player at 100 that is 80 facing right and 120
    // facing left.
    x = player.x - 20 * player.xscale;
    y = double(player.y);
    image_xscale = -player.xscale;
    // This has to come last, since it overrides what the player's state has just chosen.
    if (room::current() == rank_room) visible = false;
}

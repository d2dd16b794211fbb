/*
 * Sets up a bullet with its shooter and facing, and a shotgun blast that hits through an unseen,
 * motionless bullet of its own shape.
 */
#include "game/combat/projectiles.h"

#include "game/player/obj_player.h"
#include "game/player/sound.h"
#include "runtime/collision.h"

namespace {

constexpr Sound blast("sfx_shotgunblast");

}  // namespace

void obj_shotgunbullet::create() {
    // Whoever overlaps the bullet comes before the nearest, so with two players close together it
    // finds its owner.
    auto* shooter = instance_place<obj_player>(*this, x, y);
    if (!shooter) shooter = instance_nearest<obj_player>(x, y);
    if (!shooter) return;
    playerid = shooter;
    image_xscale = shooter->xscale;
}

void obj_shotgunblast::create() {
    auto& bullet = instance_create<obj_shotgunbullet>(x, y);
    bullet.spd = 0;
    bullet.shotgun = true;
    bullet.sprite_index = sprite_index;
    bullet.visible = false;
    bulletID = bullet;
    scr_soundeffect_randompitch(blast, 0.8, 1.1);
}

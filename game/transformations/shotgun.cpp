#include "game/transformations/shotgun.h"

#include "game/combat/projectiles.h"
#include "game/player/moves.h"
#include "game/player/sound.h"
#include "game/presentation/effect_objects.h"

namespace {

constexpr Sound shot("sfx_gunshot");
constexpr double recoil = -4;

void start_shot(obj_player& player) {
    instance_create<obj_pistoleffect>(player.x, player.y).image_xscale = player.xscale;
    show(player, player.spr_shotgunshoot);
    player.state = actor_state::shotgunshoot;
    player.jumpAnim = true;
}

}  // namespace

void scr_shotgunshoot(obj_player& player) {
    start_shot(player);
    if (player.grounded) player.movespeed = 0;
    auto& blast = instance_create<obj_shotgunblast>(player.x + 46 * player.xscale, player.y + 6);
    blast.image_xscale = player.xscale;
    blast.bulletID->image_xscale = player.xscale;
}

void scr_shotgunshootOLD(obj_player& player) {
    scr_soundeffect(shot);
    start_shot(player);
    player.movespeed = recoil;
    for (double up : {0, 4, 2, -4, -2}) {
        auto& pellet = instance_create<obj_shotgunbullet>(player.x + 20 * player.xscale, player.y + 20);
        pellet.image_xscale = player.xscale;
        pellet.shotgun = true;
        pellet.spdh = up;
    }
}

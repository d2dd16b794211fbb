/*
 * Names sprites through SPRITE, so that other code can use them as plain values: hang_up in
 * taunt.cpp, for one, makes a piece of debris and gives it spr_phonedebris as its sprite_index.
 */
#pragma once

#include "runtime/sprite.h"

SPRITE(spr_shotgunbullet);
SPRITE(spr_shotgunbulletdown);
SPRITE(spr_rarividbullet);
SPRITE(spr_rarividbullet_dead);
SPRITE(spr_mortprojectile);
SPRITE(spr_mortdead);
SPRITE(spr_shotgunblast);
SPRITE(spr_shotgunblastdown);
SPRITE(spr_shotgunback);
SPRITE(spr_firemouth_projectile);
SPRITE(spr_dynamiteexplosion);
SPRITE(spr_dynamite);
SPRITE(spr_dynamiteabouttoexplode);
SPRITE(spr_bomb);
SPRITE(spr_bomblit);
SPRITE(spr_playerbomb);
SPRITE(spr_playerexplosion);
SPRITE(spr_parryhitbox);
SPRITE(spr_swordhitbox);
SPRITE(spr_slaphitbox);
SPRITE(spr_swingdinghitbox);
SPRITE(spr_morthitbox);
SPRITE(spr_phonedebris);

SPRITE(spr_junk);
SPRITE(spr_breakabletv);
SPRITE(spr_tvdebris);

#pragma once

#include "runtime/sprite.h"

SPRITE(spr_shotgunbullet);
SPRITE(spr_shotgunblast);
SPRITE(spr_shotgunback);
SPRITE(spr_dynamiteexplosion);
SPRITE(spr_dynamite);
SPRITE(spr_playerbomb);
SPRITE(spr_playerexplosion);
SPRITE(spr_parryhitbox);

// What bullets and blasts may look like instead
SPRITE(spr_rarividbullet);
SPRITE(spr_mortprojectile);
SPRITE(spr_shotgunbulletdown);
SPRITE(spr_shotgunblastdown);

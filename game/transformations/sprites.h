/*
 * Names the sprites that the code of the transformations draws with, from mounts and pickups to
 * debris, so that several source files can share them: the skateboard's code takes its balloon
 * from here, and the surfer's corpse its pieces.
 */
#pragma once

#include "runtime/sprite.h"

SPRITE(spr_swordstone);
SPRITE(spr_thunder);
SPRITE(spr_skateboard);
SPRITE(spr_pizzashield);
SPRITE(spr_corpsestart);
SPRITE(spr_corpsesurf);
SPRITE(spr_antigravbubble);
SPRITE(spr_balloongrabbableeffect);
SPRITE(spr_freemilk);
SPRITE(spr_freemilksuprised);
SPRITE(spr_lonebrick_roll);
SPRITE(spr_lonebrick_wait);
SPRITE(spr_lonebrick_comeback);
SPRITE(spr_lonebrick_debris);
SPRITE(spr_weeniemount);
SPRITE(spr_cheeseball);
SPRITE(spr_cheeseblob);
SPRITE(spr_mortflyaway);

SPRITE(spr_weaponmachine);
SPRITE(spr_shotgunpickup);

SPRITE(spr_swordstonetaken);
SPRITE(spr_pizzashield_collectible);

SPRITE(spr_pizzapepper);
SPRITE(spr_washingmachinemount);
SPRITE(spr_clownballoon);
SPRITE(spr_clownballoon_projectile);

SPRITE(spr_pizzacar_debris);
SPRITE(spr_corpsedebris);
SPRITE(spr_bubbledrop);
SPRITE(spr_animatronicdebris);

#pragma once

#include "runtime/sprite.h"

SPRITE(spr_swordstone);
SPRITE(spr_thunder);
SPRITE(spr_skateboard);
SPRITE(spr_pizzashield);
SPRITE(spr_gravecorpse);
SPRITE(spr_mortflyaway);

SPRITE(spr_weaponmachine);
SPRITE(spr_shotgunpickup);

SPRITE(spr_swordstonetaken);
SPRITE(spr_pizzashield_collectible);

/*
 * Declares the pictures of the hub in one place, so that the gates, the level list, the story
 * pieces and the old furniture can share them.
 */
#pragma once

#include "runtime/sprite.h"

SPRITE(spr_gate);
SPRITE(spr_gatebg);
SPRITE(spr_eye_opened);
SPRITE(spr_eye_closed);
SPRITE(spr_ranksign);
SPRITE(spr_hubelevator);
SPRITE(spr_dresser);
SPRITE(spr_dungeonblock);
SPRITE(spr_factoryblock);
SPRITE(spr_freezerblock);
SPRITE(spr_icedebris);
SPRITE(spr_motorcycleblock);
SPRITE(spr_motorcycleblockdebris);
SPRITE(spr_haystackrope);
SPRITE(spr_laundrymachine);
SPRITE(spr_hubwater);
SPRITE(spr_pizzamech);
SPRITE(spr_dialognpc);
SPRITE(spr_zavududhub);
SPRITE(spr_zavududblock);
SPRITE(spr_donesign);

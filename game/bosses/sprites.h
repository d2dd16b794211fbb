/*
 * Declares the sprites of the versus screen, the round and timer display and the attack effects,
 * so that drawing code can share them.
 */
#pragma once

#include "runtime/sprite.h"

// Before a match, and around it
SPRITE(spr_vstitle);
SPRITE(spr_vsflames);
SPRITE(spr_vsrarivid);
SPRITE(spr_vsnoise);
SPRITE(spr_vsvidezedad);
SPRITE(spr_vsvigilante);
SPRITE(spr_bossrounds);
SPRITE(spr_bosstimer_bar);
SPRITE(spr_bosstimer_barfill);
SPRITE(spr_bosstimer_hammer);
SPRITE(spr_bosstimer_bell);
SPRITE(spr_bosstimer_ringbell);
SPRITE(spr_bosstimer_hitbell);
SPRITE(spr_superattack_bg);
SPRITE(spr_finishereffect);

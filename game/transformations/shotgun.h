#pragma once

#include "game/placed.h"
#include "game/transformations/sprites.h"

struct obj_player;

void scr_shotgunshoot(obj_player& player);
void scr_shotgunshootOLD(obj_player& player);  // the noise's: five pellets and a recoil

// Sells shotguns for coins
struct obj_weaponmachine : Instance {
    OBJECT(obj_weaponmachine, Instance)
    obj_weaponmachine() { drawn_as(*this, spr_weaponmachine, 0, 0); }
};

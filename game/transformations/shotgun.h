#pragma once

#include "game/common/actor.h"
#include "game/common/terrain.h"
#include "game/transformations/sprites.h"

struct obj_player;

// With a shotgun a player moves as ever and shoots. The rest of its moveset is in shotgun_moves.cpp.

void scr_shotgunshoot(obj_player& player);
void scr_shotgunshootOLD(obj_player& player);  // the noise's: five pellets and a recoil
void shoot_three(obj_player& player);          // those of the moveset of its own

// Waits to be grabbed
struct obj_shotgun : Actor {
    OBJECT(obj_shotgun, Actor)
    obj_shotgun() { drawn_as(*this, spr_shotgunpickup); }
    void create() override;
    void room_start() override;
    void step() override;
    void draw() override;
    void destroyed() override;
};

// Bars the way to a shotgun until somebody with coins bumps it from below
struct obj_weaponmachine : obj_solid {
    OBJECT(obj_weaponmachine, obj_solid)
    obj_weaponmachine() { drawn_as(*this, spr_weaponmachine, 0, 0); }
    void room_start() override;
    void step() override;
    void animation_end() override;
    void destroyed() override;
};

#pragma once

#include "game/enemies/framework/baddie.h"

// Stands where its enemy stands, in the shape that the enemy had at first, and decides what a touch does to
// either. Touching an enemy never hurts a player: what enemies hit with does.
struct obj_baddiecollisionbox : Instance {
    OBJECT(obj_baddiecollisionbox, Instance)
    obj_baddiecollisionbox() { visible = false; }
    void step() override;

    Ref<obj_baddie> baddieID;
};

void Instakill(obj_player& player, obj_baddie& enemy);  // by a killing move
void scr_throwenemy(obj_baddie& enemy);                 // off a charged pogo

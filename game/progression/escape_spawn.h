#pragma once

#include "game/enemies/framework/baddie.h"
#include "game/progression/sprites.h"

SPRITE(spr_escapespawn);

// Keeps an enemy asleep until the escape runs and a player comes near
struct obj_escapespawn : Instance {
    OBJECT(obj_escapespawn, Instance)
    obj_escapespawn() {
        drawn_as(*this, spr_escapespawn, 0, 0.5);
        visible = false;
    }
    void step() override;

    Ref<obj_baddie> baddieID;
    enum { waiting, armed, appearing, done } state = waiting;
};

// False, if the escape has already let it in.
bool wait_for_escape(obj_baddie& enemy);

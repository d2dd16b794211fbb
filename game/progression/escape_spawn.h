#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/progression/sprites.h"

SPRITE(spr_escapespawn);

// Keeps somebody asleep until the escape runs and a player comes near
struct obj_escapespawn : Instance {
    OBJECT(obj_escapespawn, Instance)
    obj_escapespawn() {
        drawn_as(*this, spr_escapespawn, 0, 0.5);
        visible = false;
    }
    void step() override;

    Ref<Actor> baddieID;
    enum { waiting, armed, appearing, done } state = waiting;

  private:
    void let_in(Actor& who) const;
};

// False, if the escape has already let it in.
bool wait_for_escape(Actor& who);

#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"

// Placed things with a use of their own

// Players who fall out of the room come back here, once one has touched it.
struct obj_checkpoint : Instance {
    OBJECT(obj_checkpoint, Instance)
    obj_checkpoint() { drawn_as(*this, spr_checkpoint); }
    void animation_end() override;

    bool active = false;
};

// Stands in the way, to be stood on. Once pecked it runs, through blocks and enemies.
struct obj_cow : Actor {
    OBJECT(obj_cow, Actor)
    obj_cow();
    void step() override;
    void destroyed() override;

    bool offscreen = false;  // is gone once nobody sees it

  private:
    void run();
    bool has_to_turn() const;
    bool has_lost_floor() const;

    Ref<obj_solid> blockinst;  // what players stand on
};

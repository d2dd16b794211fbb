/*
 * Declares the sausage as it stands without a rider, colliding with the level on each step.
 */
#pragma once

#include "game/actor.h"
#include "game/placed.h"
#include "game/player/collision.h"

// What carries a player along

SPRITE(spr_weeniemount);

struct obj_weeniemount : Actor {
    OBJECT(obj_weeniemount, Actor)
    obj_weeniemount() { drawn_as(*this, spr_weeniemount, -2); }
    void step() override { scr_collide(*this); }
};

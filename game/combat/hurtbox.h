#pragma once

#include "game/common/actor.h"

struct obj_parryhitbox;

// What enemies throw and strike with. A touch hurts the player, unless the kind has a contact rule of its
// own; a taunt in time parries it.
struct obj_hurtbox : Actor {
    OBJECT(obj_hurtbox, Actor)

    // What a parry does to it. Shots turn back, see below.
    virtual void parried(const obj_parryhitbox& /*by*/) {}
};

void fly_away_from(const Instance& from, Actor& shot);  // as fast as it came

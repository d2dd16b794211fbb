#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/common/terrain.h"

// What ends an enemy at a touch

SPRITE(spr_spike);
SPRITE(spr_boilingsauce);

struct obj_spike : obj_solid {
    OBJECT(obj_spike, obj_solid)
    obj_spike() { drawn_as(*this, spr_spike, 1); }
    void room_start() override;
    void step() override;
    void destroyed() override;

    bool fake = false;  // breaks at the first touch
};

// Falls, and lies there.
struct obj_movingspike : Actor {
    OBJECT(obj_movingspike, Actor)
    obj_movingspike();
    void step() override;

    bool important = false;  // a spawner's: it breaks on the floor, and the next one comes
};

// Sends players up with their trousers on fire.
struct obj_boilingsauce : Instance {
    OBJECT(obj_boilingsauce, Instance)
    obj_boilingsauce() { drawn_as(*this, spr_boilingsauce, -8); }
    void step() override;
    void draw() override;
};

#pragma once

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

// Sends players up with their trousers on fire.
struct obj_boilingsauce : Instance {
    OBJECT(obj_boilingsauce, Instance)
    obj_boilingsauce() { drawn_as(*this, spr_boilingsauce, -8); }
    void step() override;
    void draw() override;
};

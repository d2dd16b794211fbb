#pragma once

#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"

// Both are floors, as many cells long as their horizontal scale.

// Carries whoever runs over it at full speed, and throws off all others
struct obj_water : obj_solid {
    OBJECT(obj_water, obj_solid)
    obj_water() { drawn_as(*this, spr_water, -10); }
    void step() override;
    void draw() override;
};

// Sweeps players along, to the side to which it is stretched.
struct obj_current : obj_solid {
    OBJECT(obj_current, obj_solid)
    obj_current() { drawn_as(*this, spr_current, 100); }
    void room_start() override;
    void step() override;
    void draw() override;
    void settings(Settings& with) override;

    bool escape = false;  // turns round for the escape, unless the janitor has been found
};

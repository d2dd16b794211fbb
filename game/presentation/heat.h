#pragma once

#include "runtime/instance.h"

// The heat of a fight, in levels from 0 to 3. Hits and kills add to global.style; whenever that passes a
// level's worth, global.stylethreshold rises, and the enemies get faster and angrier with it.
struct obj_stylebar : Instance {
    OBJECT(obj_stylebar, Instance)
    obj_stylebar();
    void create() override;
    void step() override;
};

void scr_heatup();    // what a level that has just been reached changes
void scr_heatdown();  // and one that has just been lost

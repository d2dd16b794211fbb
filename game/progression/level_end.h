#pragma once

#include "game/actor.h"
#include "game/placed.h"
#include "game/progression/sprites.h"

// How a level ends

struct obj_endlevelfade : Instance {
    OBJECT(obj_endlevelfade, Instance)
    obj_endlevelfade() { persistent = true; }
};

struct obj_rank : Instance {
    OBJECT(obj_rank, Instance)
    obj_rank() { depth = -8; }
};

bool scr_is_p_rank();  // nothing was missed and no combo lost

// The older end: a customer takes the pizza at the door.

struct obj_costumerdoor : Instance {
    OBJECT(obj_costumerdoor, Instance)
    obj_costumerdoor() { drawn_as(*this, spr_costumerdoor, 5, 0); }
};

struct obj_costumer : Instance {
    OBJECT(obj_costumer, Instance)
    obj_costumer() { drawn_as(*this, spr_costumer, -1, 0.45); }

    double cutscenetimer = 50;
};

struct obj_costumerpizza : Actor {
    OBJECT(obj_costumerpizza, Actor)
    obj_costumerpizza() {
        drawn_as(*this, spr_costumerpizza);
        hsp = vsp = -5;
    }
};

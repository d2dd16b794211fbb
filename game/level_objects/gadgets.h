#pragma once

#include "game/common/placed.h"
#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"

// Placed things with a use of their own

struct obj_characterswitch : Instance {
    OBJECT(obj_characterswitch, Instance)
    obj_characterswitch() { drawn_as(*this, spr_characterswitch); }
};

struct obj_checkpoint : Instance {
    OBJECT(obj_checkpoint, Instance)
    obj_checkpoint() { drawn_as(*this, spr_checkpoint); }

    bool active = false;
};

// Stands until its clock is touched, and opens for as long as that runs
struct obj_timedgate : obj_solid {
    OBJECT(obj_timedgate, obj_solid)
    obj_timedgate() { drawn_as(*this, spr_timedgate); }

    bool activated = true;  // stands and blocks
};

struct obj_timedgateclock : Instance {
    OBJECT(obj_timedgateclock, Instance)
    obj_timedgateclock() { drawn_as(*this, spr_button_idle); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("time_max", time_max);
    }

    double time_max = 0, time = 0;  // frames
};

// Shuts the factory's gates behind a player until there is a graffiti on it
struct obj_factorysensor : Instance {
    OBJECT(obj_factorysensor, Instance)
    obj_factorysensor() { drawn_as(*this, spr_factorysensor); }

    bool closed = false, prevclosed = false, graffiti = false;
};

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

#pragma once

#include "game/common/not_written.h"
#include "game/common/placed.h"
#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"

// Placed things with a use of their own

struct obj_checkpoint : NotWritten<Instance> {
    OBJECT(obj_checkpoint, Instance)
    obj_checkpoint() { drawn_as(*this, spr_checkpoint); }
};

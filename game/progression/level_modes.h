#pragma once

#include "game/common/placed.h"

// Where it is placed, the run gets harder with every few enemies that fall, and easier when a player is hurt.
struct obj_hardmode : Marker {
    OBJECT(obj_hardmode, Marker)
};

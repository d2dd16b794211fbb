#pragma once

#include "game/common/not_written.h"
#include "game/common/placed.h"

struct obj_hardmode : NotWritten<Marker> {
    OBJECT(obj_hardmode, Marker)
};

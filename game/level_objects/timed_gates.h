#pragma once

#include "game/level_objects/gates.h"

SPRITE(spr_timedgate);

// Open for as long as a timed run is on
struct obj_timedgate : Gate {
    OBJECT(obj_timedgate, Gate)
    obj_timedgate();

  protected:
    bool is_open() const override;
    bool is_free(const Box& place) const override;
};

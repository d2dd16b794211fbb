#pragma once

#include "game/level_objects/blocks.h"

SPRITE(spr_onewaybigblock);

// A wall on one side, that of its origin, and a block on the other. It breaks only for what comes from there
// with nothing in between.
struct obj_onewaybigblock : obj_destructibles {
    OBJECT(obj_onewaybigblock, obj_destructibles)
    obj_onewaybigblock() { drawn_as(*this, spr_onewaybigblock, 1); }
    void create() override;
    void destroyed() override;
    void break_from(double from_x, double from_y);

  protected:
    void broken() override;

  private:
    Ref<obj_solid> solid_inst;
};

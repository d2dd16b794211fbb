#pragma once

#include "game/terrain.h"

struct obj_iceblock : obj_solid {
    OBJECT(obj_iceblock, obj_solid)
    obj_iceblock() { drawn_as(*this, spr_iceblock); }
};

struct obj_iceblock_breakable : obj_solid {
    OBJECT(obj_iceblock_breakable, obj_solid)
    obj_iceblock_breakable() { drawn_as(*this, spr_iceblock); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("bird", bird);
    }

    bool bird = false;  // one sits inside
};

struct obj_iceblockslope : obj_slope {
    OBJECT(obj_iceblockslope, obj_slope)
    obj_iceblockslope() { drawn_as(*this, spr_iceblockslope); }
};

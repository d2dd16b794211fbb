#pragma once

#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"

// Ice. Heat melts it, for the rest of the run; knights slide on it.

struct IceBlock : obj_solid {
    OBJECT(IceBlock, obj_solid)
    IceBlock() { drawn_as(*this, spr_iceblock, 12); }  // behind what is frozen inside
    void room_start() override;
    void step() override;
    void destroyed() override;

  protected:
    virtual void melted();  // the first time only
};

struct obj_iceblock : IceBlock {  // holds collectibles fast
    OBJECT(obj_iceblock, IceBlock)
    void room_start() override;
    void destroyed() override;
};

struct obj_iceblock_breakable : IceBlock {  // gives way to fire and to a jetpack
    OBJECT(obj_iceblock_breakable, IceBlock)
    obj_iceblock_breakable() { sprite_index = spr_iceblock_breakable; }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("bird", bird);
    }

    void draw() override;

    bool bird = false;  // one sits inside

  protected:
    void melted() override;
};

struct obj_iceblockslope : obj_slope {
    OBJECT(obj_iceblockslope, obj_slope)
    obj_iceblockslope() { drawn_as(*this, spr_iceblockslope); }
    void room_start() override;
    void destroyed() override;
};

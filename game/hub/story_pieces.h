#pragma once

#include "game/common/terrain.h"
#include "game/level_objects/themed_blocks.h"

// What stands in the way in the hub until the story has moved on. Room files say until when, or from when on.

// Melts in the scene after the freezer.
struct obj_freezerblock : ScenePiece {
    OBJECT(obj_freezerblock, ScenePiece)
    obj_freezerblock();

  protected:
    void broken() override;
};

// A strip of water, as wide as it is stretched
struct obj_hubwater : Instance {
    OBJECT(obj_hubwater, Instance)
    obj_hubwater();
    void draw() override;
    void sink();  // a little, until it is gone
};

// Ferries players high over the war, once somebody has brought it gasoline.
struct obj_pizzamech : obj_movingplatform {
    OBJECT(obj_pizzamech, obj_movingplatform)
    obj_pizzamech();
    void room_start() override;
    void begin_step() override;

    bool poweredon = false;
};

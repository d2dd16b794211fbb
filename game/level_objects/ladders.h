#pragma once

#include "game/common/placed.h"
#include "game/level_objects/sprites.h"

// What players climb with up and down held. Rooms show it by their tiles; makeitvisible draws it.

struct obj_ladder : Instance {
    OBJECT(obj_ladder, Instance)
    obj_ladder() {
        sprite_index = spr_ladder;
        depth = 7;
        visible = false;
    }
    void step() override;
    void draw() override;
    void settings(Settings& with) override;

    bool makeitvisible = false;
};

struct obj_stairs : Instance {
    OBJECT(obj_stairs, Instance)
    obj_stairs() {
        sprite_index = spr_stairs;
        depth = 12;
        visible = false;
    }
    void step() override;
    void settings(Settings& with) override;

    bool makeitvisible = false;
};

// A hook that rises with who takes it. The ladder's state holds on to it like to a ladder.
struct obj_hookup : obj_ladder {
    OBJECT(obj_hookup, obj_ladder)
    obj_hookup() {
        sprite_index = spr_hookup;
        depth = 12;
        visible = true;
    }
    void alarm_rings(int which) override;
    void step() override;
    void destroyed() override;

    bool hooked = false, blinking = false;
    double movespeed = 10;
};

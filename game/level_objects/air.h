#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/level_objects/sprites.h"

// What makes players rise

// An updraft as large as the room file makes it, out of fans along its lower edge
struct obj_ventilator : Instance {
    OBJECT(obj_ventilator, Instance)
    obj_ventilator() {
        drawn_as(*this, spr_ventilator);
        mask_index = spr_updraft;
    }
    void settings(Settings& with) override;
    void room_start() override;
    void alarm_rings(int which) override;
    void draw() override;

    Sprite carries;  // in place of leaves
};

struct obj_antigrav : Actor {
    OBJECT(obj_antigrav, Actor)
    obj_antigrav() {
        drawn_as(*this, spr_antigrav, -5);
        mask_index = spr_presentbox_idle;
    }
    void step() override;

    bool use_collision = false;  // falls and rides conveyors
};

#pragma once

#include <array>
#include <vector>

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/level_objects/sprites.h"

struct obj_player;

// Starts a run at full speed. Shown as anything but spr_dashpad, it is one for players in a box.
struct obj_dashpad : Actor {
    OBJECT(obj_dashpad, Actor)
    obj_dashpad() { drawn_as(*this, spr_dashpad); }
    void settings(Settings& with) override;
    void step() override;

    std::array<double, 2> buffer{};  // frames until it works again, for either player
    double rests = 30;               // so long after each run
};

// Makes a ghost's dash faster, once a dash
struct obj_ghostdashpad : Instance {
    OBJECT(obj_ghostdashpad, Instance)
    obj_ghostdashpad() { drawn_as(*this, spr_ghostdashpad); }
    void step() override;

    std::vector<Ref<obj_player>> used_by;  // in their dash
};

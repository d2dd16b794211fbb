#pragma once

#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"

// Conveyors. Players and enemies add the speed of the one under them to their own; loose things are carried
// by it.

// Switches slow all rails of a level down, step by step.
double rail_speed_now(double at_full_speed);
void read_belt_speed(Settings& with, double& maxmovespeed);

struct obj_railparent : obj_solid {
    OBJECT(obj_railparent, obj_solid)
    obj_railparent() { drawn_as(*this, spr_conveyor); }
    void create() override { alarm[0] = 1; }
    void alarm_rings(int which) override;
    void step() override;
    void draw() override;
    void settings(Settings& with) override {
        parent::settings(with);
        read_belt_speed(with, maxmovespeed);
    }

    double maxmovespeed = 3, movespeed = 3;  // at full rail speed, and now; never negative
    double dir = 1;                          // 1 carries to the right, -1 to the left
};

struct obj_railh : obj_railparent {
    OBJECT(obj_railh, obj_railparent)
    obj_railh() { dir = -1; }
};

struct obj_railh2 : obj_railparent {
    OBJECT(obj_railh2, obj_railparent)
};

struct obj_railparent_slope : obj_slope {
    OBJECT(obj_railparent_slope, obj_slope)
    void create() override { alarm[0] = 1; }
    void alarm_rings(int) override { movespeed = rail_speed_now(maxmovespeed); }
    void step() override;
    void settings(Settings& with) override {
        parent::settings(with);
        read_belt_speed(with, maxmovespeed);
    }

    double maxmovespeed = 3, movespeed = 3;
    double dir = 1;
};

struct obj_railh_slope : obj_railparent_slope {
    OBJECT(obj_railh_slope, obj_railparent_slope)
    obj_railh_slope() { dir = -1; }
};

struct obj_railh2_slope : obj_railparent_slope {
    OBJECT(obj_railh2_slope, obj_railparent_slope)
};

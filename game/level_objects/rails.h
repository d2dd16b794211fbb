#pragma once

#include "game/terrain.h"

// Conveyors. Players add the speed of the one under them to their own; loose things are carried by it.

struct obj_railparent : obj_solid {
    OBJECT(obj_railparent, obj_solid)
    obj_railparent() { drawn_as(*this, spr_railh); }
    void settings(Settings& with) override;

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
    void settings(Settings& with) override;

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

#pragma once

#include "game/common/placed.h"

SPRITE(spr_solid);
SPRITE(spr_ghostwall);
SPRITE(spr_mach3solid);
SPRITE(spr_climbablewall);
SPRITE(spr_platform);
SPRITE(spr_slope);
SPRITE(spr_grindrail);
SPRITE(spr_grindrailslope);
SPRITE(spr_movingplatform);
SPRITE(spr_chigaco);

// What actors stand on, bump into and slide along. Actors ask for terrain as a whole and sort it by kind. It
// is hidden unless a kind shows itself: what players see are the room's tiles.
struct Terrain : Instance {
    OBJECT(Terrain, Instance)
    Terrain() { visible = false; }
};

// Blocks from every side
struct obj_solid : Terrain {
    OBJECT(obj_solid, Terrain)
    obj_solid() { sprite_index = spr_solid; }
};

// Makes one exactly where that thing is.
template <class T>
T& create_over(const Instance& thing) {
    T& made = instance_create<T>(thing.x, thing.y);
    made.sprite_index = thing.sprite_index;
    made.image_xscale = thing.image_xscale;
    made.image_yscale = thing.image_yscale;
    return made;
}

// Lets ghosts through
struct obj_ghostwall : obj_solid {
    OBJECT(obj_ghostwall, obj_solid)
    obj_ghostwall() { drawn_as(*this, spr_ghostwall); }
};

// Lets a player through that runs at full speed
struct obj_mach3solid : obj_solid {
    OBJECT(obj_mach3solid, obj_solid)
    obj_mach3solid() { drawn_as(*this, spr_mach3solid); }
};

// Runs begin to climb it already in the air, and never crash into it.
struct obj_climbablewall : obj_solid {
    OBJECT(obj_climbablewall, obj_solid)
    obj_climbablewall() { drawn_as(*this, spr_climbablewall); }
};

// Blocks only who comes down on it
struct obj_platform : Terrain {
    OBJECT(obj_platform, Terrain)
    obj_platform() { sprite_index = spr_platform; }
};

// Rises toward the right, or toward the left when it is mirrored
struct obj_slope : Terrain {
    OBJECT(obj_slope, Terrain)
    obj_slope() { sprite_index = spr_slope; }
};

// Rails are floors only for who grinds on them.
struct obj_grindrail : Terrain {
    OBJECT(obj_grindrail, Terrain)
    obj_grindrail() { sprite_index = spr_grindrail; }
};

struct obj_grindrailslope : Terrain {
    OBJECT(obj_grindrailslope, Terrain)
    obj_grindrailslope() { sprite_index = spr_grindrailslope; }
};

// Moves to and fro between stop markers and takes along who stands on it. Each axis has a cruising speed; at
// a marker the platform slows down, turns and speeds up again.
struct obj_movingplatform : obj_platform {
    OBJECT(obj_movingplatform, obj_platform)
    obj_movingplatform() {
        drawn_as(*this, spr_movingplatform);
        mask_index = spr_chigaco;
    }
    void room_start() override;
    void begin_step() override;
    void settings(Settings& with) override;

    double hsp = 0, vsp = 0;                 // how it moved in this frame
    double hmovespeed = 0, vmovespeed = -4;  // now; a room file gives the cruising speed here, with its sign
    double h_velocity = 0, v_velocity = 0;   // cruising, never negative
    double hscale = 1, vscale = -1;          // where it travels
    double hdir = 1, vdir = -1;              // where it wants to
    bool changing_hdir = false, changing_vdir = false;  // still touches the marker that turned it
    bool active = true;                                 // else it waits for a rider
    bool escape = false;                                // stands still until the escape
};

struct obj_moving_hstop : Marker {
    OBJECT(obj_moving_hstop, Marker)
};

struct obj_moving_vstop : Marker {
    OBJECT(obj_moving_vstop, Marker)
};

#pragma once

#include <vector>

#include "game/actor.h"
#include "game/level_objects/sprites.h"
#include "game/placed.h"
#include "game/terrain.h"

struct obj_player;

// Placed things that send players off in a fixed way, or turn them into somebody else

struct obj_dashpad : Actor {
    OBJECT(obj_dashpad, Actor)
    obj_dashpad() { drawn_as(*this, spr_dashpad); }

    double buffer = 0;  // frames until it works again
};

// Upright it throws up, upside down it throws down.
struct obj_superspring : Actor {
    OBJECT(obj_superspring, Actor)
    obj_superspring() { drawn_as(*this, spr_presentbox_idle); }

    bool use_collision = false;  // falls and rides conveyors
};

struct obj_pinballlauncher : Actor {
    OBJECT(obj_pinballlauncher, Actor)
    obj_pinballlauncher() { drawn_as(*this, spr_goblinbot, 10); }

    bool use_collision = false;
};

// The mouths of the tubes
struct obj_tubeexitmach : Instance {
    OBJECT(obj_tubeexitmach, Instance)
    obj_tubeexitmach() { drawn_as(*this, spr_tubeexit, 0, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("hsp", hsp);
        with.field("vsp", vsp);
    }

    actor_state state = actor_state::normal;  // tube while it holds a player
    Ref<obj_player> playerid;
    double hsp = 1, vsp = 0, movespeed = 0;
};

struct obj_tubeexitSjump : obj_tubeexitmach {
    OBJECT(obj_tubeexitSjump, obj_tubeexitmach)
};

struct obj_tubeexitdownexit : obj_tubeexitmach {
    OBJECT(obj_tubeexitdownexit, obj_tubeexitmach)
};

// Carries whoever runs over it fast enough
struct obj_water : obj_solid {
    OBJECT(obj_water, obj_solid)
    obj_water() { drawn_as(*this, spr_water, -10); }
};

// Its sprite's box is the updraft.
struct obj_ventilator : Instance {
    OBJECT(obj_ventilator, Instance)
    obj_ventilator() { drawn_as(*this, spr_ventilator); }
};

struct obj_characterswitch : Instance {
    OBJECT(obj_characterswitch, Instance)
    obj_characterswitch() { drawn_as(*this, spr_characterswitch); }
};

struct obj_checkpoint : Instance {
    OBJECT(obj_checkpoint, Instance)
    obj_checkpoint() { drawn_as(*this, spr_checkpoint); }

    bool active = false;
};

// Stands until its clock is touched, and opens for as long as that runs
struct obj_timedgate : obj_solid {
    OBJECT(obj_timedgate, obj_solid)
    obj_timedgate() { drawn_as(*this, spr_timedgate); }

    bool activated = true;  // stands and blocks
};

struct obj_timedgateclock : Instance {
    OBJECT(obj_timedgateclock, Instance)
    obj_timedgateclock() { drawn_as(*this, spr_button_idle); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("time_max", time_max);
    }

    double time_max = 0, time = 0;  // frames
};

// Shuts the factory's gates behind a player until there is a graffiti on it
struct obj_factorysensor : Instance {
    OBJECT(obj_factorysensor, Instance)
    obj_factorysensor() { drawn_as(*this, spr_factorysensor); }

    bool closed = false, prevclosed = false, graffiti = false;
};

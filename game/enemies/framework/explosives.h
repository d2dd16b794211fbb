#pragma once

#include "game/actor.h"
#include "game/enemies/sprites.h"
#include "game/placed.h"

struct obj_player;

struct obj_bombexplosion : Instance {
    OBJECT(obj_bombexplosion, Instance)
    obj_bombexplosion() { drawn_as(*this, spr_bombexplosion); }
};

struct obj_canonexplosion : Instance {
    OBJECT(obj_canonexplosion, Instance)
    obj_canonexplosion() { drawn_as(*this, spr_canonexplosion); }

    bool rat = true;  // breaks rat blocks
};

struct obj_canongoblinbomb : Actor {
    OBJECT(obj_canongoblinbomb, Actor)
    obj_canongoblinbomb() { drawn_as(*this, spr_canongoblinbomb); }
};

// Rolls, can be kicked and carried, and explodes once it is lit
struct obj_pizzagoblinbomb : Actor {
    OBJECT(obj_pizzagoblinbomb, Actor)
    obj_pizzagoblinbomb() { drawn_as(*this, spr_pizzagoblinbomb); }

    bool grabbable = true;
    bool defused = false;  // lit
    double countdown = 125, kickbuffer = 0;
    Ref<obj_player> playerid;  // who carries it
};

#pragma once

#include "game/enemies/framework/baddie.h"

// Enemies that others know by name

// Chains a player to itself and pulls it back
struct obj_hamkuff : obj_baddie {
    OBJECT(obj_hamkuff, obj_baddie)
    obj_hamkuff() { drawn_as(*this, spr_hamkuff); }

    Ref<Instance> playerid;       // whom it holds, while its state is blockstance
    bool attract_player = false;  // pulls in this frame
};

struct obj_thug_red : obj_baddie {
    OBJECT(obj_thug_red, obj_baddie)
    obj_thug_red() { drawn_as(*this, spr_thug_red); }
};

struct obj_cheeserobot : obj_baddie {
    OBJECT(obj_cheeserobot, obj_baddie)
    obj_cheeserobot() { drawn_as(*this, spr_cheeserobot); }
};

struct obj_pepgoblin : obj_baddie {
    OBJECT(obj_pepgoblin, obj_baddie)
    obj_pepgoblin() { drawn_as(*this, spr_pepgoblin); }
};

struct obj_rarividclone : obj_baddie {
    OBJECT(obj_rarividclone, obj_baddie)
    obj_rarividclone() { drawn_as(*this, spr_rarividclone); }
};

// A meatball that rolls on and breaks rat blocks by the side
struct obj_boulder : obj_baddie {
    OBJECT(obj_boulder, obj_baddie)
    obj_boulder() { drawn_as(*this, spr_boulder); }
};

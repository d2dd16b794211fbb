#pragma once

#include "game/actor.h"
#include "game/placed.h"
#include "game/player/collision.h"
#include "game/transformations/sprites.h"

struct obj_player;

// What turns a player into something else, and what goes along with it then

struct obj_swordstone : Instance {
    OBJECT(obj_swordstone, Instance)
    obj_swordstone() { drawn_as(*this, spr_swordstone); }  // spr_swordstonetaken while a knight is about
};

struct obj_thunder : Instance {
    OBJECT(obj_thunder, Instance)
    obj_thunder() {
        drawn_as(*this, spr_thunder);
        vspeed = 15;
    }
};

struct obj_skateboard : Instance {
    OBJECT(obj_skateboard, Instance)
    obj_skateboard() { drawn_as(*this, spr_skateboard); }
};

// Shown while a player's next hurt is on the house
struct obj_pizzashield : Instance {
    OBJECT(obj_pizzashield, Instance)
    obj_pizzashield() { drawn_as(*this, spr_pizzashield); }
    void step() override;

    Ref<obj_player> playerid;
};

// What a player surfs on who rides a grave
struct obj_gravecorpse : Instance {
    OBJECT(obj_gravecorpse, Instance)
    obj_gravecorpse() { drawn_as(*this, spr_gravecorpse); }

    Ref<obj_player> playerid;
};

struct obj_weeniemount : Actor {
    OBJECT(obj_weeniemount, Actor)
    obj_weeniemount() { drawn_as(*this, spr_weeniemount, -2); }
    void step() override { scr_collide(*this); }
};

// The chicken leaves a player who was hurt.
struct obj_mortflyaway : Instance {
    OBJECT(obj_mortflyaway, Instance)
    obj_mortflyaway() { drawn_as(*this, spr_mortflyaway); }
    void step() override;
    void outside_room() override { instance_destroy(*this); }
};

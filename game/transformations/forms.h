#pragma once

#include "game/common/actor.h"
#include "game/common/collision.h"
#include "game/common/placed.h"
#include "game/transformations/sprites.h"

struct obj_player;

// What turns a player into something else, and what goes along with it then

// Gives its sword to whoever lunges at it, again and again
struct obj_swordstone : Instance {
    OBJECT(obj_swordstone, Instance)
    obj_swordstone() { drawn_as(*this, spr_swordstone, 10); }
    void create() override;
    void step() override;

  private:
    Ref<Instance> marker;
};

// Makes a knight of whoever drew the sword
struct obj_thunder : Instance {
    OBJECT(obj_thunder, Instance)
    obj_thunder() {
        drawn_as(*this, spr_thunder);
        vspeed = 15;
    }
    void outside_room() override;
};

// Shown while a player's next hurt is on the house
struct obj_pizzashield : Instance {
    OBJECT(obj_pizzashield, Instance)
    obj_pizzashield() { drawn_as(*this, spr_pizzashield, -8); }
    void step() override;

    Ref<obj_player> playerid;
};

// What a player surfs on who rides a grave
struct obj_gravecorpse : Instance {
    OBJECT(obj_gravecorpse, Instance)
    obj_gravecorpse() {
        drawn_as(*this, spr_corpsestart, -11, 0);
        persistent = true;  // the ride goes on in the next room
    }
    void end_step() override;
    void destroyed() override;

    Ref<obj_player> playerid;
};

// Around a player without weight
struct obj_antigravbubble : Instance {
    OBJECT(obj_antigravbubble, Instance)
    obj_antigravbubble() {
        drawn_as(*this, spr_antigravbubble, -11);
        persistent = true;
        image_alpha = 0.5;
        image_xscale = image_yscale = 0;
    }
    void end_step() override;
    void destroyed() override;

    Ref<obj_player> playerid;

  private:
    double xs = 0;
};

// Flies off once nobody hangs on it any more.
struct obj_balloongrabbableeffect : Instance {
    OBJECT(obj_balloongrabbableeffect, Instance)
    obj_balloongrabbableeffect();
    void create() override;
    void alarm_rings(int which) override;
    void step() override;

  private:
    double dir, dir_spd = 1, dir2 = 90;  // sways to one side, by so many degrees a frame, toward dir2
    double randombuffer = 0;
};

void scatter_costume(const obj_player& player);  // the animatronic's

// A sausage with a saddle
struct obj_weeniemount : Actor {
    OBJECT(obj_weeniemount, Actor)
    obj_weeniemount() { drawn_as(*this, spr_weeniemount, -2); }
    void step() override { scr_collide(*this); }
};

void leave_sausage(obj_player& rider);  // where he is

// Covers whoever it falls on with cheese
struct obj_cheeseblob : Actor {
    OBJECT(obj_cheeseblob, Actor)
    obj_cheeseblob() {
        drawn_as(*this, spr_cheeseblob);
        vsp = 5;
        grav = 0.35;
    }
    void step() override;
    void outside_room() override { instance_destroy(*this); }
};

// Rolls to where its image_xscale points, and takes along whom it meets
struct obj_cheeseball : Actor {
    OBJECT(obj_cheeseball, Actor)
    obj_cheeseball();
    void step() override;

  private:
    void bounce();

    double bouncedestroy = 4;  // bounces left
    double bouncevsp = -5;
};

// The chicken leaves a player who was hurt.
struct obj_mortflyaway : Instance {
    OBJECT(obj_mortflyaway, Instance)
    obj_mortflyaway() { drawn_as(*this, spr_mortflyaway); }
    void step() override;
    void outside_room() override { instance_destroy(*this); }
};

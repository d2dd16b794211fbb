#pragma once

#include "game/actor.h"
#include "game/combat/sprites.h"
#include "game/placed.h"

struct obj_player;

// What players shoot, throw and strike with. Their makers set most of the fields right after making one.

struct obj_shotgunbullet : Instance {
    OBJECT(obj_shotgunbullet, Instance)
    obj_shotgunbullet() { drawn_as(*this, spr_shotgunbullet, 0, 0.5); }
    void create() override;

    Ref<obj_player> playerid;
    double spd = 25, spdh = 0;  // ahead and up, pixels a frame
    bool is_solid = true;       // else a revolver's, which counts as a shotgun's
    bool shotgun = false;       // breaks shotgun blocks
    bool pistol = false;
    bool brick = false;  // is what a thrown brick hits with, and follows it
    Ref<Instance> brickid;
};

// Hits with a bullet of its own shape for its first frames
struct obj_shotgunblast : Instance {
    OBJECT(obj_shotgunblast, Instance)
    obj_shotgunblast() { drawn_as(*this, spr_shotgunblast, -80); }
    void create() override;

    Ref<obj_shotgunbullet> bulletID;
};

// The shotgun on player 1's back
struct obj_shotgunback : Instance {
    OBJECT(obj_shotgunback, Instance)
    obj_shotgunback() { drawn_as(*this, spr_shotgunback); }
};

struct obj_dynamiteexplosion : Instance {
    OBJECT(obj_dynamiteexplosion, Instance)
    obj_dynamiteexplosion() { drawn_as(*this, spr_dynamiteexplosion, 0, 0.5); }

    bool hurtplayer = false;  // it has launched a player
};

struct obj_dynamite : Actor {
    OBJECT(obj_dynamite, Actor)
    obj_dynamite() {
        drawn_as(*this, spr_dynamite, -10);
        movespeed = 6;
    }

    Ref<Instance> playerid;  // who threw it
    double countdown = 120;
    Kind obj_explosion = kind_of<obj_dynamiteexplosion>;  // what it leaves
};

struct obj_playerbomb : Actor {
    OBJECT(obj_playerbomb, Actor)
    obj_playerbomb() { drawn_as(*this, spr_playerbomb, -10); }

    bool kick = false;  // flies straight on
    double countdown = 120;
};

struct obj_playerexplosion : Instance {
    OBJECT(obj_playerexplosion, Instance)
    obj_playerexplosion() { drawn_as(*this, spr_playerexplosion); }
};

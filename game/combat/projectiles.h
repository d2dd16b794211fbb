#pragma once

#include "game/combat/sprites.h"
#include "game/common/actor.h"
#include "game/common/placed.h"

struct obj_player;

// What players shoot and throw. Their makers set most of the fields right after making one.

struct obj_shotgunbullet : Instance {
    OBJECT(obj_shotgunbullet, Instance)
    obj_shotgunbullet() { drawn_as(*this, spr_shotgunbullet, 0, 0.5); }
    void create() override;
    void begin_step() override;
    void step() override;
    void end_step() override;
    void destroyed() override;

    Ref<obj_player> playerid;
    double spd = 25, spdh = 0;  // ahead and up, pixels a frame
    bool is_solid = true;       // else a revolver's, which counts as a shotgun's
    bool shotgun = false;       // breaks shotgun blocks
    bool pistol = false;
    bool brick = false;  // is what a thrown brick hits with, and follows it
    Ref<Instance> brickid;

  private:
    bool is_stopped() const;
    bool at_muzzle = true;  // for one frame: somebody may stand that close
};

struct obj_shotgunbullet857 : obj_shotgunbullet {
    OBJECT(obj_shotgunbullet857, obj_shotgunbullet)
};

// Flies through walls
struct obj_pistolbullet : Instance {
    OBJECT(obj_pistolbullet, Instance)
    obj_pistolbullet() { drawn_as(*this, spr_shotgunbullet, 0, 0.5); }
    void create() override;
    void step() override;
    void destroyed() override;

    double spd = 25, spdh = 0;  // signed, unlike the other's
};

// Hits with a bullet of its own shape for its first frames
struct obj_shotgunblast : Instance {
    OBJECT(obj_shotgunblast, Instance)
    obj_shotgunblast() { drawn_as(*this, spr_shotgunblast, -80); }
    void create() override;
    void step() override;
    void animation_end() override { instance_destroy(*this); }

    Ref<obj_shotgunbullet> bulletID;
};

// Breathed by a player on fire
struct obj_firemouth_projectile : Actor {
    OBJECT(obj_firemouth_projectile, Actor)
    obj_firemouth_projectile() {
        drawn_as(*this, spr_firemouth_projectile, -1);
        vsp = -1;
    }
    void step() override;
};

// The shotgun on player 1's back
struct obj_shotgunback : Instance {
    OBJECT(obj_shotgunback, Instance)
    obj_shotgunback() { drawn_as(*this, spr_shotgunback); }
    void step() override;
};

// Explosions of the players' side. They hurt no player, and nobody any more once they are mere smoke.
struct PlayerBlast : Instance {
    OBJECT(PlayerBlast, Instance)
    explicit PlayerBlast(Sprite sprite = {}) { drawn_as(*this, sprite, 0, 0.5); }
    void create() override;
    void room_start() override { instance_destroy(*this); }
    void step() override;
    void animation_end() override { instance_destroy(*this); }
};

struct obj_playerexplosion : PlayerBlast {
    OBJECT(obj_playerexplosion, PlayerBlast)
    obj_playerexplosion() : PlayerBlast(spr_playerexplosion) {}
};

struct obj_dynamiteexplosion : PlayerBlast {
    OBJECT(obj_dynamiteexplosion, PlayerBlast)
    obj_dynamiteexplosion() : PlayerBlast(spr_dynamiteexplosion) {}

    bool has_launched[2] = {};  // player 1, player 2
};

// Bounces along until its fuse, its thrower or something in its way sets it off
struct obj_dynamite : Actor {
    OBJECT(obj_dynamite, Actor)
    obj_dynamite() {
        drawn_as(*this, spr_dynamite, -10);
        movespeed = 6;
    }
    void create() override;
    void step() override;
    void go_off();

    static constexpr double fuse = 120;

    Ref<Instance> playerid;  // who threw it
    double countdown = fuse;
    Kind obj_explosion = kind_of<obj_dynamiteexplosion>;  // what it leaves
};

struct obj_playerbomb : Actor {
    OBJECT(obj_playerbomb, Actor)
    obj_playerbomb() { drawn_as(*this, spr_playerbomb, -10); }
    void step() override;
    void destroyed() override;

    bool kick = false;  // flies straight on; else it lies in wait
    double countdown = 120;

  private:
    void fly();
    void lie();
};

// Lobbed, and lit from the start
struct obj_bomb : Actor {
    OBJECT(obj_bomb, Actor)
    obj_bomb() { drawn_as(*this, spr_bomb); }
    void room_start() override { instance_destroy(*this); }
    void step() override;
    void destroyed() override;

    double countdown = 50;
    bool drop = true;  // has met a wall; else a slap sends it back once

  private:
    void move();
};

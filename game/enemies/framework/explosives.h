#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/enemies/sprites.h"

struct obj_player;

// What blows up, and how that looks. Whoever touches an explosion knows what becomes of it.

struct Explosion : Instance {
    OBJECT(Explosion, Instance)
    explicit Explosion(Sprite sprite = {}) { drawn_as(*this, sprite, -10, 0.5); }
    void create() override;
    void step() override;
    void animation_end() override { instance_destroy(*this); }
};

// Throws players through the air and ends enemies
struct obj_bombexplosion : Explosion {
    OBJECT(obj_bombexplosion, Explosion)
    obj_bombexplosion() : Explosion(spr_bombexplosion) {}
};

// Hurts players
struct obj_canonexplosion : Explosion {
    OBJECT(obj_canonexplosion, Explosion)
    obj_canonexplosion() : Explosion(spr_canonexplosion) {}

    bool rat = true;  // breaks rat blocks
};

// Spares nothing that can be broken
struct obj_heavyexplosion : Explosion {
    OBJECT(obj_heavyexplosion, Explosion)
    obj_heavyexplosion() : Explosion(spr_heavyexplosion) {}
    void create() override;
};

// Flies straight at the next wall
struct obj_canongoblinbomb : Actor {
    OBJECT(obj_canongoblinbomb, Actor)
    obj_canongoblinbomb() {
        drawn_as(*this, spr_canongoblinbomb);
        grav = 0;
    }
    void create() override { alarm[0] = 1; }
    void alarm_rings(int which) override;
    void step() override;
};

// Rolls, can be kicked and carried, and explodes once it is lit
struct obj_pizzagoblinbomb : Actor {
    OBJECT(obj_pizzagoblinbomb, Actor)
    obj_pizzagoblinbomb() { drawn_as(*this, spr_pizzagoblinbomb); }
    void step() override;
    void draw() override;
    void destroyed() override;
    void let_go();

    bool grabbable = true;
    bool lit = false;
    bool destroy = true;  // goes off when it ends
    double countdown = 125, kickbuffer = 0;
    Sprite bomblit_spr = spr_pizzagoblinbomb_lit;
    Ref<obj_player> playerid;  // who carries it
};

#pragma once

#include "game/enemies/framework/baddie.h"
#include "game/level_objects/sprites.h"

struct obj_player;

// Golf

// Players hit it like an enemy, and it flies.
struct obj_pizzaball : obj_baddie {
    OBJECT(obj_pizzaball, obj_baddie)
    obj_pizzaball() {
        wear({.walk = spr_pizzaball_idle1});
        movespeed = 0;
        destroyable = parryable = false;
        spikeproof = brave = draws_itself = wallproof = true;
    }

    bool sit = true;
    Ref<obj_player> player;  // who is about to swing
    Ref<Instance> pointerID;
};

struct obj_pizzaballOLD : Actor {
    OBJECT(obj_pizzaballOLD, Actor)
    obj_pizzaballOLD() { drawn_as(*this, spr_pizzaball_idle1); }

    Ref<obj_player> player;
    bool thrown = false, kicked = false;
};

// Catches players and balls and throws them back
struct obj_bigcheese : obj_baddie {
    OBJECT(obj_bigcheese, obj_baddie)
    obj_bigcheese() {
        wear({.walk = spr_bigcheese_idle});
        hp = 2;
        heavy = rollproof = bumpproof = tauntproof = true;
    }

    Ref<obj_player> playerid;
    Ref<Instance> golfid;
};

// The horse race

struct obj_horsey : Instance {
    OBJECT(obj_horsey, Instance)
    obj_horsey() { drawn_as(*this, spr_horsey); }

    double hsp = 0, vsp = 0, spd = 0;
};

struct obj_racestart : Instance {
    OBJECT(obj_racestart, Instance)
    obj_racestart() { drawn_as(*this, spr_horsey_start); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("hsp", hsp);
        with.field("vsp", vsp);
        with.field("spd", spd);
        with.field("start", start);
    }

    double hsp = 1, vsp = 0, spd = 1;  // the horse's direction and pixels per frame
    bool start = false;
};

struct obj_raceend : Instance {
    OBJECT(obj_raceend, Instance)
    obj_raceend() { drawn_as(*this, spr_horsey_end); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("start", start);
    }

    bool start = false, horseyfinish = false;
};

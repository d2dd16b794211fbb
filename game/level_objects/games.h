/*
 * Gives three golf objects their pictures and fixed traits, with no behaviour of their own beyond
 * what NotWritten and their bases bring. game/level_objects/golf.h defines types with the same
 * names, so one source file can't include both.
 */
#pragma once

#include "game/common/not_written.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/sprites.h"

// Golf

struct obj_pizzaball : NotWritten<obj_baddie> {
    OBJECT(obj_pizzaball, obj_baddie)
    obj_pizzaball() {
        wear({.walk = spr_pizzaball_idle1});
        movespeed = 0;
        destroyable = parryable = false;
        spikeproof = brave = draws_itself = wallproof = true;
    }
};

struct obj_pizzaballOLD : NotWritten<Actor> {
    OBJECT(obj_pizzaballOLD, Actor)
    obj_pizzaballOLD() { drawn_as(*this, spr_pizzaball_idle1); }
};

struct obj_bigcheese : NotWritten<obj_baddie> {
    OBJECT(obj_bigcheese, obj_baddie)
    obj_bigcheese() {
        wear({.walk = spr_bigcheese_idle});
        hp = 2;
        heavy = rollproof = bumpproof = tauntproof = crushproof = true;
    }
};

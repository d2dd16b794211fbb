#pragma once

#include "game/actor.h"
#include "game/placed.h"
#include "game/progression/sprites.h"

// What players take

struct obj_collect : Instance {
    OBJECT(obj_collect, Instance)
    obj_collect() { drawn_as(*this, spr_collect, 11); }
    void create() override;

    bool gotowardsplayer = false;
    double movespeed = 5;
};

struct obj_escapecollect : obj_collect {
    OBJECT(obj_escapecollect, obj_collect)
    obj_escapecollect() { image_alpha = 0.35; }
    void create() override {}
};

struct obj_bigcollect : Instance {
    OBJECT(obj_bigcollect, Instance)
    obj_bigcollect() { drawn_as(*this, spr_bigcollect, 11); }
};

struct obj_escapecollectbig : obj_bigcollect {
    OBJECT(obj_escapecollectbig, obj_bigcollect)
    obj_escapecollectbig() { image_alpha = 0.35; }
};

struct obj_giantcollect : Instance {
    OBJECT(obj_giantcollect, Instance)
    obj_giantcollect() { drawn_as(*this, spr_giantpizza, 11); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("secret", secret);
    }

    double secret = 1;  // not 0: taking it leads out of a secret room
};

struct obj_pizzacoin : Actor {
    OBJECT(obj_pizzacoin, Actor)
    obj_pizzacoin() { drawn_as(*this, spr_pizzacoin); }
};

struct obj_pizzaslice : Actor {
    OBJECT(obj_pizzaslice, Actor)
    obj_pizzaslice() { drawn_as(*this, spr_pizzaslice); }
};

struct obj_treasure : Instance {
    OBJECT(obj_treasure, Instance)
    obj_treasure() { drawn_as(*this, spr_treasure, -6); }

    bool got = false;
    int player = 0;  // 1 or 2, who took it
};

struct obj_hubtreasure : Instance {
    OBJECT(obj_hubtreasure, Instance)
    obj_hubtreasure() { drawn_as(*this, spr_treasure, -6); }

    bool got = false;
    Ref<Instance> playerid;
};

// A wall to draw on, with a taunt
struct obj_graffiti : Instance {
    OBJECT(obj_graffiti, Instance)
    obj_graffiti() { drawn_as(*this, spr_graffiti, 0, 0); }
};

// A cage with a topping, or with the bomb that starts an escape
struct obj_pizzaboxunopen : Instance {
    OBJECT(obj_pizzaboxunopen, Instance)
    obj_pizzaboxunopen() { drawn_as(*this, spr_pizzaboxunopen); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("content", content);
    }

    Kind content = nullptr;
};

#pragma once

#include "game/bosses/sprites.h"
#include "game/enemies/framework/baddie.h"

struct obj_player;

// The parent of those who fight in rounds
struct par_boss : Enemy {
    OBJECT(par_boss, Enemy)
    par_boss() {
        state = actor_state::normal;
        movespeed = 0;
        grounded = false;
        hp = 0;
        destroyable = false;
        important = true;
    }

    double max_hp = 400;
    double inv_timer = -1, inv_max = 25;
    int team = 1;
    actor_state hitstate = actor_state::normal;
    Ref<obj_player> lastplayerid;
    bool attacking = false, destroyed_ = false, playerdestroyed = false, colliding = true, lungehurt = true;
};

// The room's clock. Whoever means the boss's controller means this kind or the older one.
struct obj_bosscontroller : Instance {
    OBJECT(obj_bosscontroller, Instance)

    Ref<Instance> bossID;
    double round_timermax = 7200, round_timer = 7200;
};

struct obj_bosscontrollerOLD : obj_bosscontroller {
    OBJECT(obj_bosscontrollerOLD, obj_bosscontroller)
    obj_bosscontrollerOLD() { round_timermax = round_timer = 2700; }

    actor_state state = actor_state::arenaintro;
    double player_hp = 1500;  // of both players together
    double super = 0;         // the meter; 1000 is full
};

struct obj_giantkey : Actor {
    OBJECT(obj_giantkey, Actor)
    obj_giantkey() {
        drawn_as(*this, spr_giantkey, -8);
        vsp = -10;
    }

    Ref<obj_player> playerid;
    bool picked = false;
};

// Minibosses

struct obj_noisesatellite : obj_baddie {
    OBJECT(obj_noisesatellite, obj_baddie)
    obj_noisesatellite() {
        wear({.walk = spr_noisesatellite});
        state = actor_state::stun;
        hp = movespeed = 0;
    }
};

struct obj_santanoise : Actor {
    OBJECT(obj_santanoise, Actor)
    obj_santanoise() { drawn_as(*this, spr_santanoise, 1); }
};

struct obj_presentbox : Instance {
    OBJECT(obj_presentbox, Instance)
    obj_presentbox() { drawn_as(*this, spr_present, 10); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("box", box);
    }

    int box = 1;  // 1 to 5
};

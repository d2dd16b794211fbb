#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/progression/pickups.h"
#include "game/progression/sprites.h"

struct obj_player;

// What has to be kicked, flushed, prayed at or drawn on before it gives anything, and what gives something
// else than points.

// Flies off when it is kicked and pays where it breaks
struct obj_beer : Actor {
    OBJECT(obj_beer, Actor)
    obj_beer() { drawn_as(*this, spr_beer, 0, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }
    void room_start() override;
    void step() override;
    void draw() override;
    void room_end() override;
    void destroyed() override;

    void kick(double facing);

    bool hit = false;
    double cooldown = 0, spinspeed = 0;
};

// Toilets pay once all of their group are flushed, and the one that was flushed last says how much.
struct obj_flush : Instance {
    OBJECT(obj_flush, Instance)
    obj_flush() { drawn_as(*this, spr_flush); }
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;
    void destroyed() override;

    void flush();

    actor_state state = actor_state::flushready;
    int type = 0;     // 0: a slice, 1: a skull, 2: a rat, 3: nothing comes up
    int trigger = 1;  // its group
};

struct obj_flushcount : Instance {
    OBJECT(obj_flushcount, Instance)
    void create() override;
    void alarm_rings(int which) override;
    void room_end() override;

    int count = 0;
    double val = 0;
    Sprite spr;
};

// Turns transformed players back
struct obj_priest : Instance {
    OBJECT(obj_priest, Instance)
    obj_priest() {
        drawn_as(*this, spr_priest_idle, 1);
        mask_index = spr_priest_idle;
    }

    void meet(obj_player& player);

    bool collect = true;  // pays, once

  private:
    void pay_out(const obj_player& player);
};

struct obj_priestangel : Instance {
    OBJECT(obj_priestangel, Instance)
    obj_priestangel() { drawn_as(*this, spr_priestangel, -8); }
    void alarm_rings(int which) override;
    void step() override;

    Ref<obj_priest> priestID;
    Ref<obj_player> playerid;

  private:
    enum { approaches, hovers, leaves } phase = approaches;
};

// A bullet or fuel, by its sprite. It stays if there is no room for more.
struct obj_ammocollect : Actor {
    OBJECT(obj_ammocollect, Actor)
    obj_ammocollect();
    void alarm_rings(int which) override;
    void step() override;
    void draw() override;
};

// A wall to draw on, with a taunt
struct obj_graffiti : Instance {
    OBJECT(obj_graffiti, Instance)
    obj_graffiti() { drawn_as(*this, spr_graffiti, 10); }
    void room_start() override;
};

struct obj_noisejetpack : Instance {
    OBJECT(obj_noisejetpack, Instance)
    obj_noisejetpack() { drawn_as(*this, spr_noisejetpack); }
};

#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/common/terrain.h"
#include "game/level_objects/sprites.h"

struct obj_player;

// Platforms beside the ones that move to and fro, which are terrain

// Falls a moment after somebody has come down on it, and is back a moment after it has left the room.
struct obj_fallingplatform : obj_platform {
    OBJECT(obj_fallingplatform, obj_platform)
    obj_fallingplatform() { drawn_as(*this, spr_fallingplatform); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("fallmax", fallmax);
    }
    void step() override;

    double fallmax = 30;  // frames of each wait but the first

  protected:
    virtual void stepped_on() {}

  private:
    enum class Fall { rests, shakes, falls, gone } fall = Fall::rests;
    double fallbuffer = 30, vsp = 0;
};

void ring(double note);  // of a scale of five, from the lowest up

// One bar of a xylophone for giants: it rings under whoever runs over it, and then it falls.
struct obj_xylophonebar : obj_fallingplatform {
    OBJECT(obj_xylophonebar, obj_fallingplatform)
    obj_xylophonebar() { drawn_as(*this, spr_xylophonebar); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("note", note);
    }
    void room_start() override;

    double note = 0;  // of a scale of five, from the lowest bar up

  protected:
    void stepped_on() override;
};

// Ferries who stands on it and holds up, to the next wall and back.
struct obj_motorboat : obj_platform {
    OBJECT(obj_motorboat, obj_platform)
    obj_motorboat() { drawn_as(*this, spr_motorboat); }
    void room_start() override;
    void step() override;
    void room_end() override;

    actor_state state = actor_state::normal;  // walk while it is under way
    double dir = 1;                           // the next way
    Ref<obj_player> playerid;
    double playerxoffset = 0;

  private:
    void take_aboard(obj_player& player);
    void sail();
    void land();
    bool is_missed() const;

    bool partner_sailed = false;  // player 2 came over last, maybe alone
};

// Props that scenes move

struct obj_cheeseboat : Actor {
    OBJECT(obj_cheeseboat, Actor)
    obj_cheeseboat() {
        drawn_as(*this, spr_cheeseboat);
        grav = 0.4;
    }
    void step() override;
};

struct obj_knightplatform : obj_platform {
    OBJECT(obj_knightplatform, obj_platform)
    obj_knightplatform() { drawn_as(*this, spr_knightplatform); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("y_to", y_to);
    }

    double y_to = 0;
};

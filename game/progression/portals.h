#pragma once

#include "game/progression/doors.h"

// The way into a second lap, once in a run and only in the escape
struct obj_lapportal : Way {
    OBJECT(obj_lapportal, Way)
    obj_lapportal() { drawn_as(*this, spr_pizzaportal); }
    void create() override { targetRoom = room::current(); }
    void room_start() override;
    void step() override;
    void draw() override;

    Ref<obj_player> playerid;  // who is inside

  private:
    void swallow(obj_player& player);
    void send_players();
};

// Lets out who comes through a lap portal
struct obj_lapportalentrance : Instance {
    OBJECT(obj_lapportalentrance, Instance)
    obj_lapportalentrance() { drawn_as(*this, spr_pizzaportal_appear); }
    void room_start() override;
    void step() override;
    void animation_end() override;
    void draw() override;

    bool active = false;  // holds who arrives
};

// Back to where the treasure was taken, past all enemies once more
struct obj_portalend : Instance {
    OBJECT(obj_portalend, Instance)
    obj_portalend() { drawn_as(*this, spr_pizzaportal); }
    void step() override;
    void animation_end() override;
    void draw() override;

    void swallow();
};

struct obj_portalentrance : Instance {
    OBJECT(obj_portalentrance, Instance)
    obj_portalentrance() {
        drawn_as(*this, spr_pizzaportal);
        image_xscale = -1;
    }
    void create() override;
    void room_start() override;
    void step() override;
    void animation_end() override;

  private:
    void hold_players();
};

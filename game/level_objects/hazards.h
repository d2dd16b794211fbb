#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/level_objects/sprites.h"

struct obj_player;

// What holds a player fast

// Holds whoever steps into it until they have struggled free.
struct obj_beartrap : Actor {
    OBJECT(obj_beartrap, Actor)
    obj_beartrap() { drawn_as(*this, spr_beartrap, 0, 0); }
    void step() override;
    void end_step() override;
    void outside_room() override;
    void room_end() override;

    void snap_at(obj_player& player);
    bool holds_somebody() const;

    double press = 0;  // how far its prisoner has struggled free; 8 opens it
    bool drop = false;

  private:
    Ref<obj_player> prisoner;
};

// Holds whoever flies into it, until it is torn. Then a spider comes to mend it.
struct obj_spiderweb : Instance {
    OBJECT(obj_spiderweb, Instance)
    obj_spiderweb() { drawn_as(*this, spr_spiderweb); }
    void step() override { visible = active; }

    void tear();

    bool active = true;
};

struct obj_spider : Instance {
    OBJECT(obj_spider, Instance)
    obj_spider() { drawn_as(*this, spr_spider); }
    void step() override;
    void outside_room() override;

    Ref<obj_spiderweb> webID;

  private:
    bool active = true;  // has a web to mend
};

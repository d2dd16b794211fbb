#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/level_objects/sprites.h"

struct obj_pizzaballOLD;
struct obj_player;

// Pads in pairs: who touches a departure pad comes out at the arrival pad with the same trigger, in the
// middle of what it was doing.
struct obj_teleporter : Instance {
    OBJECT(obj_teleporter, Instance)
    obj_teleporter() { drawn_as(*this, spr_teleporter); }
    void room_start() override;
    void step() override;
    void alarm_rings(int which) override;
    void room_end() override;
    void settings(Settings& with) override;

    void take(obj_player& player);
    void take(obj_pizzaballOLD& ball);

    double trigger = 0;
    bool start = false;    // a departure pad
    Ref<Instance> player;  // who is on the way

  private:
    void arrive();

    Ref<obj_pizzaballOLD> ball;
    actor_state storedstate = actor_state::normal;
    Sprite storedspriteindex;
    double storedmovespeed = 0, storedgrav = 0, storedimageindex = 0, storedfreefallsmash = 0;
};

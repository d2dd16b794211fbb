#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/level_objects/captive.h"

SPRITE(spr_grabbiehand);

// Seizes who touches it at home, carries him straight up to the next ceiling, lets go, and floats back.
struct obj_grabbiehand : Actor {
    OBJECT(obj_grabbiehand, Actor)
    obj_grabbiehand() { drawn_as(*this, spr_grabbiehand); }
    void settings(Settings& with) override;
    void step() override;

    void seize(obj_player& player);
    void seize(Actor& bomb);

    bool reverse = false;  // carries down
    bool fake = false;     // was a spring, and goes when it lets go

  private:
    void carry();
    void let_go();
    void go_home();
    void fly();

    bool sated = false;  // it has just let go of somebody who still stands there
    Captive captive;
    Ref<Actor> load;                   // a bomb in place of a player
    double shootdir = 0, stunned = 0;  // after a flight, frames
};

#pragma once

#include "game/enemies/framework/baddie.h"

// Has a place of its own in the air, and flies through walls on the way there and back. Only who is stunned
// falls.
struct Flyer : obj_baddie {
    OBJECT(Flyer, obj_baddie)
    Flyer() {
        state = actor_state::idle;
        hp = 2;
        wallproof = true;
        use_collision = false;
    }
    void create() override {}  // looks where it was put to look
    void end_step() override;

  protected:
    bool fly_to_start(double speed);  // it is there
};

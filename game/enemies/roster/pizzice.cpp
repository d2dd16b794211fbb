// Stands in its own cold and moves for nobody.

#include "game/enemies/framework/baddie.h"

namespace {

SPRITE(spr_pizzice_idle);
SPRITE(spr_pizzice_walk);
SPRITE(spr_pizzice_stun);
SPRITE(spr_pizzice_dead);

struct obj_pizzice : obj_baddie {
    OBJECT(obj_pizzice, obj_baddie)
    obj_pizzice() {
        wear({.walk = spr_pizzice_walk,  // if a ghost makes it
              .idle = spr_pizzice_idle,
              .stun = spr_pizzice_stun,
              .scared = spr_pizzice_stun,
              .dead = spr_pizzice_dead});
        brave = true;
        is_controllable = true;
    }

    void stride() override {
        hsp = 0;
        sprite_index = idlespr;
    }
};

}  // namespace

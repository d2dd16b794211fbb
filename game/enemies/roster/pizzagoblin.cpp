// Throws a lit bomb at whoever stands before it.

#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"

namespace {

// Sets up a bomb thrower: the constructor gives the reach, sprite and timing of its attack, and
// release makes the bomb itself.
SPRITE(spr_pizzagoblin_walk);
SPRITE(spr_pizzagoblin_idle);
SPRITE(spr_pizzagoblin_stun);
SPRITE(spr_pizzagoblin_scared);
SPRITE(spr_pizzagoblin_throwbomb);
SPRITE(spr_pizzagoblin_dead);

struct obj_pizzagoblin : obj_baddie {
    OBJECT(obj_pizzagoblin, obj_baddie)
    obj_pizzagoblin() {
        wear({.walk = spr_pizzagoblin_walk,
              .idle = spr_pizzagoblin_idle,
              .stun = spr_pizzagoblin_stun,
              .scared = spr_pizzagoblin_scared,
              .dead = spr_pizzagoblin_dead});
        hp = 2;
        bombproof = true;
        attack = {.across = 400, .down = 20, .sprite = spr_pizzagoblin_throwbomb};
        throws = {.throw_frame = 11, .reset_timer = 200};
    }

    void release() override {
        // The bomb leaves the hand already lit, with 80 on its countdown. It goes forward at 5 and
        // up at 10, negative vsp being upwards, so it flies in an arc.
        auto& bomb = make<obj_pizzagoblinbomb>();
        bomb.lit = true;
        bomb.countdown = 80;
        bomb.movespeed = 5;
        bomb.vsp = -10;
    }
};

}  // namespace

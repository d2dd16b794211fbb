// Only stands there. There is nothing to gain from it, and it is there again on the next visit.

#include "game/combat/hit_stop.h"
#include "game/common/sound.h"
#include "game/enemies/framework/baddie.h"
#include "game/presentation/sounds.h"

namespace {

SPRITE(spr_pizzaboy);
SPRITE(spr_pizzaboy_stun);

struct obj_pizzaboy : obj_baddie {
    OBJECT(obj_pizzaboy, obj_baddie)
    obj_pizzaboy() {
        wear({.walk = spr_pizzaboy, .stun = spr_pizzaboy_stun, .dead = spr_pizzaboy});
        movespeed = 0;
        walks = false;
        brave = true;
        sees_stars = false;
    }

    void destroyed() override {
        leave_body();
        show_hit(*this);
        if (!important) scr_soundeffect(sfx_killingblow);
    }
};

}  // namespace

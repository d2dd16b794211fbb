// Fires a cannon ball that flies straight on.

#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"

namespace {

// Sets up a thrower by its looks, attack box and throw settings, and adds two answers of its own:
// when it dares, and what it releases.
SPRITE(spr_canongoblin_walk);
SPRITE(spr_canongoblin_idle);
SPRITE(spr_canongoblin_stun);
SPRITE(spr_canongoblin_scared);
SPRITE(spr_canongoblin_throwbomb);
SPRITE(spr_canongoblin_dead);

struct obj_canongoblin : obj_baddie {
    OBJECT(obj_canongoblin, obj_baddie)
    obj_canongoblin() {
        wear({.walk = spr_canongoblin_walk,
              .idle = spr_canongoblin_idle,
              .stun = spr_canongoblin_stun,
              .scared = spr_canongoblin_scared,
              .dead = spr_canongoblin_dead});
        bombproof = true;
        attack = {.across = 400, .down = 20, .sprite = spr_canongoblin_throwbomb};
        throws = {.throw_frame = 13, .reset_timer = 200};
    }

    // Goes by the sprite, not the state, and ignores who the target is: it refuses only while the
    // scared look is on.
    bool dares(const obj_player&) const override { return sprite_index != scaredspr; }
    void release() override { make<obj_canongoblinbomb>(); }
};

}  // namespace

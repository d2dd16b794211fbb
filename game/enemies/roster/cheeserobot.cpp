// A machine of an older make. It shoots goop that turns players into cheese.

#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/roster/older.h"
#include "game/player/moves.h"
#include "game/transformations/forms.h"

using enum actor_state;

namespace {

// Spits goop at player 1. look_for_trouble starts the throw state once the reload is over and the
// player is near, and release sends off a blob; the attack box set in the constructor decides what
// counts as near.
SPRITE(spr_cheeserobot_stun);
SPRITE(spr_cheeserobot_spit);
SPRITE(spr_cheeserobot_goop);
SPRITE(spr_cheeserobot_dead);

constexpr double goop_speed = 8;

struct obj_cheeserobot : OlderMachine {
    OBJECT(obj_cheeserobot, OlderMachine)
    obj_cheeserobot() {
        wear({.walk = spr_cheeserobot, .stun = spr_cheeserobot_stun, .dead = spr_cheeserobot_dead});
        attack = {.across = 400, .down = 20, .sprite = spr_cheeserobot_spit};
        throws = {.throw_frame = 6, .reset_timer = 200};
    }

    void look_for_trouble() override {
        parent::look_for_trouble();
        const obj_player& player = player1();
        // A player at exactly the same x is passed over: there is no side to face.
        if (bombreset > 0 || !is_any(state, walk, idle) || player.x == x ||
            !is_near(*this, player, attack.across, attack.down))
            return;
        // Must happen before the throw, since release takes the goop's direction from
        // image_xscale.
        face(*this, player);
        show(*this, attack.sprite);
        state = throw_;
    }
    void release() override {
        auto& goop = make<obj_cheeseblob>();
        goop.sprite_index = spr_cheeserobot_goop;
        goop.hsp = goop_speed * image_xscale;
        // Without fall or gravity the goop flies level, at 8 or -8 by facing.
        goop.vsp = goop.grav = 0;
    }
};

}  // namespace

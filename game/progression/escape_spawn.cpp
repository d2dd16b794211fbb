/*
 * Puts an actor to sleep and leaves a spawn in its place that wakes it during the escape.
 * wait_for_escape finds or creates the spawn and deactivates the actor. The spawn's step then goes
 * from waiting through armed and appearing to done, and let_in wakes the actor where the spawn
 * stands.
 */
#include "game/progression/escape_spawn.h"

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/sounds.h"

namespace {

constexpr double near_across = 500, near_down = 100;
constexpr double lets_in = 5;  // frame of its animation

}  // namespace

bool wait_for_escape(Actor& who) {
    obj_escapespawn* spawn = nullptr;
    with<obj_escapespawn>([&](obj_escapespawn& each) {
        if (each.baddieID.id() == who.id()) spawn = &each;
    });
    // A repeated call finds the same spawn by id; only one that is still waiting sends the actor
    // back to sleep.
    if (spawn && spawn->state != obj_escapespawn::waiting) return false;
    if (!spawn) instance_create<obj_escapespawn>(who.x, who.y).baddieID = who;
    instance_deactivate(who);
    return true;
}

void obj_escapespawn::let_in(Actor& who) const {
    instance_activate(who);
    who.x = double(x);
    who.y = double(y);
    who.enter_escape();
}

void obj_escapespawn::step() {
    if (state == waiting && global.panic) state = armed;
    if (Actor* who = state == armed ? baddieID.get_even_asleep() : nullptr;
        who && who->state == actor_state::underground) {
        state = done;  // nobody sees it come: it waits in the floor, as if it had always been there
        let_in(*who);
    } else if (state == armed) {
        // Holds the first frame, so the animation starts from its beginning once a player is near.
        image_index = 0;
        const obj_player& player = nearest_player(*this);
        if (!distance_to_pos(x, y, player.x, player.y, near_across, near_down)) return;
        visible = true;
        state = appearing;
    } else if (state == appearing && image_index > lets_in) {
        // Set before the lookup, so the spawn also finishes when its actor no longer exists.
        state = done;
        Actor* who = baddieID.get_even_asleep();
        if (!who) return;
        let_in(*who);
        scr_soundeffect_randompitch(sfx_escapespawn, 0.8, 1.2);
        create_particle(x, y, particle_genericpoof);
    } else if (state == done && on_last_frame()) {
        visible = false;
    }
}

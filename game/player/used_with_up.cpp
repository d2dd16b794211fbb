/*
 * Keeps the kinds of object that are used by holding up, each with an optional condition, and
 * tells whether a player standing free on the ground touches one he can use now.
 */
#include "game/player/used_with_up.h"

#include <algorithm>
#include <vector>

#include "game/player/obj_player.h"
#include "runtime/collision.h"

namespace {

struct Use {
    Kind kind;
    UsedWithUp::Condition now;
};

std::vector<Use>& uses() {  // they enter themselves before main
    // Built at the first call, so it exists for whichever file enters first.
    static std::vector<Use> all;
    return all;
}

}  // namespace

UsedWithUp::UsedWithUp(Kind kind, Condition now) { uses().push_back({kind, now}); }

bool can_use_something(const obj_player& player) {
    const bool stands =
        player.state == actor_state::normal || (player.state == actor_state::ratmount && player.brick);
    return stands && player.grounded && std::ranges::any_of(uses(), [&](const Use& use) {
               return place_meeting(player, player.x, player.y, use.kind) && (!use.now || use.now(player));
           });
}

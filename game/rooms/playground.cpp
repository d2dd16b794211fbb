// The rooms in which every move is tried

#include "game/global.h"
#include "game/player/obj_player.h"
#include "game/rooms/rooms.h"

namespace {

const room::Code leave_first_room(Loadiingroom, [] {
    if (auto* player = first<obj_player1>()) player->state = actor_state::normal;
    room::go_to(first_level);
});

// The boat is there before anybody has seen its scene.
const room::Code launch_boat(playground_3, [] { global.beachcutscene = 1; });

}  // namespace

// The hub

#include "game/global.h"
#include "game/player/obj_player.h"
#include "game/rooms/rooms.h"

namespace {

// Whoever comes to choose a level walks to its gate instead.
const room::Code lead_to_gates(rm_levelselect, [] {
    global.leveltosave.clear();
    global.leveltorestart = {};
    with<obj_player>([](obj_player& player) {
        player.state = actor_state::normal;
        player.targetRoom = tower_1;  // also for a fade that still runs
        player.targetDoor = "A";
    });
    room::go_to(tower_1);
});

}  // namespace

// Where players are sent who have no level to go back to

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/player/obj_player.h"

namespace {

// There is nothing to select yet: everybody walks on into the tower.
const room::Code walk_on(rm_levelselect, [] {
    global.leveltosave.clear();
    global.leveltorestart = {};
    with<obj_player>([](obj_player& player) {
        player.state = actor_state::normal;
        player.targetDoor = "A";
    });
    room::go_to(tower_1);
});

}  // namespace

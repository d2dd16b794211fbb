// The rooms in which every move is tried

#include "game/player/obj_player.h"
#include "game/progression/save/save_system.h"
#include "game/rooms/rooms.h"

namespace {

const room::Code leave_first_room(Loadiingroom, [] {
    gamesave_async_load();
    room::go_to(playground);
});

const room::Code let_player_in(playground, [] {
    auto* player = first<obj_player1>();
    if (player && player->state == actor_state::titlescreen) player->state = actor_state::normal;
});

}  // namespace

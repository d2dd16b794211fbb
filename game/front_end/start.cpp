// The start of a game. It counts as a new one also when somebody has played before: what is known of the last
// one comes from the save slot, or not at all.

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/player/obj_player.h"
#include "game/progression/save/save_system.h"

namespace {

void forget_last_game() {
    const Globals fresh{};
    global.coop = fresh.coop;
    global.currentsavefile = fresh.currentsavefile;
    global.afterimage_color1 = fresh.afterimage_color1;
    global.afterimage_color2 = fresh.afterimage_color2;
    global.smallnumber_color1 = fresh.smallnumber_color1;
    global.smallnumber_color2 = fresh.smallnumber_color2;
    global.snorvreduction = fresh.snorvreduction;
    global.snorvtotal = fresh.snorvtotal;
    global.levelcomplete = fresh.levelcomplete;
    global.levelcompletename = fresh.levelcompletename;
    global.beachcutscene = Globals::not_read;
}

// The save system leaves the room when it has the slot: the gates of the first level's hub show what is in
// it.
const room::Code begin(Loadiingroom, [] {
    forget_last_game();
    if (auto* player = first<obj_player1>()) {
        player->state = actor_state::normal;
        player->movespeed = 0;  // whoever holds a direction already sets off from a standstill
    }
    gamesave_async_load();
});

}  // namespace

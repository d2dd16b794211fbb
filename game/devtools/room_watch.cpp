/*
 * Looks at the write time of the current room's file every 15 frames and, once a new time has held
 * for two looks in a row, loads the file, clears the global records of used things, resets the
 * players and restarts the room. No look is taken during a room change or a fade. The loaded plan
 * and the cleared records have to be in place before the restart.
 */
#include "game/devtools/room_watch.h"

#include "game/common/global.h"
#include "game/player/obj_player.h"
#include "game/progression/fade.h"
#include "runtime/game.h"
#include "runtime/room.h"

namespace {

constexpr int frames_between_looks = 15;

// After a change in the file the same number may be another thing's.
void forget_what_was_used() {
    global.saveroom.clear();
    global.baddieroom.clear();
    global.escaperoom.clear();
}

void come_in_again(obj_player& player) {
    player.journey.hallway = player.journey.savedhallway;
    player.journey.hallwaydirection = player.journey.savedhallwaydirection;
    player.journey.verticalhallway = player.journey.savedverticalhallway;
    player.journey.vhallwaydirection = player.journey.savedvhallwaydirection;
    if (player.state != actor_state::titlescreen) player.state = actor_state::normal;
}

}  // namespace

void obj_roomwatch::step() {
    if (game::frames() % frames_between_looks != 0 || room::changing() || instance_exists<obj_fadeout>())
        return;
    std::error_code missing;
    const auto saved = std::filesystem::last_write_time(room::plan().file, missing);
    if (missing) return;
    // Entering another room is no change: the time its file has now counts as shown.
    if (file != room::plan().file) {
        file = room::plan().file;
        shown = saved;
    }
    // Whoever is still writing has written more by the next look.
    if (std::exchange(seen, saved) != saved || shown == saved) return;
    shown = saved;
    room::load(file);
    forget_what_was_used();
    with<obj_player>(come_in_again);
    room::restart();
}

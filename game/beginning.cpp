/*
 * Steps a running game forward until the player stands where the wishes want him. First the wanted
 * room has to come, then story flags are set, then the player has to exist before he changes
 * character, enters again by a door or is moved. Room changes need steps to take effect, so the
 * parts run the game between them.
 */
#include "game/beginning.h"

#include <cstdio>
#include <sstream>
#include <stdexcept>

#include "game/command_line.h"
#include "game/common/global.h"
#include "game/hub/cutscenes/scene.h"
#include "game/player/obj_player.h"
#include "game/progression/doors.h"
#include "game/progression/save/save_system.h"
#include "game/rehearsal/steps.h"
#include "runtime/game.h"
#include "runtime/log.h"

namespace {

constexpr int patience = 120, splash = 20 * game::frame_rate;  // frames; the player sleeps behind a splash

// A letter is that of a marker, anything else a place in the room.
bool by_door(const Wishes& wishes) { return wishes.place.size() == 1; }

void settle() {
    for (int frames = 0; frames < 3; ++frames) game::step();
}

void wait_for_room(const Wishes& wishes) {
    // Gives up silently after 120 frames. The door is set anew before each step, since the player
    // may appear only on the way.
    for (int left = patience; left > 0 && room::current() != wishes.room; --left) {
        if (by_door(wishes) && instance_exists<obj_player1>()) player1().journey.targetDoor = wishes.place;
        game::step();
    }
}

void live_through_story(const Wishes& wishes) {
    std::istringstream steps(wishes.story);
    // "a,b" sets flag a, then b.
    for (std::string step; std::getline(steps, step, ',');) set_story_flag(step);
    room::go_to(wishes.room);  // once more, as it is now
}

void wait_for_player(Room room) {
    settle();
    for (int left = splash; left > 0 && !instance_exists<obj_player1>(); --left) game::step();
    if (!instance_exists<obj_player1>()) throw std::invalid_argument(concat("nobody plays in ", room.name()));
}

void come_in_again(const Wishes& wishes) {
    // Set before the room is entered again, so that it starts with the escape on.
    global.panic = wishes.escape;
    // An unknown letter ends here with a list of the markers that the room does have.
    if (by_door(wishes) && !marker_of(wishes.place)) {
        std::string letters;
        with<DoorMarker>([&](const DoorMarker& marker) { letters += concat(" ", marker.letter()); });
        throw std::invalid_argument(concat("the markers of ", wishes.room.name(), " are", letters));
    }
    if (by_door(wishes)) player1().journey.targetDoor = wishes.place;
    room::go_to(wishes.room);
    settle();
}

void stand_still(const Wishes& wishes) {
    auto& player = player1();
    double x = player.x, y = player.y;
    // "200,300" moves him there. After a door he keeps his place but still gets the normal state,
    // and without two numbers nothing is touched.
    if (!by_door(wishes) && std::sscanf(wishes.place.c_str(), "%lf,%lf", &x, &y) != 2) return;
    with<obj_cutscene_handler>(instance_destroy);  // it would wait for him elsewhere
    player.state = actor_state::normal;
    player.x = x;
    player.y = y;
}

}  // namespace

void take_place(const Wishes& wishes) {
    wait_for_room(wishes);
    if (!wishes.story.empty()) live_through_story(wishes);
    wait_for_player(wishes.room);
    play_as(wishes.character);
    if (by_door(wishes) || wishes.escape) come_in_again(wishes);
    stand_still(wishes);
}

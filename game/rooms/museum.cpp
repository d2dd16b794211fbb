// The museum guards itself until everybody has to get out.

#include "game/common/global.h"
#include "game/player/obj_player.h"
#include "game/progression/doors.h"
#include "runtime/instance.h"
#include "runtime/room.h"

namespace {

void goes_in_alarm(std::initializer_list<const char*> guards) {
    if (!global.panic) return;
    for (const char* guard : guards)
        while (Instance* one = first(find_kind(guard))) instance_destroy_quietly(*one);
}

const room::Code fence(Room("floor5_room9"), [] {
    goes_in_alarm({"obj_enemyblock", "obj_wirewall", "obj_electricwall"});
});
const room::Code attendants(Room("floor4_room1"), [] {  // or they would push everybody back in
    goes_in_alarm({"obj_pinballlauncher"});
});
const room::Code tomb(Room("floor2_room11"), [] { goes_in_alarm({"obj_reverseminipillar"}); });
const room::Code keep(Room("floor2_room13"), [] { goes_in_alarm({"obj_reverseminipillar"}); });

// Videzedad's gallery also has a door to the playground. Whoever comes out of the museum would take it for
// the way back.
const room::Code gallery(Room("floor2_roomvidezedad"), [] {
    if (player1().journey.lastroom != Room("floor2_room3")) return;
    with<obj_door>([](obj_door& door) {
        if (door.targetRoom == Room("playground_elites")) instance_destroy_quietly(door);
    });
});

}  // namespace

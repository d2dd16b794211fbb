// The museum guards itself until everybody has to get out.

#include "game/common/global.h"
#include "runtime/instance.h"
#include "runtime/room.h"

namespace {

const room::Code alarm(Room("floor5_room9"), [] {
    if (!global.panic) return;
    for (const char* guard : {"obj_enemyblock", "obj_wirewall", "obj_electricwall"})
        while (Instance* one = first(find_kind(guard))) instance_destroy_quietly(*one);
});

}  // namespace

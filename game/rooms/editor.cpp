// The room in which the game's things rest, so that a level can be laid out with them, and the one in which
// it is played

#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/devtools/custom_level.h"
#include "game/level_objects/spikes.h"
#include "runtime/collision.h"
#include "runtime/room.h"

namespace {

void show(Instance& hidden) { hidden.visible = true; }

const room::Code laid_out(rm_editor, [] {
    instance_create<obj_bg_set>(64, 0);
    instance_create<obj_music_set>(96, 0);
    instance_create<obj_score_set>(0, 0);
    with<obj_solid>(show);
    with<par_triggers>(show);
});

const room::Code played(custom_lvl_room, [] {
    with<obj_solid>([](obj_solid& solid) {
        if (is_exactly<obj_solid>(solid) && !collision_point(solid.x, solid.y, kind_of<obj_tiles>))
            show(solid);
    });
    with<obj_boilingsauce>([](obj_boilingsauce& sauce) { sauce.image_index = 0; });
});

}  // namespace

// The rooms in which every move is tried

#include "game/combat/sprites.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/enemies/framework/explosives.h"
#include "game/hub/cutscenes/actions.h"
#include "game/hub/dialog/dialog.h"
#include "game/level_objects/blocks.h"

namespace {

// Scenes and talk

ROOM(playground_scenes);
ROOM(playground_scenes_2);

// Moves every obj_actor in the room, so the bomb must be the only one there. From -40 with a floor
// of 400 it takes 45 frames, since exactly 400 doesn't count yet. The bomb is left alive, because
// explode() needs its position.
bool bomb_falls_to(double floor) {
    bool landed = false;
    with<obj_actor>([&](obj_actor& bomb) {
        bomb.y += 10;
        landed |= bomb.y > floor;
    });
    return landed;
}

// The explosion takes its place from the bomb, so it is created before the bomb is destroyed.
void explode() {
    with<obj_actor>([](obj_actor& bomb) {
        instance_create<obj_canonexplosion>(bomb.x, bomb.y);
        instance_destroy(bomb);
    });
    with<obj_metalblock>(instance_destroy);
}

struct obj_bomberNPC : obj_dialognpc {
    OBJECT(obj_bomberNPC, obj_dialognpc)

    void dialog_func() override {
        // The way back is fixed while the list is being built: player.x and player.y are read
        // during this talk, before the scene moves anybody. Hiding and floating are both undone
        // before the last words.
        const auto& player = player1();
        play_scene({
            cutscene_do_dialog({dialog_create("There's a wall next door that nobody gets through."),
                                dialog_create("I have a bomb. Guess what I did this morning.")}),
            cutscene_waitfor_dialog(),
            cutscene_set_player_actor(),
            cutscene_change_room(playground_scenes_2),
            cutscene_set_player_visible(false),
            cutscene_player_float(true),
            cutscene_set_player_pos(480, 300),
            cutscene_wait(40),
            [] { instance_create<obj_actor>(560, -40).sprite_index = spr_bomb; },
            [] { return bomb_falls_to(400); },
            explode,
            cutscene_camera_shake(10, 10),
            cutscene_wait(80),
            cutscene_change_room(playground_scenes),
            cutscene_set_player_pos(player.x, player.y),
            cutscene_player_float(false),
            cutscene_set_player_visible(true),
            cutscene_do_dialog({dialog_create("You're welcome.")}),
            cutscene_waitfor_dialog(),
        });
    }
};

// The line is set before bar_way gets it, together with the guard's own x, so moving him in the
// room also moves the place that is barred.
struct obj_guardNPC : obj_dialognpc {
    OBJECT(obj_guardNPC, obj_dialognpc)

    void room_start() override {
        dialog = {dialog_create("All this? It's mine. You may look at it from over there.")};
        bar_way(x, dialog);
    }
};

}  // namespace

/*
 * Plays scenes as lists of steps, held by a handler that remembers which one is current. Each
 * frame it runs that step, and a step that is done moves the index on. At the end an ordinary
 * handler destroys itself, while a looping one starts over and pauses whenever an ordinary scene
 * plays.
 */
#include "game/hub/cutscenes/scene.h"

#include <utility>

#include "game/common/palette.h"
#include "game/common/utilities.h"
#include "runtime/room.h"

namespace {

// In the forest, a new scene of the delivery stands beside the old one until it takes its place.
bool holds_several(Room room) { return is_room_of(room, "forest") || is_room_of(room, "test"); }

}  // namespace

bool scene_plays() {
    bool plays = false;
    // Looping handlers don't count, or step() would make them wait for themselves.
    with<obj_cutscene_handler>([&](const obj_cutscene_handler& each) { plays |= !each.loop; });
    return plays;
}

obj_cutscene_handler* play_scene(std::vector<scene_entry> scene_info) {
    if (scene_plays() && !holds_several(room::current())) return nullptr;
    auto& handler = instance_create<obj_cutscene_handler>(0, 0);
    handler.scene_info = std::move(scene_info);
    return &handler;
}

void keep_playing(std::vector<scene_entry> scene_info) {
    auto& handler = instance_create<obj_cutscene_handler>(0, 0);
    handler.scene_info = std::move(scene_info);
    handler.loop = true;
    // Overrides the constructor, so the loop ends with its room.
    handler.persistent = false;
}

void obj_cutscene_handler::step() {
    if (loop && scene_plays()) return;
    // Catches an empty list, where 0 >= 0 holds at once.
    if (scene >= scene_info.size()) return instance_destroy(*this);
    if (scene_info[scene].run(*this)) cutscene_end_action();
}

void obj_cutscene_handler::cutscene_end_action() {
    if (++scene < scene_info.size()) return;
    if (loop)
        scene = 0;
    else
        instance_destroy(*this);
}

void obj_actor::draw() {
    if (usepalette) palette_use(spr_palette, paletteselect);
    draw_self();
    if (usepalette) palette_reset();
}

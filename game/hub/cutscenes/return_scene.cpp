#include "game/hub/cutscenes/return_scene.h"

#include <memory>

#include "game/player/coop.h"
#include "game/player/reach.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"

namespace {

struct Whereabouts {
    Ref<obj_player> player;
    double x, y;
};

constexpr double pose_speed = 0.35;

// Whoever has just come in walks out of his door first, or lands. Who has left again sees it next time.
bool players_have_arrived(obj_cutscene_handler& handler, Room home) {
    if (room::current() != home) instance_destroy(handler);
    const auto* player = first<obj_player1>();
    return player && player->grounded && is_within_reach(*player) && !instance_exists<obj_fadeout>();
}

std::vector<Whereabouts> stop_players() {
    std::vector<Whereabouts> places;
    with_players([&](obj_player& player) {
        places.push_back({player, player.x, player.y});
        player.state = actor_state::actor;
        player.hsp = player.vsp = 0;
        player.sprite_index = player.spr_walkfront;
        player.image_index = 0;
        player.image_speed = pose_speed;
    });
    return places;
}

void put_back(const std::vector<Whereabouts>& places) {
    for (const Whereabouts& place : places) {
        if (!place.player) continue;
        place.player->x = place.x;
        place.player->y = place.y;
        let_steer(*place.player);
    }
}

}  // namespace

void return_scene(std::string_view flag, std::string_view level, std::vector<scene_entry> shows) {
    if (scene_plays() || story_flag(flag) || !is_beaten(level)) return;
    const Room home = room::current();
    const auto places = std::make_shared<std::vector<Whereabouts>>();
    play_scene({
        [=](obj_cutscene_handler& handler) { return players_have_arrived(handler, home); },
        [=] { *places = stop_players(); },
        cutscene_waitfor_sprite<obj_player1>(),
        cutscene_player_idleanim(),
        in_turn(std::move(shows)),
        cutscene_change_room(home),
        cutscene_player_float(false),
        cutscene_set_player_visible(true),
        [=] { put_back(*places); },
        cutscene_set_flag(flag),
        cutscene_save_game(),
    });
}

scene_entry visit(Room room, double x, double y, std::vector<scene_entry> what_happens) {
    const scene_entry scene = in_turn({
        cutscene_change_room(room),
        cutscene_set_player_visible(false),
        cutscene_player_float(true),
        cutscene_set_player_pos(x, y),
        in_turn(std::move(what_happens)),
    });
    return [=](obj_cutscene_handler& handler) { return !room::exists(room) || scene.run(handler); };
}

scene_entry cutscene_set_flag(std::string_view flag) {
    return [flag = std::string(flag)] { set_story_flag(flag); };
}

#include "game/hub/cutscenes/return_scene.h"

#include <memory>
#include <utility>

#include "game/player/coop.h"
#include "game/player/reach.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "game/transformations/rider.h"

namespace {

struct Whereabouts {
    Ref<obj_player> player;
    double x, y;
};

constexpr double pose_speed = 0.35;

std::vector<Whereabouts> stop_players() {
    std::vector<Whereabouts> places;
    with_players([&](obj_player& player) {
        places.push_back({player, player.x, player.y});
        player.state = actor_state::actor;
        player.journey.targetDoor = "";  // or each room that is shown would put them at a door of its own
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
    }
}

void leave_copy(const obj_player& player, const Instance& where_seen, double facing) {
    auto& copy = instance_create<obj_actor>(where_seen.x, where_seen.y);
    copy.sprite_index = looks_of(player, player.spr_idle);
    copy.image_speed = pose_speed;
    copy.image_xscale = facing;
    copy.depth = double(where_seen.depth);
    copy.usepalette = true;
    copy.spr_palette = player.spr_palette;
    copy.paletteselect = player.paletteselect;
}

}  // namespace

bool players_have_arrived() {
    const auto& player = player1();
    return player.grounded && is_within_reach(player) && !instance_exists<obj_fadeout>();
}

void return_scene(std::string_view flag, std::string_view level, std::vector<scene_entry> shows) {
    if (scene_plays() || story_flag(flag) || !is_beaten(level)) return;
    if (shows.empty()) {
        set_story_flag(flag);
        return gamesave_async_save();
    }
    const Room home = room::current();
    const auto places = std::make_shared<std::vector<Whereabouts>>();
    play_scene({
        // Seen to stand and stopped in one step: who presses up in between would leave by the door, and the
        // scene would never end.
        [=, stood = false](obj_cutscene_handler& handler) mutable {
            const bool stays = room::current() == home;
            if (!stays) instance_destroy(handler);  // whoever has left again sees it next time
            const bool stood_before = std::exchange(stood, stays && players_have_arrived());
            if (!stood || !stood_before) return false;
            *places = stop_players();
            return true;
        },
        cutscene_waitfor_sprite<obj_player1>(),
        cutscene_player_idleanim(),
        in_turn(std::move(shows)),
        cutscene_set_flag(flag),  // before the way home: what it changes there has to be there already
        cutscene_change_room(home, {[=] { put_back(*places); }, cutscene_set_player_visible(true)}),
        cutscene_player_float(false),
        cutscene_set_player_normal(),
        cutscene_save_game(),
    });
}

scene_entry visit(Room room, double x, double y, std::vector<scene_entry> what_happens) {
    const scene_entry scene = in_turn({
        cutscene_change_room(room, {cutscene_set_player_visible(false), cutscene_player_float(true),
                                    cutscene_set_player_pos(x, y)}),
        in_turn(std::move(what_happens)),
    });
    return [=](obj_cutscene_handler& handler) { return !room::exists(room) || scene.run(handler); };
}

scene_entry look_over(double x, double y, std::vector<scene_entry> what_happens) {
    constexpr double glides = 0.05, near_enough = 4;  // so much of the way each frame; pixels
    constexpr int longest_way = 150;                  // frames
    const auto from = std::make_shared<std::vector<Whereabouts>>();
    return in_turn({
        [=] {
            with_players([=](obj_player& player) {
                leave_copy(player, player, player.xscale);
                from->push_back({player, player.x, player.y});
            });
            with<obj_coopplayerfollow>([](const obj_coopplayerfollow& rider) {
                leave_copy(*first<obj_player2>(), rider, rider.image_xscale);
            });
        },
        cutscene_set_player_visible(false),
        cutscene_player_float(true),
        cutscene_player_pos_lerp(x, y, glides),
        in_turn(std::move(what_happens)),
        // Each to his own place, or the view would leap from one to the other at the end.
        [=, frames = 0]() mutable {
            bool there = true;
            for (const Whereabouts& place : *from)
                if (place.player) there &= glide(*place.player, place.x, place.y, glides, near_enough);
            return there || ++frames > longest_way;
        },
        // They take the places of their copies in one frame, or they would blink.
        [=] {
            put_back(*from);
            with_players([](obj_player& player) { set_seen(player, true); });
            with<obj_actor>([](obj_actor& actor) {
                if (actor.usepalette) instance_destroy(actor);
            });
        },
    });
}

scene_entry cutscene_set_flag(std::string_view flag) {
    return [flag = std::string(flag)] { set_story_flag(flag); };
}

/*
 * Builds the steps that scenes are put together from. Each factory keeps its arguments in a
 * closure, which is run later, with the scene's handler where it needs one. A step that takes time
 * returns false until it is done, and is then run again; the others return nothing. The helpers
 * that walk, glide or hold an animation advance one instance by one frame and say whether it has
 * finished, so that steps can wait for them.
 */
#include "game/hub/cutscenes/actions.h"

#include <cmath>
#include <utility>

#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"

using enum actor_state;

namespace {

constexpr double pose_speed = 0.35, walk_speed = 0.6;  // of the animations
constexpr double acceleration = 0.5, dust_at_feet = 43;
constexpr double near_enough_to_place = 4;

}  // namespace

scene_entry in_turn(std::vector<scene_entry> steps) {
    // Runs at most one step per call, so three instant steps take three calls. The position lives
    // in the closure and isn't set back: once through, it keeps returning true without running
    // anything. An empty list is done at once.
    return [steps = std::move(steps), now = std::size_t{0}](obj_cutscene_handler& handler) mutable {
        if (now < steps.size() && steps[now].run(handler)) ++now;
        return now == steps.size();
    };
}

scene_entry cutscene_wait(int frames) {
    return [=](obj_cutscene_handler& handler) {
        // Counts in the handler, so two waits must not run side by side in one scene. A wait of 30
        // returns false 29 times and true on the 30th call; the reset lets the next wait start
        // from zero.
        if (++handler.timer < frames) return false;
        handler.timer = 0;
        return true;
    };
}

scene_entry cutscene_soundeffect(Sound sound) {
    return [=] { scr_soundeffect(sound); };
}

scene_entry cutscene_camera_shake(double magnitude, double decay_per_second) {
    return [=] { camera_shake(magnitude, decay_per_second); };
}

scene_entry cutscene_save_game() { return gamesave_async_save; }

// A fade that is on its way already takes the players here instead. A room that nobody has drawn yet is left
// out, or the scene would never end.
scene_entry cutscene_change_room(Room room, std::vector<scene_entry> in_the_dark) {
    return [room, in_the_dark = std::move(in_the_dark)](obj_cutscene_handler& handler) {
        if (!room::exists(room)) return true;
        const bool there = room::current() == room;
        if (!there) {
            with<obj_player>([&](obj_player& player) { player.journey.targetRoom = room; });
            instance_create_unique<obj_fadeout>(0, 0);
        }
        // Being there is asked first, since no fade needs to exist by then. The listed steps run
        // in each frame of full darkness and once more on arrival, and their results are ignored:
        // they must bear repeating and can't make the scene wait.
        if (there || first<obj_fadeout>()->fadealpha > 1)
            for (const scene_entry& step : in_the_dark) step.run(handler);
        return there;
    };
}

// The players

// Whoever has just begun to run or jump, as a dialog let him go, would slide or fly on through the scene.
scene_entry cutscene_set_player_actor() {
    return [] {
        with_players([](obj_player& player) {
            player.hsp = player.vsp = 0;
            player.sprite_index = player.spr_idle;
            player.image_speed = pose_speed;
            player.state = actor;
        });
    };
}

scene_entry cutscene_set_player_normal() {
    return [] { with_players(let_steer); };
}

scene_entry cutscene_player_idleanim() {
    return [] {
        with<obj_player>([](obj_player& player) {
            player.sprite_index = player.spr_idle;
            player.image_speed = pose_speed;
        });
    };
}

scene_entry cutscene_set_player_visible(bool visible) {
    return [=] { with<obj_player>([=](obj_player& player) { set_seen(player, visible); }); };
}

scene_entry cutscene_player_float(bool floats) {
    return [=] { with<obj_player>([=](obj_player& player) { player.float_ = floats; }); };
}

scene_entry cutscene_set_player_pos(double x, double y) {
    return [=] {
        with_players([=](obj_player& player) {
            player.x = x;
            player.y = y;
        });
    };
}

scene_entry cutscene_player_pos_lerp(double x, double y, double fraction) {
    return [=] {
        bool there = false;
        with<obj_player>([&](obj_player& player) {
            player.hsp = player.vsp = 0;
            // One player who has arrived is enough. The |= still glides the others in that frame,
            // where || would skip them.
            if (check_player_coop(player)) there |= glide(player, x, y, fraction, near_enough_to_place);
        });
        return there;
    };
}

bool walk_player(obj_player& player, double to_x, double top_speed, double near_enough) {
    // Nobody waits for a player who isn't there.
    if (!is_present(player)) return true;
    player.sprite_index = player.spr_move;
    player.image_speed = walk_speed;
    // The range must be wide enough that a step can't leap over it: 16 either way is plenty for a
    // speed of 6.
    if (std::abs(player.x - to_x) <= near_enough) {  // and waits for his partner
        player.hsp = 0;
        player.sprite_index = player.spr_idle;
        player.image_speed = pose_speed;
        return true;
    }
    player.xscale = sign(to_x - player.x);
    // Speeds up by 0.5 a frame, so a top speed of 6 is reached from rest after 12 frames.
    player.hsp = Approach(player.hsp, player.xscale * top_speed, acceleration);
    if (takes_step(player, {3, 8})) instance_create<obj_cloudeffect>(player.x, player.y + dust_at_feet);
    // A wall in the way counts as arrival, or the scene would wait forever.
    return place_meeting<obj_solid>(player, player.x + player.hsp, player.y);
}

// Everybody

bool hold_at_end(Instance& each) {
    const double last = each.image_number() - 1;
    // With 10 frames the last is 9: an index of 9 still plays, 9.35 is put back to 9 and counts as
    // ended. An animation that stands still before its end never finishes.
    if (each.image_index <= last) return false;
    each.image_index = last;
    return true;
}

bool glide(Instance& each, double to_x, double to_y, double fraction, double near_enough) {
    // Covers a fraction of what is left, so it slows down and needs a tolerance to end. From 100
    // pixels away at 0.05, 95 are left after one frame, and fewer than 6 after 55. It isn't set
    // onto the target at the end.
    each.x += (to_x - each.x) * fraction;
    each.y += (to_y - each.y) * fraction;
    return std::abs(each.x - to_x) < near_enough && std::abs(each.y - to_y) < near_enough;
}

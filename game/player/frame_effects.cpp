/*
 * Leaves afterimages behind a player and keeps auras, speed lines and clouds going while their
 * conditions hold. The functions read the player's state, speeds and sprite, and are meant to be
 * called every frame, because the pauses between images are counted in calls. Some counters and
 * references lie in the player, the others in two memories here that are looked up by player, so
 * that two players don't disturb each other.
 */
#include "game/player/frame_effects.h"

#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/progression/secret_portals.h"
#include "game/transformations/forms.h"
#include "game/transformations/rider.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Frames between two images
constexpr double blue_trail_pause = 5, blur_pause = 2, mach_trail_pause = 6;

constexpr double mouth_ahead = 16, mouth_below = 6;  // of who bends over

struct Effects {
    Ref<Instance> shield, anger, riders_lines;
};
Memory<Effects> effects_kept;

// has_begun makes the first image come at once when a run starts; after that next_comes sets the
// pace.
struct MachTrail {
    bool has_begun = false;
    double next_comes = 0;  // in so many frames
};
Memory<MachTrail> mach_trails;

// Besides the states marked with blurs, grab and punch count only while they show certain sprites.
bool is_blurred(const obj_player& player) {
    return player.breakdance_speed >= 0.6 || player.mach4mode || player.boxxeddash ||
           has(player.state, blurs) ||
           (player.state == grab && player.sprite_index == player.spr_swingding) ||
           (player.state == punch &&
            shows(player, {player.spr_breakdanceuppercut, player.spr_breakdanceuppercutend}));
}

}  // namespace

void leave_trail_of_spins(obj_player& player) {
    if (shows(player, {spr_playerN_wallcling, spr_playerN_wallclingstart, spr_playerN_noisebombspinjump,
                       spr_playerN_doublejump, spr_playerN_doublejumpfall}) &&
        !touches<obj_secretportal>(player))
        leave_blue_trail(player, blue_trail_pause);
}

void leave_blur(obj_player& player) {
    // Leaving an image sets the counter to 2, the next two calls bring it to 0, and the one after
    // may leave another: an image every third frame. It counts down even when the blur has ended.
    if (player.blur_effect > 0) {
        --player.blur_effect;
    } else if (is_blurred(player) && player.visible && !in_secret_portal(player)) {
        player.blur_effect = blur_pause;
        create_blur_afterimage(player.x, player.y, looks_of(player), player.image_index - 1, player.xscale)
            .playerid = player;
    }
}

void leave_mach_trail(obj_player& player) {
    const bool runs = is_any(player.state, mach3, mach2, skid) || player.ratmount_movespeed >= rider_dashes ||
                      player.gusdashpadbuffer > 0 || player.pogochargeactive;
    const bool trails = runs || (player.state == ghost && player.ghostdash && player.ghostpepper >= 3);
    const auto leave = [&] {
        mach_trails[player].next_comes = mach_trail_pause;
        auto& trail = create_mach3effect(player.x, player.y, looks_of(player), player.image_index - 1);
        trail.playerid = player;
        trail.xscale = player.xscale;
    };
    // The countdown at the end runs in this same call, so the first gap is a frame shorter: images
    // come in frames 0, 5, 11 and 17.
    if (trails && !mach_trails[player].has_begun) {
        mach_trails[player].has_begun = true;
        leave();
    }
    // runs has already read the buffer, so for anybody but isrozudev a filled one counts for this
    // single frame.
    if (!player.isrozudev) player.gusdashpadbuffer = 0;
    // Once nothing keeps the trail going, it is marked as not begun, and the next run starts with
    // an image right away.
    if (!is_any(player.state, mach3, mach2, skid) && player.ratmount_movespeed < rider_dashes &&
        !(player.state == ghost && player.ghostpepper >= 2) && player.gusdashpadbuffer <= 0 &&
        !player.pogochargeactive)
        mach_trails[player].has_begun = false;
    if (mach_trails[player].next_comes > 0 && --mach_trails[player].next_comes <= 0 && trails) leave();
}

void keep_auras(obj_player& player) {
    // Inside a secret portal the supercharge isn't renewed, but the shield is.
    if (player.supercharged && !touches<obj_secretportal>(player))
        keep_effect<obj_superchargeeffect>(player, player.superchargedeffectid);
    if (player.pizzashield) keep_effect<obj_pizzashield>(player, effects_kept[player].shield);
}

void keep_speed_lines(obj_player& player) {
    if (player.state == mach3) keep_effect<obj_speedlines>(player, player.speedlineseffectid);
    if (player.ratmount_movespeed >= rider_dashes)
        keep_effect<obj_speedlinesratmount>(player, effects_kept[player].riders_lines);
}

static void be_sick(obj_player& player) {
    const bool blood = player.sprite_index == spr_player_idlevomitblood;
    // Drops fall in each frame in which the image lies between 28 and 43, both excluded. Facing
    // left at x 100, they appear around 84, up to 5 pixels to either side.
    if ((!blood && player.sprite_index != spr_player_idlevomit) || player.image_index <= 28 ||
        player.image_index >= 43)
        return;
    auto& drop = instance_create<obj_vomit>(player.x + mouth_ahead * player.xscale + random_range(-5, 5),
                                            player.y + mouth_below);
    if (blood) drop.sprite_index = spr_vomit2;
}

void show_temper(obj_player& player) {
    be_sick(player);
    if (global.stylethreshold >= 2 && player.state == normal)
        keep_effect<obj_angrycloud>(player, effects_kept[player].anger);
}

void sparkle(const obj_player& player) {
    if (player.key_particles)
        create_particle(player.x + random_range(-25, 25), player.y + random_range(-35, 35),
                        particle_keysparkle);
}

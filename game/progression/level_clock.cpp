/*
 * Counts down global.minutes and global.seconds on a one-second beat, which is the camera's
 * clock_second alarm. start_clock sets the time and the first beat; each tick_clock orders the
 * next beat and then decides whether a second is taken. watch_clock stops the beat at 0:00 and
 * marks the camera as ded, which give_clock_another_minute undoes.
 */
#include "game/progression/level_clock.h"

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/player/obj_player.h"
#include "game/presentation/camera.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/sounds.h"
#include "game/progression/secret_portals.h"
#include "game/progression/toppins.h"
#include "runtime/game.h"

using enum obj_camera::Alarm;

namespace {

constexpr double drain = 5;  // points a second, in the escape

// Borrows from the minutes: 2:00 becomes 1:59. From 0:00 it goes to -1:59, which tick_clock turns
// back into 0:00.
void take_second() {
    if (--global.seconds >= 0) return;
    global.seconds = 59;
    --global.minutes;
}

void await_second() {
    if (auto* camera = first<obj_camera>()) camera->alarm[clock_second] = game::frame_rate;
}

}  // namespace

void start_clock(double minutes, double seconds) {
    global.minutes = minutes;
    global.seconds = seconds;
    await_second();
}

// Replaces the seconds and leaves the minutes: 0:20 becomes 0:59. The beat is ordered again
// because watch_clock may have stopped it.
void give_clock_another_minute() {
    global.seconds = 59;
    await_second();
    if (auto* camera = first<obj_camera>()) camera->ded = false;
}

void tick_clock() {
    await_second();
    const bool escapes = global.panic && global.fill > 0 && !instance_exists<obj_ghostcollectibles>();
    if (escapes) {
        take_second();
        // A score below 5 is left alone, so the drain can't make it negative.
        if (global.collect >= drain) global.collect -= drain;
        if (global.collectN >= drain && instance_exists<obj_player2>()) global.collectN -= drain;
    }
    if (global.miniboss && (escapes || !global.panic)) take_second();
    if (global.minutes < 0) global.minutes = global.seconds = 0;
}

void watch_clock(obj_camera& camera) {
    if (global.seconds > 0 || global.minutes > 0 || camera.ded) return;
    // Keeps the rest from running again in the next frame, which would set the miniboss_over alarm
    // anew each time.
    camera.ded = true;
    camera.alarm[clock_second] = -1;
    if (global.miniboss || instance_exists<obj_toppinwarrior>()) camera.alarm[miniboss_over] = 1;
}

void eject_players() {
    if (!global.miniboss) return;
    with<obj_player>([](obj_player& player) {
        instance_create<obj_bangeffect>(player.x, player.y);
        for (int star = 0; star < 6; ++star) instance_create<obj_slapstar>(player.x, player.y);
        player.state = actor_state::ejected;
        player.vsp = -10;
    });
    audio::stop_all();
    scr_soundeffect(sfx_timesup);
    // With this false, a second call returns at the top.
    global.miniboss = false;
}

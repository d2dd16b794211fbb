/*
 * Chooses what plays and moves between tracks. On entering a room, room_start picks its track and
 * deals with secrets; each step then fades between the room and its pillar, changes to the
 * escape's tracks and bends the pitch. The object is persistent, so a track can go on from room to
 * room. The flags secret and secretend are read at the room's start, and secretend is cleared once
 * it has been acted on.
 */
#include "game/presentation/music.h"

#include <algorithm>
#include <iterator>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "game/progression/escape.h"

using enum actor_state;

namespace {

SOUND(mu_pillar);
SOUND(mu_exit);
SOUND(mu_finalhallway);

constexpr double cross_fade = 2000, faded_in = 0.6;  // milliseconds; of the player's music volume

// The old voice is stopped before its handle is overwritten, or nothing could stop it later.
// Callers work out the position beforehand, so it may come from the very voice that is replaced.
void start(Voice& voice, Sound track, double from = 0) {
    audio::stop(voice);
    voice = scr_music(track);
    audio::set_position(voice, from);
}

void stop(Voice& voice) {
    audio::stop(voice);
    voice = no_voice;
}

void fade(Voice voice, bool in) {
    audio::set_gain(voice, in ? faded_in * global.option_music_volume : 0, cross_fade);
}

// Some transformations hurry, one drags its feet.
double pitch_of(const obj_player& player) {
    switch (player.state) {
        case knightpep:
            return 0.75;
        case knightpepslopes:
        case firemouth:
        case boxxedpep:
            return 1.25;
        case tumble:
            return player.sprite_index == player.spr_tumble ? 1.25 : 1;
        case barrelslide:
        case boxxedpepspin:
        case rideweenie:
            return 1.5;
        default:
            return 1;
    }
}

}  // namespace

obj_music::obj_music() {
    persistent = true;
    visible = false;
}

void obj_music::room_start() {
    // The track comes before the secret, which needs this room's secretmusic and the position of
    // musicID. In an escape the rooms have no say, and follow_escape chooses.
    if (!global.panic) start_music_of_room();
    enter_or_leave_secret();
    if (room::current() != rank_room) return;
    stop(musicID);
    stop(secretmusicID);
    stop(pillarmusicID);
}

void obj_music::start_music_of_room() {
    const RoomFacts& here = facts_of(room::current());
    if (here.music) {
        // The same track is left alone while it plays. Another one starts at its beginning, or
        // where the old one was if the room says that the music goes on.
        if (music != here.music || !audio::playing(musicID))
            start(musicID, here.music, here.music_goes_on ? audio::position(musicID) : 0);
        music = here.music;
        secretmusic = here.secret_music;
        stop(secretmusicID);
        stop(pillarmusicID);
    }
    if (instance_exists<obj_hungrypillar>()) {
        start(pillarmusicID, mu_pillar);
        // Runs silently from the start, so that look_for_pillar only has to raise its gain.
        audio::set_gain(pillarmusicID, 0);
        audio::prepare(global.panicmusic);
    }
}

// The room's track waits where it was.
void obj_music::enter_or_leave_secret() {
    if (secret) {
        start(secretmusicID, secretmusic, audio::position(musicID));
        audio::pause(musicID);
    } else if (secretend) {
        secretend = false;
        audio::resume(musicID);
        stop(secretmusicID);
    }
}

void obj_music::follow_volume() {
    audio::set_gain(musicID, pillar_on_camera ? 0 : music_gain(music));
    audio::set_gain(secretmusicID, music_gain(secretmusic));
    audio::set_gain(pillarmusicID, pillar_on_camera ? faded_in * global.option_music_volume : 0);
    audio::set_gain(global.music, faded_in * global.option_music_volume);
}

void obj_music::step() {
    look_for_pillar();
    if (global.panic) follow_escape();
    bend_pitch();
}

void obj_music::look_for_pillar() {
    const bool was_seen = pillar_on_camera;
    pillar_on_camera = false;
    with<obj_hungrypillar>(
        [&](const obj_hungrypillar& pillar) { pillar_on_camera |= bbox_in_camera(pillar, view()); });
    // Fades begin only when the pillar comes into view or leaves it; otherwise each frame would
    // begin a new fade of two seconds.
    if (pillar_on_camera == was_seen) return;
    fade(pillarmusicID, pillar_on_camera);
    fade(musicID, !pillar_on_camera);
}

void obj_music::follow_escape() {
    Sound next = music;
    // Any track that isn't one of the escape's gives way to panicmusic, and in a lap that gives
    // way to lapmusic. The exit and the final hallway keep theirs. As music takes the new value,
    // the next frame finds no change and doesn't start it again.
    if (!is_any(music, global.panicmusic, global.lapmusic, mu_exit, mu_finalhallway))
        next = global.panicmusic;
    else if (global.lap && music == global.panicmusic)
        next = global.lapmusic;
    if (next == music) return;
    music = next;
    start(musicID, music);
    stop(pillarmusicID);
}

// The state of the frame before counts, so that a move of one frame isn't heard.
void obj_music::bend_pitch() {
    audio::set_pitch(musicID, pitch);
    pitch = pitch_of(player1());
}

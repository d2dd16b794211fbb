/*
 * Moves the falling platforms, xylophone bars and boats. A falling platform cycles through four
 * states in step and calls stepped_on once per cycle, which a bar overrides to sound its note. The
 * motor boat alternates between waiting and sailing: take_aboard stores the rider, sail moves boat
 * and rider together each frame, and land releases the rider and turns the boat for the next trip.
 * Both kinds find who is on top of them through with_riders.
 */
#include "game/level_objects/platforms.h"

#include <algorithm>
#include <cmath>
#include <iterator>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/level_objects/sounds.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

constexpr double first_fall = 5, fall_gain = 0.5, fastest_fall = 10;
constexpr double below_room = 100;

constexpr double boat_speed = 5, turns_before = 32;

// Comes down on it, rather than up through it
template <class Do>
void with_riders(const Instance& platform, Do&& act) {
    // Looks one pixel above the platform, which finds who stands on it. Whoever already overlaps
    // the platform itself is left out.
    with_met<obj_player>(platform, platform.x, platform.y - 1, [&](obj_player& player) {
        if (player.vsp > 0 && !overlap(player.bbox(), platform.bbox())) act(player);
    });
}

}  // namespace

// The falling platform

void obj_fallingplatform::step() {
    // Reloads itself when it runs out, so the shaking and the gone state share one counter. A
    // fallbuffer of 30 ends on the 30th call.
    const auto wait_is_over = [&] {
        if (--fallbuffer > 0) return false;
        fallbuffer = fallmax;
        return true;
    };
    switch (fall) {
        case Fall::rests:
            with_riders(*this, [&](obj_player&) { fall = Fall::shakes; });
            // Called after the loop, so two players who land in the same frame ring a bar once,
            // not twice.
            if (fall == Fall::shakes) stepped_on();
            break;
        case Fall::shakes:
            if (!wait_is_over()) break;
            fall = Fall::falls;
            vsp = first_fall;
            break;
        case Fall::falls:
            // Speeds up before it moves: the first frame of the fall covers 5.5 pixels, and from
            // the tenth on it is 10.
            if (vsp < fastest_fall) vsp += fall_gain;
            y += vsp;
            if (y > room::height() + below_room) fall = Fall::gone;
            break;
        case Fall::gone:
            if (!wait_is_over()) break;
            fall = Fall::rests;
            x = xstart;
            y = ystart;
            create_particle(x, y, particle_stepcloud);
            break;
    }
}

void obj_xylophonebar::room_start() {
    parent::room_start();
    image_speed = 0;
    // A note beyond the last picture starts over from the first: with five pictures, note 7 would
    // show picture 2.
    image_index = std::fmod(note, image_number());
}

void obj_xylophonebar::stepped_on() { ring(note); }

// Five notes of which any two sound well together, whatever music plays
void ring(double note) {
    constexpr int scale[] = {0, 2, 4, 7, 9}, notes = std::size(scale), semitones = 12;
    // Note 7 is octave 1, step 2, so the pitch is 2 to the power of 1 + 4/12, about 2.52 times the
    // recorded one. The note must not be negative, as the step is an index into the scale.
    const int octave = int(note) / notes, step = int(note) % notes;
    const double pitch = std::exp2(octave + double(scale[step]) / semitones);
    sfx_gain(audio::play(sfx_xylophone, {.pitch = pitch}));
}

// The motor boat

// It lies on the side where players come in.
void obj_motorboat::room_start() {
    // Walks right pixel by pixel to the last place before a wall, or to the room's edge. Player 1
    // must have his place in the room by now, since his x decides the side.
    double far_shore = x;
    while (!place_meeting<obj_solid>(*this, far_shore + 1, y) && far_shore < room::width()) ++far_shore;
    if (player1().x < far_shore) return;
    x = far_shore;
    dir = -1;
}

void obj_motorboat::step() {
    if (state == walk) return sail();
    if (is_missed()) state = walk;
    with_riders(*this, [&](obj_player& player) {
        // The boat's state is tested for each player, because taking the first aboard sets it to
        // walk and must keep a second from replacing him.
        if (state == normal && is_any(player.state, normal, ratmount) && player.key_up) take_aboard(player);
    });
}

// Player 2 has left his partner on the other shore, and is back with him by now: it comes for both.
bool obj_motorboat::is_missed() const {
    const auto* partner = first<obj_player2>();
    if (!partner_sailed || !partner || is_present(*partner)) return false;
    const double leader = player1().x;
    // Here dir is still the next way, so the leader has to be past the edge on that side. Within
    // the boat's width he doesn't count as waiting for it.
    return dir > 0 ? leader > bbox_right() : leader < bbox_left();
}

void obj_motorboat::take_aboard(obj_player& player) {
    player.state = actor;
    player.hsp = player.vsp = 0;
    player.sprite_index = player.spr_idle;
    playerid = player;
    playerxoffset = player.x - x;
    state = walk;
    // With a wall within 32 pixels ahead, the trip goes the other way.
    if (place_meeting<obj_solid>(*this, x + turns_before * dir, y)) dir = -dir;
}

void obj_motorboat::sail() {
    with_riders(*this, [&](obj_player& passenger) {  // the partner stays on board, too
        // The rider gets no carry, as his x is set from the boat's below.
        if (playerid.get() != &passenger) passenger.hsp_carry = boat_speed * dir;
    });
    x += boat_speed * dir;
    if (auto* rider = playerid.get()) {
        rider->x = x + playerxoffset;
        rider->hsp = rider->vsp = 0;
    }
    if (place_meeting<obj_solid>(*this, x + dir, y)) land();
}

void obj_motorboat::land() {
    // Also forgets the last trip when the boat came over empty, so is_missed doesn't send it off
    // again.
    partner_sailed = false;
    if (auto* rider = playerid.get()) {
        partner_sailed = is_a<obj_player2>(*rider);
        rider->state = normal;
        push_out_of_wall(*rider);  // who stood at the bow
        play_own(*rider, sfx_groundpound, sfx_VIZUZ_groundpound);
    }
    // Without this, an empty trip would drag the last rider along, and room_end would reset his
    // state.
    playerid = {};
    state = normal;
    dir = -dir;
    camera_shake(5, 5);
}

// The partner can leave the room meanwhile.
void obj_motorboat::room_end() {
    // No land will follow to give him back control, so he would stay in the actor state.
    if (auto* rider = playerid.get()) rider->state = normal;
}

void obj_cheeseboat::step() { scr_collide(*this); }

/*
 * Sends players and pizza balls from a departure pad to the arrival pad with the same trigger. A
 * touch calls take, which hides the traveller and starts an alarm on the departure pad; the first
 * alarm moves him, the second shows him again. The departure pad keeps all the state of the
 * journey, and the arrival pad only lends its position. Player and ball have their own handles and
 * alarms, so one of each can be under way from the same pad.
 */
#include "game/level_objects/teleporter.h"

#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/golf.h"
#include "game/level_objects/sounds.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// A traveller is hidden for 25 frames at the start and 10 more at his destination, 35 in all.
constexpr int travel_frames = 25, arrival_frames = 10;
constexpr double above_pad = 20, spread = 50;
constexpr double smash = 12;  // frames of a ground pound that break metal below the arrival pad

// The order matters: alarm_rings takes whatever lies below ball_arrives as the player's, and adds
// 1 to an arrival to get the matching appearance.
enum { player_arrives, player_appears, ball_arrives, ball_appears };

void sparkle(const Instance& pad) {
    for (int spark = 0; spark < 8; ++spark) create_particle(pad.x, pad.y, particle_teleport, spread);
}

template <class Do>
void with_arrival_pads(const obj_teleporter& from, Do&& act) {
    // Visits every matching pad. If there are several, bring leaves the traveller at the last one
    // visited and all of them sparkle; if there is none, he reappears where he was.
    with<obj_teleporter>([&](obj_teleporter& pad) {
        if (!pad.start && pad.trigger == from.trigger) act(pad);
    });
}

void bring(const obj_teleporter& from, Instance& traveller) {
    with_arrival_pads(from, [&](const obj_teleporter& pad) {
        traveller.x = pad.x;
        traveller.y = pad.y - above_pad;
    });
}

void appear(const obj_teleporter& from, Instance& traveller) {
    with_arrival_pads(from, sparkle);
    traveller.visible = true;
    if (touches<obj_solid>(traveller)) traveller.y -= 1;
}

const OnTouch<obj_teleporter, obj_player> depart([](obj_teleporter& pad, obj_player& player) {
    // A pad carries one player at a time, since it has room for one stored state. A traveller is
    // in the state taunting, which also keeps other pads from taking him.
    if (pad.start && !pad.player && is_within_reach(player) && !is_in_a_hand(player) &&
        !is_any(player.state, taunting, hitstop, hit))
        pad.take(player);
});

const OnTouch<obj_teleporter, obj_pizzaballOLD> send_ball([](obj_teleporter& pad, obj_pizzaballOLD& ball) {
    // take hides the ball, so an invisible one is already on its way.
    if (pad.start && ball.visible) pad.take(ball);
});

}  // namespace

void obj_teleporter::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
    with.field("start", start);
}

void obj_teleporter::room_start() {
    // Runs for arrival pads only, which get their own look and depth.
    if (start) return;
    sprite_index = spr_teleportmachine;
    depth = 50;
}

void obj_teleporter::take(obj_player& traveller) {
    player = traveller;
    // Everything that arrive puts back must be saved before the lines below overwrite it.
    storedstate = traveller.tauntstoredstate = traveller.state;
    storedmovespeed = traveller.movespeed;
    storedgrav = traveller.grav;
    storedimageindex = traveller.image_index;
    storedspriteindex = traveller.sprite_index;
    storedfreefallsmash = traveller.freefallsmash;
    sparkle(*this);
    scr_soundeffect(sfx_teleport);

    traveller.hsp = traveller.vsp = traveller.grav = 0;
    traveller.hurted = true;  // nothing harms it until it has found its feet
    traveller.alarm[obj_player::hurt_ends] = 100;
    traveller.alarm[obj_player::protection_ends] = 50;
    traveller.alarm[obj_player::blinks_off] = 2;
    traveller.sprite_index = traveller.spr_idle;  // some poses of this state do things of their own
    traveller.state = taunting;
    hide(traveller);
    alarm[player_arrives] = travel_frames;
}

void obj_teleporter::step() {
    // Renewed in each frame, so that no speed given to him meanwhile moves him while he is hidden.
    if (auto* traveller = static_cast<obj_player*>(player.get())) traveller->hsp = traveller->vsp = 0;
}

void obj_teleporter::arrive() {
    auto* traveller = static_cast<obj_player*>(player.get());
    // Cleared before the checks, so the pad is free again even when the journey was broken off.
    player = {};
    if (!traveller || traveller->state != taunting) return;  // something else has taken it meanwhile
    traveller->state = storedstate;
    // movespeed comes back, but hsp and vsp were not saved and stay 0 at this point.
    traveller->movespeed = storedmovespeed;
    traveller->grav = storedgrav;
    traveller->image_index = storedimageindex;
    traveller->sprite_index = storedspriteindex;
    traveller->freefallsmash = storedfreefallsmash;
    appear(*this, *traveller);
    // Comes after state and sprite are restored and before the push, which depends on the shape he
    // has now.
    choose_mask(*traveller);
    push_out_of_wall(*traveller);  // M can't duck below a low ceiling
    // Asks the saved count: 12 or more breaks a metal block found 4 pixels below him, less leaves
    // it whole.
    if (storedfreefallsmash < smash) return;
    if (auto* block = instance_place<obj_metalblock>(*traveller, traveller->x, traveller->y + 4))
        instance_destroy(*block);
}

// The partner can leave the room meanwhile.
void obj_teleporter::room_end() {
    // Ends the journey early, with his own state back, wherever he is by then.
    if (player) arrive();
}

void obj_teleporter::take(obj_pizzaballOLD& traveller) {
    ball = traveller;
    sparkle(*this);
    traveller.visible = false;
    traveller.hsp = traveller.vsp = 0;
    alarm[ball_arrives] = travel_frames;
}

void obj_teleporter::alarm_rings(int which) {
    Instance* traveller = which < ball_arrives ? player.get() : ball.get();
    // If the traveller is gone no further alarm is set, and the journey ends here.
    if (!traveller) return;
    switch (which) {
        case player_arrives:
        case ball_arrives:
            bring(*this, *traveller);
            alarm[which + 1] = arrival_frames;
            break;
        case player_appears:
            arrive();
            break;
        case ball_appears:
            appear(*this, *traveller);
            break;
    }
}

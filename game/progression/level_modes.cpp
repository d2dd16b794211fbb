/*
 * Runs two modes that share nothing but player 1 as their centre. In hard mode
 * global.heatmeter_count is turned into a level for the meter, and a ghost is placed in each room
 * that lacks one. In the challenge obj_varnexe comes down on player 1, is thrown back by a burst
 * and starts anew at the top of each room. Its doors exist only while global.varnchallenge is set,
 * and obj_varnlevelend clears that flag, which ends the chase.
 */
#include "game/progression/level_modes.h"

#include <algorithm>
#include <cmath>

#include "game/bosses/minibosses/satellite.h"
#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"
#include "game/player/reset.h"
#include "game/player/used_with_up.h"
#include "game/progression/doors.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_shotgunimpact);
SPRITE(spr_varnlevelend);
SPRITE(bg_tower_near_escape);
SOUND(mu_pizzatime);
SOUND(mu_varnchallenge);
SOUND(mu_varnchallengeend);
ROOM(ruin_3);
ROOM(ruin_11);
ROOM(hub_room1);

constexpr Sprite levels[] = {Sprite("spr_heatmeter1"), Sprite("spr_heatmeter2"), Sprite("spr_heatmeter3"),
                             Sprite("spr_heatmeter4")};

// The heights from which it comes down again. At a pixel a frame, -100 keeps it off the room for
// 100 frames and -10 for only 10.
constexpr double chaser_speed = 1, burst_above = -100, waits_above = -10;
constexpr int burst_pieces = 6, burst_spread = 100;
constexpr int cheer_frames = 200;

}  // namespace

// Hard mode

namespace {

bool is_hard_here() {
    return global.hardmode &&
           !is_any(room::current(), rank_room, timesuproom, Realtitlescreen, characterselect);
}

}  // namespace

void obj_hardmode::room_start() {
    // Looked up by name, so this code needs no declaration of the ghost; renaming that object
    // means changing the text here.
    const Kind ghost = find_kind("obj_hardmode_ghost");
    const auto& player = player1();
    if (is_hard_here() && !instance_exists(ghost)) instance_create(player.x, player.y, ghost);
}

void obj_hardmode::step() {
    // Whole levels only: with 10 kills to a level, 27 kills give 2.7 and so level 2.
    if (global.hardmode)
        global.heatmeter_threshold =
            std::clamp(std::floor(global.heatmeter_count / global.heatmeter_threshold_count), 0.0,
                       global.heatmeter_threshold_max);
}

void obj_hardmode::draw_gui() {
    // The level is the index into four pictures, so heatmeter_threshold_max must not be above 3.
    if (is_hard_here()) draw::sprite(levels[std::size_t(global.heatmeter_threshold)], 0, 480, 96);
}

// The challenge

obj_varnexe::obj_varnexe() {
    drawn_as(*this, spr_varnexe, -5, 0);
    persistent = true;
}

void obj_varnexe::room_start() {
    x = room::width() / 2.0;
    y = waits_above;
    if (Layer* layer = room::layer("Backgrounds_1")) layer->sprite = bg_tower_near_escape;
}

void obj_varnexe::step() {
    const auto& player = player1();
    // Asked before it moves, so that it vanishes in the first step after the challenge has ended.
    if (!global.varnchallenge) return instance_destroy(*this);
    x = Approach(x, player.x, chaser_speed);
    y = Approach(y, player.y, chaser_speed);
    // Skipped when both stand at the same x, because a sign of 0 would give the sprite no width.
    if (x != player.x) image_xscale = sign(player.x - x);
    if (is_any(room::current(), ruin_11, ruin_3)) {  // not where its way would lead through the level's end
        x = room::width() / 2.0;
        y = burst_above;
    }
}

void obj_varnexe::burst(double comes_back_at) {
    // The pieces are scattered up to 100 pixels around the old place, so they have to be created
    // before x and y change.
    for (int piece = 0; piece < burst_pieces; ++piece)
        instance_create<obj_balloonpop>(x + irandom_range(-burst_spread, burst_spread),
                                        y + irandom_range(-burst_spread, burst_spread))
            .sprite_index = spr_shotgunimpact;
    x = room::width() / 2.0;
    y = comes_back_at;
}

// Player 1's attack decides for both. While he has none, whoever touches it is hurt; while he has
// one, player 2 passes unharmed, but only player 1's own touch makes it burst.
void obj_varnexe::meet(obj_player& player) {
    const auto& leader = player1();
    if (!leader.instakillmove && leader.state != grabdash)
        scr_hurtplayer(player, *this);
    else if (is_a<obj_player1>(player))
        burst(burst_above);
}

namespace {

const OnTouch<obj_varnexe, obj_player> caught([](obj_varnexe& self, obj_player& player) {
    self.meet(player);
});

const OnTouch<obj_varnexe, obj_baddie> struck([](obj_varnexe& self, obj_baddie& enemy) {
    // A thrown enemy gains less time than a player's attack: it returns from just above the room.
    if (enemy.thrown) self.burst(waits_above);
});

struct obj_varnchallengedoor : Door {
    OBJECT(obj_varnchallengedoor, Door)
    obj_varnchallengedoor() { drawn_as(*this, spr_goldendoor, 1); }
    void room_start() override {
        // Whoever touches the door as the room starts has just come out of it, so it shows as
        // visited.
        visited = touches<obj_player>(*this);
        if (!global.varnchallenge) instance_destroy(*this);
    }
    void step() override {
        take_letter('D');
        if (visited) sprite_index = spr_goldendoorvisited;
        // Set last, so that a satellite's block shows even on a visited door. enter() refuses for
        // the same reason.
        if (instance_exists<obj_noisesatellite>()) sprite_index = spr_doorblocked;
    }

    void enter(obj_player& player) {
        if (!instance_exists<obj_noisesatellite>() && is_open()) enter_opened(player);
    }
};
const UsedWithUp challenge_door(kind_of<obj_varnchallengedoor>);

const OnTouch<obj_varnchallengedoor, obj_player> entered([](obj_varnchallengedoor& self, obj_player& player) {
    self.enter(player);
});

// Whoever gets here has won the challenge, and goes home with nothing but that.
struct obj_varnlevelend : Instance {
    // image_speed and image_index serve as its state. Both are 0 while it waits, a touch starts
    // the animation, and at the last frame it stops with an index above 0. So it can't be set off
    // twice, though players go on touching it.
    OBJECT(obj_varnlevelend, Instance)
    obj_varnlevelend() { drawn_as(*this, spr_varnlevelend, 0, 0); }
    void create() override {
        if (player1().character == Character::P) instance_destroy(*this);
    }
    void step() override {
        if (image_speed == 0 || !on_last_frame()) return;
        image_speed = 0;
        // All players are put into the door state, not just the one who touched it, and stay so
        // until the alarm rings.
        with<obj_player>([](obj_player& player) {
            player.state = door;
            player.image_index = 0;
        });
        alarm[0] = cheer_frames;
    }
    void alarm_rings(int) override {
        scr_playerreset();
        // Comes after scr_playerreset, so that no door name from the level or the reset is left
        // for the next room.
        with<obj_player>([](obj_player& player) { player.journey.targetDoor = "null"; });
        room::go_to(hub_room1);
    }

    void end_challenge() {
        if (image_speed != 0 || image_index != 0) return;
        image_speed = 0.35;
        global.panic = global.varnchallenge = false;
        with<obj_varnexe>(instance_destroy);
        for (Sound track : {mu_pizzatime, mu_varnchallenge, mu_varnchallengeend}) audio::stop(track);
    }
};
const OnTouch<obj_varnlevelend, obj_player> reached([](obj_varnlevelend& self, obj_player&) {
    self.end_challenge();
});

}  // namespace

/*
 * Sets up the two players, answers their alarms and wraps the step they share. In each frame a
 * player reads its own input first, then runs the common step, then does what is particular to it:
 * developer keys for player 1, parking or joining in for player 2. In the editor both only hide,
 * before any input is read. The alarms drive timed effects such as blinking and the end of being
 * hurt, and some of them wind themselves up again.
 */
#include "game/player/obj_player.h"

#include <array>

#include "game/combat/hit_stop.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/devtools/custom_level.h"
#include "game/effects/effect_objects.h"
#include "game/player/character.h"
#include "game/player/coop.h"
#include "game/player/first_start.h"
#include "game/player/key_bindings.h"
#include "game/player/memory.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/presentation/camera.h"
#include "runtime/collision.h"
#include "runtime/input.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double players_depth = -7;  // also the draw controller's, who draws them
// Blinking is 3 frames hidden and 3 shown, so one round takes 6.
constexpr int blink_frames = 3, spark_pause = 5;
constexpr double parked_x = -1000, parked_y = 500;  // player 2, while nobody plays it

// Keys that developers have at hand in every room
constexpr int key_escape_flag = 119, key_show_terrain = 120, key_more_points = 121, key_statistics = 122;

// What a player that was just made finds: the looks and sounds of the usual character, no level
void set_globals_of_a_new_player() {
    global.switchblue = global.switchgreen = global.switchyellow = global.switchpink = false;
    global.togglecollision = global.debugstats = false;
    global.leveltosave.clear();
    global.leveltorestart = {};
    apply_character_settings(global, P);
}

void recover_from_hurt(obj_player& player) {
    // The state is checked because something else may have ended the hurt before the alarm rang;
    // then nothing is touched.
    if (player.state == hurt) {
        player.state = normal;
        player.movespeed = 0;
        // Whoever comes to inside a wall is moved down by the distance found, within 32 pixels.
        // Without a positive result the position stays.
        if (touches<obj_solid>(player))
            if (const int free = try_solid(player, 0, 1, 32); free > 0) player.y += free;
    } else if (player.state == ratmounthurt) {
        player.state = ratmount;
        player.movespeed = 0;
    }
}

}  // namespace

void obj_player::create() {
    persistent = true;
    // A second instance of the same kind removes itself. This must come before the lines below,
    // which would otherwise reset the globals and the memory of a game in progress.
    if (kind()->awake > 1) return instance_destroy_quietly(*this);
    set_globals_of_a_new_player();
    PlayerMemory::forget(*this);
    state = titlescreen;
    movespeed = 19;
    depth = players_depth;
    journey.backtohubstartx = journey.player_x = journey.rankpos_x = x;
    journey.backtohubstarty = journey.player_y = journey.rankpos_y = y;
    paletteselect = 1;
    sprite_index = prevsprite = tauntstoredsprite = spr_player_idle;
    mask_index = spr_player_mask;
    // Comes after the plain sprites above, so that the character's own set has the last word.
    scr_characterspr(*this);
    start_game_once();
}

void obj_player::game_start() { global.saveroom.clear(); }

void obj_player::room_end() {
    if (room::current() == rm_editor) visible = true;  // each of its steps there has hidden it
}

void obj_player::alarm_rings(int which) {
    switch (which) {
        case flash_ends:
            flash = 0;
            break;
        case invincibility_ends:
            inv_frames = 0;
            break;
        case let_go:
            state = normal;
            break;
        // The two cases start each other and never stop by themselves. Whatever ends the blinking
        // has to silence both alarms and set image_alpha back to 1, or the player may stay
        // invisible.
        case blinks_off:
            image_alpha = 0;
            alarm[blinks_on] = blink_frames;
            break;
        case blinks_on:
            image_alpha = 1;
            alarm[blinks_off] = blink_frames;
            break;
        // Ends only the protection; the blinking alarms and image_alpha aren't touched here.
        case protection_ends:
            hurted = false;
            inv_frames = key_particles = false;
            break;
        case hurt_ends:
            recover_from_hurt(*this);
            break;
        case sparks: {
            // One number serves both axes, so the sparks lie on a diagonal through the player, up
            // to 40 pixels off each way. The alarm then sets itself again for 5 frames later.
            const double off = random_range(-40, 40);
            instance_create<obj_machalleffect>(x + off, y + off);
            alarm[sparks] = spark_pause;
            break;
        }
    }
}

void obj_player::settings(Settings& with) {
    parent::settings(with);
    with.field("character", character);
    with.field("israrivid", israrivid);
}

// Player 1

void obj_player1::create() {
    scr_initinput();
    parent::create();
}

void obj_player1::step() {
    if (room::current() == rm_editor) return hide(*this);
    if (room::current() == custom_lvl_room) note_camera_region(*this);
    scr_getinput(*this);
    parent::step();

    // These come after the common step, so a switch takes effect on that step only in the next
    // frame. The early return above keeps them out of the editor.
    if (input::pressed(key_escape_flag)) global.panic = !global.panic;
    if (input::pressed(key_show_terrain)) global.togglecollision = !global.togglecollision;
    if (input::pressed(key_more_points)) global.collect += 1000;
    if (input::pressed(key_statistics)) global.debugstats = !global.debugstats;
}

// Player 2

void obj_player2::create() {
    scr_initinput2();
    parent::create();
    israrivid = false;
}

void obj_player2::step() {
    if (room::current() == rm_editor) return hide(*this);
    scr_getinput2(*this);
    parent::step();

    // Repeated in each frame without a partner, after the common step, so that nothing the step
    // did can bring player 2 back into the room.
    if (!global.coop) {
        x = parked_x;
        y = parked_y;
        state = titlescreen;
        return leave_coop();
    }
    if (key_start && !fightball && !is_any(player1().state, mach3, grabbed)) go_to_partner(*this);
    // Counted a second time: it shows after half as long as player 1.
    if (!visible && state == comingoutdoor) {
        // Holds the door animation at its start until he can be seen. With two counts a frame, 50
        // is reached after 25 frames.
        image_index = 0;
        if (++coopdelay >= 50) {
            visible = true;
            coopdelay = 0;
        }
    }
}

// Takes the front of the list without a check, so it may only be called once player 1 has been
// made.
obj_player1& player1() { return static_cast<obj_player1&>(*kind_of<obj_player1>->instances.front()); }

bool is_transformation(actor_state state) { return has(state, other_form); }

// True means that a transformation may start. It asks about current_move() and not the state
// field, so callers shouldn't swap in player.state.
bool scr_transformationcheck(const obj_player& player) { return !is_transformation(current_move(player)); }

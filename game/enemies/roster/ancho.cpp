// Hovers at its height and darts at whoever passes. An elite rises and comes down on them.

#include "game/common/collision.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

SPRITE(spr_ancho);
SPRITE(spr_ancho_stun);
SPRITE(spr_ancho_scared);
SPRITE(spr_ancho_chargestart);
SPRITE(spr_ancho_charge);
SPRITE(spr_ancho_rage1);
SPRITE(spr_ancho_rage2);
SPRITE(spr_ancho_rage3);
SPRITE(spr_ancho_dead);
SPRITE(spr_ancho_palette);

constexpr double sight_across = 400, sight_down = 60;
// The stun is in frames, the speeds in pixels per frame.
constexpr double dart_speed = 10, dive_speed = 10, crash_stun = 100;

struct obj_ancho : obj_baddie {
    OBJECT(obj_ancho, obj_baddie)
    obj_ancho() {
        wear({.walk = spr_ancho, .stun = spr_ancho_stun, .scared = spr_ancho_scared, .dead = spr_ancho_dead});
        spr_palette = spr_ancho_palette;
        elite_colors = true;
        // hover() needs it without gravity and walking on air. movespeed stays 0 until a dart
        // begins.
        movespeed = grav = 0;
        grounded = false;
        walks_on_air = true;
    }

    void run_state() override {
        parent::run_state();
        // After the states, so that it corrects the height they leave behind.
        hover(*this);
        // Clears the speed of the last dart. Otherwise the next one would move during its windup
        // already.
        if (is_any(state, stun, walk)) movespeed = 0;
        // Nobody scares it out of a dart.
        brave = state == charge;
    }

    void stride() override { hsp = 0; }

    void look_for_trouble() override {
        if (ended(*this, spr_ancho_chargestart)) {
            // It may have left the charge while the windup was still showing, and then no hitbox
            // is made.
            if (state == charge && !hitboxcreate) strike_out(*this);
            sprite_index = spr_ancho_charge;
            movespeed = dart_speed;
        }
        const obj_player& player = nearest_player(*this);
        // Stands below the end of the windup, so a dart once begun goes on even if the player has
        // left.
        if (important || !is_near(*this, player, sight_across, sight_down)) return;
        if (elite && ragebuffer <= 0 && is_any(state, walk, charge)) {
            start_rage(*this, player, spr_ancho_rage1);
            strike_out(*this, spr_bighitbox);
        } else if (state == walk && y == ystart && player.x != x) {
            // Only from exactly its own height, and with a player to one side, since face() finds
            // no direction at the same x.
            state = charge;
            face(*this, player);
            show(*this, spr_ancho_chargestart);
        }
    }

    bool strikes() const override { return is_any(state, charge, rage); }

    void charging() override {
        hsp = movespeed * image_xscale;
        // Still winding up: no walls are looked for yet.
        if (hsp == 0) return;
        // Turns the facing only; hsp follows in the next frame.
        if (meets_way_out(*this)) image_xscale *= -1;
        if (scr_solid(*this, x + hsp, y)) crash(*this, crash_stun, 0, 0);
    }

    void raging() override {
        // Three sprites are the three steps: it holds still, dives at 10 until it is grounded, and
        // then shakes the camera and recovers.
        hsp = 0;
        if (sprite_index == spr_ancho_rage1) {
            vsp = 0;
            if (on_last_frame()) show(*this, spr_ancho_rage2);
        } else if (sprite_index == spr_ancho_rage2) {
            // Set in each frame of the dive, so the fall keeps an even speed.
            vsp = dive_speed;
            if (!grounded) return;
            camera_shake(10, 30);
            show(*this, spr_ancho_rage3);
        } else if (on_last_frame()) {
            walk_on();
        }
    }
};

}  // namespace

// Poses as a pizza boy. Whoever comes close gets an uppercut, and from then on it keeps its distance and
// attacks now and then: the usual one kicks, an elite's punches shoot.

#include <cmath>
#include <utility>

#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/moves.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Runs an enemy that waits in disguise, leaps at the first player in range and then stalks.
// look_for_trouble starts both attacks: drop_disguise leads into charging, and a run-down
// attack_buffer leads from walk into attack_players. Both return to walking through walk_on, where
// stride keeps its distance. The picture doubles as the flag for the disguise, so whatever changes
// it ends the pose.
SPRITE(spr_pizzaboy);
SPRITE(spr_ninja_idle);
SPRITE(spr_ninja_stun);
SPRITE(spr_ninja_dead);
SPRITE(spr_ninja_uppercut);
SPRITE(spr_ninja_kickattack);
SPRITE(spr_ninja_punchattack);

constexpr double sight_across = 200, sight_up = 20, sight_down = 150;
constexpr double leap = -14, first_push = 4, leap_speed = 2;
constexpr double safe_after_leap = 5;  // frames
constexpr int trail_pause = 5;
constexpr double pause = 180, pause_spread = 30;
constexpr double blow_begins = 4, blow_ends = 14, foot_ahead = 24;  // frames of the kick; pixels

struct obj_ninja : obj_baddie {
    OBJECT(obj_ninja, obj_baddie)
    obj_ninja() {
        wear({.walk = spr_ninja_idle,
              .stun = spr_ninja_stun,
              .scared = spr_ninja_stun,
              .dead = spr_ninja_dead});
        sprite_index = spr_pizzaboy;
        paletteselect = irandom_range(0, 3);
        state = idle;
        hp = 2;
        stars_above = 40;
    }

    bool is_disguised() const { return sprite_index == spr_pizzaboy; }

    void run_state() override {
        if (state == punch)
            attack_players();
        else
            parent::run_state();
        usepalette = !is_disguised();
        // Topped up to 5 for as long as it leaps, then counted down after each use, which leaves 4
        // more calls in which it can't be hit. invincible is worked out anew each call, so a value
        // set elsewhere doesn't last.
        if (state == charge) inv_timer = safe_after_leap;
        invincible = inv_timer > 0;
        if (invincible) --inv_timer;
    }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        // Counts in disguise, too, so the first pause may be over by the time it lands.
        if (attack_buffer > 0) --attack_buffer;
        if (is_disguised()) {
            // The player must be to one side, less than 200 away. With the ninja at y 300 his y
            // must lie between 150 and 320, both excluded.
            if (is_any(state, walk, idle) && player.x != x && std::abs(player.x - x) < sight_across &&
                player.y > y - sight_down && player.y < y + sight_up)
                drop_disguise(player);
        } else if (state == walk && attack_buffer <= 0) {
            // Gives 150 to 210, so that several of them fall out of step.
            attack_buffer = pause + irandom_range(-pause_spread, pause_spread);
            state = punch;
            last_shot = hsp = 0;
            show(*this, elite ? spr_ninja_punchattack : spr_ninja_kickattack);
        }
    }

    void drop_disguise(const obj_player& player) {
        create_particle(x, y, particle_burstcloud);
        // Before the push, which goes by image_xscale. The 4 it starts with gives way to 2 as soon
        // as charging runs.
        face(*this, player);
        state = charge;
        show(*this, spr_ninja_uppercut);
        hsp = first_push * image_xscale;
        vsp = leap;
        grounded = false;
        strike_out(*this, spr_bighitbox);
    }
    void charging() override {
        hsp = leap_speed * image_xscale;
        if (std::as_const(alarm)[rage_trail] <= 0) alarm[rage_trail] = trail_pause;
        // vsp starts at -14, so only ground met on the way down ends the leap.
        if (grounded && vsp > 0) walk_on();
    }

    // Two of them don't walk through each other: the younger one makes way.
    void stride() override {
        if (is_disguised()) {
            hsp = 0;
            return;
        }
        keep_distance(*this, nearest_player(*this), stalking_speed, dir);
        if (hsp != 0) dir = sign(hsp);
        // Only the one with the higher id yields, or both would. Overlapping an elder whose dir is
        // 1, it backs off at -2; if only its next step would overlap, it stands still.
        if (const auto* other = instance_place<obj_ninja>(*this, x, y); other && other->id() < id())
            hsp = -2 * other->dir;
        else if (other = instance_place<obj_ninja>(*this, x + hsp, y); other && other->id() < id())
            hsp = 0;
    }
    void turn_round() override {}  // it watches its player

    void attack_players() {
        hsp = 0;
        if (image_index > blow_begins && image_index < blow_ends && !hitboxcreate)
            strike_out(*this, spr_bighitbox);
        const double frame = std::floor(image_index);
        // image_index can stay within one frame for several calls: 5.0 and 5.4 both floor to 5.
        // last_shot allows one bullet for each of frames 5, 8 and 11, three in all.
        if (elite && frame != last_shot && (frame == 5 || frame == 8 || frame == 11)) {
            last_shot = frame;
            make<obj_enemybullet>(0, 6);
        }
        if (on_last_frame()) walk_on();
    }
    // Ends the kick's blow after frame 14, though the picture plays on to its last frame.
    bool strikes() const override { return state == charge || (state == punch && image_index <= blow_ends); }
    double strikes_ahead() const override { return state == punch ? foot_ahead : 0; }

    double attack_buffer = pause, inv_timer = 0;  // until it attacks, and until it can be hit
    double stalking_speed = 4, dir = 1;
    double last_shot = 0;  // the frame of its punch that shot last
};

}  // namespace

// Fades away as soon as somebody comes level with it, and out of thin air it stabs from right beside him. An
// elite brings a friend.

#include <cmath>

#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Ambushes players by vanishing. Seeing one from a walk stores prey and side and enters chase,
// where the pickle fades out, is moved beside its prey, fades in again and stabs. The stab is the
// shared throw_ state, with release putting out the hitbox. The flag vanishes tells the two halves
// of chase apart, and bombreset must run down before the next ambush.
SPRITE(spr_pickle_walk);
SPRITE(spr_pickle_stun);
SPRITE(spr_pickle_scared);
SPRITE(spr_pickle_attack);
SPRITE(spr_pickle_dead);

constexpr double surge = 0.1, slowest = 0.2;  // it walks in pulses
constexpr double sight_across = 200, sight_down = 20;
constexpr double fades = 0.05;
constexpr double beside = 16, room_for_two = 32, looks_down = 127;
constexpr double steepest = 32;  // that the ground may rise from its target's feet to its own

struct obj_pickle : obj_baddie {
    OBJECT(obj_pickle, obj_baddie)
    obj_pickle() {
        wear({.walk = spr_pickle_walk,
              .stun = spr_pickle_stun,
              .scared = spr_pickle_scared,
              .dead = spr_pickle_dead});
        hp = 3;
        movespeed = 2.5;
        elite_colors = true;
        throws = {.throw_frame = 2, .reset_timer = 200};
    }

    void run_state() override {
        // A blow or a grab can end the chase half faded, so full alpha is restored here.
        if (is_any(state, stun, throw_, grabbed)) image_alpha = 1;
        parent::run_state();
        // Both are worked out after the parent has run, so they fit the state it has just moved
        // to. During the stab it stays invincible only until bombreset rises above 0.
        brave = state == chase;
        invincible = state == chase || (state == throw_ && bombreset <= 0);
    }

    // Gains 0.1 a call up to 2.5, then loses 0.1 a call until it is below 0.2, and starts over:
    // about 25 calls each way.
    void stride() override {
        if (slows_down) {
            hsp = Approach(hsp, 0, surge);
            slows_down = std::abs(hsp) >= slowest;
        } else {
            hsp += surge * image_xscale;
            if (std::abs(hsp) <= movespeed) return;
            hsp = movespeed * image_xscale;
            slows_down = true;
        }
    }
    void turn_round() override {
        parent::turn_round();
        // Leftover speed would still point the old way, and the pulse would have to work it off
        // first.
        hsp = 0;
    }

    void look_for_trouble() override {
        if (sprite_index == scaredspr) bombreset = 0;  // over its fright, it strikes back at once
        const obj_player& player = nearest_player(*this);
        if (state != walk || bombreset > 0 || !is_near(*this, player, sight_across, sight_down)) return;
        state = chase;
        vanishes = true;
        prey = player;
        // Remembers the side it came from: at x 150 with the player at 100, side is 1 and it comes
        // up at 116. At equal x it is 0, and it comes up right on him.
        side = sign(x - player.x);
    }

    void chasing() override {
        // Should its prey be gone, the nearest player takes his place.
        const obj_player& player = prey ? *prey : nearest_player(*this);
        if (vanishes) {
            // Glides to a near stop while fading: 2.5, 1.25, 0.625, 0.3125, 0.156. The fade takes
            // about 20 calls.
            if (std::abs(hsp) > slowest) hsp /= 2;
            image_alpha -= fades;
            if (image_alpha > 0) return;
            vanishes = false;
            if (is_present(player)) come_up_beside(player);  // not somewhere on his way to his partner
        } else {
            hsp = 0;
            image_alpha += fades;
            if (image_alpha < 1) return;
            image_alpha = 1;
            face(*this, player);
            stab();
            // Comes after stab, and a new friend is made only when the last one is gone.
            if (elite && !friend_of_it) bring_friend();
        }
    }

    // Without room at its target's side or right on him, it stays where it was.
    void come_up_beside(const obj_player& player) {
        if (!move_to(player.x + beside * side, player.y) && !move_to(player.x, player.y)) return;
        // Two pickles on one spot are spread by 32 pixels, right before left; with no room on
        // either side they stay together.
        if (touches<obj_pickle>(*this) && !move_to(x + room_for_two, y)) move_to(x - room_for_two, y);
        // Sets it down on the ground: with the first solid 5 pixels below, it drops 4. With none
        // within 127 it stays at this height.
        for (double down = 1; down <= looks_down; ++down) {
            if (!scr_solid(*this, x, y + down)) continue;
            y += down - 1;
            break;
        }
    }
    // Tries the given height first, then up to 32 pixels higher. The position is written only on
    // success, so a caller can go on to another spot.
    bool move_to(double to_x, double to_y) {
        for (double up = 0; up <= steepest; ++up) {
            if (scr_solid(*this, to_x, to_y - up)) continue;
            x = to_x;
            y = to_y - up;
            return true;
        }
        return false;
    }

    void stab() {
        state = throw_;
        show(*this, spr_pickle_attack);
    }
    void release() override { strike_out(*this); }
    bool strikes() const override { return state == throw_; }

    void bring_friend() {
        const bool room = !place_meeting<obj_solid>(*this, x + room_for_two * image_xscale, y);
        auto& pickle = make<obj_pickle>(room ? room_for_two : 0);
        pickle.important = true;
        pickle.vsp = -6;
        // The friend skips the fading and goes straight into its stab.
        pickle.stab();
        friend_of_it = pickle;
        flash = 1;
        alarm[rage_trail] = 5;
        create_heatattack_afterimage(x, y, sprite_index, 0, image_xscale);
    }

    bool slows_down = false, vanishes = false;
    Ref<obj_player> prey;
    double side = 0;  // of its prey on which it stood
    Ref<obj_pickle> friend_of_it;
};

}  // namespace

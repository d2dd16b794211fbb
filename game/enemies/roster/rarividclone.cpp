// Looks like a player, runs and jumps like one, and strikes whoever it has reached.

#include <cmath>

#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"

using enum actor_state;

namespace {

// A baddie that handles walking and punching itself and leaves its other states to the parent.
// While it walks, hunt runs at the nearest player, brakes within reach and leaps where would_jump
// agrees. Once the cooldown is over, hunt switches to punch, and strike takes over: it brakes
// harder, puts out a hitbox in the middle of the swing and on the last frame goes back to walking
// with a new cooldown.
SPRITE(spr_rarividclone_palette);
SPRITE(spr_pepclone_walk);
SPRITE(spr_pepclone_idle);
SPRITE(spr_pepclone_stun);
SPRITE(spr_pepclone_dead);
SPRITE(spr_pepclone_attack);
SPRITE(spr_pepclone_hitbox);  // as far as its club
SPRITE(spr_pepclone_death);

constexpr double sight_across = 700, sight_down = 499;
constexpr double reach = 100, pause = 100;
constexpr double run_speed = 6, brakes = 0.5, leap = -11;
constexpr double blow_begins = 15, blow_ends = 24;  // frames of the attack

struct obj_rarividclone : obj_baddie {
    OBJECT(obj_rarividclone, obj_baddie)
    obj_rarividclone() {
        wear({.walk = spr_pepclone_walk,
              .idle = spr_pepclone_idle,
              .stun = spr_pepclone_stun,
              .dead = spr_pepclone_dead});
        spr_palette = spr_rarividclone_palette;
        recolor(1);
        brave = true;
    }

    void run_state() override {
        if (state == walk)
            hunt();
        else if (state == punch)
            strike();
        else
            parent::run_state();
    }

    void hunt() {
        const obj_player& player = nearest_player(*this);
        // With nobody in sight nothing below runs, so hsp, sprite and cooldown stay as they were.
        if (!is_near(*this, player, sight_across, sight_down)) return;
        // In the air it keeps its facing, so a leap that passes over the player goes on the same
        // way.
        if (grounded) face(*this, player);
        if (cooldown > 0) --cooldown;
        if (grounded && std::abs(player.x - x) < reach) {
            // From 6, by 0.5 a frame, it takes 12 frames to stand still. The blow doesn't wait for
            // that: strike goes on braking at twice the rate.
            hsp = Approach(hsp, 0, brakes);
            if (cooldown <= 0) {
                state = punch;
                return show(*this, spr_pepclone_attack);
            }
        } else {
            hsp = run_speed * image_xscale;
        }

        // On the ground the speed picks the sprite. In the air a jump plays to its last frame and
        // then becomes the fall; a step off a ledge shows the fall at once.
        if (grounded)
            sprite_index = hsp != 0 ? walkspr : idlespr;
        else if (sprite_index != spr_player_jump || on_last_frame())
            sprite_index = spr_player_fall;
        if (!would_jump(*this, player, false)) return;
        vsp = leap;
        show(*this, spr_player_jump);
    }

    void strike() {
        hsp = Approach(hsp, 0, 2 * brakes);
        if (strikes() && !hitboxcreate) strike_out(*this, spr_pepclone_hitbox);
        if (!on_last_frame()) return;
        walk_on();
        cooldown = pause;
    }
    bool strikes() const override {
        // Frame 15 strikes and 24 no longer does. The state is asked as well, because other
        // animations pass through the same frame numbers.
        return state == punch && image_index >= blow_begins && image_index < blow_ends;
    }
    double strikes_ahead() const override { return -10; }

    void leave_body() override {
        // The parent isn't called, so this burst takes the place of what it would leave.
        auto& burst = make<obj_explosioneffect>();
        burst.sprite_index = spr_pepclone_death;
        burst.depth = double(depth);
    }

    double cooldown = 0;  // counts only while somebody is near
};

}  // namespace

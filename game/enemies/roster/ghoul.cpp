// Hovers, and swoops down on who comes along before it and up again on the other side.

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/roster/flyer.h"
#include "game/player/moves.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_ghoul_idle);
SPRITE(spr_ghoul_stun);
SPRITE(spr_ghoul_attackstart);
SPRITE(spr_ghoul_attack);
SPRITE(spr_ghoul_gibs);

constexpr double sight_ahead = 370, sight_behind = 16, sight_down = 200;
constexpr double swoop_speed = 10, dive = 11, curve = 0.5;
constexpr double home_speed = 8, pause = 100;

constexpr auto swoop_start = transitioncutscene;  // its wind-up

struct obj_ghoul : Flyer {
    OBJECT(obj_ghoul, Flyer)
    obj_ghoul() {
        wear({.walk = spr_ghoul_idle,
              .stun = spr_ghoul_stun,
              .scared = spr_ghoul_stun,
              .dead = spr_ghoul_gibs});
        brave = true;
    }
    // Kept because every swoop flips image_xscale, and return_home() has to restore the facing.
    void create() override { start_xscale = image_xscale; }

    // The states handled here never reach the parent, so walk means the flight home, not walking.
    // Being stunned or grabbed is left to the parent.
    void run_state() override {
        switch (state) {
            case idle:
                return lurk(nearest_player(*this));
            case swoop_start:
                return draw_breath();
            case punch:
                return swoop();
            case walk:
                return return_home();
            case turn:
                return;
            default:
                parent::run_state();
        }
    }

    void lurk(const obj_player& player) {
        sprite_index = idlespr;
        // Until the pause has run out it looks at nothing, neither at players nor at the arena.
        if (cooldown > 0) {
            --cooldown;
            return;
        }
        // Counted along its facing: looking left (-1), a player 100 pixels to the left gives -100
        // * -1 = 100 ahead.
        const double ahead = (player.x - x) * image_xscale, below = player.y - y;
        if (ahead <= -sight_behind || ahead >= sight_ahead || below <= -sight_behind || below >= sight_down) {
            // It may have swooped out of an arena, where nobody can follow it.
            if (global.arenaactive && x != xstart) state = walk;
            return;
        }
        state = swoop_start;
        show(*this, spr_ghoul_attackstart);
    }

    void draw_breath() {
        hsp = vsp = 0;
        if (!on_last_frame()) return;
        state = punch;
        vsp = dive;
        // The height is taken at launch, as swoop() needs it to know when the arc is complete.
        attack_y = y;
        show(*this, spr_ghoul_attack);
    }

    void swoop() {
        // From 11 down to -11 in steps of 0.5 takes 44 frames. At 10 pixels a frame that carries
        // it 440 pixels across, and about 115 down at the deepest point.
        vsp = Approach(vsp, -dive, curve);
        hsp = swoop_speed * image_xscale;
        x += hsp;
        y += vsp;
        if (y >= attack_y || vsp >= 0) return;
        // The last step rises past the starting height, by 11 pixels on those numbers. Without
        // this it would hover a little higher after each swoop.
        y = attack_y;
        // Now it faces the way it came, so the next swoop leads back.
        image_xscale *= -1;
        hover_again();
    }

    void return_home() {
        sprite_index = idlespr;
        hsp = vsp = 0;
        if (!fly_to_start(home_speed)) {
            if (x != xstart) image_xscale = sign(x - xstart);
            return;
        }
        image_xscale = start_xscale;
        hover_again();
    }

    void hover_again() {
        hsp = vsp = 0;
        cooldown = pause;
        state = idle;
    }

    bool strikes_with_body() const override { return state == punch; }
    // Whole, also when it is thrown: rags would fall through the floor.
    Sprite stunned_look() const override { return stunfallspr; }

    void leave_body() override {
        // One rag for each frame of the sprite, each showing its own piece and thrown upward at a
        // random speed.
        for (int piece = 0; piece < frame_count(spr_ghoul_gibs); ++piece) {
            auto& rag = create_debris(x, y, spr_ghoul_gibs);
            rag.frame = piece;
            rag.vsp = -random_range(10, 14);
        }
    }

    double start_xscale = 1, attack_y = 0;  // its facing at home; where the swoop began
    double cooldown = 0;
};

// Touching it while it hovers, winds up or flies home does no harm here.
const OnTouch<obj_ghoul, obj_player> claws([](obj_ghoul& ghoul, obj_player& player) {
    if (ghoul.state == punch) scr_hurtplayer(player, ghoul);
});

}  // namespace

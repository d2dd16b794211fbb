// An arm in the floor, or in the ceiling. Once somebody has come near it strikes again and again, and between
// two blows only its fingers show. No move reaches it.

#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

SPRITE(spr_fakepeplimb_idle);
SPRITE(spr_fakepeplimb_hidden);
SPRITE(spr_fakepeplimb_attack);
SPRITE(spr_fakepeplimb2_idle);
SPRITE(spr_fakepeplimb2_hidden);
SPRITE(spr_fakepeplimb2_attack);

constexpr double sight_across = 200, sight_down = 299;
constexpr double pause = 100;

struct obj_fakepeplimb : obj_baddie {
    OBJECT(obj_fakepeplimb, obj_baddie)
    obj_fakepeplimb() {
        look_like(spr_fakepeplimb_idle, spr_fakepeplimb_hidden, spr_fakepeplimb_attack);
        state = crouch;
        untouchable = brave = true;
        shakestun = parryable = false;
    }

    void look_like(Sprite idle, Sprite hidden, Sprite attack) {
        wear({.walk = idle, .dead = idle});
        sprite_index = spr_hidden = hidden;
        spr_attack = attack;
    }

    void run_state() override {
        if (state == crouch)
            lie_low();
        else if (state == punch)
            strike();
        else
            parent::run_state();
        if (state == walk) {  // has been knocked about, and stays where it lies
            hangs = false;
            state = crouch;
        }
        grav = hangs && is_any(state, crouch, punch) ? 0 : 0.5;
        invincible = is_hidden;
    }

    void lie_low() {
        hsp = 0;
        sprite_index = spr_hidden;
        if (is_hidden ? !is_near(*this, nearest_player(*this), sight_across, sight_down) : --cooldown > 0)
            return;
        is_hidden = false;
        cooldown = pause;
        state = punch;
        show(*this, spr_attack);
        strike_out(*this);
    }
    void strike() {
        hsp = 0;
        if (on_last_frame()) state = crouch;
    }
    bool strikes() const override { return state == punch; }

    Sprite spr_hidden, spr_attack;
    bool is_hidden = true;  // until its first blow
    bool hangs = false;
    double cooldown = 0;
};

struct obj_fakepeplimb2 : obj_fakepeplimb {
    OBJECT(obj_fakepeplimb2, obj_fakepeplimb)
    obj_fakepeplimb2() {
        look_like(spr_fakepeplimb2_idle, spr_fakepeplimb2_hidden, spr_fakepeplimb2_attack);
        hangs = wallproof = true;
        grav = 0;
    }
};

}  // namespace

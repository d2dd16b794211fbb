// Stands there like a statue until somebody comes near. Then he hops, and from that moment he runs to and fro
// for ever. An elite lunges in between.

#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

SPRITE(spr_fencer_idle);
SPRITE(spr_fencer_stun);
SPRITE(spr_fencer_scared);
SPRITE(spr_fencer_chargestart);
SPRITE(spr_fencer_charge);
SPRITE(spr_fencer_rage);
SPRITE(spr_fencer_dead);
SPRITE(spr_fencer_palette);

constexpr double sight_across = 400, sight_down = 60;
constexpr double run_speed = 5, hop = -7;
constexpr double lunge_speed = 12, lunge_begins = 7;  // after that frame of his rage

struct obj_fencer : obj_baddie {
    OBJECT(obj_fencer, obj_baddie)
    obj_fencer() {
        wear({.walk = spr_fencer_idle,
              .stun = spr_fencer_stun,
              .scared = spr_fencer_scared,
              .rage = spr_fencer_rage,
              .dead = spr_fencer_dead});
        spr_palette = spr_fencer_palette;
        elite_colors = true;
        hp = 3;
        movespeed = 0;
        weapon = walkspr;
        armed_in = charge;
    }

    void create() override {}  // looks where he was put to look

    void stride() override { hsp = 0; }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        if (is_near(*this, player, sight_across, sight_down)) {
            if (elite && ragebuffer <= 0 && is_any(state, walk, charge))
                start_rage(*this, player, ragespr);
            else if (state == walk && grounded && player.x != x)
                start_charge();
        }
        if (is_any(state, stun, walk)) movespeed = 0;
        if (ended(*this, spr_fencer_chargestart)) sprite_index = spr_fencer_charge;
    }

    void start_charge() {
        state = charge;
        movespeed = run_speed;
        vsp = hop;
        grounded = false;
        show(*this, spr_fencer_chargestart);
    }

    void charging() override {
        charge_to_and_fro(*this);
        if (!grounded) hsp = 0;
    }

    void raging() override {
        hsp = image_index > lunge_begins ? lunge_speed * image_xscale : 0;
        if (on_last_frame()) start_charge();
    }
};

}  // namespace

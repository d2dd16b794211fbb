// Knights patrol with the fork held out. An elite lowers it and storms at whoever stands before it. The ghost
// of one is beyond the reach of fists and bullets.

#include "game/common/global.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

SPRITE(spr_forknight_walk);
SPRITE(spr_forknight_idle);
SPRITE(spr_forknight_turn);
SPRITE(spr_forknight_stun);
SPRITE(spr_forknight_scared);
SPRITE(spr_forknight_ragestart);
SPRITE(spr_forknight_rageloop);
SPRITE(spr_forknight_dead);
SPRITE(spr_ghostknight_walk);
SPRITE(spr_ghostknight_turn);
SPRITE(spr_ghostknight_scared);

constexpr double rage_frames = 50, rage_pause = 100;
constexpr double storm_speed = 3;  // and more with the heat
constexpr double crash_stun = 100;

struct obj_forknight : obj_baddie {
    OBJECT(obj_forknight, obj_baddie)
    obj_forknight() {
        wear({.walk = spr_forknight_walk,
              .idle = spr_forknight_idle,
              .turn = spr_forknight_turn,
              .stun = spr_forknight_stun,
              .scared = spr_forknight_scared,
              .rage = spr_forknight_ragestart,
              .dead = spr_forknight_dead});
        weapon = walkspr;
        turnstart = is_controllable = elite_colors = true;
        rages = {.across = 400, .only_ahead = true};
    }

    void create() override {
    }  // turns round with its first step, and then it looks to where players come from

    void turn_round() override {
        parent::turn_round();
        show_once(turnspr);
    }

    void look_for_trouble() override {
        parent::look_for_trouble();
        if (state != rage) ragedash = rage_frames;
    }

    void raging() override {
        hsp = 0;
        if (--ragedash <= 0) {
            ragebuffer = rage_pause;
            return walk_on();
        }
        if (sprite_index == ragespr) {
            if (on_last_frame()) show(*this, spr_forknight_rageloop);
            return;
        }
        hsp = image_xscale * (storm_speed + global.baddiespeed);
        if (!rams_wall(*this)) return;
        crash(*this, crash_stun, 5, 8);
        ragebuffer = 0;
    }

    double ragedash = rage_frames;  // left of its rage
};

struct obj_ghostknight : obj_forknight {
    OBJECT(obj_ghostknight, obj_forknight)
    obj_ghostknight() {
        wear({.walk = spr_ghostknight_walk,
              .turn = spr_ghostknight_turn,
              .scared = spr_ghostknight_scared,
              .dead = spr_ghostknight_scared});
        hp = 2;
        image_alpha = 0.5;
        untouchable = crushproof = true;
        parryable = shakestun = elite_colors = false;
        rages = {};
    }
};

}  // namespace

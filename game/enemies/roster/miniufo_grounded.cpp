// A saucer that has come down. It lands, walks about and shoots at whom it sees.

#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"

namespace {

// Runs a walker that has to reach the ground first. While it is in walk, run_state asks
// is_coming_down, and only a false from there lets the parent run that state. The picture is the
// record of progress: fall, then landing, then walk. For its shots the type supplies the numbers
// in the constructor, a veto in dares and the bullet in release.
SPRITE(spr_ufogrounded_walk);
SPRITE(spr_ufogrounded_idle);
SPRITE(spr_ufogrounded_fall);
SPRITE(spr_ufogrounded_land);
SPRITE(spr_ufogrounded_stun);
SPRITE(spr_ufogrounded_scared);
SPRITE(spr_ufogrounded_shoot);
SPRITE(spr_ufogrounded_dead);
SPRITE(spr_ufogrounded_bullet);
SPRITE(spr_ufogrounded_bulletdestroy);

constexpr double creeps_after = 11;  // frame of its landing

struct obj_ufobullet : obj_enemybullet {
    OBJECT(obj_ufobullet, obj_enemybullet)
    obj_ufobullet() { sprite_index = spr_ufogrounded_bullet; }

  protected:
    void hit_wall() override {
        instance_create<obj_balloonpop>(x, y).sprite_index = spr_ufogrounded_bulletdestroy;
        instance_destroy(*this);
    }
};

struct obj_miniufo_grounded : obj_baddie {
    OBJECT(obj_miniufo_grounded, obj_baddie)
    obj_miniufo_grounded() {
        wear({.walk = spr_ufogrounded_walk,
              .idle = spr_ufogrounded_idle,
              .stun = spr_ufogrounded_stun,
              .scared = spr_ufogrounded_scared,
              .dead = spr_ufogrounded_dead});
        turner = true;
        attack = {.across = 400, .down = 20, .sprite = spr_ufogrounded_shoot};
        throws = {.throw_frame = 13, .reset_timer = 100};
    }

    void run_state() override {
        // Other states skip the question, since is_coming_down would replace their picture in the
        // air.
        if (state != actor_state::walk || !is_coming_down()) parent::run_state();
    }

    bool is_coming_down() {
        // Tested before the landing, so losing the ground during it, or on a walk, starts the fall
        // over.
        if (!grounded) sprite_index = spr_ufogrounded_fall;
        if (sprite_index == spr_ufogrounded_fall) {
            hsp = 0;
            if (grounded) show(*this, spr_ufogrounded_land);
            return true;
        }
        if (sprite_index != spr_ufogrounded_land) return false;
        // hsp is still 0 from the fall; past frame 11 it creeps 1 pixel a step the way it faces.
        if (image_index > creeps_after) hsp = image_xscale;
        if (on_last_frame()) show(*this, walkspr);
        return true;
    }

    bool dares(const obj_player& target) const override { return !scr_solid_line(*this, target); }
    void release() override { make<obj_ufobullet>(8); }
};

}  // namespace

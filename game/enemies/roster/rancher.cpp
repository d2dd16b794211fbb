// A gunman who stands his ground. He leaves ghosts alone.

#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/sounds.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// The constructor hands sight range, shooting sprite and throw timing to the framework; dares then
// narrows down whom he shoots at, and release makes the bullet, which leaves a casing behind when
// it is destroyed.
SPRITE(spr_ranch_idle);
SPRITE(spr_ranch_stun);
SPRITE(spr_ranch_scared);
SPRITE(spr_ranch_shoot);
SPRITE(spr_ranch_dead);
SPRITE(spr_rancher_bullet);

struct obj_rancher_bullet : Shot {
    OBJECT(obj_rancher_bullet, Shot)
    obj_rancher_bullet() {
        drawn_as(*this, spr_rancher_bullet);
        spd = 6;
    }
    void create() override { leave_trail(); }
    void destroyed() override {
        auto& casing = instance_create<obj_rancherbullet_debris>(x, y);
        casing.image_xscale = image_xscale;
        // The casing flies out backwards and up: a bullet with image_xscale 1 gives it an hsp of
        // -4.
        casing.hsp = -4 * image_xscale;
        casing.vsp = random_range(-6, -3);
    }
};

struct obj_rancher : obj_baddie {
    OBJECT(obj_rancher, obj_baddie)
    obj_rancher() {
        wear({.walk = spr_ranch_idle,
              .stun = spr_ranch_stun,
              .scared = spr_ranch_scared,
              .dead = spr_ranch_dead});
        hp = 2;
        movespeed = 0;
        attack = {.across = 400, .down = 100, .sprite = spr_ranch_shoot};
        throws = {.throw_frame = 10, .reset_timer = 100};
    }

    void create() override {}  // looks where he was put to look

    bool dares(const obj_player& target) const override {
        // Fright is read from the sprite, not the state: as long as the scared sprite is on him he
        // holds his fire.
        return sprite_index != scaredspr && !is_any(target.state, ghost, ghostpossess) &&
               !scr_solid_line(*this, target);
    }
    void release() override {
        make<obj_rancher_bullet>(6, 26);
        // The bullet is made in either case; the camera decides only about the sound.
        if (point_in_camera(x, y, view())) scr_soundeffect(sfx_ranchershot);
    }
};

}  // namespace

// Stands there like an enemy and goes off like a bomb.

#include "game/enemies/framework/explosives.h"

#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/ice.h"
#include "game/level_objects/sounds.h"
#include "game/level_objects/spikes.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_heavybomb);
SPRITE(spr_heavybomb_stun);

struct obj_heavybomb : obj_baddie {
    OBJECT(obj_heavybomb, obj_baddie)
    obj_heavybomb() {
        wear({.walk = spr_heavybomb, .stun = spr_heavybomb_stun, .dead = spr_heavybomb});
        movespeed = 0;
        brave = true;
        sees_stars = false;
    }

    void run_state() override {
        parent::run_state();
        if (state == actor_state::walk) state = actor_state::idle;
    }

    void destroyed() override { instance_create<obj_heavyexplosion>(x, y); }
};

template <class Thing>
void blow_up(obj_heavyexplosion&, Thing& thing) {
    instance_destroy(thing);
}
const OnTouch<obj_heavyexplosion, obj_destructibles> blows_up1(blow_up);
const OnTouch<obj_heavyexplosion, obj_metalblock> blows_up2(blow_up);
const OnTouch<obj_heavyexplosion, obj_ratblock> blows_up3(blow_up);
const OnTouch<obj_heavyexplosion, obj_shotgunblock> blows_up4(blow_up);
const OnTouch<obj_heavyexplosion, obj_tntblock> blows_up5(blow_up);
const OnTouch<obj_heavyexplosion, obj_iceblock_breakable> blows_up6(blow_up);
const OnTouch<obj_heavyexplosion, obj_spike> blows_up7(blow_up);
const OnTouch<obj_heavyexplosion, obj_baddie> blows_up8(blow_up);

}  // namespace

// It drowns out the blocks.
void obj_heavyexplosion::create() {
    parent::create();
    for (Sound sound : {sfx_breakblock1, sfx_breakblock2, sfx_breakmetal}) audio::stop(sound);
}

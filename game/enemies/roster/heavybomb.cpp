// Stands there like an enemy and goes off like a bomb.

#include "game/enemies/framework/explosives.h"

#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/breaking.h"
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
        walks = false;
        brave = true;
        sees_stars = false;
    }

    // The blast hangs on its destruction, so whatever destroys it sets it off, and nothing else
    // needs to know that it is a bomb.
    void destroyed() override { instance_create<obj_heavyexplosion>(x, y); }
};

template <class... Things>
struct BlowsUp {
    // Makes one BrokenBy rule for each type in the list. To let the blast break something more,
    // add its type below.
    BlowsUp() { (BrokenBy<Things, obj_heavyexplosion>(), ...); }
};
const BlowsUp<obj_destructibles, obj_metalblock, obj_ratblock, obj_shotgunblock, obj_tntblock,
              obj_iceblock_breakable, obj_spike, obj_baddie>
    whatever_stands_there;

}  // namespace

// It drowns out the blocks.
void obj_heavyexplosion::create() {
    parent::create();
    // Only what is already playing falls silent. A block that breaks later can still be heard.
    for (Sound sound : {sfx_breakblock1, sfx_breakblock2, sfx_breakmetal}) audio::stop(sound);
}

// Whoever steps on a mine has until the end of its animation to get away.

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/sounds.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_mine);

// image_speed doubles as the state: 0 is a mine that waits, and anything above is one that was
// stepped on.
struct obj_mine : Instance {
    OBJECT(obj_mine, Instance)
    obj_mine() { drawn_as(*this, spr_mine, -5, 0); }

    void room_start() override {
        if (remembers(global.saveroom, *this)) instance_destroy(*this);
    }
    void step() override {
        if (image_speed > 0 && on_last_frame()) instance_destroy(*this);
    }
    void destroyed() override {
        // A mine that room_start removes comes through here too. Its id is already in the list, so
        // it goes without a second explosion.
        if (remembers(global.saveroom, *this)) return;
        instance_create<obj_canonexplosion>(x, y);
        global.saveroom.push_back(id());
    }
};

const OnTouch<obj_mine, obj_player> stepped_on([](obj_mine& mine, obj_player&) {
    // Only the first touch starts the countdown; staying on the mine neither restarts it nor
    // repeats the sound.
    if (mine.image_speed > 0) return;
    scr_soundeffect(sfx_kick);
    mine.image_speed = 0.35;
});

}  // namespace

// What stops a train. Whoever runs at it tears it off.

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/level_objects/blocks.h"
#include "runtime/game.h"
#include "runtime/random.h"
#include "runtime/room.h"

namespace {

SOUND(sfx_machslide);
SOUND(sfx_breakmetal);

constexpr int halts_for = 200, flies_every = 5;       // frames
constexpr double slower = 0.25;                       // the land outside, a frame
constexpr double shake = 24, shake_fades = 7;         // pixels, and how many fewer a second
constexpr double behind = 60, least = 24, most = 34;  // what flies on comes from there, and overtakes runners
constexpr double highest = 380, lowest = 120, rises = -9;  // above the lower edge of the view

// The land comes to a halt, and whatever wasn't tied down flies on.
struct obj_haltingtrain : Marker {
    OBJECT(obj_haltingtrain, Marker)
    void create() override {
        camera_shake(shake, shake_fades);
        scr_soundeffect(sfx_breakmetal);
        scr_soundeffect(sfx_machslide);
    }
    void step() override {
        for (Layer& layer : room::layers()) layer.hspeed = Approach(layer.hspeed, 0, slower);
        if (loose && left % flies_every == 0) {
            const View& seen = view();
            debris_record& piece =
                create_debris(seen.x - behind, seen.y + seen.height - random_range(lowest, highest), loose);
            piece.hsp = random_range(least, most);
            piece.vsp = random_range(rises, 0);
        }
        if (--left <= 0) instance_destroy(*this);
    }

    Sprite loose;

  private:
    int left = halts_for;
};

struct obj_emergencybrake : obj_destructibles {
    OBJECT(obj_emergencybrake, obj_destructibles)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("loose", loose);
    }
    void room_start() override {
        if (remembers(global.saveroom, *this))
            for (Layer& layer : room::layers()) layer.hspeed = 0;
        parent::room_start();
    }

  protected:
    void broken() override {
        parent::broken();
        instance_create<obj_haltingtrain>(x, y).loose = loose;
    }

  private:
    Sprite loose;  // a frame for each thing that flies past
};

}  // namespace

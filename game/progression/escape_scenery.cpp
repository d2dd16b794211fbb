// What a room shows of the escape

#include <string>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/placed.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/effects/effects.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/log.h"
#include "runtime/random.h"

namespace {

SPRITE(spr_minipillarwoke);
SPRITE(spr_minipillarsleep);
SPRITE(spr_siren);
SPRITE(spr_exitdoorsign);
SPRITE(spr_panicdebris);
SPRITE(spr_plusseconds);

constexpr int rain_pause = 5;    // frames
constexpr double asleep = 0.35;  // how much is seen of a pillar that stops nobody

// Small pillars are walls while they are awake. Those that sleep are still seen.
struct MiniPillar : obj_solid {
    OBJECT(MiniPillar, obj_solid)
    explicit MiniPillar(bool wakes_in_escape = true) : wakes_in_escape(wakes_in_escape) {
        drawn_as(*this, spr_minipillarwoke);
    }
    void create() override { step(); }
    void step() override {
        const bool awake = global.panic == wakes_in_escape || room::current() == rm_editor;
        sprite_index = awake ? spr_minipillarwoke : spr_minipillarsleep;
        mask_index = awake ? spr_minipillarwoke : spr_masknull;
        // A way may lead right into it: whoever arrives there isn't walled in.
        if (awake && place_meeting<obj_player>(*this, x, y)) mask_index = spr_masknull;
        image_alpha = awake ? 1 : asleep;
    }

  private:
    bool wakes_in_escape;
};

struct obj_minipillar : MiniPillar {
    OBJECT(obj_minipillar, MiniPillar)
};
struct obj_reverseminipillar : MiniPillar {
    OBJECT(obj_reverseminipillar, MiniPillar)
    obj_reverseminipillar() : MiniPillar(false) {}
};

struct obj_siren : Instance {
    OBJECT(obj_siren, Instance)
    obj_siren() { drawn_as(*this, spr_siren, 0, 0); }
    void step() override {
        image_speed = global.panic ? 0.5 : 0;
        if (!global.panic) image_index = 0;
    }
    // Its first frame is for quiet times: a face that sleeps until then doesn't nod off again.
    void animation_end() override { image_index = image_number() > 1; }
};

struct obj_exitdoorsign : Instance {
    OBJECT(obj_exitdoorsign, Instance)
    obj_exitdoorsign() { drawn_as(*this, spr_exitdoorsign, 3); }  // behind what there is to take
    void create() override { step(); }
    void step() override { visible = global.panic; }
};

// Shakes pieces loose all over the room. In the rooms that are entered from then on, the backgrounds have
// changed, too: one called bg_town becomes bg_town_escape, if there is a sprite of that name.
struct obj_panicdebris : Marker {
    OBJECT(obj_panicdebris, Marker)
    void room_start() override {
        if (!global.panic || !facts_of(room::current()).changes_for_escape()) return;
        for (Layer& layer : room::layers())
            if (const Sprite changed = find_sprite(concat(layer.sprite.name(), "_escape")))
                layer.sprite = changed;
    }
    void alarm_rings(int) override {
        alarm[0] = rain_pause;
        create_debris(random_range(0, room::width()), 10, spr_panicdebris);
    }
    void step() override {
        if (!global.panic)
            alarm[0] = -1;
        else if (alarm[0] < 0)
            alarm[0] = rain_pause;
    }
};

struct obj_plusseconds : Instance {
    OBJECT(obj_plusseconds, Instance)
    obj_plusseconds() {
        drawn_as(*this, spr_plusseconds, -100);
        vspeed = -2;
    }
    void create() override { alarm[0] = 60; }
    void alarm_rings(int) override { instance_destroy(*this); }
};

}  // namespace

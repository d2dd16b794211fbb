// What a room may hold besides an elite

#include "game/bosses/elite/marble.h"
#include "game/combat/junk.h"
#include "game/common/collision.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/player/moves.h"
#include "game/progression/hallways.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_videzedadbomb);
SPRITE(spr_videzedad_charge);

// The boss's type is local to another source file, so he is found by the name of his kind. The
// static looks that name up once, at the first call. Callers test the result, as he may not be
// there.
const Instance* videzedad() {
    static const Kind kind = find_kind("obj_videzedad");
    return first(kind);
}

// Rolls at the player, after a moment in which it can be seen
struct obj_videzedadbomb : Actor {
    OBJECT(obj_videzedadbomb, Actor)
    obj_videzedadbomb() { drawn_as(*this, spr_videzedadbomb); }
    void create() override {
        constexpr int seen_for = 50;
        if (player1().x < x) image_xscale = -1;
        instance_create<obj_bangeffect>(x, y);
        // Until this alarm rings, step() returns at once: for 50 steps the bomb neither rolls nor
        // strikes.
        alarm[0] = seen_for;
    }
    void room_start() override { instance_destroy(*this); }
    void alarm_rings(int) override { drop = true; }
    void step() override {
        constexpr double rolls = 5;
        if (!drop) return;
        // In the air this leaves hsp as it is. The test for a player comes after the move, so it
        // sees where the bomb is now.
        if (grounded) hsp = rolls * image_xscale;
        scr_collide(*this);
        const bool strikes = touches<obj_player>(*this);
        if (strikes) instance_create<obj_bombexplosion>(x, y);
        if (strikes || touches<obj_hallway>(*this)) instance_destroy(*this);
    }

    bool drop = false;
};

struct obj_pepperbombspawner : Marker {
    OBJECT(obj_pepperbombspawner, Marker)
    static constexpr int pause = 500;
    void room_start() override { alarm[0] = pause; }
    void alarm_rings(int) override {
        instance_create<obj_videzedadbomb>(x, y);
        // An alarm rings once, so it is set again here: another bomb every 500 steps, until step()
        // finds the boss gone.
        alarm[0] = pause;
    }
    void step() override {
        if (!videzedad()) instance_destroy(*this);
    }
};

struct obj_videzedaddestroyable : obj_destructibles {
    OBJECT(obj_videzedaddestroyable, obj_destructibles)
    void broken() override {
        drop_debris(*this, 4, spr_destroyabledebris);
        add_break_sound();
        if (Layer* layer = room::layer("Tiles_1")) scr_destroy_tile(x, y, *layer);
    }
};

// The air before him when he charges
struct obj_videzedadcharge : Instance {
    OBJECT(obj_videzedadcharge, Instance)
    obj_videzedadcharge() { drawn_as(*this, spr_videzedad_charge); }
    void step() override {
        const Instance* boss = videzedad();
        // Lasts as long as the boss shows his charging sprite. This test must come first, as the
        // lines below read him.
        if (!boss || boss->sprite_index != spr_videzedad_charge) return instance_destroy(*this);
        image_xscale = double(boss->image_xscale);
        // With the boss at 200 and facing left, image_xscale is -1 and this stands at 165.
        x = boss->x + 35 * image_xscale;
        y = boss->y + 20;
    }
};

// Stays in the air, wherever it is let go
struct obj_pepjunk : obj_junk {
    OBJECT(obj_pepjunk, obj_junk)
    void step() override {
        // Cleared ahead of the parent's step, so that speed left from a throw or a fall is gone
        // before it runs.
        hsp = vsp = 0;
        parent::step();
    }
};

}  // namespace

// What wakes the monsters of the haunted level, and what opens when they wake. Its guards do it, too: see
// guards.cpp.

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/roster/monsters.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/backgrounds.h"
#include "game/transformations/fire.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Everything here leads to scr_monster_activate, which wakes all monsters, opens all gates and
// changes the background. A player who steps on a sound trap calls it at once; a pineapple
// monster, which a zone puts in the room during the escape, calls it when its animation has run
// out. A gate sets up its solid wall at the start of the room, removes it in open, and then slides
// up in step.
SPRITE(spr_monstergate);
SPRITE(spr_soundtrap);
SPRITE(spr_monsterpineapple1);
SPRITE(spr_monsterpineapple2);
SPRITE(spr_monsterpineapple3);

constexpr double fright = -21;
constexpr double gate_speed = 12, shut_depth = 107, open_depth = 110;

// Rises when the monsters wake, and is shut again on the next visit
struct obj_monstergate : Instance {
    OBJECT(obj_monstergate, Instance)
    obj_monstergate() { drawn_as(*this, spr_monstergate, shut_depth, 0); }
    void room_start() override;
    void step() override;

    void open();

  private:
    Ref<obj_solid> solidID;
    bool active = false;
};

// A floor that frightens whoever steps on it. The scream is heard.
struct obj_soundtrap : Instance {
    OBJECT(obj_soundtrap, Instance)
    obj_soundtrap() { drawn_as(*this, spr_soundtrap); }
};

struct obj_pineapplemonsterzone : Marker {
    OBJECT(obj_pineapplemonsterzone, Marker)
    void room_start() override {
        // Outside the escape the zone removes itself as the room starts, so nothing is left to
        // touch.
        if (!global.panic) instance_destroy(*this);
    }
};

}  // namespace

void scr_monster_activate() {
    with<obj_monster>([](obj_monster& monster) { monster.wake(); });
    with<obj_monstergate>([](obj_monstergate& gate) { gate.open(); });
    warbg_init();
}

namespace {

const OnTouch<obj_soundtrap, obj_player> frightens([](obj_soundtrap&, obj_player& player) {
    // A player who is already burning does not set the trap off, or his run would be replaced by
    // the fright.
    if (!is_within_reach(player) || player.state == fireass) return;
    scream(player);
    jump_in_fright(player, fright);
    scr_monster_activate();
});

void obj_monstergate::room_start() { solidID = create_over<obj_solid>(*this); }

void obj_monstergate::open() {
    // Monsters can be woken many times in one visit, but the wall and the animation are dealt with
    // only the first time.
    if (active) return;
    active = true;
    if (obj_solid* wall = solidID.get()) instance_destroy(*wall);
    image_speed = 0.35;
    depth = open_depth;
}

void obj_monstergate::step() {
    // It stops exactly one sprite height above its start. For a height of 100 that takes eight
    // steps of 12 and a last one of 4.
    if (active) y = Approach(y, ystart - sprite_height(), gate_speed);
}

// In the escape, a small passer-by

const OnTouch<obj_pineapplemonsterzone, obj_player> passes([](obj_pineapplemonsterzone& zone, obj_player&) {
    // While one is about, the zone stays and waits; it is used up only when it has made its own.
    if (instance_exists<obj_pineapplemonster>()) return;
    const Box box = zone.bbox();
    instance_create<obj_pineapplemonster>((box.left + box.right) / 2.0, (box.top + box.bottom) / 2.0);
    instance_destroy(zone);
});

}  // namespace

obj_pineapplemonster::obj_pineapplemonster() {
    drawn_as(*this, spr_monsterpineapple1);
    show_another();
}

// The draw is from all three, so the same picture may come up again.
void obj_pineapplemonster::show_another() {
    show(*this, choose(spr_monsterpineapple1, spr_monsterpineapple2, spr_monsterpineapple3));
}

void obj_pineapplemonster::animation_end() {
    instance_destroy(*this);
    scr_monster_activate();
}

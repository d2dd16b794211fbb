// A sign warns of them, and whoever touches it lets them out of the water. They dash to and fro after player
// 1, unless they have smelled a ham.

#include <cmath>

#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Lets fish out of the water and has them chase. Touching a sign makes one fish at each spawn
// marker with the same trigger, already in the leaping state. The leap carries it up through
// solids until it lands, and walk_on then hands it to dash, which turns it after its prey. The
// fish moves itself by calling scr_collide in both states, and its afterimages come from an alarm
// that sets itself again.
SPRITE(spr_piraneapplewater);
SPRITE(spr_piraneappleattack);
SPRITE(spr_piraneapple_dead);
SPRITE(spr_piraneapple_sign);
SPRITE(spr_ham);

constexpr double top_speed = 18, speeds_up = 1, slows_down = 0.5, hop = -5;
constexpr double out_of_water = -11;
constexpr double smells_across = 400, smells_down = 20;
constexpr int trail_pause = 10, blink = 3;

// Borrows a state that run_state handles here, before the parent can see it.
constexpr auto leaping = transitioncutscene;

struct obj_ham : Instance {  // is all that can distract them
    OBJECT(obj_ham, Instance)
    obj_ham() { drawn_as(*this, spr_ham); }
};

struct obj_piraneapple : obj_baddie {
    OBJECT(obj_piraneapple, obj_baddie)
    obj_piraneapple() {
        wear({.walk = spr_piraneappleattack, .dead = spr_piraneapple_dead});
        movespeed = 2;
        grounded = use_collision = false;
        untouchable = brave = swims = true;
    }

    void create() override {
        // The first ring has to be set here; each later one is set by the ring before it. In the
        // editor there is no trail.
        if (room::current() != rm_editor) alarm[trail] = trail_pause;
    }
    void room_start() override {
        if (remembers(global.baddieroom, *this)) instance_destroy(*this);
    }
    void alarm_rings(int which) override {
        if (which != trail) return parent::alarm_rings(which);
        create_afterimage(x, y, sprite_index, image_index).xscale = image_xscale;
        // On land it blinks, 3 out of every 10; in the leap it leaves afterimages without
        // flashing.
        flash = state == walk;
        alarm[flash_ends] = blink;
        alarm[trail] = trail_pause;
    }

    void run_state() override {
        wallproof = state == leaping;
        if (state == leaping)
            leap();
        else if (state == walk)
            dash();
        else
            parent::run_state();
    }

    void look_for_trouble() override {
        if (!hitboxcreate) strike_out(*this);
    }

    // While inside a solid it is lifted 11 pixels a call by hand, since the early return skips
    // scr_collide. Once clear, it keeps that upward speed and moves by the normal collision until
    // it is grounded.
    void leap() {
        sprite_index = spr_piraneapplewater;
        if (touches<obj_solid>(*this)) {
            vsp = out_of_water;
            y += vsp;
            return;
        }
        scr_collide(*this);
        if (grounded) walk_on();
    }

    // Facing away from its prey it brakes by 0.5 a call and turns only at a standstill, so from 18
    // it overshoots for 36 calls. Otherwise it gains 1 a call up to 18. At exactly the prey's x
    // the sign is 0, and it keeps speeding up.
    void dash() {
        const Instance& prey = find_prey();
        if (sign(prey.x - x) == -image_xscale) {
            movespeed = Approach(movespeed, 0, slows_down);
            if (movespeed <= 0) face(*this, prey);
        } else if (movespeed < top_speed) {
            movespeed += speeds_up;
        }
        hsp = movespeed * image_xscale;
        // Each landing becomes another hop, so it bounces along as it dashes.
        if (grounded && vsp > 0) vsp = hop;
        scr_collide(*this);
    }

    // A ham has to be near only once: it stays the bait at any distance until it is gone, and then
    // player 1 is the prey again.
    const Instance& find_prey() {
        if (!bait)
            if (auto* smelled = first<obj_ham>();
                smelled && is_near(*this, *smelled, smells_across, smells_down))
                bait = *smelled;
        return bait ? *bait : static_cast<const Instance&>(player1());
    }

    // Who was let out by a sign was never there.
    void destroyed() override {
        if (!released) parent::destroyed();
    }

    // Set by the sign; makes destroyed skip the parent's handling.
    bool released = false;
    Ref<Instance> bait;

  private:
    enum { trail = 5 };
};

const OnTouch<obj_piraneapple, obj_baddiecollisionbox> knocked_out([](obj_piraneapple& fish,
                                                                      obj_baddiecollisionbox& box) {
    // A baddie's box knocks it out only while that baddie is thrown; the box may also belong to
    // nobody.
    if (box.baddieID && box.baddieID->thrown) instance_destroy(fish);
});
const OnTouch<obj_piraneapple, obj_shotgunbullet> shot([](obj_piraneapple& fish, obj_shotgunbullet& bullet) {
    instance_destroy(fish);
    // A pistol bullet is spent on the fish, others fly on.
    if (bullet.pistol) instance_destroy(bullet);
});

struct obj_piraneapple_spawn : Marker {
    OBJECT(obj_piraneapple_spawn, Marker)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }

    // Matches the default of the sign, so a pair left without settings belongs together.
    double trigger = 1;
};

struct obj_piraneapple_sign : Instance {
    OBJECT(obj_piraneapple_sign, Instance)
    obj_piraneapple_sign() { drawn_as(*this, spr_piraneapple_sign, 4); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }

    void warn() {
        // A player may touch the sign for many steps in a row; without this, each would let out
        // more fish.
        if (active) return;
        active = true;
        with<obj_piraneapple_spawn>([this](const obj_piraneapple_spawn& spot) {
            if (spot.trigger != trigger) return;
            auto& fish = instance_create<obj_piraneapple>(spot.x, spot.y);
            // Set right after creation, so that its first run_state leaps and does not dash.
            fish.state = leaping;
            fish.released = true;
        });
    }

    double trigger = 1;
    bool active = false;  // has been touched
};

const OnTouch<obj_piraneapple_sign, obj_player> touched([](obj_piraneapple_sign& sign, obj_player&) {
    sign.warn();
});

}  // namespace

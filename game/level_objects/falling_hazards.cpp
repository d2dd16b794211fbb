// What comes down on players: a crusher that waits for them, and icicles that the escape shakes loose

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/sounds.h"
#include "game/player/coop.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_thwompsleep);
SPRITE(spr_thwompattackfall);
SPRITE(spr_thwompattackland);
SPRITE(spr_crushershockwave);
SPRITE(spr_icicle);

struct obj_thwomp : Actor {
    OBJECT(obj_thwomp, Actor)
    obj_thwomp() {
        drawn_as(*this, spr_thwompsleep);
        grav = 0;
    }

    void step() override {
        // The exact comparison holds because Approach() ends on ystart itself. Away from it,
        // falling, lying or rising, the thwomp looks for nobody.
        if (y == ystart && sees_somebody()) {
            vsp = 10;
            turn(falls);
        }
        if (phase == falls && grounded) {
            camera_shake(20, 40);
            vsp = 0;
            turn(lies);
            image_index = 0;
            scr_soundeffect(sfx_breakmetal);
        } else if (phase == lies && on_last_frame()) {
            // Rising begins only when the landing animation has run out. Down it goes 10 a step
            // and up 2, so a drop of 300 takes 30 steps and the way back 150.
            turn(hangs);
            gobackup = true;
        }
        if (gobackup) y = Approach(y, ystart, 2);
        if (y == ystart) gobackup = false;
        scr_collide(*this);
    }

  private:
    enum Phase { hangs, falls, lies };
    void turn(Phase next) {
        // Indexed by Phase, so the order must be the same as in the enum.
        const Sprite faces[] = {spr_thwompsleep, spr_thwompattackfall, spr_thwompattackland};
        if (sprite_index == faces[phase]) sprite_index = faces[next];  // in a sprite of its own it stays
        phase = next;
    }
    bool sees_somebody() const {
        return any_player([this](const obj_player& player) {
            // From (400, 100) it sees a player at (300, 400), but not one at (250, 400), whose
            // distance is exactly 150, nor one level with it.
            return std::abs(player.x - x) < 150 && player.y > y && player.y < y + 500;
        });
    }

    Phase phase = hangs;
    bool gobackup = false;
};

const OnTouch<obj_thwomp, obj_player> crushes([](obj_thwomp& self, obj_player& player) {
    scr_hurtplayer(player, self);
});
const OnTouch<obj_thwomp, obj_baddie> crushes_enemies([](obj_thwomp&, obj_baddie& enemy) {
    if (!enemy.crushproof) instance_destroy(enemy);
});

// What a landing sends along the floor. Its maker mirrors one that runs to the left.
struct obj_crushershockwave : Actor {
    OBJECT(obj_crushershockwave, Actor)
    obj_crushershockwave() {
        drawn_as(*this, spr_crushershockwave, 0, 0.5);
        movespeed = 3;
    }
    void step() override {
        // Mirroring doesn't turn it: one that runs to the left needs a negative movespeed.
        x += movespeed;
        if (scr_solid(*this, x, y) || !scr_solid(*this, x, y + 1)) instance_destroy(*this);
    }
};

struct obj_icicle : Instance {
    OBJECT(obj_icicle, Instance)
    obj_icicle() { drawn_as(*this, spr_icicle); }
    void step() override {
        y += 5;
        if (touches<obj_solid>(*this)) instance_destroy(*this);
    }
    void outside_room() override { instance_destroy(*this); }
};

const OnTouch<obj_icicle, obj_player> pierces([](obj_icicle& self, obj_player& player) {
    scr_hurtplayer(player, self);
});

struct obj_icicle_spawner : Marker {
    OBJECT(obj_icicle_spawner, Marker)
    void step() override {
        // Before the escape the left side is already true, so delay isn't counted down. After that
        // the first icicle falls in the 100th step, and the others follow 300 steps apart.
        if (!global.panic || --delay > 0) return;
        instance_create<obj_icicle>(x, y);
        delay = 300;
    }

  private:
    int delay = 100;
};

}  // namespace

// An archer. Its arrow flies through walls; an elite's even turns after its player for a while.

#include "game/combat/hitboxes.h"
#include "game/combat/hurtbox.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/player/coop.h"
#include "runtime/collision.h"
#include "runtime/game.h"

namespace {

// Runs an archer that offers an attack against the players and, when its shot is let go, puts an
// arrow into the room. The arrow picks its player and its angle once, in create, and afterwards
// moves itself by adding to x and y; its step makes no collision test, so walls don't stop it. The
// archer hands its elite flag over only after make has returned, and the arrow reads it in step.
SPRITE(spr_archergoblin_walk);
SPRITE(spr_archergoblin_idle);
SPRITE(spr_archergoblin_stun);
SPRITE(spr_archergoblin_scared);
SPRITE(spr_archergoblin_shoot);
SPRITE(spr_archergoblin_dead);
SPRITE(spr_archergoblin_arrow);

struct obj_noisegoblin_arrow : obj_hurtbox {
    OBJECT(obj_noisegoblin_arrow, obj_hurtbox)
    obj_noisegoblin_arrow() { drawn_as(*this, spr_archergoblin_arrow); }

    void create() override {
        player = nearest_player(*this);
        image_angle = direction_of_shot(*this, *player);
        // Alarm 0 ends the turning after two seconds, alarm 1 ends the arrow itself. Leaving the
        // room can end it sooner.
        alarm[0] = 2 * game::frame_rate;
        alarm[1] = 250;
    }
    void alarm_rings(int which) override {
        turn = false;
        if (which == 0) return;
        instance_create<obj_genericpoofeffect>(x, y);
        instance_destroy(*this);
    }
    void step() override {
        if (elite && turn && player)
            image_angle = angle_rotate(image_angle, direction_of_shot(*this, *player), 1.5);
        hsp = lengthdir_x(speed, image_angle);
        vsp = lengthdir_y(speed, image_angle);
        x += hsp;
        y += vsp;
    }
    void outside_room() override { instance_destroy(*this); }
    void parried(const obj_parryhitbox& by) override {
        // With hsp 6 at x 100, a box at 120 turns it back (both signs are 1) and one at 90
        // doesn't. Once it has turned and step has renewed hsp, the signs differ, so the same box
        // can't turn it twice.
        if (sign(by.x - x) != sign(hsp)) return;  // it flies away already
        image_angle = point_direction(x, y, xstart, ystart);
        // Otherwise an elite's arrow would bend back towards its player on the next step.
        turn = false;
    }

    bool elite = false, turn = true;

  private:
    static constexpr double speed = 6;
    Ref<obj_player> player;
};

struct obj_noisegoblin : obj_baddie {
    OBJECT(obj_noisegoblin, obj_baddie)
    obj_noisegoblin() {
        wear({.walk = spr_archergoblin_walk,
              .idle = spr_archergoblin_idle,
              .stun = spr_archergoblin_stun,
              .scared = spr_archergoblin_scared,
              .dead = spr_archergoblin_dead});
        hp = 2;
        elite_colors = true;
        attack = {.across = 200, .down = 200, .sprite = spr_archergoblin_shoot};
        throws = {.throw_frame = 18, .reset_timer = 200};
    }

    void look_for_trouble() override {
        with_players([this](const obj_player& player) { attack_if_possible(*this, player); });
        // Only the look depends on this. The arrow aims for itself when it is created.
        if (sprite_index == spr_archergoblin_shoot) face(*this, nearest_player(*this));
    }
    bool dares(const obj_player& target) const override { return target.state != actor_state::bombpep; }
    void release() override { make<obj_noisegoblin_arrow>().elite = elite; }
};

}  // namespace

// Strolls. One with whoopass has something up its sleeve that comes out when it dies.

#include "game/combat/attacks.h"
#include "game/combat/hitboxes.h"
#include "game/combat/hurtbox.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/sounds.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

namespace {

// The sausageman himself strolls by the framework's rules; the rest is a chain that his death sets
// off if whoopass is set. leave_body makes an obj_whoop, which leaps up and destroys itself when
// it comes down again. Its end makes an obj_whoophand, which takes aim once, flies straight, then
// brakes, fades and is gone.
SPRITE(spr_sausageman_idle);
SPRITE(spr_sausageman_walk);
SPRITE(spr_sausageman_stun);
SPRITE(spr_sausageman_scared);
SPRITE(spr_sausageman_dead);
SPRITE(spr_sausageman_palette);
SPRITE(spr_whoop);
SPRITE(spr_whoophand);

// A hand that flies at where player 1 stood
struct obj_whoophand : obj_hurtbox {
    OBJECT(obj_whoophand, obj_hurtbox)
    obj_whoophand() { drawn_as(*this, spr_whoophand); }

    void create() override {
        // The only aiming it does: step never corrects the course, so a player who moves aside is
        // missed. Just a parry turns it later.
        head_for(direction_of_shot(*this, player1()));
        scr_soundeffect_randompitch(sfx_whoophand, 0.8, 1.2);
        // After 80 frames it begins to brake. The other alarm leaves an afterimage almost at once
        // and then every 10 frames, braking or not.
        alarm[0] = 80;
        alarm[1] = 1;
    }
    void alarm_rings(int which) override {
        if (which == 0) {
            stop = true;
        } else {
            auto& image = instance_create<obj_afterimage>(x, y);
            image.sprite_index = sprite_index;
            image.image_xscale = image_xscale;
            image.image_yscale = image_yscale;
            image.image_angle = image_angle;
            alarm[1] = 10;
        }
    }
    void step() override {
        if (hurtbuffer > 0) --hurtbuffer;
        // From 2 to 8 by 0.25 takes 24 frames; from 8 down to 0 by 0.5 takes 16.
        speed = stop ? Approach(speed, 0, 0.5) : Approach(speed, 8, 0.25);
        x += lengthdir_x(speed, image_angle);
        y += lengthdir_y(speed, image_angle);
        // Speed begins at 2, so 0 comes only after braking. From full alpha the fading then takes
        // about 20 frames.
        if (speed == 0) image_alpha -= 0.05;
        if (image_alpha <= 0) instance_destroy(*this);
    }
    void outside_room() override { instance_destroy(*this); }
    // The direction from the parry to the hand, that is, away from it. Speed and alarms run on
    // unchanged.
    void parried(const obj_parryhitbox& by) override { head_for(point_direction(by.x, by.y, x, y)); }

    double hurtbuffer = 10;  // until it hurts
    bool stop = false;

  private:
    void head_for(double direction) {
        image_angle = direction;
        // A sprite turned to the left would be upside down, so it is flipped: 180 gives -1, while
        // exactly 90 or 270 keep 1.
        image_yscale = direction > 90 && direction < 270 ? -1 : 1;
    }

    double speed = 2;
};

const OnTouch<obj_whoophand, obj_player> slaps([](obj_whoophand& hand, obj_player& player) {
    // Harmless for its first 10 steps, and again as soon as it brakes.
    if (hand.hurtbuffer <= 0 && !hand.stop) scr_hurtplayer(player, hand);
});

struct obj_whoop : Actor {
    OBJECT(obj_whoop, Actor)
    obj_whoop() {
        drawn_as(*this, spr_whoop);
        vsp = -11;
    }
    void step() override {
        // It starts with a vsp of -11, so ground under it at the start doesn't end it; it has to
        // be falling.
        if (grounded && vsp > 0) return instance_destroy(*this);
        scr_collide(*this);
    }
    void destroyed() override {
        create_particle(x, y, particle_genericpoof);
        instance_create<obj_whoophand>(x, y + 24);
    }
};

struct obj_sausageman : obj_baddie {
    OBJECT(obj_sausageman, obj_baddie)
    obj_sausageman() {
        wear({.walk = spr_sausageman_walk,
              .idle = spr_sausageman_idle,
              .stun = spr_sausageman_stun,
              .scared = spr_sausageman_scared,
              .dead = spr_sausageman_dead});
        spr_palette = spr_sausageman_palette;
        is_controllable = true;
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("whoopass", whoopass);
    }

    void room_start() override {
        parent::room_start();
        // In the constructor whoopass still has its default, so the colour is chosen here.
        if (!whoopass) recolor(1);
    }

    void leave_body() override {
        parent::leave_body();
        if (!whoopass) return;
        create_particle(x, y, particle_genericpoof);
        instance_create<obj_whoop>(x, y);
    }

    bool whoopass = false;
};

}  // namespace

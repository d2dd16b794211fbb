// A button makes the sprays with its trigger blow a cloud each, and fans send the clouds on.

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/placed.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_toxicbutton);
SPRITE(spr_toxicspray);
SPRITE(spr_toxiccloud);
SPRITE(spr_toxicfan);

struct obj_toxicfan : Instance {
    OBJECT(obj_toxicfan, Instance)
    obj_toxicfan() { drawn_as(*this, spr_toxicfan); }
};

struct obj_toxiccloud : Actor {
    OBJECT(obj_toxiccloud, Actor)
    obj_toxiccloud() { drawn_as(*this, spr_toxiccloud); }
    void step() override {
        // Moves without regard to walls and looks afterwards, so a cloud ends in the step in which
        // it gets into one.
        x += hsp;
        y += vsp;
        if (scr_solid(*this, x, y)) instance_destroy(*this);
    }
    void outside_room() override { instance_destroy(*this); }

    void be_blown_by(obj_toxicfan& fan) {
        if (fanID.get() == &fan) return;
        // Draws the cloud to the fan's origin by at most spd on each axis. With 20 pixels to go at
        // speed 6, the pull alone takes 6, 6, 6 and 2. Approach ends exactly on the target, which
        // is why the plain comparison below works.
        x = Approach(x, fan.x, spd);
        y = Approach(y, fan.y, spd);
        if (x != fan.x || y != fan.y) return;
        hsp = lengthdir_x(spd, fan.image_angle);
        vsp = lengthdir_y(spd, fan.image_angle);
        // Remembered only on arrival, or the pull would stop halfway. Another fan takes its place
        // here, after which the first can catch the cloud again.
        fanID = fan;
    }

    double spd = 6;

  private:
    Ref<obj_toxicfan> fanID;  // the last one, which doesn't catch it again
};

struct obj_toxicspray : Instance {
    OBJECT(obj_toxicspray, Instance)
    obj_toxicspray() { drawn_as(*this, spr_toxicspray); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
        with.field("spd", spd);
    }
    void blow() {
        // One cloud per spray at a time, so a press skips those whose cloud is still about.
        if (cloudID) return;
        // Mirroring turns both the starting point and the direction: with image_xscale at -1 and
        // spd at 8, the cloud starts 48 pixels to the left and flies at -8.
        auto& cloud = instance_create<obj_toxiccloud>(x + 48 * image_xscale, y);
        // Handed over as well as hsp, because fans use it to pull the cloud and to send it on.
        cloud.spd = spd;
        cloud.hsp = image_xscale * spd;
        cloudID = cloud;
    }

    double trigger = 0, spd = 8;
    Ref<obj_toxiccloud> cloudID;
};

struct obj_toxicbutton : Instance {
    OBJECT(obj_toxicbutton, Instance)
    obj_toxicbutton() { drawn_as(*this, spr_toxicbutton, 0, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }
    void step() override {
        with<obj_toxicspray>([&](const obj_toxicspray& spray) {
            // One matching spray without a cloud is enough to release the button. With two sprays
            // it comes up when the first cloud has gone, and the next press refills just that one.
            if (spray.trigger == trigger && !spray.cloudID) active = false;
        });
        // Frame 0 is the button up, frame 1 the button down.
        image_index = active;
    }
    void press() {
        if (active) return;
        with<obj_toxicspray>([&](obj_toxicspray& spray) {
            if (spray.trigger == trigger) spray.blow();
        });
        active = true;
    }

  private:
    double trigger = 0;
    bool active = false;
};

const OnTouch<obj_toxicbutton, obj_player> pressed([](obj_toxicbutton& self, obj_player&) { self.press(); });
const OnTouch<obj_toxiccloud, obj_toxicfan> blown([](obj_toxiccloud& cloud, obj_toxicfan& fan) {
    cloud.be_blown_by(fan);
});
const OnTouch<obj_toxiccloud, obj_player> poisons([](obj_toxiccloud& cloud, obj_player& player) {
    scr_hurtplayer(player, cloud);
});

}  // namespace

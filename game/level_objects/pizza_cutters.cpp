// A blade hangs on what it was placed on: an arm that turns, or an anchor that bobs.

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/placed.h"
#include "game/common/rooms.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/room.h"

namespace {

SPRITE(spr_pizzacutter1);
SPRITE(spr_pizzacutter2);
SPRITE(spr_pizzacutterthwomp1);

constexpr double reach = 120, bobs = 40;

struct obj_pizzacutter1 : Instance {
    OBJECT(obj_pizzacutter1, Instance)
    obj_pizzacutter1() { drawn_as(*this, spr_pizzacutter1, -2); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("spinspeed", spinspeed);
    }
    void step() override {
        // Arms stand still in the editor, where a blade would otherwise swing away from its place.
        if (room::current() != rm_editor) image_angle += spinspeed;
    }

  private:
    double spinspeed = 4;  // degrees per frame
};

struct obj_pizzacutterthwomp1 : Actor {
    OBJECT(obj_pizzacutterthwomp1, Actor)
    obj_pizzacutterthwomp1() {
        drawn_as(*this, spr_pizzacutterthwomp1);
        grav = 0;
        vsp = 1;
    }
    void step() override {
        // Between the two ends vsp stays as it is. At one pixel a frame, 40 down and 40 up take
        // about 80 frames.
        if (y <= ystart) vsp = 1;
        if (y >= ystart + bobs) vsp = -1;
        scr_collide(*this);
    }
};

struct obj_pizzacutter2 : Instance {
    OBJECT(obj_pizzacutter2, Instance)
    obj_pizzacutter2() { drawn_as(*this, spr_pizzacutter2, -3); }
    void room_start() override {
        // Whatever it overlaps at the start is what it hangs on from then on; with neither, it
        // stays where it was placed.
        if (auto* on = instance_place<obj_pizzacutter1>(*this, x, y)) arm = *on;
        if (auto* on = instance_place<obj_pizzacutterthwomp1>(*this, x, y)) anchor = *on;
    }
    // Runs after the step in which arm and anchor move, so the blade doesn't trail a frame behind.
    // If both were found, the arm wins.
    void end_step() override {
        if (const auto* on = arm.get()) {
            x = on->x + lengthdir_x(reach, on->image_angle);
            y = on->y + lengthdir_y(reach, on->image_angle);
            image_angle = on->image_angle;
        } else if (const auto* above = anchor.get()) {
            x = double(above->x);
            // Hangs 120 pixels straight below, so it swings between 120 and 160 below the anchor's
            // start.
            y = above->y + reach;
        }
    }

  private:
    Ref<obj_pizzacutter1> arm;
    Ref<obj_pizzacutterthwomp1> anchor;
};

const OnTouch<obj_pizzacutter2, obj_player> cuts([](obj_pizzacutter2& blade, obj_player& player) {
    scr_hurtplayer(player, blade);
});

}  // namespace

// What shoots by itself: arrows at whoever comes before them, cannonballs all the time. Both face by their
// scale.

#include <algorithm>

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/enemies/framework/explosives.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/random.h"

namespace {

SPRITE(spr_pizzaarrowtrap);
SPRITE(spr_pizzaarrow);
SPRITE(spr_canonbot);
SPRITE(spr_canonbot_shoot);

struct obj_pizzaarrow : Actor {
    OBJECT(obj_pizzaarrow, Actor)
    obj_pizzaarrow() { drawn_as(*this, spr_pizzaarrow); }
    void step() override {
        // The arrow counts as a point, but its whole way in this step is tested. From 100 to 105,
        // a box from 102 to 104 is hit, though neither end lies in it.
        const double old_x = x;
        x += 5 * image_xscale;
        with<obj_player>([&](obj_player& player) {
            const Box box = player.bbox();
            if (y >= box.top && y < box.bottom && std::max(old_x, double(x)) >= box.left &&
                std::min(old_x, double(x)) < box.right)
                scr_hurtplayer(player, *this);
        });
        // Looks one pixel ahead, and only after the players, so somebody right before the wall is
        // still hurt in the arrow's last step.
        if (scr_solid(*this, x + image_xscale, y)) instance_destroy(*this);
    }
    void outside_room() override { instance_destroy(*this); }
};

struct obj_pizzaarrowtrap : Instance {
    OBJECT(obj_pizzaarrowtrap, Instance)
    obj_pizzaarrowtrap() { drawn_as(*this, spr_pizzaarrowtrap); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }
    void step() override {
        // Counts before it looks. After a shot the next 101 steps only count, so two arrows are at
        // least 102 frames apart. A value from the settings delays the first one.
        if (cooldown > 0) {
            --cooldown;
            return;
        }
        if (!sees_somebody()) return;
        cooldown = 101;
        instance_create<obj_pizzaarrow>(x + 32 * image_xscale, y + 32).image_xscale = image_xscale;
    }

  private:
    bool sees_somebody() const {
        for (int line = 0; line < 4; ++line) {
            // Four lines from the top down, a quarter of the height apart: for a sprite 64 high
            // they lie at 0, 16, 32 and 48.
            const double at = y + line * sprite_height() / 4.0;
            // Reaches 500 pixels to the side it faces. The line looks for players alone, so walls
            // don't hide anybody.
            if (collision_line(x, at, x + 500 * image_xscale, at, kind_of<obj_player>)) return true;
        }
        return false;
    }

    int cooldown = 0;
};

struct obj_autocanon : Instance {
    OBJECT(obj_autocanon, Instance)
    obj_autocanon() { drawn_as(*this, spr_canonbot); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
        with.field("cooldownmax", cooldownmax);
        with.field("cooldownrandom", cooldownrandom);
        with.field("escape", escape);
    }
    void step() override {
        // With escape set, the cooldown still runs out beforehand and stays at 0, so the first
        // ball comes as soon as the panic starts.
        if (cooldown <= 0 && (!escape || global.panic)) {
            instance_create<obj_canongoblinbomb>(x + 15 * image_xscale, y).image_xscale = image_xscale;
            // Drawn anew for each shot, which overwrites the cooldownmax from the settings.
            if (cooldownrandom) cooldownmax = irandom_range(50, 150);
            cooldown = cooldownmax;
            sprite_index = spr_canonbot_shoot;
            image_index = 0;
        }
        // The step of the shot counts too: 100 drops to 99 at once, and the next ball comes
        // exactly 100 frames later.
        if (cooldown > 0) --cooldown;
        if (sprite_index == spr_canonbot_shoot && on_last_frame()) sprite_index = spr_canonbot;
    }

  private:
    int cooldown = 0, cooldownmax = 100;
    bool cooldownrandom = false;
    bool escape = false;  // silent until then
};

}  // namespace

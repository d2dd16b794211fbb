// A shield of crust takes the next hurt of whoever carries it.

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/player/obj_player.h"
#include "game/progression/pickups.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"

// The shield shown on a player copies his place, scale and visibility on each step, and destroys
// itself once he is gone or his pizzashield flag is cleared. The pickup below only sets that flag.
void obj_pizzashield::step() {
    const obj_player* player = playerid.get();
    if (!player || !player->pizzashield) return instance_destroy(*this);
    x = player->x;
    y = player->y;
    image_xscale = player->xscale * player->scale_xs;
    image_yscale = player->scale_ys;
    visible = player->visible;
}

namespace {

struct obj_pizzashield_collectible : Pickup {
    OBJECT(obj_pizzashield_collectible, Pickup)
    obj_pizzashield_collectible() { drawn_as(*this, spr_pizzashield_collectible); }

    void room_start() override {
        // One that the save data remembers doesn't come back when the room is entered again.
        if (remembers(global.saveroom, *this)) instance_destroy(*this);
    }
    void step() override {
        if (global.timeattack) return instance_destroy(*this);
        parent::step();
    }
};

const OnTouch<obj_pizzashield_collectible, obj_player> picked_up([](obj_pizzashield_collectible& shield,
                                                                    obj_player& player) {
    ring_anew(global.collectsfx);
    // A flag, not a count: a second shield is used up without adding anything.
    player.pizzashield = true;
    instance_destroy(shield);
});

}  // namespace

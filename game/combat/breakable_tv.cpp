// A television. Runs smash it, and the fastest bounce off what is left.

#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/combat/hold.h"
#include "game/combat/junk.h"
#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/player/moves.h"
#include "game/player/states.h"
#include "game/progression/pickups.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double overhead = 40;
constexpr double punched = 25;  // pixels a frame
constexpr int pieces = 6;

}  // namespace

obj_breakabletv::obj_breakabletv() { drawn_as(*this, spr_breakabletv, 1, 0.4); }

// Held, it follows its holder and skips the collision; free or thrown, it moves by itself. A
// thrown one breaks on a wall ahead or on landing, while one that was just dropped merely stops.
void obj_breakabletv::step() {
    obj_player* holder = playerid.get();
    if (grabbed && holder) be_carried(*holder);
    if (vsp > 0 && grounded) hsp = 0;
    if (thrown && (place_meeting<obj_solid>(*this, x + hsp, y) || (grounded && vsp > 0)))
        return instance_destroy(*this);
    if (!grabbed) scr_collide(*this);
}

void obj_breakabletv::be_carried(obj_player& holder) {
    // A finishing blow makes the holder let go, as does any state that can't carry.
    if (holder.state == finishingblow || !has(holder.state, carries)) return drop(holder);
    stay_in_hands(holder, overhead);
    if (holder.state != punch) return;
    instance_create<obj_bumpeffect>(x + 30 * holder.xscale, y);
    // The throw starts from the holder's own position, 5 pixels up, and not from overhead. With no
    // gravity it then flies level at 25 pixels a frame.
    x = double(holder.x);
    y = holder.y - 5;
    fly(punched * holder.xscale, 0);
    grav = 0;
    show_hit(*this, 1);
}

void obj_breakabletv::broken() {
    instance_create<obj_bangeffect>(x, y);
    // One slice goes to each side, at 2 and -2.
    for (double side : {2, -2}) instance_create<obj_pizzaslice>(x, y).hsp = side;
    for (int piece = 0; piece < pieces; ++piece) {
        auto& debris = instance_create<obj_debris>(x, y);
        debris.sprite_index = spr_tvdebris;
        debris.vsp = -5;
    }
}

namespace {

const OnTouch<obj_breakabletv, obj_player> run_into([](obj_breakabletv& tv, obj_player& player) {
    // The two slower runs stop dead and go over to a finishing blow, which leaves the television
    // whole here. Only mach3 breaks it on contact and throws the player back.
    if (is_any(player.state, mach1, mach2)) {
        player.hsp = player.movespeed = 0;
        show(player, player.spr_finishingblow1);
        player.state = finishingblow;
    } else if (player.state == mach3) {
        bounce_off(player, 3, 5);
        instance_destroy(tv);
    }
});

const OnTouch<obj_breakabletv, obj_swordhitbox> smashed([](obj_breakabletv& tv, obj_swordhitbox&) {
    instance_destroy(tv);
});

const OnTouch<obj_breakabletv, obj_slaphitbox> picked_up([](obj_breakabletv& tv, obj_slaphitbox&) {
    // Player one gets it, whoever the hitbox belongs to.
    auto& player = player1();
    // Further contacts with the hitbox mustn't start the carrying again.
    if (tv.grabbed) return;
    start_carrying(player, tv, player.spr_haulingstart);
    tv.playerid = player;
    tv.grabbed = true;
});

}  // namespace

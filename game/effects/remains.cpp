// Enemy remains stay where they fell, also when the players come back to the room later in the run.

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "runtime/collision.h"
#include "runtime/random.h"

// Drops pieces of enemies that turn back at walls, settle on the ground and are noted in
// global.baddietomb by room and place. At each room start the persistent controller lays the noted
// ones down again. A fresh piece is noted once, by come_to_rest(), on landing or at the latest
// when the room ends. Restored pieces start out as collisioned, so they are not noted a second
// time.
void create_baddiegibsticks(double x, double y) { instance_create<obj_baddiegibsstick>(x, y); }

obj_baddiegibsstick::obj_baddiegibsstick() {
    drawn_as(*this, choose(spr_baddiegibsstick1, spr_baddiegibsstick2), -1, 0);
    grav = 0.4;
}

void obj_baddiegibsstick::step() {
    if (!collisioned) {
        // A piece already inside a solid must not turn, or it would flip on every step and never
        // get out.
        if (place_meeting<obj_solid>(*this, x + hsp, y) && !touches<obj_solid>(*this)) hsp = -hsp;
        if (grounded) come_to_rest();
    }
    scr_collide(*this);
}

void obj_baddiegibsstick::come_to_rest() {
    image_speed = 0.35;
    hsp = vsp = 0;
    collisioned = true;
    global.baddietomb.push_back({room::current(), x, y});
}

void obj_baddiegibsstick::animation_end() {
    image_speed = 0;
    image_index = image_number() - 1;
}

// Whoever leaves while it still falls finds it on the ground below.
void obj_baddiegibsstick::room_end() {
    if (collisioned) return;
    // Without ground below, the piece is noted where it hangs.
    const double bottom = y + room::height();
    if (collision_line(x, y, x, bottom, kind_of<obj_solid>) ||
        collision_line(x, y, x, bottom, kind_of<obj_slope>) ||
        collision_line(x, y, x, bottom, kind_of<obj_platform>))
        for (int down = 0; down < room::height() && !grounded; ++down) {
            // Speeds are set anew on each pass, so none builds up and the piece goes down in small
            // steps until it is grounded.
            hsp = 0;
            vsp = 1;
            scr_collide(*this);
        }
    come_to_rest();
}

void obj_baddiegibsstick::destroyed() {
    if (!restored) return;
    // Searched by the place as noted, not the present one, since scr_collide() runs on after
    // landing and may have moved the piece.
    const auto entry = std::find(global.baddietomb.begin(), global.baddietomb.end(),
                                 baddietomb_entry{room::current(), storedx, storedy});
    if (entry != global.baddietomb.end()) global.baddietomb.erase(entry);
}

void obj_baddiegibsstick::lie_still_since_before() {
    restored = collisioned = true;
    storedx = x;
    storedy = y;
    image_index = image_number() - 1;
}

obj_baddietombcontroller::obj_baddietombcontroller() {
    persistent = true;
    visible = false;
}

void obj_baddietombcontroller::create() { global.baddietomb.clear(); }

void obj_baddietombcontroller::room_start() {
    // A copy, so that a change to the list while pieces are created can't invalidate the loop.
    const auto entries = global.baddietomb;
    for (const baddietomb_entry& entry : entries)
        if (entry.room == room::current())
            instance_create<obj_baddiegibsstick>(entry.x, entry.y).lie_still_since_before();
}

// The janitor stands somewhere in a level. He has the key to one door, follows whoever finds him, and opens
// it.

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/effects/sprites.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "game/progression/sounds.h"
#include "game/progression/sprites.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

obj_zavozo::obj_zavozo() {
    drawn_as(*this, chance_looks.one_of({spr_zavozo_idle1, spr_zavozo_idle2, spr_zavozo_idle3}), -5);
}

// Two separate reasons keep him away: somebody has already joined the players (global.zavozo), or
// this very instance is in saveroom.
void obj_zavozo::room_start() {
    if (global.zavozo || remembers(global.saveroom, *this)) instance_destroy(*this);
}

// What he stands on may be gone in the escape.
void obj_zavozo::step() { scr_collide(*this); }

// Swaps the waiting figure for an obj_zavozofollow on the same spot. His id goes into saveroom so
// that room_start drops him when the room is entered again.
void obj_zavozo::join() {
    global.saveroom.push_back(id());
    global.zavozo = true;
    global.combotime = full_time;
    scr_soundeffect(sfx_zavozofound);
    instance_create<obj_zavozofollow>(x, y);
    instance_create<obj_baddietaunteffect>(x, y);
    // Whoever falls out of the room now needn't look for the way to him again.
    with<obj_player>([&](obj_player& player) {
        player.journey.roomstartx = x;
        player.journey.roomstarty = y;
    });
    // He goes last, since the follower, the effect and the players' restart point all take their
    // place from his x and y.
    instance_destroy(*this);
}

const OnTouch<obj_zavozo, obj_player> found([](obj_zavozo& self, obj_player&) { self.join(); });

obj_zavozofollow::obj_zavozofollow() {
    drawn_as(*this, spr_zavozo_collected, -6);
    yoffset = 0;
}

// The follower leaves at the first room start after global.zavozo has become false, not at the
// moment it changes.
void obj_zavozofollow::room_start() {
    parent::room_start();
    if (!global.zavozo) instance_destroy(*this);
}

void obj_zavozofollow::step() {
    if (sprite_index == spr_zavozo_collected && on_last_frame()) sprite_index = spr_zavozo_keyidle;
    if (is_between_levels()) visible = false;
}

// While the collected animation plays he stands still; step() ends it with the idle sprite, and
// from then on he follows.
void obj_zavozofollow::end_step() {
    if (posing)
        pose();
    else if (sprite_index != spr_zavozo_collected)
        follow();
}

void obj_zavozofollow::follow() {
    // Kept before the parent moves him, so that comparing it with x tells walking from standing. A
    // purely vertical move counts as standing.
    const double old_x = x;
    parent::end_step();
    const obj_player1& player = player1();
    visible = player.visible && !do_end && !is_between_levels();
    sprite_index = x != old_x ? spr_zavozo_keywalk : spr_zavozo_keyidle;
    turn_after(old_x);

    if (player.state != taunting || !player.visible) return;
    // Once this is set, end_step() calls pose() instead of follow() until the player stops
    // taunting.
    posing = lock = true;
    sprite_index = spr_zavozo_taunt;
    image_index = irandom_range(0, image_number() - 1);
    tauntID = instance_create<obj_baddietaunteffect>(x, y);
}

void obj_zavozofollow::pose() {
    const obj_player1& player = player1();
    // The test of the sprite keeps a super taunt from setting the animation back to frame 0 in
    // every frame.
    if (sprite_index != spr_zavozo_collected && super_taunts(player)) {
        sprite_index = spr_zavozo_collected;
        image_index = 0;
    }
    if (player.state == taunting) return;
    posing = lock = false;
    sprite_index = spr_zavozo_keyidle;
    if (tauntID) instance_destroy(*tauntID);
}

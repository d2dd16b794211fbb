// What drips, drifts, flies past and blows up in rooms and scenes.

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/sprites.h"
#include "game/level_objects/air.h"
#include "game/player/obj_player.h"
#include "game/presentation/sounds.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Runs the small scenery of rooms and scenes, each object on its own. Constructors set the sprite
// and often an alarm, step() moves the object, and an alarm, a collision, a fade or leaving the
// room ends it. Snow, sand and squelching ground share kicks_up_ground() to decide when a player
// throws up debris, which goes to the common debris list. The dragon's shadow uses
// global.baddieroom to remember that it has already flown.
constexpr double feet = 43;  // pixels below the player's middle

// The frame is cut to a whole number, so one frame can count on several steps: at a speed of 0.35,
// frame 0 holds for three (0, 0.35, 0.7) and gives three pieces.
bool kicks_up_ground(const obj_player& player) {
    return player.hsp != 0 && player.grounded && int(player.image_index) % 10 == 0;
}

void kick_up(Sprite dust) {
    with<obj_player>([&](const obj_player& player) {
        if (kicks_up_ground(player)) create_debris(player.x, player.y + feet, dust);
    });
}

}  // namespace

// Drips

obj_dripspawner::obj_dripspawner() {
    visible = false;
    alarm[0] = irandom_range(300, 600);
}

// Alarm 0 rearms itself after 300 to 600 frames and rolls one chance in four. Alarm 1 makes the
// drip, which comes to one in about 1800 frames on average.
void obj_dripspawner::alarm_rings(int which) {
    if (which == 1) {
        instance_create<obj_drip>(x, y);
        return;
    }
    alarm[0] = irandom_range(300, 600);
    if (irandom_range(1, 4) == 1) alarm[1] = 1;
}

obj_drip::obj_drip() { drawn_as(*this, spr_drip, -1); }

void obj_drip::step() {
    constexpr double speed = 10;
    // image_speed doubles as the state: until the last frame the drip hangs and grows, and at 0 it
    // falls.
    if (on_last_frame()) image_speed = 0;
    if (image_speed != 0) return;
    // Looks ahead by a whole step, so the drip goes before it can enter the ground.
    if (scr_solid(*this, x, y + speed)) return instance_destroy(*this);
    y += speed;
}

void obj_drip::outside_room() { instance_destroy(*this); }

// Shoots down, then rises

obj_bubbles::obj_bubbles() : hsp(random_range(-4, 4)), vsp(random_range(5, 12)) {
    drawn_as(*this, spr_bubbles);
    alarm[0] = irandom_range(20, 30);
}

void obj_bubbles::step() {
    x += hsp;
    y += vsp;
    hsp = Approach(hsp, 0, 0.1);
    // Positive is down: a bubble that starts at 8 slows for 16 steps, then rises until the alarm
    // takes it.
    vsp -= 0.5;
}

void obj_bubbles::alarm_rings(int) { instance_destroy(*this); }

// Snow, sand and worse

void obj_snowparticle::step() { kick_up(spr_snowdebris); }

void obj_sandparticle::create() {
    // One is enough, as kick_up() goes through all players; a second would double the dust.
    if (instance_number<obj_sandparticle>() > 1) instance_destroy(*this);
}

void obj_sandparticle::step() { kick_up(spr_sanddebris); }

obj_poodebris::obj_poodebris() { drawn_as(*this, spr_poodebris); }

void obj_poodebris::step() {
    with_met<obj_player>(*this, x, y, [](obj_player& player) {
        if (player.hsp == 0 || !player.grounded || player.vsp <= 0) return;
        if (kicks_up_ground(player)) create_debris(player.x, player.y + feet, spr_squelchdebris);
        if (!is_any(player.state, mach2, mach3, trashroll, crouch, grabdash, tumble)) return;
        // Spaces out the sound: set to 10, it lets a single piece of debris squelch again on the
        // eleventh step. The counter is the player's, so several pieces touched at once share it
        // and run it down faster.
        if (player.steppybuffer > 0) {
            --player.steppybuffer;
        } else {
            player.steppybuffer = player.state == crouch ? 16 : 10;
            scr_soundeffect_randompitch(sfx_squelch, 0.7, 1);
        }
    });
}

// Rises as far as the draught of a ventilator reaches. Where it snows, no leaves lie about.

obj_ventilatorleaf::obj_ventilatorleaf() {
    drawn_as(*this, instance_exists<obj_snowparticle>() ? spr_snowdebris : spr_ventilatorleaf, 90, 0);
    // The animation stands still, so the random frame is the look that this leaf keeps.
    image_index = irandom_range(0, image_number() - 1);
    image_alpha = 0;
    vspeed = -random_range(1, 5);
}

void obj_ventilatorleaf::step() {
    const bool in_draught = place_meeting<obj_ventilator>(*this, x, y - 48);
    // Alpha moves before it is tested: a new leaf, at 0, outlives its first step only if it is in
    // the draught. Out of it, a solid leaf fades in about ten steps.
    image_alpha = Approach(image_alpha, in_draught ? 1 : 0, 0.1);
    if (image_alpha <= 0) instance_destroy(*this);
}

obj_burd::obj_burd() {
    drawn_as(*this, spr_burd);
    hspeed = 4;
    vspeed = -4;
}

void obj_burd::outside_room() { instance_destroy(*this); }

// The sway is added in drawing only; x and y keep to the straight course.
void obj_burd::draw() { draw::sprite(sprite_index, image_index, x, y + Wave(-10, 10, 2, 4)); }

// The sheet of a ghost that is none any more: thrown up, it swings wider and wider on its way down.

obj_ghostdrapes::obj_ghostdrapes() : dir(choose(-1.0, 1.0)) { drawn_as(*this, spr_ghostdrapes, -20); }

void obj_ghostdrapes::step() {
    if (global.leveltosave.empty()) return instance_destroy(*this);
    if (vsp < 5) vsp += grav;
    y += vsp;
    // No swing while it still shoots up faster than 3.
    if (vsp <= -3) return;

    const double target = xstart + offset * dir;
    movespeed = Approach(movespeed, 2, 0.1);
    x = Approach(x, target, movespeed);
    // At each turn the side changes and the swing widens by a pixel. The negated speed has to
    // climb back towards 2 by 0.1 a step, which softens the turn.
    if (x == target) {
        dir = -dir;
        movespeed = -movespeed;
        ++offset;
    }
}

void obj_ghostdrapes::outside_room() { instance_destroy(*this); }

// Crosses the background once in a run through the level

obj_cheesedragonshadow::obj_cheesedragonshadow() {
    drawn_as(*this, spr_cheesedragonshadow, 250);
    image_blend = c_black;
}

void obj_cheesedragonshadow::room_start() {
    if (remembers(global.baddieroom, *this)) instance_destroy_quietly(*this);
}

void obj_cheesedragonshadow::step() {
    x += 6;
    if (x > room::width() + 500) instance_destroy(*this);
}

// Leaving the room early counts as having seen it, just as flying off the edge does. Both may
// happen for one shadow, hence the unique add.
void obj_cheesedragonshadow::room_end() { ds_list_add_unique(global.baddieroom, id()); }
void obj_cheesedragonshadow::destroyed() { ds_list_add_unique(global.baddieroom, id()); }

obj_piranneapplewater::obj_piranneapplewater() { drawn_as(*this, spr_piranneapplewater, 50); }

void obj_piranneapplewater::step() {
    if (vsp < 12) vsp += 0.5;
    y += vsp;
}

// Thrown up from the surface, it may start above the room: only below it is it gone.
void obj_piranneapplewater::outside_room() {
    if (vsp > 0) instance_destroy(*this);
}

obj_shakeanddie::obj_shakeanddie() {
    image_speed = 0.35;
    alarm[0] = 60;
}

// The shifts add up and are not undone, so the body appears wherever the shaking has led.
void obj_shakeanddie::step() {
    x += random_range(-5, 5);
    y += random_range(-5, 5);
}

void obj_shakeanddie::alarm_rings(int) {
    auto& body = instance_create<obj_sausageman_dead>(x, y);
    // The body takes over the look and facing, so the change from one object to the other doesn't
    // show.
    body.sprite_index = sprite_index;
    body.image_xscale = image_xscale;
    scr_soundeffect(sfx_killingblow);
    instance_destroy(*this);
}

obj_lap2visual::obj_lap2visual() {
    drawn_as(*this, spr_lap2visual);
    alarm[0] = 480;
}

void obj_lap2visual::alarm_rings(int) { instance_destroy(*this); }

// The war's end

obj_timesupwar::obj_timesupwar() {
    // Has to survive the change into timesuproom; room_start() removes it in any other room.
    persistent = true;
    alarm[0] = 5;
}

void obj_timesupwar::room_start() {
    if (room::current() != timesuproom) instance_destroy(*this);
}

void obj_timesupwar::alarm_rings(int) {
    constexpr double margin = 50;
    // Explosions come faster and in greater number: each ring takes 2 frames off the wait, down to
    // 5, and adds half an explosion to count.
    interval = std::max(interval - 2, 5);
    // Halves go to the even number: a count of 2.5 makes 2 explosions, 3 makes 3 and 3.5 makes 4.
    for (int left = int(round_even(count)); left > 0; --left) {
        const double at_x = random_range(margin, room::width() - margin),
                     at_y = random_range(margin, room::height() - margin);
        auto& explosion = instance_create<obj_explosioneffect>(at_x, at_y);
        explosion.sprite_index = spr_bombexplosion;
        // Larger counts can also play faster: 3 gives up to 0.5 (3 / 6), while 2 stays at the
        // floor of 0.35.
        explosion.image_speed = std::max(count / irandom_range(6, 10), 0.35);
        for (int piece = 0; piece < 3; ++piece) create_debris(at_x, at_y, spr_explosiondebris);
    }
    scr_soundeffect(sfx_explosion);
    camera_shake(30, 30);
    count += 0.5;
    alarm[0] = interval;
}

// Copies that stay behind enemies and taunts. Those that players leave while they run are records, see
// afterimages.cpp.

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/player/obj_player.h"
#include "runtime/random.h"

namespace {

constexpr int lifetime = 15, blink_pause = 3;  // frames

// Numbers of the alarms, shared by the classes below; the taunt copy blinks with blink_off alone.
enum Alarm { life, blink_off, blink_on, drift };

// Writes to all copies, so one copy's alarm blinks the others too, whatever their age.
void show_all(double alpha) {
    with<obj_afterimage>([&](obj_afterimage& image) { image.image_alpha = alpha; });
}

}  // namespace

obj_afterimage::obj_afterimage() {
    image_speed = 0;
    image_blend = choose(global.afterimage_color1, global.afterimage_color2);
    image_alpha = trail_alpha;
    alarm[life] = lifetime;
    alarm[blink_off] = blink_pause;
}

void obj_afterimage::alarm_rings(int which) {
    if (which == life) instance_destroy(*this);
    if (which == blink_off) {
        show_all(0);
        alarm[blink_on] = blink_pause;
    }
    if (which == blink_on) {
        show_all(trail_alpha);
        alarm[blink_off] = blink_pause;
    }
}

obj_mach3effect::obj_mach3effect() {
    image_speed = 0;
    image_blend = choose(global.mach_color1, global.mach_color2);
    // Fixed at birth by player 1's speed: 6 gives 0.5, 12 gives full opacity.
    image_alpha = player1().movespeed / 12;
    alarm[life] = lifetime;
}

void obj_mach3effect::alarm_rings(int) { instance_destroy(*this); }

// Taunts

obj_tauntaftereffectspawner::obj_tauntaftereffectspawner() {
    visible = false;
    // The wait lets the creator set sprite first, since the copies are made when this rings.
    alarm[life] = 2;
}

void obj_tauntaftereffectspawner::alarm_rings(int) {
    constexpr double speed = 20;
    for (int across = -1; across <= 1; ++across)
        for (int down = -1; down <= 1; ++down) {
            // Three by three directions less the centre leave eight. Diagonal copies move 20 on
            // both axes, so about 28 a frame.
            if (across == 0 && down == 0) continue;
            auto& image = instance_create<obj_tauntafterimage>(x, y);
            image.sprite_index = sprite;
            image.hspeed = across * speed;
            image.vspeed = down * speed;
        }
    instance_destroy(*this);
}

obj_tauntafterimage::obj_tauntafterimage() {
    drawn_as(*this, spr_supercharge, 0, 0.5);
    image_xscale = player_facing();
    visible = false;
    alarm[blink_off] = blink_pause;
}

void obj_tauntafterimage::step() {
    // There is no life alarm here; leaving the camera is what ends the copy.
    if (!bbox_in_camera(*this, view())) instance_destroy(*this);
}

void obj_tauntafterimage::alarm_rings(int) {
    visible = !visible;
    alarm[blink_off] = blink_pause;
}

// Heat

obj_heatafterimage::obj_heatafterimage() {
    visible = false;
    alarm[drift] = 10;
}

void obj_heatafterimage::step() {
    const obj_player1& player = player1();
    // Moves with the player's own speed plus a small drift, and one pixel further up each frame.
    x += hsp + player.hsp;
    y += vsp + player.vsp - 1;
    image_alpha = global.stylethreshold >= 3 ? 0.5 : 0.25;
    visible = false;
}

void obj_heatafterimage::end_step() { visible = false; }

void obj_heatafterimage::alarm_rings(int) {
    const obj_player1& player = player1();
    // When the alarm rings, the copy jumps back to the player and draws a new drift of at most one
    // pixel on each axis, so it cannot stray far.
    x = double(player.x);
    y = double(player.y);
    hsp = random_range(-1, 1);
    vsp = random_range(-1, 1);
    alarm[drift] = 10;
}

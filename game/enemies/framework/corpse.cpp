/*
 * Lets the dead fly off the screen. create_body makes a body in the colours of whoever died; it
 * starts away from the nearest player, falls until it has left the camera, and is kicked off
 * afresh if a player in a killing move touches it on the way. A squashed slime leaves something
 * simpler, which stays put until its animation ends.
 */
#include "game/enemies/framework/corpse.h"

#include <cmath>

#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/player/obj_player.h"
#include "game/presentation/draw_controller.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

namespace {

constexpr int trail_pause = 5, kick_pause = 10;
constexpr double fall_cap = 20;

}  // namespace

void obj_sausageman_dead::create() {
    grav = 0.4;
    fly_off_from(nearest_player(*this));
}

void obj_sausageman_dead::fly_off_from(const Instance& kicker) {
    // 0 if both have the same x: the body then goes straight up and keeps its facing.
    const double away = sign(x - kicker.x);
    vsp = random_range(-18, -10);
    hsp = away * random_range(10, 18);
    if (away != 0) image_xscale = -away * std::abs(image_xscale);
    buffer = kick_pause;
    alarm[0] = trail_pause;
}

void obj_sausageman_dead::alarm_rings(int) {
    const double off = random_range(-40, 40);
    instance_create<obj_machalleffect>(x + off, y + off);
    alarm[0] = trail_pause;
}

void obj_sausageman_dead::step() {
    // The cap is tested before adding, so the speed may end up just above 20.
    if (vsp < fall_cap) vsp += grav;
    if (buffer > 0) --buffer;
    x += hsp;
    y += std::floor(vsp);
    if (!bbox_in_camera(*this, view(), 0)) instance_destroy(*this);
}

void obj_sausageman_dead::draw() {
    if (usepalette) return;  // the draw controller does it
    draw::sprite(sprite_index, image_index, x, y,
                 {image_xscale, image_yscale, image_angle, get_dark(image_blend, *this), image_alpha});
}

const OnTouch<obj_sausageman_dead, obj_player> kick_again([](obj_sausageman_dead& body, obj_player& player) {
    // The buffer, set by each kick, keeps one long touch from kicking it on every frame.
    if (body.buffer > 0 || !player.instakillmove) return;
    body.fly_off_from(player);
    instance_create<obj_bangeffect>(body.x, body.y);
});

namespace {

// What a slime leaves when it is squashed: it stays where it is until it has played.
struct obj_slimedead : Instance {
    OBJECT(obj_slimedead, Instance)
    obj_slimedead() { drawn_as(*this, spr_slimedead); }
    void create() override { image_xscale = sign(x - player1().x); }
    void animation_end() override { instance_destroy(*this); }
};

}  // namespace

obj_sausageman_dead& create_body(const Actor& who, Sprite sprite) {
    auto& body = instance_create<obj_sausageman_dead>(who.x, who.y);
    body.sprite_index = sprite;
    body.spr_palette = who.spr_palette;
    body.paletteselect = who.paletteselect;
    body.usepalette = who.usepalette;
    return body;
}

/*
 * Runs the walls that open and shut. A Gate asks is_open() in every step and moves itself: to a
 * far place with a null mask when open, back to its start once nobody is in the way. A Shutter
 * stays where it is and plays its animation; its subclasses put a separate solid there with
 * block() and take it away with unblock(). Both push players out when they become solid on top of
 * them.
 */
#include "game/level_objects/gates.h"

#include <algorithm>
#include <cmath>

#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

namespace {

constexpr int cell = 32;
constexpr double away = -100;  // where walls are that don't stand

}  // namespace

void SwitchedWall::draw() {
    for (int row = 0; row < std::abs(image_yscale); ++row)
        for (int column = 0; column < std::abs(image_xscale); ++column)
            draw::sprite(sprite_index, image_index, xstart + column * cell, ystart + row * cell,
                         {.alpha = image_alpha});
}

void SwitchedWall::stand(Sprite sprite, Sprite mask) {
    // Read before the mask is replaced: players are pushed out only at the moment of closing, not
    // when a wall that already stands changes its look.
    const bool was_open = mask_index == spr_masknull;
    x = xstart;
    y = ystart;
    sprite_index = sprite;
    mask_index = mask;
    if (!was_open) return;
    with_met<obj_player>(*this, x, y, push_out_of_wall);  // or they would never get out
}

void SwitchedWall::step_aside(Sprite sprite) {
    x = y = away;
    sprite_index = sprite;
    mask_index = spr_masknull;
}

Gate::Gate(const GateLooks& looks) : looks(looks) { drawn_as(*this, looks.shut); }

void Gate::step() {
    if (is_open()) {
        step_aside(looks.open);
        image_alpha = looks.open_alpha;
    } else if (!stands() && place_is_free()) {
        stand(looks.shut, looks.mask);
        image_alpha = 1;
    }
}

void Gate::draw() {
    for (int column = 0; column < std::abs(image_xscale); ++column)
        draw::sprite(sprite_index, image_index, xstart + column * cell, ystart,
                     {.yscale = image_yscale, .alpha = image_alpha});
}

bool Gate::place_is_free() {
    // The box is measured with the current mask, which is null while the gate is open, so the real
    // one is put in and taken out again. Call this only on an open gate, because it leaves the
    // null mask behind.
    mask_index = looks.mask;
    const Box place = bbox_at(xstart, ystart);
    mask_index = spr_masknull;
    return is_free(place);
}

bool Gate::is_free(const Box& place) const {
    return !any_in(place, kind_of<obj_player>) && !any_in(place, kind_of<obj_baddie>);
}

// Shutters

void Shutter::step() {
    if (sprite_index == spr_arenagate_close && on_last_frame()) {
        // Held at the last picture, so the animation doesn't start over and is_closed() is called
        // again in the next step.
        image_index = image_number() - 1;
        is_closed();
    }
    if (sprite_index == spr_arenagate_open && on_last_frame()) sprite_index = spr_arenagate_opened;
    if (sprite_index == spr_arenagate_opened) is_opened();
}

void Shutter::block() {
    if (block_inst) return;
    auto& wall = instance_create<obj_solid>(x, y);
    wall.mask_index = spr_arenagate_open;
    wall.image_xscale = double(image_xscale);
    wall.image_yscale = double(image_yscale);
    block_inst = wall;
    with_met<obj_player>(wall, x, y, push_out_of_wall);  // of two players, one may be slower
}

void Shutter::unblock() {
    if (block_inst) instance_destroy(*block_inst);
    block_inst = {};
}

void Shutter::turn(Sprite sprite) {
    sprite_index = sprite;
    image_index = 0;
}

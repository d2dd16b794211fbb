/*
 * Scalds players found within the sauce's box when it is shifted up one pixel, except in the
 * editor room, and draws the sauce as a row of tiles.
 */
#include "game/common/rooms.h"
#include "game/level_objects/spikes.h"
#include "game/player/obj_player.h"
#include "game/transformations/fire.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

namespace {

constexpr double jump_speed = -20;
constexpr int cell = 32;

}  // namespace

void obj_boilingsauce::step() {
    if (room::current() == rm_editor) return;
    with_met<obj_player>(*this, x, y - 1, [](obj_player& player) { scald(player, jump_speed); });
}

void obj_boilingsauce::draw() {
    const Box box = bbox();
    // A box 96 pixels wide gets three sprites, at 0, 32 and 64 from its left edge.
    for (int left = box.left; left < box.right; left += cell)
        draw::sprite(sprite_index, image_index, left, box.top, {.yscale = image_yscale});
}

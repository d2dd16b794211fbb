/*
 * Melts ice and keeps it melted by storing the id of what is gone in global.saveroom. Destroying a
 * block leads to destroyed(), which pays out and throws splinters through melted() the first time,
 * and clears the tiles each time. When a room is entered again, remembered blocks are destroyed
 * once more in room_start(), which repeats the clearing without the reward. Slopes follow the same
 * path but have no reward. The heater, the block that counts down with the temperature and the wet
 * floor are separate objects that act through global state or on touch.
 */
#include "game/level_objects/ice.h"

#include <algorithm>
#include <cmath>
#include <string>

#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/level_objects/breaking.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/progression/pickups.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_iceblockdebris);
SPRITE(spr_iceblock_temp);
SPRITE(spr_heater1);
SPRITE(spr_heater2);
SPRITE(spr_wetfloor);

constexpr double cell = 32;
constexpr double points = 10, time_for_ice = 10;
constexpr int splinters = 6, from_each_block = 2;
constexpr double frozen = 0.5;  // alpha
constexpr double slide_speed = 8;

void clear_tiles(const Instance& self, std::initializer_list<std::string_view> layers) {
    for (std::string_view layer : layers) scr_destroy_tiles(self, cell, layer);
}

}  // namespace

// A full destroy is wanted here: destroyed() has to run so that the tiles drawn over the block go
// too.
void IceBlock::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void IceBlock::step() {
    with<obj_player>([&](obj_player& player) {
        // Tests one pixel below the player, so it holds while he stands on the ice and not when he
        // merely touches its side.
        if (player.state == knightpep && overlap(player.bbox_at(player.x, player.y + 1), bbox()))
            player.state = knightpepslopes;
    });
}

void IceBlock::destroyed() {
    // The id is stored after melted() has run, and its presence is what stops a second payment on
    // later visits.
    if (!remembers(global.saveroom, *this)) {
        melted();
        global.saveroom.push_back(id());
    }
    // Outside the check on purpose, since the tiles have to go on later visits as well.
    clear_tiles(*this, {"Tiles_1", "Tiles_2", "Tiles_3"});
}

void IceBlock::melted() {
    const Point middle = middle_of(*this);
    drop_debris(*this, splinters, spr_iceblockdebris);
    instance_create<obj_parryeffect>(middle.x, middle.y);
    pay_for(*this, points, time_for_ice);
}

void obj_iceblock::room_start() {
    // Must come before the parent's room_start(), which may destroy this block. Its destroyed()
    // then thaws what was frozen here; the other way round, collectibles would stay frozen with no
    // ice around them.
    with_met<obj_collect>(*this, x, y, [](obj_collect& inside) {
        inside.image_speed = 0;
        inside.image_alpha = frozen;
    });
    parent::room_start();
}

void obj_iceblock::destroyed() {
    with_met<obj_collect>(*this, x, y, [](obj_collect& inside) {
        inside.image_speed = 0.35;
        inside.image_alpha = 1;
    });
    parent::destroyed();
}

// Pulled long, it is a stack of blocks.
void obj_iceblock_breakable::draw() {
    // Rounds the stretch to whole blocks and scales them to fill it exactly: an image_xscale of
    // 2.6 becomes 3 columns at about 0.87 each. At least one is drawn, however small the scale.
    const int columns = std::max(1, int(std::lround(image_xscale)));
    const int rows = std::max(1, int(std::lround(image_yscale)));
    const double xscale = image_xscale / columns, yscale = image_yscale / rows;
    const SpriteFacts& block = facts(sprite_index);
    for (int row = 0; row < rows; ++row)
        for (int column = 0; column < columns; ++column)
            draw::sprite(sprite_index, image_index, x + column * block.width * xscale,
                         y + row * block.height * yscale,
                         {xscale, yscale, image_angle, image_blend, image_alpha});
}

void obj_iceblock_breakable::melted() {
    if (bird) {
        const Point middle = middle_of(*this);
        instance_create<obj_burd>(middle.x, middle.y);
    }
    parent::melted();
    // The middle of a high wall may be out of sight.
    const Box box = bbox();
    // Walks the wall in squares of 64 pixels and drops two splinters from the middle of each. A
    // wall of 128 by 64 gives 4, on top of those from the parent.
    for (double top = box.top; top < box.bottom; top += 2 * cell)
        for (double left = box.left; left < box.right; left += 2 * cell)
            for (int piece = 0; piece < from_each_block; ++piece)
                create_debris(left + cell, top + cell, spr_iceblockdebris);
}

void obj_iceblockslope::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_iceblockslope::destroyed() {
    clear_tiles(*this, {"Tiles_1", "Tiles_2"});
    // Added uniquely because room_start() comes through here again for a slope that is already
    // remembered.
    ds_list_add_unique(global.saveroom, id());
}

namespace {

// Shows how much more heat it takes
struct obj_iceblock_temp : obj_solid {
    OBJECT(obj_iceblock_temp, obj_solid)
    obj_iceblock_temp() { drawn_as(*this, spr_iceblock_temp); }
    void room_start() override {
        if (remembers(global.saveroom, *this)) instance_destroy(*this);
    }
    void step() override {
        constexpr double degrees_per_threshold = 100;
        // Each full 100 degrees takes one off: with a maxthreshold of 3, a temperature of 250
        // leaves 1, and 300 leaves 0 and destroys the block. The clamp makes the end exactly 0
        // however hot it gets, which the comparison below relies on.
        threshold = std::clamp(maxthreshold - std::floor(global.temperature / degrees_per_threshold), 0.0,
                               maxthreshold);
        if (threshold == 0) instance_destroy(*this);
    }
    void destroyed() override { ds_list_add_unique(global.saveroom, id()); }
    void draw() override {
        draw_self();
        draw::text(global.smallfont, x + 16, y + 16, concat(threshold),
                   {.align = Align::center, .valign = Valign::middle});
    }

    double maxthreshold = 3, threshold = 3;
};

// Melts all ice of the room at once
struct obj_instanttemp : Instance {
    OBJECT(obj_instanttemp, Instance)
    obj_instanttemp() { drawn_as(*this, spr_heater1, 1); }
    void create() override { alarm[0] = 1; }
    void alarm_rings(int) override {
        // Set again before the check, so the alarm keeps ringing every 8 to 15 frames even while
        // the heater is off, and puffs begin soon after it is lit.
        alarm[0] = 10 + irandom_range(-2, 5);
        if (sprite_index != spr_heater2) return;
        for (int puffs = irandom_range(1, 3); puffs > 0; --puffs)
            create_heatpuff(x + 64 + irandom_range(-24, 24), y + 40);
    }
};

// Reaches obj_iceblock and obj_iceblockslope. obj_iceblock_breakable derives from IceBlock
// directly and isn't included. Touching the heater again does no more than look for ice that is
// left.
const OnTouch<obj_instanttemp, obj_player> lit([](obj_instanttemp& heater, obj_player&) {
    with<obj_iceblock>([](obj_iceblock& ice) { instance_destroy(ice); });
    with<obj_iceblockslope>([](obj_iceblockslope& ice) { instance_destroy(ice); });
    heater.sprite_index = spr_heater2;
});

struct obj_wetfloor : Instance {
    OBJECT(obj_wetfloor, Instance)
    obj_wetfloor() { drawn_as(*this, spr_wetfloor); }
};

const OnTouch<obj_wetfloor, obj_player> slipped([](obj_wetfloor&, obj_player&) {
    // One player's touch sends all players within reach sliding, not just the one who stepped on
    // it.
    with<obj_player>([](obj_player& player) {
        if (!is_within_reach(player)) return;
        player.state = slipnslide;
        player.sprite_index = player.spr_slipnslide;
        // Slow players are brought up to 8 and faster ones keep their speed: 3 becomes 8, and -12
        // becomes 12.
        player.movespeed = std::max(std::abs(player.movespeed), slide_speed);  // a rider's has a sign
    });
});

}  // namespace

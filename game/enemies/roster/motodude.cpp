// A pizza car without a driver. It races to and fro, jumps off ramps and runs over other enemies, until a
// player gets in.

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/progression/escape_spawn.h"
#include "game/transformations/brick.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Drives a car by its facing until something ends it. Each step sets hsp, may launch it off a
// ramp, turns it at walls, breaks what blocks the way and only then moves it through scr_collide.
// What ends it comes from the touch handlers: a player takes it over quietly, while an enemy or
// one of two weapons destroys it.
SPRITE(spr_pizzacar_move);
SPRITE(spr_pizzacar_jump);
SPRITE(spr_pizzacar_fall);
SPRITE(spr_pizzacar_land);

constexpr double drive_speed = 6, jump_speed = -11;
constexpr double looks_down = 16, top_of_ramp = 20;
constexpr int driver_seat = 4;  // the piece that flies highest

struct obj_motodude : Actor {
    OBJECT(obj_motodude, Actor)
    obj_motodude() {
        drawn_as(*this, spr_pizzacar_move);
        mask_index = spr_player_mask;
        vsp = grav;
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("escape", escape);
        with.field("stationned", stationned);
    }
    void room_start() override {
        // Returns at once, so a car that is remembered is not also made to wait for the escape.
        if (remembers(global.baddieroom, *this)) return instance_destroy(*this);
        if (escape) wait_for_escape(*this);
    }

    void step() override {
        xscale = double(image_xscale);  // slopes go by it
        hsp = stationned ? 0 : drive_speed * image_xscale;
        // vsp must be above 0, so a car that has just been launched isn't launched again.
        if (grounded && vsp > 0 && is_on_top_of_ramp()) {
            vsp = jump_speed;
            show(*this, spr_pizzacar_jump);
        }
        // hsp was set before the turn, so this step still pushes at the wall with 6 and the next
        // one drives off with -6.
        if (meets_wall()) image_xscale *= -1;
        scr_destroy_destructibles(*this, hsp, 0);
        show_drive();
        scr_collide(*this);
    }

    bool is_on_top_of_ramp() const {
        const auto* slope = instance_place<obj_slope>(*this, x, y + looks_down);
        // Four things make a launch: a slope within 16 pixels below, the car at least 20 above its
        // origin (300 or less for a slope at 320), the slope facing the car's way, and no solid
        // one pixel past it, so that the ramp ends in the open.
        return slope && y <= slope->y - top_of_ramp && sign(slope->image_xscale) == image_xscale &&
               !place_meeting<obj_solid>(*slope, slope->x + image_xscale, slope->y);
    }

    bool meets_wall() const {
        const double ahead = x + image_xscale;
        // A slope or a breakable block ahead cancels the solid: the car climbs the one and breaks
        // the other in step, and would turn back from both without these two tests.
        return scr_solid_slope(*this, ahead, y) ||
               (place_meeting<obj_solid>(*this, ahead, y) && !place_meeting<obj_slope>(*this, ahead, y) &&
                !place_meeting<obj_destructibles>(*this, ahead, y));
    }

    void show_drive() {
        if (sprite_index == spr_pizzacar_jump) {
            if (on_last_frame()) sprite_index = spr_pizzacar_fall;
        } else if (sprite_index == spr_pizzacar_fall) {
            if (grounded && vsp > 0) show(*this, spr_pizzacar_land);
        } else if (ended(*this, spr_pizzacar_land)) {
            // The landing plays out before it goes back to driving, unless the car falls again
            // first.
            sprite_index = spr_pizzacar_move;
        } else if (!grounded && vsp > 0) {
            sprite_index = spr_pizzacar_fall;
        }
    }

    void destroyed() override {
        for (int piece = 0; piece < frame_count(spr_pizzacar_debris); ++piece) {
            auto& part = create_debris(x, y, spr_pizzacar_debris);
            part.frame = piece;
            // Negative is up: the driver's seat starts with -14 to -10, the other pieces with -11
            // to -7.
            part.vsp = piece == driver_seat ? irandom_range(-14, -10) : irandom_range(-11, -7);
        }
    }

    bool escape = false;
    bool stationned = false;  // parked
};

const OnTouch<obj_motodude, obj_player> gets_in([](obj_motodude& car, obj_player& player) {
    if (!is_within_reach(player)) return;
    player.xscale = double(car.image_xscale);
    player.state = motorcycle;
    // Speed without a sign, as the direction comes from the car: a player running left at -8 into
    // a car that faces right drives off to the right at 8.
    player.movespeed = std::abs(player.hsp);
    show(player, spr_player_pizzacar);
    instance_destroy_quietly(car);  // it falls apart only when something breaks it
});

const OnTouch<obj_motodude, obj_baddiecollisionbox> runs_over([](obj_motodude& car,
                                                                 obj_baddiecollisionbox& box) {
    // The car is spent on the enemy it hits.
    weapon_crushes(box);
    instance_destroy(car);
});

template <class Weapon>
void break_both(obj_motodude& car, Weapon& weapon) {
    instance_destroy(car);
    instance_destroy(weapon);
}
const OnTouch<obj_motodude, obj_brickball> kicked(break_both<obj_brickball>);
const OnTouch<obj_motodude, obj_ratmountgroundpound> flattened(break_both<obj_ratmountgroundpound>);

}  // namespace

/*
 * Lets a ghost sit in an object and steer it. Each step calls be_steered while a ghost is inside
 * and coast otherwise, then moves the object through scr_collide, and last puts the ghost where
 * the object ended up. The kinds set hsp and vsp in their overrides and clear breakable blocks
 * from the spot they are about to reach. The touch handlers at the end flatten enemies, each under
 * its own condition on the object's motion.
 */
#include "game/level_objects/possessables.h"

#include <cmath>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

void obj_possessable::step() {
    obj_player* ghost = playerid.get();
    if (state == ghostpossess && ghost)
        be_steered(*ghost);
    else
        coast();
    // Steering or coasting may have destroyed it: a cart off its rail, or a thrown object at a
    // wall. Both have let the ghost out by then.
    if (!alive()) return;
    scr_collide(*this);
    if (state != ghostpossess || !ghost) return;
    ghost->sprite_index = ghost->spr_ghostidle;
    // Follows scr_collide, so the ghost gets the place after collisions and doesn't trail a frame
    // behind.
    ghost->x = double(x);
    ghost->y = double(y);
    ghost->xscale = xscale;
    if (!ghost->key_up2 || !lets_out()) return;
    let_out(*ghost);
    ghost->vsp = -10;
}

// Leaves playerid as it is. The ride ends with the state alone, which is why step and stay_on_rail
// test the state along with the reference.
void obj_possessable::let_out(obj_player& ghost) {
    ghost.state = actor_state::ghost;
    ghost.visible = true;
    create_particle(x, y, particle_genericpoof);
    state = normal;
}

void obj_possessable::draw() {
    // Facing and spin are kept in xscale and angle, so they have to be handed over here;
    // image_xscale only gives the first facing, in create.
    draw::sprite(sprite_index, image_index, x, y,
                 {.xscale = xscale,
                  .yscale = image_yscale,
                  .angle = angle,
                  .color = image_blend,
                  .alpha = image_alpha});
}

namespace {

SPRITE(spr_bigtombstone);
SPRITE(spr_minecart);
SPRITE(spr_minecart_rail);
SPRITE(spr_randomobject);
SPRITE(spr_ball_move);

template <class Block>
void break_at(const Instance& self, double x, double y) {
    // Callers pass the place of the coming move, so the block is gone before scr_collide could
    // stop the object at it.
    with_met<Block>(self, x, y, [](Block& block) { instance_destroy(block); });
}

// Hops, and slams through metal

struct obj_bigtombstone : obj_possessable {
    OBJECT(obj_bigtombstone, obj_possessable)
    obj_bigtombstone() {
        drawn_as(*this, spr_bigtombstone);
        mask_index = spr_player_mask;
    }

  protected:
    // Keeps its sideways speed until it lands. Resetting substate makes the next ghost start with
    // a hop, not in the middle of a slam.
    void coast() override {
        if (grounded) hsp = 0;
        substate = normal;
    }
    void be_steered(obj_player& ghost) override;

  private:
    actor_state substate = normal;  // jump: in the air, freefall: slams
};

// Works in three phases: at rest it waits for a jump, in the air it waits for down, and in a slam
// it breaks what is below until it is grounded.
void obj_bigtombstone::be_steered(obj_player& ghost) {
    const double way = held_direction(ghost);
    if (substate == normal) {
        hsp = 0;
        if (!jump_waits(ghost)) return;
        forget_jump(ghost);
        // With no direction held, it hops the way it already faces.
        if (way != 0) xscale = way;
        hsp = xscale * 6;
        vsp = -14;
        grounded = false;
        substate = jump;
    } else if (substate == jump) {
        // Asks for downward speed as well, so a hop that has just begun isn't taken for a landing.
        if (grounded && vsp > 0) substate = normal;
        if (!ghost.key_down2) return;
        // From the next frame on, this value leads to the last branch, which neither of the other
        // two states reaches.
        substate = bodyslam;
        vsp = 20;
        hsp = 0;
    } else {
        // At a speed of 20 it clears blocks 20 pixels below, ahead of the move. Only ground that
        // remains ends the slam.
        break_at<obj_metalblock>(*this, x, y + vsp);
        break_at<obj_destructibles>(*this, x, y + vsp);
        if (!grounded) return;
        substate = normal;
        scr_soundeffect(player1().character == Character::W ? sfx_VIZUZ_groundpound : sfx_groundpound);
        camera_shake(3, 3);
    }
}

// Runs on rails. Off them, it is back where it was placed.

struct obj_minecart_rail : Instance {
    OBJECT(obj_minecart_rail, Instance)
    obj_minecart_rail() { drawn_as(*this, spr_minecart_rail, 3); }
};

struct obj_minecart : obj_possessable {
    OBJECT(obj_minecart, obj_possessable)
    obj_minecart() {
        drawn_as(*this, spr_minecart);
        mask_index = spr_player_mask;
    }

  protected:
    void coast() override;
    void be_steered(obj_player& ghost) override;

  private:
    void drive(double way);
    void run_over() const;
    void stay_on_rail();
};

void obj_minecart::coast() {
    run_over();
    if (!grounded || vsp <= 0) return;
    // From a speed of 12 it rolls to a stop in 24 frames.
    hsp = Approach(hsp, 0, 0.5);
    // Comes last, because it may destroy the cart.
    stay_on_rail();
}

void obj_minecart::be_steered(obj_player& ghost) {
    // A wall one pixel ahead takes all speed, so the cart has to build it up again from nothing.
    if (scr_solid(*this, x + xscale, y)) movespeed = 0;
    if (grounded) {
        drive(held_direction(ghost));
        if (jump_waits(ghost)) {
            forget_jump(ghost);
            vsp = -11;
            grounded = false;
        }
    }
    hsp = xscale * movespeed;
    run_over();
    // A jump has cleared grounded above, so the cart isn't asked for a rail in the frame it takes
    // off.
    if (grounded) stay_on_rail();
}

void obj_minecart::drive(double way) {
    constexpr double top_speed = 12, gains = 0.1, slows = 0.2;
    if (way == xscale) {
        movespeed = Approach(movespeed, top_speed, gains);
    } else {
        // From 12, letting go stops it in about 60 frames, while holding against it takes about
        // 120. It turns only at a standstill, as hsp is xscale times movespeed and would otherwise
        // flip at full speed.
        movespeed = Approach(movespeed, 0, way == 0 ? slows : gains);
        if (way != 0 && movespeed == 0) xscale = way;
    }
}

void obj_minecart::run_over() const {
    constexpr double breaks_metal = 10;
    break_at<obj_destructibles>(*this, x + hsp, y);
    // From a standstill it takes about 100 frames of driving to get past 10 and break metal.
    if (movespeed > breaks_metal) break_at<obj_metalblock>(*this, x + hsp, y);
}

void obj_minecart::stay_on_rail() {
    if (place_meeting<obj_minecart_rail>(*this, x, y + 1)) return;
    // The ghost has to leave before the cart is destroyed, or he would be left in the possessed
    // state with nothing to steer.
    if (obj_player* ghost = playerid.get(); ghost && state == ghostpossess) let_out(*ghost);
    create_particle(x, y, particle_genericpoof);
    create_particle(xstart, ystart, particle_genericpoof);
    // The new cart faces the way the old one did, not the way it was placed.
    instance_create<obj_minecart>(xstart, ystart).xscale = xscale;
    instance_destroy(*this);
}

// Is aimed for two seconds, and then flies straight through everything up to a wall.

struct obj_randomobject : obj_possessable {
    OBJECT(obj_randomobject, obj_possessable)
    obj_randomobject() {
        drawn_as(*this, spr_randomobject);
        mask_index = spr_player_mask;
    }

    // The replacement is made on destruction, so be_steered needs only to destroy this one.
    void destroyed() override {
        create_particle(x, y, particle_genericpoof);
        create_particle(xstart, ystart, particle_genericpoof);
        instance_create<obj_randomobject>(xstart, ystart);
    }

    void draw() override {
        parent::draw();
        if (state == ghostpossess && launch_buffer > 0)
            draw::sprite(spr_ball_move, 0, x + 32 * moveX, y + 32 * moveY);
    }

  protected:
    // Refills the time to aim while nobody is inside, so each new ghost gets the full 120 frames.
    void coast() override { launch_buffer = aims_for; }
    bool lets_out() const override { return false; }
    void be_steered(obj_player& ghost) override;

  private:
    static constexpr double aims_for = 120;

    double launch_buffer = aims_for;
    // Flies to the right if the ghost never picks a direction.
    double moveX = 1, moveY = 0;
};

void obj_randomobject::be_steered(obj_player& ghost) {
    constexpr double speed = 24;
    hsp = vsp = 0;
    if (launch_buffer > 0) {
        --launch_buffer;
        angle += 32;
        const double across = held_direction(ghost), down = ghost.key_down - ghost.key_up;
        // Keeps the last aim when the keys are released. An aim of 0, 0 would leave it hanging in
        // place once the time is up, with no wall to end the flight.
        if (across == 0 && down == 0) return;
        moveX = across;
        moveY = down;
        return;
    }
    angle += 64;
    // A diagonal aim gets 24 on each axis, so it covers about 34 pixels a frame.
    hsp = moveX * speed;
    vsp = moveY * speed;
    break_at<obj_destructibles>(*this, x + hsp, y + vsp);
    break_at<obj_metalblock>(*this, x + hsp, y + vsp);
    // Breakable blocks ahead are gone by now, so what is still solid ends the flight.
    if (!place_meeting<obj_solid>(*this, x + hsp, y + vsp)) return;
    let_out(ghost);
    instance_destroy(*this);
}

const OnTouch<obj_baddiecollisionbox, obj_randomobject> flew_into([](obj_baddiecollisionbox& box,
                                                                     obj_randomobject& thing) {
    if (thing.hsp != 0 || thing.vsp != 0) weapon_flattens(box);
});
const OnTouch<obj_baddiecollisionbox, obj_minecart> ran_over([](obj_baddiecollisionbox& box,
                                                                obj_minecart& cart) {
    // Only sideways motion counts; a cart that drops straight down flattens nobody.
    if (cart.hsp != 0) weapon_flattens(box);
});
const OnTouch<obj_baddiecollisionbox, obj_bigtombstone> fell_on([](obj_baddiecollisionbox& box,
                                                                   obj_bigtombstone& stone) {
    // The falling half of a plain hop flattens too, not just the slam.
    if (stone.vsp > 0 && !stone.grounded) weapon_flattens(box);
});

}  // namespace

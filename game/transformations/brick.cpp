/*
 * Runs the rat while it is away from its rider: rolling ahead, dropping below him, or coming back.
 * The ball and the dropped rat both follow the player until their goes_off alarm lets them go, and
 * their destroyed() leaves an obj_brickcomeback in their place. That one is thrown, waits or hangs
 * until its alarm sets comeback, then flies to player1, and meet() puts him back on through
 * get_on_brick. The flag they share is player.brick: send_brick_away clears it, get_on_brick sets
 * it, and a returning rat that finds it already set removes itself.
 */
#include "game/transformations/brick.h"

#include <algorithm>

#include "game/combat/hit_stop.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/enemies/sounds.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/one_way_block.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/progression/pickups.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr Sound rolls("sfx_ratmountball");

// Frames
constexpr int held_for = 5, lives_for = 200;
constexpr int comes_back_after = 25, waits_for = 30;

constexpr double roll_speed = 15, drop_speed = 10;
constexpr double blur_pause = 3, dust_pause = 15;
constexpr double back = 10;  // that much of it sticks out above its mask, which fits a gap of one cell
constexpr double rider_ahead = 10, rider_above = 60;
constexpr double top_speed = 20, fall_cap = 20;

constexpr double ceiling = 78, highest = 80, rises = -10;  // where a trap leaves it
constexpr double knocked_up = -6, knocked_ahead = 8;

// These are indices into alarm[]. Both start in create(): goes_off rings after 5 steps and
// gives_up after 200, so the free run lasts about 195 steps at most.
enum Alarm { gives_up, goes_off };  // of the rat that was kicked or dropped

double behind_player1() { return player1().depth + 1; }

// What it hits with
void give_teeth(const Actor& brick) {
    // An invisible bullet with no speed of its own does the hitting. Its mask is taken from the
    // rat's sprite once, here, so the sprite has to be set before create() runs, as the
    // constructors do.
    auto& bullet = instance_create<obj_shotgunbullet>(brick.x, brick.y);
    bullet.visible = false;
    bullet.brick = true;
    bullet.brickid = brick;
    bullet.spd = 0;
    bullet.mask_index = Sprite(brick.sprite_index);
}

// Hands back the new rat so that each destroyed() can add its own throw after the shared shake,
// debris and bang.
obj_brickcomeback& burst_open(const Actor& brick) {
    camera_shake(10, 30);
    for (int piece = 0; piece < 3; ++piece) fling_debris(brick.x, brick.y, spr_lonebrick_debris);
    instance_create<obj_bangeffect>(brick.x, brick.y);
    auto& back = instance_create<obj_brickcomeback>(brick.x, brick.y);
    back.image_xscale = double(brick.image_xscale);
    return back;
}

}  // namespace

void send_brick_away(obj_player& player) {
    // Without this check a rider who has no rat would leave one behind with every call.
    if (!player.brick) return;
    auto& brick = instance_create<obj_brickcomeback>(player.x, player.y);
    brick.image_xscale = player.xscale;  // it looks after him
    // It holds still until its own alarm clears wait and sets comeback, 25 steps after it was
    // made.
    brick.wait = true;
    // This has to happen in the same call: obj_brickcomeback::step() takes a rider with brick
    // still set for one who has a fresh rat, and would vanish.
    player.brick = false;
}

void jump_off_brick(obj_player& player) {
    // The flag is read before send_brick_away clears it, so the puff shows only if there was a rat
    // to leave.
    if (player.brick) instance_create<obj_genericpoofeffect>(player.x, player.y);
    send_brick_away(player);
}

void get_on_brick(obj_player& player) {
    player.brick = true;
    // Only the jump and one bump sprite are swapped for mounted ones here; in other states the
    // sprite is left as it is.
    if (player.state == ratmountjump) {
        player.jumpAnim = false;
        player.sprite_index = spr_player_ratmountfall;
    } else if (player.state == bump && player.sprite_index == spr_lonerozudev_bump) {
        player.sprite_index = spr_player_ratmountbump;
    }
}

// Kicked

void obj_brickball::create() {
    depth = behind_player1();
    alarm[gives_up] = lives_for;
    alarm[goes_off] = held_for;
    give_teeth(*this);
}

void obj_brickball::alarm_rings(int which) {
    if (which == gives_up) return instance_destroy(*this);
    kicked = true;
    movespeed = roll_speed;
    instance_create<obj_brickballspeedline>(x, y).playerid = *this;
}

// Before the kick it is placed anew each step, xoffset ahead of where the rider looks. If that
// spot is solid it falls back to his own x, so a rider close to a wall doesn't start the ball
// inside it. y is set first because the test uses it.
void obj_brickball::wait_for_kick() {
    const auto& player = player1();
    y = double(player.y);
    x = player.x + xoffset * player.xscale;
    if (scr_solid(*this, x, y)) x = double(player.x);
}

void obj_brickball::leave_traces() {
    if (!audio::playing(rolls)) scr_soundeffect(rolls);
    // The count goes from 3 through 0 to -1, so a pause of 3 leaves an afterimage every fourth
    // step.
    if (--blur_effect < 0) {
        blur_effect = blur_pause;
        create_blur_afterimage(x, y, sprite_index, image_index, image_xscale);
    }
    // The dust timer counts down only on the ground, since the first half of the test cuts off the
    // second in the air. A pause of 15 means a cloud every sixteenth grounded step.
    if (!grounded || --dashcloudtimer >= 0) return;
    dashcloudtimer = dust_pause;
    instance_create<obj_dashcloud2>(x, y).image_xscale = double(image_xscale);
}

void obj_brickball::fetch() {
    with_met<Pickup>(*this, x, y - back, [&](Pickup& pickup) { pickup.rolled_over(*this); });
}

void obj_brickball::break_ahead() {
    // One pixel ahead, as image_xscale is the direction. Breakable blocks are dealt with before
    // the wall test below, so they don't get to end the roll first.
    const double ahead = x + image_xscale;
    with_met<obj_destructibles>(*this, ahead, y, [&](obj_destructibles& block) {
        if (is_a<obj_onewaybigblock>(block))
            static_cast<obj_onewaybigblock&>(block).break_from(x, y);
        else
            instance_destroy(block);
    });
    // Where a slope lies ahead, scr_solid_slope decides whether the way is shut; elsewhere
    // touching an obj_solid is enough.
    const bool slope = place_meeting<obj_slope>(*this, ahead, y);
    if (slope ? scr_solid_slope(*this, ahead, y) : place_meeting<obj_solid>(*this, ahead, y))
        instance_destroy(*this);
}

void obj_brickball::step() {
    xscale = double(image_xscale);
    hsp = image_xscale * movespeed;
    leave_traces();
    fetch();
    // Traces and pickups already count during the hold, but blocks, walls and the edge of the view
    // only after the kick, so it can't burst while it is still being carried.
    if (!kicked) return wait_for_kick();
    break_ahead();
    // break_ahead may have ended it already, and alive() keeps it from being destroyed a second
    // time.
    if (alive() && !bbox_in_camera(*this, view())) instance_destroy(*this);
}

void obj_brickball::end_step() { scr_collide(*this); }

void obj_brickball::destroyed() {
    audio::stop(rolls);
    scr_soundeffect(sfx_groundpound);
    auto& back = burst_open(*this);
    // It is thrown against its roll: a ball that went right, with image_xscale 1, comes off the
    // wall at -4, and upwards at 5.
    back.hsp = -4 * image_xscale;
    back.vsp = -5;
}

// Dropped

void obj_ratmountgroundpound::create() {
    depth = behind_player1();
    grav = 0;
    alarm[gives_up] = lives_for;
    alarm[goes_off] = held_for;
    give_teeth(*this);
}

void obj_ratmountgroundpound::alarm_rings(int which) {
    if (which == gives_up) return instance_destroy(*this);
    kicked = true;
    image_speed = 0.5;
    grav = 0.5;
    vsp = drop_speed;
}

void obj_ratmountgroundpound::step() {
    // The first reach breaks what is within 16 pixels below even in a slow fall, the second what a
    // fall faster than 16 would cross in this step. Both also work during the hold, before kicked
    // is set.
    for (double down : {16.0, vsp}) {
        const auto smash = [](Instance& block) { instance_destroy(block); };
        with_met<obj_destructibles>(*this, x, y + down, smash);
        with_met<obj_metalblock>(*this, x, y + down, smash);
    }
    if (const auto& player = player1(); !kicked) {
        // With the player at 100, 200 and looking right, it is held at 90, 260.
        x = player.x - rider_ahead * player.xscale;
        y = player.y + rider_above;
    }
    scr_collide(*this);
    // Ground counts only after the release; during the hold it may touch the floor without
    // bursting.
    if (kicked && grounded) instance_destroy(*this);
}

void obj_ratmountgroundpound::destroyed() {
    create_particle(x, y + 3, particle_groundpound);
    auto& back = burst_open(*this);
    // This sprite stays for the whole throw, because step() changes it only once the rat waits or
    // comes back.
    back.sprite_index = spr_ratmountgroundpound_dead;
    back.vsp = -4;
}

// On its way back

void obj_brickcomeback::create() {
    depth = behind_player1();
    alarm[0] = comes_back_after;
}

void obj_brickcomeback::alarm_rings(int) {
    comeback = true;
    wait = false;
}

void obj_brickcomeback::hang_under_ceiling() {
    // It goes up 10 a step until something solid is within 78 pixels above or the next move would
    // pass 80. From y 95 it moves to 85 and stays, since 75 would be too high.
    vsp = y + rises < highest || place_meeting<obj_solid>(*this, x, y - ceiling) ? 0 : rises;
    y += vsp;
}

void obj_brickcomeback::step() {
    const auto& rider = player1();
    if (!rider.isrozudev || rider.brick) {  // a booth has made him somebody else, or given him a fresh one
        instance_create<obj_genericpoofeffect>(x, y);
        return instance_destroy(*this);
    }
    // There are two kinds of trap. With no enemy named it hangs under the ceiling until meet()
    // sees a punch; with one named it is held for as long as baddieID tests true, and moves again
    // on the step after.
    if (trapped) {
        if (baddieID.names_nobody()) return hang_under_ceiling();
        trapped = bool(baddieID);
        return;
    }
    // It doesn't climb, and there is no room for it where he crawls.
    if (is_any(rider.state, ratmountgrind, ratmountladder, ratmountcrouch)) {
        wait = true;
        comeback = false;
        // Set again on every step the rider spends in these states, so the 30 steps run from the
        // moment he leaves them.
        alarm[0] = waits_for;
    }
    if (wait) {
        sprite_index = spr_lonebrick_wait;
    } else if (comeback) {
        sprite_index = spr_lonebrick_comeback;
        cbspeed = Approach(cbspeed, top_speed, 1);
        // Level with the rider the sign would be 0 and the sprite would have no width, so it keeps
        // its last facing.
        if (rider.x != x) image_xscale = sign(rider.x - x);
        // Each axis closes in by up to cbspeed on its own, so it may draw level on one before the
        // other. The speed gains 1 a step up to 20.
        x = Approach(x, rider.x, cbspeed);
        y = Approach(y, rider.y, cbspeed);
    } else {
        // A thrown rat is moved by plain addition, with no collision, and so passes through the
        // level until its alarm rings.
        x += hsp;
        y += vsp;
        if (vsp < fall_cap) vsp += grav;
    }
}

namespace {

bool is_busy(const obj_player& rider) {
    return is_any(current_move(rider), ratmountpunch, ratmountgroundpound) ||
           rider.sprite_index == spr_lonerozudev_hurt;
}

}  // namespace

void obj_brickcomeback::meet(obj_player& player) {
    if (!player.isrozudev) return;
    // A punch frees only a rat that no enemy holds. It flies off the way the player looks, and
    // since comeback is cleared too, the check below stops him from mounting it in the same touch;
    // that takes another 30 steps.
    if (trapped && baddieID.names_nobody() && player.state == ratmountpunch) {
        scr_soundeffect_randompitch(sfx_hitenemy, 0.9, 1.1);
        hsp = knocked_ahead * player.xscale;
        vsp = knocked_up;
        trapped = comeback = wait = false;
        alarm[0] = waits_for;
    }
    if (trapped || !comeback || is_busy(player)) return;
    get_on_brick(player);
    instance_create<obj_genericpoofeffect>(player.x, player.y);
    instance_destroy(*this);
}

namespace {

const OnTouch<obj_brickcomeback, obj_player> mounted([](obj_brickcomeback& brick, obj_player& player) {
    brick.meet(player);
});

}  // namespace

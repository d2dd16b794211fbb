/*
 * Things that a player lifts, carries and throws, and that break blocks in flight. In each frame
 * obj_junk::step() first clears holds that no longer apply, then either has the holder's state
 * place the junk or lets it move and collide by itself. It leaves the hands by a throwing state,
 * found in stay_in_hands(), or by the touch of an obj_swordhitbox, which calls be_launched(). Both
 * end in fly(), whose thrown flag makes it smash blocks until it lands. The ids of broken things
 * are kept in global.saveroom.
 */
#include "game/combat/junk.h"

#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/combat/hold.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/held.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/spikes.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

// Pixels from the holder
constexpr double overhead = 60, lifted_a_frame = 10;
constexpr double ahead_in_blow = 50, ahead_in_charge = 15;
constexpr double heavy_overhead = 40;

constexpr double usual_depth = -5;
constexpr double launch_speed = 15, launch_up = -6, launch_straight_up = -25;

// Moves that throw by themselves, along the holder's facing and down
const struct {
    actor_state move;
    Sprite sprite;  // none: any
    double ahead, down;
    bool strikes;
} throws[] = {
    {shoulder, spr_player_shoulder, 0, 15, true},
    {shoulder, spr_player_diagonaldownthrow, 10, 15, true},
    {shoulder, spr_player_diagonalupthrow, 10, -15, true},
    {throwing, {}, 10, -10, false},
    {uppunch, {}, 2, -20, true},
};

}  // namespace

Carryable::Carryable() {
    mask_index = spr_player_mask;
    grounded = true;
}

void Carryable::room_start() {
    // The id is in the list already, so destroyed() returns at once and no debris appears a second
    // time.
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void Carryable::destroyed() {
    if (remembers(global.saveroom, *this)) return;
    broken();
    global.saveroom.push_back(id());
}

// Speeds and the thrown flag are left as they are; fly() sets those.
void Carryable::drop(const obj_player& holder) {
    x = double(holder.x);
    y = double(holder.y);
    grav = 0.5;
    grabbed = false;
}

void Carryable::fly(double ahead, double down) {
    hsp = ahead;
    vsp = down;
    grav = 0.5;
    grabbed = false;
    thrown = true;
}

// Places the thing by the holder's state, then looks whether that state throws it. Callers may
// move it afterwards for poses of their own. playerid stays set after a throw, so grabbed is what
// tells whether it is held.
void Carryable::stay_in_hands(obj_player& holder, double overhead) {
    image_xscale = -holder.xscale;
    holder.baddiegrabbedID = *this;
    hsp = grav = 0;

    if (is_any(holder.state, grab, finishingblow, grabbing, throwing, slam, tacklecharge)) {
        grounded = false;
        // Lifting goes in steps of 10 pixels. With overhead 60, frame 0 gives a lift of -4, so it
        // is 20 above the holder; from frame 3 on it is 50 above, and with any other sprite the
        // full 60.
        const double lift = holder.sprite_index == holder.spr_haulingstart
                                ? std::min(std::floor(holder.image_index), 3.0) - 4
                                : 0;
        x = holder.x + (holder.state == tacklecharge ? ahead_in_charge * holder.xscale : 0);
        y = holder.y - overhead - lift * lifted_a_frame;
    } else if (holder.state == piledriver) {
        const HeldPlace place = place_in_piledriver(holder);
        // M holds it straight above him, while for the others it circles at their own height,
        // passing before and behind them.
        const bool spins = holder.character != M;
        x = holder.x + (spins ? place.ahead * holder.xscale : 0);
        y = holder.y - (spins ? 0 : heavy_overhead);
        depth = spins ? place.depth : -7;
        if (holder.sprite_index == holder.spr_piledriverland) {
            drop(holder);
            instance_create<obj_slapstar>(x, y);
            instance_create<obj_baddiegibs>(x, y);
            // Returns so that the table of throws below can't throw it again in the same frame.
            return fly(10 * holder.xscale, -10);
        }
    }

    for (const auto& way : throws) {
        // A row without a sprite fits any sprite of its state. Facing left in shoulder with
        // spr_player_diagonalupthrow, it leaves with hsp -10 and vsp -15.
        if (holder.state != way.move || (way.sprite && !(holder.sprite_index == way.sprite))) continue;
        const bool up = way.move == uppunch;
        if (way.strikes) {
            instance_create<obj_bumpeffect>(up ? x - 15 * holder.xscale : double(x), up ? y - 50 : y + 20);
            show_hit(*this, 1);
        }
        // An uppercut sends it off from where it is; the other throws start at the holder's own
        // position.
        if (!up) drop(holder);
        return fly(way.ahead * holder.xscale, way.down);
    }
}

// Junk

obj_junk::obj_junk() { drawn_as(*this, spr_junk, usual_depth, 0); }

void obj_junk::create() { image_index = irandom_range(0, image_number() - 1); }

void obj_junk::settings(Settings& with) {
    parent::settings(with);
    with.field("unpickable", unpickable);
}

namespace {

// In the sauce, or out through a doorway
bool is_out_of_reach(const obj_junk& junk) {
    // Junk that was placed in the sauce doesn't count as sinking, or it would be sent back to its
    // start in every frame. Leaving by the top of the room doesn't count either, as it falls down
    // again.
    const bool sinks =
        touches<obj_boilingsauce>(junk) && !place_meeting<obj_boilingsauce>(junk, junk.xstart, junk.ystart);
    return sinks || junk.x < 0 || junk.x > room::width() || junk.y > room::height();
}

}  // namespace

void obj_junk::step() {
    // The hold must be mutual: it ends when the rider is gone or has something else in
    // ratgrabbedID.
    if (ratgrabbed && (!ratplayerid || ratplayerid->ratgrabbedID.id() != id())) ratgrabbed = false;
    if (!ratgrabbed) state = normal;
    obj_player* holder = playerid.get();
    // be_carried() and be_launched() use the holder without checking, so the hold has to end
    // first.
    if (grabbed && !holder) grabbed = false;

    if (grabbed && !ratgrabbed)
        be_carried(*holder);
    else if (grounded && vsp >= 0 && !ratgrabbed)  // up a slope it flies on
        thrown = false;
    if (vsp > 0 && grounded) hsp = 0;
    // Taken before scr_collide(), which may stop it at a block that it should fly through.
    const double speed = hsp;
    if (!grabbed && !ratgrabbed && use_collision) scr_collide(*this);
    // grabbed is read again, because be_carried() may have dropped or thrown it just now.
    if (grabbed && touches<obj_swordhitbox>(*this)) be_launched();
    if (thrown) fly_through_blocks(speed);
    if (!grabbed && !ratgrabbed && is_out_of_reach(*this)) come_back();
}

// A level may need it, and what lets out new ones waits for the last one's end.
void obj_junk::come_back() {
    // It is moved, not destroyed, so it leaves no debris and isn't remembered as broken.
    x = xstart;
    y = ystart;
    hsp = vsp = 0;
    thrown = false;
    instance_create<obj_genericpoofeffect>(x, y);
}

void obj_junk::be_carried(obj_player& holder) {
    if (!has(holder.state, carries)) return drop(holder);
    depth = usual_depth;
    stay_in_hands(holder, overhead);
    // These two poses replace the place overhead that stay_in_hands() has just given it.
    if (holder.state == finishingblow) {
        x = holder.x + ahead_in_blow * holder.xscale;
        y = double(holder.y);
    } else if (holder.state == grab && holder.sprite_index == holder.spr_swingding) {
        const HeldPlace place = place_in_swing(holder);
        x = holder.x + place.ahead * holder.xscale;
        y = double(holder.y);
        depth = place.depth;
    }
}

void obj_junk::be_launched() {
    const obj_player& holder = *playerid;
    // Held 50 pixels ahead, it may be inside a wall; then it starts from the holder instead.
    if (scr_solid(*this, x, y)) drop(holder);
    const bool up = holder.sprite_index == holder.spr_uppercutfinishingblow;
    fly(up ? 0 : launch_speed * holder.xscale, up ? launch_straight_up : launch_up);
    if (!up) bowl_over(*this, holder.x, x);
    show_hit(*this);
}

void obj_junk::ride_in_mouth(const obj_player& rider) {
    constexpr double spits = 5, spit_ahead = 22, spit_up = -2;  // frame, pixels a frame
    x = double(rider.x);
    y = double(rider.y);
    visible = rider.state == ratmountspit && rider.image_index >= spits;
    if (!visible) return;
    // fly() clears only grabbed, so the hold of the mouth has to be ended here.
    ratgrabbed = false;
    fly(spit_ahead * rider.xscale, spit_up);
}

void obj_junk::fly_through_blocks(double speed) {
    // While it rises or falls it meets rows that weren't ahead of it before. They don't stop it, either.
    if (hsp == 0 && place_meeting<obj_destructibles>(*this, x + sign(speed), y)) hsp = speed;
    scr_destroy_destructibles(*this, hsp, 0);
}

void obj_junk::broken() {
    auto& remains = instance_create<obj_debris>(x, y);
    remains.sprite_index = Sprite(sprite_index);
    remains.image_index = image_index;
}

void obj_junk::meet(obj_player& player) {
    if (grabbed || ratgrabbed || unpickable) return;
    bool full = has_hands_full(player);
    // Counts junk that already names him as its holder, so that a lunge into a pile picks up one
    // piece.
    with<obj_junk>([&](const obj_junk& other) { full |= other.grabbed && other.playerid == player; });
    if (is_any(player.state, grabdash, punch, lungeattack) && !full) {
        instance_create<obj_punchdust>(player.x + 40 * player.xscale, player.y);
        start_carrying(player, *this, player.spr_haulingstart);
        playerid = player;
        grabbed = true;
        thrown = false;  // caught in its flight, it would go on breaking what is above him
    } else if (player.state == ratmountattack) {
        // Both sides of the hold are set together, as step() lets go when they don't match.
        ratplayerid = player;
        ratgrabbed = true;
        state = actor_state::ratgrabbed;
        player.ratgrabbedID = *this;
        player.state = ratmount;
    }
}

namespace {

const OnTouch<obj_junk, obj_player> met([](obj_junk& junk, obj_player& player) { junk.meet(player); });

}  // namespace

// One player in the other's hands: carried, swung round, thrown, driven into the ground, or rolled up with
// him into a ball that only a wall parts

#include "game/combat/hitboxes.h"
#include "game/combat/hold.h"
#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/player/coop.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

// Pixels from the holder
constexpr double overhead = -40, blow_ahead = 60, blow_below = 14, held_out = 20, landed_ahead = 10;

constexpr int released = 5;  // frame of the blow
constexpr double throw_speed = 15, throw_up = -6, uppercut_up = -25;
constexpr int flight_frames = 60, safe_frames = 120;
constexpr int first_kick = 30, longest_hold = 180;  // frames: nobody is held for as long as the other likes
constexpr double bounce = -8;                       // of who has driven the other into the ground

Memory<int> held_for{grabbed};  // frames

void put(obj_player& held, const obj_player& holder, double ahead, double below = 0) {
    held.x = holder.x + ahead * holder.xscale;
    held.y = holder.y + below;
}

void hold_out(obj_player& held, const obj_player& holder) {
    put(held, holder, blow_ahead, blow_below);
    if (scr_solid(held, held.x, held.y)) put(held, holder, blow_ahead);  // not into the floor
}

// With a jump, as he gets off a ride; in the end by himself
bool kicks_free(const obj_player& held, const obj_player& holder) {
    const int frames = ++held_for[held];
    return holder.state == grab && (frames > longest_hold || (frames > first_kick && held.key_jump));
}

bool rolls_in_ball(const obj_player& holder) { return holder.state == mach3 && holder.fightball; }

bool keeps_hold(const obj_player& holder) {
    return rolls_in_ball(holder) || has(holder.state, carries) ||
           is_any(holder.state, ratmount, ratmountjump, ratmountattack, ratmountspit);
}

void let_go(obj_player& held, obj_player& holder) {
    holder.baddiegrabbedID = {};
    held.state = hurt;
    held.image_index = 0;
    held.alarm[obj_player::hurt_ends] = flight_frames;
    held.alarm[obj_player::protection_ends] = safe_frames;
    choose_mask(held);
    push_out_of_wall(held);  // a wide one may have been held beside a wall
}

void show_blow(const obj_player& held, int stars) {
    for (int i = 0; i < stars; ++i) {
        instance_create<obj_slapstar>(held.x, held.y);
        instance_create<obj_baddiegibs>(held.x, held.y);
    }
}

void fly_off(obj_player& held, obj_player& holder) {
    show_blow(held, 3);
    camera_shake(3, 3);
    if (scr_solid(held, held.x, held.y) ||
        collision_line(held.x, held.y, holder.x, holder.y, kind_of<obj_solid>))
        put(held, holder, 0);
    let_go(held, holder);
    const bool up = holder.sprite_index == holder.spr_uppercutfinishingblow;
    held.movespeed = up ? 0 : throw_speed;
    held.vsp = up ? uppercut_up : throw_up;
}

void be_driven_down(obj_player& held, obj_player& holder) {
    if (holder.sprite_index == holder.spr_piledriverland)
        put(held, holder, landed_ahead);
    else if (holder.israrivid && is_any(holder.character, P, N, Q, W, TF))
        put(held, holder, place_in_piledriver(holder).ahead);
    else
        put(held, holder, 0, overhead);
}

void hit_the_ground(obj_player& held, obj_player& holder) {
    holder.state = jump;
    holder.vsp = bounce;
    holder.jumpstop = true;  // no key cuts it short
    show(holder, holder.spr_machfreefall);
    show_blow(held, 1);
    put(held, holder, 0);
    let_go(held, holder);
    held.thrown = true;
    held.flash = 1;
}

void scr_player_grabbed(obj_player& held) {
    obj_player* found = partner_of(held);
    if (!found) return;
    obj_player& holder = *found;
    held.hsp = held.vsp = 0;
    held.xscale = held.fightball ? holder.xscale : -holder.xscale;
    held.sprite_index = held.spr_hurt;
    held.image_speed = 0.4;

    // The landing's last frame is already the jump that follows it, and the blow counts all the same.
    if (ended(holder, holder.spr_piledriverland)) return hit_the_ground(held, holder);
    if (!keeps_hold(holder) || kicks_free(held, holder)) {
        if (is_present(holder)) put(held, holder, 0);  // or he may have left the game
        remember_jump(held);
        return let_go(held, holder);
    }
    holder.baddiegrabbedID = held;
    set_seen(held, !is_any(holder.state, ratmount, ratmountjump));
    if (holder.state == mach3) {
        held.sprite_index = held.spr_fightball;
        held.image_index = double(holder.image_index);
    }

    const bool swings = holder.state == grab && holder.sprite_index == holder.spr_swingding;
    if (swings)
        put(held, holder, place_in_swing(holder).ahead);
    else if (is_any(holder.state, grab, grabbing, throwing, slam))
        put(held, holder, 0, height_in_arms(holder));
    else if (holder.state == tacklecharge)
        put(held, holder, held_out);
    else if (holder.state == finishingblow && holder.image_index < released)
        hold_out(held, holder);
    else if (holder.state != piledriver)
        put(held, holder, 0);

    if (holder.state == piledriver) be_driven_down(held, holder);
    if (touches<obj_swordhitbox>(held)) fly_off(held, holder);
}

const PlayerState states[] = {{grabbed, scr_player_grabbed, leaves_trail | stays_put}};

}  // namespace

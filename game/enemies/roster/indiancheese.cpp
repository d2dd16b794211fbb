// Howls at players and lobs a shot through everything between them. Beside a totem it dances instead, from
// one side to the other and back. As long as anybody dances there, the clouds with the totem's trigger throw
// lightning.

#include <algorithm>
#include <array>

#include "game/combat/attacks.h"
#include "game/common/placed.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// A cheese walks until a howl or a totem takes it over. In its step a totem drops dancers that
// have left the totem state, gives its free places to cheeses walking close by, and then sets
// active; from there the dancer moves by itself in dance(). Clouds read active from the totems
// that share their trigger, and time their attacks with alarm[0]. A bolt keeps a reference to its
// cloud and winds that alarm again when its time is up, so cloud and bolt take turns.
SPRITE(spr_indiancheese_walk);
SPRITE(spr_indiancheese_turn);
SPRITE(spr_indiancheese_howl);
SPRITE(spr_indiancheese_dance);
SPRITE(spr_indiancheese_jump);
SPRITE(spr_indiancheese_stun);
SPRITE(spr_indiancheese_scared);
SPRITE(spr_indiancheese_dead);

SPRITE(spr_totem);
SPRITE(spr_totemcloud_spawn);
SPRITE(spr_totemcloud_idle);
SPRITE(spr_totemcloud_attack);
SPRITE(spr_totemcloud_end);
SPRITE(spr_totemthunder);

constexpr double howl_frames = 100, lets_go = 30, howl_pause = 200;
constexpr double beside_totem = 64, leap = -11;
// Measured from the totem's position, with the edges left out. As y grows downwards, a totem at y
// 500 takes cheeses whose y lies between 426 and 550.
constexpr double hears_across = 72, hears_above = 74, hears_below = 50;

constexpr double strikes_on = 11;  // frame of the cloud's attack
constexpr int first_attack = 40, next_attack = 60, bolt_lasts = 25;

struct obj_totem;

struct obj_indiancheese : obj_baddie {
    OBJECT(obj_indiancheese, obj_baddie)
    obj_indiancheese() {
        wear({.walk = spr_indiancheese_walk,
              .turn = spr_indiancheese_turn,
              .stun = spr_indiancheese_stun,
              .scared = spr_indiancheese_scared,
              .rage = spr_indiancheese_howl,
              .dead = spr_indiancheese_dead});
        hp = 2;
        movespeed = 3;
        stars_above = 40;
        elite = is_controllable = true;
        rages = {.across = 400};
    }

    void run_state() override {
        if (state == actor_state::totem)
            dance();
        else
            parent::run_state();
        // Refilled in the other states, so a howl that was broken off starts again with its full
        // 100 frames.
        if (!is_any(state, rage, ghostpossess)) ragedash = howl_frames;
    }
    void turn_at_ledge() override {
        turn_round();
        show_once(turnspr);
    }

    void raging() override {
        hsp = 0;
        // Counting down from 100, this is 29 at the 71st call and at no other, so one howl makes
        // one shot. A plain "less than" would make another with each frame that is left.
        if (--ragedash == lets_go - 1) {
            auto& shot = make<obj_arcprojectile>();
            shot.hsp = 6 * image_xscale;
            shot.vsp = -8;
            shot.team = state == ghostpossess;  // against its own
            shot.baddieID = *this;
        }
        if (ragedash > 0) return;
        ragedash = howl_frames;
        ragebuffer = howl_pause;
        walk_on();
    }

    void join(obj_totem& totem);
    void dance();
    void leap_over(const obj_totem& totem);

    Ref<obj_totem> totemID;         // around which it dances
    double ragedash = howl_frames;  // left of its howl
};

struct obj_totem : Instance {
    OBJECT(obj_totem, Instance)
    obj_totem() { drawn_as(*this, spr_totem, -5); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }
    void step() override;

    double trigger = 1;
    bool active = false;                            // somebody dances
    std::array<Ref<obj_indiancheese>, 2> cheeseID;  // who dances; there is room for two
};

void obj_totem::step() {
    // Places are freed before they are given out, and active is worked out last. So a dancer that
    // has left can be replaced within the same step, and active stays true throughout.
    for (auto& dancer : cheeseID)
        if (dancer && dancer->state != actor_state::totem) dancer = {};
    with<obj_indiancheese>([&](obj_indiancheese& cheese) {
        const auto free = std::ranges::find_if(cheeseID, [](const auto& dancer) { return !dancer; });
        // join() puts the cheese into the totem state at once, so the test for walk keeps it from
        // taking the other place as well, or one at another totem.
        if (free == cheeseID.end() || cheese.state != walk || !cheese.grounded ||
            std::abs(cheese.x - x) >= hears_across || cheese.y <= y - hears_above ||
            cheese.y >= y + hears_below)
            return;
        *free = cheese;
        cheese.join(*this);
    });
    active = std::ranges::any_of(cheeseID, [](const auto& dancer) { return bool(dancer); });
}

// Dancing

void obj_indiancheese::join(obj_totem& totem) {
    state = actor_state::totem;
    totemID = totem;
    image_xscale = x > totem.x ? -1 : 1;
    show(*this, spr_indiancheese_howl);
}

// The sprite tells the two phases apart: with the dance sprite it stands still until the last
// frame and then leaps, with any other it crosses to the far side. The first crossing is made on
// foot, in the howl sprite from join().
void obj_indiancheese::dance() {
    if (!totemID) return walk_on();
    if (sprite_index == spr_indiancheese_dance) {
        hsp = 0;
        if (on_last_frame()) leap_over(*totemID);
        return;
    }
    // Grows as it moves the way it looks, and is positive once it has passed the totem. Joining 50
    // to the left, it starts at -50; 38 steps of 3 bring it to 64, which isn't beyond yet, and the
    // 39th to 67. A wall counts as the far side too, or it would never get to dance there.
    const bool there = (x - totemID->x) * image_xscale > beside_totem || meets_wall(*this);
    hsp = there ? 0 : movespeed * image_xscale;
    if (there && grounded)
        show(*this, spr_indiancheese_dance);
    else if (ended(*this, spr_indiancheese_jump))
        image_index = image_number() - 1;  // until it has landed
}

void obj_indiancheese::leap_over(const obj_totem& totem) {
    // Looks back at the totem: from 67 on the right, the distance in dance() becomes -67 and the
    // crossing starts over.
    image_xscale = x > totem.x ? -1 : 1;
    vsp = leap;
    show(*this, spr_indiancheese_jump);
}

// Thunder

struct obj_totemcloud : Instance {
    OBJECT(obj_totemcloud, Instance)
    obj_totemcloud() { drawn_as(*this, spr_totemcloud_end, -5, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }
    void create() override { image_index = image_number() - 1; }  // has drifted away
    void step() override;
    void alarm_rings(int) override {
        shot = false;
        show(*this, spr_totemcloud_attack);
    }

    double trigger = 1;
    bool active = false, shot = false;
};

struct obj_totemthunder : Instance {
    OBJECT(obj_totemthunder, Instance)
    obj_totemthunder() { drawn_as(*this, spr_totemthunder); }
    void create() override { alarm[0] = bolt_lasts; }
    void step() override {
        // This way out leaves the cloud's alarm alone. When the dancing resumes, the cloud spawns
        // anew and winds it with first_attack.
        if (!cloudID || !cloudID->active) instance_destroy(*this);
    }
    void alarm_rings(int) override {
        // The cloud itself winds the alarm just for the first attack after it has spawned. Without
        // this line it would strike once and then stay idle.
        if (cloudID) cloudID->alarm[0] = next_attack;
        instance_destroy(*this);
    }

    Ref<obj_totemcloud> cloudID;
};

void obj_totemcloud::step() {
    bool dancing = false;
    with<obj_totem>([&](const obj_totem& totem) { dancing |= totem.active && totem.trigger == trigger; });
    // Acts on a change alone, or the animation would restart with every step. Clearing the alarm
    // drops an attack that was still counting down.
    if (dancing != active) {
        active = dancing;
        alarm[0] = -1;
        show(*this, active ? spr_totemcloud_spawn : spr_totemcloud_end);
    }
    if (ended(*this, spr_totemcloud_spawn)) {
        show(*this, spr_totemcloud_idle);
        alarm[0] = first_attack;
    } else if (ended(*this, spr_totemcloud_attack)) {
        show(*this, spr_totemcloud_idle);
    } else if (sprite_index == spr_totemcloud_attack && image_index >= strikes_on && !shot) {
        // At 0.35 a step the animation stays at frame 11 or later for several steps, so shot holds
        // back further bolts until alarm_rings() begins the next attack.
        shot = true;
        auto& thunder = instance_create<obj_totemthunder>(x, y);
        thunder.cloudID = *this;
        thunder.depth = depth + 1;
    }
    image_speed = ended(*this, spr_totemcloud_end) ? 0 : 0.35;
}

const OnTouch<obj_totemthunder, obj_player> struck([](obj_totemthunder& thunder, obj_player& player) {
    scr_hurtplayer(player, thunder);
});

}  // namespace

// Country folk: one sets players on fire, the others call their neighbours and charge together.

#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/level_objects/ice.h"
#include "game/level_objects/meat_blocks.h"
#include "game/player/moves.h"
#include "game/progression/hallways.h"
#include "game/transformations/fire.h"

using enum actor_state;

namespace {

// Runs two kinds of country folk. The torch bearer walks until a player is near, then hops and
// rushes with a fire hitbox until flame_buffer runs out, and must wait out attack_cooldown before
// the next rush. The farmers share one cycle of walk, jump and punch: whoever sees a player from a
// walk makes the farmers in earshot hop, and landing turns the hop into a charge. A called farmer
// borrows outofsight from its leader while that leader charges, and otherwise looks for itself.
// The later farmers change only sprites, speed, waiting and weapon.
SPRITE(spr_peasanto_idle);
SPRITE(spr_peasanto_walk);
SPRITE(spr_peasanto_stun);
SPRITE(spr_peasanto_flameattack);
SPRITE(spr_peasanto_dead);
SPRITE(spr_farmerbaddie_idle);
SPRITE(spr_farmerbaddie_walk);
SPRITE(spr_farmerbaddie_stun);
SPRITE(spr_farmerbaddie_scared);
SPRITE(spr_farmerbaddie_ragestart);
SPRITE(spr_farmerbaddie_rage);
SPRITE(spr_farmerbaddie_dead);
SPRITE(spr_farmerbaddie2_idle);
SPRITE(spr_farmerbaddie2_walk);
SPRITE(spr_farmerbaddie2_stun);
SPRITE(spr_farmerbaddie2_scared);
SPRITE(spr_farmerbaddie2_ragestart);
SPRITE(spr_farmerbaddie2_rage);
SPRITE(spr_farmerbaddie2_dead);
SPRITE(spr_farmerbaddie3_scared);
SPRITE(spr_farmerbaddie3_ragestart);
SPRITE(spr_farmerbaddie3_rage);

constexpr double hop = -5, burnt_up = -25;

constexpr double flame_across = 200, flame_down = 49;
constexpr double flame_speed = 6, air_drag = 0.1, flame_ahead = 12;
// Counted in calls of look_for_trouble: 120 of flame, then 120 before it may flare up again.
constexpr int flame_frames = 120, flame_pause = 120;

constexpr double sight_across = 270, sight_down = 99, earshot = 300;
constexpr double lost_across = 450, lost_down = 400;
constexpr double first_speed = 8, speeds_up = 1, slows_down = 0.1, fork_ahead = 16;
constexpr int goes_on = 30, alarm_pause = 60;
constexpr double lip = 3;  // pixels of a wall that everybody steps over

// With a torch

struct obj_peasantohitbox : obj_forkhitbox {
    OBJECT(obj_peasantohitbox, obj_forkhitbox)
    void strike(obj_player& player) override {
        // A player in mach3 runs through the flame unharmed; anybody else is scalded.
        if (current_move(player) != mach3) scald(player, burnt_up);
    }
};

struct obj_peasanto : obj_baddie {
    OBJECT(obj_peasanto, obj_baddie)
    obj_peasanto() {
        wear({.walk = spr_peasanto_walk,
              .idle = spr_peasanto_idle,
              .stun = spr_peasanto_stun,
              .dead = spr_peasanto_dead});
        hp = 3;
        movespeed = 2;
        stars_above = 40;
        brave = true;
    }

    // Starts the rush, feeds it and counts both timers. A player at exactly the same x starts
    // nothing, since there is no side to turn to. The fire is handled before flame_buffer is
    // lowered, so a rush begun at 120 still burns on the call that finds it at 0.
    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        if (state == walk && attack_cooldown <= 0 && player.x != x &&
            is_near(*this, player, flame_across, flame_down)) {
            flame_buffer = flame_frames;
            state = charge;
            face(*this, player);
            show(*this, spr_peasanto_flameattack);
            vsp = hop;
            grounded = false;
        }
        if (state == charge) set_fire_to_things();
        if (flame_buffer > 0) --flame_buffer;
        if (attack_cooldown > 0) --attack_cooldown;
    }

    void charging() override {
        // The opening hop has no push of its own: until it lands, hsp only fades by 0.1 a call,
        // and on the ground it jumps to 6 in the direction it faces.
        hsp = grounded ? flame_speed * image_xscale : Approach(hsp, 0, air_drag);
        if (meets_wall(*this) || meets_way_out(*this) || at_ledge(*this)) turn_round();
    }

    void set_fire_to_things() {
        // Ice and hay are looked for at x + hsp, where it is about to be, so ice is gone before it
        // can stop the rush.
        if (auto* ice = instance_place<obj_iceblock>(*this, x + hsp, y)) instance_destroy(*ice);
        if (auto* hay = instance_place<obj_haystack>(*this, x + hsp, y)) hay->light();
        if (!hitboxcreate) strike_out(*this, {}, kind_of<obj_peasantohitbox>);
        if (hsp != 0 && on_last_frame()) create_particle(x - 20 * image_xscale, y + 43, particle_stepcloud);
        if (flame_buffer > 0) return;
        // The pause is set only here, when the flame has burnt down during a charge.
        attack_cooldown = flame_pause;
        walk_on();
    }
    bool strikes() const override { return state == charge; }
    double strikes_ahead() const override { return flame_ahead; }

    int flame_buffer = 0, attack_cooldown = 0;
};

// With pitchforks. Who has been called charges for as long as the caller sees somebody.

struct obj_farmerbaddie : obj_baddie {
    OBJECT(obj_farmerbaddie, obj_baddie)
    obj_farmerbaddie() {
        wear({.walk = spr_farmerbaddie_walk,
              .idle = spr_farmerbaddie_idle,
              .stun = spr_farmerbaddie_stun,
              .scared = spr_farmerbaddie_scared,
              .rage = spr_farmerbaddie_rage,
              .dead = spr_farmerbaddie_dead});
        hopspr = spr_farmerbaddie_ragestart;
        // Has to follow wear, which supplies ragespr.
        weapon = ragespr;
        armed_in = punch;
    }
    void create() override {}  // looks where he was put to look

    // Takes over jump, punch and the waiting walk, and leaves other states to the parent.
    void run_state() override {
        if (state == jump) {
            // Asking for vsp above 0 keeps the upward start of the hop, at -5, from counting as a
            // landing.
            if (grounded && vsp > 0) start_charge();
        } else if (state == punch) {
            charge_on();
        } else if (state == walk && waits) {
            sprite_index = idlespr;
            hsp = 0;
        } else {
            parent::run_state();
        }
        // Whatever takes him out of walk, a call or a blow, ends the waiting for good: nothing
        // sets it again.
        if (state != walk) waits = false;
    }

    // Only a walking farmer whose cooldown has run out raises the alarm, and a solid between him
    // and the player hides the player. The cooldown stands still outside walk, and it holds back
    // only his own calls: others can still call him.
    void look_for_trouble() override {
        if (state != walk) return;
        if (cooldown > 0) {
            --cooldown;
            return;
        }
        const obj_player& player = nearest_player(*this);
        if (!is_near(*this, player, sight_across, sight_down) ||
            collision_line(x, y, player.x, player.y, kind_of<obj_solid>))
            return;
        // The caller is among those visited, at distance 0, so he answers his own call. A farmer
        // already hopping or charging is not left out either: he hops anew and follows the new
        // caller.
        with<obj_farmerbaddie>([&](obj_farmerbaddie& farmer) {
            if (distance_to(*this, farmer) < earshot && !is_any(farmer.state, grabbed, stun, hit, secret))
                farmer.answer_call(*this, player);
        });
    }

    void answer_call(obj_farmerbaddie& caller, const obj_player& player) {
        state = jump;
        show(*this, hopspr);
        hsp = 0;
        vsp = hop;
        grounded = false;
        face(*this, player);
        // Cleared first, so that the caller drops a leader from an earlier charge and uses his own
        // eyes.
        leaderID = {};
        if (&caller != this) leaderID = caller;
    }

    void start_charge() {
        state = punch;
        show(*this, ragespr);
        attackspeed = first_speed;
    }

    // Speed moves towards its maximum while somebody is in sight, holds for 30 calls after he is
    // lost, then falls by 0.1 a call: from 8 that takes about 80 calls. hsp is set first, so a new
    // attackspeed shows on the next call.
    void charge_on() {
        hsp = attackspeed * image_xscale;
        watch_players();
        if (!outofsight)
            attackspeed = Approach(attackspeed, attackmaxspeed, speeds_up);
        else if (waitbuffer > 0)
            --waitbuffer;
        else
            attackspeed = Approach(attackspeed, 0, slows_down);

        if (attackspeed <= 0) {
            cooldown = alarm_pause;
            hsp = 0;
            walk_on();
        } else if (!scr_solid(*this, x, y) &&  // or it is buried in a block, and turning won't help
                   (meets_way_out(*this) || meets_wall(*this) ||
                    (place_meeting<obj_solid>(*this, x + hsp, y - lip) &&
                     !place_meeting<obj_slope>(*this, x + hsp, y)))) {
            turn_round();
        }
    }

    // With no leader he judges by distance alone; with a charging leader he copies the leader's
    // view. A leader who has stopped, or is still in his hop, is dropped: outofsight keeps its
    // value for this call, and from the next he looks for himself.
    void watch_players() {
        const bool had_lost = outofsight;
        if (leaderID.names_nobody())
            outofsight = !is_near(*this, nearest_player(*this), lost_across, lost_down - 1);
        else if (leaderID && leaderID->state == punch)
            outofsight = leaderID->outofsight;
        else
            leaderID = {};
        // Set only on the change from seen to lost. Refilling it on each lost call would keep him
        // from ever slowing down.
        if (outofsight && !had_lost) waitbuffer = goes_on;
    }
    double strikes_ahead() const override { return fork_ahead; }

    Sprite hopspr;
    bool waits = true;                           // stands there until the first call
    Ref<obj_farmerbaddie> leaderID;              // who called
    double attackspeed = 0, attackmaxspeed = 8;  // of its charge
    bool outofsight = false;                     // nobody is left to charge at
    int waitbuffer = 0, cooldown = 0;            // until it slows down, and may call again
};

struct obj_farmerbaddie2 : obj_farmerbaddie {
    OBJECT(obj_farmerbaddie2, obj_farmerbaddie)
    obj_farmerbaddie2() {
        wear({.walk = spr_farmerbaddie2_walk,
              .idle = spr_farmerbaddie2_idle,
              .stun = spr_farmerbaddie2_stun,
              .scared = spr_farmerbaddie2_scared,
              .rage = spr_farmerbaddie2_rage,
              .dead = spr_farmerbaddie2_dead});
        // The base constructor has already stored the first farmer's sprites in these two, so they
        // must be set again after wear.
        hopspr = spr_farmerbaddie2_ragestart;
        weapon = ragespr;
        waits = false;
        // The charge starts at 8 and goes 9, 10, where the first farmer stays at 8 throughout.
        attackmaxspeed = 10;
    }
};

// Has left his fork at home and brought a torch.
struct obj_farmerbaddie3 : obj_farmerbaddie {
    OBJECT(obj_farmerbaddie3, obj_farmerbaddie)
    obj_farmerbaddie3() {
        wear({.walk = spr_peasanto_walk,
              .idle = spr_peasanto_idle,
              .stun = spr_peasanto_stun,
              .scared = spr_farmerbaddie3_scared,
              .rage = spr_farmerbaddie3_rage,
              .dead = spr_peasanto_dead});
        hopspr = spr_farmerbaddie3_ragestart;
        // Takes away the weapon the base constructor gave him; his harm comes from the touch
        // handler below.
        weapon = {};
        waits = false;
    }
};

// Burns only during the charge, and unlike the torch bearer's hitbox it makes no exception for
// mach3.
const OnTouch<obj_farmerbaddie3, obj_player> burns([](obj_farmerbaddie3& farmer, obj_player& player) {
    if (farmer.state == punch) scald(player, burnt_up);
});

}  // namespace

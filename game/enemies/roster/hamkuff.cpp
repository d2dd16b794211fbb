// Puts a chain on whoever touches it, and draws them in. The chain breaks when they come back at it out of a
// turn at full speed, or land on it with a charged pogo stick. A rider only loses his rat to it, until he
// punches it.

#include <algorithm>
#include <cmath>

#include "game/common/sound.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/transformations/brick.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_hamkuff);
SPRITE(spr_hamkuff_chain1);
SPRITE(spr_hamkuff_chain2);   // while it pulls hard
SPRITE(spr_hamkuff_sausage);  // a link of its chain
SPRITE(spr_hamkuff_stun);

constexpr double link_length = 24;  // pixels of the chain
// Slack in the chain: 100 pixels for the slow, 180 for those who run at 12 or faster.
constexpr double play = 100, play_in_run = 180, run_speed = 12, slow_pull = 2;
constexpr double longest = 300, highest = 400;
constexpr double turn_slows = 0.6;
constexpr double smells_rat = 300, rat_ahead = 32, rat_speed = 10;

constexpr auto chaining = blockstance;

bool turns_at_full_speed(const obj_player& player) {
    return player.state == skid && player.sprite_index == player.spr_mach3boost;
}

// Who could never break the chain isn't put on it.
bool can_be_chained(const obj_player& player) {
    // Asked on touching and again in every frame of hold(), so a player who changes into one of
    // these while chained is let go.
    return is_within_reach(player) && scr_transformationcheck(player) && player.character != Character::M &&
           !player.isrozudev && !player.skateboarding && !player.fightball;
}

// Wherever it is: along with its rider, or out on its own and free
Instance* find_rat(obj_player1& rider) {
    // The rider himself stands in for a rat he is sitting on, since only its position is needed.
    if (rider.brick) return &rider;
    if (auto* dropped = first<obj_ratmountgroundpound>()) return dropped;
    // A trapped rat already hangs on a cuff. The search ends there with nothing, so a second cuff
    // can't take it away.
    if (auto* returning = first<obj_brickcomeback>()) return returning->trapped ? nullptr : returning;
    return first<obj_brickball>();
}

struct obj_hamkuff : obj_baddie {
    OBJECT(obj_hamkuff, obj_baddie)
    obj_hamkuff() {
        wear({.walk = spr_hamkuff,
              .stun = spr_hamkuff_stun,
              .scared = spr_hamkuff_stun,
              .dead = spr_hamkuff_stun});
        untouchable = brave = true;
        movespeed = 0;
    }

    void run_state() override {
        if (state == chaining)
            hold();
        else
            parent::run_state();
        // Looked at after the state has run, so a cuff that has just let go can catch a rat in the
        // same frame.
        if (state == walk) look_for_rat();
    }

    void meet(obj_player& player) {
        if (state == stun) return;
        // The blows that break it come before the chaining, so they work whether or not it holds
        // somebody.
        if ((player.state == mach3 && player.launched) || player.state == ratmountpunch ||
            (player.state == pogo && player.pogochargeactive)) {
            reward_hit(*this);
            instance_destroy(*this);
        } else if (state != chaining && can_be_chained(player)) {
            chain(player);
        }
    }

    void chain(Instance& whom) {
        state = chaining;
        prisoner = whom;
        show(*this, spr_hamkuff_chain1);
    }

    void look_for_rat() {
        auto& rider = player1();
        if (!rider.isrozudev || !is_within_reach(rider)) return;
        const Instance* rat = find_rat(rider);
        if (!rat || distance_to(*rat, *this) > smells_rat) return;
        // Made before the old ones are removed, because rat may be one of them and its position is
        // still needed. Whatever form the rat had, it is a single obj_brickcomeback afterwards,
        // and the loop spares only that one.
        auto& caught = instance_create<obj_brickcomeback>(rat->x, rat->y);
        for (Kind kind :
             {kind_of<obj_ratmountgroundpound>, kind_of<obj_brickcomeback>, kind_of<obj_brickball>})
            with(kind, [&](Instance& each) {
                if (&each != &caught) instance_destroy_quietly(each);
            });
        caught.trapped = true;
        caught.baddieID = *this;
        rider.brick = false;
        rider.state = ratmount;
        rider.sprite_index = spr_lonerozudev_idle;
        chain(caught);
    }

    void hold() {
        hsp = 0;
        if (!prisoner) return walk_on();
        face(*this, *prisoner);
        if (!is_a<obj_player>(*prisoner)) return reel_in(*prisoner);
        auto& player = static_cast<obj_player&>(*prisoner);
        if (!can_be_chained(player)) return walk_on();
        // Once launched he is no longer held back, and at mach3 he can break the cuff by touching
        // it.
        if (!player.launched) pull(player);
        sprite_index = player.launch ? spr_hamkuff_chain2 : spr_hamkuff_chain1;
    }

    void reel_in(Instance& rat) const {
        const double to_x = x + rat_ahead * image_xscale;
        // Within one step of its place it rests. Another step of 10 would carry it past and make
        // it tremble.
        if (point_distance(rat.x, rat.y, to_x, y) <= rat_speed) return;
        const double way = point_direction(rat.x, rat.y, to_x, y);
        rat.x += lengthdir_x(rat_speed, way);
        rat.y += lengthdir_y(rat_speed, way);
    }

    void pull(obj_player& player) {
        const double way = sign(x - player.x), speed = std::abs(player.hsp);
        const bool taut = std::abs(x - player.x) > (speed < run_speed ? play : play_in_run);
        // Standing still, he is drawn in at 1. At speed 8 and 60 pixels away the chain is slack
        // and draws at 2; at 120 pixels it is taut and draws at 8, as much as he runs.
        player.hsp_carry = way * (speed == 0 ? 1 : taut ? speed : std::min(speed, slow_pull));
        player.freefallsmash = 0;
        if (player.state == mach3) player.launch = true;
        if (turns_at_full_speed(player)) {
            // The carry is the exact opposite of his slide, while every frame of the turn costs
            // him 0.6 of his movespeed.
            player.hsp_carry = -player.hsp;
            player.movespeed -= turn_slows;
            player.launch = true;
        }
        // Climbing, grinding and super jumps would take him out of the pull, as would being more
        // than 400 pixels above, so he is knocked off.
        if (is_any(player.state, grind, climbwall, sjumpprep, sjump, sjumpland) || player.y < y - highest) {
            scr_soundeffect(sfx_bump);
            bounce_off(player, 3, 4);
            player.sprite_index = player.spr_bump;
        }
        // The last resort, after everything else: beyond 300 pixels he is set down on the cuff
        // itself, falling, and this overrides the bounce above.
        if (distance_to(player, *this) <= longest) return;
        player.x = double(x);
        player.y = double(y);
        player.state = jump;
        player.sprite_index = player.spr_machfreefall;
    }

    void draw_along(Color color) const override {
        if (state != chaining || !prisoner) return;
        const bool pulled = sprite_index == spr_hamkuff_chain2;
        // The chain leaves the cuff at another point in each of the two pictures.
        const double from_x = x + (pulled ? 7 : 3), from_y = y + (pulled ? 33 : 30);
        const double way = point_direction(from_x, from_y, prisoner->x, prisoner->y + 16);
        // Rounded down: 100 pixels give 4 links, at 0, 24, 48 and 72 from the cuff. What is left
        // over shows as a gap at the prisoner's end.
        const int links = int(point_distance(from_x, from_y, prisoner->x, prisoner->y) / link_length);
        for (int i = 0; i < links; ++i)
            draw::sprite(spr_hamkuff_sausage, image_index, from_x + lengthdir_x(i * link_length, way),
                         from_y + lengthdir_y(i * link_length, way), {.angle = way, .color = color});
    }

    Ref<Instance> prisoner;  // while it is chaining: a player, or a rat
};

const OnTouch<obj_hamkuff, obj_player> met([](obj_hamkuff& cuff, obj_player& player) { cuff.meet(player); });

}  // namespace

/*
 * Supplies an enemy stripped down to being held, for tests of carrying. The touch handler at the
 * end ties it to a dashing player; from then on end_step follows the first player and reads his
 * state and sprite to tell whether it is still held, driven into the ground, thrown or dropped. It
 * goes from walk to grabbed and then to stun or hit, and since the handler takes it only in walk,
 * one that was let go is not seized again.
 */
#pragma once

#include "game/combat/hit_stop.h"
#include "game/combat/hold.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"

// An enemy that lets everything be done to it: the other side of a hold, as short as it gets
struct dummy : obj_baddie {
    OBJECT(dummy, obj_baddie)
    dummy() { drawn_as(*this, spr_baddie_dead); }
    void create() override { mask_index = spr_player_mask; }
    // Left empty so that the base class's own step does not run and move it between the frames of
    // a hold.
    void step() override {}
    void end_step() override;

    bool flew = false;  // left the hands by a throw
};

inline void dummy::end_step() {
    // The holder is taken to be the first player, whoever touched it, so it fits tests with one
    // player at work.
    obj_player& holder = *first<obj_player1>();
    if (state != actor_state::grabbed) return;
    holder.baddiegrabbedID = *this;
    x = double(holder.x);
    y = holder.y - 40;
    if (holder.state == actor_state::grab && holder.sprite_index == holder.spr_swingding) {
        // In a swing the place around the holder changes with his animation; ahead is mirrored by
        // xscale and depth puts it before or behind him.
        const HeldPlace place = place_in_swing(holder);
        x = holder.x + place.ahead * holder.xscale;
        y = double(holder.y);
        depth = place.depth;
    }
    if (holder.sprite_index == holder.spr_piledriverland) {
        // The return keeps the checks below from letting go while the landing plays. At its last
        // frame the holder is stopped for five frames.
        if (!holder.on_last_frame()) return;
        state = actor_state::hit;
        stop_for_hit(holder, 5);
        show_hit(*this);
    } else if (holder.state == actor_state::punch ||
               (holder.state == actor_state::finishingblow &&
                (holder.image_index >= 4 || holder.sprite_index == holder.spr_swingdingend))) {
        state = actor_state::stun;
        flew = true;
        hsp = 25 * holder.xscale;
    } else if (!is_any(holder.state, actor_state::grab, actor_state::piledriver, actor_state::finishingblow,
                       actor_state::hitstop)) {
        // Any state outside the list means that the hold is over without a throw, so flew stays
        // false. Hitstop is in the list because a freeze must not make him drop it.
        state = actor_state::stun;
    }
}

const OnTouch<dummy, obj_player> seized([](dummy& enemy, obj_player& player) {
    if (player.state != actor_state::grabdash || enemy.state != actor_state::walk) return;
    const bool slow = player.movespeed <= 10;
    start_carrying(player, enemy, slow ? player.spr_haulingstart : player.spr_swingding);
    enemy.state = actor_state::grabbed;
    if (player.key_up) {
        // This has to follow start_carrying, whose choice of sprite it replaces.
        show(player, player.spr_piledriver);
        player.vsp = -14;
        player.state = actor_state::piledriver;
    } else if (!player.grounded) {
        player.vsp = -6;
    }
});

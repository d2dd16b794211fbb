/*
 * Puts a player into a holding state, checks frame by frame that it is still in it, and lets it go
 * again, either into a state the caller picks or back into the stored move.
 */
#include "game/level_objects/captive.h"

#include "game/combat/hit_stop.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "runtime/room.h"

void Captive::take(obj_player& taken, actor_state as, Sprite looks) {
    // The hit-stop, the taunt and a hand have remembered it already: what came back would never end.
    if (!is_any(taken.state, actor_state::hitstop, actor_state::taunting) && !is_in_a_hand(taken))
        store_move(taken);
    taken.state = held_as = as;
    show(taken, looks);
    player = taken;
    last = {taken.x, taken.y};
    still = 0;
    at_edge = false;
}

obj_player* Captive::held() {
    obj_player* found = player.get();
    // Another state means that something else has the player now, so the claim is dropped and the
    // player itself is left untouched.
    if (!found || found->state != held_as) {
        forget();
        return nullptr;
    }
    const Point now{found->x, found->y};
    // Counts calls in a row without any movement; the 60th makes is_stuck() true, and the
    // slightest move starts again from 0.
    still = now.x == last.x && now.y == last.y ? still + 1 : 0;
    last = now;
    const Box box = found->bbox();
    at_edge = box.left <= 0 || box.top <= 0 || box.right >= room::width() || box.bottom >= room::height();
    return found;
}

void Captive::put_down(actor_state state) {
    if (obj_player* found = player.get()) {
        found->state = state;
        found->hsp = found->vsp = 0;
        lift_out_of_wall(*found);
        push_out_of_wall(*found);
    }
    forget();
}

void Captive::give_back() {
    if (obj_player* found = player.get()) {
        // put_down() clears hsp and vsp but not movespeed, so the stored speed survives it.
        found->movespeed = found->tauntstoredmovespeed;
        found->sprite_index = found->tauntstoredsprite;
        put_down(found->tauntstoredstate);
    }
    forget();
}

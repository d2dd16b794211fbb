#pragma once

#include "game/common/actor_state.h"

struct obj_player;

// What others have to know of a player's state. It stands where the state is entered, so nobody needs lists
// of states.
enum StateTrait : unsigned {
    other_form = 1 << 0,     // somebody else, or nobody: what asks for the usual player refuses him
    low = 1 << 1,            // fits below a ceiling of one cell
    kills = 1 << 2,          // enemies die of his touch
    attacks = 1 << 3,        // hits whoever can only be hit by an attack
    rams = 1 << 4,           // breaks blocks ahead
    butts = 1 << 5,          // and above his head
    treads = 1 << 6,         // and below his feet, without any weight
    carries = 1 << 7,        // keeps hold of whom or what he has in his hands
    blurs = 1 << 8,          // is followed by a blur
    leaves_trail = 1 << 9,   // and by coloured images, as long as it lasts
    out_of_reach = 1 << 10,  // nothing in the room can take him
    in_scene = 1 << 11,      // is not to be disturbed by hurts and timers
    stays_put = 1 << 12,     // is moved by nothing but his own state
    keeps_momentum = 1 << 13,
    turned_by_springs = 1 << 14,  // by those on walls
    unhurt = 1 << 15,             // by what hurts others
    handless = 1 << 16,           // can't take a key
    slips_away = 1 << 17,         // out of the partner's hands
    armoured = 1 << 18,           // unhurt, too, but for the scene in which he puts it on
    signed_speed = 1 << 19,       // movespeed has a sign, whichever way he looks
    backwards = 1 << 20,          // he moves away from where he looks
};

// What a player does in one frame of a state. A state is a function in the file of its move, entered there:
//
//     void scr_player_crouch(obj_player& player) { ... }
//     const PlayerState states[] = {{actor_state::crouch, scr_player_crouch, low}};
//
// Its steps run in the written order, also after one of them has changed player.state: the last change wins,
// and what the earlier ones set stays.
using StateHandler = void (*)(obj_player& player);

struct PlayerState {
    PlayerState(actor_state state, StateHandler handler, unsigned traits = 0);
};

// nullptr for what is no state of a player: such a player is moved by others.
StateHandler handler_of(actor_state state);

bool has(actor_state state, StateTrait trait);

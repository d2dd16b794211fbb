#pragma once

#include "game/common/actor_state.h"

struct obj_player;

// What a player does in one frame of a state. A state is a function in the file of its move, entered there:
//
//     void scr_player_crouch(obj_player& player) { ... }
//     const PlayerState states[] = {{actor_state::crouch, scr_player_crouch}};
//
// Its steps run in the written order, also after one of them has changed player.state: the last change wins,
// and what the earlier ones set stays.
using StateHandler = void (*)(obj_player& player);

struct PlayerState {
    PlayerState(actor_state state, StateHandler handler);
};

// nullptr for what is no state of a player: such a player is moved by others.
StateHandler handler_of(actor_state state);

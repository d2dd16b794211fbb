#pragma once

#include "game/actor_state.h"
#include "game/placed.h"

// Shuts a stretch of a room until the players have beaten its waves of enemies
struct obj_arenaspawn : Marker {
    OBJECT(obj_arenaspawn, Marker)
    double room_start_turn() const override { return 10; }  // who was killed is gone by then

    actor_state state = actor_state::normal;
    int wave = 0, maxwave = 0;
    double round_count = 0, round_max = 60;
};

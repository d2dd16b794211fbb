#include "game/level_objects/reach.h"

#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"

using enum actor_state;

bool is_within_reach(const obj_player& player) {
    return !is_any(player.state, tube, gotoplayer, titlescreen, gameover, timesup, ejected, door, victory,
                   taxi, policecar, debugstate);
}

void rumble(const obj_player& player, double strength, double decay) {
    GamepadSetVibration(is_a<obj_player2>(player), strength, strength, decay);
}

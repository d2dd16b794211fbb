/*
 * Small helpers that act on a single player: a test of his state, a lift out of solid ground, a
 * turn to match his flight, and rumble on his own gamepad.
 */
#include "game/level_objects/reach.h"

#include <cmath>

#include "game/player/collision.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "game/player/utilities.h"

using enum actor_state;

namespace {

constexpr int highest_lift = 64;

}  // namespace

bool is_within_reach(const obj_player& player) {
    return !is_any(player.state, tube, gotoplayer, titlescreen, gameover, timesup, ejected, door, victory,
                   taxi, policecar, debugstate);
}

void lift_out_of_wall(obj_player& player) {
    // Searches at most 64 pixels upwards, and only if he is stuck.
    const int up = scr_solid_player(player, player.x, player.y) ? try_solid(player, 0, -1, highest_lift) : 0;
    if (up > 0) player.y -= up;
}

void face_the_way_it_flies(obj_player& player) {
    // At zero speed he keeps his facing, since the sign would be 0.
    if (player.hsp != 0) player.xscale = sign(player.hsp);
    player.movespeed = std::abs(player.movespeed);
}

void rumble(const obj_player& player, double strength, double decay) {
    // The test doubles as the gamepad's number: 1 for player 2, otherwise 0.
    GamepadSetVibration(is_a<obj_player2>(player), strength, strength, decay);
}

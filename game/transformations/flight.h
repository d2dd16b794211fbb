#pragma once

#include "game/player/moves.h"

// What fire breath and jetpacks have in common: they steer in the air, dash once a flight and go through what
// they touch.

constexpr double cruise_speed = 8;

// It goes by the facing, and turns once the speed is used up.
void steer_flight(obj_player& player, double gain);
bool dash_in_flight(obj_player& player, Sprite dash);  // with slap, once a flight
void leave_flames(obj_player& player);                 // copies of the player that burn out

// Destroys what is that far from the player, if it is of that kind.
template <class Block>
bool burn_away(const obj_player& player, double dx, double dy = 0) {
    auto* block = instance_place<Block>(player, player.x + dx, player.y + dy);
    if (block) instance_destroy(*block);
    return block;
}

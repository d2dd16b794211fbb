#pragma once

#include "game/enemies/framework/baddie.h"

// What is held before a player, or leaves its hands, never ends up in or behind a wall.
void check_grabbed_solid(obj_baddie& enemy, const obj_player& player);

obj_player* holder_of(const obj_baddie& enemy);  // or who last hit it

// Also in the frame in which a move lets go: the enemy flies off at the end of it.
bool has_hands_full(const obj_player& player);

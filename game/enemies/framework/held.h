#pragma once

#include "game/enemies/framework/baddie.h"

// What is held before a player, or leaves its hands, never ends up in or behind a wall.
void check_grabbed_solid(obj_baddie& enemy, const obj_player& player);

#pragma once

#include "game/common/collision.h"

struct obj_player;

// Some terrain holds players only in some states.
bool scr_solid_player(const obj_player& player, double x, double y);
void scr_collide_player(obj_player& player);

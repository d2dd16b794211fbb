#pragma once

#include "game/common/collision.h"

struct obj_player;

void choose_mask(obj_player& player);  // after a change of its state

// Some terrain holds players only in some states.
bool scr_solid_player(const obj_player& player, double x, double y);
void scr_collide_player(obj_player& player);
bool has_come_down(const obj_player& player);  // after a hop or a jump

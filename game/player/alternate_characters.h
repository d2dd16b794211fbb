#pragma once

struct obj_player;

// The M character stands and jumps in its own way.
void state_videzedad_normal(obj_player& player);
void state_videzedad_jump(obj_player& player);

#pragma once

struct obj_player;

// The lit bomb that a player runs with goes off at once. That pad shakes.
void set_off_bomb(obj_player& player, int pad);

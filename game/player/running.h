#pragma once

#include "game/player/obj_player.h"

// What mach 2 and mach 3 have in common, in the order of a frame

constexpr double full_speed = 12;  // from here on a run is mach 3

bool can_start_run(const obj_player& player);  // not right at a wall, but at a block that breaks
void start_run(obj_player& player);            // out of a walk or a landing

void run_ahead(obj_player& player);  // at its own speed and a conveyor's
void shorten_jump(obj_player& player);
bool can_jump_off(const obj_player& player);  // a jump waits, and it doesn't hold back

// Whoever comes low out of a jump meets the ground below a slope, which is no wall: the slope leads over it.
bool slope_leads_up(const obj_player& player);
void run_up_wall(obj_player& player);

// Stands before a wall that a run ends at. Blocks that break are none.
bool runs_into_wall(const obj_player& player);
bool takes_ledge(obj_player& player);  // steps onto a low one without slowing down
void shake_room();                     // the screen, and the enemies on it off their feet
void slam_into_wall(obj_player& player, double back, double up);

void let_run_out(obj_player& player);
void skid_and_turn(obj_player& player, Sprite sprite);

void dash_and_grab(obj_player& player);

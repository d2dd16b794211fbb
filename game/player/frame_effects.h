#pragma once

struct obj_player;

// What is seen of a player beside its own sprite. Each of these has its place in the frame of
// player_frame.cpp.

void leave_trail_of_spins(obj_player& player);
void leave_blur(obj_player& player);
void leave_mach_trail(obj_player& player);
void keep_auras(obj_player& player);
void keep_speed_lines(obj_player& player);
void show_temper(obj_player& player);
void sparkle(const obj_player& player);  // with the key that it has taken

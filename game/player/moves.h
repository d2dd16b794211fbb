#pragma once

#include <initializer_list>

#include "game/player/obj_player.h"

// What several of a player's states do in the same way

// Shows a sprite from its first frame.
void show(Actor& self, Sprite sprite);
bool shows(const Actor& self, std::initializer_list<Sprite> any_of);

// The W character has its own version of many sounds.
void play_own(const obj_player& player, Sound sound, Sound of_w);

inline double held_direction(const obj_player& player) { return player.key_left + player.key_right; }

// Conveyors. The first kind of carry is remembered and fades after the rail ends; the second lasts while it stands
// on one.
void take_rail_speed(obj_player& player);
double rail_carry(const obj_player& player);
bool on_rail(const obj_player& player);

// Letting go of jump while rising stops the rise almost at once, one time a jump.
void cut_jump(obj_player& player);
double jump_speed(const obj_player& player);
bool jump_is_buffered(const obj_player& player);

// Terrain ahead
bool solid_ahead(const obj_player& player, double dx, double dy = 0);  // an obj_solid or the back of a slope

// Effects of which a player has one at a time
Instance& effect_behind(obj_player& player, Kind effect);  // made at the player, facing its way
void burst(const obj_player& player, int particle);        // a cloud that faces the player's way

// Moves that start from the ground, the air and the runs alike
bool can_grab_dash(const obj_player& player);
void start_grab_dash(obj_player& player, Sprite sprite);
void shoot_shotgun(obj_player& player);          // if it has one and the keys ask for it
void throw_dynamite(obj_player& player, double movespeed, double vsp);
void fire_revolver_in_air(obj_player& player);
void start_pogo_charge(obj_player& player);      // the N_POGO character's jetpack, or its super jump with up held
void start_running(obj_player& player);          // into mach 2
void remember_finisher(obj_player& player);      // taunt pressed

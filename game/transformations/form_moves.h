#pragma once

#include "runtime/sprite.h"

struct obj_player;

// What several forms do in the same way

// A form that calls this in every frame protects its player, and goes on protecting it for a second
// afterwards.
void protect_form(obj_player& player);

// The TV says what the player has become, once in a save.
void explain_form(const char* text, Sprite picture, const char* once);

// Steers a speed that has a sign, since the player may fly or roll backwards: it turns round once that speed
// is used up.
void steer(obj_player& player, double top_speed, double gain, double drift);

// Rats there that flee from whoever is transformed: they are no wall. Others wait for a tumble.
bool chases_rats(const obj_player& player, double dx);

void halt_at_wall(obj_player& player);  // but not at a slope, which leads on

// Whatever it was until now, the player is himself again, and as fast as before.
void cure(obj_player& player);

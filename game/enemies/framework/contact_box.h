#pragma once

#include "game/enemies/framework/baddie.h"

// What a player's touch does to an enemy. The contact box finds out who touches whom.

void Instakill(obj_player& player, obj_baddie& enemy);   // by a killing move
void grab_enemy(obj_player& player, obj_baddie& enemy);  // out of a dash; with up held for a piledriver
void scr_throwenemy(obj_baddie& enemy);                  // off a charged pogo
void bounce_off_head(obj_player& player);                // higher with jump held
void show_ramming(obj_player& player);                   // whoever runs into one at full speed
void reward_hit(const obj_baddie& enemy);                // its noise, and the heat and time that it gives

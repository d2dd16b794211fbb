#pragma once

#include "game/common/characters.h"

struct obj_player;

Character looks_like(const obj_player& player);  // whom pictures of the player show

void scr_characterspr(obj_player& player);     // takes over the sprites of the player's character
void scr_characterswitch(obj_player& player);  // and its colours, sounds and TV pictures: every frame

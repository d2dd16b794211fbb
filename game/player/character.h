#pragma once

struct obj_player;

void scr_characterspr(obj_player& player);     // takes over the sprites of the player's character
void scr_characterswitch(obj_player& player);  // and its colours, sounds and TV pictures: every frame

#pragma once

struct obj_player;

void scr_playersounds(obj_player& player);  // the sounds that last as long as a move

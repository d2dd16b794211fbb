#pragma once

struct obj_player;

// Ends the run through a level: the players are as new, and what was used, broken or killed comes back.
void scr_playerreset(obj_player& player);

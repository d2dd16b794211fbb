#pragma once

struct obj_player;

void join_coop(obj_player& player);  // at the start of a room, while two play
void leave_coop();                   // every frame in which one plays

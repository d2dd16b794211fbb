#pragma once

struct obj_player;

void launch_jetpack(obj_player& player);       // up, through whatever breaks
void scr_do_noisejetpack(obj_player& player);  // the one that runs on fuel; nobody is given it

#pragma once

struct obj_player;

// Cheese flies about: what bursts throws drips in all directions, what hits something leaves splats there.
void drip_cheese(double x, double y, int pieces = 8);
void splat_cheese(double x, double y, int pieces);

void play_cheese_jump();  // one of several sounds
void play_cheese_splat();

void trail_cheese(const obj_player& player);  // on the ground, while it moves

// Out of a ball or whatever else held it, the player falls as a lump of cheese.
void drop_as_cheese(obj_player& player);

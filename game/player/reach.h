#pragma once

class Instance;
struct obj_player;

// What all things that take hold of players have in common

// Whatever takes hold of players asks this first. Tubes alone steer who is in them, and nothing takes the
// dead, the parked, who plays a scene or fights a duel, and who is on its way to another room.
bool is_within_reach(const obj_player& player);

// Held by one that carries players off: it gives them back by itself.
bool is_in_a_hand(const obj_player& player);

// Seen or not as long as its state lasts. Whatever ends that, on purpose or not, need not think of its looks.
void set_seen(obj_player& player, bool seen);
void hide(obj_player& player);
void show_if_free(obj_player& player);  // every frame

void let_steer(obj_player& player);  // on foot or on the rat

// Whoever was put somewhere may stand in a slope or a wall now, and could never move again.
void lift_out_of_wall(obj_player& player);
void push_out_of_wall(obj_player& player);  // whichever way is the shortest

// Some moves can fly backwards and keep the speed with a sign. Whatever goes by the facing starts with this.
void face_the_way_it_flies(obj_player& player);

void rumble(const obj_player& player, double strength, double decay);  // the pad of that player

// Where a secret portal itself shows who falls in or out
bool in_secret_portal(const Instance& self);

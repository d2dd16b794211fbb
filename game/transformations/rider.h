#pragma once

#include "runtime/sprite.h"

struct obj_player;

// The second hero, who rides his own rat. They are one body until he sends it ahead or leaves it behind; then
// he is on foot, with moves of his own, until it is back. His speed has a sign: he can slide against his
// facing.

constexpr double rider_walks = 8, rider_dashes = 12;  // pixels a frame
constexpr double rider_steers = 0.5, rider_jumps = -11;

void put_on_rat(obj_player& player, bool rides);  // or take it away from him
// Whatever would go on with the hero's moves goes on with his.
void ride_on(obj_player& player);
Sprite looks_of(const obj_player& player);  // what to show of any player
Sprite looks_of(const obj_player& player, Sprite pose);

void rider_falls(obj_player& player);  // off an edge, or off whatever held him
// Is he still over the rail, or was he before this frame? Who pounds down a deep shaft is past it at once.
bool came_from_above(const obj_player& player, double rail);
void hang_on_rail(obj_player& player);  // if he comes down on it
void ratmount_pound(obj_player& player);
void carry_in_mouth(obj_player& player);  // what the rat has caught

// Something that neither breaks nor has a slope up to it is that far ahead.
bool is_walled(const obj_player& player, double ahead);
// That, or on the ground a slope that he can't get up
bool is_stopped(const obj_player& player, double ahead);
bool has_to_crawl(const obj_player& player);

// What the keys can ask for in most of his moves. The first two tell whether they began.
bool ratmount_kickbrick(obj_player& player);
bool ratmount_punch(obj_player& player);
void ratmount_dotaunt(obj_player& player);
void ratmount_shootpowerup(obj_player& player);

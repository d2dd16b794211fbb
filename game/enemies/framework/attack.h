#pragma once

#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"

// How enemies find somebody to attack

obj_player& nearest_player(const Instance& to);  // of those who are present

// Less than so many pixels to either side, and at most so many above or below
bool is_near(const obj_baddie& enemy, const Instance& whom, double across, double down);
bool is_ahead(const obj_baddie& enemy, const Instance& whom);
bool scr_solid_line(const Instance& self, const Instance& target);     // a wall or a slope is between them
double direction_of_shot(const Instance& from, const obj_player& at);  // that hits him, also if he is small

bool can_attack(const obj_baddie& enemy);  // stands ready, and has waited long enough
void attack_if_possible(obj_baddie& enemy, const obj_player& target);
void start_rage(obj_baddie& enemy, const obj_player& target, Sprite sprite);

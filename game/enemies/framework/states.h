#pragma once

#include "game/enemies/framework/baddie.h"

// What all enemies do in the same way. A state is a function that runs once a frame while it lasts; a kind's
// own part in it is one of the kind's virtual functions.

void scr_enemy_idle(obj_baddie& enemy);
void scr_enemy_walk(obj_baddie& enemy);
void scr_enemy_turn(obj_baddie& enemy);
void scr_enemy_land(obj_baddie& enemy);
void scr_enemy_chase(obj_baddie& enemy);
void scr_enemy_charge(obj_baddie& enemy);
void scr_enemy_rage(obj_baddie& enemy);
void scr_pizzagoblin_throw(obj_baddie& enemy);

// Frozen in a blow it trembles, so far off its spot in this frame. True until that is over.
bool trembles(Enemy& enemy, Point off);
void scr_enemy_hit(Enemy& enemy);  // frozen for as long as the blow lasts, then flung
void scr_enemy_stun(obj_baddie& enemy);
void scr_enemy_pummel(obj_baddie& enemy);  // before a player's fists
void scr_enemy_staggered(obj_baddie& enemy);
void scr_enemy_grabbed(obj_baddie& enemy);
void scr_enemy_ghostpossess(obj_baddie& enemy);
void scr_enemy_ratgrabbed(obj_baddie& enemy);  // run by the rat's rider

void scr_enemy_secret(obj_baddie& enemy);  // in a secret block
void scr_enemy_lungeattack(obj_baddie& enemy);

bool is_afraid(const obj_baddie& enemy);  // of a runner who comes its way
void scr_scareenemy(obj_baddie& enemy);
void scr_squash(obj_baddie& enemy);

// What several of them need

void ride_rail(obj_baddie& enemy);  // adds the speed of a conveyor to its own
double rail_speed_below(const obj_baddie& enemy);
bool meets_wall(const obj_baddie& enemy);               // ahead, or the tall back of a slope
bool meets_way_out(const obj_baddie& enemy);            // ahead, with its next step
bool at_ledge(const obj_baddie& enemy);                 // a step ahead there is no floor
void face(Instance& self, const Instance& whom);        // unless it stands right there
void step_out_of_block(obj_baddie& enemy, int widest);  // sideways, if that is so many pixels at most

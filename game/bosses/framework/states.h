#pragma once

#include "game/bosses/framework/boss.h"

// What all bosses do in the same way. A state is a function that runs once a frame while it lasts.

void state_boss_arenaround(par_boss& boss);  // to its corner
void state_boss_chainsaw(par_boss& boss);    // the hit-stop, after its body has struck a player
void state_boss_stun(par_boss& boss);        // flies until it lands
void state_boss_walk(par_boss& boss);        // gets up
void state_boss_bump(par_boss& boss);        // off a wall, after bump_off
void state_boss_taunt(par_boss& boss);
void state_boss_parry(par_boss& boss);

inline void rest(par_boss& boss) { boss.state = actor_state::normal; }
void bump_off(par_boss& boss);  // the wall ahead

void state_player_arenaround(obj_player& player);  // to his corner

// Walks to one side, or stands (0), with its eyes on its target: warily toward it and quickly away, unless
// the kind says otherwise.
struct Pace {
    double toward, away;
};
void keep_distance(par_boss& boss, double move, const Pace& pace);
void keep_distance(par_boss& boss, double move);
void step_in_time(par_boss& boss, bool walks);  // shows its steps as fast as it goes

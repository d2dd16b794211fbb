#pragma once

#include <vector>

#include "runtime/instance.h"

struct obj_player;

// Moves that begin in many states: each looks at the keys itself and does nothing if they don't ask for it.
void scr_dotaunt(obj_player& player);
void scr_uppercut(obj_player& player);
void scr_kungfu(obj_player& player);

void start_taunt(obj_player& player, bool super);  // whatever the keys say
bool taunts(const obj_player& player);             // on foot or on the rat
bool super_taunts(const obj_player& player);
void scr_pummel(obj_player& player);  // knocked back by its own punch
void recoil_from_wall(obj_player& player);
void end_blow_in_air(obj_player& player);  // or its recoil: where nobody lands, which ends them elsewhere

// Shows one of the sprites; each comes once before any comes again.
void randomize_animations(obj_player& player, const std::vector<Sprite>& sprites);

// The one way to hurt a player. Does nothing while it is protected. The source's side decides how it falls; a
// player that hurts itself is its own source.
void scr_hurtplayer(obj_player& player, const Instance& source);
void scr_hurtplayer(obj_player& player);
void cry_out(const obj_player& player);

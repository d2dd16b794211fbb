#pragma once

struct obj_player;

// The M character stands and jumps in its own way.
void state_videzedad_normal(obj_player& player);
void state_videzedad_jump(obj_player& player);

// The N_POGO character doesn't run: it ignites its charge, or gets onto its stick.
void use_pogo(obj_player& player, bool may_get_on);

// The V character has a revolver and dynamite at hand; these do nothing for the others.
void use_v_weapons(obj_player& player, double throw_movespeed, bool may_draw);  // on its feet or knees
void use_v_weapons_in_air(obj_player& player);
void use_v_weapons_running(obj_player& player);
void shoot_revolver_in_air(obj_player& player);

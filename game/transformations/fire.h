#pragma once

#include "game/common/placed.h"
#include "game/transformations/sprites.h"

struct obj_player;

void scream(const obj_player& player);  // monsters hear it
void jump_in_fright(obj_player& player, double vsp);

// Up it goes, screaming, and comes down again when the fire is out.
void set_trousers_on_fire(obj_player& player, double vsp);
void scald(obj_player& player, double vsp);  // the same, but not in boots, nor on a sausage

// Puts out a fire breath.
struct obj_freemilk : Instance {
    OBJECT(obj_freemilk, Instance)
    obj_freemilk() { drawn_as(*this, spr_freemilk, 10); }
};

#pragma once

#include "game/common/actor.h"

struct obj_player;

// A landed hit freezes the player for a moment; then the move that it interrupted goes on.

// Taunts and other interruptions keep the move in the same way: store it right before the state changes.
void store_move(obj_player& player);
void resume_move(obj_player& player);
actor_state current_move(const obj_player& player);  // the one that a hit holds up, if one does

// Who is struck trembles, but never into a wall: anything may take him from there.
void tremble(obj_player& player);
void stop_trembling(Actor& who);  // back where the blow struck him

// Lasts for at least one frame. A hit within a hit-stop prolongs it and keeps the first move.
void stop_for_hit(obj_player& player, double frames);

// What is seen of any landed hit: stars, gibs and a jolt of the camera
void show_hit(const Instance& victim, int pieces = 3);

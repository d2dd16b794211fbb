#pragma once

struct obj_player;

// While global.mort is on, which nothing switches on, a chicken comes along: it helps whoever jumps, and can
// be thrown.
void use_chicken(obj_player& player);

/*
 * Declares the rooms of the bosses and a test for being in one.
 */
#pragma once

#include "game/common/rooms.h"

ROOM(boss_videzedad);
ROOM(boss_noise);
ROOM(boss_vigilante);
ROOM(boss_vigilante2);
ROOM(boss_zavudud);
ROOM(boss_pizzaface);
ROOM(boss_pizzaface_p3);

bool is_bossroom();  // the current one

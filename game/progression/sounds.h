/*
 * Gives the sounds of doors, portals, collectibles and the taxi one name each, which other code
 * hands to functions such as scr_soundeffect, so that a misspelt name fails to compile instead of
 * staying silent in the game.
 */
#pragma once

#include "runtime/audio.h"

SOUND(sfx_achievement);
SOUND(sfx_bellcollectbig);
SOUND(sfx_bellcollectsmall);
SOUND(sfx_bottlebreak);
SOUND(sfx_bottlekick);
SOUND(sfx_collectgiantpizza);
SOUND(sfx_collectgiantpizzaW);
SOUND(sfx_collectpizza);
SOUND(sfx_collecttoppin);
SOUND(sfx_collecttoppinW);
SOUND(sfx_door);
SOUND(sfx_flush);
SOUND(sfx_hubtreasure);
SOUND(sfx_key);
SOUND(sfx_pillar);
SOUND(sfx_pizzabox);
SOUND(sfx_pizzacoin);
SOUND(sfx_secretportal);
SOUND(sfx_secretportalspawn);
SOUND(sfx_taxiarrives);
SOUND(sfx_taxidoor);
SOUND(sfx_taxileaves);
SOUND(sfx_toppinhelp);
SOUND(sfx_treasure);
SOUND(sfx_VIZUZ_voice1);
SOUND(sfx_VIZUZ_voice2);
SOUND(sfx_VIZUZ_voice3);
SOUND(sfx_VIZUZ_voice4);
SOUND(sfx_VIZUZ_voice5);
SOUND(sfx_VIZUZ_voice6);
SOUND(sfx_zavozofound);

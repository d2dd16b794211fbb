#pragma once

#include "runtime/audio.h"

// The players' sounds. Those of the W character have VIZUZ in their name; see play_own.

SOUND(sfx_jump);
SOUND(sfx_VIZUZ_jump);
SOUND(sfx_land);
SOUND(sfx_VIZUZ_land);
SOUND(sfx_doublejump);
SOUND(sfx_groundpound);
SOUND(sfx_VIZUZ_groundpound);
SOUND(sfx_superjumphold);
SOUND(sfx_superjumprelease);
SOUND(sfx_fallout);
SOUND(sfx_VIZUZ_fallout);

SOUND(sfx_machslide);
SOUND(sfx_VIZUZ_machslide);
SOUND(sfx_machslideboost);
SOUND(sfx_bump);
SOUND(sfx_wallimpact);
SOUND(sfx_VIZUZ_wallimpact);
SOUND(sfx_rollgetup);

// As long as a move lasts: see running_sounds.cpp
SOUND(sfx_mach1);
SOUND(sfx_mach2);
SOUND(sfx_VIZUZ_mach2);
SOUND(sfx_mach3);
SOUND(sfx_VIZUZ_mach3);
SOUND(sfx_mach4);
SOUND(sfx_VIZUZ_mach4);
SOUND(sfx_tumble3);
SOUND(sfx_spin);
SOUND(sfx_ratmount2);
SOUND(sfx_ratmount2air);
SOUND(sfx_knightslide);
SOUND(sfx_bombpep1);

SOUND(sfx_suplexdash);
SOUND(sfx_VIZUZ_suplexdash);
SOUND(sfx_shoulderbash);
SOUND(sfx_pogobounce);
SOUND(sfx_gunshot);
SOUND(sfx_shotgunblast);

SOUND(sfx_playerN_voice1);
SOUND(sfx_playerN_voice2);
SOUND(sfx_playerN_voice3);
SOUND(sfx_playerN_voice4);
SOUND(sfx_playerN_voice5);
SOUND(sfx_playerN_voice6);
SOUND(sfx_playerN_voice7);

// W at the gate of a level
SOUND(sfx_VIZUZgood_luck1);
SOUND(sfx_VIZUZgood_luck2);
SOUND(sfx_VIZUZhere_i_go1);
SOUND(sfx_VIZUZhere_i_go2);
SOUND(sfx_VIZUZhere_we_go);

SOUND(sfx_scream5);
SOUND(sfx_fireassTF);

SOUND(sfx_thunder);
SOUND(sfx_sword);

SOUND(sfx_collecttopping);

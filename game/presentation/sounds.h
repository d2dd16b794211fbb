#pragma once

#include "runtime/audio.h"

// The sounds of the clocks, the escape's banners and the scenes that play by themselves

SOUND(sfx_timesup);
SOUND(sfx_Lap2);
SOUND(sfx_hurry_up1);
SOUND(sfx_hurry_up2);
SOUND(sfx_hurry_up3);
SOUND(sfx_hurry_up4);
SOUND(sfx_hurry_up5);
SOUND(sfx_clockstart);
SOUND(sfx_clocktick);
SOUND(sfx_clockend);
SOUND(sfx_explosion);
SOUND(sfx_killingblow);
SOUND(sfx_squelch);

/*
 * Names the sounds that level objects share, from breaking blocks to springs and splashes, so that
 * several sources can play them without declaring them again.
 */
#pragma once

#include "runtime/audio.h"

SOUND(sfx_breakblock1);
SOUND(sfx_breakblock2);
SOUND(sfx_breakmetal);
SOUND(sfx_xylophone);

SOUND(sfx_tubepull);
SOUND(sfx_tubeenter);
SOUND(sfx_tubeexit);
SOUND(sfx_tube1);
SOUND(sfx_tube2);
SOUND(sfx_tube3);
SOUND(sfx_tube4);

SOUND(sfx_dashpad);
SOUND(sfx_trash);
SOUND(sfx_ramp);
SOUND(sfx_kick);
SOUND(sfx_spring);
SOUND(sfx_bounce);
SOUND(sfx_balloonpop);

SOUND(sfx_fan);
SOUND(sfx_antigrav1);
SOUND(sfx_antigrav2);
SOUND(sfx_antigravleave);
SOUND(sfx_antigravbump1);
SOUND(sfx_antigravbump2);
SOUND(sfx_teleport);
SOUND(sfx_splash);

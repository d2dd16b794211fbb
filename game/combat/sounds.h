/*
 * Names the sounds of fighting through SOUND, so that other files can hand them to the sound
 * functions, as super_attack.cpp does with sfx_punch.
 */
#pragma once

#include "runtime/audio.h"

SOUND(sfx_punch);
SOUND(sfx_parry);
SOUND(sfx_stomp);

SOUND(sfx_taunt);
SOUND(sfx_tauntTF1);
SOUND(sfx_tauntTF2);
SOUND(sfx_tauntTF3);
SOUND(sfx_tauntTF4);
SOUND(sfx_tauntTF5);
SOUND(sfx_tauntTF6);
SOUND(sfx_tauntTF7);
SOUND(sfx_tauntTF8);

SOUND(sfx_hurt);
SOUND(sfx_VIZUZ_hurt);
SOUND(sfx_VIZUZouch1);
SOUND(sfx_VIZUZouch2);
SOUND(sfx_VIZUZouch3);
SOUND(sfx_VIZUZouch4);
SOUND(sfx_VIZUZouch5);
SOUND(sfx_VIZUZouch6);

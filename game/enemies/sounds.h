#pragma once

#include "runtime/audio.h"

SOUND(sfx_hitenemy);  // struck, but not done for
SOUND(sfx_enemyprojectile);
SOUND(sfx_escapespawn);
SOUND(sfx_scream1);
SOUND(sfx_scream2);
SOUND(sfx_ranchershot);
SOUND(sfx_whoophand);

// What the unimportant say with their last breath
SOUND(sfx_farewell1);
SOUND(sfx_farewell2);
SOUND(sfx_farewell3);
SOUND(sfx_farewell4);
SOUND(sfx_farewell5);
SOUND(sfx_farewell6);
SOUND(sfx_farewell7);
SOUND(sfx_farewell8);
SOUND(sfx_farewell9);
SOUND(sfx_farewell10);
SOUND(sfx_farewell11);
SOUND(sfx_farewell12);
SOUND(sfx_farewell13);
SOUND(sfx_farewell14);
SOUND(sfx_farewell15);

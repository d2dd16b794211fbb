#pragma once

#include "runtime/audio.h"

SOUND(sfx_menumove);
SOUND(sfx_menuconfirm);
SOUND(sfx_menuleave);
SOUND(mu_pause);
SOUND(Sound384);  // the port's credits

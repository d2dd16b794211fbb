#pragma once

#include "runtime/audio.h"

SOUND(sfx_door);
SOUND(sfx_key);
SOUND(sfx_pizzabox);

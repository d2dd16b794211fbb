#pragma once

#include "runtime/audio.h"

SOUND(sfx_breakblock1);
SOUND(sfx_breakblock2);
SOUND(sfx_breakmetal);

#pragma once

#include "runtime/sprite.h"

SPRITE(spr_giantkey);
SPRITE(spr_noisesatellite);
SPRITE(spr_santanoise);
SPRITE(spr_present);

#pragma once

#include "runtime/sprite.h"

SPRITE(spr_gate);
SPRITE(spr_hubelevator);
SPRITE(spr_dresser);
SPRITE(spr_dialognpc);
SPRITE(spr_zavududhub);

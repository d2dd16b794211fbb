#pragma once

#include "runtime/sprite.h"

SPRITE(spr_gate);
SPRITE(spr_gatebg);
SPRITE(spr_eye_opened);
SPRITE(spr_eye_closed);
SPRITE(spr_ranksign);
SPRITE(spr_hubelevator);
SPRITE(spr_dresser);
SPRITE(spr_dialognpc);
SPRITE(spr_zavududhub);

#pragma once

#include "runtime/sprite.h"

SPRITE(spr_title);

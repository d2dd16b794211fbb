#include "game/level_objects/rails.h"

#include "game/common/global.h"

double rail_speed_now(double at_full_speed) { return at_full_speed / global.maxrailspeed * global.railspeed; }

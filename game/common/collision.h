#pragma once

#include "runtime/kind.h"

struct Actor;

// Actors move in whole pixels and ask before each whether their mask would be blocked there: by solids from
// every side, by one-way platforms from above, by slopes along their surface.

bool scr_solid(const Actor& self, double x, double y);

bool check_slope(const Actor& self, double x, double y, Kind slope);  // on or below the first one's surface
bool scr_slope(const Actor& self);                                    // stands on a slope
bool scr_solid_slope(const Actor& self, double x, double y);          // in a slope's tall back

// Move by speed and carry, add gravity, ride platforms, find out whether it stands
void scr_collide(Actor& self);

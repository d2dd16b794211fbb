#pragma once

#include <string>

#include "game/rehearsal/visit.h"

// Saves a picture of the whole room as it is now, with the way that a visit took: a dot a second, and a
// letter for each key that was pressed.
Try begin_way_picture(const Visit& visit, const std::string& file);

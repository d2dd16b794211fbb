#pragma once

#include <string_view>

// Stands in rooms for ten seconds without a key pressed, before the escape and in it, and tells what goes
// wrong by itself: who dies, where a combo begins, and what players are to find and can't, since it lies in a
// wall or behind something that is painted over it. The word is a room or a level; none: all rooms. False, if
// there is anything to tell. Throws std::invalid_argument, if nothing is called so.
bool rooms_keep_still(std::string_view word = "");

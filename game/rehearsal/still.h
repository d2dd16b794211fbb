#pragma once

#include <string_view>

// Stands in rooms for ten seconds without a key pressed, before the escape and in it, and tells what goes
// wrong by itself: who dies, where a combo begins, what players are to find and can't, since it lies in a
// wall or behind something that is painted over it, and where whoever comes in is hit at once. The word is a
// room or a level; none: all rooms. False, if there is anything to tell. Throws std::invalid_argument, if
// nothing is called so.
bool rooms_keep_still(std::string_view word = "");

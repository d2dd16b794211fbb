#pragma once

#include <cstdint>
#include <optional>
#include <string>

#include "game/common/rooms.h"

// What can be asked for behind ./run: by developers, and by the checks of a change. A player needs none of
// it.
extern const char help_text[];

struct Wishes {
    long frames = 0;  // 0: the player ends it
    std::string picture, sprites, map, ways, combo, still;
    std::optional<std::string> tunes;  // those with this in their names: all, if it is empty
    bool reload = false, escape = false;
    double scout = 0;
    Room room = Realtitlescreen;
    std::string place, character, partner, story;
    std::optional<std::uint64_t> seed;
    std::string keys, run, pictures;
    int every = 10;
};

Wishes read_wishes(int count, char** words);  // throws std::invalid_argument, which says what is wrong

#pragma once

#include <string_view>

#include "game/stand_ins/art/canvas.h"

namespace art {

// What a level's gate shows as long as nobody stands before it. The middle of its window is at 0,0, and it
// reaches 55 pixels to the sides and 85 up and down.
struct GateEmblem {
    std::string_view level;
    Color dark, bright;  // behind it
    void (*paint)(Drawing&);
};

const GateEmblem* emblem_of(std::string_view gate);  // or none

}  // namespace art

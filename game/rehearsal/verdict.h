#pragma once

#include <string>
#include <vector>

#include "game/rehearsal/visit.h"

// What a way says of the room that it leads through: what makes it dull, or unfair.
struct Verdict {
    double seconds = 0;
    double longest_rest = 0;          // seconds without a new key or a turn
    double at_full_speed = 0;         // the share of the time
    std::vector<std::string> faults;  // a plain word each, and what is meant
};

// The player stands where the way begins, and goes on standing there.
Verdict judge(const std::vector<KeyStep>& way, const Hands& hands, const Visit& visit);

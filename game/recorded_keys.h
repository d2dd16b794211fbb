#pragma once

#include <string>
#include <string_view>
#include <vector>

// Plays by keys that were written down, as fast as it can, and tells what came of it: for whoever tries a
// room.

// "right+attack 90, jump+right+attack 20, 60": which keys are held, and for how many frames
struct KeyStep {
    std::vector<int> keys;
    int frames = 0;
    std::string text;
};
// Throws std::invalid_argument, which says what is wrong.
std::vector<KeyStep> read_key_steps(std::string_view text);

// Lets go of those that were held, and presses these. What goes on being held isn't pressed again.
void hold_keys(std::vector<int>& held, const std::vector<int>& keys);

struct Pictures {
    std::string folder;  // "": none are taken
    int every = 10;      // frames
};
void play_keys(const std::vector<KeyStep>& steps, const Pictures& pictures);

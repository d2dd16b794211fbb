#pragma once

#include <cstdio>
#include <functional>
#include <string>

// The game is the same for the same keys: each try is a process of its own that goes on from where its parent
// stands. It says what it has found, and is gone. Where one process starts more than there are cores, the
// next one waits until another has ended.
struct Try {
    int pipe;  // what it says
    int process;
};
struct Said {
    std::string words;
    bool all;  // false: it broke off, or never began
};
Try start_try(const std::function<void(FILE* say)>& work);
Said listen_to(Try started);  // until it has ended

// Work in many small pieces: each core has its share, in a process of its own. What all of them say.
int cores();
std::string on_all_cores(std::size_t pieces, const std::function<void(std::size_t piece, FILE* say)>& work);

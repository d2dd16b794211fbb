#pragma once

#include <cstdio>
#include <functional>
#include <string>

// The game is the same for the same keys: each try is a process of its own that goes on from where its parent
// stands. It says what it has found, and is gone.
struct Try {
    int pipe;  // what it says
};
Try start_try(const std::function<void(FILE* say)>& work);
std::string listen_to(Try started);  // until it has ended

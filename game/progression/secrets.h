#pragma once

#include <vector>

#include "runtime/instance.h"

// Knows how the secrets of a level open. The first room of a run that has rules gives them.
struct obj_secretmanager : Instance {
    OBJECT(obj_secretmanager, Instance)
    obj_secretmanager() {
        persistent = true;
        visible = false;
    }

    struct Touched {
        int room, trigger;
        InstanceId marker;
    };
    struct Requirement {
        int count;
        bool met;
    };
    std::vector<void (*)(obj_secretmanager&)> secrettriggers;  // asked every frame
    std::vector<Touched> touchall;
    std::vector<Requirement> touchrequirement;  // by trigger; empty: none
    bool init = false;                          // the level's rules are there
};

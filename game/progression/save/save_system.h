#pragma once

#include <string>

#include "runtime/instance.h"

// Holds the text of the slot file. Progress is written into it at once, and to the disk when a save is asked
// for.
struct obj_savesystem : Instance {
    OBJECT(obj_savesystem, Instance)
    obj_savesystem() {
        persistent = true;
        depth = -400;
    }

    std::string ini_str;
};

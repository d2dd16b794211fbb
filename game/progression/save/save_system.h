#pragma once

#include <string>
#include <string_view>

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

// Numbers of the slot's text. What is written reaches the disk with the next save.
double quick_ini_read_real(std::string_view section, std::string_view key, double otherwise);
void quick_ini_write_real(std::string_view section, std::string_view key, double value);

#pragma once

#include <filesystem>

#include "runtime/instance.h"

// For whoever draws a room: when its file is saved, the running game shows it at once, and the players come
// in again as they did before.
struct obj_roomwatch : Instance {
    OBJECT(obj_roomwatch, Instance)
    obj_roomwatch() { persistent = true; }
    void step() override;

  private:
    std::string file;
    std::filesystem::file_time_type shown, seen;
};

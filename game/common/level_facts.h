#pragma once

#include <istream>
#include <string>
#include <string_view>

#include "runtime/audio.h"
#include "runtime/room.h"

// What data/levels.txt says of levels and rooms, drawn or not

struct LevelFacts {
    std::string key, title;
    std::string gate_room, gate_door;  // in the hub
};

struct RoomFacts {
    Sound music, secret_music;   // none: what plays goes on
    bool music_goes_on = false;  // a new track begins where the one before it was
    double srank = 0;            // points, for runs that begin here; 0: nothing is said
    double escape_seconds = 333;
    int treasure = 0;  // its picture
    bool lamps = false, guards = false, dark = false;
    bool panel = true;
};

const LevelFacts* level_named(std::string_view key);  // nullptr, if there is none
const RoomFacts& facts_of(Room room);

void read_level_facts(std::istream& text,
                      std::string_view file);  // adds to what is known; slips go to the log

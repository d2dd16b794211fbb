#pragma once

#include <deque>
#include <istream>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/audio.h"
#include "runtime/room.h"

// What data/levels.txt and the level.txt of each level say of levels and rooms, drawn or not

struct LevelFacts {
    std::string key;  // the name of its folder
    std::string title;
    std::string listed;  // its title in the level select
    std::string entry_room;
    std::string gate_room, gate_door;  // in the hub
    // What there is to find between gate and pillar
    int toppings = 5, secrets = 3, treasures = 1, pillars = 1;
};

// A floor of the hub
struct WorldFacts {
    std::string name, floor_room;
    bool below = false;                     // the ground floor
    std::vector<const LevelFacts*> levels;  // in the order of the level select
};

struct RoomFacts {
    Sound music, secret_music;   // none: what plays goes on
    bool music_goes_on = false;  // a new track begins where the one before it was
    double srank = 0;            // points, for runs that begin here; 0: nothing is said
    double escape_seconds = 333;
    int treasure = 0;  // its picture
    bool lamps = false, guards = false, dark = false;
    bool calm = false;  // its backgrounds stay as they are
    bool panel = true;

    // Among lamps and guards all stays pale, for the sake of whoever stands dark before it.
    bool changes_for_escape() const { return !lamps && !guards && !calm; }
};

const std::deque<WorldFacts>& all_worlds();
const LevelFacts* level_named(std::string_view key);  // nullptr, if there is none
const RoomFacts& facts_of(Room room);

// Adds what the text says to what is known: of that level, or of the hub and rooms of no level. Slips go to
// the log.
void read_level_facts(std::istream& text, std::string_view file, std::string_view level = "");

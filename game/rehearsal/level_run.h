#pragma once

#include <istream>
#include <string>
#include <string_view>
#include <vector>

#include "game/rehearsal/steps.h"

// How a level is run: its run.txt has a way through each room, in the letters of game/rehearsal/steps.h, in
// three lists.
//
//     in                               to the pillar
//     ruin_1  RA>800 RAJ15 RA!
//     ruin_2  RA>1830 RAJ15 RA>2300    # over the gap
//         RA_ RA!                      a line that is indented goes on with the one before it
//     home                             back to the gate
//     all                              everything there is to find, there and back, and into the lap portal
struct RoomRun {
    Room room;
    std::vector<KeyStep> steps;
    std::string place;  // "run.txt:7", for who has to be told
};
struct LevelRun {
    std::string level, file;
    std::vector<RoomRun> in, home, all;

    std::vector<RoomRun>* list(std::string_view name);  // nullptr, if none is called so
};

// Throw std::invalid_argument, which says what is wrong and where.
LevelRun read_level_run(std::istream& text, std::string_view level, std::string_view file);
LevelRun run_of(std::string_view level);
bool has_run(std::string_view level);
std::vector<std::string> levels_with_run();
std::string level_of(Room room);  // the folder in which it is drawn

// From the hub to the level's first room
void pass_gate(std::string_view level, Hands& hands);

// Throws std::runtime_error, if the player isn't in that room, or gets stuck.
void play(const RoomRun& run, Hands& hands);
// Before the second lap: until the portal has let the player out
inline constexpr std::string_view out_of_portal = "120";

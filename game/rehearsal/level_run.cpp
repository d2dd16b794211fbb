/*
 * Reads how a level is run from its run.txt and plays it room by room. read_level_run sorts the
 * lines into the three lists of a LevelRun, where each RoomRun carries its steps and the line it
 * came from. pass_gate brings the player from the hub to the first room, and play then takes one
 * RoomRun at a time, in the order of the list. Bad text throws std::invalid_argument, a run that
 * goes wrong std::runtime_error.
 */
#include "game/rehearsal/level_run.h"

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <stdexcept>

#include "game/common/level_facts.h"
#include "game/player/obj_player.h"
#include "runtime/data_files.h"
#include "runtime/data_folder.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/text.h"

namespace {

std::filesystem::path run_file(std::string_view level) {
    return std::filesystem::path(data_folder()) / "levels" / level / "run.txt";
}

// "ruin_2  RA>1830 RAJ15": the name goes, the way stays.
Room take_room(std::string_view& line) {
    // A line with nothing but a name is taken whole. name views the text itself, so it outlasts
    // the cut in the next line.
    const std::string_view name = line.substr(0, line.find_first_of(" \t"));
    line.remove_prefix(name.size());
    const Room room = room::find(name);
    if (!room::exists(room)) throw std::invalid_argument(concat("there is no room ", name));
    return room;
}

}  // namespace

std::vector<RoomRun>* LevelRun::list(std::string_view name) {
    return name == "in" ? &in : name == "home" ? &home : name == "all" ? &all : nullptr;
}

LevelRun read_level_run(std::istream& text, std::string_view level, std::string_view file) {
    LevelRun run;
    run.level = level;
    run.file = file;
    std::vector<RoomRun>* list = nullptr;
    std::string whole;
    // Counts empty lines and comments too, so the number is the one an editor shows.
    for (int number = 1; std::getline(text, whole); ++number) {
        const std::string place = concat(file, ":", number);
        std::string_view line = std::string_view(whole).substr(0, whole.find('#'));
        // Has to be asked before the line is trimmed, which removes the indent.
        const bool goes_on = line.starts_with(' ') || line.starts_with('\t');
        line = trimmed(line);
        if (line.empty()) continue;
        try {
            // An indented word is never a heading. The pointer leads into run, which stays where
            // it is until the end.
            if (auto* begun = goes_on ? nullptr : run.list(line)) {
                list = begun;
                continue;
            }
            // An indented line needs a room before it in the same list, so it can't stand right
            // after a heading.
            if (!list || (goes_on && list->empty()))
                throw std::invalid_argument("a list begins with a line that says in, home or all");
            if (!goes_on) list->push_back({take_room(line), {}, place});
            for (KeyStep& step : read_steps(line)) list->back().steps.push_back(std::move(step));
        } catch (const std::invalid_argument& wrong) {
            throw std::invalid_argument(concat(place, ": ", wrong.what()));
        }
    }
    return run;
}

LevelRun run_of(std::string_view level) {
    const auto file = run_file(level);
    std::ifstream text(file);
    if (!text) throw std::invalid_argument(concat("nobody has written ", file.string(), " yet"));
    return read_level_run(text, level, concat(level, "/run.txt"));
}

bool has_run(std::string_view level) { return std::filesystem::exists(run_file(level)); }

std::vector<std::string> levels_with_run() {
    std::vector<std::string> levels;
    // The level's name is the folder that holds the file: levels/ruin/run.txt gives "ruin".
    for (const auto& file : files_about("run", data_folder()))
        levels.push_back(file.parent_path().filename().string());
    return levels;
}

std::string level_of(Room room) {
    return std::filesystem::path(room::file(room)).parent_path().filename().string();
}

void pass_gate(std::string_view level, Hands& hands) {
    const LevelFacts* facts = level_named(level);
    // An unknown level is the caller's mistake and throws std::invalid_argument; ending up in
    // another room, below, is a failed run and throws std::runtime_error.
    if (!facts || !facts->gate_room.size()) throw std::invalid_argument(concat("no gate leads to ", level));
    player1().journey.targetDoor = facts->gate_door;
    room::go_to(room::find(facts->gate_room));
    hands.play("20 U! 120");
    if (room::current().name() != facts->entry_room)
        throw std::runtime_error(concat("the gate of ", level, " leads to ", room::current().name()));
}

void play(const RoomRun& run, Hands& hands) {
    // Asked before any key is pressed, since the steps only make sense in their own room. This
    // also notices when the room before ended at the wrong door.
    if (room::current() != run.room)
        throw std::runtime_error(
            concat(run.place, ": the player is in ", room::current().name(), ", not in ", run.room.name()));
    try {
        for (const KeyStep& step : run.steps) hands.play(step);
    } catch (const std::runtime_error& stuck) {
        throw std::runtime_error(concat(run.place, ": ", stuck.what()));
    }
}

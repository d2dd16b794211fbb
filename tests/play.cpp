#include "tests/play.h"

#include <cstdlib>
#include <filesystem>
#include <sstream>

#include "game/assets.h"
#include "game/common/global.h"
#include "game/rehearsal/steps.h"
#include "runtime/data_folder.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/random.h"

namespace {

constexpr int cell = 32;

// Everything a test's room is made of stands in the test; the real rooms, art and sounds are read once.
void load_once() {
    static const bool loaded = [] {
        load_assets();
        return true;
    }();
    (void)loaded;
}

std::string without_indentation(const std::string& text) {
    std::istringstream lines(text);
    std::string result;
    std::size_t indentation = std::string::npos;
    for (std::string line; std::getline(lines, line);) {
        const std::size_t first = line.find_first_not_of(' ');
        if (first == std::string::npos && indentation == std::string::npos) continue;
        if (indentation == std::string::npos) indentation = first;
        result += line.substr(std::min(indentation, line.size())) + "\n";
    }
    return result;
}

}  // namespace

Play::Play() {
    load_once();
    const auto folder =
        std::filesystem::temp_directory_path() / ("vornhald_test_" + std::to_string(getpid()));
    std::filesystem::remove_all(folder);
    files::set_folder(folder);
    global = Globals();
    first_level = tower_1;
    input::forget_all();
    repeated_chance.end();
    chance.seed(1);
    chance_looks.seed(1);
}

Play::~Play() {
    game::end();
    // What it has just begun to save isn't the next test's business.
    files::finish_all();
    for (files::Result answer; files::next_result(answer) || files::next_result(answer);) continue;
    std::filesystem::remove_all(files::folder());
}

void Play::enter(std::string map) {
    std::string text = "room test_room\nmap\n" + without_indentation(map);
    if (text.find("\nthings\n") == std::string::npos) text += "\nthings\n";
    room::add(read_room(text + "A obj_doorA\n", "test_room"));
    room::add(
        read_room("room test_start\nsize 960x540\nthings\nobj_inputAssigner 0,0\nobj_player1 "
                  "0,0\nobj_player2 0,0\nobj_camera 0,0\n"));
    game::start(Room("test_start"));
    room::go_to(Room("test_room"));
    frames(1);
    player().state = actor_state::normal;
    frames(2);  // it settles on the floor
}

void Play::play_from(Room begin) {
    room::load_folder(data_folder());  // other tests have drawn rooms with the same names
    start_game(begin);
    ASSERT_EQ(room::current(), begin);
    frames(2);
}

void Play::hold(Key key) { input::press_key(key); }
void Play::release(Key key) { input::release_key(key); }
void Play::tap(Key key) {
    hold(key);
    frames(1);
    release(key);
}

void Play::frames(int count) {
    for (; count > 0; --count) {
        game::step();
        if (files::busy()) files::finish_all();  // or a test waits for so many frames, not for a busy disk
    }
}

void Play::run_at(double speed, actor_state as) {
    hold(right);
    hold(attack);
    frames(1);
    player().state = as;
    player().movespeed = speed;
    player().sprite_index = as == actor_state::mach3 ? player().spr_mach4 : player().spr_mach;
    player().image_index = 0;
}

double Play::height() const { return room::height() - cell - (first<obj_player1>()->bbox_bottom() + 1); }

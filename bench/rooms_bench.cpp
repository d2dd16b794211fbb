// What the memory says to a journey through all rooms, in any order, with a picture every sixth frame

#include <benchmark/benchmark.h>

#include <algorithm>
#include <cstdlib>
#include <fstream>
#include <string>

#include "game/assets.h"
#include "game/common/looks.h"
#include "game/common/rooms.h"
#include "game/rehearsal/steps.h"
#include "runtime/audio.h"
#include "runtime/draw.h"
#include "runtime/game.h"
#include "runtime/random.h"
#include "runtime/window.h"

namespace {

constexpr int frames_to_fade = 18, frames_there = 60;

// Reads the status of this process word by word up to VmRSS:, whose number is in kilobytes: 204800
// gives 200. Without that entry the result is 0, which never raises the maximum.
double megabytes_taken() {
    std::ifstream status("/proc/self/status");
    for (std::string word; status >> word;)
        if (double kilobytes = 0; word == "VmRSS:" && status >> kilobytes) return kilobytes / 1024;
    return 0;
}

void memory_of_journey(benchmark::State& state) {
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    setenv("ALSOFT_DRIVERS", "null", 0);
    load_assets();
    audio::open();
    start_game(tower_1);
    if (!window::open("rooms_bench")) return state.SkipWithError("no window");
    textures::hurry(true);
    std::vector<Room> rooms = room::all();
    Random order;
    // Shuffles from the back: the last open place swaps with one of those still open, itself
    // included, and is then settled.
    for (std::size_t left = rooms.size(); left > 1; --left)
        std::swap(rooms[left - 1], rooms[std::size_t(order.whole(0, int(left) - 1))]);
    // 0 keeps all rooms. The cut follows the shuffle, so a short journey takes a mixed choice and
    // not the head of the list.
    if (state.range(0) > 0) rooms.resize(std::size_t(state.range(0)));
    double most = 0;
    for (auto _ : state)
        for (const Room next : rooms) {
            // 78 steps for each room: in steps 0 to 17 the old room runs on while the next scenery
            // is prepared, step 18 asks for the change, and 60 steps run from there.
            for (int frame = 0; frame < frames_to_fade + frames_there; ++frame) {
                if (frame < frames_to_fade) prepare_scenery(next);
                if (frame == frames_to_fade) room::go_to(next);
                game::step();
                if (frame % 6 > 0) continue;
                game::draw();
                window::shot();  // waits for the picture, as a display does: or the driver runs ahead
                most = std::max(most, megabytes_taken());
            }
        }
    state.counters["most_megabytes"] = most;
    game::end();
    window::close();
    audio::close();
}
BENCHMARK(memory_of_journey)->ArgName("rooms")->Arg(100)->Arg(0)->Iterations(1)->Unit(benchmark::kSecond);

}  // namespace

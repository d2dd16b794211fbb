// What the memory says to a journey through rooms of all levels, in any order, with a picture every sixth
// frame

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
    const std::vector<Room> rooms = room::all();
    Random order;
    double most = 0;
    for (auto _ : state)
        for (std::int64_t left = state.range(0); left > 0; --left) {
            const Room next = rooms[std::size_t(order.whole(0, int(rooms.size()) - 1))];
            for (int frame = 0; frame < frames_to_fade + frames_there; ++frame) {
                if (frame < frames_to_fade) prepare_scenery(next);
                if (frame == frames_to_fade) room::go_to(next);
                game::step();
                if (frame % 6 == 0) game::draw();
            }
            most = std::max(most, megabytes_taken());
        }
    state.counters["most_megabytes"] = most;
    game::end();
    window::close();
    audio::close();
}
BENCHMARK(memory_of_journey)->ArgName("rooms")->Arg(100)->Iterations(1)->Unit(benchmark::kSecond);

}  // namespace

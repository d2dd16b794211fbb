// What a player hears on a whole run, there and back. A sample above 1 would crackle.

#include <benchmark/benchmark.h>

#include <algorithm>
#include <cmath>
#include <sstream>

#include "game/assets.h"
#include "game/common/rooms.h"
#include "game/rehearsal/level_run.h"
#include "game/rehearsal/tries.h"
#include "runtime/audio_device.h"

namespace {

void mix_of_run(benchmark::State& state, const char* level) {
    load_assets();
    // Plays the level from the tower through its gate, in and home again, and prints two numbers.
    // The loop below reads them back in the same order.
    const auto play_it = [&](FILE* say) {
        float loudest = 0;
        int above = 0;
        audio_device::open_for([&](const std::vector<float>& mix) {
            float peak = 0;
            for (const float sample : mix) peak = std::max(peak, std::abs(sample));
            loudest = std::max(loudest, peak);
            // Counts mixes, not samples: one mix with many samples above 1 adds one, and a peak of
            // exactly 1 adds none.
            above += peak > 1;
        });
        Hands hands;
        start_game(tower_1);
        pass_gate(level, hands);
        const LevelRun run = run_of(level);
        for (const auto* list : {&run.in, &run.home})
            for (const RoomRun& room : *list) play(room, hands);
        std::fprintf(say, "%g %d", double(loudest), above);
    };
    for (auto _ : state) {
        std::istringstream said(listen_to(start_try(play_it)).words);  // no run knows of another
        // The numbers are printed after the last room, so if they are missing the run did not get
        // that far.
        if (!(said >> state.counters["loudest"].value >> state.counters["frames_above_1"].value))
            state.SkipWithError("the run got stuck");
    }
}
// The word serves as the name of the case and, turned into a string by #, as the level to play.
#define MIX(level) BENCHMARK_CAPTURE(mix_of_run, level, #level)->Iterations(1)->Unit(benchmark::kSecond)
MIX(entrance);
MIX(medieval);
MIX(ruin);
MIX(badland);
MIX(farm);
MIX(war);
MIX(space);

}  // namespace

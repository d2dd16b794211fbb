/*
 * Times frames that draw and show a crowd of sprites which all move. The painter set here makes
 * the sprite's pictures, a list of runners holds place, speed and animation frame, and each round
 * of the benchmark moves and draws the whole list twenty times. The mean of every round is kept,
 * and the median and the best of them are reported. The window has to be open before the first
 * frame begins.
 */
#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>
#include <cstdlib>
#include <vector>

#include "runtime/draw.h"
#include "runtime/memory.h"
#include "runtime/random.h"
#include "runtime/window.h"

// The crowd of the worst frame: ten thousand small sprites that all move, shown on the window. Runs without a
// display; with SDL_VIDEODRIVER=x11 it measures a real window.

namespace {

SPRITE(spr_bench_crowd);

// Paints a disc of radius 8 around 7.5, the middle of pixels 0 to 15, so it fits only a 16 by 16
// sprite. The four frames differ in their first colour value: 80, 120, 160, 200.
Picture face(const SpriteFacts& sprite, int frame) {
    Picture picture(sprite.width, sprite.height);
    for (int y = 0; y < picture.height; ++y)
        for (int x = 0; x < picture.width; ++x)
            if (std::hypot(x - 7.5, y - 7.5) < 8)
                picture.at(x, y) = 0xff000000 | rgb(80 + 40 * frame, 12 * x, 12 * y);
    return picture;
}

void ten_thousand_sprites(benchmark::State& state) {
    // The 0 keeps a value that the environment already has, so a real window can still be asked
    // for.
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    keep_freed_memory();
    if (!window::open("draw_bench")) return state.SkipWithError("no window");
    set_sprite_facts({"spr_bench_crowd", 4, 16, 16, 8, 8, {}});
    set_painter(face);

    struct Runner {
        double x, y, hspeed, vspeed, frame;
    };
    Random random;
    std::vector<Runner> crowd(10000);
    for (Runner& one : crowd)
        one = {random.real(0, 960), random.real(0, 540), random.real(-3, 3), random.real(-3, 3),
               random.real(0, 4)};

    // The driver runs ahead by a few frames, so that a single one tells nothing: these are timed together.
    constexpr int together = 20;
    std::vector<double> milliseconds;
    for (auto _ : state) {
        const auto start = std::chrono::steady_clock::now();
        for (int i = 0; i < together; ++i) {
            window::begin_frame();
            draw::clear(rgb(40, 30, 60));
            for (Runner& one : crowd) {
                one.x += one.hspeed, one.y += one.vspeed, one.frame += 0.35;
                // Only the speed turns. A runner at 961 with speed 3 is back at 958 in the next
                // frame, so he can't get stuck outside.
                if (one.x < 0 || one.x > 960) one.hspeed = -one.hspeed;
                if (one.y < 0 || one.y > 540) one.vspeed = -one.vspeed;
                draw::sprite(spr_bench_crowd, one.frame, one.x, one.y,
                             {.xscale = one.hspeed < 0 ? -1.0 : 1.0});
            }
            window::end_frame();
        }
        const std::chrono::duration<double, std::milli> passed = std::chrono::steady_clock::now() - start;
        milliseconds.push_back(passed.count() / together);
    }
    std::sort(milliseconds.begin(), milliseconds.end());
    // Sorted first, so 50 rounds give entry 25, the upper of the two middle ones.
    state.counters["median_frame_ms"] = milliseconds[milliseconds.size() / 2];
    state.counters["best_frame_ms"] = milliseconds.front();
    state.counters["draw_calls"] = draw::calls();
    if (const char* path = std::getenv("VORNHALD_BENCH_SHOT")) save_png(window::shot(), path);
    set_painter({});
    window::close();
}
BENCHMARK(ten_thousand_sprites)->Unit(benchmark::kMillisecond)->Iterations(50)->UseRealTime();

}  // namespace

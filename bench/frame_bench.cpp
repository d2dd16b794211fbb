// Drawing a busy frame: both players, a hundred enemies in several palettes, five hundred records and
// pop-ups. The game's own share of it has two milliseconds.
//
// The time of this thread counts. Without a graphics card most of it is the driver's, which then paints with
// the processor: "perf record" tells the two apart.

#include <benchmark/benchmark.h>

#include <cstdlib>

#include "game/assets.h"
#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"
#include "game/presentation/draw_controller.h"
#include "game/presentation/pop_ups.h"
#include "runtime/game.h"
#include "runtime/random.h"
#include "runtime/window.h"

namespace {

constexpr int enemies = 100, records = 500;

void fill_room() {
    room::add(
        read_room("room bench_first\nsize 960x540\nthings\nobj_player1 0,0\nobj_player2 0,0\nobj_camera 0,0\n"
                  "obj_drawcontroller 0,0\nobj_afterimagecontroller 0,0\nobj_particlesystem 0,0\n"));
    chance.seed(7);
    game::start(Room("bench_first"));
    obj_player1& player = *first<obj_player1>();
    const auto anywhere_x = [] { return random_range(40, 920); };
    const auto anywhere_y = [] { return random_range(40, 500); };

    with<obj_player>([&](obj_player& one) {
        one.x = anywhere_x();
        one.y = anywhere_y();
        one.visible = true;
        one.flash = 1;
    });
    for (int i = 0; i < enemies; ++i) {
        auto& enemy = instance_create<obj_baddie>(anywhere_x(), anywhere_y());
        enemy.usepalette = true;
        enemy.spr_palette = player.spr_palette;
        enemy.paletteselect = i % 4;
        enemy.flash = i % 10 == 0;
        instance_create<obj_smallnumber>(enemy.x, enemy.y);
    }
    for (int i = 0; i < records / 5; ++i) {
        create_debris(anywhere_x(), anywhere_y(), spr_metaldebris);
        create_collect(anywhere_x(), anywhere_y(), spr_genericpoofeffect);
        create_blue_afterimage(anywhere_x(), anywhere_y(), player.sprite_index, 0, 1);
        create_mach3effect(anywhere_x(), anywhere_y(), player.sprite_index, 0, true);
        create_particle(anywhere_x(), anywhere_y(), particle_dashcloud);
    }
    instance_create<obj_comboend>(0, 0).comboscore = 1000;
    view() = {.visible = true};
}

void busy_frame(benchmark::State& state) {
    const bool with_window = state.range(0) != 0;
    setenv("SDL_VIDEODRIVER", "offscreen", 0);
    load_assets();
    if (with_window && !window::open("frame_bench")) return state.SkipWithError("no window");
    fill_room();
    for (int warm = 0; warm < 5; ++warm) game::draw();
    for (auto _ : state) game::draw();
    state.counters["draw_calls"] = draw::calls();
    if (const char* path = std::getenv("VORNHALD_BENCH_SHOT"); path && with_window)
        save_png(window::shot(), path);
    game::end();
    window::close();
}
BENCHMARK(busy_frame)->ArgName("window")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond);

}  // namespace

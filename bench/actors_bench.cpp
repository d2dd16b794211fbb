// The cost of a frame with many actors that walk pixel by pixel

#include <benchmark/benchmark.h>

#include <cmath>

#include "game/common/actor.h"
#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "runtime/data_folder.h"
#include "runtime/game.h"
#include "runtime/random.h"

namespace {

SPRITE(spr_bench_walker);

// Walks to and fro as an enemy does
struct bench_walker : Actor {
    OBJECT(bench_walker, Actor)
    void create() override {
        sprite_index = spr_bench_walker;
        movespeed = random_range(1, 4);
        xscale = choose(-1, 1);
    }
    void step() override {
        if (grounded && scr_solid(*this, x + xscale, y)) xscale = -xscale;
        hsp = xscale * movespeed;
        scr_collide(*this);
    }
};

void walkers_among_solids(benchmark::State& state) {
    load_sprite_facts(data_folder());
    set_sprite_facts({"spr_bench_walker", 1, 32, 48, 16, 24, {0, 0, 32, 48}});
    const int solids = int(state.range(0)), walkers = 200;
    const int columns = solids / 10;

    // Ten storeys, uneven by two pixels so that the walkers step up and down all the time
    RoomPlan plan;
    plan.name = "bench";
    plan.width = columns * 32;
    plan.height = 10 * 128;
    for (int i = 0; i < solids; ++i)
        plan.things.push_back(
            {kind_of<obj_solid>, i % columns * 32.0, (i / columns + 1) * 128.0 - i % 2 * 2, 1, 1, {}});
    for (const double x : {-32.0, double(plan.width)})  // nobody walks out
        plan.things.push_back({kind_of<obj_solid>, x, 0, 1, plan.height / 32.0, {}});
    chance.seed(7);
    for (int i = 0; i < walkers; ++i)
        plan.things.push_back({kind_of<bench_walker>,
                               random_range(64, plan.width - 64),
                               irandom_range(0, 9) * 128.0 + 60,
                               1,
                               1,
                               {}});
    room::add(plan);
    game::start(Room("bench"));
    for (int i = 0; i < 60; ++i) game::step();
    for (auto _ : state) game::step();
    double on_ground = 0, pixels = 0;  // proof that they do what is measured
    with<bench_walker>([&](bench_walker& walker) {
        on_ground += walker.grounded;
        pixels += std::abs(walker.x - walker.xprevious());
    });
    state.counters["on_ground"] = on_ground;
    state.counters["pixels_a_frame"] = pixels;
    game::end();
}
BENCHMARK(walkers_among_solids)->Arg(1000)->Arg(4000)->Unit(benchmark::kMillisecond);

}  // namespace

// The cost of a frame with many actors that walk pixel by pixel

#include <benchmark/benchmark.h>

#include "game/actor.h"
#include "game/player/collision.h"
#include "game/terrain.h"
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
    set_sprite_facts({"spr_bench_walker", 1, 32, 48, 16, 24, {0, 0, 32, 48}});
    const int solids = int(state.range(0)), walkers = 200;
    const int columns = solids / 10;

    // Ten storeys, uneven by two pixels so that the walkers step up and down all the time
    RoomPlan plan;
    plan.name = "bench";
    plan.width = columns * 32;
    plan.height = 10 * 128;
    for (int i = 0; i < solids; ++i)
        plan.things.push_back({kind_of<obj_solid>, i % columns * 32.0, (i / columns + 1) * 128.0 - i % 2 * 2, 1, 1, {}});
    chance.seed(7);
    for (int i = 0; i < walkers; ++i)
        plan.things.push_back({kind_of<bench_walker>, random_range(64, plan.width - 64),
                               irandom_range(0, 9) * 128.0 + 60, 1, 1, {}});
    room::add(plan);
    game::start(Room("bench"));
    for (int i = 0; i < 60; ++i) game::step();
    for (auto _ : state) game::step();
    state.counters["walkers"] = instance_number<bench_walker>();
    game::end();
}
BENCHMARK(walkers_among_solids)->Arg(1000)->Arg(4000)->Unit(benchmark::kMillisecond);

}  // namespace

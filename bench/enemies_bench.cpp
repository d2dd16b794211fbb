// The cost of a frame in a level full of awake enemies that a player runs through

#include <benchmark/benchmark.h>

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"
#include "runtime/data_folder.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/random.h"

namespace {

constexpr int right_key = 39, attack_key = 16;

// Builds a floor of 250 blocks with a wall at either end, and holds two keys down while the player
// runs through the enemies. The clock runs for game::step() alone: refilling and steering happen
// while it is paused.
void runner_through_enemies(benchmark::State& state) {
    load_sprite_facts(data_folder());
    const char* kinds[] = {"obj_cheeseslime",  "obj_sausageman",    "obj_pizzagoblin",  "obj_canongoblin",
                           "obj_kentukykenny", "obj_pizzard",       "obj_rancher",      "obj_noisegoblin",
                           "obj_forknight",    "obj_fencer",        "obj_snowman",      "obj_badrat",
                           "obj_thug_red",     "obj_thug_blue",     "obj_thug_green",   "obj_robot",
                           "obj_pepgoblin",    "obj_pepbat",        "obj_ghoul",        "obj_clownmato",
                           "obj_golfdemon",    "obj_soldier",       "obj_peasanto",     "obj_farmerbaddie2",
                           "obj_rarividclone", "obj_coolpineapple", "obj_indiancheese", "obj_minijohn"};
    const int enemies = int(state.range(0)), columns = 250;

    RoomPlan plan;
    plan.name = "bench_enemies";
    plan.width = columns * 32;
    plan.height = 640;
    for (int column = 0; column < columns; ++column)
        plan.things.push_back({kind_of<obj_solid>, column * 32.0, 608, 1, 1, {}});
    // One wall ends where the room begins, the other starts where it ends. 640 / 32 stretches a
    // block twenty times, to the full height.
    for (const double x : {-32.0, double(plan.width)})
        plan.things.push_back({kind_of<obj_solid>, x, 0, 1, plan.height / 32.0, {}});
    plan.things.push_back({find_kind("obj_inputAssigner"), 0, 0, 1, 1, {}});
    plan.things.push_back({find_kind("obj_player1"), 200, 560, 1, 1, {}});
    plan.things.push_back({find_kind("obj_player2"), 0, 0, 1, 1, {}});
    plan.things.push_back({find_kind("obj_camera"), 0, 0, 1, 1, {}});
    room::add(plan);
    game::start(Room("bench_enemies"));

    // Whoever falls is replaced, so that there are always as many.
    int made = 0;
    // made goes on counting from call to call, so the 28 kinds take turns, and the 29th enemy is
    // of the first kind again. Each kind in the list has to be an obj_baddie, or it would count as
    // made without filling a place.
    const auto fill_up = [&] {
        for (; instance_number<obj_baddie>() < enemies; ++made)
            instance_create(random_range(400, plan.width - 100), 550,
                            find_kind(kinds[made % int(std::size(kinds))]));
    };
    // This reference serves the whole loop, so the player must live on and the room must not
    // change.
    auto& player = *first<obj_player1>();
    fill_up();
    input::press_key(right_key);
    input::press_key(attack_key);
    double kills = 0, frames = 0;
    for (auto _ : state) {
        game::step();
        state.PauseTiming();
        fill_up();
        // The room is 8000 pixels wide: past 7800 he starts again at 200, before the wall can stop
        // him.
        if (player.x > plan.width - 200) player.x = 200;
        if (!is_any(player.state, actor_state::mach3, actor_state::chainsaw)) {  // nothing stops it for long
            player.state = actor_state::mach3;
            player.movespeed = 14;
        }
        ++frames;
        kills = made;
        state.ResumeTiming();
    }
    state.counters["enemies"] = instance_number<obj_baddie>();
    // The first enemies were no replacements, so they are taken off. With 200 enemies, 260 made in
    // 600 frames are 60 replaced, or 0.1 a frame, times the frame rate.
    state.counters["kills_a_second"] =
        (kills - enemies) / frames * game::frame_rate;  // proof of a real fight
    // Nothing in the loop releases the two keys, and the next run would begin with them held.
    input::forget_all();
    game::end();
}
BENCHMARK(runner_through_enemies)->Arg(200)->Arg(400)->Unit(benchmark::kMillisecond)->MinTime(3);

}  // namespace

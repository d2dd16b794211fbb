/*
 * Lays blocks with a behavior of their own into a hall, sets them off and checks what becomes of
 * them: a car, a block with a ghost, trap floors, and blocks that yield to a taunt, to the story
 * or to a count of pizzas. Restarting the room in between tells what is remembered, since the
 * globals stay while the room's things are laid out anew.
 */
#include "game/level_objects/themed_blocks.h"

#include "game/combat/hitboxes.h"
#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/spikes.h"
#include "game/progression/save/save_system.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using actor_state::taunting, actor_state::hurt, actor_state::mach3, actor_state::normal;

// The hall's floor lies at 320; a player on it stands at 274.
struct ThemedBlocks : Play {
    static int count(const char* kind) {
        int found = 0;
        with(find_kind(kind), [&](Instance&) { ++found; });
        return found;
    }
    void come_back() {
        room::restart();
        frames(2);
    }
};

TEST_F(ThemedBlocks, a_car_stops_walkers_and_flies_off_before_a_runner) {
    enter(hall(60, 9, "obj_car 520,224\nobj_cheeseslime 900,274"));
    hold(right);
    frames(120);
    EXPECT_LT(player().x, 520);
    EXPECT_EQ(count("obj_car"), 1);

    global.collect = 0;
    player().x = 300;
    // From 300 to the car at 520 it is 220 pixels, some 17 frames at speed 13 and well within the
    // 60.
    run_at(13, mach3);
    ASSERT_GE(frames_until([] { return count("obj_car_dead") == 1; }, 60), 0);
    ASSERT_GE(frames_until([] { return count("obj_car_dead") == 0; }, 60), 0) << "at the wall";
    EXPECT_FALSE(instance_exists<obj_baddie>()) << "it took the slime along";
    EXPECT_GE(global.collect, 50);
    EXPECT_EQ(state(), mach3) << "the runner runs on";
    come_back();
    EXPECT_EQ(count("obj_car"), 0);
}

TEST_F(ThemedBlocks, a_ghost_leaves_its_block_and_charges_once) {
    enter(hall(60, 14, "obj_johndestructible 400,416"));
    frames(1);
    instance_destroy(*first<obj_destructibles>());
    ASSERT_EQ(count("obj_johnghost"), 1);
    // One bound catches both failures: a ghost that never strikes gives -1, and one that strikes
    // too soon gives less than 120.
    ASSERT_GE(frames_until_state(hurt, 900), 120) << "it waits before";
    ASSERT_GE(frames_until([] { return count("obj_johnghost") == 0; }, 200), 0) << "out of the picture";
}

TEST_F(ThemedBlocks, a_trap_floor_gives_way_everywhere_and_is_back_on_the_next_visit) {
    enter(hall(30, 9, "obj_tutorialtrap 320,192\nobj_tutorialtrap 600,192"));
    frames(10);
    EXPECT_EQ(count("obj_tutorialtrap"), 2);
    // He is dropped above the first trap only, yet the one 280 pixels further on must go as well.
    player().x = 336;
    player().y = 100;
    ASSERT_GE(frames_until([] { return count("obj_tutorialtrap") == 0; }, 60), 0);
    come_back();
    EXPECT_EQ(count("obj_tutorialtrap"), 2);
}

TEST_F(ThemedBlocks, a_taunt_makes_way_for_the_ball) {
    enter(hall(30, 9, "obj_pizzaballblock 320,256"));
    hold(right);
    frames(90);
    release(right);
    EXPECT_EQ(count("obj_pizzaballblock"), 1);
    tap(taunt);
    frames(2);
    // Asserted first, since a block that went without a taunt would prove nothing.
    ASSERT_EQ(state(), taunting);
    EXPECT_EQ(count("obj_pizzaballblock"), 0);
}

TEST_F(ThemedBlocks, the_story_breaks_its_own) {
    enter(hall(60, 9, "obj_solidpillar 320,160\nobj_lavapot 600,64\nobj_warblock 900,256"));
    instance_destroy(*first<obj_solidpillar>());
    EXPECT_TRUE(global.saveroom.empty()) << "only a scene is remembered";
    come_back();
    // Plain destruction left nothing in the saveroom, so the restart has put the pillar back and
    // there is one to break here. Broken in a scene, it stays away after the next restart.
    first<obj_solidpillar>()->break_in_scene();
    first<obj_lavapot>()->break_in_scene();
    instance_create<obj_bombexplosion>(930, 260);
    frames(60);
    EXPECT_TRUE(instance_exists<obj_boilingsauce>()) << "the pot has come down";
    EXPECT_EQ(count("obj_warblock"), 1) << "no war without cannons";
    instance_create<obj_canonexplosion>(930, 260);
    frames(2);
    EXPECT_EQ(count("obj_warblock"), 0);
    come_back();
    EXPECT_FALSE(instance_exists<obj_solidpillar>());
    EXPECT_EQ(count("obj_warblock"), 1);
    instance_create<obj_savesystem>(0, 0);
    // So far the block has come back with the room although an explosion had removed it. With the
    // flag set it stays away.
    set_story_flag("war");
    come_back();
    EXPECT_EQ(count("obj_warblock"), 0);
}

TEST_F(ThemedBlocks, the_last_customer_waits_for_five_pizzas) {
    enter(hall(30, 9, "obj_gnomecustomerblockfinal 320,256"));
    // Four is the last count that keeps the block, five the first that opens it.
    global.pizzasdelivered = 4;
    frames(5);
    EXPECT_EQ(count("obj_gnomecustomerblockfinal"), 1);
    global.pizzasdelivered = 5;
    frames(2);
    EXPECT_EQ(count("obj_gnomecustomerblockfinal"), 0);
    EXPECT_EQ(count("obj_ratrunaway"), 1);
}

TEST_F(ThemedBlocks, whatever_is_set_into_the_ground_rises_out_of_it) {
    enter(hall(30, 9, "obj_generaldestroyable 320,290\nobj_generaldestroyable 512,600"));
    frames(3);
    // Laid at 290, the block has risen by 34 to 256, which is 64 above the floor at 320.
    EXPECT_EQ(first<obj_destructibles>()->y, 256);
}

}  // namespace

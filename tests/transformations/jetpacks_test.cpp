/*
 * These tests cover two jetpacks: one that throws the player up in a single launch, and one that
 * burns fuel while jump is held. The first is started by a pepper or by a direct call, then flown
 * into blocks and walls. The second is started by its own function after its conditions have been
 * set by hand.
 */
#include "game/transformations/jetpacks.h"

#include <algorithm>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/level_objects/blocks.h"
#include "game/player/player_sprites.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::freefallprep, actor_state::jetpackjump, actor_state::mach3, actor_state::noisejetpack,
    actor_state::normal;

namespace {

struct Jetpacks : Play {};

TEST_F(Jetpacks, a_pepper_launches_whoever_takes_it_and_grows_again) {
    enter(hall(80, 14, "obj_pizzapepper 600,434"));
    player().x = 600;
    ASSERT_GE(frames_until_state(jetpackjump, 5), 0);
    double highest = 0;
    // The comma first records the height in every frame and then asks whether he falls, so the
    // peak is known when the wait ends.
    EXPECT_GE(frames_until([&] { return highest = std::max(highest, height()), player().vsp > 0; }), 0);
    EXPECT_NEAR(highest, 190, 10);
    hold(right);
    ASSERT_GE(frames_until_state(normal, 60), 0);
    release(right);
    player().x = 600;
    const int rest = frames_until_state(jetpackjump, 100);
    // He is back at the same spot, and had the pepper not been gone for a while, he would be
    // launched within a few frames as before.
    EXPECT_GT(rest, 20) << "it grows again";
}

TEST_F(Jetpacks, go_through_blocks_and_are_thrown_up_by_them) {
    for (const char* block : {"obj_destroyable", "obj_iceblock_breakable", "obj_tntblock"}) {
        enter(hall(40, 14, block + std::string(" 640,416")));
        player().x = 640;
        player().y = 200;
        launch_jetpack(player());
        // Replaces the lift of the launch with a slow fall, so that he meets the block from above
        // while still in the jetpack's state.
        player().vsp = 1;
        player().grounded = false;
        ASSERT_GE(frames_until([&] { return !first(find_kind(block)); }, 60), 0) << block;
        EXPECT_LT(player().vsp, -9) << block;
        EXPECT_EQ(state(), jetpackjump) << block;
    }
}

TEST_F(Jetpacks, break_all_blocks_that_they_fly_into_at_once) {
    // The two blocks meet at 640, right above him, so he touches both in the same frame.
    enter(hall(40, 14, "obj_destroyable 608,256\nobj_destroyable 640,256"));
    player().x = 640;
    launch_jetpack(player());
    ASSERT_GE(frames_until([&] { return player().y < 250; }, 60), 0) << "one stopped it";
    EXPECT_FALSE(instance_exists<obj_destroyable>());
}

TEST_F(Jetpacks, explode_once_a_flight_and_bounce_once_off_a_wall) {
    enter(hall(40, 14));
    // Near enough to the right wall at 1280 that the level flight ends there and not in a fall.
    player().x = 1100;
    launch_jetpack(player());
    frames(15);
    hold(right);
    tap(slap);
    EXPECT_TRUE(instance_exists<obj_playerexplosion>());
    EXPECT_EQ(player().hsp, 12);
    const double y = player().y;
    frames(3);
    EXPECT_EQ(player().y, y) << "it flies level";
    ASSERT_GE(frames_until([&] { return player().vsp < -9; }, 30), 0) << "off the wall";
    tap(slap);
    // A second dash would have brought the speed back to about 12.
    EXPECT_LT(player().movespeed, 8) << "one dash a flight";
    ASSERT_GE(frames_until_state(normal, 120), 0);
}

TEST_F(Jetpacks, run_on_fuel_until_it_is_used_up) {
    enter(hall(80, 60));
    global.noisejetpack = true;
    player().y -= 100;
    player().grounded = false;
    // The function is called between frames, where no key is read, so the press has to be set on
    // the player.
    player().key_jump = 1;
    scr_do_noisejetpack(player());
    ASSERT_EQ(state(), noisejetpack);
    hold(jump);
    frames(100);
    EXPECT_LT(player().vsp, 0);
    EXPECT_NEAR(player().jetpackfuel, 100, 2);
    // About 100 fuel is left after the first 100 frames, and the next 120 have to use it up. Jump
    // is still held, so the fall comes from the empty tank.
    frames(120);
    EXPECT_GT(player().vsp, 0);
    tap(down);
    EXPECT_EQ(state(), freefallprep);
}

}  // namespace

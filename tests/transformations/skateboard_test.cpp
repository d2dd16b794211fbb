/*
 * Rides the skateboard through small halls and checks how the player gets on it, turns, and loses
 * it again. Each test builds its own hall, sets player fields directly where a full approach is
 * not needed, then steps frames and reads the state back. A negative result from the frame-waiting
 * helpers fails the test.
 */
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::mach2, actor_state::normal;

namespace {

struct Skateboard : Play {};

TEST_F(Skateboard, turns_at_walls_until_it_is_washed_off) {
    enter(hall(40, 14, "obj_skateboard 640,434\nobj_cleaningwater 160,32 scale 1,14"));
    player().x = 600;
    hold(right);
    ASSERT_GE(frames_until([&] { return player().skateboarding; }, 30), 0);
    release(right);
    EXPECT_EQ(state(), mach2);
    ASSERT_GE(frames_until([&] { return player().xscale < 0; }, 120), 0) << "at the wall";
    EXPECT_EQ(state(), mach2);
    ASSERT_GE(frames_until_state(normal, 200), 0);
    // The flag may outlast the ride's state by a frame, so one more passes before the check.
    frames(1);
    EXPECT_FALSE(player().skateboarding);
}

TEST_F(Skateboard, is_gone_for_whoever_stands_on_his_own_feet) {
    for (const Character who : {Character::P, Character::M}) {
        enter(hall(40, 14));
        player().character = who;
        player().skateboarding = true;
        frames(5);
        EXPECT_FALSE(player().skateboarding) << who << " could climb no ladder";
    }
}

TEST_F(Skateboard, is_left_upward_in_the_direction_of_the_ride) {
    enter(hall(80, 14));
    player().x = 1200;
    player().xscale = -1;
    player().movespeed = 10;
    player().skateboarding = true;
    player().state = mach2;
    hold(up);
    tap(slap);
    frames(10);
    // From 1200 facing left, he must cover more than 50 pixels in ten frames.
    EXPECT_LT(player().x, 1150);
}

TEST_F(Skateboard, comes_out_of_a_balloon_for_who_has_had_none_lately) {
    enter(hall(40, 14, "obj_clownballoon 640,434"));
    player().x = 560;
    frames(90);
    EXPECT_TRUE(first(find_kind("obj_clownballoon")));
    ASSERT_GE(frames_until([&] { return player().skateboarding; }, 60), 0);
    // The timer is still high here, so the 20 frames below run while it should withhold another
    // board.
    EXPECT_GT(player().clowntimer, 140);
    player().skateboarding = false;
    player().state = normal;
    frames(20);
    EXPECT_FALSE(player().skateboarding);
}

}  // namespace

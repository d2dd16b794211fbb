// Through the playground of rides, from one to the next

#include "tests/play.h"

using actor_state::hookshot, actor_state::jetpackjump, actor_state::normal, actor_state::rideweenie;

namespace {

// Checks the rides in the order of the course, each wait starting where the one before ended.
// Right stays held from the start until the skateboard, so a ride that stops him shows up as a
// wait that runs out.
TEST_F(Play, the_playground_of_rides_is_crossed_without_a_stop) {
    play_from(Room("playground_rides"));
    hold(right);
    hold(attack);
    ASSERT_GE(frames_until([&] { return player().pizzashield; }, 120), 0);
    ASSERT_GE(frames_until_state(jetpackjump, 300), 0);
    ASSERT_GE(frames_until_state(hookshot, 200), 0);
    ASSERT_GE(frames_until([&] { return player().x > 3100; }, 300), 0) << "up from below the metal";
    tap(jump);
    release(attack);
    ASSERT_GE(frames_until([&] { return player().x > 3300; }, 100), 0);
    tap(slap);
    ASSERT_GE(frames_until_state(rideweenie, 30), 0);
    ASSERT_GE(frames_until([&] { return player().skateboarding; }, 200), 0) << "over the sauce";
    release(right);
    // No direction is held from here on, so the ride itself has to carry him past 6500.
    ASSERT_GE(frames_until_state(normal, 500), 0) << "washed off, three floors below";
    EXPECT_GT(player().x, 6500);
}

}  // namespace

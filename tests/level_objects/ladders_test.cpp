/*
 * Puts a player at stairs, a ladder and a hook, presses up for one frame, and checks where he is
 * held and that the hook takes him along.
 */
#include "game/level_objects/ladders.h"

#include <cmath>

#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using enum actor_state;

TEST_F(Play, stairs_leave_a_climber_where_it_stands_and_ladders_pull_it_to_their_middle) {
    for (const bool stairs : {false, true}) {
        enter(hall(10, 9, std::string(stairs ? "obj_stairs" : "obj_ladder") + " 160,128 scale 1,6"));
        player().x = 170;
        hold(up);
        frames(1);
        release(up);
        ASSERT_EQ(player().state, ladder);
        EXPECT_EQ(player().sprite_index, player().spr_Ladder);
        // The ladder begins at 160 and is 32 wide, so its middle is 176.
        EXPECT_EQ(player().x, stairs ? 170 : 176);
        EXPECT_EQ(std::fmod(player().y, 2), 0);
    }
}

TEST_F(Play, a_hook_lifts_who_takes_it_and_the_next_one_waits) {
    enter(hall(10, 30, "obj_hookup 160,928"));
    player().x = 176;
    hold(up);
    frames(1);
    release(up);
    ASSERT_EQ(player().state, ladder);
    const double start = player().y;
    frames(20);
    // That is 10 pixels a frame, upwards.
    EXPECT_EQ(player().y, start - 200);
    ASSERT_GE(frames_until([] { return first<obj_hookup>()->y == 928; }, 120), 0)
        << "it breaks under the ceiling";
    // Only the new hook is left.
    EXPECT_EQ(instance_number<obj_hookup>(), 1);
}

}  // namespace

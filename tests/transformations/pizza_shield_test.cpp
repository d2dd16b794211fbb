/*
 * Follows a pizza shield from its pickup to the hurt that uses it up, then restarts the room to
 * see that the pickup stays away.
 */
#include "game/common/global.h"
#include "game/transformations/forms.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

TEST_F(Play, a_pizza_shield_is_carried_until_the_next_hurt_and_lies_there_once_a_run) {
    enter(hall(40, 14, "obj_pizzashield_collectible 400,434\nobj_spike 800,448"));
    hold(right);
    ASSERT_GE(frames_until([&] { return player().pizzashield; }, 120), 0);
    frames(10);
    ASSERT_EQ(instance_number<obj_pizzashield>(), 1);
    EXPECT_EQ(first<obj_pizzashield>()->x, player().x);
    // Sets the score and the expected value together, so points lost to the spike would show.
    const double points = global.collect = 500;
    ASSERT_GE(frames_until_state(actor_state::bump, 120), 0);
    frames(2);
    EXPECT_FALSE(instance_exists<obj_pizzashield>());
    EXPECT_EQ(global.collect, points);
    room::restart();
    frames(2);
    EXPECT_FALSE(first(find_kind("obj_pizzashield_collectible")));
}

}  // namespace

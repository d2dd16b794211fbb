/*
 * Drives a small solid of its own kind through a hall to check the base class: it falls to the
 * floor, carries whoever stands on it, stops at walls, and lets a runner climb its side while it
 * moves.
 */
#include "game/level_objects/moving_solid.h"

#include "game/player/player_collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct obj_sledge : MovingSolid {
    OBJECT(obj_sledge, MovingSolid)
    obj_sledge() { drawn_as(*this, spr_solid); }
    // A steady 2.5 pixels a frame to the right, so 20 frames carry a rider about 50.
    void steer() override { hsp = 2.5; }
};

TEST_F(Play, a_moving_solid_falls_takes_riders_along_and_buries_nobody) {
    enter(hall(40, 8, "obj_solid 800,256"));
    auto& sledge = instance_create<obj_sledge>(320, 128);
    EXPECT_GE(frames_until([&] { return sledge.grounded; }, 60), 0);
    EXPECT_EQ(sledge.y, 256) << "on the floor";

    player().x = sledge.x + 16;
    player().y = sledge.y - 46;
    frames(5);
    const double from = player().x;
    frames(20);
    EXPECT_NEAR(player().x - from, 50, 5) << "it carries who stands on it";

    player().x = sledge.x + 60;
    player().y = 242;
    frames(200);
    // After 200 frames the solid has gone past him to the wall, and he must not be left inside
    // anything.
    EXPECT_FALSE(scr_solid_player(player(), player().x, player().y));
    // The wall begins at 800 and the sledge is 32 wide.
    EXPECT_EQ(sledge.x, 768) << "stopped by the wall";
}

TEST_F(Play, who_runs_into_the_side_of_a_moving_solid_gets_up_it) {
    enter(hall(60, 12, ""));
    auto& sledge = instance_create<obj_sledge>(600, 320);
    sledge.image_xscale = sledge.image_yscale = 2;
    player().x = 540;
    player().y = 330;
    run_at(14, actor_state::mach3);
    ASSERT_GE(frames_until_state(actor_state::climbwall, 20), 0);
    frames(1);
    EXPECT_EQ(state(), actor_state::climbwall) << "though the side has moved on";
    EXPECT_GE(frames_until([&] { return player().x > sledge.bbox_left() + 20; }, 20), 0);
}

}  // namespace

/*
 * Tests the rocket ride from boarding to the crash or the jump that ends it. The tests begin with
 * fly, which returns at full speed, and then steer or put things in the way. Position and hsp show
 * the flight, and the state shows whether it goes on.
 */
#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::bump, actor_state::mach2, actor_state::normal, actor_state::rocket,
    actor_state::rocketslide;

namespace {

struct Rocket : Play {
    void fly() {
        // The long hall leaves room to steer: its right wall starts at 201 * 32 = 6432, which is
        // why a crash is expected beyond 6300.
        enter(hall(200, 14, "obj_rocket 400,300"));
        player().x = 400;
        player().y = 300;
        frames_until_state(rocket, 3);
        frames_until([&] { return player().hsp == 16; }, 60);
    }
};

TEST_F(Rocket, flies_level_steers_and_crashes) {
    fly();
    const double y = player().y;
    frames(10);
    EXPECT_EQ(player().y, y);
    scr_hurtplayer(player());
    EXPECT_EQ(state(), rocket) << "nothing hurts";
    hold(up);
    frames(20);
    EXPECT_LT(player().y, y - 60);
    ASSERT_GE(frames_until_state(bump, 500), 0);
    EXPECT_GT(player().x, 6300);
    EXPECT_GE(frames_until_state(normal, 200), 0);
}

TEST_F(Rocket, flies_through_asteroids) {
    fly();
    for (const double ahead : {300, 600, 900})
        instance_create(player().x + ahead, 270, find_kind("obj_asteroid"));
    frames(80);
    EXPECT_EQ(state(), rocket);
    EXPECT_EQ(instance_number(find_kind("obj_asteroid")), 0);
    // Three asteroids at 100 points each.
    EXPECT_EQ(global.collect, 300);

    // Hung above him and stretched wide, so that it is still overhead as he flies on.
    instance_create(player().x - 100, player().bbox_top() - 96, find_kind("obj_asteroid")).image_xscale = 20;
    hold(up);
    frames(2);
    EXPECT_EQ(instance_number(find_kind("obj_asteroid")), 0) << "one that lies above, too";
}

TEST_F(Rocket, is_left_with_a_jump) {
    fly();
    tap(jump);
    EXPECT_EQ(state(), mach2);
    EXPECT_LT(player().vsp, -10);
    EXPECT_EQ(instance_number(find_kind("obj_rocketdead")), 1);
    EXPECT_GE(frames_until([] { return instance_number(find_kind("obj_rocketdead")) == 0; }, 120), 0);
}

TEST_F(Rocket, turns_round_only_on_the_ground) {
    fly();
    hold(left);
    frames(10);
    EXPECT_EQ(state(), rocket);
    // Left alone did nothing in the air. Down brings the rocket to the ground, where the left
    // still held turns it.
    hold(down);
    ASSERT_GE(frames_until_state(rocketslide, 60), 0);
    release(down);
    ASSERT_GE(frames_until_state(rocket, 40), 0);
    frames(3);
    EXPECT_EQ(player().hsp, -16);
}

}  // namespace

// Walking, jumping and what stands in the way

#include <gtest/gtest.h>

#include <string>
#include <vector>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/player/minor_objects.h"
#include "tests/play.h"

namespace {

SPRITE(spr_test_walker);

// Does nothing in its step but collide, so a test that sets hsp sees the collision code for actors
// other than the player at work.
struct test_walker : Actor {
    OBJECT(test_walker, Actor)
    test_walker() { sprite_index = spr_test_walker; }
    void step() override { scr_collide(*this); }
};

// A long floor with a step of so many pixels in it
std::string floor_with_step(double pixels) {
    // The top of the floor is at y = 128, and a solid is 32 pixels high at scale 1. A step of 4
    // pixels thus begins at 124 with a scale of 0.125 and ends level with the floor.
    // std::to_string() writes six decimals, so the 0.01 that some tests pass, for a floor as good
    // as flat, still gives a height above zero.
    return R"(
        ##############################
        #                            #
        #                            #
        # A                          #
        ##############################
        things
        obj_solid 320,)" +
           std::to_string(128 - pixels) + " scale 10," + std::to_string(pixels / 32) + "\n";
}

TEST_F(Play, a_player_climbs_steps_of_four_pixels_and_stops_at_five) {
    enter(floor_with_step(4));
    hold(right);
    frames(80);
    EXPECT_EQ(height(), 4);
    EXPECT_GE(player().movespeed, 6);

    enter(floor_with_step(5));
    hold(right);
    frames(80);
    EXPECT_EQ(height(), 0);
    EXPECT_EQ(player().bbox().right, 320);
}

TEST_F(Play, other_actors_climb_three_pixels) {
    // 32 by 32 with the origin in the middle: at y = 112 the feet are at 128, on the floor, and at
    // x = 200 the right side is at 216. Sixty frames of 4 pixels would take that side to 456 if no
    // step stopped it.
    set_sprite_facts({"spr_test_walker", 1, 32, 32, 16, 16, {0, 0, 32, 32}});
    for (const double step : {3, 4}) {
        enter(floor_with_step(step));
        auto& walker = instance_create<test_walker>(200, 112);
        for (int frame = 0; frame < 60; ++frame) {
            // Set anew each frame, so that the walker keeps pushing even if a collision has taken
            // its speed.
            walker.hsp = 4;
            frames(1);
        }
        EXPECT_EQ(walker.bbox().right > 320, step == 3) << step;
    }
}

TEST_F(Play, walking_speeds_up_to_eight_and_falls_back_to_six) {
    enter(floor_with_step(0.01));
    hold(right);
    std::vector<double> speeds;
    for (int frame = 0; frame < 23; ++frame) {
        frames(1);
        speeds.push_back(player().hsp);
    }
    EXPECT_EQ(speeds[0], 0);
    EXPECT_EQ(speeds[1], 0.5);
    EXPECT_EQ(speeds[16], 8);
    // Each frame adds 0.5, so 8 is reached at index 16 (16 * 0.5). The frame after it drops to 6,
    // and four more steps lead back to 8.
    EXPECT_EQ(std::vector(speeds.begin() + 17, speeds.end()), (std::vector<double>{6, 6.5, 7, 7.5, 8, 6}));

    release(right);
    hold(left);  // the old speed, the new way; then the turn costs it
    frames(1);
    EXPECT_LT(player().hsp, -5);
    frames(1);
    EXPECT_EQ(player().hsp, -2);
}

TEST_F(Play, who_holds_a_direction_as_the_game_starts_sets_off_from_a_standstill) {
    // Held before play_from(), so the key is already down in the first frame.
    hold(right);
    play_from();
    EXPECT_LT(player().hsp, 3);
}

TEST_F(Play, a_pose_gives_way_to_an_idle_animation_at_any_frame) {
    for (const double before_last : {0, 5}) {
        enter(floor_with_step(0.01));
        global.panic = true;
        ASSERT_GE(frames_until([&] { return player().sprite_index == player().spr_panic; }), 0);
        // Shortens the wait, so that it runs out within the five frames below, with the pose at
        // its last image or five images before it.
        player().idle = 148;
        player().image_index = player().image_number() - 1 - before_last;
        frames(5);
        EXPECT_NE(player().sprite_index, player().spr_panic);
    }
}

TEST_F(Play, letting_go_of_jump_cuts_it_short) {
    enter(R"(
        ##########
        #        #
        #        #
        #        #
        #        #
        #        #
        # A      #
        ##########)");
    hold(jump);
    double highest = 0;
    const auto jump_through = [&] {
        highest = 0;
        for (int frame = 0; frame < 60; ++frame) {
            frames(1);
            highest = std::max(highest, height());
        }
    };
    jump_through();
    EXPECT_GT(highest, 100);
    release(jump);
    // A frame with the key up, so that the tap counts as a new press.
    frames(1);
    tap(jump);
    jump_through();
    EXPECT_GT(highest, 0);
    EXPECT_LT(highest, 30);
}

TEST_F(Play, a_jump_pressed_just_before_the_landing_is_remembered) {
    const std::string hall = R"(
        ##########
        #        #
        #        #
        #        #
        #        #
        #        #
        # A      #
        ##########)";
    for (const auto& [before, jumps] : {std::pair{5, true}, {12, false}}) {
        enter(hall);
        hold(jump);
        frames(1);
        // One frame has been played before the count, so the landing comes in frame airtime + 1.
        // In the second run the new press follows airtime - before + 1 frames, which puts it
        // exactly that many frames ahead of the landing.
        const int airtime = frames_until_state(actor_state::normal);
        release(jump);
        enter(hall);
        hold(jump);
        frames(airtime - before);
        release(jump);
        frames(1);
        hold(jump);
        // Ends four frames after the landing: a remembered jump is still rising then, while a
        // forgotten one leaves the player standing.
        frames(before + 4);
        EXPECT_EQ(player().vsp < 0, jumps) << before << " frames before the landing";
        release(jump);
    }
}

TEST_F(Play, a_platform_lets_through_from_below_and_carries_from_above) {
    enter(R"(
        ##########
        #        #
        #        #
        #        #
        #        #
        # ====== #
        #        #
        #  A     #
        ##########)");
    hold(jump);
    // The platform lies three cells above the floor: 3 * 32 = 96.
    EXPECT_GE(frames_until([&] { return player().grounded && height() == 96; }), 0);
}

TEST_F(Play, a_runner_stays_on_the_ground_down_a_slope) {
    enter(R"(
        ########################
        #                      #
        #                      #
        #  A                   #
        #######\_              #
        #########\             #
        ##########\            #
        ########################)");
    hold(right);
    for (int frame = 0; frame < 90; ++frame) {
        frames(1);
        // Checked in each frame, since losing the ground for a moment at an edge of the slope
        // would not show at the end.
        ASSERT_TRUE(player().grounded) << "at " << player().x;
    }
    EXPECT_EQ(height(), 0);
    hold(left);
    release(right);
    frames(120);
    EXPECT_EQ(height(), 96);  // and up again
}

TEST_F(Play, a_moving_platform_takes_its_rider_along) {
    enter(R"(
        ##############################
        #                            #
        #                            #
        #      A                     #
        #    | M                 |   #
        #                            #
        ##############################
        things
        M obj_movingplatform hmovespeed=3 vmovespeed=0
        | obj_moving_hstop
        )");
    const double from = player().x;
    frames(90);
    const auto& platform = *first<obj_movingplatform>();
    // 90 frames at 3 pixels make about 270, so 100 leaves a wide margin.
    EXPECT_GT(player().x, from + 100);
    EXPECT_EQ(player().y, platform.y - 46);
    EXPECT_TRUE(player().grounded);
}

TEST_F(Play, who_falls_out_of_the_room_comes_back_where_it_came_in) {
    enter(R"(
        #        #
        #        #
        #A       #
        ####     #)");
    const double x = player().x;
    hold(right);
    ASSERT_GE(frames_until_state(actor_state::actor), 0);
    EXPECT_FALSE(player().visible);  // a screen hides it
    // Otherwise the player would set off for the gap again before its place is compared.
    release(right);
    frames(81);
    EXPECT_EQ(player().state, actor_state::normal);
    EXPECT_TRUE(player().visible);
    EXPECT_EQ(player().x, x);
}

TEST_F(Play, the_boom_box_lands_on_the_floor_beside_a_wall) {
    enter(R"(
        ##########
        #A       #
        #        #
        ##########)");
    hold(left);
    frames(20);
    release(left);
    hold(up);
    frames(100);
    ASSERT_TRUE(instance_exists<obj_beatbox>());
    // The floor begins at y = 96; bbox_bottom() gives the last row of pixels inside the box, one
    // less.
    EXPECT_EQ(first<obj_beatbox>()->bbox_bottom(), 95);
}

}  // namespace

/*
 * Puts players into a box and tests how they get in and out, flap, spin and walk. Two tests use a
 * crusher for this; the others call pack once the hall is entered and go on from there. Speeds are
 * checked more often than places, with negative values meaning up or left.
 */
#include <cmath>

#include "game/common/global.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::boxxedpep, actor_state::boxxedpepjump, actor_state::boxxedpepspin, actor_state::normal;

namespace {

struct Boxed : Play {
    // Sets state, flag and picture together, as if the crusher had done it.
    void pack() {
        player().state = boxxedpep;
        player().boxxed = true;
        player().sprite_index = player().spr_boxxedpepidle;
    }
};

TEST_F(Boxed, a_crusher_packs_who_walks_below_it_and_water_softens_the_box) {
    enter(hall(40, 14, "obj_boxcrusher 400,300\nobj_cleaningwater 800,416 scale 2,2"));
    hold(right);
    ASSERT_GE(frames_until_state(boxxedpep, 120), 0);
    EXPECT_NEAR(player().x, 400, 1);
    ASSERT_GE(frames_until([&] { return player().x > 500; }, 120), 0);
    // He has to stay packed well behind the crusher, so that it is the water at 800 that frees
    // him.
    EXPECT_EQ(state(), boxxedpep);
    ASSERT_GE(frames_until_state(normal, 120), 0);
    EXPECT_FALSE(player().boxxed);
}

TEST_F(Boxed, a_crusher_packs_player_2_as_well_after_his_partner) {
    enter(hall(40, 14, "obj_boxcrusher 400,300"));
    global.coop = true;
    player().x = 400;
    ASSERT_GE(frames_until_state(boxxedpep, 60), 0);
    // The crusher gets time to recover, and the first player is moved away, so that it is the
    // partner who sets it off again.
    frames(60);
    player().x = 800;
    auto& partner = *first<obj_player2>();
    partner.state = normal;
    partner.x = 400;
    partner.y = double(player().y);
    EXPECT_GE(frames_until([&] { return partner.state == boxxedpep; }, 120), 0);
}

// One flap from the ground and nine more, each weaker
TEST_F(Boxed, flaps_upward_ten_times) {
    enter(hall(40, 60));
    pack();
    int flaps = 0;
    double last = 11;
    // One press more than there are flaps, so the eleventh has to do nothing. Between presses 24
    // frames go by, in which the rise must slow down, or it would be counted again.
    for (int press = 0; press < 11; ++press) {
        hold(jump);
        frames(1);
        if (player().vsp < -3) {
            ++flaps;
            EXPECT_LT(-player().vsp, last);
            last = -player().vsp;
        }
        frames(24);
        release(jump);
        frames(1);
    }
    EXPECT_EQ(flaps, 10);
    ASSERT_GE(frames_until_state(boxxedpep), 0);
    // Two frames on the ground, after which all ten flaps must be there again.
    frames(2);
    EXPECT_EQ(player().boxxedpepjump, 10);
}

TEST_F(Boxed, flaps_when_jump_is_pressed_in_the_frame_of_the_landing) {
    enter(hall(40, 14));
    pack();
    tap(jump);
    ASSERT_GE(frames_until([&] { return player().grounded; }, 120), 0);
    ASSERT_EQ(state(), boxxedpepjump) << "it is on the ground, and doesn't know yet";
    // Pressed in this very frame, before the state has changed back to walking. The press must not
    // get lost.
    tap(jump);
    EXPECT_LT(player().vsp, -5);
}

TEST_F(Boxed, flaps_on_after_it_has_risen_past_an_edge) {
    enter(hall(40, 14));
    pack();
    frames(2);
    player().state = boxxedpepjump;
    // Stands for a rise past an edge without building one.
    player().vsp = -8;  // with its feet just as high as the floor
    player().jumpstop = true;
    frames(5);
    // By now the rise has slowed down, so more than 8 upward can only come from a new flap.
    tap(jump);
    EXPECT_LT(player().vsp, -8);
}

TEST_F(Boxed, spins_and_rebounds_from_a_wall) {
    enter(hall(20, 14));
    pack();
    player().x = 560;
    hold(slap);
    ASSERT_GE(frames_until_state(boxxedpepspin, 12), 0);
    ASSERT_GE(frames_until([&] { return player().hsp < 0; }, 60), 0);
    EXPECT_NEAR(player().hsp, -6, 0.2);
    release(slap);
    ASSERT_GE(frames_until_state(boxxedpep, 60), 0);
}

TEST_F(Boxed, gets_off_a_wall_as_soon_as_it_turns) {
    enter(hall(20, 14));
    pack();
    hold(right);
    ASSERT_GE(frames_until([&] { return player().x > 590; }, 120), 0);
    release(right);
    hold(left);
    // Speed gathered while pushing against the wall would have to wear off first, and 14 frames
    // would not be enough.
    frames(14);
    EXPECT_LT(player().hsp, -4);
}

TEST_F(Boxed, goes_both_ways_alike) {
    for (const Key way : {left, right}) {
        enter(hall(80, 14));
        pack();
        player().x = 1200;
        hold(way);
        frames(60);
        release(way);
        EXPECT_NEAR(std::abs(player().hsp), 12, 0.8);
        frames(30);
        EXPECT_EQ(player().hsp, 0);
        // Speed and distance are taken without their sign, so left and right are held to the same
        // numbers.
        EXPECT_NEAR(std::abs(player().x - 1200), 700, 20);
    }
}

}  // namespace

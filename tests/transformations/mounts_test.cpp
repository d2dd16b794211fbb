/*
 * Plays short scenes in a hall built from text and checks how rides are mounted, steered and left.
 * A test enters its hall, writes the player's position and often his state straight into his
 * fields, then holds or taps buttons while frames pass. The waiting helpers return a negative
 * number when their limit runs out, so a result of at least 0 means that the event came and one
 * below 0 that it did not. Several tests use a number twice on purpose, first to build the hall
 * and then to tell where the player must be.
 */
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/player_sprites.h"
#include "game/transformations/forms.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::grabdash, actor_state::hookshot, actor_state::mach2, actor_state::motorcycle,
    actor_state::normal, actor_state::rideweenie, actor_state::tumble;

namespace {

struct Mounts : Play {
    // Needs a hall with a mount in it, since the result of first is used at once. Moving the
    // player onto the mount in a grab makes the result independent of how he would have got there.
    void grab_sausage() {
        player().x = first<obj_weeniemount>()->x;
        player().state = grabdash;
        player().movespeed = 6;
        ASSERT_GE(frames_until_state(rideweenie, 5), 0);
        EXPECT_FALSE(instance_exists<obj_weeniemount>());
    }
};

TEST_F(Mounts, only_who_grabs_a_sausage_rides_it) {
    enter(hall(80, 14, "obj_weeniemount 400,434"));
    hold(right);
    EXPECT_LT(frames_until_state(rideweenie, 120), 0) << "it walked past";
    // Without this he would still be walking when the grab is set up.
    release(right);
    grab_sausage();
}

TEST_F(Mounts, a_sausage_charges_through_blocks_and_over_sauce_and_rebounds_off_walls) {
    enter(hall(80, 14,
               "obj_weeniemount 400,434\nobj_destroyable 1000,448\nobj_boilingsauce 1200,448 scale 8,1"));
    grab_sausage();
    hold(right);
    // 1800 lies beyond both the block at 1000 and the sauce that starts at 1200, so arriving there
    // proves that neither stopped the ride.
    ASSERT_GE(frames_until([&] { return player().x > 1800; }, 200), 0);
    EXPECT_EQ(player().hsp, 16);
    EXPECT_FALSE(instance_exists<obj_destroyable>());
    ASSERT_GE(frames_until([&] { return player().hsp < 0; }, 60), 0);
    // The rebound shows in hsp alone: he is pushed back while he still faces the wall and stays
    // mounted.
    EXPECT_EQ(player().xscale, 1);
    EXPECT_EQ(state(), rideweenie);
}

TEST_F(Mounts, a_sausage_turns_once_it_stands_and_stays_where_its_rider_jumps_off) {
    enter(hall(120, 14, "obj_weeniemount 400,434"));
    grab_sausage();
    hold(right);
    // Gives the ride time to gather speed, so the turn below includes the braking.
    frames(60);
    release(right);
    hold(left);
    // Counts the frames from the press of left to the change of facing; 22 to 24 pass.
    EXPECT_NEAR(frames_until([&] { return player().xscale < 0; }, 60), 23, 1);
    EXPECT_EQ(player().sprite_index, spr_player_weenieturn);
    release(left);
    tap(jump);
    EXPECT_EQ(state(), mach2);
    EXPECT_EQ(player().movespeed, 6) << "however slow the sausage was";
    ASSERT_EQ(instance_number<obj_weeniemount>(), 1);
    // The mount left behind takes over the facing after the turn, not the one it had when it was
    // grabbed.
    EXPECT_EQ(first<obj_weeniemount>()->image_xscale, -1);
}

TEST_F(Mounts, a_sausage_left_in_the_air_at_a_wall_falls_to_the_floor) {
    enter(hall(20, 14));
    for (const bool to_right : {false, true}) {
        SCOPED_TRACE(to_right);
        // The hall's inside runs from 32 to 21 * 32 = 672, so he starts 15 pixels from either
        // wall, at 47 or 657, too close for a mount to fit in freely.
        player().x = to_right ? 21 * 32 - 15 : 32 + 15;
        player().y = 200;
        player().state = rideweenie;
        tap(jump);
        ASSERT_EQ(state(), mach2);
        ASSERT_EQ(instance_number<obj_weeniemount>(), 1);
        frames(60);
        // The floor begins at 15 * 32 = 480, so the lowest row of a mount that lies on it is 479.
        EXPECT_EQ(first<obj_weeniemount>()->bbox_bottom(), 15 * 32 - 1);
        // Both passes share one hall, and the count of one in the second would fail with this
        // mount still there.
        with<obj_weeniemount>(instance_destroy);
    }
}

TEST_F(Mounts, a_washing_machine_is_entered_from_above_and_waits_in_its_place) {
    enter(hall(80, 14, "obj_washingmachinemount 600,434"));
    hold(right);
    EXPECT_LT(frames_until_state(hookshot, 120), 0) << "it walked past";
    release(right);
    player().x = 600;
    player().y = 300;
    ASSERT_GE(frames_until_state(hookshot, 60), 0);
    // The machine is hidden during the ride and not destroyed, so the same instance can be watched
    // until it shows again.
    Instance* machine = first(find_kind("obj_washingmachinemount"));
    EXPECT_FALSE(machine->visible);
    frames(60);
    tap(jump);
    ASSERT_GE(frames_until_state(normal, 60), 0) << "it jumps out on the spot";
    hold(right);
    ASSERT_GE(frames_until([&] { return machine->visible; }, 60), 0);
}

TEST_F(Mounts, a_washing_machine_falls_through_metal_and_throws_up_who_stands_about) {
    enter(hall(40, 14, "obj_metalblock 576,256\nobj_cheeseslime 900,434"));
    player().x = 608;
    player().y = 200;
    player().state = hookshot;
    ASSERT_GE(frames_until([&] { return !instance_exists<obj_metalblock>(); }, 60), 0);
    ASSERT_GE(frames_until([&] { return height() < 1; }, 60), 0);
    frames(2);
    // Up is negative. The slime stands at 900, almost 300 pixels from the landing at 608, so it is
    // the impact that throws it and no touch.
    EXPECT_LT(first<obj_baddie>()->vsp, -5);
}

TEST_F(Mounts, a_car_jumps_keeps_going_and_breaks_at_a_wall_only) {
    enter(hall(80, 14, "obj_destroyable 1000,448\nobj_slope 1400,448"));
    player().state = motorcycle;
    player().sprite_index = spr_player_pizzacar;
    // By 1500 the car has met the block at 1000 and the slope at 1400, and must have kept its
    // state and its speed of 13.
    ASSERT_GE(frames_until([&] { return player().x > 1500; }, 200), 0);
    EXPECT_EQ(state(), motorcycle);
    EXPECT_EQ(player().movespeed, 13);
    hold(jump);
    ASSERT_GE(frames_until([&] { return player().sprite_index == spr_player_pizzacarjump; }, 30), 0);
    frames(12);
    EXPECT_EQ(player().movespeed, 8) << "it is slower in the air";
    release(jump);
    ASSERT_GE(frames_until_state(tumble, 200), 0);
    // The right wall starts at 81 * 32 = 2592, so a crash beyond 2400 can't come from anything
    // placed earlier in the hall.
    EXPECT_GT(player().x, 2400);
}

TEST_F(Mounts, take_those_who_fly_backwards_on_the_way_they_fly) {
    for (const char* ride : {"obj_washingmachinemount", "obj_pizzapepper", "obj_skateboard"}) {
        enter(hall(80, 14, ride + std::string(" 1200,434")));
        player().x = 1240;
        player().y = 380;
        player().state = actor_state::fireass;
        player().sprite_index = player().spr_fireass;
        // A negative movespeed carries him left whichever way he faces. At 8 a frame the 40 pixels
        // to the ride take about 5 frames.
        player().movespeed = -8;
        hold(left);
        ASSERT_GE(frames_until([&] { return state() != actor_state::fireass; }, 30), 0) << ride;
        const double x = player().x;
        frames(10);
        // A ride that took its direction from his facing would carry him right and fail here.
        EXPECT_LT(player().x, x - 50) << ride;
    }
}

}  // namespace

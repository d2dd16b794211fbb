/*
 * Checks the things that carry, drop or sweep away a player, from falling platforms to the boat
 * and currents. The usual path is to build a hall, place the player in a chosen state, press keys
 * and count frames until something happens. frames_until gives that count, or a negative number if
 * its limit passes first, so a comparison with 0 tells whether it happened at all. The player's
 * feet are 46 below his y, and the floor is at 480 in a hall of height 14.
 */
#include "game/level_objects/platforms.h"

#include "game/common/global.h"
#include "game/level_objects/sounds.h"
#include "game/level_objects/water.h"
#include "game/player/coop.h"
#include "game/progression/save/save_system.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::fireass, actor_state::mach3, actor_state::normal, actor_state::slipbanan,
    actor_state::slipnslide;

namespace {

struct Platforms : Play {
    // Writes just these four fields. grounded, hsp and vsp keep their old values, so a test that
    // starts in mid-air has to clear grounded itself.
    void place(double x, double y, actor_state state = normal, double movespeed = 0) {
        player().x = x;
        player().y = y;
        player().state = state;
        player().movespeed = movespeed;
    }
};

TEST_F(Platforms, fall_under_who_lands_on_them_and_come_back) {
    enter(hall(40, 14, "obj_fallingplatform 640,400"));
    const auto& platform = *first<obj_fallingplatform>();
    place(680, 434);
    hold(jump);
    frames(18);  // up through it
    // Feet above the platform's top at 400, so what follows is a landing from above.
    EXPECT_LT(player().y + 46, 400);
    EXPECT_GE(frames_until([&] { return player().grounded; }), 0);
    EXPECT_NEAR(frames_until([&] { return platform.y > 400; }), 31, 1);
    release(jump);
    ASSERT_GE(frames_until([&] { return platform.y > 600; }), 0);
    EXPECT_GE(frames_until([&] { return platform.y == 400; }), 0);
}

TEST_F(Platforms, wait_as_long_as_their_room_says_from_the_second_time_on) {
    enter(hall(40, 14, "obj_fallingplatform 640,400 fallmax=60"));
    const auto& platform = *first<obj_fallingplatform>();
    // The first wait is the usual 31 frames in spite of fallmax=60; once the platform has come
    // back, the 60 counts and is seen here as 61.
    for (const int wait : {31, 61}) {
        place(680, 340);
        // Left set from an earlier stand, it would end the next wait before he has landed.
        player().grounded = false;
        ASSERT_GE(frames_until([&] { return player().grounded; }), 0);
        EXPECT_NEAR(frames_until([&] { return platform.y > 400; }), wait, 1);
        ASSERT_GE(frames_until([&] { return platform.y > 600; }), 0);
        ASSERT_GE(frames_until([&] { return platform.y == 400; }), 0);
    }
}

TEST_F(Platforms, a_bar_rings_once_before_it_falls) {
    enter(hall(40, 14, "obj_xylophonebar 640,400 note=7"));
    const auto& bar = *first<obj_xylophonebar>();
    EXPECT_EQ(bar.image_index, 2) << "its colour doesn't tell its note";
    place(680, 340);
    EXPECT_FALSE(audio::playing(sfx_xylophone));
    ASSERT_GE(frames_until([] { return audio::playing(sfx_xylophone); }), 0);
    // Still in its place when the sound starts, so the ring comes before the fall.
    EXPECT_EQ(bar.y, 400);
    EXPECT_GE(frames_until([&] { return bar.y > 600; }), 0);
}

TEST_F(Platforms, piano_keys_ring_under_who_walks_on_them_but_not_under_who_is_in_the_air) {
    enter(hall(40, 14, "obj_pianokeys 640,480 scale 4,1"));
    place(680, 340);
    player().grounded = false;
    frames(2);
    EXPECT_FALSE(audio::playing(sfx_xylophone));
    ASSERT_GE(frames_until([] { return audio::playing(sfx_xylophone); }), 0);
    EXPECT_TRUE(player().grounded);
}

TEST_F(Platforms, the_boat_sails_from_wall_to_wall) {
    enter(hall(20, 14, "obj_motorboat 64,448"));
    place(120, 402);
    hold(up);
    ASSERT_GE(frames_until([&] { return player().state != normal; }, 20), 0);
    // Up also starts the ride back, so it is let go before the boat arrives.
    release(up);
    ASSERT_GE(frames_until_state(normal), 0);
    // The right wall begins at 32 + 20 * 32 = 672, and the boat, 160 long, stops with its bow
    // against it, at x 512.
    EXPECT_NEAR(first<obj_motorboat>()->x, 672 - 160, 5);
    const double there = player().x;
    EXPECT_GT(there, 500);
    tap(up);
    ASSERT_GE(frames_until_state(normal), 0);
    EXPECT_LT(player().x, there - 300) << "the next ride leads back";
}

TEST_F(Platforms, the_boat_pushes_nobody_into_the_wall_who_stands_at_its_bow) {
    enter(hall(20, 14, "obj_motorboat 64,320"));
    place(232, 274);
    frames(5);
    tap(up);
    // He boards 168 to the right of the boat's x. Kept until the end, that distance would put him
    // at 512 + 168 = 680, inside the wall at 672; the steps to the left below show that he is
    // free.
    ASSERT_GE(frames_until([&] { return player().x > 500 && player().state == normal; }), 0);
    const double there = player().x;
    hold(left);
    frames(20);
    EXPECT_LT(player().x, there - 50);
}

TEST_F(Platforms, the_boat_takes_the_partner_along) {
    enter(hall(20, 14, "obj_motorboat 64,320"));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.state = normal;
    partner.x = 160;
    partner.y = 274;
    place(120, 274);
    frames(5);
    tap(up);
    ASSERT_GE(frames_until([&] { return player().x > 500 && player().state == normal; }), 0);
    // The two boarded at 120 and 160, and the ride has to keep these 40 between them.
    EXPECT_NEAR(partner.x, player().x + 40, 10);
    EXPECT_EQ(partner.y, player().y);
}

TEST_F(Platforms, the_boat_comes_back_for_whom_the_partner_has_left_on_the_shore) {
    enter(hall(60, 14, "obj_motorboat 160,448"));
    global.coop = true;
    join_coop(player());
    auto& partner = *first<obj_player2>();
    partner.state = normal;
    partner.x = 240;
    partner.y = 402;
    place(100, 434);
    frames(5);
    const auto& boat = *first<obj_motorboat>();
    const double here = boat.x;
    // The partner stands on the deck and the player on the floor beside it, so this ride is
    // started with a raw key and not with tap(up).
    input::press_key('W');
    ASSERT_GE(frames_until([&] { return boat.x > here + 1000; }), 0);
    EXPECT_GE(frames_until([&] { return boat.x < here + 50; }), 0);
    EXPECT_FALSE(is_present(partner));
}

TEST_F(Platforms, water_carries_only_full_speed) {
    for (const bool runs : {true, false}) {
        enter(hall(80, 9, "obj_water 640,320 scale 20,1"));
        place(600, 274, runs ? mach3 : normal, runs ? 14 : 0);
        hold(right);
        if (runs) hold(attack);
        // The runner must get through all 60 frames without burning; at 14 a frame that is about
        // 840 pixels, from 600 to 1440. The walker must burn within them.
        EXPECT_EQ(frames_until_state(fireass, 60) >= 0, !runs);
    }
}

TEST_F(Platforms, whoever_a_current_throws_at_a_wall_gets_over_it) {
    enter(hall(80, 14, "obj_solid 900,352 scale 2,4\nobj_current 1312,480 scale -7,1"));
    place(1200, 434);
    // The current pushes left, towards the block at 900. With no key held he has to come back to
    // the right, past the current's start at 1312, and stand there.
    EXPECT_GE(frames_until([&] { return player().grounded && player().x > 1330; }, 300), 0);
}

TEST_F(Platforms, currents_end_in_a_tumble_and_some_turn_for_the_escape) {
    for (const bool escapes : {false, true}) {
        global.panic = escapes;
        enter(hall(80, 9, "obj_current 960,320 scale 10,1 escape=1"));
        place(1100, 274);
        ASSERT_GE(frames_until_state(slipnslide, 5), 0);
        frames(2);
        // Same speed either way; the escape only changes its sign, and the tumble afterwards must
        // have carried him to the matching side of 1100.
        EXPECT_EQ(player().hsp, escapes ? -20 : 20);
        ASSERT_GE(frames_until_state(slipbanan, 30), 0);
        EXPECT_EQ(player().x > 1100, !escapes);
    }
}

}  // namespace

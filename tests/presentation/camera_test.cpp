/*
 * Checks where the camera puts the view, how it shakes, and what else it looks after: the escape's
 * clock, the end of a combo and whether the panel is shown. Tests of the view mostly move the
 * player by hand and step the camera alone, so that he stays where he was put. Tests of clocks and
 * rooms run whole frames, because alarms and room changes need them. The view is 960 by 540, so
 * 480 and 270 in the expected values are its halves.
 */
#include "game/combat/hit_stop.h"
#include "game/common/rooms.h"
#include "game/effects/shake.h"
#include "game/presentation/pop_ups.h"
#include "runtime/room.h"
#include "tests/player/hall.h"
#include "tests/presentation/stage.h"

namespace {

using Camera = Stage;

TEST_F(Camera, follows_inside_the_room_and_looks_ahead_of_a_run) {
    enter_hall(120, 40);
    frames(1);
    EXPECT_EQ(view().x, 0);  // the player stands by the left wall
    EXPECT_EQ(view().y, room::height() - view().height);

    player().x = 1900;
    player().y = 600;
    player().hsp = player().vsp = 0;
    camera().step();
    EXPECT_EQ(view().x, 1900 - 480);
    // The view sits 50 pixels higher than one with the player in its middle.
    EXPECT_EQ(view().y, 600 - 270 - 50);

    player().state = actor_state::mach3;
    player().movespeed = 12;
    // The lead grows step by step; 600 steps are plenty to see that it stops at 150.
    for (int i = 0; i < 600; ++i) camera().step();
    EXPECT_DOUBLE_EQ(view().x, 1900 - 480 + 150);
}

TEST_F(Camera, stays_ahead_of_a_rider_who_hits_somebody) {
    for (const double way : {1, -1}) {
        enter_hall(200, 40);
        player().x = 3000;
        player().xscale = way;
        player().state = actor_state::rideweenie;
        player().hsp = player().movespeed = way * 16;
        for (int i = 0; i < 100; ++i) camera().step();
        const double ahead = camera().chargecamera;
        stop_for_hit(player(), 10);
        // The hit takes his speed away, but the lead must not shrink while he is held. Both
        // directions are tried because the lead has a sign.
        player().hsp = 0;
        for (int i = 0; i < 5; ++i) camera().step();
        EXPECT_EQ(camera().chargecamera, ahead) << way;
    }
}

TEST_F(Camera, leans_to_a_ball_and_never_loses_the_player_for_it) {
    enter_hall(200, 60);
    player().x = 3000;
    player().y = 1000;
    Instance& ball = instance_create(3000, 1000, find_kind("obj_pizzaballOLD"));
    camera().targetgolf = ball;
    // With the ball 2000 away, a view centred between the two would end at 2000 + 480 = 2480 and
    // lose the player at 3000. So the lean must be at least 100, yet leave him 200 pixels from the
    // right edge.
    for (const double away : {300, 2000}) {
        ball.x = 3000 - away;
        ball.y = 1000 - away;
        for (int i = 0; i < 60; ++i) camera().step();
        EXPECT_LT(view().x, 3000 - 480 - 100) << away;
        EXPECT_GT(view().x + view().width, 3000 + 200) << away;
        EXPECT_GT(view().y + view().height, 1000 + 60) << away;
    }
}

TEST_F(Camera, glides_back_from_a_partner_who_is_left_behind_but_goes_along_to_his_door) {
    enter_hall(200, 40);
    global.coop = true;
    obj_player2& partner = *first<obj_player2>();
    partner.state = actor_state::normal;
    partner.y = player().y = 1000;
    player().x = 3000;
    partner.x = 3700;
    for (int i = 0; i < 60; ++i) camera().step();
    const double with_both = view().x;

    // A partner in this state no longer counts for the view, and dropping him may move it by 32
    // pixels at most in one step.
    partner.state = actor_state::gotoplayer;
    camera().step();
    EXPECT_NEAR(view().x, with_both, 32);

    partner.state = actor_state::normal;
    for (int i = 0; i < 60; ++i) camera().step();
    // When the player is set to where the partner is, the view goes there at once, without a
    // glide.
    player().x = double(partner.x);
    camera().step();
    EXPECT_EQ(view().x, 3700 - 480);
}

TEST_F(Camera, glides_after_who_is_set_onto_a_thing_but_keeps_up_with_who_runs) {
    enter_hall(200, 60);
    player().x = 3000;
    player().y = 1000;
    camera().step();
    const double before = view().y;
    // A sudden lift of 120 may show as 20 at most in the first step, and has to be made up fully
    // within 60.
    player().y -= 120;
    camera().step();
    EXPECT_NEAR(view().y, before, 20);
    for (int i = 0; i < 60; ++i) camera().step();
    EXPECT_EQ(view().y, before - 120);

    const double left = view().x;
    // At 38 a step he is faster than that glide, but the view may lag by no more than a pixel
    // after 60 steps.
    for (int i = 0; i < 60; ++i) player().x += 38, camera().step();
    EXPECT_NEAR(view().x, left + 60 * 38, 1);
}

TEST_F(Camera, does_not_leap_to_the_floor_after_who_flies_out) {
    enter(hall(60, 60, "obj_hallway 1824,32 scale 1,58 targetRoom=test_room"));
    player().x = 1700;
    player().y = 700;
    run_at(12, actor_state::mach3);
    ASSERT_NE(frames_until([&] { return player().y > 1700; }), -1);
    const double before = view().y;
    frames(1);
    EXPECT_NEAR(view().y, before, 32);
}

TEST_F(Camera, shows_the_players_from_the_first_frame_of_a_room) {
    enter_hall(60, 40);
    room::restart();
    // One frame has to be enough to put the view at the bottom, with no glide from elsewhere.
    frames(1);
    EXPECT_EQ(view().y, room::height() - view().height);
}

TEST_F(Camera, a_shake_ends_in_time_and_with_the_room) {
    enter_hall();
    camera_shake(20, 40);
    frames(1);
    EXPECT_GT(camera().shake_mag, 19);
    // At 60 frames a second, 20 falling by 40 a second is gone after half a second, 30 frames. The
    // first frame takes about 0.67, so more than 19 is left above.
    EXPECT_LE(frames_until([&] { return camera().shake_mag == 0; }), 30);

    camera_shake(20, 40);
    room::restart();
    frames(1);
    EXPECT_LT(camera().shake_mag, 1);
    frames(1);
    const double still = view().x;
    frames(1);
    EXPECT_EQ(view().x, still);
}

TEST_F(Camera, the_escape_trembles_whatever_else_shakes) {
    enter_hall();
    global.panic = true;
    camera_shake(10, 30);
    frames(1);
    // The escape's own tremble of about 2 takes the place of the stronger shake of 10.
    EXPECT_NEAR(camera().shake_mag, 2, 0.1);
}

TEST_F(Camera, the_clock_of_the_escape_takes_points_and_stops_at_zero) {
    enter_hall();
    global.panic = true;
    global.fill = 1000;
    global.minutes = 1;
    global.seconds = 0;
    global.collect = 12;
    // Sets the first tick to the sixtieth frame; the clock then rearms itself a second at a time.
    camera().alarm[1] = 60;
    frames(60);
    EXPECT_EQ(global.minutes, 0);
    EXPECT_EQ(global.seconds, 59);
    // A tick takes 5 points: 12, 7, 2. At 2 there are too few left, and they stay.
    EXPECT_EQ(global.collect, 7);
    frames(60);
    EXPECT_EQ(global.collect, 2);
    frames(60);
    EXPECT_EQ(global.collect, 2);  // never below nothing

    global.seconds = 1;
    frames(120);
    EXPECT_EQ(global.seconds, 0);
    EXPECT_EQ(global.minutes, 0);
    EXPECT_TRUE(camera().ded);
    // std::as_const makes this a pure read of the alarm. -1 means it is no longer set, so the
    // clock can't go below zero.
    EXPECT_EQ(std::as_const(camera().alarm)[1], -1);
}

TEST_F(Camera, a_miniboss_fight_runs_twice_as_fast_and_ends_with_everybody_thrown_out) {
    enter_hall();
    global.panic = global.miniboss = true;
    global.fill = 1000;
    global.seconds = 3;
    camera().alarm[1] = 1;
    frames(1);
    // A tick takes two seconds here, 3 to 1. The next one stops at 0 instead of going to -1.
    EXPECT_EQ(global.seconds, 1);
    frames(61);
    EXPECT_EQ(global.seconds, 0);
    EXPECT_NE(frames_until([&] { return !global.miniboss; }, 3), -1);
    EXPECT_EQ(player().state, actor_state::ejected);
}

TEST_F(Camera, an_ended_combo_is_paid_out_over_the_player) {
    enter_hall();
    global.combo = 7;
    global.comboscore = 1000;
    global.combotime = 60;
    frames(2);
    EXPECT_FALSE(instance_exists<obj_comboend>());
    global.combo = 0;
    frames(2);
    ASSERT_TRUE(instance_exists<obj_comboend>());
    // global.combo is already 0, so the 7 must have been remembered from an earlier frame. The
    // points move over to the new object and are cleared here.
    EXPECT_EQ(first<obj_comboend>()->combo, 7);
    EXPECT_EQ(global.comboscore, 0);

    // The next one that ends doesn't wait for it.
    global.combo = 1;
    global.comboscore = 30;
    frames(1);
    global.combo = 0;
    frames(2);
    // Still one object, now with the new 30 at most: the earlier pay-out has been replaced, not
    // added to.
    ASSERT_EQ(instance_number<obj_comboend>(), 1);
    EXPECT_LE(first<obj_comboend>()->comboscore, 30);
}

TEST_F(Camera, the_panel_is_hidden_in_the_towers_rooms_but_not_in_an_escape) {
    enter_hall();
    EXPECT_TRUE(camera().visible);
    room::add(read_room("room tower_3\nsize 960x540\nthings\nobj_doorA 100,100\n"));
    room::go_to(Room("tower_3"));
    frames(2);
    EXPECT_FALSE(camera().visible);
    global.panic = true;
    frames(1);
    EXPECT_TRUE(camera().visible);
}

}  // namespace

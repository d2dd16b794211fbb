// The war: its clock, who buys time and who loses it, and the captain

#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/explosives.h"
#include "game/progression/escape.h"
#include "runtime/collision.h"
#include "tests/player/hall.h"
#include "tests/route.h"

namespace {

struct War : Play {
    // Whole time in seconds, so 1 minute and 5 seconds give 65. Without a clock it is -1, which
    // keeps that apart from a clock that stands at 0.
    double time_left() {
        const auto* clock = first<obj_wartimer>();
        return clock ? clock->minutes * 60 + clock->seconds : -1;
    }
    // Returns nothing because ASSERT needs a void function. If it fails, it leaves only this
    // helper, and the test goes on.
    void run_into_terminal() {
        hold(right);
        ASSERT_GE(frames_until([&] { return instance_exists<obj_wartimer>(); }, 100), 0);
        release(right);
    }
};

TEST_F(War, terminals_start_the_clock_and_buy_time) {
    enter(hall(40, 9, "obj_nuketerminal 160,256\nobj_nuketerminal 800,256 minutes=1 seconds=5"));
    run_into_terminal();
    // The terminal names no time and gives 30 seconds. They are counted up at about two frames
    // each, while running down takes 60 frames a second, as the next line checks: 3 seconds in 180
    // frames.
    EXPECT_EQ(frames_until([&] { return time_left() == 30; }), 59) << "second by second, but fast";
    EXPECT_EQ(frames_until([&] { return time_left() == 27; }), 180);

    player().x = 800;
    frames(2);
    // The 27 seconds left and the 65 of this terminal make 92, which the clock has to show as 1
    // minute and 32 seconds.
    EXPECT_GE(frames_until([&] { return time_left() == 92; }), 0);
    EXPECT_EQ(first<obj_wartimer>()->minutes, 1);
    room::restart();
    frames(2);
    EXPECT_EQ(instance_number(find_kind("obj_nuketerminal")), 0) << "each only once";
    EXPECT_GE(time_left(), 90) << "it goes along from room to room";
}

TEST_F(War, its_end_waits_a_second_and_a_terminal_stops_it) {
    enter(hall(40, 9, "obj_nuketerminal 160,256 seconds=1\nobj_nuketerminal 800,256 seconds=2"));
    run_into_terminal();
    // The clock starts at 0 and is filled from there. Without waiting for 1 first, the wait for 0
    // would be over before the second had run.
    ASSERT_GE(frames_until([&] { return time_left() == 1; }), 0);
    ASSERT_GE(frames_until([&] { return time_left() == 0; }), 0);
    frames(80);
    player().x = 800;
    ASSERT_GE(frames_until([&] { return time_left() == 2; }, 10), 0);
    // Two seconds are 120 frames, so after 100 the time just bought is still running and the room
    // mustn't have changed.
    frames(100);
    EXPECT_EQ(room::current(), Room("test_room"));

    ASSERT_GE(frames_until([&] { return room::current() == timesuproom; }, 200), 0);
    EXPECT_EQ(state(), actor_state::timesup);
    EXPECT_FALSE(instance_exists<obj_wartimer>());
    EXPECT_GE(frames_until([] { return instance_exists<obj_explosioneffect>(); }, 30), 0)
        << "it all blows up";
    EXPECT_GE(frames_until([] { return room::current() != timesuproom; }), 0);
}

TEST_F(War, the_captain_shells_who_stops_but_no_walker) {
    // The explosion gets 3 frames to do its harm before the answer is read. It is checked with
    // EXPECT, since ASSERT can't be used in a lambda that returns a value.
    const auto shelled = [this] {
        EXPECT_GE(frames_until([] { return instance_exists<obj_canonexplosion>(); }, 120), 0);
        frames(3);
        return player().hurted;
    };
    enter(hall(60, 9, "obj_frontcanoncrosshair 480,274"));
    player().x = 470;
    frames(50);
    EXPECT_TRUE(first(find_kind("obj_frontcanoncrosshair"))->visible) << "it aims until there is a captain";
    instance_create(player().x, player().y, find_kind("obj_frontcanongoblin_trigger"));
    EXPECT_TRUE(shelled());
    EXPECT_FALSE(first(find_kind("obj_frontcanoncrosshair"))->visible);

    // This trigger is a tall strip on his way, so he calls the captain as he runs through it. A
    // shell has to fall here too, but miss him.
    enter(hall(60, 9, "obj_frontcanongoblin_trigger 96,64 scale 1,8\nobj_frontcanoncrosshair 480,274"));
    hold(right);
    EXPECT_FALSE(shelled());
}

struct Front : Route {};

TEST_F(Front, who_keeps_running_wins_the_war) {
    play_from(Room("playground_war"));
    go("RA>2020 RAJ20 RA>2660 RAJ20 RA>3300 RAJ20 RA>4160 RAJ20 RA>4840 RAJ20 RA>5350 RAJ20 RA>5880 RAJ25");
    go("RA>9380 RAJ20 RA>9940 RAJ20 RA>10330 RAJ20 RA>12700 R>13690 _");
    // The clock still has to exist at this point. 30 seconds are what a terminal without a time of
    // its own gives.
    EXPECT_LT(first<obj_wartimer>()->seconds, 30) << "one terminal, and some seconds left";
    hold(up);
    EXPECT_GE(frames_until([] { return room::current() == rank_room; }, 400), 0);
    EXPECT_FALSE(instance_exists<obj_wartimer>());
}

}  // namespace

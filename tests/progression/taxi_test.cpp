/*
 * Plays taxi rides between two rooms frame by frame: a player at the taxi taps up, is hidden and
 * held in the taxi state, and is let out again in the other room. The fixture adds the target room
 * first, then enters a hall with the taxi and puts the player in front of it. The tests vary what
 * stands in the target room and which globals are set, and check where and in what state he gets
 * out.
 */
#include "game/progression/taxi.h"
#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/level_objects/gadgets.h"
#include "game/progression/doors.h"
#include "game/progression/fade.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

constexpr Room there("test_there");

struct Taxi : Play {
    void draw(const std::string& taxi, const std::string& stop) {
        room::add(read_room("room test_there\nmap\n" + hall(60, 9, stop + "\nA obj_doorA")));
        // Text in taxi comes after targetRoom=test_there, so a targetRoom in it has to override
        // the first one; the no_such_room case depends on that.
        enter(hall(60, 9, "obj_taxi 480,270 targetRoom=test_there " + taxi));
        player().x = 480;
        player().y = 274;
    }
};

TEST_F(Taxi, brings_the_player_to_the_stop_of_another_room) {
    draw("", "obj_stopsign 960,274");
    tap(up);
    EXPECT_EQ(player().state, actor_state::taxi);
    EXPECT_FALSE(player().visible);
    hold(right);
    frames(30);
    release(right);
    EXPECT_EQ(player().x, 480) << "nobody walks out of a car";
    // frames_until gives a negative number if the limit runs out before the condition holds, so >=
    // 0 means that it happened in time.
    ASSERT_GE(frames_until([] { return room::current() == there; }, 200), 0);
    EXPECT_EQ(player().x, 960);
    EXPECT_FALSE(player().visible);

    ASSERT_GE(frames_until([&] { return player().visible; }, 100), 0);
    EXPECT_EQ(player().state, actor_state::normal);
    EXPECT_GE(frames_until([] { return !instance_exists<obj_taxidud>(); }, 200), 0) << "it drives on";
    EXPECT_EQ(player().state, actor_state::normal);
    hold(left);
    frames(30);
    EXPECT_LT(player().x, 950);
}

TEST_F(Taxi, stops_at_the_checkpoint_of_a_delivery) {
    // On a delivery the checkpoint at 960 has to win over the stop sign at 1600.
    draw("", "obj_stopsign 1600,274\nobj_checkpoint 960,274");
    global.pizzadelivery = global.failcutscene = true;
    tap(up);
    ASSERT_GE(frames_until([&] { return room::current() == there && player().visible; }, 300), 0);
    EXPECT_NEAR(player().x, 960, 1);
    EXPECT_EQ(player().state, actor_state::normal);
    EXPECT_EQ(global.hp, 8);
    EXPECT_FALSE(global.failcutscene);
}

TEST_F(Taxi, lets_go_at_the_door_where_nothing_tells_it_to_stop) {
    for (const bool delivers : {false, true}) {
        draw("", "");
        global.pizzadelivery = delivers;
        tap(up);
        ASSERT_GE(frames_until([] { return room::current() == there; }, 200), 0);
        EXPECT_GE(frames_until([&] { return player().visible && state() == actor_state::normal; }, 100), 0);
        EXPECT_LT(player().x, 200);
    }
}

TEST_F(Taxi, keeps_its_passengers_from_harm) {
    draw("", "");
    tap(up);
    scr_hurtplayer(player());
    EXPECT_EQ(player().state, actor_state::taxi) << "his partner would never get out again";
}

TEST_F(Taxi, is_there_in_its_own_phase_and_only_if_it_knows_the_way) {
    for (const bool escape : {false, true})
        for (const bool panic : {false, true}) {
            global.panic = panic;
            draw(escape ? "escape=1" : "", "");
            EXPECT_EQ(instance_exists<obj_taxi>(), escape == panic);
        }
    // The loop leaves panic on, and a taxi without escape=1 isn't there in a panic: up would then
    // do nothing for the wrong reason.
    global.panic = false;
    draw("targetRoom=no_such_room", "");
    tap(up);
    EXPECT_EQ(player().state, actor_state::normal);
}

}  // namespace

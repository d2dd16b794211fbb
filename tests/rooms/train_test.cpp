// What else there is to the train, beside its run

#include "game/common/global.h"
#include "game/enemies/framework/arena.h"
#include "tests/route.h"

namespace {

using Train = Route;

// Their fights begin on a hill or between two, where a runner likes to jump.
TEST_F(Train, lets_nobody_leap_over_a_fight) {
    play_from();
    for (const char* room : {"train_11", "train_12", "train_17"})
        for (const double leaps : {-440, -290, -140}) {
            room::go_to(Room(room));
            frames(2);
            global.arenaactive = false;
            const double fight = first<obj_arenaspawn>()->x;
            player().x = 200;
            player().state = actor_state::normal;
            hands.hold("RA");
            ASSERT_GE(frames_until([&] { return player().x > fight + leaps; }), 0) << room;
            hands.hold("RAJ");
            ASSERT_GE(frames_until([&] { return player().x > fight + 260; }), 0) << room;
            EXPECT_TRUE(global.arenaactive) << room << ", from " << leaps;
            hands.hold("");
        }
}

// Also for who goes back for something he has forgotten
TEST_F(Train, stops_for_good_when_its_brake_is_torn_off) {
    play_from();
    const auto land_speed = [] { return room::layer("Poles_1")->hspeed; };
    room::go_to(Room("train_17"));
    frames(2);
    EXPECT_LT(land_speed(), 0);
    player().x = 1800;
    player().state = actor_state::normal;
    hands.hold("RA");
    EXPECT_GE(frames_until([&] { return land_speed() == 0; }), 0);
    hands.hold("");
    room::go_to(Room("train_16"));
    frames(2);
    room::go_to(Room("train_17"));
    frames(2);
    EXPECT_EQ(land_speed(), 0);
}

}  // namespace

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

}  // namespace

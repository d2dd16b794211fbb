// The one clock of a fight against an elite, and the picture of who fights whom that can stand before it

#include "game/bosses/framework/timer_controller.h"
#include "game/bosses/framework/versus.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "runtime/collision.h"
#include "tests/play.h"

namespace {

// What registers with the clock, as elites do
struct obj_testelite : Instance {
    OBJECT(obj_testelite, Instance)
    void room_start() override {
        // Done at room start rather than on creation, so the clock is found wherever it stands in
        // the list of things. In a room without a clock this does nothing.
        with<obj_bosscontroller>([&](obj_bosscontroller& clock) { clock.bossID = *this; });
    }
};

struct EliteClock : Play {
    // The text is put right behind the elite's line, so each further thing needs a line break of
    // its own at the end.
    void enter_fight(const std::string& more) {
        enter(
            "################\n#              #\n#  A           #\n################\nthings\n"
            "obj_testelite 300,64\n" +
            more);
    }
};

TEST_F(EliteClock, stops_when_the_boss_is_gone_and_lets_the_winner_go_on) {
    enter_fight("obj_bosscontroller 0,0 round_timermax=100 targetRoom=test_start\n");
    frames(20);
    EXPECT_EQ(state(), actor_state::normal);
    instance_destroy(*first<obj_testelite>());
    frames(2);
    EXPECT_EQ(state(), actor_state::arenaintro) << "a pose";
    // About 22 of the clock's 100 frames are gone by now. The pose outlasts the rest, so a clock
    // that still ran would get the chance to end the fight first.
    EXPECT_GE(frames_until([] { return room::current() == Room("test_start"); }), 100);
}

TEST_F(EliteClock, nobody_carries_the_winner_off_as_he_poses) {
    enter_fight("obj_bosscontroller 0,0\n");
    auto& partner = *first<obj_player2>();
    global.coop = true;
    stand_beside(partner, player());
    instance_destroy(*first<obj_testelite>());
    frames(2);
    for (int frame = 0; frame < 60; ++frame) {
        // The partner starts a new grab right beside the winner in every frame, so no moment of
        // the pose goes untried.
        start_grab_dash(partner, partner.spr_suplexdash, 0);
        frames(1);
        ASSERT_EQ(state(), actor_state::arenaintro) << frame;
    }
}

TEST_F(EliteClock, ends_the_fight_when_it_has_run_out) {
    enter_fight("obj_bosscontroller 0,0 round_timermax=100\n");
    const int passed = frames_until([] { return room::current() == timesuproom; });
    EXPECT_GE(passed, 100);
    // The room changes only some time after the limit of 100 is reached, hence the 50 frames of
    // leeway.
    EXPECT_LE(passed, 150) << "the bell has rung";
}

TEST_F(EliteClock, waits_with_everybody_else_for_the_splash) {
    enter_fight("");
    room::add(
        read_room("room test_splash\nmap\n#######\n#     #\n#  A  #\n#######\nthings\nA "
                  "obj_doorA\nobj_testelite 90,32\n"
                  "obj_bosscontroller 0,0\nobj_vsscreen 0,0\n"));
    room::go_to(Room("test_splash"));
    frames(2);
    // While the splash is up, the player can't even be found as an instance.
    EXPECT_FALSE(instance_exists<obj_player1>());
    frames(VersusIntro::frames);
    ASSERT_TRUE(instance_exists<obj_player1>());
    EXPECT_EQ(state(), actor_state::normal);
    EXPECT_LT(player().x, 160) << "where it came in";
    // Had the clock taken the elite for gone after the splash, the winner's pose would have begun
    // within these frames.
    frames(60);
    EXPECT_EQ(state(), actor_state::normal) << "the boss is there";
}

}  // namespace

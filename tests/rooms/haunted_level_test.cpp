// Plays the level in which monsters hunt: unseen, caught, and with any keys.

#include "game/common/global.h"
#include "game/enemies/roster/guards.h"
#include "game/enemies/roster/monsters.h"
#include "game/player/reset.h"
#include "tests/route.h"

namespace {

struct HauntedLevel : Route {
    void enter_first_floor() {
        play_level("kidsparty");
        go("RA>1000 RAD30 RA>3700 RAJ14 RA! 90");
    }

    // Nothing has woken, and no guard counts.
    bool unnoticed() const {
        bool quiet = true;
        with<obj_monster>(
            [&](const obj_monster& monster) { quiet &= monster.state == actor_state::introidle; });
        with<Guard>([&](const Guard& guard) { quiet &= std::as_const(guard.alarm)[Guard::countdown] < 0; });
        return quiet;
    }
};

// Each line a room. Mountains are for runners: whoever isn't fast enough for a wall has to scream.
const char* const unheard[] = {
    "R>1730 RJ20 R_ R>2980 RD>3680 R>5000 RJ20 R!",
    "30 R>990 RJ20 R_ R>1150 RJ20 R_ R>2010 RJ20 R_ R>2260 RJ20 R_ R>3170 RJ20 R_ R>3430 RJ20 R_ R!",
    "RA>500 RAJ14 RA>1100 RAJ14 RA>1800 RAJ14 RA>2450 RAJ12 RA>3030 RAJ14 RA>3380 RAJ20 RA>4080 RAJ15 RA!",
};

TEST_F(HauntedLevel, can_be_crossed_unheard) {
    enter_first_floor();
    for (const char* way : unheard) {
        std::istringstream steps(way);
        for (std::string step; steps >> step;) {
            ASSERT_NO_FATAL_FAILURE(go(step));
            ASSERT_TRUE(unnoticed()) << step << " of " << room::current().name() << " at " << player().x;
        }
    }
}

// Back from the second room, onto the cushions, and into the arms of whom they wake
TEST_F(HauntedLevel, goes_on_for_who_is_caught) {
    const Room first_room("kidsparty_floor1_1"), second_room("kidsparty_floor1_2");
    enter_first_floor();
    go(unheard[0]);
    go("60 L!");
    ASSERT_EQ(room::current(), first_room);
    go("L<5240 LJ20 L<3700 LD<3000 L<2040");
    ASSERT_GE(frames_until_state(actor_state::fireass, 30), 0);
    go("R>2070");
    ASSERT_GE(frames_until_state(actor_state::actor, 300), 0) << "nothing comes";
    ASSERT_GE(frames_until([&] { return room::current() == second_room; }, 200), 0);
    go("R>550 RJ20 R_");
    EXPECT_EQ(room::current(), second_room);
}

}  // namespace

// Plays the level in which monsters hunt: unseen, caught, and with any keys.

#include "game/common/global.h"
#include "game/enemies/roster/guards.h"
#include "game/enemies/roster/monsters.h"
#include "game/player/reset.h"
#include "tests/route.h"

namespace {

struct HauntedLevel : Route {
    // Nothing has woken, and no guard counts.
    bool unnoticed() const {
        bool quiet = true;
        with<obj_monster>(
            [&](const obj_monster& monster) { quiet &= monster.state == actor_state::introidle; });
        with<Guard>([&](const Guard& guard) { quiet &= std::as_const(guard.alarm)[Guard::countdown] < 0; });
        return quiet;
    }
};

// Each line a room, up to where nothing can happen any more
const char* const on_tiptoe[] = {
    "R>1060 RJ20 R_ R>1860 RD>2540 R!",
    "R>550 RJ20 R_ R>780 RJ20 R_ 180 R>1400 RJ25 R_ R>1830 RD>2130 R>3500 R!",
    "R>790 RJ20 _ 190 R>855 RJ20 R_ 5 RJ20 R_ 100 R>1700 R>1850 RJ20 R_ R>2720 RJ20 R_ R>2880 RJ20 R_ R>3040 "
    "RJ20 R_ R!",
};

TEST_F(HauntedLevel, can_be_crossed_on_tiptoe) {
    play_from(Room("kidsparty_floor1_1"));
    for (const char* way : on_tiptoe) {
        std::istringstream steps(way);
        for (std::string step; steps >> step;) {
            ASSERT_NO_FATAL_FAILURE(go(step));
            ASSERT_TRUE(unnoticed()) << step << " of " << room::current().name() << " at " << player().x;
        }
    }
}

// Back from the second room, and onto the cushions
TEST_F(HauntedLevel, goes_on_for_who_is_caught) {
    const Room first_room("kidsparty_floor1_1"), second_room("kidsparty_floor1_2");
    play_from(first_room);
    go(on_tiptoe[0]);
    go("60 L!");
    ASSERT_EQ(room::current(), first_room);
    go("L<2540 LD<1830 L<1400");
    ASSERT_GE(frames_until_state(actor_state::fireass, 30), 0);
    go("R>1500");  // right back to where something has just woken
    ASSERT_GE(frames_until_state(actor_state::actor, 300), 0) << "nothing comes";
    ASSERT_GE(frames_until([&] { return room::current() == second_room; }, 200), 0);
    go("R>550 RJ20 R_");
    EXPECT_EQ(room::current(), second_room);
}

}  // namespace

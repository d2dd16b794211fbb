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
        go("RA>850 RAT2 RA>1950 RAJ12 RA>3330 RAJ14 RA!");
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

// Each line a room. A whoopee cushion is for runners: whoever isn't fast enough has to scream.
const char* const unheard[] = {
    "RA>670 RAJ14 RA>1450 RAJ12 RA>1980 RAJ22 RA>2820 RAD30 RAJ12 RA!",
    "RA>700 RAJ14 RA>2000 RA^10 RAJ16 RA>3560 RAJ12 RA!",
    "RA>350 RAJ14 RA>1130 RAJ12 RA>1720 RAJ12 RA>2360 RAJ12 RA>2820 RAJ14 RA>3380 RAJ15 RA>4060 RAJ15 "
    "RA>4760 RAJ12 RA!",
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

// Onto the cushion at a walk, and into the arms of whom it wakes
TEST_F(HauntedLevel, goes_on_for_who_is_caught) {
    const Room room_before("kidsparty_1");
    enter_first_floor();
    go("RA>670 RAJ14 RA>1480 RAJ14 RA>1800 R>2090");
    ASSERT_GE(frames_until_state(actor_state::fireass, 30), 0);
    go("R>2450");
    ASSERT_GE(frames_until_state(actor_state::actor, 300), 0) << "nothing comes";
    ASSERT_GE(frames_until([&] { return room::current() == room_before; }, 200), 0);
    go("L<4200 LJ20 L_");
    EXPECT_EQ(room::current(), room_before);
}

// They lie in wait behind it, and a cushion at the other end of the room wakes them.
TEST_F(HauntedLevel, has_a_pillar_that_is_left_to_the_players) {
    play_from(Room("kidsparty_john"));
    go("R>1440 RJ12 R>1580");
    ASSERT_GE(frames_until_state(actor_state::fireass, 30), 0);
    const auto& robot = *first(find_kind("obj_robotmonster"));
    ASSERT_GE(frames_until([&] { return robot.x < 5500; }, 400), 0) << "it doesn't come";
    EXPECT_FALSE(global.panic);
}

// In the dim, a red hero before a red wall is nobody.
TEST_F(HauntedLevel, stays_pale_in_the_escape_where_it_is_dim) {
    play_level("kidsparty");
    global.panic = true;
    for (const auto& [room, pale] : {std::pair{"kidsparty_floor1_1", true}, {"kidsparty_escape1", false}}) {
        room::go_to(Room(room));
        frames(2);
        EXPECT_EQ(pale, std::ranges::none_of(
                            room::layers(),
                            [](const Layer& layer) { return layer.sprite.name().ends_with("_escape"); }))
            << room;
    }
}

// The older house, to which only the museum leads. Its hunters hear whoever runs.

struct OlderHouse : Route {
    static bool nobody_hunts() {
        bool quiet = true;
        with<obj_monster>([&](const obj_monster& monster) {
            quiet &= is_any(monster.state, actor_state::normal, actor_state::turn, actor_state::fall);
        });
        return quiet;
    }
    static Room older(std::string_view name) { return Room("kidsparty_" + std::string(name)); }
};

const char* const on_foot =
    "L<5790 LJ20 L<2170 LD<1500 L<620 LJ24 L! "  // drive
    "L<3250 LD<2800 L<2080 LJ24 L! "             // porch
    "L<4020 LJ20 L<3290 10 U90 L<950 5 L! "      // cloakroom
    "L<3770 LJ20 L<2420 LD<2000 L! "             // hall
    "L! 60 R>4480 R! 60 R>5250 R! 60 R!";        // down a giraffe

TEST_F(OlderHouse, lets_in_who_walks) {
    play_from(Room("kidspartyunused_entrance1"));
    std::istringstream steps(on_foot);
    for (std::string step; steps >> step;) {
        ASSERT_NO_FATAL_FAILURE(go(step));
        ASSERT_TRUE(nobody_hunts()) << step << " of " << room::current().name() << " at " << player().x;
    }
    EXPECT_EQ(room::current(), older("40"));
}

TEST_F(OlderHouse, hunts_who_runs) {
    play_from(Room("kidspartyunused_entrance1"));
    go("LA<5885 LAJ20 LA<2468 LAJ20 LA<926 LAJ20 LA!");
    ASSERT_EQ(room::current(), older("entrance2"));
    EXPECT_TRUE(nobody_hunts());
    go("LA<4300");
    EXPECT_GE(frames_until([] { return !nobody_hunts(); }, 40), 0);
}

TEST_F(OlderHouse, has_ways_of_its_own) {
    play_from(older("42"));
    go("LA<3860 LAJ16 LA<2260 LAJ16 LA<300 LA>5000");
    EXPECT_EQ(room::current(), older("42")) << "the stairs lead up to their own foot";

    play_from(older("30"));
    go("LA! 60");
    EXPECT_EQ(room::current(), older("20")) << "the oven's fire throws people up the chimney";
}

}  // namespace

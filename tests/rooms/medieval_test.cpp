// Plays the castle from its gate to its throne and back again, in armour where there is a sword.

#include <span>

#include "tests/route.h"

namespace {

using Medieval = Route;

// Each line a room
const char* const to_the_throne[] = {
    "RA>1070 RAJ15 RA>2000 RAJ10 RA^11 RA>2740 RAJ15 RA_ RA>3800 RAD>4120 RA!",
    "RA>1380 RG20 R>3000 RJ15 R_ R>3880 RJ15 R!",
    "R>740 RJ22 R1 RJ22 R_ R>2580 RJ22 R2 RJ22 R_ R>4400 RJ22 R1 RJ22 R_ R!",
    "R>920 RJ22 R2 RJ22 R_ R>2850 R>3020 RJ22 R2 RJ20 R_ R!",
    "RA>1540 RAJ10 RA^9 RA>2040 RAD>2210 RA>2220 R>2300 35 D60 30 RA>2940 RAJ15 RA!",
    "RA>500 RAJ10 RA_ RA>1900 RAJ5 RA^35 LAJ10 LA_ LA<1060 LAD<820 LA<100 LA^22 RAJ10 RA_ RA>610 RAJ12 RA!",
    "RA>840 RA^18 RA>1540 RAJ15 RA_ RA>2600 RAD>2900 RA>3340 RAJ15 RA_ RA>4300 RAJ10 RA!",
    "RA>1340 RAD>1700 RA>1880 RAJ10 RA_ RA>2770 RAD>3250 RA>3350 RAJ15 RA_ RA>4200 RAD>4490 RA!",
    "RA>900 RAJ10 RA^30 RA_ RA>2000 RAJ10 RA_ RA>3240 RAD>3500 RA!",
    "RA>800 RAJ10 RA_ RA>1980 RAJ10 RA^21 RA_ RA>3080 RAJ15 RA_ RA!",
    "RA>740 RAD>980 RA>2850 RA>3150 RG40 L<1200 L!",
};
const char* const back_to_the_gate[] = {
    "L<3660 LJ22 L2 LJ12 L_ L<1560 LJ22 L2 LJ22 L_ L!",
    "L<2560 LJ15 L!",
    "LA<4520 LAD<4290 LA<3910 LAJ15 LA_ LA<3240 LAD<2880 LA<2120 LAJ10 LA_ LA<1700 LAD<1370 LA!",
    "LA<4570 LAJ10 LA_ LA<3930 LAJ12 LA_ LA<2920 LAD<2600 LA<2150 LAJ10 LA!",
    "LA<1275 L_ 20 LA<800 LAJ15 LA!",
    "LA<3700 LAJ15 LA<2060 LAD<1770 LA<1610 LA^18 LA!",
    "LA<3840 LAJ20 LA_ LA<2100 LAJ5 LA_ LA<1730 LAJ20 LA!",
    "LA<4720 LAJ5 LA^18.2 LA<3450 LAJ20 LA_ LA!",
    "LA<3700 LAJ15 LA!",
    "LA<4256 _ LA<1640 LAJ15 LA<1000 L<800 60 L<545",
};

TEST_F(Medieval, can_be_run_there_and_back) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate("F", "medieval_1"));
    run_there_and_back(to_the_throne, back_to_the_gate);
}

// Whoever only jumps twice, and steps back from what stops him
TEST_F(Medieval, leaves_no_clumsy_knight_before_a_gate) {
    constexpr struct {
        const char *room, *door;
        Key to;
        const char* next;
    } rooms[] = {{"medieval_3", "C", right, "medieval_3b"},
                 {"medieval_3b", "D", right, "medieval_4"},
                 {"medieval_9b", "K", left, "medieval_9"},
                 {"medieval_9", "J", left, "medieval_7"}};
    play_from();
    for (const auto& [room, door, to, next] : rooms) {
        player().targetDoor = door;
        room::go_to(Room(room));
        frames(2);
        player().state = actor_state::knightpep;
        player().sprite_index = player().spr_knightpepidle;
        const Key back = to == right ? left : right;
        const auto is_through = [&] { return room::current() == Room(next); };
        for (int tries = 0; tries < 40 && !is_through(); ++tries) {
            hold(to);
            for (const int rest : {2, 50}) {
                hold(jump);
                frames_until(is_through, 22);
                release(jump);
                frames_until(is_through, rest);
            }
            release(to);
            hold(back);
            frames_until(is_through, 8);
            release(back);
        }
        EXPECT_TRUE(is_through()) << room << ": stuck at " << player().x << ", " << player().y;
    }
}

// All there is to find, on one way
constexpr Route::Visit everything[] = {
    {"medieval_1", "RA>1070 RAJ15 RA>2000 RAJ10 RA^11 RA>2740 RAJ15 RA_ RA>3800 RAD>4120 RA!"},
    {"medieval_2", "RA>1380 RG20 R>3000 RJ15 R_ R>3880 RJ15 R!"},
    {"medieval_3", "R>740 RJ22 R1 RJ22 R_ R>2580 RJ22 R2 RJ22 R_ R>4400 RJ22 R1 RJ22 R_ R!"},
    {"medieval_3b", "R>1040 80 L!"},
    {"medieval_secret6", "60 R>900 R>1250 RJ22 R1 RJ22 R_ R>2960 RJ22 R1 RJ22 R_ R!"},
    {"medieval_3b", "60 R>1150 60 RJ20 R_ R10 RJ20 R_ R10 RJ20 R_ R>2980 RJ22 R1 RJ22 R_ R!"},
    {"medieval_4",
     "RA>1540 RAJ10 RA^11 LAJ20 LA_ 30 R>1500 RA>1540 RAJ10 RA^9 RA>2040 RAD>2210 RA>2220 R>2300 42 D60 30 "
     "RA>2940 R>3160 30 LA!"},
    {"medieval_secret4", "60 RA!"},
    {"medieval_4", "60 R>3350 RJ20 R_ 1 RJ20 R_ RA!"},
    {"medieval_5",
     "RA>500 RAJ10 RA_ RA>1900 RAJ5 RA^35 LAJ10 LA_ LA<1060 LAD<820 LA<100 LA^22 RAJ10 RA_ RA>610 RAJ12 RA!"},
    {"medieval_6",
     "RA>840 RA^18 RA>1400 R>1560 80 L<1800 R>2080 U70 R>2150 RA>2600 RAD>2900 RA>3000 R>3340 60 RA!"},
    {"medieval_secret5", "60 R>300 R>330 RG20 60 R>1700 RJ15 R!"},
    {"medieval_6", "60 L<3640 1 U!"},
    {"medieval_8", "RA>400 60 R>1790 R20 LA<600 LA^10 LA<360 60 R>145 5 U!"},
    {"medieval_6", "30 L<3420 1 U70 L<3350 LA<2920 LAD<2600 LA<2150 LAJ10 LA!"},
    {"medieval_5", "LA<1800 L<1650 60 R>1615 5 U!"},
    {"medieval_treasure", "60 R>740 RJ20 R>940 60 L<180 1 U!"},
    {"medieval_5", "20 RA!"},
    {"medieval_6", "RA>840 RA^18 RA>1540 RAJ15 RA_ RA>2600 RAD>2900 RA>3340 RAJ15 RA_ RA>4300 RAJ10 RA!"},
    {"medieval_7",
     "RA>1340 RAD>1700 R>1720 40 R>1900 RJ20 R_ R>2100 R>2240 RJ20 R_ R>2450 10 R>2520 20 L<2700 LA<2100 "
     "RA>2820 RAD>3250 RA>3350 RAJ15 RA_ RA>4200 RAD>4490 RA!"},
    {"medieval_9", "RA>900 RAJ10 RA^30 RA_ RA>2000 RAJ10 RA_ RA>3240 RAD>3500 RA!"},
    {"medieval_9b", "RA>800 RAJ10 RA_ RA>1980 RAJ10 RA^21 RA_ RA>3080 RAJ15 RA_ RA!"},
    {"medieval_10", "RA>740 RAD>980 RA>2850 RA>3150 RG40 L<1200 L!"},
};

TEST_F(Medieval, gives_an_s_to_who_finds_everything_and_runs_another_lap) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate("F", "medieval_1"));
    ASSERT_NO_FATAL_FAILURE(go_through(everything));
    const std::span home = back_to_the_gate;
    for (const char* room : home.first(home.size() - 1)) ASSERT_NO_FATAL_FAILURE(go(room));
    ASSERT_NO_FATAL_FAILURE(go("LA<4256 _ LA<1640 LAJ15 LA<800 L<600 60 L<330 LJ20 !"));  // past the gate
    ASSERT_NO_FATAL_FAILURE(go("60 L<3300 LG30 L<1200 L!"));
    for (const char* room : home) ASSERT_NO_FATAL_FAILURE(go(room));
    ASSERT_NO_FATAL_FAILURE(leave_with_everything("medieval", "s"));
}

}  // namespace

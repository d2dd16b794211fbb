// Plays the castle from its gate to its throne and back again, in armour where that helps.

#include "game/common/global.h"
#include "runtime/room.h"
#include "tests/route.h"

namespace {

struct Medieval : Route {
    void begin_at_gate() {
        play_from();
        player().targetDoor = "F";
        room::go_to(tower_1);
        go("20 U! 120");
        ASSERT_EQ(room::current(), Room("medieval_1"));
    }
};

// Each line a room
const char* const to_the_throne[] = {
    "RA>1070 RAJ15 RA>2000 RAJ10 RA^11 RA>2480 RAJ15 RA_ RA>3540 RAD>3860 RA!",
    "RA>1380 RG20 R>3000 RJ15 R!",
    "R>740 RJ22 R1 RJ22 R_ R>2580 RJ22 R2 RJ22 R_ R>4400 RJ22 R1 RJ22 R_ R!",
    "R>920 RJ22 R2 RJ22 R_ R>2850 R>3020 RJ22 R2 RJ20 R_ R!",
    "RA>1540 RAJ10 RA^9 RA>1860 RAD>2100 RA>2200 R>2300 35 D50 30 RA>2940 RAJ15 RA!",
    "RA>500 RAJ10 RA_ RA>1900 RAJ5 RA^35 LAJ10 LA_ LA<1060 LAD<820 LA<100 LA^22 RAJ10 RA_ RA!",
    "RA>840 RA^18 RA>1540 RAJ15 RA_ RA>2600 RAD>2900 RA>3340 RAJ15 RA_ RA>4300 RAJ10 RA!",
    "RA>1340 RAD>1700 RA>1880 RAJ10 RA_ RA>2770 RAD>3250 RA>3350 RAJ15 RA_ RA>4200 RAD>4490 RA!",
    "RA>900 RAJ10 RA^30 RA_ RA>2000 RAJ10 RA_ RA>3340 RAJ5 RA_ RA!",
    "RA>800 RAJ10 RA_ RA>1980 RAJ10 RA^21 RA_ RA>3080 RAJ15 RA_ RA!",
    "RA>800 RAJ5 RA^24 RA_ RA>2850 R>3180 L<3160 LG20 L<1200 L!",
};
const char* const back_to_the_gate[] = {
    "L<3660 LJ15 L_ L<1560 LJ22 L2 LJ22 L_ L!",
    "L<2560 LJ15 L!",
    "LA<4520 LAD<4290 LA<3910 LAJ15 LA_ LA<3240 LAD<2880 LA<2120 LAJ10 LA_ LA<1700 LAD<1370 LA!",
    "LA<4570 LAJ10 LA_ LA<3930 LAJ12 LA_ LA<2920 LAD<2600 LA<2150 LAJ10 LA!",
    "LA<1275 L_ 20 LA<800 LAJ15 LA!",
    "LA<3700 LAJ15 LA<1610 LA^18 LA!",
    "LA<3840 LAJ20 LA_ LA<2100 LAJ5 LA_ LA<1730 LAJ20 LA!",
    "LA<4720 LAJ5 LA^18.2 LA<3450 LAJ20 LA_ LA!",
    "LA<3700 LAJ15 LA!",
    "LA<4000 _ LA<1640 LAJ15 LA<700 L<450 60 L<225",
};

TEST_F(Medieval, can_be_run_there_and_back) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate());
    for (const char* room : to_the_throne) ASSERT_NO_FATAL_FAILURE(go(room));
    ASSERT_TRUE(global.panic) << "the pillar stands";

    const double time = global.fill;
    for (const char* room : back_to_the_gate) ASSERT_NO_FATAL_FAILURE(go(room));
    const double lap = (time - global.fill) / time;
    EXPECT_GT(lap, 0.1) << "the clock means nothing";
    EXPECT_LT(lap, 0.35) << "nobody could take a second lap";
    go("U!");
    EXPECT_EQ(room::current(), rank_room);
}

}  // namespace

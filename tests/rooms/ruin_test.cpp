// Plays the ruin from its gate to its pillar and back again, bomb by bomb.

#include "game/common/global.h"
#include "game/hub/gates.h"
#include "game/progression/escape.h"
#include "runtime/room.h"
#include "tests/route.h"

namespace {

struct Ruin : Route {};

// Each line a room
const char* const to_the_pillar[] = {
    "RA>800 RAJ15 RA>1280 RAJ20 RA_ RAJ10 RA>2600 RAD>3000 RA!",
    "RA>1830 RAJ15 RA>2300 RA_ RA>2550 RAD>3000 RA>3280 RAJ20 RA!",
    "RA>560 RAJ20 RA>1180 RAJ20 RA>2080 RAJ20 RA!",
    "R>850 RG3 R20 R>1300 RG3 60 RA>2400 RAJ15 RA!",  // a bomb to the rats
    "RA>850 RAJ20 RA>2350 RAJ25 RA!",                 // over the roof of the first room
    "RA>2200 RAJ18 RA!",
    "R>400 R_ R>660 RG3 R>1100 RG3 60 "  // one for the first rats, and another up the stairs
    "R>2260 RG3 R>2640 RJ20 R_ 1 J20 _ 2 LJ20 L_ L<2210 LG3 40 L<1600 J20 _ 1 J20 _ 1 J20 _ RA!",
    "RA>560 RAJ15 RA_ R>900 RG3 R>1040 RJ20 R_ R3 RJ20 R_ R>1660 L_ L<1640 LG3 40 R2 L<1240 _ RA!",
    "RA>2100 RA_ RA>2500 RAD>2800 RA>2890 RAJ15 RA!",
    "RA>2560 RAJ20 RA>3200 RAD>3620 RA!",
    "RA>1270 RAJ20 RA_ RA>1560 RAJ20 RA>2920 RAD>3260 RA>3500 60 R>3880 L<3920 10 U!",
    "30 RA^28 RAJ5 LA^15 LAJ5 RA>1400 60 R>1800 U!",
    "20 LA<2500 LAJ12 LA<1950 LAJ16 LA<300",
};
const char* const back_to_the_gate[] = {
    "LA!",
    "LA<2840 LAJ15 LA<1820 LAJ20 LA<1220 LAJ15 LA!",
    "L<3260 60 L<3180 200 LA!",  // beside the blast, and through all the rats
    "LA!",
    "LA<900 LAJ15 LA!",
    "LA!",
    "LA<3130 LAJ20 LA<2750 LAJ20 LA<2500 LAJ20 LA!",
    "LA<2900 LAJ20 LA<2640 LAJ20 LA<1150 LAJ20 LA_ LA<270 _ L<220",
};

TEST_F(Ruin, can_be_run_there_and_back_twice) {
    play_from();
    player().targetDoor = "G";
    room::go_to(tower_1);
    go("20 U!");
    ASSERT_EQ(room::current(), Room("ruin_1"));
    frames(120);
    for (const char* room : to_the_pillar) ASSERT_NO_FATAL_FAILURE(go(room));
    ASSERT_TRUE(global.panic) << "the pillar stands";

    const double time = global.fill;
    for (const char* room : back_to_the_gate) ASSERT_NO_FATAL_FAILURE(go(room));
    const double lap = (time - global.fill) / time;
    EXPECT_GT(lap, 0.1) << "the clock means nothing";
    EXPECT_LT(lap, 0.35) << "nobody could take a second lap";

    ASSERT_NO_FATAL_FAILURE(go("R>850 RJ20 R>1000 _ R>1100 J! 120"));
    for (const char* room : back_to_the_gate) ASSERT_NO_FATAL_FAILURE(go(room));
    EXPECT_TRUE(global.lap);
    EXPECT_GT(global.fill, 0);
    go("U!");
    EXPECT_EQ(room::current(), rank_room);
}

}  // namespace

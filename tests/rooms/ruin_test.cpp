// Plays the ruin from its gate to its pillar and back again, bomb by bomb.

#include "tests/route.h"

namespace {

using Ruin = Route;

// Each line a room
const char* const to_the_pillar[] = {
    "RA>800 RAJ15 RA>1280 RAJ20 RA_ RAJ10 RA>2600 RAD>3000 RA!",
    "RA>1830 RAJ15 RA>2300 RA_ RA>2550 RAD>3000 RA>3360 RAJ20 RA!",
    "RA>560 RAJ20 RA>2820 RAD>3140 RA!",
    "R>850 RG3 R20 R>1300 RG3 60 RA>2400 RAJ15 RA!",  // a bomb to the rats
    "RA>850 RAJ20 RA>2350 RAJ25 RA!",                 // over the roof of the first room
    "RA>2050 RAJ18 RA!",
    "R>400 R_ R>660 RG3 R>1100 RG3 60 "  // one for the first rats, and another up the stairs
    "R>2260 RG3 R>2640 RJ20 R_ 1 J20 _ 2 LJ20 L_ L<2210 LG3 40 L<1600 J20 _ 1 J20 _ 1 RJ20 R_ RA>1950 "
    "RAD>2280 RA!",
    "RA>560 RAJ15 RA_ R>900 RG3 R>1040 RJ20 R_ R3 RJ20 R_ R>1660 L_ L<1640 LG3 40 R2 L<1240 _ RA!",
    "RA>300 RAD>640 RA>2100 RA_ RA>2520 RAJ20 RA_ RA>3080 RAJ15 RA!",
    "RA>2000 RAJ20 RA!",
    "RA>1270 RAJ20 RA>3500 60 R>3880 L<3920 10 U!",
    "30 RA^28 RAJ5 LA^15 LAJ5 RA>1400 60 R>1800 U!",
    "20 LA<2500 LAJ12 LA<1950 LAJ16 LA<300",
};
const char* const back_to_the_gate[] = {
    "LA!",
    "LA<2840 LAJ15 LA<2330 LAJ10 LA<1870 LAD<1500 LA<1220 LAJ15 LA!",
    "LA<3000 LAJ20 LA_ LA<2080 LAJ20 LA_ LA<1330 LAJ20 LA!",  // over the roof
    "LA<2720 LAD<2450 LA<2050 LAJ20 LA!",
    "LA<900 LAJ15 LA!",
    "LA<2330 LAD<2000 LA<1760 LAJ15 LA!",
    "LA<3130 LAJ20 LA<2620 LAJ20 LA!",
    "LA<2900 LAJ20 LA<2640 LAJ20 LA<1150 LAJ20 LA_ LA<270 _ L<220",
};

TEST_F(Ruin, can_be_run_there_and_back) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate("G", "ruin_1"));
    run_there_and_back(to_the_pillar, back_to_the_gate);
}

// All there is to find, on one way through all rooms
constexpr Route::Visit everything[] = {
    {"ruin_1", "RA>800 RAJ15 RA>1280 RAJ20 RA_ RAJ10 RA>2600 RAD>3000 RA!"},
    {"ruin_2",
     "RA>1700 LA<1130 LAJ30 LA<560 RA>1830 RAJ15 RA>2250 RA_ LA!"},  // back over the gap to the cage
    {"ruin_secret4", "!"},                                           // the ball rolls by itself
    {"ruin_2", "20 R>2350 RA>2550 RAD>3000 RA>3360 RAJ20 RA!"},
    {"ruin_3", "RA>560 RAJ20 RA>2700 60 L<2802 U!"},
    {"ruin_3b", "20 R>320 RJ20 R_ L<190 U!"},
    {"ruin_3", "20 RAD>3140 RA!"},
    {"ruin_4", "R>850 RG3 R20 R>1300 RG3 60 RA>2400 RAJ15 RA!"},
    {"ruin_1", "RA>850 RAJ20 RA>2350 RAJ25 RA!"},
    {"ruin_5", "RA>2130 R>2200 R_ LA<1400 RA>2700 RAD>3010 RA!"},
    {"ruin_6",
     "R>400 R_ R>660 RG3 R>1100 RG3 60 R>2260 RG3 R>2640 RJ20 R_ 1 J20 _ 2 LJ20 L_ L<2210 LG3 40 "
     "L<1600 J20 _ 1 J20 _ 1 LJ20 L_ LA<900 RA>1350 RAJ20 RA>1950 RAD>2280 RA!"},
    {"ruin_7", "RA>560 RAJ15 RA_ 80 R>1040 RJ20 R_ 3 RJ25 R_ RA>1550 RAJ!"},  // straight on, over the slab
    {"ruin_secret1",
     "200 R>360 RG3 R>1500 RJ20 R_ RJ20 R_ R>1900 R>2460 RJ20 R_ 2 J20 _ 2 LJ20 L_ L<2000 LG3 40 L<1810 "
     "LJ20 L!"},
    {"ruin_7",
     "60 LA<1840 LAJ20 LA_ L<1100 L_ L<860 R>900 RG3 R>1040 RJ20 R_ R3 RJ20 R_ R>1660 L_ L<1640 LG3 40 "
     "R2 L<1240 _ RA!"},
    {"ruin_8",  // to the janitor, and back to his door
     "RA>300 RAD>640 RA>2100 RA_ RA>2520 RAJ20 RA_ RA>3080 RAJ15 R_ LA<2900 LAJ20 LA_ LA<2350 LAJ10 LA^25 "
     "LA_ L<1500 20 "
     "L<1180 U!"},
    {"ruin_treasure", "60 R>740 RJ20 R>930 60 L<180 U!"},
    {"ruin_8", "20 RA>2100 RA_ RA>2520 RAJ20 RA_ RA>3080 RAJ15 RA!"},
    {"ruin_10", "RA>2000 RAJ20 RA!"},
    {"ruin_11", "RA>1270 RAJ20 RA>3500 60 R>3880 L<3920 10 U!"},
    {"ruin_9", "30 RA^28 RAJ5 LA^15 LAJ5 RA>500 60 R>660 RJ20 R_ RJ20 R_ R>1800 U!"},
    {"ruin_11", "20 RA!"},
    {"ruin_secret6", "120 RA>2250 RAJ20 RA!"},
    {"ruin_11", "20 LA<2500 LAJ12 LA<1950 LAJ16 LA!"},
    {"ruin_12",  // down with the bomb, and up behind the rats
     "20 L<3070 LG3 L<2760 LJ20 L<2200 L_ L<1740 LG3 40 L<1560 LJ20 L<1150 L<580 "
     "R2 J20 _ 2 RJ20 R_ 1 LJ20 L_ 1 RJ20 R_ 1 J20 _ L!"},
    {"ruin_13", "L<3180 !"},  // beside the blast, and through all the rats
    {"ruin_8", "LA<2720 LAD<2450 LA<2050 LAJ20 LA!"},
    {"ruin_7", "LA<900 LAJ15 LA!"},
    {"ruin_6", "LA<2330 LAD<2000 LA<1760 LAJ15 LA!"},
    {"ruin_5", "LA<3130 LAJ20 LA<2620 LAJ20 LA!"},
    {"ruin_1",
     "LA<2900 LAJ20 LA<2640 LAJ20 LA<1150 LAJ20 LA_ LA<270 _ L<220 "
     "R>850 RJ20 R>1000 _ R>1100 J!"},
};

TEST_F(Ruin, gives_an_s_to_who_finds_everything_and_runs_another_lap) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate("G", "ruin_1"));
    ASSERT_NO_FATAL_FAILURE(go_through(everything));
    frames(120);
    for (const char* room : back_to_the_gate) ASSERT_NO_FATAL_FAILURE(go(room));
    ASSERT_NO_FATAL_FAILURE(leave_with_everything("ruin", "s"));
}

}  // namespace

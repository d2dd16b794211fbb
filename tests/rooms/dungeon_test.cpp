// Plays the dungeon from its gate to its pillar and back again, out of one pot and into the next.

#include <algorithm>
#include <utility>

#include "game/transformations/rider.h"
#include "tests/route.h"

namespace {

using Dungeon = Route;

// Each line a room
const char* const to_the_pillar[] = {
    "RA>560 RAJ20 RA_ RA^16 RA_ RA>2040 RAJ20 RA_ RA>2900 RAD>3290 RA!",
    "RA>720 RAJ20 RA_ RA>1540 RAJ20 RA_ RA>2600 RA_ LA<2230 LAJ20 LA_ LA<1240 LAJ12 LA_ LA<600 50 RA>1350 "
    "RAJ20 RA_ RA>2440 RAJ15 RA_ RA!",
    "RA>650 RAD>1080 RA>1420 RAJ20 RA_ RA^14 RA_ RA>3360 RAD>3700 RA>3980 RAD>4300 RA!",
    "RA>800 RAJ20 RA_ RA^33 R_ R>2400 L^23 L_ L<1465 R^14 R_ RA!",
    "RA>1060 RAJ20 RA_ RA>2150 RA_ RA>3600 RA>3980 RAD>4320 RA!",
    "RA>760 RAJ20 RA_ RA>1380 RAJ20 RA_ RA>3050 _ LA<2700 LAD<2450 LA<2080 LAJ20 LA_ LA^21 RAJ5 RA_ RA>900 "
    "RAJ20 RA_ RA>2350 _ LA<2200 LAD<1960 LA<1880 LAJ20 LA_ L<800 U!",
    "20 RA>780 RAD>1100 RA_ RA>2380 RAD>2770 RA>4020 RAJ18 RA_ RA!",
    "RA>860 20 D20 120 RA!",
    "RA>590 RAJ10 RA_ RA>1300 RAJ20 RA_ RA>2340 RAJ20 RA_ RA>3150 RA>3700 RAJ20 RA_ RA!",
    "RA>510 RAJ20 RA_ RA>1520 RAJ20 RA_ RA^20 RA_ RA>2740 RAD>3100 RA>3660",
};
const char* const back_to_the_gate[] = {
    "LA<3080 LAD<2760 LA<2530 LAJ20 LA_ LA<900 LAJ20 LA_ LA!",
    "LA<4090 LAJ20 LA_ LA<1390 L_ L<860 L^15 L!",
    "L<870 R^50 R>960 R_ L^42 L<720 L_ R^34 R>960 R_ L^26 L<720 L_ R^18 R>960 R_ L^10 L!",
    "LA<4450 LAJ18 LA_ LA<2820 LAD<2460 LA<1140 LAD<800 L<150 U!",
    "20 R>1610 L^21 L_ LA<1270 L^10 LA_ LA!",
    "LA<4320 LAD<4120 LA^25 LA_ LA<2200 LA^14 LA!",
    "LA<1580 L<900 60 LJ20 L_ L<410 LJ20 L!",
    "LA<4300 LAD<3980 LA<3740 LAD<3480 LA<2810 LAJ20 LA_ LA!",
    "LA<2820 L^28 L_ L^16 L_ LA<1000 LAJ20 LA_ LA!",
    "LA<3400 LAD<3100 LA<2700 LAJ20 LA_ LA<1300 L_ 40 L<230 20",
};

TEST_F(Dungeon, can_be_run_there_and_back) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate("H", "dungeon_1"));
    run_there_and_back(to_the_pillar, back_to_the_gate);
}

// All there is to find, on one way through all rooms
constexpr Route::Visit everything[] = {
    {"dungeon_1", "RA>560 RAJ20 RA_ RA^16 RA_ RA>2040 RAJ20 RA_ RA>2900 RAD>3290 RA!"},
    {"dungeon_2",
     "RA>720 RAJ20 RA_ R>1650 L^8 L_ L<1420 R>1700 RA>2600 RA_ LA<2230 LAJ20 LA_ LA<1240 LAJ12 LA_ LA<600 50 "
     "RA>1350 RAJ20 RA_ RA>2440 RAJ15 RA_ RA!"},
    {"dungeon_3", "RA>650 RAD>1080 RA>1420 RAJ12 RA_ L40 R>2455 L^14 L_ LA<760 LAJ20 L!"},
    {"dungeon_secret1", "200 R>500 R^37 R>690 R_ L^29 L<400 L_ R^21 R>690 R_ L^13 L!"},
    {"dungeon_3", "60 RA>2600 RA_ RA>3360 RAD>3700 RA>3980 RAD>4300 RA!"},
    {"dungeon_4",
     "RA>800 RAJ20 RA_ RA^33 R_ R>2400 L^23 L_ L<1465 L^23 L_ L<730 LJ20 L_ L<430 RA>860 RAJ20 RA_ RA>1330 "
     "R^14 R_ RA!"},
    {"dungeon_5", "RA>1070 L80 L<1000 L_ L<860 LJ20 L!"},
    {"dungeon_secret2", "200 RA!"},
    {"dungeon_5", "60 R>420 R^25 R_ 40 RJ20 R_ R>1020 RJ12 R_ RA>2150 RA_ RA>3600 RA>3980 RAD>4320 RA!"},
    {"dungeon_6",
     "RA>760 RAJ20 RA_ RA>1380 RAJ20 RA_ RA>3050 _ LA<2700 LAD<2450 LA<2080 LAJ20 LA_ LA^21 RAJ5 RA_ RA>900 "
     "RAJ20 RA_ RA>2350 _ LA<2200 LAD<1960 LA<1880 LAJ20 LA_ L<800 U!"},
    {"dungeon_7",
     "20 RA>780 RAD>1100 RA_ RA>2380 RAD>2770 RA>3700 60 R>4100 L^23 L_ L<3710 RA>3960 RAJ20 RA_ 40 L<4566 "
     "20 U!"},
    {"dungeon_treasure", "60 R>700 RJ20 R>930 60 L<180 U!"},
    {"dungeon_7", "20 RA!"},
    {"dungeon_8", "RA>860 20 D20 120 RA!"},
    {"dungeon_9", "RA>630 L_ L<600 !"},
    {"dungeon_secret3", "200 R>680 R80 L60 L80 R60 R100 L!"},
    {"dungeon_9", "60 RA>600 RAJ20 RA_ RA>1300 RAJ20 RA_ RA>2340 RAJ20 RA_ RA>3150 RA>3700 RAJ20 RA_ RA!"},
    {"dungeon_10", "RA>510 RAJ20 RA_ RA>1520 RAJ20 RA_ RA^20 RA_ RA>2740 RAD>3100 RA>3660 100"},
};

TEST_F(Dungeon, gives_an_s_to_who_finds_everything) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate("H", "dungeon_1"));
    ASSERT_NO_FATAL_FAILURE(go_through(everything));
    for (const char* room : back_to_the_gate) ASSERT_NO_FATAL_FAILURE(go(room));
    ASSERT_NO_FATAL_FAILURE(leave_with_everything("dungeon", "s"));
}

// He kicks the rat ahead where he can only crawl, and waits until it is back.
const char* const on_the_rat[] = {
    "RA>500 RAJ20 RA_ RA^16 RA_ RA>2040 RAJ20 RA_ RA>2800 RAD>3300 RA>3340 60 RA!",
    "RA>640 RAJ20 RA_ RA>1480 RAJ20 RA_ RA>2600 60 LA<2300 LAJ20 LA_ LA<1340 LAJ12 LA_ LA<600 50 RA>1250 "
    "RAJ20 RA_ RA>2440 RAJ15 RA_ RA!",
    "RA>650 RAD>1080 RA>1350 RAJ20 RA_ RA^14 RA_ RA>3260 RAD>3700 RA>3740 60 RA>3980 RAD>4300 RA!",
    "RA>700 RAJ20 RA_ RA^33 R_ R>2400 L^23 L_ L<1465 R^14 R_ RA!",
    "RA>1060 RAJ20 RA_ RA>2150 RA_ RA>3600 RA>3980 RAD>4320 RA>4360 60 RA!",
    "RA>700 RAJ20 RA_ RA>1330 RAJ20 RA_ RA>3050 100 LA<2800 LAD<2400 LA<2350 60 LA<2080 LAJ20 LA_ LA<400 "
    "LAJ10 LA3 LAJ%22 RAJ_ RA>900 RAJ20 RA_ RA>2400 60 LA<2300 LAD<1960 LA<1900 LAJ20 LA_ L<800 U!",
    "20 RA>780 RAD>1140 RA>1200 60 RA>2380 RAD>2800 RA>2850 60 RA>4000 RAJ18 RA_ RA!",
    "RA>860 100 R5 J20 D60 100 RA!",
    "RA>590 RAJ10 RA_ RA>1300 RAJ20 RA_ RA>2400 RAJ20 RA_ RA>3150 RA>3660 RAJ20 RA_ RA!",
    "RA>470 RAJ20 RA_ RA>1480 RAJ20 RA_ RA^20 RA_ RA>2640 RAD>3100 RA>3140 60 RA>3660",
    "LA<3080 LAD<2700 LA<2680 60 LA<2530 LAJ20 LA_ LA<940 LAJ20 LA_ LA!",
    "LA<4120 LAJ20 LA_ LA<1390 L_ L<860 L^15 L!",
    "L<870 R^50 R>960 R_ L^42 L<720 L_ R^34 R>960 R_ L^26 L<720 L_ R^18 R>960 R_ L^10 L!",
    "LA<4450 LAJ18 LA_ LA<2820 LAD<2440 LA<2400 60 LA<1140 LAD<800 LA<760 60 L<150 U!",
    "20 R>1610 L^21 L_ LA<1270 L^10 LA_ LA!",
    "LA<4320 LAD<4080 LA<4040 60 LA^25 LA_ LA<2600 L_ 20 R>2800 60 LA<2650 LAJ10 LA3 LAJ^14 LA_ LA<2200 L^14 "
    "L!",
    "LA<500 LAJ20 LA!",
    "LA<4300 LAD<3980 LA<3760 LAD<3460 LA<3420 60 LA<2810 LAJ20 LA_ LA!",
    "LA<2820 L^28 L_ L^16 L_ LA<1040 LAJ20 LA_ LA!",
    "LA<3400 LAD<3060 LA<3000 60 LA<2700 LAJ20 LA_ LA<1300 L_ 40 L<230 20 U!",
};

TEST_F(Dungeon, can_be_played_on_the_rat) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate("H", "dungeon_1"));
    put_on_rat(player(), true);
    for (const char* room : on_the_rat) ASSERT_NO_FATAL_FAILURE(go(room));
    EXPECT_EQ(room::current(), rank_room);
}

// Away from the lamps everybody is black: only what is pale behind him shows where he is.
TEST_F(Dungeon, stays_pale_among_its_lamps_while_the_escape_runs) {
    ASSERT_NO_FATAL_FAILURE(begin_at_gate("H", "dungeon_1"));
    global.panic = true;
    for (const auto& [room, pale] :
         {std::pair{"dungeon_4", false}, {"dungeon_5", true}, {"dungeon_6", true}}) {
        room::go_to(Room(room));
        frames(2);
        EXPECT_EQ(pale, std::ranges::none_of(
                            room::layers(),
                            [](const Layer& layer) { return layer.sprite.name().ends_with("_escape"); }))
            << room;
    }
}

}  // namespace

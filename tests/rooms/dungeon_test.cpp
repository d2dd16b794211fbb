// What else there is to the dungeon, beside its run

#include <algorithm>
#include <utility>

#include "game/common/global.h"
#include "game/transformations/rider.h"
#include "tests/route.h"

namespace {

using Dungeon = Route;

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
    ASSERT_NO_FATAL_FAILURE(play_level("dungeon"));
    put_on_rat(player(), true);
    for (const char* room : on_the_rat) ASSERT_NO_FATAL_FAILURE(go(room));
    EXPECT_EQ(room::current(), rank_room);
}

// Away from the lamps everybody is black: only what is pale behind him shows where he is.
TEST_F(Dungeon, stays_pale_among_its_lamps_while_the_escape_runs) {
    ASSERT_NO_FATAL_FAILURE(play_level("dungeon"));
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

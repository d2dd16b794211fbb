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
    "RA>620 RA_ RA>2290 RAJ18 RA_ RA>3100 RAJ18 RA_ RA>5380 RAD>5990 60 RA!",
    "RA>660 RAJ14 RA2 RAJ30 RA_ RA>1740 RAJ18 RA_ RA>2540 20 J18 2 J20 RJ30 R_ RA>4000 RAJ18 RA!",
    "RA>1080 RAD>1560 60 RA>2090 RAJ18 RA_ RA>2960 RAD>3420 60 RA>3880 RAD>4300 60 RA>4790 RAJ18 RA_ "
    "RA>5480 RAJ18 RA_ R>6080 20 J18 2 J20 RJ30 R_ RA!",
    "RA>900 R>1950 L60 R75 RA>2760 RAD>3280 60 RA>4480 RAJ18 RA!",
    "RA>1600 RAJ20 RA_ RA>2590 RA_ RA>3540 RAJ18 RA_ RA>4400 RAD>4940 60 RA>5380 RAJ18 RA_ RA!",
    "RA>980 RAJ18 RA_ RA>2300 20 J18 2 J20 RJ30 R_ RA>3290 RA_ LA<2600 LAJ14 LA_ LA<1500 LAJ18 LA_ LA<330 "
    "L^33 RA_ RA>880 RAJ18 RA_ RA>1850 R>1960 L_ LA<1680 LAJ18 LA_ 40 L<1110 U!",
    "20 RA>2240 RAJ18 RA_ RA>4050 RAJ18 RA_ RA>4920 RAJ12 RA_ RA>5520 RAJ12 RA_ RA>6130 RAJ12 RA_ RA>6640 "
    "RAJ18 RA!",
    "RA>800 J6 2 J10 D10 120 RA>1980 RAJ16 RA!",
    "RA>800 RAJ18 RA_ RA>2620 RAJ24 RA_ RA>4080 RAJ24 RA_ RA!",
    "RA>920 RAJ22 RA_ RA>1840 RAJ20 R>2340 U^19 RA>3420 RAJ18 RA_ RA>6100 LA<5260 LAJ24 LA_ LA<4650 "
    "LAD<4300 60 LA<4100 LG10 LA<3900",
    "LA<3280 LAD<3000 60 LA<2740 LAJ24 LA_ LA<1920 LAJ16 LA_ LA<1260 LAD<960 LA<560 L^28 L!",
    "LA<6540 LAJ18 LA_ LA<4440 LAJ22 LA_ LA<3560 LAJ18 LA_ LA<2990 LAJ22 LA_ LA<1000 L^29 L!",
    "LA<2560 LAJ16 LA_ LA<300 R^84 L^21 L!",
    "LA<7050 L_ LA_ LA<6150 LAJ18 LA_ LA<5350 LAJ18 LA_ LA<4740 LAJ18 LA_ LA<3900 LAJ18 LA_ LA<2600 LAJ18 "
    "LA_ LA<2080 LAJ16 "
    "LA_ LA<700 30 "
    "L<180 U!",
    "20 RA>1240 RAJ18 RA_ RA>2800 R^35 LA_ LA<2300 LAJ18 LA_ LA<1560 40 LAJ18 LA_ LA<360 L!",
    "LA<5900 LAJ18 LA_ LA<4760 LA_ LA<3270 LAJ20 LA_ LA<2200 LAJ18 LA_ LA!",
    "LA<2500 LAJ14 LA_ LA<1400 20 J18 2 J20 LJ30 L_ LA<300 L!",
    "LA<6240 LAJ18 LA_ LA<5370 LAJ16 LA_ LA<4440 LAJ18 LA_ LA<3560 LAJ18 LA_ LA<1820 LAJ18 LA_ LA!",
    "LA<4460 LAJ18 LA_ LA<3560 L^50 LA<2700 LAJ18 LA_ LA<1960 LAJ14 LA<1200 L^30 L30 LA!",
    "LA<6080 LAD<5640 60 LA<4140 LAJ18 LA_ LA<3440 LAJ18 LA_ LA<3080 LAD<2560 60 LA<2040 LAJ18 LA_ LA<980 "
    "LAJ18 LA_ LA<400 L20 R>170 U!",
};

// The steps in on_the_rat are played in order, and nothing here changes the room between them.
// Each entry must therefore leave the player where the next one starts, and a changed route in one
// room can upset all that follow. The last entry has to end in the rank room.
TEST_F(Dungeon, can_be_played_on_the_rat) {
    ASSERT_NO_FATAL_FAILURE(play_level("dungeon"));
    put_on_rat(player(), true);
    // A fatal failure inside go() would only return from go(), so the macro is what ends the test
    // at the first room that goes wrong instead of playing later steps in the wrong place.
    for (const char* room : on_the_rat) ASSERT_NO_FATAL_FAILURE(go(room));
    EXPECT_EQ(room::current(), rank_room);
}

// Away from the lamps everybody is black: only what is pale behind him shows where he is.
TEST_F(Dungeon, stays_pale_among_its_lamps_while_the_escape_runs) {
    ASSERT_NO_FATAL_FAILURE(play_level("dungeon"));
    // Set before the rooms are entered, so that they are already built with the escape running.
    global.panic = true;
    // The first pair spells out its type so that the other braces can take it. dungeon_4 is the
    // counterexample: at least one of its layers must show a sprite ending in "_escape", while the
    // other two rooms may have none. Without it the test would also pass if no room ever changed
    // its looks.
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

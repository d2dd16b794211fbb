// Plays the first level from its gate to its pillar and back again, as somebody does who knows the way.

#include <set>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/hub/gates.h"
#include "game/progression/escape.h"
#include "game/transformations/rider.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "tests/route.h"

namespace {

struct FirstLevel : Route {};

// Each line a room
const char* const to_the_pillar[] = {
    "RA>350 RAJ20 RA>4700 RAJ20 RA!",                // the step by the gate, and a house
    "RA>400 RAJ20 RA>3100 RAJ20 RA>4700 RAJ20 RA!",  // chequers, and at the wall between them
    "RA>2800 RA^41 RAJ5 LA<300 LA^23 LAJ5 RA!",      // off the wall, twice
    "R>1990 RJ10 R3 D90 RA>4400 RAD!",               // a slam, and a slide into the box
    "R_ RA>1400 RAJ20 RA>6000 RAJ20 RA!",
    "RA>2500 RAJ20 RA>4100 RAJ20 RA!",         // two desks
    "RA>2480 RAD>3050 RA>3650 RAU20 R60 RA!",  // under the stone, and a super jump
    "RA>4400 RAJ20 RA>5900 RAD>6300 RA!",      // over a chimney, under a sign
    "RA>2900 RAJ20 RA>3600 RAJ20 RA>4880 RAD>5250 RA!",
    "RA>2600 RAJ20 RA>4700 R>4770 LA_ LA<2950 LAJ20 LA<250 L<200 RA_ RA>4650",
};
const char* const back_to_the_gate[] = {
    "LA<200 LA^33 LAJ5 RA>2450 RAJ20 RA>4700 RA^15 RAJ5 LA<3050 LAJ20 LA!",
    "LA<5300 LAD<5000 LA!",
    "LA<6400 LAD<6100 LA<2950 LAJ20 LA!",
    "LA<3900 LA<3100 LAD<2700 LA!",
    "LA<4850 LAJ20 LA<1400 LAJ20 LA!",
    "LA<5560 LAJ12 LA_ LA<4740 LAJ12 LA_ LA<3860 LAJ12 LA_ "
    "LA<3020 LAJ12 LA_ LA<2150 LAJ12 LA_ LA<1320 LAJ12 LA_ LA!",  // over the gaps
    "LA<3880 LAJ20 LA<600 L<60 U2 UJ!",                           // up into the box
    "L5 LA!",
    "LA<250 D_ RA>2700 R>2760 D_ LA!",
    "LA<5400 LAJ20 LA<1150 LAJ20 LA!",
    "LA<5950 LAJ20 LA<1100 LAJ20 LA<260",
};

// Who makes no mistake needs about half of the time for two laps, which leaves the others one, or two and a
// race.
TEST_F(FirstLevel, can_be_run_there_and_back_twice) {
    play_from();
    go("R>600 U!");
    ASSERT_EQ(room::current(), Room("entrance_1"));
    frames(120);
    ASSERT_NO_FATAL_FAILURE(run_there_and_back(to_the_pillar, back_to_the_gate, 0.2));

    ASSERT_NO_FATAL_FAILURE(go("LA<100 L<85 U! RA!"));
    frames(120);
    for (const char* room : back_to_the_gate) ASSERT_NO_FATAL_FAILURE(go(room));
    EXPECT_TRUE(global.lap);
    EXPECT_GT(global.fill, 0);
    go("U!");
    EXPECT_EQ(room::current(), rank_room);
}

// He has no wall run and no super jump. He gets up in his own way, and sends the rat ahead where he can only
// crawl.
const char* const on_the_rat[] = {
    "R>600 U!",
    "120 RA>350 RAJ20 RA>4700 RAJ20 RA!",
    "RA>450 RAJ20 RA>1600 RAJ10 RA3 RAJ150 RA>3250 RAJ10 RA3 RAJ150 RA>4700 RAJ20 RA!",
    "RA>2600 RAJ10 RA3 RAJ%39 LA>2700 LA<300 LAJ10 LA3 LAJ^23 RAJ5 RA!",
    "R>1920 RJ10 R3 RJ3 130 RA>4400 RAD!",  // off its back through the metal, and a crawl into the box
    "R_ RA>1350 RAJ10 RA3 RAJ^40 RAJ_ RA>6050 RAJ20 RA!",
    "RA>2550 RAJ20 RA>3500 RAJ10 RA3 RAJ^20 RAJ_ RA>4150 RAJ20 RA!",
    "RA>2480 RAK2 80 RA>2680 RAD>3000 RA>3300 60 RA>3650 RAJ10 RA3 RAJ^18 RAJ_ RA!",
    "RA>5530 RAJ10 RA3 RAJ^24 RAJ_ RAD>6350 RA>6450 60 RA!",
    "RA>1450 RAJ10 RA3 RAJ^60 RAJ_ RA>2900 RAJ10 RA3 RAJ^40 RAJ_ RA>3650 RAJ20 "
    "RA>4270 RAJ10 RA3 RAJ^20 RAJ_ RA>4900 RAD>5250 RA>5350 60 RA!",
    "RA>2600 RAJ20 RA>4700 R>4770 LA_ LA<2950 LAJ20 LA<250 L<200 RA_ RA>4650 "  // the pillar
    "LA<550 LAJ10 LA3 LAJ^36 LAJ%33 RAJ_ RA>2500 RAJ20 RA>4450 RAJ10 RA3 RAJ^18 RAJ%15 LAJ_ LA<3050 LAJ20 "
    "LA!",
    "LA<5300 LAD<5000 LA<4900 60 LA!",
    "LA<6400 LAD<6100 LA<6000 60 LA<1100 LAJ10 LA3 LAJ^30 LAJ_ LA!",
    "L<4520 40 J20 40 U!",  // the janitor unlocks
    "60 RA>930 RJ_ 120 L<230 U!",
    "60 LA<3900 LA<3100 LAD<2700 LA!",
    "LA<4850 LAJ20 LA<3150 LAJ20 LA!",
    "LA<6750 LAJ20 LA<3850 LAJ20 LA<600 L<60 U2 UJ!",  // up into the box
    "L5 LA<2500 LAJ10 LA3 LAJ%16 LAJ_ LA!",
    "LA<250 120 RA>2700 R>2760 120 LA!",
    "LA<5400 LAJ20 LA<1150 LAJ20 LA!",
    "LA<5950 LAJ20 LA<900 LAJ20 LA<260 U!",
};

TEST_F(FirstLevel, can_be_played_on_the_rat_with_its_treasure) {
    play_from();
    put_on_rat(player(), true);
    for (const char* room : on_the_rat) {
        ASSERT_NO_FATAL_FAILURE(go(room));
        EXPECT_TRUE(player().isrozudev && player().brick);
    }
    EXPECT_TRUE(global.treasure);
    EXPECT_EQ(room::current(), rank_room);
}

TEST_F(FirstLevel, can_be_tried_again_after_the_time_was_up) {
    play_from();
    go("R>600 U! 120");
    instance_create<obj_chunktimer>(0, 0);
    global.panic = true;
    global.fill = 0;
    ASSERT_GE(frames_until([] { return room::current() == timesuproom; }), 0);
    ASSERT_GE(frames_until([] { return room::current() == tower_1; }), 0);
    EXPECT_TRUE(player().visible);
    go("R>600 U!");
    EXPECT_EQ(room::current(), Room("entrance_1"));
}

// All there is to find, on one way through all rooms
constexpr struct {
    const char *room, *way;
} everything[] = {
    {"tower_1", "R>600 U!"},
    {"entrance_1", "120 RA>350 RAJ20 RA>4700 RAJ20 RA!"},
    {"entrance_2",
     "D20 AU40 J46 LA25 90 L<200 RA>450 RAJ20 RA>3100 RAJ20 RA>4700 RAJ20 RA!"},  // a super jump to the first
                                                                                  // cage
    {"entrance_3", "RA>2800 RA^41 RAJ5 LA<300 LA^23 LAJ5 RA!"},
    {"entrance_4", "R>1990 RJ10 R3 D90 RA>4400 RAD!"},
    {"entrance_5",
     "R_ RA>1400 RAJ20 RA>2050 RAU20 40 LA30 RA>5000 RAU20 40 RA!"},  // to the cage, and to the upper road
    {"entrance_6c",
     "90 L<160 10 RA>750 RAJ12 RA_ 40 R>1580 RJ10 R!"},  // off the first island, and under the next
    {"entrance_secret5", "100 RA>600 RAJ!"},
    {"entrance_6c", "120 RA>5100 RAJ20 RA!"},
    {"entrance_6", "RA>780 RAU20 40 LA!"},
    {"entrance_secret3", "100 RA>1350 RAU20 80 LA!"},
    {"entrance_6", "120 RA>4100 RAJ20 RA!"},
    {"entrance_7", "RA>2480 RAD>3050 RA>3650 RAU20 R60 RA!"},
    {"entrance_8", "RA>3200 D_ RA>4400 RAJ20 RA>5900 RAD>6300 RA!"},
    {"entrance_9",
     "RA>2900 RAJ20 RA^45 RAJ18 L_ L<2300 RA>2950 RAJ20 RA>3600 RAJ20 "  // off the wall to the cage, and past
                                                                         // the janitor
     "RA>4900 LA<4600 LAJ20 LA<4150 LAJ20 LA<3380 LAJ20 LA<2620 LAJ20 LA<1850 LAJ20 LA<1080 LAJ20 LA!"},
    {"entrance_secret4", "100 RA>1700 60 R>1980 RJ10 R3 D90 RA>2400 RAD>2800 RA!"},
    {"entrance_9", "120 RA>2900 RAJ20 RA>3600 RAJ20 RA>4880 RAD>5250 RA!"},
    {"entrance_10",
     "RA>2600 RAJ20 RA>4700 R>4770 LA_ LA<2950 LAJ20 LA<250 L<200 RA_ RA>4650 LA<200 LA^33 LAJ5 RA>2450 "
     "RAJ20 RA>4700 RA^15 RAJ5 LA<3050 LAJ20 LA!"},
    {"entrance_9", "LA<5300 LAD<5000 LA!"},
    {"entrance_8", "LA<6400 LAD<6100 LA<2950 LAJ20 LA!"},
    {"entrance_7", "80 J20 40 R>4460 30 U!"},
    {"entrance_treasure", "60 RA>930 RJ_ 120 L<230 U!"},
    {"entrance_7", "30 LA<3900 LA<3100 LAD<2700 LA!"},
    {"entrance_6", "LA<4850 LAJ20 LA<1400 LAJ20 LA!"},
    {"entrance_6c",
     "LA<5560 LAJ12 LA_ LA<4740 LAJ12 LA_ LA<3860 LAJ12 LA_ "
     "LA<3020 LAJ12 LA_ LA<2150 LAJ12 LA_ LA<1320 LAJ12 LA_ LA!"},
    {"entrance_5", "LA<3880 LAJ20 LA<600 L<60 U2 UJ!"},
    {"entrance_4", "L5 LA!"},
    {"entrance_3", "LA<250 D_ RA>2700 R>2760 D_ LA!"},
    {"entrance_2", "LA<5400 LAJ20 LA<1150 LAJ20 LA!"},
    {"entrance_1", "LA<5950 LAJ20 LA<1100 LAJ20 LA<100 L<85 U!"},
    {"entrance_lap", "RA!"},
};

TEST_F(FirstLevel, gives_its_best_rank_to_who_finds_everything_and_keeps_the_combo) {
    play_from();
    std::set<std::string_view> seen;
    for (const auto& [room, way] : everything) {
        ASSERT_EQ(room::current().name(), room);
        seen.insert(room);
        ASSERT_NO_FATAL_FAILURE(go(way));
    }
    EXPECT_EQ(seen.size(), 16u + 1) << "with the hub";
    frames(120);
    for (const char* room : back_to_the_gate) ASSERT_NO_FATAL_FAILURE(go(room));
    go("U!");
    ASSERT_EQ(room::current(), rank_room);
    const double score = global.collect;
    go("!");
    EXPECT_EQ(room::current(), tower_1);

    game::end();
    const Ini record(files::read("saveData1.ini").value_or(""));
    EXPECT_GT(score, 20000);
    EXPECT_EQ(record.real("Highscore", "entrance", 0), score);
    EXPECT_EQ(record.text("Ranks", "entrance", ""), "p");
    EXPECT_EQ(record.real("Secret", "entrance", 0), 3);
    EXPECT_EQ(record.real("Treasure", "entrance", 0), 1);
    EXPECT_EQ(record.real("Laps", "entrance", 0), 1);
    for (const char* topping : {"entrance1", "entrance2", "entrance3", "entrance4", "entrance5"})
        EXPECT_EQ(record.real("Toppin", topping, 0), 1) << topping;

    play_from();
    EXPECT_EQ(first<obj_startgate>()->highscore, score) << "the hub doesn't show it the next day";
}

}  // namespace

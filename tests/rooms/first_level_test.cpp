// What else there is to the first level, beside its run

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

TEST_F(FirstLevel, gives_its_best_rank_to_who_finds_everything_and_keeps_the_combo) {
    const LevelRun level = run_of("entrance");
    play_level("entrance");
    ASSERT_NO_FATAL_FAILURE(run(level.all));
    go(out_of_portal);
    ASSERT_NO_FATAL_FAILURE(run(level.home));
    const double score = global.collect;
    go("!");
    EXPECT_EQ(room::current(), tower_1);

    game::end();
    const Ini record(files::read("saveData1.ini").value_or(""));
    EXPECT_GT(score, 20000);
    EXPECT_EQ(record.real("Highscore", "entrance", 0), score);
    EXPECT_EQ(record.text("Ranks", "entrance", ""), "p");
    EXPECT_EQ(record.real("Laps", "entrance", 0), 1);

    play_from();
    EXPECT_EQ(first<obj_startgate>()->highscore, score) << "the hub doesn't show it the next day";
}

}  // namespace

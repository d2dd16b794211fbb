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

// Adds nothing to Route; a type of its own gives these tests their own suite name in gtest's list
// and filters.
struct FirstLevel : Route {};

// He has no wall run and no super jump. He hops up by platforms, and sends the rat ahead where blocks lie in
// a gap.
#define HOP "J10 3 J35 40 "
// The space at the end keeps the last step apart from the literal that follows: without it, L20
// and LA<1020 would run together as L20LA<1020.
#define UP_LEFT "J10 3 J15 LJ35 L20 "
#define UP_RIGHT "J10 3 J15 RJ35 R20 "
// One entry for each go() in the test below, in the order of the rooms. An entry may run over
// several source lines, since neighbouring literals join; only a comma ends it, and a lost comma
// would merge two rooms without a compile error.
const char* const on_the_rat[] = {
    "R>600 U!",
    "120 RA>1750 RAJ20 RA>3400 R>3560 60 " HOP HOP
    "J10 3 J^37 RJ30 30 RA>4500 RAJ10 RA3 RAJ30 RA>5760 RAJ20 RA!",
    "RA>2784 RAJ20 RA>3648 RAD20 R>4280 60 " HOP UP_RIGHT "RA>6400 RAJ20 RA!",
    "RA>1350 RAJ20 R>2230 60 " HOP UP_LEFT "LA<1020 LAJ20 LA<300 L<220 60 " HOP UP_RIGHT
    "RA>850 RAJ10 RA3 RAJ%14 RAJ_ RA!",
    "RA>1700 R>1850 60 J10 3 J20 D90 60 LA<700 L<600 60 J10 3 J20 D120 60 RA>1170 RAJ20 RA>2520 RAJ20 "
    "RA>3200 RAD!",
    "RA>1250 RAJ20 RA>2480 RAD>3300 RA>4000 RAJ20 RA>5650 RAJ15 RA!",
    "RA>1050 RAJ20 RA>3000 RAJ20 R>3450 60 " HOP HOP HOP UP_LEFT
    "LA<2450 LAD<2000 LA<1540 LAJ20 LA<500 LA_ 60 RA>1170 RAJ20 RA>1950 RAD>2300 RA!",
    "RA>2700 R>3050 60 " HOP HOP HOP HOP UP_RIGHT "RA>3650 RAK2 80 RA>3700 RAD>4300 RA>4500 60 RA!",
    "RA>1150 R>1370 60 " HOP UP_RIGHT "RA>3640 RAJ20 RA>5500 RAD>6350 RA>6500 60 RA!",
    "RA>780 RAJ20 RA>1800 RAD>2450 RA>2700 60 RA>4500 R>4690 60 " HOP UP_LEFT
    "LA<2350 L<2150 60 " HOP UP_RIGHT "RA>4500 R>4690 60 " HOP UP_RIGHT "RA!",
    "RA>560 RAJ20 RA>2100 RAJ10 RA3 RAJ%51 40 RJ10 R3 RJ%30 40 LJ10 L3 LJ%13 LA<1200 LAJ20 LA<300 LA30 "
    "RA>700 RAJ20 RA>1500 30 L40 J10 3 J20 D200 60 LA<1150 LAJ20 LA<720 L<522 60 J10 L3 LJ40 LA!",
    "LA<4900 LA<4010 LAJ20 LA<2900 L<2700 60 " UP_LEFT "LA<2200 L<2130 60 " HOP UP_LEFT "LA<1950 LAJ20 LA!",
    "LA<6000 LAJ20 LA<5300 LAJ20 LA<4700 60 " HOP UP_LEFT "LA<4200 LAJ20 LA<2060 LAJ10 LA3 LAJ30 LA!",
    "LA<4600 LAJ10 LA3 LAJ30 LA<4290 L<4160 60 R>4110 30 U!",
    "60 R>760 60 " UP_RIGHT "R>930 120 L<230 U!",
    "60 LA<3350 LAJ20 LA20 60 J10 3 J20 D120 60 LA<2700 LAJ20 LA<880 L<700 60 " UP_LEFT "LA!",
    "LA<3900 LAJ10 LA3 LAJ30 LA<1900 LAJ20 LA<1110 LAJ20 LA!",
    "LA<4750 LAJ20 LA<3500 LAJ20 LA<2250 LAJ20 LA<900 LAD<590 LA<300 L<220 60 " HOP HOP UP_RIGHT
    "RA>3100 R>3290 60 " HOP HOP UP_LEFT "LA<2980 LAJ20 LA<1990 LAJ20 LA<1180 LAJ20 LA<780 LAD<480 LA!",
    "LA<4500 LAJ20 LA<3500 L<3380 60 " HOP UP_LEFT "LA<2600 L<2500 60 " UP_LEFT "LA<1700 LAJ20 LA<160 LAD!",
    "LA<3150 LAJ20 LA^30 LA<2530 LAJ20 LA<1300 LAJ20 LA!",
    "LA<1250 20 J3 D150 60 LA<760 L<620 60 J10 L3 LJ40 LA!",
    "LA<7776 LAJ20 LA<7072 LAJ20 L<5480 60 " UP_LEFT "L<4250 60 LJ10 L3 LJ35 LA<3232 LAJ20 LA!",
    "LA<6272 LJ20 L<5860 60 " UP_LEFT "LA<4928 LAJ20 LA<3000 LAJ15 LA<2100 LAJ20 LA<300 U!",
};

// The rat is looked for after each entry, so a failure shows up at the room in which it was lost.
// A fatal failure in go() ends the test, because the next entry would start from the wrong place.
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
    // The timer is made by hand and the fill put at 0, so the test needn't play as far as an
    // escape. Both room changes are awaited in turn: first timesuproom, then tower_1.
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
    // Noted before the last step, to be compared with the file and the gate once this game has
    // ended.
    const double score = global.collect;
    go("!");
    EXPECT_EQ(room::current(), tower_1);

    // The game ends before the file is read, so these values come from what was saved. Without a
    // file the Ini is empty, and the defaults miss the expected score and rank.
    game::end();
    const Ini record(files::read("saveData1.ini").value_or(""));
    EXPECT_GT(score, 20000);
    EXPECT_EQ(record.real("Highscore", "entrance", 0), score);
    EXPECT_EQ(record.text("Ranks", "entrance", ""), "p");
    EXPECT_EQ(record.real("Laps", "entrance", 0), 1);

    // A new start after the end of the game: what the gate shows must have come through the save.
    play_from();
    EXPECT_EQ(first<obj_startgate>()->highscore, score) << "the hub doesn't show it the next day";
}

}  // namespace

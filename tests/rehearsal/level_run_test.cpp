// Plays each level as its run.txt says, from the gate to the rank.

#include "game/rehearsal/level_run.h"

#include <sstream>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "runtime/data_folder.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "tests/route.h"

namespace {

// The level and its facts are found while the fixture is made, before SetUp, which can therefore
// check the lists before anything is played.
struct Run : Route, testing::WithParamInterface<std::string> {
    void SetUp() override {
        // An empty home list is allowed in a level without a pillar, where nobody has to run back;
        // the other two must hold something. The comparison is one of addresses, so list() has to
        // hand out the member itself. A failure here keeps the test's body from running.
        for (const char* list : {"in", "home", "all"})
            ASSERT_FALSE(level.list(list)->empty() && (facts.pillars > 0 || level.list(list) != &level.home))
                << level.file << ": the list " << list << " is missing";
        play_level(GetParam());
    }
    LevelRun level = run_of(GetParam());
    const LevelFacts& facts = *level_named(GetParam());
};
INSTANTIATE_TEST_SUITE_P(Levels, Run, testing::ValuesIn(levels_with_run()),
                         [](const auto& level) { return level.param; });

TEST_P(Run, leads_to_the_pillar_and_home) {
    ASSERT_NO_FATAL_FAILURE(run(level.in));
    if (facts.pillars == 0) {
        EXPECT_EQ(room::current(), rank_room);
        return;
    }
    ASSERT_TRUE(global.panic) << "the pillar stands";

    const double time = global.fill;
    double left = time;
    // Notes the clock after each frame until the rank room is reached, so that left keeps its last
    // value from the level. It refers to variables of this test.
    hands.after_frame = [&] {
        if (room::current() != rank_room) left = global.fill;
    };
    ASSERT_NO_FATAL_FAILURE(run(level.home));
    EXPECT_EQ(room::current(), rank_room);
    // The share of the time that the way home took: from 1000 down to 700 is 0.3, which passes.
    // Below 0.4 a second run of the same length still leaves more than a fifth; at 0.5 it would
    // leave nothing.
    const double lap = (time - left) / time;
    EXPECT_GT(lap, 0.1) << "the clock means nothing";
    const bool only_home = facts.toppings == 0;  // a level that is nothing but the way out
    EXPECT_LT(lap, only_home ? 0.5 : 0.4) << "nobody could take a second lap, or be late";
}

TEST_P(Run, finds_everything_and_gets_the_best_rank_after_a_second_lap) {
    ASSERT_NO_FATAL_FAILURE(run(level.all));
    // The list may end at the rank or before it. In the second case the way home is played from
    // the portal, with the same list as in the other test.
    if (room::current() != rank_room) {
        EXPECT_TRUE(global.lap) << "this list ends in the lap portal, if there is one";
        go(out_of_portal);
        ASSERT_NO_FATAL_FAILURE(run(level.home));
    }
    ASSERT_EQ(room::current(), rank_room);
    EXPECT_FALSE(global.combodropped) << "--combo " << level.level << " tells where";
    go("!");

    game::end();
    // Looks at the file, not at the globals, so the game has to be ended first. Without a file the
    // record is empty, and the comparisons below fail instead of the reading.
    const Ini record(files::read("saveData1.ini").value_or(""));
    const std::string& key = level.level;
    const std::string rank = record.text("Ranks", key, "");
    // A P asks for three secrets, a treasure and a second lap, which not every level has.
    const bool can_be_perfect = (facts.secrets == 3 && facts.treasures > 0) || level.level == "exit";
    EXPECT_EQ(rank, can_be_perfect ? "p" : "s") << "with " << record.real("Highscore", key, 0);
    EXPECT_EQ(record.real("Secret", key, 0), facts.secrets);
    EXPECT_EQ(record.real("Treasure", key, 0), facts.treasures);
    int toppings = 0;
    // The keys are the level's name with a digit behind it, such as exit1 to exit5.
    for (char topping = '1'; topping <= '5'; ++topping)
        toppings += int(record.real("Toppin", key + topping, 0));
    EXPECT_EQ(toppings, facts.toppings);
}

TEST(LevelRun, says_where_a_line_is_wrong) {
    room::load_folder(data_folder());  // or it knows no room
    constexpr struct {
        const char *text, *complaint;
    } files[] = {{"in\nnowhere_1 R20", "x/run.txt:2: there is no room nowhere_1"},
                 {"# a\nruin_1 R20", "x/run.txt:2: a list begins"},
                 {"in\nruin_1 R20\n  RX5", "x/run.txt:3: \"RX5\""},
                 {"in\nruin_1 R", "x/run.txt:2: \"R\""},
                 {"in\nruin_1 R>", "x/run.txt:2: \"R>\""},
                 {"in\nruin_1 R!5", "x/run.txt:2: \"R!5\""}};
    for (const auto& [text, complaint] : files) {
        std::istringstream file(text);
        try {
            read_level_run(file, "x", "x/run.txt");
            ADD_FAILURE() << text;
        } catch (const std::invalid_argument& wrong) {
            // With position 0, rfind tells whether the message begins with the complaint; it may
            // say more after that.
            EXPECT_EQ(std::string(wrong.what()).rfind(complaint, 0), 0u) << wrong.what();
        }
    }
}

}  // namespace

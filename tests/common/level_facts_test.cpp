/*
 * Feeds read_level_facts a short text and then looks up what it stored for the level and its
 * rooms. Good lines come first and faulty ones after them, so a faulty line that was accepted
 * would overwrite a known value. Complaints go to stderr, which is captured only around the
 * reading.
 */
#include "game/common/level_facts.h"

#include <gtest/gtest.h>

#include <sstream>

namespace {

TEST(LevelFacts, are_read_line_by_line_and_slips_are_left_out) {
    std::istringstream text(R"(# a comment
title TWO WORDS
gate test_hub B
holds toppings 4 secrets 0
srank test_facts_1 1000
escape test_facts_2 2:05
music test_facts_1 one two goes_on
dark test_facts_*
guards test_facts_2 test_facts_3
srank test_facts_1 many
escape test_facts_2 205
music test_facts_1 alone
holds toppings 4 friends 1
)");
    testing::internal::CaptureStderr();
    read_level_facts(text, "some.txt", "test_facts");
    const std::string said = testing::internal::GetCapturedStderr();
    for (const char* line : {"some.txt:10", "some.txt:11", "some.txt:12", "some.txt:13"})
        EXPECT_NE(said.find(line), said.npos) << line;
    EXPECT_EQ(said.find("some.txt:9"), said.npos);

    const LevelFacts* level = level_named("test_facts");
    ASSERT_TRUE(level);
    EXPECT_EQ(level->title, "TWO WORDS");
    EXPECT_EQ(level->gate_room, "test_hub");
    EXPECT_EQ(level->toppings, 4);
    EXPECT_EQ(level->secrets, 0);
    // Never mentioned in the text: 1 is what a level has by itself, as 333 below is for
    // escape_seconds.
    EXPECT_EQ(level->treasures, 1);
    const RoomFacts &first = facts_of(Room("test_facts_1")), &second = facts_of(Room("test_facts_2"));
    EXPECT_EQ(first.srank, 1000);
    EXPECT_EQ(first.music, Sound("mu_one"));
    EXPECT_TRUE(first.music_goes_on);
    EXPECT_EQ(first.escape_seconds, 333);
    // 2:05 is 2 * 60 + 5 = 125; the later 205 without a colon has changed nothing.
    EXPECT_EQ(second.escape_seconds, 125);
    EXPECT_TRUE(first.dark && second.dark && !first.guards && second.guards);
    EXPECT_FALSE(facts_of(Room("test_other")).dark);
}

}  // namespace

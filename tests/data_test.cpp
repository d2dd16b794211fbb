// What designers and painters write down: nobody overwrites anybody, and there is no line that can't be used.

#include <gtest/gtest.h>

#include <fstream>
#include <set>

#include "game/assets.h"
#include "game/common/level_facts.h"
#include "runtime/data_files.h"
#include "runtime/data_folder.h"
#include "runtime/kind.h"
#include "runtime/room.h"

namespace {

TEST(Data, says_each_thing_once_and_can_all_be_used) {
    // Loading reports each slip on stderr, so the one comparison with an empty text below covers
    // assets, worlds and rooms together, and a failure prints the complaints themselves.
    testing::internal::CaptureStderr();
    load_assets();
    all_worlds();
    for (Room room : room::all())
        if (!room::file(room).empty()) room::load(room::file(room));
    EXPECT_EQ(testing::internal::GetCapturedStderr(), "");

    std::set<std::string_view> kinds;
    // insert() gives false in second when the name is already in the set, so two kinds of one name
    // fail with that name.
    for (Kind kind : all_kinds()) EXPECT_TRUE(kinds.insert(kind->name).second) << kind->name;
}

TEST(Data, keeps_the_first_of_two_things_with_one_name) {
    Descriptions described;
    testing::internal::CaptureStderr();
    EXPECT_TRUE(described.is_first("spr_column", "ruin/sprites.txt:4"));
    EXPECT_TRUE(described.is_first("spr_crack", "ruin/sprites.txt:5"));
    EXPECT_FALSE(described.is_first("spr_column", "temple/sprites.txt:7"));
    // The complaint has to name both places, the first and the repeated one, so that whoever wrote
    // them can find the clash.
    const std::string said = testing::internal::GetCapturedStderr();
    EXPECT_NE(said.find("ruin/sprites.txt:4"), said.npos);
    EXPECT_NE(said.find("temple/sprites.txt:7"), said.npos);
}

}  // namespace

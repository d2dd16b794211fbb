/*
 * Checks on a real temporary folder tree that a search for files by their ending goes on past a
 * subfolder it may not open, and names that folder on standard error.
 */
#include "runtime/data_files.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <fstream>

namespace {

namespace fs = std::filesystem;

TEST(DataFiles, are_found_beside_a_locked_folder_which_gets_a_line_in_the_log) {
    const fs::path folder = fs::temp_directory_path() / ("vornhald_data_" + std::to_string(getpid()));
    fs::create_directories(folder / "locked");
    fs::create_directories(folder / "open");
    std::ofstream(folder / "open" / "a.txt") << "there";
    fs::permissions(folder / "locked", fs::perms::none);
    const uid_t user = geteuid();
    constexpr uid_t anybody = 65534;  // nothing is locked to root
    EXPECT_EQ(seteuid(user == 0 ? anybody : user), 0);
    testing::internal::CaptureStderr();
    std::vector<fs::path> found;
    EXPECT_NO_THROW(found = files_below(folder, ".txt"));
    EXPECT_NE(testing::internal::GetCapturedStderr().find("locked can't be read"), std::string::npos);
    EXPECT_EQ(found, std::vector{folder / "open" / "a.txt"});
    EXPECT_EQ(seteuid(user), 0);
    // Emptying the folder needs the right to list it, and only its owner or root can give that
    // back, so the user is restored first.
    fs::permissions(folder / "locked", fs::perms::owner_all);
    fs::remove_all(folder);
}

}  // namespace

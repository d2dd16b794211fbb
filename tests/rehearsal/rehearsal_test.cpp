// Whoever draws a room tries it from one of its doors

#include "game/rehearsal/rehearsal.h"

#include <cstdio>
#include <stdexcept>
#include <string>

#include "game/player/obj_player.h"
#include "runtime/game.h"
#include "runtime/room.h"
#include "tests/play.h"

namespace {

// What it says about the first frames behind the door
std::string first_frames(const std::string& letter, const std::string& way) {
    // Enters the room a second time, now by the door with this letter, and lets three frames pass
    // before the way is rehearsed. What it prints is the result.
    player1().journey.targetDoor = letter;
    room::go_to(room::current());
    for (int settle = 0; settle < 3; ++settle) game::step();
    testing::internal::CaptureStdout();
    Rehearsal wishes;
    wishes.way = way;
    EXPECT_TRUE(rehearse_here("in", wishes));
    std::fflush(stdout);
    return testing::internal::GetCapturedStdout();
}

TEST_F(Play, a_way_from_a_hallway_begins_at_a_run_into_the_room) {
    // Both hallways lead to this room, so it is added before the hall is entered.
    room::add(read_room("map\n####\n#  #\n####\nthings\n", "test_next"));
    const std::string air(30, ' '), floor(32, '#');
    std::string hall;
    // A row has 1 + 30 + 1 = 32 cells, as wide as the floor. Markers B and C stand in the first
    // and the last column, at 0 and 31 * 32 = 992, where the hallways are.
    for (int row = 0; row < 5; ++row) hall += "<" + air + ">\n";
    enter(
        floor + "\n" + hall + floor +
        "\nthings\n< obj_hallway 32,0 scale -1,1 joined targetRoom=test_next\n"
        "> obj_hallway joined targetRoom=test_next\nobj_doorA 480,128\nobj_doorB 0,128\nobj_doorC 992,128\n");
    const std::string from_left = first_frames("B", "RA5"), from_right = first_frames("C", "LA5");
    // The blank before 12 matters: without it, -12 would be found as well, and a run to the wrong
    // side would pass.
    EXPECT_NE(from_left.find(" 12,"), from_left.npos) << from_left;
    EXPECT_NE(from_right.find("-12,"), from_right.npos) << from_right;
}

TEST_F(Play, a_way_whose_pictures_nobody_gets_has_not_worked) {
    enter("####\n#A #\n####");
    Rehearsal wishes;
    wishes.way = "R5";
    // /dev/null is no folder, so nothing can be written below it, whatever rights the test runs
    // with.
    wishes.picture = "/dev/null/last.png";
    testing::internal::CaptureStdout();
    EXPECT_FALSE(rehearse_here("", wishes));
    std::fflush(stdout);
    const std::string said = testing::internal::GetCapturedStdout();
    EXPECT_NE(said.find("/dev/null/last.png can't be written"), said.npos) << said;
    wishes.pictures = "/dev/null/folder";
    // A folder that can't be had is an exception, while a single picture that can't be written is
    // told and makes the result false.
    EXPECT_THROW(rehearse_here("", wishes), std::invalid_argument);
}

}  // namespace

#include "game/common/global.h"
#include "tests/play.h"

namespace {

using Museum = Play;

// Also who has found another way to its treasure than past the alarm
TEST_F(Museum, lets_everybody_out_when_the_alarm_goes) {
    play_from();
    for (const bool escape : {false, true}) {
        global.panic = escape;
        player().journey.targetDoor = "C";
        room::go_to(Room("floor5_room9"));
        frames(3);
        const auto is_out = [] { return room::current() == Room("floor5_room8"); };
        hold(left);
        for (int jumps = 0; jumps < 20 && !is_out(); ++jumps) {  // over what has toppled
            hold(jump);
            frames_until(is_out, 15);
            release(jump);
            frames_until(is_out, 30);
        }
        EXPECT_EQ(is_out(), escape);
        release(left);
    }
}

}  // namespace

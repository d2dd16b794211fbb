/*
 * Draws two small rooms from text, one in order and one with three faults, and checks what
 * rooms_keep_still prints and returns for them.
 */
#include "game/rehearsal/still.h"

#include "game/common/rooms.h"
#include "tests/play.h"

namespace {

std::string said_of(const char* map) {
    room::add(read_room(map, "test_still"));
    testing::internal::CaptureStdout();
    const bool keeps_still = rooms_keep_still("test_still");
    const std::string said = testing::internal::GetCapturedStdout();
    // Result and words have to agree: true goes with the bare summary, false with anything else.
    EXPECT_EQ(keeps_still, said == "1 rooms looked at\n") << said;
    return said;
}

TEST_F(Play, a_room_keeps_still_if_nobody_dies_and_all_can_be_found) {
    play_from();
    EXPECT_EQ(said_of(R"(room test_still
map
##########
#        #
#        #
#A  e  P #
##########
things
A obj_doorA 0,-64
e obj_cheeseslime
P obj_secretportal
)"),
              "1 rooms looked at\n");
    // The slime is walled in on all sides. The portal stands in column 4 of row 1 and is moved
    // down by 32, hence 128,64 below.
    const std::string said = said_of(R"(room test_still
tiles Tiles_9 depth=98 set=spr_tiles
0 0 0 0 0 0 0 0
0 0 0 0 0 0 0 0
0 0 0 0 0 0 0 0
0 0 0 0 0 0 0 0
end
map
##########
#A  P    #
#        #
#        ##########
#        ###e######
###################
things
A obj_doorA
e obj_cheeseslime
P obj_secretportal 0,32
)");
    EXPECT_NE(said.find("test_still: obj_cheeseslime at"), said.npos) << said;
    EXPECT_NE(said.find("test_still: a combo begins"), said.npos) << said;
    EXPECT_NE(said.find("test_still: obj_secretportal at 128,64 lies behind the layer Tiles_9"), said.npos)
        << said;
}

}  // namespace

/*
 * Turns the escape on by hand and checks that it outlasts strongcold_9 but ends in
 * strongcold_treasure.
 */
#include "game/common/global.h"
#include "tests/play.h"

namespace {

TEST_F(Play, the_treasure_of_strongcold_ends_the_escape) {
    play_from(Room("strongcold_10"));
    global.panic = true;
    room::go_to(Room("strongcold_9"));
    frames(2);
    EXPECT_TRUE(global.panic);
    room::go_to(Room("strongcold_treasure"));
    frames(2);
    EXPECT_FALSE(global.panic);
}

}  // namespace

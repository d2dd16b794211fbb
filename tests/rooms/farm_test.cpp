// Burning hay throws players onto the farm's plane, and hens carry them over its vineyard. The V character
// takes no hen, is only hurt by fire, and climbs.

#include "game/player/character.h"
#include "tests/route.h"

namespace {

struct Farm : Route {
    void stand_at(double x, double y) {
        player().x = x;
        player().y = y;
    }
};

TEST_F(Farm, keeps_nobody_whom_hay_only_hurts) {
    play_from(Room("farm_4b"));
    play_as("V");
    go("60");
    stand_at(3780, 1362);
    go("30 RJ20 R_ 10 LJ20 L_ 10 RJ20 R_ 10 LJ20 L_ 10 RJ20 R_ 10 RJ20 R!");
    ASSERT_EQ(room::current().name(), "farm_5");

    go("R>780 RJ12 R_ R>955 RJ24 R_ R>4460 10 U^40 R!");  // over the burning cart
    EXPECT_EQ(room::current().name(), "farm_6");
}

}  // namespace

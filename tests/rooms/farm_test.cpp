// Burning hay throws players out of the farm's pits. The V character is only hurt by it, and climbs.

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
    stand_at(3535, 786);
    go("30 RJ20 R5 _ 10 LJ20 L20 _ L<3300 RA>3480 RAJ25 R_ 60 J20 _ 10 RJ20 R!");
    ASSERT_EQ(room::current().name(), "farm_5");

    stand_at(1650, 1298);
    go("60 J20 _ 10 J20 _ 10 J20 _ 10 RJ20 R10 _");
    EXPECT_GT(player().x, 1760) << "between the first two stacks";
    stand_at(2690, 1298);
    go("60 J20 _ 10 J20 _ 10 J20 _ 10 J20 _ 10 RJ20 R10 _");
    EXPECT_GT(player().x, 2780) << "between the last two";
    stand_at(3345, 1298);
    go("60 J20 _ 10 J20 _ 10 J20 _ 10 J20 _ 10 J20 _ 10 RJ20 R!");
    EXPECT_EQ(room::current().name(), "farm_6");
}

}  // namespace

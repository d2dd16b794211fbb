/*
 * Checks that an order text gives numbers to rooms that have not been added yet, and that these
 * numbers outlast later additions and a second text.
 */
#include <gtest/gtest.h>

#include "runtime/room.h"

namespace {

TEST(RoomOrder, numbers_rooms_before_they_are_drawn) {
    const Room first("test_order_1"), second("test_order_2"), third("test_order_3"), new_one("test_order_4");
    // The number belongs to the first name of its line and counts up along it, so test_order_2
    // gets 5001.
    room::read_order("# a remark\n5000 test_order_1 test_order_2  # two\n\n5010 test_order_3\n");
    EXPECT_EQ(room::number(first), 5000);
    EXPECT_EQ(room::number(second), 5001);
    EXPECT_EQ(room::number(third), 5010);
    EXPECT_EQ(room::by_number(5010), third);
    EXPECT_FALSE(room::by_number(5005));
    EXPECT_TRUE(room::find("test_order_2"));
    EXPECT_FALSE(room::exists(second)) << "nobody can go there yet";

    room::add(read_room("room test_order_2\nsize 64x64\n"));
    room::add(read_room("room test_order_4\nsize 64x64\n"));
    EXPECT_TRUE(room::exists(second));
    EXPECT_EQ(room::number(second), 5001);
    EXPECT_EQ(room::number(new_one), 5011) << "behind all others";

    // 5001 is taken and test_order_1 already has 5000, so both stay as they were.
    room::read_order("5001 test_order_5\n5020 test_order_1\ntest_order_6\n6000000 test_order_7");
    EXPECT_EQ(room::by_number(5001), second) << "the first to have a number keeps it";
    EXPECT_EQ(room::number(first), 5000);
    EXPECT_FALSE(room::find("test_order_6"));
    EXPECT_FALSE(room::find("test_order_7"));
}

}  // namespace

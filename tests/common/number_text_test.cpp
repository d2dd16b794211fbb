/*
 * Shows that whole() drops fractions and caps huge numbers at 9e18.
 */
#include "game/common/number_text.h"

#include <gtest/gtest.h>

namespace {

TEST(NumberText, has_whole_numbers_of_any_size) {
    EXPECT_EQ(whole(1250.9), "1250");
    EXPECT_EQ(whole(1e300), "9000000000000000000");
}

}  // namespace

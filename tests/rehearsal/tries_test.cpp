#include "game/rehearsal/tries.h"

#include <gtest/gtest.h>
#include <unistd.h>

namespace {

TEST(Tries, that_break_off_are_told_from_those_with_little_to_say) {
    EXPECT_TRUE(listen_to(start_try([](FILE*) {})).all);
    const Said half = listen_to(start_try([](FILE* say) {
        std::fputs("half", say);
        std::fflush(say);
        _exit(1);
    }));
    EXPECT_EQ(half.words, "half");
    EXPECT_FALSE(half.all);
}

}  // namespace

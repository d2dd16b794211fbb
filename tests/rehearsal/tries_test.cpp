/*
 * Starts tries that run as processes of their own and listens to what they say, both when one
 * breaks off and when more are started than there are cores.
 */
#include "game/rehearsal/tries.h"

#include <gtest/gtest.h>
#include <sys/mman.h>
#include <unistd.h>

#include <atomic>
#include <vector>

namespace {

TEST(Tries, that_break_off_are_told_from_those_with_little_to_say) {
    EXPECT_TRUE(listen_to(start_try([](FILE*) {})).all);
    const Said half = listen_to(start_try([](FILE* say) {
        std::fputs("half", say);
        // _exit doesn't flush, so without this the word would be lost.
        std::fflush(say);
        _exit(1);
    }));
    EXPECT_EQ(half.words, "half");
    EXPECT_FALSE(half.all);
}

TEST(Tries, keep_to_the_cores_and_never_wait_for_each_other) {
    // An ordinary counter would be copied into each process; this one is shared by them.
    void* shared = mmap(nullptr, sizeof(int), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
    ASSERT_NE(shared, MAP_FAILED);
    auto& running = *new (shared) std::atomic<int>(0);
    const std::string much(200'000, '.');  // more than a pipe holds
    std::vector<Try> tries;
    for (int i = 0; i < 3 * cores(); ++i)
        tries.push_back(start_try([&](FILE* say) {
            const bool too_many = ++running > cores();
            // An inner try must not wait for a free core: with outer ones on all of them, neither
            // would ever end.
            const Said inner = listen_to(start_try([&](FILE* tell) { std::fputs(much.c_str(), tell); }));
            std::fputs(too_many ? "too many" : inner.words.c_str(), say);
            --running;
        }));
    for (const Try& each : tries) EXPECT_TRUE(listen_to(each).words == much);
    munmap(shared, sizeof(int));
}

}  // namespace

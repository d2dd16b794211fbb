/*
 * Runs work in forked copies of the process and brings back what they write. start_try puts the
 * reading end of a pipe into heard, hear empties whichever pipes have something, and listen_to
 * waits for one try and takes it out again. Each try that has begun needs one listen_to, which
 * closes its pipe and collects the process.
 */
#include "game/rehearsal/tries.h"

#include <algorithm>
#include <functional>
#include <thread>
#include <utility>
#include <vector>

#include <poll.h>
#include <sys/wait.h>
#include <unistd.h>

#include "runtime/files.h"

namespace {

// What the tries of this process have said before it listened to them
struct Heard {
    int pipe;
    std::string words;
    bool ended = false;
};
std::vector<Heard> heard;

// Waits until one of them says something, or ends. None may wait for ever with a full pipe.
void hear() {
    std::vector<pollfd> pipes;
    // poll skips a descriptor of -1, so pipes and heard keep the same indices. At least one try
    // must still be open, or poll would wait for ever.
    for (const Heard& each : heard) pipes.push_back({each.ended ? -1 : each.pipe, POLLIN, 0});
    poll(pipes.data(), pipes.size(), -1);
    for (std::size_t i = 0; i < heard.size(); ++i) {
        if (pipes[i].revents == 0) continue;
        char part[65536];
        const ssize_t size = read(heard[i].pipe, part, sizeof part);
        if (size > 0)
            heard[i].words.append(part, std::size_t(size));
        else
            heard[i].ended = true;
    }
}

}  // namespace

Try start_try(const std::function<void(FILE* say)>& work) {
    while (std::ranges::count(heard, false, &Heard::ended) >= cores()) hear();
    int ends[2];
    if (pipe(ends) != 0) return {-1, -1};
    files::finish_all();  // only this thread goes on in there
    // What is still in a buffer would be copied by the fork and could be written twice.
    std::fflush(nullptr);
    const pid_t process = fork();
    if (process == 0) {
        close(ends[0]);
        // The parent's tries aren't this process's own: they would count against its cores, and it
        // would wait for them.
        heard.clear();
        FILE* say = fdopen(ends[1], "w");
        for (FILE* noise : {stdout, stderr})
            if (!std::freopen("/dev/null", "w", noise)) _exit(1);
        work(say);
        std::fflush(say);
        // Leaves without the exit handlers and static destructors, which belong to the parent.
        _exit(0);
    }
    // As long as the parent held this end open, read would not come to the end of the pipe.
    close(ends[1]);
    heard.push_back({ends[0], "", false});
    return {ends[0], process};
}

Said listen_to(Try started) {
    const auto mine = std::ranges::find(heard, started.pipe, &Heard::pipe);
    if (mine == heard.end()) return {};  // it never began
    while (!mine->ended) hear();
    Said said{std::move(mine->words), false};
    heard.erase(mine);
    close(started.pipe);
    int end = 0;
    // 0 means that it left by _exit(0): neither a signal nor another exit code.
    said.all = started.process > 0 && waitpid(started.process, &end, 0) == started.process && end == 0;
    return said;
}

int cores() { return std::max(1, int(std::thread::hardware_concurrency())); }

std::string on_all_cores(std::size_t pieces, const std::function<void(std::size_t piece, FILE* say)>& work) {
    const auto count = std::size_t(cores());
    std::vector<Try> shares;
    for (std::size_t core = 0; core < count; ++core)
        shares.push_back(start_try([&](FILE* say) {
            // With 4 cores and 10 pieces, core 1 does 1, 5 and 9. The words are put together by
            // core, whichever ends first.
            for (std::size_t i = core; i < pieces; i += count) work(i, say);
        }));
    std::string all;
    for (const Try& share : shares) {
        const Said said = listen_to(share);
        all += said.words + (said.all ? "" : "and others, which broke off\n");
    }
    return all;
}

#include "game/rehearsal/tries.h"

#include <algorithm>
#include <functional>
#include <thread>
#include <vector>

#include <sys/wait.h>
#include <unistd.h>

#include "runtime/files.h"

Try start_try(const std::function<void(FILE* say)>& work) {
    int ends[2];
    if (pipe(ends) != 0) return {-1, -1};
    files::finish_all();  // only this thread goes on in there
    std::fflush(nullptr);
    const pid_t process = fork();
    if (process == 0) {
        close(ends[0]);
        FILE* say = fdopen(ends[1], "w");
        for (FILE* noise : {stdout, stderr})
            if (!std::freopen("/dev/null", "w", noise)) _exit(1);
        work(say);
        std::fflush(say);
        _exit(0);
    }
    close(ends[1]);
    return {ends[0], process};
}

Said listen_to(Try started) {
    Said said{};
    char part[4096];
    for (ssize_t size; (size = read(started.pipe, part, sizeof part)) > 0;)
        said.words.append(part, std::size_t(size));
    close(started.pipe);
    int end = 0;
    said.all = started.process > 0 && waitpid(started.process, &end, 0) == started.process && end == 0;
    return said;
}

int cores() { return std::max(1, int(std::thread::hardware_concurrency())); }

std::string on_all_cores(std::size_t pieces, const std::function<void(std::size_t piece, FILE* say)>& work) {
    const auto count = std::size_t(cores());
    std::vector<Try> shares;
    for (std::size_t core = 0; core < count; ++core)
        shares.push_back(start_try([&](FILE* say) {
            for (std::size_t i = core; i < pieces; i += count) work(i, say);
        }));
    std::string all;
    for (const Try& share : shares) {
        const Said said = listen_to(share);
        all += said.words + (said.all ? "" : "and others, which broke off\n");
    }
    return all;
}

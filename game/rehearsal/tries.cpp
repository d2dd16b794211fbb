#include "game/rehearsal/tries.h"

#include <functional>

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

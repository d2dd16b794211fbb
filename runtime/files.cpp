/*
 * Keeps named texts in one folder, either at once or through a worker thread. A save writes beside
 * the file and swaps it in by renaming, and a load checks the text and falls back to the one
 * before. Requests run in the order they were started, and next_result hands out their answers and
 * logs what went wrong. Functions that work at once first wait for the queue and end the thread,
 * which is why the set of unread files needs no lock.
 */
#include "runtime/files.h"

#include <fcntl.h>
#include <pwd.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <condition_variable>
#include <cstdlib>
#include <deque>
#include <filesystem>
#include <mutex>
#include <set>
#include <system_error>
#include <thread>
#include <utility>
#include <vector>

#include "runtime/log.h"

namespace files {
namespace {

// What goes wrong on the way. The log belongs to the game's thread, so the worker hands its lines over.
using Trouble = std::vector<std::string>;

std::string reason(int error) { return std::generic_category().message(error); }

// Plain files. These return 0 or the system's error number.

int read_file(const std::string& path, std::string& text) {
    // On an error the text may hold only a part, so callers look at the result first. A read that
    // a signal broke off is tried again.
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0) return errno;
    text.clear();
    char piece[65536];
    ssize_t size = 0;
    while ((size = ::read(file, piece, sizeof piece)) > 0 || (size < 0 && errno == EINTR))
        if (size > 0) text.append(piece, static_cast<std::size_t>(size));
    // Taken before close, which may change errno.
    const int error = size < 0 ? errno : 0;
    close(file);
    return error;
}

int write_file(const std::string& path, std::string_view text) {
    const int file = open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
    if (file < 0) return errno;
    int error = 0;
    // The system may take only a part of the text; the rest goes in the next round.
    while (!text.empty() && !error) {
        const ssize_t size = ::write(file, text.data(), text.size());
        if (size >= 0)
            text.remove_prefix(static_cast<std::size_t>(size));
        else if (errno != EINTR)
            error = errno;
    }
    // The contents have to reach the disk before the file is renamed, or a power cut could leave
    // the final name on an incomplete text.
    if (!error && fsync(file) != 0) error = errno;
    if (close(file) != 0 && !error) error = errno;
    return error;
}

int move_file(const std::string& from, const std::string& to) {
    return rename(from.c_str(), to.c_str()) == 0 ? 0 : errno;
}

// "/a/b" gives "/a", "/a" gives "/" and "a" gives ".". "/" and "." are their own parents, which is
// where make_folder stops climbing.
std::string parent_of(const std::string& path) {
    const std::size_t slash = path.rfind('/');
    return slash == path.npos ? "." : slash == 0 ? "/" : path.substr(0, slash);
}

// A new or changed name is an entry in its folder, so the folder needs a flush of its own to make
// it last.
int flush_folder(const std::string& path) {
    const int folder = open(path.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    if (folder < 0) return errno;
    const int error = fsync(folder) == 0 || errno == EINVAL ? 0 : errno;  // EINVAL: this disk needs no flush
    close(folder);
    return error;
}

// Tries the folder itself first and climbs only while a parent is missing. For /h/a/b with only /h
// there, b fails, a is made, then b is tried again.
int make_folder(const std::string& path) {
    if (mkdir(path.c_str(), 0700) == 0) return flush_folder(parent_of(path));
    if (errno == EEXIST) return 0;
    if (errno != ENOENT || parent_of(path) == path) return errno;
    if (const int error = make_folder(parent_of(path))) return error;
    return mkdir(path.c_str(), 0700) == 0 ? flush_folder(parent_of(path)) : errno;
}

// A link counts even if it leads nowhere, and so does what can't be looked at: only a clear "no
// such file" makes a name free.
bool is_there(const std::string& path) {
    struct stat facts;
    return lstat(path.c_str(), &facts) == 0 || errno != ENOENT;
}

bool is_folder(const std::string& path) {
    struct stat facts;
    return stat(path.c_str(), &facts) == 0 && S_ISDIR(facts.st_mode);
}

// Files that are safe. Beside <name> there may be <name>.part, which is being written, and <name>.new, which
// is complete and about to take its place.

// Killed after any of these steps, the game finds a whole text when it starts again: the one before or the
// new one.
int replace(const std::string& path, std::string_view text, const std::string& present_goes_to) {
    const std::string part = path + ".part", complete = path + ".new";
    int error = write_file(part, text);
    if (!error) error = move_file(part, complete);
    if (error) {
        unlink(part.c_str());
        return error;
    }
    // There is nothing to move at the first save, so ENOENT is no failure. After another error the
    // present text is still in its place and the new one is dropped.
    error = move_file(path, present_goes_to);
    if (error && error != ENOENT) {
        unlink(complete.c_str());
        return error;
    }
    // If this fails, the new text stays as .new, and finish_cut_off_replace moves it in the next
    // time.
    error = move_file(complete, path);
    return error ? error : flush_folder(parent_of(path));
}

// A missing file with a .new beside it means that the two last renames were cut apart. Without a
// .new the move fails and changes nothing.
void finish_cut_off_replace(const std::string& path) {
    if (!is_there(path)) move_file(path + ".new", path);
}

// Counts on from .damaged to .damaged-2, .damaged-3 and so on, so that what was set aside earlier
// isn't replaced.
std::string free_name_for_damaged(const std::string& path) {
    std::string name = path + ".damaged";
    for (int number = 2; is_there(name); ++number) name = concat(path, ".damaged-", number);
    return name;
}

// Files that couldn't be read. They may hold a sound text, so a write sets them aside.
std::set<std::string>& unread() {
    static std::set<std::string> paths;
    return paths;
}

void set_aside(const std::string& path, int error, const std::string& place, Trouble& trouble) {
    if (error) unread().insert(path);
    trouble.push_back(error ? concat(path, " is damaged and can't be set aside: ", reason(error))
                            : concat(path, " is damaged, it is now ", place));
}

// Returns a sound text, the file's own or else the one in .old, and nothing if neither is sound. A
// missing file gives nothing without a look at .old.
std::optional<std::string> load(const std::string& path, Check is_sound, Trouble& trouble) {
    finish_cut_off_replace(path);
    std::string text;
    const int error = read_file(path, text);
    if (error == ENOENT) return std::nullopt;
    unread().erase(path);
    if (!error && is_sound(text)) return text;

    const std::string old = path + ".old";
    std::string old_text;
    const int old_error = read_file(old, old_text);
    const bool use_old = !old_error && is_sound(old_text);
    // An unsound .old is moved away, or a later save would rename the present file over it.
    if (!old_error && !use_old) {
        const std::string place = free_name_for_damaged(old);
        set_aside(old, move_file(old, place), place, trouble);
    }
    // A file that can't be read stays where it is, marked for the next save, even if .old stands
    // in for it now. One that was read but is unsound is set aside at once, and the text of .old
    // takes its place.
    if (error) {
        unread().insert(path);
        trouble.push_back(concat("can't read ", path, ": ", reason(error)));
    } else {
        const std::string place = free_name_for_damaged(path);
        set_aside(path, use_old ? replace(path, old_text, place) : move_file(path, place), place, trouble);
    }
    if (!use_old) return std::nullopt;
    trouble.push_back(concat("took ", old, " instead"));
    return old_text;
}

bool save(const std::string& path, std::string_view text, Trouble& trouble) {
    int error = make_folder(parent_of(path));
    if (!error) {
        // Takes in a .new that was left behind, so that its text becomes .old instead of being
        // overwritten.
        finish_cut_off_replace(path);
        // A doubtful file or a folder gets a name of its own, which leaves the last good .old
        // alone.
        const bool keep_apart = unread().contains(path) || is_folder(path);
        error = replace(path, text, keep_apart ? free_name_for_damaged(path) : path + ".old");
    }
    if (error)
        trouble.push_back(concat("can't write ", path, ": ", reason(error)));
    else
        unread().erase(path);
    return !error;
}

// The worker

struct Job {
    int request = 0;
    std::string path;          // none: the name was refused
    Check is_sound = nullptr;  // none: it is a save
    std::string text;
};

struct Answer {
    int request = 0;
    bool worked = false;
    std::string text;
    Trouble trouble;
};

// Runs on the worker's thread, so it only gathers its log lines in the answer. A refused name
// still gets one, as not worked, so that whoever started it hears back.
Answer do_job(const Job& job) {
    Answer answer{job.request, false, {}, {}};
    if (job.path.empty()) return answer;
    if (!job.is_sound) {
        answer.worked = save(job.path, job.text, answer.trouble);
    } else if (std::optional<std::string> text = load(job.path, job.is_sound, answer.trouble)) {
        answer.worked = true;
        answer.text = std::move(*text);
    }
    return answer;
}

class Worker {
  public:
    // The thread is started with the first job, and again after finish. Numbers begin at 1, so 0
    // is never a request.
    int start(Job job) {
        const std::lock_guard lock(mutex_);
        if (!thread_.joinable()) thread_ = std::jthread([this](std::stop_token stop) { work(stop); });
        job.request = ++requests_;
        jobs_.push_back(std::move(job));
        changed_.notify_all();
        return requests_;
    }

    // Ends the thread, too: a process that is forked now would lose it, and starts its own when it needs one.
    void finish() {
        {
            std::unique_lock lock(mutex_);
            changed_.wait(lock, [&] { return jobs_.empty(); });
        }
        // Asks the thread to stop and joins it. The lock has to be released before, as the thread
        // needs it to leave its wait. Afterwards the answers can be read without it; they stay for
        // next_result, without the lines logged here.
        thread_ = {};
        for (Answer& answer : answers_)  // there may be no next frame to say it in
            for (const std::string& line : std::exchange(answer.trouble, {})) log_line(line);
    }

    std::vector<Answer> take_answers() {
        const std::lock_guard lock(mutex_);
        return std::exchange(answers_, {});
    }

    bool idle() {
        const std::lock_guard lock(mutex_);
        return jobs_.empty() && answers_.empty();
    }

  private:
    void work(std::stop_token stop) {
        std::unique_lock lock(mutex_);
        // After a stop request the wait still gives true while jobs are left, so the thread ends
        // only with an empty queue.
        while (changed_.wait(lock, stop, [&] { return !jobs_.empty(); })) {
            // It stays in the queue until it is done, so that nobody thinks it is.
            const Job& job = jobs_.front();
            // Unlocked during the disk work, so that starting a job doesn't wait for it. The
            // reference stays valid, as push_back on a deque moves no elements and only this
            // thread pops.
            lock.unlock();
            Answer answer = do_job(job);
            lock.lock();
            answers_.push_back(std::move(answer));
            jobs_.pop_front();
            changed_.notify_all();
        }
    }

    std::mutex mutex_;
    std::condition_variable_any changed_;
    std::deque<Job> jobs_;
    std::vector<Answer> answers_;
    int requests_ = 0;
    std::jthread thread_;  // the last member: it ends, with all jobs done, before the others go
};

// Function statics are destroyed in the reverse order of their making. Jobs left at exit still use
// the set, so it is made first.
Worker& worker() {
    unread();  // has to outlive the worker
    static Worker only;
    return only;
}

// The answers of this frame
struct Frame {
    std::vector<Answer> answers;
    std::size_t handed_out = 0;
    bool over = true;
};
Frame frame;

// Names

std::string usual_folder() {
    // Only an absolute path counts, here and for HOME; a relative one would depend on where the
    // game was started.
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && data[0] == '/')
        return concat(data, "/vornhald");
    const char* home = std::getenv("HOME");
    if (!home || home[0] != '/') {
        const passwd* user = getpwuid(getuid());
        home = user ? user->pw_dir : "/tmp";
    }
#ifdef __APPLE__
    return concat(home, "/Library/Application Support/vornhald");
#else
    return concat(home, "/.local/share/vornhald");
#endif
}

std::string& current_folder() {
    static std::string path = usual_folder();
    return path;
}

// A slash would lead out of the folder, and a zero byte would end the path early for the system.
// The length 3 is given because the literal holds such a byte itself.
std::string path_of(std::string_view name) {  // empty: refused
    constexpr std::string_view not_in_names("/\\\0", 3);
    if (!name.empty() && name != "." && name != ".." && name.find_first_of(not_in_names) == name.npos)
        return concat(current_folder(), "/", name);
    log_line(concat("\"", name, "\" can't be the name of a file"));
    return "";
}

// What is done at once comes after all that was started before.
std::string settled_path_of(std::string_view name) {
    worker().finish();
    const std::string path = path_of(name);
    if (!path.empty()) finish_cut_off_replace(path);
    return path;
}

void say(const Trouble& trouble) {
    for (const std::string& line : trouble) log_line(line);
}

}  // namespace

std::string folder() { return current_folder(); }
void set_folder(const std::string& path) { current_folder() = path; }

// False only if the lock is held already; a claim that fails otherwise doesn't stop the game. The
// file stays open, as the lock goes with it. Call it once: a second call for the same folder would
// meet the first one's lock.
bool claim_folder() {
    std::error_code error;
    std::filesystem::create_directories(folder(), error);
    const int claim = open((folder() + "/in_use").c_str(), O_CREAT | O_RDWR | O_CLOEXEC, 0644);
    return claim < 0 || flock(claim, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK;
}

bool exists(std::string_view name) {
    const std::string path = settled_path_of(name);
    return !path.empty() && is_there(path);
}

bool remove(std::string_view name) {
    const std::string path = settled_path_of(name);
    if (path.empty()) return false;
    // If the file went first and the game were killed then, a .new left beside it would come back
    // as the file. A name that isn't there counts as removed.
    for (const char* ending : {".part", ".new", ".old", ""}) {  // itself last: until then nothing is removed
        const std::string file = path + ending;
        if (unlink(file.c_str()) == 0 || errno == ENOENT) continue;
        log_line(concat("can't remove ", file, ": ", reason(errno)));
        return false;
    }
    unread().erase(path);
    flush_folder(parent_of(path));
    return true;
}

// Returns the text as it is, without a check and without falling back to .old. A failure other
// than a missing file marks it, so that the next write sets it aside.
std::optional<std::string> read(std::string_view name) {
    const std::string path = settled_path_of(name);
    if (path.empty()) return std::nullopt;
    std::string text;
    const int error = read_file(path, text);
    if (!error) return text;
    if (error != ENOENT) {
        unread().insert(path);
        log_line(concat("can't read ", path, ": ", reason(error)));
    }
    return std::nullopt;
}

bool write(std::string_view name, std::string_view text) {
    const std::string path = settled_path_of(name);
    Trouble trouble;
    const bool worked = !path.empty() && save(path, text, trouble);
    say(trouble);
    return worked;
}

Ini read_ini(std::string_view name) {
    const std::string path = settled_path_of(name);
    if (path.empty()) return Ini();
    Trouble trouble;
    const std::optional<std::string> text = load(path, Ini::is_sound, trouble);
    say(trouble);
    return text ? Ini(*text) : Ini();
}

bool write_ini(std::string_view name, const Ini& ini) {
    const std::string text = ini.to_text();
    return write(name, text.empty() ? "\n" : text);  // an empty file would look damaged
}

// The path is settled now, so a later set_folder doesn't redirect the request. is_sound must not
// be null, which would make the job a save, and it is called on the worker's thread.
int start_load(std::string_view name, Check is_sound) {
    return worker().start({0, path_of(name), is_sound, {}});
}
int start_save(std::string_view name, std::string text) {
    return worker().start({0, path_of(name), nullptr, std::move(text)});
}

// Knows only the answers taken last; the reference holds until next_result takes the next ones. A
// save, a failed load or an unknown number gives an empty text.
const std::string& loaded_text(int request) {
    static const std::string none;
    for (const Answer& answer : frame.answers)
        if (answer.request == request) return answer.text;
    return none;
}

bool busy() { return !worker().idle() || frame.handed_out < frame.answers.size(); }
void finish_all() { worker().finish(); }

// To be called until it returns false. With two answers it gives true, true and false, and the
// call after that takes new ones from the worker.
bool next_result(Result& result) {
    // Only what was done when the frame began: an answer to what this frame starts belongs to a later one.
    if (std::exchange(frame.over, false)) frame = {worker().take_answers(), 0, false};
    if (frame.handed_out == frame.answers.size()) {
        frame.over = true;
        return false;
    }
    const Answer& answer = frame.answers[frame.handed_out++];
    say(answer.trouble);
    result = {answer.request, answer.worked};
    return true;
}

}  // namespace files

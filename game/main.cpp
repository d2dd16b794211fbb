// Opens the window and keeps the game going at sixty frames a second.

#include <chrono>
#include <cstdlib>
#include <cstring>
#include <string>
#include <thread>

#include "game/assets.h"
#include "game/common/rooms.h"
#include "runtime/audio.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/picture.h"
#include "runtime/random.h"
#include "runtime/window.h"

namespace {

using Clock = std::chrono::steady_clock;

constexpr std::chrono::nanoseconds frame_length{1'000'000'000 / game::frame_rate};
// A machine that is too slow gets a slower game, not an endless catching up.
constexpr int most_steps_at_once = 5;

// For developers and the checks of a change. A player needs none of them.
struct Wishes {
    long frames = 0;          // ends after so many; 0: the player ends it
    std::string picture;      // saves the last frame there
    Room room;                // begins there, not at the title
};

Wishes read_wishes(int count, char** words) {
    Wishes wishes;
    for (int i = 1; i + 1 < count; i += 2) {
        const std::string word = words[i];
        if (word == "--frames") wishes.frames = std::atol(words[i + 1]);
        if (word == "--picture") wishes.picture = words[i + 1];
        if (word == "--room") wishes.room = Room(words[i + 1]);
    }
    return wishes;
}

void play(const Wishes& wishes) {
    Clock::time_point due = Clock::now(), second = due;
    int drawn = 0;
    while (window::poll() && !game::quitting()) {
        // A machine that is late steps again before it draws.
        for (int steps = 0; steps < most_steps_at_once && Clock::now() >= due; ++steps) {
            game::step();
            due += frame_length;
            if (wishes.frames && long(game::frames()) >= wishes.frames) game::quit();
            if (game::quitting()) break;
        }
        if (Clock::now() > due + most_steps_at_once * frame_length) due = Clock::now();
        game::draw();
        ++drawn;
        if (Clock::now() - second > std::chrono::seconds(1)) {
            game::measure_frames_per_second(drawn /
                                            std::chrono::duration<double>(Clock::now() - second).count());
            second = Clock::now();
            drawn = 0;
        }
        std::this_thread::sleep_until(due);
    }
}

}  // namespace

int main(int count, char** words) {
    const Wishes wishes = read_wishes(count, words);
    load_assets();
    audio::open();
    chance.seed(std::uint64_t(Clock::now().time_since_epoch().count()));

    first_level = wishes.room;
    game::start(Loadiingroom);
    window::open("Vornhald");  // now that the settings say how large
    play(wishes);
    if (!wishes.picture.empty()) save_png(window::shot(), wishes.picture);

    game::end();
    audio::close();
    window::close();
}

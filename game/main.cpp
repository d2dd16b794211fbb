// Opens the window and keeps the game going at sixty frames a second.

#include <chrono>
#include <cstdio>
#include <stdexcept>
#include <string>
#include <string_view>
#include <thread>

#include "game/assets.h"
#include "game/beginning.h"
#include "game/command_line.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/devtools/room_watch.h"
#include "game/rehearsal/combo_watch.h"
#include "game/rehearsal/rehearsal.h"
#include "game/rehearsal/scout.h"
#include "game/rehearsal/steps.h"
#include "game/rehearsal/still.h"
#include "game/stand_ins/art/sheet.h"
#include "game/stand_ins/critic.h"
#include "runtime/audio.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/picture.h"
#include "runtime/random.h"
#include "runtime/window.h"

namespace {

using Clock = std::chrono::steady_clock;

// A whole number of nanoseconds: at sixty frames a second 16,666,666, the rest being dropped.
constexpr std::chrono::nanoseconds frame_length{1'000'000'000 / game::frame_rate};
// A machine that is too slow gets a slower game, not an endless catching up.
constexpr int most_steps_at_once = 5;

// False if no sprite matches or the file can't be written; main turns that into exit code 1.
bool save_sprites(const Wishes& wishes) {
    const Picture sheet = sprite_sheet(wishes.sprites);
    const std::string file = wishes.picture.empty() ? "sprites.png" : wishes.picture;
    const bool saved = !sheet.pixels.empty() && save_png(sheet, file);
    if (saved)
        std::printf("%s\n", file.c_str());
    else
        std::fprintf(stderr, "No sprite has \"%s\" in its name, or %s can't be written\n",
                     wishes.sprites.c_str(), file.c_str());
    return saved;
}

bool review_tunes(const std::string& word) {
    const std::string review = review_of_tunes(word);
    std::printf("%s", review.empty() ? "No music has that in its name\n" : review.c_str());
    return !review.empty();
}

bool rehearse(const Wishes& wishes) {
    const Rehearsal rehearsal{wishes.keys,  wishes.map,       wishes.picture, wishes.pictures,
                              wishes.every, wishes.character, wishes.partner};
    // The name of a level comes first, whatever room is given. Of the rest, a run without a place
    // goes to rehearse_run, and everything else starts in the room and is rehearsed there.
    if (level_named(wishes.run)) return rehearse_level(wishes.run, rehearsal);
    // The title screen counts as no room chosen, and such a run needs one.
    if (!wishes.run.empty() && wishes.room == Realtitlescreen)
        throw std::invalid_argument("--run wants a level, or in, home or all with a --room");
    if (!wishes.run.empty() && wishes.place.empty()) return rehearse_run(wishes.run, wishes.room, rehearsal);
    start_game(wishes.room);
    if (wishes.seed) repeated_chance.begin(*wishes.seed);
    take_place(wishes);
    return rehearse_here(wishes.run, rehearsal);
}

// Steps follow the clock and drawing follows the steps: due is when the next step should happen,
// and the loop sleeps until then.
void play(const Wishes& wishes) {
    Clock::time_point due = Clock::now(), second = due;
    int drawn = 0;
    textures::hurry(true);
    while (window::poll() && !game::quitting()) {
        // A machine that is late steps again before it draws.
        for (int steps = 0; steps < most_steps_at_once && Clock::now() >= due; ++steps) {
            game::step();
            // Counted on from the last due time and not from now, so that small delays are made up
            // for instead of adding up.
            due += frame_length;
            // Zero sets no limit.
            if (wishes.frames && long(game::frames()) >= wishes.frames) game::quit();
            if (game::quitting()) break;
        }
        // What five steps couldn't make up for is dropped if it is still more than five frames.
        // After a pause of 200 ms, twelve frames, five are stepped, seven remain, and the count
        // begins anew from now.
        if (Clock::now() > due + most_steps_at_once * frame_length) due = Clock::now();
        game::draw();
        ++drawn;
        // Divided by the time that really passed, as the second is over only at the first drawing
        // after it.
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

// The try covers the whole function, so unusable words on the command line end in code 2 wherever
// they are noticed. Code 1 means that the work itself failed, 0 that it went well.
int main(int count, char** words) try {
    if (count == 2 && std::string_view(words[1]) == "--help") {
        std::fputs(help_text, stdout);
        return 0;
    }
    const Wishes wishes = read_wishes(count, words);
    load_assets();
    if (!wishes.sprites.empty()) return save_sprites(wishes) ? 0 : 1;
    if (wishes.tunes) return review_tunes(*wishes.tunes) ? 0 : 1;
    // A plain "1" is handed on as an empty word; anything else goes through as it is. The same
    // holds for still below.
    if (!wishes.ways.empty()) return ways_still_lead(wishes.ways == "1" ? "" : wishes.ways) ? 0 : 1;
    if (!wishes.combo.empty()) {
        std::printf("%s", combo_of(run_of(wishes.combo)).c_str());
        return 0;
    }
    if (!wishes.still.empty()) return rooms_keep_still(wishes.still == "1" ? "" : wishes.still) ? 0 : 1;
    // Only now, as the jobs above don't use the room.
    if (!room::exists(wishes.room))
        throw std::invalid_argument(concat("there is no room ", wishes.room.name()));
    if (wishes.scout > 0) {
        scout(wishes.room, wishes.scout, wishes.character);
        return 0;
    }
    // Before the folder is claimed, so a rehearsal doesn't need the claim that a running game
    // holds.
    if (!wishes.keys.empty() || !wishes.run.empty()) return rehearse(wishes) ? 0 : 1;
    if (!files::claim_folder()) {
        window::announce("The game is running already.");
        return 1;
    }
    audio::open();
    // Without a seed of its own each start takes the clock's count, and so gets other chances.
    chance.seed(wishes.seed.value_or(std::uint64_t(Clock::now().time_since_epoch().count())));

    // Set before the start, which goes to the loading room and not to the wished one.
    first_level = wishes.room;
    game::start(Loadiingroom);
    bool worked = window::open("Vornhald");  // now that the settings say how large
    if (worked) {
        if (!wishes.place.empty() || !wishes.character.empty() || !wishes.story.empty() ||
            !wishes.map.empty() || wishes.escape)
            take_place(wishes);
        if (wishes.reload) instance_create<obj_roomwatch>(0, 0);
        if (!wishes.map.empty())
            worked = save_png(game::picture_of_room(), wishes.map);
        else
            play(wishes);
        // Taken after play has returned, while the window is still open: it shows the last
        // picture.
        if (!wishes.picture.empty()) worked &= save_png(window::shot(), wishes.picture);
    }

    // Also reached when the window didn't open; worked is false then, and the exit code 1.
    game::end();
    audio::close();
    window::close();
    return worked ? 0 : 1;
} catch (const std::invalid_argument& wrong) {
    std::fprintf(stderr, "%s\n", wrong.what());
    return 2;
}

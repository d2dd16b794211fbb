// Opens the window and keeps the game going at sixty frames a second.

#include <charconv>
#include <chrono>
#include <cstdio>
#include <optional>
#include <sstream>
#include <stdexcept>
#include <string>
#include <string_view>
#include <thread>
#include <vector>

#include "game/assets.h"
#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/devtools/room_watch.h"
#include "game/front_end/touch.h"
#include "game/hub/cutscenes/scene.h"
#include "game/player/character.h"
#include "game/player/obj_player.h"
#include "game/progression/doors.h"
#include "game/progression/save/save_system.h"
#include "game/rehearsal/rehearsal.h"
#include "game/rehearsal/scout.h"
#include "game/rehearsal/steps.h"
#include "game/stand_ins/art/sheet.h"
#include "game/stand_ins/critic.h"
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
constexpr char help[] = R"(./run [OPTION VALUE]...
  --room NAME       begins in that room, not at the title
  --at X,Y          and there; --at B arrives at the marker of that letter
  --escape 1        while everybody runs home
  --touch 1         shows the touch controls at once; the mouse works them
  --seed N          the same chance every time
  --character CODE  as somebody else; rat puts him on the rat
  --story A,B       as if the story had taken these steps, and the save slot keeps them
  --run LIST        plays the room as the level's run.txt does it, and tells how that went and what makes
                    the room dull or unfair. The list is in, home or all; what stands before the room in
                    there is played first, or it begins --at a marker
  --run LEVEL       looks at all rooms of a level like that; --pictures gets one of each, with the way in it
  --keys "STEPS"    plays these steps instead: "RA>900 RAJ20 60" runs to the right until x is greater than
                    900, jumps on for 20 frames, and waits for 60. data/rooms/README.md tells more
  --pictures FOLDER saves a picture
  --every N         of every so many frames of that (10)
  --frames N        ends after so many frames
  --picture FILE    saves the last one
  --map FILE        saves a picture of the whole room instead of playing, with the way of --run or --keys
  --scout SECONDS   finds out how the hero crosses the room, and keeps the keys beside it
  --ways LEVEL      plays the ways that are kept in that level again; 1 plays those of all
  --reload 1        shows a room anew whenever somebody saves its file
  --sprites WORD    saves the pictures of all sprites with this word in their names there
                    (sprites.png) instead of playing
  --tunes WORD      says what is dull or wrong in all music with this word in its name
)";

struct Wishes {
    long frames = 0;  // 0: the player ends it
    std::string picture, sprites, map, ways;
    std::optional<std::string> tunes;  // those with this in their names: all, if it is empty
    bool reload = false, escape = false;
    double scout = 0;
    Room room = Realtitlescreen;
    std::string place, character, story;
    std::optional<std::uint64_t> seed;
    std::string keys, run, pictures;
    int every = 10;
};

template <class Number>
Number read_number(const std::string& word, std::string_view value) {
    Number number{};
    const auto [end, error] = std::from_chars(value.data(), value.data() + value.size(), number);
    if (error != std::errc() || end != value.data() + value.size())
        throw std::invalid_argument(concat(word, " wants a number, not \"", value, "\""));
    return number;
}

Wishes read_wishes(int count, char** words) {
    Wishes wishes;
    for (int i = 1; i < count; i += 2) {
        const std::string word = words[i];
        const char* value = i + 1 < count ? words[i + 1] : nullptr;
        if (!value) throw std::invalid_argument(word + " says too little: see ./run --help");
        if (word == "--frames")
            wishes.frames = read_number<long>(word, value);
        else if (word == "--picture")
            wishes.picture = value;
        else if (word == "--map")
            wishes.map = value;
        else if (word == "--scout")
            wishes.scout = read_number<double>(word, value);
        else if (word == "--ways")
            wishes.ways = value;
        else if (word == "--reload")
            wishes.reload = read_number<int>(word, value) != 0;
        else if (word == "--sprites")
            wishes.sprites = value;
        else if (word == "--tunes")
            wishes.tunes = value;
        else if (word == "--room")
            wishes.room = Room(value);
        else if (word == "--at")
            wishes.place = value;
        else if (word == "--escape")
            wishes.escape = read_number<int>(word, value) != 0;
        else if (word == "--character")
            wishes.character = value;
        else if (word == "--story")
            wishes.story = value;
        else if (word == "--touch")
            touch_controls = read_number<int>(word, value) != 0;
        else if (word == "--seed")
            wishes.seed = read_number<std::uint64_t>(word, value);
        else if (word == "--keys")
            wishes.keys = value;
        else if (word == "--run")
            wishes.run = value, wishes.escape |= wishes.run == "home";
        else if (word == "--pictures")
            wishes.pictures = value;
        else if (word == "--every")
            wishes.every = std::max(1, read_number<int>(word, value));
        else
            throw std::invalid_argument("there is no " + word + ": see ./run --help");
    }
    return wishes;
}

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

// Where and as whom the player asked to begin
void take_place(const Wishes& wishes) {
    const bool by_door = wishes.place.size() == 1;
    for (int left = 120; left > 0 && room::current() != wishes.room; --left) {
        if (by_door && instance_exists<obj_player1>()) player1().journey.targetDoor = wishes.place;
        game::step();
    }
    if (!wishes.story.empty()) {
        std::istringstream steps(wishes.story);
        for (std::string step; std::getline(steps, step, ',');) set_story_flag(step);
        room::go_to(wishes.room);  // once more, as it is now
    }
    for (int settle = 0; settle < 3; ++settle) game::step();
    constexpr int splash = 20 * game::frame_rate;  // the player sleeps behind it
    for (int left = splash; left > 0 && !instance_exists<obj_player1>(); --left) game::step();
    if (!instance_exists<obj_player1>())
        throw std::invalid_argument(concat("nobody plays in ", wishes.room.name()));
    auto& player = player1();
    play_as(wishes.character);
    if (by_door || wishes.escape) {
        global.panic = wishes.escape;
        if (by_door && !marker_of(wishes.place)) {
            std::string letters;
            with<DoorMarker>([&](const DoorMarker& marker) { letters += concat(" ", marker.letter()); });
            throw std::invalid_argument(concat("the markers of ", wishes.room.name(), " are", letters));
        }
        if (by_door) player.journey.targetDoor = wishes.place;
        room::go_to(wishes.room);
        for (int settle = 0; settle < 3; ++settle) game::step();
    }
    double x = player.x, y = player.y;
    if (!by_door && std::sscanf(wishes.place.c_str(), "%lf,%lf", &x, &y) != 2) return;
    with<obj_cutscene_handler>(instance_destroy);  // it would wait for him elsewhere
    player.state = actor_state::normal;
    player.x = x;
    player.y = y;
}

bool rehearse(const Wishes& wishes) {
    const Rehearsal rehearsal{wishes.keys,     wishes.map,   wishes.picture,
                              wishes.pictures, wishes.every, wishes.character};
    if (level_named(wishes.run)) return rehearse_level(wishes.run, rehearsal);
    if (!wishes.run.empty() && wishes.room == Realtitlescreen)
        throw std::invalid_argument("--run wants a level, or in, home or all with a --room");
    if (!wishes.run.empty() && wishes.place.empty()) return rehearse_run(wishes.run, wishes.room, rehearsal);
    start_game(wishes.room);
    if (wishes.seed) chance.seed(*wishes.seed);
    take_place(wishes);
    return rehearse_here(wishes.run, rehearsal);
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

int main(int count, char** words) try {
    if (count == 2 && std::string_view(words[1]) == "--help") {
        std::fputs(help, stdout);
        return 0;
    }
    const Wishes wishes = read_wishes(count, words);
    load_assets();
    if (!wishes.sprites.empty()) return save_sprites(wishes) ? 0 : 1;
    if (wishes.tunes) return review_tunes(*wishes.tunes) ? 0 : 1;
    if (!wishes.ways.empty()) return ways_still_lead(wishes.ways == "1" ? "" : wishes.ways) ? 0 : 1;
    if (!room::exists(wishes.room))
        throw std::invalid_argument(concat("there is no room ", wishes.room.name()));
    if (wishes.scout > 0) {
        scout(wishes.room, wishes.scout, wishes.character);
        return 0;
    }
    if (!wishes.keys.empty() || !wishes.run.empty()) return rehearse(wishes) ? 0 : 1;
    if (!files::claim_folder()) {
        window::announce("The game is running already.");
        return 1;
    }
    audio::open();
    chance.seed(wishes.seed.value_or(std::uint64_t(Clock::now().time_since_epoch().count())));

    first_level = wishes.room;
    game::start(Loadiingroom);
    const bool shown = window::open("Vornhald");  // now that the settings say how large
    if (shown) {
        if (!wishes.place.empty() || !wishes.character.empty() || !wishes.map.empty() || wishes.escape)
            take_place(wishes);
        if (wishes.reload) instance_create<obj_roomwatch>(0, 0);
        if (!wishes.map.empty())
            save_png(game::picture_of_room(), wishes.map);
        else
            play(wishes);
        if (!wishes.picture.empty()) save_png(window::shot(), wishes.picture);
    }

    game::end();
    audio::close();
    window::close();
    return shown ? 0 : 1;
} catch (const std::invalid_argument& wrong) {
    std::fprintf(stderr, "%s\n", wrong.what());
    return 2;
}

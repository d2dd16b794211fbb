/*
 * Searches for key sequences that lead from each arrival in a room to its goals, and keeps them as
 * lines of text. A Search remembers the places where the player has stood with the quickest known
 * way to each, picks one that was seldom tried, replays its way and goes on with random keys. The
 * Walk in a try reports goals and places as lines with tabs, which Search::note reads back into
 * its maps. Since each try replays from the arrival, the game has to answer the same keys in the
 * same manner each time. Kept ways are replayed later, and searched for again if they fail.
 */
#include "game/rehearsal/scout.h"

#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <filesystem>
#include <fstream>
#include <map>
#include <random>
#include <sstream>
#include <stdexcept>
#include <vector>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/player/obj_player.h"
#include "game/progression/doors.h"
#include "game/progression/escape.h"
#include "game/progression/hallways.h"
#include "game/progression/secret_portals.h"
#include "game/progression/toppins.h"
#include "game/progression/treasures.h"
#include "game/rehearsal/steps.h"
#include "game/rehearsal/tries.h"
#include "runtime/collision.h"
#include "runtime/data_files.h"
#include "runtime/data_folder.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/random.h"

namespace {

using Clock = std::chrono::steady_clock;

constexpr double patience = 60;  // seconds, until there is no other way in place of a lost one

// Somebody comes into a room
struct Arrival {
    // Together with the marker's letter and the escape this is the left half of a kept line, so
    // text() and the constructor of KeptWay have to agree on the format.
    Room room;
    std::string letter;
    bool escape = false;

    std::string text() const { return concat(room.name(), " ", letter, escape ? " escape" : ""); }
};

// What there is to reach
struct Goal {
    std::string name;
    // An empty box marks a way out: look_for_goals skips it, and only a change of room reports it.
    Box box;  // of a thing; a way out is left through
};

// Coming in

void arrive(const Arrival& arrival) {
    // The same seed for each arrival, so that a way found once can be played again with the same
    // outcome.
    chance_looks.seed(1);
    global.panic = arrival.escape;
    auto& player = player1();
    player.journey.targetDoor = arrival.letter;
    room::go_to(arrival.room);
    game::step();
    // A second time, now that it is known whether a hallway leads in there
    if (const Instance* marker = marker_of(arrival.letter))
        with<obj_hallway>([&](const obj_hallway& hallway) {
            // Grown by a pixel, so that a hallway that merely touches the marker counts, too. The
            // player then runs away from it: a positive image_xscale gives the direction -1.
            if (!overlap(marker->bbox().grown(1), hallway.bbox())) return;
            player.journey.hallway = true;
            player.journey.hallwaydirection = hallway.image_xscale > 0 ? -1 : 1;
        });
    room::restart();
    game::step();
    // Cuts short whatever state the arrival has put him in, so that the keys of a way work from
    // its first frame. The two frames after it let him settle before anything is measured.
    player.state = actor_state::normal;
    for (int settle = 0; settle < 2; ++settle) game::step();
}

std::vector<Goal> goals_here() {
    std::vector<Goal> goals;
    const auto add_thing = [&](const Instance& thing) {
        // The position tells things of one kind apart. It is also part of the kept line: a
        // treasure that is moved gets a new name, and the ways to its old one count as lost.
        goals.push_back({concat(thing.kind()->name, " ", int(thing.x), ",", int(thing.y)), thing.bbox()});
    };
    with<obj_pizzaboxunopen>(add_thing), with<obj_treasure>(add_thing), with<obj_hungrypillar>(add_thing);
    with<obj_secretportal>(add_thing);
    with<Way>([&](const Way& way) {
        const std::string name(way.targetRoom.name());
        // Portals are in the list already, as things. Several doors to the same room make one
        // goal, because a way out is known by its target alone.
        if (room::exists(way.targetRoom) && !is_a<obj_secretportal>(way) &&
            std::ranges::find(goals, name, &Goal::name) == goals.end())
            goals.push_back({name, {}});
    });
    return goals;
}

// Playing

constexpr std::string_view habits[] = {"RA",  "LA", "RA", "LA", "R",   "L",   "RAJ", "LAJ",
                                       "RJ",  "LJ", "D",  "",   "RAD", "LAD", "U",   "RAU",
                                       "LAU", "J",  "UJ", "G",  "RG",  "LG"};

// Two places are one if the player stands in the same two cells there, equally fast, turned the same way.
long place_of(const obj_player& player) {
    const int pace = player.movespeed >= 12 ? 2 : player.movespeed >= 7 ? 1 : 0;
    // The column of the cell begins at bit 24, its row at bit 8, and pace, direction and ground
    // fill the lowest bits, so that place >> 8 is the cell alone. At 280,408, running right at
    // speed 12 on the ground, this is column 1280 / 64 = 20, row 1408 / 64 = 22 and 2 * 4 + 2 + 1
    // = 11. The 1000 keeps places a little outside the room from being negative.
    return (long(player.x + 1000) / 64 << 24) + (long(player.y + 1000) / 64 << 8) + pace * 4 +
           (player.xscale > 0) * 2 + player.grounded;
}

class Walk {
  public:
    Walk(std::vector<Goal> goals, FILE* say)
        : goals_(std::move(goals)), met_(goals_.size()), say_(say), room_(room::current()) {
        // The hook holds this, so a Walk must stay where it was made: a copy would report to the
        // first one.
        hands_.after_frame = [this] { look(); };
    }

    // False once the player has left the room
    bool press(const KeyStep& step) {
        // The number of the step before is written only now that it is over. After 25 frames of RA
        // and 12 of J, way_ is "RA25 J" and say adds the 12. So a goal met in the middle of a step
        // gets a way that ends right there.
        if (frames_ > 0) way_ += concat(step_frames_, " ");
        way_ += step.keys;
        step_frames_ = 0;
        hands_.play(step);
        return !left_;
    }

    void tell_place() { say("place", std::to_string(place_of(player1()))); }

  private:
    void look() {
        // Hands::play may go on with its step in the next room. Those frames belong to no way, so
        // nothing is counted or reported any more.
        if (left_) return;
        ++step_frames_;
        ++frames_;
        left_ = room::current() != room_;
        if (left_) return say("goal", std::string(room::current().name()));
        look_for_goals();
    }

    void look_for_goals() {
        const Box player = player1().bbox();
        for (std::size_t i = 0; i < goals_.size(); ++i) {
            // Each thing is reported once, at the first touch, and 8 pixels beside it are near
            // enough.
            if (met_[i] || goals_[i].box.right == 0 || !overlap(player, goals_[i].box.grown(8))) continue;
            met_[i] = true;
            say("goal", goals_[i].name);
        }
    }

    void say(const char* what, const std::string& name) const {
        if (!say_) return;
        // Four fields with tabs between them, in the order in which Search::note reads them.
        std::fprintf(say_, "%s\t%s\t%d\t%s%d\n", what, name.c_str(), frames_, way_.c_str(), step_frames_);
    }

    // Has to stand before met_, which takes its size from it while the Walk is made.
    std::vector<Goal> goals_;
    std::vector<bool> met_;
    FILE* say_;
    Room room_;
    Hands hands_;
    std::string way_;  // but for the frames of its last step
    int step_frames_ = 0, frames_ = 0;
    bool left_ = false;
};

bool play(Walk& walk, const std::string& way) {
    // Stops at the first step that leaves the room, so true means that the player is still in
    // there.
    return std::ranges::all_of(read_steps(way), [&](const KeyStep& step) { return walk.press(step); });
}

// The quickest way so far to a place or a goal. For places, tried counts the tries begun there,
// and leads_on tells whether one of them reached a goal or another cell.
struct Known {
    std::string way;
    int frames = 0, tried = 0;
    bool leads_on = false;
};

// Searches from one arrival
class Search {
  public:
    Search(const Arrival& arrival, double seconds) : arrival_(arrival), seconds_(seconds) {}

    // For all that there is to reach, or only for what is wanted
    void run(std::string_view wanted = "", const std::string& once_led_there = "") {
        arrive(arrival_);
        goals_ = goals_here();
        // With a single goal left the search ends as soon as that is found. If nothing here has
        // that name any more, goals_ is empty and the loop below doesn't even begin.
        if (!wanted.empty()) std::erase_if(goals_, [&](const Goal& goal) { return goal.name != wanted; });
        const long first = place_of(player1());
        places_[first] = {};
        // A way that has just failed often gets most of the distance. The places along it are
        // noted first, so that the search can go on from near its end and not just from the door.
        const Try along = start_try([&](FILE* say) { go_along(once_led_there, say); });
        note(first, listen_to(along).words);
        const auto begin = Clock::now();
        const auto passed = [&] { return std::chrono::duration<double>(Clock::now() - begin).count(); };
        while (passed() < seconds_ && found_.size() < goals_.size()) {
            std::vector<std::pair<long, Try>> tries;
            for (int i = 0; i < cores(); ++i) {
                const long from = least_tried();
                // Counted before the try begins, so that the next choice in the same round already
                // sees it.
                ++places_[from].tried;
                tries.emplace_back(from, start_try([&](FILE* say) { go_on_from(places_[from].way, say); }));
            }
            // Results are taken in only after the whole round has started. The time is looked at
            // between rounds, so the search may last a little longer than seconds_.
            for (const auto& [from, child] : tries) note(from, listen_to(child).words);
        }
    }

    // A line a way, as the files have them
    std::vector<std::string> ways() const {
        std::vector<std::string> lines;
        for (const auto& [goal, known] : found_)
            lines.push_back(concat(arrival_.text(), " > ", goal, ": ", known.way));
        return lines;
    }

    void tell(FILE* say) const {
        std::fprintf(say, "%s: %zu places\n", arrival_.text().c_str(), places_.size());
        for (const Goal& goal : goals_) {
            const auto found = found_.find(goal.name);
            const std::string how =
                found == found_.end() ? "NO WAY FOUND" : concat(found->second.frames, " frames");
            std::fprintf(say, "  %-40s %s\n", goal.name.c_str(), how.c_str());
        }
        for (const auto& [place, known] : places_)
            if (known.tried >= 12 && !known.leads_on)
                std::fprintf(say, "  nobody gets away from %ld,%ld: %s\n", (place >> 24) * 64 - 1000,
                             (place >> 8 & 65535) * 64 - 1000, known.way.c_str());
    }

  private:
    long least_tried() {
        auto next = places_.end();
        // The best of six random picks, not the least tried of all: neglected places are favoured,
        // but none is certain to be next. There has to be one place at least, which run() sees to.
        for (int k = 0; k < 6; ++k) {
            const auto one = std::next(places_.begin(), long(dice_() % places_.size()));
            if (next == places_.end() || one->second.tried < next->second.tried) next = one;
        }
        return next->first;
    }

    void go_along(const std::string& way, FILE* say) {
        Walk walk(goals_, say);
        for (const KeyStep& step : read_steps(way)) {
            if (!walk.press(step)) return;
            // A place after each step, not just at the end, is what gives the search its starting
            // points.
            walk.tell_place();
        }
    }

    // Several tries share the way there.
    void go_on_from(const std::string& way, FILE* say) {
        constexpr int tries = 6, presses = 12;
        Walk walk(goals_, say);
        if (!play(walk, way)) return;
        for (int i = 0; i < tries; ++i) {
            // Drawn before the fork, so that each walk gets another seed. Inside the child, each
            // would go on from the same copy of the dice.
            const unsigned seed = unsigned(dice_());
            // What is still in the buffer would otherwise be copied into the child and written
            // twice.
            std::fflush(say);
            // The child inherits the game as it stands at the end of the way and may ruin it: the
            // next one starts from the same moment again. The parent waits for each before it
            // forks another, so one try keeps to one walk at a time.
            if (fork() == 0) {
                std::mt19937 dice(seed);
                const auto any = [&](unsigned below) { return dice() % below; };
                for (int k = 0; k < presses; ++k) {
                    // Three times in four a short press of 8 to 37 frames, otherwise a long one of
                    // 40 to 99, for runs across the room.
                    const unsigned frames = any(4) ? 8 + any(30) : 40 + any(60);
                    if (!play(walk, concat(habits[any(unsigned(std::size(habits)))], frames))) break;
                    walk.tell_place();
                }
                // _exit doesn't flush, so the reports would be lost without this.
                std::fflush(say);
                _exit(0);
            }
            while (waitpid(-1, nullptr, 0) > 0) continue;
        }
    }

    void note(long from, const std::string& said) {
        std::istringstream lines(said);
        std::string what, name, frames, way;
        while (std::getline(lines, what, '\t') && std::getline(lines, name, '\t') &&
               std::getline(lines, frames, '\t') && std::getline(lines, way)) {
            const bool is_goal = what == "goal";
            // Rooms or things that aren't looked for must not get into found_, since run()
            // compares its size with that of goals_ to know when it is done.
            if (is_goal && std::ranges::find(goals_, name, &Goal::name) == goals_.end()) continue;
            const long place = is_goal ? 0 : std::stol(name);
            // Only the cell counts here. Turning round or getting faster on the spot makes a new
            // place, but doesn't get anybody away.
            if (is_goal || place >> 8 != from >> 8) places_[from].leads_on = true;
            Known& known = is_goal ? found_[name] : places_[place];
            const int needed = std::stoi(frames);
            // A way of 120 frames replaces one of 140; with equal frames the older stays.
            if (known.way.empty() || needed < known.frames) known.way = way, known.frames = needed;
        }
    }

    Arrival arrival_;
    double seconds_;
    std::vector<Goal> goals_;
    std::map<long, Known> places_;
    std::map<std::string, Known> found_;
    std::mt19937 dice_{1};
};

// The room from which the player would have come: the target of the way that touches the marker he
// arrives at.
Room room_behind(const std::string& letter) {
    Room behind;
    if (const Instance* marker = marker_of(letter))
        with<Way>([&](const Way& way) {
            if (overlap(marker->bbox().grown(1), way.bbox())) behind = way.targetRoom;
        });
    return behind;
}

// A room that two held keys cross asks nothing of anybody. A secret that they find is none the worse for it.
bool two_keys_cross(const Arrival& arrival) {
    const Try child = start_try([&](FILE* say) {
        arrive(arrival);
        const Room behind = room_behind(arrival.letter);
        for (const char* keys : {"RA900", "LA900"})
            if (fork() == 0) {
                // Without goals and without a file the Walk only plays, since any word in say
                // means here that the room was crossed.
                Walk walk({}, nullptr);
                const bool left = !play(walk, keys);
                const bool in_secret = player1().journey.targetDoor == "S";
                // Going back to where he came from, or out into a secret, isn't crossing.
                if (left && !in_secret && room::current() != behind) std::fputs(keys, say);
                std::fflush(say);
                _exit(0);
            }
        while (waitpid(-1, nullptr, 0) > 0) continue;
    });
    return !listen_to(child).words.empty();
}

// The files

// Beside the room itself
std::filesystem::path ways_file(Room room) {
    return std::filesystem::path(room::file(room)).replace_filename("ways.txt");
}

std::vector<std::string> read_lines(const std::filesystem::path& file) {
    std::vector<std::string> lines;
    std::ifstream text(file);
    for (std::string line; std::getline(text, line);) lines.push_back(line);
    return lines;
}

// Replaces the whole file, so the lines that are to stay have to be among those passed in.
void write_lines(const std::filesystem::path& file, const std::vector<std::string>& lines) {
    std::ofstream text(file);
    for (const std::string& line : lines) text << line << "\n";
}

// "entrance_1 A escape > entrance_2: RA90"
struct KeptWay {
    explicit KeptWay(const std::string& line) {
        // In the example above " > " is found at 19 and ": " at 32, so the goal is the 10 letters
        // from 22 on and the way begins at 34. A line without both marks leaves everything empty.
        // Names of goals must contain neither of them.
        const std::size_t goal_at = line.find(" > "), way_at = line.find(": ");
        if (goal_at == line.npos || way_at == line.npos) return;
        std::string room, escape;
        std::istringstream(line.substr(0, goal_at)) >> room >> arrival.letter >> escape;
        arrival.room = room::find(room);
        arrival.escape = escape == "escape";
        goal = line.substr(goal_at + 3, way_at - goal_at - 3);
        way = line.substr(way_at + 2);
    }

    std::string text() const { return concat(arrival.text(), " > ", goal, ": ", way); }

    Arrival arrival;
    std::string goal, way;
};

bool leads_there(const KeptWay& kept) {
    if (!room::exists(kept.arrival.room)) return false;
    const Try child = start_try([&](FILE* say) {
        arrive(kept.arrival);
        Walk walk(goals_here(), say);
        play(walk, kept.way);
    });
    const Said said = listen_to(child);
    // The tabs on both sides make sure that the whole name fits: entrance_1 isn't found in a
    // report of entrance_10.
    return said.all && said.words.find("goal\t" + kept.goal + "\t") != std::string::npos;
}

// What was found before, or written by somebody, stays as long as it leads there and nothing better is known.
void keep_ways(Room room, std::vector<std::string> ways) {
    // Arrival and goal together, so a way during the escape never displaces the one before it.
    const auto goal_of = [](const std::string& line) { return line.substr(0, line.find(": ")); };
    const auto file = ways_file(room);
    for (const std::string& line : read_lines(file)) {
        const bool is_here = line.starts_with(concat(room.name(), " "));
        const bool is_known =
            std::ranges::any_of(ways, [&](const std::string& way) { return goal_of(way) == goal_of(line); });
        // Lines of other rooms in the same file pass through unplayed. A kept line joins ways at
        // once, so a second one for the same arrival and goal is dropped.
        if (!is_here || (!is_known && leads_there(KeptWay(line)))) ways.push_back(line);
    }
    std::ranges::sort(ways);
    write_lines(file, ways);
}

// Whatever else has changed may have upset a way by a frame. Then there is another one, and it is kept
// instead.
bool finds_another(const std::string& line) {
    KeptWay kept(line);
    if (!room::exists(kept.arrival.room)) return false;
    const Try child = start_try([&](FILE* say) {
        Search search(kept.arrival, patience);
        search.run(kept.goal, kept.way);
        // No line ends are needed: only one goal was wanted, so there is one way at most.
        for (const std::string& way : search.ways()) std::fputs(way.c_str(), say);
    });
    const KeptWay found(listen_to(child).words);
    // Played once more from a fresh arrival before the file is touched, so that only a way that
    // can be repeated replaces the old one.
    if (found.way.empty() || !leads_there(found)) return false;
    const auto file = ways_file(kept.arrival.room);
    // Read again for each lost way, because an earlier call may have changed the same file.
    std::vector<std::string> lines = read_lines(file);
    std::ranges::replace(lines, line, found.text());
    write_lines(file, lines);
    return true;
}

}  // namespace

void scout(Room room, double seconds, const std::string& character) {
    start_game(tower_1);  // once, before the first try
    play_as(character);
    const Said letters = listen_to(start_try([&](FILE* say) {
        // Any arrival would do: it is only there to load the room, whose markers are then asked
        // for their letters.
        arrive({room, "A"});
        with<DoorMarker>([&](const DoorMarker& marker) { std::fputc(marker.letter(), say); });
    }));
    std::vector<std::string> ways;
    for (const char letter : letters.words)
        for (const bool escape : {false, true}) {
            const Arrival arrival{room, std::string(1, letter), escape};
            const Try child = start_try([&](FILE* say) {
                Search search(arrival, seconds);
                search.run();
                search.tell(say);
                for (const std::string& way : search.ways()) std::fprintf(say, "%s\n", way.c_str());
            });
            std::istringstream lines(listen_to(child).words);
            for (std::string line; std::getline(lines, line);)
                if (line.find(" > ") != line.npos)
                    ways.push_back(line);
                else
                    std::printf("%s\n", line.c_str());
            if (two_keys_cross(arrival)) std::printf("  two held keys cross it\n");
        }
    if (character.empty()) keep_ways(room, ways);
}

bool ways_still_lead(std::string_view level) {
    std::vector<std::string> lines;
    for (const auto& file : files_about("ways", data_folder()))
        if (level.empty() || file.parent_path().filename() == level)
            for (std::string& line : read_lines(file)) lines.push_back(std::move(line));
    if (lines.empty())
        throw std::invalid_argument(concat("nobody has kept ways in ", level, " yet: --scout finds some"));
    start_game(tower_1);  // once, before the first try
    // The replays share the cores, but the searches below go one after the other, as each starts a
    // try per core itself and rewrites a file.
    std::istringstream lost(on_all_cores(lines.size(), [&](std::size_t i, FILE* say) {
        if (!leads_there(KeptWay(lines[i]))) std::fprintf(say, "%s\n", lines[i].c_str());
    }));
    bool all_lead = true;
    for (std::string line; std::getline(lost, line);) {
        const bool found = finds_another(line);
        std::printf("%s: %s\n", line.substr(0, line.find(": ")).c_str(),
                    found ? "the way was lost, and another one is kept now" : "NO WAY LEADS THERE ANY MORE");
        // The next search may take a minute, so the result is shown before it begins.
        std::fflush(stdout);
        all_lead &= found;
    }
    std::printf("%zu ways played\n", lines.size());
    return all_lead;
}

/*
 * Reads lines of text into one shared book the first time anything asks, and answers from it
 * afterwards. World and level lines fill structs directly, while room lines become rules. A room's
 * facts are made when they are first asked for, by running the fitting rules over the defaults in
 * the order they were read, and are then kept. Text that is added later clears what was kept, so
 * that its rules count as well.
 */
#include "game/common/level_facts.h"

#include <algorithm>
#include <deque>
#include <filesystem>
#include <fstream>
#include <functional>
#include <map>
#include <sstream>
#include <vector>

#include "game/common/data_lines.h"
#include "runtime/data_files.h"
#include "runtime/data_folder.h"

namespace {

constexpr double minute = 60;

// What a line says of a room, or of all whose names begin alike
struct Rule {
    // For a family this is the beginning without its star: "tower_*" is kept as "tower_" and fits
    // "tower_1". A lone "*" becomes an empty beginning, which fits all rooms.
    std::string room;
    bool family;
    std::function<void(RoomFacts&)> apply;

    bool is_for(std::string_view name) const { return family ? name.starts_with(room) : name == room; }
};

// Worlds point at elements of levels, so levels has to be a container that leaves its elements in
// place while it grows at the end; a vector would break those pointers.
struct Book {
    std::deque<WorldFacts> worlds;
    std::deque<LevelFacts> levels;
    std::vector<Rule> rules;
    std::deque<std::string> names;  // of music
    std::map<std::string, RoomFacts, std::less<>> looked_up;

    void add(std::string room, std::function<void(RoomFacts&)> apply) {
        const bool family = room.ends_with('*');
        if (family) room.pop_back();
        rules.push_back({std::move(room), family, std::move(apply)});
    }
    Sound track(const std::string& name) { return Sound(names.emplace_back("mu_" + name)); }
};

LevelFacts* find_level(Book& book, std::string_view key) {
    const auto found = std::ranges::find(book.levels, key, &LevelFacts::key);
    return found == book.levels.end() ? nullptr : &*found;
}

// A floor or levels line belongs to the world line last read, so it is refused while there is
// none.
bool read_world_line(Book& book, const std::string& what, std::istream& words) {
    if (what == "world") return bool(std::getline(words >> std::ws, book.worlds.emplace_back().name));
    if (book.worlds.empty()) return false;
    WorldFacts& world = book.worlds.back();
    std::string word;
    if (what == "floor") {
        if (!(words >> world.floor_room)) return false;
        // The second word may be missing; word then stays empty and the floor isn't below.
        words >> word;
        world.below = word == "below";
        return true;
    }
    while (words >> word) {
        const LevelFacts* level = find_level(book, word);
        // Levels must be known before a world lists them.
        if (!level) return false;
        world.levels.push_back(level);
    }
    return true;
}

// Takes one pair such as "secrets 2". An unknown name gives no target and fails; a name that a
// holds line leaves out keeps its count.
bool read_count(LevelFacts& level, const std::string& what, std::istream& words) {
    int* count = what == "toppings"    ? &level.toppings
                 : what == "secrets"   ? &level.secrets
                 : what == "treasures" ? &level.treasures
                 : what == "pillars"   ? &level.pillars
                                       : nullptr;
    return count && words >> *count;
}

bool read_level_line(LevelFacts& level, const std::string& what, std::istream& words) {
    if (what == "gate") return bool(words >> level.gate_room >> level.gate_door);
    if (what == "entry") return bool(words >> level.entry_room);
    if (what == "listed") return bool(std::getline(words >> std::ws, level.listed));
    if (what == "holds") {
        std::string thing;
        while (words >> thing)
            if (!read_count(level, thing, words)) return false;
        return true;
    }
    // What remains is a title line. It overwrites listed too, so a listed line has an effect only
    // after the title.
    if (!std::getline(words >> std::ws, level.title)) return false;
    level.listed = level.title;
    return true;
}

// False: the line can't be used.
bool read_line(Book& book, LevelFacts* level, std::istringstream& words) {
    std::string what, room;
    words >> what;
    if (what == "world" || what == "floor" || what == "levels") return read_world_line(book, what, words);
    if (what == "title" || what == "listed" || what == "entry" || what == "gate" || what == "holds")
        return level && read_level_line(*level, what, words);
    // All lines from here on begin with a room or a family of rooms.
    if (!(words >> room)) return false;

    if (what == "srank") {
        double points = 0;
        if (!(words >> points)) return false;
        book.add(room, [=](RoomFacts& facts) { facts.srank = points; });
    } else if (what == "escape") {
        double minutes = 0, seconds = 0;
        char colon = 0;
        // "2:05" is read as 2, a colon and 5, which makes 2 * 60 + 5 = 125 seconds.
        if (!(words >> minutes >> colon >> seconds) || colon != ':') return false;
        book.add(room, [=](RoomFacts& facts) { facts.escape_seconds = minutes * minute + seconds; });
    } else if (what == "treasure") {
        int picture = 0;
        if (!(words >> picture)) return false;
        book.add(room, [=](RoomFacts& facts) { facts.treasure = picture; });
    } else if (what == "music") {
        std::string track, secret, how;
        if (!(words >> track >> secret)) return false;
        words >> how;
        if (!how.empty() && how != "goes_on") return false;
        // The rule runs long after this line is gone, so it takes copies of what it needs.
        book.add(room, [track = book.track(track), secret = book.track(secret),
                        goes_on = !how.empty()](RoomFacts& facts) {
            facts.music = track;
            facts.secret_music = secret;
            facts.music_goes_on = goes_on;
        });
    } else if (what == "lamps" || what == "guards" || what == "dark" || what == "calm" ||
               what == "no_panel") {
        // The first room has been read already, hence the test at the end; each further word is
        // another room with the same rule.
        do
            book.add(room, [what](RoomFacts& facts) {
                if (what == "lamps") facts.lamps = true;
                if (what == "guards") facts.guards = true;
                if (what == "dark") facts.dark = true;
                if (what == "calm") facts.calm = true;
                if (what == "no_panel") facts.panel = false;
            });
        while (words >> room);
    } else {
        return false;
    }
    return true;
}

// A level that is known gets more added to it instead of a twin. Without a key there is no level,
// and lines such as title are refused.
void read(Book& book, std::istream& text, std::string_view file, std::string_view key) {
    LevelFacts* level = find_level(book, key);
    if (!level && !key.empty()) {
        level = &book.levels.emplace_back();
        level->key = key;
    }
    read_data_lines(text, file, [&](std::istringstream& words) { return read_line(book, level, words); });
}

Book read_all() {
    // Fills a Book of its own: calling book() from here would enter its static while that is still
    // being made.
    Book facts;
    const auto read_file = [&](const std::filesystem::path& path, std::string_view level) {
        std::ifstream file(path);
        read(facts, file, path.string(), level);
    };
    // The levels' own files go first, because the levels lines in levels.txt look them up. Its
    // room rules thus also run after theirs and win where both speak of one room.
    for (const auto& file : files_below(data_folder() + "/levels", "level.txt"))
        read_file(file, file.parent_path().filename().string());
    read_file(data_folder() + "/levels.txt", "");
    return facts;
}

Book& book() {
    static Book all = read_all();
    return all;
}

}  // namespace

void read_level_facts(std::istream& text, std::string_view file, std::string_view level) {
    read(book(), text, file, level);
    // Facts made earlier lack the new rules. References that facts_of gave out before end here.
    book().looked_up.clear();
}

const std::deque<WorldFacts>& all_worlds() { return book().worlds; }

const LevelFacts* level_named(std::string_view key) { return find_level(book(), key); }

const RoomFacts& facts_of(Room room) {
    const auto known = book().looked_up.find(room.name());
    if (known != book().looked_up.end()) return known->second;
    // The new entry starts with the defaults, and a room that no rule fits keeps them. Entries of
    // a map stay in place, so the reference holds while other rooms are added. Later rules
    // overwrite earlier ones: with srank 1000 for "tower_*" and then 2000 for "tower_1", the
    // latter has 2000.
    RoomFacts& facts = book().looked_up[std::string(room.name())];
    for (const Rule& rule : book().rules)
        if (rule.is_for(room.name())) rule.apply(facts);
    return facts;
}

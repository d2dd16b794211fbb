#include "game/common/level_facts.h"

#include <algorithm>
#include <deque>
#include <fstream>
#include <functional>
#include <map>
#include <sstream>
#include <vector>

#include "game/common/data_lines.h"
#include "runtime/data_folder.h"

namespace {

constexpr double minute = 60;

// What a line says of a room, or of all whose names begin alike
struct Rule {
    std::string room;
    bool family;
    std::function<void(RoomFacts&)> apply;

    bool is_for(std::string_view name) const { return family ? name.starts_with(room) : name == room; }
};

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

// False: the line can't be used.
bool read_line(Book& book, std::istringstream& words) {
    std::string what, room;
    words >> what;
    if (what == "world") return bool(std::getline(words >> std::ws, book.worlds.emplace_back().name));
    if (what == "floor") {
        std::string below;
        if (book.worlds.empty() || !(words >> book.worlds.back().floor_room)) return false;
        words >> below;
        book.worlds.back().below = below == "below";
        return true;
    }
    if (what == "level") {
        LevelFacts& level = book.levels.emplace_back();
        if (!book.worlds.empty()) book.worlds.back().levels.push_back(&level);
        return bool(words >> level.key);
    }
    if (what == "title" || what == "listed" || what == "entry" || what == "gate") {
        if (book.levels.empty()) return false;
        LevelFacts& level = book.levels.back();
        if (what == "gate") return bool(words >> level.gate_room >> level.gate_door);
        if (what == "entry") return bool(words >> level.entry_room);
        if (what == "listed") return bool(std::getline(words >> std::ws, level.listed));
        if (!std::getline(words >> std::ws, level.title)) return false;
        level.listed = level.title;
        return true;
    }
    if (!(words >> room)) return false;

    if (what == "srank") {
        double points = 0;
        if (!(words >> points)) return false;
        book.add(room, [=](RoomFacts& facts) { facts.srank = points; });
    } else if (what == "escape") {
        double minutes = 0, seconds = 0;
        char colon = 0;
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
        book.add(room, [track = book.track(track), secret = book.track(secret),
                        goes_on = !how.empty()](RoomFacts& facts) {
            facts.music = track;
            facts.secret_music = secret;
            facts.music_goes_on = goes_on;
        });
    } else if (what == "lamps" || what == "guards" || what == "dark" || what == "no_panel") {
        do
            book.add(room, [what](RoomFacts& facts) {
                if (what == "lamps") facts.lamps = true;
                if (what == "guards") facts.guards = true;
                if (what == "dark") facts.dark = true;
                if (what == "no_panel") facts.panel = false;
            });
        while (words >> room);
    } else {
        return false;
    }
    return true;
}

void read(Book& book, std::istream& text, std::string_view file) {
    read_data_lines(text, file, [&](std::istringstream& words) { return read_line(book, words); });
}

Book& book() {
    static Book all = [] {
        Book facts;
        std::ifstream file(data_folder() + "/levels.txt");
        read(facts, file, "levels.txt");
        return facts;
    }();
    return all;
}

}  // namespace

void read_level_facts(std::istream& text, std::string_view file) {
    read(book(), text, file);
    book().looked_up.clear();
}

const std::deque<WorldFacts>& all_worlds() { return book().worlds; }

const LevelFacts* level_named(std::string_view key) {
    const auto& levels = book().levels;
    const auto found = std::ranges::find(levels, key, &LevelFacts::key);
    return found == levels.end() ? nullptr : &*found;
}

const RoomFacts& facts_of(Room room) {
    const auto known = book().looked_up.find(room.name());
    if (known != book().looked_up.end()) return known->second;
    RoomFacts& facts = book().looked_up[std::string(room.name())];
    for (const Rule& rule : book().rules)
        if (rule.is_for(room.name())) rule.apply(facts);
    return facts;
}

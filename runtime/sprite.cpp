#include "runtime/sprite.h"

#include <algorithm>
#include <cstdio>
#include <deque>
#include <filesystem>
#include <fstream>
#include <sstream>
#include <unordered_map>
#include <vector>

#include "runtime/data_files.h"
#include "runtime/log.h"

namespace {

struct Library {
    std::deque<SpriteFacts> sprites;  // a deque: names point into it
    std::unordered_map<std::uint64_t, SpriteFacts*> by_key;

    SpriteFacts& add(const SpriteFacts& sprite) {
        SpriteFacts*& place = by_key[Sprite(sprite.name).key()];
        if (!place) place = &sprites.emplace_back();
        *place = sprite;
        return *place;
    }
};

Library& library() {
    static Library all;
    return all;
}

// One "size 32x32"-like pair of a line. False, if it says nothing that a sprite has.
bool take(SpriteFacts& sprite, const std::string& key, const std::string& value) {
    const char* text = value.c_str();
    if (key == "frames") return std::sscanf(text, "%d", &sprite.frames) == 1 && sprite.frames > 0;
    if (key == "size") return std::sscanf(text, "%dx%d", &sprite.width, &sprite.height) == 2;
    if (key == "origin") return std::sscanf(text, "%d,%d", &sprite.origin_x, &sprite.origin_y) == 2;
    if (key == "mask") {
        Box& mask = sprite.mask;
        if (value == "none") return mask = Box(), true;
        if (value == "all") return mask = {0, 0, sprite.width, sprite.height}, true;
        return std::sscanf(text, "%d,%d,%d,%d", &mask.left, &mask.top, &mask.right, &mask.bottom) == 4;
    }
    return false;
}

void load_file(const std::filesystem::path& path, Descriptions& described) {
    std::ifstream file(path);
    SpriteFacts usual;
    std::string line;
    for (int number = 1; std::getline(file, line); ++number) {
        std::istringstream words(line.substr(0, line.find('#')));
        std::string key, value;
        SpriteFacts sprite = usual;
        if (!(words >> sprite.name)) continue;
        while (words >> key >> value)
            if (!take(sprite, key, value))
                log_line(concat(path.string(), ":", number, ": can't use \"", key, " ", value, "\""));
        if (sprite.name == "*")  // what it says holds for the lines below
            usual = sprite;
        else if (described.is_first(sprite.name, concat(path.string(), ":", number)))
            library().add(sprite);
    }
}

}  // namespace

const SpriteFacts& facts(Sprite sprite) {
    static const SpriteFacts nothing;
    if (!sprite) return nothing;
    const auto found = library().by_key.find(sprite.key());
    if (found != library().by_key.end()) return *found->second;
    log_line(concat("no facts for the sprite ", sprite.name()));
    SpriteFacts unknown;
    unknown.name = sprite.name();
    return library().add(unknown);
}

Sprite find_sprite(std::string_view name) {
    const auto found = library().by_key.find(Sprite(name).key());
    return found == library().by_key.end() ? Sprite() : Sprite(found->second->name);
}

std::vector<Sprite> all_sprites() {
    std::vector<Sprite> all;
    for (const SpriteFacts& sprite : library().sprites) all.emplace_back(sprite.name);
    std::sort(all.begin(), all.end(), [](Sprite a, Sprite b) { return a.name() < b.name(); });
    return all;
}

void load_sprite_facts(const std::string& folder) {
    Descriptions described;
    for (const auto& file : files_about("sprites", folder)) load_file(file, described);
}

void set_sprite_facts(const SpriteFacts& sprite) { library().add(sprite); }

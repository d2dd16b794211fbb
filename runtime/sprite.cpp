/*
 * Keeps what is known of sprites, by name. load_sprite_facts goes through the description files;
 * load_file splits their lines into words, take() fits the pairs into a SpriteFacts, and
 * Library::add stores it under the sprite's key, where facts() and find_sprite look it up. Loading
 * has to come before the first question about a sprite, or facts() logs it and answers with
 * defaults.
 */
#include "runtime/sprite.h"

#include <algorithm>
#include <charconv>
#include <cstdlib>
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
        // A new key starts with a null pointer. A known sprite is overwritten where it stands, so
        // references that facts() gave out stay good and show the new values.
        SpriteFacts*& place = by_key[Sprite(sprite.name).key()];
        if (!place) place = &sprites.emplace_back();
        *place = sprite;
        return *place;
    }
};

Library& library() {
    // Built at the first call, so code that runs before main can use it too.
    static Library all;
    return all;
}

// A slip of the finger shouldn't fill the memory.
constexpr int largest = 4096;
constexpr int most_pixels = 2048 * 2048;  // of a frame

// Whole numbers with something between them. Nothing is changed, unless all can be used.
bool read(std::string_view text, char between, std::initializer_list<int*> targets) {
    // Gathered here first, because a later number may still fail: "16,x" leaves both targets as
    // they were.
    std::vector<int> numbers;
    for (std::size_t i = 0; i < targets.size(); ++i) {
        if (i > 0 && !text.starts_with(between)) return false;
        if (i > 0) text.remove_prefix(1);
        int number = 0;
        // from_chars takes a minus but no plus and no blanks before it, and reports a number too
        // big for an int as an error.
        const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
        if (error != std::errc() || number < -largest || number > largest) return false;
        text.remove_prefix(std::size_t(end - text.data()));
        numbers.push_back(number);
    }
    if (!text.empty()) return false;
    auto next = numbers.begin();
    for (int* target : targets) *target = *next++;
    return true;
}

// One "size 32x32"-like pair of a line. False, if it says nothing that a sprite has.
bool take(SpriteFacts& sprite, const std::string& key, const std::string& text) {
    if (key == "frames") {
        int frames = 0;
        if (!read(text, ',', {&frames}) || frames < 1) return false;
        return sprite.frames = frames, true;
    }
    if (key == "size") {
        int width = 0, height = 0;
        // 4096x1024 is just allowed, 4096x2048 isn't. The product can't overflow, as read() stops
        // at 4096 a side.
        if (!read(text, 'x', {&width, &height}) || width < 1 || height < 1 || width * height > most_pixels)
            return false;
        // A mask over the whole picture grows with it, so "mask all size 64x48" and "size 64x48
        // mask all" both end at 0,0,64,48.
        if (sprite.mask == Box{0, 0, sprite.width, sprite.height}) sprite.mask = {0, 0, width, height};
        return sprite.width = width, sprite.height = height, true;
    }
    if (key == "origin") return read(text, ',', {&sprite.origin_x, &sprite.origin_y});
    if (key == "mask") {
        Box& mask = sprite.mask;
        if (text == "none") return mask = Box(), true;
        if (text == "all") return mask = {0, 0, sprite.width, sprite.height}, true;
        return read(text, ',', {&mask.left, &mask.top, &mask.right, &mask.bottom});
    }
    return false;
}

// "spr_{playerV,playerW}_grab" stands for one sprite of each in the braces.
std::vector<std::string> names(const std::string& word) {
    const auto open = word.find('{'), close = word.find('}');
    if (open == std::string::npos || close == std::string::npos || close < open) return {word};
    std::vector<std::string> all;
    // Empty braces give no name at all, and then the line describes nothing.
    std::istringstream list(word.substr(open + 1, close - open - 1));
    for (std::string name; std::getline(list, name, ',');)
        all.push_back(word.substr(0, open) + name + word.substr(close + 1));
    return all;
}

void load_file(const std::filesystem::path& path, Descriptions& described) {
    std::ifstream file(path);
    SpriteFacts usual;
    std::string line;
    for (int number = 1; std::getline(file, line); ++number) {
        std::istringstream words(line.substr(0, line.find('#')));
        std::string word, key, value;
        SpriteFacts sprite = usual;
        if (!(words >> word)) continue;
        // Pairs are split at blanks, so a value must have none in it: "origin 16, 8" can't be
        // used.
        while (words >> key >> value)
            if (!take(sprite, key, value))
                log_line(concat(path.string(), ":", number, ": can't use \"", key, " ", value, "\""));
        if (word == "*") {  // what it says holds for the lines below
            // The next * line of the file starts from this one and needs to say only what changes.
            usual = sprite;
            continue;
        }
        for (const std::string& name : names(word)) {
            if (!described.is_first(name, concat(path.string(), ":", number))) continue;
            sprite.name = name;
            library().add(sprite);
        }
    }
}

}  // namespace

const SpriteFacts& facts(Sprite sprite) {
    static const SpriteFacts nothing;
    if (!sprite) return nothing;
    const auto found = library().by_key.find(sprite.key());
    if (found != library().by_key.end()) return *found->second;
    log_line(concat("no facts for the sprite ", sprite.name()));
    // Storing the unknown sprite keeps the log to one line: the next call finds it above.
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
    // Shared by all the files, so that is_first can notice a name described in two of them.
    Descriptions described;
    for (const auto& file : files_about("sprites", folder)) load_file(file, described);
}

void set_sprite_facts(const SpriteFacts& sprite) { library().add(sprite); }

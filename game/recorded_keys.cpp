/*
 * Turns a written list of keys into key presses and steps the game under them. read_key_steps
 * parses the whole text before it returns, so a mistake in the last step shows before anything is
 * played. play_keys then sets the keys of each step, runs its frames, takes pictures on the way if
 * a folder is named, and prints a line on player 1 after each step. The list of held keys is
 * carried from step to step, so that only changes reach the input.
 */
#include "game/recorded_keys.h"

#include <algorithm>
#include <charconv>
#include <cstdio>
#include <filesystem>
#include <stdexcept>
#include <utility>

#include "game/player/obj_player.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/log.h"
#include "runtime/text.h"
#include "runtime/window.h"

namespace {

// Player 1's, as long as nobody has changed them
constexpr std::pair<std::string_view, int> names[] = {
    {"left", input::left_arrow},
    {"up", input::up_arrow},
    {"right", input::right_arrow},
    {"down", input::down_arrow},
    {"jump", 'Z'},
    {"slap", 'X'},
    {"grab", 'X'},
    {"taunt", 'C'},
    {"shoot", 'A'},
    {"attack", input::shift_key},
    {"run", input::shift_key},
    {"start", input::escape_key},
    {"f5", input::f5_key},
};

// Names have to match exactly, and some share a key: slap and grab are both X.
int key_named(std::string_view name) {
    for (const auto& [known, key] : names)
        if (known == name) return key;
    throw std::invalid_argument(concat("there is no key ", name));
}

// What stands before the first separator; the rest stays in text.
std::string_view cut(std::string_view& text, char separator) {
    // Without a separator the rest is the part, and text ends up empty. With '+', "right+attack"
    // gives "right", then "attack", then nothing. Both limits keep npos and the step past the end
    // inside the text.
    const std::size_t end = std::min(text.find(separator), text.size());
    const std::string_view part = trimmed(text.substr(0, end));
    text.remove_prefix(std::min(end + 1, text.size()));
    return part;
}

void tell(const KeyStep& step) {
    const auto* player = first<obj_player1>();
    if (!player) return;
    std::printf("%6llu  %-32s %s %.0f,%.0f  state %d %s  speed %.1f,%.1f%s\n",
                static_cast<unsigned long long>(game::frames()), step.text.c_str(),
                std::string(room::current().name()).c_str(), double(player->x), double(player->y),
                int(player->state), std::string(player->sprite_index->name()).c_str(), player->hsp,
                player->vsp, player->grounded ? "" : " in the air");
}

void take_picture(const Pictures& pictures) {
    game::draw();
    char name[32];
    // Padded with zeros, as in 000120.png, so that the files sort in the order of the frames.
    std::snprintf(name, sizeof name, "%06llu.png", static_cast<unsigned long long>(game::frames()));
    save_png(window::shot(), (std::filesystem::path(pictures.folder) / name).string());
}

}  // namespace

std::vector<KeyStep> read_key_steps(std::string_view text) {
    std::vector<KeyStep> steps;
    while (!text.empty()) {
        const std::string_view whole = cut(text, ',');
        KeyStep step;
        step.text = whole;
        // The last space divides keys from frames: "jump+right 20" holds two keys for 20 frames,
        // and "60" alone holds none.
        const std::size_t space = whole.rfind(' ');
        std::string_view keys = space == whole.npos ? "" : whole.substr(0, space);
        const std::string_view frames = space == whole.npos ? whole : whole.substr(space + 1);
        const auto [end, error] = std::from_chars(frames.data(), frames.data() + frames.size(), step.frames);
        // The number has to fill the whole part, so "20x" is refused, as is an empty part between
        // two commas. 0 is allowed: it changes the keys without playing a frame.
        if (error != std::errc() || end != frames.data() + frames.size() || step.frames < 0)
            throw std::invalid_argument(concat("how many frames is \"", whole, "\"?"));
        while (!keys.empty()) step.keys.push_back(key_named(cut(keys, '+')));
        steps.push_back(step);
    }
    return steps;
}

// From right and shift to right and Z, shift is released, Z is pressed, and right stays down
// without a new press that the game could react to.
void hold_keys(std::vector<int>& held, const std::vector<int>& keys) {
    for (const int key : held)
        if (std::ranges::find(keys, key) == keys.end()) input::release_key(key);
    for (const int key : keys)
        if (std::ranges::find(held, key) == held.end()) input::press_key(key);
    held = keys;
}

// Keys of the last step are still down at the end; a closing step such as "60" lets go of them.
void play_keys(const std::vector<KeyStep>& steps, const Pictures& pictures) {
    if (!pictures.folder.empty()) std::filesystem::create_directories(pictures.folder);
    std::vector<int> held;
    for (const KeyStep& step : steps) {
        hold_keys(held, step.keys);
        for (int frame = 0; frame < step.frames; ++frame) {
            if (!window::poll() || game::quitting()) return;
            game::step();
            // Counted by the game's frames, not the step's, so pictures stay evenly spaced across
            // steps. With a folder given, every must not be 0.
            if (!pictures.folder.empty() && game::frames() % std::uint64_t(pictures.every) == 0)
                take_picture(pictures);
        }
        tell(step);
    }
}

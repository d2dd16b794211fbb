#include "game/rehearsal/steps.h"

#include <algorithm>
#include <cctype>
#include <charconv>
#include <iterator>
#include <sstream>
#include <stdexcept>
#include <utility>

#include "game/common/rooms.h"
#include "game/player/character.h"
#include "game/player/obj_player.h"
#include "game/transformations/rider.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/log.h"
#include "runtime/random.h"

namespace {

constexpr int patience = 1500;  // frames, before a player counts as stuck

// As long as nobody has changed them
constexpr std::pair<char, int> letters[] = {{'L', input::left_arrow},
                                            {'U', input::up_arrow},
                                            {'R', input::right_arrow},
                                            {'D', input::down_arrow},
                                            {'J', 'Z'},
                                            {'A', input::shift_key},
                                            {'G', 'X'},
                                            {'K', 'A'},
                                            {'T', 'C'},
                                            {'S', input::escape_key}};

bool has(std::string_view keys, char letter) { return keys.find(letter) != keys.npos; }

KeyStep read_step(const std::string& text) {
    const auto refuse = [&](const auto&... why) {
        throw std::invalid_argument(concat("\"", text, "\" can't be played: ", why...));
    };
    KeyStep step;
    step.text = text;
    const char *at = text.data(), *const end = at + text.size();
    for (; at != end && std::isalpha(static_cast<unsigned char>(*at)); ++at) {
        if (std::ranges::find(letters, *at, [](const auto& known) { return known.first; }) ==
            std::end(letters))
            refuse("no key is called ", *at);
        step.keys += *at;
    }
    if (at == end) refuse("it doesn't say until when");
    if (!std::isdigit(static_cast<unsigned char>(*at))) step.until = *at++;
    if (step.until && !has("<>^%_!", step.until)) refuse("what is ", step.until, "?");
    const bool is_whole = step.until == '_' || step.until == '!';
    if (!is_whole) {
        const auto [after, error] = std::from_chars(at, end, step.value);
        if (error != std::errc()) refuse("a number is missing");
        at = after;
    }
    if (at != end) refuse("there is more behind it than one step");
    return step;
}

std::string place_of_player() {
    const auto& player = player1();
    return concat(" at ", int(player.x), ",", int(player.y), ", ", player.sprite_index->name());
}

}  // namespace

std::vector<KeyStep> read_steps(std::string_view way) {
    std::vector<KeyStep> steps;
    std::istringstream words{std::string(way)};
    for (std::string word; words >> word;) steps.push_back(read_step(word));
    return steps;
}

void start_game(Room first) {
    chance.seed(1);
    chance_looks.seed(1);
    first_level = first;
    game::start(Loadiingroom);
    files::finish_all();  // the save slot
    for (int left = 120; left > 0 && room::current() != first; --left) game::step();
}

void play_as(std::string_view character) {
    if (character.empty()) return;
    if (character == "rat") return put_on_rat(player1(), true);
    read_setting(character, player1().character);
    scr_characterspr(player1());
}

void Hands::hold(std::string_view keys) {
    for (const auto& [letter, key] : letters) {
        const bool wanted = has(keys, letter), is_held = has(held_, letter);
        if (wanted && !is_held) input::press_key(key);
        if (!wanted && is_held) input::release_key(key);
    }
    held_ = keys;
}

void Hands::play(std::string_view way) {
    for (const KeyStep& step : read_steps(way)) play(step);
}

void Hands::play(const KeyStep& step) {
    hold(step.keys);
    const Room from = room::current();
    for (int frames = 0; !done(step, frames, from); ++frames) {
        if (step.until && frames == patience)
            throw std::runtime_error(
                concat(step.text, " gets stuck in ", room::current().name(), place_of_player()));
        game::step();
        if (after_frame) after_frame();
    }
}

bool Hands::done(const KeyStep& step, int frames, Room from) {
    if (!step.until) return frames >= step.value;
    if (step.until == '!') return room::current() != from;
    const auto& player = player1();
    switch (step.until) {
        case '>':
            return player.x > step.value;
        case '<':
            return player.x < step.value;
        case '_':
            return frames > 1 && player.grounded;
        case '%':
            if (player.state == actor_state::ratmountclimbwall) jump_across();
            [[fallthrough]];
        default:
            return player.bbox_bottom() < step.value * 32;  // up to that row of the map
    }
}

void Hands::jump_across() {
    std::string keys = held_;
    for (char& letter : keys)
        if (letter == 'L' || letter == 'R') letter = player1().xscale > 0 ? 'L' : 'R';
    hold(keys);
}

/*
 * Turns words such as "RA90" into key steps and plays them frame by frame for the leader, and for
 * a second player if one has joined. read_steps checks the text, Hands::play holds the keys until
 * the step is done, and a Partner chooses its own keys just before each frame. start_game comes
 * first, since the players have to exist before play_as or Partner::join can change them. Both
 * sides keep what they hold, so that only differences reach the input.
 */
#include "game/rehearsal/steps.h"

#include <algorithm>
#include <cctype>
#include <charconv>
#include <iterator>
#include <sstream>
#include <stdexcept>
#include <utility>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/player/character.h"
#include "game/player/coop.h"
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

// Pointers to members, so that one table serves the bindings of both players.
constexpr std::pair<char, int Bindings::*> letters[] = {
    {'L', &Bindings::key_left}, {'U', &Bindings::key_up},    {'R', &Bindings::key_right},
    {'D', &Bindings::key_down}, {'J', &Bindings::key_jump},  {'A', &Bindings::key_attack},
    {'G', &Bindings::key_slap}, {'K', &Bindings::key_shoot}, {'T', &Bindings::key_taunt},
    {'S', &Bindings::key_start}};
constexpr int free_key = 'B';
constexpr std::size_t copies_after = 30;  // frames

bool has(std::string_view keys, char letter) { return keys.find(letter) != keys.npos; }

// Reads letters, then perhaps a sign, then a number. "RA90" holds both keys for 90 frames, "R>640"
// runs until x is beyond 640, "J_" lasts until he lands and "R!" until the room changes; the last
// two take no number. "90" alone is a step without keys, but "RA" is refused, as it has no end.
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

// What goes on being held isn't pressed again.
void change_keys(const Bindings& keys, std::string& held, std::string_view wanted) {
    for (const auto& [letter, key] : letters) {
        const bool is_wanted = has(wanted, letter), is_held = has(held, letter);
        if (is_wanted && !is_held) input::press_key(keys.*key);
        if (!is_wanted && is_held) input::release_key(keys.*key);
    }
    held = wanted;
}

bool is_done(const KeyStep& step, const obj_player& player, int frames, Room from) {
    switch (step.until) {
        case 0:
            return frames >= step.value;
        case '!':
            return room::current() != from;
        case '>':
            return player.x > step.value;
        case '<':
            return player.x < step.value;
        case '_':
            // He may still be on the ground in the first frame of a jump, so landing counts only
            // from the second frame on.
            return frames > 1 && player.grounded;
        default:
            // Rows are 32 high and y grows downwards: "^5" is done once his feet are above 160.
            // The sign % ends in the same way, but Hands::play also jumps from wall to wall for
            // it.
            return player.bbox_bottom() < step.value * 32;  // up to that row of the map
    }
}

// Also while he sleeps, as everybody does behind the picture of a rival
obj_player2& player2() { return static_cast<obj_player2&>(*kind_of<obj_player2>->instances.front()); }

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
    // Both sources of chance begin alike, so that the same steps give the same game each time.
    repeated_chance.begin(1);
    chance_looks.seed(1);
    first_level = first;
    game::start(Loadiingroom);
    files::finish_all();  // the save slot
    // Waits 120 frames at most and returns even if the first room wasn't reached.
    for (int left = 120; left > 0 && room::current() != first; --left) game::step();
}

void play_as(std::string_view character) {
    if (character.empty()) return;
    if (character == "rat") return put_on_rat(player1(), true);
    read_setting(character, player1().character);
    scr_characterspr(player1());
}

void Partner::join(std::string_view does) {
    stands_ = does == "stands";
    copies_ = does == "copies";
    // Whatever is none of the three words is taken for steps, so a misspelt one throws
    // std::invalid_argument.
    if (!stands_ && !copies_ && does != "rides") way_ = read_steps(does);
    // Later calls only change what the partner does; keys, clothes and joining are settled once.
    if (std::exchange(joined_, true)) return;
    // If one key both shot for the leader and went left for the partner, each would move the
    // other, so shooting gets another key.
    if (global.keys.key_shoot == global.keysN.key_left) global.keys.key_shoot = free_key;
    if (player1().state == actor_state::titlescreen) return;
    global.coop = true;
    scr_characterspr(player2());  // chosen clothes
    stand_beside(player2(), player1());
    join_coop(player1());
}

void Partner::play_frame(std::string_view held_by_leader) {
    if (joined_) change_keys(global.keysN, held_, choose_keys(held_by_leader));
}

std::string Partner::choose_keys(std::string_view held_by_leader) {
    const obj_player2& player = player2();
    if (copies_) {
        seen_.emplace_back(held_by_leader);
        // The first 30 frames only fill the queue. The 31st call returns the keys of the first
        // one, and from then on the partner lags 30 frames behind.
        if (seen_.size() <= copies_after) return "";
        const std::string keys = seen_.front();
        seen_.pop_front();
        return keys;
    }
    // One frame in 60 and nothing in between, so that the key is released and each press is a new
    // one.
    if (stands_) return game::frames() % 60 == 0 && !is_present(player) ? "J" : "";
    if (way_.empty()) return game::frames() % 60 == 0 && is_present(player) ? "S" : "";
    // frames_ is 0 again after a step is done, so the loop moves on by one step a frame and each
    // step is held for one frame at least.
    while (step_ < way_.size() && frames_ > 0 && is_done(way_[step_], player, frames_, from_)) {
        ++step_;
        frames_ = 0;
    }
    // The room in which the step began is what '!' compares with.
    if (frames_++ == 0) from_ = room::current();
    return step_ < way_.size() ? way_[step_].keys : "";
}

void Hands::hold(std::string_view keys) { change_keys(global.keys, held_, keys); }

void Hands::play(std::string_view way) {
    for (const KeyStep& step : read_steps(way)) play(step);
}

void Hands::play(const KeyStep& step) {
    // The keys stay down when the step is over, until the next one changes them. So "R20 RJ10"
    // runs on without letting go of R.
    hold(step.keys);
    const Room from = room::current();
    for (int frames = 0;; ++frames) {
        if (step.until == '%' && player1().state == actor_state::ratmountclimbwall) jump_across();
        if (is_done(step, player1(), frames, from)) return;
        // Only steps that wait for something can get stuck; one with a number of frames ends by
        // itself.
        if (step.until && frames == patience)
            throw std::runtime_error(
                concat(step.text, " gets stuck in ", room::current().name(), place_of_player()));
        // Before the step of the game, so that the keys of both players count in the same frame.
        partner.play_frame(held_);
        game::step();
        if (after_frame) after_frame();
    }
}

void Hands::jump_across() {
    std::string keys = held_;
    // Any sideways key becomes the one away from the wall he faces: "RJ" turns into "LJ" while he
    // looks right. J is still held and isn't pressed anew.
    for (char& letter : keys)
        if (letter == 'L' || letter == 'R') letter = player1().xscale > 0 ? 'L' : 'R';
    hold(keys);
}

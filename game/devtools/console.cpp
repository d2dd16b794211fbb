/*
 * Lets a developer type commands into the running game and shows their answers. Commands enter
 * themselves in one shared list, sorted by name, as their static objects are constructed. While
 * the console is open, each step hands the typed letters to take, which edits the line; a line
 * break sends it through run, which splits it into words, finds the command by the first and calls
 * it with the rest. The same splitting and the same list yield the offers that Tab completes and
 * that are drawn below the line. The commands help, room and character stand at the end.
 */
#include "game/devtools/console.h"

#include <algorithm>
#include <deque>
#include <iomanip>
#include <sstream>

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/front_end/title.h"
#include "game/player/character.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/progression/fade.h"
#include "runtime/draw.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/room.h"
#include "runtime/window.h"

namespace {

using Words = ConsoleCommand::Words;

constexpr std::size_t lines_shown = 8, offers_shown = 12;
constexpr double line_height = 14, margin = 8;

// Static inside the function, so the list exists as soon as the first command asks for it.
// Commands in several files enter themselves before main, in no fixed order between the files.
std::deque<ConsoleCommand::Facts>& commands() {
    static std::deque<ConsoleCommand::Facts> all;
    return all;
}

const ConsoleCommand::Facts* command_named(std::string_view name) {
    // The name is compared with a string_view, so the letters count and not the address. Upper and
    // lower case differ.
    const auto found = std::ranges::find(commands(), name, &ConsoleCommand::Facts::name);
    return found == commands().end() ? nullptr : &*found;
}

// Words end at blanks, unless quotation marks hold them together: room "big hall" A gives three
// words. The exchange leaves word empty after each one, so the last isn't entered twice when
// reading fails at the end.
Words split(const std::string& line) {
    Words words;
    std::istringstream text(line);
    std::string word;
    while (text >> std::quoted(word)) words.push_back(std::exchange(word, {}));
    if (!word.empty()) words.push_back(word);  // its closing quotation mark is still to come
    return words;
}

}  // namespace

ConsoleCommand::ConsoleCommand(const Facts& facts) {
    commands().push_back(facts);
    // Compared as string_view, since plain const char* would be sorted by address.
    std::ranges::sort(commands(), {}, [](const Facts& command) { return std::string_view(command.name); });
}

void obj_console::step() {
    if (!open) {
        if (!input::pressed(input::f5_key)) return;
        open = true;
        // Writing mode lasts exactly as long as open: whatever sets one has to set the other.
        // Letters are taken from the next step on.
        input::set_writing(true);
        return;
    }
    for (const char letter : input::take_text()) take(letter);
}

void obj_console::clean_up() {
    // If it goes while open, nobody else here would switch writing mode off again.
    if (open) input::set_writing(false);
}

void obj_console::take(char letter) {
    switch (letter) {
        case '\b':
            while (!typed.empty() && (typed.back() & 0xc0) == 0x80) typed.pop_back();  // the rest of an ü
            // An ü is the bytes c3 bc: the loop above takes bc, which has the bits 10 in front,
            // and this takes c3.
            if (!typed.empty()) typed.pop_back();
            return;
        case '\t':
            return complete();
        case '\v':
            typed = last_line;
            return;
        case '\x1b':
            open = false;
            return input::set_writing(false);
        case '\n': {
            // The line is emptied before the command runs, and kept for '\v' to bring back, even
            // if the command is unknown.
            last_line = std::exchange(typed, {});
            said.push_back("> " + last_line);
            if (const std::string answer = run(last_line); !answer.empty()) said.push_back(answer);
            return;
        }
        default:
            typed += letter;
    }
}

std::string obj_console::run(const std::string& line) {
    Words words = split(line);
    if (words.empty()) return {};
    const auto* command = command_named(words[0]);
    if (!command) return "There is no command " + words[0] + ". Try help.";
    // The command sees its arguments alone: in "room factory_1 A" its words[0] is factory_1.
    words.erase(words.begin());
    return command->run(words);
}

Words obj_console::offers() const {
    Words words = split(typed);
    // After a blank a new word begins, still empty, and everything starts with an empty word, so
    // all choices are offered. If there are words, typed isn't empty and back() is allowed.
    if (words.empty() || typed.back() == ' ') words.emplace_back();
    Words known;
    if (words.size() == 1)
        for (const auto& command : commands()) known.emplace_back(command.name);
    else if (const auto* command = command_named(words[0]); command && command->suggestions)
        known = command->suggestions(words.size() - 2);
    // The command itself is word 0 and the first argument is number 0, hence the 2 taken off
    // above: "room fac" has two words and asks for argument 0.
    std::erase_if(known, [&](const std::string& word) { return !word.starts_with(words.back()); });
    std::ranges::sort(known);
    return known;
}

// As far as all offers agree
void obj_console::complete() {
    // Cuts the first offer down to what it shares with each of the others. For "character N" the
    // offers are N and N_POGO, so N stays as it is; "character N_" has one offer and becomes
    // "character N_POGO ".
    const Words words = offers();
    if (words.empty()) return;
    std::string common = words[0];
    for (const std::string& word : words)
        common.resize(std::size_t(std::ranges::mismatch(common, word).in1 - common.begin()));
    // Without a blank find_last_of gives npos, and npos + 1 is 0: the whole line is replaced.
    typed.erase(typed.find_last_of(' ') + 1);
    typed += common;
    // Only a single offer is sure to be finished, and the blank lets the offers for the next
    // argument appear.
    if (words.size() == 1) typed += ' ';
}

void obj_console::draw_gui() {
    if (!open) return;
    const Words words = offers();
    const std::size_t shown = std::min(said.size(), lines_shown),
                      offered = std::min(words.size(), offers_shown);
    // One line more than said and offered, for the line being typed. With nothing said and three
    // offers that is 16 + 4 * 14 = 72 pixels.
    draw::rectangle(0, 0, window::gui_width, margin * 2 + line_height * double(shown + offered + 1), c_black,
                    0.8);
    double y = margin;
    const auto say = [&](const std::string& line, Color color) {
        draw::plain_text(margin, y, line, color);
        y += line_height;
    };
    // Starts at the newest lines that fit. As shown is never more than said.size(), the
    // subtraction can't fall below zero.
    for (std::size_t i = said.size() - shown; i < said.size(); ++i) say(said[i], rgb(190, 190, 200));
    say("> " + typed + "_", c_white);
    for (std::size_t i = 0; i < offered; ++i) say("    " + words[i], rgb(120, 200, 140));
}

// What can be asked for

namespace {

// The list is read when help runs, so commands that were entered later are in it too. One entry
// reads "room <targetRoom> <Door>: Leads you to a given room".
const ConsoleCommand help({"help", "tells what there is", {}, nullptr, [](const Words&) {
                               std::string all;
                               for (const auto& command : commands()) {
                                   all += all.empty() ? "" : "   ";
                                   all += command.name;
                                   for (const char* argument : command.arguments)
                                       all += std::string(" ") + argument;
                                   all += std::string(": ") + command.description;
                               }
                               return all;
                           }});

constexpr const char* asleep = "Nobody moves while the game is paused";

// Doesn't change the room itself: it writes the goal into each player's journey and makes sure
// that there is an obj_fadeout. All checks come first, so a refused command changes nothing.
std::string go_to_room(const Words& words) {
    if (words.empty()) return {};
    if (words.size() < 2) return "At which door? room " + words[0] + " A";
    const Room room{words[0]};
    if (!room::exists(room)) return "Room " + words[0] + " not found";
    if (!instance_exists<obj_player>()) return asleep;
    const auto all = room::all();
    // The Room made above rests on the typed word, which is gone after the command, while the
    // journey goes on. The end of the list isn't tested here, so the check with room::exists has
    // to stay before it.
    const Room target = *std::ranges::find(all, room);  // its name lasts
    with<obj_player>([&](obj_player& player) {
        player.journey.targetRoom = target;
        player.journey.targetDoor = words[1];
        if (target == room::current()) return;  // everything stays as it is
        // From a menu or a scene, too, one can play on arrival.
        if (is_a<obj_player1>(player) || global.coop) player.state = actor_state::normal;
        // A second player without coop becomes visible too, but keeps the state he was in.
        player.visible = true;
    });
    if (target != room::current()) with<obj_mainmenuselect>(instance_destroy);  // it would hold them
    // A fade that is already running isn't joined by a second one.
    if (!instance_exists<obj_fadeout>()) instance_create<obj_fadeout>(0, 0);
    return {};
}

// These are suggestions and no check: go_to_room takes any door that is typed.
Words rooms_and_doors(std::size_t argument) {
    Words words;
    if (argument == 0)
        for (const Room room : room::all()) words.emplace_back(room.name());
    if (argument == 1)
        for (char letter = 'A'; letter <= 'K'; ++letter) words.emplace_back(1, letter);
    return words;
}

const ConsoleCommand room_command(
    {"room", "Leads you to a given room", {"<targetRoom>", "<Door>"}, rooms_and_doors, go_to_room});

// After a taunt he would wait for ever for who holds or leads him.
bool is_led(const obj_player& player) {
    // One of these is enough. Such a player gets his new looks from become, but no taunt.
    return !handler_of(player.state) || has(player.state, in_scene) ||
           is_any(player.state, actor_state::tube, actor_state::stringfall) || is_in_a_hand(player);
}

// Both what Tab offers and what is accepted. find_character has to know each of them, as become
// uses its result without a test.
constexpr const char* codes[] = {"P", "N", "N_POGO", "V", "Q", "TF", "W"};

std::string become(const Words& words) {
    if (words.empty()) return {};
    if (std::ranges::find(codes, std::string_view(words[0])) == std::end(codes))
        return "Character " + words[0] + " not found";
    if (!instance_exists<obj_player>()) return asleep;
    with<obj_player>([&](obj_player& player) {
        // A copy, because the player's own set is exchanged two lines on, and same_pose needs the
        // old one to tell which pose a picture was.
        const CharacterSprites before = player;
        player.character = *find_character(words[0]);
        scr_characterspr(player);
        // A move that goes on after the taunt ends with its last picture, and that has to be his own.
        player.sprite_index = same_pose(player, player.sprite_index, before);
        player.tauntstoredsprite = same_pose(player, player.tauntstoredsprite, before);
        // Comes last, when the character, his set and the stored picture already fit together.
        if (!is_led(player)) start_taunt(player, false);
    });
    return {};
}

const ConsoleCommand character_command({"character",
                                        "Sets the given character",
                                        {"<character>"},
                                        [](std::size_t argument) {
                                            return argument == 0 ? Words(std::begin(codes), std::end(codes))
                                                                 : Words();
                                        },
                                        become});

}  // namespace

/*
 * Holds the help text and turns the words behind the program's name into a Wishes. They are read
 * from left to right in pairs of option and value, and what no pair names keeps its default from
 * the header. --touch and --traces set variables shared with the rest of the program instead, at
 * once, even if a later word fails. Whatever can't be read ends in std::invalid_argument, so the
 * caller gets a complete Wishes or none.
 */
#include "game/command_line.h"

#include <algorithm>
#include <charconv>
#include <stdexcept>
#include <string_view>

#include "game/common/utilities.h"
#include "game/front_end/touch.h"
#include "runtime/log.h"

// The extern declaration in the header lets other files link to this const array; without that
// include it would be private to this file. The raw string keeps quotes and line ends as typed and
// stops at the first closing bracket followed directly by a quote, so the text can't contain that
// pair.
const char help_text[] = R"(./run [OPTION VALUE]...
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
  --run LEVEL       looks at all rooms of a level like that; --pictures gets one of each, with the way in it.
                    Also what --combo tells
  --combo LEVEL     finds everything, and tells where the combo drops, where there is nobody to hit, and by which
                    places of that way somebody is run over who stands there
  --keys "STEPS"    plays these steps instead: "RA>900 RAJ20 60" runs to the right until x is greater than
                    900, jumps on for 20 frames, and waits for 60. data/rooms/README.md tells more
  --partner DOES    plays those two with a second player, who "stands", "copies" the first, "rides" along, or
                    plays steps of his own. With --run LEVEL it tells who isn't to be seen, and where
  --pictures FOLDER saves a picture
  --every N         of every so many frames of that (10)
  --frames N        ends after so many frames
  --picture FILE    saves the last one
  --map FILE        saves a picture of the whole room instead of playing, with the way of --run or --keys
  --scout SECONDS   finds out how the hero crosses the room, and keeps the keys beside it
  --ways LEVEL      plays the ways that are kept in that level again, and looks for another one in place of any
                    that is lost; 1 plays those of all
  --still WORD      stands in a room, or in all of a level, for ten seconds and tells who dies by himself, where
                    a combo begins, what there is to find in walls or behind pictures, and who is hit as he
                    comes in; 1 looks at all rooms
  --reload 1        shows a room anew whenever somebody saves its file
  --traces 1        tells what it does, in hundreds of lines
  --sprites WORD    saves the pictures of all sprites with this word in their names there
                    (sprites.png) instead of playing
  --tunes WORD      says what is dull or wrong in all music with this word in its name
)";

namespace {

// Takes the whole value or throws: 12 will do, while 12x, an empty word, +5 and a number too big
// for the type are refused. An unsigned type takes no minus either, so --seed -1 fails.
template <class Number>
Number read_number(const std::string& word, std::string_view value) {
    Number number{};
    const auto [end, error] = std::from_chars(value.data(), value.data() + value.size(), number);
    // Both tests are needed: for 12x from_chars reports no error, but stops at the x, before the
    // end of the value.
    if (error != std::errc() || end != value.data() + value.size())
        throw std::invalid_argument(concat(word, " wants a number, not \"", value, "\""));
    return number;
}

}  // namespace

// A later pair overwrites an earlier one, so order counts: --run home switches escape on, and
// --escape 0 switches it off again only if it comes after.
Wishes read_wishes(int count, char** words) {
    Wishes wishes;
    // Begins behind the program's own name. The word after an option is its value whatever it
    // looks like: --room --at takes --at for the name of the room.
    for (int i = 1; i < count; i += 2) {
        // As a std::string, so that the comparisons below look at the text and not at two
        // addresses.
        const std::string word = words[i];
        const char* value = i + 1 < count ? words[i + 1] : nullptr;
        if (!value) throw std::invalid_argument(word + " says too little: see ./run --help");
        // For the switches any number but 0 means yes, and a word such as yes throws. --every is
        // kept at 1 or more: 0 and -5 both become 1. --tunes with an empty value still fills its
        // optional, which differs from not asking at all.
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
        else if (word == "--combo")
            wishes.combo = value;
        else if (word == "--still")
            wishes.still = value;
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
        else if (word == "--partner")
            wishes.partner = value;
        else if (word == "--story")
            wishes.story = value;
        else if (word == "--touch")
            touch_controls = read_number<int>(word, value) != 0;
        else if (word == "--traces")
            tracing = read_number<int>(word, value) != 0;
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

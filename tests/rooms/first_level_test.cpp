// Plays the first level from its gate to its pillar and back again, as somebody does who knows the way.

#include <cctype>
#include <sstream>

#include "game/global.h"
#include "game/hub/gates.h"
#include "game/progression/escape.h"
#include "game/rooms/rooms.h"
#include "runtime/game.h"
#include "tests/play.h"

namespace {

// A way is a list of steps, each of them the keys that are held and until when:
//
//     RA>1500    right and dash, until x is greater than 1500 (or < it)
//     RAJ20      and jump, for 20 frames
//     R_         right, until the player stands on something
//     RA!        until the room changes
struct FirstLevel : Play {
    void go(const std::string& way) {
        std::istringstream steps(way);
        for (std::string step; steps >> step;) take(step);
    }

    void take(const std::string& step) {
        static const std::string letters = "LURDJA";
        constexpr Key keys[] = {left, up, right, down, jump, attack};
        std::size_t end = 0;
        while (end < step.size() && std::isalpha(static_cast<unsigned char>(step[end]))) ++end;
        for (std::size_t i = 0; i < letters.size(); ++i) {
            const bool wanted = step.find(letters[i]) < end, is_held = held.find(letters[i]) != held.npos;
            if (wanted != is_held) wanted ? hold(keys[i]) : release(keys[i]);
        }
        held = step.substr(0, end);

        const char until = end < step.size() ? step[end] : '!';
        const bool counts = std::isdigit(static_cast<unsigned char>(until));
        const double value = std::atof(step.c_str() + end + !counts);
        const Room from = room::current();
        int passed = 0;
        const auto done = [&] {
            ++passed;
            return until == '>'   ? player().x > value
                   : until == '<' ? player().x < value
                   : until == '_' ? passed > 2 && player().grounded
                   : until == '!' ? room::current() != from
                                  : passed > value;
        };
        ASSERT_GE(frames_until(done, 1500), 0)
            << step << " of " << room::current().name() << ": stuck at " << player().x << ", " << player().y
            << " in state " << int(player().state);
    }

    std::string held;
};

struct Leg {
    const char *room, *there, *back;
};

const Leg legs[] = {
    {"entrance_1", "RA!", "LA<300"},
    {"entrance_2", "RA>1500 RAJ20 RA!", "LA!"},
};

}  // namespace

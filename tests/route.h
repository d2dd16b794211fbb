#pragma once

#include <cctype>
#include <cstdlib>
#include <span>
#include <sstream>
#include <string>

#include "game/common/global.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/room.h"
#include "tests/play.h"

// A way is a list of steps, each of them the keys that are held and until when:
//
//     RA>1500    right and dash, until x is greater than 1500 (or < it)
//     RAJ20      and jump, for 20 frames
//     RA^41      until the player's feet are above the 41st row of the room
//     RJ%41      the same, off one wall and on to the other
//     R_         until the player stands on something
//     RA!        until the room changes
struct Route : Play {
    void go(const std::string& way) {
        std::istringstream steps(way);
        for (std::string step; steps >> step && !HasFatalFailure();) take(step);
    }

    void take(const std::string& step) {
        static const std::string letters = "LURDJAKG";
        constexpr Key keys[] = {left, up, right, down, jump, attack, shoot, slap};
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
            if (until == '%' && state() == actor_state::ratmountclimbwall) jump_across();
            return until == '>'   ? player().x > value
                   : until == '<' ? player().x < value
                   : until == '_' ? passed > 2 && player().grounded
                   : until == '!' ? room::current() != from
                   : counts       ? passed > value
                                  : player().bbox_bottom() < value * 32;  // up to that row of the map
        };
        ASSERT_GE(frames_until(done, 1500), 0)
            << step << " of " << room::current().name() << ": stuck at " << player().x << ", " << player().y
            << " in state " << int(player().state);
    }

    void jump_across() {
        const bool to_left = player().xscale > 0;
        release(to_left ? right : left);
        hold(to_left ? left : right);
        for (char& letter : held)
            if (letter == 'L' || letter == 'R') letter = to_left ? 'L' : 'R';
    }

    // In the tower, where levels begin and end
    void begin_at_gate(const std::string& door, std::string_view entry) {
        play_from();
        player().targetDoor = door;
        room::go_to(tower_1);
        go("20 U! 120");
        ASSERT_EQ(room::current().name(), entry);
    }

    // To the pillar and home again, a line a room. The way home takes at least that share of the clock.
    void run_there_and_back(std::span<const char* const> to_the_pillar,
                            std::span<const char* const> back_to_the_gate, double least = 0.1) {
        for (const char* room : to_the_pillar) ASSERT_NO_FATAL_FAILURE(go(room));
        ASSERT_TRUE(global.panic) << "the pillar stands";

        const double time = global.fill;
        for (const char* room : back_to_the_gate) ASSERT_NO_FATAL_FAILURE(go(room));
        const double lap = (time - global.fill) / time;
        EXPECT_GT(lap, least) << "the clock means nothing";
        EXPECT_LT(lap, 0.35) << "nobody could take a second lap";
    }

    struct Visit {
        const char *room, *way;
    };
    void go_through(std::span<const Visit> rooms) {
        for (const auto& [room, way] : rooms) {
            ASSERT_EQ(room::current().name(), room);
            ASSERT_NO_FATAL_FAILURE(go(way));
        }
    }

    // Through the gate, beside which the player stands. What he found stays in his record.
    void leave_with_everything(const std::string& level, std::string_view rank) {
        go("U!");
        ASSERT_EQ(room::current(), rank_room);
        go("!");
        EXPECT_EQ(room::current(), tower_1);

        game::end();
        const Ini record(files::read("saveData1.ini").value_or(""));
        EXPECT_EQ(record.text("Ranks", level, ""), rank);
        EXPECT_EQ(record.real("Secret", level, 0), 3);
        EXPECT_EQ(record.real("Treasure", level, 0), 1);
        for (char topping = '1'; topping <= '5'; ++topping)
            EXPECT_EQ(record.real("Toppin", level + topping, 0), 1) << topping;
    }

    std::string held;
};

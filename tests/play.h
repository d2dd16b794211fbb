#pragma once

#include <gtest/gtest.h>

#include <ostream>
#include <string>

#include "game/common/rooms.h"
#include "game/player/obj_player.h"

// Keys as player 1 has them when nobody has changed them
enum Key {
    left = 37,
    up = 38,
    right = 39,
    down = 40,
    jump = 90,
    slap = 88,
    taunt = 67,
    shoot = 65,
    attack = 16
};

inline std::ostream& operator<<(std::ostream& to, Character character) { return to << name_of(character); }

// Plays the game without a window. A test draws a room, holds keys, lets frames pass and looks at what a
// player would notice:
//
//     TEST_F(Play, a_wall_stops_a_walker) {
//         enter(R"(
//             ########
//             #A   # #
//             ########)");
//         hold(right);
//         frames(60);
//         EXPECT_EQ(player().hsp, 0);
//     }
//
// Player 1 stands at A, in its normal state. Lines below a line "things" are those of a room file.
class Play : public testing::Test {
  protected:
    Play();
    ~Play() override;

    void enter(std::string map);
    void play_from(Room begin = tower_1);  // the whole game, as a player starts it
    obj_player1& player() { return *first<obj_player1>(); }

    void hold(Key key);
    void release(Key key);
    void tap(Key key);  // held for one frame
    void frames(int count);

    // Plays until it holds, for so many frames at most: how many it took, or -1
    template <class Condition>
    int frames_until(Condition holds, int most = 600) {
        for (int passed = 0; passed <= most; ++passed) {
            if (holds()) return passed;
            frames(1);
        }
        return -1;
    }
    int frames_until_state(actor_state wanted, int most = 600) {
        return frames_until([&] { return state() == wanted; }, most);
    }
    actor_state state() { return player().state; }

    // To the right, as if the player had already got that fast
    void run_at(double speed, actor_state as);

    // Where the player's feet are, in pixels above the floor of the room's lowest row
    double height() const;
};

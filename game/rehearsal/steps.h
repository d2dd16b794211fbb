#pragma once

#include <deque>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/room.h"

// Plays by keys that were written down. A way is a list of steps, each of them the keys that are held and
// until when:
//
//     RA>1500    right and run, until x is greater than 1500 (or < it)
//     RAJ20      and jump, for 20 frames
//     RA^41      until the player's feet are above the 41st row of the room
//     RJ%41      the same, off one wall and on to the other
//     R_         until the player stands on something
//     RA!        until the room changes
//
// L U R D are the arrows, A runs, J jumps, G grabs and slaps, K shoots, T taunts, S pauses.
struct KeyStep {
    std::string text;  // as it was written
    std::string keys;
    char until = 0;  // 0: for so many frames
    double value = 0;
};
// Throws std::invalid_argument, which says what is wrong.
std::vector<KeyStep> read_steps(std::string_view way);

// The whole game, as a player starts it, up to its first room: the same each time
void start_game(Room first);
void play_as(std::string_view character);  // nobody named: as before

// Player 2's hands, if somebody plays him: he "stands", "copies" what player 1 does, a moment later, "rides"
// along, or goes a way of his own.
class Partner {
  public:
    // Beside player 1; at the title, he joins by his own keys. Throws std::invalid_argument, if that is no
    // way.
    void join(std::string_view does);
    void play_frame(std::string_view held_by_leader);

  private:
    std::string choose_keys(std::string_view held_by_leader);

    bool joined_ = false, copies_ = false, stands_ = false;
    std::vector<KeyStep> way_;
    std::deque<std::string> seen_;  // what player 1 has held
    std::size_t step_ = 0;
    int frames_ = 0;  // of that step
    Room from_;
    std::string held_;
};

// Player 1's hands
class Hands {
  public:
    std::function<void()> after_frame;  // for who looks on
    Partner partner;                    // nobody, until he joins

    void hold(
        std::string_view keys);  // and lets go of all others; what goes on being held isn't pressed again
    const std::string& held() const { return held_; }

    // Throws std::runtime_error, if the player gets stuck, which says where.
    void play(const KeyStep& step);
    void play(std::string_view way);

  private:
    void jump_across();

    std::string held_;
};

// A player who presses anything, for a long time. Whatever happens, the game goes on and the player stays in
// it.

#include <gtest/gtest.h>

#include <cmath>

#include "game/global.h"
#include "game/rooms/rooms.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/random.h"
#include "tests/play.h"

namespace {

constexpr int frames_a_game = 20'000;
constexpr int longest_stay = 5000;     // in one place: whoever can move has moved by then
constexpr int longest_way_back = 600;  // frames that a fall out of the room may take until it is over

class RandomPlay : public Play, public testing::WithParamInterface<int> {};

TEST_P(RandomPlay, never_loses_the_player) {
    constexpr Key keys[] = {left, right, up, down, jump, slap, taunt, shoot, attack};
    Random hands{std::uint64_t(GetParam())};
    const Room beginnings[] = {playground, playground_3, tower_1, Room("entrance_1")};
    play_from(beginnings[GetParam() % 4]);
    int outside = 0, still = 0;
    Point place;
    for (int frame = 0; frame < frames_a_game; ++frame) {
        // Mostly it holds on to what it does: that is how moves come about.
        if (hands.whole(0, 5) == 0) {
            const Key key = hands.one_of(
                {keys[0], keys[1], keys[2], keys[3], keys[4], keys[5], keys[6], keys[7], keys[8]});
            input::held(key) ? release(key) : hold(key);
        }
        frames(1);
        ASSERT_TRUE(first<obj_player1>()) << "frame " << frame;
        const obj_player& who = player();
        ASSERT_TRUE(std::isfinite(who.x) && std::isfinite(who.y) && std::isfinite(who.hsp) &&
                    std::isfinite(who.vsp))
            << "frame " << frame;
        still = point_distance(who.x, who.y, place.x, place.y) < 40 ? still + 1 : 0;
        if (still == 0) place = {who.x, who.y};
        ASSERT_LT(still, longest_stay) << "state " << int(who.state) << " at " << who.x << ", " << who.y
                                       << " of " << room::current().name();
        const Box room{0, 0, room::width(), room::height()};
        outside = overlap(who.bbox(), room) ? 0 : outside + 1;
        ASSERT_LT(outside, longest_way_back)
            << "frame " << frame << ", state " << int(who.state) << " at " << who.x << ", " << who.y;
    }
}

INSTANTIATE_TEST_SUITE_P(Seeds, RandomPlay, testing::Range(0, 8));

}  // namespace

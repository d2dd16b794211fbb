// A player who presses anything, for a long time. Whatever happens, the game goes on and the player stays in
// it.

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/front_end/menus.h"
#include "game/player/reset.h"
#include "game/progression/doors.h"
#include "game/progression/hallways.h"
#include "game/progression/secret_portals.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/log.h"
#include "runtime/random.h"
#include "tests/play.h"

namespace {

constexpr int frames_a_game = 20'000;
// Has to stay above longest_stay: in fewer than 2000 frames the count of a player who is stuck
// could never reach its limit, and the check would pass whatever happens.
constexpr int frames_a_room = 3000;
constexpr int longest_stay = 2000;     // in one place: whoever can move has moved by then
constexpr int longest_way_back = 600;  // frames that a fall out of the room may take until it is over

struct Anything : Play {
    // A pressed key stays down until it is drawn again, so several can be held at once. The fatal
    // checks leave just this method, so a caller with more to do afterwards wraps the call in
    // ASSERT_NO_FATAL_FAILURE.
    void press_anything(Random& hands, int count) {
        constexpr Key keys[] = {left, right, up, down, jump, slap, taunt, shoot, attack};
        int outside = 0, still = 0;
        Point place;
        for (int frame = 0; frame < count; ++frame) {
            // Mostly it holds on to what it does: that is how moves come about.
            if (hands.whole(0, 5) == 0) {
                // Both bounds count: with nine keys the index runs from 0 to 8. If draws are even,
                // a key is flipped in one frame of six, and a given one about every 54 frames.
                const Key key = keys[hands.whole(0, std::size(keys) - 1)];
                input::held(key) ? release(key) : hold(key);
            }
            frames(1);
            ASSERT_TRUE(first<obj_player1>()) << "frame " << frame;
            const obj_player& who = player();
            SCOPED_TRACE(concat("frame ", frame, ", state ", int(who.state), " at ", who.x, ", ", who.y,
                                " of ", room::current().name()));
            // Stands before the two counts below, since a comparison with NaN is false: the
            // distance would never be below 40, and a player at no place at all would count as one
            // who moves.
            ASSERT_TRUE(std::isfinite(who.x) && std::isfinite(who.y) && std::isfinite(who.hsp) &&
                        std::isfinite(who.vsp));
            // The distance is taken from a fixed place, not from the last frame, and the place
            // follows when the player has come 40 away from it. Whoever goes 1 a frame resets the
            // count after 40 frames; whoever trembles to and fro doesn't.
            still = point_distance(who.x, who.y, place.x, place.y) < 40 ? still + 1 : 0;
            if (still == 0) place = {who.x, who.y};
            const bool in_menu = who.state == actor_state::titlescreen || instance_exists<obj_option>();
            if (in_menu) still = 0;
            ASSERT_LT(still, longest_stay);
            const Box room{0, 0, room::width(), room::height()};
            // Counts frames in a row: one frame in which the player's box overlaps the room, even
            // in part, begins it anew.
            outside = in_menu || overlap(who.bbox(), room) ? 0 : outside + 1;
            ASSERT_LT(outside, longest_way_back);
        }
        // The last draws may leave keys down, which would still be held in the next room.
        input::forget_all();
    }

    // As a player would, whatever the level asks for first
    void take(InstanceId id) {
        const Room from = room::current();
        const Kind boards = find_kind("obj_solid_goblinraid");  // until the escape
        with<obj_solid>([&](obj_solid& wall) {
            if (wall.kind() == boards) instance_destroy(wall);
        });
        Key key = up;
        // Puts the player in the middle of the way first; the special cases after that overrule
        // the height, or make the way ready to be taken. A box that stands upright is entered from
        // above, with down instead of up.
        with<Way>([&](Way& way) {
            if (way.id() != id) return;
            player().x = (way.bbox_left() + way.bbox_right()) / 2;
            player().y = (way.bbox_top() + way.bbox_bottom()) / 2;
            if (is_a<Door>(way)) player().y = way.y + 50;
            if (is_a<obj_zavozodoor>(way)) way.image_index = 1;
            if (is_a<obj_secretportal>(way)) static_cast<obj_secretportal&>(way).active = true;
            if (is_a<obj_boxofpizza>(way) && way.image_yscale > 0) {
                player().y = way.bbox_top() - 46;
                key = down;
            }
        });
        hold(key);
        // A way that leads nowhere in 100 frames is no failure here: the caller sees by the room
        // whether anything came of it. The key is released before the last 20 frames, so that it
        // does nothing more behind the way.
        frames_until([&] { return room::current() != from; }, 100);
        release(key);
        frames(20);
    }
};

class RandomPlay : public Anything, public testing::WithParamInterface<int> {};

TEST_P(RandomPlay, never_loses_the_player) {
    Random hands{std::uint64_t(GetParam())};
    const Room beginnings[] = {playground,
                               playground_3,
                               tower_1,
                               Room("entrance_1"),
                               Room("playground_gadgets"),
                               Room("playground_gadgets_2"),
                               Room("playground_chasers"),
                               Room("playground_golf")};
    // The seed picks the room, too: 12 seeds go round 8 rooms, so seed 9 begins in playground_3 as
    // seed 1 does (9 % 8 = 1), but presses other keys.
    play_from(beginnings[std::size_t(GetParam()) % std::size(beginnings)]);
    press_anything(hands, frames_a_game);
}

INSTANTIATE_TEST_SUITE_P(Seeds, RandomPlay, testing::Range(0, 12));

// Takes every way of the first level once, and plays behind those that lead to a room it hasn't seen.
TEST_F(Anything, can_be_pressed_in_every_room_of_the_level) {
    Random hands{1};
    play_from(Room("entrance_1"));
    std::vector<Room> seen = {Room("entrance_1")};
    // The list grows while it is walked through, so the loop and begin_there use an index; an
    // iterator would not outlive a push_back.
    for (std::size_t i = 0; i < seen.size(); ++i) {
        const auto begin_there = [&] {
            scr_playerreset();
            player().journey.targetDoor = "A";
            room::go_to(seen[i]);
            frames(1);
            player().state = actor_state::normal;
        };
        begin_there();
        std::vector<InstanceId> ways;
        with<Way>([&](const Way& way) { ways.push_back(way.id()); });
        // The ways were noted before the first one is taken, as taking one leaves the room. This
        // rests on an id meaning the same way whenever the room is entered.
        for (const InstanceId id : ways) {
            begin_there();
            take(id);
            if (std::ranges::find(seen, room::current()) != seen.end()) continue;
            seen.push_back(room::current());
            ASSERT_NO_FATAL_FAILURE(press_anything(hands, frames_a_room));
        }
    }
    // Ways out of the level are taken and played behind as well, but don't count as its rooms.
    std::erase_if(seen, [](Room room) { return !room.name().starts_with("entrance_"); });
    EXPECT_EQ(seen.size(), 16u);
}

// Whoever screams all the time is caught all the time.
TEST_F(Anything, can_be_pressed_where_monsters_hunt) {
    Random hands{2};
    for (const char* floor : {"1_1", "1_2", "1_3", "2_1", "3_1", "4_1"})
        for (const bool escape : {false, true}) {
            play_from(Room(concat("kidsparty_floor", floor)));
            global.panic = escape;
            // Enough for the whole round: over 3000 frames the clock would have to lose more than
            // 33 a frame to come to zero.
            global.fill = 100'000;
            ASSERT_NO_FATAL_FAILURE(press_anything(hands, frames_a_room));
            game::end();
        }
}

}  // namespace

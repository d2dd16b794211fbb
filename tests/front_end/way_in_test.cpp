// What can be chosen on the way into a level

#include <algorithm>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/front_end/menus.h"
#include "game/hub/elevator.h"
#include "game/player/controllers.h"
#include "game/player/coop.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using input::enter_key, input::escape_key;

struct WayIn : Play {
    bool gets_to(std::string_view room) {
        // Allows 1200 frames, as the way to a room can include doors, fades or a ride.
        return frames_until([&] { return room::current().name() == room; }, 1200) >= 0;
    }
    // Holds the key for two frames and leaves four free, so that two presses in a row count as
    // two.
    void press(int key) {
        input::press_key(key);
        frames(2);
        input::release_key(key);
        frames(4);
    }
    void press_pad(int pad, int button) {
        input::press_pad(pad, button);
        frames(2);
        input::release_pad(pad, button);
        frames(4);
    }
};

TEST_F(WayIn, lets_a_partner_join_who_takes_the_other_looks) {
    input::connect_pad(0);
    play_from(characterselect);
    frames(40);
    press_pad(0, input::pad_start);
    EXPECT_TRUE(global.coop);
    // Both players move their choice before Enter settles it. However they cross, the two looks
    // must stay divided: here the partner ends up with israrivid and player 1 without it.
    press(right);
    press_pad(0, input::pad_right);
    press_pad(0, input::pad_left);  // he wants to be the hero after all
    press(enter_key);
    EXPECT_FALSE(player().israrivid);
    EXPECT_TRUE(first<obj_player2>()->israrivid);
    ASSERT_TRUE(gets_to("rm_levelselect"));
    frames(120);
    press(enter_key);
    ASSERT_TRUE(gets_to("entrance_1"));
    ASSERT_GE(frames_until_state(actor_state::normal, 300), 0);
    frames(120);
    // He may still be on his way to player 1, which counts as being there.
    EXPECT_TRUE(first<obj_player2>()->visible || first<obj_player2>()->state == actor_state::gotoplayer);
}

TEST_F(WayIn, leaves_the_partner_his_keys_even_if_these_are_arrows_and_enter) {
    play_from(characterselect);
    frames(40);
    // Player 1 gives up the left arrow and the partner takes it, together with Enter. These keys
    // also work as general menu keys, so they must now act for the partner and not for player 1 as
    // well.
    global.keys.key_left = 'F';
    global.keysN.key_left = left;
    global.keysN.key_jump = enter_key;
    press(enter_key);  // he joins, and chooses nothing
    press(left);
    // Jump is player 1's own key and settles the choice for both.
    press(jump);
    EXPECT_FALSE(player().israrivid);
    EXPECT_TRUE(first<obj_player2>()->israrivid);
}

TEST_F(WayIn, refuses_levels_that_nobody_has_drawn) {
    play_from(rm_levelselect);
    frames(60);
    for (int i = 0; i < 8; ++i) press(down);  // to the levels of the last world
    const auto& levels = all_worlds().back().levels;
    // Looks for the first level of the last world whose entry room doesn't exist; its place in the
    // list is also the number of steps to the right.
    const auto undrawn = std::ranges::find_if(
        levels, [](const LevelFacts* level) { return !room::exists(Room(level->entry_room)); });
    if (undrawn == levels.end()) GTEST_SKIP() << "all of them are drawn";
    for (auto level = levels.begin(); level != undrawn; ++level) press(right);
    press(enter_key);
    // Long enough for a change of room to show, had the choice been accepted.
    frames(200);
    EXPECT_EQ(room::current(), rm_levelselect);
    // Twelve down and twelve up end at the first world only if the list stops at its ends. If it
    // wrapped around, the steps would cancel out and the cursor would be back at the last world.
    for (int i = 0; i < 12; ++i) press(down);  // no further than the last world
    for (int i = 0; i < 12; ++i) press(up);
    press(enter_key);
    EXPECT_TRUE(gets_to("entrance_1"));
}

TEST_F(WayIn, goes_on_by_elevator) {
    play_from(tower_1);
    frames_until_state(actor_state::normal, 300);
    const Instance& elevator = *::first(find_kind("obj_hubelevator"));
    player().x = elevator.x + 32;
    frames(5);
    // The first up calls the elevator and hands the player over to it; the second picks the next
    // floor, and jump confirms it.
    press(up);
    EXPECT_EQ(player().state, actor_state::actor);
    press(up);
    press(jump);
    EXPECT_TRUE(gets_to("tower_2"));
    EXPECT_GE(frames_until_state(actor_state::normal, 300), 0);
}

TEST_F(WayIn, has_an_elevator_back_from_every_floor) {
    play_from(tower_1);
    for (const WorldFacts& world : all_worlds()) {
        // Goes to each floor directly, so a floor without an elevator is found even if no ride
        // leads there.
        room::go_to(Room(world.floor_room));
        frames(3);
        EXPECT_EQ(room::current().name(), world.floor_room);
        EXPECT_TRUE(::first(find_kind("obj_hubelevator"))) << world.name;
    }
}

TEST_F(WayIn, has_an_elevator_that_obeys_whoever_called_it_and_closes_without_a_pause) {
    play_from(tower_1);
    frames(200);
    global.coop = true;
    first<obj_inputAssigner>()->player_input_device[1] = keyboard_device;
    frames(200);
    const Instance& elevator = *::first(find_kind("obj_hubelevator"));
    obj_player2& partner = *first<obj_player2>();
    // Puts the partner in front of the elevator and presses his own up key. His state is set
    // first, since the rounds before leave him in different ones.
    const auto call = [&] {
        partner.state = actor_state::normal;
        partner.x = elevator.x + 32;
        partner.y = player().y;
        frames(5);
        press(global.keysN.key_up);
        ASSERT_EQ(partner.state, actor_state::actor);
    };
    call();
    press(escape_key);
    EXPECT_EQ(partner.state, actor_state::normal);
    // Waits before looking, because the key that closed the choice could still open a pause some
    // frames later.
    frames(30);
    EXPECT_FALSE(first<obj_pause>()->pause);

    // Whoever rides along goes on riding.
    partner.state = actor_state::gotoplayer;
    ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 60), 0);
    player().x = elevator.x + 32;
    frames(5);
    press(up);
    ASSERT_EQ(player().state, actor_state::actor);
    press(escape_key);
    EXPECT_EQ(player().state, actor_state::normal);
    // Closing the choice gives back only the state of the one who called; the partner must not be
    // set to normal while he is being carried.
    EXPECT_EQ(partner.state, actor_state::gotoplayer);

    call();
    // The choice has to close by itself within three frames, or it would wait for keys that nobody
    // can press.
    global.coop = false;  // his pad is gone, and player 1 goes on alone
    frames(3);
    EXPECT_FALSE(choosing_floor());
    global.coop = true;

    call();
    // Were this press counted too, the choice would stand two floors up and the ride would not end
    // in tower_2.
    press(up);  // is player 1's business
    press(global.keysN.key_up);
    press(global.keysN.key_jump);
    EXPECT_TRUE(gets_to("tower_2"));
    EXPECT_NE(partner.x, player().x) << "nobody would see him";
}

// Needs no running game, only the tables. The total is fixed as well, so whoever adds or removes a
// level has to change the number here.
TEST(LevelFacts, every_level_of_the_list_has_its_place) {
    std::size_t levels = 0;
    for (const WorldFacts& world : all_worlds()) {
        EXPECT_FALSE(world.floor_room.empty()) << world.name;
        for (const LevelFacts* level : world.levels) {
            EXPECT_FALSE(level->title.empty() || level->entry_room.empty() || level->gate_room.empty())
                << level->key;
            ++levels;
        }
    }
    EXPECT_EQ(levels, 38u);
}

}  // namespace

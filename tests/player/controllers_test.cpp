/*
 * Checks which device steers which player while pads are touched, pulled out and plugged in again.
 * The tests feed simulated input, run frames so that the game reads it, and then look at the
 * device, the keys or the halt. They share obj_inputAssigner, which keeps a device for each player
 * and whether boards show pad buttons. When a player's pad is lost the game sleeps, and it wakes
 * when a button or key answers.
 */
#include "game/player/controllers.h"

#include "game/common/global.h"
#include "game/devtools/console.h"
#include "game/front_end/menus.h"
#include "game/player/player_sounds.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/combo.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

// Each test begins with pads 0 and 3 plugged in but untouched, so player 1 has no device yet. The
// one frame lets the game notice the pads before a test acts.
struct Pads : Play {
    Pads() {
        enter(hall(30, 6));
        input::connect_pad(0);
        input::connect_pad(3);
        frames(1);
    }
    void push_stick(int pad, double across) { input::set_pad_axis(pad, input::pad_left_x, across); }
    // The release comes after the frame, so the game notices it only when the next one runs.
    void tap_pad(int pad, int button) {
        input::press_pad(pad, button);
        frames(1);
        input::release_pad(pad, button);
    }
    int device() { return device_of_player(0); }
    // Sleeping instances don't count as existing, so a missing player 1 means that the game is
    // halted.
    bool halted() { return !instance_exists<obj_player1>(); }
};

TEST_F(Pads, belong_to_player_1_once_they_are_touched) {
    // A push of 0.45 is too weak to claim a pad or to move him, and a key claims no device either
    // while none has been chosen.
    push_stick(0, 0.45);
    tap(jump);
    frames(5);
    EXPECT_EQ(device(), no_device);
    EXPECT_EQ(player().hsp, 0);

    push_stick(3, 1);
    frames(10);
    EXPECT_EQ(device(), 3);
    EXPECT_GT(player().hsp, 0);
    // Once pad 3 is his, a full push on pad 0 the other way neither takes over nor turns him.
    push_stick(0, -1);
    frames(10);
    EXPECT_EQ(device(), 3);
    EXPECT_GT(player().hsp, 0);
}

TEST_F(Pads, are_what_boards_show_to_who_plays_with_them) {
    const auto shown = [] { return first<obj_inputAssigner>()->by_pad; };
    EXPECT_FALSE(shown());
    tap_pad(3, input::pad_face3);
    EXPECT_TRUE(shown());
    tap(jump);
    EXPECT_FALSE(shown());
    push_stick(3, 1);
    frames(2);
    EXPECT_TRUE(shown());
}

// The one that takes him to the left is also player 1's for shooting.
TEST_F(Pads, leave_player_2_the_keys_that_both_have) {
    global.coop = true;
    auto& pads = *first<obj_inputAssigner>();
    // Player 2 gets the keyboard by hand, player 1 gets pad 3 by the push. The shoot key is bound
    // for both, so as long as player 1 plays by pad it must reach player 2 alone.
    pads.player_input_device[1] = keyboard_device;
    push_stick(3, 1);
    frames(2);
    push_stick(3, 0);
    hold(shoot);
    frames(2);
    EXPECT_FALSE(player().key_shoot);
    EXPECT_TRUE(first<obj_player2>()->key_left);
    EXPECT_TRUE(pads.by_pad) << "boards go on showing the pad";
    release(shoot);
    tap(jump);
    hold(shoot);
    frames(2);
    EXPECT_TRUE(player().key_shoot) << "he plays by keys again";
}

TEST_F(Pads, can_be_pulled_out_and_plugged_in_again) {
    // The menu is here only so that the start button would have something to open at the end.
    const auto& menu = instance_create<obj_pause>(0, 0);
    tap_pad(3, input::pad_face1);
    EXPECT_LT(player().vsp, 0) << "the press that takes a pad counts";
    frames(2);
    // Taken in the middle of the jump, to be compared with where he is after the halt.
    const double y = player().y;
    const Voice jump_sound = audio::play(sfx_jump);
    input::disconnect_pad(3);
    frames(1);
    EXPECT_TRUE(halted());
    EXPECT_TRUE(audio::paused(jump_sound)) << "or whoever runs is heard running in the dark";
    frames(30);
    input::connect_pad(3);
    frames(30);
    EXPECT_TRUE(halted()) << "until the player is ready";

    tap_pad(3, input::pad_start);
    ASSERT_FALSE(halted());
    EXPECT_EQ(device(), 3);
    EXPECT_NEAR(player().y, y, 20) << "it goes on where it was";
    EXPECT_FALSE(audio::paused(jump_sound));
    frames(30);
    EXPECT_FALSE(menu.pause) << "the start that answers does nothing else";
}

TEST_F(Pads, end_no_combo_when_they_are_pulled_out) {
    tap_pad(3, input::pad_face2);
    count_kill();
    frames(5);
    input::disconnect_pad(3);
    frames(2);
    ASSERT_TRUE(halted());
    input::connect_pad(3);
    tap_pad(3, input::pad_start);
    frames(5);
    EXPECT_EQ(global.combo, 1);
    EXPECT_FALSE(instance_exists<obj_comboend>()) << "its tally came, and it went on";
}

TEST_F(Pads, give_way_to_the_keyboard) {
    tap_pad(3, input::pad_face2);
    input::disconnect_pad(3);
    frames(2);
    EXPECT_TRUE(halted());
    tap(jump);
    EXPECT_FALSE(halted());
    EXPECT_EQ(device(), keyboard_device);

    input::connect_pad(3);
    tap_pad(3, input::pad_face2);
    EXPECT_EQ(device(), 3) << "and come back";
}

TEST_F(Pads, come_back_to_player_2_too) {
    global.coop = true;
    auto& pads = *first<obj_inputAssigner>();
    pads.player_input_device[1] = 3;
    pads.device_selected[1] = true;
    input::disconnect_pad(3);
    frames(40);
    // The answer has to come on player 2's own jump key, since it is his pad that is gone.
    tap(Key(global.keysN.key_jump));
    ASSERT_EQ(device_of_player(1), keyboard_device);
    input::connect_pad(3);
    tap_pad(3, input::pad_face2);
    EXPECT_EQ(device_of_player(1), 3);
    EXPECT_EQ(device(), no_device) << "it isn't player 1's";
}

// Nobody else is awake to listen.
TEST_F(Pads, of_one_player_are_no_reason_to_stop_the_other_for_ever) {
    auto& pads = *first<obj_inputAssigner>();
    // Either player loses pad 3, with coop off and on. Of the four cases only one goes on without
    // a halt: player 2's loss while coop is off.
    for (const bool second : {false, true})
        for (const bool coop : {false, true}) {
            SCOPED_TRACE(testing::Message() << "player " << 1 + second << " loses his, coop " << coop);
            global.coop = coop;
            // Set anew for each round, because a round may move points. When player 2 drops out of
            // coop his 50 are added to player 1's 50, which makes 100; in the other three cases
            // player 1 keeps 50.
            global.collect = global.collectN = 50;
            input::connect_pad(3);
            pads.player_input_device = {second ? keyboard_device : 3, second ? 3 : keyboard_device};
            pads.device_selected = {true, second};
            input::disconnect_pad(3);
            frames(40);
            ASSERT_EQ(halted(), coop || !second) << "nobody waits for who doesn't play";
            tap(jump);
            EXPECT_FALSE(halted());
            EXPECT_EQ(device(), keyboard_device);
            EXPECT_EQ(global.collect, second && coop ? 100 : 50) << "he leaves his points to who stays";
        }
}

TEST_F(Pads, of_player_2_are_waited_for_also_while_player_1_jumps) {
    auto& pads = *first<obj_inputAssigner>();
    global.coop = true;
    pads.player_input_device = {0, 3};
    pads.device_selected = {true, true};
    // Both are down before pad 3 goes and stay down for the 60 frames. What was already held is no
    // answer, or player 2 would be dropped before anybody has seen the halt.
    input::press_pad(0, input::pad_face1);
    input::press_key(jump);
    input::disconnect_pad(3);
    frames(60);
    EXPECT_TRUE(halted() && global.coop);
    // A release and a new press make a real answer, which ends the halt and coop together.
    input::release_pad(0, input::pad_face1);
    frames(1);
    tap_pad(0, input::pad_face1);
    EXPECT_FALSE(halted() || global.coop);
}

// It takes every key, also the one that would go on.
TEST_F(Pads, leave_an_open_console_awake_to_be_closed) {
    tap_pad(3, input::pad_face2);
    auto& console = instance_create<obj_console>(0, 0);
    tap(Key(input::f5_key));
    ASSERT_TRUE(console.open);
    input::disconnect_pad(3);
    frames(2);
    // Escape arrives as a typed character, so the console must still be reading text during the
    // halt.
    input::write("\x1b");
    frames(1);
    EXPECT_FALSE(console.open);
    tap(jump);
    EXPECT_FALSE(halted());
}

TEST_F(Pads, wake_nobody_who_slept_before) {
    tap_pad(3, input::pad_face2);
    obj_pause& menu = instance_create<obj_pause>(0, 0);
    menu.pause = true;
    // Leaves only the menu and the assigner awake, as under an open pause menu. The halt then puts
    // the menu to sleep too, and its end may wake no more than that.
    with<Instance>([&](Instance& each) {
        if (&each != &menu && !is_a<obj_inputAssigner>(each)) instance_deactivate(each);
    });
    input::disconnect_pad(3);
    frames(1);
    EXPECT_FALSE(menu.awake());
    input::connect_pad(3);
    tap_pad(3, input::pad_start);
    EXPECT_TRUE(menu.awake());
    EXPECT_FALSE(instance_exists<obj_player>()) << "the game under the pause menu";
}

TEST_F(Pads, rumble_when_the_player_hits_something_and_fall_still) {
    tap_pad(3, input::pad_face2);
    frames(60);
    player().state = actor_state::bump;
    player().image_index = 0;
    frames(1);
    // The strength starts at 0.8 and keeps six tenths of itself each frame: 0.48 after the first
    // and 0.288 after the second.
    EXPECT_DOUBLE_EQ(input::rumbling(3).left, 0.8 * 0.6);
    frames(1);
    EXPECT_DOUBLE_EQ(input::rumbling(3).right, 0.8 * 0.6 * 0.6);

    // The first argument is the player and not the pad, so it is pad 3 that shakes. This time a
    // frame takes nothing off the strength.
    GamepadSetVibration(0, 1, 1, 1);
    frames(1);
    EXPECT_EQ(input::rumbling(3).left, 1);
    global.option_vibration = 0;
    frames(1);
    EXPECT_EQ(input::rumbling(3).left, 0) << "also while the motors run";
}

}  // namespace

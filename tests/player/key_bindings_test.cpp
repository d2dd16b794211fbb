/*
 * Feeds keys, sticks and pad buttons into the game and checks the input fields that the player
 * gets from them, and also how bindings are read from the settings file and how keys are named.
 * The fixture connects pad 0 and gives it to the first player. poll() then plays one frame, in
 * which the input is read, and hands back the player's fields.
 */
#include <tuple>

#include "game/player/key_bindings.h"

#include "game/common/global.h"
#include "game/player/controllers.h"
#include "runtime/files.h"
#include "runtime/input.h"
#include "tests/play.h"

namespace {

constexpr int stick_across = 32785, stick_down = 32786, button_jump = 32769, button_select = 32777;

class Keys : public Play {
  protected:
    Keys() {
        enter("#####\n#A  #\n#####");
        input::connect_pad(0);
        first<obj_inputAssigner>()->player_input_device[0] = 0;
        frames(2);
    }
    const InputFields& poll() {
        frames(1);
        return player();
    }
};

TEST_F(Keys, tell_pressed_from_held) {
    hold(jump);
    hold(left);
    // For jump the plain field is the press and the one with a 2 is the holding; for left it is
    // the other way round. Left counts as -1.
    EXPECT_EQ(poll().key_jump, 1);
    EXPECT_EQ(player().key_left, -1);
    EXPECT_EQ(player().key_left2, -1);
    EXPECT_EQ(poll().key_jump, 0);
    EXPECT_EQ(player().key_jump2, 1);
    EXPECT_EQ(player().key_left, -1);
    EXPECT_EQ(player().key_left2, 0);
}

TEST_F(Keys, a_stick_holds_early_and_presses_once) {
    input::set_pad_axis(0, stick_across, 0.45);
    EXPECT_EQ(poll().key_right, 1);
    EXPECT_EQ(player().key_right2, 0);
    input::set_pad_axis(0, stick_across, 0.6);
    EXPECT_EQ(poll().key_right2, 1);
    EXPECT_EQ(poll().key_right2, 0);
    input::set_pad_axis(0, stick_down, 0.6);  // from one direction into another without a rest: no press
    EXPECT_EQ(poll().key_down2, 0);
    input::set_pad_axis(0, stick_across, 0);
    input::set_pad_axis(0, stick_down, 0.1);
    // The game has to see the stick at rest for a frame, or the push upward would be no new press.
    // 0.1 still counts as rest.
    poll();
    input::set_pad_axis(0, stick_down, -0.7);
    EXPECT_EQ(poll().key_up2, 1);
}

TEST_F(Keys, a_charging_super_jump_takes_any_push_upward) {
    for (const auto& [x, y, aims] : {std::tuple{-0.5, -0.86, 1}, {1.0, -0.05, 0}, {1.0, 0.5, 0}}) {
        player().state = actor_state::sjumpprep;
        input::set_pad_axis(0, stick_across, x);
        input::set_pad_axis(0, stick_down, y);
        InputFields& fields = player();
        // Read directly and not by playing a frame, in which the state set above could change.
        scr_getinput(fields);
        EXPECT_EQ(fields.key_up, aims) << x << ", " << y;
    }
}

TEST_F(Keys, come_from_the_settings_file) {
    Ini settings;
    settings.set("ControlsKeys", "jump", "32");
    settings.set("ControlsKeys", "up", "99999999999");  // beyond all numbers of keys
    settings.set("ControlsKeys", "down", "9999");       // no such key: never pressed
    ASSERT_TRUE(files::write_ini("saveData.ini", settings));
    scr_initinput();
    EXPECT_EQ(global.keys.key_jump, 32);
    EXPECT_EQ(global.keys.key_slap, 'X');
    // A number that cannot be read leaves the default binding in place.
    EXPECT_EQ(global.keys.key_up, up);
    EXPECT_EQ(poll().key_down, 0);
    input::press_key(32);
    EXPECT_EQ(poll().key_jump, 1);
}

TEST_F(Keys, have_names) {
    EXPECT_EQ(scr_keyname(-1), "PRESS KEY");
    EXPECT_EQ(scr_keyname('Z'), "Z");
    EXPECT_EQ(scr_keyname(161), "SHIFT");
    // F1 has the Windows key code 112, so 121 = 112 + 9 is F10. In the same way 105 = 96 + 9 is
    // the 9 of the number pad.
    EXPECT_EQ(scr_keyname(121), "F10");
    EXPECT_EQ(scr_keyname(105), "NUMPAD 9");
    EXPECT_EQ(scr_keyname(188), "COMMA");
    EXPECT_EQ(scr_keyname(222), "QUOTE");
}

TEST_F(Keys, any_button_joins) {
    // 0 is the answer for pad 0, so "nothing pressed" needs a value of its own, -2.
    EXPECT_EQ(scr_anybutton_pressed(0), -2);
    input::press_pad(0, button_jump);
    EXPECT_EQ(scr_anybutton_pressed(0), 0);
    EXPECT_EQ(scr_anybutton_pressed(3), -2);
    EXPECT_EQ(scr_button_pressed(0), 0);
    input::release_pad(0, button_jump);
    input::press_pad(0, button_select);
    // Uses up the press, so that the next poll sees a button that is merely held.
    poll();
    EXPECT_EQ(poll().key_escape, 1);  // held is enough on a pad
}

}  // namespace

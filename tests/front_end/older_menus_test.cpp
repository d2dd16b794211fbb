/*
 * Plays one visit to the key menu on a drawn map and checks when global.keys follows saveData.ini
 * and when it follows the menu.
 */
#include "game/common/global.h"
#include "game/front_end/menus.h"
#include "runtime/files.h"
#include "runtime/keys.h"
#include "tests/play.h"

namespace {

TEST_F(Play, a_placed_menu_of_earlier_years_keeps_the_keys_as_the_settings_have_them) {
    enter(R"(
        ############
        #     m    #
        #A         #
        ############
        things
        m obj_menuselections)");
    const auto press = [&](int key) {
        tap(Key(key));
        frames(2);
    };
    // Changes the file behind the game's back; global.keys has to pick the new key up within the
    // next two frames.
    const auto shoots_with = [](int key) {
        Ini settings = files::read_ini("saveData.ini");
        settings.set("ControlsKeys", "shoot", std::to_string(key));
        files::write_ini("saveData.ini", settings);
    };
    frames(2);
    shoots_with('Q');
    frames(2);
    EXPECT_EQ(global.keys.key_shoot, 'Q') << "somebody has edited the file";

    press(down);
    press(jump);
    ASSERT_TRUE(instance_exists<obj_keyconfig>());
    for (int row = 0; row < 7; ++row) press(down);
    press(jump);
    press('G');
    EXPECT_EQ(global.keys.key_shoot, 'G') << "not yet in the file";
    press(input::escape_key);
    press(input::escape_key);
    ASSERT_FALSE(instance_exists<obj_keyconfig>());
    frames(2);
    EXPECT_EQ(global.keys.key_shoot, 'G');
    // Puts the shoot constant back into the file and gives the game two frames, so that 'G'
    // doesn't stay behind.
    shoots_with(shoot);
    frames(2);
}

}  // namespace

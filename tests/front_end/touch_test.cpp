/*
 * Plays with simulated fingers on the controls that are drawn over the game. The fixture switches
 * touch control on for its tests and finds the buttons through the layer's current layout, so that
 * touches land wherever the controls have been put. The tests then follow a finger into keys and
 * movement, through the editor that drags and stores the controls, and over a restart of the game.
 */
#include "game/front_end/touch.h"

#include "game/common/global.h"
#include "game/front_end/menus.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "tests/play.h"

namespace {

struct Thumbs : Play {
    Thumbs() { touch_controls = true; }
    // The flag is global and would otherwise stay on for the tests that follow.
    ~Thumbs() override { touch_controls = false; }
    obj_vexa& layer() { return *first<obj_vexa>(); }
    void touch(double x, double y, int for_frames = 2) {
        input::press_finger(1, x, y);
        frames(for_frames);
        input::release_finger(1);
        frames(3);
    }
    // Aims 40 pixels inside the corner, since the layout holds corners and not centres.
    void touch_jump() { touch(layer().layout.zx + 40, layer().layout.zy + 40); }
    bool gets_to(std::string_view room) {
        return frames_until([&] { return room::current().name() == room; }, 1200) >= 0;
    }
};

TEST_F(Thumbs, lead_into_a_level_and_run_there) {
    play_from(characterselect);
    frames(60);
    touch_jump();
    ASSERT_TRUE(gets_to("rm_levelselect"));
    frames(90);
    touch_jump();
    ASSERT_TRUE(gets_to("entrance_1"));
    ASSERT_GE(frames_until_state(actor_state::normal, 300), 0);
    const double from = player().x;
    touch(layer().layout.joy_posx + 180, layer().layout.joy_posy + 97, 40);
    EXPECT_GT(player().x, from + 60) << "right on the stick";

    // With the lock on, a tap toggles the key: it stays held after the finger has gone, until a
    // second tap.
    layer().lock_dash(true);
    touch(layer().layout.shiftx + 40, layer().layout.shifty + 40);
    EXPECT_TRUE(input::held(16)) << "one tap, and it runs on";
    touch(layer().layout.shiftx + 40, layer().layout.shifty + 40);
    EXPECT_FALSE(input::held(16));
}

TEST_F(Thumbs, dont_open_the_hidden_door_of_the_title) {
    play_from(Realtitlescreen);
    frames(60);
    touch(176, 372);  // the picture that starts the game; the stick lies over it
    touch_jump();
    EXPECT_TRUE(gets_to("characterselect"));
}

TEST_F(Thumbs, lay_their_controls_out_as_they_like) {
    play_from(tower_1);
    frames(5);
    // This finger is already down on the button when the editor opens, so it must not count as the
    // start of a drag.
    input::press_finger(0, 810, 400);
    layer().edit();
    frames(3);
    input::release_finger(0);
    frames(2);
    EXPECT_EQ(layer().place.zx, 800) << "the press that opens it moves nothing";
    // Takes the button, whose corner is at x 800, by a point 40 pixels inside and pulls it to 600.
    // Its corner should then lie near 556, with 8 pixels to spare.
    input::press_finger(0, 840, 430);
    frames(2);
    input::move_finger(0, 600, 200);
    frames(10);
    input::release_finger(0);
    frames(260);
    EXPECT_NEAR(layer().layout.zx + 44, 600, 8);
    EXPECT_NEAR(files::read_ini("touch.ini").real("CONFIG", "zy", 0) + 48, 200, 8);
    layer().reset();
    EXPECT_EQ(layer().layout.zx, 800);
}

TEST_F(Thumbs, move_no_control_that_another_finger_has_let_go) {
    play_from(tower_1);
    frames(5);
    layer().edit();
    input::press_finger(0, 840, 430);
    frames(2);
    input::move_finger(0, 600, 200);
    // The second finger is down before the first one lets go. The button must not jump to it,
    // though it is the only finger left.
    input::press_finger(1, 300, 100);
    frames(2);
    const double x = layer().place.zx;
    ASSERT_NE(x, 800);
    input::release_finger(0);
    frames(3);
    EXPECT_EQ(layer().place.zx, x);
    input::release_finger(1);
    frames(2);
    layer().edit();
    EXPECT_EQ(layer().place.zx, x) << "nor does it go back when the keyboard asks for the editor again";
}

TEST_F(Thumbs, hold_nothing_once_the_game_begins_anew) {
    play_from(tower_1);
    frames(5);
    layer().lock_dash(true);
    touch(layer().layout.shiftx + 40, layer().layout.shifty + 40);
    ASSERT_TRUE(input::held(16));
    game::restart();
    frames(60);
    EXPECT_FALSE(input::held(16)) << "nobody runs off by himself";
    // The corner moves from 800 to 400, so the same spot inside the button moves from 840 to 440.
    // The old place must be dead and the new one must press the key.
    layer().place.zx = 400;
    layer().lock_dash(false);
    input::press_finger(1, 840, 430);
    EXPECT_FALSE(input::held('Z')) << "no button is left where one was";
    input::press_finger(1, 440, 430);
    EXPECT_TRUE(input::held('Z'));
}

TEST_F(Thumbs, see_their_controls_over_every_page) {
    play_from(tower_1);
    frames(5);
    // The options open a page of their own over the pause.
    EXPECT_LT(layer().depth, first<obj_pause>()->depth - 2);
    EXPECT_LT(layer().depth, instance_create<obj_palettechoice>(0, 0).depth);
}

}  // namespace

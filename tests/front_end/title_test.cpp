/*
 * Starts the game from its loading room up to the title and tries the ways out of it: the menu,
 * the ground that gives way, the door and the notice. The fixture reopens the title for each test,
 * and some tests reopen it for each moment at which a key may come. Other tests watch the falling
 * name, the hero and the music frame by frame, or check what survives a return to the title.
 */
#include <functional>

#include "game/front_end/title.h"

#include "game/common/global.h"
#include "game/front_end/menus.h"
#include "game/hub/cutscenes/scene.h"
#include "game/presentation/music.h"
#include "game/progression/save/save_system.h"
#include "runtime/data_folder.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "tests/play.h"

namespace {

using input::enter_key;

struct Title : Play {
    Title() {
        room::load_folder(data_folder());  // other tests have drawn rooms with the same names
        open();
    }
    void open() {
        // Has to be set before the start, because the loading room goes on to first_level.
        first_level = Realtitlescreen;
        game::start(Loadiingroom);
        // The loading room must be seen for at least 70 frames, not just passed through.
        EXPECT_GE(frames_until_in(Realtitlescreen), 70);
    }
    // Gives the number of frames it took; the tests take a negative result to mean that the room
    // was never reached.
    int frames_until_in(Room room) {
        return frames_until([&] { return room::current() == room; });
    }
    obj_mainmenuselect& menu() { return *first<obj_mainmenuselect>(); }
    void press(int key) {
        input::press_key(key);
        frames(1);
        input::release_key(key);
        frames(1);
    }
};

TEST_F(Title, leads_into_the_game_with_keys_or_a_pad) {
    struct Case {
        const char* with;
        std::function<void()> press, release;
    };
    const Case cases[] = {
        {"jump", [] { input::press_key(jump); }, [] { input::release_key(jump); }},
        {"Enter", [] { input::press_key(enter_key); }, [] { input::release_key(enter_key); }},
        {"a pad", [] { input::press_pad(2, input::pad_face1); },
         [] { input::release_pad(2, input::pad_face1); }},
    };
    input::connect_pad(2);
    // Three ways to press times three moments make nine runs, each from a freshly opened title.
    for (const Case& each : cases)
        for (int wait : {0, 130, 300}) {  // at once, while the name falls, and when all is calm
            SCOPED_TRACE(std::string(each.with) + " after " + std::to_string(wait));
            open();
            frames(wait);
            each.press();
            frames(1);
            each.release();
            EXPECT_TRUE(menu().selected);
            // The lower bound of 50 frames makes sure that the way out is played and not cut
            // short.
            ASSERT_GE(frames_until_in(characterselect), 50);
            frames(30);
            EXPECT_FALSE(scene_plays()) << "the pause would stay shut";
        }
}

TEST_F(Title, lets_whoever_holds_down_sink_through_the_ground) {
    frames(300);
    const double ground = player().y;
    // After 120 frames he must be more than 40 pixels down, and letting go must put him back on
    // the ground within two frames. Only an unbroken hold, for at least 180 frames, leads to the
    // secret room.
    hold(down);
    frames(120);
    EXPECT_GT(player().y, ground + 40);
    release(down);
    frames(2);
    EXPECT_EQ(player().y, ground) << "he changed his mind";
    hold(down);
    ASSERT_GE(frames_until_in(Room("hub_plindor_secret_consequences")), 180);
    release(down);
    ASSERT_GE(frames_until_state(actor_state::normal), 0);
    frames(60);
    EXPECT_LT(player().y, 540) << "he stands on the floor";
}

TEST_F(Title, has_a_door_to_the_entrance_hall) {
    for (int wait : {0, 130, 300}) {
        SCOPED_TRACE(wait);
        open();
        frames(wait);
        press(up);
        ASSERT_GE(frames_until_in(Room("tower_entrancehall")), 0);
        EXPECT_GE(frames_until_state(actor_state::normal), 0);
        EXPECT_FALSE(scene_plays());
        // Reaching the normal state isn't enough: he must also move more than 30 pixels in 30
        // frames, which a scene that still held him would prevent.
        hold(right);
        const double before = player().x;
        frames(30);
        EXPECT_GT(player().x, before + 30);
        release(right);
    }
}

TEST_F(Title, has_a_cursor_that_stops_at_its_ends_and_screens_that_come_back) {
    // Both directions are bound to the same other key, so a cursor that moves can only have obeyed
    // the arrows themselves.
    global.keys.key_left = global.keys.key_right = 'Q';  // the arrows go on working
    press(left);
    EXPECT_EQ(menu().optionselected, menu_start);
    // The last value is listed twice because the third press meets the right end and must not wrap
    // around to the start.
    for (int expected : {menu_options, menu_clear_saves, menu_clear_saves}) {
        press(right);
        EXPECT_EQ(menu().optionselected, expected);
    }
    for (int item : {menu_clear_saves, menu_options}) {
        // Sets the cursor directly, so that each screen is tested without depending on the way to
        // it.
        menu().optionselected = item;
        press(jump);
        EXPECT_TRUE(menu().selected);
        frames(5);
        press(slap);  // leaves the screen
        EXPECT_GE(frames_until([&] { return !menu().selected; }, 20), 0);
        EXPECT_EQ(menu().optionselected, item);
        EXPECT_EQ(room::current(), Realtitlescreen);
    }
}

TEST_F(Title, moves_its_cursor_for_a_stick_that_is_pushed_aslant) {
    input::connect_pad(0);
    input::press_pad(0, input::pad_face4);  // takes the pad
    frames(1);
    input::release_pad(0, input::pad_face4);
    for (double slant : {-0.7, 0.7}) {
        SCOPED_TRACE(slant);
        const int before = menu().optionselected;
        // The stick is pushed as far sideways as up or down. It has to count as sideways, and as
        // one step although it is held for five frames; read as up, it would open the hidden door.
        input::set_pad_axis(0, input::pad_left_x, 0.7);
        input::set_pad_axis(0, input::pad_left_y, slant);
        frames(5);
        ASSERT_TRUE(instance_exists<obj_mainmenuselect>()) << "he went through the hidden door";
        EXPECT_EQ(menu().optionselected, before + 1);
        input::set_pad_axis(0, input::pad_left_x, 0);
        input::set_pad_axis(0, input::pad_left_y, 0);
        frames(1);
    }
    // Ten frames are far too few to sink out of the room, but enough for DOWN to count as held
    // when jump comes.
    hold(down);
    frames(10);
    press(jump);
    EXPECT_TRUE(menu().selected) << "a thumb that rests on DOWN keeps nobody from choosing";
}

TEST_F(Title, has_a_notice_behind_it_that_stays_long_enough_to_be_read) {
    room::go_to(rm_quorbeldisclaimer);
    frames(2);
    const int shown = frames_until([] { return room::current() != rm_quorbeldisclaimer; });
    // The three spans add up to 374 frames, and the notice must be gone before 394.
    EXPECT_GE(shown, 67 + 240 + 67);
    EXPECT_LT(shown, 67 + 240 + 67 + 20);

    for (const int key : {int(jump), input::escape_key}) {
        room::go_to(rm_quorbeldisclaimer);
        // The key comes after 60 frames, before the first span of 67 is over. From then on fewer
        // than 87 frames may pass, so the long middle span has to be left out.
        frames(60);
        press(key);
        const int left = frames_until([] { return room::current() != rm_quorbeldisclaimer; });
        EXPECT_GE(left, 0) << "it is skipped, not paused";
        EXPECT_LT(left, 67 + 20) << "he has read it";
    }
}

TEST_F(Title, drops_its_name_once_and_frightens_the_hero) {
    const double floor = player().y;
    const auto* name = first<obj_title>();
    ASSERT_GE(frames_until([&] { return name->grounded; }, 300), 120);
    double highest = floor;
    // Both flags are gathered over 120 frames, so that a single wrong frame is enough to fail.
    bool below = false, falls = false;
    for (int i = 0; i < 120; ++i) {
        frames(1);
        falls |= player().sprite_index == player().spr_fall;
        // Heights grow downwards, so the smallest y is the top of his jump.
        highest = std::min<double>(highest, player().y);
        below |= name->y > 15;
    }
    EXPECT_FALSE(below);
    EXPECT_EQ(name->y, 15);
    EXPECT_LT(highest, floor - 20);
    EXPECT_EQ(player().y, floor);
    EXPECT_FALSE(falls) << "for a moment, as he stands there again";
    EXPECT_FALSE(scene_plays());
}

TEST_F(Title, has_its_music_back_for_whoever_leaves_after_a_surprise) {
    const auto& music = *first<obj_music>();
    auto* name = first<obj_title>();
    name->collide = true;
    // This condition also acts: each time it is asked, it puts the name back at its resting height
    // as if still falling, so landings follow one another until the music stops.
    const auto surprised = [&] {
        name->y = 15;
        name->grounded = false;  // lands once more, until it is too much
        return !audio::playing(music.musicID);
    };
    ASSERT_GE(frames_until(surprised, 1000), 0);
    press(jump);
    ASSERT_GE(frames_until_in(characterselect), 0);
    frames(2);
    EXPECT_TRUE(audio::playing(music.musicID));
}

TEST_F(Title, forgets_the_last_game_but_not_what_was_earned_in_it) {
    // Lets pending file work finish before the flag is written; the same is done again before it
    // is read back.
    files::finish_all();
    frames(2);
    quick_ini_write_real("cutscene", "entrance", 1);
    global.coop = true;
    // The title has to be entered from another room for its reset to run again.
    room::go_to(tower_1);
    frames(5);
    room::go_to(Realtitlescreen);
    frames(2);
    EXPECT_FALSE(global.coop);
    files::finish_all();
    frames(2);
    EXPECT_TRUE(story_flag("entrance"));
}

}  // namespace

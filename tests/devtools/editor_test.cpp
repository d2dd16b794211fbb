// The level editor, worked with the mouse

#include "game/devtools/editor.h"

#include "game/devtools/console.h"
#include "game/progression/fade.h"
#include "runtime/input.h"
#include "runtime/log.h"
#include "runtime/room.h"
#include "tests/play.h"

namespace {

using input::Mouse;

constexpr int ctrl = 17;
constexpr double menu_files = 32, menu_objects = 160;  // the middles of the buttons at the top

struct Editor : Play {
    // Gets into the editor the way a user does, through the console, and waits until the fade is
    // gone as well, so the tests can click from their first line.
    Editor() {
        play_from();
        first<obj_console>()->run("room editor_room A");
        frames_until([] { return instance_exists<obj_editor>() && !instance_exists<obj_fadeout>(); });
    }
    obj_editor& editor() { return *first<obj_editor>(); }

    // Press and release each get a frame of their own; without the second, the next click would
    // look like a button still held down.
    void click(double x, double y) {
        input::move_mouse(x, y);
        input::press_mouse(Mouse::left);
        frames(1);
        input::release_mouse(Mouse::left);
        frames(1);
    }
    // Rows are 24 high and begin at y 64, and 12 more hits the middle: row 2 is clicked at 64 + 48
    // + 12 = 124.
    void click_row(int row) { click(20, 64 + row * 24 + 12); }  // of the open menu
    // Needs an open list, since it reads the position from it. Entries are 64 wide, so number 1 is
    // clicked 96 to the right of the list's edge.
    void click_entry(int number) {
        const Instance& list = *first(find_kind("obj_objectlist"));
        click(list.x + number * 64 + 32, list.y + 32);
    }
    void choose(int category, int number) {
        click(menu_objects, 32);
        click_row(category);
        click_entry(number);
    }
    void turn_wheel(int steps) {
        input::turn_wheel(steps);
        frames(1);
    }
    // Ctrl goes down first and comes up last, so the letter is never seen without it.
    void press_with_ctrl(char letter) {
        input::press_key(ctrl);
        input::press_key(letter);
        frames(1);
        input::release_key(letter);
        input::release_key(ctrl);
        frames(1);
    }
    // Where they stand, in the order in which they were made
    static std::string placed() {
        std::string places;
        with<obj_fakeobject>([&](const obj_fakeobject& one) {
            // Cuts off the leading "obj_". Each entry ends in a space, the last one too, so the
            // expected texts do as well.
            places += concat(one.object->name.substr(4), " ", std::to_string(int(one.x)), ",",
                             std::to_string(int(one.y)), " ");
        });
        return places;
    }
    static int buttons() { return instance_number(find_kind("obj_button")); }
};

TEST_F(Editor, places_what_was_chosen_and_goes_back_and_forth) {
    click(400, 300);
    EXPECT_EQ(placed(), "") << "nothing was chosen";
    choose(obj_editor::scenery, 0);
    EXPECT_EQ(placed(), "") << "a click on a button places nothing";
    EXPECT_EQ(buttons(), 3) << "the menu stayed open";
    // With the view at -500 the screen's 499 is -1 in the room and 500 is 0. Places are rounded
    // down to steps of 32, so -1 must become -32 and not 0, and the click at 501,201 falls into
    // the same cell as the one before.
    view().x = -500;
    click(499, 40 + 64);
    click(500, 200);
    click(501, 201);
    EXPECT_EQ(placed(), "solid -32,96 solid 0,192 ") << "the last one was there already";
    EXPECT_EQ(editor().selected->x, 0);
    choose(obj_editor::enemies, 1);
    click(700, 300);
    EXPECT_EQ(placed(), "solid -32,96 solid 0,192 forknight 192,288 ");

    for (const char letter : {'Z', 'Y'}) {
        input::press_key(letter);
        frames(1);
        input::release_key(letter);
        frames(1);
    }
    EXPECT_TRUE(placed().ends_with("forknight 192,288 ")) << "without Ctrl";
    // There is nothing to bring back yet, so this changes nothing; the two steps back then remove
    // the knight and the second block.
    press_with_ctrl('Y');
    press_with_ctrl('Z');
    press_with_ctrl('Z');
    EXPECT_EQ(placed(), "solid -32,96 ");
    press_with_ctrl('Y');
    EXPECT_EQ(placed(), "solid -32,96 solid 0,192 ");
    press_with_ctrl('Z');
    click(500, 200);  // what was taken back can't be picked
    EXPECT_EQ(placed(), "solid -32,96 forknight 0,192 ");
    press_with_ctrl('Y');
    EXPECT_EQ(placed(), "solid -32,96 forknight 0,192 ") << "whoever goes on forgets what was taken back";
    // Four steps back for two objects: the extra ones must do no harm.
    for (int more = 0; more < 4; ++more) press_with_ctrl('Z');
    EXPECT_EQ(placed(), "");
    click(600, 300);
    // Counts the kind's own list, because placed() doesn't show what was taken back. Only the
    // object just placed may remain.
    EXPECT_EQ(kind_of<obj_fakeobject>->instances.size(), 1u) << "some were kept for nobody";
}

TEST_F(Editor, has_one_menu_open_at_a_time) {
    click(menu_files, 32);
    // Three buttons are there from the start. This menu adds three and the other one four, so 7
    // below, and not 10, means that the first has closed.
    EXPECT_EQ(buttons(), 6);
    for (int row = 0; row < 3; ++row) click_row(row);
    EXPECT_EQ(buttons(), 6) << "these do nothing";
    click(menu_objects, 32);
    EXPECT_EQ(buttons(), 7);
    click_row(obj_editor::triggers);
    click_entry(0);
    EXPECT_EQ(buttons(), 7) << "there are none to pick";
    EXPECT_EQ(editor().object, nullptr);
    click(menu_objects, 32);
    EXPECT_EQ(buttons(), 3);
    click(menu_files, 32);
    // A click beside the menu closes it, as a second click on its button does.
    click(600, 500);
    EXPECT_EQ(buttons(), 3);
}

TEST_F(Editor, scrolls_a_long_list) {
    auto& enemies = editor().object_list[obj_editor::enemies];
    // Pointers to entries are taken only after this, since growing the list may move them.
    enemies.resize(81, enemies[0]);  // nine rows of ten, of which six are seen
    click(menu_objects, 32);
    click_row(obj_editor::enemies);
    // The mouse still rests on the row that was just clicked, not over the list, so the wheel
    // mustn't scroll it.
    turn_wheel(-1);
    click_entry(0);
    EXPECT_EQ(editor().object, &enemies[0]) << "the mouse was elsewhere";
    // The list comes back with the category used last, so no row is clicked.
    click(menu_objects, 32);
    input::move_mouse(500, 200);
    frames(1);
    for (int turns = 0; turns < 20; ++turns) turn_wheel(-1);
    click_entry(0);
    // Nine rows less the six in view leave three to scroll, whatever the number of turns, so the
    // first entry shown is 3 * 10 = 30.
    EXPECT_EQ(editor().object, &enemies[30]);
}

TEST_F(Editor, looks_around_and_closer) {
    const auto shown = [] {
        return concat(std::to_string(int(view().x)), ",", std::to_string(int(view().y)), " ",
                      std::to_string(int(view().width)), "x", std::to_string(int(view().height)));
    };
    EXPECT_EQ(shown(), "0,0 960x540");
    turn_wheel(-1);
    // A step adds half of 960 to the width, shared between both sides: 480 / 2 = 240 to the left,
    // and 135 at the top.
    EXPECT_EQ(shown(), "-240,-135 1440x810");
    turn_wheel(-1);
    input::move_mouse(300, 300);
    frames(1);
    input::press_mouse(Mouse::middle);
    input::move_mouse(400, 300);
    frames(1);
    input::release_mouse(Mouse::middle);
    // The second step alone would leave the view at -480,-270. Dragging to the right takes it
    // further left, as if the room were pulled along.
    EXPECT_EQ(shown(), "-600,-270 1920x1080");
    for (int turns = 0; turns < 30; ++turns) turn_wheel(-1);
    // The width stays between eight times and half of 960, however far the wheel turns.
    EXPECT_EQ(view().width, 960 * 8);
    for (int turns = 0; turns < 30; ++turns) turn_wheel(1);
    EXPECT_EQ(view().width, 480);
    const double left = view().x;
    input::press_key('D');
    frames(10);
    EXPECT_EQ(view().x, left + 50) << "closer, the same way is shorter";
}

TEST_F(Editor, is_left_through_the_console) {
    first<obj_console>()->run("room editor_room A");
    frames(60);
    // In the editor the player waits unseen in the title's state. Asking for the room he is
    // already in must not wake him up.
    EXPECT_EQ(state(), actor_state::titlescreen) << "nobody has left yet";
    EXPECT_FALSE(player().visible);
    first<obj_console>()->run("room tower_1 A");
    ASSERT_GE(frames_until([] { return room::current() == tower_1; }), 0);
    EXPECT_GE(frames_until_state(actor_state::normal, 100), 0);
    EXPECT_TRUE(player().visible);
}

}  // namespace

// The way through the screens, as somebody goes it who has only keys, or only a pad

#include "game/front_end/menus.h"

#include <functional>

#include "game/common/global.h"
#include "game/front_end/title.h"
#include "game/hub/gates.h"
#include "game/player/controllers.h"
#include "game/player/key_bindings.h"
#include "game/progression/save/save_system.h"
#include "runtime/data_folder.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/random.h"
#include "tests/play.h"

namespace {

using input::enter_key, input::escape_key;
ROOM(entrance_1);
ROOM(hub_reception);

// Every test starts on the title screen, because the constructor goes through open(). Tests that
// need a fresh start later call open() again.
struct Menus : Play {
    Menus() { open(); }
    void open() {
        room::load_folder(data_folder());  // other tests have drawn rooms with the same names
        // Set before the start, since the loading room is left for it; open() then waits until the
        // title is really there.
        first_level = Realtitlescreen;
        game::start(Loadiingroom);
        EXPECT_GE(frames_until([] { return room::current() == Realtitlescreen; }), 0);
        frames(10);
    }
    // One frame down, then at least one up, so that two presses of the same key in a row count as
    // two. Pages that need time to open get a larger pause.
    void press(int key, int then = 2) {
        input::press_key(key);
        frames(1);
        input::release_key(key);
        frames(then);
    }
    // The reference is to the page itself and must not be used once that page has closed.
    template <class Page>
    Page& screen() {
        EXPECT_TRUE(instance_exists<Page>());
        return *first<Page>();
    }
    // Asks for the file again at each call, so the checks see what has been written and not just
    // what is in global.
    Ini settings() { return files::read_ini("saveData.ini"); }
    obj_option& open_options() {
        press(right);
        press(jump, 8);
        return screen<obj_option>();
    }
};

TEST_F(Menus, lead_all_the_way_with_keys_alone_and_with_a_pad_alone) {
    // The functions are part of the row, so the same walk through the screens can be done with
    // keys or with a pad.
    struct Hands {
        const char* with;
        std::function<void(int)> press, release;
        int left, right, up, down, choose, back, pause;
    };
    const Hands hands[] = {
        {"keys", input::press_key, input::release_key, left, right, up, down, jump, slap, escape_key},
        {"arrows and Enter", input::press_key, input::release_key, left, right, up, down, enter_key,
         escape_key, escape_key},
        {"arrows and the space bar", input::press_key, input::release_key, left, right, up, down, ' ',
         escape_key, escape_key},
        {"a pad", [](int button) { input::press_pad(1, button); },
         [](int button) { input::release_pad(1, button); }, input::pad_left, input::pad_right, input::pad_up,
         input::pad_down, input::pad_face1, input::pad_face3, input::pad_start}};
    for (const Hands& hand : hands) {
        SCOPED_TRACE(hand.with);
        // Whatever the previous hands still held down would otherwise disturb these.
        input::forget_all();
        // Only the row of the pad goes back with pad_face3, so this picks it out.
        if (hand.back == input::pad_face3) input::connect_pad(1);
        open();
        // Does what press() does, but with the hands of this row.
        const auto tap = [&](int button, int then = 3) {
            hand.press(button);
            frames(1);
            hand.release(button);
            frames(then);
        };
        // frames_until gives a negative number when time runs out, so this is false if the room
        // hasn't come within 1200 frames.
        const auto comes_to = [&](Room room) {
            return frames_until([&] { return room::current() == room; }, 1200) >= 0;
        };
        tap(hand.right);
        tap(hand.choose, 10);
        ASSERT_TRUE(instance_exists<obj_option>());
        tap(hand.back);
        ASSERT_FALSE(instance_exists<obj_option>());
        // Takes back the step to the right that led to the options, so that the next choice starts
        // the game.
        tap(hand.left);
        tap(hand.choose);
        ASSERT_TRUE(comes_to(characterselect));
        frames(60);
        tap(hand.choose);
        ASSERT_TRUE(comes_to(rm_levelselect));
        frames(60);
        tap(hand.choose);
        ASSERT_TRUE(comes_to(entrance_1));
        frames(60);
        // The number is how many steps down the item lies. The third item has to come last, as it
        // leads out to tower_1, while the second one leaves the player in entrance_1, where he can
        // pause again.
        for (int item : {2, 3}) {
            tap(hand.pause, 15);
            ASSERT_TRUE(first<obj_pause>()->pause);
            for (int i = 0; i < item; ++i) tap(hand.down);
            tap(hand.choose, 60);
            EXPECT_EQ(room::current(), item == 2 ? entrance_1 : tower_1);
            EXPECT_EQ(state(), actor_state::normal);
        }
    }
}

TEST_F(Menus, keep_what_was_chosen_in_the_options) {
    open_options();
    press(jump);
    auto& volumes = screen<obj_audioconfig>();
    press(down);
    // Held, not tapped: sixty frames take the volume down to 90, but global.option_music_volume
    // stays at 1 until jump confirms it, and only then becomes 0.9 in memory and in the file.
    input::press_key(left);
    frames(60);
    input::release_key(left);
    EXPECT_EQ(volumes.volumes[1], 90);
    EXPECT_EQ(global.option_music_volume, 1) << "until it is confirmed";
    press(jump);
    EXPECT_EQ(global.option_music_volume, 0.9);
    EXPECT_EQ(settings().real("Option", "music_volume", 0), 0.9);
    press(up);
    press(up);
    // Only one frame passes between the two presses. The first closes the page, and the second
    // must not open it again from the options below.
    press(jump, 1);
    EXPECT_FALSE(instance_exists<obj_audioconfig>());
    press(jump, 1);
    EXPECT_FALSE(instance_exists<obj_audioconfig>()) << "whoever pressed twice meant to leave";
    // After this pause the options listen again.
    frames(20);

    press(down);
    press(down);
    press(right);
    EXPECT_EQ(global.option_vibration, 1) << "until it is confirmed";
    press(jump);
    EXPECT_EQ(settings().real("Option", "vibration", 1), 0);
    press(down);
    press(jump);
    EXPECT_TRUE(instance_exists<obj_vexaquik>());
    press(escape_key);
    EXPECT_TRUE(instance_exists<obj_option>()) << "they would close unseen";
    // While obj_vexaquik is there, escape is ignored. It goes away by itself within these frames,
    // and the same key then closes the options.
    frames(170);
    EXPECT_FALSE(instance_exists<obj_vexaquik>());
    press(escape_key);
    // If this stayed true, the main menu would still believe that a page is open.
    EXPECT_FALSE(first<obj_mainmenuselect>()->selected);
}

TEST_F(Menus, take_no_stick_that_has_led_out_of_a_page_for_a_new_push) {
    const obj_option& options = open_options();
    press(down);
    press(jump);
    input::connect_pad(0);
    // The stick stays up for the rest of the test. On the page of keys it moves to the way back;
    // after that page has closed it must not also move the options from row 1 to row 0.
    input::set_pad_axis(0, input::pad_left_y, -1);
    frames(3);
    ASSERT_EQ(screen<obj_keyconfig>().key_select, obj_keyconfig::back);
    press(jump);
    EXPECT_FALSE(instance_exists<obj_keyconfig>());
    EXPECT_EQ(options.optionselected, 1);
}

TEST_F(Menus, change_keys) {
    open_options();
    press(down);
    press(jump);
    auto& keys = screen<obj_keyconfig>();
    for (int i = 0; i < 5; ++i) press(down);  // GRAB
    press(jump);
    // While a row waits for its key, its binding holds a placeholder, which scr_keyname turns into
    // this text.
    EXPECT_EQ(scr_keyname(global.keys.key_slap), "PRESS KEY");
    // Neither jump nor Enter is accepted for this row, so it is still waiting after both.
    press(jump);
    press(enter_key);
    EXPECT_EQ(keys.selecting, 5) << "these two choose rows";
    press(escape_key);
    EXPECT_EQ(global.keys.key_slap, slap) << "he has changed his mind";
    press(jump);
    press('Q');
    EXPECT_EQ(global.keys.key_slap, 'Q');

    input::connect_pad(0);
    // The row waits for a key, but a pad button comes. It isn't bound: the wait ends and Q stays.
    press(jump);
    input::press_pad(0, input::pad_face1);
    frames(1);
    input::release_pad(0, input::pad_face1);
    frames(1);
    EXPECT_EQ(global.keys.key_slap, 'Q') << "a button ends the wait";
    EXPECT_EQ(keys.selecting, obj_keyconfig::nothing);

    press(up);
    press(jump);  // JUMP itself
    // The first press has chosen the row, this one is the answer. In the row of jump its own key
    // is accepted, unlike in the row before.
    press(jump);
    EXPECT_EQ(global.keys.key_jump, jump);

    // Leads to the page of player 2, whose bindings are in global.keysN.
    press(right);
    press('L');  // jump of player 2, whose page it is
    press('G');
    EXPECT_EQ(global.keysN.key_jump, 'G');
    // Changes are in force at once but not yet in the file; that happens when the page is left.
    EXPECT_FALSE(settings().has("ControlsKeys", "slap"));
    // The first escape only moves to the way back, the second one closes the page.
    press(escape_key);
    EXPECT_EQ(keys.key_select, obj_keyconfig::back);
    press(escape_key);
    EXPECT_FALSE(instance_exists<obj_keyconfig>());
    // Keys are stored as the decimal number of their character: Q is 81 and G is 71.
    EXPECT_EQ(settings().text("ControlsKeys", "slap", ""), "81");
    EXPECT_EQ(settings().text("ControlsKeys2", "jump", ""), "71");
    // Sets up the bindings anew; Q survives this only because it was saved.
    scr_initinput();
    EXPECT_EQ(global.keys.key_slap, 'Q');
}

TEST_F(Menus, no_choice_of_keys_locks_anybody_in) {
    with<obj_mainmenuselect>(instance_destroy);  // it listens only while no page is open
    instance_create<obj_keyconfig>(0, 0);
    frames(2);
    global.keys.key_jump = global.keys.key_down = up;  // an arrow that also jumps, and turns itself round
    auto& keys = screen<obj_keyconfig>();
    for (int i = 0; i < 3; ++i) press(down);
    // More steps up than down, so the way back is reached wherever the first three presses have
    // led.
    for (int i = 0; i < 6; ++i) press(up);
    EXPECT_EQ(keys.key_select, obj_keyconfig::back);
    // Enter works whatever the bindings are, which is what keeps the page from becoming a trap.
    press(enter_key);
    EXPECT_FALSE(instance_exists<obj_keyconfig>());
    // The bindings are global and would otherwise reach the next test in this state.
    scr_initinput();
}

TEST_F(Menus, clear_saves_only_when_one_is_sure) {
    // Writes left over from earlier must be done before this test puts its own save on the disk.
    files::finish_all();
    frames(2);
    // There has to be something to lose: a story flag in the save and a changed key in the
    // settings.
    quick_ini_write_real("cutscene", "entrance", 1);
    gamesave_async_save();
    global.keys.key_slap = 'Q';
    save_bindings();
    files::finish_all();
    frames(2);
    press(right);
    press(right);
    press(jump, 8);
    press(jump);  // NO
    EXPECT_FALSE(instance_exists<obj_erasegame>());
    EXPECT_TRUE(story_flag("entrance"));
    press(jump, 8);
    // No frame runs between this and the press of right, so both keys go down in the same frame.
    // The choice moves to YES, but Enter must not confirm it yet.
    input::press_key(enter_key);
    press(right);
    input::release_key(enter_key);
    EXPECT_TRUE(story_flag("entrance")) << "both at once: he hasn't seen YES yet";
    // With YES already on the screen, this press counts: the flag, the save file and the changed
    // key are gone.
    press(jump);
    EXPECT_FALSE(instance_exists<obj_erasegame>());
    EXPECT_FALSE(first<obj_mainmenuselect>()->selected);
    EXPECT_FALSE(story_flag("entrance"));
    EXPECT_FALSE(files::read(get_savefile_ini(1)));
    EXPECT_EQ(global.keys.key_slap, slap);
    EXPECT_EQ(settings().text("DORVEL2019", "treasure", ""), "0");
    EXPECT_FALSE(settings().has("ControlsKeys", "slap"));
    EXPECT_GE(player().movespeed, 0);
}

TEST_F(Menus, let_player_2_out_of_the_door_to_clearing_saves) {
    play_from(hub_reception);
    frames(60);
    global.coop = true;
    // Index 1 is player 2; two frames later his obj_player2 can be found.
    first<obj_inputAssigner>()->player_input_device[1] = keyboard_device;
    frames(2);
    obj_player2& partner = *first<obj_player2>();
    partner.state = actor_state::normal;
    partner.x = first<obj_erasegamedoorrr>()->x + 32;
    partner.y = player().y;
    frames(10);
    // W, D, L and K are the keys of player 2, so he opens the page, moves and chooses by himself.
    press('W', 8);
    auto& question = screen<obj_erasegame>();
    press('D');
    EXPECT_EQ(question.optionselected, 1);
    // Player 1 moves the choice to NO in the same frame in which player 2 presses jump: it moves,
    // but isn't confirmed.
    input::press_key(left);
    press('L');
    input::release_key(left);
    EXPECT_EQ(question.optionselected, 0);
    EXPECT_TRUE(instance_exists<obj_erasegame>()) << "both at once: he hasn't seen NO yet";
    press('K');
    EXPECT_FALSE(instance_exists<obj_erasegame>());
    // Left in any other state, he couldn't move on after the page has closed.
    EXPECT_EQ(partner.state, actor_state::normal);
}

TEST_F(Menus, make_somebody_else_of_the_player) {
    play_from(tower_1);
    frames(40);
    // A known starting point, so that the page opens with entry 0 and the five steps down end at a
    // known one.
    player().character = Character::M;
    player().israrivid = false;
    player().x = first<obj_dresser>()->x + 32;
    press(up, 12);
    auto& choice = screen<obj_palettechoice>();
    EXPECT_EQ(choice.selected_char, 0);
    for (int i = 0; i < 5; ++i) press(down);
    // One or two presses more than there are palettes, to show that the choice stops at 4 instead
    // of running on or starting over.
    for (int i = 0; i < 6; ++i) press(right);
    EXPECT_EQ(choice.selected_palette, 4) << "VIZUZ has no more";
    press(jump, 20);
    EXPECT_FALSE(instance_exists<obj_palettechoice>());
    EXPECT_EQ(player().character, Character::W);
    EXPECT_TRUE(player().israrivid);
    EXPECT_EQ(player().paletteselect, 4);
    EXPECT_EQ(state(), actor_state::normal);
}

// Somebody presses anything, for a long time, and then wants out.
class AnyScreen : public Menus, public testing::WithParamInterface<const char*> {};

TEST_P(AnyScreen, lets_everybody_out) {
    Random hands;
    // A fixed seed gives the same presses in each run, so a failure can be repeated.
    hands.seed(7);
    input::connect_pad(0);
    play_from(tower_1);
    frames(40);
    const Kind kind = find_kind(GetParam());
    constexpr int keys[] = {left,  right,  up,        down,       jump, slap, taunt,
                            shoot, attack, enter_key, escape_key, 'L',  'Q'};
    for (int round = 0; round < 12; ++round) {
        // The main menu comes with the title and the pause with its key; the other pages are
        // created directly, unless one is still open.
        if (kind == kind_of<obj_mainmenuselect>)
            open();
        else if (kind == kind_of<obj_pause>)
            press(escape_key, 15);
        else if (!instance_exists<Screen>())
            instance_create(0, 0, kind);
        for (int i = 0; i < 600; ++i) {
            // There are thirteen keys; higher numbers stand for a button of the pad, so keys come
            // up more often.
            const int which = hands.whole(0, int(std::size(keys)) + 3);
            if (which < int(std::size(keys))) {
                // Each draw turns a key over: it goes down if it was up, and up if it was down. So
                // keys stay held over many frames and overlap in all sorts of ways.
                input::held(keys[which]) ? input::release_key(keys[which]) : input::press_key(keys[which]);
            } else {
                const int button = input::pad_face1 + hands.whole(0, 15);
                input::pad_held(0, button) ? input::release_pad(0, button) : input::press_pad(0, button);
            }
            frames(1);
            ASSERT_FALSE(game::quitting());
        }
        // Nothing may stay held, or the presses on the way out wouldn't count as new ones.
        for (int key : keys) input::release_key(key);
        for (int button = input::pad_face1; button <= input::pad_right; ++button)
            input::release_pad(0, button);
        frames(30);
        // Up leads to every BACK, and to RESUME; Escape leaves what has none.
        for (int tries = 0; tries < 6 && (instance_exists<Screen>() || first<obj_pause>()->pause); ++tries) {
            press('Y');  // should a row still wait for its key
            for (int i = 0; i < 12; ++i) press(up);
            press(enter_key, 30);
            // The options are the page without a BACK, so they need escape.
            if (instance_exists<obj_option>()) press(escape_key, 30);
        }
        // The message is put together only when the check fails, and then there is a Screen for
        // first to find.
        ASSERT_FALSE(instance_exists<Screen>()) << "round " << round << ", " << first<Screen>()->kind()->name;
        ASSERT_FALSE(first<obj_pause>()->pause) << "round " << round;
        ASSERT_TRUE(instance_exists<obj_player1>());
        scr_initinput();
        // Anywhere else the round is over. On the title it must still be possible to begin: two
        // steps left lead back to the start of the row, and Enter has to leave the room.
        if (room::current() != Realtitlescreen) continue;
        for (int i = 0; i < 2; ++i) press(left);
        press(enter_key, 120);
        ASSERT_NE(room::current(), Realtitlescreen) << "round " << round;
    }
}

// Each name becomes a test of its own, which looks up the kind by it.
INSTANTIATE_TEST_SUITE_P(All, AnyScreen,
                         testing::Values("obj_mainmenuselect", "obj_pause", "obj_option", "obj_audioconfig",
                                         "obj_keyconfig", "obj_erasegame", "obj_palettechoice"));

}  // namespace

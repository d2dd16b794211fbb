/*
 * Opens dialogs, presses keys and checks who is held, which callbacks run and when control comes
 * back. A dialog is a list of entries shown by an obj_dialogcontroller; as long as that instance
 * exists the talk is open, and destroying it ends the talk. A press of jump either shows the rest
 * of an entry at once or moves on to the next, so the tests wait some frames where a single press
 * has to be enough. Later tests let a dialog lead into more: a guard who walks the player back, a
 * chase, or a scene that goes on after the talk.
 */
#include "game/hub/dialog/dialog.h"

#include <algorithm>

#include "game/common/global.h"
#include "game/presentation/text_font.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::actor, actor_state::normal;

namespace {

bool is_open() { return instance_exists<obj_dialogcontroller>(); }

struct Dialog : Play {
    Dialog() { enter(hall(60, 9, "obj_dialognpc 400,274\nobj_savesystem 0,0")); }

    // tap runs the press by itself; the extra frame lets the dialog settle before the next check
    // or press.
    void press_jump() {
        tap(jump);
        frames(1);
    }
};

TEST_F(Dialog, keeps_nobody_who_is_leaving_the_room) {
    // A target room and a fade with roomreset mean that he is on his way out. A dialog opened now
    // would make him an actor just as the room goes away, so do_dialog has to refuse.
    player().journey.targetRoom = Room("test_room");
    instance_create<obj_fadeout>(0, 0).roomreset = true;
    do_dialog({dialog_create("Wait!")});
    EXPECT_FALSE(is_open());
    frames(60);
    EXPECT_EQ(state(), normal);
}

TEST_F(Dialog, goes_on_for_whoever_presses_jump) {
    constexpr int jump_of_2 = 'L';
    for (const bool coop : {false, true}) {
        global.coop = coop;
        first<obj_player2>()->state = normal;
        do_dialog({dialog_create("Hm.")});
        // Time for the short text to appear in full, since a press before that would only show the
        // rest and not close the dialog.
        frames(30);
        input::press_key(jump_of_2);
        frames(1);
        input::release_key(jump_of_2);
        EXPECT_EQ(is_open(), !coop) << "player 2 isn't there, unless somebody plays him";
        // Without coop the dialog is still open here and would be in the way of the second round.
        with<obj_dialogcontroller>(instance_destroy);
    }
}

TEST_F(Dialog, begins_with_up_and_goes_on_with_jump) {
    std::string said;
    // Each callback adds its digit, so `said` records which ran and in what order. It runs when
    // its entry is reached by a press; opening the dialog doesn't run the first one, and closing
    // it runs the last one again. That is why the string grows from "2" to "23" to "233" and has
    // no 1 in it.
    first<obj_dialognpc>()->dialog = {dialog_create("One.", {}, [&] { said += '1'; }),
                                      dialog_create("Two, and a little more.", {}, [&] { said += '2'; }),
                                      dialog_create("Three.", {}, [&] { said += '3'; })};
    tap(up);
    EXPECT_FALSE(is_open()) << "nobody is here";
    player().x = 400;
    frames(1);
    tap(up);
    ASSERT_TRUE(is_open());
    hold(right);
    frames(30);
    EXPECT_EQ(player().x, 400);
    // Something else may make him normal in the middle of a talk. The dialog has to take hold of
    // him again although right is still held, and may lose 3 pixels at most.
    player().state = normal;  // his boat has landed
    frames(30);
    EXPECT_NEAR(player().x, 400, 3);

    press_jump();
    EXPECT_EQ(said, "2");
    press_jump();  // shows the rest at once
    EXPECT_EQ(said, "2");
    press_jump();
    EXPECT_EQ(said, "23");
    // The first press completes "Three.", the second closes the dialog.
    press_jump();
    press_jump();
    EXPECT_FALSE(is_open());
    EXPECT_EQ(said, "233");
    EXPECT_EQ(state(), normal);
    frames(5);
    EXPECT_TRUE(player().grounded) << "the press that closes it is no jump";
    EXPECT_GT(player().x, 400);
}

TEST_F(Dialog, breaks_lines_between_words_and_words_that_are_too_long) {
    const auto fits = [](const std::string& text) { return text_font().width(text) <= 920; };
    const std::string
        words =
            "Somebody who talks as much as this needs more than one line, and gets as many as it "
            "takes, since nothing that is said here may get lost.",
        lines = scr_calculate_text(words);
    EXPECT_TRUE(fits(lines));
    // A break between words takes the place of the space, so turning breaks back into spaces has
    // to give the original text.
    std::string rejoined = lines;
    std::ranges::replace(rejoined, '\n', ' ');
    EXPECT_EQ(rejoined, words);
    EXPECT_GT(std::ranges::count(lines, '\n'), 0);

    // 202 characters without a space can't fit on one line. Here breaks are put in between letters
    // and replace nothing, so erasing them restores the word. Only the end is compared, because
    // the space after "Oh." may have become a break.
    const std::string scream = "A" + std::string(200, 'a') + "!";
    std::string broken = scr_calculate_text("Oh. " + scream);
    EXPECT_TRUE(fits(broken));
    std::erase(broken, '\n');
    EXPECT_TRUE(broken.ends_with(scream));
    EXPECT_EQ(scr_calculate_text("One\ntwo"), "One\ntwo");
}

TEST_F(Dialog, of_a_guard_sends_everybody_back_until_the_story_lets_them_pass) {
    bar_way(800, {dialog_create("No.")}, "fee");
    // True once he has either met the guard or got past him, so the caller still has to ask
    // is_open() which of the two it was. Right stays held afterwards.
    const auto walk_on = [&] {
        hold(right);
        return frames_until([&] { return is_open() || player().x > 1000; }, 400) >= 0;
    };
    // Twice, since being sent back once must not open the way.
    for (int time = 0; time < 2; ++time) {
        ASSERT_TRUE(walk_on());
        ASSERT_TRUE(is_open());
        frames(20);
        // With right still held he would walk into the guard again as soon as he is normal, and
        // not be found near 600.
        release(right);
        press_jump();
        frames(3);
        EXPECT_EQ(state(), actor) << "he is walked back";
        ASSERT_GE(frames_until_state(normal), 0);
        EXPECT_NEAR(player().x, 600, 30);
    }
    set_story_flag("fee");
    ASSERT_TRUE(walk_on());
    EXPECT_FALSE(is_open());
}

TEST_F(Play, a_guard_lets_nobody_leave_by_a_door_while_he_sends_them_back) {
    play_from(Room("hub_vodiruvucafe"));
    player().x = 1696;  // in the door on the balcony, where he came in
    player().y = 722;
    player().state = normal;
    ASSERT_GE(frames_until([] { return instance_exists<obj_dialogcontroller>(); }), 0);
    hold(up);
    // Each turn taps jump, and tap runs frames of its own, so 100 limits the turns and not the
    // frames in total. Up stays held all the while, also when he is walked back through the door.
    frames_until(
        [&] {
            tap(jump);
            return !instance_exists<obj_dialogcontroller>();
        },
        100);
    EXPECT_GE(frames_until_state(normal), 0);
    EXPECT_EQ(room::current(), Room("hub_vodiruvucafe"));
}

TEST_F(Dialog, with_who_bites_begins_a_chase) {
    const Kind greeter = find_kind("obj_necoarc_npc"), chaser = find_kind("obj_necoarc_hazard");
    instance_create(player().x, player().y, greeter);
    frames(2);
    tap(up);
    frames(2);
    EXPECT_TRUE(is_open());
    // The greeter is replaced by the chaser while the talk is still open, not when it closes.
    EXPECT_FALSE(first(greeter));
    EXPECT_TRUE(first(chaser));
}

// In the room for whoever wants to try scenes
TEST_F(Play, a_bomb_next_door_is_seen_from_here_and_opens_the_way) {
    play_from(Room("playground_scenes"));
    const Instance* bomber = first<obj_dialognpc>();
    player().x = double(bomber->x);
    frames(1);
    const double x = player().x, y = player().y;
    tap(up);
    bool seen = false;
    // The other room is only looked for every few frames, so it has to stay in view for a while.
    // The loop ends before the tap: a jump pressed after the scene would spoil the comparison of y
    // below.
    for (int i = 0; i < 900; ++i) {
        frames(9);
        seen |= room::current() == Room("playground_scenes_2");
        if (seen && !scene_plays()) break;
        tap(jump);
    }
    EXPECT_TRUE(seen);
    EXPECT_EQ(room::current(), Room("playground_scenes"));
    EXPECT_EQ(player().x, x);
    EXPECT_EQ(player().y, y);
    EXPECT_TRUE(player().visible);
    EXPECT_EQ(state(), normal);
    room::go_to(Room("playground_scenes_2"));
    frames(2);
    EXPECT_FALSE(instance_exists(find_kind("obj_metalblock"))) << "it stays open";
}

TEST_F(Play, nobody_flies_through_a_scene_who_jumps_as_his_partner_ends_the_talk) {
    enter(hall(60, 9, "obj_anarchistNPC 400,274"));
    player().x = 400;
    frames(1);
    const double floor = player().y;
    tap(up);
    ASSERT_GE(frames_until(is_open, 5), 0);
    // Stands for the partner's press: the talk ends without the first player having pressed
    // anything, and his own jump begins at the same moment.
    with<obj_dialogcontroller>(instance_destroy);
    hold(jump);
    double highest = floor;
    // y grows downward, so the smallest y is the highest point.
    for (int i = 0; i < 30; ++i) frames(1), highest = std::min(highest, double(player().y));
    EXPECT_EQ(state(), actor);
    EXPECT_GT(highest, floor - 30);
}

// The console leads out of any scene, and so does a designer who saves the room.
TEST_F(Play, a_scene_about_somebody_ends_with_his_room) {
    enter(hall(60, 9, "obj_anarchistNPC 400,274"));
    player().x = 400;
    frames(1);
    tap(up);
    ASSERT_TRUE(scene_plays());
    EXPECT_EQ(player().sprite_index, player().spr_idle) << "he listens, and doesn't stand on his head";
    while (is_open()) tap(jump), frames(1);
    room::go_to(Room("test_start"));
    frames(40);
    EXPECT_FALSE(scene_plays());
}

}  // namespace

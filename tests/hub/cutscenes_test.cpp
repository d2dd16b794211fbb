/*
 * Plays scenes built from lists of steps and checks how long they take, whom they hold and what
 * they leave behind. A step is a factory call such as cutscene_wait or a plain lambda: one that
 * returns nothing is done after a single frame, one that returns a bool is asked again until it
 * says true. The tests start a scene with play_scene and run frames until scene_plays() turns
 * false. Keys held before a scene stay held through it, which shows both that an actor ignores
 * them and that control comes back.
 */
#include "game/common/global.h"
#include "game/hub/cutscenes/actions.h"
#include "game/player/coop.h"
#include "game/player/reset.h"
#include "game/progression/fade.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::gotoplayer, actor_state::normal;

namespace {

constexpr Room here("test_room"), there("test_there");

struct Cutscenes : Play {
    Cutscenes() {
        room::add(read_room("room test_there\nmap\n" + hall(60, 9, "A obj_doorA")));
        enter(hall(60, 9));
    }
    obj_player2& second() { return *first<obj_player2>(); }
    // Negative when the scene outlasts `most`, so callers who only want it to end check for at
    // least 0.
    int frames_until_over(int most = 600) {
        return frames_until([] { return !scene_plays(); }, most);
    }
};

TEST_F(Cutscenes, take_a_frame_for_each_step_and_as_long_as_they_wait) {
    play_scene({cutscene_wait(20)});
    EXPECT_EQ(frames_until_over(), 20);

    int answers = 0;
    // One frame for the first lambda, one for the wait of 0, then three for the last, which raises
    // answers from 1 to 2, 3 and 4: 5 in all.
    play_scene({[&] { ++answers; }, cutscene_wait(0), [&] { return ++answers == 4; }});
    EXPECT_EQ(frames_until_over(), 5);
}

TEST_F(Cutscenes, lead_through_another_room_and_back) {
    const double x = player().x, y = player().y;
    std::vector<Room> seen;
    const auto look_around = [&] { seen.push_back(room::current()); };
    // The room that doesn't exist is stepped over, so look_around runs in two rooms only. The
    // position comes from values read before the first change.
    play_scene({
        cutscene_set_player_actor(),
        cutscene_change_room(there),
        look_around,
        cutscene_change_room(Room("nobody_has_drawn_it")),
        cutscene_change_room(here),
        look_around,
        cutscene_set_player_pos(x, y),
        cutscene_set_player_normal(),
    });
    hold(right);  // an actor doesn't listen
    double darkest_after_arrival = 0;
    ASSERT_GE(frames_until([&] {
                  EXPECT_LE(instance_number<obj_fadeout>(), 1);
                  const auto* fade = first<obj_fadeout>();
                  // After the second look the scene has arrived, and a fade whose fadein is still
                  // false would darken the picture once more.
                  if (seen.size() == 2 && fade && !fade->fadein) darkest_after_arrival = 1;
                  return !scene_plays();
              }),
              0);
    EXPECT_EQ(seen, (std::vector{there, here}));
    EXPECT_EQ(darkest_after_arrival, 0) << "the picture darkens once for each change";
    EXPECT_EQ(player().x, x);
    frames(30);
    EXPECT_GT(player().x, x + 10);
}

TEST_F(Cutscenes, stop_whoever_has_just_begun_to_run) {
    hold(right);
    frames(10);
    play_scene({cutscene_set_player_actor(), cutscene_wait(60)});
    // x is read after the actor step has taken hold, so speed left over from the run would show as
    // a difference.
    frames(2);
    const double x = player().x;
    ASSERT_GE(frames_until_over(), 0);
    EXPECT_EQ(player().x, x);
}

TEST_F(Cutscenes, walk_a_player_to_a_place_or_to_a_wall) {
    // The last target lies far past the end of the room: the step has to finish at the wall, or
    // the scene would never end.
    for (double to_x : {700.0, 300.0, 100000.0}) {
        SCOPED_TRACE(to_x);
        play_scene({cutscene_set_player_actor(), cutscene_move_player<obj_player>(to_x, 8, 12),
                    cutscene_set_player_normal()});
        ASSERT_GE(frames_until_over(), 0);
        if (to_x < room::width()) {
            EXPECT_NEAR(player().x, to_x, 20);
        }
    }
    EXPECT_GT(player().x, room::width() - 100);
}

TEST_F(Cutscenes, play_one_at_a_time_and_make_those_wait_that_never_end) {
    int turns = 0;
    keep_playing({cutscene_wait(5), [&] { ++turns; }});
    // A round is 5 frames of waiting and 1 for the lambda, so 12 frames make two.
    frames(12);
    EXPECT_EQ(turns, 2);
    EXPECT_FALSE(scene_plays()) << "the pause may open";

    ASSERT_TRUE(play_scene({cutscene_wait(100)}));
    EXPECT_FALSE(play_scene({cutscene_wait(100)}));
    frames(50);
    EXPECT_EQ(turns, 2);
    EXPECT_EQ(instance_number<obj_cutscene_handler>(), 2);
    frames_until_over();
    frames(6);
    EXPECT_EQ(turns, 3);

    play_scene({cutscene_wait(1000)});
    // The endless scene goes with its room, while a played one outlives the change, as scenes that
    // lead through rooms must. scr_playerreset ends that one.
    room::go_to(there);
    frames(2);
    EXPECT_EQ(instance_number<obj_cutscene_handler>(), 1) << "it ends with its room";
    scr_playerreset();
    EXPECT_FALSE(scene_plays());
}

TEST_F(Cutscenes, leave_whoever_rides_along_in_his_place) {
    const std::vector<scene_entry> scene = {cutscene_set_player_actor(), cutscene_change_room(there),
                                            cutscene_set_player_visible(true), cutscene_wait(10),
                                            cutscene_set_player_normal()};
    const double parked = second().x;
    play_scene(scene);
    ASSERT_GE(frames_until_over(), 0);
    EXPECT_EQ(second().x, parked) << "nobody plays him";
    EXPECT_EQ(player().state, normal);

    global.coop = true;
    second().state = gotoplayer;
    second().x = player().x;
    second().y = player().y;
    ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 60), 0);
    // The first showing ended in the other room, so he must go back before the same steps can
    // change rooms again.
    room::go_to(here);
    frames(2);
    play_scene(scene);
    frames(20);
    second().key_jump2 = 1;
    ASSERT_GE(frames_until_over(), 0);
    frames(5);
    EXPECT_EQ(second().state, gotoplayer);
    EXPECT_TRUE(instance_exists<obj_coopplayerfollow>());
}

TEST_F(Cutscenes, hold_a_pose_at_its_end) {
    const Sprite pose = player().spr_victory;
    // No step makes him normal again, so he stays in the last frame of the pose, and the sprite
    // must not start over.
    play_scene({cutscene_set_player_actor(), cutscene_set_sprite<obj_player1>(pose, 0.35, -1),
                cutscene_waitfor_sprite<obj_player1>()});
    ASSERT_GE(frames_until_over(), 0);
    EXPECT_EQ(player().sprite_index, pose);
    EXPECT_EQ(player().xscale, -1);
    EXPECT_TRUE(player().on_last_frame());
}

}  // namespace

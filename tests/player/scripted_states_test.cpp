/*
 * Puts the player into states that play out like scenes, such as doors, poses, defeat and being
 * thrown out, and checks how long they last and what they leave behind. Most tests build a small
 * hall, write the state and sprite straight into the player with put_into and then let frames
 * pass, so the state's own code does the rest. Two tests use rooms of the real game instead or
 * besides. Results are read from the player, from the shared global record and from the current
 * room, so values that a test compares must be set before the frames run.
 */
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/player/player_sprites.h"
#include "game/progression/fade.h"
#include "game/progression/level_end.h"
#include "runtime/data_folder.h"
#include "runtime/room.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::actor, actor_state::arenaintro, actor_state::bossintro, actor_state::comingoutdoor,
    actor_state::door, actor_state::ejected, actor_state::gameover, actor_state::gottreasure,
    actor_state::graffiti, actor_state::keyget, actor_state::normal, actor_state::ratmount,
    actor_state::transitioncutscene, actor_state::victory;

namespace {

struct Scenes : Play {
    // The full count for the_last_graffiti_gives_a_key, where 19 is one short and 20 reaches it.
    Scenes() { global.graffitimax = 20; }
    // Starts the animation at its first picture, because several states end with their animation.
    // Speed and timers keep their values, so a test that depends on them sets them itself.
    void put_into(actor_state state, Sprite sprite) {
        player().state = state;
        player().sprite_index = sprite;
        player().image_index = 0;
    }
};

TEST_F(Scenes, players_come_out_of_the_dark_of_a_door) {
    for (bool rides_rat : {false, true}) {
        SCOPED_TRACE(rides_rat);
        enter(hall(20, 6));
        player().isrozudev = rides_rat;
        put_into(comingoutdoor, player().spr_walkfront);
        frames(1);
        EXPECT_EQ(player().image_blend, rgb(5, 5, 5));
        EXPECT_EQ(player().sprite_index, rides_rat ? spr_ratmount_exitdoor : player().spr_walkfront);
        // Counted after the one frame already run above, so the state lasts 27 frames in all, with
        // or without the rat.
        EXPECT_EQ(frames_until([&] { return state() != comingoutdoor; }, 60), 26) << "10 frames of animation";
        EXPECT_EQ(state(), rides_rat ? ratmount : normal);
        EXPECT_EQ(player().image_blend, c_white);
    }
}

TEST_F(Scenes, poses_stay_or_end_by_themselves) {
    struct Pose {
        actor_state state;
        Sprite sprite;
        // The state expected once the pose is over. Where it equals the first field, the pose must
        // still hold after 120 frames.
        actor_state after;
    };
    enter(hall(20, 6));
    // The sprite matters as well as the state: bossintro ends in normal with spr_player_bossintro
    // but stays with spr_player_levelcomplete, while arenaintro stays with the very sprite that
    // lets bossintro end.
    const Pose poses[] = {{keyget, player().spr_keyget, normal},
                          {bossintro, spr_player_bossintro, normal},
                          {graffiti, player().spr_victory, normal},
                          {door, player().spr_lookdoor, door},
                          {victory, player().spr_victory, victory},
                          {arenaintro, spr_player_bossintro, arenaintro},
                          {gottreasure, player().spr_gottreasure, gottreasure},
                          {bossintro, spr_player_levelcomplete, bossintro}};
    for (const Pose& pose : poses) {
        SCOPED_TRACE(pose.sprite.name());
        put_into(pose.state, pose.sprite);
        hold(right);
        const double x = player().x, y = player().y;
        // The count is ignored because poses that stay use up all 120 frames. For the others the
        // wait stops as soon as the state changes, before the held key can move the player.
        frames_until([&] { return state() != pose.state; }, 120);
        EXPECT_EQ(state(), pose.after);
        EXPECT_EQ(player().x, x);
        EXPECT_EQ(player().y, y);
        release(right);
    }
}

TEST_F(Scenes, the_last_graffiti_gives_a_key) {
    // The count that earns nothing comes first, so a key from the other pass cannot be mistaken
    // for its own.
    for (double drawn : {19, 20}) {
        SCOPED_TRACE(drawn);
        enter(hall(20, 6));
        global.graffiticount = drawn;
        player().y -= 60;
        const double y = player().y;
        put_into(graffiti, player().spr_victory);
        frames(10);
        EXPECT_EQ(player().y, y) << "it hangs where it taunted";
        ASSERT_GE(frames_until([&] { return state() != graffiti; }, 60), 0);
        frames(1);
        EXPECT_EQ(global.key_inv, drawn == 20);
    }
}

TEST_F(Scenes, an_actor_stays_in_the_room) {
    enter(hall(20, 6));
    player().state = actor;
    player().float_ = true;
    for (const auto& [x, y] : {std::pair{-500, -500}, {5000, 5000}}) {
        player().x = x;
        player().y = y;
        frames(1);
        EXPECT_GE(player().x, 0);
        EXPECT_LE(player().x, room::width());
        EXPECT_GE(player().y, 0);
        EXPECT_LE(player().y, room::height());
    }
}

TEST_F(Scenes, who_leaves_while_it_is_being_rescued_plays_on_in_the_next_room) {
    enter(hall(20, 6));
    player().y = room::height() + 1000;
    ASSERT_GE(frames_until([&] { return !player().visible; }, 10), 0);
    // The restart has to fall in the middle of the rescue, while the player is still invisible;
    // the new room must bring back both sight and control.
    frames(20);
    room::restart();
    EXPECT_GE(frames_until([&] { return player().visible && state() == normal; }, 120), 0);
}

TEST_F(Scenes, serving_a_customer_ends_the_level) {
    enter(hall(20, 6, "obj_costumerdoor 160,160"));
    // The collected 500 lies exactly on the limit for an A, which shows that the limit itself has
    // to be exceeded.
    global.srank = 1000;
    global.arank = 500;
    global.brank = 200;
    global.crank = 100;
    global.collect = 500;
    player().x = 190;
    player().xscale = -1;
    player().hsp = player().movespeed = 0;
    player().costumercutscenetimer = 70;
    put_into(transitioncutscene, spr_player_knock);
    // The timer of 70 runs out first, and the walk begins on the frame after it.
    EXPECT_EQ(frames_until([&] { return player().sprite_index == spr_player_move; }, 200), 71);
    EXPECT_EQ(frames_until([&] { return instance_exists<obj_costumer>(); }, 200), 36);
    // The scene moves the player 5 pixels a frame for 36 frames, from 190 to 370, while still
    // facing left. Its own speed was set to zero, so all of this comes from the scene.
    EXPECT_EQ(player().x, 190 + 36 * 5);
    EXPECT_EQ(player().xscale, -1);
    frames(200);
    EXPECT_FALSE(instance_exists<obj_endlevelfade>()) << "he has yet to pay";

    // This sprite and a new timer stand for the payment, without which the scene waits on. The
    // door may follow only after the 100 frames.
    player().sprite_index = spr_player_levelcomplete;
    player().costumercutscenetimer = 100;
    ASSERT_GE(frames_until_state(door, 150), 100);
    EXPECT_TRUE(instance_exists<obj_endlevelfade>());
    EXPECT_EQ(global.rank, "b") << "exactly enough for an A is a B";
}

TEST_F(Scenes, who_is_thrown_out_goes_back_to_the_last_room) {
    enter(hall(20, 6));
    player().journey.lastroom = Room("test_start");
    player().vsp = -10;
    // Starting from zero makes the 20 seconds checked below the whole gain.
    global.seconds = 0;
    put_into(ejected, player().spr_deathend);
    ASSERT_GE(frames_until([&] { return instance_exists<obj_fadeout>(); }, 300), 0) << "no floor stops it";
    EXPECT_GT(player().y, room::height() + 100);
    EXPECT_EQ(player().journey.targetRoom, Room("test_start"));
    EXPECT_EQ(global.seconds, 20);
    frames(12);
    EXPECT_EQ(room::current(), Room("test_start"));
}

TEST_F(Scenes, two_who_are_thrown_out_stand_side_by_side) {
    play_from(Room("strongcold_miniboss"));
    // Both players get the same room to return to, so they would arrive at one spot unless they
    // are set apart.
    global.coop = true;
    with<obj_player>([](obj_player& each) {
        each.journey.lastroom = Room("strongcold_2");
        each.state = ejected;
    });
    ASSERT_GE(frames_until([] { return room::current() == Room("strongcold_2"); }, 300), 0);
    frames(5);
    EXPECT_GE(std::abs(player().x - first<obj_player2>()->x), 30) << "one would hide the other";
}

TEST_F(Scenes, who_has_lost_falls_out_of_the_level_and_begins_anew) {
    room::load_folder(data_folder());
    enter(hall(20, 6));
    // Filled in beforehand so that the reset at the end can be seen.
    global.saveroom = {1, 2, 3};
    global.collect = 300;
    put_into(gameover, player().spr_deathstart);
    const double y = player().y;
    frames(10);
    EXPECT_EQ(player().y, y) << "first it is shown what happened";
    ASSERT_GE(frames_until([&] { return room::current() == rm_levelselect; }, 300), 0);
    EXPECT_EQ(global.playerhealth, 100);
    EXPECT_EQ(global.collect, 0);
    EXPECT_TRUE(global.saveroom.empty());
    EXPECT_EQ(player().state, actor_state::titlescreen) << "another level can be chosen";
}

}  // namespace

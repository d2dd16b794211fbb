// The second hero and his rat

#include "game/transformations/rider.h"

#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/player_sprites.h"
#include "game/progression/pickups.h"
#include "game/transformations/brick.h"
#include "tests/player/hall.h"
#include "tests/route.h"

using actor_state::taunting, actor_state::bump, actor_state::ratmount, actor_state::ratmountclimbwall,
    actor_state::ratmountcrouch, actor_state::ratmountgrind, actor_state::ratmountgroundpound,
    actor_state::ratmountjump, actor_state::ratmountpunch;

namespace {

// Adds the second hero's usual starts to the route player. His field brick tells whether the rat
// is with him, and the tests read or write it directly.
struct Rider : Route {
    // Enters a fresh hall with each call, so a test can begin again halfway. Things are listed one
    // to a line as a kind, a position and an optional scale; the frames at the end let him settle
    // before buttons count.
    void ride(const std::string& things = "", int high = 14) {
        enter(hall(80, high, things));
        put_on_rat(player(), true);
        frames(3);
    }
    // Returns at the full speed of 12 with right and attack still held, so a test that wants him
    // to stop has to release them itself.
    void dash() {
        hold(right);
        hold(attack);
        ASSERT_GE(frames_until([&] { return player().movespeed == 12; }, 100), 0);
    }
    bool gets_rat_back(int most = 120) {
        return frames_until([&] { return player().brick; }, most) >= 0;
    }
};

TEST_F(Rider, gets_through_his_playground) {
    play_from(Room("playground_rat"));
    // Each stretch starts where the one before ended. A fatal failure inside go would leave only
    // go, so the check around the call is what ends the test there instead of playing on from a
    // wrong place.
    for (const char* stretch : {
             "R>400 60 RA>2250 RAJ8 RA3 RAJ%8 RAJ_",  // through metal, and up the chimney
             "R>4290 R>4650 U70",                     // along the rail to the ladder
             "R>5045 RA>5500 RJ3 R90",                // the balloon
             "K2 60 RD>6500 R>6610 J8 D3 60",         // after the rat, and down
             "L<6640 60 R>6830 30 U!",                // with the key to the door
         })
        ASSERT_NO_FATAL_FAILURE(go(stretch));
    EXPECT_EQ(room::current(), playground);
    EXPECT_TRUE(player().isrozudev);
}

TEST_F(Rider, kicks_his_rat_through_whatever_is_in_its_way_and_has_it_back) {
    // In order of distance the kicked rat meets the slime at 500, the pickup at 600, the block at
    // 800 and the wall at 1000. The wall covers 32 to 32 + 14 * 32 = 480, the whole height of the
    // hall.
    ride(
        "obj_destroyable 800,448\nobj_collect 600,416\nobj_cheeseslime 500,434\nobj_solid 1000,32 scale "
        "1,14");
    tap(shoot);
    EXPECT_FALSE(player().brick);
    ASSERT_GE(frames_until([] { return instance_exists<obj_brickcomeback>(); }, 100), 0) << "at the wall";
    EXPECT_FALSE(instance_exists<obj_baddie>() || instance_exists<obj_destroyable>() ||
                 instance_exists<obj_collect>());
    EXPECT_TRUE(gets_rat_back());
    // Having the rat back must also remove the returning one, or there would be two.
    EXPECT_FALSE(instance_exists<obj_brickcomeback>());
}

TEST_F(Rider, kicks_his_rat_the_other_way_in_the_frame_in_which_he_turns) {
    ride();
    // He has to be moving right first, so that the kick falls into the frame of the turn and not
    // after it.
    hold(right);
    frames(20);
    release(right);
    hold(left);
    tap(shoot);
    ASSERT_TRUE(instance_exists<obj_brickball>());
    EXPECT_EQ(first<obj_brickball>()->image_xscale, -1);
}

TEST_F(Rider, punches_on_and_off_a_wall) {
    ride("obj_solid 640,32 scale 1,14");
    player().x = 500;
    hold(slap);
    frames(1);
    ASSERT_EQ(state(), ratmountpunch);
    // A speed below zero is the rebound from the wall, 140 pixels from where he started.
    ASSERT_GE(frames_until([&] { return player().movespeed < 0; }, 20), 0);
    EXPECT_LE(frames_until_state(ratmount, 20), 11) << "though the button is held";
    release(slap);
    EXPECT_TRUE(gets_rat_back());
}

TEST_F(Rider, punches_through_a_crowd_while_his_rat_keeps_beside_him) {
    std::string crowd;
    // Thirteen slimes, from 400 to 1960, stand 130 pixels apart, so that one punch after another
    // finds a target.
    for (int x = 400; x < 2000; x += 130) crowd += "obj_cheeseslime " + std::to_string(x) + ",434\n";
    ride(crowd);
    hold(slap);
    frames(110);
    EXPECT_TRUE(instance_exists<obj_brickcomeback>()) << "or it was gone, and he on foot";
    release(slap);
    EXPECT_TRUE(gets_rat_back());
}

TEST_F(Rider, has_one_rat_only_when_he_leaves_his_own_outside_a_booth) {
    ride("obj_rarividswitch 300,416\nobj_rozudevswitch 2300,416");
    tap(slap);
    // Even at 12 a frame he would run only 480 pixels in this time, so it is the booth that takes
    // him to the far switch.
    ASSERT_GE(frames_until([&] { return player().x > 2200; }, 40), 0);
    ASSERT_TRUE(instance_exists<obj_brickcomeback>());
    ASSERT_TRUE(gets_rat_back());
    // A second rat would show only now, after the first is back with him.
    frames(2);
    EXPECT_FALSE(instance_exists<obj_brickcomeback>());
}

TEST_F(Rider, jumps_a_second_time_only_off_his_rat) {
    for (const bool along : {true, false}) {
        ride();
        player().brick = along;
        hold(jump);
        frames(15);
        release(jump);
        frames(2);
        tap(jump);
        // Compares two truths: with the rat the second press must give a strong jump, and without
        // it must not.
        EXPECT_EQ(player().vsp < -10, along);
    }
}

TEST_F(Rider, jumps_off_his_rat_out_of_a_roll) {
    ride();
    run_at(14, actor_state::ratmounttumble);
    hold(attack);
    frames(5);
    // Taken while he still rolls, so the rise below is measured from the roll and not from the
    // floor.
    const double rolled = height();
    hold(up);
    tap(jump);
    EXPECT_FALSE(player().brick);
    EXPECT_GE(frames_until([&] { return height() > rolled + 30; }, 15), 0);
}

TEST_F(Rider, takes_low_ledges_and_hills_at_full_speed_and_crashes_into_walls) {
    // The ledge is 0.75 * 32 = 24 pixels high and stands on the floor at 480. The two slopes climb
    // 32 each, to a hilltop at 416 that reaches to the right wall. The block at 2200 ends at 32 +
    // 12 * 32 = 416, so it closes the way over the hill.
    ride(
        "obj_solid 1000,456 scale 10,0.75\nobj_slope 1600,448\nobj_slope 1632,416\nobj_solid 1632,448 scale "
        "30,1\n"
        "obj_solid 1664,416 scale 29,1\nobj_solid 2200,32 scale 1,12");
    dash();
    // Looks at the speed after each frame, because a stumble of a single frame would be made up
    // for before the wall.
    while (player().x < 2100) {
        frames(1);
        ASSERT_EQ(player().movespeed, 12) << "at " << player().x;
    }
    EXPECT_GE(frames_until_state(bump, 20), 0);
    EXPECT_GE(frames_until_state(ratmount, 60), 0);
}

TEST_F(Rider, needs_a_run_at_blocks_to_dash_through_them) {
    ride("obj_destroyable 640,448\nobj_destroyable 640,416");
    // From here he has 80 pixels to the blocks, too few to break them; the second try from 200
    // gives him 440.
    player().x = 560;
    hold(right);
    hold(attack);
    frames(90);
    ASSERT_TRUE(instance_exists<obj_destroyable>()) << "from a standstill";
    release(right);
    player().x = 200;
    // Attack stays held from above, and only right is let go, so he comes to rest and the second
    // run starts from nothing.
    frames(20);
    hold(right);
    frames(60);
    EXPECT_FALSE(instance_exists<obj_destroyable>());
}

TEST_F(Rider, never_rides_or_punches_on_the_spot_below_a_slope_upon_a_step) {
    // The solid's top at 448 leaves a wall of 32 pixels above the floor, and the slope begins only
    // on top of it. He meets the wall first, with rising ground right over it.
    const char* step = "obj_slope 1600,416\nobj_solid 1600,448 scale 10,1";
    ride(step);
    dash();
    EXPECT_GE(frames_until_state(bump, 120), 0);
    // Both buttons are still held, so this shows what he settles into when he keeps pushing after
    // the crash.
    frames(120);
    EXPECT_EQ(player().sprite_index, spr_player_ratmountidle) << "pushing against it";
    release(attack);
    release(right);

    ride(step);
    player().x = 1500;
    hold(slap);
    EXPECT_GE(frames_until([&] { return player().movespeed < 0; }, 20), 0);
}

TEST_F(Rider, gets_over_a_bump_in_an_updraft_where_he_never_lands) {
    // The updraft runs from 1600 to 1600 + 19 * 32 = 2208, right up to the wall, so he has no
    // still air in which to come down after hitting it.
    ride("obj_ventilator 1600,32 scale 19,30\nobj_solid 2208,32 scale 1,30", 30);
    dash();
    ASSERT_GE(frames_until([&] { return player().x > 2150; }, 300), 0);
    release(right);
    frames(120);
    // An end of the crash that waited for the ground would never come here.
    EXPECT_NE(state(), bump);
}

TEST_F(Rider, crawls_where_there_is_no_room_and_meets_his_rat_behind_it) {
    // The block spans 640 to 800 and ends at 32 + 13 * 32 = 448, which leaves a gap of 32 pixels
    // over the floor.
    ride("obj_solid 640,32 scale 5,13");
    dash();
    ASSERT_GE(frames_until([&] { return player().x > 560; }, 100), 0);
    hold(down);
    frames(20);
    // Down is let go under the block while right is still held: he must stay low for want of room
    // and yet crawl on.
    release(down);
    EXPECT_EQ(state(), ratmountcrouch) << "under it";
    EXPECT_FALSE(player().brick);
    ASSERT_GE(frames_until_state(ratmount, 100), 0);
    // 800 is the end of the block, so he stood up behind it and not in front.
    EXPECT_GT(player().x, 800);
    EXPECT_TRUE(gets_rat_back());
}

TEST_F(Rider, slams_down_through_blocks) {
    // The three blocks reach from 736 to 832, and he falls at 784, the middle of the centre one,
    // so whichever way he overlaps them there is no gap to slip through.
    ride("obj_destroyable 736,320 \nobj_destroyable 768,320\nobj_destroyable 800,320");
    player().x = 784;
    player().y = 200;
    frames(2);
    tap(down);
    ASSERT_EQ(state(), ratmountgroundpound);
    ASSERT_GE(frames_until([&] { return player().grounded; }, 60), 0);
    // 434 is his height when he stands on the floor at 480. On top of the blocks he would have
    // stopped at 320 - 46 = 274.
    EXPECT_EQ(player().y, 434);
}

// Whatever poses levels put him into, he is himself, and players see whether the rat is along.
TEST_F(Rider, always_looks_like_himself) {
    ride();
    for (const char* pose : {"spr_player_keyget", "spr_playerN_superjump", "spr_player_trashslide",
                             "spr_player_idle", "spr_player_move", "spr_player_walkfront", "spr_player_x"}) {
        // The pose is one of the first hero's, as a level would set it; looks_of turns it into
        // what is shown, first with the rat and then without.
        player().sprite_index = Sprite(pose);
        player().brick = true;
        const Sprite riding = looks_of(player());
        player().brick = false;
        EXPECT_NE(riding, looks_of(player())) << pose;
        EXPECT_NE(riding.name().find("ratmount"), std::string_view::npos) << pose;
    }
}

// Whoever has won keeps the last picture of the pose, and his own has to end there, too.
TEST_F(Rider, cheers_once_when_he_has_won) {
    ride();
    player().sprite_index = spr_player_levelcomplete;
    for (const bool rides : {true, false}) {
        player().brick = rides;
        const Sprite own = looks_of(player());
        EXPECT_NE(own.name().find("_levelcomplete"), std::string_view::npos) << own.name();
        // With fewer pictures than the common pose his own would end early, with more it would
        // stop before its end.
        EXPECT_EQ(frame_count(own), frame_count(spr_player_levelcomplete));
    }
}

TEST_F(Rider, walks_on_after_a_scene_that_stopped_him_as_he_landed) {
    ride();
    // Rebuilds what such a scene leaves behind: a landing still marked as going on, together with
    // a standing pose. Walking has to replace both.
    player().landAnim = true;
    player().sprite_index = player().spr_idle;
    hold(right);
    frames(5);
    EXPECT_EQ(player().sprite_index, spr_player_ratmountmove);
}

TEST_F(Rider, is_still_himself_as_something_else_and_so_is_the_noise) {
    ride();
    player().sprite_index = Sprite("spr_player_cheesepepwalk");
    // Only the middle part of the name changes from player to rozudev; the pose after it is kept.
    EXPECT_EQ(looks_of(player()).name(), "spr_rozudev_cheesepepwalk");
    // He has to leave the rat before the character is changed, or the name would still be looked
    // up for the second hero.
    put_on_rat(player(), false);
    player().character = Character::N;
    player().sprite_index = Sprite("spr_player_barrelmove");
    EXPECT_EQ(looks_of(player()).name(), "spr_playerN_barrelmove");
}

TEST_F(Rider, is_not_the_only_one_who_looks_like_himself_on_a_ride) {
    ride();
    put_on_rat(player(), false);
    // Tries five characters with four poses each and wants none of the twenty to come back as the
    // common sprite.
    for (const Character who : {Character::V, Character::M, Character::W, Character::Q, Character::TF})
        for (const char* pose :
             {"spr_player_rideweenie", "spr_player_pizzacar", "spr_player_jetpackmid", "spr_player_clown"}) {
            player().character = who;
            player().sprite_index = Sprite(pose);
            EXPECT_NE(looks_of(player()), Sprite(pose)) << who << pose;
        }
}

TEST_F(Rider, taunts_from_the_saddle) {
    ride();
    tap(taunt);
    ASSERT_EQ(state(), taunting);
    EXPECT_EQ(player().sprite_index, spr_player_ratmounttaunt);
    EXPECT_GE(frames_until_state(ratmount, 40), 0);
    player().brick = false;
    tap(taunt);
    EXPECT_EQ(state(), ratmount) << "alone he has nothing to show";
}

// Nothing gives him any in the game.
TEST_F(Rider, shoots_arrows_that_end_with_their_first_kill) {
    ride("obj_forknight 600,434\nobj_forknight 720,434");
    player().brick = false;  // or he kicks that, too
    player().ratpowerup = find_kind("obj_playernoisearrow");
    tap(shoot);
    ASSERT_EQ(instance_number(player().ratpowerup), 1);
    ASSERT_GE(frames_until([&] { return instance_number(player().ratpowerup) == 0; }, 120), 0);
    // The two knights stand 120 pixels apart in the line of fire, so an arrow that flew on would
    // leave none.
    EXPECT_EQ(instance_number<obj_baddie>(), 1);
}

TEST_F(Rider, keeps_hanging_from_a_rail_on_a_slope) {
    // Each piece is 128 wide and 64 high. The first rises from 352 to 288 at x 768, and there the
    // second begins and rises on to 224, so together they make one slope with a joint.
    ride("obj_grindrailslope 640,288 scale 4,2\nobj_grindrailslope 768,224 scale 4,2");
    player().x = 700;
    player().y = 250;
    ASSERT_GE(frames_until_state(ratmountgrind, 40), 0);
    const double y = player().y;
    frames(30);
    // With no button held he must neither slide down the slope nor drop off.
    EXPECT_EQ(player().y, y);
    hold(right);
    frames(20);
    EXPECT_EQ(state(), ratmountgrind);
    EXPECT_LT(player().y, y - 30);
    release(right);
    hold(left);
    const auto lets_go = [&] { return state() != ratmountgrind; };
    // Here -1 is the wanted result: the 25 frames ran out on the way back down without his letting
    // go.
    EXPECT_EQ(frames_until(lets_go, 25), -1) << "where one piece begins below another";
}

}  // namespace

/*
 * Plays through what a player can do with an enemy or a piece of junk in the arms, and what
 * becomes of the load afterwards. A test builds a hall, usually gets the load through seize, then
 * presses keys and counts frames until a state or a flag appears. The enemy is a dummy, whose flew
 * flag tells a throw from a drop; junk shows the same through grabbed and thrown. Heights grow
 * downwards, so an upward speed is negative. Steps that later lines build on use ASSERT, since
 * nothing after them would mean much if they failed.
 */
#include "game/combat/junk.h"
#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/springs.h"
#include "tests/combat/dummy.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::hitstop, actor_state::crouch, actor_state::finishingblow, actor_state::grab,
    actor_state::grabbed, actor_state::grabdash, actor_state::normal, actor_state::punch, actor_state::stun,
    actor_state::piledriver;

namespace {

struct Carry : Play {
    // The distance is counted to the right whichever way the player faces, because xscale does not
    // enter into it. A negative value puts the thing on the left.
    template <class T>
    T& place(double ahead) {
        return instance_create<T>(player().x + ahead, player().y);
    }
    // Into the arms, at the speed of a standing or of a running dash
    template <class T = dummy>
    T& seize(double speed = 8) {
        T& thing = place<T>(60);
        tap(slap);
        player().movespeed = speed;
        EXPECT_GE(frames_until_state(grab, 30), 0);
        return thing;
    }
};

TEST_F(Carry, walks_jumps_and_throws_far) {
    enter(hall(60, 9));
    dummy& enemy = seize();
    hold(right);
    frames(40);
    EXPECT_NEAR(player().hsp, 6, 0.5);
    EXPECT_EQ(player().sprite_index, player().spr_haulingwalk);
    hold(jump);
    frames(2);
    EXPECT_LT(player().vsp, -9);
    release(jump);
    ASSERT_GE(frames_until([&] { return player().grounded; }, 60), 0);
    EXPECT_EQ(state(), grab);

    tap(slap);
    ASSERT_EQ(state(), finishingblow);
    // The dummy leaves the hands when the blow's image_index reaches 4, so this bounds how long
    // the animation takes to get there. The test before it, for finishingblow, rules out that a
    // drop is counted.
    EXPECT_LE(frames_until([&] { return enemy.flew; }, 20), 12);
    ASSERT_GE(frames_until_state(normal, 40), 0);
    frames(10);
    EXPECT_GE(player().movespeed, 7) << "runs on";
}

TEST_F(Carry, down_drops_on_the_ground_and_drives_in_the_air) {
    enter(hall(40, 12));
    dummy& enemy = seize();
    frames(5);
    hold(down);
    // Down is already held when slap arrives, so both keys are seen together.
    tap(slap);  // down wins
    EXPECT_EQ(state(), crouch);
    release(down);
    frames(1);
    // Crouch is not among the states in which the dummy stays held, so its end_step lets go at the
    // next frame: stunned, but with flew still false.
    EXPECT_EQ(enemy.state, stun);
    EXPECT_FALSE(enemy.flew);
    instance_destroy(enemy);
    // A new dash needs the player back in normal, or the second seize would press slap in the
    // middle of the drop.
    ASSERT_GE(frames_until_state(normal, 200), 0);

    seize();
    frames(5);
    hold(jump);
    // Ten frames of jumping take him off the ground, where the same two keys mean the piledriver
    // instead of a drop.
    frames(10);
    hold(down);
    tap(slap);
    ASSERT_EQ(state(), piledriver);
    release(down);
    ASSERT_GE(frames_until_state(hitstop, 200), 0) << "the enemy stops it";
    // Five is the length the dummy passes to stop_for_hit when the landing reaches its last frame.
    EXPECT_EQ(frames_until([&] { return state() != hitstop; }), 5);
    EXPECT_LT(player().vsp, -10);
    EXPECT_GE(frames_until_state(normal, 200), 0);
}

TEST_F(Carry, a_fast_grab_swings_and_ends_in_a_throw_or_at_a_wall) {
    enter(hall(60, 7));
    dummy& enemy = seize(12);
    ASSERT_EQ(player().sprite_index, player().spr_swingding);
    frames(15);
    // A slap after 15 frames of swinging is ignored and one about ten frames later throws, so the
    // moment from which a throw is allowed lies between the two.
    tap(slap);
    EXPECT_EQ(state(), grab) << "too early";
    frames(10);
    tap(slap);
    EXPECT_EQ(state(), finishingblow);
    // No wait for image_index 4 here: the dummy also lets go as soon as the holder shows
    // spr_swingdingend.
    EXPECT_TRUE(enemy.flew) << "at once";

    // Fourteen cells are short enough for a swing at speed 14 to reach the wall before it has
    // slowed down to a walk.
    enter(hall(14, 7));
    dummy& other = seize(14);
    ASSERT_GE(frames_until_state(punch, 60), 0);
    frames(1);
    // The product is negative when he moves against the way he faces, so the check for the recoil
    // holds for both directions.
    EXPECT_LT(player().hsp * player().xscale, 0);
    EXPECT_TRUE(other.flew);
    ASSERT_GE(frames_until_state(normal, 60), 0);
    // The recoil must not be left behind as a negative movespeed, which would send him backwards
    // once he walks again.
    EXPECT_GE(player().movespeed, 0);
}

TEST_F(Carry, keeps_nobody_on_the_ground_whom_a_mushroom_throws_up) {
    enter(hall(40, 14));
    seize();
    const double floor = player().y;
    place<obj_mushroom>(0);
    // The height is measured from where he stood, and 150 pixels up within 30 frames is proof that
    // the mushroom threw him.
    EXPECT_GE(frames_until([&] { return player().y < floor - 150; }, 30), 0);
    EXPECT_EQ(state(), grab);
}

TEST_F(Carry, ends_when_its_load_is_gone) {
    enter(hall(30, 7));
    // One speed for hauling and one for swinging, as both must notice the loss. The second round
    // also needs the first to have ended in normal.
    for (const double speed : {8.0, 12.0}) {
        dummy& enemy = seize(speed);
        frames(3);
        instance_destroy(enemy);
        frames(2);
        EXPECT_EQ(state(), normal);
    }
}

TEST_F(Carry, a_swing_slows_down_into_a_walk) {
    enter(hall(90, 7));
    seize(11.3);
    // 11.3 is just above the limit of 10, so it begins as a swing. The wait yields -1 if the walk
    // never comes, so asking for at least 30 rules out both a swing that ends too soon and one
    // that never does.
    EXPECT_GE(frames_until([&] { return player().sprite_index == player().spr_haulingidle; }, 60), 30);
    EXPECT_EQ(state(), grab);
    hold(left);
    frames(3);
    EXPECT_LT(player().hsp, 0);
}

TEST_F(Carry, junk_flies_through_blocks_and_can_be_taken_again) {
    enter(hall(60, 7, "obj_destroyable 480,160\nobj_destroyable 480,192\nobj_destroyable 480,224\n"));
    obj_junk& junk = seize<obj_junk>();
    // Twelve frames give the junk time to be lifted to its resting place, 60 pixels above the
    // player. A throw before that would start from another height.
    frames(12);
    EXPECT_EQ(junk.x, player().x);
    EXPECT_EQ(junk.y, player().y - 60);
    tap(slap);
    ASSERT_GE(frames_until([&] { return junk.thrown; }, 3), 0);
    EXPECT_EQ(junk.hsp, 15);
    ASSERT_GE(frames_until([&] { return !junk.thrown; }, 90), 0);
    EXPECT_GT(junk.x, 480);
    // Getting past x 480 is not enough: at least one of the three blocks must have been broken on
    // the way.
    EXPECT_LT(instance_number<obj_destroyable>(), 3);
    frames(1);
    EXPECT_EQ(junk.hsp, 0);

    // The player is set down 70 pixels short of the junk while his throw is still running out. The
    // copy in x is there to check that he has not drifted back out of reach when it ends.
    const double x = player().x = junk.x - 70;
    ASSERT_GE(frames_until_state(normal, 200), 0);
    ASSERT_GE(player().x, x);
    tap(slap);
    EXPECT_GE(frames_until_state(grab, 20), 0);
    // Set while the junk is still held: it does not free it by itself, but once down has dropped
    // it, the last dash here must fail to take it.
    junk.unpickable = true;
    hold(down);
    frames(2);
    release(down);
    EXPECT_FALSE(junk.grabbed);
    ASSERT_GE(frames_until_state(normal, 200), 0);
    player().x = junk.x - 70;
    tap(slap);
    // The wait gives -1 for a state that never comes, so a result below zero is the success.
    EXPECT_LT(frames_until_state(grab, 30), 0);
}

TEST_F(Carry, junk_flies_through_a_wall_of_blocks_from_anywhere) {
    for (const double x : {500, 630}) {  // from close by, it is still rising into another row
        SCOPED_TRACE(x);
        enter(hall(60, 9, "obj_destroyable 704,224\nobj_destroyable 704,256\nobj_destroyable 704,288\n"));
        obj_junk& junk = seize<obj_junk>();
        frames(12);
        // He is moved after the junk has been lifted, so the distance to the wall at 704 is exact:
        // 204 pixels from 500 and 74 from 630.
        player().x = x;
        tap(slap);
        ASSERT_GE(frames_until([&] { return junk.thrown; }, 3), 0);
        ASSERT_GE(frames_until([&] { return !junk.thrown; }, 90), 0);
        EXPECT_GT(junk.x, 704);
    }
}

TEST_F(Carry, a_bouncing_plank_ends_the_piledriver) {
    enter(hall(40, 14, "obj_bounceplank 640,416 scale 6,1"));
    seize();
    frames(5);
    hold(jump);
    frames(10);
    hold(down);
    tap(slap);
    ASSERT_EQ(state(), piledriver);
    // Put above the plank by hand, in the middle of the drive, so the landing does not depend on
    // how far the jump carried him.
    player().x = 700;
    player().y = 300;
    EXPECT_GE(frames_until([&] { return player().sprite_index == player().spr_piledriverland; }, 60), 0);
    // The state is written out in full because plain jump is the key in these tests.
    EXPECT_GE(frames_until_state(actor_state::jump, 60), 0);
}

TEST_F(Carry, junk_comes_back_from_where_nobody_can_fetch_it) {
    enter(hall(40, 9, "obj_junk 480,272\nobj_boilingsauce 960,256 scale 3,2"));
    // One instance serves both rounds: it is brought back to the 480 it was placed at, not
    // replaced, so the reference stays good.
    auto& junk = *first<obj_junk>();
    for (const double x : {1008.0, -40.0}) {  // in the sauce; out through a doorway
        junk.x = x;
        frames(60);
        EXPECT_EQ(junk.x, 480);
        EXPECT_TRUE(junk.grounded);
    }
}

TEST_F(Carry, junk_thrown_up_a_hill_still_hits) {
    enter(R"(
        ##############################
        #                            #
        #                            #
        #                            #
        #             /###############
        #            /################
        #    A      /#################
        ##############################)");
    obj_junk& junk = seize<obj_junk>();
    tap(slap);
    ASSERT_GE(frames_until([&] { return junk.thrown; }, 3), 0);
    ASSERT_GE(frames_until([&] { return junk.grounded; }, 60), 0);
    // Grounded together with a negative vsp means that it touched the slope while still rising.
    // That touch must not count as the end of the flight, which the next frame checks.
    ASSERT_LT(junk.vsp, 0) << "it has met the slope on its way up";
    frames(1);
    EXPECT_TRUE(junk.thrown);
    EXPECT_GE(frames_until([&] { return !junk.thrown; }, 90), 0);
}

TEST_F(Carry, junk_hits_whoever_stands_close) {
    // From right on top of the player to just in front of him: the junk starts at his own place
    // and must not skip what stands there.
    for (const double ahead : {0, 10, 40}) {
        SCOPED_TRACE(ahead);
        enter(hall(60, 7));
        seize<obj_junk>();
        frames(12);
        // The hit destroys the slime, so it is held by a Ref, which turns false when its instance
        // is gone. A plain reference would dangle.
        const Ref<Instance> enemy(
            instance_create(player().x + ahead, player().y, find_kind("obj_cheeseslime")));
        tap(slap);
        frames(5);
        EXPECT_FALSE(enemy);
    }
}

TEST_F(Carry, junk_knocks_an_elite_away_from_who_threw_it) {
    for (const double facing : {1, -1}) {
        SCOPED_TRACE(facing);
        enter(hall(60, 7));
        player().x = 900;
        player().xscale = facing;
        // Laid out by hand because seize puts its load on the right, and this test needs it on the
        // side he faces.
        obj_junk& junk = instance_create<obj_junk>(player().x + 60 * facing, player().y);
        tap(slap);
        ASSERT_GE(frames_until([&] { return junk.grabbed; }, 30), 0);
        frames(12);
        auto& elite = static_cast<obj_baddie&>(
            instance_create(player().x + 250 * facing, player().y, find_kind("obj_cheeseslime")));
        elite.elite = true;
        // These two fields let the slime outlive the hit, so that its state and speed can still be
        // read.
        elite.elitehit = 1;
        tap(slap);
        ASSERT_GE(frames_until([&] { return elite.state == stun; }, 40), 0);
        // Multiplied by the facing, a speed away from the thrower is positive on both sides.
        EXPECT_GT(elite.hsp * facing, 0);
    }
}

TEST_F(Carry, junk_is_thrown_up_and_out_of_the_piledriver) {
    enter(hall(40, 14));
    obj_junk& up_thrown = seize<obj_junk>();
    hold(up);
    tap(slap);
    release(up);
    frames(2);
    EXPECT_LT(up_thrown.vsp, -20);
    EXPECT_EQ(up_thrown.hsp, 0);
    instance_destroy(up_thrown);
    ASSERT_GE(frames_until_state(normal, 200), 0);

    obj_junk& driven = seize<obj_junk>();
    hold(jump);
    frames(8);
    hold(down);
    // Junk goes into the piledriver on down alone while in the air; no slap is pressed here.
    ASSERT_GE(frames_until_state(piledriver, 5), 0);
    release(down);
    ASSERT_GE(frames_until([&] { return driven.thrown; }, 90), 0);
    EXPECT_LT(driven.vsp, -8);
    ASSERT_GE(frames_until_state(actor_state::jump, 60), 0);
    frames(1);
    EXPECT_EQ(player().sprite_index, player().spr_machfreefall) << "it slams down once";
    EXPECT_GE(frames_until_state(normal, 200), 0);
}

// An uppercut and a throw to the left have a negative speed: it must not outlast them.
TEST_F(Carry, goes_where_the_keys_say_after_moves_to_the_left) {
    enter(hall(60, 12));
    player().x = 1200;
    // The junk lies at 1000. He runs left until he is below 1050, which leaves the uppercut to
    // reach it.
    place<obj_junk>(-200);
    hold(left);
    hold(attack);
    ASSERT_GE(frames_until([&] { return player().x < 1050; }, 60), 0);
    hold(up);
    tap(slap);
    release(up);
    release(attack);
    ASSERT_GE(frames_until_state(grab, 20), 0);
    double x = player().x;
    frames(8);
    // Left is still held, so eight frames must take him more than 20 pixels that way. A negative
    // speed kept from the uppercut would be turned round by his facing and carry him right.
    EXPECT_LT(player().x, x - 20);

    ASSERT_GE(frames_until([&] { return player().grounded; }, 60), 0);
    hold(jump);
    frames(8);
    hold(down);
    tap(slap);
    ASSERT_EQ(state(), piledriver);
    x = player().x;
    frames(8);
    EXPECT_LT(player().x, x - 20);
}

TEST_F(Carry, a_television_ends_a_run) {
    for (const bool fast : {false, true}) {
        SCOPED_TRACE(fast);
        enter(hall(60, 7, "obj_breakabletv 640,208\n"));
        hold(attack);
        hold(right);
        if (fast) {
            frames(2);
            // Written after two frames so that the run has started. The same television then ends
            // a run at 13 in a bump and a slower one in a finishingblow.
            player().movespeed = 13;
        }
        ASSERT_GE(frames_until([] { return !instance_exists<obj_breakabletv>(); }, 200), 0);
        EXPECT_EQ(state(), fast ? actor_state::bump : finishingblow);
        release(attack);
        release(right);
        EXPECT_GE(frames_until_state(normal, 200), 0);
    }
}

TEST_F(Carry, two_players_throw_junk_at_once) {
    enter(hall(60, 9));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.x = player().x + 600;
    partner.y = double(player().y);
    partner.state = normal;
    // Both holds are set up directly, so the two throws start in the same frame at image_index 0.
    // Each junk names its own holder in playerid, and neither throw may use up or miss the
    // other's.
    with<obj_player>([](obj_player& player) {
        auto& junk = instance_create<obj_junk>(player.x + 60, player.y);
        junk.playerid = player;
        junk.grabbed = true;
        player.state = finishingblow;
        player.image_index = 0;
    });
    frames(10);
    with<obj_junk>([](const obj_junk& junk) { EXPECT_TRUE(junk.thrown) << junk.x; });
}

}  // namespace

/*
 * These tests put the player into the cheese forms and check how they move, by stepping the game
 * frame by frame in small rooms. Each test enters a room, sets up state and position by hand or
 * lets a room object do it, holds or taps keys, and then waits for a state. A wait gives the
 * number of frames it took, or -1 if the time ran out, so a result of 0 or more means that the
 * state came in time. Upward speed is negative.
 */
#include "game/player/player_sprites.h"
#include "game/transformations/forms.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::cheeseball, actor_state::cheesepep, actor_state::cheesepepjump,
    actor_state::cheesepepstick, actor_state::cheesepepstickside, actor_state::cheesepepstickup,
    actor_state::knightpep;

namespace {

struct Cheese : Play {
    // Sets the sprite along with the state, because the state is entered here without the blob
    // that brings it about in play.
    void cover_with_cheese() {
        player().state = cheesepep;
        player().sprite_index = player().spr_cheesepepidle;
    }
};

TEST_F(Cheese, falls_from_its_maker_once_in_a_round) {
    enter(hall(40, 14, "obj_cheesemaker 400,434"));
    int blobs = 0;
    for (int frame = 0; frame < 180; ++frame) {
        frames(1);
        // A blob counts on the frame in which it is exactly at 375, so the sum over all frames is
        // the number of blobs and not of the frames they exist. Four in 180 frames is about one in
        // 45.
        with<obj_cheeseblob>([&](const obj_cheeseblob& blob) { blobs += blob.y == 370 + 5; });
    }
    EXPECT_EQ(blobs, 4);
    player().x = 432;
    EXPECT_GE(frames_until_state(cheesepep, 120), 0);
}

TEST_F(Cheese, jumps_only_after_winding_up_and_keeps_little_of_a_jump_that_is_let_go) {
    enter(hall(40, 14));
    cover_with_cheese();
    tap(jump);
    frames(40);
    EXPECT_EQ(state(), cheesepep) << "not after a mere tap";
    hold(jump);
    // More than 8 frames must pass before the jump, which also rules out the -1 of a jump that
    // doesn't come.
    EXPECT_GT(frames_until_state(cheesepepjump, 60), 8);
    frames(5);
    release(jump);
    frames(3);
    EXPECT_GT(player().vsp, -2);
}

TEST_F(Cheese, leaps_once_below_a_low_ceiling) {
    enter(hall(40, 2));
    cover_with_cheese();
    hold(jump);
    ASSERT_GE(frames_until_state(cheesepepjump, 60), 0);
    frames(2);
    // Jump is still held here. A jump that started over under the ceiling would have set the
    // animation back, and the index would not be past 1 after two frames.
    EXPECT_GT(player().image_index, 1) << "it began anew";
}

TEST_F(Cheese, climbs_a_shaft_from_wall_to_wall) {
    enter(R"(
        #####
        #   #
        #   #
        #   #
        #   #
        #   #
        #   #
        #   #
        #   #
        #   #
        #A  #
        #####)");
    cover_with_cheese();
    hold(right);
    hold(jump);
    ASSERT_GE(frames_until_state(cheesepepstick, 120), 0);
    // He sticks to the right wall first, so the first leap goes left. Jump stays held for the
    // whole climb, and just the direction changes from wall to wall.
    Key away = left;
    release(right);
    // The waits inside are not checked, so a missed wall costs one of the 12 tries, and the height
    // after the loop decides.
    for (int jumps = 0; jumps < 12 && height() < 200; ++jumps) {
        hold(away);
        frames_until_state(cheesepepjump, 60);
        frames_until_state(cheesepepstick, 60);
        release(away);
        away = away == left ? right : left;
    }
    EXPECT_GE(height(), 200);
}

TEST_F(Cheese, jumps_off_a_wall_at_its_foot_too) {
    enter(hall(20, 14));
    player().x = 600;
    player().state = cheeseball;
    hold(right);
    hold(jump);
    // The ball reaches the right wall while it still rolls on the floor, so the leap has to work
    // without any height gained before.
    ASSERT_GE(frames_until_state(cheesepepstick, 120), 0);
    frames(2);
    EXPECT_LT(player().vsp, -8);
}

TEST_F(Cheese, lands_facing_where_it_flew) {
    enter(hall(40, 14));
    cover_with_cheese();
    player().x = 600;
    hold(jump);
    ASSERT_GE(frames_until_state(cheesepepjump, 60), 0);
    hold(left);
    frames(20);
    release(jump);
    ASSERT_GE(frames_until([&] { return state() == cheesepep; }, 120), 0);
    // Taken before left is let go. If he landed facing right, the next two frames could carry him
    // to a greater x.
    const double x = player().x;
    release(left);
    frames(2);
    EXPECT_LE(player().x, x);
}

TEST_F(Cheese, a_rolling_ball_takes_players_along_until_a_wall_splits_it) {
    enter(hall(60, 14));
    auto& ball = instance_create<obj_cheeseball>(600, 434);
    ball.image_xscale = -1;
    player().x = 450;
    ASSERT_GE(frames_until_state(cheeseball, 60), 0);
    // The ball that was rolling is gone as an object, for the player is the ball now.
    EXPECT_EQ(instance_number<obj_cheeseball>(), 0);
    hold(right);
    frames(25);
    EXPECT_EQ(player().hsp, -12) << "faster and faster, and nobody steers";
    ASSERT_GE(frames_until_state(cheesepepjump, 60), 0);
    EXPECT_LT(player().x, 60);
}

TEST_F(Cheese, the_ball_breaks_also_a_block_that_it_has_just_reached) {
    enter(hall(40, 14, "obj_destroyable 640,448"));
    player().state = cheeseball;
    player().movespeed = 12;
    // Moves him by the gap between his right edge and 639, one pixel short of the block at 640.
    // With an edge at 620 he would move by 19. That way the test doesn't depend on how wide his
    // mask is.
    player().x += 639 - player().bbox_right();
    frames(10);
    EXPECT_EQ(state(), cheeseball);
    EXPECT_GT(player().x, 680);
}

TEST_F(Cheese, a_knight_breaks_the_ball) {
    enter(hall(60, 14));
    player().x = 600;
    player().state = knightpep;
    instance_create<obj_cheeseball>(600, 434);
    // Both are at 600, so they meet at once, and the knight has to keep his state while the ball
    // goes.
    frames(2);
    EXPECT_EQ(state(), knightpep);
    EXPECT_EQ(instance_number<obj_cheeseball>(), 0);
}

TEST_F(Cheese, the_ball_jumps_off_a_hills_top_and_bounces_once) {
    enter(R"(
        ############################################################
        #                                                          #
        #                                                          #
        #                                                          #
        #                                                          #
        #                                                          #
        #                 /####                                    #
        #                /#####                                    #
        #  A            /######                                    #
        ############################################################)");
    player().state = cheeseball;
    player().movespeed = 8;
    double jumps = 0;
    for (int frame = 0; frame < 130; ++frame) {
        const double vsp = player().vsp;
        frames(1);
        // Counts a jump where the speed turns from about level or falling to clearly upward within
        // one frame. From 0 to -5 counts, from -6 to -5 doesn't.
        jumps += vsp > -1 && player().vsp < -4;
        if (jumps == 1) {
            // The slope ends at the right edge of column 18, which is 19 * 32 = 608, so the first
            // jump must come beyond 596.
            EXPECT_GT(player().x, 19 * 32 - 12) << "not off the slopes below";
        }
    }
    EXPECT_EQ(jumps, 2);
}

TEST_F(Cheese, crawls_round_corners) {
    enter(hall(40, 14, "obj_solid 640,224 scale 4,4"));
    player().x = 700;
    player().y = 336;
    // The state is set directly, so the mask and the stickdir that go with hanging below the block
    // are set with it.
    player().mask_index = spr_crouchmask;
    player().stickdir = -1;
    player().state = cheesepepstickup;
    hold(right);
    ASSERT_GE(frames_until_state(cheesepepstickside, 60), 0) << "at the end of the ceiling";
    release(right);
    hold(up);
    ASSERT_GE(frames_until_state(cheesepep, 90), 0) << "on top";
    release(up);
    // With no key held he must stay up there: the top of the block is at 224, and he would be
    // lower than 190 if he had slipped off.
    frames(30);
    EXPECT_LT(player().y, 190);
}

}  // namespace

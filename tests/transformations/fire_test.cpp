/*
 * These tests cover the two ways in which the player burns, at the mouth and at the trousers. The
 * first is set up by the fixture and checked for its dash, its bounce off blocks and the milk that
 * ends it. The second begins with a call that throws him up or with sauce in the room, and goes
 * through flight and slide back to normal.
 */
#include "game/transformations/fire.h"

#include "game/level_objects/blocks.h"
#include "game/level_objects/ice.h"
#include "game/player/player_sprites.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::fireass, actor_state::firemouth, actor_state::normal;

namespace {

struct Fire : Play {
    void breathe_fire_at(double x) {
        player().x = x;
        player().state = firemouth;
        player().sprite_index = player().spr_firemouth;
    }
};

TEST_F(Fire, at_the_mouth_smashes_what_it_touches_and_bounces) {
    for (const char* block : {"obj_destroyable", "obj_iceblock_breakable", "obj_tntblock"}) {
        enter(hall(40, 14, block + std::string(" 640,416")));
        breathe_fire_at(560);
        hold(right);
        EXPECT_GE(frames_until([&] { return !first(find_kind(block)); }, 60), 0) << block;
        // The wait stops in the very frame in which the block is gone, so the bounce has to come
        // with the break and not later.
        EXPECT_LE(player().vsp, -5) << block;
    }
}

TEST_F(Fire, at_the_mouth_dashes_level_once_a_jump) {
    enter(hall(60, 14));
    breathe_fire_at(200);
    hold(jump);
    frames(20);
    release(jump);
    // Both rounds belong to one flight: the first tap must start a dash, the second must not.
    for (const bool works : {true, false}) {
        const double y = player().y;
        tap(slap);
        EXPECT_EQ(player().sprite_index == spr_player_firemouthdash, works);
        frames(10);
        // In a dash the height must stay exactly the same for ten frames. Without one, gravity has
        // to have changed it.
        EXPECT_EQ(player().y == y, works);
        // The first dash has to be over before the next tap, or its sprite would still be there
        // and look like a second dash.
        frames_until([&] { return player().sprite_index != spr_player_firemouthdash; }, 60);
    }
}

TEST_F(Fire, at_the_mouth_jumps_off_a_hill_that_it_has_dashed_into) {
    enter(R"(
        ########################################
        #                                      #
        #                                      #
        #                                      #
        #                                      #
        #                                      #
        #                                      #
        #                 /####                #
        #                /#####                #
        # A             /######                #
        ########################################)");
    breathe_fire_at(400);
    hold(right);
    tap(jump);
    frames(2);
    tap(slap);
    // The dash goes from 400 into the slope that begins at column 16, x 512, and he must count as
    // standing there for the jump to work.
    ASSERT_GE(frames_until([&] { return player().grounded; }, 60), 0);
    frames(2);
    hold(jump);
    frames(4);
    EXPECT_LT(player().vsp, -10);
}

TEST_F(Fire, at_the_mouth_is_put_out_with_milk_by_who_runs_into_it) {
    enter(hall(60, 14, "obj_freemilk 640,434"));
    breathe_fire_at(640);
    // He stands in the milk from the start, and that alone must not put him out. It takes the
    // movement to the right that follows.
    frames(30);
    EXPECT_EQ(player().state, firemouth) << "it stands there";
    hold(right);
    ASSERT_GE(frames_until_state(normal, 120), 0);
}

TEST_F(Fire, at_the_trousers_ends_in_a_slide) {
    enter(hall(60, 14));
    set_trousers_on_fire(player(), -20);
    hold(right);
    ASSERT_GE(frames_until([&] { return player().sprite_index == player().spr_fireassground; }), 0);
    EXPECT_GT(player().x, 300) << "it steers";
    ASSERT_GE(frames_until_state(normal, 60), 0);
    // Hurt lasts on for about 60 frames after he is back to normal.
    EXPECT_NEAR(frames_until([&] { return !player().hurted; }), 60, 1);
}

TEST_F(Fire, at_the_trousers_lets_go_of_who_has_crawled_into_it_below_a_lid) {
    enter(R"(
        ############
        #          #
        #          #
        #     ######
        #A    SSSS##
        ############
        things
        S obj_boilingsauce joined)");
    // Below the lid there is one free cell of height, so he has to crouch before he can go in.
    // Down stays held to the end.
    hold(down);
    frames(20);
    hold(right);
    ASSERT_GE(frames_until_state(fireass, 120), 0);
    frames(60);
    release(right);
    hold(left);
    // The sauce begins at column 6, x 192, so at less than 160 he is more than a cell clear of it
    // and out from under the lid.
    EXPECT_GE(frames_until([&] { return player().x < 160; }, 120), 0);
}

}  // namespace

/*
 * Plays short scenes in a walled hall, or on a small ledge, to check how the player crawls, hops,
 * slides and dives while it is low. A test enters a room, holds or taps keys, lets frames pass and
 * then reads state, speed, sprite or height. Held keys stay down until release(), so the order of
 * holds and releases is part of a scene. slide_at() skips the way into a slide by setting the
 * player's fields, and is called after enter_hall() has set up the room.
 */
#include "game/combat/projectiles.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::crouch, actor_state::crouchjump, actor_state::crouchslide, actor_state::mach2,
    actor_state::normal;

namespace {

struct Crouching : Play {
    void enter_hall(const std::string& things = "") { enter(hall(28, 5, things)); }
    void slide_at(double speed) {
        player().state = crouchslide;
        // A slide and a dive share the state crouchslide; the tests below tell them apart by the
        // sprite.
        player().sprite_index = player().spr_crouchslip;
        player().movespeed = speed;
    }
};

TEST_F(Crouching, crawls_through_a_gap_and_stands_up_behind_it) {
    enter_hall("obj_solid 160,32 scale 5,4");  // a cell is left below
    hold(down);
    hold(right);
    // The block covers x from 160 to 320, so past 200 the player is well under it and cannot stand
    // up when down is let go.
    frames_until([&] { return player().x > 200; });
    release(down);
    frames(10);
    EXPECT_EQ(state(), crouch);
    EXPECT_EQ(player().hsp, 4);
    tap(jump);
    frames(1);
    EXPECT_EQ(state(), crouch) << "there is no room to jump";

    ASSERT_GE(frames_until_state(normal, 60), 0);
    EXPECT_GT(player().x, 320);
}

TEST_F(Crouching, stays_low_in_a_gap_whatever_the_player_does_there) {
    enter_hall("obj_solid 160,32 scale 5,4");
    player().character = V;
    hold(down);
    hold(right);
    frames_until([&] { return player().x > 200; });
    hold(slap);  // it draws its revolver
    for (int frame = 0; frame < 20; ++frame) {
        frames(1);
        // 32 pixels is the height of the gap. One taller frame would already put the player into
        // the block, so each frame is checked.
        ASSERT_LE(player().bbox().height(), 32) << "frame " << frame;
    }
    release(slap);
    release(down);
    EXPECT_GE(frames_until_state(crouch, 60), 0);
}

TEST_F(Crouching, brakes_a_walker_in_its_second_frame) {
    enter_hall();
    hold(right);
    frames_until([&] { return player().movespeed == 7.5; });
    hold(down);
    frames(1);
    ASSERT_EQ(state(), crouch);
    frames(1);
    // One more walking step of 0.5 on top of 7.5 makes 8; the crawling speed of 4 shows a frame
    // later.
    EXPECT_EQ(player().hsp, 8);
    frames(1);
    EXPECT_EQ(player().hsp, 4);
}

TEST_F(Crouching, crawls_off_a_ledge_and_lands_low) {
    enter(R"(
        ##########
        #        #
        #A       #
        ####     #
        #        #
        #        #
        ##########)");
    hold(down);
    hold(right);
    ASSERT_GE(frames_until_state(crouchjump), 0);
    frames(1);
    EXPECT_EQ(player().sprite_index, player().spr_crouchfall);
    ASSERT_GE(frames_until_state(crouch, 60), 0);
    EXPECT_EQ(height(), 0);
}

TEST_F(Crouching, hops_lower_when_jump_is_let_go) {
    const auto highest = [&](int frames_held) {
        enter_hall();
        hold(down);
        frames(3);
        hold(jump);
        double top = 0;
        for (int frame = 0; frame < 60; ++frame) {
            // Let go before the frame is played: with 4, frames 0 to 3 see the key down and frame
            // 4 sees it up.
            if (frame == frames_held) release(jump);
            frames(1);
            top = std::max(top, height());
        }
        EXPECT_EQ(state(), crouch);
        release(down);
        return top;
    };
    const double full = highest(50), cut = highest(4);
    EXPECT_GT(full, 55);
    EXPECT_LT(full, 70);
    EXPECT_LT(cut, 0.8 * full);
    EXPECT_GT(cut, 0.3 * full);
}

TEST_F(Crouching, slides_until_it_is_slow) {
    enter_hall();
    slide_at(9);
    const int slide = frames_until_state(crouch, 60);
    EXPECT_NEAR(slide, 20, 1);

    // Two cells high, it stands on the floor at y = 192. The limit of 15 frames is below the 20
    // that even the slower slide above lasts, so it must be the wall that ends this one.
    enter_hall("obj_solid 200,128 scale 1,2");
    slide_at(12);
    ASSERT_GE(frames_until_state(crouch, 15), 0) << "a wall ends it at once";
}

TEST_F(Crouching, dives_out_of_a_slide_into_the_next) {
    enter_hall();
    slide_at(12);
    hold(jump);
    frames(1);
    EXPECT_EQ(player().sprite_index, spr_player_jumpdive1);
    frames(20);
    EXPECT_EQ(state(), crouchslide);
    EXPECT_GT(height(), 60);
    const double speed = player().movespeed;
    ASSERT_GE(frames_until([&] { return player().grounded; }, 60), 0);
    EXPECT_EQ(player().movespeed, speed) << "nothing slows it down in the air";
    frames(1);
    EXPECT_EQ(state(), crouchslide);
    EXPECT_EQ(player().sprite_index, player().spr_crouchslip);

    hold(attack);
    frames(1);
    EXPECT_EQ(state(), mach2);
}

TEST_F(Crouching, drops_its_dynamite_at_its_feet) {
    enter_hall();
    player().character = V;
    hold(down);
    hold(right);
    frames(3);
    tap(shoot);
    ASSERT_TRUE(player().dynamite_inst);
    EXPECT_EQ(first<obj_dynamite>()->movespeed, 0);
    EXPECT_EQ(state(), actor_state::dynamite);
}

}  // namespace

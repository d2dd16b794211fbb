/*
 * Plays the barrel with held keys in small halls and watches the state, direction and speed of the
 * player. The first test gets into the barrel by falling onto one; the others set the state by
 * hand, some through roll, which leaves the barrel rolling with no key held. The waits are limited
 * in frames, so a change that never comes ends the test.
 */
#include "game/level_objects/blocks.h"
#include "game/progression/bonuses.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::barrel, actor_state::barrelclimbwall, actor_state::barreljump, actor_state::barrelslide,
    actor_state::bump, actor_state::normal;

namespace {

struct Barrel : Play {
    void roll(Key way) {
        enter(hall(80, 14));
        player().state = barrel;
        // Far enough from both ends to roll either way.
        player().x = 1200;
        hold(way);
        frames(30);
        release(way);
    }
};

TEST_F(Barrel, is_entered_from_above_and_broken_on_a_spike) {
    enter(hall(60, 14, "obj_barrel 400,434\nobj_spike 1000,448"));
    player().x = 300;
    hold(right);
    frames(60);
    EXPECT_EQ(state(), normal) << "not from the side";
    release(right);
    frames(10);
    // He has just walked past this place on the ground. Now he is put above the barrel to fall
    // into it.
    player().x = 400;
    player().y = 300;
    ASSERT_GE(frames_until_state(barrel, 60), 0);
    hold(right);
    ASSERT_GE(frames_until_state(bump, 200), 0);
    ASSERT_GE(frames_until_state(normal, 100), 0);
}

TEST_F(Barrel, lying_down_smashes_blocks_and_comes_back_from_walls) {
    enter(hall(40, 14, "obj_destroyable 800,448"));
    player().state = barrel;
    player().x = 500;
    hold(right);
    hold(attack);
    ASSERT_GE(frames_until_state(barrelslide, 5), 0);
    // Beyond 900 he has passed the block at 800, so it must have been smashed on the way.
    ASSERT_GE(frames_until([&] { return player().x > 900; }, 120), 0);
    EXPECT_EQ(instance_number<obj_destroyable>(), 0);
    ASSERT_GE(frames_until([&] { return player().hsp < 0; }, 120), 0);
    release(attack);
    EXPECT_GE(frames_until_state(barrel, 20), 0);
}

TEST_F(Barrel, turns_round_with_a_jump) {
    for (const Key way : {left, right}) {
        const Key back = way == left ? right : left;
        roll(way);
        hold(back);
        frames(1);
        EXPECT_EQ(player().xscale, way == right ? 1 : -1) << "on the ground it has to slow down first";
        // The direction held is still the new one; the jump alone makes the turn happen at once.
        hold(jump);
        frames(1);
        EXPECT_EQ(player().xscale, way == right ? -1 : 1);
        release(jump);
        release(back);
    }
}

TEST_F(Barrel, bounces_off_spikes_also_when_it_rolls_backwards) {
    enter(hall(60, 14, "obj_spike 1000,448"));
    player().state = barrel;
    player().x = 700;
    hold(right);
    // Close before the spike and still rolling to the right. The jump turns him to the left while
    // his speed carries him on, so he meets the spike with his back.
    ASSERT_GE(frames_until([&] { return player().x >= 928; }), 0);
    release(right);
    hold(left);
    tap(jump);
    ASSERT_GE(frames_until_state(bump, 20), 0);
    EXPECT_LT(player().hsp, 0);
}

TEST_F(Barrel, shoots_up_a_wall_behind_a_slope) {
    // The slope leads the barrel from the floor into the wall, where its speed turns into
    // climbing.
    enter(R"(
        ########################################
        #                                   ####
        #                                   ####
        #                                   ####
        #                                   ####
        #                                   ####
        #                                   ####
        #                                  /####
        #  A                              /#####
        ########################################)");
    player().state = barrel;
    hold(right);
    hold(attack);
    ASSERT_GE(frames_until_state(barrelclimbwall, 200), 0);
    EXPECT_GE(frames_until([&] { return height() > 150; }, 60), 0);
    ASSERT_GE(frames_until_state(barrelslide, 120), 0);
    EXPECT_GE(frames_until([&] { return player().hsp < 0; }, 5), 0) << "away from the wall";
}

TEST_F(Barrel, whoever_is_cured_goes_on_the_same_way) {
    for (const Key way : {left, right}) {
        roll(way);
        // The priest appears right where the player is, so the cure comes in the next frame, while
        // the barrel still has its speed.
        instance_create<obj_priest>(player().x, player().y);
        frames(1);
        ASSERT_EQ(state(), normal);
        EXPECT_EQ(player().xscale, way == right ? 1 : -1);
        EXPECT_GT(player().movespeed, 6);
    }
}

}  // namespace

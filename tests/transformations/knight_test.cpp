/*
 * These tests check the player as a knight: how sword and lightning make him one, how he walks,
 * slides down slopes and jumps, and what he keeps through hits and explosions. Some begin at the
 * stone with a grab and go through the whole change, others use the fixture to start as a finished
 * knight. With two players, each has to get his own sword and his own lightning.
 */
#include "game/common/global.h"
#include "game/enemies/framework/explosives.h"
#include "game/player/player_sprites.h"
#include "game/transformations/forms.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::grabdash, actor_state::hitstop, actor_state::knightpep, actor_state::knightpepbump,
    actor_state::knightpepslopes, actor_state::normal;

namespace {

struct Knight : Play {
    // Skips the stone and the lightning, and sets the idle sprite so that he isn't taken to be in
    // the middle of the change.
    void dub() {
        player().state = knightpep;
        player().sprite_index = player().spr_knightpepidle;
    }
};

TEST_F(Knight, is_struck_by_lightning_and_can_walk_then) {
    enter(hall(40, 14, "obj_swordstone 300,434\nobj_superspring 900,434"));
    player().x = 300;
    player().state = grabdash;
    ASSERT_GE(frames_until_state(knightpep, 5), 0);
    hold(right);
    const int struck =
        frames_until([&] { return player().sprite_index == player().spr_knightpepthunder; }, 90);
    ASSERT_GE(struck, 0);
    // Right has been held since he took the sword, so an exact 300 shows that he can't move until
    // he is struck.
    EXPECT_EQ(player().x, 300) << "not yet";
    frames(4);
    EXPECT_EQ(instance_number<obj_thunder>(), 0);
    EXPECT_EQ(first<obj_swordstone>()->sprite_index, spr_swordstonetaken);
    EXPECT_GE(frames_until([&] { return player().x > 500; }, 150), 0);
    EXPECT_GE(frames_until([&] { return player().state != knightpep; }, 150), 0) << "off the spring";
    // The stone shows its sword again within a few frames after he has stopped being a knight.
    EXPECT_GE(frames_until([&] { return first<obj_swordstone>()->sprite_index == spr_swordstone; }, 5), 0);
}

TEST_F(Knight, there_is_a_sword_for_each_player) {
    enter(hall(40, 14, "obj_swordstone 300,434"));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    // The first player is a knight already and stands aside, so the stone must still serve the
    // partner while somebody has a sword.
    dub();
    player().x = 600;
    partner.state = normal;
    partner.x = 300;
    partner.y = double(player().y);
    frames(5);
    partner.state = grabdash;
    EXPECT_GE(frames_until([&] { return partner.state == knightpep; }, 5), 0);
}

TEST_F(Knight, lightning_only_startles_everybody_else) {
    // The two bolts are 800 apart, so at least one of them falls on nobody, and it has to
    // disappear as well.
    enter(hall(40, 14, "obj_thunder 100,300\nobj_thunder 900,300"));
    const auto is_struck = [&] { return player().sprite_index == player().spr_knightpepthunder; };
    ASSERT_GE(frames_until(is_struck, 60), 0);
    EXPECT_GE(frames_until([&] { return !is_struck(); }, 30), 0);
    frames(60);
    EXPECT_EQ(player().state, normal);
    EXPECT_EQ(instance_number<obj_thunder>(), 0) << "it doesn't fall for ever";
}

TEST_F(Knight, is_struck_also_where_his_partner_stands_beside_him) {
    enter(hall(40, 14, "obj_swordstone 300,434"));
    global.coop = true;
    auto& second = *first<obj_player2>();
    second.state = normal;
    frames(3);
    // Both stand on the same spot, so the lightning meets the two of them at once. It must still
    // strike the one who has just taken the sword.
    player().x = second.x = 300;
    player().y = second.y = 434;
    frames(1);
    // A lunge has to take the sword too, and not just the grab used in the other tests.
    second.state = actor_state::lungeattack;
    ASSERT_GE(frames_until([&] { return second.sprite_index == second.spr_knightpepstart; }, 10), 0);
    EXPECT_GE(frames_until([&] { return second.sprite_index == second.spr_knightpepthunder; }, 90), 0);
}

TEST_F(Knight, slides_down_slopes_whichever_way_he_walks_and_on_until_a_wall) {
    enter(R"(
        ####################################
        #                                  #
        #                                  #
        #              /#\                 #
        #             /###\                #
        #   A        /#####\               #
        ####################################)");
    dub();
    hold(right);
    ASSERT_GE(frames_until_state(knightpepslopes), 0);
    // Right is still held as he walks up the left slope, yet he must turn and slide down to the
    // left.
    EXPECT_EQ(player().xscale, -1);
    frames(10);
    release(right);
    ASSERT_GE(frames_until_state(knightpepbump), 0);
    // The slide goes on over the level floor as far as the left wall, and after the bump he is an
    // ordinary walking knight again.
    EXPECT_LT(player().x, 100);
    ASSERT_GE(frames_until_state(knightpep), 0);
}

TEST_F(Knight, stays_one_if_an_explosion_reaches_him_as_he_hits_somebody) {
    enter(hall(60, 14, "obj_cheeseslime 560,434"));
    player().state = knightpepslopes;
    player().movespeed = 10;
    ASSERT_GE(frames_until_state(hitstop, 60), 0);
    // The explosion comes during the short halt of the hit, which afterwards gives him back the
    // state he had. That has to be the slide, unchanged by the blast.
    instance_create<obj_bombexplosion>(player().x - 50, 434);
    frames(20);
    EXPECT_EQ(state(), knightpepslopes);
}

// There he slides against the wall, and can't walk up.
TEST_F(Knight, jumps_out_of_a_slopes_foot_at_a_wall) {
    enter(R"(
        ##########################
        #                        #
        #                        #
        #                        #
        #         A              #
        #   /#####################
        #  /######################
        # /#######################
        #/########################
        ##########################)");
    dub();
    hold(left);
    ASSERT_GE(frames_until([&] { return player().x < 60; }), 0);
    release(left);
    frames(60);
    // Sixty frames without a key must leave him at the foot, in column 1 beside the wall.
    EXPECT_LT(player().x, 60);
    tap(jump);
    // No direction is held, so the jump itself has to carry him up. The flat top begins at column
    // 5, x 160, and 250 is well onto it.
    EXPECT_GE(frames_until([&] { return player().x > 250; }, 120), 0);
}

}  // namespace

/*
 * Checks taunts, uppercuts and the best rank by putting the player or the globals into a chosen
 * condition and reading what changed. Many cases set the key fields themselves and call the script
 * directly, so no frame passes in between; others hold keys and let frames run, where the result
 * depends on movement. The loops reuse one player, so what a pass changes is set again at the
 * start of the next.
 */
#include "game/combat/attacks.h"

#include "game/common/global.h"
#include "game/progression/exit_gate.h"
#include "game/progression/level_end.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using enum actor_state;

TEST_F(Play, a_taunt_remembers_the_first_move_that_it_interrupts) {
    enter(hall(20, 9));
    player().state = mach3;
    player().sprite_index = player().spr_mach4;
    player().movespeed = 14;
    player().key_taunt2 = 1;
    scr_dotaunt(player());
    EXPECT_EQ(player().state, taunting);
    EXPECT_EQ(player().sprite_index, player().spr_taunt);

    // The second taunt starts from taunting at speed 0. If it were stored, the player would go
    // back into a taunt and stand still instead of running on at 14.
    player().movespeed = 0;
    scr_dotaunt(player());
    EXPECT_EQ(player().tauntstoredstate, mach3);
    EXPECT_EQ(player().tauntstoredsprite, player().spr_mach4);
    EXPECT_EQ(player().tauntstoredmovespeed, 14);
}

TEST_F(Play, only_a_taunt_grows_into_a_super_taunt) {
    enter(hall(20, 9));
    for (const bool taunt : {true, false}) {
        global.combotime = 60;
        player().supercharged = true;
        player().state = taunting;
        // Both passes are in the taunting state and differ only in the sprite, so the sprite has
        // to decide.
        player().sprite_index = taunt ? player().spr_taunt : player().spr_throw;
        hold(up);
        frames(3);
        // A super taunt uses up the charge; in the other pass it must be kept.
        EXPECT_EQ(player().supercharged, !taunt);
        EXPECT_EQ(super_taunts(player()), taunt);
    }
}

TEST_F(Play, taunts_at_the_exit_are_paid_ten_times_during_an_escape) {
    enter(hall(20, 9, "obj_exitgate 100,192"));
    const auto taunt_often = [&] {
        for (int taunts = 0; taunts < 12; ++taunts) {
            player().key_taunt2 = 1;
            // Renewed before each taunt so that the combo doesn't run out during the dozen.
            global.combotime = 60;
            scr_dotaunt(player());
        }
    };
    taunt_often();
    EXPECT_EQ(global.collect, 0);
    global.panic = true;
    taunt_often();
    // Twelve taunts but ten payments of 25. The dozen before the escape paid nothing and used up
    // none of the ten.
    EXPECT_EQ(global.collect, 250);
}

TEST_F(Play, an_uppercut_rises_without_losing_the_run) {
    enter(hall(20, 9));
    for (const bool grounded : {true, false}) {
        player().state = normal;
        player().grounded = grounded;
        player().hsp = -9;
        player().key_up = player().key_slap2 = 1;
        player().input_buffer_slap = 8;
        scr_uppercut(player());
        EXPECT_EQ(player().state, punch);
        EXPECT_EQ(player().vsp, grounded ? -14 : -10);
        // The speed across is taken over with its sign, so a run to the left stays -9. Only the
        // rise depends on the ground: -14 from it, -10 in the air.
        EXPECT_EQ(player().movespeed, -9);
    }
}

TEST_F(Play, nobody_dashes_off_after_an_uppercut_in_a_low_passage) {
    enter(hall(20, 2));
    hold(up);
    tap(Key::slap);
    ASSERT_EQ(state(), punch);
    release(up);
    // Here the timeout is the wanted result: -1 means that no grabdash came in 20 frames.
    EXPECT_EQ(frames_until_state(grabdash, 20), -1);
}

TEST_F(Play, a_punch_out_of_an_uppercut_goes_on_to_either_side) {
    for (const Key side : {left, right}) {
        SCOPED_TRACE(side);
        enter(hall(60, 9));
        player().x = 960;
        hold(side);
        hold(attack);
        frames(30);
        ASSERT_EQ(state(), mach2);
        for (const Key key : {up, Key::slap, shoot}) hold(key);
        frames(2);
        ASSERT_EQ(state(), punch);
        // Multiplying by the facing makes forward positive on both sides: -9 to the left gives 9.
        EXPECT_GT(player().hsp * player().xscale, 5);
        EXPECT_EQ(player().xscale, side == left ? -1 : 1);
        for (const Key key : {side, attack, up, Key::slap, shoot}) release(key);
    }
}

TEST_F(Play, the_best_rank_wants_everything) {
    global.lap = global.treasure = true;
    global.secretfound = 3;
    EXPECT_TRUE(scr_is_p_rank());
    // Each step changes one thing and keeps the rest, so the order matters: two secrets are too
    // few until the level has none.
    global.secretfound = 2;
    EXPECT_FALSE(scr_is_p_rank());
    global.leveltosave = "exit";  // has no secrets
    EXPECT_TRUE(scr_is_p_rank());
    global.combodropped = true;
    EXPECT_FALSE(scr_is_p_rank());
}

}  // namespace

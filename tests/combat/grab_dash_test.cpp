/*
 * Follows the grab dash from the key press to whatever ends it: the run, a slide, a climb, a bump,
 * a turn or plain standing. A test enters a hall with a few blocks or slopes, picks a character
 * and then counts frames or compares speeds. Several repeat the dash from many starting points,
 * because whether it meets an edge well depends on the exact pixel and height at which it arrives.
 * A wait that yields -1 means that the state never came, which some tests want.
 */
#include "game/common/global.h"
#include "game/level_objects/blocks.h"
#include "game/player/player_sprites.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::climbwall, actor_state::grabdash, actor_state::mach2, actor_state::mach3,
    actor_state::normal, actor_state::pogo, actor_state::punch, actor_state::tumble;

namespace {

struct GrabDash : Play {
    void enter_hall(Character character = P, const std::string& things = "") {
        enter(hall(60, 7, things));
        // The character comes after the hall, since become changes the player who stands in it.
        become(character);
    }
    void become(Character character) {
        player().character = character;
        load_character_sprites(player(), character, true);
    }
    // Jump is still held on return and the caller has to release it. The ASSERT leaves this helper
    // only, not the test that called it.
    void dash_out_of_jump() {
        hold(jump);
        frames(12);
        tap(slap);
        ASSERT_EQ(state(), grabdash);
    }
};

TEST_F(GrabDash, snaps_from_a_standstill_and_flows_into_the_run) {
    enter_hall();
    tap(slap);
    ASSERT_EQ(state(), grabdash);
    // While flash is set, a blow does not interrupt the dash.
    EXPECT_EQ(player().flash, 1);
    frames(4);
    // From a standstill the dash brings its speed to 10 within four frames; a run that is already
    // faster keeps its own, as the next test shows.
    EXPECT_EQ(player().movespeed, 10);
    hold(attack);
    hold(right);
    ASSERT_GE(frames_until_state(mach2, 40), 0);
    EXPECT_GE(player().movespeed, 10);
}

TEST_F(GrabDash, keeps_the_speed_of_a_faster_run) {
    enter_hall();
    hold(attack);
    hold(right);
    ASSERT_GE(frames_until_state(mach3), 0);
    tap(slap);
    ASSERT_EQ(state(), grabdash);
    // Read after the dash has begun, then compared exactly: ten frames must neither add to it nor
    // wear it down.
    const double speed = player().movespeed;
    ASSERT_GE(speed, 12);
    frames(10);
    EXPECT_EQ(player().movespeed, speed);
    EXPECT_EQ(player().hsp, speed);
    ASSERT_GE(frames_until_state(mach3, 60), 0);
}

TEST_F(GrabDash, takes_a_low_ceiling_over_a_slope_for_no_wall) {
    // The slope leads up to a floor at 224, and the ceiling ends at 160, four cells below 32. What
    // is left is a gap of 64 pixels, which must not be taken for a wall.
    enter_hall(P, "obj_slope 256,224\nobj_solid 288,224 scale 10,1\nobj_solid 192,32 scale 20,4\n");
    player().x = 220;
    tap(slap);
    ASSERT_EQ(state(), grabdash);
    // The result is not used: if the dash never ended, the check for normal on the next line fails
    // anyway.
    frames_until([&] { return state() != grabdash; }, 60);
    EXPECT_EQ(state(), normal);
    EXPECT_GT(player().x, 400);
}

TEST_F(GrabDash, out_of_a_fast_jump_takes_a_steep_slope_for_no_wall) {
    std::string hill;
    // Builds a staircase of four slopes with solid ground behind. Cell 0 has its slope at 480,224
    // and ground one cell high at 512; cell 3 has them at 576,128 and 608, four cells high, so the
    // ground always reaches down to 256.
    for (int cell = 0; cell < 4; ++cell)
        hill += "obj_slope " + std::to_string(480 + 32 * cell) + "," + std::to_string(224 - 32 * cell) +
                "\nobj_solid " + std::to_string(512 + 32 * cell) + "," + std::to_string(224 - 32 * cell) +
                " scale 20," + std::to_string(cell + 1) + "\n";
    // Fifteen starts, ten pixels apart, make the jump meet the hill at different heights.
    for (double from = 250; from < 400; from += 10) {
        SCOPED_TRACE(from);
        enter_hall(P, hill);
        player().x = from;
        run_at(18, mach3);
        hold(jump);
        frames(3);
        tap(slap);
        ASSERT_EQ(state(), grabdash);
        // Here -1 is the wanted answer: in 30 frames he has not once begun to climb.
        EXPECT_EQ(frames_until_state(climbwall, 30), -1);
        EXPECT_GE(player().movespeed, 18);
        release(jump);
    }
}

TEST_F(GrabDash, runs_through_a_wall_of_blocks_without_slowing) {
    enter_hall(P,
               "obj_destroyable 320,224\nobj_destroyable 352,224\nobj_destroyable 384,224\n"
               "obj_destroyable 320,192\nobj_destroyable 352,192\nobj_destroyable 384,192\n");
    hold(attack);
    hold(right);
    tap(slap);
    frames(4);
    // The last column starts at 384, so 480 is well clear of it. Being stopped even briefly by the
    // blocks would use up the 38 frames.
    const int passed = frames_until([&] { return player().x > 480; }, 60);
    ASSERT_GE(passed, 0);
    EXPECT_LE(passed, 38);
    EXPECT_GE(player().movespeed, 10);
}

// Everybody's dash ends somewhere, with the dash key held and without.
// The floor lies at 256, and its mask reaches 15 pixels ahead.
TEST_F(GrabDash, slides_without_a_run_up_into_its_block_and_below_a_wall) {
    for (const char* ahead : {"obj_rollblock 640,224\nobj_rollblock 640,192", "obj_solid 640,32 scale 2,6"}) {
        SCOPED_TRACE(ahead);
        enter_hall(P, ahead);
        // With a mask that reaches 15 ahead, 625 puts his front exactly at 640, the edge of the
        // obstacle, so there is no run-up at all.
        player().x = 625;
        frames(1);
        tap(slap);
        // Down follows the slap so that it turns a running dash into a slide. The solid ends at
        // 224 and leaves 32 pixels above the floor to get through.
        hold(down);
        frames(20);
        EXPECT_GT(player().x, 660);
        release(down);
    }
}

TEST_F(GrabDash, of_w_breaks_the_metal_beside_which_he_hops) {
    for (const double away : {0, 1, 3, 9}) {
        SCOPED_TRACE(away);
        enter_hall(W, "obj_metalblock 640,192\nobj_metalblock 640,128");
        // The gap to the metal is 0, 1, 3 or 9 pixels, so that touching it at the start and
        // reaching it in flight are both covered.
        player().x = 625 - away;
        hold(jump);
        frames(4);
        tap(slap);
        frames(10);
        EXPECT_LT(instance_number<obj_metalblock>(), 2);
        release(jump);
        // Emptied between the rounds so that none starts with what the one before has recorded
        // there, and both blocks are in place again.
        global.saveroom.clear();
    }
}

TEST_F(GrabDash, ends_for_every_character) {
    for (Character character : {P, N, N_POGO, W, TF})
        for (const bool runs : {false, true})
            for (const bool jumps : {false, true}) {
                SCOPED_TRACE(std::string(name_of(character)) + (runs ? " running" : "") +
                             (jumps ? " in the air" : ""));
                enter_hall(character);
                if (jumps)
                    dash_out_of_jump();
                else
                    tap(slap);
                // Attack is pressed after the dash has begun, so this tests how it ends with the
                // key held, not how it starts.
                if (runs) hold(attack);
                frames(1);
                ASSERT_EQ(state(), grabdash);
                const int length = frames_until([&] { return state() != grabdash; }, 90);
                // The lower bound also catches -1, a dash that is still going after 90 frames.
                EXPECT_GT(length, 5);
                // Both keys must go before the wait for normal, or he would run or jump on.
                release(jump);
                release(attack);
                EXPECT_GE(frames_until_state(normal, 120), 0);
            }
}

TEST_F(GrabDash, ends_with_a_pistol_in_hand) {
    enter_hall(P);
    player().shoot = true;
    tap(slap);
    ASSERT_EQ(state(), grabdash);
    EXPECT_GE(frames_until_state(normal, 45), 0);
}

TEST_F(GrabDash, jumps_long_or_hops_on) {
    // Some leave the dash for a long jump in mach2, while W and N_POGO hop and stay in it. All of
    // them must rise at more than 10.
    const struct {
        Character character;
        actor_state then;
    } jumpers[] = {{P, mach2}, {N, mach2}, {W, grabdash}, {N_POGO, grabdash}, {TF, mach2}};
    for (const auto& jumper : jumpers) {
        SCOPED_TRACE(jumper.character);
        enter_hall(jumper.character);
        tap(slap);
        frames(3);
        hold(jump);
        frames(1);
        EXPECT_EQ(state(), jumper.then);
        EXPECT_LT(player().vsp, -10);
        release(jump);
    }
}

TEST_F(GrabDash, the_tf_character_has_one_each_time_it_leaves_the_ground) {
    enter_hall(TF);
    hold(jump);
    frames(14);
    release(jump);
    tap(slap);
    const double height_of_dash = height();
    frames(5);
    ASSERT_EQ(state(), grabdash);
    // Five frames later the height has changed by a pixel at most, so this dash does not fall.
    EXPECT_NEAR(height(), height_of_dash, 1);
    ASSERT_GE(frames_until([&] { return state() != grabdash; }, 60), 0);
    ASSERT_FALSE(player().grounded);
    tap(slap);
    // The first dash in the air is spent and he has not landed, so a second press must do
    // something else.
    EXPECT_NE(state(), grabdash);
    ASSERT_GE(frames_until([&] { return player().grounded; }), 0);
    // Two frames on the ground give the dash back before it is tried again.
    frames(2);
    tap(slap);
    EXPECT_EQ(state(), grabdash);
}

TEST_F(GrabDash, slides_climbs_bumps_and_turns) {
    enter_hall();
    tap(slap);
    hold(down);
    frames(2);
    EXPECT_EQ(state(), tumble);
    // The slide is faster than the 10 of a dash from a standstill.
    EXPECT_GT(player().movespeed, 11);
    release(down);

    // This wall reaches from the ceiling to the floor. Met in the air it is climbed; the nearer
    // one below, met on the ground, throws him back with a bump.
    enter_hall(P, "obj_solid 320,32 scale 1,7\n");
    dash_out_of_jump();
    ASSERT_GE(frames_until_state(climbwall, 40), 0);
    frames(1);
    EXPECT_LT(player().vsp, 0);
    release(jump);

    enter_hall(P, "obj_solid 256,32 scale 1,7\n");
    tap(slap);
    ASSERT_GE(frames_until_state(actor_state::jump, 40), 0);
    EXPECT_EQ(player().sprite_index, player().spr_suplexbump);

    enter_hall();
    tap(slap);
    frames(3);
    // Pressing against the dash cancels it within one frame.
    hold(left);
    frames(1);
    EXPECT_EQ(state(), normal);
    release(left);
}

TEST_F(GrabDash, with_up_held_it_is_an_uppercut) {
    enter_hall();
    // Up has to be down before the slap, since the choice between dash and uppercut is made at the
    // press.
    hold(up);
    tap(slap);
    EXPECT_EQ(state(), punch);
    EXPECT_LT(player().vsp, -13);
    release(up);
}

}  // namespace

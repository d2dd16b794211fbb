/*
 * Puts players in a chosen state and speed before pads, launchers, ramps and a chainsaw, and
 * checks who is sped up or thrown, and how often. Most cases turn on something that must happen
 * once: a used pad rests, a ghost gains once a dash, a kick isn't repeated in its direction.
 */
#include "game/level_objects/launchers.h"

#include "game/common/global.h"
#include "game/level_objects/dash_pads.h"
#include "game/player/character.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::bump, actor_state::hitstop, actor_state::ghost, actor_state::mach2, actor_state::mach3,
    actor_state::normal, actor_state::trickjump, actor_state::tumble;

namespace {

struct Launchers : Play {
    // Leaves the height as it is and clears the speed unless one is given, so that any speed seen
    // later comes from the launcher.
    void place(double x, actor_state state, double movespeed = 0) {
        player().x = x;
        player().state = state;
        player().movespeed = movespeed;
    }
    void hold_ghost_at(double x) {  // for a frame, in the hit-stop
        // The hit-stop lasts 10 frames, longer than the one played, and hitX and hitY keep him on
        // the spot. That he is a ghost is told only by the stored state.
        place(x, hitstop);
        player().tauntstoredstate = ghost;
        player().hitLag = 10;
        player().hitX = x;
        player().hitY = player().y;
        frames(1);
    }
};

TEST_F(Launchers, dash_pads_add_up_and_rest_after_each_use) {
    enter(hall(80, 9, "obj_dashpad 320,288\nobj_dashpad 640,288\nobj_dashpad 960,288"));
    hold(attack);
    place(300, normal);
    // The least speed asked for after each pad: 14, then 14.5, then 15.
    double fastest = 14;
    for (const double pad : {320, 640, 960}) {
        ASSERT_GE(frames_until([&] { return player().x > pad + 100; }, 60), 0);
        EXPECT_GE(player().movespeed, fastest) << "the pad at " << pad;
        fastest += 0.5;
    }
    place(960, normal);
    frames(1);
    EXPECT_NE(player().state, mach3) << "it has just been used";

    global.coop = true;
    auto& second = *first<obj_player2>();
    second.state = normal;
    second.x = 960;
    second.y = double(player().y);
    frames(1);
    // The same pad still rests for player 1, so the rest is kept for each player apart.
    EXPECT_EQ(second.state, mach3) << "right behind his partner";
}

TEST_F(Launchers, dash_pads_carry_everybody_on_who_holds_no_key) {
    for (const Character character : {Character::P, Character::Q, Character::W}) {
        enter(hall(80, 9, "obj_dashpad 640,288"));
        player().character = character;
        scr_characterspr(player());
        place(640, normal);
        ASSERT_GE(frames_until_state(mach3, 2), 0);
        frames(12);
        EXPECT_EQ(player().state, mach3) << character;
    }
}

TEST_F(Launchers, dash_pads_ask_who_comes) {
    enter(hall(40, 9, "obj_dashpad 640,288"));
    auto& pad = *first<obj_dashpad>();
    for (const bool for_boxes : {false, true}) {
        pad.sprite_index = for_boxes ? spr_ghostdashpad : spr_dashpad;
        for (const bool boxed : {false, true}) {
            // Wipes the rest left by the round before, which would otherwise keep the pad from
            // working.
            pad.buffer = {};
            place(660, bump);
            player().boxxed = boxed;
            frames(1);
            // True for two of the four pairs: boxed on a box pad, and unboxed on a plain one.
            EXPECT_EQ(player().movespeed >= 14, boxed == for_boxes) << boxed << for_boxes;
        }
    }
}

TEST_F(Launchers, a_ghost_gains_from_each_pad_once_a_dash) {
    enter(hall(40, 9, "obj_ghostdashpad 640,288"));
    auto& pad = *first<obj_ghostdashpad>();
    for (int dash = 1; dash <= 2; ++dash) {
        // Five frames on the pad must count as one gain, so ghostpepper is 1 in the first dash and
        // 2 in the second.
        for (int frame = 0; frame < 5; ++frame) {
            hold_ghost_at(660);
            EXPECT_EQ(player().ghostpepper, dash);
            EXPECT_FALSE(pad.visible);
        }
        // Ends the dash; with the ghost also off the pad, the pad shows again and can give once
        // more.
        player().ghostdash = false;
        hold_ghost_at(200);
        EXPECT_TRUE(pad.visible);
    }
}

TEST_F(Launchers, nobody_is_kicked_twice_in_the_same_direction) {
    enter(hall(60, 9, "obj_pinballlauncher 640,274"));
    auto& launcher = *first<obj_pinballlauncher>();
    place(640, tumble, 5);
    player().sprite_index = player().spr_tumble;
    frames(1);
    EXPECT_LT(player().movespeed, 14);
    // The launcher first points the way he already goes and adds nothing to his speed of 5. Turned
    // round, it kicks him to 14.
    launcher.image_xscale = -1;
    frames(1);
    EXPECT_EQ(player().movespeed, 14);
    EXPECT_EQ(player().xscale, -1);
}

TEST_F(Launchers, ramps_throw_only_who_runs_up_them) {
    // From 300 he comes to the ramp at 640 running right, and from 1000 running left, down it.
    for (const double from : {300, 1000}) {
        enter(hall(60, 9, "obj_ramp 640,288"));
        hold(attack);
        place(from, mach2, 10);
        player().xscale = from < 640 ? 1 : -1;
        const bool thrown = frames_until_state(trickjump, 40) >= 0;
        EXPECT_EQ(thrown, from < 640);
    }
}

TEST_F(Launchers, the_chainsaw_stops_a_runner_once_and_gives_the_run_back) {
    enter(hall(80, 9, "obj_chainsaw 640,274"));
    hold(attack);
    place(400, mach3, 13);
    ASSERT_GE(frames_until_state(hitstop, 40), 0);
    ASSERT_GE(frames_until_state(mach3, 10), 0);
    EXPECT_GE(player().movespeed, 13);
    // A negative result is wanted: no second stop in 60 frames, though he starts at the saw.
    EXPECT_LT(frames_until_state(hitstop, 60), 0) << "it gets away";
    EXPECT_GT(player().x, 1000);
}

}  // namespace

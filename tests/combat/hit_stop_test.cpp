/*
 * Checks the short freeze that stop_for_hit puts on a player, and above all what he gets back
 * after it. The call stores his move and switches him to hitstop; when the frames have run out,
 * state and speed return and he goes on. The tests disturb that exchange with a moving platform, a
 * second hit, a taunt, a key press, a change of room and things that act on whoever touches them.
 */
#include "game/combat/hit_stop.h"

#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::hitstop, actor_state::grabdash, actor_state::mach2, actor_state::normal;

namespace {

struct HitStop : Play {
    // Counts the frames until he is free again, or gives -1 if that takes more than 60. A test
    // that has already let some frames pass gets the remaining ones.
    int frozen() {
        return frames_until([&] { return state() != hitstop; }, 60);
    }
};

TEST_F(HitStop, freezes_on_the_spot_and_gives_the_run_back) {
    enter(hall(60, 7));
    hold(attack);
    hold(right);
    ASSERT_GE(frames_until([&] { return player().movespeed > 9; }), 0);
    // Lengths 0 and 1 skip the inner loop and end at the first frame. At 5 he is still frozen
    // after frames 1 to 4 and moves on with the fifth.
    for (const int length : {0, 1, 5}) {
        SCOPED_TRACE(length);
        const double x = player().x, speed = player().movespeed;
        stop_for_hit(player(), length);
        for (int frame = 1; frame < length; ++frame) {
            frames(1);
            ASSERT_EQ(state(), hitstop);
            // He may be off by a few pixels during the freeze, but must be back on the exact x
            // when it ends.
            EXPECT_NEAR(player().x, x, 4);
        }
        frames(1);
        EXPECT_EQ(state(), mach2);
        EXPECT_EQ(player().movespeed, speed);
        EXPECT_EQ(player().x, x);
        frames(2);
        // More than one frame's worth of way in two frames shows that the speed is in use again,
        // not just stored.
        EXPECT_GT(player().x, x + speed);
    }
}

TEST_F(HitStop, goes_down_with_a_platform) {
    enter(hall(20, 30, "obj_movingplatform 64,128 scale 6,1 hmovespeed=0 vmovespeed=4"));
    player().x = 150;
    player().y = 60;
    ASSERT_GE(frames_until([&] { return bool(player().platformid); }, 60), 0);
    frames(20);
    const double y = player().y;
    stop_for_hit(player(), 6);
    EXPECT_EQ(frozen(), 6);
    // Six frames at 4 are 24 pixels; 16 leaves room for the frames at either end, yet fails if he
    // hangs in the air.
    EXPECT_GT(player().y, y + 16);
    EXPECT_TRUE(player().grounded);
}

TEST_F(HitStop, a_second_hit_keeps_the_move_of_the_first) {
    enter(hall(60, 7));
    player().state = mach2;
    player().movespeed = 10;
    stop_for_hit(player(), 3);
    frames(2);
    // He is in hitstop when this hit comes. Storing that as his move would freeze him for good, so
    // mach2 from the first hit must survive while the count starts again at 6.
    stop_for_hit(player(), 6);
    EXPECT_EQ(frozen(), 6);
    EXPECT_EQ(state(), mach2);
    EXPECT_EQ(player().movespeed, 10);
}

TEST_F(HitStop, ends_a_taunt_and_gives_back_the_run_before_it) {
    enter(hall(60, 7));
    hold(attack);
    hold(right);
    ASSERT_GE(frames_until([&] { return player().movespeed > 9; }), 0);
    tap(taunt);
    ASSERT_EQ(state(), actor_state::taunting);
    stop_for_hit(player(), 5);
    ASSERT_GE(frozen(), 0);
    // A taunt has itself put a move aside. The freeze must give back that earlier run, not the
    // taunt.
    EXPECT_EQ(state(), mach2);
    EXPECT_GT(player().movespeed, 9);
}

TEST_F(HitStop, bounces_off_what_was_driven_into_the_ground) {
    enter(hall(60, 12));
    player().state = actor_state::jump;
    // The sprite decides here: with it the end of the freeze is a bounce upwards instead of the
    // old speed.
    player().sprite_index = player().spr_piledriverland;
    stop_for_hit(player(), 5);
    EXPECT_EQ(frozen(), 5);
    EXPECT_EQ(state(), actor_state::jump);
    EXPECT_EQ(player().sprite_index, player().spr_suplexland);
    EXPECT_LT(player().vsp, -10);
}

TEST_F(HitStop, a_grab_pressed_in_it_dashes_right_afterwards) {
    enter(hall(60, 7));
    stop_for_hit(player(), 6);
    frames(2);
    // The key is pressed and let go while he is frozen, so the dash can come only from a press
    // that was remembered.
    tap(slap);
    ASSERT_GE(frozen(), 0);
    frames(1);
    EXPECT_EQ(state(), grabdash);
}

TEST_F(HitStop, goes_on_where_the_player_arrives) {
    enter(hall(60, 7));
    const double arrival = player().x;
    // Far from the entrance, so that returning to the place of the hit would show at once as an
    // error of 900 pixels.
    player().x += 900;  // at the way out
    stop_for_hit(player(), 6);
    room::go_to(room::current());
    ASSERT_GE(frozen(), 2);
    EXPECT_NEAR(player().x, arrival, 1);
}

// Whoever is spared by something is spared by it also while a hit holds him up.
TEST_F(HitStop, takes_nobody_out_of_his_form) {
    using enum actor_state;
    // Pairs a form with something that would normally change the state of whoever touches it.
    const struct {
        actor_state form;
        const char* over;
    } cases[] = {{barrelslide, "obj_current 304,480 scale 15,1"},
                 {trashroll, "obj_water 304,480 scale 5,1"},
                 {rideweenie, "obj_boilingsauce 304,480 scale 5,1"},
                 {ghost, "obj_dashpad 400,448"},
                 {ghost, "obj_gravesurfing 400,434"},
                 {cheeseball, "obj_slipnslide 400,434"}};
    for (const auto& each : cases) {
        SCOPED_TRACE(each.over);
        enter(hall(30, 14, each.over));
        player().x = 400;
        player().y = 434;
        player().state = each.form;
        stop_for_hit(player(), 5);
        // Eight frames outlast the freeze of five, so the form must hold both during it and after
        // it.
        frames(8);
        EXPECT_EQ(player().state, each.form);
    }
}

}  // namespace

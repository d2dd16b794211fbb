/*
 * Sends one or two players through tubes and checks that they get in, are carried round the bends
 * and come out able to move. A ride runs on the player's state: an entrance turns it to tube, the
 * pieces on the way change the direction, and an exit ends it in a run or in the normal state.
 * Some tests walk in, others put a player in mid ride by setting state, place and speed by hand.
 */
#include "game/level_objects/tubes.h"

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/player/character.h"
#include "game/player/player_collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::mach3, actor_state::normal, actor_state::tube;

namespace {

// In at 320, through the wall, up and back to the left; the floor lies at 480.
const char* const loop =
    "obj_solid 480,32 scale 4,14\nobj_tubeenter 320,416 hsp=1 vsp=0\nobj_tubeup 960,416\nobj_tubeleft "
    "960,96\n"
    "obj_tubeexitmach 832,96 scale -1,1";

struct Tubes : Play {
    // A failed assertion in here ends only this helper, not the test that calls it. Right is let
    // go once he is inside, so the ride goes on without a key.
    void walk_in() {
        hold(right);
        ASSERT_GE(frames_until_state(tube, 200), 0);
        release(right);
    }
};

TEST_F(Tubes, lead_through_walls_and_let_out_into_a_run_again_and_again) {
    enter(hall(60, 14, loop));
    const auto& entrance = *first<obj_tubeenter>();
    for (int ride = 0; ride < 2; ++ride) {
        player().x = 200;
        player().y = 434;
        player().state = normal;
        walk_in();
        EXPECT_FALSE(frames_until([&] { return !player().visible; }, 3) < 0) << "nobody sees it in there";
        ASSERT_GE(frames_until([&] { return player().hsp == 15; }, 60), 0);
        // On the floor he stands at 434, so the tube has lifted him by 4 and must then keep him
        // level.
        EXPECT_EQ(player().y, 430) << "straight on";
        ASSERT_GE(frames_until([&] { return player().vsp == -15; }, 100), 0);
        ASSERT_GE(frames_until_state(mach3, 100), 0);
        EXPECT_TRUE(player().visible);
        EXPECT_EQ(player().xscale, -1);
        EXPECT_EQ(player().movespeed, 14);
        EXPECT_EQ(entrance.state, normal) << "ready for the next one";
    }
}

TEST_F(Tubes, take_player_2_along_also_while_his_partner_climbs_a_wall) {
    enter(hall(60, 14, loop));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.x = 330;
    partner.y = 434;
    partner.state = normal;
    hold(left);
    hold(attack);
    // The condition is asked before each frame, so it also puts player 1 back on the wall every
    // time while the partner rides.
    const auto arrives = [&] {
        player().x = 47;  // at the wall, and never at its top
        player().y = 300;
        player().xscale = -1;
        player().wallspeed = 6;
        player().state = actor_state::climbwall;
        return partner.state == mach3;
    };
    EXPECT_GE(frames_until(arrives, 300), 0);
}

TEST_F(Tubes, let_the_tall_out_below_a_low_ceiling) {
    // The lower solid ends at 896 and the upper at 1120, so the exit at 832 lets him out into a
    // passage between 416 and the floor at 480, only 64 high.
    enter(
        hall(60, 14,
             "obj_solid 480,352 scale 20,2\nobj_solid 480,416 scale 13,2\nobj_tubeenter 320,416 hsp=1 vsp=0\n"
             "obj_tubeexitmach 832,416"));
    player().character = Character::M;
    scr_characterspr(player());
    walk_in();
    ASSERT_GE(frames_until_state(mach3, 300), 0);
    EXPECT_FALSE(scr_solid_player(player(), player().x, player().y));
}

TEST_F(Tubes, let_out_both_players_also_if_one_comes_right_behind_the_other) {
    enter(hall(60, 14, "obj_tubeexitmach 1088,416"));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    // The two start 150 pixels apart. At 15 a frame the second reaches the exit 10 frames after
    // the first.
    double x = 800;
    for (obj_player* each : {static_cast<obj_player*>(&player()), static_cast<obj_player*>(&partner)}) {
        each->state = tube;
        each->x = x;
        each->y = 430;
        each->hsp = 15;
        x -= 150;
    }
    ASSERT_GE(frames_until_state(mach3, 60), 0);
    EXPECT_GE(frames_until([&] { return partner.state == mach3; }, 60), 0);
}

TEST_F(Tubes, let_the_second_out_onto_who_rests_below_the_exit) {
    enter(hall(60, 14, "obj_tubeexitdownexit 800,384"));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    double y = 300;
    for (obj_player* each : {static_cast<obj_player*>(&player()), static_cast<obj_player*>(&partner)}) {
        each->state = tube;
        each->x = 832;
        each->y = y;
        each->tube_vsp = 15;
        y -= 150;
    }
    ASSERT_GE(frames_until_state(normal, 120), 0);
    // Any state but tube will do here, as it only matters that he gets out.
    EXPECT_GE(frames_until([&] { return partner.state != tube; }, 60), 0);
}

TEST_F(Tubes, take_in_who_hops_against_the_corner_below_the_mouth) {
    enter(hall(60, 14,
               "obj_tubeenter 800,384 hsp=0 vsp=1\nobj_tubeleft 800,416\n"
               "obj_tubeexitmach 320,416 scale -1,1"));
    // At 427 he is 7 above his standing height of 434, and at 795 just left of the column at 800
    // that holds both the entrance and the turn below it.
    player().x = 795;
    player().y = 427;
    ASSERT_GE(frames_until_state(tube, 5), 0);
    EXPECT_GE(frames_until_state(mach3, 300), 0) << "both draw at him";
}

TEST_F(Tubes, are_left_by_their_exits_only) {
    enter(hall(60, 14, "obj_tubeexitmach 320,416"));
    hold(right);
    frames(60);
    EXPECT_EQ(player().state, normal);
    EXPECT_GT(player().x, 420);
}

TEST_F(Tubes, protect_who_is_in_them_and_show_who_is_taken_out) {
    enter(hall(60, 14, loop));
    walk_in();
    frames(60);
    scr_hurtplayer(player());
    EXPECT_EQ(player().state, tube) << "it would come to lie in the wall";
    // Changing the state by hand takes him out without an exit. He must be seen again, and the
    // hurt he was spared inside must not catch up with him.
    player().state = normal;
    frames(2);
    EXPECT_TRUE(player().visible);
    frames(3);
    EXPECT_FALSE(player().hurted);
}

}  // namespace

/*
 * Checks rails, slides, lids and the corpse that is surfed on, in halls built from text. Most
 * tests put the player in the air with place, add a fall or a pose where it matters, and wait for
 * the state that should follow. Heights are worked out from his feet, which are 46 below his y
 * when he stands, and from cells of 32. Where the exact frame of contact could matter, a test
 * repeats the scene from several starting points.
 */
#include "game/combat/attacks.h"
#include "game/effects/effects.h"
#include "game/level_objects/water.h"
#include "game/transformations/forms.h"
#include "game/transformations/rider.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::bump, actor_state::grind, actor_state::mach2, actor_state::mach3, actor_state::normal,
    actor_state::slipnslide, actor_state::trashjump, actor_state::trashroll;

namespace {

// An alias is needed because plain jump is the button here, as in tap(jump).
constexpr auto in_air = actor_state::jump;

struct Rides : Play {
    // Clears grounded so that the first frame treats him as being in the air. His vertical speed,
    // facing and pose are left alone, so a test sets them after this call.
    void place(double x, double y, actor_state state, double movespeed = 0) {
        player().x = x;
        player().y = y;
        player().state = state;
        player().movespeed = movespeed;
        player().grounded = false;
    }
};

TEST_F(Rides, rails_speed_up_the_slow_and_never_slow_the_fast) {
    // One speed lies below the rail's 10 and one above: 6 must rise to 10, and 14 must stay.
    for (const double speed : {6, 14}) {
        enter(hall(80, 14, "obj_grindrail 320,320 scale 40,1"));
        hold(attack);
        place(400, 250, mach3, speed);
        player().vsp = 5;
        ASSERT_GE(frames_until_state(grind, 30), 0);
        frames(20);
        EXPECT_EQ(player().movespeed, std::max(speed, 10.0));
        EXPECT_EQ(player().y + 46, 320) << "it stands on the rail";
        tap(jump);
        // The state after the jump tells the speeds apart at 12: the slow run leaves with 10 in
        // mach2, the fast one with 14 in mach3.
        EXPECT_EQ(player().state, speed < 12 ? mach2 : mach3);
        EXPECT_LT(player().vsp, -10);
    }
}

TEST_F(Rides, rails_catch_only_from_above_and_keep_the_way_of_who_flies_backwards) {
    enter(hall(80, 14, "obj_grindrail 320,320 scale 40,1"));
    place(800, 400, in_air);
    // Starts him below the rail at 320 and sends him up through it. He has to pass without being
    // caught.
    player().vsp = -11;
    EXPECT_LT(frames_until_state(grind, 12), 0) << "on its way up";
    place(800, 270, actor_state::fireass, -8);
    player().sprite_index = player().spr_fireass;
    // Facing right while moving left is the point here: a rail that went by the facing would turn
    // him round.
    player().xscale = 1;
    player().vsp = 3;
    ASSERT_GE(frames_until_state(grind, 30), 0);
    const double x = player().x;
    frames(10);
    EXPECT_LT(player().x, x - 50);
}

TEST_F(Rides, rails_lift_nobody_into_the_ceiling_over_them) {
    // The ceiling ends at 200 + 3.125 * 32 = 300, only 20 pixels above the rail. Riding would put
    // his y at 320 - 46 = 274, inside the solid.
    enter(hall(80, 14, "obj_grindrail 320,320 scale 40,1\nobj_solid 320,200 scale 40,3.125"));
    place(800, 300, actor_state::crouchjump);
    player().vsp = 3;
    EXPECT_LT(frames_until_state(grind, 30), 0);
    EXPECT_GT(player().y, 320);
}

TEST_F(Rides, a_wall_throws_off_the_rail_whatever_the_pose_shows) {
    // Eight starts, 15 pixels apart from 600 to 705, bring him to the wall at 960 in different
    // phases of the ride's pose.
    for (double x = 600; x < 720; x += 15) {
        enter(hall(60, 14, "obj_grindrail 640,320 scale 10,1\nobj_solid 960,32 scale 1,14"));
        place(x, 230, mach2, 10);
        ASSERT_GE(frames_until_state(bump, 60), 0);
        frames(30);
        // Below 320 he has really left the rail; if it caught him again he would still be above.
        EXPECT_GT(player().y, 320) << x;
    }
}

TEST_F(Rides, rails_on_a_slope_are_ridden_both_ways) {
    for (const double way : {1, -1}) {
        enter(hall(80, 14, "obj_grindrailslope 640,192 scale 8,4"));
        // Riding right he starts near the low end and riding left near the high end, which leaves
        // him room on the rail both ways.
        place(way > 0 ? 680 : 860, way > 0 ? 230 : 162, mach3, 12);
        player().xscale = way;
        player().vsp = 3;
        ASSERT_GE(frames_until_state(grind, 30), 0);
        frames(5);
        const double y = player().y;
        frames(5);
        EXPECT_EQ(player().state, grind);
        // The rail climbs 4 for every 8 across. At 12 a frame, 5 frames make 60 pixels across and
        // so 30 up when going right, or 30 down when going left.
        EXPECT_NEAR(player().y, y - way * 30, 10);
    }
}

TEST_F(Rides, a_rail_on_a_slope_is_ridden_where_it_runs_and_not_in_the_air_over_its_low_end) {
    enter(hall(60, 22, "obj_grindrailslope 640,416 scale 10,10"));
    place(700, 250, in_air);
    ASSERT_GE(frames_until_state(grind), 0);
    // The rail's box starts at 416, but at x 700 the rail itself lies 60 pixels from its low end,
    // at 736 - 60 = 676. The range from 636 to 684 holds that height and rules out the top of the
    // box.
    EXPECT_NEAR(player().bbox_bottom(), 660, 24);
}

TEST_F(Rides, forms_that_only_flat_rails_catch_ride_on_at_the_foot_of_a_slope) {
    // A negative scale mirrors the slope: it comes down from 736 to 832 and ends at 224 + 96 =
    // 320, just where the flat rail begins. He falls 10 pixels before that joint.
    enter(hall(80, 14, "obj_grindrailslope 832,224 scale -3,3\nobj_grindrail 832,320 scale 20,1"));
    place(822, 240, actor_state::fireass);
    player().sprite_index = player().spr_fireass;
    player().vsp = 3;
    ASSERT_GE(frames_until_state(grind, 60), 0);
    const double x = player().x;
    frames(30);
    EXPECT_GT(player().x, x + 50);
}

TEST_F(Rides, nobody_is_lifted_from_far_below_a_rail) {
    enter(hall(80, 14, "obj_grindrailslope 960,192 scale -10,5"));
    // The mirrored slope has its high end at x 640 and height 192. He comes in from the left at
    // 300, far under it, and must go on falling instead of being set on top.
    place(630, 300, in_air);
    player().hsp = player().movespeed = 6;
    player().vsp = 3;
    EXPECT_LT(frames_until_state(grind, 30), 0);
    EXPECT_GT(player().y, 300);
}

TEST_F(Rides, a_rail_catches_also_who_pounds_down_a_deep_shaft) {
    for (const bool rider : {false, true})
        for (int from = 0; from < 60; from += 6) {
            enter(hall(30, 74, "obj_grindrail 320,2240 scale 10,1"));
            put_on_rat(player(), rider);
            place(480, 150 + from, rider ? actor_state::ratmountjump : in_air);
            tap(down);
            EXPECT_GE(frames_until_state(rider ? actor_state::ratmountgrind : grind, 150), 0) << from;
        }
}

TEST_F(Rides, whoever_has_struck_his_partner_in_an_updraft_gets_over_it) {
    enter(hall(30, 14, "obj_ventilator 320,32 scale 19,30"));
    place(480, 300, in_air);
    scr_pummel(player());
    // The updraft may never let him land, so the strike has to end without the ground.
    EXPECT_GE(frames_until_state(in_air, 60), 0);
}

TEST_F(Rides, a_slide_ends_at_a_wall_and_protects_for_two_seconds_more) {
    enter(hall(40, 14));
    place(700, 434, slipnslide, 12);
    player().sprite_index = player().spr_slipnslide;
    frames(20);
    EXPECT_EQ(player().movespeed, 12) << "it never slows down";
    ASSERT_GE(frames_until_state(in_air, 60), 0);
    EXPECT_LT(player().vsp, -13);
    // Counted from the end of the slide: 120 frames at 60 a second are the two seconds.
    EXPECT_NEAR(frames_until([&] { return !player().hurted; }), 120, 2);
}

TEST_F(Rides, nobody_slides_up_a_current) {
    enter(hall(40, 14, "obj_current 640,480 scale 12,1"));
    // The current covers 640 to 640 + 12 * 32 = 1024, so he starts on it, facing against it once
    // the next line has turned him.
    place(900, 434, slipnslide, 12);
    player().xscale = -1;
    frames(3);
    EXPECT_EQ(player().xscale, 1);
}

TEST_F(Rides, a_lid_is_ridden_down_the_hill_and_stays_behind) {
    enter(hall(60, 14, "obj_slope 960,416 scale 2,2"));
    // The slope rises to the right, so downhill is left. He faces right but drifts left, and the
    // landing must turn him downhill.
    place(1000, 360, trashjump, -1);
    player().xscale = 1;
    ASSERT_GE(frames_until_state(trashroll, 60), 0);
    EXPECT_EQ(player().xscale, -1);
    EXPECT_GE(player().movespeed, 3);
    frames(3);
    // Counted just before the jump, so that the one piece more is the lid he leaves.
    const std::size_t pieces = debris_list.size();
    tap(jump);
    EXPECT_EQ(player().state, mach2);
    frames(1);
    EXPECT_EQ(debris_list.size(), pieces + 1);
}

TEST_F(Rides, a_lid_rolls_through_what_wants_a_tumble) {
    for (const char* block : {"obj_rollblock 800,416", "obj_rattumble 800,448"}) {
        enter(hall(60, 14, block));
        place(640, 434, trashroll, 6);
        EXPECT_GE(frames_until([&] { return player().x > 900; }, 90), 0) << block;
        EXPECT_EQ(state(), trashroll);
    }
}

TEST_F(Rides, a_corpse_goes_with_its_surfer) {
    std::string blocks;
    // Fourteen blocks from 32 to 448 fill the height of the hall, so he can't get past without
    // breaking some.
    for (int y = 32; y < 480; y += 32) blocks += concat("\nobj_destroyable 1200,", y);
    enter(hall(60, 14, "obj_gravesurfing 640,434" + blocks));
    hold(right);
    ASSERT_GE(frames_until_state(trashroll, 200), 0);
    frames(2);
    ASSERT_EQ(instance_number<obj_gravecorpse>(), 1);
    EXPECT_EQ(first<obj_gravecorpse>()->x, player().x);
    ASSERT_GE(frames_until([&] { return player().x > 1300; }, 200), 0);
    EXPECT_EQ(state(), trashroll) << "blocks don't stop it";
    room::restart();
    frames(2);
    EXPECT_EQ(instance_number<obj_gravecorpse>(), 1) << "nor does another room";
    ASSERT_GE(frames_until_state(bump, 300), 0) << "at the wall";
    frames(1);
    // The corpse lives only as long as the ride, so the crash that ends it must take the corpse
    // along.
    EXPECT_FALSE(instance_exists<obj_gravecorpse>());
}

}  // namespace

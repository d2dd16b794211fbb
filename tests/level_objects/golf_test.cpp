/*
 * Strikes a golf ball in a room built from text and checks its path, what it breaks or collects on
 * the way, and who holds it. The fixture's begin puts the ball on the tee with the player beside
 * it; strike then takes the ball with one slap and swings with a second, and the tests step frames
 * while they watch the ball's state and place. A ball in state thrown is flying, and one in walk
 * has come to rest. Loops that enter a new room for each case close the last one with game::end.
 */
#include "game/level_objects/golf.h"

#include <cmath>

#include "game/common/global.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using actor_state::actor, actor_state::golf, actor_state::mach2, actor_state::normal, actor_state::thrown,
    actor_state::tumble, actor_state::walk;

constexpr double tee = 300;

class Golf : public Play {
  protected:
    // The ball lies before the player, who is close enough to grab it.
    void begin(const std::string& things = "", int wide = 100) {
        // The ball's x must stay equal to tee, since the tests put the player and the partner
        // relative to it. Other things are appended one to a line, hence the line break after the
        // ball.
        enter(hall(wide, 14, "obj_pizzaball 300,457\n" + things));
        player().x = tee - 50;
        frames(2);
    }
    // Looks the ball up anew at each call and needs one in the room. A test that has destroyed it
    // has to count kinds instead.
    obj_pizzaball& ball() { return *first<obj_pizzaball>(); }
    // A failed ASSERT leaves only this helper, not the test, so callers wrap it in
    // ASSERT_NO_FATAL_FAILURE to stop there as well.
    void grab_ball() {
        tap(slap);
        ASSERT_GE(frames_until_state(golf, 20), 0) << "the ball isn't taken";
    }
    // The first slap takes the ball and the second swings. Passing slap as the aim means a plain
    // shot without a direction; another key is held from before the swing until the ball is
    // thrown.
    void strike(Key aim = slap) {
        ASSERT_NO_FATAL_FAILURE(grab_ball());
        if (aim != slap) hold(aim);
        tap(slap);
        ASSERT_GE(frames_until([&] { return ball().state == thrown; }, 40), 0) << "the swing hits nothing";
        if (aim != slap) release(aim);
    }
    int count(const char* kind) { return instance_number(find_kind(kind)); }
};

TEST_F(Golf, a_shot_flies_as_it_was_aimed) {
    const struct {
        Key aim;
        // Pixels from where the ball was struck: across to the first bounce, up to the highest
        // point, and across to where it rests.
        double lands, high, rests;
    } shots[] = {{slap, 560, 50, 1130}, {up, 1080, 256, 1650}, {down, 460, 25, 1060}};
    for (const auto& shot : shots) {
        SCOPED_TRACE(shot.aim);
        begin();
        ASSERT_NO_FATAL_FAILURE(strike(shot.aim));
        const double from = ball().x, start = ball().y;
        double top = start;
        // The comma expression notes the height on each frame before it asks for the bounce. Since
        // y grows downwards, the smallest y is the top: the shot with up must get 256 above its
        // start, give or take 10.
        frames_until([&] { return top = std::min<double>(top, ball().y), ball().bounced; });
        EXPECT_NEAR(ball().x - from, shot.lands, 40);
        EXPECT_NEAR(start - top, shot.high, 10);
        EXPECT_GE(frames_until([&] { return ball().state == walk; }), 0);
        EXPECT_NEAR(ball().x - from, shot.rests, 60);
        EXPECT_EQ(state(), normal) << "the golfer is free again";
        game::end();
    }
}

TEST_F(Golf, a_ball_flies_away_from_whoever_hits_it) {
    begin();
    // From 100 the player reaches the ball at 300 from its left, so away from him is to the right:
    // a positive hitspeed and an image_xscale of 1.
    player().x = 100;
    run_at(10, mach2);
    hold(attack);
    EXPECT_GE(frames_until([&] { return ball().state == thrown; }, 60), 0);
    EXPECT_GT(ball().hitspeed, 0);
    EXPECT_EQ(ball().image_xscale, 1);
    EXPECT_EQ(global.golfhit, 1);
}

TEST_F(Golf, who_loses_the_ball_to_his_partner_can_walk_away) {
    begin();
    ASSERT_NO_FATAL_FAILURE(grab_ball());
    auto& partner = *first<obj_player2>();
    global.coop = true;
    partner.state = normal;
    partner.x = tee + 100;
    partner.y = double(player().y);
    ball().state = actor_state::grabbed;  // by a touch, after the players' turn
    ball().grabbedby = 2;
    // Called by hand, so that the ball deals with its new holder before the next frame begins.
    ball().end_step();
    frames(2);
    EXPECT_EQ(partner.state, golf);
    EXPECT_EQ(state(), normal);
}

TEST_F(Golf, a_wall_before_the_golfer_sends_the_ball_back) {
    // The wall covers 320 to 384 and reaches from ceiling to floor, so the ball has only 20 pixels
    // before it and no way around.
    begin("obj_solid 320,32 scale 2,14");
    player().x = 250;
    ASSERT_NO_FATAL_FAILURE(strike());
    frames(60);
    EXPECT_LT(ball().x, 320) << "it went through the wall";
    EXPECT_FALSE(place_meeting<obj_solid>(ball(), ball().x, ball().y));
}

TEST_F(Golf, a_block_breaks_also_for_who_stands_right_before_it) {
    enter(hall(60, 14, "obj_destroyablegolf 352,448\nobj_pizzaball 300,457"));
    player().x = tee - 50;
    frames(2);
    ASSERT_NO_FATAL_FAILURE(grab_ball());
    // Only 22 pixels are left to the block at 352, so the ball has no free flight before it.
    player().x = 330;
    tap(slap);
    frames(60);
    EXPECT_EQ(count("obj_destroyablegolf"), 0);
}

TEST_F(Golf, a_course_pays_the_ball_and_opens_the_way_for_the_run) {
    // The hoop for players stands at 200, behind the tee, and the rest lies to the right, where
    // the ball flies.
    const std::string course =
        "obj_collectgolf 450,370\nobj_golfhoop 560,400\nobj_hoop 200,430\nobj_destroyablegolf 760,448\n"
        "obj_cheeseslime 1000,434\nobj_ballgoal 1500,434\nobj_pizzaballblock 1700,416";
    begin(course);
    ASSERT_NO_FATAL_FAILURE(strike());
    EXPECT_GE(frames_until([&] { return count("obj_pizzaballblock") == 0; }), 0)
        << "the ball never got there";
    for (const char* kind : {"obj_collectgolf", "obj_golfhoop", "obj_destroyablegolf", "obj_cheeseslime"})
        EXPECT_EQ(count(kind), 0) << kind;
    EXPECT_EQ(count("obj_hoop"), 1) << "that one is for players";
    EXPECT_GE(global.collect, 60);
    EXPECT_EQ(global.golfhit, 1);

    room::restart();
    frames(3);
    // Counts can't be negative, so a sum of 0 means that none of the three came back with the
    // room.
    EXPECT_EQ(count("obj_pizzaball") + count("obj_pizzaballblock") + count("obj_golfhoop"), 0);
}

TEST_F(Golf, players_leave_what_is_the_balls) {
    begin("obj_collectgolf 400,430\nobj_golfhoop 450,430\nobj_hoop 500,430");
    // The player runs over the tee here, and with a ball there he might take it instead of running
    // on.
    instance_destroy_quietly(ball());
    hold(right);
    frames(120);
    // He must have passed the last thing, at 500, or the counts below would say nothing about
    // touching them.
    EXPECT_GT(player().x, 550);
    EXPECT_EQ(count("obj_collectgolf") + count("obj_golfhoop"), 2);
    EXPECT_EQ(count("obj_hoop"), 0);
}

TEST_F(Golf, a_ball_that_is_lost_lies_on_its_tee_again) {
    begin("obj_solid 800,0 scale 2,2");
    // The floor lies at 480, so 900 is far below the room's ground.
    ball().y = 900;
    frames(3);
    EXPECT_EQ(ball().x, tee);
    EXPECT_EQ(ball().hsp, 0);
    EXPECT_EQ(ball().state, walk);
}

TEST_F(Golf, a_magnet_holds_a_ball_until_somebody_takes_it) {
    begin("obj_magnet 850,330");
    ASSERT_NO_FATAL_FAILURE(strike());
    ASSERT_GE(frames_until([&] { return ball().x == 850 && ball().y == 330; }), 0) << "it flew by";
    frames(60);
    EXPECT_EQ(ball().y, 330);

    // The ball hangs 150 pixels above the floor, so he has to jump for it. He swings only after he
    // has landed, as the wait for grounded ensures.
    player().x = 800;
    hold(jump);
    frames(12);
    ASSERT_NO_FATAL_FAILURE(grab_ball());
    release(jump);
    frames_until([&] { return player().grounded; });
    tap(slap);
    EXPECT_GE(frames_until([&] { return ball().x > 1300; }, 120), 0) << "the magnet doesn't let it go";
}

TEST_F(Golf, a_big_cheese_flings_players_and_balls_the_way_it_looks) {
    // Mirrored by the scale of -1, it throws to the right: the ball has to get past 1150 and the
    // player past 1500.
    begin("obj_bigcheese 1100,434 scale -1,1");
    ASSERT_NO_FATAL_FAILURE(strike());
    EXPECT_GE(frames_until([&] { return ball().y < 300 && ball().x > 1150; }), 0);
    EXPECT_GE(frames_until([&] { return ball().state == walk; }), 0) << "caught again and again";

    player().x = 1040;
    hold(right);
    EXPECT_GE(frames_until_state(actor, 60), 0);
    release(right);
    EXPECT_GE(frames_until_state(tumble, 60), 0);
    EXPECT_EQ(player().movespeed, 12);
    EXPECT_GE(frames_until([&] { return player().x > 1500; }, 120), 0) << "state " << int(state());
}

TEST_F(Golf, who_hangs_in_a_cheese_is_free_when_it_is_gone) {
    // The cheese can go in two ways, with the room or by itself, and neither may leave the player
    // in the state actor.
    for (bool destroyed : {false, true}) {
        begin("obj_bigcheese 700,434");
        player().x = 690;
        ASSERT_GE(frames_until_state(actor, 10), 0);
        frames(5);
        if (destroyed)
            instance_destroy(*first<obj_bigcheese>());
        else
            room::restart();
        frames(3);
        EXPECT_NE(state(), actor);
        game::end();
    }
}

TEST_F(Golf, the_playground_takes_a_far_shot_two_high_ones_and_a_flat_one) {
    play_from(Room("playground_golf"));
    with(find_kind("obj_cheeseslime"),
         instance_destroy_quietly);  // they would be grabbed in place of the ball
    for (Key aim : {slap, up, up, down}) {
        SCOPED_TRACE(ball().x);
        player().x = ball().x - 50;
        player().y = ball().y - 70;  // it may lie at the foot of a slope
        player().xscale = 1;
        frames(20);
        if (ball().state == actor_state::magnet) {
            hold(jump);
            frames(12);
        }
        ASSERT_NO_FATAL_FAILURE(strike(aim));
        // For a ball on a magnet, jump stays held through the grab and the swing.
        release(jump);
        frames(250);  // till it rests
    }
    EXPECT_EQ(count("obj_pizzaballblock"), 0);
}

}  // namespace

/*
 * Throws players off springs, planks, balloons and mushrooms, and sends them through teleporters,
 * from many different moves. A test sets position, state and often the sprite by hand, lets the
 * game run and then reads vsp, where negative means upward, or the state that follows. Much of it
 * guards against a player getting stuck: a move that ends on landing must also end when a spring
 * throws him first. Loops play several cases in one test, so keys held in one round are let go
 * where they would disturb the next.
 */
#include "game/level_objects/springs.h"

#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/teleporter.h"
#include "game/player/character.h"
#include "game/player/player_collision.h"
#include "game/transformations/rider.h"
#include "runtime/audio.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::bump, actor_state::bodyslam, actor_state::crouchjump, actor_state::knightpep,
    actor_state::knightpepbump, actor_state::mach2, actor_state::mach3, actor_state::normal,
    actor_state::punch, actor_state::ratmountgroundpound, actor_state::ratmountjump, actor_state::sjump,
    actor_state::skid, actor_state::slipbanan, actor_state::tackle, actor_state::tumble;

namespace {

struct Springs : Play {
    // The sprite, hsp, vsp and grounded are left as they were; tests that depend on them set them
    // after this call or allow for what is left over.
    void place(double x, double y, actor_state state, double movespeed = 0) {
        player().x = x;
        player().y = y;
        player().state = state;
        player().movespeed = movespeed;
    }
};

TEST_F(Springs, end_a_knight_and_never_leave_anybody_in_the_ground) {
    enter(hall(40, 14, "obj_superspring 640,434\nobj_slope 608,448 scale 2,1"));
    place(610, 434, knightpep);
    // Called directly instead of waiting for a touch, so the player is moved from 610 to the
    // spring's 640 and thus into the slope.
    first<obj_superspring>()->throw_off(player());
    EXPECT_EQ(player().state, sjump);
    EXPECT_EQ(player().x, 640);
    EXPECT_EQ(instance_number<obj_knightdebris>(), 6);
    frames(10);
    EXPECT_LT(player().y, 380) << "the slope it was moved into lets it go";
}

TEST_F(Springs, in_a_wall_turn_runners_and_leave_walkers_alone) {
    for (const bool runs : {true, false}) {
        enter(hall(40, 9, "obj_sidesuperspring 960,256 scale -1,1"));
        place(700, 274, runs ? mach3 : normal, runs ? 14 : 0);
        hold(right);  // all the time
        if (runs) hold(attack);
        // At 14 a frame the runner needs about 18 frames to the spring at 960, which leaves him
        // some 20 to get back below 750, although right stays held.
        frames(40);
        EXPECT_EQ(player().xscale, runs ? -1 : 1);
        EXPECT_EQ(player().x < 750, runs);
        // Otherwise the walker of the next round would start to run.
        release(attack);
    }
}

TEST_F(Springs, in_a_wall_send_slow_runners_back_too) {
    enter(hall(40, 9, "obj_sidesuperspring 960,256 scale -1,1"));
    place(850, 274, mach2, 6.5);
    hold(right);
    hold(attack);
    ASSERT_GE(frames_until([&] { return player().xscale < 0; }, 60), 0);
    // Turning round is not enough: with right still held he has to be carried 50 pixels away from
    // where he turned.
    const double spring = player().x;
    EXPECT_GE(frames_until([&] { return player().x < spring - 50; }, 30), 0);
}

TEST_F(Springs, planks_throw_up_who_rolls_over_them) {
    enter(hall(40, 14, "obj_bounceplank 608,416 scale 3,1"));
    place(640, 340, tumble, 6);
    player().sprite_index = player().spr_machroll;
    hold(down);
    // The y at which he would stand on the plank, 370, so the check below asks for a rise above
    // 330 and not for a mere hop.
    const double plank = 416 - 46;
    ASSERT_GE(frames_until([&] { return player().vsp < 0; }, 30), 0);
    EXPECT_GE(frames_until([&] { return player().y < plank - 40; }, 20), 0);
}

TEST_F(Springs, in_the_floor_throw_up_at_once_who_walks_onto_them) {
    for (const char* spring : {"obj_bounceplank", "obj_tomatoblock"}) {
        // The spring fills the gap from 608 to 704 between two blocks of the same height. His feet
        // at 306 + 46 = 352 are level with it, so he walks onto it without ever falling.
        enter(hall(40, 14,
                   "obj_solid 32,352 scale 18,4\nobj_solid 704,352 scale 10,4\n" + std::string(spring) +
                       " 608,352 scale 3,1"));
        place(560, 306, normal);
        hold(right);
        ASSERT_GE(frames_until([&] { return player().vsp < 0; }, 60), 0) << spring;
        EXPECT_GE(frames_until([&] { return player().y < 200; }, 30), 0) << spring;
    }
}

TEST_F(Springs, planks_end_the_recoil_of_a_rocket) {
    enter(hall(40, 14, "obj_bounceplank 512,416 scale 6,1"));
    place(800, 340, bump);
    player().sprite_index = player().spr_rockethitwall;
    // place sets movespeed alone, and the recoil runs on hsp.
    player().hsp = -3.5;
    ASSERT_GE(frames_until([&] { return player().vsp < -10; }, 30), 0);
    hold(right);
    // As long as the recoil lasted he could not steer, so moving right against it shows that it is
    // over.
    EXPECT_GE(frames_until([&] { return player().hsp > 0; }, 30), 0);
}

TEST_F(Springs, planks_end_moves_that_last_until_one_lands) {
    enter(hall(40, 14, "obj_bounceplank 512,416 scale 6,1"));
    place(700, 340, knightpepbump);
    EXPECT_GE(frames_until_state(knightpep, 60), 0);

    // Placed anew right after a throw, he still has its vsp; the 60 frames cover the rest of that
    // rise as well as the fall.
    place(700, 340, punch);
    player().sprite_index = player().spr_breakdanceuppercutend;
    EXPECT_GE(frames_until_state(actor_state::jump, 60), 0);

    place(700, 340, crouchjump);
    EXPECT_GE(frames_until_state(actor_state::jump, 60), 0);

    // Comes last because it changes the player for good, and the moves above are made on foot.
    put_on_rat(player(), true);
    player().brick = false;
    place(700, 340, ratmountgroundpound);
    player().sprite_index = find_sprite("spr_lonerozudev_groundpound");
    EXPECT_GE(frames_until_state(ratmountjump, 60), 0);
}

TEST_F(Springs, planks_throw_up_who_climbs_to_the_end_of_a_ladder_below_them) {
    for (const bool rides : {false, true}) {
        enter(hall(40, 14, "obj_ladder 640,352 scale 1,3\nobj_bounceplank 608,320 scale 3,1"));
        if (rides) put_on_rat(player(), true);
        place(656, 402, rides ? actor_state::ratmountladder : actor_state::ladder);
        hold(up);
        EXPECT_GE(frames_until([&] { return player().y < 200; }, 60), 0) << rides;
        // Held on, it would already act when the next round builds its hall.
        release(up);
    }
}

TEST_F(Springs, planks_are_silent_below_who_flies_straight_ahead) {
    enter(hall(40, 14, "obj_bounceplank 512,416 scale 6,1"));
    player().character = Character::N_POGO;
    // The sprites follow the character, so they are fetched again after it has changed.
    scr_characterspr(player());
    // Feet at 370 + 46 = 416, exactly on the plank. Ten frames at 14 take him from 560 to 700,
    // just short of its end at 704.
    place(560, 370, mach3, 14);
    player().sprite_index = find_sprite("spr_playerN_jetpackboost");
    hold(right);
    frames(10);
    EXPECT_EQ(state(), mach3);
    EXPECT_FALSE(audio::playing(Sound("sfx_bounce")));
    place(560, 370, mach3, 14);
    hold(down);
    frames(4);
    EXPECT_EQ(state(), actor_state::machroll) << "pressed down, it slides along them";
    EXPECT_FALSE(audio::playing(Sound("sfx_bounce")));
}

TEST_F(Springs, planks_are_silent_below_a_rocket_which_they_cannot_throw) {
    enter(hall(60, 14, "obj_bounceplank 512,416 scale 10,1"));
    place(560, 300, actor_state::rocket, 16);
    player().sprite_index = player().spr_rocket;
    hold(down);
    // One frame in the air first, so that a grounded left from before cannot end the wait.
    frames(1);
    ASSERT_GE(frames_until([&] { return player().grounded; }, 30), 0);
    EXPECT_FALSE(audio::playing(Sound("sfx_bounce")));
}

TEST_F(Springs, throw_up_whoever_slams_onto_them) {
    for (const char* spring :
         {"obj_bounceplank 512,416 scale 6,1", "obj_tomatoblock 576,416 scale 4,1", "obj_mushroom 640,448"}) {
        SCOPED_TRACE(spring);
        enter(hall(40, 14, spring));
        place(640, 200, bodyslam);
        ASSERT_GE(frames_until([&] { return player().vsp < -10; }, 60), 0);
        frames(3);
        EXPECT_EQ(state(), actor_state::jump) << "and doesn't lie in the air";
        const double before = player().y;
        hold(right);
        frames(10);
        EXPECT_LT(player().y, before - 50);
        // Besides rising he has to answer to right, which a slam that went on would not let him
        // do.
        EXPECT_GT(player().x, 645);
        release(right);
    }
}

TEST_F(Springs, nobody_is_held_at_a_wall_by_a_move_that_lasts_until_he_lands) {
    // Both things reach along nearly the whole hall, so there is no plain floor on which these
    // moves could end. He starts at 47, close to the wall at 32 and heading into it.
    for (const char* thing : {"obj_bounceplank 32,448 scale 38,1", "obj_ventilator 32,224 scale 38,8"})
        for (const actor_state move : {punch, tackle, slipbanan}) {
            enter(hall(40, 14, thing));
            place(47, 300, move, -6);
            player().sprite_index = player().spr_kungfujump;
            EXPECT_GE(frames_until_state(actor_state::jump, 90), 0) << thing << int(move);
            hold(right);
            EXPECT_GE(frames_until([&] { return player().x > 150; }, 60), 0) << thing << int(move);
        }
}

TEST_F(Springs, balloons_come_back) {
    enter(hall(40, 14, "obj_balloon 640,400"));
    const auto& balloon = *first<obj_balloon>();
    place(640, 434, normal);
    frames(1);
    EXPECT_LT(player().vsp, -13);
    EXPECT_FALSE(balloon.visible);
    frames(15);
    EXPECT_LT(player().y, 290) << "also who only walked into it, and holds no jump";
    // Taken away from the balloon, so that he doesn't burst it again in the frame in which it
    // returns.
    place(200, 434, normal);
    // 16 frames have passed since the touch, so the balloon is away for about 100 in all.
    EXPECT_NEAR(frames_until([&] { return balloon.visible; }), 85, 1);
    EXPECT_EQ(balloon.x, 640);
}

TEST_F(Springs, whoever_turns_above_two_balloons_comes_down_again) {
    enter(hall(40, 30, "obj_balloon 600,660\nobj_balloon 664,660"));
    // Bursting one 50 frames early puts the two half a turn of about 100 frames apart.
    first<obj_balloon>()->burst();
    frames(50);  // so that one of them is back whenever he comes down
    // Halfway between the balloons at 600 and 664, so he can touch either.
    place(632, 640, skid);
    player().sprite_index = player().spr_mach3boost;
    frames(30);
    hold(left);
    EXPECT_GE(frames_until([&] { return player().grounded; }, 200), 0);
}

TEST_F(Springs, mushrooms_throw_up_all_but_who_pounds_them) {
    enter(hall(40, 14, "obj_mushroom 640,250"));
    place(640, 150, bodyslam);
    frames(15);
    // Below the mushroom and still falling, so the slam went through it.
    EXPECT_GT(player().y, 250);
    EXPECT_GT(player().vsp, 0);
    hold(attack);
    place(640, 250, mach3, 14);
    frames(1);
    // He was falling when he was placed here, and vsp was not reset: the throw replaces the speed
    // and doesn't add to it.
    EXPECT_EQ(player().vsp, -14);
    EXPECT_EQ(player().state, mach3) << "the run goes on";

    global.coop = true;
    auto& second = *first<obj_player2>();
    second.state = normal;
    second.x = 640;
    second.y = 250;
    // The mushroom threw the player just before, and must need no pause before it throws the next
    // one.
    frames(1);
    EXPECT_EQ(second.vsp, -14) << "right behind his partner";
}

TEST_F(Springs, teleporters_give_back_the_move_that_they_interrupted) {
    // The third teleporter has another trigger; arriving near 1600 and not 1800 shows that the
    // trigger picks the target.
    enter(hall(80, 14,
               "obj_teleporter 640,434 trigger=2 start=1\nobj_teleporter 1600,434 trigger=2\n"
               "obj_teleporter 1800,434 trigger=3"));
    hold(attack);
    place(500, 434, mach3, 15);
    ASSERT_GE(frames_until([&] { return !player().visible; }, 30), 0);
    // He counts as back only when both visible and image_alpha show him, since either can hide
    // him.
    EXPECT_NEAR(frames_until([&] { return player().visible && player().image_alpha > 0; }), 35, 1);
    EXPECT_EQ(player().state, mach3);
    EXPECT_EQ(player().movespeed, 15);
    EXPECT_NEAR(player().x, 1600, 20);
}

TEST_F(Springs, teleporters_leave_M_in_no_ceiling) {
    // The target is at 64, just 32 below the ceiling, so a player set there unchanged could
    // overlap it.
    enter(hall(80, 14, "obj_teleporter 640,434 trigger=2 start=1\nobj_teleporter 1600,64 trigger=2"));
    player().character = Character::M;
    scr_characterspr(player());
    place(640, 434, normal);
    ASSERT_GE(frames_until([&] { return player().x > 1500 && player().state == normal; }, 60), 0);
    EXPECT_FALSE(scr_solid_player(player(), player().x, player().y));
}

// The hand would lose him, and he would hang in its grip for ever.
TEST_F(Springs, teleporters_take_nobody_out_of_a_hand) {
    enter(hall(80, 14, "obj_teleporter 640,434 trigger=2 start=1\nobj_teleporter 1600,434 trigger=2"));
    for (const Sprite look : {player().spr_catched, player().spr_boxxedpepair}) {
        place(640, 434, bump);
        player().sprite_index = look;
        // A negative result is wanted here: in 60 frames on top of the teleporter he must not be
        // moved.
        EXPECT_LT(frames_until([&] { return player().x > 1500; }, 60), 0);
    }
}

}  // namespace

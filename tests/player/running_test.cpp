/*
 * Checks running in its stages mach2 and mach3 and what a run turns into: skids, turns, bumps,
 * climbs, rolls, dives and slams. thing() places obstacles by cell, and run_at() puts the player
 * into a state at a speed, with right and attack held. Tests then let go of keys or overwrite
 * fields such as x and grounded, after entering the hall. frames_until() and frames_until_state()
 * give the number of frames passed, or -1 if the limit runs out, so ASSERT_GE(..., 0) means "in
 * time".
 */
#include <cmath>

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/character.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::bump, actor_state::climbwall, actor_state::bodyslam, actor_state::mach2,
    actor_state::mach3, actor_state::machroll, actor_state::skid, actor_state::normal, actor_state::tumble;

namespace {

struct Running : Play {
    static constexpr int air = 7;

    void enter_hall(int cells, const std::string& things = "") { enter(hall(cells, air, things)); }
    // In cells from the left and from the floor up
    static std::string thing(const std::string& kind, int cell, int up, const std::string& more = "") {
        // The top of the floor is at y = 8 * 32 = 256. up = 2 gives 192, the top side of a thing
        // two cells high that stands on the floor; up = 0 is the floor's own height. The line
        // break at the end lets several things be joined with +.
        return concat(kind, " ", cell * 32, ",", (air + 1 - up) * 32, " ", more, "\n");
    }
};

TEST_F(Running, gathers_speed_to_the_frame) {
    const struct {
        Character character;
        int frames_to_mach3;
    } runners[] = {{P, 62}, {Q, 32}, {V, 46}};
    for (const auto& runner : runners) {
        SCOPED_TRACE(runner.character);
        enter_hall(60);
        player().character = runner.character;
        hold(right);
        hold(attack);
        ASSERT_GE(frames_until_state(mach2), 0);
        EXPECT_EQ(frames_until_state(mach3), runner.frames_to_mach3);
        release(right);
        release(attack);
    }
}

TEST_F(Running, a_conveyor_lends_its_speed) {
    enter_hall(60, thing("obj_railh2", 1, 0, "scale 40,1"));
    hold(right);
    hold(attack);
    ASSERT_GE(frames_until_state(mach2), 0);
    const int frames_to_mach3 = frames_until_state(mach3);
    EXPECT_GT(frames_to_mach3, 20);
    EXPECT_LT(frames_to_mach3, 40);
    // mach3 begins while the player's own movespeed is still below 10: the conveyor's part counts
    // for the change of state but is not added to movespeed.
    EXPECT_LT(player().movespeed, 10);
}

TEST_F(Running, leads_up_no_wall_that_a_conveyor_carries_it_back_into) {
    enter_hall(60);
    player().x = 100;
    player().y -= 100;
    run_at(6, mach2);
    // 16 to the left outweighs its own 6 to the right, so the player comes to the left wall
    // backwards while its keys still point right.
    player().railmovespeed = 16;
    player().raildir = -1;
    EXPECT_EQ(frames_until_state(climbwall, 20), -1);
    EXPECT_LT(player().x, 60) << "it came to the wall";
}

TEST_F(Running, goes_crazy_after_160_frames_at_full_speed) {
    // 160 frames at some 12 pixels take 1920 pixels, or 60 cells; in a short hall the wall would
    // end the run first.
    enter_hall(120);
    run_at(12, mach3);
    EXPECT_EQ(frames_until([&] { return player().mach4mode; }), 160);
    EXPECT_EQ(player().sprite_index, player().spr_crazyrun);
    const double before = player().movespeed;
    frames(1);
    EXPECT_NEAR(player().movespeed - before, 0.1, 1e-9);
}

TEST_F(Running, at_full_speed_jumps_once_for_a_press_below_a_low_ceiling) {
    enter(hall(80, 2));
    run_at(18, mach3);
    frames(5);
    tap(jump);
    frames(1);
    int first_frames = 0;  // every jump shows one
    for (int frame = 0; frame < 6; ++frame) {
        frames(1);
        // A new jump starts its animation over. The first image may stay for up to three frames,
        // so a higher count means that the player has jumped again.
        first_frames += player().image_index < 1;
    }
    EXPECT_LE(first_frames, 3);
}

TEST_F(Running, skids_to_a_halt_when_it_lets_go) {
    for (const auto& [speed, length] : {std::pair{8.0, 18}, {12.0, 28}, {16.0, 38}}) {
        SCOPED_TRACE(speed);
        enter_hall(60);
        run_at(speed, speed < 12 ? mach2 : mach3);
        player().movespeed = speed;
        release(attack);
        release(right);
        frames(1);
        ASSERT_EQ(state(), skid);
        // Set again, because the frame in which the skid began may have taken some of it. From
        // here 4 more speed makes 10 more frames: 18, 28, 38.
        player().movespeed = speed;
        EXPECT_EQ(frames_until_state(normal), length);
    }
}

TEST_F(Running, walks_out_of_a_skid_without_a_pause) {
    enter_hall(60);
    run_at(9, mach2);
    // Right stays held, so the skid has to lead straight into walking.
    release(attack);
    ASSERT_GE(frames_until_state(normal, 60), 0);
    for (int frame = 0; frame < 30; ++frame) {
        frames(1);
        EXPECT_NE(player().sprite_index, player().spr_idle);
    }
    EXPECT_EQ(player().sprite_index, player().spr_move);
}

TEST_F(Running, a_slow_run_just_stops_or_turns) {
    enter_hall(30);
    run_at(7, mach2);
    release(right);
    hold(left);
    frames(1);
    // At 7 it turns at once and its speed drops to 6; at 9, in the next test, it has to skid
    // first.
    EXPECT_EQ(state(), mach2);
    EXPECT_EQ(player().xscale, -1);
    EXPECT_EQ(player().movespeed, 6);
    release(attack);
    frames(1);
    EXPECT_EQ(state(), normal);
}

TEST_F(Running, turns_without_stopping) {
    const struct {
        actor_state run;
        double speed, speed_after;
    } turns[] = {{mach2, 9, 8}, {mach3, 14, 12}};
    for (const auto& turn : turns) {
        SCOPED_TRACE(turn.speed);
        enter_hall(60);
        run_at(turn.speed, turn.run);
        frames(3);
        release(right);
        hold(left);
        frames(1);
        ASSERT_EQ(state(), skid);
        // It faces the old way during the skid and turns round at the end, when the run goes on at
        // a somewhat lower speed.
        EXPECT_EQ(player().xscale, 1);
        const int skid = frames_until_state(turn.run);
        EXPECT_GT(skid, 15);
        EXPECT_LT(skid, 40);
        EXPECT_EQ(player().xscale, -1);
        EXPECT_EQ(player().movespeed, turn.speed_after);
        EXPECT_EQ(player().sprite_index, turn.run == mach3 ? player().spr_mach4 : player().spr_mach);
        release(left);
    }
}

TEST_F(Running, a_turn_in_the_air_waits_for_the_ground) {
    enter_hall(60);
    run_at(9, mach2);
    frames(1);
    release(right);
    hold(left);
    frames(1);
    // Lifted by hand, so that a skid begun on the ground goes on in the air. The 28 frames have to
    // end before it is back on the floor, where the turn is completed.
    player().y -= 60;
    player().vsp = -8;
    player().grounded = false;
    frames(28);
    EXPECT_EQ(state(), skid);
    EXPECT_EQ(player().sprite_index, spr_player_machslideboostfall);
    ASSERT_GE(frames_until_state(mach2, 60), 0);
    EXPECT_EQ(player().xscale, -1);
}

// Others than the hero show another sprite when they slide, and came to no rest on their faces.
TEST_F(Running, everybody_gets_up_from_a_slide_on_the_face) {
    for (Character character : {P, N, V}) {
        SCOPED_TRACE(character);
        enter_hall(30);
        player().character = character;
        load_character_sprites(player(), character, true);
        // The state is that of any skid; it is the sprite that makes this one a slide on the face.
        player().state = skid;
        player().sprite_index = spr_player_crouchslide;
        player().movespeed = 6;
        ASSERT_GE(frames_until_state(normal, 60), 0);
        EXPECT_TRUE(player().facehurt);
    }
}

TEST_F(Running, walls_stop_it_and_steps_do_not) {
    const struct {
        const char* what;
        actor_state run;
        int wall;  // cells
        actor_state then;
    } meetings[] = {
        {"a step at mach 2", mach2, 1, mach2},
        {"a step at mach 3", mach3, 1, mach3},
        {"a wall at mach 2", mach2, 2, bump},
        {"a wall at mach 3", mach3, 2, bump},
    };
    for (const auto& meeting : meetings) {
        SCOPED_TRACE(meeting.what);
        enter_hall(40, thing("obj_solid", 7, meeting.wall, concat("scale 20,", meeting.wall)));
        run_at(meeting.run == mach3 ? 13 : 9, meeting.run);
        frames_until([&] { return state() == bump || player().x > 10 * 32; }, 60);
        EXPECT_EQ(state(), meeting.then);
        if (meeting.then == bump) {
            // At mach 3 it is thrown back, at mach 2 it stops dead.
            EXPECT_EQ(player().hsp, meeting.run == mach3 ? -6 : 0);
            ASSERT_GE(frames_until_state(normal, 90), 0);
        }
    }
}

TEST_F(Running, no_step_stops_a_jump_whenever_it_begins) {
    for (const bool dashes : {false, true})
        for (const actor_state run : {mach2, mach3})
            for (int before = 0; before < 14; ++before) {
                SCOPED_TRACE(testing::Message() << dashes << ' ' << int(run) << ", frame " << before);
                enter_hall(40, thing("obj_solid", 7, 1, "scale 20,1"));
                run_at(run == mach3 ? 13 : 9, run);
                if (dashes) tap(slap);
                // The step is about four cells from the start, some 13 frames at 9 pixels, so the
                // jumps begin all along the way to it.
                frames(before);
                hold(jump);
                EXPECT_GE(frames_until([&] { return player().x > 10 * 32; }, 40), 0);
                release(jump);
            }
}

TEST_F(Running, whoever_stands_at_a_wall_does_not_run_into_it_again) {
    // A negative scale mirrors a slope: from cell 14 the second wall reaches left to cell 12,
    // where its tall side faces the runner.
    for (const std::string& wall :
         {thing("obj_solid", 12, 2, "scale 2,2"), thing("obj_slope", 14, 2, "scale -2,2"),  // its tall back
          thing("obj_slope", 12, 3, "scale 3,3") + thing("obj_solid", 10, 5, "scale 9,2")}) {  // a low corner
        SCOPED_TRACE(wall);
        enter_hall(40, wall);
        run_at(9, mach2);
        ASSERT_GE(frames_until_state(bump, 60), 0);
        ASSERT_GE(frames_until_state(normal, 60), 0);
        // Right and attack are still held, yet standing at the wall must not lead to a second
        // bump.
        EXPECT_EQ(frames_until_state(bump, 60), -1);
    }
}

TEST_F(Running, begins_also_right_at_a_block_that_breaks) {
    for (const auto& [character, block] :
         {std::pair{P, "obj_destroyable3"}, {M, "obj_destroyable3"}, {M, "obj_metalblock"}}) {
        SCOPED_TRACE(concat(name_of(character), " at ", block));
        enter_hall(40, thing(block, 14, 2));
        player().character = character;
        scr_characterspr(player());
        hold(right);
        frames(120);  // it has walked there, and stands
        hold(attack);
        frames(10);
        EXPECT_FALSE(instance_exists<Block>());
        release(right);
        release(attack);
        // saveroom outlasts the hall, so what was broken in this round is forgotten before the
        // next.
        global.saveroom.clear();
    }
}

TEST_F(Running, a_crash_shakes_enemies_off_their_feet) {
    enter_hall(30, thing("obj_baddie", 5, 2));
    obj_baddie& enemy = *first<obj_baddie>();
    frames(10);  // it lands
    // Four cells from the right wall and 22 from the enemy: the crash has to be felt far away.
    player().x = 27 * 32;
    run_at(13, mach3);
    ASSERT_GE(frames_until_state(bump, 30), 0);
    EXPECT_LT(enemy.vsp, 0);
}

TEST_F(Running, runs_up_walls_from_the_air) {
    const struct {
        const char* wall;
        actor_state run, then;
    } meetings[] = {
        {"obj_solid", mach2, climbwall},      {"obj_solid", mach3, climbwall},
        {"obj_metalblock", mach2, climbwall}, {"obj_metalblock", mach3, mach3},
        {"obj_destructibles", mach2, mach2},
    };
    for (const auto& meeting : meetings) {
        SCOPED_TRACE(std::string(meeting.wall) + (meeting.run == mach3 ? " at mach 3" : " at mach 2"));
        enter_hall(40, thing(meeting.wall, 8, 7, "scale 1,7"));
        run_at(meeting.run == mach3 ? 13 : 10, meeting.run);
        // The wall begins at x = 256. From 20 pixels before it, the single frame played below is
        // enough to meet it, still in the air.
        player().x = 8 * 32 - 20;
        player().y -= 60;
        player().grounded = false;
        frames(1);
        EXPECT_EQ(state(), meeting.then);
        if (meeting.then == climbwall) {
            EXPECT_EQ(player().wallspeed, player().movespeed);
        }
    }
}

TEST_F(Running, up_a_wall_ends_below_a_slope) {
    enter_hall(40, thing("obj_solid", 20, air, "scale 2,7") + thing("obj_slope", 19, 5));
    run_at(12, climbwall);
    // Right beside the wall, whose side is at x = 640. The slope covers 608 to 640 at y from 96 to
    // 128, so it closes the way up.
    player().x = 20 * 32 - 15;
    player().wallspeed = 12;
    EXPECT_GE(frames_until_state(actor_state::sjumpland, 60), 0);
}

TEST_F(Running, jumps_over_slopes_from_right_before_them) {
    for (int before = 20; before <= 100; before += 20) {
        SCOPED_TRACE(before);
        enter_hall(80, thing("obj_slope", 40, 1) + thing("obj_slope", 41, 2) + thing("obj_solid", 41, 1) +
                           thing("obj_solid", 42, 2, "scale 38,2"));
        player().x = 40 * 32 - before;
        run_at(19, mach3);
        hold(jump);
        // The slopes themselves lead up 64 pixels; a further cell on top of that shows a real
        // jump.
        EXPECT_GE(frames_until([&] { return height() > 64 + 32; }, 20), 0);
        release(jump);
    }
}

TEST_F(Running, full_speed_passes_mach_3_walls) {
    // It fills all seven cells up to the ceiling, so the way on leads through it.
    enter_hall(40, thing("obj_mach3solid", 8, 7, "scale 1,7"));
    run_at(13, mach3);
    frames(40);
    EXPECT_EQ(state(), mach3);
    EXPECT_GT(player().x, 10 * 32);
}

TEST_F(Running, a_jump_pressed_before_landing_is_taken) {
    enter_hall(60);
    run_at(9, mach2);
    hold(jump);
    frames(20);
    release(jump);
    ASSERT_GE(frames_until([&] { return player().vsp > 0 && height() < 50; }, 60), 0);
    hold(jump);
    frames(1);
    // Makes sure that the press came before the landing; on the floor it would be an ordinary
    // jump.
    ASSERT_FALSE(player().grounded);
    EXPECT_GE(frames_until([&] { return player().vsp < 0; }, 7), 0);
    EXPECT_EQ(state(), mach2);
}

TEST_F(Running, one_press_is_one_jump_also_under_a_low_ceiling) {
    enter(hall(60, 2));
    run_at(9, mach2);
    hold(jump);
    int jumps = 0;
    for (int frame = 0; frame < 12; ++frame) {
        frames(1);
        // One jump shows this sprite for a single frame here, so counting such frames counts the
        // jumps.
        jumps += player().sprite_index == player().spr_secondjump1;
    }
    EXPECT_EQ(jumps, 1);
}

TEST_F(Running, runs_over_slopes_under_a_low_ceiling_or_into_the_ceiling) {
    // One cell high from x = 384 to 576: the last slope is mirrored and reaches left from cell 18.
    const std::string mound = thing("obj_slope", 12, 1) + thing("obj_solid", 13, 1, "scale 4,1") +
                              thing("obj_slope", 18, 1, "scale -1,1");
    for (const auto& [run, speed] : {std::pair{mach2, 8.0}, {mach3, 13.0}}) {
        SCOPED_TRACE(speed);
        enter_hall(40, mound + thing("obj_solid", 8, 7, "scale 20,4"));  // two cells above the mound
        run_at(speed, run);
        frames_until([&] { return player().x > 20 * 32 || !is_any(state(), mach2, mach3); }, 90);
        EXPECT_GT(player().x, 20 * 32) << int(state());
        // This ceiling ends at y = 192, which leaves two cells before the mound but 32 pixels
        // above it.
        enter_hall(40, mound + thing("obj_solid", 8, 7, "scale 20,5"));  // one cell: no way on
        run_at(speed, run);
        EXPECT_GE(frames_until_state(bump, 60), 0);
        release(attack);
        release(right);
    }
}

TEST_F(Running, never_runs_on_the_spot_where_slopes_and_walls_meet) {
    for (const std::string& corner : {thing("obj_slope", 12, 4, "scale 4,4") +
                                          concat("obj_solid 448,176 scale 2,2\n"),  // half a cell high
                                      thing("obj_slope", 12, 2)})                   // hangs over the floor
        for (const auto& [run, speed] : {std::pair{mach2, 8.0}, {mach3, 13.0}}) {
            enter_hall(40, corner);
            run_at(speed, run);
            // Getting past and bumping are both accepted; still running before cell 17 after 90
            // frames is not.
            EXPECT_GE(frames_until([&] { return player().x > 17 * 32 || state() == bump; }, 90), 0) << corner;
            release(attack);
            release(right);
        }
}

TEST_F(Running, rolls_under_a_low_ceiling_until_it_can_stand) {
    enter_hall(60, thing("obj_solid", 6, 7, "scale 10,6"));  // one cell is left below
    run_at(11, mach2);
    hold(down);
    frames(1);
    ASSERT_EQ(state(), tumble);
    // The low ceiling covers x from 192 to 512. Past 256 the player is under it, so after down is
    // let go it has to stay rolled up until 512, which is the 16 * 32 checked at the end.
    frames_until([&] { return player().x > 8 * 32; }, 40);
    release(down);
    frames(5);
    EXPECT_EQ(state(), tumble);
    EXPECT_NEAR(player().hsp, 11, 0.2);
    ASSERT_GE(frames_until_state(mach2, 60), 0);
    EXPECT_GT(player().x, 16 * 32);
}

TEST_F(Running, shows_full_speed_also_when_it_gets_up_into_it) {
    enter_hall(60);
    run_at(12, mach2);
    player().sprite_index = player().spr_rollgetup;
    // The last image, so the animation ends in the next frame, in which the speed of 12 makes the
    // run mach3.
    player().image_index = player().image_number() - 1;
    frames(1);
    ASSERT_EQ(state(), mach3);
    EXPECT_EQ(player().sprite_index, player().spr_mach4);
}

TEST_F(Running, a_roll_ends_at_a_wall) {
    enter_hall(20);
    run_at(11, mach2);
    hold(down);
    ASSERT_GE(frames_until([&] { return player().movespeed == 0; }, 90), 0);
    frames(1);
    EXPECT_EQ(state(), normal);
}

TEST_F(Running, whoever_has_rolled_up_to_a_wall_can_turn_and_run) {
    enter_hall(20);
    run_at(11, mach2);
    hold(down);
    // Gets the roll going first, as the wait below would end at once if hsp were still 0.
    frames(5);
    ASSERT_GE(frames_until([&] { return player().hsp == 0; }, 90), 0);
    // Attack stays held, so that left starts a run the other way.
    for (const Key key : {down, right}) release(key);
    hold(left);
    EXPECT_EQ(frames_until_state(bump, 20), -1);
    EXPECT_LT(player().hsp, -6);
}

TEST_F(Running, a_roll_does_not_jam_where_a_slope_meets_a_low_ceiling) {
    enter_hall(40, thing("obj_solid", 8, 7, "scale 20,6") + thing("obj_slope", 12, 1));
    run_at(11, mach2);
    hold(down);
    ASSERT_GE(frames_until([&] { return player().x > 10 * 32; }, 60), 0);
    release(down);
    // One cell is left below the ceiling, and the slope at cell 12 fills it up to its full height.
    // The way on is closed and there is no room to stand, so the roll has to end in a crouch.
    EXPECT_GE(frames_until_state(actor_state::crouch, 90), 0);
}

TEST_F(Running, dives_out_of_a_jump_and_slams_out_of_the_dive) {
    enter_hall(60);
    run_at(11, mach2);
    player().y -= 120;
    player().grounded = false;
    hold(down);
    frames(2);
    EXPECT_EQ(state(), tumble);
    EXPECT_EQ(player().sprite_index, player().spr_dive);
    EXPECT_GE(player().vsp, 10);
    hold(jump);
    frames(1);
    EXPECT_EQ(state(), bodyslam);
    // The slam begins with a hop: vsp goes from 10 or more, downward, to below zero, which is
    // upward.
    EXPECT_LT(player().vsp, 0);
}

TEST_F(Running, the_skateboard_turns_at_walls_and_never_reaches_full_speed) {
    enter_hall(40);
    // Just under the 12 at which another test sees mach2 become mach3. The hall's 1280 pixels take
    // about 100 frames, time enough to gain the rest.
    run_at(11.9, mach2);
    player().skateboarding = true;
    ASSERT_GE(frames_until([&] { return player().xscale == -1; }, 200), 0);
    EXPECT_EQ(state(), mach2);
    frames(5);  // away from the wall
    hold(down);
    frames(1);
    EXPECT_EQ(state(), machroll);
    EXPECT_EQ(player().sprite_index, player().spr_clown) << "it ducks on the board";
    release(down);
    frames(2);
    EXPECT_EQ(state(), mach2);
}

TEST_F(Running, the_jetpack_flies_up_and_down_until_attack_is_pressed) {
    enter_hall(80);
    player().character = N_POGO;
    run_at(12, mach3);
    hold(up);
    frames(12);
    EXPECT_EQ(player().vsp, -8 + 0.5);  // gravity has already been added
    release(up);
    hold(down);
    frames(12);
    EXPECT_GT(player().vsp, 0);
    release(attack);
    // A runner on foot would skid now; the jetpack flies on and takes the next press of attack as
    // the sign to stop.
    frames(1);
    EXPECT_EQ(state(), mach3);
    tap(attack);
    EXPECT_EQ(state(), normal);
    EXPECT_TRUE(player().pogochargeactive);
}

TEST_F(Running, whoever_is_launched_runs_on) {
    enter_hall(80);
    run_at(14, mach3);
    player().launched = true;
    // Stands in for the held keys: the run lasts these 20 frames without them, and the skid
    // follows within two more.
    player().launch_buffer = 20;
    release(attack);
    release(right);
    frames(20);
    EXPECT_EQ(state(), mach3);
    EXPECT_GE(frames_until_state(skid, 2), 0);
}

TEST_F(Running, roars_as_long_as_it_runs) {
    enter_hall(150);
    // From 12 it takes 160 frames to mach4mode; from just below 16 it takes 60 at most.
    run_at(15.9, mach3);
    frames(2);
    EXPECT_TRUE(audio::playing(sfx_mach3));
    ASSERT_GE(frames_until([&] { return player().mach4mode; }, 60), 0);
    EXPECT_FALSE(audio::playing(sfx_mach3));
    EXPECT_TRUE(audio::playing(sfx_mach4));
    // In frames, at 60 a second. The loop below goes ten frames past the end of the sound, though
    // no further than 120 in all, to see that it starts over; one silent frame is allowed for
    // that.
    const int roar = int(audio::length(sfx_mach4) * 60);
    int silent = 0;
    for (int frame = 0; frame < std::min(roar + 10, 120); ++frame) {
        frames(1);
        if (state() == mach3 && !audio::playing(sfx_mach4)) ++silent;
    }
    EXPECT_LE(silent, 1);
    release(attack);
    release(right);
    ASSERT_GE(frames_until_state(skid, 30), 0);
    EXPECT_FALSE(audio::playing(sfx_mach4));

    player().state = actor_state::actor;  // a picture is shown, for which it is held in its pose
    // The sprite is still that of full speed, so the sound cannot go by the sprite alone.
    player().sprite_index = player().spr_crazyrun;
    player().hsp = 0;
    frames(2);
    EXPECT_FALSE(audio::playing(sfx_mach4));

    global.coop = true;
    obj_player2& partner = *first<obj_player2>();
    partner.state = actor_state::gotoplayer;  // left behind at full speed
    partner.sprite_index = partner.spr_crazyrun;
    frames(2);
    EXPECT_FALSE(audio::playing(sfx_mach4));
}

}  // namespace

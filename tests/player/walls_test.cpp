/*
 * Drives the player through small built rooms and checks how he gets up, along and off walls and
 * ladders. The fixtures build on Play: they enter a room, place him and often write his state
 * directly, then the tests hold keys, step frames and compare state, speed and height. Positions
 * are in pixels and a cell is 32 of them, so expected heights follow from the scale in the room
 * text. Waits give -1 when the state doesn't come in time. Keys stay down until released, so loops
 * let go of them at the end of a round.
 */
#include "game/common/collision.h"
#include "game/level_objects/ladders.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::bump, actor_state::climbwall, actor_state::bodyslam, actor_state::freefallland,
    actor_state::hang, actor_state::highjump, actor_state::ladder, actor_state::mach2, actor_state::mach3,
    actor_state::normal, actor_state::secondjump, actor_state::sjumpland;

namespace {

// The plain name jump is the key that tap and hold take, so the state gets a name of its own here.
constexpr actor_state in_air = actor_state::jump;

// The player stands at the foot of a wall of so many cells, with its ledge to the right.
struct Walls : Play {
    // The wall's top lies under one row of ceiling and the free rows: with 3 cells and 6 of air it
    // is at 7 * 32 = 224, and 3 cells more reach the floor at 320. Being 30 cells wide, it runs
    // from 288 to the hall's right side at 1248. With no air it closes up to the ceiling.
    void enter_before_wall(int cells, int air = 6) {
        enter(hall(38, cells + air,
                   "obj_solid 288," + std::to_string((air + 1) * 32) + " scale 30," + std::to_string(cells)));
        player().x = 288 - 15;
    }
    // Skips the run that leads to a climb. The attack key has to be down before the first frame,
    // since letting go of it ends the climb.
    void run_up_at(double wallspeed) {
        hold(attack);
        player().state = climbwall;
        player().wallspeed = wallspeed;
    }
};

TEST_F(Walls, flatten_nobody_who_hops_along_them_with_run_held) {
    enter_before_wall(3);
    hold(right);
    hold(attack);
    frames(5);
    tap(jump);
    ASSERT_GE(frames_until([&] { return !player().grounded; }, 5), 0);
    ASSERT_GE(frames_until([&] { return player().grounded; }, 60), 0);
    // -1 means that no bump came in ten frames after the landing, though both keys are still down
    // against the wall.
    EXPECT_EQ(frames_until_state(bump, 10), -1);
}

TEST_F(Walls, are_run_up_and_over) {
    // The climb gains 0.15 a frame, so the 14 cells bring him to the top faster than the 3 do, and
    // he leaves them in mach3 instead of mach2.
    for (const auto& [cells, run] : {std::pair{3, mach2}, {14, mach3}}) {
        SCOPED_TRACE(cells);
        enter_before_wall(cells);
        run_up_at(10);
        frames(2);
        EXPECT_NEAR(player().wallspeed, 10.3, 1e-9);
        ASSERT_GE(frames_until([&] { return state() != climbwall; }, 90), 0);
        EXPECT_EQ(state(), run);
        // The speed gained upwards is carried over into the run on the ledge.
        EXPECT_EQ(player().movespeed, player().wallspeed);
        ASSERT_GE(frames_until([&] { return player().grounded; }, 60), 0);
        EXPECT_EQ(height(), cells * 32) << "it runs on, on the ledge";
        EXPECT_EQ(state(), run);
        release(attack);
    }
}

TEST_F(Walls, push_off_who_lets_go) {
    enter_before_wall(14);
    run_up_at(10);
    frames(10);
    release(attack);
    const double x = player().x;
    ASSERT_GE(frames_until_state(in_air, 5), 0);
    frames(10);
    EXPECT_LT(player().x, x - 5);
    EXPECT_GT(player().x, x - 60) << "a short push";

    enter_before_wall(14);
    run_up_at(10);
    // The buffer outlasts nine frames without the key and is used up on the tenth. He then ends in
    // normal, not in the push of the first half.
    player().grabclimbbuffer = 10;
    release(attack);
    frames(9);
    EXPECT_EQ(state(), climbwall) << "out of a grab dash it holds on for a moment";
    frames(1);
    EXPECT_EQ(state(), normal);
}

TEST_F(Walls, are_jumped_off) {
    const struct {
        Character character;
        double run;  // as the TF character counts it
        actor_state then;
        double hsp, vsp;
    } jumps[] = {{P, 0, mach2, -10, -11}, {TF, 0, mach2, -8, -9}, {TF, 100, mach3, -8, -9}};
    for (const auto& each : jumps) {
        SCOPED_TRACE(each.character);
        enter_before_wall(14);
        player().character = each.character;
        player().movespeed = 8;
        player().mach2 = each.run;
        run_up_at(10);
        frames(10);
        hold(jump);
        frames(1);
        EXPECT_EQ(state(), each.then);
        // Gravity has already acted once in the frame of the leap, so P shows -11 plus grav. The
        // sideways speed is looked at one frame later.
        EXPECT_EQ(player().vsp, each.vsp + player().grav);
        frames(1);
        EXPECT_EQ(player().hsp, each.hsp);
        release(jump);
        release(attack);
    }
}

TEST_F(Walls, end_at_a_ceiling) {
    // Without air the wall meets the ceiling and there is no ledge to get over, so the climb must
    // end in some other way.
    enter_before_wall(8, 0);
    run_up_at(10);
    ASSERT_GE(frames_until_state(sjumpland, 60), 0);
    ASSERT_GE(frames_until_state(in_air, 30), 0);

    enter_before_wall(8, 0);
    run_up_at(10);
    player().verticalbuffer = 60;  // on its way through a vertical hallway
    // The 8 cells are 256 pixels, which a climb at 10 or more covers in about 26 frames. After 50
    // he is long at the ceiling, while the buffer of 60 still runs and keeps him in the climb.
    frames(50);
    EXPECT_EQ(state(), climbwall);

    enter_before_wall(8, 0);
    run_up_at(10);
    player().skateboarding = true;
    ASSERT_GE(frames_until_state(bump, 60), 0);
    // The wall is to his right, so a negative speed throws him back from it.
    EXPECT_LT(player().hsp, 0);
}

TEST_F(Walls, are_sprung_off_by_the_pogo_character) {
    enter_before_wall(14);
    player().character = N_POGO;
    // Lifts him off the floor but keeps him beside the wall, which is 14 * 32 = 448 high.
    player().y -= 200;
    player().state = climbwall;
    frames(1);
    EXPECT_EQ(state(), in_air);
    EXPECT_LT(player().vsp, -9);
    EXPECT_TRUE(player().pogochargeactive);

    enter_before_wall(14);
    player().character = N_POGO;
    player().y -= 200;
    player().grounded = false;
    player().state = in_air;
    // For this character a jump pressed in the air beside a wall means clinging to it. He turns
    // his back to the wall, hence the xscale of -1, keeps his height for a while and then springs
    // off without another key.
    tap(jump);
    ASSERT_EQ(state(), hang);
    EXPECT_EQ(player().xscale, -1);
    const double y = player().y;
    frames(10);
    EXPECT_EQ(player().y, y);
    ASSERT_GE(frames_until_state(in_air, 60), 0);
    EXPECT_LT(player().vsp, -18);
    hold(right);
    frames(5);
    tap(jump);
    EXPECT_NE(state(), hang) << "it can't cling again at once";
}

struct Ladders : Play {
    // The ladder stands from 128 down to the floor at 320, so it is 192 high, with the platform
    // across its top. The one frame with up held makes him take hold but doesn't lift him yet.
    void enter_tower() {
        enter(hall(10, 9, "obj_ladder 160,128 scale 1,6\nobj_platform 160,128"));
        player().x = 170;
        hold(up);
        frames(1);
    }
};

TEST_F(Ladders, are_climbed_up_and_down_through_a_platform) {
    enter_tower();
    ASSERT_EQ(player().state, ladder);
    frames(5);
    // He climbs 6 pixels a frame: five frames make 30, and five more with both keys held make 60.
    EXPECT_EQ(height(), 30);
    hold(down);
    frames(5);
    EXPECT_EQ(height(), 60) << "with both held it climbs up";
    release(down);
    ASSERT_GE(frames_until_state(normal, 60), 0);
    release(up);
    frames(20);
    EXPECT_EQ(height(), 192) << "it stands on the platform";

    // Down takes him from the platform onto the ladder below it, and he lets go by himself at the
    // floor.
    hold(down);
    ASSERT_GE(frames_until_state(ladder, 5), 0);
    ASSERT_GE(frames_until([&] { return player().state != ladder; }, 60), 0);
    EXPECT_EQ(height(), 0);
}

TEST_F(Ladders, as_short_as_the_player_let_go_of_him_on_the_floor) {
    enter(hall(10, 9, "obj_ladder 160,256 scale 1,2\nobj_platform 160,256"));
    player().x = 176;
    // Starts him at the top of a ladder of two cells, 64 pixels, and gives him two frames to
    // settle on the platform.
    player().y = 256 - 46;
    frames(2);
    hold(down);
    ASSERT_GE(frames_until_state(ladder, 5), 0);
    frames(20);
    release(down);
    // Walking off shows that the ladder has let go: still on it, he would stay near 176.
    hold(left);
    frames(20);
    EXPECT_EQ(height(), 0);
    EXPECT_LT(player().x, 150) << "he walks away";
}

TEST_F(Ladders, that_end_beside_a_ledge_keep_whoever_only_climbs_on) {
    enter(hall(20, 9, "obj_ladder 160,128 scale 1,6\nobj_solid 192,128 scale 6,6"));
    player().x = 170;
    hold(up);
    // The top is 192 / 6 = 32 frames away, so after 60 he has been pushing against the end for a
    // while.
    frames(60);
    const double top = player().y;
    // Looks at single frames because a switch to and fro between two states could look right at
    // the last one.
    for (int i = 0; i < 20; ++i) {
        frames(1);
        ASSERT_TRUE(state() == ladder && player().y == top) << "he twitched there";
    }
    release(up);
    hold(right);
    frames(30);
    EXPECT_EQ(height(), 192) << "on the ledge";
    EXPECT_GT(player().x, 192);
}

TEST_F(Ladders, let_go_of_whoever_steps_off_their_end_with_up_still_held) {
    enter(hall(20, 9, "obj_ladder 320,128 scale 1,6\nobj_solid 352,128 scale 6,6"));
    player().x = 330;
    hold(up);
    frames(60);
    // Up stays down on purpose: beside the ladder's end it must not catch him again, and he has to
    // fall to the floor.
    hold(left);
    frames(60);
    EXPECT_EQ(height(), 0) << "he twitched in the air";
}

TEST_F(Ladders, take_nobody_into_the_slope_they_stand_on) {
    // The ladder ends at 64 + 7 * 32 = 288, one cell above the floor and over the slope, so he
    // meets it while he stands on the slope.
    enter(hall(10, 9, "obj_slope 128,256 scale 2,2\nobj_ladder 160,64 scale 1,7"));
    player().x = 100;
    hold(right);
    ASSERT_GE(frames_until([&] { return touches<obj_ladder>(player()); }, 60), 0);
    release(right);
    hold(up);
    ASSERT_GE(frames_until_state(ladder, 5), 0);
    release(up);
    EXPECT_FALSE(scr_solid(player(), player().x, player().y));
}

TEST_F(Ladders, are_jumped_off) {
    for (const bool drops : {false, true}) {
        enter_tower();
        // Twenty frames bring him 120 of the 192 pixels up, clear of both ends. With down held the
        // jump becomes a drop at 5.5 instead of a leap at -8.5.
        frames(20);
        release(up);
        if (drops) hold(down);
        tap(jump);
        EXPECT_EQ(player().state, in_air);
        EXPECT_EQ(player().vsp, drops ? 5.5 : -8.5);
        hold(up);
        frames(5);
        EXPECT_EQ(player().state, in_air) << "it isn't caught again at once";
        release(up);
        release(down);
    }
}

// Moves that nothing starts, but that end like the others

struct OlderMoves : Walls {
    // Starts in the air, 250 pixels up and well away from the low wall at 288, so that a state
    // written by a test has time to play out before the floor.
    void SetUp() override {
        enter_before_wall(2, 14);
        player().x = 150;
        player().y -= 250;
        player().grounded = false;
    }
};

TEST_F(OlderMoves, a_double_jump_leads_to_a_high_one) {
    player().state = secondjump;
    ASSERT_GE(frames_until([&] { return height() < 40; }, 90), 0);
    // The key goes down shortly before the landing and is still held when he touches the floor,
    // which turns the landing into the high jump.
    hold(jump);
    ASSERT_GE(frames_until_state(highjump, 10), 0);
    EXPECT_LT(player().vsp, -13);
    release(jump);
    ASSERT_GE(frames_until_state(normal, 120), 0);
}

TEST_F(OlderMoves, a_fast_dive_becomes_a_ground_pound) {
    player().state = actor_state::facestomp;
    hold(down);
    // Down alone doesn't change the dive in ten frames; with a falling speed of 16 one more frame
    // is enough.
    frames(10);
    EXPECT_EQ(state(), actor_state::facestomp);
    player().vsp = 16;
    frames(1);
    EXPECT_EQ(state(), bodyslam);
}

TEST_F(OlderMoves, a_falling_run_slams_or_bumps) {
    player().state = actor_state::machfreefall;
    ASSERT_GE(frames_until_state(freefallland, 90), 0);

    for (const double facing : {1.0, -1.0}) {
        player().y -= 20;
        player().grounded = false;
        // Beside the low wall at 288 when he faces right, beside the hall's left wall at 32 when
        // he faces left. He is 20 pixels up, so he meets the wall before the floor and is thrown
        // back at 2.5 against his facing.
        player().x = facing > 0 ? 9 * 32 - 15 : 32 + 15;
        player().xscale = facing;
        player().state = actor_state::machfreefall;
        frames(1);
        EXPECT_EQ(state(), bump);
        EXPECT_EQ(player().hsp, -2.5 * facing);
    }
}

}  // namespace

/*
 * Checks the two vertical attacks, the ground pound and the super jump, from their start to the
 * state they end in. Slams builds a shaft, and a test either lifts the player off its floor to
 * fall or writes a jump state directly. Held keys and single frames then drive the moves, with
 * height() telling how far above the floor the player is. Cells are 32 pixels, and the floor of a
 * shaft lies at 32 times its cells plus one, so 30 cells put it at 992. Positions of blocks and
 * slopes follow from that sum.
 */
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/player_sprites.h"
#include "game/presentation/camera.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::bodyslam, actor_state::freefallland, actor_state::mach2, actor_state::mach3,
    actor_state::normal, actor_state::sjump, actor_state::sjumpland, actor_state::sjumpprep,
    actor_state::stun, actor_state::tumble;

namespace {

// Serves for falling too: lift uses it for a player who never jumped.
constexpr actor_state in_air = actor_state::jump;

// A shaft of so many cells, with the player on its floor
struct Slams : Play {
    void enter_shaft(int cells, const std::string& things = "") {
        enter(hall(22, cells, things));
        player().x = 160;
    }
    // Up is towards smaller y. The ground flag, state and sprite change together, since a player
    // still marked as standing would not begin to fall. The lift must stay below the ceiling, 32
    // pixels for each cell.
    void lift(double pixels) {
        player().y -= pixels;
        player().grounded = false;
        player().state = in_air;
        player().sprite_index = player().spr_fall;
    }
};

// The ground pound

TEST_F(Slams, a_long_fall_stuns_who_stands_in_view) {
    // The first row is the case that stuns; each later row changes one thing about it, the fall or
    // the enemy, and must not stun.
    const struct {
        const char* what;
        double fall;
        void (*prepare)(obj_baddie&);
        bool stunned;
    } cases[] = {
        {"a long fall", 600, [](obj_baddie&) {}, true},
        {"a short fall", 100, [](obj_baddie&) {}, false},
        {"invincible", 600, [](obj_baddie& enemy) { enemy.invincible = true; }, false},
        {"withstands slams", 600, [](obj_baddie& enemy) { enemy.groundpound = false; }, false},
        {"in the air", 600, [](obj_baddie& enemy) { enemy.grounded = false; }, false},
        {"out of view", 600, [](obj_baddie& enemy) { enemy.x += 1000; }, false},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(each.what);
        enter_shaft(30);
        lift(each.fall);
        hold(down);
        // Stops on the frame where the player touches the floor but is still in bodyslam. The
        // enemy is made only now, so that the single frame below is the one in which the landing
        // reaches it.
        ASSERT_GE(frames_until([&] { return state() == bodyslam && player().grounded; }, 200), 0);
        auto& enemy = instance_create<obj_baddie>(player().x + 200, player().y);
        enemy.grounded = true;
        enemy.vsp = 0.5;
        // Comes after the defaults, or the row for an enemy in the air would have its cleared flag
        // set again.
        each.prepare(enemy);
        const bool mirrored = enemy.image_xscale < 0;
        frames(1);
        EXPECT_EQ(state(), freefallland);
        EXPECT_EQ(enemy.state == stun, each.stunned);
        if (each.stunned) {
            EXPECT_GE(enemy.stunned, 59);
            EXPECT_NE(enemy.image_xscale < 0, mirrored);
        }
        release(down);
    }
}

TEST_F(Slams, fall_ever_faster) {
    enter_shaft(60);
    // Uses most of the 1920 pixels of the shaft, so that the floor does not end the fall during
    // the 55 frames.
    lift(1700);
    hold(down);
    frames(50);
    const double speed = player().vsp;
    EXPECT_GT(speed, 20);
    frames(5);
    // Half a pixel a frame is still gained beyond a speed of 20, so no top speed holds it here.
    EXPECT_EQ(player().vsp, speed + 2.5);
}

TEST_F(Slams, go_on_through_what_breaks) {
    const struct {
        const char* block;
        double fall;
        bool breaks;
    } floors[] = {
        {"obj_destructibles", 60, true},
        {"obj_destructibles", 600, true},
        {"obj_metalblock", 60, false},
        {"obj_metalblock", 600, true},
    };
    for (const auto& floor : floors) {
        SCOPED_TRACE(std::string(floor.block) + " after " + std::to_string(int(floor.fall)));
        std::string blocks;
        // Five blocks cover x from 96 to 256, around the player at 160.
        for (int x = 96; x < 256; x += 32)
            blocks += std::string(floor.block) + " " + std::to_string(x) + ",800\n";
        enter_shaft(30, blocks);
        // The blocks' top is 992 - 800 = 192 above the floor, so the fall is counted from there:
        // 60 means a lift of 252.
        lift(992 - 800 + floor.fall);
        hold(down);
        // Where the blocks break, the first landing must already be the one on the floor. A stop
        // on the way would leave a height of 192.
        ASSERT_GE(frames_until_state(freefallland, 200), 0);
        EXPECT_EQ(height(), floor.breaks ? 0 : 992 - 800);
        release(down);
    }
}

TEST_F(Slams, leave_it_dazed) {
    enter_shaft(12);
    lift(250);
    hold(down);
    ASSERT_GE(frames_until_state(freefallland), 0);
    release(down);
    ASSERT_GE(frames_until_state(normal, 60), 0);
    // The daze outlasts a few frames of standing still; walking is what ends it.
    frames(5);
    EXPECT_TRUE(player().facehurt);
    hold(left);
    frames(2);
    EXPECT_FALSE(player().facehurt);
}

TEST_F(Slams, go_on_where_the_floor_ends) {
    enter_shaft(12);
    lift(200);
    player().state = freefallland;  // it has slipped over the edge as it came down
    frames(10);
    EXPECT_GT(height(), 0);
    // More than 10 pixels have to be lost in these 10 frames, so the state is really falling and
    // not just hanging there.
    EXPECT_LT(height(), 190);
}

TEST_F(Slams, become_a_roll_down_a_slope) {
    for (const auto& [fall, speed] : {std::pair{100.0, 8.0}, {900.0, 12.0}}) {
        SCOPED_TRACE(fall);
        // Eight cells wide and four high, the slope ends at 1056 + 128 = 1184, the floor of 36
        // cells. The 150 added to the lift clears its 128 pixels, and the longer fall gives the
        // faster roll.
        enter_shaft(36, "obj_slope 96,1056 scale 8,4");
        player().x = 250;
        lift(fall + 150);
        hold(down);
        ASSERT_GE(frames_until_state(tumble, 200), 0);
        EXPECT_EQ(player().movespeed, speed);
        EXPECT_EQ(player().xscale, -1) << "it faces downhill";
        release(down);
    }
}

TEST_F(Slams, of_a_heavy_character_last_while_down_is_held) {
    enter_shaft(30);
    player().character = M;
    lift(700);
    // Set after lift, which would otherwise replace it with in_air.
    player().state = bodyslam;
    hold(down);
    frames(5);
    EXPECT_EQ(state(), bodyslam);
    release(down);
    frames(1);
    EXPECT_EQ(state(), in_air);
}

// The super jump

TEST_F(Slams, super_jump_from_a_run_to_the_ceiling) {
    enter_shaft(30);
    player().x = 300;
    player().state = mach3;
    player().movespeed = 12;
    player().sprite_index = player().spr_mach4;
    hold(up);
    hold(attack);
    ASSERT_GE(frames_until_state(sjumpprep, 5), 0);
    // With up held the charge does not launch, however long it lasts.
    frames(60);
    EXPECT_EQ(state(), sjumpprep);
    EXPECT_EQ(player().hsp, 0) << "it has slid to a stop";
    hold(left);
    frames(2);
    EXPECT_EQ(player().hsp, -2) << "and may walk";
    // Walking left during a charge does not turn the player; only the sprite shows the direction.
    EXPECT_EQ(player().xscale, 1);
    EXPECT_EQ(player().sprite_index, player().spr_superjumpleft);
    release(left);
    release(up);
    release(attack);
    frames(1);
    ASSERT_EQ(state(), sjump);

    double before = height();
    frames(1);
    EXPECT_EQ(height() - before, 12);
    frames(10);
    before = height();
    frames(1);
    EXPECT_EQ(height() - before, 13);

    ASSERT_GE(frames_until_state(sjumpland), 0);
    const double top = height();
    // The shaft is 960 pixels high and the player takes up 62 of them, which leaves 898.
    EXPECT_EQ(top, 30 * 32 - 62);
    frames(5);
    EXPECT_EQ(height(), top) << "pressed against the ceiling";
    ASSERT_GE(frames_until_state(in_air, 30), 0);
    ASSERT_GE(frames_until_state(normal, 200), 0);
    EXPECT_EQ(height(), 0);
}

TEST_F(Slams, a_super_jump_rises_through_what_breaks) {
    // Two columns meet at x = 160, right above the player, so both rows of both columns stand in
    // the way and all four must go.
    enter_shaft(20,
                "obj_destructibles 128,320\nobj_destructibles 160,320\n"
                "obj_destructibles 128,288\nobj_destructibles 160,288\n");
    player().state = sjump;
    player().sprite_index = player().spr_superjump;
    ASSERT_GE(frames_until_state(sjumpland, 90), 0);
    EXPECT_EQ(height(), 20 * 32 - 62);
    EXPECT_FALSE(instance_exists<obj_destructibles>());
}

TEST_F(Slams, a_charge_let_go_early_is_finished_first) {
    enter_shaft(20);
    player().state = sjumpprep;
    player().sprite_index = player().spr_superjumpprep;
    player().image_index = 0;
    player().movespeed = 0;
    // No key is held, yet the jump has to wait for the charging animation.
    frames(10);
    EXPECT_EQ(state(), sjumpprep);
    ASSERT_GE(frames_until_state(sjump, 30), 0);
}

TEST_F(Slams, a_charge_waits_under_a_low_ceiling) {
    enter_shaft(20, "obj_solid 32,544 scale 12,3");  // one cell is left below, up to x = 416
    player().x = 380;
    player().state = sjumpprep;
    // The charge is already complete here, so only the ceiling can hold the jump back.
    player().sprite_index = player().spr_superjumppreplight;
    hold(right);
    frames(10);
    EXPECT_EQ(state(), sjumpprep);
    ASSERT_GE(frames_until_state(sjump, 60), 0);
    // The jump waits until x is at least 430, past the ceiling's end at 416 by 14 pixels.
    EXPECT_GE(player().x, 416 + 14);
}

TEST_F(Slams, a_super_jump_becomes_a_run) {
    const struct {
        Character character;
        actor_state run;
        double speed;
    } cancels[] = {{P, mach3, 13}, {N, mach3, 13},  {V, mach2, 10},
                   {W, mach2, 10}, {TF, mach3, 12}, {Q, mach3, 12}};
    for (const auto& cancel : cancels) {
        SCOPED_TRACE(cancel.character);
        enter_shaft(60);
        player().character = cancel.character;
        // Must follow the change of character and come before spr_superjump is read, or the sprite
        // would be the former character's.
        load_character_sprites(player(), cancel.character, true);
        player().state = sjump;
        player().sprite_index = player().spr_superjump;
        frames(10);
        hold(left);
        hold(attack);
        ASSERT_GE(frames_until_state(cancel.run, 40), 0);
        EXPECT_EQ(player().movespeed, cancel.speed);
        EXPECT_EQ(player().xscale, -1);
        frames(2);
        // The speed must still act two frames later: the slowest run is 10, so -9 leaves a little
        // room.
        EXPECT_LT(player().hsp, -9);
        release(left);
        release(attack);
    }
}

TEST_F(Slams, a_spring_throws_to_the_ceiling_whatever_is_pressed) {
    enter_shaft(40);
    player().state = sjump;
    // The state is the same as in a super jump, and this sprite tells the two apart. Left and
    // attack, which turn a super jump into a run, must do nothing here.
    player().sprite_index = player().spr_superspringplayer;
    player().vsp = -10;
    frames(5);
    hold(attack);
    hold(left);
    frames(30);
    EXPECT_EQ(state(), sjump);
    EXPECT_EQ(player().hsp, 0);
    ASSERT_GE(frames_until_state(sjumpland, 100), 0);
}

// Too heavy for the ceiling, M rose, fell and stood there, in a jump without an end.
TEST_F(Slams, a_heavy_character_comes_down_from_a_spring) {
    enter_shaft(40);
    player().character = M;
    load_character_sprites(player(), M, true);
    player().state = sjump;
    player().sprite_index = player().spr_superspringplayer;
    player().vsp = -10;
    ASSERT_GE(frames_until_state(in_air, 60), 0);
    // The jump has to end well above the floor, which tells a turn in the air from a landing.
    EXPECT_GT(height(), 80);
    ASSERT_GE(frames_until_state(normal, 60), 0);
    EXPECT_EQ(height(), 0);
}

TEST_F(Slams, the_pogo_character_boosts_out_of_its_jump) {
    enter_shaft(60);
    player().character = N_POGO;
    load_character_sprites(player(), N_POGO, true);
    player().state = sjumpprep;
    player().sprite_index = player().spr_superjumpprep;
    player().image_index = 0;
    ASSERT_GE(frames_until_state(sjump, 60), 0);
    frames(10);
    hold(right);
    frames(1);
    EXPECT_EQ(player().hsp, 3);
    hold(up);
    hold(attack);
    frames(1);
    // Other characters run at once; this one charges again in mid-air, hangs there and leaves the
    // charge in mach3 instead of another sjump.
    EXPECT_EQ(state(), sjumpprep);
    const double charged_at = player().y;
    frames(5);
    EXPECT_EQ(player().y, charged_at) << "it hangs in the air";
    ASSERT_GE(frames_until_state(mach3, 60), 0);
    EXPECT_EQ(player().movespeed, 12);
}

}  // namespace

/*
 * Lets enemies walk in small drawn rooms and compares their position, facing and state frame by
 * frame. The rooms are built from text maps or from a plain hall with a few things added, and the
 * player is often put at -500 so that he influences nobody. Many checks ask for exact pixels,
 * because a step too many or a turn too many is just the error they look for. Everything depends
 * on the walking speed the enemies have by default, unless a test sets it.
 */
#include <cmath>

#include "game/level_objects/rails.h"
#include "runtime/collision.h"
#include "tests/enemies/enemies.h"

using actor_state::idle, actor_state::mach3, actor_state::walk;

namespace {

TEST_F(Enemies, patrol_between_walls_ledges_and_ways_out) {
    const struct {
        const char* where;
        const char* map;
    } rooms[] = {
        {"walls", R"(
            ##############
            #            #
            #A           #
            #      e     #
            ##############)"},
        {"the backs of slopes", R"(
            ##############
            #            #
            #A           #
            #  / e  \    #
            ##############)"},
        {"ledges", R"(
            ##############
            #A           #
            #      e     #
            #    #####   #
            #            #
            ##############)"},
        {"a platform's ends", R"(
            ##############
            #A           #
            #      e     #
            #    =====   #
            #            #
            ##############)"},
        {"hallways", R"(
            ##############
            #A           #
            #   > e  >   #
            ##############)"},
    };
    for (const auto& room : rooms) {
        SCOPED_TRACE(room.where);
        // The legend is appended here for all maps; e and > mean the same in each, and a map
        // without a > just doesn't use that line.
        enter(std::string(room.map) + R"(
            things
            e obj_sausageman
            > obj_hallway)");
        frames(10);
        obj_baddie& enemy = *first<obj_baddie>();
        player().x = -500;  // nobody is in its way
        const double y = enemy.y;
        int turns = 0;
        for (int frame = 0; frame < 900; ++frame) {
            const double facing = enemy.image_xscale;
            frames(1);
            turns += enemy.image_xscale != facing;
            // The comparison is exact and made in every frame, so even a drop of one frame at a
            // ledge or slope is caught.
            ASSERT_EQ(enemy.y, y) << "it never falls";
        }
        // Fewer than 3 turns in 900 frames would mean that it is stuck or has left its stretch,
        // more than 16 that it trembles on the spot.
        EXPECT_GE(turns, 3);
        EXPECT_LE(turns, 16);
    }
}

TEST_F(Enemies, who_was_drawn_into_something_gets_out_and_walks) {
    // Both obstacles overlap the place at 310 where the enemy starts.
    for (const char* obstacle : {"obj_slope 288,384 scale 2,1\n", "obj_destroyable3 320,352\n"}) {
        SCOPED_TRACE(obstacle);
        enter_hall(20, thing("obj_sausageman", 310) + obstacle);
        const double x = first<obj_baddie>()->x;
        frames(30);
        // One pixel a frame for 30 frames, to either side: which way it gets out is left open, but
        // not a single frame may be lost.
        EXPECT_EQ(std::abs(first<obj_baddie>()->x - x), 30);
    }
}

TEST_F(Enemies, who_was_drawn_with_its_feet_in_the_floor_stands_on_it) {
    for (const char* kind : {"obj_sausageman", "obj_boulder"}) {
        enter_hall(20, concat(kind, " 310,", floor - 32, "\n"));
        ASSERT_TRUE(first<obj_baddie>()) << kind;
        EXPECT_EQ(first<obj_baddie>()->y, standing) << kind;
    }
}

TEST_F(Enemies, who_is_buried_in_a_block_doesnt_turn_round_and_round) {
    // Two blocks, one above the other, enclose the enemy, so it can't walk out to either side.
    enter_hall(20, thing("obj_sausageman", 352) + "obj_destroyable3 320,352\nobj_destroyable3 320,288\n");
    const double facing = first<obj_baddie>()->image_xscale;
    // Looking after every frame matters: whoever turns twice faces the old way again, and a single
    // check at the end would miss it.
    for (int frame = 0; frame < 10; ++frame) {
        frames(1);
        EXPECT_EQ(first<obj_baddie>()->image_xscale, facing);
    }
}

TEST_F(Enemies, run_downhill_and_uphill_without_turning_at_the_slope) {
    enter(R"(
        ######################
        #A                   #
        #                 e  #
        #         _/##########
        #       _/############
        ######################
        things
        e obj_sausageman 16,-14)");
    obj_baddie& enemy = *first<obj_baddie>();
    player().x = -500;
    // Reaching 150 proves that it took the slope down, and coming back beyond 500 that it neither
    // turned at the foot nor got caught there.
    EXPECT_GE(frames_until([&] { return enemy.x < 150; }, 900), 0) << "down";
    EXPECT_GE(frames_until([&] { return enemy.x > 500; }, 900), 0) << "and up again";
}

TEST_F(Enemies, fear_fast_runners_who_come_their_way) {
    // 399 and 400 mark both sides of the limit: fear needs a distance below 400. A negative
    // distance puts the enemy behind the runner, who runs to the right.
    const struct {
        const char* what;
        double distance, above;
        actor_state as;
        bool scared;
    } meetings[] = {
        {"just near enough", 399, 0, mach3, true},        {"too far", 400, 0, mach3, false},
        {"behind the runner", -200, 0, mach3, false},     {"too high", 200, 61, mach3, false},
        {"a walker", 200, 0, actor_state::normal, false},
    };
    for (const auto& meeting : meetings) {
        SCOPED_TRACE(meeting.what);
        enter_hall();
        player().x = 1000;
        obj_baddie& enemy = place("obj_cheeseslime", meeting.distance);
        // It must not walk itself, or the distance from the table would be off by its own step.
        enemy.movespeed = 0;
        enemy.y = player().y - meeting.above;
        player().state = meeting.as;
        player().movespeed = meeting.as == mach3 ? 12 : 0;
        // The runner's own frame comes first and takes it a step nearer.
        const double step = meeting.as == mach3 ? 12 : 0;
        hold(right);
        hold(attack);
        // This makes up for the runner's step: the enemy starts at 1000 + 399 + 12 = 1411, the
        // runner gets to 1012, and 399 pixels are left when they are compared.
        enemy.x += step;
        frames(1);
        EXPECT_EQ(enemy.sprite_index == enemy.scaredspr, meeting.scared);
        release(right);
        release(attack);
        if (!meeting.scared) continue;
        player().state = actor_state::normal;
        // Far away and no longer running, so nothing renews the fear while it wears off.
        player().x = 100;
        EXPECT_NEAR(frames_until([&] { return enemy.state == walk; }), 100, 3) << "it calms down";
    }
}

TEST_F(Enemies, ride_conveyors) {
    enter_hall(40, concat("obj_railh2 400,", floor - 32, " scale 10,1\n"));
    obj_baddie& enemy = place("obj_sausageman", 380, 40);
    frames(20);
    const double x = enemy.x;
    frames(10);
    // It walks 1 pixel to the left while the belt carries it 3 to the right, so 10 frames bring it
    // 20 pixels to the right.
    EXPECT_EQ(enemy.x, x + 10 * (3 - 1)) << "against the belt, and slower than it";
    EXPECT_GE(frames_until([&] { return enemy.x > 800; }), 0) << "off its end, it doesn't step back onto it";
}

TEST_F(Enemies, twins_who_run_against_a_wall_stand_there_without_trembling) {
    enter_hall(40);
    place("obj_minijohn", 300);
    // A single pixel apart, they reach the wall together and press against each other there.
    const obj_baddie& second = place("obj_minijohn", 301);
    player().x = -500;
    // Time enough to get to the wall; from then on not even one pixel of movement is allowed.
    frames(300);
    const double x = second.x;
    for (int frame = 0; frame < 60; ++frame) {
        frames(1);
        EXPECT_EQ(second.x, x);
    }
}

}  // namespace

/*
 * Works gates in three ways, by enemies on buttons, by a drawing at a sensor and by a running
 * clock, and checks when they open and when they shut. Each test reads a gate by asking whether
 * anything solid fills its place, and steps frames after a change so that the gate can answer it.
 */
#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/timed_gates.h"
#include "game/player/player_collision.h"
#include "game/progression/save/save_system.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct OpenedGates : Play {
    // Looks at a box one pixel wide and counts any obj_solid in it. For a gate at 800,192 the
    // tests use 810,200, just inside its corner.
    static bool wall_at(int x, int y) { return any_in({x, y, x + 1, y + 1}, kind_of<obj_solid>); }
    static obj_baddie& enemy_at(double x, double y) {
        auto& enemy = static_cast<obj_baddie&>(instance_create(x, y, find_kind("obj_cheeseslime")));
        // Kept from walking, so that it stays on the button it was put on.
        enemy.walks = false;
        return enemy;
    }
};

TEST_F(OpenedGates, open_while_any_enemy_stands_on_a_button_and_close_on_nobody) {
    enter(hall(40, 8,
               "obj_baddiebutton 320,256 trigger=2\nobj_baddiebutton 480,256 trigger=2\n"
               "obj_baddiegate 800,192 trigger=2\nobj_baddiegate 900,192 trigger=3"));
    frames(2);
    EXPECT_TRUE(wall_at(810, 200));
    // Each enemy stands 32 right of the corner of one button. Both buttons share trigger 2 with
    // the gate at 800, so either enemy alone keeps it open.
    obj_baddie& one = enemy_at(352, 242);
    obj_baddie& other = enemy_at(512, 242);
    frames(10);
    EXPECT_FALSE(wall_at(810, 200));
    EXPECT_TRUE(wall_at(910, 200)) << "that one listens to another button";
    instance_destroy(one);
    frames(10);
    EXPECT_FALSE(wall_at(810, 200)) << "the other button is still down";
    // Stands in the gateway before the last enemy goes, since a gate closing now would shut on
    // him. It closes within two frames of his leaving.
    player().x = 816;
    player().y = 242;
    instance_destroy(other);
    frames(10);
    EXPECT_FALSE(wall_at(810, 200)) << "somebody stands there";
    player().x = 600;
    frames(2);
    EXPECT_TRUE(wall_at(810, 200));
}

TEST_F(OpenedGates, of_the_factory_shut_behind_players_until_the_sensor_is_drawn_on) {
    enter(hall(60, 8, "obj_factorysensor 640,192\nobj_factorygate 400,128"));
    frames(2);
    EXPECT_FALSE(wall_at(410, 200));
    // Beyond the sensor at 640, and so past the gate at 400 too, which then shuts behind him.
    player().x = 720;
    frames(60);
    EXPECT_TRUE(wall_at(410, 200));
    player().x = 656;
    frames(60);
    EXPECT_TRUE(wall_at(410, 200)) << "before it, nothing changes";
    // The order counts: save system, then flag, then taunt, which now leads into the graffiti
    // state.
    instance_create<obj_savesystem>(0, 0);
    set_story_flag("graffiti");
    tap(taunt);
    EXPECT_GE(frames_until_state(actor_state::graffiti, 10), 0);
    frames(60);
    EXPECT_FALSE(wall_at(410, 200));
    EXPECT_TRUE(story_flag("factorygraffiti"));
}

TEST_F(OpenedGates, of_a_timed_run_are_open_while_it_lasts_and_enemies_come_for_it) {
    enter(hall(60, 8,
               "obj_timedgateclock 320,256 time_max=100\nobj_timedgate 640,192\n"
               "obj_cheeseslime 900,256 timedgate=1\nobj_destroyable 1000,256 timedgate=1\n"
               "obj_heavybomb 1200,242 timedgate=1"));
    // Slime, block and bomb are all marked timedgate=1 and taken out at the start; the bomb must
    // go without its explosion.
    frames(2);
    EXPECT_FALSE(instance_exists(find_kind("obj_heavyexplosion"))) << "nobody hears them go";
    const Kind slime = find_kind("obj_cheeseslime"), block = find_kind("obj_destroyable");
    EXPECT_TRUE(wall_at(650, 200));
    EXPECT_FALSE(instance_exists(slime));
    EXPECT_FALSE(instance_exists(block));
    player().x = 352;
    player().y = 242;
    frames(5);
    EXPECT_FALSE(wall_at(650, 200));
    EXPECT_EQ(instance_number(slime), 1) << "who was drawn into a cell has its feet in the floor";
    EXPECT_EQ(instance_number(block), 1);
    // Off the clock, yet the run goes on. With time_max=100, the gate is still open 95 frames
    // after he was put on it and shut after 115.
    player().x = 200;
    frames(90);
    EXPECT_FALSE(wall_at(650, 200));
    frames(20);
    EXPECT_TRUE(wall_at(650, 200));
    room::restart();
    frames(3);
    EXPECT_FALSE(instance_exists(slime)) << "and it is a placeholder again";
}

}  // namespace

/*
 * Makes sure that enemies stay inside a room whose sides are hallways instead of walls. One test
 * goes through all registered kinds of enemy, first on the plain floor and then as elites on a
 * conveyor belt, and follows them for 400 frames while the player jumps about among them. The
 * other starts a boulder inside a hallway and wants it to come back in by itself.
 */
#include "runtime/collision.h"
#include "runtime/room.h"
#include "tests/enemies/enemies.h"

namespace {

// Outside they would die, and count as beaten.
TEST_F(Enemies, whoever_runs_or_rides_a_belt_turns_at_the_ways_out) {
    constexpr int cells = 40;
    // Every open row begins and ends with a hallway, so there is no wall at either side to hold
    // anybody back.
    const std::string wall(cells, '#'), open = "<" + std::string(cells - 2, ' ') + ">\n";
    std::string map = wall + "\n";
    for (int row = 0; row < high; ++row) map += open;
    map += wall + R"(
        things
        < obj_hallway joined 32,0 scale -1,1 targetRoom=tower_1
        > obj_hallway joined targetRoom=tower_1
        obj_doorA 640,300
        )";

    for (const bool belt : {false, true}) {
        for (Kind kind : all_kinds()) {
            // Only enemies count, and only those whose name begins with obj_; other kinds are
            // passed over.
            if (!kind->derives_from(kind_of<obj_baddie>) || !kind->name.starts_with("obj_")) continue;
            SCOPED_TRACE(concat(kind->name, belt ? " on a belt" : ""));
            // Emptied before each room, so that nothing noted about the enemies of one round
            // carries over into the next.
            global.baddieroom.clear();
            const std::string settings = belt ? "elite=1" : "";
            enter(map + thing(kind->name, 300, settings) + thing(kind->name, 900, settings) +
                  (belt ? concat("obj_railh 0,", floor, " scale ", cells, ",1\n") : ""));
            bool all_are_in = true;
            for (int frame = 0; frame < 400; ++frame) {
                frames(1);
                // Changes place every 60 frames, from 440 to 640 to 840 and back to 440, so that
                // enemies are drawn to both sides.
                player().x = 640 + 200 * (frame / 60 % 3 - 1);  // runs about among them, and nobody stops him
                player().y = standing;
                player().state =
                    frame < 3 ? actor_state::freefallland : actor_state::normal;  // wakes boulders
                player().hsp = player().vsp = 0;
                with<obj_baddie>([&](const obj_baddie& enemy) {
                    // Once false it stays false, so a single frame outside is enough to fail.
                    all_are_in = all_are_in && enemy.x > 0 && enemy.x < room::width();
                });
            }
            EXPECT_TRUE(all_are_in);
        }
    }
}

TEST_F(Enemies, a_boulder_that_was_thrown_into_a_way_out_rolls_back) {
    enter(R"(
        ####################
        <                  #
        <                  #
        <        A         #
        ####################
        things
        < obj_hallway joined 32,0 scale -1,1 targetRoom=tower_1)");
    auto& boulder = static_cast<obj_baddie&>(instance_create(4, 82, find_kind("obj_boulder")));
    boulder.state = actor_state::walk;
    boulder.image_xscale = 1;
    int turns = 0;
    for (int frame = 0; frame < 30; ++frame) {
        frames(1);
        // Despite its name this counts the frames in which the boulder faces left. None is
        // allowed: it was set to face right and has to keep that direction.
        turns += boulder.image_xscale < 0;
    }
    EXPECT_EQ(turns, 0);
    EXPECT_GT(boulder.x, 60);
}

}  // namespace

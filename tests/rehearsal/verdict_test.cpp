// What is said of rooms that have one thing wrong

#include "game/rehearsal/verdict.h"

#include "runtime/room.h"
#include "tests/route.h"

namespace {

struct Judged : Route {
    // Plays the way through the map once and joins what judge finds, each fault with \"; \" behind
    // it; without faults the result is empty. A speed above 0 lets the player begin at a run, in
    // mach3, instead of standing.
    std::string faults(const std::string& map, const std::string& way, double speed = 0) {
        room::add(read_room("map\n####\n#  #\n####\nthings\n", "test_next"));
        enter(map);
        player().hsp = speed;
        player().state = speed > 0 ? actor_state::mach3 : actor_state::normal;
        player().movespeed = speed;
        const std::vector<KeyStep> steps = read_steps(way);
        const Visit visit = end_visit(begin_visit(steps, hands));
        // The way itself has to work, so that a fault comes from the judging and not from a visit
        // that failed.
        EXPECT_EQ(visit.trouble, "");
        std::string all;
        for (const std::string& fault : judge(steps, hands, visit).faults) all += fault + "; ";
        return all;
    }
};

TEST_F(Judged, a_bare_corridor_is_empty_and_blind) {
    // The rows come to 120 cells each: 1 + 117 + 2 for the upper one, 2 + 117 + 1 for the one with
    // the marker.
    const std::string floor(120, '#'), air(117, ' ');
    const std::string said = faults(floor + "\n#" + air + " >\n#A" + air + ">\n" + floor +
                                        "\nthings\n> obj_hallway joined targetRoom=test_next\n",
                                    "RA!");
    EXPECT_NE(said.find("empty from x "), said.npos) << said;
    EXPECT_NE(said.find("blind with two held keys in "), said.npos) << said;
    EXPECT_EQ(said.find("tight"), said.npos) << said;
}

TEST_F(Judged, a_gap_as_wide_as_a_jump_is_tight) {
    // The gap is nine cells wide, from x 256 to 544 with cells of 32. The 228 in the way lies 28
    // before its edge, which leaves little room to be late.
    const std::string said = faults(R"(
        ##############################
        #                            #
        #                            #
        #                            #
        #                            #
        #                            >
        #A                           >
        ########         #############
        ########         #############
        ########         #############
        ########         #############
        ########         #############
        ########         #############
        ########         #############
        ##############################
        things
        > obj_hallway joined targetRoom=test_next
        )",
                                    "R>228 RJ30 R!");
    EXPECT_NE(said.find("tight R>228 early"), said.npos) << said;
}

TEST_F(Judged, a_wall_right_behind_the_door_throws_a_runner_back) {
    const std::string room = R"(
        ##############################
        #                            #
        #                            #
        #                            #
        #        #####               >
        #A       #####               >
        ##############################
        things
        > obj_hallway joined targetRoom=test_next
        )";
    // Room and way are the same in both calls and just the speed differs, so the fault can't come
    // from the wall alone.
    EXPECT_NE(faults(room, "60 R>140 RJ30 RA!", 12).find("door: thrown back"), std::string::npos);
    EXPECT_EQ(faults(room, "60 R>140 RJ30 RA!").find("door"), std::string::npos)
        << "who comes out of a door stands";
}

}  // namespace

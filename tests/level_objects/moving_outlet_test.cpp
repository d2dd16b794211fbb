/*
 * Lets an outlet move along the hall and checks whom it harms: a player alone is hurt and loses
 * points, a knight is thrown back.
 */
#include "game/common/global.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

TEST_F(Play, a_live_outlet_goes_to_and_fro_and_fines_a_lone_player_once) {
    enter(hall(40, 9, "obj_movingoutlet 600,270"));
    const Instance& outlet = *first(find_kind("obj_movingoutlet"));
    frames(60);
    EXPECT_GT(outlet.x, 700);
    frames(80);
    EXPECT_LT(outlet.x, 620);

    global.collect = 500;
    player().x = double(outlet.x);
    frames(3);
    EXPECT_EQ(state(), actor_state::hurt);
    // Three frames of contact cost 100 once; a second fine would leave 300.
    EXPECT_EQ(global.collect, 400);
}

TEST_F(Play, a_live_outlet_takes_a_knights_armour) {
    enter(hall(40, 9, "obj_movingoutlet 600,270"));
    player().state = actor_state::knightpep;
    player().x = 580;
    frames(2);
    EXPECT_EQ(state(), actor_state::bump);
    EXPECT_LT(player().hsp, 0);
}

}  // namespace

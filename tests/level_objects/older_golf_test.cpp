/*
 * Plays short rounds of golf in a built hall and checks what becomes of the ball. The fixture sets
 * ball and golfer side by side; a test then adds blows, gadgets or a hole, lets frames pass and
 * looks at which instances are left and at the counters in global. What one step leaves in those
 * counters and in the room's record is read by later steps, so their order matters.
 */
#include "game/common/global.h"
#include "game/level_objects/golf.h"
#include "game/level_objects/springs.h"
#include "runtime/game.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using actor_state::taunting, actor_state::golf, actor_state::grabdash, actor_state::normal;

class OlderGolf : public Play {
  protected:
    void begin(const std::string& things) {
        enter(hall(100, 14, "obj_pizzaballOLD 300,457\n" + things));
        player().x = 250;
        frames(2);
    }
    // The pointer is not checked, so this needs a ball that still exists; is_there answers for
    // things that may be gone.
    obj_pizzaballOLD& ball() { return *first<obj_pizzaballOLD>(); }
    bool is_there(const char* kind) { return first(find_kind(kind)); }
    int slices() { return instance_number(find_kind("obj_pizzaslice")); }
};

TEST_F(OlderGolf, a_blow_sends_the_ball_through_blocks_into_the_hole_and_slices_drop_over_the_golfer) {
    begin(
        "obj_destroyable 420,384 scale 1,3\nobj_cheeseslime 620,434\nobj_ballgoal "
        "900,434\nobj_pizzaballblock 1300,416");
    tap(slap);
    ASSERT_GE(frames_until_state(golf, 20), 0) << "a grab doesn't take it";
    tap(slap);
    ASSERT_GE(frames_until([&] { return !is_there("obj_pizzaballblock"); }, 200), 0) << "it never got there";
    EXPECT_FALSE(is_there("obj_destroyable"));
    EXPECT_EQ(state(), normal);
    EXPECT_EQ(global.golfhit, 0) << "the next ball is counted anew";
    player().x = 2000;
    int most = 0;
    // Slices may be collected before the wait ends, so the greatest count seen on the way is kept
    // instead of one read at the end.
    frames_until([&] { return most = std::max(most, slices()), !is_there("obj_onebyone"); }, 200);
    EXPECT_GT(most, 0);
    EXPECT_GT(global.collect, 0) << "they fall on him wherever he is";

    room::restart();
    frames(3);
    EXPECT_FALSE(is_there("obj_pizzaballOLD"));
}

TEST_F(OlderGolf, the_fewer_blows_the_more_slices) {
    // The pairs sit on both sides of a step: 9 blows still pay 10 slices but 10 pay 5, and 29 pay
    // 1 but 30 pay none.
    for (const auto& [blows, pays] : {std::pair{9, 10}, {10, 5}, {29, 1}, {30, 0}}) {
        enter(hall(100, 14, "obj_pizzaballOLDOLD 900,200\nobj_ballgoal 900,434"));
        global.golfhit = blows;
        ASSERT_GE(frames_until([&] { return !is_there("obj_pizzaballOLDOLD"); }, 120), 0);
        EXPECT_EQ(slices(), pays) << blows;
        EXPECT_EQ(state(), taunting) << "everybody cheers";
        EXPECT_GE(frames_until_state(normal), 0);
        global.baddieroom.clear();
        game::end();
    }
}

TEST_F(OlderGolf, gadgets_throw_it) {
    const struct {
        const char* gadget;
        double across, up;
    } throws[] = {{"obj_superspring 300,434", 0, 300},
                  {"obj_balloon 300,434", 0, 150},
                  {"obj_golflauncher 300,434", 400, 20}};
    for (const auto& thrown : throws) {
        SCOPED_TRACE(thrown.gadget);
        begin(thrown.gadget);
        player().x = 2000;
        double top = ball().y;
        // The condition is false on purpose, so the full 90 frames run while the smallest y is
        // kept. As y grows downward, a top of 150 would be a rise of 307.
        frames_until([&] { return top = std::min<double>(top, ball().y), false; }, 90);
        EXPECT_GE(ball().x - 300, thrown.across);
        EXPECT_GE(457 - top, thrown.up);
        game::end();
    }
    // The negative scale points the current to the left, against the launcher's throw, so the ball
    // has to pass 640 first and then come back.
    begin("obj_golflauncher 300,434\nobj_current 960,480 scale -10,1");
    EXPECT_GE(frames_until([&] { return ball().x > 640; }, 60), 0);
    EXPECT_GE(frames_until([&] { return ball().x < 600; }, 60), 0) << "a current takes it along";
}

TEST_F(OlderGolf, who_cant_grab_it_needn_t_play) {
    for (const Character who : {Character::M, Character::P}) {
        begin("obj_ballgoal 900,434\nobj_pizzaballblock 1300,416");
        player().character = who;
        frames(2);
        EXPECT_EQ(is_there("obj_pizzaballblock"), who == Character::P);
        game::end();
    }
}

TEST_F(OlderGolf, a_ball_that_is_lost_pays_nothing_and_is_back_next_time) {
    begin("");
    // Far below the floor at 480, where no blow could bring it back.
    ball().y = 900;
    frames(20);
    EXPECT_FALSE(is_there("obj_pizzaballOLD"));
    EXPECT_FALSE(is_there("obj_onebyone"));
    room::restart();
    frames(3);
    EXPECT_TRUE(is_there("obj_pizzaballOLD"));
}

}  // namespace

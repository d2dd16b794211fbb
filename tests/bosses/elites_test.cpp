// The bosses who are fought like enemies, against the clock

#include "game/bosses/elite/elite.h"

#include "game/level_objects/blocks.h"
#include "game/transformations/rider.h"
#include "tests/enemies/enemies.h"

namespace {

// One who just stands there
struct obj_testboss : EliteBoss {
    OBJECT(obj_testboss, EliteBoss)
    obj_testboss() {
        wear({.walk = spr_baddie});
        elitehit = 3;
        walks = false;
    }
};

struct Elites : Enemies {
    obj_testboss& stand_before(double ahead) {
        enter_hall();
        return static_cast<obj_testboss&>(place("obj_testboss", ahead));
    }
};

TEST_F(Elites, lose_one_hit_to_a_move_that_kills_others) {
    obj_testboss& boss = stand_before(120);
    run_at(13, actor_state::mach3);
    ASSERT_GE(frames_until([&] { return boss.elitehit == 2; }, 120), 0);
    release(right);
    release(attack);
    EXPECT_GE(frames_until([&] { return !boss.invincible; }, 120), 0) << "and get up again";
    EXPECT_EQ(boss.elitehit, 2);
}

TEST_F(Elites, are_only_stunned_by_a_rat) {
    obj_testboss& boss = stand_before(300);
    put_on_rat(player(), true);
    fall_onto(boss);
    player().state = actor_state::ratmountjump;
    ASSERT_GE(frames_until([&] { return boss.state == actor_state::stun; }, 60), 0);
    EXPECT_EQ(boss.elitehit, 3);
}

TEST_F(Elites, stand_in_walls_unharmed) {
    const Ref<obj_testboss> boss(stand_before(300));
    instance_create<obj_solid>(boss->x, boss->y);
    frames(5);
    EXPECT_TRUE(boss);
}

}  // namespace

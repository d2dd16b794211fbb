// What several kinds do in the same way, shown by kinds that do nothing else

#include "game/enemies/framework/tricks.h"

#include "game/combat/hitboxes.h"
#include "game/enemies/framework/hitboxes.h"
#include "runtime/collision.h"
#include "tests/enemies/enemies.h"

using actor_state::charge, actor_state::chase, actor_state::hurt, actor_state::idle, actor_state::stun,
    actor_state::underground, actor_state::walk;

namespace {

// It is born in the chase state, and its only behaviour there is chase_leader, so whatever the
// test sees comes from that one function.
struct obj_chaser : obj_baddie {
    OBJECT(obj_chaser, obj_baddie)
    obj_chaser() {
        state = chase;
        movespeed = 4;
    }
    void chasing() override { chase_leader(*this, 4, steppy); }

    double steppy = 20;
};

struct obj_follower : obj_baddie {  // like a player, but at a distance
    OBJECT(obj_follower, obj_baddie)
    obj_follower() { brave = walks_on_air = true; }
    // A jump sets vsp to -11, and only in frames where would_jump agrees; hsp is left to
    // keep_distance.
    void stride() override {
        keep_distance(*this, player(), speed, -1);
        if (would_jump(*this, player())) vsp = -11;
    }
    // There is no check for a missing player, so a room needs an obj_player1 before this kind
    // takes a step in it.
    obj_player& player() const { return *first<obj_player1>(); }
    double speed = 0;
};

struct obj_digger : Burrower {
    // In the tests it lies at 700: a player at 1000 is 300 away and leaves it asleep, one at 780
    // is 80 away and wakes it.
    OBJECT(obj_digger, Burrower)
    bool is_woken_by(const obj_player& player) const override { return distance_to(*this, player) < 100; }
};

TEST_F(Enemies, a_chaser_skids_past_whom_it_runs_after) {
    enter_hall();
    player().x = 1000;
    obj_baddie& chaser = place("obj_chaser", 300);
    ASSERT_GE(frames_until([&] { return chaser.x < player().x - 20; }, 200), 0);
    frames(10);
    // Ten frames after passing the player it still slides to the left, though it already faces
    // right: the turn shows in the sprite before it shows in the speed.
    EXPECT_LT(chaser.hsp, 0);
    EXPECT_EQ(chaser.image_xscale, 1) << "it looks back already";
    EXPECT_GE(frames_until([&] { return chaser.hsp > 3; }, 100), 20);
}

TEST_F(Enemies, who_keeps_his_distance_comes_closer_and_backs_away) {
    enter_hall();
    player().x = 1200;
    // One start lies nearer than the wanted 230 to 240 pixels and one further off, so the same
    // band has to be reached once by backing away and once by coming closer.
    for (const double from : {100, 600}) {
        obj_baddie& follower = place("obj_follower", from);
        frames(300);
        EXPECT_GE(follower.x - player().x, 230);
        EXPECT_LE(follower.x - player().x, 240);
        EXPECT_EQ(follower.image_xscale, -1);
        instance_destroy(follower);
    }
}

TEST_F(Enemies, who_runs_after_a_player_jumps_walls_and_gaps) {
    enter(R"(
        ########################################
        #                                      #
        #                                      #
        #                                      #
        #                                      #
        # A                  ##                #
        ###############   ######################)");
    frames(5);
    // The Ref becomes false when the follower is gone. That also ends the wait, so a fall is
    // reported by the last check and not as a timeout.
    const Ref<Instance> follower(instance_create(1100, 146, find_kind("obj_follower")));
    EXPECT_GE(frames_until([&] { return !follower || follower->x < 340; }, 600), 0);
    EXPECT_TRUE(follower) << "it fell";
}

TEST_F(Enemies, nothing_reaches_who_waits_in_the_floor) {
    enter_hall(60, thing("obj_digger", 700, "state=189"));
    obj_baddie& digger = *first<obj_baddie>();
    player().x = 1000;
    frames(30);
    EXPECT_TRUE(digger.invincible);
    EXPECT_EQ(digger.state, underground);
    player().x = 780;
    ASSERT_GE(frames_until([&] { return digger.state == walk; }, 100), 20) << "it needs a while to get out";
    // The state changes to walk first; the test grants one more frame before invincible has to be
    // off.
    frames(1);
    EXPECT_FALSE(digger.invincible);
}

TEST_F(Enemies, whoever_is_not_buried_gets_up_at_once) {
    enter_hall(60, thing("obj_digger", 700, "state=189 underground=0"));
    frames(20);
    EXPECT_EQ(first<obj_baddie>()->state, walk);
}

TEST_F(Enemies, a_held_out_weapon_hurts_who_walks_into_it_but_not_who_strikes_first) {
    enter_hall();
    obj_baddie& knight = place("obj_forknight", 150);
    // The player stands still here, so it is the knight that closes the 150 pixels, and it must
    // still be walking when he is hurt.
    ASSERT_GE(frames_until_state(hurt, 200), 20);
    EXPECT_EQ(knight.state, walk);
    instance_destroy(knight);

    enter_hall();
    place("obj_forknight", 300);
    frames(60);
    // Now the player brings the speed: the knight has to be gone before its weapon has hurt him.
    run_at(14, actor_state::mach3);
    ASSERT_GE(frames_until([&] { return !instance_exists<obj_baddie>(); }, 100), 0);
    EXPECT_FALSE(player().hurted);
}

TEST_F(Enemies, no_fist_reaches_a_ghost_knight) {
    enter_hall();
    obj_baddie& knight = place("obj_ghostknight", 600);
    frames(3);
    knight.enter_escape();
    frames(60);
    // Without a collision box the slap held below finds nothing to hit, and the knight walks on
    // and hurts him.
    EXPECT_FALSE(instance_exists<obj_baddiecollisionbox>());
    player().x = knight.x - 60;
    hold(slap);
    ASSERT_GE(frames_until_state(hurt, 100), 0);
    EXPECT_EQ(knight.state, walk);
}

}  // namespace
